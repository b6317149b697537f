namespace Ostrovane.Game;

// What is locked, and what opens it.
partial class AchievementsModel
{
    /// <summary>By fighter: the boss whom so many different fighters must defeat, and the team story to complete; -1 for none.</summary>
    private static readonly int[] LockBossIds = [-1, -1, -1, -1, -1, -1, 0, 1, 2, 3, 4, 5, -1, -1, 6, -1, -1, -1];
    private static readonly int[] LockBossUnlockCount = [0, 0, 0, 0, 0, 0, 6, 6, 6, 6, 6, 6, 0, 0, 6, 0, 0, 0];
    private static readonly int[] LockTeamStories = [-1, -1, -1, -1, -1, -1, -1, -1, -1, -1, 0, 1, -1, -1, 2, -1, -1, -1];

    /// <summary>By fighter: the challenge parts to complete.</summary>
    private static readonly int[] LockChallenges = new int[18];

    // By id: held back as not yet available.
    private static readonly bool[] EnemiesInTestLocks = new bool[5];
    private static readonly bool[] StagesInTestLocks = new bool[10];
    private static readonly bool[] AlliesRivalsInTestLocks = new bool[20];
    private static readonly bool[] TeamStoriesInTestLocks = new bool[3];

    public bool IsInTest(FighterModel.FighterId fighter) => fighter == FighterModel.FighterId.Max;

    public bool IsInTest(EnemyModel.EnemyId enemy) => EnemiesInTestLocks[(int)enemy];

    public bool IsInTest(StageModel.StageId stage) => StagesInTestLocks[(int)stage];

    public bool IsInTest(AllyRivalCard.CardRef allyRival) => AlliesRivalsInTestLocks[(int)allyRival];

    public bool IsInTest(TeamStoryModel.StoryId story) => TeamStoriesInTestLocks[(int)story];

    public bool IsUnlocked(FighterModel.FighterId fighter) => !IsInTest(fighter) && _fightersUnlocked[(int)fighter];

    public bool IsUnlocked(EnemyModel.EnemyId enemy) => !IsInTest(enemy);

    public bool IsUnlocked(StageModel.StageId stage) => !IsInTest(stage);

    public bool IsUnlocked(AllyRivalCard.CardRef allyRival) => !IsInTest(allyRival);

    /// <summary>The first team story asks for a completed hero story, each other one for the victory in the one before.</summary>
    public bool IsUnlocked(TeamStoryModel.StoryId story) =>
        !IsInTest(story) && StoriesManager.GetInstance().HasCompletedHeroStory() && (story == 0 || WasEverWon(story - 1));

    /// <summary>The story progress knows only a story's last run; the achievements keep every victory.</summary>
    private bool WasEverWon(TeamStoryModel.StoryId story) =>
        StoriesManager.GetInstance().IsTeamStoryWon((int)story) || IsAchievedByAnyone(story);

    private bool IsAchievedByAnyone(TeamStoryModel.StoryId story) => _fighterStories.Exists(completed => completed.Contains(story));

    public bool IsLockedDueToChallenges(FighterModel.FighterId fighter) =>
        ChallengesManager.GetInstance().GetAllCompletedPartsCount() < LockChallenges[(int)fighter];

    /// <summary>The steps that are left until the fighter is unlocked.</summary>
    public int GetAchievementsCountToUnlock(FighterModel.FighterId fighter)
    {
        if (IsInTest(fighter))
            return 0;

        var id = (int)fighter;
        var bosses = LockBossUnlockCount[id] - _fighterBosses.Count(defeated => defeated.Contains((EnemyModel.BossId)LockBossIds[id]));
        var story = (TeamStoryModel.StoryId)LockTeamStories[id];
        var stories = story >= 0 && !IsAchievedByAnyone(story) ? 1 : 0;
        var challenges = LockChallenges[id] - ChallengesManager.GetInstance().GetAllCompletedPartsCount();
        return Math.Max(0, bosses) + stories + Math.Max(0, challenges);
    }

    public string? GetUnlockDescription(FighterModel.FighterId fighter)
    {
        var name = FighterModel.DisplayNames[(int)fighter];
        return IsInTest(fighter) ? NotAvailable(name) : fighter switch
        {
            FighterModel.FighterId.Dmitri or FighterModel.FighterId.AhLong or FighterModel.FighterId.Juan =>
                $"Defeat <b>{name}</b> with 6 different fighters to unlock him.",
            FighterModel.FighterId.Jackal => $"Defeat <b>{name}</b> with 6 different fighters to unlock her.",
            FighterModel.FighterId.Kemono or FighterModel.FighterId.Shadow or FighterModel.FighterId.Mack =>
                $"Defeat <b>{name}</b> with 6 different fighters and complete the "
                    + $"<b>{TeamStoryModel.DisplayNames[LockTeamStories[(int)fighter]]}</b> Team Story to unlock him.",
            _ => null,
        };
    }

    public string? GetUnlockDescription(EnemyModel.EnemyId enemy) =>
        IsInTest(enemy) ? NotAvailable(EnemyModel.DisplayNames[(int)enemy]) : null;

    public string? GetUnlockDescription(StageModel.StageId stage) =>
        IsInTest(stage) ? NotAvailable(StageModel.DisplayNames[(int)stage]) : null;

    public string? GetUnlockDescription(AllyRivalCard.CardRef allyRival) =>
        IsInTest(allyRival) ? NotAvailable(AllyRivalCard.DisplayNames[(int)allyRival]) : null;

    public string GetUnlockDescription(TeamStoryModel.StoryId story)
    {
        var name = TeamStoryModel.DisplayNames[(int)story];
        return IsInTest(story) ? NotAvailable(name)
            : story == 0 ? $"Complete at least 1 Hero Story to unlock <b>{name}</b>."
            : $"Defeat the last stage of <b>{TeamStoryModel.DisplayNames[(int)story - 1]}</b> to unlock <b>{name}</b>.";
    }

    private static string NotAvailable(string name) => $"{name} is not available to unlock yet.";

    private bool HasLock(FighterModel.FighterId fighter) =>
        LockBossIds[(int)fighter] >= 0 || LockTeamStories[(int)fighter] >= 0 || IsLockedDueToChallenges(fighter);
}
