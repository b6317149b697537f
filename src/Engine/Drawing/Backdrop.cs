using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Keeps what lies behind everything that moves, so that a frame paints only what is in front of it.</summary>
internal sealed class Backdrop(Action<SKCanvas, SKRectI, int, int> paint)
{
    /// <summary>What has come to rest joins the backdrop after so many frames.</summary>
    private const int Patience = 3;

    private readonly SKRegion _painted = new();
    private SKSurface? _surface;
    private SKSizeI _pixels;
    private int _steady;
    private int _steadyFrames;

    /// <summary>So many of the scene's back-most entries are kept.</summary>
    public int Count { get; private set; }

    /// <summary>Takes note of how many back-most entries are as they were in the frame before.</summary>
    public void Follow(int same)
    {
        if (_painted.IsEmpty)
        {
            Count = same;
        }
        else if (same < Count)
        {
            Count = 0;
            _painted.SetEmpty();
            _steadyFrames = 0;
        }
        else if (same == Count)
        {
            _steadyFrames = 0;
        }
        else
        {
            _steady = _steadyFrames == 0 ? same : Math.Min(_steady, same);
            if (++_steadyFrames == Patience)
                Extend();
        }
    }

    /// <summary>Puts the area onto the canvas and first paints what of it is not there yet.</summary>
    public void Draw(SKCanvas canvas, SKSizeI pixels, SKRectI area)
    {
        if (pixels != _pixels || _surface == null)
        {
            _surface?.Dispose();
            _surface = Surfaces.Create(pixels, SKAlphaType.Opaque);
            _pixels = pixels;
            _painted.SetEmpty();
        }

        using var missing = new SKRegion(area);
        missing.Op(_painted, SKRegionOperation.Difference);
        Paint(missing, 0, Count);
        _painted.Op(missing, SKRegionOperation.Union);

        // Drawing the surface itself would copy all of it first.
        using var pixmap = _surface.PeekPixels();
        using var image = SKImage.FromPixels(pixmap);
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
    }

    private void Extend()
    {
        Paint(_painted, Count, _steady);
        Count = _steady;
        _steadyFrames = 0;
    }

    private void Paint(SKRegion region, int from, int to)
    {
        using var parts = region.CreateRectIterator();
        while (parts.Next(out var part))
            paint(_surface!.Canvas, part, from, to);
    }
}
