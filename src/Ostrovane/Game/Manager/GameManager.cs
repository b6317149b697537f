using Ostrovane.Frontend;
using Ostrovane.Ui;

namespace Ostrovane.Game;

/// <summary>The one controller of a running game, through which cards, figures, board and screens reach everything else.</summary>
internal sealed partial class GameManager : Component
{
    public const int SAVE_GAME_STATE_COUNT = 3;
    public const int LOOT_DECK_SIZE = 30;

    private const string ARCADE_GAME = "Arcade Game";
    private const string QUICK_START = "Quick Start";
    private const string SANDBOX = "Sandbox";

    public enum Turn
    {
        Setup,
        Fighter,
        Enemy,
        Stage,
        GameOver,
        Tutorial,
    }

    internal EnemyModel _enemy = null!;
    internal StageModel _stage = null!;
    internal CardDeckModel _lootDeck = null!;
    internal List<FighterModel> _fighters = [];
    internal List<CharacterModel> _hiddenCharacters = [];
    internal List<CardModel> _registeredCards = [];
    internal List<AllyRivalCard?> _allies = [];
    internal List<AllyRivalCard?> _rivals = [];
    internal StoryModel? _story;
    internal List<CardModel> _mainCards = [];
    internal Stack<CardModel> _cardResolutionStack = [];
    internal List<FighterModel> _lootDraws = [];
    internal List<FighterModel> _lootDrawsFromCrates = [];
    internal int _displayedFighterIndex;
    internal int _round;
    internal Turn _turn;
    internal List<GameSaveData> _gameStateSnapshots = [];
    internal bool _isRestored;
    internal bool _isCleared = true;
    internal bool _isTutorialTurn;
    internal bool _isPaused;
    internal bool _isShowingAllCards;
    internal bool _isEditMode;
    internal string _gameType = "";

    internal required NavContainer _navContainer;
    internal required BoardContainer _boardContainer;
    internal required BoardManager _boardManager;
    internal required SoundManager _soundManager;
    internal required VFXManager _vfxManager;
    internal required TutorialManager _tutorialManager;
    internal required TitleScreen _titleScreen;
    internal required ButtonMainMenu _buttonMainMenu;
    internal required ButtonPausePlay _buttonPausePlay;
    internal required BoardInstructions _boardInstructions;

    internal string _cardPopupPrefab = "Prefabs/Dialogs/CardPopup";
    internal string _cardsPopupPrefab = "Prefabs/Dialogs/CardsPopup";
    internal string _cardsCustomActionPopupPrefab = "Prefabs/Dialogs/CardsCustomActionPopup";
    internal string _decksPopupPrefab = "Prefabs/Dialogs/DecksPopup";
    internal string _diceRollPopupPrefab = "Prefabs/Dialogs/DiceRollPopup";
    internal string _defenseTokenPopupPrefab = "Prefabs/Dialogs/DefenseTokenPopup";
    internal string _powerTokenPopupPrefab = "Prefabs/Dialogs/PowerTokenPopup";
    internal string _questionPopupPrefab = "Prefabs/Dialogs/QuestionPopup";
    internal string _achievementsAddedPopupPrefab = "Prefabs/Dialogs/AchievementsAddedPopup";
    internal string _heroStoryProloguePopupPrefab = "Prefabs/Dialogs/HeroStoryProloguePopup";
    internal string _teamStoryProloguePopupPrefab = "Prefabs/Dialogs/TeamStoryProloguePopup";
    internal string _storyEpiloguePopupPrefab = "Prefabs/Dialogs/StoryEpiloguePopup";
    internal string _challengeOverPopupPrefab = "Prefabs/Dialogs/ChallengeOverPopup";
    internal string _gameOverPopupPrefab = "Prefabs/Dialogs/GameOverPopup";
    internal string _cardsPreviewPopupPrefab = "Prefabs/Dialogs/CardsPreviewPopup";
    internal string _chargedPopupPrefab = "Prefabs/Dialogs/ChargedPopup";
    internal string _iconKeyPopupPrefab = "Prefabs/Dialogs/IconKeyPopup";

    /// <summary>The running game; the last one's between games.</summary>
    internal GameSession Session { get; private set; } = new();

    /// <summary>The scene's controller, for what outlives a game.</summary>
    public static GameManager Find() => Host.Current.Find("GameManager")!.Get<GameManager>()!;

    public override void Start()
    {
        Host.Current.Quitting += OnApplicationQuit;
        Host.Current.Scene.Resized += () => AlignNavRight(!SettingsModel.GetInstance().IsShowCardsOnLeftSide());
        _titleScreen.Object.Active = true;
        AlignNavRight(!SettingsModel.GetInstance().IsShowCardsOnLeftSide());
    }

    /// <summary>Lays the side panels out on the right or the left of the board.</summary>
    public void AlignNavRight(bool navRight)
    {
        _navContainer.UpdateLayout(!navRight);
        _boardContainer.UpdateLayout(_navContainer.Object, navRight);
        _buttonMainMenu.UpdateLayout(navRight);
        _buttonPausePlay.UpdateLayout(!navRight);
    }

    public bool IsMobileScreenSize() => Host.Current.Platform.ScreenInches < 7;

    public List<FighterModel> GetFighters() => _fighters;
    public FighterModel? GetFighter(FighterModel.FighterId id) => _fighters.Find(fighter => fighter.GetId() == (int)id);
    public EnemyModel GetEnemy() => _enemy;
    public StageModel GetStage() => _stage;
    public List<CardModel> GetMainCards() => _mainCards;
    public int GetRound() => _round;
    public StoryModel? GetStory() => _story;
    public List<AllyRivalCard?> GetAllies() => _allies;
    public List<AllyRivalCard?> GetRivals() => _rivals;
    public CardDeckModel GetLootDeck() => _lootDeck;
    public List<CharacterModel> GetHiddenCharacters() => _hiddenCharacters;
    public List<CardModel> GetRegisteredCards() => _registeredCards;
    public List<GameSaveData> GetGameSnapshots() => _gameStateSnapshots;
    public BoardManager GetBoardManager() => _boardManager;
    public NavContainer GetNavContainer() => _navContainer;
    public BoardContainer GetBoardContainer() => _boardContainer;
    public TutorialManager GetTutorialManager() => _tutorialManager;
    public TitleScreen GetTitleScreen() => _titleScreen;
    public ButtonMainMenu GetButtonMainMenu() => _buttonMainMenu;
    public Logger GetLog() => Logger.GetInstance();
    public ChallengesManager GetChallengesManager() => ChallengesManager.GetInstance();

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

    public bool IsSandboxGame() => _gameType == SANDBOX;
    public bool IsArcadeGame() => _gameType == ARCADE_GAME;
    public bool IsQuickStartGame() => _gameType == QUICK_START;
    public bool IsGameStarted() => !_isCleared;
    public bool IsGameInProgress() => !_isCleared && (_isTutorialTurn || _turn != Turn.Setup);
    public bool IsPaused() => (_isPaused || _isEditMode) && !Session.IsPauseIgnored;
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
