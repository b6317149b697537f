/*
 * A navigation component with one parameterless method for each step of a fighter's turn, such as
 * moving, playing a card or reacting, besides the overrides Init and Reset. It keeps no state of
 * its own, and a call to any of its methods ends in NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class FighterActionsNav : NavigationComponent
{
    public override void Init(GameManager gameManager) => throw new NotImplementedException();

    public override void Reset(bool immediate) => throw new NotImplementedException();

    public void StartTurn() => throw new NotImplementedException();

    public void NextFighter() => throw new NotImplementedException();

    public void StartMove() => throw new NotImplementedException();

    public void PlayCard() => throw new NotImplementedException();

    public void PerformAction() => throw new NotImplementedException();

    public void Complete() => throw new NotImplementedException();

    public void React() => throw new NotImplementedException();

    public void DrawCard() => throw new NotImplementedException();

    public void FocusEnemy() => throw new NotImplementedException();

    public void EditDeck() => throw new NotImplementedException();
}
