namespace Ostrovane.Bench;

/// <summary>
/// A player who knows no rules: he presses whatever can be pressed, in no hurry or too fast, until the game is over.
/// Now and then he looks into the menu, takes a move back, or quits and goes on with the saved game.
/// After every press the table is checked.
/// </summary>
internal sealed partial class RandomPlayer : IDisposable
{
    /// <summary>So many presses after which nothing new is in the log mean that the game is stuck.</summary>
    private const int Patience = 400;
    private const int LongestGame = 20_000;

    private readonly int _seed;
    private readonly Outing _outing;
    private readonly GameRandom _chance;
    private readonly List<string> _steps = [];
    private readonly List<string> _faults = [];
    private bool _isHasty;
    private int _presses;
    private int _logLength;
    private int _pressesInVain;

    /// <summary>The last game that he has won.</summary>
    private (FighterModel.FighterId[] Fighters, EnemyModel.BossId Boss, bool IsSandbox)? _victory;

    public RandomPlayer(int seed, Outing outing)
    {
        _seed = seed;
        _outing = outing;
        _chance = new GameRandom(seed);
    }

    /// <summary>Null until a game has ended.</summary>
    public bool? IsFirstGameWon { get; private set; }

    public PlayedCards Played { get; } = new();

    private bool IsInRound => _game.GetTurn() is not (GameManager.Turn.Setup or GameManager.Turn.GameOver);

    /// <summary>The game may be stuck, which a step back would hide.</summary>
    private bool IsWaiting => _pressesInVain > Patience / 8;

    private bool IsMenuOpen => Host.Current.Find("UICanvas")!.InChildren<InGameMenuPopup>() != null;

    /// <summary>Plays from the title screen back to it: a game, and the parts that he goes on to. Gives what went wrong, or null.</summary>
    public string? Play()
    {
        try
        {
            StartProgram();
            Begin();
            while (_faults.Count == 0 && _game.IsGameStarted())
                GoOn();
            if (_faults.Count == 0)
                CheckRecords();
        }
        catch (Exception exception)
        {
            _faults.Add(exception.ToString());
        }
        return _faults.Count == 0 ? null : Report();
    }

    private void CheckRecords()
    {
        if (_victory is not var (fighters, boss, isSandbox))
            return;

        var isRecorded = _outing is ChallengePart part
            ? ChallengesSaveData.Load()?._completedParts[(int)part.Challenge] >= part.Number
            : fighters.All(fighter => new AchievementsModel(_game, AchievementsSaveData.Load()).IsAchieved(fighter, boss));
        if (isRecorded == isSandbox)
            _faults.Add(isSandbox ? "A victory in the sandbox is recorded." : "The victory is not recorded.");
    }

    private void GoOn()
    {
        if (_game.GetResult() != null && IsChosen(oneIn: 20))
            Quit();
        else if (IsInRound && !IsWaiting && IsChosen(oneIn: 300))
            StepBack();
        else if (_outing is Sandbox && IsInRound && IsChosen(oneIn: _game.IsEditMode() ? 40 : 60))
            ToggleEditor();
        else
            PressAnything();

        if (_game.IsGameStarted())
            LookAtTable();
    }

    private void LookAtTable()
    {
        if (IsInRound)
        {
            _faults.AddRange(TableCheck.FindFaults(_game));
            if (IsStuck())
                _faults.Add("The table is at rest, and no step is offered.");
            if (IsChosen(oneIn: 10))
                CompareWithSnapshot();
            Played.AddTable(_game);
        }

        var isWon = _game.GetResult()?.IsVictory;
        IsFirstGameWon ??= isWon;
        if (isWon == true)
        {
            var fighters = _game.GetFighters().Select(fighter => (FighterModel.FighterId)fighter.GetId());
            _victory = ([.. fighters], _game.GetEnemy().GetBossId(), _game.IsSandboxGame());
        }

        var logLength = _game.GetLog().GetLength();
        _pressesInVain = logLength == _logLength ? _pressesInVain + 1 : 0;
        _logLength = logLength;
        if (_pressesInVain > Patience)
            _faults.Add($"Nothing has happened for {Patience} presses.");
        if (_presses > LongestGame)
            _faults.Add("The game does not end.");
    }

