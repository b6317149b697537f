/*
 * Prints the marks of a stage's spaces onto a floor that is already painted. PaintAll looks up the
 * stage's locations in StageModel, turns them into picture points with BoardPicture.Center and
 * calls one small painter for each kind of mark. Terrain goes through a table from stage to
 * painter, which PaintTerrain also opens to callers with a point of their own. Painters take
 * absolute centers and leave the canvas as they found it, so only the order of the calls decides
 * what lies on top.
 */
using SkiaSharp;
using static Ostrovane.Model.StageModel;

namespace Ostrovane.Art;

/// <summary>What is printed on the spaces of a board: where everybody and everything enters, and the stage's own terrain.</summary>
internal static class SpaceMarks
{
    private const float Radius = BoardPicture.HexRadius;

    /// <summary>Of the recruit spaces, and of those who come from them.</summary>
    public static readonly SKColor RecruitInk = new(0xFFFF8A5C);

    /// <summary>
    /// A stage that is missing here simply has no terrain mark. The painters share one signature,
    /// so they are given the look even where their colours are fixed.
    /// </summary>
    private static readonly Dictionary<StageId, Action<SKCanvas, Vector, StageLook>> TerrainPainters = new()
    {
        [StageId.RightToRemainSilent] = Wall,
        [StageId.SupplyAndDemand] = Cover,
        [StageId.RevodEvavevod] = RecruitSpace,
        [StageId.Compromised] = SafeRoom,
        [StageId.OriginalCopy] = CloningTank,
        [StageId.VurivOvarurozavo] = Buzzsaw,
    };

    public static void PaintAll(SKCanvas canvas, StageLook look)
    {
        // The location tables are indexed by the stage's number, so their order must follow the
        // enum.
        var stage = (int)look.Id;
        // Belts go first, because the marks painted after them may lie on the same spaces and must
        // stay visible.
        if (look.Id == StageId.VurivOvarurozavo)
            PaintBelts(canvas, look);
        foreach (var (x, y) in FighterSpawnLocations[stage].Select(BoardPicture.Center))
            canvas.Icon("ShoePrint", x, y, 30, Inks.Bone.Faint(0.41f));
        var boss = BoardPicture.Center(BossSpawnLocations[stage]);
        canvas.Icon("Skull", boss.X, boss.Y, 36, new SKColor(0xFFFF7A6B).Faint(0.51f));
        foreach (var space in GetTerrainLocations(look.Id))
            PaintTerrain(canvas, look, BoardPicture.Center(space));
        foreach (var space in MinionSpawnLocations[stage])
            Entry(canvas, BoardPicture.Center(space));
        // The loop counts through the enum's numbers, and each serves as an index too, so the
        // stage's list needs an entry at the number of every colour from Blue to Yellow.
        for (var color = CardModel.CardColor.Blue; color <= CardModel.CardColor.Yellow; color++)
            ObjectiveSpace(canvas, BoardPicture.Center(ObjectiveSpawnLocations[stage][(int)color]), color);
    }

    /// <summary>The stage's own kind of space, if it has one.</summary>
    public static void PaintTerrain(SKCanvas canvas, StageLook look, Vector center)
    {
        if (TerrainPainters.TryGetValue(look.Id, out var paint))
            paint(canvas, center, look);
    }

    public static void Wall(SKCanvas canvas, Vector center, StageLook look)
    {
        var top = look.Plate.Paler(0.42f);
        // The top is lifted by 7, and the two hexagons 10 and 8 below it show beneath its lower
        // edge as the wall's side. They must be painted before the top.
        float x = center.X, y = center.Y - 7;
        canvas.Hexagon(x, y + 10, Radius * 0.97f, Inks.Ink);
        canvas.Hexagon(x, y + 8, Radius * 0.9f, look.Plate.Darker(0.7f));
        canvas.Hexagon(x, y, Radius * 0.88f, Inks.Ink);
        using var stone = Shapes.Hexagon(x, y, Radius * 0.81f);
        canvas.Fill(stone, top);

        canvas.Save();
        // The joints are drawn across the full width of the space, so the clip cuts them to the
        // stone's outline.
        canvas.ClipPath(stone, antialias: true);
        using var joint = Draw.Lined(top.Darker(0.5f), 3);
        const float height = 15, width = 24;
        for (var row = 0; row < 5; row++)
        {
            // The stone reaches about 28 up and down from y (0.81 x 40 x 0.866). The rows start at
            // -28 and follow at -13, 2, 17 and 32, which spans it from top to bottom.
            var edge = y - Radius * 0.7f + row * height;
            canvas.DrawLine(x - Radius, edge, x + Radius, edge, joint);
            for (var brick = 0; brick < 4; brick++)
            {
                // Odd rows move by half a brick, so that the upright joints are staggered: -40,
                // -16, 8, 32 from x in row 0, but -28, -4, 20, 44 in row 1.
                var side = x - Radius + brick * width + row % 2 * width / 2;
                canvas.DrawLine(side, edge, side, edge + height, joint);
            }
        }
        canvas.Restore();
    }

