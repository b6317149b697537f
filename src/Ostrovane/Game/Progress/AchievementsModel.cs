/*
 * Holds the lasting achievements, restores them from the save data and answers what is achieved or
 * can still be earned. The outer lists are indexed by the number of a fighter or boss: Add
 * lengthens them as needed, and Entry reads a missing place as empty. The lists of added
 * achievements, unlocks and noted victories belong to one game and are emptied by Clear, which
 * leaves the rest alone. Persist writes the model out; SetSandboxUnlocked calls it itself, while
 * recording achievements does not.
 */
namespace Ostrovane.Game;

/// <summary>The player's lasting progress: what each fighter has achieved, and what that has unlocked.</summary>
internal sealed partial class AchievementsModel
{
    // Lists by fighter or boss id; no inner list holds a value twice. A list may end before the highest id.
    private readonly List<List<EnemyModel.BossId>> _fighterBosses = [];
    private readonly List<List<StageModel.StageId>> _fighterStages = [];
    private readonly List<List<TeamStoryModel.StoryId>> _fighterStories = [];
    private readonly List<List<SpecialVictories>> _fighterSpecialVictories = [];
    /// <summary>
    /// Indexed by boss id, unlike the lists above.
    /// </summary>
    private readonly List<List<StageModel.StageId>> _bossStages = [];
    /// <summary>
    /// Indexed by fighter id. Unlike the lists above it must reach the highest id, because
    /// IsUnlocked reads it without a bounds check; the constructor sees to that.
    /// </summary>
    private readonly List<bool> _fightersUnlocked = [];
    private bool _isSandboxUnlocked;

    private readonly GameManager _gameManager;
    private readonly List<string> _achievementsAdded = [];
    private readonly List<FighterModel.FighterId> _unlocksAdded = [];
    /// <summary>
    /// The entries point to the fighter models of one game, so notes left over say nothing about
    /// the next.
    /// </summary>
    private readonly List<(FighterModel Fighter, SpecialVictories Victory)> _victoriesAtBlow = [];

    public AchievementsModel(GameManager gameManager, AchievementsSaveData? saveData)
    {
        _gameManager = gameManager;
        // Without save data the lists keep their empty initial values, and the loop below still
        // makes the flags.
        if (saveData != null)
        {
            // The place of an entry in the file is the id. Parse keeps an entry whose names are
            // all unknown as an empty list; dropping it would move the later ones to the wrong id.
            _fighterBosses = Parse<EnemyModel.BossId>(saveData._fighterBosses.Select(entry => entry._bosses));
            _fighterStages = Parse<StageModel.StageId>(saveData._fighterStages.Select(entry => entry._stages));
            _fighterStories = Parse<TeamStoryModel.StoryId>(saveData._fighterStories.Select(entry => entry._stories));
            _fighterSpecialVictories = Parse<SpecialVictories>(saveData._fighterSpecialVictories.Select(entry => entry._specialVictories));
            _bossStages = Parse<StageModel.StageId>(saveData._bossStages.Select(entry => entry._stages));
            // Taken as it comes, without parsing. It can be shorter than the number of fighters
            // until the loop below has filled it up.
            _fightersUnlocked = saveData._fightersUnlocked;
            _isSandboxUnlocked = saveData._isSandboxUnlocked;
        }

        // A lock that has gone since the file was written opens now; none closes again.
        foreach (var fighter in Enum.GetValues<FighterModel.FighterId>())
        {
            // Works because the values come in ascending order and as long as the ids run from 0
            // without gaps. With 5 saved flags, ids 0 to 4 pass, then id 5 meets a count of 5 and
            // adds a flag, and so does each one after it.
            if ((int)fighter == _fightersUnlocked.Count)
                _fightersUnlocked.Add(false);
            // Only ever sets true, so a fighter unlocked in the file stays so even if he has a
            // lock now.
            if (FindLock(fighter) == null)
                _fightersUnlocked[(int)fighter] = true;
        }
    }

    public static AchievementsModel GetInstance() =>
        Host.Current.Singleton(() => new AchievementsModel(GameManager.Find(), AchievementsSaveData.Load()));

    public void Persist() => new AchievementsSaveData(this).Persist();

    /// <summary>Forgets what the last game has added, not what was achieved.</summary>
    public void Clear()
    {
        _achievementsAdded.Clear();
        _unlocksAdded.Clear();
        _victoriesAtBlow.Clear();
    }

    public bool IsSandboxUnlocked() => _isSandboxUnlocked;

    public void SetSandboxUnlocked(bool unlock)
    {
        // Must come before Persist, which saves the state of this object as it is at that moment.
        _isSandboxUnlocked = unlock;
        Persist();
    }

    /// <summary>
    /// This and the getters below hand out the stored lists, not copies. A value added from outside
    /// becomes progress and skips the check for duplicates in Add.
    /// </summary>
    public List<List<EnemyModel.BossId>> GetFighterBossAchievements() => _fighterBosses;

    public List<List<StageModel.StageId>> GetFighterStageAchievements() => _fighterStages;

    public List<List<TeamStoryModel.StoryId>> GetFighterStoryAchievements() => _fighterStories;

