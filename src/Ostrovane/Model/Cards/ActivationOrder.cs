namespace Ostrovane.Model;

/// <summary>Walks the cards of an area in order: only the card that is due may activate.</summary>
internal sealed class ActivationOrder(GameManager gameManager, List<CardModel> area, int next)
{
    /// <summary>No activation is pending.</summary>
    public const int NONE = -1;

    /// <summary>The index of the card that is due; behind the last one when none is left.</summary>
    public int Next { get; private set; } = next;

    public void Start() => Next = 0;

    public bool Covers(List<CardModel> cards) => cards == area;

    public bool IsDue(CardModel card) => Next >= 0 && area.IndexOf(card) == Next;

    /// <summary>Moves on from a card, when it was due, to the next one that can activate. True once there is none.</summary>
    public bool Complete(CardModel? card)
    {
        if (Next < 0)
            return false;

        if (card != null && IsDue(card))
            Next++;
        PassOver();
        if (Next < area.Count)
            return false;

        Next = NONE;
        return true;
    }

    /// <summary>Takes a card out of the area. No other card loses its turn.</summary>
    public void Remove(CardModel card)
    {
        var index = area.IndexOf(card);
        if (index < 0)
            return;

        area.RemoveAt(index);
        if (index < Next)
            Next--;
        else if (index == Next)
            PassOver();
    }

    /// <summary>Leaves out the cards that cannot activate. A pause must not make it leave out all.</summary>
    private void PassOver()
    {
        using var gates = gameManager.Session.IgnorePause();
        while (Next < area.Count && !area[Next].CanActivate())
            Next++;
    }
}
