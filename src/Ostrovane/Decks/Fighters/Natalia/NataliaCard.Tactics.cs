/*
 * Resolves three tactics whose effects lean on stealth cards, the discard pile and the decks.
 * Methods that need such cards check for them first and return before minimizing the card or
 * asking anything. OfferDirectDamage rewrites an attack's damage, while OfferRecon tells its
 * caller by its result whether an attack is cancelled. INFILTRATE reveals cards from one deck or
 * from each fighter's, depending on the upgrade, and may then discard itself for an attack.
 * ShuffleIntoDeck and Return do the returning of cards for several of these effects.
 */
namespace Ostrovane.Decks;

/// <summary>What COMMANDO, RECON and INFILTRATE do.</summary>
internal sealed partial class NataliaCard
{
    private const int ReconTokens = 3;

    private int CommandoHealing => Upgraded(3, 2);

    private async Task DoActionCommando()
    {
        // Collects the tokens of healed fighters, so that one effect is shown for them together
        // after the loop.
        List<BoardToken> healed = [];
        using (_gameManager.Session.DeferBadges(_board))
        {
            foreach (var fighter in _gameManager.GetFighters())
            {
                await GainDefense(2, fighter);
                // Checked after the 2 tokens are gained, so they can complete the set. Counts of
                // 1, 1, 2 heal the fighter; 2, 0, 2 do not.
                if (fighter.GetAllDefense().Contains(0))
                    continue;

                fighter.RemoveWounds(CommandoHealing);
                healed.Add(fighter.GetToken());
            }
        }
        PlaySound(SoundManager.Voice.Light);
        ShowEffect(VFXManager.Effect.Heal, healed);
    }

    private async Task FeintCommando(Action? minimizeCard)
    {
        await MoveUpTo(3);
        // Looked up after the move. If there is an attack in the discard pile, playing one is
        // required.
        var attacks = GetAttackCardsInDiscard();
        if (attacks.Count == 0)
            return;

        minimizeCard?.Invoke();
        var instructions = $"{GetDisplayName()}: Select the discarded attack to play.";
        await _gameManager.ZoomCardsCustomAction(attacks, required: 1, max: 1, instructions, "Play Card", PlayFromDiscardPile);
    }

    private async Task OfferDirectDamage(Attack attack)
    {
        // A SNAP KICK lies in the hand while it is played, and cannot pay for itself.
        var stealth = ExceptActing(GetStealthCardsInHand());
        if (stealth.Count == 0 || !await Confirm("Discard a stealth card to deal direct damage instead?"))
            return;
        // The player can still back out here, and the damage is converted only once a card has
        // been paid.
        if (!await MayDiscard(stealth, "Select a stealth card to discard."))
            return;

        // Direct damage is left out because it already has the wanted type.
        foreach (var type in attack.GetDamageTypes().Where(type => type != Attack.Type.Direct))
        {
            // The amount is kept before either change, so the total stays the same: 3 kick and 1
            // direct become 4 direct.
            var damage = attack.GetDamage(type);
            attack.AddDamage(Attack.Type.Direct, damage, this);
            attack.RemoveDamage(type, damage, this);
        }
    }

    /// <summary>True when the attack is cancelled.</summary>
    private async Task<bool> OfferRecon(string attackName, List<BoardToken> targets)
    {
        // The card in play is looked up and used from here on, as it need not be the card this
        // method runs on. Without one, the player is not asked.
        if (GetNataliaCardFromPlay(CardRef.Recon) is not { } recon
            || !await Confirm($"Discard NATALIA's RECON from play to cancel the attack from {attackName}?"))
            return false;

        // The upgrade of the RECON in play decides. Its defense goes to the targets of the
        // cancelled attack, 3 random tokens for each one that has a character.
        if (recon._isUpgraded)
            targets.ForEach(target => target.GetCharacter()?.AddDefense(Defense.Type.Random, ReconTokens));
        await recon.Discard();
        PlaySound(SoundManager.Voice.Light);
        return true;
    }

    private async Task ExhaustRecon(Action? minimizeCard)
    {
        var stealth = GetStealthCardsInDiscard();
        if (stealth.Count == 0)
            return;

        minimizeCard?.Invoke();
        await ShuffleIntoDeck(stealth, "Select the discarded card to return to the deck.");
        if (_isUpgraded)
        {
            // The array gives 1 token of each kind. The return ends the upgraded effect, so it
            // neither reveals a deck nor discards this card.
            GetFighter().AddDefense([1, 1, 1]);
            return;
        }

        if (await _gameManager.ChooseDeck(_gameManager.GetAllDecks(), "Select the deck to reveal.") is { } deck)
            await _gameManager.ShowDrawnCard(await deck.GetTopCard(_gameManager));
        // Counted after the shuffle: if the only stealth card went back, the plain RECON is
        // discarded, and with one left it stays in play.
        if (GetStealthCardsInDiscard().Count == 0)
            await Discard();
    }

