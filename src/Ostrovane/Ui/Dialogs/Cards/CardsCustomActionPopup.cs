namespace Ostrovane.Ui;

/// <summary>Lets the player pick cards from a list. An operation runs on each, which then leaves the list.</summary>
internal class CardsCustomActionPopup : GameplayPopup, IFollowsScreen
{
    private GameManager _gameManager = null!;
    private CardSpread _spread = null!;
    private CardModel.CustomCardAction _customCardAction = null!;
    private string _caption = "";
    private int _actioned;
    private int _required;
    private int _max;

    /// <summary>Those that lay in a hand or in play when the list opened.</summary>
    private List<CardModel> _cardsOnTable = [];

    /// <summary>Picked when it was too late: they do not count.</summary>
    private readonly HashSet<CardModel> _missed = [];

    /// <summary>An operation runs on a card in the spread: the next pick must wait for it.</summary>
    private bool _isActing;
    private bool _isMakingWay;

    /// <summary>Nothing is left to pick.</summary>
    private bool _isComplete;
    private bool _isHidden;
    private bool _isPaused;
    private bool _isShowOnResume;
    private bool _isDone;

    internal required SceneObject _shader;
    internal required InstructionStrip _instructions;

    /// <summary>The player is to pick a card now.</summary>
    public bool IsWaiting => !_isHidden && !_isActing && !_isComplete;

    // A picked card can still be tapped while it flies to its new place.
    private bool CanPick(CardModel card) => IsWaiting && _spread.Cards.Contains(card);

    public static SceneObject Create()
    {
        var (shade, strip) = (CardListTemplate.CreateShade(), new InstructionStrip());
        return CardListTemplate.Create(new CardsCustomActionPopup { _shader = shade, _instructions = strip }, shade, strip);
    }

    /// <summary>Gives the number picked, once that is the required or the largest one, no card is left, or the player is done.</summary>
    /// <remarks>The player can be done at any time unless a number is required.</remarks>
    public async Task<int> ZoomCardsAction(GameManager gameManager, List<CardModel> cardModels, int required, int max,
        bool requireConfirm, string instructions, string caption, bool swipeUp, CardModel.CustomCardAction customCardAction)
    {
        _gameManager = gameManager;
        _required = required;
        _max = max;
        _caption = caption;
        _customCardAction = ActUnlessGone;
        _cardsOnTable = cardModels.FindAll(card => !card.IsDiscarded() && card.GetDeck()?.Holds(card) == true);
        _instructions.Show(instructions, isDoneOffered: required <= 0);
        _instructions.DoneButton.OnClick = ClosePopup;

        _spread = new CardSpread(gameManager, Object);
        foreach (var card in cardModels)
        {
            var view = _spread.Add(card);
            view.Get<CardImage>()!.SetHighlight(true);

            Action act = swipeUp ? () => PerformActionNoZoom(card).Forget() : () => PerformAction(card).Forget();
            Action select = () => SelectCard(card).Forget();
            var gestures = view.Get<Clickable>()!;
            gestures.SetOnClick(requireConfirm ? select : act);
            gestures.SetOnHold(select);
            if (requireConfirm && swipeUp)
                gestures.SetOnSwipe(Clickable.SwipeDirection.Up, act);
            _spread.AddButtons(_ => act(), [caption]);
        }

        ShowPopup();
        await WaitFor(() => _isDone);
        Object.Destroy();
        return _actioned;

        Task ActUnlessGone(CardModel card, Action? minimizeCard)
        {
            if (!IsGone(card))
                return customCardAction(card, minimizeCard);
            _missed.Add(card);
            return Task.CompletedTask;
        }
    }

    public void ClosePopup()
    {
        // A card on which the operation still runs counts, too.
        if (_isActing || !_gameManager.GetTutorialManager().CompleteStep(TutorialManager.Action.SkipCustomAction))
            return;

        _isShowOnResume = false;
        HidePopup(() =>
        {
            _spread.GiveBack();
            _spread.HideViews();
            _isDone = true;
        });
    }

    public void FollowScreen()
    {
        if (!_isHidden)
            _spread.LayOut(immediate: true);
    }

    public override void PausePopup()
    {
        _isPaused = true;
        _isShowOnResume = !_isHidden;
        if (_isShowOnResume)
            HidePopup(() =>
            {
                if (_isPaused)
                    PutAway();
            });
    }

    public override void UnPausePopup()
    {
        _isPaused = false;
        if (_isShowOnResume)
            ShowPopup();
    }

    /// <summary>An aborted dialog gives its cards back, too.</summary>
    public override void OnDestroy()
    {
        if (_isAborted && !_gameManager.Session.IsEnded)
            _spread.GiveBack();
    }

    private void ShowPopup()
    {
        if (_isPaused)
        {
            _isShowOnResume = true;
            return;
        }

        _isHidden = false;
        _shader.Get<ImageFade>()!.DoFadeIn();
        _spread.TakeFromPanels();
        _spread.FlyIn();
        _instructions.Active = true;
        _instructions.MoveToFront();
    }

