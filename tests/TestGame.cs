using System.Text;

namespace Ostrovane.Tests;

/// <summary>
/// A game that a test plays as the player would: it presses what is on the screen and looks at what follows. Every call
/// is a step; a failure tells the steps so far, what is on the screen and the last lines of the log.
/// </summary>
internal sealed partial class TestGame : IDisposable
{
    private const float Settle = 0.5f;

    private readonly Host _host;
    private readonly GameManager _game;
    private readonly string _folder;
    private readonly bool _isFolderOurs;
    private readonly List<string> _steps = [];

    /// <summary>The program as it starts with this data folder, for a player who is past the tutorial's offer.</summary>
    public TestGame(string? folder = null, int seed = 1)
        : this(folder, seed, isOfferSkipped: true)
    {
    }

    private TestGame(string? folder, int seed, bool isOfferSkipped)
    {
        _isFolderOurs = folder == null;
        _folder = folder ?? Directory.CreateTempSubdirectory("ostrovane").FullName;
        _host = new Host(seed, _folder);
        Host.DebugLogged += Failures.Add;
        _game = GameScene.Build(Host.Scene.Root);
        if (isOfferSkipped)
            SettingsModel.GetInstance().SetSkipTutorial(true);
        Host.Frame(1 / 60f);
    }

    public Host Host => Entered(_host);

    public GameManager Game => Entered(_game);

    public List<string> Failures { get; } = [];

    public FighterModel Fighter => Game.GetFighters()[0];

    public EnemyModel Boss => Game.GetEnemy();

    public BoardManager Board => Game.GetBoardManager();

    public string[] Log => Game.GetLog().GetLogs(isChronological: true).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The program with nothing but what the data folder holds: a new one makes it offer the tutorial.</summary>
    public static TestGame FirstStart(string? folder = null, int seed = 1) => new TestGame(folder, seed, isOfferSkipped: false).Advance();

    /// <summary>A game in its first round, without the dialogs of its set-up: these fighters against the Cartel in ROZO RAZIDOVAR.</summary>
    public static TestGame Start(params FighterModel.FighterId[] fighters) => Start(fighters, _ => { });

    public static TestGame Start(FighterModel.FighterId[] fighters, Action<Situation> prepare,
        EnemyModel.BossId boss = EnemyModel.BossId.Juan, StageModel.StageId stage = StageModel.StageId.RozoRazidovar)
    {
        var test = new TestGame();
        var situation = new Situation(test.Game, fighters.Length > 0 ? fighters : [FighterModel.FighterId.Kyoryu], boss, stage);
        prepare(situation);
        test.Restore(situation.Build());
        return test;
    }

    /// <summary>The same with nobody on the board yet, for tests that fill it space by space.</summary>
    public static TestGame StartOnEmptyBoard(params FighterModel.FighterId[] fighters)
    {
        var test = Start(fighters);
        test.Board.Clear();
        return test;
    }

    /// <summary>Closes the program, as the player would, and starts it again with the same data folder.</summary>
    public TestGame StartAgain()
    {
        _steps.Add("start again");

        // The same seed would hand out the guids of the saved game a second time.
        var seed = Host.Random.Range(2, int.MaxValue);
        Host.Quit();
        Host.Dispose();
        return new TestGame(_folder, seed);
    }

    public void Restore(GameSaveData state)
    {
        Game.GetTitleScreen().Object.Active = false;
        Game.RestoreGameState(state);
        Game.CaptureGameState();
        Advance(Settle);
    }

    public TestGame Advance(float seconds = 0.2f)
    {
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            Host.Frame(1 / 60f);
        return this;
    }

    /// <summary>Goes on until the condition holds; fails when it does not within a minute.</summary>
    public TestGame AdvanceUntil(Func<bool> condition, string what)
    {
        for (var frames = 0; frames < 3600 && !condition(); frames++)
            Host.Frame(1 / 60f);
        return condition() ? this : throw Failure($"waited in vain for {what}");
    }

    /// <summary>Lets the game run until the effect has ended, and gives what it gives.</summary>
    public T Wait<T>(Task<T> effect)
    {
        Wait((Task)effect);
        return effect.GetAwaiter().GetResult();
    }

    public void Wait(Task effect)
    {
        AdvanceUntil(() => effect.IsCompleted, "the end of an effect");
        effect.GetAwaiter().GetResult();
    }

    /// <summary>Presses the front-most visible thing that shows this text, or the one so many further back.</summary>
    public TestGame Tap(string text, int which = 1)
    {
        _steps.Add(which == 1 ? $"tap {text}" : $"tap {text} ({which})");
        var found = Find(text, which) ?? throw Failure($"\"{text}\" is not on the screen");
        return IsFree(found) ? TapAt(CenterOf(found)) : throw Failure($"\"{text}\" is covered");
    }

