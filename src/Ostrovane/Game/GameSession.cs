namespace Ostrovane.Game;

/// <summary>One running game: what a running effect has switched on and must switch off again, however it ends.</summary>
/// <remarks>Each state is undone by its scope. The scope of an abandoned effect changes nothing in the next game.</remarks>
internal sealed class GameSession : Session
{
    /// <summary>A step of a turn panel is being carried out.</summary>
    public bool IsStepRunning => throw new NotImplementedException();

    /// <summary>Card actions that have begun and not yet ended, nested ones included.</summary>
    public int RunningActions => throw new NotImplementedException();

    public IDisposable BeginStep() => throw new NotImplementedException();

    public IDisposable BeginAction() => throw new NotImplementedException();

    /// <summary>Holds badge changes back; the outermost scope shows them at its end.</summary>
    public BadgeDeferral DeferBadges(BoardManager board) => throw new NotImplementedException();

    /// <summary>Marks the tokens as targets until the scope ends.</summary>
    public IDisposable MarkTargets(BoardManager board, List<BoardToken> targets) => throw new NotImplementedException();

    /// <summary>Gives the fighter a bonus action; the scope takes it back if it is still pending.</summary>
    public IDisposable BeginBonusAction(FighterModel fighter) => throw new NotImplementedException();

    /// <summary>A scope in which the gates of cards are asked as if the game were not paused.</summary>
    public IDisposable IgnorePause() => throw new NotImplementedException();

    /// <summary>A deferral of badge changes. Only its opener shows the badges and draws the loot.</summary>
    internal sealed class BadgeDeferral : IDisposable
    {
        public bool IsOpener => throw new NotImplementedException();

        public void Dispose() => throw new NotImplementedException();
    }
}
