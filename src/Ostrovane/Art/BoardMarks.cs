/*
 * Draws the marks of the board as sprites, each picked by the name that follows the folder in its
 * path. Create looks the name up in GetPainter, which pairs a square size with a painter, and
 * Centered wraps the two so that 0, 0 is the middle for each painter. Most painters lay a larger
 * dark shape first and a smaller bright one over it, so the order of their calls makes the rim.
 * The token marks share Outline, which turns a shape's name into a path.
 */
namespace Ostrovane.Art;

/// <summary>The marks that come and go on the spaces and tokens of the board: "Sprites/Board/" and a name.</summary>
internal static class BoardMarks
{
    private const string Folder = "Sprites/Board/";
    /// <summary>
    /// The spaces' marks derive from this: Offered at 44, Outlined at 38 and the steps at 36.
    /// </summary>
    private const float HexRadius = 40;
    private const float TokenRadius = 31;

    private static readonly SKColor Health = new(0xFF1A7B3F);
    private static readonly SKColor Defense = new(0xFF5A6472);
    private static readonly SKColor Wound = new(0xFFD42B20);
    private static readonly SKColor Tank = new(0xFF5CE08C);

    /// <summary>
    /// The pattern also tests for null, so a path outside the folder and a name without a painter
    /// both give null.
    /// </summary>
    public static Sprite? Create(string path) =>
        path.StartsWith(Folder) && GetPainter(path[Folder.Length..]) is var (size, paint) ? Centered(path, size, paint) : null;

    /// <summary>
    /// The first arm that fits wins: whole names come before prefixes, and what follows a prefix
    /// goes to the painter. "Step12" gives size 84 and the number "12"; "LitBox" gives size 90 and
    /// the shape "Box".
    /// </summary>
    private static (float Size, Action<SKCanvas> Paint)? GetPainter(string name) => name switch
    {
        "Offered" => (100, PaintOffered),
        "Outlined" => (100, PaintOutlined),
        "Arrow" => (32, PaintArrow),
        "Target" => (108, canvas => canvas.Icon("Crosshairs", 0, 0, 96, Inks.Danger, 5)),
        "Exhausted" => (72, canvas => PaintExhausted(canvas, Inks.Bone)),
        "ExhaustedGreen" => (72, canvas => PaintExhausted(canvas, Tank)),
        "Charged" => (84, PaintCharged),
        "Health" => (32, canvas => canvas.Icon("Heart", 0, 1, 26, Health, 4)),
        "Defense" => (32, canvas => canvas.Icon("Shield", 0, 0, 25, Defense, 4)),
        "Power" => (32, PaintPower),
        "Wound" => (50, PaintWound),
        _ when name.StartsWith("Step") => (84, canvas => PaintStep(canvas, name[4..], false)),
        _ when name.StartsWith("End") => (84, canvas => PaintStep(canvas, name[3..], true)),
        _ when name.StartsWith("Lit") => (90, canvas => PaintLit(canvas, name[3..])),
        _ when name.StartsWith("Shadow") => (84, canvas => PaintShadow(canvas, name[6..])),
        _ => null,
    };

    private static Sprite Centered(string path, float size, Action<SKCanvas> paint) => new(path, Vector.Uniform(size), canvas =>
    {
        // At size 100 this moves the origin to 50, 50, so a painter has from -50 to 50 to draw in.
        canvas.Translate(size / 2, size / 2);
        paint(canvas);
    });

    private static void PaintOffered(SKCanvas canvas)
    {
        using var hexagon = Shapes.Hexagon(0, 0, HexRadius + 4);
        // The fill covers the inner half of this line, leaving 4 of its 8 units as a dark rim
        // outside the gold.
        canvas.Line(hexagon, Inks.Ink, 8);
        canvas.Fill(hexagon, Inks.Gold);
    }

    private static void PaintOutlined(SKCanvas canvas)
    {
        using var hexagon = Shapes.Hexagon(0, 0, HexRadius * 0.95f);
        // The fill goes first, or it would tint the inner half of the line.
        canvas.Fill(hexagon, Inks.Gold.Faint(0.2f));
        canvas.Line(hexagon, Inks.Gold.Faint(0.5f), 3);
    }

