namespace Ostrovane.Game;

/// <summary>Names a card by a member of its deck's CardRef and, where its copies differ, by its colour.</summary>
internal readonly record struct CardKind(Enum Ref, CardModel.CardColor? Color = null)
{
    public static implicit operator CardKind(Enum kind) => new(kind);

    /// <summary>Whether the card comes from a deck that has this kind.</summary>
    public bool SharesDeckWith(CardModel card) => Ref.GetType().DeclaringType!.IsInstanceOfType(card);

    public bool Matches(CardModel card) =>
        SharesDeckWith(card) && card.GetRefName() == Ref.ToString() && (Color == null || card.GetColor() == Color);

    public override string ToString() => $"{Ref} {Color}".TrimEnd();
}
