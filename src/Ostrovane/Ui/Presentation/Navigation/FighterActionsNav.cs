using static Ostrovane.Frontend.TutorialManager.Action;

namespace Ostrovane.Ui;

/// <summary>The buttons that run a fighter's turn, one above the other: only those that the displayed fighter can use.</summary>
internal class FighterActionsNav : TurnNav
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

        var isPaused = Game.IsPaused() || Game.GetBoardManager().IsPlayerInteration();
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
        _editDeckButton.Active = isEdited;
        ShowActButtons(!isPaused);
        _playCardActButton.Active = !isPaused && fighter.GetCardsInHand().Exists(card => card.CanPlayCard());

        _moveActButton.Caption = _moveInactiveText.Caption = $"MOVE {fighter.GetMovesRemaining()}";
        LayoutButtons(
        [
            _startTurnButton, _nextFighterButton, _moveActContainer, _playCardActContainer, _actionActContainer, _completeContainer,
            _reactButton, _drawCardButton, _enemyTurnButton, _stageTurnButton, _editDeckButton,
        ]);
    }

    /// <summary>Stacks what is shown from the panel's lower edge upward, the last one lowest.</summary>
    public void LayoutButtons(SceneObject[] buttons)
    {
        var height = buttons[0].Height;
        var y = height / 2 + Margin - Object.Height / 2;
        foreach (var button in buttons.Reverse().Where(button => button.Active))
        {
            button.LocalPosition = (0, y);
            y += height;
        }
    }

    public void StartTurn() => RunStartTurn().Forget();

    public void NextFighter() => DisplayNextFighter();

    public void StartMove() => RunMove().Forget();

    public void PlayCard()
    {
        if (!IsBusy && Tutorial.CheckNextStep([TutorialManager.Action.PlayCard]))
            Game.ZoomCards([.. Game.GetDisplayedFighter()!.GetCardsInHand().Where(card => card.CanPlayCard())]);
    }

    public void PerformAction() => RunAction().Forget();

    public void Complete()
    {
        if (IsBusy || !Tutorial.CompleteStep(CompleteFighterTurn))
            return;
        Game.GetDisplayedFighter()!.CompletePhase(FighterModel.Phase.Act);
        EndStep();
    }

    public void React()
    {
        if (IsBusy || !Tutorial.CheckNextStep([Activate]))
            return;

        var fighter = Game.GetDisplayedFighter()!;
        var threats = fighter.GetCardsInThreatArea();
        if (fighter.GetNextReaction() < threats.Count)
        {
            Game.ZoomCardAndActivate(threats[fighter.GetNextReaction()]);
            return;
        }
        fighter.CompletePhase(FighterModel.Phase.React);
        EndStep();
    }

    public void DrawCard() => RunDrawCard().Forget();

    public void FocusEnemy() => Game.DisplayEnemy();

    public void EditDeck() => EditDecks().Forget();

    private async Task RunStartTurn()
    {
        if (IsBusy || !Tutorial.CompleteStep(TutorialManager.Action.StartTurn))
            return;

        using var step = Game.Session.BeginStep();
        var fighter = Game.GetDisplayedFighter()!;
        await fighter.StartTurn();
        await Game.ShowDrawnCard(await Game.GetEnemy().DrawCard());
        fighter.CompletePhase(FighterModel.Phase.Threat);
        EndStep();
    }

    private async Task RunMove()
    {
        if (IsBusy || !Tutorial.CompleteStep(TutorialManager.Action.StartMove))
            return;

        var fighter = Game.GetDisplayedFighter()!;
        ShowActButtons(false);
        var path = await Game.GetBoardManager().PlayerToSelectPath(fighter.GetToken(), fighter.GetMovesRemaining(), "Select the path to move.");
        using var step = Game.Session.BeginStep();
        fighter.SpendMovement(path.Count);
        await fighter.GetToken().Move(path);
        EndStep();
    }

    private async Task RunAction()
    {
        if (IsBusy || !Tutorial.CheckNextStep([Sprint, Defend, ActionCard, Interact]))
            return;

        var fighter = Game.GetDisplayedFighter()!;
        var actionCards = fighter.GetCardsInPlayArea().FindAll(card => card.CanAction());
        var interactCards = Game.GetInteractCards();
        List<string> options = ["Sprint", "Defend"];
        if (actionCards.Count > 0)
            options.Add("Action");
        if (interactCards.Count > 0)
            options.Add("Interact");

        var answer = await Game.AskQuestion("Select the action to perform.", [.. options], optional: true);
        if (answer < 0 || IsBusy)
            return;
        switch (options[answer])
        {
            case "Sprint" when Tutorial.CompleteStep(Sprint):
                fighter.DoSprint();
                Game.ResetNav(true);
                StartMove();
                break;
            case "Defend" when Tutorial.CompleteStep(Defend):
                TakeDefense(fighter);
                break;
            case "Action" when Tutorial.CheckNextStep([ActionCard]):
                Game.ZoomCards(actionCards);
                break;
            case "Interact" when Tutorial.CheckNextStep([Interact]):
                Game.ZoomCards(interactCards);
                break;
        }
    }

    private void TakeDefense(FighterModel fighter)
    {
        Game.GetLog().Log("Defend");
        if (Tutorial.IsTutorialInProgress())
        {
            fighter.AddDefense(Defense.Type.Punch, 1);
            fighter.AddDefense(Defense.Type.Kick, 1);
        }
        else
        {
            fighter.AddDefense(Defense.Type.Random, 2);
        }
        fighter.CompleteActStep(FighterModel.ActStep.Action);
        EndStep();
        Game.GetSoundManager().PlaySound(fighter, SoundManager.Voice.Light);
    }

    private async Task RunDrawCard()
    {
        if (IsBusy || !Tutorial.CompleteStep(DrawFighterCard))
            return;

        using var step = Game.Session.BeginStep();
        var fighter = Game.GetDisplayedFighter()!;
        await Game.ShowDrawnCard(await fighter.DrawCard());
        fighter.CompletePhase(FighterModel.Phase.Draw);
        Game.CompleteFighterTurn();
        EndStep(isSaved: true);
    }

    private void ShowActButtons(bool isShown) =>
        _moveActButton.Active = _playCardActButton.Active = _actionActButton.Active = _completeButton.Active = isShown;
}
