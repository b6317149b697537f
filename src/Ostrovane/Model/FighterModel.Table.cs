/*
 * Defines the fighters in one table, Rows, and splits it into an array for each column. The arrays
 * are indexed by the FighterId value, so the rows must stand in the order of the enum. IsBuilt
 * tells from the card column whether a fighter has a deck.
 */
namespace Ostrovane.Model;

internal sealed partial class FighterModel
{
    /// <summary>
    /// The value is the index into the tables, MoreInfo included, and the member's name is the
    /// fighter's resource name. A fighter inserted in the middle shifts those after it, so enum,
    /// Rows and MoreInfo have to change together.
    /// </summary>
    public enum FighterId
    {
        Kyoryu,
        Megan,
        Natalia,
        Gabriel,
        Brandon,
        YingHua,
        Dmitri,
        AhLong,
        Juan,
        Jackal,
        Kemono,
        Shadow,
        Axel,
        Rhys,
        Mack,
        TigerAzules,
        Clint,
        Max,
    }

    /// <summary>The deck without the fighter card, which has id 0.</summary>
    public const int FULL_DECK_SIZE = 24;

    /// <summary>Asks the set-up for any unlocked fighter.</summary>
    public const int RANDOM = -1;

    /// <param name="Charge">The power at which the fighter becomes charged.</param>
    /// <param name="Cards">Null while the deck is not built.</param>
    private sealed record Row(FighterId Id, string Name, int Health, int Charge, int Complexity, SoundManager.VoiceProfile Voice, CardClass? Cards);

    /// <summary>
    /// The position of a row counts, not its Id, when a value is looked up: Megan is 1, so
    /// HealthValues[1] is 16 and ChargeValues[1] is 4. The first function of a CardClass makes a
    /// new card and the second restores one from a save; neither runs until it is called.
    /// </summary>
    private static readonly Row[] Rows =
    [
        new(FighterId.Kyoryu, "KYORYU", 20, 6, 1, SoundManager.VoiceProfile.Male3, new(
            (game, id, deck, revealed) => new KyoryuCard(game, id, deck, revealed),
            (game, saved) => new KyoryuCard(game, saved))),
        new(FighterId.Megan, "MEGAN", 16, 4, 1, SoundManager.VoiceProfile.Female3, new(
            (game, id, deck, revealed) => new MeganCard(game, id, deck, revealed),
            (game, saved) => new MeganCard(game, saved))),
        new(FighterId.Natalia, "NATALIA", 18, 6, 2, SoundManager.VoiceProfile.Female2, null),
        new(FighterId.Gabriel, "GABRIEL", 15, 8, 2, SoundManager.VoiceProfile.Male2, null),
        new(FighterId.Brandon, "BRANDON", 20, 5, 3, SoundManager.VoiceProfile.Male1, null),
        new(FighterId.YingHua, "YING HUA", 20, 4, 3, SoundManager.VoiceProfile.Female1, null),
        new(FighterId.Dmitri, "DMITRI", 20, 8, 3, SoundManager.VoiceProfile.Male2, new(
            (game, id, deck, revealed) => new DmitriCard(game, id, deck, revealed),
            (game, saved) => new DmitriCard(game, saved))),
        new(FighterId.AhLong, "AH LONG", 18, 5, 3, SoundManager.VoiceProfile.Male1, null),
        new(FighterId.Juan, "JUAN", 16, 3, 3, SoundManager.VoiceProfile.Male2, null),
        new(FighterId.Jackal, "JACKAL", 16, 4, 3, SoundManager.VoiceProfile.Female3, null),
        new(FighterId.Kemono, "KEMONO", 30, 5, 2, SoundManager.VoiceProfile.Male4, null),
        new(FighterId.Shadow, "SHADOW", 15, 4, 4, SoundManager.VoiceProfile.Male1, null),
        new(FighterId.Axel, "AXEL", 18, 4, 1, SoundManager.VoiceProfile.Male3, null),
        new(FighterId.Rhys, "RHYS", 18, 5, 3, SoundManager.VoiceProfile.Male1, null),
        new(FighterId.Mack, "MACK", 18, 6, 4, SoundManager.VoiceProfile.Male2, null),
        new(FighterId.TigerAzules, "TIGER AZULES", 22, 6, 1, SoundManager.VoiceProfile.Male3, null),
        new(FighterId.Clint, "CLINT", 17, 5, 2, SoundManager.VoiceProfile.Male4, null),
        new(FighterId.Max, "MAX", 18, 0, 4, SoundManager.VoiceProfile.Male2, null),
    ];

    /// <summary>
    /// These arrays must stay below Rows. Static fields are initialized from top to bottom, so
    /// above it they would read null and the whole class would fail to load.
    /// </summary>
    public static readonly string[] DisplayNames = [.. Rows.Select(row => row.Name)];
    public static readonly int[] HealthValues = [.. Rows.Select(row => row.Health)];
    public static readonly int[] ChargeValues = [.. Rows.Select(row => row.Charge)];
    public static readonly int[] Complexity = [.. Rows.Select(row => row.Complexity)];
    public static readonly SoundManager.VoiceProfile[] VoiceProfiles = [.. Rows.Select(row => row.Voice)];
    public static readonly CardClass?[] FighterCards = [.. Rows.Select(row => row.Cards)];

    /// <summary>
    /// True for Kyoryu, false for Natalia, whose card column is null. RANDOM has to be replaced by
    /// a real fighter first, as index -1 throws.
    /// </summary>
    public static bool IsBuilt(FighterId id) => FighterCards[(int)id] != null;
}
