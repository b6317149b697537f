using System.Runtime.InteropServices;
using Ostrovane.Desktop;
using Ostrovane.Engine;
using SDL;

// Not async: the window belongs to the main thread.
using var folder = DataFolder.Open();
if (folder == null)
{
    GameWindow.Tell("The game is already open.");
    return 1;
}
if (folder.Problem != null)
    GameWindow.Tell($"You can play, but nothing will be saved.\n{folder.Problem}");

// Fonts, icons and code are fetched while the window opens.
new Thread(Ostrovane.Art.TitlePoster.Rehearse) { IsBackground = true }.Start();
new Thread(Ostrovane.Game.SaveFile.Rehearse) { IsBackground = true }.Start();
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
using var host = new Host(Environment.TickCount, folder.FullPath, window);
host.DebugLogged += Console.Error.WriteLine;
using var speaker = Speaker.Open();
host.Audio.Device = speaker;
Ostrovane.Ui.GameScene.Build(host.Scene.Root);
// The first picture of the game comes before its icon.
host.Clock.Schedule(0.2f, () => window.SetIcon(Resources.Load<Sprite>("Sprites/Tokens/Fighters/Kyoryu")!));
GameLoop.Run(window, host);
return 0;

static void EndGently(PosixSignalContext context)
{
    context.Cancel = true;
    GameWindow.RequestClose();
}
