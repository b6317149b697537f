using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>
/// Draws a bitmap with a see-through border at any scale and turn. The canvas would do the same, but takes several times as
/// long: too long for a card that flies across a large screen.
/// </summary>
internal static class Warp
{
    /// <summary>So many rows are made and drawn at a time, while the processor still has them at hand.</summary>
    private const int StripHeight = 32;

    /// <summary>Places in the bitmap are counted in this many parts of a pixel.</summary>
    private const float Parts = 1 << 16;

    /// <summary>What covers more pixels is not smoothed: they are too fine to be told apart in a motion.</summary>
    private const int SmoothArea = 700_000;

    /// <summary>A bitmap that is shown so much larger would show its own pixels, also on a fine screen.</summary>
    private const float Enlarged = 1.5f;

    [ThreadStatic]
    private static SKBitmap? _strip;

    private delegate void Sampler(Span<uint> row, ReadOnlySpan<uint> source, int width, SKPoint start, SKPoint step);

    /// <param name="toCanvas">Where the bitmap's pixels lie in the canvas's present coordinates.</param>
    /// <param name="hole">What is left out, in those coordinates.</param>
    public static void Draw(SKCanvas canvas, SKImage image, SKMatrix toCanvas, SKRect hole)
    {
        var place = canvas.TotalMatrix;
        var toScreen = place.PreConcat(toCanvas);
        canvas.ResetMatrix();
        var shown = toScreen.MapRect(image.Info.Rect);
        var area = SKRectI.Intersect(SKRectI.Ceiling(shown, outwards: true), canvas.DeviceClipBounds);
        if (area.Width <= 0 || area.Height <= 0 || !toScreen.TryInvert(out var toImage) || !place.TryInvert(out var toHole))
            return;

        var isFine = Host.Current.Scene.IsFine;
        var isEnlarged = float.Hypot(toScreen.SkewX, toScreen.ScaleY) > Enlarged;
        var sample = shown.Width * shown.Height < SmoothArea && (isEnlarged || !isFine) ? SampleSmoothly : (Sampler)SampleNearest;

        // An enlarged bitmap has too few rows of its own to tell each of a fine screen from the next.
        var alike = isFine && isEnlarged ? 2 : 1;
        using SKPixmap source = image.PeekPixels(), strip = StripFor(area.Width).PeekPixels();
        var bitmap = source.GetPixelSpan<uint>();
        var pixels = strip.GetPixelSpan<uint>();
        var (width, stride) = (source.Width, strip.Width);
        toImage = toImage.PostConcat(SKMatrix.CreateTranslation(-0.5f, -0.5f));

        // A little inside the border, so that no rounding leads beyond it.
        var inside = new SKRect(0.1f, 0.1f, width - 1.1f, source.Height - 1.1f);
        for (var top = area.Top; top < area.Bottom; top += StripHeight)
        {
            var rows = Math.Min(StripHeight, area.Bottom - top);
            (int From, int To) used = (area.Width, 0), gap = (0, area.Width);
            for (var y = 0; y < rows; y += alike)
            {
                var start = new SKPoint(area.Left + 0.5f, top + y + alike / 2f);
                var line = Line.Through(toImage, start);
                var (from, to) = line.Crossing(inside, 0, area.Width);
                var (holeFrom, holeTo) = hole.IsEmpty ? (to, to) : Line.Through(toHole, start).Crossing(hole, from, to);
                var row = pixels.Slice(y * stride, area.Width);
                row[..from].Clear();
                sample(row[from..holeFrom], bitmap, width, line.At(from), line.Step);
                row[holeFrom..holeTo].Clear();
                sample(row[holeTo..to], bitmap, width, line.At(holeTo), line.Step);
                row[to..].Clear();
                if (alike == 2)
                    row.CopyTo(pixels[((y + 1) * stride)..]);
                if (from < to)
                    used = (Math.Min(used.From, from), Math.Max(used.To, to));
                gap = (Math.Max(gap.From, holeFrom), Math.Min(gap.To, holeTo));
            }
            DrawStrip(canvas, strip, new(area.Left, top), rows, gap.From < gap.To ? [(used.From, gap.From), (gap.To, used.To)] : [used]);
        }
    }

    private static SKBitmap StripFor(int width)
    {
        if (_strip?.Width >= width)
            return _strip;
        _strip?.Dispose();
        return _strip = new SKBitmap(width, StripHeight, SKColorType.Bgra8888, SKAlphaType.Premul);
    }

