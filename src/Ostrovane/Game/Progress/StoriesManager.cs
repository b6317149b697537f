/*
 * Keeps the completed hero and team stories by id, together with the one story in progress, which
 * is of either kind. A story enters through StartNewHeroStory or StartNewTeamStory and leaves
 * through CompleteStoryInProgress, which files it, or ClearStoryInProgress, which drops it. The
 * constructor rebuilds all of this from a StoriesSaveData, and Persist makes a new one from the
 * current state. Of the methods that change the state, only ClearStoryInProgress writes the file
 * itself.
 */
namespace Ostrovane.Game;

/// <summary>The player's progress through the stories: the completed ones, and the one being played.</summary>
internal sealed class StoriesManager
{
    private readonly GameManager _gameManager;

    // A story completed again keeps its place.
    private readonly OrderedDictionary<int, HeroStoryModel> _completedHeroStories = [];
    private readonly OrderedDictionary<int, TeamStoryModel> _completedTeamStories = [];
    private StoryModel? _inProgressStory;

    public StoriesManager(GameManager gameManager, StoriesSaveData? saveData)
    {
        _gameManager = gameManager;
        if (saveData == null)
            return;

        foreach (var story in saveData._heroStories)
            _completedHeroStories[story._id] = new HeroStoryModel(gameManager, story);
        foreach (var story in saveData._teamStories)
            _completedTeamStories[story._id] = new TeamStoryModel(gameManager, story);
        // One field holds the story in progress, so if a file marks both kinds, the team story is
        // taken and the hero story is ignored.
        if (saveData is { _isTeamStoryInProgress: true, _teamStoryInProgress: { } teamStory })
            _inProgressStory = new TeamStoryModel(gameManager, teamStory);
        else if (saveData is { _isHeroStoryInProgress: true, _heroStoryInProgress: { } heroStory })
            _inProgressStory = new HeroStoryModel(gameManager, heroStory);
    }

    public static StoriesManager GetInstance() => Host.Current.Singleton(() => new StoriesManager(GameManager.Find(), StoriesSaveData.Load()));

    public void Persist() => new StoriesSaveData(this).Persist();

    /// <summary>
    /// Being filed is enough for a hero story, whatever its outcome; a team story below must also
    /// have been won.
    /// </summary>
    public bool IsHeroStoryComplete(int id) => _completedHeroStories.ContainsKey(id);

    public bool IsTeamStoryWon(int id) => _completedTeamStories.TryGetValue(id, out var story) && story.IsWon();

    public bool HasCompletedHeroStory() => _completedHeroStories.Count > 0;

    /// <summary>The hero story in progress or else the completed one with this id, which is its fighter's.</summary>
    public HeroStoryModel? GetHeroStory(int id) =>
        _inProgressStory is HeroStoryModel story && story.GetId() == id ? story : _completedHeroStories.GetValueOrDefault(id);

    /// <summary>
    /// During a replay this gives the running story, though the earlier run is still among the
    /// completed ones. Null means that the team story was neither started nor completed.
    /// </summary>
    public TeamStoryModel? GetTeamStory(int id) =>
        _inProgressStory is TeamStoryModel story && story.GetId() == id ? story : _completedTeamStories.GetValueOrDefault(id);

    /// <summary>
    /// A new list in the order of first completion. Changing the list leaves the manager alone, but
    /// the stories in it are the manager's own.
    /// </summary>
    public List<HeroStoryModel> GetHeroStories() => [.. _completedHeroStories.Values];

    public List<TeamStoryModel> GetTeamStories() => [.. _completedTeamStories.Values];

    public HeroStoryModel StartNewHeroStory(int id)
    {
        var story = new HeroStoryModel(_gameManager, id);
        // Replaces a story already in progress, of either kind, without filing it. Completed
        // stories stay, even one with the same id.
        _inProgressStory = story;
        return story;
    }

    public TeamStoryModel StartNewTeamStory(int id, List<int> heroStoryIds)
    {
        var story = new TeamStoryModel(_gameManager, id, heroStoryIds);
        _inProgressStory = story;
        return story;
    }

    public StoryModel? GetStoryInProgress() => _inProgressStory;

    /// <summary>The player gives the story up.</summary>
    public void ClearStoryInProgress()
    {
        _inProgressStory = null;
        Persist();
    }

    /// <summary>Files the story among the completed ones. Whoever moves the story on writes the file.</summary>
    public void CompleteStoryInProgress(StoryModel story)
    {
        // A later run replaces the earlier one under the same id. The story must count as complete
        // by the time the file is written, since StoriesSaveData accepts no other among the
        // completed ones.
        if (story is HeroStoryModel heroStory)
            _completedHeroStories[story.GetId()] = heroStory;
        else if (story is TeamStoryModel teamStory)
            _completedTeamStories[story.GetId()] = teamStory;
        _inProgressStory = null;
    }
}
