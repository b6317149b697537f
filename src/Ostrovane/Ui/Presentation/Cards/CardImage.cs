namespace Ostrovane.Ui;

/// <summary>The view of one card: its side, the marks of its state, and its motion between its place and a zoomed pose.</summary>
internal partial class CardImage : Component
{
    protected GameManager _gameManager = null!;
    protected CardModel _cardModel = null!;
    protected bool _isFaceDown;
    protected bool _isShowRuleText;
    private bool _isHighlight;
    private bool _isHighlightSuppressed;
    private double _movesUntil = -1;

    internal SceneObject? _highlightImage;
    internal SceneObject? _staticHighlightImage;
    internal SceneObject? _exhaustedImage;
    internal SceneObject? _greenExhaustedImage;
    internal SceneObject? _discardedObject;

    /// <summary>Draws the front or the back.</summary>
    public virtual void ShowSide(bool front)
    {
    }

    /// <summary>Refreshes every mark and number from the card.</summary>
    public virtual void Reset()
    {
        var isHighlight = IsHighlight();
        var isGlowing = SettingsModel.GetInstance().IsCardGlow();
        SetComponentActive(_highlightImage, isHighlight && isGlowing);
        SetComponentActive(_staticHighlightImage, isHighlight && !isGlowing);
        SetComponentActive(_discardedObject, _cardModel.IsDiscarded());
        SetComponentActive(_exhaustedImage, _cardModel.IsExhausted() && !_cardModel.IsExhaustedGreen());
        SetComponentActive(_greenExhaustedImage, _cardModel.IsExhausted() && _cardModel.IsExhaustedGreen());
        ResetStats();
        ResetAttachments();
        ResetCounters();
        if (Object.Active && IsOnWrongSide())
            FlipCard(!Object.IsVisible);
    }

    /// <summary>Whether the figure's numbers are shown.</summary>
    public virtual bool CanShowStats(CharacterModel character) =>
        _cardModel.IsRevealed() && !_cardModel.IsDiscarded() && character.GetHealth() > 0;

    /// <summary>Tells the view how wide it will be on the screen.</summary>
    public virtual void SetShownWidth(float width)
    {
    }

    /// <summary>Tells the view how much of its width, from the left, the next card of its row leaves free.</summary>
    public virtual void SetFreeWidth(float width)
    {
    }

    /// <summary>Whether the visible side can show its rules as icons.</summary>
    public virtual bool HasRuleIcons() => false;

    /// <summary>Where the face shows this rule effect.</summary>
    public virtual SceneObject? GetEffectObject(string effect) => null;

    /// <summary>The names of the effects on the visible side.</summary>
    public virtual List<string> GetEffects() => [];

    public void SetCardModel(GameManager gameManager, CardModel cardModel) =>
        SetCardModel(gameManager, cardModel, SettingsModel.GetInstance().GetRuleIconographyLevel() < 3);

    public void SetCardModel(GameManager gameManager, CardModel cardModel, bool isShowRuleText)
    {
        _gameManager = gameManager;
        _cardModel = cardModel;
        _isShowRuleText = isShowRuleText;
        ShowSide(true);
        if (IsOnWrongSide())
            FlipCard(true);
        Reset();
    }

    public CardModel GetCardModel() => _cardModel;

    public bool IsFaceDown() => _isFaceDown;

    public bool IsShowRuleText() => _isShowRuleText;

    public void FlipCard(bool immediate, Action? callback = null)
    {
        _isFaceDown = !_isFaceDown;
        if (immediate)
            ShowSide(!_isFaceDown);
        else
            Object.Get<CardReveal>()!.DoFlip(!_isFaceDown, callback);
    }

    public void DoReveal(Action? callback)
    {
        Object.LocalPosition = Vector.Zero;
        Object.Get<CardReveal>()!.DoReveal(callback);
    }

    public void DoMoveIn(Action? callback)
    {
        Object.LocalPosition = Vector.Zero;
        Object.Get<CardReveal>()!.DoMoveIn(callback);
    }

    public void DoMoveOffScreen(Action? callback) => Object.Get<CardReveal>()!.DoMoveOut(callback);

