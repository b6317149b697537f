/*
 * Joins the controls of the settings sheet to the shared SettingsModel and waits until the player
 * is done. ShowSettings hands each control to a Bind method, which first shows the stored value
 * and then passes later changes straight to a setter of the model. Those changes live in the model
 * until Persist runs, either when the host quits or when the wait ends. The controls are required
 * members, so they must be given when the component is created.
 */
namespace Ostrovane.Ui;

/// <summary>The settings. Every change takes effect at once; the file is written when the player is done, or leaves.</summary>
internal sealed class SettingsPopup : Component
{
    /// <summary>
    /// Levels count from 1 and this array from 0, so level 1 reads entry 0, "Always Off", and level
    /// 3 reads "Always On". A further level needs a further entry here.
    /// </summary>
    public static readonly string[] RULE_ICONOGRAPHY_LEVELS = ["Always Off", "Minimized Only", "Always On"];

    private bool _isDone;

    internal required Slider _musicVolumeSlider;
    internal required Label _musicVolume;
    internal required Slider _soundEffectsVolumeSlider;
    internal required Label _soundEffectsVolume;
    internal required Slider _maxCardScaleSlider;
    internal required Label _maxCardScale;
    internal required Slider _ruleIconographySlider;
    internal required Label _ruleIconographyChoice;
    internal required Label _boardViewText;
    internal required DropDown _boardViewPicklist;
    internal required Toggle _cardsLeftToggle;
    internal required Toggle _buttonsInCardListToggle;
    internal required Toggle _cardGlowToggle;
    internal required Toggle _testModeToggle;
    internal required Toggle _speedChooseCardConfirmToggle;
    internal required Toggle _speedCardDrawnClickToggle;
    internal required Toggle _speedDiceRollClickToggle;
    internal required Slider _quickStartFightersSlider;
    internal required Label _quickStartFightersCount;
    internal required Toggle _quickStartAlliesToggle;
    internal required Toggle _quickStartRivalsToggle;
    internal required TapeButton _doneButton;

    private static SettingsModel Settings => SettingsModel.GetInstance();

    /// <summary>Completes once the player is done and the settings are written.</summary>
    public async Task ShowSettings(GameManager gameManager)
    {
        // One instance is kept for the whole method, so the Persist taken off Quitting below is
        // the same one that was put on.
        var settings = Settings;
        Bind(_musicVolumeSlider, _musicVolume, settings.GetMusicVolume(), settings.SetMusicVolume, Percent);
        Bind(_soundEffectsVolumeSlider, _soundEffectsVolume, settings.GetSoundEffectsVolume(), settings.SetSoundEffectsVolume, Percent);
        Bind(_maxCardScaleSlider, _maxCardScale, settings.GetMaxCardScale(), settings.SetMaxCardScale, Percent);
        // Slider values are floats, so the level is cast to int both for the model and for the
        // index into the names.
        Bind(_ruleIconographySlider, _ruleIconographyChoice, settings.GetRuleIconographyLevel(),
            level => settings.SetRuleIconographyLevel((int)level), level => RULE_ICONOGRAPHY_LEVELS[(int)level - 1]);
        Bind(_quickStartFightersSlider, _quickStartFightersCount, settings.GetQuickStartFighters(),
            count => settings.SetQuickStartFighters((int)count), count => ((int)count).ToString());

        // On a mobile screen size the choice of board view is hidden together with its caption,
        // though it is still filled and wired.
        _boardViewText.Active = _boardViewPicklist.Active = !gameManager.IsMobileScreenSize();
        _boardViewPicklist.Value = (int)settings.GetZoomedOutBoardView();
        // The position in the list is cast straight to the enum, and back above, so the options
        // must stand in the order of the enum's numbers.
        _boardViewPicklist.Changed += view => settings.SetZoomedOutBoardView((SettingsModel.ZoomedOutBoardView)view);

        Bind(_cardsLeftToggle, settings.IsShowCardsOnLeftSide(), settings.SetShowCardsOnLeftSide);
        Bind(_buttonsInCardListToggle, settings.IsShowButtonsOnCardList(), settings.SetShowButtonsOnCardList);
        Bind(_cardGlowToggle, settings.IsCardGlow(), settings.SetCardGlow);
        Bind(_testModeToggle, settings.IsTestMode(), settings.SetTestMode);
        Bind(_speedChooseCardConfirmToggle, settings.IsSpeedChooseCardConfirm(), settings.SetSpeedChooseCardConfirm);
        Bind(_speedCardDrawnClickToggle, settings.IsSpeedCardDrawnClick(), settings.SetSpeedCardDrawnClick);
        Bind(_speedDiceRollClickToggle, settings.IsSpeedDiceRollClick(), settings.SetSpeedDiceRollClick);
        Bind(_quickStartAlliesToggle, settings.IsQuickStartAllies(), settings.SetQuickStartAllies);
        Bind(_quickStartRivalsToggle, settings.IsQuickStartRivals(), settings.SetQuickStartRivals);

        _doneButton.OnClick = ClosePopup;
        // While the popup is open, quitting the game writes the settings as well, because the code
        // after the wait may not get to run then.
        Host.Current.Quitting += settings.Persist;
        try
        {
            await Time.UntilClosed(() => _isDone || IsDestroyed);
        }
        finally
        {
            // In the finally block, so that even a failing wait takes the handler off and writes
            // the settings. A handler left behind would keep the model's Persist tied to Quitting.
            Host.Current.Quitting -= settings.Persist;
            settings.Persist();
        }
        Object.Destroy();
    }

    public void ClosePopup() => _isDone = true;

    /// <summary>
    /// Turns a fraction into whole percent: 0.256 becomes 25.6 and shows as "26 %".
    /// </summary>
    private static string Percent(float value) => $"{MathF.Round(value * 100)} %";

    /// <summary>Shows the value first, so that filling the controls changes nothing.</summary>
    private static void Bind(Slider slider, Label label, float value, Action<float> set, Func<float, string> describe)
    {
        slider.Value = value;
        // Reads the value back from the slider instead of using the argument, so the label
        // describes what the slider really holds.
        label.Text = describe(slider.Value);
        // Handlers are added and not replaced, so a slider is to be bound once; a second Bind
        // would call its setter twice for a change.
        slider.Changed += changed =>
        {
            set(changed);
            label.Text = describe(changed);
        };
    }

    private static void Bind(Toggle toggle, bool value, Action<bool> set)
    {
        // Set before the handler is added, so showing the stored state does not call the setter.
        toggle.IsOn = value;
        toggle.Changed += set;
    }
}
