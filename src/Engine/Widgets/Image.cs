using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Shows a sprite, or a plain colour without one.</summary>
public class Image : SceneObject
{
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private Sprite? _sprite;
    private SKColor _color = SKColors.White;
    private SKSizeI _pixels;

    public Image(string? path = null)
    {
        if (path != null)
            Load(path);
        HitTarget = true;
    }

    public Sprite? Sprite
    {
        get => _sprite;
        set
        {
            if (_sprite == value)
                return;
            _sprite = value;
            Redraw();
        }
    }

    /// <summary>Multiplies the picture's colours; without a picture, the colour itself.</summary>
    public SKColor Color
    {
        get => _color;
        set
        {
            if (_color == value)
                return;
            _color = value;
            Redraw();
        }
    }

    /// <summary>The picture has no see-through places: what it covers is not painted.</summary>
    public bool IsOpaque { get; init; }

    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepAspect { get; set; }

    /// <summary>Shows the picture with this path and, without a size yet, takes the picture's own.</summary>
    public void Load(string path)
    {
        Sprite = Resources.Load<Sprite>(path);
        if (Size == Vector.Zero && AnchorMin == AnchorMax)
            SetNativeSize();
    }

    public void SetNativeSize()
    {
        if (_sprite != null)
            Size = _sprite.Size;
    }

    public override SKColor? Fill => _sprite == null ? _color : null;

    public override void Paint(SKCanvas canvas)
    {
        if (_sprite == null)
            return;

        using var paint = new SKPaint { Color = _color };
        var area = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        if (KeepAspect)
            area = area.AspectFit(new SKSize(_sprite.Size.X, _sprite.Size.Y));
        if (_color != SKColors.White)
        {
            paint.ColorFilter = SKColorFilter.CreateBlendMode(_color.WithAlpha(255), SKBlendMode.Modulate);
            paint.Color = SKColors.White.WithAlpha(_color.Alpha);
        }

        var place = canvas.TotalMatrix;
        var image = GetImage(place, area);
        var shown = place.MapRect(area);
        if (place is not { SkewX: 0, ScaleX: > 0, ScaleY: > 0 } || MathF.Abs(shown.Width - image.Width) > 1 || MathF.Abs(shown.Height - image.Height) > 1)
        {
            canvas.DrawImage(image, area, Smooth, paint);
            return;
        }

        // On whole pixels a bitmap of the right size stays sharp, and is quickly there.
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(image, MathF.Round(shown.Left), MathF.Round(shown.Top), SKSamplingOptions.Default, paint);
        canvas.Restore();
    }

    /// <summary>A moving picture reuses a bitmap of similar size and is painted sharp once it rests.</summary>
    private SKImage GetImage(SKMatrix matrix, SKRect area)
    {
        var size = new Vector(area.Width, area.Height);
        var scaleX = MathF.Sqrt(matrix.ScaleX * matrix.ScaleX + matrix.SkewY * matrix.SkewY);
        var scaleY = MathF.Sqrt(matrix.ScaleY * matrix.ScaleY + matrix.SkewX * matrix.SkewX);
        if (Flattened.IsPainting)
        {
            // The group's own bitmap is kept; a turned picture needs more pixels to stay sharp in it.
            var detail = matrix.SkewX == 0 ? 1 : 2;
            var kept = Pixels(detail);
            return Flattened.IsDraft && _sprite!.GetSimilar(kept, size) is { } near ? near : _sprite!.GetImage(kept, size);
        }

        var pixels = Pixels(1);
        if (Yaw != 0 || pixels != _pixels)
        {
            var isFirst = _pixels.IsEmpty;
            _pixels = pixels;
            if (!isFirst && _sprite!.GetSimilar(pixels, size) is { } similar)
            {
                StartRoutine(RedrawLater());
                return similar;
            }
        }
        return _sprite!.GetImage(pixels, size);

        SKSizeI Pixels(int detail) => new(
            Math.Max(1, (int)MathF.Round(detail * area.Width * Math.Max(scaleX, 0.01f))),
            Math.Max(1, (int)MathF.Round(detail * area.Height * scaleY)));
    }

    private IEnumerable<float> RedrawLater()
    {
        yield return 0.05f;
        Redraw();
    }
}
