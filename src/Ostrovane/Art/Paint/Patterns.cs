using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>What a poster's ground is printed with.</summary>
internal static class Patterns
{
    /// <summary>Staggered dots that grow from nothing at one part of the way across the area to full size at another.</summary>
    /// <param name="direction">Of that way, in degrees: 0 is right, 90 down.</param>
    public static void Halftone(this SKCanvas canvas, SKRect area, float step, SKColor ink, float direction, float from = 0, float to = 1)
    {
        const float largest = 0.41f, smallest = 0.35f;
        var (sin, cos) = MathF.SinCos(direction * MathF.PI / 180);
        var reach = MathF.Abs(area.Width * cos) + MathF.Abs(area.Height * sin);
        var dots = new List<Dot>();
        var row = 0;
        for (var y = area.Top; y <= area.Bottom + step; y += step / 2, row++)
            for (var x = area.Left + row % 2 * step / 2; x <= area.Right + step; x += step)
            {
                var way = ((x - area.MidX) * cos + (y - area.MidY) * sin) / reach + 0.5f;
                var radius = Math.Min(1, (way - from) / (to - from)) * largest * step;
                if (radius > smallest)
                    dots.Add(new(x, y, radius));
            }
        canvas.Print(dots, ink);
    }

    /// <summary>So many rays from x, y to beyond the area.</summary>
    public static void Rays(this SKCanvas canvas, SKRect area, float x, float y, int count, SKColor ink, float turn = 0)
    {
        var length = area.Width + area.Height;
        for (var i = 0; i < count; i++)
        {
            var angle = turn + i * MathF.Tau / count;
            canvas.Polygon(ink, (x, y), Shapes.Around(x, y, length, angle), Shapes.Around(x, y, length, angle + MathF.PI / count));
        }
    }

    /// <summary>A band across the area that passes x, y and falls by so much for each step to the right.</summary>
    public static void Band(this SKCanvas canvas, SKRect area, float x, float y, float height, float slope, SKColor ink)
    {
        float left = y + (area.Left - x) * slope, right = y + (area.Right - x) * slope;
        canvas.Polygon(ink, (area.Left, left - height / 2), (area.Right, right - height / 2),
            (area.Right, right + height / 2), (area.Left, left + height / 2));
    }

    /// <summary>Stripes that rise to the right.</summary>
    public static void Stripes(this SKCanvas canvas, SKRect area, float step, float width, SKColor ink)
    {
        using var paint = Draw.Lined(ink, width);
        paint.StrokeCap = SKStrokeCap.Butt;
        for (var x = area.Left - area.Height; x < area.Right + area.Height; x += step)
            canvas.DrawLine(x, area.Bottom, x + area.Height, area.Top, paint);
    }

    /// <summary>A large icon cut from paper: hard shadow, edge, and light from the upper left.</summary>
    public static void Emblem(this SKCanvas canvas, string icon, float x, float y, float size, SKColor shade, SKColor light, SKColor edge,
        float turn)
    {
        var rim = size * 0.05f;
        var drop = rim * 1.1f;
        canvas.Icon(icon, x + drop, y + drop, size, Inks.Ink, rim * 2.4f, turn);
        using var path = Icons.Path(icon, x, y, size, turn);
        canvas.Line(path, edge, rim * 2);
        canvas.Save();
        canvas.ClipPath(path, antialias: true);
        canvas.Clear(shade);
        canvas.Translate(-rim * 0.8f, -rim * 0.8f);
        canvas.Fill(path, light);
        canvas.Restore();
    }
}
