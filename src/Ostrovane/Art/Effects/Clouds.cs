/*
 * Paints smoke, fire and splashes as Moments that are worked out from the time alone. Shapes are
 * painted in layers, the ink of all of them before any colour, so that neighbours melt into one
 * outline. Random places and sizes come from Lots, set up again in each frame from the same
 * string, so the order in which values are taken decides the look.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Smoke, fire and what splashes.</summary>
internal static class Clouds
{
    /// <summary>Round puffs that swell, drift apart and shrink to nothing.</summary>
    public static Moment Smoke(SKColor ink, float radius, int count = 7, float rise = 0) => new(radius * 1.25f + rise, (canvas, time) =>
    {
        var lots = new Lots($"smoke {count}");
        // The extra puff, the last one, is the bigger one that fills the middle.
        Span<(Vector Place, float Size)> puffs = stackalloc (Vector, float)[count + 1];
        for (var i = 0; i <= count; i++)
        {
            var angle = (i + lots.Between(-0.2f, 0.2f)) * MathF.Tau / count;
            var distance = i == count ? 0 : radius * (0.25f + 0.55f * Blows.Soften(time)) * lots.Between(0.85f, 1);
            var size = radius * (i == count ? 0.5f : lots.Between(0.28f, 0.42f));
            // The middle clears first.
            var end = i == count ? 0.65f : lots.Between(0.7f, 1);
            // A puff grows from half its size until time 0.3 and is gone at its own end. With an
            // end of 0.65 it is down to 0.75 at time 0.475; Min then holds it at zero instead of
            // letting it turn negative.
            var swell = time < 0.3f ? 0.5f + 0.5f * Blows.Soften(time / 0.3f) : 1 - MathF.Pow(Math.Min(1, (time - 0.3f) / (end - 0.3f)), 2);
            puffs[i] = (Shapes.Around(0, -rise * time, distance, angle), size * swell);
        }

        // First the outline of all, so that they print as one cloud.
        foreach (var (place, size) in puffs)
            if (size > 1)
                canvas.Disc(place.X, place.Y, size + 3.2f, Inks.Ink);
        foreach (var (place, size) in puffs)
            canvas.Disc(place.X, place.Y, size, ink.Darker(0.3f));
        // Smaller and shifted up and to the left, so the darker colour stays visible at the lower
        // right.
        foreach (var (place, size) in puffs)
            canvas.Disc(place.X - size * 0.18f, place.Y - size * 0.22f, size * 0.78f, ink);
    });

    /// <summary>Tongues of fire around a ring, with a hot edge inside.</summary>
    public static Moment Flames(SKColor ink, SKColor heart, float radius, int count = 11, float size = 26) =>
        new(radius + size, (canvas, time) =>
        {
            var distance = radius * (0.25f + 0.75f * Blows.Soften(time));
            foreach (var (color, part) in new[] { (Inks.Ink, 1.22f), (ink, 1f), (heart, 0.55f) })
            {
                // Set up again for every colour, so the three layers of a tongue get the same
                // angle and the same share of length and lie on each other.
                var lots = new Lots($"flames {count}");
                for (var i = 0; i < count; i++)
                {
                    var angle = (i + lots.Between(-0.2f, 0.2f)) * MathF.Tau / count + 0.5f * time;
                    Tongue(canvas, color, Shapes.Polar(distance, angle), angle, size * lots.Between(0.7f, 1) * part * (1 - time * time));
                }
            }
        });

    /// <summary>A blot with drops around it.</summary>
    public static Moment Splat(SKColor ink, float radius, int drops = 8) => new(radius * 1.4f, (canvas, time) =>
    {
        var lots = new Lots($"splat {drops}");
        var size = radius * (time < 0.2f ? 0.5f + 0.5f * Blows.Soften(time / 0.2f) : 1 - MathF.Pow((time - 0.2f) / 0.8f, 3));
        // The longest lobes reach 1.35 times this, about size itself. Blot takes its nine lots
        // first, so moving the call would rearrange the drops.
        using var blot = Blot(size * 0.75f, lots);
        Span<(Vector Place, float Size)> thrown = stackalloc (Vector, float)[drops];
        for (var i = 0; i < drops; i++)
        {
            var angle = (i + lots.Between(-0.3f, 0.3f)) * MathF.Tau / drops;
            var distance = radius * lots.Between(0.9f, 1.25f) * (0.5f + 0.5f * Blows.Soften(time));
            thrown[i] = (Shapes.Polar(distance, angle), radius * lots.Between(0.06f, 0.15f) * (1 - time * time));
        }
        canvas.Line(blot, Inks.Ink, 6);
        foreach (var (place, drop) in thrown)
            canvas.Disc(place.X, place.Y, drop + 2.4f * (1 - time), Inks.Ink);
        foreach (var (place, drop) in thrown)
            canvas.Disc(place.X, place.Y, drop, ink);
        canvas.Fill(blot, ink.Darker(0.35f));
        canvas.Save();
        // The clip is set before the move, so it stays put while the lighter copy slides up and to
        // the left, and the darker fill keeps showing along the lower right.
        canvas.ClipPath(blot, antialias: true);
        canvas.Translate(-size * 0.12f, -size * 0.14f);
        canvas.Fill(blot, ink);
        canvas.Restore();
    });

    private static SKPath Blot(float size, Lots lots)
    {
        const int lobes = 9;
        Span<Vector> corners = stackalloc Vector[lobes * 2];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = Shapes.Polar(size * (i % 2 == 0 ? lots.Between(1.05f, 1.35f) : 0.72f), i * MathF.PI / lobes);
        using var star = Shapes.Polygon(corners);
        // The caller owns this path and has to dispose it.
        return Shapes.RoundCorners(star, size * 0.45f);
    }

    private static void Tongue(SKCanvas canvas, SKColor ink, Vector place, float angle, float size)
    {
        canvas.Save();
        canvas.Translate(place.X, place.Y);
        canvas.RotateRadians(angle);
        // The tongue is drawn 20 units long to the right of the origin, so size is how far its tip
        // reaches outwards.
        canvas.Scale(size / 20);
        using var tongue = SKPath.ParseSvgPathData("M-12 0C-12 -9 0 -9 6 -4C9 -2 14 -3 20 -6C16 2 8 9 0 9C-7 9 -12 6 -12 0Z");
        canvas.Fill(tongue, ink);
        canvas.Restore();
    }
}
