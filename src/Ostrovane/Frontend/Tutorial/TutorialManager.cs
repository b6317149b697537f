using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The tutorial: a scripted game in which each step waits for exactly one action of the player.</summary>
internal sealed partial class TutorialManager : Component
{
    private const int NoStep = -1;

    /// <summary>Only while the tutorial runs: a game cleared at any other time leaves the settings alone.</summary>
    private GameManager? _gameManager;
    private int _currentStep = NoStep;

    private TutorialPopup? _tutorialPopup;
    private TurnSummaryPopup? _turnSummaryPopup;

    internal Step[] _steps = TutorialScript.Steps;
    internal string _setupJsonPath = TutorialStart.Path;
    internal string _tutorialPopupPrefabPath = "Prefabs/Frontend/TutorialPopup";
    internal string _turnSummaryPopupPrefabPath = "Prefabs/Dialogs/TurnSummaryPopup";

    public bool IsTutorialInProgress() => _currentStep >= 0 && _currentStep < _steps.Length;

    public Step GetCurrentStep() => _steps[_currentStep].FitTo(Host.Current.Scene.Root.Size);

    public int GetCurrentStepIndex() => _currentStep;

    /// <summary>Starts the script over the tutorial's game. False: its start state cannot be loaded, and nothing starts.</summary>
    public bool StartTutorial(GameManager gameManager)
    {
        // The game comes first: clearing the table ends any tutorial.
        if (!gameManager.StartPreparedGame(_setupJsonPath))
            return false;

        _gameManager = gameManager;
        _skipNextCompleteStep = false;
        _currentStep = 0;
        HoldTurn();
        _turnSummaryPopup = gameManager.CreateUICanvasObject(_turnSummaryPopupPrefabPath).Get<TurnSummaryPopup>()!;
        _turnSummaryPopup.ShowTurnSummary(gameManager, true);
        _tutorialPopup = gameManager.CreateUICanvasObject(_tutorialPopupPrefabPath).Get<TutorialPopup>()!.ShowTutorial(gameManager);
        return true;
    }

    /// <summary>Shows what the step needs after the panels have changed.</summary>
    public void Reset()
    {
        _turnSummaryPopup?.Reset();
        PlaceTurnSummary();
    }

    public void PlaceTurnSummary()
    {
        if (_turnSummaryPopup is { Object: { Active: true } summary })
            new TutorialFocus(_gameManager!, GetCurrentStep()).PutOnBoard(summary);
    }

    /// <summary>A dialog has opened.</summary>
    public void MakeRoomFor(SceneObject dialog) => _tutorialPopup?.MakeRoomFor(dialog);

    /// <summary>Leaves the tutorial, which is not offered again. Does nothing while none runs.</summary>
    public void EndTutorial()
    {
        if (_gameManager is not { } gameManager)
            return;

        MarkDestination(false);
        _currentStep = NoStep;
        _gameManager = null;
        _tutorialPopup?.Object.Destroy();
        _turnSummaryPopup?.Object.Destroy();
        (_tutorialPopup, _turnSummaryPopup) = (null, null);
        gameManager.SetTutorialTurn(false);
        SettingsModel.GetInstance().SetSkipTutorial(true, true);
    }

    private void ProgressTutorial()
    {
        // The game is left while the tutorial still counts as running: its end must not touch the saved game.
        if (_currentStep + 1 == _steps.Length)
        {
            _gameManager!.ExitGame();
            return;
        }

        MarkDestination(false);
        _currentStep++;
        MarkDestination(true);
        HoldTurn();
        Reset();
        _tutorialPopup!.Reset();
        _gameManager!.RefreshReadCards();
    }

    /// <summary>Lights the space on which the step's move must end. The board's spaces outlast the game, and so would the light.</summary>
    private void MarkDestination(bool isLit)
    {
        if (GetCurrentStep() is { _action: Action.CompleteMove, _target: { } target })
            _gameManager!.GetBoardManager().GetHex(new CubeIndex(target))?.SetHighlightedLocked(isLit);
    }

    /// <summary>A step that only explains takes the turn from the panels.</summary>
    private void HoldTurn() => _gameManager!.SetTutorialTurn(GetCurrentStep()._action == Action.Next);
}
