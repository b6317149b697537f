/*
 * Holds an alignment, a shade and a shrink flag for placing an object; both UpdateMainLayout
 * overloads throw NotImplementedException, and subclasses can override the second.
 */
namespace Ostrovane.Ui;

internal class MainLayout : Component
{
    public enum LayoutAlignment { None, Center, Navigation, Board }

    internal LayoutAlignment _layoutAlignment;
    internal SceneObject? _shader;
    internal bool _isShrinkToMatch;

    public void UpdateMainLayout(SceneObject nav, SceneObject board) => throw new NotImplementedException();

    public virtual void UpdateMainLayout(SceneObject nav, SceneObject board, LayoutAlignment layoutAlignment) => throw new NotImplementedException();
}
