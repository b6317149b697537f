using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The poster behind the title: a dark wall for the menu at the left, the fight at the right.</summary>
internal static class TitlePoster
{
    private const float Width = 1334;
    private const float Height = 750;

    private static readonly SKColor Red = new(0xFFE5352B);

    /// <summary>Paints the poster once, very small. It is the first picture of all: what its painting needs is then at hand.</summary>
    public static void Rehearse()
    {
        using var surface = Surfaces.Create(new(40, 23));
        surface.Canvas.Scale(0.03f);
        Paint(surface.Canvas, (Width, Height), isCrowded: true);
    }

    /// <summary>With the whole crowd, or without the figure nearest to the menu. A larger window shows more around the poster.</summary>
    public static void Paint(SKCanvas canvas, Vector size, bool isCrowded)
    {
        var around = new Vector(Math.Max(0, size.X - Width), Math.Max(0, size.Y - Height)) / 2;
        var area = new SKRect(-around.X, -around.Y, Width + around.X, Height + around.Y);
        canvas.Translate(around.X, around.Y);
        canvas.Box(area, Inks.Wall);
        canvas.Halftone(new(area.Left, area.Top, 760, area.Bottom), 17, new(0xFF2A2333), direction: 150, from: 0.25f, to: 1.6f);
        Fight(canvas, area);
        Edge(canvas, area, 596, 8, Inks.Bone);
        Edge(canvas, area, 612, 28, Inks.Gold);
        if (isCrowded)
            Figure(canvas, "MEGAN", "axe", 376, 340, 460, isMirrored: true);
        Figure(canvas, "CLINT", "draw", 884, 392, 490);
        Figure(canvas, "KYORYU", "upper", 556, 270, 640);
        Name(canvas, area.Left);
    }

    /// <summary>A strip of that width along the leaning edge between wall and fight; x is where it crosses the poster's top.</summary>
    private static void Edge(SKCanvas canvas, SKRect area, float x, float width, SKColor ink)
    {
        float top = EdgeAt(x, area.Top), bottom = EdgeAt(x, area.Bottom);
        canvas.Polygon(ink, (top, area.Top), (top + width, area.Top), (bottom + width, area.Bottom), (bottom, area.Bottom));
    }

    private static float EdgeAt(float x, float y) => x - y * 236 / Height;

    /// <summary>Red rays, a gold sun and the shadow of somebody huge.</summary>
    private static void Fight(SKCanvas canvas, SKRect area)
    {
        // A smooth clip would slow down all that is painted within it: the rough edge lies under the gold strip.
        using var field = Shapes.Polygon((EdgeAt(630, area.Top), area.Top), (area.Right, area.Top),
            (area.Right, area.Bottom), (EdgeAt(630, area.Bottom), area.Bottom));
        canvas.Save();
        canvas.ClipPath(field);
        canvas.Box(area, Red);
        canvas.Rays(area, 1010, 330, 22, Red.Darker(0.3f), 0.06f);
        canvas.Disc(1010, 330, 340, Inks.Gold);
        canvas.Halftone(new(660, 0, 1360, 680), 15, Red, direction: 90, from: 0.35f, to: 1.25f);
        Shadow(canvas);
        var ground = new SKRect(EdgeAt(640, area.Bottom), 330, area.Right, area.Bottom);
        canvas.Halftone(ground, 16, Inks.Ink, direction: 90, from: 126 / ground.Height, to: 483 / ground.Height);
        canvas.Restore();
    }

    private static void Shadow(SKCanvas canvas)
    {
        using var dim = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(new(0xFF7A2A2E), SKColors.Black) };
        canvas.Save();
        // Below the coats, a single toe of his would be left over.
        canvas.ClipRect(new(0, -Height, 2 * Width, 655));
        canvas.SaveLayer(dim);
        canvas.Translate(640, -72);
        canvas.Scale(4.2f);
        Art.Figure.Draw(Pose.Get("prowl"), Cast.Find("KEMONO"), Red).Paint(canvas);
        canvas.Restore();
        canvas.Restore();
    }

    private static void Figure(SKCanvas canvas, string name, string pose, float x, float y, float size, bool isMirrored = false)
    {
        var who = Cast.Find(name);
        var scale = size / Art.Figure.Box;
        canvas.Save();
        canvas.Translate(x + size / 2, y + size / 2);
        canvas.Scale(isMirrored ? -scale : scale, scale);
        canvas.Translate(-Art.Figure.Box / 2, -Art.Figure.Box / 2);
        Art.Figure.Draw(Pose.Get(pose), who, who.Spot).PaintCutOut(canvas, 2.2f, (isMirrored ? -4 : 4, 4));
        canvas.Restore();
    }

    private static void Name(SKCanvas canvas, float left)
    {
        const string name = "OSTROVANE";
        var lettering = Lettering.Title(150);
        var right = lettering.Measure(name) + 82;
        canvas.Tape(new(left - 60, 66, right + 8, 202), Red, left: 0);
        using var tape = Shapes.Tape(new(left - 60, 54, right, 190), left: 0);
        canvas.Fill(tape, Inks.Ink);
        canvas.Line(tape, Inks.Bone, 4);
        canvas.Text(name, 42, 122, lettering, Inks.Bone);
    }
}
