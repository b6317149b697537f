using Ostrovane.Bench;

if (args is ["play", var count, var seed])
{
    var (games, first) = (int.Parse(count), int.Parse(seed));
    var failed = 0;
    Parallel.For(first, first + games, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, number =>
    {
        using var player = new RandomPlayer(number, Matchup.Pick(number));
        var report = player.Play();
        if (report == null)
            return;
        Interlocked.Increment(ref failed);
        Console.WriteLine(report);
    });
    Console.WriteLine($"games {games} failed {failed}");
    return;
}

if (args is ["challenges", var tries, var firstSeed])
{
    RandomPlayer.TryChallenges(int.Parse(tries), int.Parse(firstSeed));
    return;
}

if (args is ["sheet", var deck, var path, .. var size])
{
    CardSheet.Save(deck, path, isSmall: size is ["small"]);
    return;
}

if (args is ["empty-window"])
{
    WindowFigures.ShowEmptyWindow();
    return;
}

using var screen = VirtualScreen.OpenIfNeeded();
var (firstFrame, ratio) = WindowFigures.FirstFrame();
Show("first-frame", firstFrame, "ms");
Show("first-frame-ratio", ratio, "times");
Show("redraw", DrawingSpeed.RedrawEverything(), "ms");
Show("redraw-4k", DrawingSpeed.RedrawCard(), "ms");
var (idle, memory) = WindowFigures.Think();
Show("idle", idle, "%");
Show("memory", memory, "MB");
Show("games", RuleSpeed.GamesPerSecond(), "per-second");
Show("snapshot", RuleSpeed.Snapshot(), "ms");
Show("paths", RuleSpeed.PathsPerSecond(), "per-second");

static void Show(string name, double value, string unit) => Console.WriteLine($"{name} {value:0.##} {unit}");
