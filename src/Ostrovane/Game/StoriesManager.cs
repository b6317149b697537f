/*
 * Offers hero stories and team stories side by side, each found by an int id, and a single story
 * in progress typed as StoryModel whichever kind it is. The lookups by id and the story in
 * progress can give null, so callers test for it, while both start methods promise a model. A team
 * story is started with a list of hero story ids besides its own id. The constructor accepts null
 * save data, so progress need not exist beforehand.
 */
namespace Ostrovane.Game;

/// <summary>The player's progress through the stories: the completed ones, and the one being played.</summary>
internal sealed class StoriesManager
{
    public StoriesManager(GameManager gameManager, StoriesSaveData? saveData) => throw new NotImplementedException();
    public static StoriesManager GetInstance() => throw new NotImplementedException();
    public void Persist() => throw new NotImplementedException();
    public bool IsHeroStoryComplete(int id) => throw new NotImplementedException();
    public bool IsTeamStoryComplete(int id) => throw new NotImplementedException();
    public bool IsTeamStoryWon(int id) => throw new NotImplementedException();
    public bool HasCompletedHeroStory() => throw new NotImplementedException();
    public HeroStoryModel? GetHeroStory(int id) => throw new NotImplementedException();
    public TeamStoryModel? GetTeamStory(int id) => throw new NotImplementedException();
    public List<HeroStoryModel> GetHeroStories() => throw new NotImplementedException();
    public List<TeamStoryModel> GetTeamStories() => throw new NotImplementedException();
    public HeroStoryModel StartNewHeroStory(int id) => throw new NotImplementedException();
    public TeamStoryModel StartNewTeamStory(int id, List<int> heroStoryIds) => throw new NotImplementedException();
    public StoryModel? GetStoryInProgress() => throw new NotImplementedException();
    public void ClearStoryInProgress() => throw new NotImplementedException();
    public void CompleteStoryInProgress(StoryModel story) => throw new NotImplementedException();
}
