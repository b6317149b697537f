/*
 * Spreads a deck's cards over the screen and keeps one awaited call open until the player is done.
 * PreviewCards builds the spread and then waits for _isDone, which either ClosePopup or the end of
 * Draw sets. A tap leads through SelectCard to ZoomCard, which opens a separate CardPopup and
 * hands it captions with matching actions; in edit mode those can draw the card or reorder the
 * deck. Hiding is final: once _isHidden is set, taps, closing and layout do nothing more.
 */
namespace Ostrovane.Ui;

/// <summary>Lets the player look through a deck; in the sandbox editor also draw from it and change its order.</summary>
internal class CardsPreviewPopup : Component, IFollowsScreen
{
    private GameManager _gameManager = null!;
    private CardSpread _spread = null!;
    private bool _showShader;
    private bool _isEdit;
    private bool _isHidden;
    private bool _isDone;
    /// <summary>
    /// Still refers to the last zoomed popup after that has closed; closing it again is harmless,
    /// since its ClosePopup returns early once destroyed.
    /// </summary>
    private CardPopup? _zoomed;

    internal required SceneObject _shader;
    internal required InstructionStrip _instructions;
    internal string _cardPopupPrefab = "Prefabs/Dialogs/CardPopup";

    private List<CardModel> Cards => _spread.Cards;

    public static SceneObject Create()
    {
        var (shade, strip) = (CardListTemplate.CreateShade(), new InstructionStrip());
        return CardListTemplate.Create(new CardsPreviewPopup { _shader = shade, _instructions = strip }, shade, strip);
    }

    /// <summary>Completes when the player is done, in the editor also after a draw.</summary>
    public async Task PreviewCards(GameManager gameManager, List<CardModel> cardModels, bool showShader, bool isEdit)
    {
        _gameManager = gameManager;
        _showShader = showShader;
        _isEdit = isEdit;
        _instructions.Show(isEdit ? "Top card first. Tap one to draw or move it." : "Tap a card to read it.", isDoneOffered: true);
        _instructions.DoneButton.OnClick = ClosePopup;
        _spread = new CardSpread(gameManager, Object);
        foreach (var card in cardModels)
        {
            var view = _spread.Add(card);
            view.Get<CardImage>()!.SuppressHighlight(true);
            view.Get<Clickable>()!.SetOnClick(() => SelectCard(card));
        }

        // The shade is active in either case; showShader only decides whether it fades in here and
        // out in HidePopup.
        _shader.Active = true;
        if (showShader)
            _shader.Get<ImageFade>()!.DoFadeIn();
        ShowPopup();
        await Time.UntilClosed(() => _isDone);
        Object.Destroy();
    }

    public void ClosePopup()
    {
        if (_isHidden)
            return;

        // The zoomed card returns asynchronously, so ZoomCard resumes after the list is hidden
        // and, seeing _isHidden, leaves the view off.
        CloseZoomed();
        HidePopup();
        _isDone = true;
    }

    public void FollowScreen()
    {
        if (!_isHidden)
            _spread.LayOut(immediate: true);
    }

    private void ShowPopup()
    {
        _spread.FlyIn();
        _instructions.MoveToFront();
    }

    /// <summary>Where no shade was asked for, the next dialog brings its own: the screen stays dark until then.</summary>
    private void HidePopup()
    {
        _isHidden = true;
        if (_showShader)
            _shader.Get<ImageFade>()!.DoFadeOut();
        _instructions.Active = false;
        _spread.HideViews();
    }

    private void SelectCard(CardModel card) => ZoomCard(card).Forget();

    /// <summary>A pause puts the zoomed card aside and frees the list: it must not come back beside another, or alone.</summary>
    private void CloseZoomed() => _zoomed?.ClosePopup().Forget();

