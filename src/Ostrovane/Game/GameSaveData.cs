/*
 * Holds a game as plain fields, with the enemy, stage, fighters and cards referred to by guid
 * strings. The static methods find, read, check and delete the file, and FileName picks it from
 * isStory for all of them. Story and arcade games thus have a file each and do not overwrite one
 * another.
 */
namespace Ostrovane.Game;

/// <summary>One snapshot of a whole game: undo state, content of the game files and start state of prepared games.</summary>
internal sealed partial class GameSaveData
{
    public const string STORY_FILE_NAME = "StoryGame.json";
    public const string ARCADE_FILE_NAME = "ArcadeGame.json";

    public string? _enemyGuid;
    public string? _stageGuid;
    public List<string> _fighterGuids = [];
    public List<string> _hiddenGuids = [];
    public List<string> _registeredCardGuids = [];
    /// <summary>
    /// Entries may be null here and in the rival list, unlike the fighter guids.
    /// </summary>
    public List<string?> _allyCardGuids = [];
    public List<string?> _rivalCardGuids = [];
    public List<string> _lootLocationIndexes = [];
    public List<string> _blockedLocationIndexes = [];
    /// <summary>
    /// The only list that may itself be null; check it before looping.
    /// </summary>
    public List<string>? _dynamicLocationIndexes;
    public List<string> _stageLocationIndexes = [];
    public List<CharacterSaveData> _characters = [];
    public List<CardSaveData> _cards = [];
    public DeckSaveData _lootDeck = new();
    public bool _isStory;
    public int _displayedFighterIndex;
    public int _round;
    public int _turn;
    public string _gameType = "";

    /// <summary>
    /// Must be written out, because the constructor below removes the implicit one.
    /// </summary>
    public GameSaveData() { }

    public GameSaveData(GameManager gameManager) => throw new NotImplementedException();

    public static string GetPath(bool isStory) => SaveFile.GetPath(FileName(isStory));

    /// <summary>
    /// May give null, so check the result before restoring from it.
    /// </summary>
    public static GameSaveData? Load(bool isStory) => SaveFile.Read<GameSaveData>(FileName(isStory));

    public static bool CheckExists(bool isStory) => SaveFile.Exists(FileName(isStory));

    public static void Delete(bool isStory) => SaveFile.Delete(FileName(isStory));

    public void Persist() => throw new NotImplementedException();

    public override string ToString() => SaveFile.ToJson(this);

    /// <summary>
    /// The single place that maps the kind of game to its file: true gives StoryGame.json, false
    /// ArcadeGame.json.
    /// </summary>
    static string FileName(bool isStory) => isStory ? STORY_FILE_NAME : ARCADE_FILE_NAME;
}
