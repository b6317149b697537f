using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Everybody who appears in the game.</summary>
internal static class Cast
{
    private static readonly SKColor Brotherhood = new(0xFFA63A2B);
    private static readonly SKColor Cartel = new(0xFFC0702A);
    private static readonly SKColor Onyx = new(0xFF4E6478);
    private static readonly SKColor Dragons = new(0xFFD9A21B);
    private static readonly SKColor Kingdom = new(0xFF8E44D6);

    private static readonly Character[] Members =
    [
        new("KYORYU", new(0xFF2F7BFF), "lean", "spikes", "band", "LightningBolt"),
        new("MEGAN", new(0xFF17B890), "soft", "pony", "", "WeatherWindy"),
        new("NATALIA", new(0xFF7C8C34), "soft", "bob", "beret", "Crosshairs"),
        new("GABRIEL", new(0xFF1E9A4A), "strong", "dreads", "", "Infinity"),
        new("BRANDON", new(0xFFE2592B), "lean", "mop", "band2", "Fire"),
        new("YING HUA", new(0xFFD6336C), "soft", "bun", "", "Handcuffs"),
        new("DMITRI", Brotherhood, "strong", "buzz", "beard scar", "Ammunition"),
        new("AH LONG", Dragons, "lean", "topknot", "goatee brows", "Tsunami"),
        new("JUAN", Cartel, "strong", "slick", "fedora stache cigar", "Pistol"),
        new("JACKAL", new(0xFFA43BD1), "soft", "curtain", "choker", "Brain"),
        new("KEMONO", new(0xFF6A54E8), "huge", "mane", "fangs horns", "SineWave"),
        new("SHADOW", new(0xFF6A6480), "lean", "", "hood veil", "Ninja"),
        new("AXEL", new(0xFF1E8FA8), "strong", "crop", "headguard", "ShieldHalfFull"),
        new("RHYS", new(0xFFD1262F), "lean", "hawk", "teeth scar2", "KnifeMilitary"),
        new("MACK", Onyx, "strong", "long", "patch bandana", "Skull"),
        new("TIGER AZULES", new(0xFF1C4FC4), "huge", "", "lucha", "Paw"),
        new("CLINT", new(0xFFB58A4A), "strong", "crop", "cowboy stubble", "AccountCowboyHat"),
        new("MAX", new(0xFF9CCB2D), "lean", "undercut", "visor", "RobotIndustrial"),

        new("BORIS", Brotherhood, "huge", "buzz", "beard ushanka", ""),
        new("ANASTASIA", Brotherhood, "soft", "bun", "scope", ""),
        new("DRAGO", Brotherhood, "huge", "", "beard scar", ""),
        new("IGNACIO", Cartel, "strong", "slick", "stache bandana2", ""),
        new("TYRONE", Cartel, "strong", "afro", "shades", ""),
        new("LUCILLE", Cartel, "soft", "curls", "lips", ""),
        new("ABOLO", Onyx, "huge", "", "paint", ""),
        new("FELICIA SALT", Onyx, "soft", "bob", "patch", ""),
        new("VERONICA PEPPER", Onyx, "soft", "pony", "shades", ""),
        new("JIN", Dragons, "lean", "mop", "", ""),
        new("DAO", Dragons, "lean", "topknot", "mask", ""),
        new("WAN BO", Dragons, "huge", "", "goatee brows", ""),
        new("MARIONETTE DOLL", Kingdom, "soft", "bob", "doll", ""),
        new("POWER SOLDIER", Kingdom, "strong", "", "gasmask helmet", ""),
        new("MOUNTAIN GENERAL", Kingdom, "huge", "", "beard kabuto", ""),

        new("HANZO", new(0xFFB83A3A), "strong", "topknot", "beard band2", ""),
        new("ISABELLA", new(0xFFE07A1F), "soft", "curls", "", ""),
        new("ZANE", new(0xFF2E9C95), "lean", "undercut", "shades", ""),
        new("SERA O'QUINN", new(0xFF2F8F57), "soft", "mop", "scar2", ""),
        new("DARIUS", new(0xFFA87728), "strong", "afro", "beard", ""),
        new("PROJECT X", new(0xFFA9C52B), "soft", "", "visor choker", ""),
        new("SHIN YOKAI", new(0xFFA8242C), "huge", "mane", "horns mask", ""),
        new("MARY ANN", new(0xFFCF5F82), "soft", "bob", "cowboy", ""),
        new("LEETA", new(0xFF4F97CC), "soft", "pony", "band2", ""),
    ];

    private static readonly Dictionary<string, Character> ByKey = Members.ToDictionary(member => Key(member.Name));

    /// <summary>The person of that name, however it is written. A stranger gets a face of their own, always the same.</summary>
    public static Character Find(string name) => ByKey.GetValueOrDefault(Key(name)) ?? Stranger(name);

    /// <summary>The colour of a faction's cards.</summary>
    public static SKColor FactionSpot(string faction) => faction switch
    {
        "TheBrotherhood" => new(0xFFB5402C),
        "TheGoldenDragons" => Dragons,
        "TheCartel" => Cartel,
        "TheKingdom" => Kingdom,
        "OnyxLeague" => Onyx,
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

    private static string Key(string name) => string.Concat(name.Where(char.IsLetterOrDigit)).ToUpperInvariant();

    private static Character Stranger(string name)
    {
        var chance = new Lots(Key(name));
        var head = chance.Pick("lean", "soft", "strong", "huge");
        var gear = head == "soft" ? chance.Pick("", "band2", "shades", "choker", "lips") : chance.Pick("", "band2", "shades", "stubble", "scar2", "patch", "beard");
        return new(name, chance.Pick(Members).Spot, head, chance.Pick([.. Stencils.Names("hair")]), gear, "");
    }
}
