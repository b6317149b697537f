/*
 * Declares a component that previews a list of cards as a task; each member throws
 * NotImplementedException when called.
 */
namespace Ostrovane.Ui;

internal class CardsPreviewPopup : Component
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task PreviewCards(GameManager gameManager, List<CardModel> cardModels, bool showShader, bool isEdit) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();
}
