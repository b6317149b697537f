using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Fits a still to the places where it is shown: a card, a whole screen, the half of a screen that a sheet leaves free.</summary>
internal static class StillPictures
{
    private const float CardWidth = 480;

    /// <summary>An objective with coloured copies has no spot: the card that shows it lends it one.</summary>
    public static void Paint(SKCanvas canvas, Vector size, Still still, string deck) =>
        still.Paint(canvas, new(0, 0, size.X, size.Y), Room(size), still.Tone == Tone.Copy ? SKColors.Transparent : Artwork.SpotOf(deck));

    public static void PaintBesideSheet(SKCanvas canvas, Vector size, Still still, string deck)
    {
        const float covered = 676;
        still.Paint(canvas, new(0, 0, size.X, size.Y), new(0, size.Y * 0.2f, size.X - covered, size.Y * 0.86f), Artwork.SpotOf(deck));
    }

    /// <summary>Below the title and above the leaning edge of the rules. On a screen the lower third is taken.</summary>
    private static SKRect Room(Vector size)
    {
        if (Grounds.IsScreen(size.X))
            return new(0, size.Y * 0.03f, size.X, size.Y * 0.63f);
        var scale = size.X / CardWidth;
        return new(0, 90 * scale, size.X, Math.Max(size.Y - 23 * scale, 120 * scale));
    }
}
