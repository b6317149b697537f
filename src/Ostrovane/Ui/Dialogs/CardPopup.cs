/*
 * Declares the operations of a popup that shows a card, from revealing and zooming to custom
 * actions and pausing. Only IsPaused returns a value, read from _isPaused; the other methods throw
 * NotImplementedException. The methods that return a task are not async, so the exception reaches
 * the caller at the call itself, before there is a task to await.
 */
namespace Ostrovane.Ui;

internal class CardPopup : GameplayPopup
{
    /// <summary>
    /// False until other code in the assembly sets it, since PausePopup and UnPausePopup throw
    /// without touching it.
    /// </summary>
    internal bool _isPaused;

    public static SceneObject Create() => throw new NotImplementedException();

    public Task ShowDrawnCard(GameManager gameManager, CardModel cardModel, bool isShaderClear, bool isClickToReveal) => throw new NotImplementedException();

    public Task RevealCardNoFlip(GameManager gameManager, CardModel cardModel, bool isShaderClear, bool isClickToReveal) => throw new NotImplementedException();

    public Task RevealCardThenFlip(GameManager gameManager, CardModel cardModel, bool isShaderClear) => throw new NotImplementedException();

    public void ZoomCard(GameManager gameManager, CardModel cardModel) => throw new NotImplementedException();

    public void ZoomCardAndActivate(GameManager gameManager, CardModel cardModel) => throw new NotImplementedException();

    public Task ZoomCardAndCustomAction(GameManager gameManager, CardModel cardModel, CardModel.CustomCardAction customCardAction) => throw new NotImplementedException();

    public Task<bool> ZoomCardCustomAction(GameManager gameManager, CardModel cardModel, string caption, CardModel.CustomCardAction customCardAction, bool required, bool reveal) => throw new NotImplementedException();

    /// <summary>
    /// Takes captions and actions as two separate lists, where the overload above takes a single
    /// pair.
    /// </summary>
    public Task<bool> ZoomCardCustomAction(GameManager gameManager, CardModel cardModel, List<string> captions, List<CardModel.CustomCardAction> customCardActions, bool required, bool reveal) => throw new NotImplementedException();

    public Task ClosePopup() => throw new NotImplementedException();

    public void SetOnSwipe(Clickable.SwipeDirection direction, Action? action) => throw new NotImplementedException();

    public void HideShader() => throw new NotImplementedException();

    public void FadeOutShader() => throw new NotImplementedException();

    /// <summary>
    /// Reads the field without side effects, so it can be called at any time.
    /// </summary>
    public bool IsPaused() => _isPaused;

    public void MinimizeCard() => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
