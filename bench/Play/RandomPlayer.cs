namespace Ostrovane.Bench;

/// <summary>
/// A player who knows no rules: he presses whatever can be pressed, in no hurry or too fast, until the game is over.
/// Now and then he takes a move back, or quits and goes on with the saved game. After every press the table is checked.
/// </summary>
internal sealed partial class RandomPlayer : IDisposable
{
    /// <summary>So many presses after which nothing new is in the log mean that the game is stuck.</summary>
    private const int Patience = 400;
    private const int LongestGame = 20_000;

    private readonly int _seed;
    private readonly Matchup? _matchup;
    private readonly GameRandom _chance;
    private readonly List<string> _steps = [];
    private readonly List<string> _faults = [];
    private int _presses;
    private int _logLength;
    private int _pressesInVain;
    private bool _isWon;

    public RandomPlayer(int seed, Matchup matchup)
        : this(seed) => _matchup = matchup;

    private RandomPlayer(int seed)
    {
        _seed = seed;
        _chance = new GameRandom(seed);
    }

    /// <summary>Null until a game has ended.</summary>
    public bool? IsFirstGameWon { get; private set; }

    /// <summary>Plays one game from the title screen back to it. Gives what went wrong, or null.</summary>
    public string? Play()
    {
        try
        {
            StartProgram();
            if (_part != null)
                ChooseChallenge(_part);
            else
                ChooseGame(_matchup!);
            while (_faults.Count == 0 && _game.IsGameStarted())
                GoOn();
            if (_isWon && _faults.Count == 0 && !(_part != null ? IsRecorded(_part) : IsRecorded(_matchup!)))
                _faults.Add("The victory is not recorded.");
        }
        catch (Exception exception)
        {
            _faults.Add(exception.ToString());
        }
        return _faults.Count == 0 ? null : Report();
    }

    private static bool IsRecorded(Matchup matchup) =>
        matchup.Fighters.All(fighter => AchievementsModel.GetInstance().GetDefeatedBosses(fighter).Count > 0);

    private void GoOn()
    {
        switch (_game.GetTurn())
        {
            case GameManager.Turn.GameOver when IsChosen(oneIn: 20):
                Quit();
                break;
            case not (GameManager.Turn.Setup or GameManager.Turn.GameOver) when IsChosen(oneIn: 300):
                StepBack();
                break;
            default:
                PressAnything();
                break;
        }

        if (!_game.IsGameStarted())
            return;
        if (_game.GetTurn() is not (GameManager.Turn.Setup or GameManager.Turn.GameOver))
            _faults.AddRange(TableCheck.FindFaults(_game));

        var log = _game.GetLog().GetLogs(isChronological: true);
        _isWon = _game.GetTurn() == GameManager.Turn.GameOver && log.Contains("VICTORY!");
        IsFirstGameWon ??= _game.GetResult()?.IsVictory;
        _pressesInVain = log.Length == _logLength ? _pressesInVain + 1 : 0;
        _logLength = log.Length;
        if (_pressesInVain > Patience)
            _faults.Add($"Nothing has happened for {Patience} presses.");
        if (_presses > LongestGame)
            _faults.Add("The game does not end.");
    }

    /// <summary>Takes back the last move, or quits and continues the saved game. Both give the game as it was.</summary>
    private void StepBack()
    {
        if (IsChosen(oneIn: 2) && _game.CanUndoLastTurn())
        {
            _game.GetButtonMainMenu().ShowMenu();
            Advance(0.3f);
            Press("UNDO LAST MOVE");
        }
        else if (_part != null)
        {
            // A challenge is never saved.
            return;
        }
        else
        {
            Quit();
            Press("ARCADE");
            Press("CONTINUE");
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
            seed {_seed}: {_part?.ToString() ?? _matchup!.ToString()}, round {_game.GetRound()}, {_presses} presses
            {string.Join("\n", _faults.Distinct().Take(3))}
            Log:
              {string.Join("\n  ", log.TakeLast(12))}
            Last steps: {string.Join(" | ", _steps.TakeLast(15))}
            Could be pressed: {string.Join(" | ", Pressable.FindAll(_game, _chance).Select(press => press.Name).Distinct().Take(30))}

            """;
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
