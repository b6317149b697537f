/*
 * Wraps the drawing calls of Skia so that callers pass only shapes and inks. Each call makes its
 * own paint with Filled or Lined and disposes it; the shape helpers first build a path, then go
 * through Fill or Line. Icon and Text put the outline down before the filling, because the filling
 * has to cover its inner half.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Flat printing on a canvas: filled shapes, lines, icons and text.</summary>
internal static class Draw
{
    /// <summary>
    /// The path still belongs to the caller and is not disposed here.
    /// </summary>
    public static void Fill(this SKCanvas canvas, SKPath path, SKColor ink)
    {
        using var paint = Filled(ink);
        canvas.DrawPath(path, paint);
    }

    /// <summary>
    /// The stroke lies centred on the path, half of the width to either side.
    /// </summary>
    public static void Line(this SKCanvas canvas, SKPath path, SKColor ink, float width)
    {
        using var paint = Lined(ink, width);
        canvas.DrawPath(path, paint);
    }

    public static void Dashes(this SKCanvas canvas, SKPath path, SKColor ink, float width, float dash, float gap)
    {
        // The round caps of Lined lengthen each dash by the line's width and shorten the gap as
        // much: dash 10 and gap 10 at width 4 look like 14 and 6.
        using var dashes = SKPathEffect.CreateDash([dash, gap], 0);
        using var paint = Lined(ink, width);
        paint.PathEffect = dashes;
        canvas.DrawPath(path, paint);
    }

    public static void Box(this SKCanvas canvas, SKRect box, SKColor ink, float radius = 0)
    {
        using var paint = Filled(ink);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    /// <summary>
    /// Half of the line's width falls outside the box, so a frame that must stay inside needs a
    /// smaller box.
    /// </summary>
    public static void Frame(this SKCanvas canvas, SKRect box, SKColor ink, float width, float radius = 0)
    {
        using var paint = Lined(ink, width);
        canvas.DrawRoundRect(box, radius, radius, paint);
    }

    public static void Disc(this SKCanvas canvas, float x, float y, float radius, SKColor ink)
    {
        using var paint = Filled(ink);
        canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>
    /// The radius runs to the middle of the line: radius 20 at width 4 covers 18 to 22.
    /// </summary>
    public static void Ring(this SKCanvas canvas, float x, float y, float radius, SKColor ink, float width)
    {
        using var paint = Lined(ink, width);
        canvas.DrawCircle(x, y, radius, paint);
    }

    public static void Tape(this SKCanvas canvas, SKRect box, SKColor ink, float left = 1, float right = 1)
    {
        using var path = Shapes.Tape(box, left, right);
        canvas.Fill(path, ink);
    }

    public static void Polygon(this SKCanvas canvas, SKColor ink, params ReadOnlySpan<Vector> corners)
    {
        using var path = Shapes.Polygon(corners);
        canvas.Fill(path, ink);
    }

    public static void Hexagon(this SKCanvas canvas, float x, float y, float radius, SKColor ink, float turn = 0)
    {
        using var path = Shapes.Hexagon(x, y, radius, turn);
        canvas.Fill(path, ink);
    }

    public static void Burst(this SKCanvas canvas, float x, float y, float outer, float inner, int points, SKColor ink, float turn = 0)
    {
        using var path = Shapes.Burst(x, y, outer, inner, points, turn);
        canvas.Fill(path, ink);
    }

    /// <summary>An icon of the icon font around x, y, with an ink outline of that width if wanted.</summary>
    public static void Icon(this SKCanvas canvas, string name, float x, float y, float size, SKColor ink,
        float outline = 0, float turn = 0, bool mirrored = false, SKColor? outlineInk = null)
    {
        using var path = Icons.Path(name, x, y, size, turn, mirrored);
        // Only the outer half stays visible under the filling: an outline of 5 shows as 2.5.
        if (outline > 0)
            canvas.Line(path, outlineInk ?? Inks.Ink, outline);
        canvas.Fill(path, ink);
    }

    /// <summary>One line of text; y is the middle of its capitals.</summary>
    public static void Text(this SKCanvas canvas, string text, float x, float y, Lettering lettering, SKColor ink,
        SKTextAlign align = SKTextAlign.Left, float outline = 0)
    {
        // Letters always starts at the left, so centred and right-aligned texts are shifted here
        // by their measured width. That measure has to count the spacing as Letters does, or
        // spaced texts sit off their place.
        var left = align switch
        {
            SKTextAlign.Center => x - lettering.Measure(text) / 2,
            SKTextAlign.Right => x - lettering.Measure(text),
            _ => x,
        };
        canvas.Save();
        // Skia puts text on its baseline, so the origin moves down from the middle of the capitals
        // by half their height.
        canvas.Translate(left, y + Lettering.HalfCapital * lettering.Size);
        if (outline > 0)
        {
            using var line = Lined(Inks.Ink, outline);
            canvas.Letters(text, lettering, line);
        }
        using var paint = Filled(ink);
        canvas.Letters(text, lettering, paint);
        canvas.Restore();
    }

    /// <summary>
    /// The caller owns the paint and has to dispose it; the same goes for Lined.
    /// </summary>
    public static SKPaint Filled(SKColor ink) => new() { IsAntialias = true, Color = ink };

    /// <summary>
    /// Round joins keep the sharp corners of icons and bolts from growing long spikes when they are
    /// outlined.
    /// </summary>
    public static SKPaint Lined(SKColor ink, float width) => new()
    {
        IsAntialias = true,
        Color = ink,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };

    /// <summary>
    /// Draws from the origin, so the caller moves the canvas first. Outline and filling both come
    /// through here and therefore lie exactly on each other.
    /// </summary>
    private static void Letters(this SKCanvas canvas, string text, Lettering lettering, SKPaint paint)
    {
        using var font = lettering.CreateFont();
        // Without spacing the whole text goes out in one call.
        if (lettering.Spacing == 0)
        {
            canvas.DrawText(text, 0, 0, SKTextAlign.Left, font, paint);
            return;
        }
        var x = 0f;
        foreach (var letter in text.Select(letter => letter.ToString()))
        {
            canvas.DrawText(letter, x, 0, SKTextAlign.Left, font, paint);
            // Letters 10 and 8 wide with a spacing of 2 put the second at 12 and the third at 22.
            x += font.MeasureText(letter) + lettering.Spacing;
        }
    }
}
