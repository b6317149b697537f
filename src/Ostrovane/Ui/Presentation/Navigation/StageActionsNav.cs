/*
 * Runs the stage's part of a round from four buttons. Start binds each button to its handler, and
 * Reset chooses the visible ones from the turn, the phase, the edit mode and IsBusy. The handlers
 * lean on TurnNav, whose EndStep captures the state and calls ResetNav once a step is over.
 */
namespace Ostrovane.Ui;

/// <summary>Steps through the stage's cards in its turn and then draws the card that ends the round.</summary>
internal class StageActionsNav : TurnNav
{
    internal required Button _fighterTurnButton;
    internal required Button _activateButton;
    internal required Button _drawCardButton;
    internal required Button _editDeckButton;

    public override void Start()
    {
        _fighterTurnButton.Clicked += FighterTurn;
        _activateButton.Clicked += ActivateCard;
        _drawCardButton.Clicked += DrawCard;
        _editDeckButton.Clicked += EditDeck;
    }

    public override void Reset(bool immediate)
    {
        Object.Active = _gameManager is { } game && !game.IsFighterDisplayed();
        if (!Object.Active)
            return;

        var canAct = Game.GetTurn() == GameManager.Turn.Stage && !Game.IsPaused() && !IsBusy;
        // IsBusy does not count here, since this button only asks for a fighter to be displayed
        // and begins no step.
        _fighterTurnButton.Active = Game.GetTurn() == GameManager.Turn.Fighter && !Game.IsEditMode();
        _activateButton.Active = canAct && Game.GetStage().GetPhase() == StageModel.Phase.Activate;
        _drawCardButton.Active = canAct && Game.GetStage().GetPhase() == StageModel.Phase.DrawCard;
        _editDeckButton.Active = Game.IsEditMode() && !IsBusy;
    }

    public void FighterTurn() => DisplayNextFighter();

    public void ActivateCard()
    {
        var stage = Game.GetStage();
        ActivateCard(stage, stage.GetNextActivation(), stage.CompleteActivation);
    }

    public void DrawCard() => RunDrawCard().Forget();

    public void EditDeck() => EditDecks().Forget();

    private async Task RunDrawCard()
    {
        // IsBusy is tested first, so a tap during a running step does not complete the tutorial's
        // step.
        if (IsBusy || !Tutorial.CompleteStep(TutorialManager.Action.DrawStageCard))
            return;

        using var step = Game.Session.BeginStep();
        await Game.ShowDrawnCard(await Game.GetStage().DrawCard());
        // Waits until no action runs, so that the turn completes and the state is captured with
        // their results in it.
        await SideEffects();
        Game.CompleteStageTurn();
        EndStep(isSaved: true);
    }
}
