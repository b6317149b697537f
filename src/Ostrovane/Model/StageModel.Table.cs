/*
 * Numbers the stages and keeps their properties in parallel arrays, where one StageId means the
 * same position in each.
 */
namespace Ostrovane.Model;

internal sealed partial class StageModel
{
    public enum StageId
    {
        RozoRazidovar,
        SuddenDeath,
        RightToRemainSilent,
        SupplyAndDemand,
        RevodEvavevod,
        Compromised,
        OriginalCopy,
        CashedOut,
        PoisonTheWell,
        VurivOvarurozavo,
    }

    public const int RANDOM = -1;
    public const int RANDOM_1_TO_3 = -2;
    /// <summary>
    /// The negative values cannot clash with a StageId, but they must not be used as an index
    /// either.
    /// </summary>
    public const int RANDOM_2_AND_UP = -3;
    public const int FULL_DECK_SIZE = 20;

    public static readonly string[] DisplayNames = [];
    public static readonly int[] Complexity = [];
    public static readonly SoundManager.AnnouncerProfile[] AnnouncerProfiles = [];
    public static readonly string[] MoreInfo = [];

    /// <summary>Null where a deck is not built yet.</summary>
    public static readonly CardClass?[] StageCards = [];

    /// <summary>
    /// A null entry gives false. Resolve the RANDOM values first, as they have no entry.
    /// </summary>
    public static bool IsBuilt(StageId id) => StageCards[(int)id] != null;
}
