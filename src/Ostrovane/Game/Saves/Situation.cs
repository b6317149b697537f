namespace Ostrovane.Game;

/// <summary>
/// Sets up figures, areas, decks and board through the real model, in the first round, and gives the snapshot from
/// which such a game starts.
/// </summary>
internal sealed class Situation
{
    private readonly GameManager _game;

    public Situation(GameManager game, FighterModel.FighterId[] fighters, EnemyModel.BossId boss, StageModel.StageId stage)
    {
        _game = game;
        game.InitFighters([.. fighters.Select(fighter => (int)fighter)], null);
        game.InitAlliesRivals([.. fighters.Select(_ => AllyRivalModel.NONE)], [.. fighters.Select(_ => AllyRivalModel.NONE)]);
        game._enemy = new EnemyModel(game, EnemyModel.GetEnemyId(boss), boss);
        game.InitStage((int)stage, null);
        game._lootDeck = new CardDeckModel(GameManager.LOOT_DECK_SIZE);
        game._gameType = "Arcade Game";
        game._round = 1;
        game._turn = GameManager.Turn.Fighter;

        game._boardManager.DoSetup(game);
        game._boardManager.SpawnBoss(Enemy, Stage.GetBossSpawnLocation(), false);
        foreach (var (fighter, location) in Fighters.Zip(Stage.GetFighterSpawnLocations()))
            game._boardManager.SpawnFighter(fighter, game._boardManager.GetHex(location), false);
    }

    public List<FighterModel> Fighters => _game.GetFighters();

    public EnemyModel Enemy => _game.GetEnemy();

    public StageModel Stage => _game.GetStage();

    public Situation Place(CharacterModel figure, CubeIndex location)
    {
        figure.GetToken()!.SetHex(_game.GetBoardManager().GetHex(location), true, false);
        return this;
    }

    /// <summary>Deals the named card from the figure's deck to where the second call puts it.</summary>
    public CardModel Deal(CharacterModel figure, string name, Action<CardModel> put, CardModel.CardColor? color = null)
    {
        var deck = figure.GetDeck()!;
        var card = deck.DrawCardAtIndex(_game, true, FindInDeck(deck, name, color));
        put(card);
        return card;
    }

    /// <summary>Deals a minion's card into the fighter's threat area and puts the minion on the board.</summary>
    public MinionModel DealMinion(FighterModel fighter, string name, CubeIndex location, CardModel.CardColor? color = null)
    {
        var minion = ((EnemyCard)Deal(Enemy, name, fighter.AddCardToThreatArea, color)).GetMinion()!;
        _game.GetBoardManager().SpawnMinion(minion, _game.GetBoardManager().GetHex(location), false);
        return minion;
    }

    /// <summary>Puts the named cards on top of the figure's deck, the first of them topmost.</summary>
    public Situation Stack(CharacterModel figure, params string[] names)
    {
        var ids = figure.GetDeck()!.GetDeckCardIds();
        foreach (var name in names.Reverse())
        {
            var index = FindInDeck(figure.GetDeck()!, name, null);
            var id = ids[index];
            ids.RemoveAt(index);
            ids.Insert(0, id);
        }
        return this;
    }

    /// <summary>The snapshot of all that was set up. The figures themselves are gone after that.</summary>
    public GameSaveData Build()
    {
        var state = new GameSaveData(_game);
        _game.GetBoardManager().Clear();
        return state;
    }

    private int FindInDeck(CardDeckModel deck, string name, CardModel.CardColor? color)
    {
        var index = deck.GetAllCardsInDeck(_game).FindIndex(card => card.GetDisplayName() == name && (color == null || card.GetColor() == color));
        return index >= 0 ? index : throw new ArgumentException($"The deck holds no card \"{name}\".");
    }
}