    private static void Cover(SKCanvas canvas, Vector center, StageLook look)
    {
        var sand = new SKColor(0xFFE2BD86);
        var (x, y) = center;
        using var plate = Shapes.Hexagon(x, y, Radius * 0.92f);
        canvas.Fill(plate, sand.Darker(0.62f));
        canvas.Save();
        canvas.ClipPath(plate, antialias: true);
        canvas.Stripes(new(x - Radius, y - Radius, x + Radius, y + Radius), 15, 5, sand.Darker(0.42f));
        // The clip is needed for the stripes alone, which fill a whole square around the space.
        canvas.Restore();
        using var line = Shapes.Hexagon(x, y, Radius * 0.84f);
        canvas.Dashes(line, sand, 4, 11, 6);
        canvas.Icon("ShieldHalfFull", x, y, 36, sand, 6);
    }

    private static void SafeRoom(SKCanvas canvas, Vector center, StageLook look) => Zone(canvas, center, new(0xFF5CE08C), "ExitRun", 32);

    public static void CloningTank(SKCanvas canvas, Vector center, StageLook look) => Zone(canvas, center, new(0xFF62E8CC), "TestTube", 34);

    private static void RecruitSpace(SKCanvas canvas, Vector center, StageLook look) =>
        Zone(canvas, center, RecruitInk, "AccountGroup", 36);

    public static void Buzzsaw(SKCanvas canvas, Vector center, StageLook look)
    {
        var (x, y) = center;
        canvas.Disc(x, y, Radius * 0.8f, Inks.Ink);
        canvas.Icon("SawBlade", x, y, 68, new(0xFFC9D2D8));
        // The dark disc is 4 wider than the red one on it, which leaves a ring between the hub and
        // the blade.
        canvas.Disc(x, y, 12, Inks.Ink);
        canvas.Disc(x, y, 8, Inks.Danger);
    }

    /// <summary>A belt as a card's text shows it: as small as a letter, so in full ink.</summary>
    public static void BeltSign(SKCanvas canvas, Vector center, StageLook look)
    {
        canvas.Hexagon(center.X, center.Y, Radius, Inks.Ink);
        canvas.Icon("ChevronTripleRight", center.X, center.Y, 66, look.Accent);
    }

    /// <summary>A piece of conveyor belt that runs in that direction, in degrees.</summary>
    private static void Belt(SKCanvas canvas, Vector center, StageLook look, float direction)
    {
        canvas.Hexagon(center.X, center.Y, Radius * 0.92f, Inks.Ink.Faint(0.59f));
        // The sign points to the right when it is not turned, so a direction of 0 means right and
        // -90 means up.
        canvas.Icon("ChevronTripleRight", center.X, center.Y, 58, look.Accent.Faint(0.75f), turn: direction);
    }

    private static void PaintBelts(SKCanvas canvas, StageLook look)
    {
        foreach (var belt in Belts)
        {
            // The direction is measured between two centers on the picture, since the axes of the
            // spaces are slanted and y runs upwards there. A step of x + 1 moves by (60, -34.6),
            // which gives -30 degrees; a step of y + 1 moves by (0, -69.3), which gives -90. One
            // direction serves all spaces of the belt.
            var way = BoardPicture.Center(belt.First + belt.Step) - BoardPicture.Center(belt.First);
            var direction = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
            foreach (var space in belt.Spaces)
                Belt(canvas, BoardPicture.Center(space), look, direction);
        }
    }

    /// <summary>A space with a double line and a sign.</summary>
    private static void Zone(SKCanvas canvas, Vector center, SKColor ink, string icon, float size)
    {
        var (x, y) = center;
        canvas.Hexagon(x, y, Radius * 0.92f, ink.Darker(0.66f));
        // The sides of this hexagon lie 29.8 from the center, and half the line's width brings it
        // to 31.8, just inside the plate's 31.9. A wider line would run over the edge.
        using var outer = Shapes.Hexagon(x, y, Radius * 0.86f);
        canvas.Line(outer, ink, 4);
        using var inner = Shapes.Hexagon(x, y, Radius * 0.7f);
        canvas.Line(inner, ink.Faint(0.59f), 2);
        canvas.Icon(icon, x, y, size, ink, 6);
    }

    /// <summary>Three wedges that point into the space.</summary>
    private static void Entry(SKCanvas canvas, Vector center)
    {
        for (var i = 0; i < 3; i++)
        {
            // The angles are 30, 150 and 270 degrees, the middles of every other side: lower
            // right, lower left and top.
            var angle = MathF.PI / 6 + i * MathF.Tau / 3;
            // Distance counts outwards from a point 26.4 from the center, and side counts across.
            // The tip at -7 thus lies 19.4 from the center and the base 32.4, still within the
            // side at 34.6.
            Vector At(float distance, float side) => Shapes.Around(center.X, center.Y, Radius * 0.66f, angle)
                + Shapes.Polar(distance, angle) + Shapes.Polar(side, angle + MathF.PI / 2);
            canvas.Polygon(new(0xFFFF9440), At(6, -10), At(-7, 0), At(6, 10));
        }
    }

    private static void ObjectiveSpace(SKCanvas canvas, Vector center, CardModel.CardColor color)
    {
        canvas.Ring(center.X, center.Y, 21, color.Ink().Faint(0.78f), 3);
        // The icon tells the colours apart as well as the ink does.
        canvas.Icon(color.Icon(), center.X, center.Y, 18, color.Ink().Faint(0.82f));
    }
}
