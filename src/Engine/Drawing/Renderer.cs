using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Draws the scene, and only where it has changed since the last time.</summary>
public sealed class Renderer
{
    /// <summary>How far anything may paint beyond its rectangle and its overflow, in units: outlines, shadows, leaning ends.</summary>
    internal const float Overlap = 16;

    /// <summary>So many pixels along the edge of an opaque object may be smoothed or rounded away.</summary>
    private const int SoftEdge = 2;

    /// <summary>
    /// So many seconds after a frame, when the screen next rests, the memory is given back that has become free. Not sooner: what is
    /// soon needed again takes long to come by.
    /// </summary>
    private const double TidyingDelay = 30;

    private readonly Scene _scene;
    private readonly Backdrop _backdrop;
    private List<Drawn> _shown = [];
    private List<Drawn> _before = [];
    private int _revision = -1;
    private SKSizeI _pixels;
    private Matrix3x2 _toPixels;
    private IEnumerator<PaintStep>? _preparing;
    private double? _tidyingDue;

    public Renderer(Scene scene)
    {
        _scene = scene;
        _backdrop = new Backdrop(DrawEntries);
    }

    public bool IsUpToDate => _revision == SceneObject.Revision;

    /// <summary>Pictures are still to be painted for later.</summary>
    public bool IsBusy => _preparing != null || _scene.Foreseen.Count > 0;

    /// <summary>Draws what has changed and answers the redrawn pixels, empty when nothing had to be.</summary>
    public SKRectI Draw(SKCanvas canvas, SKSizeI pixels, bool everything = false)
    {
        if (!everything && pixels == _pixels && IsUpToDate)
        {
            PrepareForeseen();
            Tidy();
            return SKRectI.Empty;
        }

        var start = Stopwatch.GetTimestamp();
        var isWhole = everything || pixels != _pixels;
        _pixels = pixels;
        ListShown();
        var shown = CollectionsMarshal.AsSpan(_shown);
        var changes = new Changes(isWhole ? [] : CollectionsMarshal.AsSpan(_before), shown, pixels);
        _backdrop.Follow(isWhole ? [] : shown[..Math.Min(changes.FirstLarge ?? shown.Length, CountBehindShade())], pixels);

        var redrawn = SKRectI.Empty;
        foreach (var area in isWhole ? [SKRectI.Create(pixels)] : changes.Areas)
        {
            DrawArea(canvas, area);
            redrawn = redrawn.IsEmpty ? area : SKRectI.Union(redrawn, area);
        }
        SpriteCache.Current.EndFrame(pixels);
        _tidyingDue ??= Time.Now + TidyingDelay;
        _scene.SpareTime.Drawing = Stopwatch.GetElapsedTime(start);
        return redrawn;
    }

    private void ListShown()
    {
        _revision = SceneObject.Revision;
        var scale = _scene.PixelsPerUnit;
        _toPixels = Matrix3x2.CreateScale(scale, -scale) * Matrix3x2.CreateTranslation(_pixels.Width / 2f, _pixels.Height / 2f);
        (_shown, _before) = (_before, _shown);
        _shown.Clear();
        var margin = Overlap * Math.Max(1, scale);
        foreach (var entry in DisplayList.Of(_scene))
        {
            (entry.Object as Flattened)?.Refresh();
            (entry.Object as Image)?.KeepBitmap();
            if (entry.Object.GetType() != typeof(SceneObject))
                _shown.Add(new Drawn(entry, entry.Object.Look, entry.Bounds(_toPixels, margin), SolidOf(entry)));
        }
    }

    /// <summary>The colour that the front-most dialog lays over the screen will fade again, so it is kept out of the backdrop.</summary>
    private int CountBehindShade()
    {
        var screen = SKRect.Create(_pixels);
        var shade = _shown.FindLastIndex(drawn => drawn.Bounds.Contains(screen) && drawn.Entry.Object.Fill is { Alpha: > 0 and < 255 });
        return shade < 0 ? _shown.Count : shade;
    }

    private void PrepareForeseen()
    {
        if (IsBusy && _scene.SpareTime.Spend(_preparing ??= Steps().GetEnumerator()))
            _preparing = null;

        IEnumerable<PaintStep> Steps()
        {
            while (_scene.Foreseen.TryDequeue(out var images))
                foreach (var step in images.SelectMany(image => image.Prepare(_scene.PixelsPerUnit)))
                    yield return step;
        }
    }

    private void Tidy()
    {
        if (_tidyingDue == null || Time.Now < _tidyingDue)
            return;
        _tidyingDue = null;
        SystemMemory.GiveBackUnused();
    }

