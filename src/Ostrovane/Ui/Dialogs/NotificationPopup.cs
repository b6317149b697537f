/*
 * Puts a title, a wrapped text and an OK button on a sheet over a shade. Create only builds the
 * parts; ShowNotification fills them and fits the sheet to the text, then returns at once, and the
 * popup stays until OK destroys it.
 */
using Ostrovane.Art;

namespace Ostrovane.Ui;

/// <summary>Tells the player something that asks for no answer. No rule waits for it.</summary>
internal sealed class NotificationPopup : GameplayPopup
{
    private const float Width = 690;
    private const float Margin = 36;

    /// <summary>What the sheet holds besides its text.</summary>
    internal int _heightOffset = 170;
    internal required Sheet _sheet;
    internal required Label _bodyText;
    internal required TapeButton _closeButton;

    public static SceneObject Create()
    {
        var body = new Label { FontSize = 28, Weight = 800, FontWidth = 80, Color = Inks.Bone, Wrap = true };
        var close = new DialogButton("OK", "CheckBold", 30);
        var sheet = new Sheet { Spot = Inks.Danger, Children = [body, close.AtFoot(Width / 2 - 100, 28, 200, 56)] };
        return new SceneObject
        {
            Children = [new Shade { Size = Shade.Everything }, sheet],
            Components = [new Canvas(), new NotificationPopup { _sheet = sheet, _bodyText = body, _closeButton = close }],
        };
    }

    public void ShowNotification(string title, string body)
    {
        _closeButton.OnClick = ClosePopup;
        _sheet.Title = title;
        _bodyText.Text = body;
        // Measured after the text is set, at the width it will wrap to, 690 - 72 = 618. The sheet
        // adds 170 to it: 58 above the text and 112 below for the button.
        var height = _bodyText.HeightFor(Width - 2 * Margin);
        _sheet.Size = (Width, height + _heightOffset);
        _bodyText.At(Margin, 58, Width - 2 * Margin, height);
    }

    public void ClosePopup() => Object.Destroy();
}
