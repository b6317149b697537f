/*
 * Carries out what the stage's cards do when they are revealed, and what a FRIGHTENED GAMBLER does
 * when activated. ResolveReveal and ResolveActivation choose the method by the card's kind. The
 * event effects scale with, or depend on, the active objectives, and several of them turn over
 * another table when none is active. Payments to THE HOUSE go through IncreasePowerOnTheHouse and
 * DecreasePowerOnTheHouse, which keep its power in range and can end the game.
 */
namespace Ostrovane.Decks;

/// <summary>What the cards that the stage draws do.</summary>
internal sealed partial class CashedOutCard
{
    /// <summary>
    /// AskQuestion's answer is used as an index into this array, and the options are made from it
    /// in the same order, so the two cannot drift apart.
    /// </summary>
    private static readonly CardType[] Bets = [CardType.Tactic, CardType.Attack, CardType.Ability];

    /// <summary>Where a gambler keeps his defense tokens.</summary>
    private SpecialModel Figure => _specialCharacter!;

    /// <summary>A new minion enters as a pit boss; when all are in play, one of them is promoted.</summary>
    private async Task RevealPitBoss(Action? minimizeCard)
    {
        var deck = _gameManager.GetEnemy().GetDeck();
        // Each pile is reduced to one card per _ref on its own, so a minion with copies in both
        // piles is offered twice, once from each.
        List<CardModel> candidates = [.. OneOfEachMinion(deck.GetDiscardedCards()), .. OneOfEachMinion(deck.GetAllCardsInDeck(_gameManager))];
        if (candidates.Count == 0)
        {
            // With no minion left to draw, one on the board that is not yet a pit boss is
            // promoted. If nobody is picked, the whole chain after ?. is skipped and nothing is
            // attached.
            var minions = _board.GetMinionTokens().FindAll(minion => !IsBossPitBoss(minion));
            (await PickTarget(minions, "Select the minion to become a PIT BOSS."))?.GetCharacter()!.GetMainCard().AddAttachedCard(this);
            return;
        }

        minimizeCard?.Invoke();
        if (await AskCard(candidates, "Select the minion to draw as a PIT BOSS.", "PIT BOSS") is not { } picked)
            return;

        // DrawSpecificCard is asked of the deck, so a card picked from the discard pile has to go
        // back there first.
        if (picked.IsDiscarded())
            await picked.ReturnToDeck();
        if (await deck.DrawSpecificCard(_gameManager, [picked.GetId()], revealed: true) is EnemyCard card)
            await BringInPitBoss(card);

        static IEnumerable<CardModel> OneOfEachMinion(List<CardModel> pile) =>
            pile.Where(card => card.GetCardType() == CardType.Minion).DistinctBy(card => card.GetRef());
    }

    private async Task BringInPitBoss(EnemyCard card)
    {
        // The attachment is what makes a minion a pit boss for IsBossPitBoss, so it is made before
        // the figure is brought in.
        card.AddAttachedCard(this);
        if (await PickFighter("Select the fighter to add the PIT BOSS.") is { } fighter)
            await BringInMinion(card.GetMinion()!, fighter);
    }

    private async Task RevealBlindBet()
    {
        // The number is fixed before the betting, so all fighters draw for the same count of
        // active objectives.
        var draws = ActiveObjectives.Count;
        if (draws == 0)
        {
            await FlipFarthestObjectiveFromBoss();
            return;
        }

        foreach (var fighter in _gameManager.GetFighters())
        {
            _gameManager.DisplayFighter(fighter);
            var question = $"{fighter.GetDisplayName()}, place your bet:";
            var bet = Bets[await _gameManager.AskQuestion(question, [.. Bets.Select(type => $"{type}")])];
            // A null card ends the loop early: with 4 draws due and 2 cards to be had, the fighter
            // sees 2.
            for (var drawn = 0; drawn < draws && await fighter.DrawCard() is { } card; drawn++)
            {
                // A card of another type than the bet is discarded, then shown like the rest; a
                // matching one is kept.
                if (card.GetCardType() != bet)
                    await card.Discard();
                await _gameManager.ShowDrawnCard(card);
            }
        }
    }

    private async Task RevealLooseChips()
    {
        foreach (var fighter in _gameManager.GetFighters())
        {
            _gameManager.DisplayFighter(fighter);
            await PayLooseChips(fighter);
        }
        // The tables are counted only after the fighters have paid, and the flip comes last.
        if (ActiveObjectives.Count == 0)
            await FlipFarthestObjectiveFromBoss();
    }

