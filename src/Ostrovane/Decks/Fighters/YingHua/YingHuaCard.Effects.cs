/*
 * Carries out the effects of Ying Hua's cards, with separate methods for playing a card, taking
 * its action, exhausting it or using its feint. Two shared resources feed many of these effects:
 * ready cards in play, which ExhaustCardsInPlay turns into extra dice or damage, and the enemy
 * discard pile, where GetEnemyDiscardCount counts copies by display name. Order matters for the
 * pile, since a card taken from the enemy deck must be discarded before its copies are counted.
 * Upgraded picks its first value for an upgraded card and its second for a plain one.
 */
namespace Ostrovane.Decks;

/// <summary>What Ying Hua's cards do when she uses them.</summary>
internal sealed partial class YingHuaCard
{
    /// <summary>
    /// Limits the choice of targets and is also printed in the card's text and icon, so one change
    /// here covers all three.
    /// </summary>
    private const int PhoenixTailRange = 5;

    // The numbers that an upgrade changes, as the printed rules name them too.
    private int ApprehendDice => Upgraded(3, 2);
    /// <summary>
    /// Shared by LONG ARM OF THE LAW and NO SHADOW KICK, so a change alters the dice, text and
    /// icons of both.
    /// </summary>
    private int QuickDice => Upgraded(2, 1);
    private int RemainSilentDefense => Upgraded(2, 1);
    private int PhoenixTailDice => Upgraded(3, 2);
    private int FallBackSpaces => Upgraded(2, 1);
    private int FallBackDefense => Upgraded(3, 2);

    private async Task DoActionInterrogate()
    {
        await AttackAdjacent(Attack.Type.Grapple, diceCount: 2);
        await _gameManager.ZoomCardCustomAction(
            await EnemyDeck.GetTopCard(_gameManager), ["DISCARD", "SKIP"], [(_, _) => DiscardForDefense(), (_, _) => Task.CompletedTask],
            required: true, reveal: true);

        // The card on show is only a picture of the top card, which is still in the deck.
        async Task DiscardForDefense()
        {
            // Null means that no card came from the deck, and then nothing is discarded or gained.
            if (await DrawEnemyCard() is not { } card)
                return;

            // Discarding comes before the count, so the card counts itself: with one copy already
            // in the pile the count is 2, which gives 2 defense.
            await card.Discard();
            await GainDefense(GetEnemyDiscardCount(card.GetDisplayName()));
            PlaySound(SoundManager.Voice.Light);
        }
    }

    private async Task DoActionDeadToRights()
    {
        var target = await PickEngagedEnemy("Select the enemy to attack.", required: false);
        // A copy of the enemy in its discard pile makes this an attack of 3 dice with direct
        // damage and ends the action without the card play below. A declined pick leaves the
        // target null and fails this test.
        if (target?.GetCharacter() is { } enemy && GetEnemyDiscardCount(enemy.GetMainCard().GetDisplayName()) > 0)
        {
            var effects = new Attack(SoundManager.Effect.Hit, VFXManager.Effect.HitSpikes);
            await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Direct, diceCount: 3, effects);
            return;
        }

