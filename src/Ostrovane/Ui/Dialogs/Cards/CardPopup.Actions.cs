namespace Ostrovane.Ui;

/// <summary>What runs on the zoomed card: its own actions, one activation after another, or what an effect asks for.</summary>
partial class CardPopup
{
    private const string AutoCaption = "AUTO";
    private const string ShowOriginal = "SHOW ORIGINAL";
    private const string ShowUpgrade = "SHOW UPGRADE";

    /// <summary>A moment to see the card before it acts by itself.</summary>
    private const float AutoDelay = 0.25f;

    /// <summary>A card that has activated by itself stays so long in all, and so long after its effect. A tap cuts both short.</summary>
    private const float ReadingTime = 1.3f;
    private const float AfterTime = 0.6f;

    private double _readUntil;

    /// <summary>The actions for which there are buttons while the card is only read.</summary>
    private List<string> _offered = [];
    private List<string> _customCardCaptions = [];
    private List<CardModel.CustomCardAction> _customCardActions = [];
    private bool _isActing;
    private bool _isDismissed;
    private bool _customActionPerformed;

    /// <summary>Set while the card activates by itself. The next one then does, too.</summary>
    private IDisposable? _activation;

    private TutorialManager Tutorial => _gameManager.GetTutorialManager();

    /// <summary>Whether one of the custom actions has run.</summary>
    public bool IsCustomActionPerformed() => _customActionPerformed;

    public void ZoomCard(GameManager gameManager, CardModel cardModel)
    {
        Zoom(gameManager, cardModel, ShowActions);
        OfferClosing();
        View.SetAttachClickable(true);
    }

    public void ZoomCardAndActivate(GameManager gameManager, CardModel cardModel)
    {
        _activation = gameManager.Session.BeginActivation();
        _readUntil = Time.Now + _moveTime + ReadingTime;
        ClearShader();
        Zoom(gameManager, cardModel, () => ActAfter(AutoDelay, () => RunAction("ACTIVATE")));
    }

    /// <summary>Shows the card, on which the action then runs by itself.</summary>
    public async Task ZoomCardAndCustomAction(GameManager gameManager, CardModel cardModel, CardModel.CustomCardAction customCardAction)
    {
        _customCardCaptions = [AutoCaption];
        _customCardActions = [customCardAction];
        _isSynchronous = true;
        ClearShader();
        Zoom(gameManager, cardModel, () => ActAfter(AutoDelay, () => RunCustomAction(AutoCaption)));
        await WaitUntilClosed();
    }

    public Task<bool> ZoomCardCustomAction(GameManager gameManager, CardModel cardModel, string caption,
        CardModel.CustomCardAction customCardAction, bool required, bool reveal) =>
        ZoomCardCustomAction(gameManager, cardModel, [caption], [customCardAction], required, reveal);

    /// <summary>Offers a button for each caption. Gives false when the player closes the card instead.</summary>
    public async Task<bool> ZoomCardCustomAction(GameManager gameManager, CardModel cardModel, List<string> captions,
        List<CardModel.CustomCardAction> customCardActions, bool required, bool reveal)
    {
        _customCardCaptions = captions;
        _customCardActions = customCardActions;
        _isSynchronous = true;
        FadeInShader();
        CreateCardObject(gameManager, cardModel);
        View.SuppressHighlight(true);
        if (!required)
            OfferClosing();
        if (captions is ["ADD UPGRADE"] && cardModel.IsUpgraded())
        {
            captions.Insert(0, ShowOriginal);
            customCardActions.Insert(0, ToggleUpgrade);
        }

        if (reveal)
            View.DoReveal(ShowCustomActions);
        else
            View.DoGradualTransformFromTarget(_moveTime, true, ShowCustomActions);
        cardModel.SetRevealed(false);
        await WaitUntilClosed();
        return _customActionPerformed;
    }

    public void PerformAction(string caption) => RunAction(caption).Forget();

    public void DoCustomCardAction(string caption) => RunCustomAction(caption).Forget();

    private void Zoom(GameManager gameManager, CardModel cardModel, Action onZoom)
    {
        FadeInShader();
        CreateCardObject(gameManager, cardModel);
        View.SuppressHighlight(true);
        View.DoGradualTransformFromTarget(_moveTime, true, onZoom);
        cardModel.SetRevealed(false);
        gameManager.ResetNav(true);
    }

    /// <summary>What can be done with the card may have changed while the player reads it. If not, he may be pressing a button.</summary>
    public void RefreshActions()
    {
        if (IsOnlyRead && _buttonPanel.Object.Active && !CardActions.GetCaptions(_gameManager, _cardModel).SequenceEqual(_offered))
            ShowActions();
    }

    private void ShowActions()
    {
        _offered = CardActions.GetCaptions(_gameManager, _cardModel);
        _buttonPanel.InitButtons(_gameManager, _cardModel, View, PerformAction, _offered);
        ShowButtons();
    }

