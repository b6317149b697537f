namespace Ostrovane.Ui;

/// <summary>Shows one card large in front of the table: to be read, revealed or acted on. Each dialog shows one card once.</summary>
internal partial class CardPopup : GameplayPopup, IFollowsScreen
{
    private const float NearBy = 20;

    private readonly Action?[] _onSwipe = new Action?[4];
    private GameManager _gameManager = null!;
    private CardModel _cardModel = null!;
    private SceneObject? _cardObject;
    private Vector _originalScale;
    private Vector _originalPosition;
    private float _originalRotation;

    /// <summary>Somebody awaits the dialog, and destroys it.</summary>
    private bool _isSynchronous;

    /// <summary>The card has gone back to its place while its effect runs.</summary>
    private bool _minimized;
    private bool _isOptionChosen;
    private bool _isTapAwaited;
    private bool _isClosing;
    private bool _isDone;

    /// <summary>The shade belongs behind the card now, be it hidden by a pause.</summary>
    private bool _isShaderShown;

    private bool _isPaused;
    internal float _moveTime = 0.3f;

    /// <summary>The player has opened the card and begun nothing with it.</summary>
    public bool IsOnlyRead => !_isPaused && !_isSynchronous && !_isActing;

    private CardImage View => _cardObject!.Get<CardImage>()!;

    /// <summary>Shows a card that was just drawn: it slides in face down, turns over and is revealed.</summary>
    public async Task ShowDrawnCard(GameManager gameManager, CardModel cardModel, bool isShaderClear, bool isClickToReveal)
    {
        PrepareReveal(gameManager, cardModel, isShaderClear, isClickToReveal);
        View.DoReveal(isClickToReveal ? ShowButtons : () => ActAfter(0.5f, CardRevealed));
        await WaitUntilClosed();
    }

    /// <summary>Shows a card that everybody knows already and reveals it.</summary>
    public async Task RevealCardNoFlip(GameManager gameManager, CardModel cardModel, bool isShaderClear, bool isClickToReveal)
    {
        PrepareReveal(gameManager, cardModel, isShaderClear, isClickToReveal);
        View.DoMoveIn(isClickToReveal ? ShowButtons : () => ActAfter(0, CardRevealed));
        await WaitUntilClosed();
    }

    public void SetOnSwipe(Clickable.SwipeDirection direction, Action? action)
    {
        _onSwipe[(int)direction] = action;
        _cardObject?.Get<Clickable>()?.SetOnSwipe(direction, action);
    }

    public void HideShader() => _isShaderShown = _shader.Active = false;

    public void FadeOutShader()
    {
        _isShaderShown = false;
        if (_shader.Active)
            _shader.Get<ImageFade>()!.DoFadeOut();
    }

    public bool IsPaused() => _isPaused;

    public void FollowScreen()
    {
        if (_cardObject == null || _isClosing)
            return;

        _originalPosition = Object.WorldPosition;
        if (_minimized)
            View.DoTargetTransform(true);
        else if (_buttonPanel.Object.Active)
            ShowButtons();
    }

    /// <summary>Sends the card back to its place, so that its effect can go on with the table in sight.</summary>
    public void MinimizeCard()
    {
        if (_minimized || _isClosing || IsDestroyed)
            return;

        _minimized = true;
        HideButtons();
        _gameManager.ResetNav(false);

        // In its place it looks like its neighbours.
        var isRuleText = SettingsModel.GetInstance().GetRuleIconographyLevel() == 1;
        View.DoGradualTransformToTarget(_moveTime, true, () => View.SetShowRuleText(isRuleText));
    }

    /// <summary>Completes when the card is back in its place.</summary>
    public async Task ClosePopup()
    {
        if (IsDestroyed)
            return;
        if (_isPaused || _minimized && !HasNewPlace())
        {
            CloseCleanup();
            return;
        }

        if (!_isClosing)
            MoveBack();
        await Time.Until(() => _isDone || _isAborted);
        if (!_isDone)
            throw new AbortedException();
    }

    /// <summary>An aborted dialog gives its card back, too.</summary>
    public override void OnDestroy()
    {
        _activation?.Dispose();
        if (!_isAborted || _isDone || _cardObject == null)
            return;

        _cardModel.SetRevealed(true);
        if (!_gameManager.Session.IsEnded)
            _gameManager.ResetNav(true);
    }

    /// <summary>A card that waits for nobody leaves the table lit: a shade would only flash. It still keeps the pointer off.</summary>
    private void ClearShader() => _shader.Strength = 0;

    private void FadeInShader()
    {
        _isShaderShown = true;
        _shader.Get<ImageFade>()!.DoFadeIn();
    }

    private void ClosePopupAndShader()
    {
        FadeOutShader();
        ClosePopup().Forget();
    }

