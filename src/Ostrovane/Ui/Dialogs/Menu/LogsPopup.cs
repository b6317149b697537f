/*
 * Builds a paper sheet with a scrolling text and three buttons, and runs it as one awaited dialog.
 * Create makes the scene object and hands its controls to the component; ShowLogs must follow,
 * since it fills the text, wires the buttons and then waits. Each button ends by setting _isDone,
 * which lets that wait finish and the object be destroyed. The two copy buttons put their text on
 * the clipboard before that.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The log of the game, newest entries first, and a way to take it along.</summary>
internal sealed class LogsPopup : Component
{
    private const float TextWidth = 730;
    private const float FontSize = 20;
    private const float LineHeight = 27;

    /// <summary>
    /// Set by ShowLogs before it wires the buttons, so CopyGameData finds it filled when it is
    /// clicked.
    /// </summary>
    private GameManager _gameManager = null!;
    private bool _isDone;

    internal required Label _logText;
    internal required ScrollSheet _list;
    internal required TapeButton _copyButton;
    internal required TapeButton _copyGameDataButton;
    internal required TapeButton _closeButton;

    public static SceneObject Create()
    {
        // The foot is the top edge of the button row: 640 - 78 = 562, below the rule at 542.
        const float width = 820, height = 640, foot = height - 78;
        var text = new Label
        {
            FontSize = FontSize,
            Color = Inks.Ink,
            Align = SKTextAlign.Left,
            VerticalAlign = 0,
            Wrap = true,
            LineHeight = LineHeight / FontSize,
            Anchor = (0, 1),
            Pivot = (0, 1),
        };
        var list = new ScrollSheet { BarInks = (Inks.PaperBlank, Inks.Ink) };
        list.Area.Content.Add(text);
        var copy = new DialogButton("COPY LOG", "ContentCopy", 26, ButtonKind.Other);
        var copyData = new DialogButton("COPY GAME DATA", "FileCode", 26, ButtonKind.Other);
        var close = new DialogButton("CLOSE", "CloseThick", 29);
        return new SceneObject
        {
            Children =
            [
                new Sheet("LOG")
                {
                    IsPaper = true,
                    Spot = Inks.Blue,
                    TitleSize = 44,
                    Size = (width, height),
                    Position = (0, -5),
                    Children =
                    [
                        list.At(38, 52, 760, 18 * LineHeight),
                        new SheetLine().At(30, height - 98, width - 60, 3),
                        copy.At(36, foot, 196, 54),
                        copyData.At(254, foot, 280, 54),
                        close.At(width - 222, foot, 186, 54),
                    ],
                },
            ],
            Components =
            [
                new Canvas(),
                new LogsPopup { _logText = text, _list = list, _copyButton = copy, _copyGameDataButton = copyData, _closeButton = close },
            ],
        };
    }

    /// <summary>Completes when the player has closed the screen or copied something.</summary>
    public async Task ShowLogs(GameManager gameManager)
    {
        _gameManager = gameManager;
        _copyButton.OnClick = CopyLogs;
        _copyGameDataButton.OnClick = CopyGameData;
        _closeButton.OnClick = ClosePopup;
        _logText.Text = gameManager.GetLog().GetLogs(isChronological: false);
        // The text must be set before this, because the height is measured from it, wrapped at
        // 730. Label and scroll content get the same size, so the sheet scrolls over exactly the
        // whole text.
        _list.Area.Content.Size = _logText.Size = (TextWidth, _logText.HeightFor(TextWidth));

        // IsDestroyed ends the wait too when something else removes the popup, so the caller is
        // not left waiting.
        await Time.UntilClosed(() => _isDone || IsDestroyed);
        Object.Destroy();
    }

    /// <summary>
    /// Takes the text as the label shows it, so the copy also runs from newest to oldest.
    /// </summary>
    public void CopyLogs() => Copy(_logText.Text);

    /// <summary>The oldest snapshot that undo keeps: the state before what may have gone wrong.</summary>
    public void CopyGameData() => Copy(_gameManager.GetGameSnapshots().FirstOrDefault()?.ToString() ?? "N/A");

    public void ClosePopup() => _isDone = true;

    private void Copy(string text)
    {
        Host.Current.Platform.Clipboard = text;
        _isDone = true;
    }
}