    private async Task ZoomCard(CardModel card)
    {
        if (_isHidden || IsDestroyed)
            return;

        // The NEXT and PREVIOUS buttons arrive here with their own popup still open, and this
        // closes it; after a swipe it has closed already.
        CloseZoomed();
        var view = _spread[card];
        view.Active = false;
        var popup = _zoomed = _gameManager.CreateUICanvasObject(_cardPopupPrefab).Get<CardPopup>()!;
        var index = Cards.IndexOf(card);
        List<string> captions = [];
        // Runs parallel to captions: entries go in through Add alone, so that each caption keeps
        // the index of its action.
        List<CardModel.CustomCardAction> actions = [];
        if (_isEdit)
            AddEditActions();
        OfferNeighbour("NEXT", Clickable.SwipeDirection.Left, index + 1);
        OfferNeighbour("PREVIOUS", Clickable.SwipeDirection.Right, index - 1);

        await popup.ZoomCardCustomAction(_gameManager, card, captions, actions, required: false, reveal: false);
        if (!_isHidden)
            view.Active = true;

        void AddEditActions()
        {
            Add("DRAW CARD", (_, minimizeCard) => Draw(card, false, minimizeCard));
            if (card.GetCardType() is CardModel.CardType.Tactic or CardModel.CardType.Attack or CardModel.CardType.Ability)
                Add("DRAW UPGRADE", (_, minimizeCard) => Draw(card, true, minimizeCard));
            if (index > 0)
                Add("TO TOP", (_, _) => Move(card, isToTop: true));
            if (index < Cards.Count - 1)
                Add("TO BOTTOM", (_, _) => Move(card, isToTop: false));
        }

        void OfferNeighbour(string caption, Clickable.SwipeDirection direction, int neighbour)
        {
            // The list does not wrap: with three cards, the first (index 0) gets no PREVIOUS and
            // the last (index 2) no NEXT.
            if (neighbour < 0 || neighbour >= Cards.Count)
                return;

            var next = Cards[neighbour];
            Add(caption, (_, _) =>
            {
                SelectCard(next);
                return Task.CompletedTask;
            });
            popup.SetOnSwipe(direction, () => ShowInstead(next).Forget());
        }

        async Task ShowInstead(CardModel next)
        {
            // Waits for the card to be back before the next opens; if the popup is aborted, this
            // throws and no neighbour is shown.
            await popup.ClosePopup();
            SelectCard(next);
        }

        void Add(string caption, CardModel.CustomCardAction action)
        {
            captions.Add(caption);
            actions.Add(action);
        }
    }

    private Task Move(CardModel card, bool isToTop)
    {
        if (isToTop)
            card.GetDeck()!.MoveCardToTop(card.GetId());
        else
            card.GetDeck()!.MoveCardToBottom(card.GetId());
        // Keeps the spread in deck order, top card at 0. The last index is taken before the
        // removal: of five cards, 4 is passed, four remain, and inserting at 4 appends.
        _spread.Move(card, isToTop ? 0 : Cards.Count - 1);
        ShowPopup();
        return Task.CompletedTask;
    }

    /// <summary>The editor ends only after the draw, so that the snapshot taken then holds the card.</summary>
    private async Task Draw(CardModel card, bool isUpgraded, Action? minimizeCard)
    {
        // Must precede the minimizing, which flies the zoomed card to its target transform.
        card.SetTargetTransform(Vector.Zero, 0, Vector.Zero, Vector.Zero, 0);
        minimizeCard?.Invoke();
        // Also blocks the Done button, so that the dialog cannot end in the middle of the draw.
        HidePopup();
        _shader.Active = false;

        try
        {
            var drawn = await card.GetDeck()!.DrawSpecificCard(_gameManager, [card.GetId()], false);
            if (isUpgraded)
                drawn?.SetUpgraded(true);
            await _gameManager.ShowDrawnCard(drawn);
        }
        finally
        {
            // Set even when the draw throws, or PreviewCards would go on waiting behind a hidden
            // list.
            _isDone = true;
        }
    }
}
