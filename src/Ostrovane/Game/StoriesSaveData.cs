/*
 * Holds hero and team progress as plain public fields with no logic of its own. Each kind has a
 * list of stories and a separate slot for one in progress. The lists start empty instead of null,
 * so a fresh instance can be walked at once.
 */
namespace Ostrovane.Game;

/// <summary>The file with the player's progress through the stories.</summary>
internal sealed class StoriesSaveData
{
    public const string FILE_NAME = "Stories.json";

    public List<HeroStorySaveData> _heroStories = [];
    public List<TeamStorySaveData> _teamStories = [];
    /// <summary>
    /// The flag and the nullable record below are independent fields, so code that writes one has
    /// to keep the other in step.
    /// </summary>
    public bool _isHeroStoryInProgress;
    public HeroStorySaveData? _heroStoryInProgress;
    public bool _isTeamStoryInProgress;
    public TeamStorySaveData? _teamStoryInProgress;

    public sealed class HeroStorySaveData
    {
        public int _id;
        public int _currentPartId;
        public bool _isComplete;
        public List<bool> _successes = [];
        public List<int> _enemyIds = [];
        public List<int> _stageIds = [];
        public int _ally;
        public int _rival;
        public bool _isPerk;
        public bool _isPenalty;
        public List<int> _upgrades = [];
    }

    public sealed class TeamStorySaveData
    {
        public int _id;
        public int _currentPartId;
        public bool _isComplete;
        public List<bool> _successes = [];
        public List<int> _enemyIds = [];
        public List<int> _stageIds = [];
        public int _ally;
        public int _rival;
        public List<int> _heroStoryIds = [];
    }
}
