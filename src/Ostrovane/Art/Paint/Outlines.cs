using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Joins, bends and places outlines.</summary>
internal static class Outlines
{
    /// <summary>One outline of several. Where they overlap, they must run the same way round.</summary>
    public static SKPath Joined(IEnumerable<SKPath> paths)
    {
        using var builder = new SKPathBuilder();
        foreach (var path in paths)
        {
            builder.FillType = path.FillType;
            builder.AddPath(path);
        }
        return builder.Detach();
    }

    /// <summary>The outline with every point moved; straight lines bend along.</summary>
    public static SKPath Warped(SKPath path, Func<Vector, Vector> move)
    {
        using var builder = new SKPathBuilder { FillType = path.FillType };
        using var steps = path.CreateIterator(forceClose: false);
        var points = new SKPoint[4];
        for (var verb = steps.Next(points); verb != SKPathVerb.Done; verb = steps.Next(points))
        {
            switch (verb)
            {
                case SKPathVerb.Move: builder.MoveTo(Moved(0)); break;
                case SKPathVerb.Line: builder.CubicTo(Between(1 / 3f), Between(2 / 3f), Moved(1)); break;
                case SKPathVerb.Quad: builder.QuadTo(Moved(1), Moved(2)); break;
                case SKPathVerb.Conic: builder.ConicTo(Moved(1), Moved(2), steps.ConicWeight()); break;
                case SKPathVerb.Cubic: builder.CubicTo(Moved(1), Moved(2), Moved(3)); break;
                case SKPathVerb.Close: builder.Close(); break;
            }
        }
        return builder.Detach();

        Vector At(int index) => (points[index].X, points[index].Y);
        SKPoint Moved(int index) => Point(move(At(index)));
        SKPoint Between(float part) => Point(move(Vector.Lerp(At(0), At(1), part)));
        static SKPoint Point(Vector at) => new(at.X, at.Y);
    }

    /// <summary>Scales, turns by degrees and moves the origin to a point.</summary>
    public static SKMatrix Place(Vector at, float turn, Vector scale) => SKMatrix.CreateScale(scale.X, scale.Y)
        .PostConcat(SKMatrix.CreateRotationDegrees(turn))
        .PostConcat(SKMatrix.CreateTranslation(at.X, at.Y));

    public static SKMatrix Shift(Vector by) => SKMatrix.CreateTranslation(by.X, by.Y);

    /// <summary>In degrees: 0 is right, 90 down.</summary>
    public static float Angle(this Vector direction) => float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));

    public static Vector Unit(this Vector direction) => direction / MathF.Max(0.01f, direction.Length);

    /// <summary>A step to the right of what hangs down in that direction.</summary>
    public static Vector Across(this Vector direction) => new Vector(direction.Y, -direction.X).Unit();
}
