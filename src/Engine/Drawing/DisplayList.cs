using System.Numerics;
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
        Span<Vector2> corners =
        [
            Vector2.Transform(new(rect.Left, rect.Top), matrix), Vector2.Transform(new(rect.Right, rect.Top), matrix),
            Vector2.Transform(new(rect.Right, rect.Bottom), matrix), Vector2.Transform(new(rect.Left, rect.Bottom), matrix),
        ];
        var bounds = new SKRect(corners[0].X, corners[0].Y, corners[0].X, corners[0].Y);
        foreach (var corner in corners)
            bounds = new SKRect(Math.Min(bounds.Left, corner.X), Math.Min(bounds.Top, corner.Y), Math.Max(bounds.Right, corner.X), Math.Max(bounds.Bottom, corner.Y));
        bounds.Inflate(margin, margin);
        return bounds;
    }

    /// <summary>Whether a point of the world lies on the object.</summary>
    public bool Contains(Vector world)
    {
        if (Clip is { } clip && !(world.X >= clip.Left && world.X <= clip.Right && world.Y >= clip.Top && world.Y <= clip.Bottom))
            return false;
        return Matrix3x2.Invert(Matrix, out var inverse) && Object.IsHit(Vector2.Transform(world, inverse));
    }
}

/// <summary>All visible objects, back to front.</summary>
internal static class DisplayList
{
    [ThreadStatic]
    private static List<(int Order, DisplayEntry Entry)>? _layers;

    /// <summary>The scene's own list: it changes with the next call after a change.</summary>
    public static List<DisplayEntry> Of(Scene scene)
    {
        var (list, revision) = (scene.DisplayList, SceneObject.Revision);
        if (revision == scene.DisplayListRevision)
            return list;

        list.Clear();
        if (scene.Root.Active)
            AddLayer(new DisplayEntry(scene.Root, scene.Root.WorldMatrix, 1, null, true), list);
        scene.DisplayListRevision = revision;
        return list;
    }

    /// <summary>What is visible below the object, seen from its pivot.</summary>
    public static void FindBelow(SceneObject top, List<DisplayEntry> result)
    {
        result.Clear();
        AddLayer(new DisplayEntry(top, Matrix3x2.Identity, 1, null, false), result, isInside: true);
    }

    /// <summary>The front-most object at this place of the world at which the pointer stops.</summary>
    public static SceneObject? FindHit(List<DisplayEntry> list, Vector position, SceneObject? except = null)
    {
        for (var i = list.Count - 1; i >= 0; i--)
            if (list[i].TakesHits && list[i].Object.HitTarget && list[i].Contains(position) && (except == null || !list[i].Object.IsInside(except)))
                return list[i].Object;
        return null;
    }

    /// <summary>A layer first shows what has no drawing order of its own, then the layers in it by their order.</summary>
    private static void AddLayer(in DisplayEntry top, List<DisplayEntry> result, bool isInside = false)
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

    private static void Walk(in DisplayEntry entry, List<DisplayEntry> result, List<(int Order, DisplayEntry Entry)> layers, int first)
    {
        var current = entry.Object;
        var shown = entry with { Alpha = entry.Alpha * current.Alpha, TakesHits = entry.TakesHits && !current.PassesHits };
        if (shown.Alpha <= 0)
            return;
        result.Add(shown);
        if (current.Children.Count > 0 && current is not Flattened)
            WalkChildren(shown, result, layers, first);
    }

    private static void WalkChildren(in DisplayEntry parent, List<DisplayEntry> result, List<(int Order, DisplayEntry Entry)> layers, int first)
    {
        var clip = parent.Object.ClipsChildren ? Narrow(parent.Clip, parent.Bounds(Matrix3x2.Identity, 0)) : parent.Clip;
        var children = parent.Object.Children;
        for (var i = 0; i < children.Count; i++)
        {
            var child = children[i];
            if (!child.Active)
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
        return new SKRect(Math.Max(window.Left, inner.Left), Math.Max(window.Top, inner.Top), Math.Min(window.Right, inner.Right), Math.Min(window.Bottom, inner.Bottom));
    }
}
