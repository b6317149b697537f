using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Shows a sprite, or a plain colour without one.</summary>
public class Image : SceneObject
{
    /// <summary>A picture of more pixels comes as a draft first, if it has one.</summary>
    private const int DraftedFrom = 2_000_000;

    /// <summary>A moving picture of more pixels is not smoothed: that takes long, and they are too fine to be told apart.</summary>
    private const int SmoothArea = 1_000_000;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private Sprite? _sprite;
    private SKColor _color = SKColors.White;
    private SKSizeI _pixels;
    private bool _isSharpening;

    public Image(string? path = null)
    {
        if (path != null)
            Load(path);
        HitTarget = true;
    }

    public Sprite? Sprite { get => _sprite; set => Restyle(ref _sprite, value); }

    /// <summary>Multiplies the picture's colours; without a picture, the colour itself.</summary>
    public SKColor Color { get => _color; set => Restyle(ref _color, value); }

    /// <summary>On a large screen the picture comes at half its sharpness first, and whole a moment later.</summary>
    public bool HasDraft { get; init; }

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

    private SKRect Area
    {
        get
        {
            var area = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
            return KeepAspect && _sprite != null ? area.AspectFit(new SKSize(_sprite.Size.X, _sprite.Size.Y)) : area;
        }
    }

    private Vector AreaSize => (Area.Width, Area.Height);

    public override void Paint(SKCanvas canvas) => Paint(canvas, 1);

    internal void Paint(SKCanvas canvas, float opacity)
    {
        if (_sprite == null)
            return;

        using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)MathF.Round(_color.Alpha * opacity)) };
        var tint = _color.WithAlpha(255);
        using var filter = tint == SKColors.White ? null : SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate);
        paint.ColorFilter = filter;

        var (place, area) = (canvas.TotalMatrix, Area);
        var image = GetImage(_sprite, place);
        var shown = place.MapRect(area);
        var isFitting = MathF.Abs(shown.Width - image.Width) <= 1 && MathF.Abs(shown.Height - image.Height) <= 1;
        if (place is not { SkewX: 0, ScaleX: > 0, ScaleY: > 0 } || !isFitting)
        {
            var isSmooth = !_isSharpening || shown.Width * shown.Height < SmoothArea;
            canvas.DrawImage(image, area, isSmooth ? Smooth : SKSamplingOptions.Default, paint);
            return;
        }

        // On whole pixels a bitmap of the right size stays sharp, and is quickly there.
        if (IsOpaque && paint.Color.Alpha == 255)
            paint.BlendMode = SKBlendMode.Src;
        canvas.Save();
        canvas.ResetMatrix();
        canvas.DrawImage(image, MathF.Round(shown.Left), MathF.Round(shown.Top), SKSamplingOptions.Default, paint);
        canvas.Restore();
    }

    /// <summary>The picture is on the screen, whether or not it is drawn again.</summary>
    internal void KeepBitmap() => _sprite?.Find(_pixels, AreaSize);

    /// <summary>Paints the bitmap that a flattened object will ask for.</summary>
    internal IEnumerable<PaintStep> PrepareKept(SKMatrix place) => _sprite?.Prepare(KeptPixels(place), AreaSize) ?? [];

    /// <summary>Paints the bitmap that the picture will need when it is shown as it stands now.</summary>
    internal IEnumerable<PaintStep> Prepare(float pixelsPerUnit) =>
        _sprite?.Prepare(PixelsOf(Extent(Renderer.ToSkia(WorldMatrix * pixelsPerUnit))), AreaSize) ?? [];

    private static SKSizeI PixelsOf(Vector extent) => new(Math.Max(1, (int)MathF.Round(extent.X)), Math.Max(1, (int)MathF.Round(extent.Y)));

    /// <summary>A moving picture reuses a bitmap of similar size and is painted sharp once it rests.</summary>
    private SKImage GetImage(Sprite sprite, SKMatrix place)
    {
        var size = AreaSize;
        if (KeptBitmap.InWork is { } group)
        {
            var kept = KeptPixels(place);
            return (group.IsDraft ? sprite.GetSimilar(kept, size) : null) ?? sprite.GetImage(kept, size);
        }

        var (before, pixels) = (_pixels, PixelsOf(Extent(place)));
        _pixels = pixels;
        if (sprite.Find(pixels, size) is { } sharp)
            return sharp;

        var isMoving = _isSharpening || pixels != before && !before.IsEmpty;
        var standIn = isMoving ? sprite.GetSimilar(pixels, size) : null;
        if (standIn == null && HasDraft && pixels.Width * pixels.Height > DraftedFrom)
            standIn = sprite.GetImage(new((pixels.Width + 1) / 2, (pixels.Height + 1) / 2), size);
        if (standIn != null && !_isSharpening)
            StartRoutine(Sharpen());
        return standIn ?? sprite.GetImage(pixels, size);
    }

    /// <summary>The group's own bitmap is kept; on a coarse screen a turned picture needs more pixels to stay sharp in it.</summary>
    private SKSizeI KeptPixels(SKMatrix place) => PixelsOf(Extent(place) * (place.SkewX == 0 || Host.Current.Scene.IsFine ? 1 : 2));

    private Vector Extent(SKMatrix place) =>
        (Area.Width * Math.Max(float.Hypot(place.ScaleX, place.SkewY), 0.01f), Area.Height * float.Hypot(place.ScaleY, place.SkewX));

    private IEnumerable<float> Sharpen()
    {
        _isSharpening = true;
        for (var isDone = false; !isDone;)
        {
            var (sprite, pixels) = (_sprite, _pixels);
            yield return 0.05f;
            using var steps = (sprite?.Prepare(pixels, AreaSize) ?? []).GetEnumerator();
            while ((sprite, pixels) == (_sprite, _pixels) && !(isDone = Host.Current.Scene.SpareTime.Spend(steps)))
                yield return 0;
        }
        _isSharpening = false;
        Redraw();
    }
}