    private void ShowCustomActions()
    {
        _buttonPanel.InitButtons(_gameManager, _cardModel, View, DoCustomCardAction, _customCardCaptions);
        ShowButtons();
    }

    /// <summary>A refused or failed action leaves a card that a tap closes.</summary>
    private void ActAfter(float seconds, Func<Task> action)
    {
        Invoke(seconds, () => Act().Forget());

        async Task Act()
        {
            await Time.Until(() => !_isPaused || _isAborted);
            if (_isAborted)
                return;
            await action();
            if (!_isDone)
                OfferClosing();
        }
    }

    private async Task RunAction(string caption)
    {
        if (_cardModel.GetAction(caption) is not { } action)
        {
            await CloseUnrecognized(caption);
            return;
        }
        if (_activation == null ? !CardActions.IsOffered(_gameManager, _cardModel, caption) : _gameManager.GetBoardManager().IsChoiceOpen())
        {
            ShowActions();
            return;
        }
        if (!Tutorial.CompleteStep(caption, _cardModel))
            return;

        await Perform(CardActions.Enclose(_gameManager, caption, action));
        CardActions.CaptureGameState(_gameManager);
        if (_activation != null)
            await Linger();
        if (caption == "ACTIVATE" && FindNextCard() is { } next)
            _gameManager.Session.NextCard = (next, _activation != null);
        await ClosePopup();
    }

    private Task Linger()
    {
        _readUntil = Math.Max(_readUntil, Time.Now + AfterTime);
        return Time.Until(() =>
            Time.Now >= _readUntil || _isDismissed || _isAborted || _gameManager.GetTurn() == GameManager.Turn.GameOver);
    }

    /// <summary>The effect needs the card no longer, but the player may not have read it yet.</summary>
    private void MinimizeOnceRead()
    {
        if (Time.Now >= _readUntil)
            MinimizeCard();
        else
            Invoke((float)(_readUntil - Time.Now), MinimizeCard);
    }

    private void Dismiss()
    {
        _isDismissed = true;
        MinimizeCard();
    }

    private async Task RunCustomAction(string caption)
    {
        var index = _customCardCaptions.IndexOf(caption);
        if (index < 0)
        {
            await CloseUnrecognized(caption);
            return;
        }

        var action = _customCardActions[index];
        if (caption is ShowOriginal or ShowUpgrade)
        {
            await action(_cardModel, MinimizeCard);
            return;
        }
        if (!Tutorial.CompleteStep(TutorialManager.Action.CustomAction, _cardModel))
            return;

        await Perform(action);
        _customActionPerformed = true;
        await ClosePopup();
    }

    private async Task Perform(CardModel.CustomCardAction action)
    {
        // Whoever uses a card between two activations goes on with the panel's button.
        _gameManager.Session.NextCard = null;
        _isActing = true;
        FadeOutShader();
        HideButtons();
        _buttonPanel.HideButtons();

        // From here on a tap only sends the card out of the way: its action is still to end.
        _cardObject!.Get<Clickable>()!.RemoveListeners();
        OnTap(Dismiss);
        await RunEffect(minimizeCard => action(_cardModel, minimizeCard));
    }

    private async Task RunEffect(Func<Action?, Task> effect)
    {
        try
        {
            await effect(MinimizeOnceRead);
        }
        catch (Exception)
        {
            OfferClosing();
            throw;
        }
    }

    private async Task CloseUnrecognized(string caption)
    {
        await ClosePopup();
        _cardModel.Log(caption + " not recognized");
    }

    private void OfferClosing()
    {
        if (_minimized)
            ClosePopupAndShader();
        else
            OnTap(ClosePopupAndShader);
    }

    private void OnTap(Action action)
    {
        _cardObject!.Get<Clickable>()?.SetOnClick(ActUnlessPaused);
        _shader.Get<Clickable>()?.SetOnClick(ActUnlessPaused);
        _hint.OnClick = ActUnlessPaused;

        // A card on its way into the pause can still be tapped.
        void ActUnlessPaused()
        {
            if (!_isPaused)
                action();
        }
    }

    private Task ToggleUpgrade(CardModel card, Action? minimizeCard)
    {
        card.SetUpgraded(!card.IsUpgraded());
        ((TapeButton)_buttonPanel.GetButtons()[0]).Caption = card.IsUpgraded() ? ShowOriginal : ShowUpgrade;
        AssignCardModel();
        ShowButtons();
        return Task.CompletedTask;
    }

    /// <summary>The activation that follows, as the last one has left it.</summary>
    private CardModel? FindNextCard()
    {
        var stage = _gameManager.GetStage();
        return _cardModel.GetAssignedCharacter() switch
        {
            EnemyModel enemy when enemy.GetCardsInPlayArea().ElementAtOrDefault(enemy.GetNextActivation()) is { } next => next,
            EnemyModel or StageModel => stage.GetCardsInPlayArea().ElementAtOrDefault(stage.GetNextActivation()),
            FighterModel fighter => fighter.GetCardsInThreatArea().ElementAtOrDefault(fighter.GetNextReaction()),
            _ => null,
        };
    }
}
