/*
 * Show throws NotImplementedException whatever text and state it is given.
 */
namespace Ostrovane.Ui;

internal class Achievement : Component
{
    public void Show(string text, bool isOn) => throw new NotImplementedException();
}
