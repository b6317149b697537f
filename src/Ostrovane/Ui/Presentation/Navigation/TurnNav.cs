namespace Ostrovane.Ui;

/// <summary>What the panels that drive the turns share.</summary>
internal abstract class TurnNav : NavigationComponent
{
    protected GameManager? _gameManager;

    public override void Init(GameManager gameManager) => _gameManager = gameManager;

    /// <summary>The controller, once a game has begun: no button shows before.</summary>
    protected GameManager Game => _gameManager!;

    protected TutorialManager Tutorial => Game.GetTutorialManager();

    /// <summary>
    /// A step that still runs must not be begun again: cards would be drawn twice and rounds counted twice. And a step begun
    /// while an effect or a choice on the board waits could take away what that has offered.
    /// </summary>
    protected bool IsBusy => !CardActions.CanBeginStep(Game);

    /// <summary>Shows the fighter whose turn runs, or else the first one still to play.</summary>
    protected void DisplayNextFighter()
    {
        var isInProgress = Game.IsFighterTurnInProgress();
        var next = Game.GetFighters().Find(fighter =>
            fighter.GetPhase() != FighterModel.Phase.Complete && !(isInProgress && fighter.GetPhase() == FighterModel.Phase.NotStarted));
        if (next != null)
            Game.DisplayFighter(next);
    }

    /// <summary>Opens the next card, which then activates by itself; with none left the activations are over.</summary>
    protected void ActivateCard(CharacterModel owner, int next, Action<GameManager, CardModel?> completeActivation)
    {
        if (IsBusy)
            return;

        var cards = owner.GetCardsInPlayArea();
        if (next < cards.Count)
        {
            Game.ZoomCardAndActivate(cards[next]);
            return;
        }
        completeActivation(Game, null);
        EndStep(isSaved: true);
    }

    /// <summary>What a step has set off beside itself belongs to it, and to its snapshot.</summary>
    protected Task SideEffects() => Time.Until(() => Game.Session.RunningActions == 0);

    protected void EndStep(bool isSaved = false)
    {
        Game.CaptureGameState();
        if (isSaved)
            Game.SaveGame();
        Game.ResetNav(true);
    }

    /// <summary>A step, so that the turn waits for a card drawn here even when the editor is stopped meanwhile.</summary>
    protected async Task EditDecks()
    {
        if (IsBusy)
            return;

        using (Game.Session.BeginStep())
        {
            await Game.EditDeck();
            await SideEffects();
        }
        CardActions.CaptureGameState(Game);
    }
}