    private static void PaintStep(SKCanvas canvas, string number, bool isEnd)
    {
        using var hexagon = Shapes.Hexagon(0, 0, HexRadius * 0.9f);
        // The last step is gold with a dark number. The others reverse that, a light number on
        // darkened gold, and so need a second, gold line at 32.8 inside the ink edge at 36.
        canvas.Fill(hexagon, isEnd ? Inks.Gold : Inks.Gold.Darker(0.42f));
        canvas.Line(hexagon, Inks.Ink, 3);
        if (!isEnd)
        {
            using var inner = Shapes.Hexagon(0, 0, HexRadius * 0.82f);
            canvas.Line(inner, Inks.Gold, 2.5f);
        }

        canvas.Text(number, 0, 0, Lettering.Title(34), isEnd ? Inks.Ink : Inks.Bone, SKTextAlign.Center);
    }

    private static void PaintArrow(SKCanvas canvas)
    {
        // The last point, 0, 0, is the notch at the back. The light arrow has its tip at 9 and its
        // notch at 3, well inside this one, which leaves the dark rim.
        canvas.Polygon(Inks.Ink, (-11, -13), (3, -13), (15, 0), (3, 13), (-11, 13), (0, 0));
        canvas.Polygon(Inks.Bone, (-5, -8.5f), (1, -8.5f), (9, 0), (1, 8.5f), (-5, 8.5f), (3, 0));
    }

    private static void PaintExhausted(SKCanvas canvas, SKColor ink)
    {
        // Outline widens an octagon by 1.06, so 25.4 becomes about 26.9, still within the token's
        // radius of 31.
        using var face = Outline("Octagon", TokenRadius - 5.6f);
        canvas.Fill(face, Inks.Ink.Faint(0.59f));
        canvas.Icon("Sleep", 0, 0, TokenRadius * 1.1f, ink, 6);
    }

    private static void PaintCharged(SKCanvas canvas)
    {
        canvas.Ring(0, 0, TokenRadius - 2, Inks.Gold, 4.4f);
        // The bolt sits up and left on the ring, at about -23, -22. With its size of 27 it reaches
        // to about -36, inside the half width of 42.
        canvas.Icon("LightningBolt", -TokenRadius * 0.74f, -TokenRadius * 0.72f, 27, Inks.Gold, 5, 12);
    }

    private static void PaintPower(SKCanvas canvas)
    {
        canvas.Hexagon(0, 0, 13.6f, Inks.Ink);
        canvas.Hexagon(0, 0, 11.4f, Inks.Gold);
    }

    private static void PaintWound(SKCanvas canvas)
    {
        // Both bursts share the count of 9 and the last value, so their points line up and the rim
        // stays even.
        canvas.Burst(0, 0, 23, 17, 9, Inks.Ink, 0.2f);
        canvas.Burst(0, 0, 20, 14, 9, Wound, 0.2f);
    }

    /// <summary>The ring of the token whose turn it is.</summary>
    private static void PaintLit(SKCanvas canvas, string shape)
    {
        using var edge = Outline(shape, TokenRadius + 8);
        // Both outlines are filled whole, ink at 39 and gold at 37.4, which leaves a rim of 1.6 on
        // a disc. The middle isn't cut out.
        canvas.Fill(edge, Inks.Ink);
        using var ring = Outline(shape, TokenRadius + 6.4f);
        canvas.Fill(ring, Inks.Gold);
    }

    private static void PaintShadow(SKCanvas canvas, string shape)
    {
        using var shadow = Outline(shape, TokenRadius + 3);
        // The shadow is 3 wider than the token and moved right and down, so it shows more on those
        // two sides.
        canvas.Translate(3, 4);
        canvas.Fill(shadow, Inks.Ink.Faint(0.66f));
    }

    /// <summary>The outline tells the side of a token.</summary>
    private static SKPath Outline(string shape, float radius) => shape switch
    {
        "Saw" => Shapes.Burst(0, 0, radius * 1.16f, radius * 1.02f, 16),
        "Octagon" => Shapes.Octagon(0, 0, radius * 1.06f),
        "Box" => Shapes.Rounded(new(-radius * 0.87f, -radius * 0.76f, radius * 0.87f, radius * 0.76f), 8),
        _ => Shapes.Disc(0, 0, radius),
    };
}
