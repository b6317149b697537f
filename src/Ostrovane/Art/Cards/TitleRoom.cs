namespace Ostrovane.Art;

/// <summary>What a card's title hides of its picture at worst: on a small card, where a long one takes two lines.</summary>
internal static class TitleRoom
{
    /// <summary>How far down the title reaches at x, in a picture of that width.</summary>
    public static float Of(string title, float width, float x)
    {
        var scale = width / CardArt.Width;
        var lines = Lettering.SplitEvenly(title, longest: 10);
        return lines is [_, var second] && x < (Lettering.Title(62).Measure(second) + 64) * scale ? 184 * scale : 104 * scale;
    }
}
