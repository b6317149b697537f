/*
 * Paints projectiles that point to the right, with the head near the origin and the trail on the
 * negative side of x, so another place or direction is up to the caller's canvas. Nothing is kept
 * between frames: Trail stretches the tail after the start, and Flicker turns time into whole
 * steps that make bolts and flames jump.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>What flies to the right, with its trail behind it. It leaves at time 0; the trail needs a moment to grow.</summary>
internal static class Missiles
{
    /// <summary>
    /// The trail is half grown at time 1/60 and complete from 1/30 on.
    /// </summary>
    private const float TrailGrowth = 30;
    private const float Flickers = 60;

    public static Moment Bullet(SKColor ink, float length, float width) => new(length + 10, (canvas, time) =>
    {
        var tail = -length * Trail(time);
        var edge = width / 2 + 3;
        canvas.Polygon(Inks.Ink, (tail - 8, 0), (-2, -edge), (width + 3, -edge), (width * 1.8f + 4, 0), (width + 3, edge), (-2, edge));
        canvas.Polygon(ink, (tail, 0), (0, -width / 2), (width, -width / 2), (width * 1.8f, 0), (width, width / 2), (0, width / 2));
        canvas.Polygon(Inks.Bone, (tail * 0.35f, 0), (width * 0.3f, -width / 4), (width * 1.3f, 0), (width * 0.3f, width / 4));
    });

    /// <summary>A ball with a star in it, and printed dots that stay behind.</summary>
    public static Moment Orb(SKColor ink, SKColor core, float radius) => new(radius * 6, (canvas, time) =>
    {
        // From far to near, so that larger dots cover smaller ones. The eighth has 0.1 of the
        // radius and ends up 4.9 radii back; the first has 0.555.
        for (var dot = 8; dot > 0; dot--)
        {
            var size = radius * (0.62f - 0.065f * dot);
            var x = -radius * (0.5f + 0.55f * dot) * Trail(time);
            foreach (var y in dot % 2 == 0 ? new[] { 0f } : [-radius * 0.45f, radius * 0.45f])
                canvas.Disc(x, y, size, ink);
        }
        canvas.Disc(0, 0, radius + 3.5f, Inks.Ink);
        canvas.Disc(0, 0, radius, ink);
        canvas.Burst(0, 0, radius * 0.85f, radius * 0.4f, 6, core, time * 20);
    });

    /// <summary>A bolt that is drawn anew all the time.</summary>
    public static Moment Bolt(SKColor ink) => new(96, (canvas, time) =>
    {
        // The step number is part of the string, so the bolt keeps its zigzag within a step and
        // gets a new one at the next.
        var lots = new Lots($"missile {Flicker(time)}");
        Span<Vector> points = stackalloc Vector[7];
        // The two strands start together at the origin and then swing to opposite sides at each
        // point, so they cross on the way.
        for (var strand = 0; strand < 2; strand++)
        {
            for (var i = 0; i < points.Length; i++)
                points[i] = (-i * 13 * Trail(time), i == 0 ? 0 : (i % 2 == strand ? 1 : -1) * lots.Between(3, 11));
            using var line = Shapes.Line(points);
            canvas.Line(line, Inks.Ink, 9);
            canvas.Line(line, ink, 4.5f);
            canvas.Line(line, Inks.Bone, 1.8f);
        }
        canvas.Burst(0, 0, 19, 10, 7, Inks.Ink, Flicker(time));
        canvas.Burst(0, 0, 15, 7.5f, 7, ink, Flicker(time));
        canvas.Disc(0, 0, 5, Inks.Bone);
    });

    public static Moment Rocket(SKColor flame, float size) => new(size * 6, (canvas, time) =>
    {
        canvas.Save();
        canvas.Scale(size / 10);
        // Puffs further back are smaller, from 7.5 down to 3.5, and lie alternately below and
        // above the axis.
        for (var puff = 5; puff > 0; puff--)
        {
            var radius = 8.5f - puff;
            canvas.Disc((-16 - 7 * puff) * Trail(time), puff % 2 * 4 - 2, radius + 1.6f, Inks.Ink);
            canvas.Disc((-16 - 7 * puff) * Trail(time), puff % 2 * 4 - 2, radius, Inks.Ash);
        }
        // Even steps give a flame to -26, odd ones to -33.
        var tongue = -26 - 7 * (Flicker(time) % 2);
        canvas.Polygon(Inks.Ink, (-10, -7), (tongue - 5, 0), (-10, 7));
        canvas.Polygon(flame, (-10, -5), (tongue, 0), (-10, 5));
        canvas.Polygon(Inks.Gold, (-10, -2.6f), (tongue * 0.7f, 0), (-10, 2.6f));

        using var body = SKPath.ParseSvgPathData("M-12 -5H6Q15 -4 19 0Q15 4 6 5H-12Z");
        using var fins = SKPath.ParseSvgPathData("M-13 -10L-4 -4V4L-13 10Z");
        using var nose = SKPath.ParseSvgPathData("M7 -5Q15 -4 19 0Q15 4 7 5Z");
        // Both outlines come before the fills, so no ink line is left where the body covers the
        // fins. The nose lies at the front of the body and shares its outline.
        foreach (var part in new[] { fins, body })
            canvas.Line(part, Inks.Ink, 4);
        canvas.Fill(fins, Inks.Danger);
        canvas.Fill(body, Inks.Bone);
        canvas.Fill(nose, Inks.Danger);
        canvas.Box(new(-12, 1.5f, 7, 5), Inks.Ash);
        canvas.Restore();
    });

    private static float Trail(float time) => Math.Min(1, time * TrailGrowth);

    /// <summary>
    /// The cast drops the fraction, so time 0.06 gives step 3.
    /// </summary>
    private static int Flicker(float time) => (int)(time * Flickers);
}
