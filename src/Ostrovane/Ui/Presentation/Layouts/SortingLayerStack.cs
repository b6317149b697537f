namespace Ostrovane.Ui;

/// <summary>Knows the next free drawing order above everything on its canvas.</summary>
internal class SortingLayerStack : Component
{
    public int GetNextSortingOrder() => Highest(Object) + 1;

    private static int Highest(SceneObject from)
    {
        var highest = from.Get<Canvas>()?.SortingOrder ?? 0;
        foreach (var child in from.Children)
            if (child.Active)
                highest = Math.Max(highest, Highest(child));
        return Math.Max(0, highest);
    }
}