    /// <summary>Sends the card back to its place, or off the screen when it lies nowhere that can be seen.</summary>
    public void DoReturn(float time, Action? callback)
    {
        if (_cardModel.IsReturnedToDeck() || _cardModel.IsDiscarded() && _cardModel.GetCardType() == CardModel.CardType.Loot)
            DoMoveOffScreen(callback);
        else
            DoGradualTransformToTarget(time, true, callback);
    }

    public void SuppressHighlight(bool suppress)
    {
        _isHighlightSuppressed = suppress;
        Reset();
    }

    public void SetHighlight(bool highlight)
    {
        _isHighlight = highlight;
        Reset();
    }

    public bool IsHighlight() => !_isHighlightSuppressed && (_isHighlight || CanAct());

    public void SetShowRuleText(bool show)
    {
        _isShowRuleText = show;
        ShowSide(!_isFaceDown);
    }

    public void DoTargetTransform(bool isGlobal)
    {
        Object.Scale = _cardModel.GetTargetScale();
        Object.Rotation = _cardModel.GetTargetRotation();
        if (isGlobal)
            Object.WorldPosition = _cardModel.GetTargetGlobalPosition();
        else
            Object.LocalPosition = _cardModel.GetTargetPosition();
    }

    public bool IsAtTarget() => Time.Now > _movesUntil && Object.Scale == _cardModel.GetTargetScale()
        && (Object.LocalPosition - _cardModel.GetTargetPosition()).Length < 0.001f && Object.Rotation == _cardModel.GetTargetRotation();

    public void DoGradualTransformToTarget(float time, bool isGlobal, Action? callback) =>
        Move(PresentPose(isGlobal), TargetPose(isGlobal), time, isGlobal, callback);

    public void DoGradualTransformFromTarget(float time, bool isGlobal, Action? callback) =>
        Move(TargetPose(isGlobal), PresentPose(isGlobal), time, isGlobal, callback);

    protected static void SetComponentActive(SceneObject? component, bool active)
    {
        if (component != null)
            component.Active = active;
    }

    /// <summary>Nothing is offered while a choice on the board waits, and no step of the turn while another one runs.</summary>
    private bool CanAct() => !_gameManager.GetBoardManager().IsPlayerInteration() && (
        _cardModel.CanExhaust() || _cardModel.CanFeint() || _cardModel.CanDoSpecial() || _cardModel.CanDiscard()
        || CardActions.CanBeginStep(_gameManager) && CanBeginStep());

    private bool CanBeginStep() =>
        _cardModel.CanPlayCard() || _cardModel.CanAction() || _cardModel.CanActivate()
        || _gameManager.GetActiveFighter() is { } fighter && _cardModel.CanInteract(fighter);

    /// <summary>A charged fighter's main card lies with its back up.</summary>
    private bool IsOnWrongSide() =>
        _cardModel.GetCardType() == CardModel.CardType.Fighter
        && _cardModel.GetSourceCharacter() is FighterModel fighter && fighter.IsCharged() != _isFaceDown;

    private Pose PresentPose(bool isGlobal)
    {
        // The short way round.
        var rotation = Object.Rotation > 180 ? Object.Rotation - 360 : Object.Rotation;
        return new Pose(Object.Scale, isGlobal ? Object.WorldPosition : Object.LocalPosition, rotation);
    }

    private Pose TargetPose(bool isGlobal) => new(
        _cardModel.GetTargetScale() * (isGlobal ? _cardModel.GetTargetScaleFactor() : 1),
        isGlobal ? _cardModel.GetTargetGlobalPosition() : _cardModel.GetTargetPosition(),
        _cardModel.GetTargetRotation());

    private void Move(Pose from, Pose to, float time, bool isGlobal, Action? callback)
    {
        _movesUntil = Math.Max(_movesUntil, Time.Now + time);
        Object.Animate(time, part =>
        {
            Object.Scale = Vector.Lerp(from.Scale, to.Scale, part);
            Object.Rotation = from.Rotation + (to.Rotation - from.Rotation) * part;
            var position = Vector.Lerp(from.Position, to.Position, part);
            if (isGlobal)
                Object.WorldPosition = position;
            else
                Object.LocalPosition = position;
        }, callback);
    }

    private readonly record struct Pose(Vector Scale, Vector Position, float Rotation);
}