    private void PrepareReveal(GameManager gameManager, CardModel cardModel, bool isShaderClear, bool isClickToReveal)
    {
        _isSynchronous = true;
        CreateCardObject(gameManager, cardModel);
        _buttonPanel.InitButtons(gameManager, cardModel, View, PerformAction, []);
        if (isShaderClear)
            _shader.Alpha = 0;
        else
            FadeInShader();

        _isTapAwaited = isClickToReveal;
        if (isClickToReveal)
        {
            _shader.Strength = DrawnShadeStrength;
            View.SetHighlight(true);
            OnTap(() => CardRevealed().Forget());
        }
        else
        {
            ClearShader();
            View.SuppressHighlight(true);
        }
    }

    private void CreateCardObject(GameManager gameManager, CardModel cardModel)
    {
        _gameManager = gameManager;
        _cardModel = cardModel;
        _cardObject = gameManager.CreateObject(Object, cardModel.GetCardPrefab()!);
        _cardObject.Add(new CardShadow(), 0);
        _cardObject.Scale = Vector.Uniform(gameManager.GetCardMaxScale() * LargestScale);
        _originalScale = _cardObject.Scale;
        _originalPosition = _cardObject.WorldPosition;
        _originalRotation = _cardObject.Rotation;
        var gestures = _cardObject.Get<Clickable>()!;
        gestures._isClosing = true;
        for (var direction = 0; direction < _onSwipe.Length; direction++)
            gestures.SetOnSwipe((Clickable.SwipeDirection)direction, _onSwipe[direction]);
        _allButtonPanel.MoveToFront();
        AssignCardModel();
    }

    private void AssignCardModel()
    {
        View.SetCardModel(_gameManager, _cardModel);
        View.SetShownWidth(CardFace.Width * _originalScale.X);
        if (_cardModel.GetToken() is not { } token)
            return;

        try
        {
            _gameManager.GetBoardManager().HighlightToken(token);
        }
        catch (Exception)
        {
            _cardModel.Log("could not highlight token");
        }
    }

    private async Task CardRevealed()
    {
        // Before the gate: a second tap would move the tutorial's script on.
        if (_isOptionChosen || !Tutorial.CompleteStep(TutorialManager.Action.CardRevealed))
            return;

        _isOptionChosen = true;
        _isTapAwaited = _hint.Active = false;
        FadeOutShader();
        if (_cardModel.IsDrawn())
        {
            View.SetHighlight(false);
            await RunEffect(_cardModel.CardRevealed);
        }
        await ClosePopup();
    }

    private async Task WaitUntilClosed()
    {
        await WaitFor(() => _isDone);
        Object.Destroy();
    }

    private void MoveBack()
    {
        _isClosing = true;
        HideButtons();
        _cardObject!.Get<Clickable>()!.RemoveListeners();
        _gameManager.ResetNav(false);
        if (_gameManager.IsGameStarted() && !_minimized)
        {
            if (!_gameManager.IsShowingAllCards())
                DisplayAssignedCharacter();
            SetTokenHighlightOfDisplay();
        }

        View.DoReturn(_moveTime, CloseCleanup);
    }

    /// <summary>Since the card went back to its place, its effect has put it elsewhere: onto the discard pile, say.</summary>
    private bool HasNewPlace()
    {
        _gameManager.ResetNav(false);
        return _cardObject!.Active && (_cardModel.GetTargetGlobalPosition() - _cardObject.WorldPosition).Length > NearBy;
    }

    private void CloseCleanup()
    {
        if (_isDone)
            return;

        _isDone = true;
        _cardModel.SetRevealed(true);
        _activation?.Dispose();
        _gameManager.ResetNav(true);

        // A pause can hold up whoever awaits the dialog and then destroys it.
        Object.Active = false;
        if (!_isSynchronous)
            Object.Destroy();
        _gameManager.ZoomNextCard();
    }

    /// <summary>The card goes back to where its owner is shown.</summary>
    private void DisplayAssignedCharacter()
    {
        var owner = _cardModel.GetAssignedCharacter();
        if (owner is MinionModel minion)
            owner = minion.GetMainCard().GetAssignedCharacter();

        if (owner is FighterModel fighter)
        {
            if (fighter != _gameManager.GetDisplayedFighter())
                _gameManager.DisplayFighter(fighter);
        }
        else if (owner != null && _gameManager.IsFighterDisplayed())
        {
            _gameManager.DisplayEnemy();
        }
    }

    private void SetTokenHighlightOfDisplay()
    {
        var board = _gameManager.GetBoardManager();
        if (_gameManager.GetDisplayedFighter() is { } fighter)
            board.HighlightFighter(fighter);
        else
            board.HighlightBoss();
    }
}