    /// <summary>Whether the text, or in brackets the space, is there and nothing covers it.</summary>
    public bool CanTap(string text) =>
        (text.StartsWith('[') ? Board.GetHex(new CubeIndex(text))?.Object : Find(text, 1)) is { } found && IsFree(found);

    public TestGame TapHex(string index)
    {
        _steps.Add($"tap space {index}");
        return TapAt(Board.GetHex(new CubeIndex(index))!.Object.WorldPosition);
    }

    public TestGame TapToken(CharacterModel figure)
    {
        _steps.Add($"tap the token of {figure.GetDisplayName()}");
        return TapAt(figure.GetToken()!.Object.WorldPosition);
    }

    /// <summary>Several taps come within one frame.</summary>
    public TestGame TapAt(Vector position, int times = 1)
    {
        for (var tap = 0; tap < times; tap++)
        {
            Host.Input.Down(position);
            Host.Input.Up(position);
        }
        return Advance(Settle);
    }

    public TestGame Drag(Vector from, Vector to)
    {
        _steps.Add($"drag {from} to {to}");
        Host.Input.Down(from);
        for (var step = 1; step <= 5; step++)
        {
            Host.Input.Move(Vector.Lerp(from, to, step / 5f));
            Host.Frame(1 / 60f);
        }
        Host.Input.Up(to);
        return Advance(Settle);
    }

    public bool IsOnScreen(string text) => TextsOnScreen().Any(shown => Matches(shown.Text, text));

    /// <summary>Everything that can be read, front to back.</summary>
    public IEnumerable<(string Text, SceneObject Object)> TextsOnScreen() =>
        from entry in Enumerable.Reverse(DisplayList.Of(Host.Scene))
        let text = TextOf(entry.Object)
        where !string.IsNullOrWhiteSpace(text)
        select (text, entry.Object);

    public TestGame Picture(string path)
    {
        ScreenCapture.Save(path);
        return this;
    }

    /// <summary>Adds to the steps that a failure tells.</summary>
    public void Note(string step) => _steps.Add(step);

    /// <summary>Fails with all that has gone wrong so far, and what led to it.</summary>
    public void ExpectNoFailures()
    {
        if (Failures.Count > 0)
            throw Failure("Something has failed.");
    }

    public Exception Failure(string reason)
    {
        var report = new StringBuilder(reason).AppendLine().AppendLine($"Steps: {string.Join(", ", _steps)}");
        report.AppendLine($"On the screen: {string.Join(" | ", TextsOnScreen().Select(shown => shown.Text.ReplaceLineEndings(" ")).Take(60))}");
        report.AppendLine($"Log:\n  {string.Join("\n  ", Log.TakeLast(12))}");
        foreach (var failure in Failures)
            report.AppendLine(failure);
        return new Xunit.Sdk.XunitException(report.ToString());
    }

    public void Dispose()
    {
        Host.Dispose();
        if (_isFolderOurs)
            Directory.Delete(_folder, true);
    }

    /// <summary>
    /// The test runner puts its own context in place between a class's constructor and its test, and waits for all that is
    /// posted to it. Whoever touches the game gets the game's clock back.
    /// </summary>
    private T Entered<T>(T part)
    {
        SynchronizationContext.SetSynchronizationContext(_host.Clock);
        return part;
    }

    private SceneObject? Find(string text, int which) =>
        TextsOnScreen().Where(shown => Matches(shown.Text, text)).Skip(which - 1).Select(shown => shown.Object).FirstOrDefault();

    private bool IsFree(SceneObject shown) => Host.Input.FindHit(CenterOf(shown)) is { } hit && (hit.IsInside(shown) || shown.IsInside(hit));

    public static bool Matches(string shown, string text) => string.Equals(shown.ReplaceLineEndings(" ").Trim(), text, StringComparison.OrdinalIgnoreCase);

    private static Vector CenterOf(SceneObject shown)
    {
        var rect = shown.LocalRect;
        return shown.ToWorld((rect.MidX, rect.MidY));
    }

    public static string? TextOf(SceneObject shown) => shown switch
    {
        Label label => label.Text,
        TapeButton button => button.Caption,
        DropDown list => list.ValueText,
        TokenPile pile => pile.Caption == "" ? "POWER" : pile.Caption,
        _ => shown.Get<CardImage>() is { } card && IsReadable(card) ? card.GetCardModel()?.GetDisplayName() : null,
    };

    /// <summary>The back of a fighter's card is its charged side.</summary>
    private static bool IsReadable(CardImage card) => !card.IsFaceDown() || card.GetCardModel()?.GetCardType() == CardModel.CardType.Fighter;
}