    private void HidePopup(Action callback, CardModel? away = null)
    {
        _isHidden = true;
        _shader.Get<ImageFade>()!.DoFadeOut();
        _instructions.Active = false;
        _spread.FlyBack(callback, away);
    }

    private void PutAway()
    {
        _gameManager.ResetNav(true);
        _spread.HideViews();
    }

    /// <summary>Hides the spread, out of which this card is then zoomed.</summary>
    private void Lift(CardModel card)
    {
        _spread[card].Active = false;
        card.SetTargetTransformLocked(true);
        HidePopup(PutAway, away: card);
        card.SetTargetTransformLocked(false);
    }

    /// <summary>The card runs the operation by itself, zoomed.</summary>
    private async Task PerformAction(CardModel card)
    {
        if (!CanPick(card))
            return;

        Lift(card);
        if (_gameManager.CreateZoomCardPopup(Object.Parent!) is not { } popup)
            return;

        await popup.ZoomCardAndCustomAction(_gameManager, card, _customCardAction);
        EndZoom(card, popup.IsCustomActionPerformed());
    }

    private async Task PerformActionNoZoom(CardModel card)
    {
        if (!CanPick(card))
            return;

        _isActing = true;
        try
        {
            var operation = _customCardAction(card, null);
            MakeWayForBoard(operation).Forget();
            await operation;
        }
        finally
        {
            _isActing = false;
        }

        // What the operation did may have ended the game.
        if (IsDestroyed)
            return;
        if (_isMakingWay)
        {
            _isMakingWay = false;
            _spread.GiveBack();
            EndZoom(card, isPerformed: true);
            return;
        }

        // The others keep their places in the spread while this card flies to its new one.
        var view = Take(card);
        var isLast = _isComplete;
        _spread.ResetNavAround();
        card.SetRevealed(true);
        view.Get<CardImage>()!.DoReturn(CardSpread.MoveTime, () =>
        {
            view.Destroy();
            _spread.ResetNavAround();
            if (isLast)
                ClosePopup();
        });
    }

    /// <summary>The spread covers the board: it goes when the operation asks for something there.</summary>
    private async Task MakeWayForBoard(Task operation)
    {
        await Time.Until(() => operation.IsCompleted || _gameManager.GetBoardManager().IsChoiceOpen());
        if (operation.IsCompleted || IsDestroyed)
            return;

        _isMakingWay = true;
        _isShowOnResume = false;
        HidePopup(PutAway);
    }

    private async Task SelectCard(CardModel card)
    {
        if (!CanPick(card))
            return;

        Lift(card);
        await ZoomCard(card);
    }

    /// <summary>Offers the operation on the zoomed card, from which the player can also turn to its neighbours.</summary>
    private async Task ZoomCard(CardModel card)
    {
        if (_gameManager.CreateZoomCardPopup(Object.Parent!) is not { } popup)
            return;

        var isNeighbourNext = false;
        var index = _spread.Cards.IndexOf(card);
        OfferNeighbour(Clickable.SwipeDirection.Left, index + 1);
        OfferNeighbour(Clickable.SwipeDirection.Right, index - 1);
        var isPerformed = await popup.ZoomCardCustomAction(_gameManager, card, _caption, _customCardAction, required: false, reveal: false);
        if (!isNeighbourNext)
            EndZoom(card, isPerformed);

        void OfferNeighbour(Clickable.SwipeDirection direction, int neighbour)
        {
            if (neighbour >= 0 && neighbour < _spread.Cards.Count)
                popup.SetOnSwipe(direction, () => ShowInstead(_spread.Cards[neighbour]).Forget());
        }

        // The screen stays dark throughout.
        async Task ShowInstead(CardModel neighbour)
        {
            isNeighbourNext = true;
            popup.HideShader();
            _shader.Active = true;
            await popup.ClosePopup();
            if (IsDestroyed)
                return;
            _shader.Get<ImageFade>()!.DoFadeOut();
            await ZoomCard(neighbour);
        }
    }

    private void EndZoom(CardModel card, bool isPerformed)
    {
        // The dialog may have been aborted while the zoomed card was on its way back.
        if (IsDestroyed)
            return;

        if (isPerformed)
        {
            Take(card).Destroy();
            _isDone = _isComplete;
        }
        if (!_isDone)
            ShowPopup();
    }

    /// <summary>Something else has sent the card into its deck since the list opened, or with its discard pile, and it was drawn anew.</summary>
    private bool IsGone(CardModel card) => card.GetDeck() is { } deck && !deck.Holds(card)
        && (_cardsOnTable.Contains(card) || card.IsDiscarded() && deck.IsReplaced(card));

    private SceneObject Take(CardModel card)
    {
        if (!_missed.Remove(card))
            _actioned++;
        var view = _spread.Remove(card);
        view.Get<Clickable>()!.RemoveListeners();
        _isComplete = _actioned > 0 && (_actioned == _required || _actioned == _max) || _spread.Cards.Count == 0;
        return view;
    }
}
