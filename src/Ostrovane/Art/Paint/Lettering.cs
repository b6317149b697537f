using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>How a line of text is set.</summary>
internal readonly record struct Lettering(float Size, int Weight = 900, int Width = 75, bool Leans = false, float Spacing = 0)
{
    /// <summary>Half the height of a capital, as a part of the size.</summary>
    public const float HalfCapital = 0.3555f;

    public static Lettering Title(float size, float spacing = 0) => new(size, Leans: true, Spacing: spacing);
    public static Lettering Number(float size) => new(size);
    public static Lettering Question(float size) => new(size, 800, 80);

    public float Measure(string text) => Fonts.Measure(text, Size, Weight, Width) + Spacing * Math.Max(0, text.Length - 1);

    /// <summary>The same, scaled down when the text would be wider than that.</summary>
    public Lettering Fit(string text, float width)
    {
        var needed = Measure(text);
        return needed <= width ? this : this with { Size = Size * width / needed, Spacing = Spacing * width / needed };
    }

    /// <summary>Two lines as equal as can be; a short text or a single word stays in one.</summary>
    public static string[] SplitEvenly(string text, int longest)
    {
        if (text.Length <= longest || !text.Contains(' '))
            return [text];
        var middle = Enumerable.Range(0, text.Length).Where(i => text[i] == ' ').MinBy(i => Math.Abs(2 * i + 1 - text.Length));
        return [text[..middle], text[(middle + 1)..]];
    }

    public SKFont CreateFont() => Fonts.Get(Size, Weight, Width, Leans);
}
