/*
 * Takes card objects as a CardLayout; DoLayout throws NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class CardHandLayout : CardLayout
{
    public override void DoLayout(GameManager gameManager, List<SceneObject> cardObjects, bool immediate) => throw new NotImplementedException();
}
