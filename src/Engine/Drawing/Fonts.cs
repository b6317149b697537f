using System.Collections.Concurrent;
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>The game's one family in every weight and width.</summary>
public static class Fonts
{
    /// <summary>Everything that leans does so by this share of its height.</summary>
    public const float Lean = 0.21f;

    private static readonly Lazy<SKTypeface> Face = new(Load);
    private static readonly Dictionary<(int Weight, int Width), SKTypeface> Faces = [];

    /// <summary>Of texts at size 1: their widths grow exactly with the size. The same words are measured again and again.</summary>
    private static readonly ConcurrentDictionary<(string Text, int Weight, int Width), float> Widths = new();

    public static SKFont Get(float size, int weight = 500, int width = 88, bool lean = false) => new(GetFace(weight, width), size)
    {
        Subpixel = true,
        Hinting = SKFontHinting.Slight,
        Edging = SKFontEdging.Antialias,
        SkewX = lean ? -Lean : 0,
    };

    public static float Measure(string text, float size, int weight = 500, int width = 88) =>
        size * Widths.GetOrAdd((text, weight, width), MeasureAtSizeOne);

    private static float MeasureAtSizeOne((string Text, int Weight, int Width) key)
    {
        const float size = 100;
        using var font = Get(size, key.Weight, key.Width);
        return font.MeasureText(key.Text) / size;
    }

    private static SKTypeface GetFace(int weight, int width)
    {
        lock (Faces)
        {
            if (!Faces.TryGetValue((weight, width), out var face))
            {
                face = Face.Value.Clone(
                [
                    new() { Axis = SKFourByteTag.Parse("wght"), Value = weight },
                    new() { Axis = SKFourByteTag.Parse("wdth"), Value = width },
                ]);
                Faces[(weight, width)] = face;
            }
            return face;
        }
    }

    private static SKTypeface Load()
    {
        using var stream = typeof(Fonts).Assembly.GetManifestResourceStream("Roboto.ttf")!;
        return SKTypeface.FromStream(stream);
    }
}
