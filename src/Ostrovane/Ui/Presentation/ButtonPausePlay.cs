/*
 * Every method, from layout to click handling, throws NotImplementedException, so no state of the
 * button is kept here.
 */
namespace Ostrovane.Ui;

internal class ButtonPausePlay : Component
{
    public void UpdateLayout(bool anchorLeft) => throw new NotImplementedException();

    public void ShowPauseButton() => throw new NotImplementedException();

    public void ShowPlayButton() => throw new NotImplementedException();

    public void HideButton() => throw new NotImplementedException();

    public void OptionClicked() => throw new NotImplementedException();
}
