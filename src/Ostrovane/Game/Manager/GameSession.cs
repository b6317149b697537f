namespace Ostrovane.Game;

/// <summary>
/// One running game: what a running effect has switched on and must switch off again, however it ends.
/// Each state is undone by disposing its scope; the scope of an effect that outlives its game undoes nothing.
/// </summary>
internal sealed class GameSession : Session
{
    private readonly List<CardAction> _acting = [];
    private readonly List<(CharacterModel Character, SceneObject Dialog)> _tokenChoices = [];
    private int _steps;
    private int _activations;
    private int _prompts;
    private int _pauseIgnored;

    /// <summary>A step of the turn has begun or ended, or an action that holds the next one up.</summary>
    public event Action? StepsChanged;

    /// <summary>A step of the turn is being carried out, or the next one is about to begin by itself.</summary>
    public bool IsStepRunning => _steps + _activations > 0;

    /// <summary>Card actions that have begun and not yet ended, nested ones included.</summary>
    public int RunningActions => _acting.Count;

    /// <summary>The card that activates next, and whether it does so by itself. It waits while the player reads his own.</summary>
    public (CardModel Card, bool IsByItself)? NextCard { get; set; }

    /// <summary>No step, card action or prompt is under way: what is now on the table is whole.</summary>
    public bool IsIdle => _steps == 0 && _prompts == 0 && RunningActions == 0;

    /// <summary>The gates of cards are being asked as if the game were not paused.</summary>
    public bool IsPauseIgnored => _pauseIgnored > 0;

    public IDisposable BeginStep()
    {
        _steps++;
        return BeginBlocking(() => _steps--);
    }

    /// <summary>Cards activate one after another, by themselves: nothing else may begin between two of them.</summary>
    public IDisposable BeginActivation()
    {
        _activations++;
        return BeginBlocking(() => _activations--);
    }

    public CardAction BeginAction(CardModel card)
    {
        var action = new CardAction(this, card);
        _acting.Add(action);
        TellOfActions(runningNow: 1);
        return action;
    }

    /// <summary>An action of this card has begun and not yet ended.</summary>
    public bool IsActing(CardModel card) => _acting.Exists(action => action.Card == card);

    /// <summary>No other card acts that has begun after this one.</summary>
    public bool IsInnermost(CardModel card) => _acting.Count > 0 && _acting[^1].Card == card;

    /// <summary>A dialog waits for the player's answer.</summary>
    public IDisposable BeginPrompt()
    {
        _prompts++;
        return new Scope(this, () => _prompts--);
    }

    /// <summary>The dialog waits for the player's choice among the figure's defense tokens.</summary>
    public IDisposable BeginTokenChoice(CharacterModel character, SceneObject dialog)
    {
        _tokenChoices.Add((character, dialog));
        return new Scope(this, () => _tokenChoices.Remove((character, dialog)));
    }

    /// <param name="isPaused">A dialog that the pause has put away does not count: it looks at the tokens anew when it comes back.</param>
    public bool IsAskedForTokens(CharacterModel character, bool isPaused) =>
        _tokenChoices.Exists(choice => choice.Character == character && (choice.Dialog.Active || !isPaused));

    /// <summary>For loops that pass over the cards that cannot activate: a pause must not make them pass over all.</summary>
    public IDisposable IgnorePause()
    {
        _pauseIgnored++;
        return new Scope(this, () => _pauseIgnored--);
    }

    /// <summary>Holds badge changes back; the outermost scope shows them at its end.</summary>
    public BadgeDeferral DeferBadges(BoardManager board)
    {
        var isOpener = !board.IsTokenStatChangesDeferred();
        board.DeferTokenStatChanges();
        return new BadgeDeferral(new Scope(this, isOpener ? board.ShowDeferredTokenStatChanges : () => { }), isOpener);
    }

    /// <summary>Marks the tokens as targets until the scope ends.</summary>
    public IDisposable MarkTargets(BoardManager board, List<BoardToken> targets)
    {
        board.SetTargeted(targets, true);
        return new Scope(this, () => board.SetTargeted(targets, false));
    }

    /// <summary>Lets figures into the stage's blocked terrain until the scope ends.</summary>
    public IDisposable UnblockTerrain(StageModel stage)
    {
        stage.MarkTerrain(Hex.SpecialType.Stage);
        return new Scope(this, () => stage.MarkTerrain(Hex.SpecialType.BlockedSpace));
    }

    /// <summary>Gives the fighter a bonus action; the scope takes it back if it is still pending, and leaves those around it.</summary>
    public IDisposable BeginBonusAction(FighterModel fighter)
    {
        var pending = fighter.GetBonusActionCount();
        fighter.SetBonusAction(true);
        return new Scope(this, () =>
        {
            while (fighter.GetBonusActionCount() > pending)
                fighter.SetBonusAction(false);
        });
    }

    /// <summary>Lets a token count as standing on the space of another one. When the scope ends, both are back on their own.</summary>
    public IDisposable StandIn(BoardToken guest, BoardToken host)
    {
        var (home, shared) = (guest.GetHex()!, host.GetHex()!);
        guest.SetHex(shared, immediate: false, moving: false);
        return new Scope(this, () =>
        {
            var isGuestMoved = guest.GetHex() != shared;
            guest.SetHex(null, immediate: false, moving: false);
            host.PutBack(shared, isMoved: host.GetHex() != shared);
            guest.PutBack(home, isGuestMoved);
        });
    }

    /// <summary>Only the outermost action outside a step changes what can be begun.</summary>
    private void TellOfActions(int runningNow)
    {
        if (RunningActions == runningNow && !IsStepRunning)
            StepsChanged?.Invoke();
    }

    private Scope BeginBlocking(Action undo)
    {
        StepsChanged?.Invoke();
        return new Scope(this, () =>
        {
            undo();
            StepsChanged?.Invoke();
        });
    }

    /// <summary>An action of a card, from its beginning until it is disposed.</summary>
    internal sealed class CardAction(GameSession session, CardModel card) : IDisposable
    {
        public CardModel Card => card;

        /// <summary>No other action runs that has begun after this one, of the same card or another.</summary>
        public bool IsInnermost => session._acting.Count > 0 && session._acting[^1] == this;

        public void Dispose()
        {
            if (!session.IsEnded && session._acting.Remove(this))
                session.TellOfActions(runningNow: 0);
        }
    }

    /// <summary>A deferral of badge changes. Only its opener shows the badges and draws the loot.</summary>
    internal sealed class BadgeDeferral(IDisposable scope, bool isOpener) : IDisposable
    {
        public bool IsOpener => isOpener;

        public void Dispose() => scope.Dispose();
    }

    private sealed class Scope(GameSession session, Action undo) : IDisposable
    {
        private bool _isDone;

        public void Dispose()
        {
            if (_isDone || session.IsEnded)
                return;

            _isDone = true;
            undo();
        }
    }
}
