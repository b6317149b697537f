/*
 * Declares a NavigationComponent with three title types, whose overrides throw
 * NotImplementedException, even for a null fighter.
 */
namespace Ostrovane.Ui;

internal class TitleNav : NavigationComponent
{
    public enum TitleType { Fighter, Enemy, Stage }

    public override void Init(GameManager gameManager) => throw new NotImplementedException();

    public override void SetFixedDisplay(FighterModel? fighter) => throw new NotImplementedException();

    public override void Reset(bool immediate) => throw new NotImplementedException();
}
