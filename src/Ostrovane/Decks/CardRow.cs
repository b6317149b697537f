namespace Ostrovane.Decks;

/// <summary>
/// One kind of card in a deck's table. Ref is a member of the deck's CardRef, and the rows stand in its order. A
/// fighter's character card has a name for each of its sides.
/// </summary>
internal sealed record CardRow(
    Enum Ref,
    string Name,
    CardModel.CardType Type,
    int Copies = 1,
    Attack.Type AttackType = Attack.Type.General,
    bool Colors = false,
    bool Unique = false,
    string? ChargedName = null);

internal static class CardRows
{
    public static int[] Counts(this CardRow[] rows) => [.. rows.Select(row => row.Copies)];
    public static CardModel.CardType[] Types(this CardRow[] rows) => [.. rows.Select(row => row.Type)];
    public static bool[] Colors(this CardRow[] rows) => [.. rows.Select(row => row.Colors)];

    /// <summary>The ids of a kind's copies: ids count through the deck, in the order of the table.</summary>
    public static List<int> IdsOf(this CardRow[] rows, Enum kind)
    {
        var index = Array.FindIndex(rows, row => row.Ref.Equals(kind));
        return [.. Enumerable.Range(rows.Take(index).Sum(row => row.Copies), rows[index].Copies)];
    }
}
