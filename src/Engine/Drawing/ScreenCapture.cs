using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>The screen as a picture, with or without a window.</summary>
public static class ScreenCapture
{
    public static SKImage Take()
    {
        var scene = Host.Current.Scene;
        using var surface = Surfaces.Create(scene.Pixels);
        new Renderer(scene).Draw(surface.Canvas, scene.Pixels);
        return surface.Snapshot();
    }

    /// <summary>Writes the screen as a PNG file; its folder is created when it is missing.</summary>
    public static void Save(string path)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(path))!);
        using var image = Take();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }
}
