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

    private static readonly SKPoint Half = new(0.5f, 0.5f);

    [ThreadStatic]
    private static SKBitmap? _strip;

    private delegate void Sampler(Span<uint> row, ReadOnlySpan<uint> source, int width, SKPoint start, SKPoint step);

    /// <param name="hole">A part of the bitmap that is left out.</param>
    public static void Draw(SKCanvas canvas, SKImage image, SKMatrix toScreen, SKRect hole)
    {
        canvas.ResetMatrix();
        var shown = toScreen.MapRect(image.Info.Rect);
        var area = SKRectI.Intersect(SKRectI.Ceiling(shown, outwards: true), canvas.DeviceClipBounds);
        if (area.Width <= 0 || area.Height <= 0 || !toScreen.TryInvert(out var toImage))
            return;

        using SKPixmap source = image.PeekPixels(), strip = StripFor(area.Width).PeekPixels();
        var sample = shown.Width * shown.Height < SmoothArea ? SampleSmoothly : (Sampler)SampleNearest;
        var bitmap = source.GetPixelSpan<uint>();
        var pixels = strip.GetPixelSpan<uint>();
        var (width, stride) = (source.Width, strip.Width);

        // A little inside the border, so that no rounding leads beyond it.
        var inside = new SKRect(0.1f, 0.1f, width - 1.1f, source.Height - 1.1f);
        for (var top = area.Top; top < area.Bottom; top += StripHeight)
        {
            var rows = Math.Min(StripHeight, area.Bottom - top);
            var gap = new SKRectI(area.Left, top, area.Right, top + rows);
            for (var y = 0; y < rows; y++)
            {
                var line = new Line(toImage.MapPoint(area.Left + 0.5f, top + y + 0.5f) - Half, new(toImage.ScaleX, toImage.SkewY));
                var (from, to) = line.Crossing(inside, 0, area.Width);
                var (holeFrom, holeTo) = line.Crossing(hole, from, to);
                var row = pixels.Slice(y * stride, area.Width);
                row[..from].Clear();
                sample(row[from..holeFrom], bitmap, width, line.At(from), line.Step);
                row[holeFrom..holeTo].Clear();
                row[to..].Clear();
                sample(row[holeTo..to], bitmap, width, line.At(holeTo), line.Step);
                (gap.Left, gap.Right) = (Math.Max(gap.Left, area.Left + holeFrom), Math.Min(gap.Right, area.Left + holeTo));
            }
            DrawStrip(canvas, strip, SKRectI.Create(area.Left, top, area.Width, rows), gap);
        }
    }

    private static SKBitmap StripFor(int width)
    {
        if (_strip?.Width >= width)
            return _strip;
        _strip?.Dispose();
        return _strip = new SKBitmap(width, StripHeight, SKColorType.Bgra8888, SKAlphaType.Premul);
    }

    private static void DrawStrip(SKCanvas canvas, SKPixmap strip, SKRectI place, SKRectI gap)
    {
        using var image = SKImage.FromPixels(strip);
        canvas.Save();
        canvas.ClipRect(place);
        if (gap.Width > 0)
            canvas.ClipRect(gap, SKClipOperation.Difference);
        canvas.DrawImage(image, place.Left, place.Top, SKSamplingOptions.Default);
        canvas.Restore();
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
