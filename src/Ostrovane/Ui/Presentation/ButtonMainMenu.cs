/*
 * Both the layout and the menu call throw NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class ButtonMainMenu : Component
{
    public void UpdateLayout(bool anchorLeft) => throw new NotImplementedException();

    public void ShowMenu() => throw new NotImplementedException();
}
