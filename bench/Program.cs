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

if (args is ["frames", var width, var height, var framesSeed])
{
    PlayedFigures.ListFrames(new(int.Parse(width), int.Parse(height)), int.Parse(framesSeed));
    return;
}

using var screen = VirtualScreen.OpenIfNeeded();
if (args is ["window", var windowSeed])
{
    PlayedFigures.PlayInWindow(int.Parse(windowSeed));
    return;
}

var (firstFrame, ratio) = WindowFigures.FirstFrame();
Show("first-frame", firstFrame, "ms");
Show("first-frame-ratio", ratio, "times");
Show("redraw", DrawingSpeed.RedrawEverything(), "ms");
Show("redraw-4k", DrawingSpeed.RedrawCard(), "ms");
var (frames, worst) = PlayedFigures.Frames(1920, 1080);
Show("frame-p99", frames.Percentile(99), "ms");
Show("frame-p95-4k", PlayedFigures.Frames(3840, 2160).InPlay.Percentile(95), "ms");
Show("frame-worst", worst, "ms");
Show("idle", WindowFigures.Idle(), "%");
Show("memory", PlayedFigures.Megabytes(), "MB");
Show("games", RuleSpeed.GamesPerSecond(), "per-second");
Show("snapshot", RuleSpeed.Snapshot(), "ms");
Show("paths", RuleSpeed.PathsPerSecond(), "per-second");

static void Show(string name, double value, string unit) => Console.WriteLine($"{name} {value:0.##} {unit}");
