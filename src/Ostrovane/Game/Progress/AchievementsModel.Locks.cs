/*
 * Decides what the player may use and words what he must do to open the rest. InTest overrules
 * everything else. Beyond that a fighter depends on a stored flag, a team story on progress looked
 * up at each call, and enemies, stages, allies and rivals on nothing more.
 * GetAchievementsCountToUnlock turns a fighter's entry in Locks into a number of steps left, and
 * CheckUnlockFighter sets the flag once that number is zero.
 */
namespace Ostrovane.Game;

// What is locked, and what opens it.
partial class AchievementsModel
{
    /// <summary>
    /// A fighter without an entry is open from the start, because the constructor sets his flag.
    /// FindLock takes the first entry it meets, so a second one for the same fighter would have no
    /// effect.
    /// </summary>
    private static readonly FighterLock[] Locks =
    [
        new(FighterModel.FighterId.Dmitri, EnemyModel.BossId.Dmitri, Defeats: 6),
        new(FighterModel.FighterId.AhLong, EnemyModel.BossId.AhLong, Defeats: 6),
        new(FighterModel.FighterId.Juan, EnemyModel.BossId.Juan, Defeats: 6),
        new(FighterModel.FighterId.Jackal, EnemyModel.BossId.Jackal, Defeats: 6, Whom: "her"),
        new(FighterModel.FighterId.Kemono, EnemyModel.BossId.Kemono, Defeats: 6, TeamStoryModel.StoryId.RiseOfTheKingdom),
        new(FighterModel.FighterId.Shadow, EnemyModel.BossId.Shadow, Defeats: 6, TeamStoryModel.StoryId.IslandGetaway),
        new(FighterModel.FighterId.Mack, EnemyModel.BossId.Mack, Defeats: 6, TeamStoryModel.StoryId.ForRansom),
    ];

    /// <summary>What is held back as not yet available: fighters, enemies, stages, allies and rivals, team stories.</summary>
    private static readonly HashSet<Enum> InTest = [FighterModel.FighterId.Max];

    /// <summary>
    /// Boxed enum values are equal only if their types match too, so a fighter and a stage with the
    /// same number do not collide in the set.
    /// </summary>
    public bool IsInTest(FighterModel.FighterId fighter) => InTest.Contains(fighter);

    public bool IsInTest(EnemyModel.EnemyId enemy) => InTest.Contains(enemy);

    public bool IsInTest(StageModel.StageId stage) => InTest.Contains(stage);

    public bool IsInTest(AllyRivalCard.CardRef allyRival) => InTest.Contains(allyRival);

    public bool IsInTest(TeamStoryModel.StoryId story) => InTest.Contains(story);

    /// <summary>
    /// The constructor also sets the flag of a fighter in test who has no lock, so it is the first
    /// check that keeps him closed.
    /// </summary>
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

    /// <summary>
    /// One fighter's entry is enough: a story won by any team counts for the player as a whole.
    /// </summary>
    private bool IsAchievedByAnyone(TeamStoryModel.StoryId story) => _fighterStories.Exists(completed => completed.Contains(story));

    /// <summary>
    /// Without a lock the right side is null and the comparison is false. A lock that asks for 0
    /// parts gives false as well.
    /// </summary>
    public bool IsLockedDueToChallenges(FighterModel.FighterId fighter) =>
        ChallengesManager.GetInstance().GetAllCompletedPartsCount() < FindLock(fighter)?.ChallengeParts;

    /// <summary>The steps that are left until the fighter is unlocked.</summary>
    public int GetAchievementsCountToUnlock(FighterModel.FighterId fighter)
    {
        // Zero can therefore also mean in test or without a lock, not just that all steps are
        // done. CheckUnlockFighter rules out fighters in test before it relies on the number.
        if (IsInTest(fighter) || FindLock(fighter) is not { } closed)
            return 0;

        // Counts fighters, not victories: beating the same boss twice with one fighter is one
        // step. With 6 asked for and 4 fighters done, 2 are left.
        var bosses = closed.Defeats - _fighterBosses.Count(defeated => defeated.Contains(closed.Boss));
        var stories = closed.Story is { } story && !IsAchievedByAnyone(story) ? 1 : 0;
        var challenges = closed.ChallengeParts - ChallengesManager.GetInstance().GetAllCompletedPartsCount();
        // Each part is cut off at zero by itself, so that a surplus in one cannot hide what is
        // missing in another. With 8 fighters out of 6 and the story still open, the result is 0 +
        // 1 = 1, not -2 + 1 = -1.
        return Math.Max(0, bosses) + stories + Math.Max(0, challenges);
    }

    /// <summary>
    /// Null means that the fighter has no lock. The stored flag is not looked at, so a fighter
    /// already unlocked through his lock still gets the text.
    /// </summary>
    public string? GetUnlockDescription(FighterModel.FighterId fighter)
    {
        var name = FighterModel.DisplayNames[(int)fighter];
        if (IsInTest(fighter))
            return NotAvailable(name);
        if (FindLock(fighter) is not { } closed)
            return null;

        var story = closed.Story is { } id ? $" and complete the <b>{TeamStoryModel.DisplayNames[(int)id]}</b> Team Story" : "";
        // The boss is called by the fighter's display name, which fits only while each lock pairs
        // a fighter with the boss of the same name.
        return $"Defeat <b>{name}</b> with {closed.Defeats} different fighters{story} to unlock {closed.Whom}.";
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
        // Story 0 must be handled before the last case, which looks up the name at the index one
        // lower.
        return IsInTest(story) ? NotAvailable(name)
            : story == 0 ? $"Complete at least 1 Hero Story to unlock <b>{name}</b>."
            : $"Defeat the last stage of <b>{TeamStoryModel.DisplayNames[(int)story - 1]}</b> to unlock <b>{name}</b>.";
    }

    private static string NotAvailable(string name) => $"{name} is not available to unlock yet.";

    private static FighterLock? FindLock(FighterModel.FighterId fighter) => Array.Find(Locks, closed => closed.Fighter == fighter);

    /// <summary>What opens a fighter.</summary>
    /// <param name="Boss">Whom so many different fighters must defeat.</param>
    /// <param name="Story">To be completed besides.</param>
    /// <param name="ChallengeParts">To be completed besides.</param>
    private sealed record FighterLock(
        FighterModel.FighterId Fighter, EnemyModel.BossId Boss, int Defeats, TeamStoryModel.StoryId? Story = null, int ChallengeParts = 0,
        string Whom = "him");
}