    private async Task PayLooseChips(FighterModel fighter)
    {
        // Choices that the fighter cannot afford are left out, so the position of an answer
        // varies. With 1 defense and 2 cards the options are "1 Card" and "None", and answer 0
        // means the card. That is why the switch goes by the text, which must match the strings
        // added here.
        var cards = fighter.GetDiscardableCardsInPlay();
        List<string> options = [];
        if (fighter.GetDefense() >= 2)
            options.Add("2 Defense");
        if (cards.Count > 0)
            options.Add("1 Card");
        options.Add("None");

        var answer = await _gameManager.AskQuestion($"Choose the discard option for {fighter.GetDisplayName()}:", [.. options]);
        await (options[answer] switch
        {
            "2 Defense" => DiscardDefense(fighter, 2),
            "1 Card" => _gameManager.DiscardCards(cards, required: 1, max: 1, "Select the card in play to discard."),
            _ => IncreasePowerOnTheHouse([fighter.GetToken()]),
        });
    }

    private async Task RevealCollateralDamage(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        var isGamblerInPlay = false;
        foreach (var fighter in _gameManager.GetFighters())
        {
            _gameManager.DisplayFighter(fighter);
            var gamblers = GetGamblers(fighter);
            if (gamblers.Count == 0)
                continue;

            // Set even if the fighter then pays in cards, because it records that a gambler was
            // found, not how the debt was met.
            isGamblerInPlay = true;
            if (await Confirm("Discard defense on FRIGHTENED GAMBLERS?"))
            {
                foreach (var gambler in gamblers)
                    await gambler.Figure.RemoveDefense(gambler.Figure.GetDefense(), blocking: false);
            }
            else
            {
                // One card is owed for each gambler, so 2 gamblers cost 2 cards.
                await DiscardFromHandOrPlay(fighter, gamblers.Count);
            }
        }

        if (!isGamblerInPlay)
        {
            var gambler = await GetStage().GetDeck().DrawSpecificCard(_gameManager, Cards.IdsOf(CardRef.FrightenedGambler), revealed: false);
            await _gameManager.ShowDrawnCard(gambler);
        }
    }

    /// <summary>Hand and play area are offered in turn until the fighter has paid, or has nothing left to pay with.</summary>
    private async Task DiscardFromHandOrPlay(FighterModel fighter, int owed)
    {
        // The debt is capped at what the fighter holds: 3 owed with 2 cards held becomes 2. Offer
        // then lowers this same variable by the number discarded, so giving 1 from the hand leaves
        // 1 to ask for from the play area.
        owed = Math.Min(owed, Held().Count);
        // Declining both offers only starts another round. The loop ends when the debt is paid,
        // the game is over, or no held card may be discarded, which would otherwise keep it asking
        // forever.
        while (owed > 0 && !IsGameOver && Held().Exists(card => card.IsDiscardAllowed()))
        {
            await Offer([.. fighter.GetCardsInHand()], "hand");
            if (owed > 0)
                await Offer(fighter.GetDiscardableCardsInPlay(), "play area");
        }

        List<CardModel> Held() => [.. fighter.GetCardsInHand(), .. fighter.GetCardsInPlayExceptMainCard()];

        async Task Offer(List<CardModel> cards, string place)
        {
            var instructions = $"Discard up to {owed} card{(owed == 1 ? "" : "s")} from your {place}.";
            owed -= await _gameManager.DiscardCards(cards, required: 0, max: owed, instructions);
        }
    }

    private async Task RevealArmedDealers()
    {
        var damage = ActiveObjectives.Count;
        var targets = _board.GetFighterTokens();
        // The deferral covers the damage alone, as the using statement ends with it; the sound and
        // the effect follow afterwards.
        using (_gameManager.Session.DeferBadges(_board))
            await Damage(targets, Attack.Type.Direct, damage);
        PlaySound(SoundManager.Effect.Pistol);
        ShowEffect(VFXManager.Effect.HitBullet, targets);
        await Time.Wait(0.5f);

        if (damage == 0)
            await FlipFarthestObjectiveFromBoss();
    }

    private async Task RevealFrightenedGambler() =>
        (await PickFighter("Select the fighter to gain the FRIGHTENED GAMBLER."))?.AddCardToThreatArea(this);

    /// <summary>With 3 defense tokens the gambler dares to leave by a fighter's start space.</summary>
    private async Task ActivateFrightenedGambler()
    {
        if (_gameManager.GetActiveFighter() is not { } fighter)
            return;

        // The offer comes before the check below, so tokens given now count towards the 3 needed
        // to leave.
        Figure.AddDefense(await OfferDefense(fighter, limit: 0));

        var isAtExit = _board.GetHexes(GetStage().GetFighterSpawnLocations()).Contains(fighter.GetToken().GetHex()!);
        if (Figure.GetDefense() >= 3 && isAtExit && await Confirm("Return the FRIGHTENED GAMBLER to the stage deck."))
        {
            await ReturnToDeck();
            await DecreasePowerOnTheHouse(1);
        }
    }

    /// <summary>
    /// Builds a new list, so callers can discard gamblers while looping over it without disturbing
    /// the loop.
    /// </summary>
    private static List<CashedOutCard> GetGamblers(FighterModel fighter) =>
        [.. fighter.GetCardsInThreatArea().OfType<CashedOutCard>().Where(card => card.Kind == CardRef.FrightenedGambler)];
}
