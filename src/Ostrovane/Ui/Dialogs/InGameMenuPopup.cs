/*
 * Declares a component for a main menu over a game; each member throws NotImplementedException
 * when called.
 */
namespace Ostrovane.Ui;

internal class InGameMenuPopup : Component
{
    public static SceneObject Create() => throw new NotImplementedException();

    public void ShowMainMenu(GameManager gameManager) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();
}
