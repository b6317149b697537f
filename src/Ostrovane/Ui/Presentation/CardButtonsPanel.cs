/*
 * Offers the calls for filling a card's button panel: set up from a card, with or without a given
 * caption list, add single buttons, lay them out, hide them or fetch them. Each call throws
 * NotImplementedException, so no button list is held here.
 */
namespace Ostrovane.Ui;

/// <summary>The action buttons beside a card.</summary>
internal class CardButtonsPanel : Component
{
    public void InitButtons(GameManager gameManager, CardModel cardModel, CardImage cardImage, Action<string> actionCallback) => throw new NotImplementedException();

    public void InitButtons(GameManager gameManager, CardModel cardModel, CardImage cardImage, Action<string> actionCallback, List<string> captions) => throw new NotImplementedException();

    public void InitButtonList() => throw new NotImplementedException();

    public void InitButton(string caption) => throw new NotImplementedException();

    public void LayoutButtons() => throw new NotImplementedException();

    public List<SceneObject> GetButtons() => throw new NotImplementedException();

    public void HideButtons() => throw new NotImplementedException();
}
