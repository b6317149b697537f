using System.Diagnostics;

namespace Ostrovane.Bench;

/// <summary>A screen for the programs that are started here, on a machine without one.</summary>
internal sealed class VirtualScreen : IDisposable
{
    private readonly Process _process;

    private VirtualScreen()
    {
        _process = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1400x800x24 -nolisten tcp -noreset")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Environment.SetEnvironmentVariable("DISPLAY", $":{_process.StandardOutput.ReadLine()}");

        // It has neither a graphics driver nor sound, but may pretend to.
        Environment.SetEnvironmentVariable("SDL_RENDER_DRIVER", "software");
        Environment.SetEnvironmentVariable("SDL_FRAMEBUFFER_ACCELERATION", "0");
        Environment.SetEnvironmentVariable("SDL_AUDIO_DRIVER", "dummy");
    }

    public static VirtualScreen? OpenIfNeeded() => Environment.GetEnvironmentVariable("DISPLAY") == null ? new VirtualScreen() : null;

    public void Dispose()
    {
        _process.Kill();
        _process.Dispose();
    }
}
