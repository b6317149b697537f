using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>
/// All below this object is kept as one bitmap and painted again only when something there has changed. The pointer does not reach it.
/// While the object grows or turns, its last bitmap is good enough; the sharp one is painted in spare time.
/// </summary>
public class Flattened : SceneObject
{
    /// <summary>The most pixels of a bitmap that is painted at once for a motion.</summary>
    private const int DraftArea = 100_000;

    /// <summary>An object that grows from nothing begins below this part of its scale. It appears once its bitmap is there.</summary>
    private const float Speck = 0.12f;

    private readonly Listing _entries = [];
    private (int Revision, SKRect Rect) _refreshedFor;
    private int _content;
    private KeptBitmap? _bitmap;
    private (KeptBitmap Bitmap, IEnumerator<PaintStep> Steps)? _next;

    /// <summary>The scale and turn that the object was last drawn in, and those in which its motion will end, if that is known.</summary>
    private SKMatrix _shape;
    private SKMatrix? _goal;
    private bool _hasMoved;
    private bool _isAwaited;
    private bool _isWatching;

    /// <summary>The scale in the world at which the object will come to rest; 0 when nobody knows.</summary>
    public float RestingScale { get; set; }

    /// <summary>So far inside its edges the object is always covered by another: nothing need be drawn there.</summary>
    public float? CoveredFrom { get; init; }

    private SKRect Covered =>
        CoveredFrom is { } inset ? new SKRect(inset - Width / 2, inset - Height / 2, Width / 2 - inset, Height / 2 - inset) : SKRect.Empty;

    private float DraftScale => MathF.Sqrt(DraftArea / (Width * Height));

    private bool IsFlipping
    {
        get
        {
            for (SceneObject? current = this; current != null; current = current.Parent)
                if (current.Yaw != 0)
                    return true;
            return false;
        }
    }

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
            content.Add((entry.Object, entry.Matrix, entry.Alpha, entry.Object.Look, entry.Object.Width, entry.Object.Height));

            // Side by side: the rectangle's own hash would load the system's cryptography.
            if (entry.Clip is { } clip)
                content.Add((clip.Left, clip.Top, clip.Right, clip.Bottom));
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
        var shape = canvas.TotalMatrix with { TransX = 0, TransY = 0 };
        _hasMoved |= shape != _shape;
        _shape = shape;

        var (scale, resting) = (ScaleOf(shape), RestingScale * Host.Current.Scene.PixelsPerUnit);
        var isFlipping = IsFlipping;
        var isGrowing = scale < 0.99f * resting;
        _goal = isGrowing ? Upright(resting) : isFlipping ? Upright(scale) : null;
        _isAwaited = _bitmap == null && isGrowing && (_isAwaited || scale < Speck * resting);
        if (_bitmap == null && !_isAwaited)
            Keep(isFlipping || isGrowing ? Draft(scale) : new KeptBitmap(this, shape));
        else if (_bitmap != null && scale > 3 * ScaleOf(_bitmap.Shape) && DraftScale > 1.5f * ScaleOf(_bitmap.Shape))
            Keep(Draft(scale));

        if (!IsSharp(shape) && !_isWatching)
            StartRoutine(Sharpen());

        canvas.Save();
        _bitmap?.Draw(canvas, Covered);
        canvas.Restore();
    }

    private protected override void ReleasePictures() => Forget();

    private KeptBitmap Draft(float scale) => new(this, Upright(Math.Min(scale, DraftScale)), isDraft: true);

    private bool IsSharp(SKMatrix shape) => _bitmap is { IsDraft: false } && _bitmap.Shape == shape;

    private void Keep(KeptBitmap bitmap)
    {
        bitmap.Paint(_entries);
        _bitmap?.Dispose();
        _bitmap = bitmap;
    }

    private IEnumerable<float> Sharpen()
    {
        _isWatching = true;
        do
        {
            yield return 0;
            var wanted = _hasMoved ? _goal : _shape;
            _hasMoved = false;
            if (_isAwaited && _bitmap == null)
                Appear();
            else if (wanted is { } shape && !IsSharp(shape))
                PaintNext(shape);
        }
        while (!IsSharp(_shape) && IsVisible);
        DropNext();
        _isWatching = false;
    }

    /// <summary>Many objects that grow together appear one in each frame.</summary>
    private void Appear()
    {
        if (!Host.Current.Scene.SpareTime.TakeTurn())
            return;
        Refresh();
        Keep(Draft(RestingScale * Host.Current.Scene.PixelsPerUnit / 2));
        Redraw();
    }

    private void PaintNext(SKMatrix shape)
    {
        Refresh();
        if (_next?.Bitmap.Shape != shape)
        {
            DropNext();
            var bitmap = new KeptBitmap(this, shape);
            _next = (bitmap, bitmap.PaintInSteps([.. _entries]).GetEnumerator());
        }
        if (!Host.Current.Scene.SpareTime.Spend(_next!.Value.Steps))
            return;

        _bitmap?.Dispose();
        (_bitmap, _next) = (_next.Value.Bitmap, null);
        Redraw();
    }

    private void Forget()
    {
        _bitmap?.Dispose();
        _bitmap = null;
        DropNext();
    }

    private void DropNext()
    {
        _next?.Steps.Dispose();
        _next = null;
    }

    /// <summary>By the height, which a flip leaves as it is.</summary>
    private static float ScaleOf(SKMatrix shape) => float.Hypot(shape.SkewX, shape.ScaleY);

    private static SKMatrix Upright(float scale) => SKMatrix.CreateScale(scale, scale);
}
