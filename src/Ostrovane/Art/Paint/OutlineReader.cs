using SkiaSharp;
using static Ostrovane.Art.ArtFiles;

namespace Ostrovane.Art;

/// <summary>
/// Reads an outline as the files of people, things and floors write it: shapes joined by commas, then changes, each after a slash.
/// <code>
/// M0 0L10 5Z                        an SVG path
/// disc x y radius [height]          dots radius x y x y …
/// box x y width height [corner]     star x y outer inner points
/// poly, soft, blob x y x y …        closed: with corners, with round corners, as a curve through the points
/// line, curve x y x y …             open
/// taper, leaf width x y x y …       the stroke of a brush that ends in a point, or in two
/// text x y size WORDS               icon Name x y size
///
/// / mirror                          / turn degrees x y       / round radius        / less SHAPE
/// / row count right down            / wheel count x y        / fan count x y degrees
/// </code>
/// </summary>
/// <param name="Axis">The x at which the mirror stands.</param>
/// <param name="Unites">Shapes that overlap melt into one. That takes time, and would close the lines that are to be traced.</param>
internal readonly record struct OutlineReader(float Axis, bool Unites = true)
{
    private const float SoftCorner = 5;

    /// <param name="pen">With a width, the shapes are the strokes of a pen that wide.</param>
    public SKPath Read(string text, float pen = 0)
    {
        var steps = text.Split(" / ");
        var outline = Join(steps[0].Split(", ").Select(shape => pen > 0 ? Stroke(Shape(shape), pen) : Shape(shape)));
        return steps.Skip(1).Aggregate(outline, Change);
    }

    private static SKPath Shape(string text)
    {
        if (text[0] == 'M')
            return SKPath.ParseSvgPathData(text) ?? throw new FormatException($"No path: {text}");
        var words = text.Split(' ');
        if (words[0] == "text")
            return Letters(string.Join(' ', words[4..]), Number(words[1]), Number(words[2]), Number(words[3]));
        if (words is ["icon", var name, var left, var top, var size])
            return Icons.Path(name, Number(left), Number(top), Number(size));
        return (words[0], Numbers(words)) switch
        {
            ("disc", [var x, var y, var radius]) => Shapes.Disc(x, y, radius),
            ("disc", [var x, var y, var wide, var high]) =>
                Shapes.Placed(Shapes.Disc(0, 0, 1), SKMatrix.CreateScaleTranslation(wide, high, x, y)),
            ("dots", [var radius, .. var numbers]) => Outlines.Joined(Points(numbers).Select(at => Shapes.Disc(at.X, at.Y, radius))),
            ("box", [var x, var y, var wide, var high, .. var round]) =>
                Shapes.Rounded(SKRect.Create(x, y, wide, high), round.FirstOrDefault()),
            ("star", [var x, var y, var outer, var inner, var points]) => Shapes.Star(x, y, outer, inner, (int)points),
            ("poly", var numbers) => Shapes.Polygon(Points(numbers)),
            ("soft", var numbers) => Shapes.RoundCorners(Shapes.Polygon(Points(numbers)), SoftCorner),
            ("line", var numbers) => Shapes.Line(Points(numbers)),
            ("blob", var numbers) => Smooth(Points(numbers), isClosed: true),
            ("curve", var numbers) => Smooth(Points(numbers), isClosed: false),
            ("taper", [var wide, .. var numbers]) => Swelling(Points(numbers), way => wide * (1 - way * way)),
            ("leaf", [var wide, .. var numbers]) => Swelling(Points(numbers), way => wide * MathF.Sin(way * MathF.PI)),
            _ => throw new FormatException($"No shape: {text}"),
        };
    }

    private SKPath Change(SKPath outline, string text)
    {
        var words = text.Split(' ');
        if (words[0] == "less")
            return outline.Op(Shape(text["less ".Length..]), SKPathOp.Difference) ?? outline;
        return (words[0], Numbers(words)) switch
        {
            ("mirror", []) => Join([outline, Shapes.Mirrored(outline, Axis)]),
            ("turn", [var degrees, var x, var y]) => Shapes.Placed(outline, SKMatrix.CreateRotationDegrees(degrees, x, y)),
            ("round", [var radius]) => Shapes.RoundCorners(outline, radius),
            ("row", [var count, var right, var down]) => Join(Copies(count, i => SKMatrix.CreateTranslation(i * right, i * down))),
            ("wheel", [var count, var x, var y]) => Join(Copies(count, i => SKMatrix.CreateRotationDegrees(i * 360 / count, x, y))),
            ("fan", [var count, var x, var y, var step]) => Join(Copies(count, i => SKMatrix.CreateRotationDegrees(i * step, x, y))),
            _ => throw new FormatException($"No change: {text}"),
        };

        IEnumerable<SKPath> Copies(float count, Func<int, SKMatrix> place) =>
            Enumerable.Range(0, (int)count).Select(i => Shapes.Placed(outline, place(i)));
    }

    /// <summary>Where Skia cannot unite two shapes, they are at least both printed.</summary>
    private SKPath Join(IEnumerable<SKPath> shapes) =>
        Unites ? shapes.Aggregate((all, shape) => all.Op(shape, SKPathOp.Union) ?? Outlines.Joined([all, shape])) : Outlines.Joined(shapes);

    private static SKPath Stroke(SKPath line, float width)
    {
        // Curves are widened as finely as a zoomed card needs them.
        const float detail = 4;
        using var pen = Draw.Lined(Inks.Ink, width);
        return pen.GetFillPath(line, detail)!;
    }

    private static SKPath Letters(string text, float x, float y, float size)
    {
        var lettering = Lettering.Number(size);
        using var font = lettering.CreateFont();
        return font.GetTextPath(text, new SKPoint(x - lettering.Measure(text) / 2, y + Lettering.HalfCapital * size));
    }

    /// <summary>A curve through all the points. A point that is named twice makes a corner.</summary>
    private static SKPath Smooth(Vector[] points, bool isClosed)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(points[0].X, points[0].Y);
        for (var i = 0; i < points.Length - (isClosed ? 0 : 1); i++)
        {
            Vector from = At(i), to = At(i + 1);
            Vector leaving = from + (to - At(i - 1)) * (1f / 6), arriving = to - (At(i + 2) - from) * (1f / 6);
            if (from != to)
                builder.CubicTo(leaving.X, leaving.Y, arriving.X, arriving.Y, to.X, to.Y);
        }
        if (isClosed)
            builder.Close();
        return builder.Detach();

        Vector At(int i) => points[isClosed ? (i + points.Length) % points.Length : Math.Clamp(i, 0, points.Length - 1)];
    }

    /// <summary>The stroke of a brush along a curve, as wide as the function says for each part (0 to 1) of the way.</summary>
    private static SKPath Swelling(Vector[] points, Func<float, float> width)
    {
        using var spine = Smooth(points, isClosed: false);
        using var measure = new SKPathMeasure(spine, resScale: 4);
        var steps = 8 * points.Length;
        var edge = new Vector[2 * steps + 2];
        for (var i = 0; i <= steps; i++)
        {
            measure.GetPositionAndTangent(measure.Length * i / steps, out var point, out var heading);
            var half = width((float)i / steps) / 2;
            edge[i] = (point.X - heading.Y * half, point.Y + heading.X * half);
            edge[^(i + 1)] = (point.X + heading.Y * half, point.Y - heading.X * half);
        }
        return Shapes.Polygon(edge);
    }

    private static float[] Numbers(string[] words) => [.. words.Skip(1).Select(Number)];

    private static Vector[] Points(float[] numbers) => numbers.Length % 2 == 0
        ? [.. numbers.Chunk(2).Select(pair => new Vector(pair[0], pair[1]))]
        : throw new FormatException($"Half a point: {string.Join(' ', numbers)}");
}
