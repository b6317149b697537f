/*
 * Holds the player's settings while the game runs. GetInstance creates one model per host from the
 * record that SettingsSaveData loads, and the constructor brings its numbers into range. Getters
 * read the fields; setters change them at once, and some also pass the change on to the sound, the
 * board or the navigation through the game manager. Changes reach the file when Persist is called,
 * which copies the fields into a new SettingsSaveData.
 */
namespace Ostrovane.Game;

/// <summary>The player's settings.</summary>
internal sealed class SettingsModel
{
    /// <summary>
    /// Lower limit for a scale read from the file. SetMaxCardScale does not apply it, so its
    /// callers must keep to the range up to 1 themselves.
    /// </summary>
    public const float SMALLEST_CARD_SCALE = 0.4f;
    /// <summary>
    /// Levels run from 1 to this number; 0 is kept free to mean that the file holds no level.
    /// </summary>
    public const int RULE_ICON_LEVELS = 3;

    /// <summary>
    /// The file stores the number of the member, so the order must stay. A member added at the end
    /// also needs the upper limit in the constructor moved, or it would be loaded as
    /// BoardAndCardsBelow.
    /// </summary>
    public enum ZoomedOutBoardView { BoardOnly, BoardAndStats, BoardAndCardsAbove, BoardAndCardsBelow }

    private readonly GameManager _gameManager;

    // For the file; everybody else asks the getters.
    internal float _musicVolume = 0.5f;
    internal float _soundEffectsVolume = 1;
    internal float _maxCardScale = 1;
    internal int _ruleIconographyLevel = 2;
    internal ZoomedOutBoardView _zoomedOutBoardView = ZoomedOutBoardView.BoardAndCardsAbove;
    internal bool _isShowCardsOnLeftSide = true;
    internal bool _isShowButtonsOnCardList = true;
    internal bool _isSkipTutorial;
    internal bool _isCardGlow = true;
    internal bool _isTestMode;
    internal bool _isSpeedChooseCardConfirm = true;
    internal bool _isSpeedCardDrawnClick = true;
    internal bool _isSpeedDiceRollClick;
    internal int _quickStartFighters = 1;
    internal bool _isQuickStartAllies;
    internal bool _isQuickStartRivals;
    internal bool _isQuickStartAchievements = true;

    /// <summary>
    /// Without a record the field defaults stand. Loaded values go straight into the fields and not
    /// through the setters, so loading does not call the sound manager, the board or the
    /// navigation.
    /// </summary>
    public SettingsModel(GameManager gameManager, SettingsSaveData? saveData)
    {
        _gameManager = gameManager;
        if (saveData == null)
            return;

        _musicVolume = Math.Clamp(saveData._musicVolume, 0, 1);
        _soundEffectsVolume = Math.Clamp(saveData._soundEffectsVolume, 0, 1);
        _maxCardScale = Math.Clamp(saveData._maxCardScale, SMALLEST_CARD_SCALE, 1);
        // 0 leaves the default level 2 in place. Other values are brought into range: -4 becomes 1
        // and 9 becomes 3.
        if (saveData._ruleIconographyLevel != 0)
            _ruleIconographyLevel = Math.Clamp(saveData._ruleIconographyLevel, 1, RULE_ICON_LEVELS);
        _zoomedOutBoardView = (ZoomedOutBoardView)Math.Clamp(saveData._zoomedOutBoardView, 0, (int)ZoomedOutBoardView.BoardAndCardsBelow);
        _isShowCardsOnLeftSide = saveData._isShowCardsOnLeftSide;
        // The file keeps the opposite flag, so that a file without it, which reads as false, shows
        // the buttons.
        _isShowButtonsOnCardList = !saveData._isHideButtonsOnCardList;
        _isSkipTutorial = saveData._isSkipTutorial;
        _isCardGlow = saveData._isCardGlow;
        _isTestMode = saveData._isTestMode;
        _isSpeedChooseCardConfirm = saveData._isSpeedChooseCardConfirm;
        _isSpeedCardDrawnClick = saveData._isSpeedCardDrawnClick;
        _isSpeedDiceRollClick = saveData._isSpeedDiceRollClick;

        // Files from before the quick start existed hold no fighters for it.
        if (saveData._quickStartFighters < 1)
            return;
        _quickStartFighters = Math.Min(saveData._quickStartFighters, FighterModel.MOST_FIGHTERS);
        _isQuickStartAllies = saveData._isQuickStartAllies;
        _isQuickStartRivals = saveData._isQuickStartRivals;
        _isQuickStartAchievements = saveData._isQuickStartAchievements;
    }

