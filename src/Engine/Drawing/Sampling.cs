using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>How a bitmap is drawn at a size or turn that it was not painted for.</summary>
internal static class Sampling
{
    /// <summary>In pixels. Smoothing takes long for each of them, and longer in a turn.</summary>
    private const int SmoothArea = 600_000;
    private const int SmoothTurnedArea = 300_000;

    public static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>What covers very many pixels is not smoothed: they are too fine to be told apart in a motion.</summary>
    public static SKSamplingOptions InMotion(SKMatrix toScreen, SKRect area)
    {
        var shown = toScreen.MapRect(area);
        return shown.Width * shown.Height < (toScreen.SkewX == 0 ? SmoothArea : SmoothTurnedArea) ? Smooth : SKSamplingOptions.Default;
    }
}
