using Ostrovane.Bench;

if (args is ["play", var count, var seed, .. var kind] && int.TryParse(count, out var games) && games > 0 && int.TryParse(seed, out var first)
    && (kind is [] || kind is [var word] && Outing.Kinds.Contains(word)))
    return Batch.Play(games, first, kind.FirstOrDefault()) ? 0 : 1;

if (args is ["challenges", var each, var start] && int.TryParse(each, out var tries) && tries > 0 && int.TryParse(start, out first))
    return Batch.TryChallenges(tries, first) ? 0 : 1;

if (args is ["sheet", var deck, var path, .. var size] && size is [] or ["small"])
{
    CardSheet.Save(deck, path, isSmall: size is ["small"]);
    return 0;
}

if (args is ["empty-window"])
{
    WindowFigures.ShowEmptyWindow();
    return 0;
}

if (args.Length > 0)
{
    Console.Error.WriteLine($"""
        Without an argument the bench measures the figures that we promise. Else:
          play COUNT SEED [KIND]     random games from this seed on, of every kind or of one: {string.Join(", ", Outing.Kinds)}
          challenges COUNT SEED      so many random tries at each challenge
          sheet DECK PATH [small]    pictures of a deck's cards
        """);
    return 2;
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
return 0;

static void Show(string name, double value, string unit) => Console.WriteLine($"{name} {value:0.##} {unit}");
