/*
 * Draws a toggle as one line, a label at the left and a two-part switch at the right. The label is
 * a child, while the switch is painted here from IsOn, which the base class holds.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A switch with its name: the whole line can be tapped.</summary>
internal sealed class TapeSwitch : Toggle
{
    private const float SwitchWidth = 66;
    private const float SwitchHeight = 32;

    public TapeSwitch(string text)
    {
        // Keeps the left edge and leaves 92 free at the right: 72 for the switch and its margin,
        // 20 between.
        Add(new Label(text)
        {
            FontSize = 20,
            Weight = 700,
            FontWidth = 82,
            Color = Inks.Bone,
            Align = SKTextAlign.Left,
            AnchorMin = Vector.Zero,
            AnchorMax = Vector.One,
            Size = (-92, 0),
            Position = (-46, 0),
        });
        Add(new ButtonSound());
    }

    public override void Paint(SKCanvas canvas)
    {
        var box = SKRect.Create(Width / 2 - SwitchWidth - 6, -SwitchHeight / 2, SwitchWidth, SwitchHeight);
        canvas.Tape(box, Inks.Ink);
        // Shrinks the same box that the ink was drawn with, which leaves a rim of 3; the half
        // below is cut from this smaller box.
        box.Inflate(-3, -3);
        canvas.Tape(box, IsOn ? Inks.Gold : Inks.Raised);
        var half = box with { Left = IsOn ? box.MidX : box.Left, Right = IsOn ? box.Right : box.MidX };
        canvas.Tape(half, IsOn ? Inks.Ink : Inks.Ash);
        canvas.Icon(IsOn ? "CheckBold" : "CloseThick", half.MidX, half.MidY, 20, IsOn ? Inks.Gold : Inks.Ink);
    }
}
