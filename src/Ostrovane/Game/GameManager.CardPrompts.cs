/*
 * Declares the prompts that show cards and let the player act on them. Those that return a Task
 * can be awaited, so an effect can hold its next step until the prompt is over; the void ones give
 * the caller nothing to wait for. Where a choice is made, the action to run on a card is passed in
 * as a callback and the result comes back as a bool or a number.
 */
namespace Ostrovane.Game;

partial class GameManager
{
    /// <summary>
    /// Both the card and the popup may be null, so test the result before using it.
    /// </summary>
    public CardPopup? ZoomCard(CardModel? cardModel) => throw new NotImplementedException();
    public void ZoomCards(List<CardModel> cardModels) => throw new NotImplementedException();
    public void ZoomCardAndActivate(CardModel? cardModel) => throw new NotImplementedException();
    public Task ShowDrawnCard(CardModel? cardModel) => throw new NotImplementedException();
    public Task ShowDrawnCard(CardModel? cardModel, bool isShaderClear, bool isClickToReveal) => throw new NotImplementedException();
    public Task RevealCardNoFlip(CardModel? cardModel, bool isShaderClear, bool isClickToReveal) => throw new NotImplementedException();
    public Task RevealCardThenFlip(CardModel? cardModel, bool isShaderClear) => throw new NotImplementedException();
    public Task ZoomCardAndCustomAction(CardModel? cardModel, CardModel.CustomCardAction customCardAction) => throw new NotImplementedException();
    public Task<bool> ZoomCardCustomAction(CardModel? cardModel, string caption, CardModel.CustomCardAction customCardAction, bool required, bool reveal) => throw new NotImplementedException();
    /// <summary>
    /// Captions and actions come as two separate lists; the signature does not tie their lengths
    /// together, so keep them in step.
    /// </summary>
    public Task<bool> ZoomCardCustomAction(CardModel? cardModel, List<string> captions, List<CardModel.CustomCardAction> customCardActions, bool required, bool reveal) => throw new NotImplementedException();
    /// <summary>
    /// Here required is a number, paired with max, and not the yes or no of ZoomCardCustomAction.
    /// </summary>
    public Task<int> ZoomCardsCustomAction(List<CardModel> cardModels, int required, int max, string instructions, string caption, CardModel.CustomCardAction customCardAction) => throw new NotImplementedException();
    /// <summary>
    /// The swipeUp flag stands before the callback, so it cannot simply be appended to a call of
    /// the shorter overload.
    /// </summary>
    public Task<int> ZoomCardsCustomAction(List<CardModel> cardModels, int required, int max, string instructions, string caption, bool swipeUp, CardModel.CustomCardAction customCardAction) => throw new NotImplementedException();
    public Task<int> DiscardCards(List<CardModel> cardModels, int required, int max, string instructions) => throw new NotImplementedException();
    public Task<int> DiscardCards(List<CardModel> cardModels, int required, int max, string instructions, bool swipeUp) => throw new NotImplementedException();
    public Task EnforceHandSizeLimits() => throw new NotImplementedException();
}
