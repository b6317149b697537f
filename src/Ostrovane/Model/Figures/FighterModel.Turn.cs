namespace Ostrovane.Model;

/// <summary>The fighter's turn: its phases, the steps of the Act phase, movement and bonus actions.</summary>
internal sealed partial class FighterModel
{
    public enum Phase
    {
        NotStarted,
        Threat,
        Act,
        React,
        Draw,
        Complete,
    }

    public enum ActStep
    {
        Move,
        PlayCard,
        Action,
    }

    private const int TurnMoves = 3;

    private Phase _phase;
    private readonly List<ActStep> _completedSteps = [];
    private readonly List<CardModel> _interactions = [];
    private int _movesRemaining;

    // The figures attacked in this turn, by their main cards: a restore makes new tokens.
    private readonly List<CardModel> _attackTargets = [];

    // Movement has been spent while the Move step is still open: any other step then closes it.
    private bool _movesSpent;

    private bool _isBonusAction;
    private int _bonusActionCount;

    public void InitTurn()
    {
        _phase = Phase.NotStarted;
        _completedSteps.Clear();
        _interactions.Clear();
        _attackTargets.Clear();
        _movesSpent = false;
        _movesRemaining = TurnMoves;
        Activations.Start();
    }

    /// <summary>A fresh turn that has come as far as this phase, for a prepared game.</summary>
    public void InitTurn(Phase phase)
    {
        InitTurn();
        _phase = phase;
        UpdateReactions();
    }

    public async Task StartTurn()
    {
        Logger.GetInstance().StartNewTurn(this);
        _phase = Phase.Threat;
        LogPhase();
        foreach (var card in _cardsInPlayArea.ToList())
            card.SetExhausted(false);

        await AskTurnStarted([.. _cardsInPlayArea]);
        await AskTurnStarted(GetMainCard().GetAttachments());

        if (_bonusActionCount <= 1)
            _isBonusAction = false;
        _bonusActionCount = 0;
    }

    private static async Task AskTurnStarted(List<CardModel> cards)
    {
        foreach (var card in cards)
        {
            if (!card.IsDiscarded())
                await card.TurnStarted();
        }
    }

    public Phase GetPhase() => _phase;

    /// <summary>The fighter's turn has begun and not yet ended.</summary>
    public bool IsInTurn() => _phase is not (Phase.NotStarted or Phase.Complete);

    /// <summary>Moves on to the next phase, when the given one is the current one.</summary>
    public void CompletePhase(Phase phase)
    {
        if (phase == _phase && phase != Phase.Complete)
        {
            _phase++;
            if (_phase != Phase.Complete)
                LogPhase();

            if (_phase == Phase.React)
                StartReactions();
            else if (_phase == Phase.Complete)
                EndTurn();
        }

        _gameManager.GetChallengesManager().CheckChallengeResult();
    }

    private void EndTurn()
    {
        foreach (var card in _cardsInPlayArea.ToList())
            card.TurnCompleted().Forget();
        foreach (var card in _cardsInThreatArea.ToList())
            card.SetExhausted(false);
    }

    private void LogPhase() => Logger.GetInstance().Log($"Starting {_phase} Phase");

    /// <summary>Records a step of the Act phase, or uses up a bonus action.</summary>
    public void CompleteActStep(ActStep step)
    {
        if (_isBonusAction)
            SetBonusAction(false);
        else
            RecordStep(step);
    }

    private void RecordStep(ActStep step)
    {
        if (!_completedSteps.Contains(step))
            _completedSteps.Add(step);
        if (step != ActStep.Move && _movesSpent && !_completedSteps.Contains(ActStep.Move))
            _completedSteps.Add(ActStep.Move);
        if (_completedSteps.Count == Enum.GetValues<ActStep>().Length)
            CompletePhase(Phase.Act);
    }

    public bool CanMove() => IsStepOpen(ActStep.Move);

    public bool CanPlayCard() => IsStepOpen(ActStep.PlayCard);

    public bool CanPerformAction() => _isBonusAction || IsStepOpen(ActStep.Action);

    private bool IsStepOpen(ActStep step) => _phase == Phase.Act && !_completedSteps.Contains(step);

    public bool CanCompleteActPhase() => _phase == Phase.Act && _completedSteps.Count > 0;

    public bool CanReact() => _phase == Phase.React;

    public bool CanDrawCard() => _phase == Phase.Draw;

    public int GetMovesRemaining() => _movesRemaining;

    public void IncreaseMovement(int amount)
    {
        if (!_completedSteps.Contains(ActStep.Move))
            _movesRemaining += amount;
    }

    /// <summary>These are always the turn's own moves: a bonus action that is under way stays untouched.</summary>
    public void SpendMovement(int amount)
    {
        Logger.GetInstance().Log($"Moved {amount}");
        _movesRemaining = Math.Max(0, _movesRemaining - amount);
        _movesSpent |= amount > 0;
        if (_movesRemaining == 0)
            RecordStep(ActStep.Move);
    }

    /// <summary>Uses the action for more movement; a closed Move step opens again.</summary>
    public void DoSprint()
    {
        Logger.GetInstance().Log("Sprint");
        if (_completedSteps.Remove(ActStep.Move))
            _movesRemaining = TurnMoves;
        else
            _movesRemaining += TurnMoves;

        _movesSpent = false;
        CompleteActStep(ActStep.Action);
    }

    /// <summary>Grants an action outside the steps of the turn, or ends it. Bonus actions can nest.</summary>
    public void SetBonusAction(bool isBonusAction)
    {
        if (isBonusAction)
            _bonusActionCount++;
        else
            _bonusActionCount = Math.Max(0, _bonusActionCount - 1);
        _isBonusAction = _bonusActionCount > 0;
    }

    public bool IsBonusAction() => _isBonusAction;

    public int GetBonusActionCount() => _bonusActionCount;

    public void AddInteraction(CardModel card) => _interactions.Add(card);

    public bool HasInteracted(CardModel card) => _interactions.Contains(card);

    public void AddAttackTarget(BoardToken token)
    {
        if (token.GetCharacter() is { } figure && !HasBeenTargeted(token))
            _attackTargets.Add(figure.GetMainCard());
    }

    public bool HasBeenTargeted(BoardToken token) => token.GetCharacter() is { } figure && _attackTargets.Contains(figure.GetMainCard());
}
