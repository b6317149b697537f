namespace Ostrovane.Model;

/// <summary>Walks the cards of an area in order: only the card that is due may activate.</summary>
internal sealed class ActivationOrder(List<CardModel> area, int next)
{
    /// <summary>No activation is pending.</summary>
    public const int NONE = -1;

    /// <summary>The index of the card that is due.</summary>
    public int Next { get; private set; } = next;

    public void Start() => Next = 0;

    public bool IsDue(CardModel card) => Next >= 0 && area.IndexOf(card) == Next;

    /// <summary>Moves on from a card, when it was due, to the next one that can activate. True once there is none.</summary>
    public bool Complete(GameManager gameManager, CardModel? card)
    {
        if (Next < 0)
            return false;

        using var gates = gameManager.Session.IgnorePause();
        while (true)
        {
            if (card != null && IsDue(card))
                Next++;

            if (Next >= area.Count)
            {
                Next = NONE;
                return true;
            }

            card = area[Next];
            if (card.CanActivate())
                return false;
        }
    }

    /// <summary>Takes a card out of the area. The card that is due stays due.</summary>
    public void Remove(CardModel card)
    {
        var index = area.IndexOf(card);
        if (index < 0)
            return;

        area.RemoveAt(index);
        if (index < Next)
            Next--;
    }
}
