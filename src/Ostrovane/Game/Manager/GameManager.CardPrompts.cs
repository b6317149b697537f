using Ostrovane.Ui;

namespace Ostrovane.Game;

// Cards put before the player: to be read, revealed, acted on or discarded.
partial class GameManager
{
    public CardPopup? ZoomCard(CardModel? cardModel)
    {
        if (cardModel == null || !CanZoom)
            return null;

        var popup = OpenDialog<CardPopup>(_cardPopupPrefab);
        popup.ZoomCard(this, cardModel);
        return popup;
    }

    public void ZoomCards(List<CardModel> cardModels)
    {
        if (cardModels.Count == 1)
            ZoomCard(cardModels[0]);
        else if (cardModels.Count > 1 && CanZoom)
            OpenDialog<CardsPopup>(_cardsPopupPrefab).ZoomCards(this, cardModels);
    }

    /// <summary>Shows the card, which then activates by itself.</summary>
    public void ZoomCardAndActivate(CardModel? cardModel)
    {
        if (cardModel != null && _turn != Turn.GameOver)
            OpenDialog<CardPopup>(_cardPopupPrefab).ZoomCardAndActivate(this, cardModel);
    }

    /// <summary>Goes on with the cards that activate one after another, once the player has put away what he reads.</summary>
    public void ZoomNextCard()
    {
        if (Session.NextCard is not var (card, isByItself)
            || ForegroundCanvas.Children.Any(child => child.Active && (child.Get<CardPopup>() != null || child.Get<CardsPopup>() != null)))
            return;

        // What would begin in a pause is left to the panel's button.
        // During a story's upgrades only the result tells that the game is over.
        Session.NextCard = null;
        if (IsPaused() || _result != null || !card.CanActivate() || !CardActions.CanBeginStep(this))
            return;
        if (isByItself && !_tutorialManager.IsTutorialInProgress())
            ZoomCardAndActivate(card);
        else
            ZoomCard(card);
    }

    public Task ShowDrawnCard(CardModel? cardModel) =>
        ShowDrawnCard(cardModel, false, _tutorialManager.IsTutorialInProgress() || SettingsModel.GetInstance().IsSpeedCardDrawnClick());

    public Task ShowDrawnCard(CardModel? cardModel, bool isShaderClear, bool isClickToReveal) =>
        Reveal(cardModel, (popup, card) => popup.ShowDrawnCard(this, card, isShaderClear, isClickToReveal));

    public Task RevealCardNoFlip(CardModel? cardModel, bool isShaderClear, bool isClickToReveal) =>
        Reveal(cardModel, (popup, card) => popup.RevealCardNoFlip(this, card, isShaderClear, isClickToReveal));

    private async Task Reveal(CardModel? cardModel, Func<CardPopup, CardModel, Task> show)
    {
        if (cardModel == null || _turn == Turn.GameOver)
            return;

        await show(OpenDialog<CardPopup>(_cardPopupPrefab), cardModel);
        ResetNav(true);
    }

    /// <summary>Shows the card, on which the action then runs by itself.</summary>
    public async Task ZoomCardAndCustomAction(CardModel? cardModel, CardModel.CustomCardAction customCardAction)
    {
        if (cardModel != null && _turn != Turn.GameOver)
            await OpenDialog<CardPopup>(_cardPopupPrefab).ZoomCardAndCustomAction(this, cardModel, customCardAction);
    }

    /// <summary>Offers an action on a card. False: the player has closed the card without it.</summary>
    public async Task<bool> ZoomCardCustomAction(
        CardModel? cardModel, string caption, CardModel.CustomCardAction customCardAction, bool required, bool reveal) =>
        cardModel != null && _turn != Turn.GameOver
        && await OpenDialog<CardPopup>(_cardPopupPrefab).ZoomCardCustomAction(this, cardModel, caption, customCardAction, required, reveal);

    /// <summary>Offers one action for each caption on a card. False: the player has closed the card without any.</summary>
    public async Task<bool> ZoomCardCustomAction(
        CardModel? cardModel, List<string> captions, List<CardModel.CustomCardAction> customCardActions, bool required, bool reveal) =>
        cardModel != null && _turn != Turn.GameOver
        && await OpenDialog<CardPopup>(_cardPopupPrefab).ZoomCardCustomAction(this, cardModel, captions, customCardActions, required, reveal);

    public Task<int> ZoomCardsCustomAction(List<CardModel> cardModels, int required, int max, string instructions,
        string caption, CardModel.CustomCardAction customCardAction) =>
        ZoomCardsCustomAction(cardModels, required, max, instructions, caption, false, customCardAction);

    /// <summary>Runs the action on cards that the player picks from the list, and gives their number.</summary>
    /// <remarks>With neither a required nor a largest number the player picks as many as he likes.</remarks>
    public async Task<int> ZoomCardsCustomAction(List<CardModel> cardModels, int required, int max,
        string instructions, string caption, bool swipeUp, CardModel.CustomCardAction customCardAction)
    {
        if (_turn == Turn.GameOver || cardModels.Count == 0)
            return 0;

        var isConfirmed = SettingsModel.GetInstance().IsSpeedChooseCardConfirm();
        return await OpenDialog<CardsCustomActionPopup>(_cardsCustomActionPopupPrefab)
            .ZoomCardsAction(this, cardModels, required, max, isConfirmed, instructions, caption, swipeUp, customCardAction);
    }

    public Task<int> DiscardCards(List<CardModel> cardModels, int required, int max, string instructions) =>
        DiscardCards(cardModels, required, max, instructions, true);

    /// <summary>Lets the player discard cards of the list, from which those that must stay are taken out first.</summary>
    public Task<int> DiscardCards(List<CardModel> cardModels, int required, int max, string instructions, bool swipeUp)
    {
        cardModels.RemoveAll(card => !card.IsDiscardAllowed());
        return ZoomCardsCustomAction(cardModels, required, max, instructions, "Discard", swipeUp, async (card, _) =>
        {
            await card.Discard();
            GetSoundManager().PlaySound(SoundManager.Effect.WhooshDiscard);
        });
    }

    public async Task EnforceHandSizeLimits()
    {
        foreach (var fighter in _fighters.ToList())
            await fighter.EnforceHandSizeLimit();
    }
}