    public static SettingsModel GetInstance() => Host.Current.Singleton(() => new SettingsModel(GameManager.Find(), SettingsSaveData.Load()));

    public void Persist() => new SettingsSaveData(this).Persist();

    public float GetMusicVolume() => _musicVolume;
    public void SetMusicVolume(float volume)
    {
        // Stored as given, without a range check, and passed to the sound manager so that music
        // already playing can follow. The sound effects volume below is merely stored.
        _musicVolume = volume;
        _gameManager.GetSoundManager().SetMusicVolume(volume);
    }

    public float GetSoundEffectsVolume() => _soundEffectsVolume;
    public void SetSoundEffectsVolume(float volume) => _soundEffectsVolume = volume;
    public float GetMaxCardScale() => _maxCardScale;
    public void SetMaxCardScale(float scale) => _maxCardScale = scale;
    public int GetRuleIconographyLevel() => _ruleIconographyLevel;
    public void SetRuleIconographyLevel(int level)
    {
        _ruleIconographyLevel = level;
        _gameManager.ResetNav(true);
    }

    public ZoomedOutBoardView GetZoomedOutBoardView() => _zoomedOutBoardView;
    public void SetZoomedOutBoardView(ZoomedOutBoardView view)
    {
        // Stored before the board is touched, so code that asks for the view during the zoom gets
        // the new one.
        _zoomedOutBoardView = view;
        var board = _gameManager.GetBoardContainer();
        // This view has the board alone, so its position goes back to zero while the zoom-out
        // scale is kept. The default zoom is then set for each view.
        if (view == ZoomedOutBoardView.BoardOnly)
            board.SetBoardZoomOutScalePos(board.GetBoardZoomOutScale(), Vector.Zero);
        board.SetBoardZoomDefault();
    }

    public bool IsShowCardsOnLeftSide() => _isShowCardsOnLeftSide;
    public void SetShowCardsOnLeftSide(bool isLeft)
    {
        _isShowCardsOnLeftSide = isLeft;
        // The navigation takes the opposite side as its flag: cards on the left mean it is not
        // aligned right.
        _gameManager.AlignNavRight(!isLeft);
        _gameManager.ResetNav(true);
    }

    public bool IsShowButtonsOnCardList() => _isShowButtonsOnCardList;
    public void SetShowButtonsOnCardList(bool isShown) => _isShowButtonsOnCardList = isShown;
    public bool IsSkipTutorial() => _isSkipTutorial;
    public void SetSkipTutorial(bool isSkipped) => _isSkipTutorial = isSkipped;
    /// <summary>
    /// With isPersist the whole model is written, including changes made earlier through other
    /// setters and not saved yet.
    /// </summary>
    public void SetSkipTutorial(bool isSkipped, bool isPersist)
    {
        _isSkipTutorial = isSkipped;
        if (isPersist)
            Persist();
    }

    public bool IsCardGlow() => _isCardGlow;
    public void SetCardGlow(bool isGlowing)
    {
        _isCardGlow = isGlowing;
        _gameManager.ResetNav(true);
    }

    public bool IsTestMode() => _isTestMode;
    public void SetTestMode(bool isTestMode) => _isTestMode = isTestMode;
    public bool IsSpeedChooseCardConfirm() => _isSpeedChooseCardConfirm;
    public void SetSpeedChooseCardConfirm(bool isConfirmed) => _isSpeedChooseCardConfirm = isConfirmed;
    public bool IsSpeedCardDrawnClick() => _isSpeedCardDrawnClick;
    public void SetSpeedCardDrawnClick(bool isClicked) => _isSpeedCardDrawnClick = isClicked;
    public bool IsSpeedDiceRollClick() => _isSpeedDiceRollClick;
    public void SetSpeedDiceRollClick(bool isClicked) => _isSpeedDiceRollClick = isClicked;
    public int GetQuickStartFighters() => _quickStartFighters;
    public void SetQuickStartFighters(int count) => _quickStartFighters = count;
    public bool IsQuickStartAllies() => _isQuickStartAllies;
    public void SetQuickStartAllies(bool isAllies) => _isQuickStartAllies = isAllies;
    public bool IsQuickStartRivals() => _isQuickStartRivals;
    public void SetQuickStartRivals(bool isRivals) => _isQuickStartRivals = isRivals;
}
