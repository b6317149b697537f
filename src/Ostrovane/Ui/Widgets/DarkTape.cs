using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A strip of dark tape with a light edge: the ground of an instruction, or a button with an icon.</summary>
internal sealed class DarkTape(string? icon = null) : Button
{
    public bool IsSeeThrough { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var box = PaintBox;
        var shadow = box;
        shadow.Offset(4, 4);
        if (!IsSeeThrough)
            canvas.Tape(shadow, Inks.Ink);
        using var tape = Shapes.Tape(box);
        canvas.Fill(tape, Inks.Ink.Faint(IsSeeThrough ? 0.4f : 1));
        canvas.Line(tape, Inks.Bone, 3);
        if (icon != null)
            canvas.Icon(icon, 0, 0, Height * 0.8f, State == ButtonState.Hovered ? Inks.Bone : Inks.Gold);
    }
}
