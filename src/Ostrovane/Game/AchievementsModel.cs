/*
 * Declares how progress is recorded, read and turned into unlocks. The recording methods take live
 * models, while the reading ones mostly take ids, so a question about progress needs no running
 * fighter. Progress pairs two things, such as a fighter with a boss or a boss with a stage, and
 * the overloads are told apart by the types of the pair. The parameterless GetInstance is the way
 * in for callers such as UnlockInfoBox.
 */
namespace Ostrovane.Game;

/// <summary>The player's lasting progress: what each fighter has achieved, and what that has unlocked.</summary>
internal sealed partial class AchievementsModel
{
    /// <summary>
    /// The values run from 0 for Survivor to 7 for Dominate in the order written, so an insertion
    /// in the middle shifts the numbers behind it. Renaming matters too, as AchievementsSaveData
    /// describes values stored under their member names.
    /// </summary>
    public enum SpecialVictories { Survivor, Finisher, Power10, Hoarder6, Untouchable, NoTactics, Swift5, Dominate }

    /// <summary>
    /// The save data may be null, so a caller can build the model without any stored progress.
    /// </summary>
    public AchievementsModel(GameManager gameManager, AchievementsSaveData? saveData) => throw new NotImplementedException();
    public static AchievementsModel GetInstance() => throw new NotImplementedException();
    /// <summary>
    /// Drops its argument and forwards, so passing a different manager makes no difference to the
    /// result.
    /// </summary>
    public static AchievementsModel GetInstance(GameManager gameManager) => GetInstance();
    public void Persist() => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
    /// <summary>
    /// A flag of its own, set and read without naming any fighter, enemy or stage.
    /// </summary>
    public void SetSandboxUnlocked(bool unlock) => throw new NotImplementedException();
    public bool IsSandboxUnlocked() => throw new NotImplementedException();

    /// <summary>
    /// The only overload that takes no fighter or enemy beside its subject; who played must come
    /// from the story itself.
    /// </summary>
    public void AddAchievement(StoryModel story) => throw new NotImplementedException();
    public void AddAchievement(FighterModel fighter, EnemyModel enemy) => throw new NotImplementedException();
    public void AddAchievement(FighterModel fighter, StageModel stage) => throw new NotImplementedException();
    public void AddAchievement(FighterModel fighter, SpecialVictories victory) => throw new NotImplementedException();
    /// <summary>
    /// Pairs an enemy with a stage and leaves the fighter out. The matching questions take a BossId
    /// instead of the enemy model.
    /// </summary>
    public void AddAchievement(EnemyModel enemy, StageModel stage) => throw new NotImplementedException();
    /// <summary>
    /// Names no victory, in contrast to the overload of AddAchievement that records a given one.
    /// </summary>
    public void AddSpecialVictoryAchievements(FighterModel fighter) => throw new NotImplementedException();
    /// <summary>
    /// Asks about a live fighter model, whereas IsAchieved asks about a fighter's id and the
    /// progress already recorded.
    /// </summary>
    public bool CheckSpecialVictory(FighterModel fighter, SpecialVictories victory) => throw new NotImplementedException();
    public void CheckUnlockFighter(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    /// <summary>
    /// Takes no fighter, so the caller cannot narrow the check to one, as it can with
    /// CheckUnlockFighter.
    /// </summary>
    public void CheckChallengeUnlockFighter() => throw new NotImplementedException();
    /// <summary>
    /// Gives ids, while GetAchievementsAdded gives texts, so the two lists cannot be merged without
    /// converting one.
    /// </summary>
    public List<FighterModel.FighterId> GetUnlocksAdded() => throw new NotImplementedException();
    public List<string> GetAchievementsAdded() => throw new NotImplementedException();

    /// <summary>
    /// The outer list is never null by its type, but an inner one may be. Check an entry for null
    /// before counting it; the same holds for the nested lists below.
    /// </summary>
    public List<List<EnemyModel.BossId>?> GetFighterBossAchievements() => throw new NotImplementedException();
    public List<List<StageModel.StageId>?> GetFighterStageAchievements() => throw new NotImplementedException();
    public List<List<TeamStoryModel.StoryId>?> GetFighterStoryAchievements() => throw new NotImplementedException();
    public List<List<SpecialVictories>?> GetFighterSpecialVictories() => throw new NotImplementedException();
    public List<List<StageModel.StageId>?> GetBossStageAchievements() => throw new NotImplementedException();
    public List<bool> GetFightersUnlocked() => throw new NotImplementedException();
    /// <summary>
    /// Answers for one fighter with a list that is declared non-null, so the null check needed for
    /// the nested lists falls away.
    /// </summary>
    public List<EnemyModel.BossId> GetDefeatedBosses(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public List<StageModel.StageId> GetDefeatedStages(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public List<TeamStoryModel.StoryId> GetCompletedStories(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public List<SpecialVictories> GetSpecialVictories(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    /// <summary>
    /// Shares its name with the question about a fighter; only the type of the id separates them,
    /// so a bare number must be cast to the right one.
    /// </summary>
    public List<StageModel.StageId> GetDefeatedStages(EnemyModel.BossId bossId) => throw new NotImplementedException();
    public bool IsAchieved(FighterModel.FighterId fighterId, EnemyModel.BossId bossId) => throw new NotImplementedException();
    public bool IsAchieved(FighterModel.FighterId fighterId, StageModel.StageId stageId) => throw new NotImplementedException();
    public bool IsAchieved(FighterModel.FighterId fighterId, TeamStoryModel.StoryId storyId) => throw new NotImplementedException();
    public bool IsAchieved(FighterModel.FighterId fighterId, SpecialVictories victory) => throw new NotImplementedException();
    /// <summary>
    /// The only pair here without a fighter, matching the overload of AddAchievement for an enemy
    /// and a stage.
    /// </summary>
    public bool IsAchieved(EnemyModel.BossId bossId, StageModel.StageId stageId) => throw new NotImplementedException();
    public string GetSpecialVictoryDescription(SpecialVictories victory) => throw new NotImplementedException();
    public int GetAchievementCount(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public int GetAchievementsCountToUnlock(FighterModel.FighterId fighterId) => throw new NotImplementedException();

    public bool HasArcadeModeAchievementsToEarn(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public bool HasAchievementsToEarn(EnemyModel.BossId bossId) => throw new NotImplementedException();
    /// <summary>
    /// Takes the whole team and gives a single answer, so the result does not tell which fighter it
    /// concerns.
    /// </summary>
    public bool CanEarnAchievement(List<FighterModel> fighters, EnemyModel enemy) => throw new NotImplementedException();
    public bool CanBossEarnAchievement(List<FighterModel> fighters, EnemyModel.BossId bossId) => throw new NotImplementedException();
    /// <summary>
    /// The enemy comes as a model but the stage as an id, so a stage can be asked about without a
    /// StageModel at hand.
    /// </summary>
    public bool CanStageEarnAchievement(List<FighterModel> fighters, EnemyModel enemy, StageModel.StageId stageId) => throw new NotImplementedException();
}
