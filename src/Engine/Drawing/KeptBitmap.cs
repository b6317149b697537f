using System.Numerics;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>The bitmap of a flattened object for one scale and turn.</summary>
internal sealed class KeptBitmap : IDisposable
{
    /// <summary>Seen from the object's middle.</summary>
    private readonly SKRectI _bounds;
    private readonly Matrix3x2 _toBitmap;
    private SKImage? _image;

    public KeptBitmap(SceneObject owner, SKMatrix shape, bool isDraft = false)
    {
        (Shape, IsDraft) = (shape, isDraft);
        var area = new SKRect(-owner.Width / 2, -owner.Height / 2, owner.Width / 2, owner.Height / 2);
        _bounds = SKRectI.Inflate(SKRectI.Ceiling(shape.MapRect(SKRect.Inflate(area, owner.Overflow, owner.Overflow))), 1, 1);
        _toBitmap = Matrix3x2.CreateTranslation(-owner.LocalRect.MidX, -owner.LocalRect.MidY) * Matrix3x2.CreateScale(1, -1)
            * new Matrix3x2(shape.ScaleX, shape.SkewY, shape.SkewX, shape.ScaleY, -_bounds.Left, -_bounds.Top);
    }

    /// <summary>The one that is being painted on this thread, if any.</summary>
    [field: ThreadStatic]
    public static KeptBitmap? InWork { get; private set; }

    public SKMatrix Shape { get; }

    /// <summary>The bitmap is for a few frames of a motion: pictures of similar size will do.</summary>
    public bool IsDraft { get; }

    public void Paint(List<DisplayEntry> entries)
    {
        using var surface = Surfaces.Create(_bounds.Size);
        foreach (var entry in entries)
            Paint(surface.Canvas, entry);
        _image = surface.Snapshot();
    }

    public IEnumerable<PaintStep> PaintInSteps(List<DisplayEntry> entries)
    {
        using var surface = Surfaces.Create(_bounds.Size);
        foreach (var entry in entries)
        {
            if (entry.Object is Image image)
                foreach (var step in image.PrepareKept(Renderer.ToSkia(entry.Matrix * _toBitmap)))
                    yield return step;
            Paint(surface.Canvas, entry);
            yield return default;
        }
        _image = surface.Snapshot();
    }

    /// <summary>Draws it around the origin of the canvas.</summary>
    public void Draw(SKCanvas canvas)
    {
        var place = canvas.TotalMatrix;
        if (place with { TransX = 0, TransY = 0 } == Shape)
        {
            // On whole pixels the bitmap stays as sharp as it was painted.
            canvas.ResetMatrix();
            canvas.DrawImage(_image, MathF.Round(place.TransX) + _bounds.Left, MathF.Round(place.TransY) + _bounds.Top, SKSamplingOptions.Default);
            return;
        }

        var toScreen = place.PreConcat(Shape.Invert());
        canvas.SetMatrix(toScreen);
        canvas.DrawImage(_image, _bounds.Left, _bounds.Top, Sampling.InMotion(toScreen, _bounds));
    }

    public void Dispose() => _image?.Dispose();

    private void Paint(SKCanvas canvas, DisplayEntry entry)
    {
        var outer = InWork;
        InWork = this;
        Renderer.DrawEntry(canvas, entry, _toBitmap);
        InWork = outer;
    }
}