    private void DrawArea(SKCanvas canvas, SKRectI area)
    {
        if (FindFirst(area, _shown.Count) >= _backdrop.Count)
        {
            DrawEntries(canvas, area, 0, _shown.Count);
            return;
        }

        _backdrop.Draw(canvas, area);
        DrawEntries(canvas, area, _backdrop.Count, _shown.Count);
    }

    /// <summary>Paints these entries in the area, from an empty one when they are the back-most.</summary>
    private void DrawEntries(SKCanvas canvas, SKRectI area, int from, int to)
    {
        canvas.Save();
        canvas.ClipRect(area);

        // The place of each opaque entry is kept free until its turn has come.
        var first = Math.Max(from, FindFirst(area, to));
        for (var i = to - 1; i >= first; i--)
        {
            if (!_shown[i].Solid.IntersectsWith(area))
                continue;
            canvas.Save();
            canvas.ClipRect(SKRectI.Inflate(_shown[i].Solid, -SoftEdge, -SoftEdge), SKClipOperation.Difference);
        }
        if (from == 0)
            canvas.Clear(SKColors.Black);
        for (var i = first; i < to; i++)
        {
            if (_shown[i].Solid.IntersectsWith(area))
                canvas.Restore();
            if (_shown[i].Bounds.IntersectsWith(area))
                DrawEntry(canvas, _shown[i].Entry, _toPixels);
        }
        canvas.Restore();
    }

    /// <summary>The back-most of the first entries that can be seen in this area.</summary>
    private int FindFirst(SKRectI area, int count)
    {
        var first = count - 1;
        while (first > 0 && !_shown[first].Solid.Contains(area))
            first--;
        return Math.Max(0, first);
    }

    /// <summary>The pixels in which the entry hides all that lies behind it.</summary>
    private SKRectI SolidOf(DisplayEntry entry)
    {
        if (entry is not { Object.IsOpaque: true, Alpha: >= 1, Clip: null, Matrix: { M12: 0, M21: 0 } })
            return SKRectI.Empty;
        const float roundingError = 0.1f;
        var bounds = entry.Bounds(_toPixels, roundingError);
        var inner = SKRectI.Inflate(SKRectI.Round(bounds), -SoftEdge, -SoftEdge);
        var solid = new SKRectI(
            bounds.Left <= 0 ? 0 : inner.Left, bounds.Top <= 0 ? 0 : inner.Top,
            bounds.Right >= _pixels.Width ? _pixels.Width : inner.Right, bounds.Bottom >= _pixels.Height ? _pixels.Height : inner.Bottom);
        return Math.Min(solid.Width, solid.Height) > 2 * SoftEdge ? solid : SKRectI.Empty;
    }

    internal static void DrawEntry(SKCanvas canvas, DisplayEntry entry, Matrix3x2 toPixels)
    {
        var outside = canvas.Save();
        canvas.Concat(ToSkia(toPixels));
        if (entry.Clip is { } clip)
            canvas.ClipRect(clip);
        canvas.Concat(ToSkia(entry.Matrix));
        var rect = entry.Object.LocalRect;
        canvas.Translate(rect.MidX, rect.MidY);
        canvas.Scale(1, -1);
        var shape = new SKRect(-rect.Width / 2, -rect.Height / 2, rect.Width / 2, rect.Height / 2);
        if (entry.Object.Fill is { } color)
        {
            using var paint = new SKPaint { Color = color.WithAlpha(ToByte(color.Alpha / 255f * entry.Alpha)) };
            canvas.DrawRect(shape, paint);
        }
        else if (entry.Alpha < 1 && entry.Object.GetType() == typeof(Image))
        {
            // One bitmap can be drawn see-through as it is.
            Host.Current.Guard(() => ((Image)entry.Object).Paint(canvas, entry.Alpha));
        }
        else if (entry.Alpha < 1)
        {
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha(ToByte(entry.Alpha)) };
            var reach = entry.Object.Overflow + Overlap;
            canvas.SaveLayer(SKRect.Inflate(shape, reach, reach), paint);
            Paint(entry.Object, canvas);
        }
        else
        {
            Paint(entry.Object, canvas);
        }
        canvas.RestoreToCount(outside);

        static byte ToByte(float opacity) => (byte)MathF.Round(255 * Math.Clamp(opacity, 0, 1));
    }

    /// <summary>One object that cannot be painted must not take the others with it.</summary>
    private static void Paint(SceneObject painted, SKCanvas canvas) =>
        Host.Current.Guard((Object: painted, Canvas: canvas), static call => call.Object.Paint(call.Canvas));

    internal static SKMatrix ToSkia(Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);
}
