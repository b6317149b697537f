/*
 * Extends CardLayout with button areas that are handed over as a list, shown and tested for fit;
 * its methods throw NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class CardSpreadLayout : CardLayout
{
    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate) => throw new NotImplementedException();

    public void SetButtonAreas(List<SceneObject> buttonAreas) => throw new NotImplementedException();

    public void ShowButtons() => throw new NotImplementedException();

    public bool CanButtonsFit() => throw new NotImplementedException();
}
