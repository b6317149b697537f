using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Ostrovane.Art;

internal readonly record struct Dot(float X, float Y, float Radius);

/// <summary>Prints thousands of dots through one stencil: as single shapes they would take longer than all the rest of a picture.</summary>
internal static class Dots
{
    public static void Print(this SKCanvas canvas, List<Dot> dots, SKColor ink)
    {
        using var paint = Draw.Filled(ink);
        var place = canvas.TotalMatrix;
        var scale = float.Hypot(place.ScaleX, place.SkewY);
        if (float.Hypot(place.ScaleX - place.ScaleY, place.SkewX + place.SkewY) > 0.03f * scale)
        {
            // Seen at a slant they are no circles.
            dots.ForEach(dot => canvas.DrawCircle(dot.X, dot.Y, dot.Radius, paint));
            return;
        }

        var placed = dots.ConvertAll(dot => Placed(dot, place, scale));
        var area = SKRectI.Intersect(Around(placed), canvas.DeviceClipBounds);
        if (area.Width <= 0 || area.Height <= 0)
            return;

        using var stencil = new SKBitmap(area.Width, area.Height, SKColorType.Alpha8, SKAlphaType.Premul);
        var holes = stencil.GetPixelSpan();
        holes.Clear();
        foreach (var dot in placed)
            Punch(holes, area, dot);
        stencil.SetImmutable();
        using var image = SKImage.FromBitmap(stencil);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(image, area.Left, area.Top, SKSamplingOptions.Default, paint);
        canvas.Restore();
    }

    private static Dot Placed(Dot dot, SKMatrix place, float scale) => new(
        place.ScaleX * dot.X + place.SkewX * dot.Y + place.TransX, place.SkewY * dot.X + place.ScaleY * dot.Y + place.TransY, dot.Radius * scale);

    private static SKRectI Around(List<Dot> dots)
    {
        var all = dots.Count == 0 ? SKRectI.Empty : Around(dots[0]);
        foreach (var dot in dots)
            all = SKRectI.Union(all, Around(dot));
        return all;
    }

    private static SKRectI Around(Dot dot) => new(
        (int)MathF.Floor(dot.X - dot.Radius), (int)MathF.Floor(dot.Y - dot.Radius),
        (int)MathF.Ceiling(dot.X + dot.Radius), (int)MathF.Ceiling(dot.Y + dot.Radius));

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void Punch(Span<byte> holes, SKRectI area, Dot dot)
    {
        var box = SKRectI.Intersect(Around(dot), area);

        // A dot that is smaller than a pixel only tints it.
        var full = 255 * Math.Min(1, MathF.PI * dot.Radius * dot.Radius);
        for (var y = box.Top; y < box.Bottom; y++)
        {
            var row = holes.Slice((y - area.Top) * area.Width + box.Left - area.Left, box.Width);
            var down = y + 0.5f - dot.Y;
            for (var i = 0; i < row.Length; i++)
            {
                var across = box.Left + i + 0.5f - dot.X;
                var cover = dot.Radius + 0.5f - MathF.Sqrt(across * across + down * down);
                if (cover > 0)
                    row[i] = (byte)Math.Min(255, row[i] + (int)(cover < 1 ? full * cover : full));
            }
        }
    }
}
