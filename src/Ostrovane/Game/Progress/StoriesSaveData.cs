/*
 * Carries the progress of StoriesManager to and from Stories.json. The constructor that takes the
 * manager asks each story for its save data, and Load hands over IsSound as the check of what was
 * read. That check runs from the lists down to each story, where StorySaveData tests the shared
 * values and the two derived classes add their own. It also covers rules between stories, such as
 * unique ids and the hero stories that a team story needs.
 */
using System.Text.Json.Serialization;

namespace Ostrovane.Game;

/// <summary>The file with the player's progress through the stories.</summary>
internal sealed class StoriesSaveData
{
    public const string FILE_NAME = "Stories.json";

    [JsonRequired] public List<HeroStorySaveData> _heroStories = [];
    [JsonRequired] public List<TeamStorySaveData> _teamStories = [];
    [JsonRequired] public bool _isHeroStoryInProgress;
    public HeroStorySaveData? _heroStoryInProgress;
    [JsonRequired] public bool _isTeamStoryInProgress;
    public TeamStorySaveData? _teamStoryInProgress;

    public StoriesSaveData()
    {
    }

    public StoriesSaveData(StoriesManager stories)
    {
        _heroStories = [.. stories.GetHeroStories().Select(story => story.GetSaveData())];
        _teamStories = [.. stories.GetTeamStories().Select(story => story.GetSaveData())];
        // The manager has one story in progress at most, so one of these two records or both are
        // null. The flags below are derived from them and therefore agree with them.
        _heroStoryInProgress = (stories.GetStoryInProgress() as HeroStoryModel)?.GetSaveData();
        _teamStoryInProgress = (stories.GetStoryInProgress() as TeamStoryModel)?.GetSaveData();
        _isHeroStoryInProgress = _heroStoryInProgress != null;
        _isTeamStoryInProgress = _teamStoryInProgress != null;
    }

    public static StoriesSaveData? Load() => SaveFile.ReadOrSetAside<StoriesSaveData>(FILE_NAME, record => record.IsSound());

    public void Persist() => SaveFile.Write(FILE_NAME, this);

    /// <summary>
    /// A record in progress is examined only if its flag is set, and a set flag without a record
    /// fails. A team story in progress also needs each of its hero stories among the completed
    /// ones.
    /// </summary>
    private bool IsSound() =>
        AreCompleted(_heroStories) && AreCompleted(_teamStories)
        && (!_isHeroStoryInProgress || _heroStoryInProgress?.IsSound(isComplete: false) == true)
        && (!_isTeamStoryInProgress || _teamStoryInProgress?.IsSound(isComplete: false) == true
            && _teamStoryInProgress._heroStoryIds.TrueForAll(id => _heroStories.Exists(story => story._id == id)));

    /// <summary>
    /// The first test rules out null stories before their ids are compared. Ids must differ because
    /// StoriesManager files by id, and a second entry would replace the first.
    /// </summary>
    private static bool AreCompleted<T>(List<T> stories) where T : StorySaveData =>
        stories.TrueForAll(story => story?.IsSound(isComplete: true) == true)
        && stories.DistinctBy(story => story._id).Count() == stories.Count;

    /// <summary>
    /// Takes a single id or a list. Enum.IsDefined throws when the type of the number is not the
    /// one beneath the enum, so T must be an enum based on int.
    /// </summary>
    private static bool AreDefined<T>(params List<int> ids) where T : struct, Enum => ids.TrueForAll(id => Enum.IsDefined(typeof(T), id));

    /// <summary>What both kinds of story keep. The order puts it first in the file.</summary>
    public abstract class StorySaveData
    {
        [JsonPropertyOrder(-1), JsonRequired] public int _id;
        [JsonPropertyOrder(-1), JsonRequired] public int _currentPartId;
        [JsonPropertyOrder(-1), JsonRequired] public bool _isComplete;
        [JsonPropertyOrder(-1), JsonRequired] public List<bool> _successes = [];
        [JsonPropertyOrder(-1), JsonRequired] public List<int> _enemyIds = [];
        [JsonPropertyOrder(-1), JsonRequired] public List<int> _stageIds = [];
        [JsonPropertyOrder(-1), JsonRequired] public int _ally = AllyRivalModel.NONE;
        [JsonPropertyOrder(-1), JsonRequired] public int _rival = AllyRivalModel.NONE;

        /// <summary>
        /// Each kind of story calls the shared check with its number of games and adds the tests
        /// for its own ids.
        /// </summary>
        public abstract bool IsSound(bool isComplete);

        /// <param name="games">How many the story has. Each but the first is one of two parts.</param>
        protected bool IsSound(bool isComplete, int games) =>
            _isComplete == isComplete && _currentPartId >= 0 && _currentPartId < 2 * games - 1
            && _successes.Count <= (isComplete ? games : games - 1)
            && AreDefined<EnemyModel.EnemyId>(_enemyIds) && AreDefined<StageModel.StageId>(_stageIds)
            && new[] { _ally, _rival }.All(id => id == AllyRivalModel.NONE || AreDefined<AllyRivalCard.CardRef>(id));
    }

    public sealed class HeroStorySaveData : StorySaveData
    {
        [JsonRequired] public bool _isPerk;
        [JsonRequired] public bool _isPenalty;
        [JsonRequired] public List<int> _upgrades = [];

        /// <summary>
        /// Three games make 2 * 3 - 1 = 5 parts, numbered 0 to 4, because the first game has one
        /// part and the others two each. A completed story may hold up to three successes, one in
        /// progress up to two, as its last game is still open.
        /// </summary>
        public override bool IsSound(bool isComplete) =>
            IsSound(isComplete, games: 3) && AreDefined<HeroStoryModel.StoryId>(_id)
            && _upgrades.TrueForAll(id => id is >= 0 and <= FighterModel.FULL_DECK_SIZE);
    }

    public sealed class TeamStorySaveData : StorySaveData
    {
        [JsonRequired] public List<int> _heroStoryIds = [];

        /// <summary>
        /// Five games allow parts 0 to 8, and up to five successes when complete or four in
        /// progress. The team needs at least one hero story, no more than MOST_FIGHTERS, and none
        /// twice.
        /// </summary>
        public override bool IsSound(bool isComplete) =>
            IsSound(isComplete, games: 5) && AreDefined<TeamStoryModel.StoryId>(_id) && AreDefined<HeroStoryModel.StoryId>(_heroStoryIds)
            && _heroStoryIds.Count is >= 1 and <= FighterModel.MOST_FIGHTERS && _heroStoryIds.Distinct().Count() == _heroStoryIds.Count;
    }
}
