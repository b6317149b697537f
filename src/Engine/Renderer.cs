/*
 * Repaints only the pixel rectangles in which the scene's display list differs from that of the
 * previous call. Draw lists the scene as Drawn records, lets Changes compare them with the last
 * ones, and hands each differing rectangle to DrawArea, which clears it and has DrawEntry paint
 * from back to front. Since the rest is left alone, the canvas must still hold the previous frame;
 * when it does not, the caller has to pass everything.
 */
using System.Numerics;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Draws the scene, and only where it has changed since the last time.</summary>
public sealed class Renderer(Scene scene)
{
    private const float Overlap = 16;

    private List<Drawn> _shown = [];
    private int _revision = -1;
    private SKSizeI _pixels;

    /// <summary>
    /// SceneObject.Revision is counted per thread, so the answer holds only on the thread that
    /// changes the scene.
    /// </summary>
    public bool IsUpToDate => _revision == SceneObject.Revision;

    /// <summary>Draws what has changed and answers the redrawn pixels, empty when nothing had to be.</summary>
    public SKRectI Draw(SKCanvas canvas, SKSizeI pixels, bool everything = false)
    {
        if (!everything && pixels == _pixels && IsUpToDate)
            return SKRectI.Empty;

        var isWhole = everything || pixels != _pixels;
        _pixels = pixels;
        // Taken before listing and painting, so a change made during either leaves IsUpToDate
        // false and the next call draws it.
        _revision = SceneObject.Revision;
        var list = DisplayList.Of(scene);
        var toPixels = Matrix3x2.CreateScale(scene.PixelsPerUnit, -scene.PixelsPerUnit) * Matrix3x2.CreateTranslation(pixels.Width / 2f, pixels.Height / 2f);
        var now = list.Select(entry => new Drawn(entry, entry.Object.Look, entry.Bounds(toPixels, Overlap))).ToList();
        var whole = new SKRect(0, 0, pixels.Width, pixels.Height);
        var areas = isWhole ? [whole] : Changes(_shown, now, whole);
        _shown = now;

        var redrawn = SKRect.Empty;
        foreach (var area in areas)
        {
            DrawArea(canvas, area, now, toPixels);
            redrawn = redrawn.IsEmpty ? area : SKRect.Union(redrawn, area);
        }
        return SKRectI.Ceiling(redrawn);
    }

    private static void DrawArea(SKCanvas canvas, SKRect area, List<Drawn> entries, Matrix3x2 toPixels)
    {
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Clear(SKColors.Black);
        // Painting starts at the topmost entry that hides the area; when none does, FindLastIndex
        // gives -1 and the loop begins at entry 0.
        var first = Math.Max(0, entries.FindLastIndex(drawn => Covers(drawn.Entry, area, toPixels)));
        foreach (var (entry, _, bounds) in entries.Skip(first))
        {
            if (!bounds.IntersectsWith(area))
                continue;
            DrawEntry(canvas, entry, toPixels);
        }
        canvas.Restore();
    }

    /// <summary>Whether the entry hides all that lies behind it in this area, which then need not be painted.</summary>
    private static bool Covers(DisplayEntry entry, SKRect area, Matrix3x2 toPixels)
    {
        if (entry is not { Object: Image { IsOpaque: true }, Alpha: >= 1, Clip: null, Matrix: { M12: 0, M21: 0 } })
            return false;
        const float roundingError = 0.1f;
        return entry.Bounds(toPixels, roundingError).Contains(area);
    }

    internal static void DrawEntry(SKCanvas canvas, DisplayEntry entry, Matrix3x2 toPixels)
    {
        canvas.Save();
        canvas.Concat(ToSkia(toPixels));
        if (entry.Clip is { } clip)
            canvas.ClipRect(clip);
        canvas.Concat(ToSkia(entry.Matrix));
        var rect = entry.Object.LocalRect;
        canvas.Translate(rect.MidX, rect.MidY);
        // Undoes the y flip of toPixels, so Paint works with y down and its origin at the
        // rectangle's centre.
        canvas.Scale(1, -1);
        if (entry.Alpha < 1)
        {
            using var paint = new SKPaint { Color = SKColors.White.WithAlpha((byte)(255 * Math.Clamp(entry.Alpha, 0, 1))) };
            // The layer blends the finished object once; fading each stroke instead would let
            // overlapping parts show through.
            canvas.SaveLayer(paint);
            entry.Object.Paint(canvas);
            canvas.Restore();
        }
        else
        {
            entry.Object.Paint(canvas);
        }
        canvas.Restore();
    }

    /// <summary>The places where the two frames differ, merged where they overlap.</summary>
    private static List<SKRect> Changes(List<Drawn> before, List<Drawn> now, SKRect whole)
    {
        var places = new Dictionary<SceneObject, int>(before.Count);
        for (var i = 0; i < before.Count; i++)
            places[before[i].Entry.Object] = i;

        var areas = new List<SKRect>();
        var furthest = -1;
        foreach (var drawn in now)
        {
            if (!places.Remove(drawn.Entry.Object, out var place))
            {
                Add(drawn.Bounds);
                continue;
            }
            var old = before[place];
            // A place below the furthest means that the entry now lies above one it was below.
            // From A B C to C A B, C sets furthest to 2, so A (0) and B (1) are repainted, which
            // covers wherever they overlap C.
            if (place < furthest || old != drawn)
            {
                Add(old.Bounds);
                Add(drawn.Bounds);
            }
            furthest = Math.Max(furthest, place);
        }
        foreach (var place in places.Values)
            Add(before[place].Bounds);
        return areas;

        void Add(SKRect area)
        {
            // The extra pixel makes up for flooring the left edge: from 10.9 with width 5 the
            // right edge is 15.9, but 10 + 5 stops at 15.
            area = SKRect.Create(MathF.Floor(area.Left), MathF.Floor(area.Top), MathF.Ceiling(area.Width) + 1, MathF.Ceiling(area.Height) + 1);
            area.Intersect(whole);
            if (area.Width <= 0 || area.Height <= 0)
                return;
            for (var i = 0; i < areas.Count; i++)
            {
                if (!areas[i].IntersectsWithInclusive(area))
                    continue;
                area.Union(areas[i]);
                areas.RemoveAt(i);
                // The grown area may now touch rectangles already passed, so the search restarts;
                // the list thus stays free of overlaps.
                i = -1;
            }
            areas.Add(area);
        }
    }

    private static SKMatrix ToSkia(Matrix3x2 matrix) => new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

    private sealed record Drawn(DisplayEntry Entry, int Look, SKRect Bounds);
}
