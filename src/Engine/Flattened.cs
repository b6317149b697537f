using System.Numerics;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>All below this object is kept as one bitmap and painted again only when something there has changed. The pointer does not reach it.</summary>
public class Flattened : SceneObject
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private SKImage? _image;
    private SKSizeI _pixels;
    private int _shown;
    private bool _isSharpenPending;

    /// <summary>Looks whether the bitmap still shows what is there.</summary>
    internal void Refresh()
    {
        var content = new HashCode();
        foreach (var entry in DisplayList.Below(this))
        {
            content.Add(entry);
            content.Add(entry.Object.Look);
            content.Add(entry.Object.Width);
            content.Add(entry.Object.Height);
        }
        var now = content.ToHashCode();
        if (now == _shown)
            return;
        _shown = now;
        _pixels = SKSizeI.Empty;
        Look++;
    }

    public override void Paint(SKCanvas canvas)
    {
        var area = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        area.Inflate(Overflow, Overflow);
        var matrix = canvas.TotalMatrix;
        var scale = new Vector(new Vector2(matrix.ScaleX, matrix.SkewY).Length(), new Vector2(matrix.SkewX, matrix.ScaleY).Length());
        var pixels = new SKSizeI(Math.Max(1, (int)MathF.Round(area.Width * scale.X)), Math.Max(1, (int)MathF.Round(area.Height * scale.Y)));
        if (_image == null || _pixels != pixels)
            Update(area, pixels);

        var isUpright = matrix is { SkewX: 0, SkewY: 0, ScaleX: > 0 } && _image!.Width == pixels.Width && _image.Height == pixels.Height;
        if (!isUpright)
        {
            canvas.DrawImage(_image, area, Smooth);
            return;
        }

        // On whole pixels the bitmap stays as sharp as it was painted.
        canvas.Save();
        canvas.ResetMatrix();
        var corner = matrix.MapPoint(area.Left, area.Top);
        canvas.DrawImage(_image, MathF.Round(corner.X), MathF.Round(corner.Y), SKSamplingOptions.Default);
        canvas.Restore();
    }

    /// <summary>While the object grows or turns, its last bitmap is good enough; it is painted sharp once it rests.</summary>
    private void Update(SKRect area, SKSizeI pixels)
    {
        var isMoving = _image != null && !_pixels.IsEmpty && pixels.Width < _image.Width * 3;
        if (isMoving)
        {
            if (!_isSharpenPending)
                StartRoutine(Sharpen());
            return;
        }

        using var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, SKAlphaType.Premul));
        var toPixels = Matrix3x2.CreateScale(pixels.Width / area.Width, -pixels.Height / area.Height)
            * Matrix3x2.CreateTranslation(pixels.Width / 2f, pixels.Height / 2f);
        var center = new Vector(LocalRect.MidX, LocalRect.MidY);
        foreach (var entry in DisplayList.Below(this))
            Renderer.DrawEntry(surface.Canvas, entry, Matrix3x2.CreateTranslation(-center) * toPixels);
        _image?.Dispose();
        _image = surface.Snapshot();
        _pixels = pixels;
    }

    private IEnumerable<float> Sharpen()
    {
        _isSharpenPending = true;
        yield return 0.05f;
        _isSharpenPending = false;
        _pixels = SKSizeI.Empty;
        Redraw();
    }
}
