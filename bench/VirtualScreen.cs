using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Ostrovane.Bench;

/// <summary>A screen for the programs that are started here, on a machine without one.</summary>
internal sealed partial class VirtualScreen : IDisposable
{
    private readonly Process _process;

    private VirtualScreen()
    {
        _process = Process.Start(new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1400x800x24 -nolisten tcp -noreset")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        Set("DISPLAY", $":{_process.StandardOutput.ReadLine()}");

        // It has neither a graphics driver nor sound, but may pretend to.
        Set("SDL_RENDER_DRIVER", "software");
        Set("SDL_FRAMEBUFFER_ACCELERATION", "0");
        Set("SDL_AUDIO_DRIVER", "dummy");
    }

    public static VirtualScreen? OpenIfNeeded() => Environment.GetEnvironmentVariable("DISPLAY") == null ? new VirtualScreen() : null;

    public void Dispose()
    {
        _process.Kill();
        _process.Dispose();
    }

    /// <summary>The runtime has an environment of its own, which started programs inherit; a window in this process reads the system's.</summary>
    private static void Set(string name, string value)
    {
        Environment.SetEnvironmentVariable(name, value);
        SetSystemVariable(name, value, overwrite: 1);
    }

    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetSystemVariable(string name, string value, int overwrite);
}
