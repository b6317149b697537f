using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Bitmaps in the pixel format of the window, between which nothing has to be converted.</summary>
public static class Surfaces
{
    /// <summary>
    /// Unless it is told to look at the processor, the drawing library uses only what the oldest one can do. It must not draw
    /// meanwhile: whichever thread is the first to draw takes its surface from here.
    /// </summary>
    static Surfaces() => SKGraphics.Init();

    public static SKSurface Create(SKSizeI pixels, SKAlphaType alpha = SKAlphaType.Premul)
    {
        var surface = SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, alpha));
        SystemMemory.AskForLargePages(surface);
        return surface;
    }
}
