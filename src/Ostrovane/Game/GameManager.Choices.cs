/*
 * Declares how chosen ids are turned into the fighters, allies, rivals, enemy and stage of a new
 * game. Ids are plain ints, so the compiler does not catch a stage id passed as an enemy id.
 */
namespace Ostrovane.Game;

// The random choices of set-up.
partial class GameManager
{
    public void InitFighters(List<int> fighterIds, StoryModel? story) => throw new NotImplementedException();

    public List<int> GetPossibleRandomFighterIds(List<int> fighterIds) => throw new NotImplementedException();

    public int GetRandomFighterId(List<int> possibleIds) => throw new NotImplementedException();

    public void InitAlliesRivals(List<int>? allyIds, List<int>? rivalIds) => throw new NotImplementedException();

    /// <summary>
    /// Needs both lists, though InitAlliesRivals accepts null for either; replace null before
    /// calling.
    /// </summary>
    public List<int> GetPossibleRandomAllyRivalIds(List<int> allyIds, List<int> rivalIds) => throw new NotImplementedException();

    public void InitEnemy(int enemyId, StoryModel? story) => throw new NotImplementedException();

    public void InitStage(int stageId, StoryModel? story) => throw new NotImplementedException();
}
