/*
 * Declares a NavigationComponent in which the Init and Reset overrides and the four actions throw
 * NotImplementedException, so no call to them returns to its caller.
 */
namespace Ostrovane.Ui;

internal class StageActionsNav : NavigationComponent
{
    public override void Init(GameManager gameManager) => throw new NotImplementedException();

    public override void Reset(bool immediate) => throw new NotImplementedException();

    public void FighterTurn() => throw new NotImplementedException();

    public void ActivateCard() => throw new NotImplementedException();

    public void DrawCard() => throw new NotImplementedException();

    public void EditDeck() => throw new NotImplementedException();
}
