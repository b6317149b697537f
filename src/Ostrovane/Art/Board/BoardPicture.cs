using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The boards, 750 x 750: floor, the stage's sign, a plate for each space and what is printed on them.</summary>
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
        canvas.Icon(look.Emblem, Size / 2, Size / 2, 580, look.Plate.Mix(look.Accent, 0.3f), turn: -12);
        canvas.Halftone(area, 15, dark, direction: -50, from: 0.45f, to: 1.6f);
        canvas.Halftone(area, 15, dark, direction: 130, from: 0.62f, to: 1.6f);

        var chance = new Lots(look.Id.ToString());
        for (var x = 0; x < Columns; x++)
            for (var y = -(x + 1) / 2; y < Rows - (x + 1) / 2; y++)
                Plate(canvas, Center(new CubeIndex(x, y)), chance.Next() < 0.25f ? look.Plate.Paler(0.08f) : look.Plate, dark);
        canvas.Restore();
    }

    /// <summary>A see-through plate, lighter at its upper edge and darker at its lower one.</summary>
    private static void Plate(SKCanvas canvas, Vector center, SKColor ink, SKColor dark)
    {
        canvas.Hexagon(center.X, center.Y, HexRadius * 0.95f, ink.Faint(0.69f));
        Vector Corner(int corner) => Shapes.Around(center.X, center.Y, HexRadius * 0.93f, corner * MathF.PI / 3);
        using var upper = Shapes.Line(Corner(3), Corner(4), Corner(5));
        canvas.Line(upper, ink.Paler(0.34f).Faint(0.59f), 1.6f);
        using var lower = Shapes.Line(Corner(5), Corner(0), Corner(1), Corner(2), Corner(3));
        canvas.Line(lower, dark.Faint(0.86f), 1.8f);
    }
}
