/*
 * Copies a running game into one object that can be written as JSON, and reads, writes and deletes
 * the two game files through SaveFile. The constructor first stores who and what is in play as
 * lists of guids and spaces, then lets the Collector add the full records to which those guids
 * point. Persist picks its file by the snapshot's own _isStory, while the static methods take that
 * choice from the caller.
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
    /// A null is an empty slot. Slots go by the fighter's position, so dropping the nulls would
    /// hand an ally to another fighter; the same holds for rivals.
    /// </summary>
    public List<string?> _allyCardGuids = [];
    public List<string?> _rivalCardGuids = [];
    public List<string> _lootLocationIndexes = [];
    public List<string> _blockedLocationIndexes = [];
    /// <summary>
    /// A snapshot of a running game always fills this list; null comes from a record that lacks it,
    /// and SavedGameCheck reads that as no spaces.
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

    /// <summary>An empty record, for the JSON reader and for prepared games.</summary>
    public GameSaveData()
    {
    }

    /// <summary>A snapshot of the running game.</summary>
    public GameSaveData(GameManager gameManager)
    {
        _enemyGuid = gameManager.GetEnemy().GetGuid();
        _stageGuid = gameManager.GetStage().GetGuid();
        _fighterGuids = [.. gameManager.GetFighters().Select(fighter => fighter.GetGuid())];
        _hiddenGuids = [.. gameManager.GetHiddenCharacters().Select(character => character.GetGuid())];
        _registeredCardGuids = [.. gameManager.GetRegisteredCards().Select(card => card.GetGuid())];
        _allyCardGuids = [.. gameManager.GetAllies().Select(ally => ally?.GetGuid())];
        _rivalCardGuids = [.. gameManager.GetRivals().Select(rival => rival?.GetGuid())];

        var board = gameManager.GetBoardManager();
        // OfType drops crates that lie on no space, whose GetHex is null.
        _lootLocationIndexes = ToTexts(board.GetLootTokens().Select(token => token.GetHex()).OfType<Hex>());
        _blockedLocationIndexes = ToTexts(board.GetHexes(Hex.SpecialType.BlockedSpace));
        _dynamicLocationIndexes = ToTexts(board.GetHexes(Hex.SpecialType.Dynamic));
        _stageLocationIndexes = ToTexts(board.GetHexes(Hex.SpecialType.Stage));

        _isStory = gameManager.GetStory() != null;
        _displayedFighterIndex = gameManager.GetDisplayedFighterIndex();
        _round = gameManager.GetRound();
        _turn = (int)gameManager.GetTurn(ignoreTutorial: true);
        _gameType = gameManager.GetGameType();

        // Appends to _characters and _cards, which the field initialisers have just created empty,
        // so it must run once per snapshot.
        new Collector(this).CollectGame(gameManager);
        _lootDeck = gameManager.GetLootDeck().GetSaveData();
    }

    public static string GetPath(bool isStory) => SaveFile.GetPath(FileName(isStory));

    /// <summary>
    /// Null when there is no file. Damaged text or a failing disk raises an exception here, because
    /// Read, unlike ReadOrSetAside, handles neither.
    /// </summary>
    public static GameSaveData? Load(bool isStory) => SaveFile.Read<GameSaveData>(FileName(isStory));

    public static bool CheckExists(bool isStory) => SaveFile.Exists(FileName(isStory));

    /// <summary>
    /// A missing file is no error. A file that could not be opened earlier in this run is left
    /// alone.
    /// </summary>
    public static void Delete(bool isStory) => SaveFile.Delete(FileName(isStory));

    /// <summary>Writes the game file and, in a story game, the story progress that goes with it.</summary>
    public void Persist()
    {
        // The order matters: story progress is written only after the game file has been, so a
        // failed write does not put newer progress beside an older game.
        if (SaveFile.Write(FileName(_isStory), this) && _isStory)
            StoriesManager.GetInstance().Persist();
    }

    public override string ToString() => SaveFile.ToJson(this);

    /// <summary>
    /// SavedGameCheck turns these texts back into spaces with new CubeIndex(text), so both forms
    /// must stay in step.
    /// </summary>
    private static List<string> ToTexts(IEnumerable<Hex> hexes) => [.. hexes.Select(hex => hex.GetIndex().ToString())];

    private static string FileName(bool isStory) => isStory ? STORY_FILE_NAME : ARCADE_FILE_NAME;
}
