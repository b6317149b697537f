/*
 * Turns a list of dots into bitmaps of their coverage and draws those in place of circles. Print
 * moves the dots into device pixels, cuts the visible area into strips and gives each strip the
 * dots that touch it. PrintStrip lets Stamp add up the coverage in one byte per pixel, and Inked
 * may turn that into coloured pixels before the strip is drawn. All of this needs dots that are
 * still round on the screen, so Print draws plain circles under any other matrix.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// In units of the canvas when it is handed to Print, in device pixels after Placed.
/// </summary>
internal readonly record struct Dot(float X, float Y, float Radius);

/// <summary>Prints thousands of dots through a few stencils: as single shapes they would take most of a picture's time.</summary>
internal static class Dots
{
    /// <summary>In pixels. One bitmap for a whole screen would take longer to come by than to fill.</summary>
    private const int StripHeight = 96;

    public static void Print(this SKCanvas canvas, List<Dot> dots, SKColor ink)
    {
        var place = canvas.TotalMatrix;
        var scale = float.Hypot(place.ScaleX, place.SkewY);
        // Turning and even scaling keep ScaleX equal to ScaleY and SkewX opposite to SkewY, so
        // both differences are 0. A stretch of 1 by 0.8 gives 0.2, well over the limit of 0.03,
        // and a mirrored canvas takes the slow way too.
        if (float.Hypot(place.ScaleX - place.ScaleY, place.SkewX + place.SkewY) > 0.03f * scale)
        {
            // Seen at a slant they are no circles.
            using var paint = Draw.Filled(ink);
            dots.ForEach(dot => canvas.DrawCircle(dot.X, dot.Y, dot.Radius, paint));
            return;
        }

        var placed = dots.ConvertAll(dot => Placed(dot, place, scale));
        var area = SKRectI.Intersect(Around(placed), canvas.DeviceClipBounds);
        canvas.Save();
        // The dots are already in pixels; with the matrix still set they would be placed twice.
        canvas.ResetMatrix();
        for (var top = area.Top; top < area.Bottom; top += StripHeight)
        {
            var strip = area with { Top = top, Bottom = Math.Min(area.Bottom, top + StripHeight) };
            // A dot on the border goes into both strips, and each prints its own part of it.
            var near = placed.FindAll(dot => dot.Y + dot.Radius > strip.Top && dot.Y - dot.Radius < strip.Bottom);
            PrintStrip(canvas, SKRectI.Intersect(strip, Around(near)), near, ink);
        }
        canvas.Restore();
    }

    private static void PrintStrip(SKCanvas canvas, SKRectI area, List<Dot> dots, SKColor ink)
    {
        if (area.Width <= 0 || area.Height <= 0)
            return;

        // The loops below take a row to be exactly as many bytes as the area is wide.
        using var stencil = new SKBitmap(area.Width, area.Height, SKColorType.Alpha8, SKAlphaType.Premul);
        var cover = stencil.GetPixelSpan();
        cover.Clear();
        foreach (var dot in dots)
            Stamp(cover, area, dot);

        // An inked strip is drawn faster, but a canvas that only records would hold on to all of them.
        using var inked = canvas.Surface == null ? null : Inked(stencil, ink);
        var strip = inked ?? stencil;
        // Only after the last pixel is written: the image can then share the pixels of the bitmap,
        // where a mutable one would be copied.
        strip.SetImmutable();
        using var image = SKImage.FromBitmap(strip);
        // A stencil has no colour and takes it from the paint. Inked pixels carry colour and alpha
        // already.
        using var paint = inked == null ? Draw.Filled(ink) : null;
        canvas.DrawImage(image, area.Left, area.Top, SKSamplingOptions.Default, paint);
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static SKBitmap Inked(SKBitmap stencil, SKColor ink)
    {
        var color = (uint)ink.WithAlpha(255);
        Span<uint> shades = stackalloc uint[256];
        for (var shade = 0; shade < shades.Length; shade++)
        {
            // So many 256ths of all four channels.
            var share = (uint)(256 * shade * ink.Alpha / (255 * 255));
            // Scales two channels in one multiplication: red with blue, then alpha with green. The
            // share is at most 256, so 255 * 256 still fits in 16 bits and does not spill into the
            // next channel, and a full shade of a solid ink keeps its exact colour.
            shades[shade] = (color & 0xFF00FF) * share >> 8 & 0xFF00FF | (color >> 8 & 0xFF00FF) * share & 0xFF00FF00;
        }

        var inked = new SKBitmap(stencil.Width, stencil.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
        var cover = stencil.GetPixelSpan();
        var pixels = MemoryMarshal.Cast<byte, uint>(inked.GetPixelSpan());
        for (var i = 0; i < cover.Length; i++)
            pixels[i] = shades[cover[i]];
        return inked;
    }

    /// <summary>
    /// One scale for the radius is enough, because Print lets no slanted matrix come this far.
    /// </summary>
    private static Dot Placed(Dot dot, SKMatrix place, float scale) => new(
        place.ScaleX * dot.X + place.SkewX * dot.Y + place.TransX,
        place.SkewY * dot.X + place.ScaleY * dot.Y + place.TransY,
        dot.Radius * scale);

    /// <summary>
    /// No dots give an empty box, which PrintStrip passes over.
    /// </summary>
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
    private static void Stamp(Span<byte> pixels, SKRectI area, Dot dot)
    {
        var box = SKRectI.Intersect(Around(dot), area);

        // A dot that is smaller than a pixel only tints it.
        var full = 256 * Math.Min(1, MathF.PI * dot.Radius * dot.Radius);
        for (var y = box.Top; y < box.Bottom; y++)
        {
            // The stencil begins at the corner of the area, so device positions are shifted by it.
            var row = pixels.Slice((y - area.Top) * area.Width + box.Left - area.Left, box.Width);
            var (across, down) = (box.Left + 0.5f - dot.X, y + 0.5f - dot.Y);
            for (var i = 0; i < row.Length; i++, across++)
            {
                // Measured from the centre of the pixel: 1 or more is inside, 0 or less outside,
                // and between them lies the soft edge.
                var cover = dot.Radius + 0.5f - MathF.Sqrt(across * across + down * down);
                if (cover <= 0)
                    continue;
                var share = float.ConvertToIntegerNative<int>(cover < 1 ? full * cover : full);
                // Covers a share of what is still free, so overlapping dots cannot pass 255: a
                // pixel at 128 with a share of 128 gets 63 more and stands at 191.
                row[i] += (byte)((255 - row[i]) * share >> 8);
            }
        }
    }
}
