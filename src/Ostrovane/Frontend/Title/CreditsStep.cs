/*
 * Builds the credits as a paper sheet with one label and a DONE button, and keeps them open until
 * the player is finished. Create lays out the scene and hands the button to the component;
 * ShowCredits then wires it and waits, and ClosePopup only raises the flag that ends the wait. The
 * title screen's Visit awaits ShowCredits and then returns to the title, unless another step has
 * taken its place.
 */
using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>Who made the game, and with what.</summary>
internal sealed class CreditsStep : Component
{
    private const string Text =
        "<b>OSTROVANE</b>\nA game by the Ostrovane team: rules, code, drawings and sounds.\n\n"
        + "<b>Made with</b>\n"
        + "<b>SDL</b>: window and sound. zlib License.\n"
        + "<b>Skia</b> and <b>SkiaSharp</b>: drawing. BSD 3-Clause License and MIT License.\n"
        + "<b>Roboto</b>: the typeface. SIL Open Font License 1.1.\n"
        + "<b>Material Design Icons</b>: the signs. Apache License 2.0.\n"
        + "<b>.NET</b>: what it all runs on. MIT License.\n\n"
        + "Thank you for playing.";

    private bool _isDone;

    internal required TapeButton _doneButton;

    public static SceneObject Create()
    {
        // The button is placed from these, so it keeps its distance from the right and lower
        // edges: it spans 598 to 784 of 820 across and 442 to 496 of 520 down.
        const float width = 820, height = 520;
        var done = new DialogButton("DONE", "CheckBold", 29);
        return new SceneObject
        {
            Size = Scene.DesignSize,
            Children =
            [
                new Sheet("CREDITS")
                {
                    IsPaper = true,
                    Spot = Inks.Gold,
                    TitleSize = 44,
                    Size = (width, height),
                    Children =
                    [
                        new Label(Text)
                        {
                            FontSize = 23, Color = Inks.Ink, BoldColor = Inks.PaperBold, Align = SKTextAlign.Left,
                            VerticalAlign = 0, Wrap = true, LineHeight = 1.4f,
                        }.At(38, 64, width - 76, height - 130),
                        done.At(width - 222, height - 78, 186, 54),
                    ],
                },
            ],
            Components = [new CreditsStep { _doneButton = done }],
        };
    }

    public async Task ShowCredits()
    {
        _doneButton.OnClick = ClosePopup;
        // Destruction from elsewhere ends the wait too; otherwise this task, and Visit with it,
        // would never finish.
        await Time.Until(() => _isDone || IsDestroyed);
        Object.Destroy();
    }

    public void ClosePopup() => _isDone = true;
}
