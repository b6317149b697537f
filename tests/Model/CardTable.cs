/*
 * Supplies a bare game, a figure and cards with simple rules for testing the card model without a
 * board. CardTable puts a GameManager into the scene of a host that works in a temporary folder.
 * TestFigure hands its deck the factories that build a TestCard from an id or from saved data.
 * TestCard takes its kind from its id through static tables and lets a test inject an effect.
 * Dispose must be called, as it ends the host and removes the folder.
 */
namespace Ostrovane.Tests;

/// <summary>A controller without scene or players, for cards and decks on their own.</summary>
internal sealed class CardTable : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly Host _host;

    public CardTable()
    {
        _host = new Host(1, _folder);
        // Members set to null are placeholders: code under test that uses the board, sound or
        // effects through them fails with a NullReferenceException. The tutorial manager and the
        // pause button are real objects.
        Game = new GameManager
        {
            _navContainer = null!,
            _boardContainer = null!,
            _boardManager = null!,
            _soundManager = null!,
            _vfxManager = null!,
            _tutorialManager = new TutorialManager(),
            _titleScreen = null!,
            _buttonMainMenu = null!,
            _buttonPausePlay = ButtonPausePlay.Create().Get<ButtonPausePlay>()!,
            _boardInstructions = null!,
        };
        _host.Scene.Root.Add(new SceneObject { Name = "GameManager", Components = [Game] });
        // The logger is a single shared instance, so each table opens a round of its own.
        Logger.GetInstance().StartNewRound(null);
    }

    public GameManager Game { get; }

    public string[] Log => Logger.GetInstance().GetLogs(isChronological: true).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    public void Dispose()
    {
        // The host was given this folder, so it is disposed before the folder is deleted with all
        // its contents.
        _host.Dispose();
        Directory.Delete(_folder, true);
    }
}

/// <summary>A figure whose deck deals test cards.</summary>
internal sealed class TestFigure(GameManager game, int deckSize) : CharacterModel(game, 0, deckSize)
{
    public override string GetResourceName() => "Test";
    public override string GetDisplayName() => "FIGURE";
    public override CardClass GetCardClass() => new((game, id, deck, revealed) => new TestCard(game, id, deck), (game, saveData) => new TestCard(game, saveData));
}

/// <summary>One main card, then attacks, then coloured minions. The card of one id sends itself away when it is drawn.</summary>
internal sealed class TestCard : CardModel
{
    public const int SHY_ID = 3;

    /// <summary>
    /// Cards per kind, in the order of ids: id 0 is kind 0, ids 1 to 4 are kind 1 and ids 5 to 9
    /// are kind 2. The two arrays below are indexed by kind and need the same length.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = [1, 4, 5];
    public static readonly CardType[] TYPES_BY_REF = [CardType.Fighter, CardType.Attack, CardType.Minion];
    public static readonly bool[] COLORS_BY_REF = [false, false, true];

    public TestCard(GameManager game, int id, CardDeckModel? deck)
        : base(game, id, deck, COUNTS_BY_REF, TYPES_BY_REF, COLORS_BY_REF, true)
    {
    }

    public TestCard(GameManager game, CardType type)
        : base(game, 1, type, true)
    {
    }

    public TestCard(GameManager game, GameSaveData.CardSaveData saveData)
        : base(game, saveData)
    {
    }

    public Func<Task>? Special { get; init; }

    /// <summary>
    /// Without an injected effect the base class decides what a special does.
    /// </summary>
    public override Task ResolveSpecial() => Special?.Invoke() ?? base.ResolveSpecial();

    public override string GetRefName() => "Card";
    public override string GetDisplayName() => $"CARD {_id}";

    public override void CardDrawn()
    {
        base.CardDrawn();
        if (_id != SHY_ID)
            return;
        // This method returns no task, so the discard is started without being awaited. The redraw
        // mark then tells the deck to deal another card in place of this one.
        Discard().Forget();
        SetRedraw(true);
    }
}
