namespace Ostrovane.Decks;

/// <summary>The cards of Natalia's story: Zane, whose health is his card's counter, and what it costs to have lost him.</summary>
internal sealed partial class NataliaCard
{
    private const int ZaneHealth = 4;
    private const int OrphanedAgainPower = 5;

    public int GetZaneHealth() => _counter;

    /// <summary>Never ends the game by itself: only a wound of Natalia's defeats him.</summary>
    public void RemoveZaneHealth() => DecreaseGenericCounter(1);

    private async Task EndangerZane()
    {
        if (GetNataliaCardFromPlay(CardRef.Zane) is not { } zane)
            return;

        if (GetFighter().GetDefense() > 0 && await Confirm("Discard 1 defense to protect Zane?"))
        {
            await DiscardDefense(GetFighter(), 1);
            return;
        }

        zane.RemoveZaneHealth();
        if (zane.GetZaneHealth() > 0)
            return;

        await _gameManager.AskQuestion("Zane has been defeated...", ["OK"]);
        zane.Log("Defeated");
        _gameManager.ShowGameOver(false, $"{zane.GetDisplayName()} has been defeated.");
    }

    private async Task ExhaustZane(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        await DrawAndShow();

        // A card that is being played still lies in the hand.
        var hand = GetFighter().GetCardsInHand().FindAll(card => !_gameManager.Session.IsActing(card));
        await ShuffleIntoDeck(hand, "Select a card to return to the deck.");
    }

    /// <summary>An enemy is about to fall; it counts when one of Natalia's cards brings it down.</summary>
    private async Task CountDefeatedEnemy()
    {
        var natalia = GetFighter();
        var cause = _gameManager.GetCardBeingResolved();
        var isHers = cause?.GetAssignedCharacter() == natalia || cause?.GetSourceCharacter() == natalia;
        if (!isHers || Find(CardRef.OrphanedAgain, natalia.GetCardsInThreatArea()) is not { } penalty)
            return;

        await penalty.SetPower(penalty.GetPower() + 1);
        if (penalty.GetPower() >= OrphanedAgainPower)
            await penalty.Discard();
    }

    private async Task ActivateOrphanedAgain()
    {
        var natalia = GetFighter();
        var payWithCard = natalia.GetCardsInHand().Count > 0
            && (natalia.GetDefense() == 0 || await Confirm("Discard 1 card or 1 defense token?", "1 Card", "1 Defense"));
        if (payWithCard)
            await _gameManager.DiscardCards([.. natalia.GetCardsInHand()], required: 1, max: 1, "Select a card to discard.");
        else
            await DiscardDefense(natalia, 1);
        natalia.CompleteReaction(this);
    }
}
