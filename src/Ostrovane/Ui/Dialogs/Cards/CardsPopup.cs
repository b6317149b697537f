namespace Ostrovane.Ui;

/// <summary>Shows several cards side by side, to be read or acted on.</summary>
internal class CardsPopup : Component, IFollowsScreen
{
    private GameManager _gameManager = null!;
    private CardSpread _spread = null!;

    /// <summary>The card that the player has picked: it does not go back to the panels with the others.</summary>
    private CardModel? _selected;
    private bool _isClosing;

    internal required SceneObject _shader;

    public static SceneObject Create()
    {
        var shade = CardListTemplate.CreateShade();
        return CardListTemplate.Create(new CardsPopup { _shader = shade }, shade);
    }

    public void ZoomCards(GameManager gameManager, List<CardModel> cardModels)
    {
        _gameManager = gameManager;
        _shader.Get<Clickable>()!.SetOnClick(ClosePopupAndShader);
        _shader.Get<ImageFade>()!.DoFadeIn();

        _spread = new CardSpread(gameManager, Object);
        foreach (var card in cardModels)
        {
            _spread.Add(card).Get<Clickable>()!.SetOnClick(() => SelectCard(card));
            _spread.AddButtons(caption => PerformAction(card, caption).Forget());
        }
        _spread.TakeFromPanels();

        // The panels hide them until they are refreshed, and have them back however the list ends.
        cardModels.ForEach(card => card.SetRevealed(true));
        _spread.FlyIn();
    }

    public void ClosePopup()
    {
        if (_isClosing)
            return;

        _isClosing = true;
        _spread.FlyBack(() =>
        {
            _gameManager.ResetNav(true);
            Object.Destroy();
            _gameManager.ZoomNextCard();
        }, _selected);
    }

    public void FollowScreen()
    {
        if (_isClosing)
            return;

        _spread.TakeFromPanels();
        _spread.Reveal(away: null);
        _spread.LayOut(immediate: true);
    }

    /// <summary>A list that ends before its cards have landed gives them back, too.</summary>
    public override void OnDestroy()
    {
        if (_isClosing)
            _spread.Reveal(_selected);
    }

    public void ClosePopupAndShader()
    {
        _shader.Get<ImageFade>()!.DoFadeOut();
        ClosePopup();
    }

    private void SelectCard(CardModel card)
    {
        if (_isClosing)
            return;

        ZoomCard(_spread.Cards.IndexOf(card));
        _spread[card].Active = false;
        ClosePopupAndShader();
    }

    /// <summary>The player can go on through the list from the zoomed card, when the list itself has long gone.</summary>
    private void ZoomCard(int index)
    {
        var card = _spread.Cards[index];
        if (_gameManager.ZoomCard(card) is not { } popup)
            return;

        _selected = card;
        OfferNeighbour(Clickable.SwipeDirection.Left, index + 1);
        OfferNeighbour(Clickable.SwipeDirection.Right, index - 1);

        void OfferNeighbour(Clickable.SwipeDirection direction, int neighbour)
        {
            if (neighbour >= 0 && neighbour < _spread.Cards.Count)
                popup.SetOnSwipe(direction, () =>
                {
                    ZoomCard(neighbour);
                    popup.FadeOutShader();
                    popup.ClosePopup().Forget();
                });
        }
    }

    private async Task PerformAction(CardModel card, string caption)
    {
        if (_isClosing)
            return;

        if (card.GetAction(caption) is not { } action)
        {
            ClosePopupAndShader();
            card.Log(caption + " not recognized");
            return;
        }

        // The list is out of date, and must not stay with buttons that do nothing.
        if (!CardActions.IsOffered(_gameManager, card, caption))
        {
            ClosePopupAndShader();
            return;
        }

        var tutorial = _gameManager.GetTutorialManager();
        if (!tutorial.CompleteStep(caption, card))
            return;

        // The zoomed card asks the tutorial again.
        tutorial.SetSkipNextCompleteStep(true);
        _selected = card;
        _spread[card].Active = false;
        card.SetTargetTransformLocked(true);
        ClosePopupAndShader();
        card.SetTargetTransformLocked(false);
        await _gameManager.ZoomCardAndCustomAction(card, ActIfStillOffered);
        CardActions.CaptureGameState(_gameManager);

        // The card takes a moment to zoom. The tutorial has moved on by then, and lets nothing else happen.
        Task ActIfStillOffered(CardModel zoomed, Action? minimizeCard) =>
            tutorial.IsTutorialInProgress() || CardActions.IsOffered(_gameManager, zoomed, caption)
                ? CardActions.Enclose(_gameManager, caption, action)(zoomed, minimizeCard)
                : Task.CompletedTask;
    }
}
