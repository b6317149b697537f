using System.Runtime.InteropServices;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>How the program takes large pieces of memory from the system, and gives them back.</summary>
internal static class SystemMemory
{
    private const int LargePage = 2 << 20;
    private const int LargePagesAdvice = 14;

    /// <summary>Otherwise Linux hands a new bitmap out in thousands of small pages, which takes longer than painting it.</summary>
    public static void AskForLargePages(SKSurface surface)
    {
        using var pixels = surface.PeekPixels();
        if (!OperatingSystem.IsLinux() || pixels.BytesSize64 < 2 * LargePage)
            return;
        var (start, end) = (pixels.GetPixels() + LargePage - 1 & -LargePage, pixels.GetPixels() + pixels.BytesSize & -LargePage);
        _ = Advise(start, end - start, LargePagesAdvice);
    }

    /// <summary>The gaps that bitmaps and the making of sounds leave behind would stay with the program.</summary>
    public static void GiveBackUnused()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (OperatingSystem.IsLinux())
            _ = Trim(0);
    }

    [DllImport("libc", EntryPoint = "madvise")]
    private static extern int Advise(nint start, nint length, int advice);

    [DllImport("libc", EntryPoint = "malloc_trim")]
    private static extern int Trim(nint kept);
}
