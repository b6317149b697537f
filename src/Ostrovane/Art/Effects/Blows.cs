/*
 * Builds the parts of effects that fly apart from a middle point. Each factory returns a Moment,
 * made of a reach and a painter that draws the state at a given time, where 0 is the start and 1
 * the end. Painters keep nothing between frames: those with random shapes set up Lots anew from
 * the same string and take from it in the same order, so a ray or splinter keeps its direction
 * while it moves. Soften gives the outward motion its quick start.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>What flies apart: bursts, rays, rings, dots and pieces. All of it is there at once and is eaten away from within.</summary>
internal static class Blows
{
    private const float Outline = 3.5f;

    /// <summary>Quick at first, then slower.</summary>
    public static float Soften(float time) => 1 - (1 - time) * (1 - time);

    /// <summary>A burst of ink with a paper core.</summary>
    public static Moment Star(SKColor ink, float radius, int points = 9, float depth = 0.62f, SKColor? core = null) =>
        new(radius + 8, (canvas, time) =>
        {
            // The star grows for the first 30 percent of the time, from 45 percent of its radius
            // to all of it; the hole starts only then.
            const float grown = 0.3f;
            var size = radius * (0.45f + 0.55f * Soften(Math.Min(1, time / grown)));
            // At time 1 the notches of the hole, at hole * depth, arrive at radius. With a radius
            // of 31 and a depth of 0.62 the hole then measures 50 to its points and 31 to its
            // notches.
            var hole = radius / depth * MathF.Pow(Math.Max(0, (time - grown) / (1 - grown)), 1.3f);
            const float turn = 0.2f;
            canvas.Save();
            if (hole > 4)
            {
                // Turned half a step further, so that the notches of the hole lie over the points
                // of the star, and its points over the notches.
                using var gone = Shapes.Burst(0, 0, hole, hole * depth, points, turn + MathF.PI / points);
                // The clip has to be set before the bursts, and Restore has to undo it, otherwise
                // it would cut into parts that are painted later.
                canvas.ClipPath(gone, SKClipOperation.Difference, antialias: true);
            }
            canvas.Burst(3, 4, size + Outline, (size + Outline) * depth, points, Inks.Ink, turn);
            // The notches get the full outline added, since scaling it by depth would thin the rim
            // there.
            canvas.Burst(0, 0, size + Outline, size * depth + Outline, points, Inks.Ink, turn);
            canvas.Burst(0, 0, size, size * depth, points, ink, turn);
            canvas.Burst(0, 0, size * 0.62f, size * 0.62f * depth, points, core ?? Inks.Bone, turn);
            canvas.Restore();
        });

    /// <summary>Lines of force that leave the middle.</summary>
    public static Moment Rays(SKColor ink, float radius, int count = 10, float width = 7) => new(radius + 6, (canvas, time) =>
    {
        var lots = new Lots($"rays {count}");
        // The inner ends start slowly and the outer ones fast, so a ray first stretches and is
        // then used up from within. With a radius of 50 at time 0.5, near is 20 and far lies
        // between 36 and 45.
        var near = radius * (0.2f + 0.8f * time * time);
        for (var i = 0; i < count; i++)
        {
            var angle = (i + lots.Between(-0.3f, 0.3f)) * MathF.Tau / count;
            var far = radius * (0.6f + 0.4f * Soften(time)) * lots.Between(0.8f, 1);
            // Both lots are taken before this check, so a ray that is gone doesn't shift those of
            // the others.
            if (far > near)
                Spike(canvas, ink, near, far, angle, width * (1 - time));
        }
    });

    /// <summary>A ring that runs outwards and thins out.</summary>
    public static Moment Ring(SKColor ink, float radius, float width = 9) => new(radius + width, (canvas, time) =>
    {
        var (size, line) = (radius * (0.2f + 0.8f * Soften(time)), width * (1 - time));
        canvas.Ring(0, 0, size, Inks.Ink, line + 5 * (1 - time));
        canvas.Ring(0, 0, size, ink, line);
    });

    /// <summary>Printed dots in staggered rings, the outer ones smaller.</summary>
    public static Moment Dots(SKColor ink, float radius, float size = 5) => new(radius + size, (canvas, time) =>
    {
        const int rings = 4;
        using var paint = Draw.Filled(ink);
        for (var ring = 0; ring < rings; ring++)
        {
            var distance = radius * (0.4f + 0.6f * (ring + 1) / rings) * (0.45f + 0.55f * Soften(time));
            var dot = size * (1 - 0.2f * ring) * (1 - time);
            var count = 12 + 4 * ring;
            for (var i = 0; i < count; i++)
            {
                var place = Shapes.Polar(distance, (i + ring % 2 * 0.5f) * MathF.Tau / count);
                canvas.DrawCircle(place.X, place.Y, dot, paint);
            }
        }
    });

    /// <summary>Splinters that fly off, turn and fall.</summary>
    public static Moment Shards(SKColor ink, float radius, int count = 7, float size = 9, float fall = 0) =>
        new(radius + size + fall, (canvas, time) =>
        {
            var lots = new Lots($"shards {count}");
            for (var i = 0; i < count; i++)
            {
                var angle = (i + lots.Between(-0.35f, 0.35f)) * MathF.Tau / count;
                var distance = radius * lots.Between(0.65f, 1) * (0.3f + 0.7f * Soften(time));
                var place = Shapes.Around(0, fall * time * time, distance, angle);
                var turn = angle + lots.Between(-4, 4) * time;
                var piece = size * lots.Between(0.6f, 1) * (1 - time * time);
                Splinter(canvas, Inks.Ink, place, piece + 2.5f, turn);
                Splinter(canvas, ink, place, piece, turn);
            }
        });

    /// <summary>Glowing lines that are thrown out and drop.</summary>
    public static Moment Sparks(SKColor ink, float radius, int count = 12) => new(radius * 1.5f, (canvas, time) =>
    {
        var lots = new Lots($"sparks {count}");
        for (var i = 0; i < count; i++)
        {
            var angle = lots.Between(0, MathF.Tau);
            var reach = radius * lots.Between(0.5f, 1);
            // The tail is where the spark was 0.22 earlier; until that much time has passed it
            // hangs on the origin.
            var (from, to) = (Place(Math.Max(0, time - 0.22f)), Place(time));
            using var line = Shapes.Line(from, to);
            canvas.Line(line, Inks.Ink, 8 * (1 - time) + 2);
            canvas.Line(line, i % 3 == 0 ? Inks.Bone : ink, 4.5f * (1 - time) + 0.8f);

            // The drop is negative at first, which lifts the spark: it is highest near time 0.14,
            // level again near 0.28 and ends 0.65 of the radius below.
            Vector Place(float at) => Shapes.Around(0, radius * 0.9f * at * at - radius * 0.25f * at, reach * Soften(at), angle);
        }
    });

    /// <summary>The ground breaks where something heavy comes down.</summary>
    public static Moment Cracks(SKColor ink, float radius, int count = 8) => new(radius, (canvas, time) =>
    {
        const int joints = 5;
        var lots = new Lots($"cracks {count}");
        // Full length is reached at time 0.14; full width lasts until 0.5 and then narrows to
        // nothing.
        var reach = Math.Min(1, 0.3f + time / 0.2f);
        var width = 15 * Math.Min(1, (1 - time) / 0.5f);
        Span<Vector> edge = stackalloc Vector[joints * 2];
        for (var i = 0; i < count; i++)
        {
            var (angle, length) = ((i + lots.Between(-0.3f, 0.3f)) * MathF.Tau / count, radius * reach * lots.Between(0.7f, 1));
            for (var joint = 0; joint < joints; joint++)
            {
                var swerve = (joint % 2 == 0 ? 1 : -1) * lots.Between(0.04f, 0.14f);
                var place = Shapes.Polar(length * (0.3f + 0.7f * joint / (joints - 1)), angle + swerve);
                // Without the cast this would be a division of integers. At a width of 15 the
                // halves run 7.5, 5.6, 3.75, 1.9 and 0, so the crack ends in a point.
                var half = width / 2 * (1 - (float)joint / (joints - 1));
                edge[joint] = Shapes.Around(place.X, place.Y, half, angle + MathF.PI / 2);
                // One side fills the span from the front and the other from the back, so that the
                // corners run once around the crack.
                edge[^(joint + 1)] = Shapes.Around(place.X, place.Y, -half, angle + MathF.PI / 2);
            }
            // The light falls on its lower edge.
            using var crack = Shapes.Polygon(edge);
            using var light = Shapes.Moved(crack, 2, 2.6f);
            canvas.Fill(light, ink);
            canvas.Fill(crack, Inks.Ink);
        }
    });

    /// <summary>A streak that is pointed at both ends, on a ray from the origin; it is so wide at that distance.</summary>
    public static void Streak(SKCanvas canvas, SKColor ink, float angle, float near, float far, float widestAt, float width)
    {
        Vector middle = Shapes.Polar(widestAt, angle), aside = Shapes.Polar(width / 2, angle + MathF.PI / 2);
        canvas.Polygon(ink, Shapes.Polar(near, angle), middle + aside, Shapes.Polar(far, angle), middle - aside);
    }

    private static void Spike(SKCanvas canvas, SKColor ink, float near, float far, float angle, float width)
    {
        var widestAt = near + (far - near) * 0.35f;
        // The ink shares widestAt with the coloured streak, so the rim is 2.2 on either side there
        // and 4 along the ray at the tips.
        Streak(canvas, Inks.Ink, angle, near - 4, far + 4, widestAt, width + 4.4f);
        Streak(canvas, ink, angle, near, far, widestAt, width);
    }

    /// <summary>
    /// Uneven distances and angles make a crooked triangle, so its turning shows.
    /// </summary>
    private static void Splinter(SKCanvas canvas, SKColor ink, Vector place, float size, float turn) => canvas.Polygon(ink,
        place + Shapes.Polar(size, turn), place + Shapes.Polar(size * 0.7f, turn + 2.2f), place + Shapes.Polar(size * 0.8f, turn + 3.9f));
}
