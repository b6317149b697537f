using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The subtitle on a small tape that lies on the seam between art and rules.</summary>
internal sealed class CardSubtitle : Label
{
    private static readonly Lettering Letters = Lettering.Title(23, spacing: 1);

    public SKColor Spot { get; set; }

    public override void Paint(SKCanvas canvas)
    {
        if (Text.Length == 0)
            return;
        var (ground, ink) = Spot.Readable();
        var left = -Width / 2;
        var right = left + Letters.Measure(Text) + 52;
        canvas.Tape(new SKRect(left, -24, right + 8, 24), Inks.Ink, left: 0);
        canvas.Tape(new SKRect(left, -19, right, 19), ground, left: 0);
        canvas.Text(Text, left + 18, 0, Letters, ink);
    }
}
