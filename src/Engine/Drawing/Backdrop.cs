using System.Runtime.InteropServices;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>
/// Keeps what lies behind a dialog or a large motion, so that a frame paints only what is in front of it. A small change back there is
/// mended in its place.
/// </summary>
internal sealed class Backdrop(Action<SKCanvas, SKRectI, int, int> paint)
{
    private readonly List<Drawn> _kept = [];
    private readonly SKRegion _painted = new();
    private SKSurface? _surface;
    private SKSizeI _pixels;

    /// <summary>So many of the scene's back-most entries are kept.</summary>
    public int Count => _kept.Count;

    /// <summary>From now on it shows these entries.</summary>
    public void Follow(ReadOnlySpan<Drawn> entries, SKSizeI pixels)
    {
        if (pixels != _pixels)
        {
            _surface?.Dispose();
            (_surface, _pixels) = (null, pixels);
            _painted.SetEmpty();
        }

        // What has come to lie in front of all that is kept is painted over it.
        var known = CountKnown(entries);
        foreach (var area in new Changes(CollectionsMarshal.AsSpan(_kept), entries[..known], pixels).Areas)
            _painted.Op(area, SKRegionOperation.Difference);
        if (known < entries.Length)
            Paint(_painted, known, entries.Length);
        _kept.Clear();
        _kept.AddRange(entries);
    }

    /// <summary>Puts the area onto the canvas and first paints what of it is not there yet.</summary>
    public void Draw(SKCanvas canvas, SKRectI area)
    {
        _surface ??= Surfaces.Create(_pixels, SKAlphaType.Opaque);
        using var missing = new SKRegion(area);
        missing.Op(_painted, SKRegionOperation.Difference);
        Paint(missing, 0, Count);
        _painted.Op(missing, SKRegionOperation.Union);

        // Drawing the surface itself would copy all of it first.
        using var pixmap = _surface.PeekPixels();
        using var image = SKImage.FromPixels(pixmap);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.DrawImage(image, 0, 0, SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>The entries up to the front-most kept one; all of them when that is gone.</summary>
    private int CountKnown(ReadOnlySpan<Drawn> entries)
    {
        for (var count = entries.Length; count > 0 && Count > 0; count--)
            if (entries[count - 1].Entry.Object == _kept[^1].Entry.Object)
                return count;
        return entries.Length;
    }

    private void Paint(SKRegion region, int from, int to)
    {
        using var parts = region.CreateRectIterator();
        while (parts.Next(out var part))
            paint(_surface!.Canvas, part, from, to);
    }
}
