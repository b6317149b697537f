/*
 * Paints a slider from Share, the part of the way that the knob has gone; moving it is left to the
 * base class. Later strokes cover earlier ones, so the order is groove, filled part, marks, knob.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A slider on a strip of tape, with a mark for each step if it has few.</summary>
internal sealed class TapeSlider : Slider
{
    public int Stops { get; init; }

    protected override float KnobWidth => 26;

    public override void Paint(SKCanvas canvas)
    {
        var left = -Width / 2;
        canvas.Tape(SKRect.Create(left, -6, Width, 12), Inks.Ink);
        canvas.Tape(SKRect.Create(left + 3, -3.5f, Width * Share, 7), Inks.Gold);
        // Marks are 6 wide and spread over Width - 6, so the last ends at the right edge: at a
        // width of 206 five stops begin 50 apart. With no stops nothing is drawn.
        for (var i = 0; i < Stops; i++)
            canvas.Tape(SKRect.Create(left + (Width - 6) * i / (Stops - 1), -6, 6, 12), Inks.Ash);

        // The knob travels its own width less than the whole, so it stays inside at both ends.
        var knob = SKRect.Create(left + Share * (Width - KnobWidth), -14, KnobWidth, 30);
        canvas.Tape(knob with { Left = knob.Left + 3, Right = knob.Right + 3, Top = knob.Top + 3, Bottom = knob.Bottom + 3 }, Inks.Ink);
        using var tape = Shapes.Tape(knob);
        canvas.Fill(tape, Inks.Bone);
        canvas.Line(tape, Inks.Ink, 3);
    }
}
