/*
 * Measures how many paths BoardManager finds in a second, without starting a game. The stage is
 * put in place from empty save data before the board's setup, then the walls are blocked, and a
 * loot token serves as the walker.
 */
using System.Diagnostics;

namespace Ostrovane.Bench;

/// <summary>Walks in thought from the middle of a board with a few walls to each of its spaces, again and again.</summary>
internal static class PathSpeed
{
    private static readonly CubeIndex[] Walls = [new(3, 2), new(3, 3), new(4, 1), new(6, 1), new(7, -1), new(7, 0), new(8, 2)];

    public static double PathsPerSecond()
    {
        using var host = new Host(1, Path.GetTempPath());
        Pictures.Register();
        var game = GameScene.Build(host.Scene.Root);
        game._stage = new StageModel(game, new GameSaveData.CharacterSaveData());

        var board = game.GetBoardManager();
        board.DoSetup(game);
        board.GetHexes(Walls).ForEach(hex => hex.SetSpecialType(Hex.SpecialType.BlockedSpace));
        var walker = board.SpawnLoot(new CubeIndex(5, 2), false);
        var hexes = board.GetHexes(true);

        var paths = 0;
        var clock = Stopwatch.StartNew();
        // The clock is read only between full rounds over the spaces, so the last round may end
        // after the second. Dividing by the time really elapsed keeps the rate right.
        while (clock.Elapsed.TotalSeconds < 1)
        {
            // A space with no path, such as one the walker cannot reach, costs time but adds
            // nothing to the count.
            foreach (var hex in hexes)
                paths += board.GetPath(walker, hex, 0).Count > 0 ? 1 : 0;
        }

        return paths / clock.Elapsed.TotalSeconds;
    }
}
