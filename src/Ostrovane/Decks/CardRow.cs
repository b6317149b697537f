namespace Ostrovane.Decks;

/// <summary>One kind of card in a deck's table. The rows stand in the order of the kinds.</summary>
internal sealed record CardRow<TRef>(
    TRef Ref,
    string Name,
    CardModel.CardType Type,
    int Copies = 1,
    Attack.Type? AttackType = null,
    bool Colors = false,
    bool Unique = false)
    where TRef : struct, Enum;

internal static class CardRows
{
    public static int[] Counts<TRef>(this CardRow<TRef>[] rows) where TRef : struct, Enum => [.. rows.Select(row => row.Copies)];
    public static CardModel.CardType[] Types<TRef>(this CardRow<TRef>[] rows) where TRef : struct, Enum => [.. rows.Select(row => row.Type)];
    public static bool[] Colors<TRef>(this CardRow<TRef>[] rows) where TRef : struct, Enum => [.. rows.Select(row => row.Colors)];
}
