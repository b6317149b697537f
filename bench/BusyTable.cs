/*
 * Builds a whole game in a temporary folder and lets the caller step it frame by frame. The
 * constructor makes the host, builds the game on its scene, runs a few frames, lays out a
 * situation as save data, hides the title screen and starts the game from that data. Dispose ends
 * the host before it deletes the folder that the host was given.
 */
namespace Ostrovane.Bench;

/// <summary>A game in full swing: a team with cards in hand and in play, each facing minions, and the first fighter about to act.</summary>
internal sealed class BusyTable : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("ostrovane").FullName;

    public BusyTable()
    {
        Host = new Host(1, _folder);
        Game = GameScene.Build(Host.Scene.Root);
        Advance(0.1f);
        State = Create(Game);
        Game.GetTitleScreen().Object.Active = false;
        Game.StartGame(State);
        Advance(1);
    }

    public Host Host { get; }

    public GameManager Game { get; }

    public GameSaveData State { get; }

    public void Advance(float seconds)
    {
        // Rounded to whole frames of a sixtieth of a second: 0.1 gives 6 and 1 gives 60, while
        // zero or less runs none.
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            Host.Frame(1 / 60f);
    }

    public void Dispose()
    {
        Host.Dispose();
        Directory.Delete(_folder, true);
    }

    private static GameSaveData Create(GameManager game)
    {
        var situation = new Situation(
            game, [FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Megan, FighterModel.FighterId.Dmitri],
            EnemyModel.BossId.Dmitri, StageModel.StageId.RozoRazidovar);
        var board = game.GetBoardManager();
        foreach (var fighter in situation.Fighters)
        {
            Deal(fighter, 6, fighter.AddCardToHand);
            Deal(fighter, 3, fighter.AddCardToPlayArea);
            foreach (var minion in new[] { "BORIS", "ANASTASIA" })
                situation.DealMinion(fighter, minion, board.GetEmptyAdjacentHexes(fighter.GetToken().GetHex(), isReturnClosestIfNone: true)[0].GetIndex());
        }

        var state = situation.Build();
        // Set in the save data, because StartGame reads the table from there. First throws if no
        // character has the guid of the first fighter.
        state._characters.First(character => character._guid == state._fighterGuids[0])._fighterPhase = (int)FighterModel.Phase.Act;
        return state;

        void Deal(FighterModel fighter, int count, Action<CardModel> put)
        {
            for (var i = 0; i < count; i++)
                put(fighter.GetDeck().DrawCardAtIndex(game, true, 0));
        }
    }
}
