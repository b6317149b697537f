namespace Ostrovane.Model;

/// <summary>The React phase: the cards in the threat area activate one after the other.</summary>
internal sealed partial class FighterModel
{
    protected override ActivationOrder Activations { get; }

    public int GetNextReaction() => Activations.Next;

    /// <summary>Whether it is this card's turn to react.</summary>
    public override bool CanActivate(CardModel card) =>
        !_gameManager.IsPaused() && _phase == Phase.React && !card.IsExhausted() && Activations.IsDue(card);

    /// <summary>Ends one card's reaction and moves on to the next card that can activate.</summary>
    public void CompleteReaction(CardModel? card)
    {
        if (_phase == Phase.React && Activations.Complete(card))
            CompletePhase(Phase.React);
    }

    /// <summary>Passes over the card that is due when it can no longer react.</summary>
    public void UpdateReactions() => CompleteReaction(null);

    // Without any threat the phase is over before it is announced.
    private void StartReactions()
    {
        Activations.Start();
        if (_cardsInThreatArea.Count == 0)
            _phase = Phase.Draw;
        else
            CompleteReaction(null);
    }
}
