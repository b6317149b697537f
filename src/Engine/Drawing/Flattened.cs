using System.Numerics;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>All below this object is kept as one bitmap and painted again only when something there has changed. The pointer does not reach it.</summary>
public class Flattened : SceneObject
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>In pixels.</summary>
    private const int LargeArea = 250_000;

    private readonly List<DisplayEntry> _entries = [];
    private SKImage? _image;

    /// <summary>The scale and turn that the bitmap was painted for, and where its corner lies from the object's middle.</summary>
    private SKMatrix _shape;
    private SKPointI _corner;
    private SKMatrix _lastShape;
    private (int Revision, SKRect Rect) _refreshedFor;
    private int _content;
    private bool _isWatching;

    [ThreadStatic]
    private static int _depth;

    /// <summary>A bitmap that is kept is being painted on this thread.</summary>
    internal static bool IsPainting => _depth > 0;

    /// <summary>The bitmap is for a few frames of a motion: pictures of similar size will do.</summary>
    [ThreadStatic]
    internal static bool IsDraft;

    /// <summary>Looks whether the bitmap still shows what is there.</summary>
    internal void Refresh()
    {
        if (_refreshedFor == (RevisionBelow, LocalRect))
            return;
        _refreshedFor = (RevisionBelow, LocalRect);

        var content = new HashCode();
        DisplayList.FindBelow(this, _entries);
        foreach (var entry in _entries)
        {
            (entry.Object as Flattened)?.Refresh();
            content.Add(entry);
            content.Add(entry.Object.Look);
            content.Add(entry.Object.Width);
            content.Add(entry.Object.Height);
        }
        var now = content.ToHashCode();
        if (now == _content)
            return;
        _content = now;
        Forget();
        Look++;
    }

    public override void Paint(SKCanvas canvas)
    {
        var place = canvas.TotalMatrix;
        _lastShape = place with { TransX = 0, TransY = 0 };
        if (_image == null)
        {
            PaintBitmap();
        }
        else if (Area(_lastShape) > 9 * Area(_shape) && Width * Height * Area(_lastShape) < LargeArea)
        {
            IsDraft = true;
            PaintBitmap();
            IsDraft = false;
        }

        canvas.Save();
        if (_lastShape == _shape)
        {
            // On whole pixels the bitmap stays as sharp as it was painted.
            canvas.ResetMatrix();
            canvas.DrawImage(_image, MathF.Round(place.TransX) + _corner.X, MathF.Round(place.TransY) + _corner.Y, SKSamplingOptions.Default);
        }
        else
        {
            // While the object grows or turns, its last bitmap is good enough.
            DrawMoving(canvas, _image!, place.PreConcat(_shape.Invert()));
            if (!_isWatching)
                StartRoutine(SharpenAtRest());
        }
        canvas.Restore();
    }

    /// <summary>Turning takes long for each pixel: a large bitmap is turned at a smaller size, which nobody sees in motion.</summary>
    private void DrawMoving(SKCanvas canvas, SKImage image, SKMatrix toScreen)
    {
        var area = SKRectI.Ceiling(toScreen.MapRect(SKRect.Create(_corner.X, _corner.Y, image.Width, image.Height)), outwards: true);
        area.Intersect(canvas.DeviceClipBounds);
        var scale = MathF.Sqrt(LargeArea / (area.Width * (float)area.Height));
        if (toScreen.SkewX == 0 || !(scale < 1))
        {
            canvas.SetMatrix(toScreen);
            canvas.DrawImage(image, _corner.X, _corner.Y, Smooth);
            return;
        }

        using var small = SKSurface.Create(new SKImageInfo((int)(area.Width * scale), (int)(area.Height * scale), SKColorType.Bgra8888, SKAlphaType.Premul));
        small.Canvas.Scale(scale);
        small.Canvas.Translate(-area.Left, -area.Top);
        small.Canvas.Concat(toScreen);
        small.Canvas.DrawImage(image, _corner.X, _corner.Y, Smooth);
        using var turned = small.Snapshot();
        canvas.ResetMatrix();
        canvas.Translate(area.Left, area.Top);
        canvas.Scale(1 / scale);
        canvas.DrawImage(turned, 0, 0, Smooth);
    }

    private void PaintBitmap()
    {
        _shape = _lastShape;
        var area = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        area.Inflate(Overflow, Overflow);
        var bounds = SKRectI.Ceiling(_shape.MapRect(area));
        bounds.Inflate(1, 1);
        _corner = bounds.Location;

        using var surface = SKSurface.Create(new SKImageInfo(bounds.Width, bounds.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        var toBitmap = Matrix3x2.CreateTranslation(-LocalRect.MidX, -LocalRect.MidY) * Matrix3x2.CreateScale(1, -1)
            * new Matrix3x2(_shape.ScaleX, _shape.SkewY, _shape.SkewX, _shape.ScaleY, -_corner.X, -_corner.Y);
        _depth++;
        foreach (var entry in _entries)
            Renderer.DrawEntry(surface.Canvas, entry, toBitmap);
        _depth--;
        _image?.Dispose();
        _image = surface.Snapshot();
    }

    private void Forget()
    {
        _image?.Dispose();
        _image = null;
    }

    private IEnumerable<float> SharpenAtRest()
    {
        _isWatching = true;
        SKMatrix seen;
        do
        {
            seen = _lastShape;
            yield return 0.05f;
        }
        while (seen != _lastShape);
        _isWatching = false;
        Forget();
        Redraw();
    }

    private static float Area(SKMatrix shape) => MathF.Abs(shape.ScaleX * shape.ScaleY - shape.SkewX * shape.SkewY);
}
