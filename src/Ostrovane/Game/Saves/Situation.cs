namespace Ostrovane.Game;

/// <summary>
/// Arranges a game by hand: figures, cards, piles and whose turn it is. Its verbs set no effect off and ask nothing.
/// A prepared game starts from the snapshot of what was arranged.
/// </summary>
internal partial class Situation
{
    /// <summary>A bare table in the first round: the main cards lie in play, and the figures stand where they enter.</summary>
    public Situation(GameManager game, FighterModel.FighterId[] fighters, EnemyModel.BossId boss, StageModel.StageId stage)
        : this(game)
    {
        game.LayTable(fighters, boss, stage);
        Board.SpawnBoss(Enemy, Stage.GetBossSpawnLocation(), false);
        foreach (var (fighter, location) in Fighters.Zip(Stage.GetFighterSpawnLocations()))
            Board.SpawnFighter(fighter, Board.GetHex(location), false);
    }

    /// <summary>The table as it is.</summary>
    public Situation(GameManager game) => Game = game;

    public virtual GameManager Game { get; }

    public BoardManager Board => Game.GetBoardManager();

    public List<FighterModel> Fighters => Game.GetFighters();

    /// <summary>The first fighter, whom a verb means when it is given none.</summary>
    public FighterModel Fighter => Fighters[0];

    public EnemyModel Enemy => Game.GetEnemy();

    public StageModel Stage => Game.GetStage();

    public Situation Wounds(CharacterModel figure, int wounds)
    {
        figure.InitWounds(wounds);
        return this;
    }

    /// <summary>Wounds the figure down to so much health, or raises its limit to that.</summary>
    public Situation Health(CharacterModel figure, int health)
    {
        figure.SetMaxHealth(Math.Max(health, figure.GetMaxHealth()));
        return Wounds(figure, figure.GetMaxHealth() - health);
    }

    /// <summary>The figure's defense tokens are these and no others.</summary>
    public Situation Tokens(CharacterModel figure, int punch = 0, int kick = 0, int grapple = 0)
    {
        figure.InitDefense(punch, kick, grapple);
        return this;
    }

    public Situation Power(FighterModel fighter, int power, bool isCharged = false)
    {
        fighter.InitPower(power, isCharged);
        return this;
    }

    /// <summary>It is this fighter's turn, and a phase of it has just begun. Whoever was in the middle of a turn has not started.</summary>
    public Situation Turn(FighterModel fighter, FighterModel.Phase phase = FighterModel.Phase.Act)
    {
        foreach (var other in Fighters.Where(other => other.GetPhase() != FighterModel.Phase.Complete))
            other.InitTurn();
        Game.SkipTo(GameManager.Turn.Fighter);
        fighter.InitTurn(phase);
        return Display(Fighters.IndexOf(fighter));
    }

    /// <summary>All fighters have played, and the enemy's first card is due.</summary>
    public Situation Turn(EnemyModel enemy)
    {
        SkipFighters(GameManager.Turn.Enemy);
        enemy.InitTurn();
        return Display(-1);
    }

    /// <summary>Fighters and enemy have played, and the stage's first card is due.</summary>
    public Situation Turn(StageModel stage)
    {
        SkipFighters(GameManager.Turn.Stage);
        stage.InitTurn();
        return Display(-1);
    }

    public Situation Round(int round)
    {
        Game.SkipTo(Game.GetTurn(ignoreTutorial: true), round);
        return this;
    }

    /// <summary>The snapshot of all that was set up. The figures themselves are gone after that.</summary>
    public GameSaveData Build()
    {
        var state = new GameSaveData(Game);
        Board.Clear();
        return state;
    }

    private void SkipFighters(GameManager.Turn turn)
    {
        Fighters.ForEach(fighter => fighter.InitTurn(FighterModel.Phase.Complete));
        Game.SkipTo(turn);
    }

    private Situation Display(int index)
    {
        Game.DisplayFighter(index);
        return this;
    }
}
