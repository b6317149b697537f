/*
 * Shows progress as a count and a row of segments. SetProgress passes the numbers to
 * ProgressSegments, which works out at each paint how many segments to fill.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Fills a bar by a share of its width, in leaning segments.</summary>
internal class ProgressBar : Component
{
    internal required ProgressSegments _foregroundImage;
    internal required Label _countText;

    public void SetProgress(int currentValue, int maxValue)
    {
        // Only the bar is clamped: 12 of 10 fills it, while the text still reads 12/10. A negative
        // maximum makes Clamp throw.
        _foregroundImage.Progress = (Math.Clamp(currentValue, 0, maxValue), maxValue);
        _countText.Text = $"{currentValue}/{maxValue}";
    }
}

/// <summary>One segment for each step, up to ten.</summary>
internal sealed class ProgressSegments(SKColor ink) : SceneObject
{
    private const int MostSegments = 10;
    private static readonly SKColor Empty = new(0xFF4A4356);

    public (int Current, int Max) Progress { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var box = PaintBox;
        canvas.Box(box, Inks.Ink, 10);
        var (current, max) = Progress;
        var count = Math.Min(max, MostSegments);
        var step = (Width - 20) / Math.Max(1, count);
        for (var i = 0; i < count; i++)
        {
            // Compares shares without dividing, which rounds up: 7 of 20 on ten segments fills
            // four, since 3 * 20 is below 70 and 4 * 20 is not.
            var left = box.Left + 12 + i * step;
            canvas.Tape(new SKRect(left, box.Top + 8, left + step - 8, box.Bottom - 8), i * max < current * count ? ink : Empty);
        }
    }
}
