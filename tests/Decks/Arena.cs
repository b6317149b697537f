namespace Ostrovane.Tests;

/// <summary>A fight on the real scene: the figures stand on the board, and a player who knows no rules taps whatever can be tapped.</summary>
internal sealed class Arena : IDisposable
{
    private const float Step = 0.05f;

    private readonly TestGame _test;
    private readonly Random _taps = new(7);

    public Arena(EnemyModel.BossId boss, params FighterModel.FighterId[] fighters)
        : this(boss, StageModel.StageId.RozoRazidovar, fighters)
    {
    }

    public Arena(EnemyModel.BossId boss, StageModel.StageId stage, params FighterModel.FighterId[] fighters)
    {
        _test = TestGame.Start(fighters, _ => { }, boss, stage);

        // Everybody comes in again, as at the start of a game.
        Board.Clear();
        Game._turn = GameManager.Turn.Setup;
        foreach (var card in Game.GetMainCards())
            Run(card.CardRevealed(null));
        Game._turn = GameManager.Turn.Fighter;
    }

    /// <summary>What went wrong where nobody awaited it.</summary>
    public List<string> Failures => _test.Failures;

    public GameManager Game => _test.Game;

    public BoardManager Board => _test.Board;

    public FighterModel Fighter => _test.Fighter;

    public EnemyModel Enemy => _test.Boss;

    /// <summary>Takes a card out of a deck, wherever it is.</summary>
    public CardModel Draw(CardDeckModel deck, int id)
    {
        if (!deck.GetDeckCardIds().Contains(id))
            deck.GetDeckCardIds().Add(id);
        return deck.DrawCardAtIndex(Game, revealed: true, deck.GetDeckCardIds().IndexOf(id));
    }

    public CardModel Draw(CharacterModel owner, int id) => Draw(owner.GetDeck()!, id);

    public CardModel Draw(CharacterModel owner, Enum kind, int copy = 0) =>
        Draw(owner, DeckTests.GetCounts(owner).Take(Convert.ToInt32(kind)).Sum() + copy);

    /// <summary>Brings the minion of an enemy card onto the board.</summary>
    public MinionModel Minion(int id, int x, int y)
    {
        var card = Draw(Enemy, id);
        Run(card.CardRevealed(null));
        var minion = ((EnemyCard)card).GetMinion()!;
        Stand(minion, x, y);
        return minion;
    }

    /// <summary>A fighter in the middle of its turn, unhurt, with something to spend and enemies beside it. The boss is far from winning or losing.</summary>
    public void Refresh(FighterModel fighter)
    {
        fighter.RemoveWounds(fighter.GetWounds());
        if (fighter.GetDefense() < 3)
            fighter.AddDefense([1, 1, 1]);
        if (fighter.GetPower() < 3)
            Run(fighter.AddPower(3));
        Enemy.RemoveWounds(Enemy.GetWounds());
        foreach (var objective in Enemy.GetCardsOfType(CardModel.CardType.Objective))
            Run(objective.Discard());
        fighter.InitTurn();
        Run(fighter.StartTurn());
        fighter.CompletePhase(FighterModel.Phase.Threat);

        foreach (var enemy in Board.GetEnemyTokens().Where(enemy => Board.GetTokenDistance(enemy, fighter.GetToken()) > 2))
            enemy.SetHex(Board.GetEmptyAdjacentHexes(fighter.GetToken().GetHex(), isReturnClosestIfNone: true)[0], isMove: false);
    }

    /// <summary>Puts a figure on a space.</summary>
    public void Stand(CharacterModel figure, int x, int y) => figure.GetToken()!.SetHex(Board.GetHex(new CubeIndex(x, y)), isMove: false);

    /// <summary>Lets an effect run to its end while the player taps what is named: captions and, in brackets, spaces. A sentence is only waited for. Without names he taps at random.</summary>
    public void Run(Task effect, params string[] taps)
    {
        var script = new Queue<string>(taps);
        for (var time = 0f; !effect.IsCompleted; time += Step)
        {
            if (time > 200)
                throw _test.Failure($"The effect does not end. To tap: {string.Join(", ", script)}");
            _test.Host.Frame(Step);
            if (taps.Length == 0)
                TapAnything();
            else if (script.TryPeek(out var next) && Follow(next))
                script.Dequeue();
        }

        Assert.Empty(script);
        if (effect.Exception?.InnerException is not (null or AbortedException))
            effect.GetAwaiter().GetResult();
    }

    /// <summary>False while the step still has to wait.</summary>
    private bool Follow(string step)
    {
        if (step.EndsWith('.'))
            return _test.IsOnScreen(step);

        var isSpace = step.StartsWith('[');
        if (isSpace && !Board.IsPlayerInteration() || !_test.CanTap(step))
            return false;

        _ = isSpace ? _test.TapHex(step) : _test.Tap(step);
        return true;
    }

    /// <summary>Nothing has failed, and every card lies where it believes to lie.</summary>
    public void AssertSound()
    {
        Assert.True(Failures.Count == 0, string.Join("\n", Failures));
        Assert.DoesNotContain("Error", Game.GetLog().GetLogs(isChronological: true));

        foreach (var area in Game.GetFighters().SelectMany(fighter => new[] { fighter.GetCardsInHand(), fighter.GetCardsInThreatArea(), fighter.GetCardsInLootArea(), fighter.GetCardsInPlayArea() })
            .Append(Enemy.GetCardsInPlayArea()).Append(Game.GetStage().GetCardsInPlayArea()))
        {
            Assert.Equal(area.Distinct(), area);
            Assert.All(area, card => Assert.Same(area, card.GetAssignedArea()));
        }
    }

    private void TapAnything()
    {
        // Who taps without a break closes every zoomed card before its buttons have come.
        if (_taps.Next(2) == 0)
            return;

        // A choice on the board can wait behind a card, and a card can wait for a choice on the board.
        var isBoardsTurn = Board.IsPlayerInteration() && _taps.Next(2) == 0;
        List<Vector> places = isBoardsTurn ? GetBoardPlaces()
            : [.. _test.Host.Find("ForegroundCanvas")!.AllInChildren<SceneObject>().Where(part => part.IsVisible && part.HitTarget).Select(part => part.WorldPosition)];
        if (places.Count > 0)
            Tap(places[_taps.Next(places.Count)]);
    }

    private List<Vector> GetBoardPlaces()
    {
        var hexes = Board.GetHexes(requireEmpty: false);
        var offered = hexes.FindAll(hex => hex.IsHighlighted());
        var done = _test.Host.Scene.Root.InChildren<BoardInstructions>()!._doneButton;
        List<Vector> places = [.. (offered.Count > 0 ? offered : hexes).Select(hex => hex.Object.WorldPosition)];
        if (done.IsVisible)
            places.AddRange(Enumerable.Repeat(done.WorldPosition, 1 + places.Count / 10));
        return places;
    }

    private void Tap(Vector place)
    {
        _test.Host.Input.Down(place);
        _test.Host.Input.Up(place);
    }

    public void Dispose() => _test.Dispose();
}
