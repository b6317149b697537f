using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The boards, 750 x 750: the stage's floor, the joints between the spaces, and what is printed on those.</summary>
internal static class BoardPicture
{
    public const float Size = 750;
    public const float HexRadius = 40;

    private const int Columns = 12;
    private const int Rows = 10;
    private const float RowHeight = 1.7320508f * HexRadius;

    /// <summary>Where a space lies on the picture, from its upper left corner.</summary>
    public static Vector Center(CubeIndex space) => (45 + 1.5f * HexRadius * space.x, 669.5f - RowHeight * (space.x / 2f + space.y));

    public static void Paint(SKCanvas canvas, StageLook look)
    {
        PaintGround(canvas, look);
        SpaceMarks.PaintAll(canvas, look);
    }

    /// <summary>The board without the marks on its spaces.</summary>
    public static void PaintGround(SKCanvas canvas, StageLook look)
    {
        var area = new SKRect(0, 0, Size, Size);
        var dark = look.Ground.Darker(0.45f);
        canvas.Save();
        canvas.ClipRect(area);
        Floors.Paint(canvas, look);
        canvas.Halftone(area, 15, dark.Faint(0.4f), direction: -50, from: 0.6f, to: 1.6f);
        Spaces(canvas, light: look.Plate.Paler(0.36f), dark);
        canvas.Restore();
    }

    /// <summary>Each space is a plate with a light upper edge and a dark lower one. The floor around them lies in the dark.</summary>
    private static void Spaces(SKCanvas canvas, SKColor light, SKColor dark)
    {
        using SKPaint lit = Draw.Filled(light), shaded = Draw.Filled(dark), around = Draw.Filled(dark.Faint(0.7f));
        using SKPath space = Shapes.Hexagon(0, 0, HexRadius), upper = Edge(1.7f, 3, 4, 5), lower = Edge(3, 0, 1, 2, 3);
        for (var x = -1; x <= Columns; x++)
            for (var row = -1; row <= Rows; row++)
            {
                var center = Center(new CubeIndex(x, row - (x + 1) / 2));
                canvas.Save();
                canvas.Translate(center.X, center.Y);
                if (x is < 0 or Columns || row is < 0 or Rows)
                    canvas.DrawPath(space, around);
                else
                {
                    canvas.DrawPath(upper, lit);
                    canvas.DrawPath(lower, shaded);
                }
                canvas.Restore();
            }
    }

    /// <summary>A band of that width inside a space, along these of its corners.</summary>
    private static SKPath Edge(float width, params int[] corners)
    {
        return Shapes.Polygon([.. At(HexRadius), .. At(HexRadius - 1.15f * width).Reverse()]);

        IEnumerable<Vector> At(float radius) => corners.Select(corner => Shapes.Polar(radius, corner * MathF.PI / 3));
    }
}
