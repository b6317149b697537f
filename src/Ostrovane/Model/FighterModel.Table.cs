namespace Ostrovane.Model;

internal sealed partial class FighterModel
{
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

    public static readonly string[] DisplayNames = [];
    public static readonly int[] HealthValues = [];
    public static readonly int[] ChargeValues = [];
    public static readonly int[] Complexity = [];
    public static readonly SoundManager.VoiceProfile[] VoiceProfiles = [];
    public static readonly string[] MoreInfo = [];

    /// <summary>Null where a deck is not built yet.</summary>
    public static readonly CardClass?[] FighterCards = [];

    public static bool IsBuilt(FighterId id) => FighterCards[(int)id] != null;
}
