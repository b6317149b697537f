using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Bitmaps in the pixel format of the window, between which nothing has to be converted.</summary>
public static class Surfaces
{
    public static SKSurface Create(SKSizeI pixels, SKAlphaType alpha = SKAlphaType.Premul) =>
        SKSurface.Create(new SKImageInfo(pixels.Width, pixels.Height, SKColorType.Bgra8888, alpha));
}
