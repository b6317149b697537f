/*
 * Carries the settings between SettingsModel and Settings.json. Members of the file that are
 * unknown here are skipped, and values are not checked on loading, since the SettingsModel
 * constructor limits the numbers. The defaults here apply when a file exists but lacks a value;
 * those in SettingsModel apply when there is no record at all, and the two sets differ.
 */
using System.Text.Json.Serialization;

namespace Ostrovane.Game;

/// <summary>The file with the player's settings. What an older file does not hold keeps the value given here.</summary>
[JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Skip)]
internal sealed class SettingsSaveData
{
    public const string FILE_NAME = "Settings.json";

    /// <summary>
    /// A file without this value gives silence, whereas no record at all gives the 0.5 of
    /// SettingsModel.
    /// </summary>
    public float _musicVolume;
    public float _soundEffectsVolume = 1;
    public float _maxCardScale = 1;
    /// <summary>
    /// 0 is outside the levels 1 to 3 and tells SettingsModel to keep its own default.
    /// </summary>
    public int _ruleIconographyLevel;
    /// <summary>
    /// The number of BoardAndCardsAbove, the same view that SettingsModel starts with.
    /// </summary>
    public int _zoomedOutBoardView = 2;
    public bool _isShowCardsOnLeftSide;
    public bool _isHideButtonsOnCardList;
    public bool _isSkipTutorial;
    public bool _isCardGlow = true;
    public bool _isTestMode;
    public bool _isSpeedChooseCardConfirm;
    public bool _isSpeedCardDrawnClick;
    public bool _isSpeedDiceRollClick;
    /// <summary>
    /// Below 1 means that no quick start is stored, and SettingsModel then ignores the three flags
    /// that follow.
    /// </summary>
    public int _quickStartFighters;
    public bool _isQuickStartAllies;
    public bool _isQuickStartRivals;
    public bool _isQuickStartAchievements;

    public SettingsSaveData()
    {
    }

    /// <summary>
    /// A new setting needs a line here and one in the SettingsModel constructor, or it is lost on
    /// the next start.
    /// </summary>
    public SettingsSaveData(SettingsModel settings)
    {
        _musicVolume = settings._musicVolume;
        _soundEffectsVolume = settings._soundEffectsVolume;
        _maxCardScale = settings._maxCardScale;
        _ruleIconographyLevel = settings._ruleIconographyLevel;
        _zoomedOutBoardView = (int)settings._zoomedOutBoardView;
        _isShowCardsOnLeftSide = settings._isShowCardsOnLeftSide;
        _isHideButtonsOnCardList = !settings._isShowButtonsOnCardList;
        _isSkipTutorial = settings._isSkipTutorial;
        _isCardGlow = settings._isCardGlow;
        _isTestMode = settings._isTestMode;
        _isSpeedChooseCardConfirm = settings._isSpeedChooseCardConfirm;
        _isSpeedCardDrawnClick = settings._isSpeedCardDrawnClick;
        _isSpeedDiceRollClick = settings._isSpeedDiceRollClick;
        _quickStartFighters = settings._quickStartFighters;
        _isQuickStartAllies = settings._isQuickStartAllies;
        _isQuickStartRivals = settings._isQuickStartRivals;
        _isQuickStartAchievements = settings._isQuickStartAchievements;
    }

    public static SettingsSaveData? Load() => SaveFile.ReadOrSetAside<SettingsSaveData>(FILE_NAME);

    public void Persist() => SaveFile.Write(FILE_NAME, this);
}
