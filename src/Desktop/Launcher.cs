using System.Runtime.InteropServices;
using Ostrovane.Engine;
using SDL;

namespace Ostrovane.Desktop;

/// <summary>The program from its start to its end.</summary>
internal static class Launcher
{
    /// <summary>Gives the exit code.</summary>
    /// <param name="built">Is told when the scene stands, before its first frame.</param>
    public static int Run(int seed, Action<Game.GameManager>? built = null)
    {
        Rehearse();
        using var folder = DataFolder.Open();
        if (folder == null)
        {
            GameWindow.Tell("The game is already open.");
            return 1;
        }
        if (folder.Problem != null)
            GameWindow.Tell($"You can play, but nothing will be saved.\n{folder.Problem}");

        using var window = GameWindow.Open();
        if (window == null)
        {
            Console.Error.WriteLine($"No window can be opened: {SDL3.SDL_GetError()}");
            return 1;
        }

        // The system's end signals take the same way as the window's close button, so that the game is saved.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndGently);
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndGently);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, EndGently);
        using var host = new Host(seed, folder.FullPath, window);
        host.DebugLogged += Console.Error.WriteLine;
        using var speaker = Speaker.Open();
        host.Audio.Device = speaker;
        var game = Ui.GameScene.Build(host.Scene.Root);
        built?.Invoke(game);
        RehearseGame(host);
        // The first picture of the game comes before its icon.
        host.Clock.Schedule(0.2f, () => window.SetIcon(Resources.Load<Sprite>("Sprites/Tokens/Fighters/Kyoryu")!));
        GameLoop.Run(window, host);
        return 0;
    }

    /// <summary>Fonts, icons and code are fetched while the window opens.</summary>
    public static void Rehearse()
    {
        new Thread(Art.TitlePoster.Rehearse) { IsBackground = true }.Start();
        new Thread(Art.Icons.Rehearse) { IsBackground = true }.Start();
        new Thread(Game.SaveFile.Rehearse) { IsBackground = true }.Start();
    }

    /// <summary>Once the title is there, so that it takes nothing from the first picture.</summary>
    public static void RehearseGame(Host host) =>
        host.Clock.Schedule(0.2f, () => new Thread(Frontend.Rehearsal.Run) { IsBackground = true }.Start());

    private static void EndGently(PosixSignalContext context)
    {
        context.Cancel = true;
        GameWindow.RequestClose();
    }
}