    /// <summary>Whoever quits at rest must find the game as he has left it.</summary>
    private void CompareWithSnapshot()
    {
        if (!TableCheck.IsAtRest(_game) || _game.GetGameSnapshots().Count == 0)
            return;

        // He may have turned to somebody else since.
        var now = new GameSaveData(_game) { _displayedFighterIndex = _game.GetGameSnapshots()[^1]._displayedFighterIndex }.ToString();
        if (_game.GetGameSnapshots()[^1].ToString() is var saved && saved != now)
            _faults.Add($"The newest snapshot is not of this table.\n{Difference(saved, now)}");
    }

    /// <summary>A card on its way back may still bring the next step along.</summary>
    private bool IsStuck()
    {
        if (!TableCheck.IsStuck(_game))
            return false;
        Advance(1);
        return IsInRound && TableCheck.IsStuck(_game);
    }

    /// <summary>At any moment, also in the middle of an effect. The question that may follow he answers like any other.</summary>
    private void ToggleEditor()
    {
        if (!IsMenuOpen && TryPress(Pressable.Menu))
            TryPress(_game.IsEditMode() ? "STOP EDITOR" : "START EDITOR");
    }

    /// <summary>Takes back the last move, or quits and continues the saved game. Both give the game as it was.</summary>
    private void StepBack()
    {
        if (IsChosen(oneIn: 2) && _game.CanUndoLastTurn() && !IsMenuOpen)
        {
            _game.GetButtonMainMenu().ShowMenu();
            Advance(0.3f);

            // The game goes on behind the menu: what he has just pressed may end it, close the menu or open in front of it.
            if (!IsInRound || _host.Find("UICanvas")!.Children.LastOrDefault(child => child.Get<CardReveal>() == null)?.Get<InGameMenuPopup>() == null)
                return;
            Press("UNDO LAST MOVE");
        }
        else if (_outing is ChallengePart)
        {
            // A challenge is never saved.
            return;
        }
        else
        {
            if (IsMenuOpen || IsChosen(oneIn: 2))
                Quit();
            else if (!TryPress(Pressable.Menu) || !IsInRound || !TryPress("EXIT GAME"))
                return;
            ContinueSavedGame();
        }

        var (saved, now) = (_game.GetGameSnapshots()[^1].ToString(), new GameSaveData(_game).ToString());
        if (saved != now)
            _faults.Add($"The restored game differs.\n{Difference(saved, now)}");
    }

    private void PressAnything()
    {
        var offered = Pressable.FindAll(_game, _chance);
        if (offered.Count > 0)
        {
            var left = _chance.Range(0, offered.Sum(press => press.Weight));
            Press(offered.Find(press => (left -= press.Weight) < 0) ?? offered[^1]);
        }
        Advance(_chance.Pick(Waits));
    }

    private bool IsChosen(int oneIn) => _chance.Range(0, oneIn) == 0;

    private string Report()
    {
        var log = _game.GetLog().GetLogs(isChronological: true).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return $"""
            seed {_seed}: {_outing}, round {_game.GetRound()}, {_presses} presses
            {string.Join("\n", _faults.Distinct().Take(3))}
            Log:
              {string.Join("\n  ", log.TakeLast(12))}
            Last steps: {string.Join(" | ", _steps.TakeLast(15))}
            Under way: {string.Join(", ", UnderWay())}
            Could be pressed: {string.Join(" | ", Pressable.FindAll(_game, _chance).Select(press => press.Name).Distinct().Take(30))}

            """;
    }

    private IEnumerable<string> UnderWay()
    {
        yield return $"{_game.GetTurn()} turn";
        if (_game.IsPaused())
            yield return _game.IsEditMode() ? "editor" : "pause";
        if (_game.Session.IsStepRunning)
            yield return "a step";
        yield return $"{_game.Session.RunningActions} actions, resolving {_game.GetCardBeingResolved()?.GetDisplayName() ?? "nothing"}";
        foreach (var dialog in _host.Scene.Root.AllInChildren<GameplayPopup>())
            yield return dialog.GetType().Name;
    }

    private static string Difference(string saved, string now)
    {
        var at = 0;
        while (at < saved.Length && at < now.Length && saved[at] == now[at])
            at++;
        var from = Math.Max(0, at - 150);
        return $"saved: {saved[from..Math.Min(saved.Length, at + 150)]}\nnow:   {now[from..Math.Min(now.Length, at + 150)]}";
    }
}
