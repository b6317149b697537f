using System.Runtime.InteropServices;
using Ostrovane.Desktop;
using Ostrovane.Engine;
using SDL;

// Not async: the window belongs to the main thread.
using var window = GameWindow.Open("OSTROVANE");
if (window == null)
{
    Console.Error.WriteLine($"No window can be opened: {SDL3.SDL_GetError()}");
    return 1;
}

using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, EndGently);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, EndGently);
using var host = new Host(Environment.TickCount, DataFolder.Find(), window);
host.DebugLogged += Console.Error.WriteLine;
using var speaker = Speaker.Open();
host.Audio.Device = speaker;
Ostrovane.Ui.GameScene.Build(host.Scene.Root);
window.Run(host);
return 0;

// The system's end signal takes the same way as the window's close button, so that the game is saved.
static void EndGently(PosixSignalContext context)
{
    context.Cancel = true;
    GameWindow.RequestClose();
}
