namespace Ostrovane.Frontend;

/// <summary>The tutorial: a scripted game in which each step waits for exactly one action of the player.</summary>
internal sealed partial class TutorialManager : Component
{
    public enum Vertical { Center, Top, Bottom }

    public enum Action
    {
        Next, StartTurn, StartMove, CompleteMove, Defend, Sprint, DrawFighterCard, DrawStageCard, PlayCard, ActionCard, Exhaust, Feint,
        Interact, Activate, Discard, CardRevealed, CompleteFighterTurn, DiceRoll, DefenseTokens, PowerTokens, TargetToken, CustomAction,
        SkipCustomAction,
    }

    /// <summary>One step of the script: what completes it, and what the panel says until then.</summary>
    public struct Step
    {
        public Action _action;
        public Vertical _vertical;
        public MainLayout.LayoutAlignment _horizontal;
        public string? _title;
        public string? _description;
        public Type? _cardType;
        public int _cardRef;
        public string? _target;
        public int _result;
        public DiceImage.DiceFace[]? _results;
        public bool _isShowTurnSummary;
    }

    public bool IsTutorialInProgress() => throw new NotImplementedException();
    public Step GetCurrentStep() => throw new NotImplementedException();
    public int GetCurrentStepIndex() => throw new NotImplementedException();
    public void StartTutorial(GameManager gameManager) => throw new NotImplementedException();
    public void EndTutorial() => throw new NotImplementedException();
    public void ProgressTutorial() => throw new NotImplementedException();
    public void Reset() => throw new NotImplementedException();
}
