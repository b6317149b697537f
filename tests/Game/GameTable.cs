/*
 * Gives a test a running game by building a start state by hand, saving it, clearing the board and
 * restoring the save through the game's own path. The test then moves time with Advance and reads
 * Game, Log and Failures. Each table has its own temporary folder, which Dispose deletes once the
 * host is gone.
 */
namespace Ostrovane.Tests;

/// <summary>The real scene with a game in its first round, without the dialogs of its set-up.</summary>
/// <remarks>Make it in the test method itself: elsewhere the test would wait for everything that the game starts.</remarks>
internal sealed class GameTable : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("ostrovane").FullName;

    public GameTable(params int[] fighterIds)
    {
        Host = new Host(1, _folder);
        // Attached before the scene is built, so that messages from the building are collected as
        // well.
        Host.DebugLogged += Failures.Add;
        Game = GameScene.Build(Host.Scene.Root);
        Advance(0.1f);
        Game.RestoreGameState(CreateStartState(fighterIds.Length > 0 ? fighterIds : [(int)FighterModel.FighterId.Kyoryu]));
        Game._isRestored = false;
        // Gives the game a first snapshot of the restored state.
        Game.CaptureGameState();
    }

    public Host Host { get; }

    public GameManager Game { get; }

    public List<string> Failures { get; } = [];

    public string[] Log => Game.GetLog().GetLogs(isChronological: true).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    public void Advance(float seconds)
    {
        // Whole frames at 60 a second: 0.1 makes 6 and 0.5 makes 30, while less than half a frame
        // makes none.
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            Host.Frame(1 / 60f);
    }

    private GameSaveData CreateStartState(int[] fighterIds)
    {
        Game.InitFighters([.. fighterIds], null);
        Game.InitAlliesRivals([AllyRivalModel.NONE], [AllyRivalModel.NONE]);
        Game.InitEnemy((int)EnemyModel.EnemyId.TheCartel, null);
        Game.InitStage((int)StageModel.StageId.RozoRazidovar, null);
        Game._lootDeck = new CardDeckModel(GameManager.LOOT_DECK_SIZE);
        Game._gameType = "Arcade Game";
        Game._round = 1;
        Game._turn = GameManager.Turn.Fighter;

        Game._boardManager.DoSetup(Game);
        Game._boardManager.SpawnBoss(Game._enemy, Game._stage.GetBossSpawnLocation(), false);
        // Zip stops at the shorter list, so a fighter without a spawn location would not be
        // placed.
        foreach (var (fighter, location) in Game._fighters.Zip(Game._stage.GetFighterSpawnLocations()))
            Game._boardManager.SpawnFighter(fighter, Game._boardManager.GetHex(location), false);
        foreach (var figure in new CharacterModel[] { Game._enemy, Game._stage }.Concat(Game._fighters))
            figure.AddCardToPlayArea(figure.GetMainCard());

        var state = new GameSaveData(Game);
        // The state has been taken with the figures in place; they leave the board now because
        // restoring sets them up again.
        Game._boardManager.Clear();
        return state;
    }

    public void Dispose()
    {
        Host.Dispose();
        Directory.Delete(_folder, true);
    }
}
