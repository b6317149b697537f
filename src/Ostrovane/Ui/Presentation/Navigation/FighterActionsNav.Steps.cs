/*
 * Carries out what the buttons of a fighter's turn ask for. The steps that change the game first
 * leave if IsBusy or the tutorial refuses, then work on the displayed fighter, complete the phase
 * that ends with them and call EndStep. Work that has to wait sits in private Run methods, which
 * the public handlers start with Forget, so a click returns at once.
 */
using static Ostrovane.Frontend.TutorialManager.Action;

namespace Ostrovane.Ui;

/// <summary>What each button does. A step first asks the tutorial and ends with a snapshot.</summary>
internal partial class FighterActionsNav
{
    public void StartTurn() => RunStartTurn().Forget();

    public void NextFighter() => DisplayNextFighter();

    public void StartMove() => RunMove().Forget();

    public void PlayCard()
    {
        // The same CanPlayCard test enables the button in Reset, so the zoom holds only cards that
        // can be played.
        if (!IsBusy && Tutorial.CheckNextStep([TutorialManager.Action.PlayCard]))
            Game.ZoomCards([.. Game.GetDisplayedFighter()!.GetCardsInHand().Where(card => card.CanPlayCard())]);
    }

    public void PerformAction() => RunAction().Forget();

    public void Complete()
    {
        // IsBusy stands first because CompleteStep moves the tutorial on: a press during a running
        // step must not count there.
        if (IsBusy || !Tutorial.CompleteStep(CompleteFighterTurn))
            return;
        Game.GetDisplayedFighter()!.CompletePhase(FighterModel.Phase.Act);
        EndStep();
    }

    public void React()
    {
        // The last threat may have fallen since the button appeared.
        var fighter = Game.GetDisplayedFighter()!;
        if (IsBusy || !fighter.CanReact() || !Tutorial.CheckNextStep([Activate]))
            return;

        var threats = fighter.GetCardsInThreatArea();
        // One press answers one threat. With three threats and a next reaction of 1 the second
        // card is zoomed; at 3 none is left, and the React phase completes instead.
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

        // Disposed when the method leaves, also through an exception in one of the awaits.
        using var step = Game.Session.BeginStep();
        // Held across the awaits, so the phase completed below is this fighter's even if the
        // display changes meanwhile.
        var fighter = Game.GetDisplayedFighter()!;
        await fighter.StartTurn();

        // The stats stay in sight beside the drawn card.
        Game.ResetNav(true);
        await Game.ShowDrawnCard(await Game.GetEnemy().DrawCard());
        await SideEffects();
        fighter.CompletePhase(FighterModel.Phase.Threat);
        EndStep();
    }

    private async Task RunMove()
    {
        if (IsBusy || !Tutorial.CompleteStep(TutorialManager.Action.StartMove))
            return;

        var fighter = Game.GetDisplayedFighter()!;
        var path = await Game.GetBoardManager()
            .PlayerToSelectPath(fighter.GetToken(), fighter.GetMovesRemaining(), "Select the path to move.");
        // Opened only after the path is chosen, so the time the player takes lies outside the
        // step. A path of three entries then spends three moves.
        using var step = Game.Session.BeginStep();
        fighter.SpendMovement(path.Count);
        await fighter.GetToken().Move(path);
        await SideEffects();
        EndStep();
    }

    private async Task RunAction()
    {
        if (IsBusy || !Tutorial.CheckNextStep([Sprint, Defend, ActionCard, Interact]))
            return;

        var fighter = Game.GetDisplayedFighter()!;
        var actionCards = fighter.GetCardsInPlayArea().FindAll(card => card.CanAction());
        var interactCards = Game.GetInteractCards();
        // Optional entries shift the indices: without action cards, index 2 is Interact. The
        // switch therefore goes by text, not by number.
        List<string> options = ["Sprint", "Defend"];
        if (actionCards.Count > 0)
            options.Add("Action");
        if (interactCards.Count > 0)
            options.Add("Interact");

        var answer = await Game.AskQuestion("Select the action to perform.", [.. options], optional: true, isOfEffect: false);
        // A negative answer means that nothing was chosen. IsBusy is asked again because another
        // step may have begun while the question was open.
        if (answer < 0 || IsBusy)
            return;
        // If the tutorial refuses the chosen action, its guard fails, no case matches and nothing
        // happens.
        switch (options[answer])
        {
            case "Sprint" when Tutorial.CompleteStep(Sprint):
                fighter.DoSprint();
                // Refreshes the MOVE caption after the sprint and before a path is chosen. EndStep
                // is left to RunMove, which StartMove starts.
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
        // Both branches add two defenses; in the tutorial their types are fixed, one punch and one
        // kick, so its course does not depend on chance.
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
        await SideEffects();
        fighter.CompletePhase(FighterModel.Phase.Draw);
        // The turn is completed before EndStep, so the step ends with the turn already over; of
        // these steps only this one passes isSaved.
        Game.CompleteFighterTurn();
        EndStep(isSaved: true);
    }
}
