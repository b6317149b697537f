namespace Ostrovane.Tests.Board;

/// <summary>A board in a running game without decks. Spaces are given by column and row.</summary>
internal sealed class TestBoard : IDisposable
{
    private readonly TestGame _test = new();

    public TestBoard()
    {
        Game.GetTitleScreen().Object.Active = false;
        Host.Session = Game.Session;
        Game._isCleared = false;
        Game._turn = GameManager.Turn.Fighter;
        Game._stage = Link(new StageModel(Game, new GameSaveData.CharacterSaveData()), new TestCard(Game));
        Board.DoSetup(Game);
    }

    public Host Host => _test.Host;

    public GameManager Game => _test.Game;

    public BoardManager Board => _test.Board;

    public BoardContainer Container => Game.GetBoardContainer();

    public List<string> Failures => _test.Failures;

    public string? Instructions => Board.IsPlayerInteration() ? Container.Object.InChildren<BoardInstructions>()!._text.Text : null;

    /// <summary>The numbers that can be read on the tokens.</summary>
    public string Badges => string.Join(' ', Board.Object.AllInChildren<TokenBadge>().Where(badge => badge.IsVisible).Select(badge => badge.InChildren<Label>()!.Text));

    public Hex this[int x, int y] => Board.GetHex(new CubeIndex(x, y))!;

    /// <summary>Puts the main card into the game that is told of every step.</summary>
    public TestCard AddMainCard()
    {
        var card = new TestCard(Game);
        Game._mainCards.Add(card);
        return card;
    }

    public FighterModel AddFighter(int x, int y)
    {
        var fighter = Link(new FighterModel(Game, new GameSaveData.CharacterSaveData { _defense = [0, 0, 0], _defenseLimits = [0, 0, 0] }), new TestCard(Game));
        Game._fighters.Add(fighter);
        Board.SpawnFighter(fighter, this[x, y], false);
        return fighter;
    }

    public BoardToken AddBoss(int x, int y)
    {
        Game._enemy = Link(new EnemyModel(Game, new GameSaveData.CharacterSaveData { _defense = [0, 0, 0], _defenseLimits = [0, 0, 0] }), new TestCard(Game));
        return Board.SpawnBoss(Game._enemy, new CubeIndex(x, y), false);
    }

    public MinionModel AddMinion(int x, int y, int toll = 0)
    {
        var minion = new MinionModel(Game, new TestCard(Game) { Toll = toll });
        Board.SpawnMinion(minion, this[x, y], false);
        return minion;
    }

    /// <summary>A token that counts as its card says.</summary>
    public BoardToken AddToken(CardModel.SpecialType type, int x, int y) =>
        Wait(Board.SpawnSpecialToken(new TestCard(Game, type), new CubeIndex(x, y), false))!;

    /// <summary>An objective that lies under whoever stands there.</summary>
    public BoardToken AddObjective(int x, int y, bool isActive = false) =>
        Wait(Board.SpawnObjective(new TestObjective(Game, isActive), new CubeIndex(x, y), false))!;

    public void AddWalls(params (int X, int Y)[] spaces)
    {
        foreach (var (x, y) in spaces)
            this[x, y].SetSpecialType(Hex.SpecialType.BlockedSpace);
    }

    public TestBoard Advance(float seconds = 0.2f)
    {
        _test.Advance(seconds);
        return this;
    }

    /// <summary>Taps a space where the player sees it. Several taps come within one frame.</summary>
    public TestBoard Tap(int x, int y, int times = 1)
    {
        var position = Board.Object.ToWorld(this[x, y].GetPositionOnBoard());
        for (var i = 0; i < times; i++)
        {
            Host.Input.Down(position);
            Host.Input.Up(position);
        }

        return Advance(0.5f);
    }

    public bool Shows(string text) => _test.IsOnScreen(text);

    /// <summary>Presses a button of the instruction box or of a dialog.</summary>
    public TestBoard Press(string caption)
    {
        _test.Tap(caption);
        return this;
    }

    /// <summary>Lets time pass until the task has ended.</summary>
    public T Wait<T>(Task<T> task)
    {
        Wait((Task)task);
        return task.GetAwaiter().GetResult();
    }

    public void Wait(Task task)
    {
        _test.AdvanceUntil(() => task.IsCompleted, "the end of an effect");
        task.GetAwaiter().GetResult();
    }

    /// <summary>Spaces as columns and rows.</summary>
    public static string Names(IEnumerable<Hex> hexes) => string.Join(' ', hexes.Select(hex => $"{hex.GetIndex().x},{hex.GetIndex().y}"));

    public void Dispose() => _test.Dispose();

    private static T Link<T>(T character, CardModel mainCard) where T : CharacterModel
    {
        character.RestoreMainCard(new GameSaveData.CharacterSaveData { _mainCardGuid = "main" }, new() { ["main"] = mainCard });
        return character;
    }
}

/// <summary>A card that does only what a test wants of it.</summary>
internal sealed class TestCard(GameManager game, CardModel.SpecialType specialType = CardModel.SpecialType.Item)
    : CardModel(game, 0, CardType.Special, true)
{
    /// <summary>What the card's minion takes from whoever passes it.</summary>
    public int Toll { get; init; }

    public Func<BoardToken, Hex?, Task>? Moved { get; set; }

    public List<string> Steps { get; } = [];

    public override string GetRefName() => "Test";

    public override string GetDisplayName() => "Test";

    public override SpecialType GetSpecialType() => specialType;

    public override int GetNeighborMovementCost(BoardToken neighbor, int hexCount) => Toll * hexCount;

    public override async Task HandleTokenMoved(BoardToken token, Hex? fromHex, Hex? toHex, bool isMove)
    {
        Steps.Add($"{fromHex?.GetIndex()}{(isMove ? ">" : "=")}{toHex?.GetIndex()}");
        if (Moved != null)
            await Moved(token, toHex);
    }
}

internal sealed class TestObjective(GameManager game, bool isActive)
    : StageCard(game, new GameSaveData.CardSaveData { _type = (int)CardType.Objective, _isObjectiveActive = isActive })
{
    protected override CardRow? Row => null;
}
