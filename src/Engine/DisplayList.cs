/*
 * Flattens the scene tree into a list in painting order, where each entry carries the matrix,
 * alpha, clip and hit flag gathered from its parents. AddLayer walks the tree depth first, sets
 * aside children that have a Layer, and afterwards appends them by sorting order through a
 * recursive call. FindHit reads the same list from its end, so what is painted last is hit first.
 */
using System.Numerics;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>One visible object with everything that its parents decide for it.</summary>
internal readonly record struct DisplayEntry(SceneObject Object, Matrix3x2 Matrix, float Alpha, SKRect? Clip, bool TakesHits)
{
    /// <summary>
    /// The upright box around the four transformed corners: a 2 by 2 rectangle turned by 45 degrees
    /// gives a box about 2.83 wide. Overflow is added before the transform and scales with the
    /// object, margin after it, in target units.
    /// </summary>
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
        // A matrix scaled to zero has no inverse, so such an object is not hit.
        return Matrix3x2.Invert(Matrix, out var inverse) && Object.IsHit(Vector2.Transform(world, inverse));
    }
}

/// <summary>All visible objects, back to front.</summary>
internal static class DisplayList
{
    public static List<DisplayEntry> Of(Scene scene)
    {
        var result = new List<DisplayEntry>(1024);
        if (scene.Root.Active)
            AddLayer(scene.Root, scene.Root.WorldMatrix, 1, null, true, result);
        return result;
    }

    /// <summary>What is visible below the object, seen from its pivot.</summary>
    public static List<DisplayEntry> Below(SceneObject top)
    {
        var result = new List<DisplayEntry>(64);
        // The top object is not listed itself and its own alpha is left out. With takesHits false,
        // FindHit finds nothing in this list.
        AddLayer(top, Matrix3x2.Identity, 1, null, false, result, isInside: true);
        return result;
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
    private static void AddLayer(SceneObject top, Matrix3x2 matrix, float alpha, SKRect? clip, bool takesHits, List<DisplayEntry> result, bool isInside = false)
    {
        // Belongs to this call alone, so orders compare only within one enclosing layer: order 100
        // inside a layer of order 1 still lies behind a sibling layer of order 2.
        var layers = new List<(int Order, DisplayEntry Entry)>();
        if (isInside)
            WalkChildren(top, matrix, alpha, clip, takesHits);
        else
            Walk(top, matrix, alpha, clip, takesHits);
        // OrderBy is stable, so layers of equal order keep their tree order.
        foreach (var (_, entry) in layers.OrderBy(layer => layer.Order))
            AddLayer(entry.Object, entry.Matrix, entry.Alpha, entry.Clip, entry.TakesHits, result);

        void Walk(SceneObject current, Matrix3x2 world, float opacity, SKRect? window, bool hits)
        {
            opacity *= current.Alpha;
            hits &= !current.PassesHits;
            // Drops everything below as well, layers included, since alpha multiplies downwards:
            // 0.5 within 0.5 shows at 0.25.
            if (opacity <= 0)
                return;
            result.Add(new DisplayEntry(current, world, opacity, window, hits));
            // Its children get no entries here, so they cannot be hit through this list.
            if (current is Flattened flattened)
                flattened.Refresh();
            else
                WalkChildren(current, world, opacity, window, hits);
        }

        void WalkChildren(SceneObject current, Matrix3x2 world, float opacity, SKRect? window, bool hits)
        {
            // Narrows the window for the children only; the object's own entry keeps the outer
            // one. A turned object clips to its upright box.
            if (current.ClipsChildren)
                window = Narrow(window, new DisplayEntry(current, world, 1, null, hits).Bounds(Matrix3x2.Identity, 0));
            foreach (var child in current.Children)
            {
                if (!child.Active)
                    continue;
                var childWorld = child.LocalMatrix * world;
                // A layer still inherits matrix, alpha and clip from its parent; only its place in
                // the order changes.
                if (child.Layer is { } canvas)
                    layers.Add((canvas.SortingOrder, new DisplayEntry(child, childWorld, opacity, window, hits)));
                else
                    Walk(child, childWorld, opacity, window, hits);
            }
        }
    }

    private static SKRect Narrow(SKRect? outer, SKRect inner)
    {
        if (outer is not { } window)
            return inner;
        // Windows that do not meet give an inverted rectangle: 0 to 10 with 20 to 30 has Left 20
        // and Right 10, and Contains then refuses every point.
        return new SKRect(Math.Max(window.Left, inner.Left), Math.Max(window.Top, inner.Top), Math.Min(window.Right, inner.Right), Math.Min(window.Bottom, inner.Bottom));
    }
}
