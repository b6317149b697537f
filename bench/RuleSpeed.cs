using System.Diagnostics;

namespace Ostrovane.Bench;

/// <summary>How fast the rules are without a window.</summary>
internal static class RuleSpeed
{
    /// <summary>Whole games a second, played at random through the real screens by one core.</summary>
    public static double GamesPerSecond()
    {
        // Always the same games, and many: one may last twenty times as long as the next.
        const int games = 100;
        Play(1);
        var clock = Stopwatch.StartNew();
        for (var seed = 1; seed <= games; seed++)
            Play(seed);
        return games / clock.Elapsed.TotalSeconds;

        static void Play(int seed)
        {
            using var player = new RandomPlayer(seed, Matchup.Pick(seed));
            player.Play();
        }
    }

    /// <summary>Milliseconds to take a snapshot of a busy game and write its file.</summary>
    public static double Snapshot()
    {
        using var table = new BusyTable();
        for (var i = 0; i < 20; i++)
            Save();

        var clock = Stopwatch.StartNew();
        for (var i = 0; i < 200; i++)
            Save();
        return clock.Elapsed.TotalMilliseconds / 200;

        void Save()
        {
            table.Game.CaptureGameState();
            table.Game.SaveGame();
        }
    }

    /// <summary>Paths from one end of a crowded board to each of its spaces.</summary>
    public static double PathsPerSecond()
    {
        using var table = new BusyTable();
        var board = table.Game.GetBoardManager();
        var walker = table.Game.GetFighters()[0].GetToken();
        var hexes = board.GetHexes(true);

        var paths = 0;
        var clock = Stopwatch.StartNew();
        while (clock.Elapsed.TotalSeconds < 1)
        {
            foreach (var hex in hexes)
                paths += board.GetPath(walker, hex, 0).Count > 0 ? 1 : 0;
        }
        return paths / clock.Elapsed.TotalSeconds;
    }
}
