using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>A picture that can be painted at any size; its bitmaps are kept, one for each size in use.</summary>
public sealed class Sprite(string path, Vector size, Action<SKCanvas> paint)
{
    private readonly List<(SKSizeI Pixels, SKImage Image, long Used)> _images = [];

    public string Path { get; } = path;

    /// <summary>The size in canvas units at scale 1.</summary>
    public Vector Size { get; } = size;

    /// <summary>What the edges hold that need not be seen: left, top, right, bottom.</summary>
    public SKRect Border { get; init; }

    /// <summary>Paints the picture with its upper left corner at the origin, in its own units, y down.</summary>
    public void Paint(SKCanvas canvas) => paint(canvas);

    /// <summary>The picture in exactly this many pixels, painted at the first call.</summary>
    public SKImage GetImage(SKSizeI pixels)
    {
        for (var i = 0; i < _images.Count; i++)
        {
            if (_images[i].Pixels != pixels)
                continue;
            var found = _images[i] with { Used = SpriteCache.Touch() };
            _images[i] = found;
            return found.Image;
        }

        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        surface.Canvas.Scale(pixels.Width / Size.X, pixels.Height / Size.Y);
        paint(surface.Canvas);
        var image = surface.Snapshot();
        _images.Add((pixels, image, SpriteCache.Touch()));
        SpriteCache.Add(this, pixels);
        return image;
    }

    /// <summary>An image near this size, for the frames of a motion; null when there is none.</summary>
    internal SKImage? GetSimilar(SKSizeI pixels)
    {
        SKImage? best = null;
        foreach (var (size, image, _) in _images)
            if (size.Width * 2 >= pixels.Width && (best == null || size.Width > best.Width) && size.Width <= pixels.Width * 3)
                best = image;
        return best;
    }

    internal long LastUse(SKSizeI pixels) => _images.Find(entry => entry.Pixels == pixels).Used;

    internal void Release(SKSizeI pixels)
    {
        var index = _images.FindIndex(entry => entry.Pixels == pixels);
        if (index < 0)
            return;
        _images[index].Image.Dispose();
        _images.RemoveAt(index);
    }
}

/// <summary>Keeps the bitmaps of all sprites under a fixed amount of memory.</summary>
internal static class SpriteCache
{
    private const long Limit = 72L << 20;

    [ThreadStatic]
    private static List<(Sprite Sprite, SKSizeI Pixels)>? _entries;

    [ThreadStatic]
    private static long _bytes;

    [ThreadStatic]
    private static long _clock;

    public static long Touch() => ++_clock;

    public static void Add(Sprite sprite, SKSizeI pixels)
    {
        _entries ??= [];
        _entries.Add((sprite, pixels));
        _bytes += Bytes(pixels);
        if (_bytes <= Limit)
            return;

        // The image just made is in use; the oldest half of the others goes.
        foreach (var old in _entries.SkipLast(1).OrderBy(entry => entry.Sprite.LastUse(entry.Pixels)).Take(_entries.Count / 2).ToArray())
        {
            old.Sprite.Release(old.Pixels);
            _entries.Remove(old);
            _bytes -= Bytes(old.Pixels);
        }
    }

    private static long Bytes(SKSizeI pixels) => 4L * pixels.Width * pixels.Height;
}
