using SkiaSharp;

namespace Ostrovane.Art;

internal enum Light { Night, Day, Dawn }

/// <summary>What people stand before: a pattern in their spot colour, darker or lighter.</summary>
internal readonly record struct Setting(Light Light, Ground Ground)
{
    public static Setting Read(string light, string ground) =>
        new(Enum.Parse<Light>(light, ignoreCase: true), Enum.Parse<Ground>(ground, ignoreCase: true));

    public SKColor Tone(SKColor spot) => Light switch
    {
        Light.Night => spot.Darker(0.58f),
        Light.Day => spot,
        Light.Dawn => spot.Paler(0.62f),
    };

    /// <summary>Only rays are bold enough for a whole screen.</summary>
    public void Paint(SKCanvas canvas, SKRect area, SKColor spot, string seed) =>
        Grounds.Paint(canvas, area, Tone(spot), Grounds.IsScreen(area.Width) ? Ground.Rays : Ground, new Lots(seed));
}
