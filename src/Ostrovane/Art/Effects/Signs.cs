/*
 * Builds Moments whose painters work out the whole picture from the time between 0 and 1, so no
 * state is carried from one frame to the next. The cuts are strokes between a leading tip and a
 * trailing end; the other signs are icons or simple shapes whose place and scale follow curves of
 * the time. Sizes that have shrunk to almost nothing are skipped rather than drawn. Slash and
 * Portal share Arc, which makes the tapering stroke.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Effects that say something: cuts, and icons that rise, fly or circle.</summary>
internal static class Signs
{
    /// <summary>
    /// Slash adds it to the whole width, so half of it, 2.5, shows on either side. The icons
    /// multiply it by their scale, or a shrinking sign would end as a blot of ink.
    /// </summary>
    private const float Outline = 5;

    /// <summary>The trace of a blade, curved around the middle; its end follows its tip.</summary>
    public static Moment Slash(SKColor ink, float radius, float from, float sweep, float width = 15) =>
        new(radius + width, (canvas, time) =>
        {
            // The tip has run the full sweep at time 0.45, while the end only sets off at 0.3 and
            // arrives at 1. At 0.45 the end is 0.15 / 0.7, about a fifth, of the way along.
            var tip = from + sweep * Math.Min(1, time / 0.45f);
            var end = from + sweep * Math.Clamp((time - 0.3f) / 0.7f, 0, 1);
            Arc(canvas, Inks.Ink, radius, end, tip, width + Outline);
            Arc(canvas, ink, radius, end, tip, width);
            Arc(canvas, Inks.Bone, radius + width * 0.12f, end, tip, width * 0.45f);
        });

    /// <summary>A straight cut through the middle.</summary>
    public static Moment Cut(SKColor ink, float radius, float angle, float width = 13) => new(radius + 4, (canvas, time) =>
    {
        // Both run from -radius to radius. The tip is across at time 0.3 and the end leaves at
        // 0.35, so the cut lies there in full for a moment. At time 0 and 1 they meet, and nothing
        // is drawn.
        var tip = radius * (2 * Math.Min(1, time / 0.3f) - 1);
        var end = radius * (2 * Math.Clamp((time - 0.35f) / 0.65f, 0, 1) - 1);
        if (tip - end < 2)
            return;
        Blows.Streak(canvas, Inks.Ink, angle, end - 5, tip + 5, (tip + end) / 2, width + 6);
        Blows.Streak(canvas, ink, angle, end, tip, (tip + end) / 2, width);
        Blows.Streak(canvas, Inks.Bone, angle, end + 6, tip - 6, (tip + end) / 2, width / 2.5f);
    });

    /// <summary>One large sign that jumps up, stands and shrinks away.</summary>
    public static Moment Pop(string icon, SKColor ink, float size, float rise = 0) => new(size * 0.75f + rise, (canvas, time) =>
    {
        // Overshoots and settles: the second arm falls from 1.25 at time 0.2 to 1 at 0.3, where
        // the last arm takes over at 1 and drops to 0, slowly at first because of the fourth
        // power.
        var scale = time switch
        {
            < 0.2f => 1.25f * Blows.Soften(time / 0.2f),
            < 0.3f => 1.25f - 2.5f * (time - 0.2f),
            _ => 1 - MathF.Pow((time - 0.3f) / 0.7f, 4),
        };
        if (scale > 0.05f)
            canvas.Icon(icon, 0, -rise * Blows.Soften(time), size * scale, ink, Outline * 1.4f * scale);
    });

    /// <summary>Small signs that rise one after the other.</summary>
    public static Moment Rise(string icon, SKColor ink, float radius, int count = 5, float size = 27) =>
        new(radius * 1.5f + size, (canvas, time) =>
        {
            // Made anew at each call from a text without the time, so that a sign keeps its size
            // from frame to frame.
            var lots = new Lots($"rise {count}");
            for (var i = 0; i < count; i++)
            {
                // With five signs the starts are 0, 0.09, 0.18, 0.27 and 0.36. Each rises for 0.55
                // of the time, so the last is done at 0.91.
                var start = 0.45f * i / count;
                var way = Math.Clamp((time - start) / (1 - 0.45f), 0, 1);
                // Steps over every second place, so that neighbours do not rise in turn: five
                // signs take the places 0, 2, 4, 1, 3, which is x at -0.8, 0, 0.8, -0.4 and 0.4 of
                // the radius. An odd count gives each sign its own place.
                var x = radius * (2 * (i * 2 % count + 0.5f) / count - 1);
                var scale = lots.Between(0.75f, 1) * MathF.Sqrt(4 * way * (1 - way));
                if (scale > 0.05f)
                    canvas.Icon(icon, x, radius * (0.6f - 1.8f * way), size * scale, ink, Outline * scale);
            }
        });

    /// <summary>Signs that are thrown up and come down turning.</summary>
    public static Moment Throw(string icon, SKColor ink, float radius, int count = 7, float size = 22) =>
        new(radius * 1.6f + size, (canvas, time) =>
        {
            // Every sign draws its start, height and turn in this order, even while it is too
            // small to paint. Skipping a draw would change the lots of all signs after it.
            var lots = new Lots($"throw {icon}");
            for (var i = 0; i < count; i++)
            {
                // Each has its own way up and down, and its own start.
                var way = Math.Clamp((time - lots.Between(0, 0.2f)) / 0.8f, 0, 1);
                // Seven signs take the places 0, 3, 6, 2, 5, 1, 4. Multiplied by the way, they all
                // leave from the middle and spread as they fly.
                var x = radius * 1.3f * (2 * (i * 3 % count + 0.5f) / count - 1) * way;
                // Up is negative. The first term is the throw, highest halfway and 0 at both ends;
                // the second pulls the sign down to 0.7 of the radius below the middle.
                var y = -4 * radius * lots.Between(0.5f, 1.4f) * way * (1 - way) + radius * 0.7f * way * way;
                var scale = Math.Min(1, way / 0.1f) * (1 - MathF.Pow(way, 5));
                var turn = lots.Between(-260, 260) * way;
                if (scale > 0.05f)
                    canvas.Icon(icon, x, y, size * scale, i % 3 == 1 ? Inks.Bone : ink, Outline * scale, turn);
            }
        });

    /// <summary>Signs that circle above a head.</summary>
    public static Moment Circle(string icon, SKColor ink, float radius, int count = 4, float size = 24) =>
        new(radius + size, (canvas, time) =>
        {
            var scale = Math.Min(1, time / 0.15f) * (1 - MathF.Pow(time, 6));
            // Those behind the head are drawn first.
            foreach (var angle in Enumerable.Range(0, count).Select(i => (float)(i * MathF.Tau / count + 5 * time)).OrderBy(MathF.Sin))
            {
                // A sine of 1 is the front of the circle: there a sign has full size and stands
                // lower, at -0.45 of the radius. At the back it has 0.6 of the size, at -1.05.
                var depth = 0.8f + 0.2f * MathF.Sin(angle);
                var y = -radius * 0.75f + radius * 0.3f * MathF.Sin(angle);
                canvas.Icon(icon, radius * MathF.Cos(angle), y, size * scale * depth, ink, Outline * scale * depth);
            }
        });

    /// <summary>A speech bubble in which three dots appear.</summary>
    public static readonly Moment Bubble = new(80, (canvas, time) =>
    {
        var scale = Math.Min(1, time / 0.1f) * (1 - MathF.Pow(time, 12));
        // Has to leave before Save, or the canvas would keep a state that nobody restores.
        if (scale < 0.05f)
            return;
        canvas.Save();
        canvas.Translate(22, -30);
        canvas.Scale(scale);
        using var bubble = SKPath.ParseSvgPathData(
            "M-18 -40H34Q44 -40 44 -30V-12Q44 -2 34 -2H2L-12 12L-10 -2H-18Q-28 -2 -28 -12V-30Q-28 -40 -18 -40Z");
        canvas.Line(bubble, Inks.Ink, 7);
        canvas.Fill(bubble, Inks.Bone);
        // The dots appear at about 0.12, 0.41 and 0.71 of the time.
        for (var i = 0; i < 3; i++)
            if (time * 3.4f > i + 0.4f)
                canvas.Disc(-8 + 16 * i, -21, 5, Inks.Ink);
        canvas.Restore();
    });

    /// <summary>A hole in the air: it opens, turns and closes.</summary>
    public static Moment Portal(SKColor ink, float radius) => new(radius * 1.2f, (canvas, time) =>
    {
        // The sine is cut off at 1, so the hole is fully open from about 0.21 to 0.79 of the time.
        var size = radius * MathF.Min(1, 1.6f * MathF.Sin(MathF.PI * time));
        if (size < 2)
            return;
        canvas.Save();
        canvas.Scale(0.8f, 1);
        canvas.Disc(0, 0, size + 4, Inks.Ink);
        canvas.Disc(0, 0, size, ink);
        canvas.Disc(0, 0, size * 0.86f, Inks.Ink);
        for (var ring = 0; ring < 3; ring++)
            for (var arm = 0; arm < 2; arm++)
            {
                // The two arms of a ring stand opposite each other. The inner ring turns by 9
                // radians in the whole time, the next by 7 and the outer by 5, which looks like a
                // whirl.
                var start = arm * MathF.PI + ring * 1.1f - (9 - 2 * ring) * time;
                Arc(canvas, ink, size * (0.22f + 0.23f * ring), start, start + 2.3f, size * 0.17f);
            }
        canvas.Restore();
    });

    private static void Arc(SKCanvas canvas, SKColor ink, float radius, float from, float to, float width)
    {
        const int parts = 14;
        if (MathF.Abs(to - from) < 0.05f)
            return;
        // Outer points fill the span from the front and inner ones from the back, so that together
        // they run once around the stroke.
        Span<Vector> edge = stackalloc Vector[parts * 2];
        for (var i = 0; i <= parts; i++)
        {
            var part = (float)i / parts;
            var angle = from + (to - from) * part;
            // Thickest near the tip, like a brush stroke.
            var half = width / 2 * MathF.Sin(MathF.PI * MathF.Pow(part, 1.6f));
            // The stroke has no width at either end, so one point is enough there: the first step
            // gives only an outer point, the last only an inner one. That makes 14 + 14 and fills
            // the span exactly.
            if (i < parts)
                edge[i] = Shapes.Polar(radius + half, angle);
            if (i > 0)
                edge[^i] = Shapes.Polar(radius - half, angle);
        }
        canvas.Polygon(ink, edge);
    }
}
