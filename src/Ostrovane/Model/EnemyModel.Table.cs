/*
 * Numbers the factions and bosses and declares the tables that are looked up by those numbers.
 * IsBuilt goes from a faction to its bosses through Bosses, then from each boss to its deck
 * through BossCards.
 */
namespace Ostrovane.Model;

internal sealed partial class EnemyModel
{
    public enum EnemyId
    {
        TheBrotherhood,
        TheGoldenDragons,
        TheCartel,
        TheKingdom,
        OnyxLeague,
    }

    /// <summary>
    /// Numbered apart from FighterId: Dmitri is 0 here and 6 there, so a cast between the two picks
    /// somebody else.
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

    public const int RANDOM = -1;
    public const int RANDOM_1_TO_3 = -2;
    public const int RANDOM_2_AND_UP = -3;
    /// <summary>
    /// The same number as RANDOM, so the parameter decides which is meant.
    /// </summary>
    public const int DEFAULT_BOSS = -1;
    public const int FULL_DECK_SIZE = 20;

    public static readonly string[] DisplayNames = [];
    public static readonly int[] Complexity = [];
    public static readonly BossId[][] Bosses = [];
    public static readonly string[] MoreInfo = [];

    public static readonly string[] BossDisplayNames = [];
    public static readonly int[] HealthPerFighter = [];

    /// <summary>Null where a deck is not built yet.</summary>
    public static readonly CardClass?[] BossCards = [];

    /// <summary>A faction is built when the decks of all its bosses are.</summary>
    public static bool IsBuilt(EnemyId id) => Bosses[(int)id].All(boss => BossCards[(int)boss] != null);

    public static EnemyId GetEnemyId(BossId boss) => throw new NotImplementedException();
}