        if (target != null)
            await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Kick, diceCount: 2);
        // Reached after the kick and also when no enemy was picked, so the card play does not
        // depend on an attack.
        await PlayCardFromHand(GetFighter());
    }

    private async Task PlayApprehend()
    {
        var target = await AttackAdjacent(Attack.Type.Grapple, ApprehendDice);
        // Runs before the copies are counted, so this very card can be the copy that allows the
        // arrest.
        await DiscardEnemyCard(isAudible: true);

        // The target must still stand after the attack, be a minion and have a copy in the pile.
        // If one of these fails, the draw below takes the place of the arrest.
        if (IsStanding(target) && target.GetCharacter() is MinionModel minion && GetEnemyDiscardCount(minion.GetDisplayName()) > 0)
        {
            await Arrest(target, minion);
            return;
        }
        foreach (var fighter in await EachOrOneFighter("Select a fighter to draw a card."))
            await DisplayAndDraw(fighter);
    }

    private async Task Arrest(BoardToken token, MinionModel minion)
    {
        var question = $"Exhaust {minion.GetDisplayName()} or deal 1 direct damage?";
        // Only an upgraded card asks. On a plain one the test stops at its first half, and the
        // minion is exhausted.
        if (_isUpgraded && !await Confirm(question, "EXHAUST", "1 DAMAGE"))
        {
            await Hit(token, GetDefaultAttackEffects(Attack.Type.Direct, 1));
            return;
        }

        Stun(token);
        PlaySound(SoundManager.Voice.Light);
    }

    /// <summary>
    /// The cards are exhausted and counted before the shot begins. With 3 of them a plain card
    /// rolls 1 + 3 = 4 dice and an upgraded one 2 + 3 = 5.
    /// </summary>
    private async Task PlayLongArmOfTheLaw() =>
        await ShootWithDice(range: Anywhere, Attack.Type.Punch, QuickDice + await ExhaustCardsInPlay(3), Weapon.Sidearm);

    private async Task PlayNoShadowKick()
    {
        // Each pass asks afresh, and a card exhausted for one kick is no longer ready for the
        // next. A plain card that exhausts 1 card each time rolls 1 + 1 = 2 dice per kick.
        for (var kick = 0; kick < 3; kick++)
            await AttackAdjacent(Attack.Type.Kick, QuickDice + await ExhaustCardsInPlay(1));
    }

    private async Task DoActionHunch()
    {
        if (await PickFighter($"Select a fighter to draw a card{Upgraded(" and gain a power.", ".")}") is { } fighter)
        {
            await DisplayAndDraw(fighter);
            if (_isUpgraded)
                await fighter.AddPower(1);
        }
        // Stands outside the pick, so a card may be played even when no fighter was chosen.
        await PlayCardFromHand(GetFighter());
    }

    private async Task PlayRemainSilent()
    {
        await GainDefense(RemainSilentDefense);
        if (await PickFighter("Select a fighter to draw a card.") is { } fighter)
            await DisplayAndDraw(fighter);
    }

    private async Task ExhaustRemainSilent()
    {
        if (await DiscardEnemyCard(isAudible: false) is not { } card)
            return;

        // The card just discarded is in the pile by now and counts itself, so two earlier copies
        // make 3 damage.
        var copies = GetEnemyDiscardCount(card.GetDisplayName());
        foreach (var enemy in await EachOrOne(EnemiesWithin(1), "Select an enemy to target."))
            await Hit(enemy, GetDefaultAttackEffects(Attack.Type.General, copies), skipVFXDelay: true);
    }

    private async Task ExhaustObserveAndReport()
    {
        var nearby = _board.GetFighterTokens(Actor, 1, isPlayerFightersOnly: true);
        var chosen = await EachOrOne(nearby, "Select a fighter to gain 1 defense and 1 power.");
        // Badges are deferred while the figures gain their tokens. The using block ends the
        // deferral before the sound, and also if a gain throws.
        using (_gameManager.Session.DeferBadges(_board))
        {
            foreach (var figure in FiguresOf(chosen))
            {
                await GainDefense(1, figure);
                // Defense goes to each chosen figure, but power only to one that is a
                // FighterModel.
                if (figure is FighterModel fighter)
                    await fighter.AddPower(1);
            }
        }
        PlaySound(SoundManager.Voice.Light);
    }

    private async Task FeintObserveAndReport()
    {
        await RearrangeEnemyDeck();
        foreach (var fighter in await EachOrOneFighter("Select a fighter to gain 1 discarded card."))
        {
            _gameManager.DisplayFighter(fighter);
            // Offers the pile of the fighter at hand, not Ying Hua's alone, and required 0 lets
            // the player decline.
            await TakeBackIntoHand(fighter.GetDeck().GetDiscardedCards(), required: 0, max: 1,
                $"{GetDisplayName()}: Return a discarded card to your hand.", "GAIN CARD", isAudible: true);
        }
    }

    /// <summary>The card that is returned last lies on top.</summary>
    private async Task RearrangeEnemyDeck()
    {
        List<CardModel> cards = [];
        // Stops early when the deck gives no more cards, so the list may hold fewer than 3.
        while (cards.Count < 3 && await DrawEnemyCard() is { } card)
            cards.Add(card);

        if (_isUpgraded)
            await Return(1, "1 card to the bottom", isTop: false);
        // The count is read after the bottom card has left the list. Of 3 cards an upgraded card
        // sends 1 down and 2 back on top, while a plain one puts all 3 on top.
        await Return(cards.Count, $"{cards.Count} cards to the top", isTop: true);

        // The player sees a copy of the list, because each return removes a card from the list
        // itself. Required and max are equal, so exactly that many cards must go back, and without
        // a shuffle the chosen order stands.
        Task Return(int count, string which, bool isTop) => _gameManager.ZoomCardsCustomAction(
            [.. cards], required: count, max: count,
            $"{GetDisplayName()}: Return {which} of the enemy deck.", "RETURN CARD", async (card, _) =>
            {
                cards.Remove(card);
                await card.ReturnToDeck(isTop, isShuffle: false);
                PlaySound(SoundManager.Effect.WhooshAdd);
            });
    }

    private async Task PlayPhoenixTail()
    {
        var exhausted = await ExhaustCardsInPlay(3);
        if (await PickTarget(EnemiesWithin(PhoenixTailRange), "Select the enemy to target.", required: false) is not { } target)
            return;

        // The attack can take the enemy off the board.
        var space = target.GetHex();
        // Exhausted cards become direct damage on an upgraded card and dice on a plain one. With 2
        // exhausted, the upgraded card rolls 3 dice with a bonus of 2, the plain one 2 + 2 = 4
        // dice with a bonus of 0.
        var bonus = new Attack(Attack.Type.Direct, Upgraded(exhausted, 0), SoundManager.Effect.Hit, VFXManager.Effect.HitFlashOrange);
        await DoFighterDiceAttack(GetFighter(), [target], Attack.Type.Kick, PhoenixTailDice + Upgraded(0, exhausted), bonus);

        var yingHua = GetFighter().GetToken();
        // Only spaces next to the target's remembered place qualify, since the closest free space
        // is not offered as a substitute.
        var landings = _board.GetEmptyAdjacentHexes(space, isReturnClosestIfNone: false);
        if (await _board.PlayerToChooseHex(landings, "Select the space to move into.", required: false) is { } landing)
            await MoveToward(yingHua, landing, Anywhere);
    }

    private async Task PlayFallBack()
    {
        var fighters = PlayerFighters;
        foreach (var fighter in fighters)
        {
            _gameManager.DisplayFighter(fighter);
            await MoveUpTo(fighter.GetToken(), FallBackSpaces, $"Select the path to move {fighter.GetDisplayName()}.");
        }

        // Tested after all fighters have moved, so their final positions decide who gains defense
        // and whether a plain card may shoot.
        var unengaged = fighters.FindAll(fighter => !fighter.GetToken().IsEngaged());
        foreach (var fighter in unengaged)
            await GainDefense(FallBackDefense, fighter);

        // A plain card stops here while a fighter is engaged: with 2 fighters and 1 unengaged, 1 <
        // 2 and no shot is offered. An upgraded card goes straight to the choice of a target.
        if (!_isUpgraded && unengaged.Count < fighters.Count)
            PlaySound(SoundManager.Voice.Light);
        else if (await PickTarget(EnemiesWithin(3), "Select the enemy to target.", required: false) is { } target)
            await Shoot(target, Attack.Type.Direct, 2, Weapon.Sidearm);
    }

    private async Task ExhaustInformant()
    {
        // The cost is paid before the choice. CanExhaust asks for at least 1 defense and 1
        // discarded tactic, and the required pick below relies on that.
        await DiscardDefense(GetFighter(), 1);
        await _gameManager.ZoomCardsCustomAction(
            GetDiscardedTacticCards(), required: 1, max: 1, $"{GetDisplayName()}: Gain 1 discarded tactic card.", "GAIN CARD", GainTactic);

        async Task GainTactic(CardModel card, Action? minimizeCard)
        {
            // The card joins the hand first, so it is already in place if it cannot be played now
            // or the player declines.
            GetFighter().AddCardToHand(card);
            var question = $"Play {card.GetDisplayName()} or add it to your hand?";
            if (card.CanPlayCardOutOfTurn() && await Confirm(question, "PLAY CARD", "ADD TO HAND"))
                await PlayAsBonus(card, minimizeCard);
            else
                PlaySound(SoundManager.Effect.WhooshAdd);
        }
    }

    /// <summary>The player exhausts ready cards of the play area, the character card too. Gives their number.</summary>
    private Task<int> ExhaustCardsInPlay(int max) => _gameManager.ZoomCardsCustomAction(
        GetFighter().GetCardsInPlayArea().FindAll(card => !card.IsExhausted()), required: 0, max,
        $"{GetDisplayName()}: Select up to {max} {(max > 1 ? "cards" : "card")} to exhaust.", "EXHAUST", (card, _) =>
        {
            card.SetExhausted(true);
            return Task.CompletedTask;
        });

    /// <summary>The enemy's top card leaves its deck without taking effect.</summary>
    private Task<CardModel?> DrawEnemyCard() => EnemyDeck.DrawCard(_gameManager, revealed: true);

    /// <summary>Shows the enemy's top card until the player discards it. Null when no card came.</summary>
    private async Task<CardModel?> DiscardEnemyCard(bool isAudible)
    {
        var top = await DrawEnemyCard();
        await ShowToDiscard(top, isAudible);
        // Callers still need the card after it is discarded, to look up its copies by name.
        return top;
    }

    private Task DisplayAndDraw(FighterModel fighter)
    {
        _gameManager.DisplayFighter(fighter);
        return DrawAndShow(fighter);
    }

    private async Task<IEnumerable<FighterModel>> EachOrOneFighter(string instructions) =>
        FightersOf(await EachOrOne(_board.GetFighterTokens(isPlayerFightersOnly: true), instructions));
}
