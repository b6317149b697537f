using System.Collections.Concurrent;
using Material.Icons;
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Signs of the icon font, by name, as outlines in a box of 24.</summary>
internal static class Icons
{
    private const float Box = 24;
    private static readonly ConcurrentDictionary<string, SKPath> Outlines = new();

    /// <summary>The first outline takes long: the font unpacks all its signs at once.</summary>
    public static void Rehearse() => Read(nameof(MaterialIconKind.Sword)).Dispose();

    /// <summary>The outline placed around x, y.</summary>
    public static SKPath Path(string name, float x, float y, float size, float turn = 0, bool mirrored = false)
    {
        var scale = size / Box;
        var place = SKMatrix.CreateTranslation(-Box / 2, -Box / 2)
            .PostConcat(SKMatrix.CreateScale(mirrored ? -scale : scale, scale))
            .PostConcat(SKMatrix.CreateRotationDegrees(turn))
            .PostConcat(SKMatrix.CreateTranslation(x, y));
        return Shapes.Placed(Outlines.GetOrAdd(name, Read), place);
    }

    private static SKPath Read(string name) =>
        SKPath.ParseSvgPathData(MaterialIconDataProvider.GetData(Enum.Parse<MaterialIconKind>(name)));
}
