using System.Text.Json.Serialization;

namespace Ostrovane.Game;

/// <summary>The file with the player's progress through the stories.</summary>
internal sealed class StoriesSaveData
{
    public const string FILE_NAME = "Stories.json";

    public List<HeroStorySaveData> _heroStories = [];
    public List<TeamStorySaveData> _teamStories = [];
    public bool _isHeroStoryInProgress;
    public HeroStorySaveData? _heroStoryInProgress;
    public bool _isTeamStoryInProgress;
    public TeamStorySaveData? _teamStoryInProgress;

    public StoriesSaveData()
    {
    }

    public StoriesSaveData(StoriesManager stories)
    {
        _heroStories = [.. stories.GetHeroStories().Select(story => story.GetSaveData())];
        _teamStories = [.. stories.GetTeamStories().Select(story => story.GetSaveData())];
        _heroStoryInProgress = (stories.GetStoryInProgress() as HeroStoryModel)?.GetSaveData();
        _teamStoryInProgress = (stories.GetStoryInProgress() as TeamStoryModel)?.GetSaveData();
        _isHeroStoryInProgress = _heroStoryInProgress != null;
        _isTeamStoryInProgress = _teamStoryInProgress != null;
    }

    public static StoriesSaveData? Load() => SaveFile.ReadOrSetAside<StoriesSaveData>(FILE_NAME);

    public void Persist() => SaveFile.Write(FILE_NAME, this);

    /// <summary>What both kinds of story keep. The order puts it first in the file.</summary>
    public abstract class StorySaveData
    {
        [JsonPropertyOrder(-1)] public int _id;
        [JsonPropertyOrder(-1)] public int _currentPartId;
        [JsonPropertyOrder(-1)] public bool _isComplete;
        [JsonPropertyOrder(-1)] public List<bool> _successes = [];
        [JsonPropertyOrder(-1)] public List<int> _enemyIds = [];
        [JsonPropertyOrder(-1)] public List<int> _stageIds = [];
        [JsonPropertyOrder(-1)] public int _ally = AllyRivalModel.NONE;
        [JsonPropertyOrder(-1)] public int _rival = AllyRivalModel.NONE;
    }

    public sealed class HeroStorySaveData : StorySaveData
    {
        public bool _isPerk;
        public bool _isPenalty;
        public List<int> _upgrades = [];
    }

    public sealed class TeamStorySaveData : StorySaveData
    {
        public List<int> _heroStoryIds = [];
    }
}
