namespace Ostrovane.Tests;

/// <summary>A fight on the real scene: the figures stand on the board, and a player who knows no rules taps whatever can be tapped.</summary>
internal sealed class Arena : IDisposable
{
    private const float Step = 0.05f;

    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly Host _host;
    private readonly Random _taps = new(7);

    public Arena(EnemyModel.BossId boss, params FighterModel.FighterId[] fighters)
        : this(boss, StageModel.StageId.RozoRazidovar, fighters)
    {
    }

    public Arena(EnemyModel.BossId boss, StageModel.StageId stage, params FighterModel.FighterId[] fighters)
    {
        _host = new Host(1, _folder);
        _host.DebugLogged += Failures.Add;
        Game = GameScene.Build(_host.Scene.Root);
        _host.Frame(Step);

        Game.GetTitleScreen().Object.Active = false;
        Game._isCleared = false;
        Game._turn = GameManager.Turn.Setup;
        Game._fighters = [.. fighters.Select(id => new FighterModel(Game, id))];
        Game._enemy = new EnemyModel(Game, EnemyModel.GetEnemyId(boss), boss);
        Game._stage = new StageModel(Game, stage);
        Game._lootDeck = new CardDeckModel(GameManager.LOOT_DECK_SIZE);
        Board.DoSetup(Game);
        Game._navContainer.Init(Game);
        Game.InitMainCards();
        Game.GetLog().StartNewRound("Start Round 1");
        foreach (var card in Game.GetMainCards())
            Run(card.CardRevealed(null));
        Game._turn = GameManager.Turn.Fighter;
    }

    /// <summary>What went wrong where nobody awaited it.</summary>
    public List<string> Failures { get; } = [];

    public GameManager Game { get; }

    public BoardManager Board => Game.GetBoardManager();

    public FighterModel Fighter => Game.GetFighters()[0];

    public EnemyModel Enemy => Game.GetEnemy();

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
        var wait = 0f;
        for (var time = 0f; !effect.IsCompleted; time += Step)
        {
            Assert.True(time < 200, $"The effect does not end. To tap: {string.Join(", ", script)}. On screen: {string.Join(" | ", GetCaptions())}");
            _host.Frame(Step);
            wait -= Step;
            if (taps.Length == 0)
            {
                TapAnything();
            }
            else if (wait <= 0 && script.TryPeek(out var next) && Follow(next))
            {
                script.Dequeue();
                wait = 0.5f;
            }
        }

        Assert.Empty(script);
        if (effect.Exception?.InnerException is not (null or AbortedException))
            effect.GetAwaiter().GetResult();
    }

    /// <summary>False while the step still has to wait.</summary>
    private bool Follow(string step)
    {
        if (step.EndsWith('.'))
            return GetCaptions().Contains(step);
        if (FindPlace(step) is not { } place)
            return false;

        Tap(place);
        return true;
    }

    /// <summary>Where to tap for it, once nothing covers it any more.</summary>
    private Vector? FindPlace(string name)
    {
        var part = !name.StartsWith('[') ? VisibleParts().LastOrDefault(part => name.Equals(GetCaption(part), StringComparison.OrdinalIgnoreCase))
            : Board.IsPlayerInteration() ? Board.GetHex(new CubeIndex(name))!.Object
            : null;
        return part != null && _host.Input.FindHit(part.WorldPosition) is { } hit && (hit.IsInside(part) || part.IsInside(hit)) ? part.WorldPosition : null;
    }

    private IEnumerable<string> GetCaptions() => VisibleParts().Select(GetCaption).OfType<string>();

    private IEnumerable<SceneObject> VisibleParts() => _host.Scene.Root.AllInChildren<SceneObject>().Where(part => part.IsVisible);

    private static string? GetCaption(SceneObject part) => part switch
    {
        TapeButton button => button.Caption,
        TokenPile { Caption: "" } => "POWER",
        TokenPile pile => pile.Caption,
        Label label => label.Text,
        _ => null,
    };

    private void Tap(Vector place)
    {
        _host.Input.Down(place);
        _host.Input.Up(place);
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
        // A choice on the board can wait behind a card, and a card can wait for a choice on the board.
        var isBoardsTurn = Board.IsPlayerInteration() && _taps.Next(2) == 0;
        List<Vector> places = isBoardsTurn ? GetBoardPlaces()
            : [.. _host.Find("ForegroundCanvas")!.AllInChildren<SceneObject>().Where(part => part.IsVisible && part.HitTarget).Select(part => part.WorldPosition)];
        if (places.Count > 0)
            Tap(places[_taps.Next(places.Count)]);
    }

    private List<Vector> GetBoardPlaces()
    {
        var hexes = Board.GetHexes(requireEmpty: false);
        var offered = hexes.FindAll(hex => hex.IsHighlighted());
        var done = _host.Scene.Root.InChildren<BoardInstructions>()!._doneButton;
        List<Vector> places = [.. (offered.Count > 0 ? offered : hexes).Select(hex => hex.Object.WorldPosition)];
        if (done.IsVisible)
            places.AddRange(Enumerable.Repeat(done.WorldPosition, 1 + places.Count / 10));
        return places;
    }

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, true);
    }
}