    private async Task FeintRecon(Action? minimizeCard)
    {
        if (await PickFighter("Select a fighter to draw 2 cards.") is not { } fighter)
            return;

        minimizeCard?.Invoke();
        _gameManager.DisplayFighter(fighter);
        await DrawAndShow(fighter, 2);
    }

    private async Task ExhaustInfiltrate(Action? minimizeCard)
    {
        var stealth = GetStealthCardsInDiscard();
        // The ability needs a stealth card to take back and no enemy engaged with Natalia.
        if (stealth.Count == 0 || IsEngaged)
            return;

        minimizeCard?.Invoke();
        // The list is not empty here, so an upgraded card offers all of it and max is at least 1.
        var max = Upgraded(stealth.Count, 1);
        var instructions = $"{GetDisplayName()}: Select the discarded {CardsWord(max)} to return to your hand.";
        await TakeBackIntoHand(stealth, required: 0, max, instructions, "Return to Hand", isAudible: true);
    }

    private async Task DoActionInfiltrate(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        await (_isUpgraded ? RevealForEachFighter() : RevealForOneFighter());

        // The reveal may have switched the view to another fighter, so Natalia is shown again
        // before the question.
        _gameManager.DisplayFighter(GetFighter());
        if (!await Confirm("Discard INFILTRATE to perform attack."))
            return;

        await AttackAdjacent(Attack.Type.Direct, StrikeDice);

        // What was played may have discarded this card already, and its pile may be back in the deck.
        if (_assignedArea == GetFighter().GetCardsInPlayArea())
            await Discard();
    }

    private async Task RevealForOneFighter()
    {
        var decks = _gameManager.GetFighterDecks();
        // With a single deck there is nothing to choose, and Natalia's own is used.
        var deck = decks.Count > 1 ? await _gameManager.ChooseDeck(decks, "Select the deck to draw from.") : GetFighter().GetDeck();
        if (deck?.GetCharacter() is not FighterModel fighter)
            return;

        _gameManager.DisplayFighter(fighter);
        var card = await fighter.DrawCard();
        // A card that cannot be played out of turn leaves discarding as the only option. Either
        // way the player has to decide.
        if (card?.CanPlayCardOutOfTurn() == true)
            await _gameManager.ZoomCardCustomAction(card, ["Play Card", "Discard"], [PlayAsBonus, Drop], required: true, reveal: true);
        else
            await _gameManager.ZoomCardCustomAction(card, "Discard", Drop, required: true, reveal: true);

        Task Drop(CardModel revealed, Action? minimizeCard) => DiscardAudibly(revealed);
    }

    private async Task RevealForEachFighter()
    {
        List<CardModel> revealed = [];
        foreach (var fighter in _gameManager.GetFighters())
        {
            // A fighter who draws nothing is left out of the later choices.
            if (await fighter.DrawCard() is { } card)
                revealed.Add(card);
        }

        // Just these can be picked, but the others remain in revealed and are put back below.
        var playable = revealed.FindAll(card => card.CanPlayCardOutOfTurn());
        var instructions = $"{GetDisplayName()}: Select the card to put into play.";
        await _gameManager.ZoomCardsCustomAction(playable, required: 1, max: 1, instructions, "Play Card", (card, minimizeCard) =>
        {
            // Removed before it is played, so that the loop below does not offer to put the played
            // card back.
            revealed.Remove(card);
            return PlayAsBonus(card, minimizeCard);
        });

        // The played card may have played or discarded one of the others, which is then no longer there to be put back.
        foreach (var card in revealed.Where(card => _gameManager.GetFighters().Exists(fighter => fighter.GetCardsInHand().Contains(card))))
        {
            await _gameManager.ZoomCardCustomAction(
                card, ["Top of Deck", "Bottom of Deck"], [PutBack(isTop: true), PutBack(isTop: false)], required: true, reveal: true);
        }

        // Builds one action for each button, with the end of the deck fixed in advance.
        CustomCardAction PutBack(bool isTop) => (card, _) => Return(card, isTop, isShuffle: false);
    }

    /// <summary>
    /// Exactly one card must be chosen. The end of the deck passed here hardly matters, since the
    /// deck is shuffled afterwards.
    /// </summary>
    private Task ShuffleIntoDeck(List<CardModel> cards, string instructions) => _gameManager.ZoomCardsCustomAction(
        cards, required: 1, max: 1, $"{GetDisplayName()}: {instructions}", "Return to Deck",
        (card, _) => Return(card, isTop: false, isShuffle: true));

    private async Task Return(CardModel card, bool isTop, bool isShuffle)
    {
        // The sound waits until the card is back in the deck.
        await card.ReturnToDeck(isTop, isShuffle);
        PlaySound(SoundManager.Effect.WhooshAdd);
    }
}