    private static void DrawStrip(SKCanvas canvas, SKPixmap strip, SKPointI corner, int rows, ReadOnlySpan<(int From, int To)> parts)
    {
        using var image = SKImage.FromPixels(strip);
        foreach (var (from, to) in parts)
        {
            if (from >= to)
                continue;
            canvas.Save();
            canvas.ClipRect(SKRect.Create(corner.X + from, corner.Y, to - from, rows));
            canvas.DrawImage(image, corner.X, corner.Y, SKSamplingOptions.Default);
            canvas.Restore();
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void SampleSmoothly(Span<uint> row, ReadOnlySpan<uint> source, int width, SKPoint start, SKPoint step)
    {
        var (x, y) = ((int)(start.X * Parts), (int)(start.Y * Parts));
        var (stepX, stepY) = ((int)MathF.Round(step.X * Parts), (int)MathF.Round(step.Y * Parts));
        var whole = Vector128.Create((ushort)256);
        for (var i = 0; i < row.Length; i++, x += stepX, y += stepY)
        {
            // Two neighbours in a row are one vector of eight channels.
            var at = (y >> 16) * width + (x >> 16);
            var (down, across) = (Vector128.Create((ushort)(y >> 8 & 255)), Vector128.Create((ushort)(x >> 8 & 255)));
            var pair = (Pair(source, at) * (whole - down) + Pair(source, at + width) * down) >> 8;
            var right = Vector128.Shuffle(pair.AsUInt64(), Vector128.Create(1UL, 1UL)).AsUInt16();
            var mixed = (pair * (whole - across) + right * across) >> 8;
            row[i] = Vector128.Narrow(mixed, mixed).AsUInt32().ToScalar();
        }
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    private static void SampleNearest(Span<uint> row, ReadOnlySpan<uint> source, int width, SKPoint start, SKPoint step)
    {
        var (x, y) = ((int)((start.X + 0.5f) * Parts), (int)((start.Y + 0.5f) * Parts));
        var (stepX, stepY) = ((int)MathF.Round(step.X * Parts), (int)MathF.Round(step.Y * Parts));
        if (stepY == 0 && row.Length > 0)
        {
            var sourceRow = source.Slice((y >> 16) * width, width);
            for (var i = 0; i < row.Length; i++, x += stepX)
                row[i] = sourceRow[x >> 16];
            return;
        }
        for (var i = 0; i < row.Length; i++, x += stepX, y += stepY)
            row[i] = source[(y >> 16) * width + (x >> 16)];
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static Vector128<ushort> Pair(ReadOnlySpan<uint> source, int at) =>
        Vector128.WidenLower(Vector128.CreateScalarUnsafe(MemoryMarshal.Read<ulong>(MemoryMarshal.AsBytes(source.Slice(at, 2)))).AsByte());

    /// <summary>The way through the bitmap that a row of the screen takes.</summary>
    private readonly record struct Line(SKPoint Start, SKPoint Step)
    {
        public static Line Through(in SKMatrix map, SKPoint start) => new(
            new(map.ScaleX * start.X + map.SkewX * start.Y + map.TransX, map.SkewY * start.X + map.ScaleY * start.Y + map.TransY),
            new(map.ScaleX, map.SkewY));

        public SKPoint At(int pixel) => new(Start.X + pixel * Step.X, Start.Y + pixel * Step.Y);

        /// <summary>Those of these pixels of the row that lie in the rectangle.</summary>
        public (int From, int To) Crossing(SKRect rect, int first, int end)
        {
            var (enterX, leaveX) = Between(Start.X, Step.X, rect.Left, rect.Right);
            var (enterY, leaveY) = Between(Start.Y, Step.Y, rect.Top, rect.Bottom);
            var from = (int)MathF.Ceiling(Math.Clamp(Math.Max(enterX, enterY), first, end));
            return (from, (int)MathF.Ceiling(Math.Clamp(Math.Min(leaveX, leaveY), from, end)));
        }

        private static (float Enter, float Leave) Between(float start, float step, float low, float high)
        {
            if (step == 0)
                return start >= low && start < high ? (float.MinValue, float.MaxValue) : (0, 0);
            var (first, second) = ((low - start) / step, (high - start) / step);
            return (Math.Min(first, second), Math.Max(first, second));
        }
    }
}
