using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Ostrovane.Bench;

/// <summary>A program as the player starts it, watched from outside.</summary>
internal sealed partial class RealWindow : IDisposable
{
    private const int MapNotify = 19;
    private const int SubstructureNotifyMask = 1 << 19;

    private readonly Process _process;

    /// <summary>Starts the program and waits until it shows its window, which it does with its first picture.</summary>
    public RealWindow(string program, string dataFolder, params string[] arguments)
    {
        var display = XOpenDisplay(Environment.GetEnvironmentVariable("DISPLAY"));
        if (display == 0)
            throw new InvalidOperationException("There is no X screen.");
        XSelectInput(display, XDefaultRootWindow(display), SubstructureNotifyMask);
        XSync(display, 1);

        var start = new ProcessStartInfo(Path.Combine(AppContext.BaseDirectory, program), arguments) { Environment = { ["XDG_DATA_HOME"] = dataFolder } };

        // The empty window is a part of the bench, but must start as the game does: with the usual 100 ms before code is optimised.
        start.Environment["DOTNET_TC_CallCountingDelayMs"] = "0x64";
        var clock = Stopwatch.StartNew();
        _process = Process.Start(start)!;
        while (!IsMapped(display))
        {
            if (clock.Elapsed.TotalSeconds > 30)
                throw new TimeoutException($"{program} shows no window.");
            Thread.Sleep(1);
        }
        StartTime = clock.Elapsed;
        XCloseDisplay(display);
    }

    public TimeSpan StartTime { get; }

    public TimeSpan ProcessorTime
    {
        get
        {
            _process.Refresh();
            return _process.TotalProcessorTime;
        }
    }

    /// <summary>Clicks at a place of the scene.</summary>
    public void Click(Vector place)
    {
        var (x, y) = (Scene.DesignSize.X / 2 + place.X, Scene.DesignSize.Y / 2 - place.Y);
        using var tool = Process.Start("xdotool", $"search --onlyvisible --name OSTROVANE mousemove --window %1 {x:0} {y:0} sleep 0.1 click 1");
        tool.WaitForExit();
        Thread.Sleep(500);
    }

    /// <summary>Ends the program as the system does.</summary>
    public void Dispose()
    {
        using var signal = Process.Start("kill", $"-TERM {_process.Id}");
        _process.WaitForExit();
        _process.Dispose();
    }

    private static unsafe bool IsMapped(nint display)
    {
        var news = stackalloc long[24];
        while (XPending(display) > 0)
        {
            XNextEvent(display, (nint)news);
            if ((int)news[0] == MapNotify)
                return true;
        }
        return false;
    }

    [LibraryImport("libX11.so.6", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint XOpenDisplay(string? name);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XSelectInput(nint display, nint window, nint mask);

    [LibraryImport("libX11.so.6")]
    private static partial int XSync(nint display, int discard);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, nint news);

    [LibraryImport("libX11.so.6")]
    private static partial int XCloseDisplay(nint display);
}
