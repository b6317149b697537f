/*
 * A navigation component whose methods, the overrides Init and Reset included, throw
 * NotImplementedException when called.
 */
namespace Ostrovane.Ui;

internal class EnemyActionsNav : NavigationComponent
{
    public override void Init(GameManager gameManager) => throw new NotImplementedException();

    public override void Reset(bool immediate) => throw new NotImplementedException();

    public void ActivateCard() => throw new NotImplementedException();
}
