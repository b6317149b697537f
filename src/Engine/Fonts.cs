/*
 * Hands out fonts made from one variable typeface, which is read from the assembly's resources
 * when a font is first needed. Each pair of weight and width is cloned from it once and then kept
 * for the life of the program, whereas every call to Get makes a new SKFont that the caller has to
 * dispose, as Measure does.
 */
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>The game's one family in every weight and width.</summary>
public static class Fonts
{
    /// <summary>Everything that leans does so by this share of its height.</summary>
    public const float Lean = 0.21f;

    private static readonly Lazy<SKTypeface> Face = new(Load);
    private static readonly Dictionary<(int Weight, int Width), SKTypeface> Faces = [];

    public static SKFont Get(float size, int weight = 500, int width = 88, bool lean = false) => new(GetFace(weight, width), size)
    {
        Subpixel = true,
        Hinting = SKFontHinting.Slight,
        Edging = SKFontEdging.Antialias,
        SkewX = lean ? -Lean : 0,
    };

    public static float Measure(string text, float size, int weight = 500, int width = 88)
    {
        using var font = Get(size, weight, width);
        return font.MeasureText(text);
    }

    private static SKTypeface GetFace(int weight, int width)
    {
        // The cache is static and so shared by all threads, also those with a host of their own.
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
