/*
 * Holds the fixed data of the enemy factions and their bosses, one row for each. The public arrays
 * are columns cut from those rows, and the rest of the class indexes them with the numeric value
 * of EnemyId or BossId. Rows must therefore stand in the order of their enum, which nothing checks
 * at run time. A new faction or boss needs an enum member and a row at the same position.
 */
namespace Ostrovane.Model;

internal sealed partial class EnemyModel
{
    /// <summary>
    /// The number is the figure's id and goes into saved games, so inserting or reordering members
    /// changes what a save means. The member's name also serves as the resource name, so renaming
    /// one changes that too.
    /// </summary>
    public enum EnemyId
    {
        TheBrotherhood,
        TheGoldenDragons,
        TheCartel,
        TheKingdom,
        OnyxLeague,
    }

    /// <summary>
    /// Saved by number as well: append new bosses at the end, with their row in BossRows.
    /// </summary>
    public enum BossId
    {
        Dmitri,
        AhLong,
        Juan,
        Jackal,
        Kemono,
        Shadow,
        Mack,
    }

    // What the set-up accepts in place of a faction or a boss.
    public const int RANDOM = -1;
    public const int RANDOM_1_TO_3 = -2;
    public const int RANDOM_2_AND_UP = -3;
    /// <summary>
    /// For a new figure this picks one of the faction's bosses at random, but a save that holds it
    /// restores the first one listed, for the Kingdom the Jackal. It shares the value -1 with
    /// RANDOM, which stands for a faction instead.
    /// </summary>
    public const int DEFAULT_BOSS = -1;

    /// <summary>The deck without the boss card, which has id 0.</summary>
    public const int FULL_DECK_SIZE = 20;

    /// <summary>
    /// Bosses must not be empty, because a restore may take its first entry.
    /// </summary>
    private sealed record Row(EnemyId Id, string Name, int Complexity, BossId[] Bosses, string MoreInfo);

    /// <summary>
    /// Position equals enum value: TheCartel is 2 and stands third, so DisplayNames[2] is its name.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(EnemyId.TheBrotherhood, "THE BROTHERHOOD", 1, [BossId.Dmitri],
            "Dmitri's mercenaries know their job: they go straight for their objectives and carry more gear than they can use. "
                + "Thin them out early, before they overrun you. Dmitri's own <b>Equip</b> ability keeps a fresh weapon in his hands, "
                + "so he is never caught unprepared."),
        new(EnemyId.TheGoldenDragons, "THE GOLDEN DRAGONS", 2, [BossId.AhLong],
            "Ah Long has little health and needs no more. His Heavenly Dragon attacks come one after the other, "
                + "and those who dodge them give him a moment of <b>Mercy</b>, which he puts to good use. "
                + "Know when to engage him and when to step back."),
        new(EnemyId.TheCartel, "THE CARTEL", 3, [BossId.Juan],
            "Juan stays behind his people and lets his shotgun do the talking. Keep defense tokens at hand for his <b>Unload</b> "
                + "effects, and fight your way to him while he reloads. Waiting for him to come closer is a plan that he likes."),
        new(EnemyId.TheKingdom, "THE KINGDOM", 3, [BossId.Jackal, BossId.Kemono, BossId.Shadow],
            "You never know who leads the Kingdom today. The Jackal strikes from a distance, Shadow warps around the map, and "
                + "Kemono wears you down with his tactics. <b>Power Soldiers</b>, <b>Marionette Dolls</b> and <b>Mountain Generals</b> "
                + "follow all three."),
        new(EnemyId.OnyxLeague, "ONYX LEAGUE", 2, [BossId.Mack],
            "Mack brings an arsenal and the best fighters of the League. To avoid his shots you burn cards from your hand or your deck, "
                + "and whenever a fighter has to make a new deck, he answers with a <b>Crack Shot</b>. Do not let your cards run out."),
    ];

    /// <summary>
    /// Static fields are initialized in the order of the text, so these columns must stay below
    /// Rows and in the same file; above it they would read null.
    /// </summary>
    public static readonly string[] DisplayNames = [.. Rows.Select(row => row.Name)];
    public static readonly int[] Complexity = [.. Rows.Select(row => row.Complexity)];
    public static readonly BossId[][] Bosses = [.. Rows.Select(row => row.Bosses)];
    public static readonly string[] MoreInfo = [.. Rows.Select(row => row.MoreInfo)];

    /// <summary>
    /// HealthPerFighter is multiplied by the number of fighters. Cards pairs two factories: the
    /// first creates a card by id for a deck, the second rebuilds one from its saved data.
    /// </summary>
    private sealed record BossRow(BossId Id, string Name, int HealthPerFighter, CardClass Cards);

    /// <summary>
    /// Juan's 18 makes 54 health against three fighters. Ah Long's 0 is not used for his health,
    /// which is a constant of its own.
    /// </summary>
    private static readonly BossRow[] BossRows =
    [
        new(BossId.Dmitri, "DMITRI", 20, new(
            (game, id, deck, revealed) => new TheBrotherhoodCard(game, id, deck, revealed),
            (game, saved) => new TheBrotherhoodCard(game, saved))),
        new(BossId.AhLong, "AH LONG", 0, new(
            (game, id, deck, revealed) => new TheGoldenDragonsCard(game, id, deck, revealed),
            (game, saved) => new TheGoldenDragonsCard(game, saved))),
        new(BossId.Juan, "JUAN", 18, new(
            (game, id, deck, revealed) => new TheCartelCard(game, id, deck, revealed),
            (game, saved) => new TheCartelCard(game, saved))),
        new(BossId.Jackal, "JACKAL", 30, new(
            (game, id, deck, revealed) => new TheKingdomTheJackalCard(game, id, deck, revealed),
            (game, saved) => new TheKingdomTheJackalCard(game, saved))),
        new(BossId.Kemono, "KEMONO", 25, new(
            (game, id, deck, revealed) => new TheKingdomKemonoCard(game, id, deck, revealed),
            (game, saved) => new TheKingdomKemonoCard(game, saved))),
        new(BossId.Shadow, "SHADOW", 22, new(
            (game, id, deck, revealed) => new TheKingdomShadowCard(game, id, deck, revealed),
            (game, saved) => new TheKingdomShadowCard(game, saved))),
        new(BossId.Mack, "MACK", 22, new(
            (game, id, deck, revealed) => new OnyxLeagueCard(game, id, deck, revealed),
            (game, saved) => new OnyxLeagueCard(game, saved))),
    ];

    /// <summary>
    /// Indexed by BossId, and bound to stay below BossRows for the same reason as the columns of
    /// Rows.
    /// </summary>
    public static readonly string[] BossDisplayNames = [.. BossRows.Select(row => row.Name)];
    public static readonly int[] HealthPerFighter = [.. BossRows.Select(row => row.HealthPerFighter)];
    public static readonly CardClass[] BossCards = [.. BossRows.Select(row => row.Cards)];

    /// <summary>
    /// Searches the boss lists of the factions: Shadow is found in the Kingdom's row. A boss in no
    /// row, DEFAULT_BOSS included, gives a null row and so the exception, rather than passing for
    /// the faction with value 0.
    /// </summary>
    public static EnemyId GetEnemyId(BossId boss) =>
        Rows.FirstOrDefault(row => row.Bosses.Contains(boss))?.Id
            ?? throw new ArgumentException($"Invalid boss {boss} not associated with an enemy");
}
