using Ostrovane.Ui;

namespace Ostrovane.Frontend;

/// <summary>The tutorial: a scripted game in which each step waits for exactly one action of the player.</summary>
internal sealed partial class TutorialManager : Component
{
    private const int NoStep = -1;

    /// <summary>Only while the tutorial runs: a game cleared at any other time leaves the settings alone.</summary>
    private GameManager? _gameManager;
    private int _currentStep = NoStep;

    private SceneObject? _turnSummary;

    internal Step[] _steps = [];
    internal string _turnSummaryPopupPrefabPath = "Prefabs/Dialogs/TurnSummaryPopup";

    public bool IsTutorialInProgress() => _currentStep >= 0 && _currentStep < _steps.Length;

    public Step GetCurrentStep() => _steps[_currentStep];

    public int GetCurrentStepIndex() => _currentStep;

    /// <summary>Starts the script over the game on the table.</summary>
    public void StartTutorial(GameManager gameManager)
    {
        _gameManager = gameManager;
        _skipNextCompleteStep = false;
        _currentStep = 0;
        _turnSummary = gameManager.CreateUICanvasObject(_turnSummaryPopupPrefabPath);
        _turnSummary.Get<TurnSummaryPopup>()!.ShowTurnSummary(gameManager, true);
        ShowStep();
    }

    /// <summary>Shows what the step needs after the panels have changed.</summary>
    public void Reset()
    {
        if (IsTutorialInProgress())
            _turnSummary?.Get<TurnSummaryPopup>()?.Reset();
    }

    /// <summary>Leaves the tutorial, which is not offered again. Does nothing while none runs.</summary>
    public void EndTutorial()
    {
        _currentStep = NoStep;
        if (_gameManager is not { } gameManager)
            return;

        _gameManager = null;
        _turnSummary?.Destroy();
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

        _currentStep++;
        ShowStep();
    }

    /// <summary>A step that only explains takes the turn from the panels.</summary>
    private void ShowStep()
    {
        _gameManager!.SetTutorialTurn(IsTutorialInProgress() && GetCurrentStep()._action == Action.Next);
        Reset();
    }
}
