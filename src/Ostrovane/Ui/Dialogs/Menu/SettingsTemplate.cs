/*
 * Lays out the settings sheet and makes the SettingsPopup that drives it. Create uses a fresh
 * template, whose _left and _top act as a cursor: StartColumn sets it, and StartGroup, AddSlider
 * and AddSwitch place something there and move it down. The order of calls in Build is therefore
 * the order on the sheet. Build then hands the controls to the popup without values or handlers,
 * which come from SettingsPopup.ShowSettings.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The layout of the settings: three columns on a sheet.</summary>
internal sealed class SettingsTemplate
{
    private const float ColumnWidth = 336;

    /// <summary>
    /// SettingsPopup casts the index of an entry to SettingsModel.ZoomedOutBoardView, so a change
    /// of order here changes what a choice means.
    /// </summary>
    private static readonly string[] BoardViews = ["BOARD ONLY", "CHARACTERS", "CARDS ABOVE", "CARDS BELOW"];

    private readonly Sheet _sheet = new("SETTINGS") { TitleSize = 44, Size = (1200, 606), Position = (0, -4) };
    private readonly SKColor _spot = Inks.Blue;
    private float _left;
    /// <summary>
    /// Measured downward from the top of the sheet. AddText leaves it alone, so that a name and its
    /// value can share a line.
    /// </summary>
    private float _top;

    public static SceneObject Create() => new SettingsTemplate().Build();

    private SceneObject Build()
    {
        // The rules stand in the middle of the gaps between columns: the first column ends at 44 +
        // 336 = 380 and the second starts at 432, which gives 406.
        foreach (var line in new[] { 406, 794 })
            _sheet.Add(new SheetLine(Inks.Line).At(line, 58, 2.5f, _sheet.Height - 160));

        StartColumn(44);
        StartGroup("SOUND");
        var (music, musicValue) = AddSlider("Music", new TapeSlider());
        var (effects, effectsValue) = AddSlider("Effects", new TapeSlider());
        // The two sliders leave the cursor at 56 + 33 + 2 * 74 = 237. Setting 258 adds a gap and
        // puts this heading level with QUICK START in the third column.
        _top = 258;
        StartGroup("CARDS");
        var (scale, scaleValue) = AddSlider("Largest card", new TapeSlider { Min = SettingsModel.SMALLEST_CARD_SCALE });
        var (icons, iconsValue) = AddSlider("Rule icons", CreateCounter(SettingsModel.RULE_ICON_LEVELS));

        StartColumn(432);
        StartGroup("TABLE");
        var boardViewText = AddText("Beside the zoomed-out board", SKTextAlign.Left);
        var boardView = _sheet.Add(new TapeList { Options = BoardViews }.At(_left, 126, ColumnWidth, 46));
        // Neither AddText nor the list moves the cursor, so it is set by hand to below the list,
        // which ends at 126 + 46 = 172.
        _top = 203;
        var cardsLeft = AddSwitch("Cards on the left side", 56);
        var buttons = AddSwitch("Buttons below listed cards", 56);
        var glow = AddSwitch("Usable cards glow", 56);
        var testMode = AddSwitch("Test mode: choose every draw", 56);

        StartColumn(820);
        StartGroup("PACE");
        var confirm = AddSwitch("Confirm a chosen card", 50);
        var reveal = AddSwitch("Tap to reveal a drawn card", 50);
        var roll = AddSwitch("Tap after every dice roll", 50);
        // Three switches of pitch 50 end at 56 + 33 + 150 = 239; 258 matches the second group of
        // the first column.
        _top = 258;
        StartGroup("QUICK START");
        var (fighters, fightersValue) = AddSlider("Fighters", CreateCounter(FighterModel.MOST_FIGHTERS));
        var done = new DialogButton("DONE", "CheckBold", 34);
        _sheet.Add(done.At(_sheet.Width / 2 - 120, _sheet.Height - 82, 240, 60));

        // The last two switches are added while this initializer runs, with the cursor where the
        // Fighters slider left it: at 365 and 415. Initializers run in written order, so swapping
        // those two lines swaps the switches on the sheet, and nothing may move the cursor in
        // between.
        return new SceneObject
        {
            Children = [_sheet],
            Components =
            [
                new Canvas(),
                new SettingsPopup
                {
                    _musicVolumeSlider = music,
                    _musicVolume = musicValue,
                    _soundEffectsVolumeSlider = effects,
                    _soundEffectsVolume = effectsValue,
                    _maxCardScaleSlider = scale,
                    _maxCardScale = scaleValue,
                    _ruleIconographySlider = icons,
                    _ruleIconographyChoice = iconsValue,
                    _boardViewText = boardViewText,
                    _boardViewPicklist = boardView,
                    _cardsLeftToggle = cardsLeft,
                    _buttonsInCardListToggle = buttons,
                    _cardGlowToggle = glow,
                    _testModeToggle = testMode,
                    _speedChooseCardConfirmToggle = confirm,
                    _speedCardDrawnClickToggle = reveal,
                    _speedDiceRollClickToggle = roll,
                    _quickStartFightersSlider = fighters,
                    _quickStartFightersCount = fightersValue,
                    _quickStartAlliesToggle = AddSwitch("An ally for each", 50),
                    _quickStartRivalsToggle = AddSwitch("A rival for each", 50),
                    _doneButton = done,
                },
            ],
        };
    }

    /// <summary>
    /// Has one stop for each whole number from 1: a most of 5 gives the values 1 to 5 and five
    /// stops.
    /// </summary>
    private static TapeSlider CreateCounter(int most) => new() { Min = 1, Max = most, IsWhole = true, Stops = most };

    private void StartColumn(float left) => (_left, _top) = (left, 56);

    private void StartGroup(string name)
    {
        var label = _sheet.Add(new AreaLabel(name, _spot));
        label.AnchorMin = label.AnchorMax = (0, 1);
        // Positions count upward from the anchor in the top left corner, so the downward cursor is
        // negated, and half the height brings the label's top edge to it.
        label.Position = (_left, -_top - label.Height / 2);
        _top += 33;
    }

    /// <summary>A line of text above a control. Values stand at the right end of their line.</summary>
    private Label AddText(string text, SKTextAlign align) => _sheet.Add(new Label(text)
    {
        FontSize = 20,
        Weight = align == SKTextAlign.Left ? 700 : 900,
        FontWidth = align == SKTextAlign.Left ? 82 : 78,
        Color = align == SKTextAlign.Left ? Inks.Bone : Inks.Gold,
        Align = align,
    }.At(_left, _top, ColumnWidth, 32));

    /// <summary>
    /// Name and value are two labels over the same area, one aligned left and one right. The value
    /// starts empty and is returned with the slider, so that the popup can fill it.
    /// </summary>
    private (TapeSlider Slider, Label Value) AddSlider(string text, TapeSlider slider)
    {
        AddText(text, SKTextAlign.Left);
        var value = AddText("", SKTextAlign.Right);
        _sheet.Add(slider.At(_left, _top + 31, ColumnWidth, 32));
        _top += 74;
        return (slider, value);
    }

    /// <summary>
    /// The pitch is the distance to the next switch, not the height, which stays 32; the second
    /// column uses 56 and the third 50.
    /// </summary>
    private TapeSwitch AddSwitch(string text, float pitch)
    {
        var toggle = _sheet.Add(new TapeSwitch(text).At(_left, _top, ColumnWidth, 32));
        _top += pitch;
        return toggle;
    }
}
