/*
 * Paints a scene laid out in fixed coordinates, 1334 by 750, and scales it to fill the size it is
 * given. Paint sets that transform and then works from back to front: wall, clipped fight, cut-out
 * figures, and the name on its tape. Each painter leaves the transform and clip as it found them,
 * so the next one starts from the same coordinates.
 */
namespace Ostrovane.Art;

/// <summary>The poster behind the title: a dark wall for the menu at the left, the fight at the right.</summary>
internal static class TitlePoster
{
    private const float Width = 1334;
    private const float Height = 750;

    private static readonly SKColor Red = new(0xFFE5352B);

    /// <summary>With the whole crowd, or without the figure that stands nearest to the menu.</summary>
    public static void Paint(SKCanvas canvas, Vector size, bool isCrowded)
    {
        // A wider window shows more wall, more sky and more ground.
        var scale = Math.Max(size.X / Width, size.Y / Height);
        // The larger scale covers the area, so one direction may overflow. Height is cut equally
        // above and below: 1334 by 600 gives scale 1 and a shift of -75. Width is cut at the right
        // alone, which keeps the menu's wall in view.
        canvas.Translate(0, (size.Y - Height * scale) / 2);
        canvas.Scale(scale);
        Wall(canvas);
        Fight(canvas);
        if (isCrowded)
            Figure(canvas, "MEGAN", "round", 446, 318, 440);
        Figure(canvas, "TIGER AZULES", "guard", 930, 284, 452, isMirrored: true);
        Figure(canvas, "KYORYU", "flying", 640, 166, 590, turn: -10);
        Name(canvas);
    }

    private static void Wall(SKCanvas canvas)
    {
        canvas.Box(new(0, 0, Width, Height), Inks.Wall);
        canvas.Halftone(new(0, 0, 760, Height), 17, new(0xFF2A2333), direction: 150, from: 0.25f, to: 1.6f);
        // The right edge, from 640 down to 404, is also the left edge of the field in Fight, so
        // the two must move together.
        canvas.Polygon(Inks.Gold, (612, 0), (640, 0), (404, Height), (376, Height));
        canvas.Polygon(Inks.Bone, (596, 0), (604, 0), (368, Height), (360, Height));
    }

    /// <summary>Red rays, a gold sun and the shadow of somebody huge.</summary>
    private static void Fight(SKCanvas canvas)
    {
        using var field = Shapes.Polygon((640, 0), (Width, 0), (Width, Height), (404, Height));
        canvas.Save();
        canvas.ClipPath(field, antialias: true);
        canvas.Box(new(400, 0, Width, Height), Red);
        canvas.Rays(new(400, 0, Width, Height), 930, 430, 22, Red.Darker(0.3f), 0.06f);
        canvas.Disc(930, 400, 300, Inks.Gold);
        canvas.Halftone(new(600, 80, 1260, 720), 15, Red, direction: 90, from: 0.35f, to: 1.25f);
        Shadow(canvas);
        canvas.Halftone(new(400, 330, Width, Height), 16, Inks.Ink, direction: 90, from: 0.3f, to: 1.15f);
        canvas.Restore();
    }

    private static void Shadow(SKCanvas canvas)
    {
        // Multiplies every colour by this dark red and adds nothing. It acts on the finished layer
        // at Restore, so overlapping parts are dimmed once.
        using var dim = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0xFF7A2A2E), SKColors.Black) };
        canvas.SaveLayer(dim);
        canvas.Polygon(Red, (780, 540), (1064, 520), (1064, 760), (742, 760));
        canvas.Polygon(Red.Darker(0.45f), (1064, 520), (Width, 520), (Width, 760), (1064, 760));
        canvas.Box(new(1056, 540, 1071, 760), Inks.Ink);
        canvas.Translate(774, -50);
        canvas.Scale(3);
        Portrait.Draw(Cast.Find("KEMONO"), Red).Paint(canvas);
        canvas.Restore();
    }

    private static void Figure(SKCanvas canvas, string name, string pose, float x, float y, float size, float turn = 0, bool isMirrored = false)
    {
        var who = Cast.Find(name);
        var scale = size / Art.Figure.Box;
        canvas.Save();
        // Turning and mirroring happen about the middle of the figure's square, which therefore
        // stays in place: 640, 166 and 590 give 935, 461.
        canvas.Translate(x + size / 2, y + size / 2);
        canvas.RotateDegrees(turn);
        canvas.Scale(isMirrored ? -scale : scale, scale);
        canvas.Translate(-Art.Figure.Box / 2, -Art.Figure.Box / 2);
        // The mirrored canvas flips this offset too, so its x is negated beforehand.
        Art.Figure.Draw(Pose.Get(pose), who, who.Spot).PaintCutOut(canvas, 4, (isMirrored ? -5 : 5, 5));
        canvas.Restore();
    }

    private static void Name(SKCanvas canvas)
    {
        const string name = "OSTROVANE";
        var lettering = Lettering.Title(150);
        var right = lettering.Measure(name) + 82;
        // Goes first, 12 lower and 8 longer, so that only a red rim shows past the ink tape.
        canvas.Tape(new(-60, 66, right + 8, 202), Red, left: 0);
        using var tape = Shapes.Tape(new(-60, 54, right, 190), left: 0);
        canvas.Fill(tape, Inks.Ink);
        canvas.Line(tape, Inks.Bone, 4);
        canvas.Text(name, 42, 122, lettering, Inks.Bone);
    }
}
