using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A short line in small spaced capitals that says what to do or what is shown.</summary>
internal sealed class Hint(string text = "") : Label(text)
{
    public static DarkTape CreateTapToContinue() => new()
    {
        Size = (214, 44),
        Active = false,
        Children = [new Hint("TAP TO CONTINUE") { FontSize = 18, Color = Inks.Bone, Stretch = true }],
    };

    public override void Paint(SKCanvas canvas)
    {
        var x = Align == SKTextAlign.Left ? -Width / 2 : 0;
        canvas.Text(Text, x, 0, new Lettering(FontSize, 800, 80, Spacing: FontSize * 0.08f), Color, Align);
    }
}
