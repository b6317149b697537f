/*
 * Sets the common contract for arranging card objects: subclasses supply DoLayout, while the
 * shared scale and sorting helpers throw NotImplementedException.
 */
namespace Ostrovane.Ui;

internal abstract class CardLayout : Component
{
    public abstract void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate);

    public float GetScaleFactor() => throw new NotImplementedException();

    public void InitSortingOrder(List<SceneObject> cardObjects) => throw new NotImplementedException();
}
