/*
 * Holds the table of the current game, with its figures, decks, turn and round, beside the panels
 * and services of the scene, which are handed in once and serve one game after another. SetUpGame
 * and RestoreGameState clear a table that is still laid, then BeginSession opens a new Session,
 * and only then are the figures created. From there the Complete methods pass the turn from
 * fighters to enemy to stage, while resolving cards are pushed on and popped off a stack.
 * CaptureGameState keeps snapshots, from which undo and the game file are served. Getters for
 * lists hand out the live lists, so a caller's change is a change to the game.
 */
using Ostrovane.Frontend;
using Ostrovane.Ui;

namespace Ostrovane.Game;

/// <summary>The one controller of a running game, through which cards, figures, board and screens reach everything else.</summary>
internal sealed partial class GameManager(
    NavContainer navContainer, BoardContainer boardContainer, BoardManager boardManager, SoundManager soundManager,
    VFXManager vfxManager, TutorialManager tutorialManager, TitleScreen titleScreen, ButtonMainMenu buttonMainMenu,
    ButtonPausePlay buttonPausePlay, BoardInstructions boardInstructions) : Component
{
    /// <summary>
    /// With three snapshots a player between actions can undo twice: each undo drops the newest and
    /// restores the one before, and the last one left has nothing before it.
    /// </summary>
    public const int SAVE_GAME_STATE_COUNT = 3;
    /// <summary>
    /// The entry at index 0 is left out of the sum. New games size their loot deck by this; a
    /// restored one starts from 0 and is filled from its record.
    /// </summary>
    public static readonly int LOOT_DECK_SIZE = LootCard.COUNTS_BY_REF.Skip(1).Sum();

    /// <summary>
    /// These texts are stored in saved games and compared literally, so a changed text would no
    /// longer match the games saved under the old one.
    /// </summary>
    public const string ARCADE_GAME = "Arcade Game";
    public const string QUICK_START = "Quick Start";
    private const string SANDBOX = "Sandbox";

    /// <summary>
    /// A saved turn is cast straight back to this enum, so reordering the members would change the
    /// meaning of existing saves.
    /// </summary>
    public enum Turn
    {
        Setup,
        Fighter,
        Enemy,
        Stage,
        GameOver,
        /// <summary>
        /// GetTurn reports this while _isTutorialTurn is set; _turn keeps the real turn underneath,
        /// which GetTurn(true) still reads.
        /// </summary>
        Tutorial,
    }

    /// <summary>
    /// Null until a game is first set up or restored, despite the type.
    /// </summary>
    private EnemyModel _enemy = null!;
    private StageModel _stage = null!;
    private CardDeckModel _lootDeck = null!;
    private List<FighterModel> _fighters = [];
    private List<CharacterModel> _hiddenCharacters = [];
    private List<CardModel> _registeredCards = [];
    /// <summary>
    /// Slot i belongs to fighter i, and null marks an empty slot that must stay in place to keep
    /// the indexes aligned.
    /// </summary>
    private List<AllyRivalCard?> _allies = [];
    private List<AllyRivalCard?> _rivals = [];
    private StoryModel? _story;
    /// <summary>
    /// Empty from BeginSession until InitMainCards runs near the end of a set-up or restore.
    /// </summary>
    private List<CardModel> _mainCards = [];
    private Stack<CardModel> _cardResolutionStack = [];
    /// <summary>
    /// PerformLootDraws replaces both queues before its first draw, so a list obtained earlier no
    /// longer receives new entries.
    /// </summary>
    private List<FighterModel> _lootDraws = [];
    private List<FighterModel> _lootDrawsFromCrates = [];
    /// <summary>
    /// With two fighters, stepping forward from 0 gives 1, then -1 for the enemy, then 0 again.
    /// </summary>
    private int _displayedFighterIndex;
    private int _round;
    private Turn _turn;
    /// <summary>
    /// Oldest first; undo and saving read from the end.
    /// </summary>
    private List<GameSaveData> _gameStateSnapshots = [];
    private bool _isRestored;
    /// <summary>
    /// True at first, as there is nothing to clear. BeginSession lowers it before the table is
    /// filled, so that a start that fails halfway is still cleared.
    /// </summary>
    private bool _isCleared = true;
    private bool _isTutorialTurn;
    private bool _isPaused;
    private bool _isShowingAllCards;
    private bool _isEditMode;
    private string _gameType = "";

    private readonly NavContainer _navContainer = navContainer;
    private readonly BoardContainer _boardContainer = boardContainer;
    private readonly BoardManager _boardManager = boardManager;
    private readonly SoundManager _soundManager = soundManager;
    private readonly VFXManager _vfxManager = vfxManager;
    private readonly TutorialManager _tutorialManager = tutorialManager;
    private readonly TitleScreen _titleScreen = titleScreen;
    private readonly ButtonMainMenu _buttonMainMenu = buttonMainMenu;
    private readonly ButtonPausePlay _buttonPausePlay = buttonPausePlay;
    private readonly BoardInstructions _boardInstructions = boardInstructions;

    /// <summary>
    /// A path meets its popup type only where the dialog is opened, so the compiler does not notice
    /// a wrong pairing.
    /// </summary>
    private readonly string _cardPopupPrefab = "Prefabs/Dialogs/CardPopup";
    private readonly string _cardsPopupPrefab = "Prefabs/Dialogs/CardsPopup";
    private readonly string _cardsCustomActionPopupPrefab = "Prefabs/Dialogs/CardsCustomActionPopup";
    private readonly string _decksPopupPrefab = "Prefabs/Dialogs/DecksPopup";
    private readonly string _diceRollPopupPrefab = "Prefabs/Dialogs/DiceRollPopup";
    private readonly string _defenseTokenPopupPrefab = "Prefabs/Dialogs/DefenseTokenPopup";
    private readonly string _powerTokenPopupPrefab = "Prefabs/Dialogs/PowerTokenPopup";
    private readonly string _questionPopupPrefab = "Prefabs/Dialogs/QuestionPopup";
    private readonly string _achievementsAddedPopupPrefab = "Prefabs/Dialogs/AchievementsAddedPopup";
    private readonly string _heroStoryProloguePopupPrefab = "Prefabs/Dialogs/HeroStoryProloguePopup";
    private readonly string _teamStoryProloguePopupPrefab = "Prefabs/Dialogs/TeamStoryProloguePopup";
    private readonly string _storyEpiloguePopupPrefab = "Prefabs/Dialogs/StoryEpiloguePopup";
    private readonly string _challengeOverPopupPrefab = "Prefabs/Dialogs/ChallengeOverPopup";
    private readonly string _gameOverPopupPrefab = "Prefabs/Dialogs/GameOverPopup";
    private readonly string _cardsPreviewPopupPrefab = "Prefabs/Dialogs/CardsPreviewPopup";
    private readonly string _chargedPopupPrefab = "Prefabs/Dialogs/ChargedPopup";
    private readonly string _notificationPopupPrefab = "Prefabs/Dialogs/NotificationPopup";
    private readonly string _iconKeyPopupPrefab = "Prefabs/Dialogs/IconKeyPopup";

    /// <summary>The running game; the last one's between games.</summary>
    internal GameSession Session { get; private set; } = new();

    /// <summary>The scene's controller, for what outlives a game.</summary>
    public static GameManager Find() => Host.Current.Find("GameManager")!.Get<GameManager>()!;

    public override void Start()
    {
        Host.Current.Quitting += OnApplicationQuit;
        // The setting is read anew at each resize, not captured once.
        Host.Current.Scene.Resized += () => AlignNavRight(!SettingsModel.GetInstance().IsShowCardsOnLeftSide());
        _titleScreen.Object.Active = true;
        AlignNavRight(!SettingsModel.GetInstance().IsShowCardsOnLeftSide());
    }

    /// <summary>Lays the side panels out on the right or the left of the board.</summary>
    public void AlignNavRight(bool navRight)
    {
        // The flags differ in sense: the side panels and the pause button take "left", the board
        // and the menu button "right". With cards set to the left, navRight is false and the
        // panels receive true.
        _navContainer.UpdateLayout(!navRight);
        _boardContainer.UpdateLayout(_navContainer.Object, navRight);
        _buttonMainMenu.UpdateLayout(navRight);
        _buttonPausePlay.UpdateLayout(!navRight);
        RealignDialogs();
    }

    public bool IsMobileScreenSize() => Host.Current.Platform.ScreenInches < 7;

    public List<FighterModel> GetFighters() => _fighters;
    /// <summary>
    /// Null when that fighter is not in this game.
    /// </summary>
    public FighterModel? GetFighter(FighterModel.FighterId id) => _fighters.Find(fighter => fighter.GetId() == (int)id);
    public EnemyModel GetEnemy() => _enemy;
    public StageModel GetStage() => _stage;
    public List<CardModel> GetMainCards() => _mainCards;
    public string GetGameType() => _gameType;
    public int GetRound() => _round;
    public StoryModel? GetStory() => _story;
    public List<AllyRivalCard?> GetAllies() => _allies;
    public List<AllyRivalCard?> GetRivals() => _rivals;
    public CardDeckModel GetLootDeck() => _lootDeck;
    public List<CharacterModel> GetHiddenCharacters() => _hiddenCharacters;
    public List<CardModel> GetRegisteredCards() => _registeredCards;
    public IReadOnlyList<FighterModel> GetLootDraws() => _lootDraws;
    public List<GameSaveData> GetGameSnapshots() => _gameStateSnapshots;
    public BoardManager GetBoardManager() => _boardManager;
    public NavContainer GetNavContainer() => _navContainer;
    public BoardContainer GetBoardContainer() => _boardContainer;
    public TutorialManager GetTutorialManager() => _tutorialManager;
    public TitleScreen GetTitleScreen() => _titleScreen;
    public ButtonMainMenu GetButtonMainMenu() => _buttonMainMenu;
    public Logger GetLog() => Logger.GetInstance();
    public ChallengesManager GetChallengesManager() => ChallengesManager.GetInstance();

    /// <summary>
    /// Init runs on every request, so it has to bear being repeated.
    /// </summary>
    public SoundManager GetSoundManager()
    {
        _soundManager.Init(this);
        return _soundManager;
    }

    public VFXManager GetVFXManager()
    {
        _vfxManager.Init(this);
        return _vfxManager;
    }

    /// <summary>
    /// A story game has the type "Team Story" or "Hero Story", for which all three of these tests
    /// are false.
    /// </summary>
    public bool IsSandboxGame() => _gameType == SANDBOX;
    public bool IsArcadeGame() => _gameType == ARCADE_GAME;
    public bool IsQuickStartGame() => _gameType == QUICK_START;
    public bool IsGameStarted() => !_isCleared;
    /// <summary>
    /// False during an ordinary set-up though the table is laid, but still true at GameOver until
    /// the table is cleared.
    /// </summary>
    public bool IsGameInProgress() => !_isCleared && (_isTutorialTurn || _turn != Turn.Setup);
    /// <summary>
    /// The session's IsPauseIgnored overrides both the pause and the editor.
    /// </summary>
    public bool IsPaused() => (_isPaused || _isEditMode) && !Session.IsPauseIgnored;

    /// <summary>The player holds effects up. In the editor alone they go on: a card that is drawn there acts.</summary>
    public bool IsResolutionPaused() => _isPaused;

    public bool IsEditMode() => _isEditMode;
    public void SetShowingAllCards(bool showing) => _isShowingAllCards = showing;
    public bool IsShowingAllCards() => _isShowingAllCards;
    public float GetCardMaxScale() => SettingsModel.GetInstance().GetMaxCardScale();
    public bool IsTestMode() => SettingsModel.GetInstance().IsTestMode();

    /// <summary>Keeps a card created during play outside any starting deck, so that it is saved with the game.</summary>
    public void RegisterCard(CardModel card) => _registeredCards.Add(card);
    public void UnregisterCard(CardModel card) => _registeredCards.Remove(card);

    /// <summary>Lists a card that joined a fighter during play after the slots of the set-up.</summary>
    public void RegisterAlly(AllyRivalCard card)
    {
        // Registering twice leaves one entry. A new card goes to the end even if a slot is empty:
        // [A, null] becomes [A, null, C], so the slots stay with their fighters.
        if (!_allies.Contains(card))
            _allies.Add(card);
    }

    public void RegisterRival(AllyRivalCard card)
    {
        if (!_rivals.Contains(card))
            _rivals.Add(card);
    }

    /// <summary>Keeps a figure besides the fighters, the enemy and the stage, so that it is saved with the game.</summary>
    public void AddHiddenCharacter(CharacterModel character) => _hiddenCharacters.Add(character);
}
