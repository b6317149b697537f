using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The outline tells the side, the size the rank: fighter, ally, boss, rival, minion, thing.</summary>
internal enum TokenShape { Disc, SmallDisc, Saw, SmallSaw, Octagon, Box }

/// <summary>The tokens on the board, around the origin, in the board's units.</summary>
internal static class Tokens
{
    public const float Radius = 31;

    /// <summary>Where a minion has the mark of its copy.</summary>
    public static readonly Dot CopyMark = new(-21, -21.5f, 9.6f);

    public static float RadiusOf(TokenShape shape) => shape switch
    {
        TokenShape.Disc => 32.5f,
        TokenShape.SmallDisc => 24.5f,
        TokenShape.SmallSaw => 23,
        TokenShape.Octagon => 28.5f,
        _ => Radius,
    };

    /// <summary>Fills the token's outline, grown or shrunk by so much.</summary>
    public static void Fill(SKCanvas canvas, TokenShape shape, float grown, SKColor ink)
    {
        using var outline = Outline(shape, grown);
        canvas.Fill(outline, ink);
    }

    /// <summary>A fighter, ally, boss or rival. One face may be any of them, so only the shape can tell.</summary>
    public static void Figure(SKCanvas canvas, Character who, TokenShape shape)
    {
        Face(canvas, who, shape, shape is TokenShape.Saw or TokenShape.SmallSaw ? Inks.Danger : Inks.Bone);
        if (shape == TokenShape.Saw)
            Crown(canvas);
    }

    public static void Minion(SKCanvas canvas, Character who, CardModel.CardColor color)
    {
        Face(canvas, who, TokenShape.Octagon, color.Ink());
        Copy(canvas, color, CopyMark.X, CopyMark.Y, CopyMark.Radius);
    }

    /// <summary>A face inside a coloured rim. A fighter's is the broadest and brightest on the board, an ally's a mere line.</summary>
    public static void Face(SKCanvas canvas, Character who, TokenShape shape, SKColor ink)
    {
        var rim = RimOf(shape);
        Fill(canvas, shape, 2, Inks.Ink);
        Fill(canvas, shape, 0, ink);
        Fill(canvas, shape, 1.5f - rim, Inks.Ink);
        using var window = Outline(shape, -rim);
        canvas.Fill(window, shape == TokenShape.Octagon ? who.Spot : who.Spot.Paler(0.12f));
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        var size = (RadiusOf(shape) - rim) * 3.02f;
        Portrait.Paint(canvas, who, -size / 2, -size * 0.45f, size, rim: 3.4f, shadow: 0);
        canvas.Restore();
    }

    /// <summary>A second, gold line inside the rim: this fighter plays a story.</summary>
    public static void StoryLine(SKCanvas canvas) => canvas.Ring(0, 0, RadiusOf(TokenShape.Disc) - 4.7f, Inks.Gold, 2.6f);

    /// <summary>A sign on a plain ground, for what stands by the fighters and is no person.</summary>
    public static void Sign(SKCanvas canvas, string icon, SKColor ink)
    {
        const TokenShape shape = TokenShape.SmallDisc;
        Fill(canvas, shape, 2, Inks.Ink);
        Fill(canvas, shape, 0, Inks.Bone);
        Fill(canvas, shape, 1.5f - RimOf(shape), ink);
        canvas.Icon(icon, 0, 0, RadiusOf(shape) * 1.3f, Inks.Bone, 5);
    }

    /// <summary>How far inside the edge the face begins.</summary>
    public static float RimOf(TokenShape shape) => shape switch
    {
        TokenShape.Disc => 7.5f,
        TokenShape.SmallDisc => 3.5f,
        TokenShape.SmallSaw => 4.4f,
        _ => 5.8f,
    };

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
    public static void Mini(SKCanvas canvas, SKColor ground)
    {
        canvas.Box(new(-50, -50, 50, 50), Inks.Ink, 25);
        canvas.Box(new(-42, -42, 42, 42), ground, 17);
    }

    public static void MiniCrate(SKCanvas canvas)
    {
        Mini(canvas, Inks.Crate);
        canvas.Text("?", 0, 0, Lettering.Number(70), Inks.Ink, SKTextAlign.Center);
    }

    /// <summary>The mark that tells the copies of a card apart.</summary>
    public static void Copy(SKCanvas canvas, CardModel.CardColor color, float x, float y, float radius)
    {
        canvas.Disc(x, y, radius, Inks.Ink);
        canvas.Disc(x, y, radius * 0.83f, color.Ink());
        canvas.Icon(color.Icon(), x, y, radius * 1.08f, Inks.Ink);
    }

    /// <summary>Only the boss wears one.</summary>
    public static void Crown(SKCanvas canvas)
    {
        using var crown = Shapes.Polygon((-15, -23), (-20, -40), (-9, -32.5f), (0, -43), (9, -32.5f), (20, -40), (15, -23));
        canvas.Line(crown, Inks.Ink, 5);
        canvas.Fill(crown, Inks.Bone);
        canvas.Polygon(Inks.Danger, (0, -34), (3.6f, -29.5f), (0, -25), (-3.6f, -29.5f));
    }

    private static SKPath Outline(TokenShape shape, float grown)
    {
        var radius = RadiusOf(shape) + grown;
        return shape switch
        {
            TokenShape.Saw or TokenShape.SmallSaw => Shapes.Burst(0, 0, radius * 1.16f, radius * 1.02f, 16),
            TokenShape.Octagon => Shapes.Octagon(0, 0, radius * 1.06f),
            TokenShape.Box => Shapes.Rounded(new(-radius * 0.9f, -radius * 0.78f, radius * 0.9f, radius * 0.78f), 8),
            _ => Shapes.Disc(0, 0, radius),
        };
    }
}
