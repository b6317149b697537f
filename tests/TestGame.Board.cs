namespace Ostrovane.Tests;

// The board of a test. Spaces are given by column and row, tokens stand where the test puts them.
partial class TestGame
{
    public Hex this[int x, int y] => Board.GetHex(new CubeIndex(x, y))!;

    /// <summary>What the player is asked to choose on the board; null while he is not.</summary>
    public string? Instructions => Board.IsPlayerInteration() ? Host.Scene.Root.InChildren<BoardInstructions>()!._text.Text : null;

    /// <summary>Spaces as columns and rows.</summary>
    public static string Names(IEnumerable<Hex> hexes) => string.Join(' ', hexes.Select(hex => $"{hex.GetIndex().x},{hex.GetIndex().y}"));

    /// <summary>Taps a space where the player sees it.</summary>
    public TestGame Tap(int x, int y, int times = 1)
    {
        _steps.Add($"tap space {x},{y}");
        return TapAt(this[x, y].Object.WorldPosition, times);
    }

    /// <summary>Puts the next of the game's fighters on the board.</summary>
    public FighterModel AddFighter(int x, int y)
    {
        var fighter = Game.GetFighters().Find(fighter => fighter.GetToken().GetHex() == null)!;
        Board.SpawnFighter(fighter, this[x, y], false);
        return fighter;
    }

    public BoardToken AddBoss(int x, int y) => Board.SpawnBoss(Boss, new CubeIndex(x, y), false);

    /// <param name="toll">What the minion takes from a fighter for each space that he leaves beside it.</param>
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

    private sealed class TestObjective : StageCard
    {
        public TestObjective(GameManager game, bool isActive)
            : base(game, new GameSaveData.CardSaveData { _type = (int)CardType.Objective, _isObjectiveActive = isActive }) =>
            SetDeck(new StageModel(game, StageModel.StageId.RozoRazidovar).GetDeck());

        protected override CardRow? Row => null;
    }
}
