using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// What is to be seen on one card: somebody's face, a blow, a pose before a sign, or a sign alone. The seed settles all that
/// is left to chance.
/// </summary>
internal sealed record Artwork(string Seed, SKColor Spot)
{
    private static readonly Lazy<Dictionary<string, string[]>> Book = new(Read);

    public Character? Who { get; private init; }

    public bool IsFace { get; private init; }

    /// <summary>It has no colour of its own: the card that shows it lends it one.</summary>
    public bool IsObjective { get; private init; }

    public Attack.Type? Blow { get; private init; }

    public Pose? Pose { get; private init; }

    public string? Icon { get; private init; }

    public Ground? Ground { get; private init; }

    public bool? IsMirrored { get; private init; }

    /// <summary>The boss whose faction the card belongs to.</summary>
    public Character? Boss => BossOf(Seed);

    public static Character? BossOf(string card) => card.Split('/') is ["Enemies", var faction, ..] && Enum.TryParse<EnemyModel.EnemyId>(faction, out var id)
        ? Cast.Find(EnemyModel.Bosses[(int)id][0].ToString())
        : null;

    /// <summary>The picture of a kind of card, for example "Fighters/Kyoryu", "3".</summary>
    public static Artwork Of(string deck, string kind)
    {
        var seed = $"{deck}/{kind}";
        var owner = deck.StartsWith("Fighters/", StringComparison.Ordinal) ? Cast.Find(deck["Fighters/".Length..]) : null;
        var art = new Artwork(seed, SpotOf(deck)) { Who = owner };
        return art.WithWords(Book.Value.GetValueOrDefault(seed) ?? (owner == null ? [UsualIcon(deck)] : ["guard", "StarFourPoints"]));
    }

    /// <summary>The sign that stands for a card where its picture would be too small.</summary>
    public string Sign => Icon ?? (Blow is { } blow ? Kinds.Of(blow).Icon : Who?.Emblem is { Length: > 0 } emblem ? emblem : "Account");

    private Artwork WithWords(string[] words)
    {
        if (words[0] == "face")
        {
            var who = Cast.Find(string.Join(' ', words[1..]));
            return this with { Who = who, IsFace = true, Spot = Spot == Inks.Grey ? who.Spot : Spot };
        }
        return words.Aggregate(this, (art, word) => art.With(word));
    }

    private Artwork With(string word)
    {
        if (char.IsUpper(word[0]))
            return this with { Icon = word };
        if (Enum.TryParse<Ground>(word, ignoreCase: true, out var ground))
            return this with { Ground = ground };
        if (Enum.TryParse<Attack.Type>(word, ignoreCase: true, out var blow))
            return this with { Blow = blow };
        return word switch
        {
            "left" or "right" => this with { IsMirrored = word == "left" },
            "objective" => this with { IsObjective = true, Spot = SKColors.Transparent },
            _ => this with { Pose = Pose.Get(word) },
        };
    }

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
        Enum.IsDefined(typeof(EnemyModel.EnemyId), owner) ? $"Enemies/{owner}" : StageLook.Find(owner) != null ? $"Stages/{owner}" : $"Fighters/{owner}";

    private static string UsualIcon(string deck) => deck.Split('/')[0] switch
    {
        "Enemies" => "ChessKnight",
        "Stages" => "FlashAlert",
        "Loot" => "Package",
        _ => "StarFourPoints",
    };

    private static Dictionary<string, string[]> Read()
    {
        var book = new Dictionary<string, string[]>();
        var deck = "";
        foreach (var line in ArtFiles.Lines("artwork.txt"))
        {
            if (line.StartsWith("# ", StringComparison.Ordinal))
                deck = line[2..];
            else if (deck.Length > 0 && line.Split(' ') is [var kind, .. var words] && words.Length > 0)
                book[$"{deck}/{kind}"] = words;
        }
        return book;
    }
}
