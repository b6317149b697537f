using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>A token's outline tells the side: fighters and allies, the boss and rivals, minions, things.</summary>
internal enum TokenShape { Disc, Saw, Octagon, Box }

/// <summary>The tokens on the board, around x, y, in the board's units.</summary>
internal static class Tokens
{
    public const float Radius = 31;

    /// <summary>The outline at that distance from the token's middle.</summary>
    public static SKPath Outline(TokenShape shape, float x, float y, float radius) => shape switch
    {
        TokenShape.Saw => Shapes.Burst(x, y, radius * 1.16f, radius * 1.02f, 16),
        TokenShape.Octagon => Shapes.Octagon(x, y, radius * 1.06f),
        TokenShape.Box => Shapes.Rounded(new(x - radius * 0.9f, y - radius * 0.78f, x + radius * 0.9f, y + radius * 0.78f), 8),
        _ => Shapes.Disc(x, y, radius),
    };

    /// <summary>A face inside a coloured rim.</summary>
    public static void Face(SKCanvas canvas, Character who, TokenShape shape, SKColor rim, float x, float y)
    {
        const float size = Radius * 2.45f;
        Fill(canvas, shape, x, y, Radius + 2, Inks.Ink);
        Fill(canvas, shape, x, y, Radius, rim);
        Fill(canvas, shape, x, y, Radius - 4.3f, Inks.Ink);
        using var window = Outline(shape, x, y, Radius - 5.8f);
        canvas.Fill(window, shape == TokenShape.Octagon ? who.Spot : who.Spot.Paler(0.12f));
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        Portrait.Paint(canvas, who, x - size / 2, y - size * 0.45f, size, rim: 3.4f, shadow: 0);
        canvas.Restore();
    }

    /// <summary>A second, gold line inside the rim: this fighter plays a story.</summary>
    public static void StoryLine(SKCanvas canvas, float x, float y) => canvas.Ring(x, y, Radius - 3.2f, Inks.Gold, 2.6f);

    /// <summary>A sign on a plain ground, for what is neither a person nor an objective.</summary>
    public static void Sign(SKCanvas canvas, string icon, SKColor ink, float x, float y)
    {
        canvas.Disc(x, y, Radius + 2, Inks.Ink);
        canvas.Disc(x, y, Radius, Inks.Bone);
        canvas.Disc(x, y, Radius - 4, ink);
        canvas.Icon(icon, x, y, Radius * 1.3f, Inks.Bone, 6);
    }

    public static void Crate(SKCanvas canvas, float x, float y)
    {
        var dark = Inks.Crate.Darker(0.45f);
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Box(new(-17, -13, 23, 23), Inks.Ink.Faint(0.59f), 4);
        canvas.RotateDegrees(-6);
        canvas.Box(new(-21, -20, 21, 20), Inks.Ink, 6);
        canvas.Box(new(-18, -17, 18, 17), Inks.Crate, 4);
        canvas.Box(new(-18, -4, 18, 4), dark);
        using var planks = SKPath.ParseSvgPathData("M-18 -17L18 17M-18 17L18 -17");
        canvas.Line(planks, dark, 3);
        canvas.Disc(0, 0, 11, Inks.Ink);
        canvas.Text("?", 0, 0, Lettering.Number(18), Inks.Gold, SKTextAlign.Center);
        canvas.Restore();
    }

    /// <summary>The small square that stands on a figure's token for something it holds or covers, 100 wide.</summary>
    public static void Mini(SKCanvas canvas, SKColor ground, string? icon, string text = "")
    {
        canvas.Box(new(-50, -50, 50, 50), Inks.Ink, 25);
        canvas.Box(new(-42, -42, 42, 42), ground, 17);
        if (icon != null)
            canvas.Icon(icon, 0, 0, 68, Inks.Ink);
        canvas.Text(text, 0, 0, Lettering.Number(70), Inks.Ink, SKTextAlign.Center);
    }

    /// <summary>The mark that tells the copies of a card apart.</summary>
    public static void Copy(SKCanvas canvas, CardModel.CardColor color, float x, float y, float radius)
    {
        canvas.Disc(x, y, radius, Inks.Ink);
        canvas.Disc(x, y, radius * 0.83f, color.Ink());
        canvas.Icon(color.Icon(), x, y, radius * 1.08f, Inks.Ink);
    }

    public static void Fill(SKCanvas canvas, TokenShape shape, float x, float y, float radius, SKColor ink)
    {
        using var outline = Outline(shape, x, y, radius);
        canvas.Fill(outline, ink);
    }
}
