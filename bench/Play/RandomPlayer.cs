namespace Ostrovane.Bench;

/// <summary>
/// A player who knows no rules: he presses whatever can be pressed, in no hurry or too fast, until the game is over.
/// Now and then he takes a move back, or quits and goes on with the saved game. After every press the table is checked.
/// </summary>
internal sealed class RandomPlayer : IDisposable
{
    private const float Frame = 1 / 60f;

    /// <summary>So many presses after which nothing new is in the log mean that the game is stuck.</summary>
    private const int Patience = 400;
    private const int LongestGame = 20_000;

    /// <summary>He plays on a touch screen: what a resting mouse lights up would cost time in every frame.</summary>
    private const long Finger = 1;

    private static readonly float[] Waits = [Frame, 0.1f, 0.3f, 0.3f, 0.7f];

    private readonly int _seed;
    private readonly Matchup _matchup;
    private readonly GameRandom _chance;
    private readonly string _folder = Directory.CreateTempSubdirectory("ostrovane").FullName;
    private readonly List<string> _steps = [];
    private readonly List<string> _faults = [];
    private Host _host = null!;
    private GameManager _game = null!;
    private int _starts;

    public RandomPlayer(int seed, Matchup matchup)
    {
        _seed = seed;
        _matchup = matchup;
        _chance = new GameRandom(seed);
    }

    public int Rounds { get; private set; }

    public int Presses { get; private set; }

    public bool IsWon { get; private set; }

    /// <summary>Plays one game from the title screen back to it. Gives what went wrong, or null.</summary>
    public string? Play()
    {
        try
        {
            StartProgram();
            ChooseGame();
            PlayToTheEnd();
        }
        catch (Exception exception)
        {
            _faults.Add(exception.ToString());
        }
        return _faults.Count == 0 ? null : Report();
    }

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, true);
    }

    private void StartProgram()
    {
        _host = new Host(_seed + _starts++, _folder);
        _host.DebugLogged += _faults.Add;
        _game = GameScene.Build(_host.Scene.Root);
        if (_starts == 1)
            ChooseSettings();
        var unlocked = AchievementsModel.GetInstance().GetFightersUnlocked();
        for (var fighter = 0; fighter < unlocked.Count; fighter++)
            unlocked[fighter] = true;
        Advance(0.1f);
    }

    private void ChooseSettings()
    {
        var settings = SettingsModel.GetInstance();
        settings._ruleIconographyLevel = _chance.Range(1, 4);
        settings._zoomedOutBoardView = _chance.Pick(Enum.GetValues<SettingsModel.ZoomedOutBoardView>());
        settings._isShowCardsOnLeftSide = IsChosen();
        settings._isShowButtonsOnCardList = IsChosen();
        settings._isSpeedChooseCardConfirm = IsChosen();
        settings._isSpeedCardDrawnClick = IsChosen();
        settings._isSpeedDiceRollClick = IsChosen();
        settings.Persist();

        bool IsChosen() => _chance.Range(0, 2) == 0;
    }

    private void ChooseGame()
    {
        Tap("ARCADE");
        foreach (var fighter in _matchup.Fighters)
            Tap(FighterModel.DisplayNames[(int)fighter]);
        Tap("CONTINUE");
        Tap(EnemyModel.DisplayNames[(int)_matchup.Enemy]);
        Tap("CONTINUE");
        Tap(StageModel.DisplayNames[(int)_matchup.Stage]);
        Tap("CONTINUE");
    }

    private void PlayToTheEnd()
    {
        var (seen, since) = (0, 0);
        while (_faults.Count == 0 && _game.IsGameStarted())
        {
            if (_game.GetTurn() is not (GameManager.Turn.Setup or GameManager.Turn.GameOver) && _chance.Range(0, 300) == 0)
                StepBack();
            else
                PressAnything();
            Rounds = _game.GetRound();
            Check();

            var log = _game.GetLog().GetLogs(isChronological: true).Length;
            (seen, since) = log == seen ? (log, since + 1) : (log, 0);
            if (since > Patience)
                _faults.Add($"Nothing has happened for {Patience} presses.");
            if (Presses > LongestGame)
                _faults.Add("The game does not end.");
        }
    }

    /// <summary>Takes back the last move, or quits and continues the saved game.</summary>
    private void StepBack()
    {
        if (_chance.Range(0, 2) == 0 && _game.CanUndoLastTurn())
            Undo();
        else
            Restart();
        if (_faults.Count > 0 || !_game.IsGameStarted())
            return;

        var (saved, now) = (_game.GetGameSnapshots()[^1].ToString(), new GameSaveData(_game).ToString());
        if (saved != now)
            _faults.Add($"The restored game differs.\n{Difference(saved, now)}");
    }

    private void Undo()
    {
        _steps.Add("undo");
        _game.GetButtonMainMenu().ShowMenu();
        Advance(0.3f);
        Tap("UNDO LAST MOVE");
    }

    private void Restart()
    {
        _steps.Add("quit and continue");
        _host.Quit();
        _host.Dispose();
        StartProgram();
        Tap("ARCADE");
        Tap("CONTINUE");
    }

    private void PressAnything()
    {
        var presses = Pressable.FindAll(_game, _chance);
        if (presses.Count > 0)
        {
            var press = Pick(presses);
            _steps.Add(press.Name);
            Presses++;
            _host.Input.Down(press.Place, Finger);
            if (_chance.Range(0, 25) == 0)
                Advance(0.5f);
            _host.Input.Up(press.Place, Finger);
        }
        Advance(_chance.Pick(Waits));
    }

    private Pressable Pick(List<Pressable> presses)
    {
        var left = _chance.Range(0, presses.Sum(press => press.Weight));
        return presses.Find(press => (left -= press.Weight) < 0) ?? presses[^1];
    }

    private void Check()
    {
        if (_game.IsGameStarted() && _game.GetTurn() is not (GameManager.Turn.Setup or GameManager.Turn.GameOver))
            _faults.AddRange(TableCheck.FindFaults(_game));
    }

    private void Tap(string caption)
    {
        _steps.Add(caption);
        var press = Pressable.FindAll(_game, _chance).Find(press => press.Name == caption) ?? throw new InvalidOperationException($"\"{caption}\" cannot be pressed.");
        _host.Input.Down(press.Place, Finger);
        _host.Input.Up(press.Place, Finger);
        Advance(0.5f);
    }

    private void Advance(float seconds)
    {
        for (var time = 0f; time < seconds; time += Frame)
            _host.Frame(Frame);
    }

    private string Report()
    {
        var log = _game.GetLog().GetLogs(isChronological: true).Split('\n', StringSplitOptions.RemoveEmptyEntries);
        return $"""
            seed {_seed}: {_matchup}, round {Rounds}, {Presses} presses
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
