using System.Diagnostics;
using Ostrovane.Desktop;
using SkiaSharp;

namespace Ostrovane.Bench;

/// <summary>
/// What a player notices from the title to the end of the second round. Each figure comes from a new process with the game's own
/// runtime settings: nothing is compiled, painted or sounded beforehand that the game would not have.
/// </summary>
internal static class PlayedFigures
{
    private const int Seed = 1;
    private const float FrameSeconds = 1 / 60f;

    /// <summary>In milliseconds: the drawn frames of the game, shortest first, and the longest of all frames after the first.</summary>
    public static (double[] InPlay, double Worst) Frames(int width, int height)
    {
        var frames = RunAlone("frames", $"{width}", $"{height}", $"{Seed}").Select(line => line.Split('\t'))
            .Select(cells => (Time: double.Parse(cells[0]), IsDrawn: cells[1] == "drawn", IsInPlay: cells[2] == "play")).ToList();
        return ([.. frames.Where(frame => frame.IsDrawn && frame.IsInPlay).Select(frame => frame.Time).Order()],
            frames.Skip(1).Max(frame => frame.Time));
    }

    public static double Percentile(this double[] sorted, int percent) => sorted[(int)Math.Ceiling(sorted.Length * percent / 100.0) - 1];

    public static double Megabytes() => double.Parse(RunAlone("window", $"{Seed}").Single());

    /// <summary>Prints a line for each frame: the milliseconds of its rules, sounds and drawing, and what was pressed last.</summary>
    public static void ListFrames(SKSizeI pixels, int seed)
    {
        Launcher.Rehearse();
        var folder = Directory.CreateTempSubdirectory("ostrovane");
        using var host = new Host(seed, folder.FullName);
        host.DebugLogged += Console.Error.WriteLine;
        host.Audio.Device = new MuteSpeaker();
        var game = GameScene.Build(host.Scene.Root);
        TwoRounds.Prepare();
        Launcher.RehearseGame(host);
        host.Scene.Resize(pixels);
        using var surface = Surfaces.Create(pixels);
        var renderer = new Renderer(host.Scene);

        var player = new TwoRounds(game, seed);
        foreach (var seconds in player.Play())
        {
            for (var frames = MathF.Round(seconds / FrameSeconds); frames > 0; frames--)
            {
                var start = Stopwatch.GetTimestamp();
                host.Frame(FrameSeconds);
                var isDrawn = !renderer.Draw(surface.Canvas, pixels).IsEmpty;
                var time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                var screen = game.IsGameStarted() ? "play" : "menu";
                Console.WriteLine($"{time:0.00}\t{(isDrawn ? "drawn" : "still")}\t{screen}\t{start}\t{player.LastPress}");
            }
        }
        folder.Delete(true);
    }

    /// <summary>Plays in the real window, in real time, and prints the megabytes that the process then holds.</summary>
    public static void PlayInWindow(int seed)
    {
        var folder = Directory.CreateTempSubdirectory("ostrovane");
        Environment.SetEnvironmentVariable("XDG_DATA_HOME", folder.FullName);
        Launcher.Run(seed, game =>
        {
            TwoRounds.Prepare();
            game.Object.StartRoutine(Steps(game));
        });
        folder.Delete(true);

        IEnumerable<float> Steps(GameManager game)
        {
            try
            {
                foreach (var seconds in new TwoRounds(game, seed).Play())
                    yield return seconds;
                Console.WriteLine(Environment.WorkingSet / 1e6);
            }
            finally
            {
                GameWindow.RequestClose();
            }
        }
    }

    private static string[] RunAlone(params string[] arguments)
    {
        var settings = Path.Combine(AppContext.BaseDirectory, "Ostrovane.runtimeconfig.json");
        string[] command = ["exec", "--runtimeconfig", settings, typeof(PlayedFigures).Assembly.Location, .. arguments];
        using var process = Process.Start(new ProcessStartInfo("dotnet", command) { RedirectStandardOutput = true })!;
        var lines = process.StandardOutput.ReadToEnd().Split(Environment.NewLine, StringSplitOptions.RemoveEmptyEntries);
        process.WaitForExit();
        return process.ExitCode == 0 ? lines : throw new InvalidOperationException($"\"{string.Join(' ', arguments)}\" has failed.");
    }

    /// <summary>Takes every sound, so that it has to be made, and lets it last on the game's clock.</summary>
    private sealed class MuteSpeaker : IAudioDevice
    {
        private readonly List<double> _ends = [];

        public nint Start(float volume)
        {
            _ends.Add(Time.Now);
            return _ends.Count - 1;
        }

        public void Append(nint stream, ReadOnlySpan<float> samples, bool isEnd) =>
            _ends[(int)stream] += (double)samples.Length / AudioClip.SampleRate;

        public double SecondsLeft(nint stream) => Math.Max(0, _ends[(int)stream] - Time.Now);

        public void SetVolume(nint stream, float volume)
        {
        }

        public void Stop(nint stream)
        {
        }
    }
}
