namespace Ostrovane.Ui;

/// <summary>Knows the next free drawing order above everything on its canvas.</summary>
internal class SortingLayerStack : Component
{
    public int GetNextSortingOrder() => Highest(Object) + 1;

    private static int Highest(SceneObject from)
    {
        var highest = from.Get<Canvas>()?.SortingOrder ?? 0;
        for (var i = 0; i < from.Children.Count; i++)
            if (from.Children[i] is { Active: true } and not Flattened and var child)
                highest = Math.Max(highest, Highest(child));
        return Math.Max(0, highest);
    }
}
