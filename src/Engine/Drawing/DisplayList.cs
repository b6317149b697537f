using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>One visible object with everything that its parents decide for it.</summary>
internal readonly record struct DisplayEntry(SceneObject Object, Matrix3x2 Matrix, float Alpha, SKRect? Clip, bool TakesHits)
{
    public SKRect Bounds(Matrix3x2 toScreen, float margin)
    {
        var rect = Object.LocalRect;
        var overflow = Object.Overflow;
        rect.Inflate(overflow, overflow);
        var matrix = Matrix * toScreen;
        var (a, b) = (Vector2.Transform(new(rect.Left, rect.Top), matrix), Vector2.Transform(new(rect.Right, rect.Top), matrix));
        var (c, d) = (Vector2.Transform(new(rect.Right, rect.Bottom), matrix), Vector2.Transform(new(rect.Left, rect.Bottom), matrix));
        var (low, high) = (Vector2.Min(Vector2.Min(a, b), Vector2.Min(c, d)), Vector2.Max(Vector2.Max(a, b), Vector2.Max(c, d)));
        var bounds = new SKRect(low.X, low.Y, high.X, high.Y);
        bounds.Inflate(margin, margin);
        return bounds;
    }

    /// <summary>Whether a point of the world lies on the object.</summary>
    public bool Contains(Vector world)
    {
        if (Clip is { } clip && !(world.X >= clip.Left && world.X <= clip.Right && world.Y >= clip.Top && world.Y <= clip.Bottom))
            return false;
        var matrix = Matrix;
        var (x, y, area) = (world.X - matrix.M31, world.Y - matrix.M32, matrix.GetDeterminant());
        return area != 0 && Object.IsHit(new Vector((x * matrix.M22 - y * matrix.M21) / area, (y * matrix.M11 - x * matrix.M12) / area));
    }
}

/// <summary>What was visible at one revision, back to front.</summary>
internal sealed class Listing : List<DisplayEntry>
{
    public bool IsForHits { get; init; }

    public int Revision { get; set; } = -1;
}

/// <summary>All visible objects, back to front.</summary>
internal static class DisplayList
{
    [ThreadStatic]
    private static List<(int Order, DisplayEntry Entry)>? _layers;

    /// <summary>The scene's own list: it changes with the next call after a change.</summary>
    public static List<DisplayEntry> Of(Scene scene) => Update(scene.Shown, scene.Root);

    /// <summary>The same without all that the pointer passes through, which is most of the table.</summary>
    public static List<DisplayEntry> InReach(Scene scene) => Update(scene.InReach, scene.Root);

    /// <summary>What is visible below the object, seen from its pivot.</summary>
    public static void FindBelow(SceneObject top, Listing result)
    {
        result.Clear();
        AddLayer(new DisplayEntry(top, Matrix3x2.Identity, 1, null, false), result, isInside: true);
    }

    /// <summary>The front-most object at this place of the world at which the pointer stops.</summary>
    public static SceneObject? FindHit(List<DisplayEntry> list, Vector position, SceneObject? except = null)
    {
        var entries = CollectionsMarshal.AsSpan(list);
        for (var i = entries.Length - 1; i >= 0; i--)
        {
            ref var entry = ref entries[i];
            if (entry.TakesHits && entry.Object.HitTarget && entry.Contains(position) && (except == null || !entry.Object.IsInside(except)))
                return entry.Object;
        }
        return null;
    }

    private static Listing Update(Listing list, SceneObject root)
    {
        if (list.Revision == SceneObject.Revision)
            return list;

        list.Clear();
        if (root.Active)
            AddLayer(new DisplayEntry(root, root.WorldMatrix, 1, null, true), list);
        list.Revision = SceneObject.Revision;
        return list;
    }

    /// <summary>A layer first shows what has no drawing order of its own, then the layers in it by their order.</summary>
    private static void AddLayer(in DisplayEntry top, Listing result, bool isInside = false)
    {
        // One list serves all levels: each uses what lies beyond the layers of those around it.
        var layers = _layers ??= [];
        var first = layers.Count;
        if (isInside)
            WalkChildren(top, result, layers, first);
        else
            Walk(top, result, layers, first);
        for (var i = first; i < layers.Count; i++)
            AddLayer(layers[i].Entry, result);
        layers.RemoveRange(first, layers.Count - first);
    }

    private static void Walk(in DisplayEntry entry, Listing result, List<(int Order, DisplayEntry Entry)> layers, int first)
    {
        var current = entry.Object;
        var shown = entry with { Alpha = entry.Alpha * current.Alpha, TakesHits = entry.TakesHits && !current.PassesHits };
        if (shown.Alpha <= 0)
            return;
        result.Add(shown);
        if (current.Children.Count > 0 && current is not Flattened)
            WalkChildren(shown, result, layers, first);
    }

    private static void WalkChildren(in DisplayEntry parent, Listing result, List<(int Order, DisplayEntry Entry)> layers, int first)
    {
        var clip = parent.Object.ClipsChildren ? Narrow(parent.Clip, parent.Bounds(Matrix3x2.Identity, 0)) : parent.Clip;
        var children = parent.Object.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!child.Active || child.PassesHits && result.IsForHits)
                continue;
            var entry = new DisplayEntry(child, child.LocalMatrix * parent.Matrix, parent.Alpha, clip, parent.TakesHits);
            if (child.Layer is { } canvas)
                Insert(canvas.SortingOrder, entry);
            else
                Walk(entry, result, layers, first);
        }

        // Behind all of the same order that came before.
        void Insert(int order, in DisplayEntry entry)
        {
            var place = layers.Count;
            while (place > first && layers[place - 1].Order > order)
                place--;
            layers.Insert(place, (order, entry));
        }
    }

    private static SKRect Narrow(SKRect? outer, SKRect inner)
    {
        if (outer is not { } window)
            return inner;
        return new SKRect(
            Math.Max(window.Left, inner.Left), Math.Max(window.Top, inner.Top),
            Math.Min(window.Right, inner.Right), Math.Min(window.Bottom, inner.Bottom));
    }
}
