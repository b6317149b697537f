using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>A picture that can be painted at any size; its bitmaps are kept, one for each size in use.</summary>
public sealed class Sprite
{
    /// <summary>So many pixels are painted in one step.</summary>
    private const int StepArea = 60_000;

    private readonly List<Kept> _kept = [];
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
        if (Find(pixels, area) is { } found)
            return found;

        using var surface = Surfaces.Create(pixels);
        Paint(surface.Canvas, pixels, area);
        return Keep(surface, area);
    }

    /// <summary>Paints that picture before it is wanted, strip by strip.</summary>
    internal IEnumerable<PaintStep> Prepare(SKSizeI pixels, Vector area)
    {
        if (Find(pixels, area) != null)
            yield break;

        using var recorder = new SKPictureRecorder();
        Paint(recorder.BeginRecording(SKRect.Create(pixels), useRTree: true), pixels, area);
        using var strokes = recorder.EndRecording();
        using var surface = Surfaces.Create(pixels);
        var rows = Math.Max(1, StepArea / pixels.Width);
        for (var top = 0; top < pixels.Height; top += rows)
        {
            yield return default;
            surface.Canvas.Save();
            surface.Canvas.ClipRect(SKRect.Create(0, top, pixels.Width, rows));
            surface.Canvas.DrawPicture(strokes);
            surface.Canvas.Restore();
        }
        if (Find(pixels, area) == null)
            Keep(surface, area);
        yield return default;
    }

    /// <summary>An image near this size, for the frames of a motion; null when there is none.</summary>
    internal SKImage? GetSimilar(SKSizeI pixels, Vector area) => _kept
        .Where(kept => kept.Area == AreaOf(area) && kept.Image.Width * 2 >= pixels.Width && kept.Image.Width <= pixels.Width * 3)
        .MaxBy(kept => kept.Image.Width)?.Image;

    private Vector AreaOf(Vector area) => _isComposed ? area : Size;

    private void Paint(SKCanvas canvas, SKSizeI pixels, Vector area)
    {
        area = AreaOf(area);
        canvas.Scale(pixels.Width / area.X, pixels.Height / area.Y);
        _paint(canvas, area);
    }

    internal SKImage? Find(SKSizeI pixels, Vector area)
    {
        foreach (var kept in _kept)
        {
            if (kept.Pixels != pixels || kept.Area != AreaOf(area))
                continue;
            SpriteCache.Current.Touch(kept);
            return kept.Image;
        }
        return null;
    }

    private SKImage Keep(SKSurface surface, Vector area)
    {
        var kept = new Kept(this, surface.Snapshot(), AreaOf(area));
        _kept.Add(kept);
        SpriteCache.Current.Add(kept);
        return kept.Image;
    }

    /// <summary>One of a sprite's bitmaps.</summary>
    internal sealed class Kept(Sprite sprite, SKImage image, Vector area)
    {
        public SKImage Image => image;

        public SKSizeI Pixels { get; } = new(image.Width, image.Height);

        public Vector Area => area;

        public long LastUse { get; set; }

        public void Release()
        {
            sprite._kept.Remove(this);
            image.Dispose();
        }
    }
}
