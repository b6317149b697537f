using Ostrovane.Desktop;

namespace Ostrovane.Bench;

/// <summary>What the player's machine notices of the program.</summary>
internal static class WindowFigures
{
    private const int Starts = 9;

    /// <summary>Milliseconds from the start to the first picture, and how many times as long as an empty window takes.</summary>
    public static (double Milliseconds, double Ratio) FirstFrame()
    {
        var (game, empty) = (new List<double>(), new List<double>());
        for (var i = 0; i <= Starts; i++)
        {
            // The first start of each warms the disk.
            Start(game, "Ostrovane");
            Start(empty, "Ostrovane.Bench", "empty-window");
        }
        return (Median(game), Median(game) / Median(empty));

        static void Start(List<double> times, string program, params string[] arguments)
        {
            var folder = Directory.CreateTempSubdirectory("ostrovane");
            using (var window = new RealWindow(program, folder.FullName, arguments))
                times.Add(window.StartTime.TotalMilliseconds);
            folder.Delete(true);
        }

        static double Median(List<double> times) => times.Skip(1).Order().ElementAt(Starts / 2);
    }

    /// <summary>The window with nothing but a colour, for comparison.</summary>
    public static void ShowEmptyWindow()
    {
        using var window = GameWindow.Open()!;
        using var host = new Host(1, Path.GetTempPath(), window);
        host.Scene.Root.Add(new Image { Stretch = true });
        GameLoop.Run(window, host);
    }

    /// <summary>Percent of one core while the player thinks at a busy table.</summary>
    public static double Idle()
    {
        const int seconds = 10;
        var folder = Directory.CreateTempSubdirectory("ostrovane");
        var data = folder.CreateSubdirectory("Ostrovane").FullName;
        var (arcade, next) = SaveBusyGame(data);
        var file = new FileInfo(Path.Combine(data, GameSaveData.ARCADE_FILE_NAME)) { LastWriteTime = DateTime.UnixEpoch };

        double result;
        using (var window = new RealWindow("Ostrovane", folder.FullName))
        {
            Thread.Sleep(1000);
            window.Click(arcade);
            window.Click(next);

            // Until all sounds are made.
            Thread.Sleep(12_000);
            var before = window.ProcessorTime;
            Thread.Sleep(seconds * 1000);
            result = (window.ProcessorTime - before).TotalSeconds / seconds * 100;
        }

        // A program that is closed at the table saves the game.
        file.Refresh();
        if (file.LastWriteTime == DateTime.UnixEpoch)
            throw new InvalidOperationException("The program has not reached the table.");
        folder.Delete(true);
        return result;
    }

    /// <summary>Saves a game to continue, and tells where to press for it.</summary>
    private static (Vector Arcade, Vector Continue) SaveBusyGame(string folder)
    {
        GameSaveData state;
        using (var table = new BusyTable())
            state = table.State;

        using var host = new Host(1, folder);
        var game = GameScene.Build(host.Scene.Root);
        state.Persist();
        SettingsModel.GetInstance().SetSkipTutorial(true, true);
        host.Frame(0.1f);
        var arcade = Find("ARCADE");
        host.Input.Down(arcade);
        host.Input.Up(arcade);
        host.Frame(0.1f);
        return (arcade, Find("CONTINUE"));

        Vector Find(string caption) => Pressable.FindAll(game, host.Random).Find(press => press.Name == caption)!.Place;
    }
}
