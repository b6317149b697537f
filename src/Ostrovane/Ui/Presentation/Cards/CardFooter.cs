using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The ink bar at the foot with the card's owner and a piece of tape in the spot colour.</summary>
internal sealed class CardFooter : Label
{
    private static readonly SKColor DimBone = new(0xFFDCCDB2);

    public SKColor Spot { get; set; }

    /// <summary>A small view has no room for the print.</summary>
    public bool IsSmall { get; set; }

    public override void Paint(SKCanvas canvas)
    {
        var (left, top, right) = (-Width / 2, -Height / 2, Width / 2);
        canvas.Box(new SKRect(left, top, right, Height / 2), Inks.Ink);
        if (IsSmall)
            return;
        canvas.Text(Text, left + 54, top + 17, new Lettering(18, 800, 80, Spacing: 1.5f), DimBone);
        canvas.Tape(new SKRect(right - 118, top + 8, right - 34, top + 24), Spot);
    }
}
