/*
 * Declares a gameplay popup that takes cards, a required and a maximum count, texts and a custom
 * card action, and promises an int as a task; each member throws NotImplementedException when
 * called.
 */
namespace Ostrovane.Ui;

internal class CardsCustomActionPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task<int> ZoomCardsAction(GameManager gameManager, List<CardModel> cardModels, int required, int max, bool requireConfirm, string instructions, string caption, bool swipeUp, CardModel.CustomCardAction customCardAction) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
