/*
 * Chooses by the command line between random games, pictures, single measurements and, without
 * arguments, the whole series of figures. Each command returns from the switch with its exit code:
 * 0 when done, 1 when games, challenges or the tour failed, 2 for arguments that fit no pattern.
 * Only the empty command line goes on to the measurements below, which print one line each with
 * name, value and unit.
 */
using Ostrovane.Bench;

switch (args)
{
    case []:
        break;
    // The kind may be left out, and is then passed on as null. An unknown kind, or a second word
    // after it, falls through to the usage text.
    case ["play", var count, var seed, .. var kind] when AreNumbers(count, seed) && (kind is [] || kind is [var word] && Outing.Kinds.Contains(word)):
        return Batch.Play(int.Parse(count), int.Parse(seed), kind.FirstOrDefault()) ? 0 : 1;
    case ["challenges", var count, var seed] when AreNumbers(count, seed):
        return Batch.TryChallenges(int.Parse(count), int.Parse(seed)) ? 0 : 1;
    case ["tour"]:
        return WindowTour.Run() ? 0 : 1;
    case ["sheet", var deck, var path, .. var size] when size is [] or ["small"]:
        CardSheet.Save(deck, path, isSmall: size is ["small"]);
        return 0;
    // PlayedFigures starts this command and "window" in processes of their own and parses their
    // standard output, so nothing else may be printed there.
    case ["frames", var width, var height, var seed] when AreNumbers(width, height, seed):
        PlayedFigures.ListFrames(new(int.Parse(width), int.Parse(height)), int.Parse(seed));
        return 0;
    case ["window", var seed] when AreNumbers(seed):
        using (VirtualScreen.OpenIfNeeded())
            PlayedFigures.PlayInWindow(int.Parse(seed));
        return 0;
    case ["games"]:
        Show("games", RuleSpeed.GamesPerSecond(), "per-second");
        return 0;
    case ["start"]:
        using (VirtualScreen.OpenIfNeeded())
            ShowStart();
        return 0;
    case ["empty-window"]:
        WindowFigures.ShowEmptyWindow();
        return 0;
    default:
        Console.Error.WriteLine($"""
            Without an argument the bench measures the figures that we promise. Else:
              play COUNT SEED [KIND]     random games from this seed on, of every kind or of one: {string.Join(", ", Outing.Kinds)}
              challenges COUNT SEED      so many random tries at each challenge
              tour                       begins the tutorial, a story, a challenge and an arcade game in a real window
              sheet DECK PATH [small]    pictures of a deck's cards
              frames WIDTH HEIGHT SEED   the frame times of two played rounds
              window SEED                those rounds in a real window
              games                      only the figure of random games a second
              start                      only the figures of the first frame
            """);
        return 2;
}

// Stays open until the program ends, for all the figures below.
using var screen = VirtualScreen.OpenIfNeeded();
ShowStart();
Show("redraw", DrawingSpeed.RedrawEverything(), "ms");
Show("redraw-4k", DrawingSpeed.RedrawCard(), "ms");
// One run serves both frame-p99 and frame-worst; the larger size needs its own. Of 200 sorted
// frames, the 99th percentile is the 198th.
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

static void ShowStart()
{
    var (firstFrame, ratio) = WindowFigures.FirstFrame();
    Show("first-frame", firstFrame, "ms");
    Show("first-frame-ratio", ratio, "times");
}

// Guards the int.Parse calls above: "abc", "-1" and "3000000000" lead to the usage text, while 0
// is accepted.
static bool AreNumbers(params string[] words) => words.All(word => int.TryParse(word, out var number) && number >= 0);

static void Show(string name, double value, string unit) => Console.WriteLine($"{name} {value:0.##} {unit}");
