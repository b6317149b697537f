using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>What is to be seen on a kind of card, for example "Fighters/Kyoryu", "3": a person, a scene, or else a still.</summary>
internal sealed record Artwork(string Deck, string Kind)
{
    private static readonly Lazy<Dictionary<string, (string Name, string Text)>> Faces = new(() => ArtFiles.Cards("faces.txt"));

    public string Key => $"{Deck}/{Kind}";

    /// <summary>Who the card is.</summary>
    public Character? Face => Faces.Value.TryGetValue(Key, out var row) ? Cast.Find(row.Name) : null;

    public FightScene? Scene => FightScene.Find(this);

    public Still? Still => Still.Find(Deck, Kind);

    /// <summary>The fighter or boss whose card it is. Where several bosses share a deck, the kind ends in the name.</summary>
    public Character? Owner => Deck.Split('/') switch
    {
        ["Fighters", var fighter] => Cast.Find(fighter),
        ["Enemies", _] => (this with { Kind = "0" + Kind.TrimStart([.. "0123456789"]) }).Face,
        _ => null,
    };

    /// <summary>Allies and rivals bring their own colours.</summary>
    public SKColor Spot => Deck == "AlliesRivals" && Face is { } who ? who.Spot : SpotOf(Deck);

    /// <summary>The colour that a deck's cards are printed in.</summary>
    public static SKColor SpotOf(string deck) => deck.Split('/') switch
    {
        ["Fighters", var fighter] => Cast.Find(fighter).Spot,
        ["Enemies", var faction] => Cast.FactionSpot(faction),
        ["Stages", var stage] => StageLook.Find(stage)?.Spot ?? Inks.Grey,
        ["Loot"] => new(0xFFA8641E),
        ["Allies"] => Inks.Success,
        ["Rivals"] => Inks.Danger,
        _ => Inks.Grey,
    };

    /// <summary>The folder of the deck that belongs to a fighter, a faction or a stage.</summary>
    public static string DeckOf(string owner) =>
        Enum.IsDefined(typeof(EnemyModel.EnemyId), owner) ? $"Enemies/{owner}"
        : StageLook.Find(owner) != null ? $"Stages/{owner}"
        : $"Fighters/{owner}";
}
