/*
 * Declares a component that shows an icon key as a task; each member throws
 * NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class IconKeyPopup : Component
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task ShowIconKey() => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();
}
