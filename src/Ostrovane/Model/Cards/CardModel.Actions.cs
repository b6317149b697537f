namespace Ostrovane.Model;

/// <summary>The frame around everything that a card does, and what each action does by itself.</summary>
internal partial class CardModel
{
    private const int MAX_LOGGED_FAILURE = 500;

    /// <summary>What a button or a card picker runs on a card. The call shrinks the zoomed card.</summary>
    public delegate Task CustomCardAction(CardModel card, Action? minimizeCard);

    /// <summary>It is this card's turn among the activations of the area in which it lies.</summary>
    protected bool IsDue => !_gameManager.IsPaused() && _assignedCharacter?.CanActivate(this) == true;

    /// <summary>The tutorial waits for this action on this card, or no tutorial runs.</summary>
    protected bool IsAllowedByTutorial(TutorialManager.Action action) => _gameManager.GetTutorialManager().CheckNextStep(action, this);

    public Task CardRevealed(Action? minimizeCard) => Resolve("Revealed", "Reveal Card", () => ResolveReveal(minimizeCard));
    public Task DoPlayCard(Action? minimizeCard) => Resolve("Played", "Play Card", () => ResolvePlayCard(minimizeCard));
    public Task DoInteract(FighterModel fighter) => Resolve("Interact", "Interact Card", () => ResolveInteract(fighter));
    public Task DoExhaust(Action? minimizeCard) => Resolve("Exhausted", "Exhaust Card", () => ResolveExhaust(minimizeCard));
    public Task DoFeint(Action? minimizeCard) => Resolve("Feint", "Feint Card", () => ResolveFeint(minimizeCard));
    public Task DoSpecial() => Resolve("Special", "Special Action Card", ResolveSpecial);
    public Task DoDiscard() => Resolve("Discard", "Discard Card", ResolveDiscard);
    public Task DoActivate(Action? minimizeCard) => Resolve("Activate", "Activate Card", () => ResolveActivation(minimizeCard));

    public Task DoAction(Action? minimizeCard) => Resolve("Action", "Action Card", () =>
    {
        ((FighterModel)_assignedCharacter!).AddInteraction(this);
        return ResolveAction(minimizeCard);
    });

    /// <summary>The action behind a button of the zoomed card.</summary>
    public CustomCardAction? GetAction(string caption) => caption switch
    {
        _ when caption == GetSpecialCaption() => (card, _) => card.DoSpecial(),
        "PLAY CARD" => (card, minimizeCard) => card.DoPlayCard(minimizeCard),
        "ACTION" => (card, minimizeCard) => card.DoAction(minimizeCard),
        "EXHAUST" => (card, minimizeCard) => card.DoExhaust(minimizeCard),
        "FEINT" => (card, minimizeCard) => card.DoFeint(minimizeCard),
        "INTERACT" => (card, _) => card.DoInteract(_gameManager.GetActiveFighter()!),
        "DISCARD" => (card, _) => card.DoDiscard(),
        "ACTIVATE" => (card, minimizeCard) => card.DoActivate(minimizeCard),
        "EDIT STATS" => (card, _) => card.DoEditStats(),
        "TOGGLE ACTIVE" => (card, _) => card.DoToggleActive(),
        "MOVE CARD" => (card, _) => card.DoEditMoveCard(),
        "MOVE TOKEN" => (card, _) => card.DoEditMoveToken(),
        _ => null,
    };

    /// <summary>Keeps the card on the resolution stack during its effect, then settles what the effect left open.</summary>
    /// <remarks>A card whose effect failed stays on the stack until an undo.</remarks>
    private async Task Resolve(string action, string label, Func<Task> effect)
    {
        var session = _gameManager.Session;
        using var running = session.BeginAction(this);

        _gameManager.StartResolving(this, action);
        try
        {
            await effect();
        }
        catch (Exception e)
        {
            LogException(label, e);
            throw;
        }

        // What runs beside the effect can still draw loot. And the player may have used another card: that one ends first.
        await Time.Until(() => running.IsInnermost);
        session.Check();
        await _gameManager.EnforceHandSizeLimits();
        session.Check();
        await _gameManager.PerformLootDraws();
        session.Check();
        await Time.Until(() => running.IsInnermost);
        _gameManager.EndResolving(this);
    }

    /// <summary>
    /// Starts an effect that runs beside the one that caused it. It counts as a running action of this card: no snapshot is
    /// taken before its end, and it takes one itself when it is the last to end.
    /// </summary>
    protected void RunBeside(Func<Task> effect)
    {
        Run().Forget();

        async Task Run()
        {
            var session = _gameManager.Session;
            bool waits;
            using (session.BeginAction(this))
            {
                var running = effect();
                waits = !running.IsCompleted;
                await running;
            }

            session.Check();
            if (waits && session.IsIdle && _gameManager.GetTurn() is not (GameManager.Turn.Setup or GameManager.Turn.GameOver))
                _gameManager.CaptureGameState();
        }
    }

    /// <summary>What is attached to a card activates when that card has acted.</summary>
    protected async Task ActivateAttachments()
    {
        foreach (var card in GetAttachments())
            await card.DoActivate(null);
    }

    protected void LogException(string action, Exception e)
    {
        if (e.Message == "Aborted")
            return;

        var description = e.ToString();
        Log($"Error resolving {action}:\n{description[..Math.Min(description.Length, MAX_LOGGED_FAILURE)]}");
    }

    public virtual Task ResolveReveal(Action? minimizeCard) => Task.CompletedTask;
    public virtual Task ResolvePlayCard(Action? minimizeCard) => throw new NotSupportedException("DoPlayCard not supported");

    public virtual async Task ResolveAction(Action? minimizeCard)
    {
        await ActivateAttachments();
        (_assignedCharacter as FighterModel)?.CompleteActStep(FighterModel.ActStep.Action);
    }

    public virtual Task ResolveExhaust(Action? minimizeCard)
    {
        SetExhausted(true, false);
        return Task.CompletedTask;
    }

    public virtual Task ResolveFeint(Action? minimizeCard) => Discard();

    public virtual Task ResolveInteract(FighterModel fighter)
    {
        fighter.CompleteActStep(FighterModel.ActStep.Action);
        if (!_isReturnedToDeck)
            fighter.AddInteraction(this);
        return Task.CompletedTask;
    }

    public virtual Task ResolveSpecial() => throw new NotSupportedException("DoSpecial not supported");
    public virtual Task ResolveDiscard() => Discard();

    /// <summary>Hands the turn on to the next card of the figure's activations.</summary>
    public virtual Task ResolveActivation(Action? minimizeCard)
    {
        switch (_assignedCharacter)
        {
            case FighterModel fighter:
                fighter.CompleteReaction(this);
                break;
            case EnemyModel enemy:
                enemy.CompleteActivation(_gameManager, this);
                break;
            case StageModel stage:
                stage.CompleteActivation(_gameManager, this);
                break;
        }
        return Task.CompletedTask;
    }
}
