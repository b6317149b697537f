/*
 * Declares a component whose one method, GetNextSortingOrder, throws NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class SortingLayerStack : Component
{
    public int GetNextSortingOrder() => throw new NotImplementedException();
}
