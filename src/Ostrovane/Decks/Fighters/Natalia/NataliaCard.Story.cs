namespace Ostrovane.Decks;

/// <summary>The cards of Natalia's story: Zane, whose health is his card's counter, and what it costs to have lost him.</summary>
internal sealed partial class NataliaCard
{
    public const int ZaneHealth = 4;
    private const int OrphanedAgainPower = 5;

    public int GetZaneHealth() => _counter;

    public void RemoveZaneHealth() => DecreaseGenericCounter(1);

    /// <summary>Zane loses 1 health; with his last the game is lost.</summary>
    public async Task WoundZane()
    {
        RemoveZaneHealth();
        if (GetZaneHealth() > 0)
            return;

        await Tell("Zane has been defeated...");
        Log("Defeated");
        _gameManager.ShowGameOver(false, $"{GetDisplayName()} has been defeated.");
    }

    private async Task EndangerZane()
    {
        if (GetNataliaCardFromPlay(CardRef.Zane) is not { } zane)
            return;

        if (GetFighter().GetDefense() > 0 && await Confirm("Discard 1 defense to protect Zane?"))
            await zane.DiscardDefense(GetFighter(), 1);
        else
            await zane.WoundZane();
    }

    private async Task ExhaustZane(Action? minimizeCard)
    {
        minimizeCard?.Invoke();
        await DrawAndShow();
        await ShuffleIntoDeck(ExceptActing(GetFighter().GetCardsInHand()), "Select a card to return to the deck.");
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
            await DiscardFromHand(natalia, "Select a card to discard.");
        else
            await DiscardDefense(natalia, 1);
        natalia.CompleteReaction(this);
    }
}
