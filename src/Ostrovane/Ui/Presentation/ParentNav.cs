/*
 * Overrides the navigation calls Init, SetFixedDisplay, Clear and Reset, each of which throws
 * NotImplementedException, so no call here changes any state.
 */
namespace Ostrovane.Ui;

internal class ParentNav : NavigationComponent
{
    public override void Init(GameManager gameManager) => throw new NotImplementedException();

    public override void SetFixedDisplay(FighterModel? fighter) => throw new NotImplementedException();

    public override void Clear() => throw new NotImplementedException();

    public override void Reset(bool immediate) => throw new NotImplementedException();
}
