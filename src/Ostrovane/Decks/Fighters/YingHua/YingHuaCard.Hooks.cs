/*
 * Changes what happens when a character is wounded, when loot is drawn and when the penalty card
 * is activated. A minion's hit on Ying Hua passes through OfferHunches, which asks the HUNCH cards
 * in play one after another and hands back the wounds that remain. DrawLoot lets CHASING LEADS in
 * the threat area collect power in place of loot, and ActivateChasingLeads later spends that power
 * or costs the player a card.
 */
namespace Ostrovane.Decks;

/// <summary>How Ying Hua's cards answer wounds, loot and the React phase.</summary>
internal sealed partial class YingHuaCard
{
    private const int HunchProtection = 2;

    public override async Task<int> HandleCharacterWounded(CharacterModel character, int wounds)
    {
        // HUNCH answers only wounds to her own fighter while a minion's card is being resolved.
        // Other wounds are returned unchanged.
        if (character == GetFighter() && _gameManager.GetCardBeingResolved() is { } attacker && attacker.GetCharacter() is MinionModel)
            return await OfferHunches(attacker.GetDisplayName(), wounds);

        // Wounds equal to or above Jin's remaining health mean his defeat, so INFORMANT leaves
        // play by losing its area.
        if (character.GetDisplayName() == "JIN" && character.GetHealth() <= wounds)
            GetCardsInPlay<YingHuaCard>(card => card.Kind == CardRef.Informant).ForEach(card => card.SetCurrentArea(null, null));
        return wounds;
    }

    public override async Task<CardModel?> DrawLoot(bool fromCrate)
    {
        foreach (var leads in GetFighter().GetCardsInThreatArea().FindAll(card => card is YingHuaCard { Kind: CardRef.ChasingLeads }))
        {
            // Declining moves on to the next copy, and only when no copy is accepted does the
            // normal draw follow.
            if (!await Confirm($"Place 1 power on {leads.GetDisplayName()} instead of drawing a loot card?"))
                continue;

            // No loot is drawn on this path, so a crate's loot goes back to the supply here.
            if (fromCrate)
                ((StageCard)_gameManager.GetStage().GetMainCard()).AddLootCrateToSupply();
            await leads.SetPower(leads.GetPower() + 1);
            _gameManager.ResetNav(true);
            return null;
        }
        return await base.DrawLoot(fromCrate);
    }

    /// <summary>Each HUNCH in play may take its share off a minion's wounds. Gives the rest.</summary>
    private async Task<int> OfferHunches(string minion, int wounds)
    {
        foreach (var hunch in GetCardsInPlay<YingHuaCard>(card => card.Kind == CardRef.Hunch).Cast<YingHuaCard>())
        {
            // Called on the copy itself, so its own upgrade and exhausted state apply. Two
            // accepted offers take 3 wounds to 1 and then to 0, where the loop ends and spares
            // further copies.
            if (await hunch.OfferHunch(minion))
                wounds = Math.Max(0, wounds - HunchProtection);
            if (wounds == 0)
                break;
        }
        return wounds;
    }

    private async Task<bool> OfferHunch(string minion)
    {
        if (_isUpgraded)
            return !_isExhausted && await _gameManager.ZoomCardCustomAction(this, "EXHAUST", Exhaust, required: false, reveal: false);

        // A plain HUNCH is offered only while the minion has a copy in the enemy discard pile,
        // because returning that copy is its price.
        return GetEnemyDiscard(minion) != null
            && await _gameManager.ZoomCardCustomAction(this, "-2 DAMAGE", ReturnCopy, required: false, reveal: false);

        Task Exhaust(CardModel card, Action? minimizeCard)
        {
            SetExhausted(true);
            return Task.CompletedTask;
        }

        Task ReturnCopy(CardModel card, Action? minimizeCard) => GetEnemyDiscard(minion)?.ReturnToDeck() ?? Task.CompletedTask;
    }

    private async Task ActivateChasingLeads()
    {
        // Without power there is nothing to choose, so the question is skipped and a card must go.
        if (_power > 0 && await Confirm("Discard 1 power or 1 card.", "POWER", "CARD"))
            await SetPower(_power - 1);
        else
            await DiscardFromHandOrPlay();
        GetFighter().CompleteReaction(this);
    }

    /// <summary>Hand and play area are offered by turns until a card is gone, if there is one that may go.</summary>
    private async Task DiscardFromHandOrPlay()
    {
        var (hand, inPlay) = (GetFighter().GetCardsInHand(), GetFighter().GetCardsInPlayArea());
        // Declining both offers starts the round again. If no card may be discarded, the loop does
        // not run and the reaction still completes.
        while (!IsGameOver && hand.Concat(inPlay).Any(card => card.IsDiscardAllowed()))
        {
            if (await Offer(hand, "hand") || await Offer(inPlay, "play area"))
                return;
        }

        Task<bool> Offer(List<CardModel> cards, string area) => MayDiscard([.. cards], $"Discard up to 1 card from your {area}.");
    }
}
