namespace Ostrovane.Ui;

/// <summary>The buttons that run a fighter's turn, one above the other: only those that the displayed fighter can use.</summary>
internal partial class FighterActionsNav : TurnNav
{
    private const float Margin = 5;

    internal required Button _startTurnButton;
    internal required Button _nextFighterButton;
    internal required TapeButton _moveActButton;

    /// <summary>What stays of the move button while a choice is open.</summary>
    internal required TapeButton _moveInactiveText;
    internal required Button _playCardActButton;
    internal required Button _actionActButton;
    internal required Button _completeButton;
    internal required SceneObject _moveActContainer;
    internal required SceneObject _playCardActContainer;
    internal required SceneObject _actionActContainer;
    internal required SceneObject _completeContainer;
    internal required Button _reactButton;
    internal required Button _drawCardButton;
    internal required Button _enemyTurnButton;
    internal required Button _stageTurnButton;
    internal required Button _editDeckButton;

    public override void Start()
    {
        _startTurnButton.Clicked += StartTurn;
        _nextFighterButton.Clicked += NextFighter;
        _moveActButton.Clicked += StartMove;
        _playCardActButton.Clicked += PlayCard;
        _actionActButton.Clicked += PerformAction;
        _completeButton.Clicked += Complete;
        _reactButton.Clicked += React;
        _drawCardButton.Clicked += DrawCard;
        _enemyTurnButton.Clicked += FocusEnemy;
        _stageTurnButton.Clicked += FocusEnemy;
        _editDeckButton.Clicked += EditDeck;
    }

    public override void Reset(bool immediate)
    {
        var fighter = _gameManager?.GetDisplayedFighter();
        Object.Active = fighter != null;
        if (fighter == null)
            return;

        // While a step runs or a choice waits, only the outlines of the act buttons stay.
        var isPaused = Game.IsPaused() || IsBusy;
        var isEdited = Game.IsEditMode();
        var isInProgress = Game.IsFighterTurnInProgress();
        var isFighterTurn = !isEdited && Game.GetTurn() == GameManager.Turn.Fighter;
        var isNotStarted = fighter.GetPhase() == FighterModel.Phase.NotStarted;

        _startTurnButton.Active = isFighterTurn && !isPaused && !isInProgress && isNotStarted;
        _nextFighterButton.Active = isFighterTurn && (fighter.GetPhase() == FighterModel.Phase.Complete || isInProgress && isNotStarted);
        _moveActContainer.Active = isFighterTurn && fighter.CanMove();
        _playCardActContainer.Active = isFighterTurn && fighter.CanPlayCard();
        _actionActContainer.Active = isFighterTurn && fighter.CanPerformAction();
        _completeContainer.Active = isFighterTurn && fighter.CanCompleteActPhase();
        _reactButton.Active = isFighterTurn && !isPaused && fighter.CanReact();
        _drawCardButton.Active = isFighterTurn && !isPaused && fighter.CanDrawCard();
        _enemyTurnButton.Active = !isEdited && Game.GetTurn() == GameManager.Turn.Enemy;
        _stageTurnButton.Active = !isEdited && Game.GetTurn() == GameManager.Turn.Stage;
        _editDeckButton.Active = isEdited && !IsBusy;
        _moveActButton.Active = _actionActButton.Active = _completeButton.Active = !isPaused;
        _playCardActButton.Active = !isPaused && fighter.GetCardsInHand().Exists(card => card.CanPlayCard());

        _moveActButton.Caption = _moveInactiveText.Caption = $"MOVE {fighter.GetMovesRemaining()}";
        LayoutButtons(
        [
            _startTurnButton, _nextFighterButton, _moveActContainer, _playCardActContainer, _actionActContainer, _completeContainer,
            _reactButton, _drawCardButton, _enemyTurnButton, _stageTurnButton, _editDeckButton,
        ]);
    }

    /// <summary>
    /// Stacks what is shown from the panel's lower edge upward, the last one lowest. COMPLETE has its place from the beginning of
    /// the Act phase: it must not come up under a pointer that has just pressed something else.
    /// </summary>
    public void LayoutButtons(SceneObject[] buttons)
    {
        var height = buttons[0].Height;
        var y = height / 2 + Margin - Object.Height / 2;
        if (_moveActContainer.Active && !_completeContainer.Active)
            y += height;
        foreach (var button in buttons.Reverse().Where(button => button.Active))
        {
            button.LocalPosition = (0, y);
            y += height;
        }
    }
}
