/*
 * Turns the sections of cast.txt into characters and finds them by name. The table is built once,
 * on first use, by folding each section's lines over a plain grey character. Lookups go through a
 * normalised key, and a name that is not in the table gets a face and a colour drawn from lots
 * seeded with that key. Such faces are laid over THUG, so cast.txt must have that entry: without
 * it, Find, Stranger and Nobody would call each other without end.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Everybody who appears in the game, as cast.txt has them.</summary>
internal static class Cast
{
    /// <summary>
    /// Two headings that reduce to the same key make ToDictionary throw.
    /// </summary>
    private static readonly Lazy<Dictionary<string, Character>> ByKey = new(() => ArtFiles.Sections("cast.txt")
        .ToDictionary(person => Key(person.Key), person => person.Value.Aggregate(new Character(person.Key, Inks.Grey, ""), With)));

    public static IEnumerable<Character> Members => ByKey.Value.Values;

    /// <summary>The person of that name, however it is written. A stranger gets a face of their own, always the same.</summary>
    public static Character Find(string name) => ByKey.Value.GetValueOrDefault(Key(name)) ?? Stranger(name);

    /// <summary>The colour of a faction's cards.</summary>
    public static SKColor FactionSpot(string faction) => faction switch
    {
        "TheBrotherhood" => new(0xFFB5402C),
        "TheGoldenDragons" => Find("JIN").Spot,
        "TheCartel" => Find("IGNACIO").Spot,
        "TheKingdom" => Find("POWER SOLDIER").Spot,
        "OnyxLeague" => Find("ABOLO").Spot,
        _ => Inks.DangerButton,
    };

    /// <summary>The minions of a faction.</summary>
    public static Character[] Followers(EnemyModel.EnemyId faction) => [.. (faction switch
    {
        EnemyModel.EnemyId.TheBrotherhood => new[] { "BORIS", "ANASTASIA", "DRAGO" },
        EnemyModel.EnemyId.TheGoldenDragons => ["JIN", "DAO", "WAN BO"],
        EnemyModel.EnemyId.TheCartel => ["IGNACIO", "LUCILLE", "TYRONE"],
        EnemyModel.EnemyId.TheKingdom => ["POWER SOLDIER", "MARIONETTE DOLL", "MOUNTAIN GENERAL"],
        EnemyModel.EnemyId.OnyxLeague => ["ABOLO", "FELICIA SALT", "VERONICA PEPPER"],
    }).Select(Find)];

    /// <summary>One of the grey men who take the blows; the seed settles which.</summary>
    public static Character Nobody(string seed)
    {
        // Each pick advances the lots, so changing the order of the picks or their choices gives
        // other faces to the same seeds.
        var chance = new Lots(seed);
        var skull = chance.Pick("lean", "square", "round");
        var hair = chance.Pick("crop", "slick", "buzz", "undercut", "stubble", "beanie");
        return Find("THUG") with { Head = [.. new[] { skull, "stern", "frown", hair }.Select(Piece.Read)] };
    }

    /// <summary>
    /// "Wan Bo" and "WAN-BO" both become WANBO.
    /// </summary>
    private static string Key(string name) => string.Concat(name.Where(char.IsLetterOrDigit)).ToUpperInvariant();

    /// <summary>
    /// The colour is borrowed from a member, so it can change when people are added to cast.txt;
    /// the face does not.
    /// </summary>
    private static Character Stranger(string name) =>
        Nobody(Key(name)) with { Name = name, Spot = new Lots(Key(name)).Pick([.. Members]).Spot };

    /// <summary>
    /// A later line of the same kind replaces the earlier one whole. "spot" without a second word
    /// leaves the emblem empty; "body" needs build, skin and stance, or it throws.
    /// </summary>
    private static Character With(Character who, string line) => line.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
    {
        ["spot", var spot, .. var emblem] => who with { Spot = SKColor.Parse(spot), Emblem = emblem.FirstOrDefault("") },
        ["body", var build, var skin, var stance, .. var things] =>
            who with { Build = Build.Get(build), Skin = skin, Stance = stance, Things = [.. things.Select(Piece.Read)] },
        ["before", var light, var ground] => who with { Setting = Setting.Read(light, ground) },
        ["head", .. var pieces] => who with { Head = [.. pieces.Select(Piece.Read)] },
        ["wears", .. var pieces] => who with { Clothes = [.. pieces.Select(Piece.Read)] },
        _ => throw new FormatException($"{who.Name}: {line}"),
    };
}
