namespace Ostrovane.Game;

/// <summary>The file with the player's lasting progress. Values are stored under their member names.</summary>
internal sealed class AchievementsSaveData
{
    public const string FILE_NAME = "Achievements.json";

    public List<FighterBosses>? _fighterBosses;
    public List<FighterStages>? _fighterStages;
    public List<FighterStories>? _fighterStories;
    public List<FighterSpecialVictories>? _fighterSpecialVictories;
    public List<BossStages>? _bossStages;
    public List<bool>? _fightersUnlocked;
    public bool _isSandboxUnlocked;

    public AchievementsSaveData()
    {
    }

    public AchievementsSaveData(AchievementsModel achievements)
    {
        _fighterBosses = [.. achievements.GetFighterBossAchievements().Select(bosses => new FighterBosses { _bosses = Names(bosses) })];
        _fighterStages = [.. achievements.GetFighterStageAchievements().Select(stages => new FighterStages { _stages = Names(stages) })];
        _fighterStories = [.. achievements.GetFighterStoryAchievements().Select(stories => new FighterStories { _stories = Names(stories) })];
        _fighterSpecialVictories =
            [.. achievements.GetFighterSpecialVictories().Select(victories => new FighterSpecialVictories { _specialVictories = Names(victories) })];
        _bossStages = [.. achievements.GetBossStageAchievements().Select(stages => new BossStages { _stages = Names(stages) })];
        _fightersUnlocked = achievements.GetFightersUnlocked();
        _isSandboxUnlocked = achievements.IsSandboxUnlocked();
    }

    public static AchievementsSaveData? Load() => SaveFile.ReadOrSetAside<AchievementsSaveData>(FILE_NAME);

    public void Persist() => SaveFile.Write(FILE_NAME, this);

    private static List<string> Names<T>(List<T> values) where T : struct, Enum => [.. values.Select(value => value.ToString())];

    public sealed class FighterBosses
    {
        public List<string>? _bosses;
    }

    public sealed class FighterStages
    {
        public List<string>? _stages;
    }

    public sealed class FighterStories
    {
        public List<string>? _stories;
    }

    public sealed class FighterSpecialVictories
    {
        public List<string>? _specialVictories;
    }

    public sealed class BossStages
    {
        public List<string>? _stages;
    }
}
