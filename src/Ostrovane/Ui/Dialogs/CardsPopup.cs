/*
 * Declares a component that zooms a list of cards and closes with or without its shader; each
 * member throws NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class CardsPopup : Component
{
    public static SceneObject Create() => throw new NotImplementedException();

    public void ZoomCards(GameManager gameManager, List<CardModel> cardModels) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public void ClosePopupAndShader() => throw new NotImplementedException();
}
