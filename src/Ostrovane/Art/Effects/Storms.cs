/*
 * Draws jagged bolts whose random choices come from a seed that changes with the time in steps, so
 * the lightning jumps instead of gliding. Each public method makes its Lots for the current step,
 * picks end points and hands both to Bolt, which draws further lots for the joints. The order of
 * the draws therefore decides the shape of every later bolt.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Lightning: a new line several times in its short life.</summary>
internal static class Storms
{
    /// <summary>
    /// The time is cut into whole steps of a sixth: 0.16 still has step 0, 0.17 has step 1.
    /// </summary>
    private const int Flashes = 6;

    /// <summary>Bolts from the middle to all sides.</summary>
    public static Moment Bolts(SKColor ink, float radius, int count = 6, float near = 0.15f) => new(radius + 6, (canvas, time) =>
    {
        var lots = LotsAt(time, "bolts");
        for (var i = 0; i < count; i++)
        {
            // Shifts a bolt by at most 0.4 of its sector, so neighbours stay at least 0.2 of a
            // sector apart.
            var angle = (i + lots.Between(-0.4f, 0.4f)) * MathF.Tau / count;
            var reach = radius * (0.5f + 0.5f * Blows.Soften(time)) * lots.Between(0.75f, 1);
            // The near end stays put until 1.4 * time - 0.6 overtakes it, at about 0.54 for a near
            // of 0.15. Then it runs outwards, up to 0.8 of the reach.
            var start = reach * Math.Max(near, 1.4f * time - 0.6f);
            Bolt(canvas, ink, Shapes.Polar(start, angle), Shapes.Polar(reach, angle), lots, Thickness(time));
        }
    });

    /// <summary>A current that creeps around somebody.</summary>
    public static Moment Crackle(SKColor ink, float radius, int count = 4) => new(radius * 1.3f, (canvas, time) =>
    {
        var lots = LotsAt(time, "crackle");
        for (var i = 0; i < count; i++)
        {
            var angle = (i + lots.Next()) * MathF.Tau / count;
            var from = Shapes.Polar(radius * lots.Between(0.6f, 1.15f), angle);
            var to = Shapes.Polar(radius * lots.Between(0.8f, 1.15f), angle + lots.Between(0.9f, 1.6f));
            Bolt(canvas, ink, from, to, lots, Thickness(time));
        }
    });

    /// <summary>One bolt out of the sky.</summary>
    public static Moment Strike(SKColor ink, float height, float width = 8) => new(height + width, (canvas, time) =>
    {
        var lots = LotsAt(time, "strike");
        var from = new Vector(lots.Between(-0.25f, 0.25f) * height, -height);
        // In the second half the upper end comes down towards the ground, so the bolt drains away.
        Bolt(canvas, ink, Vector.Lerp(from, (0, 0), Math.Max(0, 2 * time - 1)), (0, 0), lots, width * (1 - 0.7f * time));
        if (time < 0.5f)
            Bolt(canvas, ink, Vector.Lerp(from, (0, 0), 0.45f), (lots.Between(0.2f, 0.4f) * height, -0.2f * height), lots, width * 0.5f);
    });

    private static float Thickness(float time) => 5.5f * (1 - 0.75f * time);

    private static Lots LotsAt(float time, string seed) => new($"{seed} {(int)(time * Flashes)}");

    private static void Bolt(SKCanvas canvas, SKColor ink, Vector from, Vector to, Lots lots, float width)
    {
        var way = to - from;
        var side = new Vector(-way.Y, way.X);
        // A length of 100 gives 7 parts and 8 points; short bolts still get 3 parts.
        var joints = Math.Max(3, (int)(way.Length / 14));
        Span<Vector> points = stackalloc Vector[joints + 1];
        for (var i = 0; i <= joints; i++)
        {
            // The side vector is as long as the way, so dividing by that length leaves a swing of
            // 3.6 to 9 units, to alternating sides. The ends do not swing and stay where the
            // caller put them.
            var swing = i == 0 || i == joints ? 0 : (i % 2 == 0 ? 1 : -1) * lots.Between(0.4f, 1) * 9 / way.Length;
            points[i] = from + way * ((float)i / joints) + side * swing;
        }
        using var bolt = Shapes.Line(points);
        canvas.Line(bolt, Inks.Ink, width + 5);
        canvas.Line(bolt, ink, width);
        canvas.Line(bolt, Inks.Bone, width * 0.4f);
    }
}