    public List<List<SpecialVictories>> GetFighterSpecialVictories() => _fighterSpecialVictories;

    public List<List<StageModel.StageId>> GetBossStageAchievements() => _bossStages;

    public List<bool> GetFightersUnlocked() => _fightersUnlocked;

    public List<EnemyModel.BossId> GetDefeatedBosses(FighterModel.FighterId fighter) => Entry(_fighterBosses, (int)fighter);

    public List<StageModel.StageId> GetDefeatedStages(FighterModel.FighterId fighter) => Entry(_fighterStages, (int)fighter);

    public List<TeamStoryModel.StoryId> GetCompletedStories(FighterModel.FighterId fighter) => Entry(_fighterStories, (int)fighter);

    public List<SpecialVictories> GetSpecialVictories(FighterModel.FighterId fighter) => Entry(_fighterSpecialVictories, (int)fighter);

    public List<StageModel.StageId> GetDefeatedStages(EnemyModel.BossId boss) => Entry(_bossStages, (int)boss);

    /// <summary>
    /// An id beyond the end of the list gives false, as Entry then returns an empty list.
    /// </summary>
    public bool IsAchieved(FighterModel.FighterId fighter, EnemyModel.BossId boss) => GetDefeatedBosses(fighter).Contains(boss);

    public bool IsAchieved(FighterModel.FighterId fighter, StageModel.StageId stage) => GetDefeatedStages(fighter).Contains(stage);

    public bool IsAchieved(FighterModel.FighterId fighter, TeamStoryModel.StoryId story) => GetCompletedStories(fighter).Contains(story);

    public bool IsAchieved(FighterModel.FighterId fighter, SpecialVictories victory) => GetSpecialVictories(fighter).Contains(victory);

    public bool IsAchieved(EnemyModel.BossId boss, StageModel.StageId stage) => GetDefeatedStages(boss).Contains(stage);

    /// <summary>The fighter's stars: his hero story, team stories, bosses, stages and special victories.</summary>
    public int GetAchievementCount(FighterModel.FighterId fighter)
    {
        var stories = StoriesManager.GetInstance();
        var id = (int)fighter;
        // Each team story is asked about once, so one found both in the achievements and in the
        // last run gives a single star. A hero story, 2 team stories, 3 bosses, 4 stages and 1
        // special victory make 11.
        return (stories.IsHeroStoryComplete(id) ? 1 : 0)
            + Enum.GetValues<TeamStoryModel.StoryId>().Count(story => IsAchieved(fighter, story) || WasInLastRun(story))
            + GetDefeatedBosses(fighter).Count + GetDefeatedStages(fighter).Count + GetSpecialVictories(fighter).Count;

        // False when there is no run of the story. The ids of its hero stories are compared with
        // the fighter's number, the same numbers under which AddAchievement records a team story.
        bool WasInLastRun(TeamStoryModel.StoryId story) =>
            stories.GetTeamStory((int)story) is { } run && run.IsComplete() && run.GetHeroStoryIds().Contains(id);
    }

    public bool HasArcadeModeAchievementsToEarn(FighterModel.FighterId fighter) =>
        (!IsInTest(fighter) && GetDefeatedBosses(fighter).Count < Enum.GetValues<EnemyModel.BossId>().Length)
        || GetDefeatedStages(fighter).Count < Enum.GetValues<StageModel.StageId>().Length;

    /// <summary>
    /// Comparing lengths is enough: the inner lists hold no duplicates and Parse lets in defined
    /// names only, so a full list is as long as the enum.
    /// </summary>
    public bool HasAchievementsToEarn(EnemyModel.BossId boss) =>
        GetDefeatedStages(boss).Count < Enum.GetValues<StageModel.StageId>().Length;

    /// <summary>
    /// One fighter who has not yet beaten this boss is enough. An empty list of fighters gives
    /// false.
    /// </summary>
    public bool CanEarnAchievement(List<FighterModel> fighters, EnemyModel enemy) =>
        fighters.Any(fighter => !IsAchieved(Id(fighter), enemy.GetBossId()));

    /// <summary>
    /// A won stage is recorded for the fighter and for the boss, so either can still be missing.
    /// Without fighters the answer rests on the boss alone.
    /// </summary>
    public bool CanStageEarnAchievement(List<FighterModel> fighters, EnemyModel enemy, StageModel.StageId stage) =>
        fighters.Any(fighter => !IsAchieved(Id(fighter), stage)) || !IsAchieved(enemy.GetBossId(), stage);

    private static FighterModel.FighterId Id(FighterModel fighter) => (FighterModel.FighterId)fighter.GetId();

    /// <summary>
    /// Beyond the end the caller gets a new empty list that is not stored: anything added to it
    /// would be lost. Recording must go through Add.
    /// </summary>
    private static List<T> Entry<T>(List<List<T>> lists, int id) => id < lists.Count ? lists[id] : [];

    /// <summary>Names that no member has are passed over: they come from another version.</summary>
    private static List<List<T>> Parse<T>(IEnumerable<List<string>> entries) where T : struct, Enum =>
        [.. entries.Select(names => names.Where(name => Enum.IsDefined(typeof(T), name)).Select(Enum.Parse<T>).Distinct().ToList())];
}
