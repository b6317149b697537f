using System.Numerics;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>The bitmap of a flattened object for one scale and turn.</summary>
internal sealed class KeptBitmap : IDisposable
{
    /// <summary>In pixels; the outer ones stay empty.</summary>
    private const int Border = 2;

    /// <summary>Seen from the object's middle.</summary>
    private readonly SKRectI _bounds;
    private readonly Matrix3x2 _toBitmap;
    private readonly bool _isOpaque;
    private SKImage? _image;

    public KeptBitmap(SceneObject owner, SKMatrix shape, bool isDraft = false)
    {
        (Shape, IsDraft) = (shape, isDraft);
        _isOpaque = owner.IsOpaque && shape.SkewX == 0;
        var area = new SKRect(-owner.Width / 2, -owner.Height / 2, owner.Width / 2, owner.Height / 2);
        _bounds = SKRectI.Inflate(SKRectI.Ceiling(shape.MapRect(SKRect.Inflate(area, owner.Overflow, owner.Overflow))), Border, Border);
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

    /// <summary>Draws it around the origin of the canvas. What is covered may be left out.</summary>
    public void Draw(SKCanvas canvas, SKRect covered)
    {
        var place = canvas.TotalMatrix;
        if (place with { TransX = 0, TransY = 0 } == Shape)
        {
            canvas.ClipRect(covered, SKClipOperation.Difference);
            DrawSharp(canvas, new(MathF.Round(place.TransX) + _bounds.Left, MathF.Round(place.TransY) + _bounds.Top));
            return;
        }

        Warp.Draw(canvas, _image!, Shape.Invert().PreConcat(SKMatrix.CreateTranslation(_bounds.Left, _bounds.Top)), covered);
    }

    public void Dispose() => _image?.Dispose();

    /// <summary>On whole pixels the bitmap stays as sharp as it was painted. What is opaque is only copied, which is faster.</summary>
    private void DrawSharp(SKCanvas canvas, SKPoint corner)
    {
        canvas.ResetMatrix();
        if (_isOpaque)
        {
            var inside = SKRect.Inflate(SKRect.Create(corner, _bounds.Size), -2 * Border, -2 * Border);
            using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
            canvas.Save();
            canvas.ClipRect(inside);
            canvas.DrawImage(_image, corner.X, corner.Y, SKSamplingOptions.Default, copy);
            canvas.Restore();
            canvas.ClipRect(inside, SKClipOperation.Difference);
        }
        canvas.DrawImage(_image, corner.X, corner.Y, SKSamplingOptions.Default);
    }

    private void Paint(SKCanvas canvas, DisplayEntry entry)
    {
        var outer = InWork;
        InWork = this;
        Renderer.DrawEntry(canvas, entry, _toBitmap);
        InWork = outer;
    }
}
