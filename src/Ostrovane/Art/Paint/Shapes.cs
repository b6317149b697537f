using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Outlines that the pictures are built from.</summary>
internal static class Shapes
{
    public static SKPath Polygon(params ReadOnlySpan<Vector> corners) => Join(corners, isClosed: true);

    public static SKPath Line(params ReadOnlySpan<Vector> points) => Join(points, isClosed: false);

    /// <summary>A strip of tape; the ends lean fully (1), partly, or stand upright (0).</summary>
    public static SKPath Tape(SKRect box, float left = 1, float right = 1)
    {
        var lean = Fonts.Lean * box.Height / 2;
        return Polygon((box.Left + left * lean, box.Top), (box.Right + right * lean, box.Top),
            (box.Right - right * lean, box.Bottom), (box.Left - left * lean, box.Bottom));
    }

    public static SKPath Rounded(SKRect box, float radius)
    {
        using var builder = new SKPathBuilder();
        builder.AddRoundRect(new SKRoundRect(box, radius));
        return builder.Detach();
    }

    public static SKPath Disc(float x, float y, float radius)
    {
        using var builder = new SKPathBuilder();
        builder.AddCircle(x, y, radius);
        return builder.Detach();
    }

    /// <summary>A hexagon as it lies on the board: corners left and right.</summary>
    public static SKPath Hexagon(float x, float y, float radius, float turn = 0) => Regular(x, y, radius, 6, turn);

    /// <summary>An octagon that stands on a side.</summary>
    public static SKPath Octagon(float x, float y, float radius) => Regular(x, y, radius, 8, MathF.PI / 8);

    /// <summary>A star of so many points, as blows and saw edges have it.</summary>
    public static SKPath Burst(float x, float y, float outer, float inner, int points, float turn = 0)
    {
        Span<Vector> corners = stackalloc Vector[points * 2];
        for (var i = 0; i < corners.Length; i++)
            corners[i] = Around(x, y, i % 2 == 0 ? outer : inner, turn + i * MathF.PI / points);
        return Polygon(corners);
    }

    /// <summary>A star with a point at the top.</summary>
    public static SKPath Star(float x, float y, float outer, float inner, int points) => Burst(x, y, outer, inner, points, -MathF.PI / 2);

    /// <summary>The same shape with its corners rounded off.</summary>
    public static SKPath RoundCorners(SKPath path, float radius)
    {
        using var rounding = SKPathEffect.CreateCorner(radius);
        using var paint = new SKPaint { PathEffect = rounding };
        return paint.GetFillPath(path) ?? path;
    }

    public static SKPath Moved(SKPath path, float right, float down) => Placed(path, SKMatrix.CreateTranslation(right, down));

    /// <summary>The mirror image about the upright line at that x.</summary>
    public static SKPath Mirrored(SKPath path, float axis) => Placed(path, SKMatrix.CreateScale(-1, 1, axis, 0));

    public static SKPath Placed(SKPath path, SKMatrix place)
    {
        var placed = new SKPath();
        path.Transform(place, placed);
        return placed;
    }

    /// <summary>The point at that distance and angle (radians) from the origin.</summary>
    public static Vector Polar(float distance, float angle) => (distance * MathF.Cos(angle), distance * MathF.Sin(angle));

    /// <summary>The same from x, y.</summary>
    public static Vector Around(float x, float y, float distance, float angle) => new Vector(x, y) + Polar(distance, angle);

    private static SKPath Join(ReadOnlySpan<Vector> points, bool isClosed)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0].X, points[0].Y);
        foreach (var point in points[1..])
            builder.LineTo(point.X, point.Y);
        if (isClosed)
            builder.Close();
        return builder.Detach();
    }

    private static SKPath Regular(float x, float y, float radius, int sides, float turn)
    {
        Span<Vector> corners = stackalloc Vector[sides];
        for (var i = 0; i < sides; i++)
            corners[i] = Around(x, y, radius, turn + i * MathF.Tau / sides);
        return Polygon(corners);
    }
}
