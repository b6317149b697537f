/*
 * Holds the state of a fighter's turn: the phase, the steps done in the Act phase, the remaining
 * moves, and the cards and tokens already dealt with. The reaction code shares _phase: cards can
 * activate only during React, and when the last reaction is done it calls CompletePhase.
 */
namespace Ostrovane.Model;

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

    /// <summary>
    /// Also written by StartReactions, which sets Draw directly when no threat is waiting and so
    /// skips CompletePhase.
    /// </summary>
    private Phase _phase;
    private readonly List<ActStep> _completedSteps = [];
    private readonly List<CardModel> _interactions = [];
    private bool _movesSpent;
    private int _movesRemaining;
    /// <summary>
    /// A set, so attacking the same token twice leaves one entry.
    /// </summary>
    private readonly HashSet<BoardToken> _attackTargets = [];
    private bool _isBonusAction;
    private int _bonusActionCount;

    public void InitTurn() => throw new NotImplementedException();

    public Task StartTurn() => throw new NotImplementedException();

    /// <summary>
    /// NotStarted is the enum's first value and therefore the phase of a fighter whose turn state
    /// has not been set.
    /// </summary>
    public Phase GetPhase() => _phase;

    public void CompletePhase(Phase phase) => throw new NotImplementedException();

    public void CompleteActStep(ActStep step) => throw new NotImplementedException();

    public bool CanMove() => throw new NotImplementedException();

    public bool CanPlayCard() => throw new NotImplementedException();

    public bool CanPerformAction() => throw new NotImplementedException();

    public bool CanCompleteActPhase() => throw new NotImplementedException();

    public bool CanReact() => throw new NotImplementedException();

    public bool CanDrawCard() => throw new NotImplementedException();

    public int GetMovesRemaining() => _movesRemaining;

    public void IncreaseMovement(int amount) => throw new NotImplementedException();

    public void SpendMovement(int amount) => throw new NotImplementedException();

    public void DoSprint() => throw new NotImplementedException();

    public void SetBonusAction(bool isBonusAction) => throw new NotImplementedException();

    public bool IsBonusAction() => _isBonusAction;

    public void AddInteraction(CardModel card) => _interactions.Add(card);

    /// <summary>
    /// Answers from the list that AddInteraction fills. A card added twice is stored twice, which
    /// makes no difference here.
    /// </summary>
    public bool HasInteracted(CardModel card) => _interactions.Contains(card);

    public void AddAttackTarget(BoardToken token) => _attackTargets.Add(token);

    public bool HasBeenTargeted(BoardToken token) => _attackTargets.Contains(token);
}
