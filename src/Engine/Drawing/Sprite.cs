using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>A picture that can be painted at any size; its bitmaps are kept, one for each size in use.</summary>
public sealed class Sprite
{
    private readonly List<(Format Format, SKImage Image, long Used)> _images = [];
    private readonly Action<SKCanvas, Vector> _paint;
    private readonly bool _isComposed;

    /// <summary>A picture of fixed proportions; its painter draws in the picture's own units, y down from the upper left corner.</summary>
    public Sprite(string path, Vector size, Action<SKCanvas> paint)
    {
        Path = path;
        Size = size;
        _paint = (canvas, _) => paint(canvas);
    }

    /// <summary>A picture that is composed anew for the size it shall fill, which its painter is given.</summary>
    public Sprite(string path, Vector size, Action<SKCanvas, Vector> paint)
    {
        Path = path;
        Size = size;
        _paint = paint;
        _isComposed = true;
    }

    public string Path { get; }

    /// <summary>The size in canvas units at scale 1.</summary>
    public Vector Size { get; }

    /// <summary>What the edges hold that need not be seen: left, top, right, bottom.</summary>
    public SKRect Border { get; init; }

    /// <summary>Paints the picture at its own size with its upper left corner at the origin, y down.</summary>
    public void Paint(SKCanvas canvas) => _paint(canvas, Size);

    /// <summary>The picture for an area of this size, in exactly this many pixels; painted at the first call.</summary>
    public SKImage GetImage(SKSizeI pixels, Vector area)
    {
        var format = new Format(pixels, _isComposed ? area : Size);
        for (var i = 0; i < _images.Count; i++)
        {
            if (_images[i].Format != format)
                continue;
            var found = _images[i] with { Used = SpriteCache.Touch() };
            _images[i] = found;
            return found.Image;
        }

        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Scale(pixels.Width / format.Area.X, pixels.Height / format.Area.Y);
        _paint(surface.Canvas, format.Area);
        var image = surface.Snapshot();
        _images.Add((format, image, SpriteCache.Touch()));
        SpriteCache.Add(this, format);
        return image;
    }

    /// <summary>An image near this size, for the frames of a motion; null when there is none.</summary>
    internal SKImage? GetSimilar(SKSizeI pixels, Vector area)
    {
        SKImage? best = null;
        foreach (var (format, image, _) in _images)
            if ((!_isComposed || format.Area == area) && format.Pixels.Width * 2 >= pixels.Width
                && (best == null || format.Pixels.Width > best.Width) && format.Pixels.Width <= pixels.Width * 3)
                best = image;
        return best;
    }

    internal long LastUse(Format format) => _images.Find(entry => entry.Format == format).Used;

    internal void Release(Format format)
    {
        var index = _images.FindIndex(entry => entry.Format == format);
        if (index < 0)
            return;
        _images[index].Image.Dispose();
        _images.RemoveAt(index);
    }

    internal readonly record struct Format(SKSizeI Pixels, Vector Area)
    {
        public long Bytes => 4L * Pixels.Width * Pixels.Height;
    }
}

/// <summary>Keeps the bitmaps of all sprites under a fixed amount of memory.</summary>
internal static class SpriteCache
{
    private const long Limit = 72L << 20;

    [ThreadStatic]
    private static List<(Sprite Sprite, Sprite.Format Format)>? _entries;

    [ThreadStatic]
    private static long _bytes;

    [ThreadStatic]
    private static long _clock;

    public static long Touch() => ++_clock;

    public static void Add(Sprite sprite, Sprite.Format format)
    {
        _entries ??= [];
        _entries.Add((sprite, format));
        _bytes += format.Bytes;
        if (_bytes <= Limit)
            return;

        // The image just made is in use; the oldest half of the others goes.
        foreach (var old in _entries.SkipLast(1).OrderBy(entry => entry.Sprite.LastUse(entry.Format)).Take(_entries.Count / 2).ToArray())
        {
            old.Sprite.Release(old.Format);
            _entries.Remove(old);
            _bytes -= old.Format.Bytes;
        }
    }
}
