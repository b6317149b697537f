/*
 * Declares two ways to start a game, from a story alone or from explicit ids with an optional
 * story.
 */
namespace Ostrovane.Game;

partial class GameManager
{
    public void StartGame(StoryModel story) => throw new NotImplementedException();

    public void StartGame(List<int> fighterIds, List<int>? allyIds, List<int>? rivalIds, int enemyId, int stageId, StoryModel? story, string gameType)
        => throw new NotImplementedException();

    public void InitMainCards() => throw new NotImplementedException();
}
