/*
 * Declares the lock questions of the achievements model, with one overload for each kind of id.
 * The overload is chosen by the static type of the argument, so a caller that holds a plain index
 * must cast it first, as UnlockInfoBox.Show does. A new kind of entry needs its own overload here
 * and its own case there.
 */
namespace Ostrovane.Game;

partial class AchievementsModel
{
    public bool IsInTest(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public bool IsInTest(EnemyModel.EnemyId enemyId) => throw new NotImplementedException();
    public bool IsInTest(StageModel.StageId stageId) => throw new NotImplementedException();
    public bool IsInTest(AllyRivalCard.CardRef allyRivalId) => throw new NotImplementedException();
    public bool IsInTest(TeamStoryModel.StoryId storyId) => throw new NotImplementedException();
    public bool IsUnlocked(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public bool IsUnlocked(EnemyModel.EnemyId enemyId) => throw new NotImplementedException();
    public bool IsUnlocked(StageModel.StageId stageId) => throw new NotImplementedException();
    public bool IsUnlocked(AllyRivalCard.CardRef allyRivalId) => throw new NotImplementedException();
    public bool IsUnlocked(TeamStoryModel.StoryId storyId) => throw new NotImplementedException();
    /// <summary>
    /// Takes fighters only, so UnlockInfoBox checks the kind of selection before it casts an index
    /// and asks.
    /// </summary>
    public bool IsLockedDueToChallenges(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    /// <summary>
    /// The result may be null; UnlockInfoBox.Show turns null into an empty text.
    /// </summary>
    public string? GetUnlockDescription(FighterModel.FighterId fighterId) => throw new NotImplementedException();
    public string? GetUnlockDescription(EnemyModel.EnemyId enemyId) => throw new NotImplementedException();
    public string? GetUnlockDescription(StageModel.StageId stageId) => throw new NotImplementedException();
    public string? GetUnlockDescription(AllyRivalCard.CardRef allyRivalId) => throw new NotImplementedException();
    /// <summary>
    /// Unlike the other overloads this one is declared never to return null.
    /// </summary>
    public string GetUnlockDescription(TeamStoryModel.StoryId storyId) => throw new NotImplementedException();
}
