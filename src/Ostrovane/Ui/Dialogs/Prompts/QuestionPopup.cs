/*
 * Shows a question with up to six answer buttons and returns the index of the one tapped.
 * AskQuestion fills and hooks up the buttons that Create made, lays them out, and waits for
 * _answer to change. Every tap, on an option or on a way back, goes through DoClick, which only
 * stores the number; the waiting method then destroys the dialog and returns it. Layout relies on
 * captions and active states, so these are set first.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>A question with a button for each answer.</summary>
internal class QuestionPopup : GameplayPopup
{
    /// <summary>
    /// Must differ from BackedOut and from every option index, because the wait ends as soon as
    /// _answer is anything else.
    /// </summary>
    private const int NoAnswer = -2;
    private const int BackedOut = -1;
    /// <summary>
    /// Create makes this many buttons, and AskQuestion shows no option beyond them.
    /// </summary>
    private const int MostOptions = 6;
    private const float RowWidth = 620;
    private const float LargestButton = 200;
    private const float ButtonHeight = 56;
    private const float RowHeight = 68;
    private const float CaptionSize = 25;

    /// <summary>Captions that would be smaller than this get a row more.</summary>
    private static readonly Lettering SmallestCaption = Lettering.Title(17);

    private int _answer = NoAnswer;

    internal int _buttonGap = 12;
    internal required Sheet _sheet;
    internal required Label _question;
    internal required TapeButton[] _buttons;

    /// <summary>Takes the taps beside the dialog when the question may stay unanswered.</summary>
    internal required Clickable _backImage;

    /// <summary>Does the same for a player who would not think of that.</summary>
    internal required IconButton _backButton;

    public static SceneObject Create()
    {
        Sheet sheet;
        Label question;
        Clickable back;
        TapeButton[] buttons = [.. Enumerable.Range(0, MostOptions).Select(_ => new DialogButton("", null, CaptionSize))];
        var cross = new IconButton("CloseThick")
        {
            IsRound = true,
            Size = (42, 42),
            Anchor = (1, 1),
            Position = (-6, -6),
            Components = [new ButtonSound()],
        };

        return new SceneObject
        {
            Name = nameof(QuestionPopup),
            Size = (690, 190),
            Children =
            [
                new Shade(Shade.Question) { Size = Shade.Everything },
                new SceneObject { Size = Shade.Everything, HitTarget = true, Components = [back = new Clickable { _isClosing = true }] },
                sheet = new Sheet { Size = (690, 190), Children = [cross] },
                question = new Label { Size = (624, 0), FontSize = 31, Weight = 800, FontWidth = 80, Color = Inks.Bone, Wrap = true },
                .. buttons,
            ],
            Components =
            [
                new Canvas(),
                new MainLayout { _layoutAlignment = MainLayout.LayoutAlignment.Board },
                new QuestionPopup { _sheet = sheet, _question = question, _buttons = buttons, _backImage = back, _backButton = cross },
            ],
        };
    }

    /// <summary>Gives the index of the chosen option; -1 when an optional question is backed out of.</summary>
    public async Task<int> AskQuestion(
        GameManager gameManager, string question, string[] options, bool optional, bool isOfEffect = true)
    {
        _question.Text = question;
        for (var i = 0; i < _buttons.Length; i++)
        {
            // Each handler needs its own copy: the loop variable is shared, so capturing it would
            // make every button answer with its final value.
            var answer = i;
            _buttons[i].Active = i < options.Length;
            _buttons[i].OnClick = () => DoClick(answer);
            if (i < options.Length)
                ShowOption(_buttons[i], options[i].ToUpperInvariant());
        }
        _backImage.SetOnClick(() => DoClick(BackedOut));
        _backButton.OnClick = () => DoClick(BackedOut);
        // Both ways back are switched off together, so a question that is not optional offers no
        // tap that gives -1.
        _backImage.Object.Active = _backButton.Active = optional;
        LayoutButtons();

        await WaitFor(() => _answer != NoAnswer, isOfEffect);
        Object.Destroy();
        return _answer;
    }

    public void DoClick(int option) => _answer = option;

    /// <summary>Puts the buttons in a row under the question, however long that is; long captions share more rows.</summary>
    public void LayoutButtons()
    {
        // At least one option is required, since neither Max nor Clamp below accepts an empty row.
        var shown = _buttons.Where(button => button.Active).ToList();
        var needed = shown.Max(button => SmallestCaption.Measure(button.Caption)) + 26;
        // The widest caption sets the width for all. Adding one gap to both sides accounts for the
        // last column having none after it: a need of 190 gives 632 / 202, so 3 columns, and 200
        // gives 632 / 212, so 2.
        var columns = Math.Clamp((int)((RowWidth + _buttonGap) / (needed + _buttonGap)), 1, shown.Count);
        var rows = (shown.Count + columns - 1) / columns;
        // Evens out the rows: 4 options in 3 columns would stand 3 and 1, but with 2 rows this
        // makes them 2 and 2.
        columns = (shown.Count + rows - 1) / rows;
        var width = Math.Min(LargestButton, (RowWidth + _buttonGap) / columns - _buttonGap);
        var pitch = width + _buttonGap;

        var textHeight = _question.HeightFor(_question.Width);
        // The 84 covers 32 above the question, 30 between it and the buttons and 34 below them,
        // less the 12 that the last row's height has to spare. It must change together with the 32
        // and 62 used in the positions below.
        var height = textHeight + 84 + rows * RowHeight;
        _sheet.Size = (_sheet.Width, height);
        _question.Size = (_question.Width, textHeight);
        _question.Position = (0, height / 2 - 32 - textHeight / 2);
        for (var i = 0; i < shown.Count; i++)
        {
            var (row, column) = (i / columns, i % columns);
            // A shorter last row is centred by its own count: 5 options stand 3 and 2, with the
            // last two half a pitch to either side of the middle.
            var inRow = Math.Min(columns, shown.Count - row * columns);
            shown[i].Size = (width, ButtonHeight);
            shown[i].Position = (pitch * (column + 0.5f - inRow / 2f), 62 - height / 2 + (rows - 1 - row) * RowHeight);
        }
    }

    private static void ShowOption(TapeButton button, string caption)
    {
        button.Caption = caption;
        // Matches upper case only, which AskQuestion ensures; a reworded option silently falls
        // back to the main kind and no icon.
        button.Kind = caption switch
        {
            "ABANDON" => ButtonKind.Danger,
            "SKIP" or "NOT NOW" => ButtonKind.Other,
            _ => ButtonKind.Main,
        };
        button.Icon = caption switch
        {
            "SPRINT" => "RunFast",
            "DEFEND" => "ShieldHalfFull",
            "ACTION" => "LightningBolt",
            "INTERACT" => "HandBackRight",
            _ => null,
        };
    }
}
