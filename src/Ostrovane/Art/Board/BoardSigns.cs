using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>What the game lays on tokens and spaces for a while, around the origin, in the board's units.</summary>
internal static class BoardSigns
{
    private const float HexRadius = BoardPicture.HexRadius;

    public static void Shadow(SKCanvas canvas, TokenShape shape)
    {
        canvas.Translate(3, 4);
        Tokens.Fill(canvas, shape, 3, Inks.Ink.Faint(0.67f));
    }

    /// <summary>The gold ring of a token that can be chosen or whose turn it is.</summary>
    public static void Light(SKCanvas canvas, TokenShape shape)
    {
        Tokens.Fill(canvas, shape, 8, Inks.Ink);
        Tokens.Fill(canvas, shape, 6.4f, Inks.Gold);
    }

    public static void Asleep(SKCanvas canvas, TokenShape shape, SKColor ink)
    {
        Tokens.Fill(canvas, shape, -Tokens.RimOf(shape), Inks.Ink.Faint(0.59f));
        canvas.Icon("Sleep", 0, 0, Tokens.RadiusOf(shape) * 1.1f, ink, 6);
    }

    public static void Target(SKCanvas canvas) => canvas.Icon("Crosshairs", 0, 0, 96, Inks.Danger, 5);

    /// <summary>The gold rim of a charged fighter, whose bolt stands above all tokens.</summary>
    public static void ChargedRim(SKCanvas canvas) => canvas.Ring(0, 0, Tokens.RadiusOf(TokenShape.Disc) - 3, Inks.Gold, 6);

    public static void Charged(SKCanvas canvas) => canvas.Icon("LightningBolt", -23, -22, 27, Inks.Gold, 5, turn: 12);

    /// <summary>A curl of smoke that leaves the token over its upper right edge.</summary>
    public static void Smoke(SKCanvas canvas)
    {
        using var curl = SKPath.ParseSvgPathData("M15 8C24 0 10 -8 19 -16C28 -24 16 -30 26 -39");
        canvas.Line(curl, Inks.Ink, 7);
        canvas.Line(curl, Inks.Bone, 3.4f);
    }

    public static void Health(SKCanvas canvas) => canvas.Icon("Heart", 0, 1, 27, new(0xFF1A7B3F), 4);

    public static void Defense(SKCanvas canvas) => canvas.Icon("Shield", 0, 0, 26, new(0xFF5A6472), 4);

    public static void Power(SKCanvas canvas)
    {
        canvas.Hexagon(0, 0, 13.6f, Inks.Ink);
        canvas.Hexagon(0, 0, 11.4f, Inks.Gold);
    }

    public static void Wound(SKCanvas canvas)
    {
        canvas.Burst(0, 0, 22, 16, 9, Inks.Ink, 0.2f);
        canvas.Burst(0, 0, 19, 13.5f, 9, new(0xFFD42B20), 0.2f);
    }

    /// <summary>A space that can be chosen: full gold, or only its outline where there are many.</summary>
    public static void Offered(SKCanvas canvas, bool isFull)
    {
        using var space = Shapes.Hexagon(0, 0, HexRadius * 1.1f);
        canvas.Line(space, Inks.Ink, 8);
        canvas.Fill(space, isFull ? Inks.Gold : Inks.Gold.Faint(0.2f));
        canvas.Line(space, isFull ? Inks.Gold : Inks.Gold.Faint(0.5f), 3);
    }

    /// <summary>The edge of an offered space, drawn over the token that stands there, but not over a copy mark or a crown.</summary>
    public static void OfferedToken(SKCanvas canvas, TokenShape shape)
    {
        using var copyMark = Shapes.Disc(Tokens.CopyMark.X, Tokens.CopyMark.Y, Tokens.CopyMark.Radius);
        if (shape == TokenShape.Octagon)
            canvas.ClipPath(copyMark, SKClipOperation.Difference, antialias: true);
        using var space = Shapes.Hexagon(0, 0, HexRadius * 1.02f);
        canvas.Line(space, Inks.Ink, 10);
        canvas.Line(space, Inks.Gold, 5.5f);
        if (shape == TokenShape.Saw)
            Tokens.Crown(canvas);
    }

    /// <summary>A patch of floor with two arrows that point down to it.</summary>
    public static void Underfoot(SKCanvas canvas)
    {
        using var patch = Shapes.Polygon((-21, -7), (21, -7), (28, 10), (-28, 10));
        canvas.Line(patch, Inks.Ink, 3);
        canvas.Fill(patch, Inks.Raised);
        foreach (var x in new[] { -17, 17 })
            canvas.Polygon(Inks.Bone, (x - 5.5f, -2), (x + 5.5f, -2), (x, 7));
    }

    /// <summary>A space that a path can lead to.</summary>
    public static void Reach(SKCanvas canvas)
    {
        using var space = Shapes.Hexagon(0, 0, HexRadius * 0.86f);
        canvas.Fill(space, Inks.Gold.Faint(0.12f));
        canvas.Dashes(space, Inks.Gold.Faint(0.9f), 2.4f, 7, 5);
    }

    /// <summary>A numbered step of the chosen path; the last one is full gold.</summary>
    public static void Step(SKCanvas canvas, string number, bool isLast)
    {
        using var space = Shapes.Hexagon(0, 0, HexRadius * 0.9f);
        canvas.Fill(space, isLast ? Inks.Gold : Inks.Gold.Darker(0.42f));
        canvas.Line(space, Inks.Ink, 3);
        if (!isLast)
        {
            using var line = Shapes.Hexagon(0, 0, HexRadius * 0.82f);
            canvas.Line(line, Inks.Gold, 2.5f);
        }
        canvas.Text(number, 0, 0, Lettering.Title(34), isLast ? Inks.Ink : Inks.Bone, SKTextAlign.Center);
    }

    /// <summary>Between two steps, pointing to the right.</summary>
    public static void Arrow(SKCanvas canvas)
    {
        canvas.Polygon(Inks.Ink, (-11, -13), (3, -13), (15, 0), (3, 13), (-11, 13), (0, 0));
        canvas.Polygon(Inks.Bone, (-5, -8.5f), (1, -8.5f), (9, 0), (1, 8.5f), (-5, 8.5f), (3, 0));
    }
}
