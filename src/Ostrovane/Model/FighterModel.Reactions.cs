namespace Ostrovane.Model;

/// <summary>The React phase: the cards in the threat area activate one after the other.</summary>
internal sealed partial class FighterModel
{
    private readonly ActivationOrder _reactions;

    public int GetNextReaction() => _reactions.Next;

    /// <summary>Whether it is this card's turn to react.</summary>
    public bool CanActivate(CardModel card) =>
        !_gameManager.IsPaused() && _phase == Phase.React && !card.IsExhausted() && _reactions.IsDue(card);

    /// <summary>Ends one card's reaction and moves on to the next card that can activate.</summary>
    public void CompleteReaction(CardModel? card)
    {
        if (_phase == Phase.React && _reactions.Complete(_gameManager, card))
            CompletePhase(Phase.React);
    }

    /// <summary>Passes over the card that is due when it can no longer react.</summary>
    public void UpdateReactions() => CompleteReaction(null);

    // Without any threat the phase is over before it is announced.
    private void StartReactions()
    {
        if (_cardsInThreatArea.Count == 0)
            _phase = Phase.Draw;
        else
            CompleteReaction(null);
    }
}
