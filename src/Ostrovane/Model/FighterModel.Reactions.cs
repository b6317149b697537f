namespace Ostrovane.Model;

internal sealed partial class FighterModel
{
    private int _nextReaction;

    public int GetNextReaction() => _nextReaction;

    /// <summary>Whether it is this card's turn to react.</summary>
    public bool CanActivate(CardModel card) => throw new NotImplementedException();

    /// <summary>Ends one card's reaction and moves on to the next card that can activate.</summary>
    public void CompleteReaction(CardModel card) => throw new NotImplementedException();

    /// <summary>Passes over the pending card when it can no longer react.</summary>
    public void UpdateReactions() => throw new NotImplementedException();
}
