/*
 * Prints the patterned ground behind a card's things. Paint gets three inks from the tone and the
 * spot colour, fills the area, draws one pattern and finishes with halftone dots over its lower
 * part. Repeated motifs go through Tile, which calls back for each cell, while City and Floor have
 * loops of their own. Irregular details draw from a single Lots seeded with the backdrop's name,
 * so the order of draws is part of the picture.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// The names seed the lots in Paint, so renaming a member also changes the seed of its random
/// details.
/// </summary>
internal enum Backdrop { Rays, Rings, Sun, Slash, Speed, Beam, Bricks, City, Floor, Waves, Zigzag, Bars, Rain, Diamond, Hexes, Split }

/// <summary>Which of the three inks a backdrop is mostly printed in: the spot, ink or bone; or in the colour of the card's copy.</summary>
internal enum Tone { Spot, Night, Paper, Copy }

/// <summary>What lies behind the things, in their units: around the middle of a picture that is about 140 x 100.</summary>
internal static class Backdrops
{
    /// <summary>
    /// Shared by the three bands of Slash, which keeps them parallel.
    /// </summary>
    private const float SlashSlope = -0.36f;

    /// <summary>The ground, its pattern, and the light in it. Without a spot they are see-through, over the card's own colour.</summary>
    public static (SKColor Ground, SKColor Pattern, SKColor Light) InksOf(Tone tone, SKColor spot) => tone switch
    {
        Tone.Night => (spot.Darker(0.84f), spot.Darker(0.58f), spot),
        Tone.Paper => (spot.Paler(0.86f), spot.Paler(0.56f), spot.Paler(0.08f)),
        _ => (spot, spot.Darker(0.32f), spot.Paler(0.36f)),
    };

    /// <summary>
    /// The focus moves only some patterns: Sun, Beam, City and Floor follow its x alone, and Slash,
    /// Speed, Bricks, Bars' crossbar and Split ignore it.
    /// </summary>
    public static void Paint(SKCanvas canvas, SKRect area, Backdrop backdrop, Tone tone, SKColor spot, Vector focus)
    {
        var (ground, pattern, light) = InksOf(tone, spot);
        var chance = new Lots(backdrop.ToString());
        var (x, y) = (focus.X, focus.Y);
        canvas.Box(area, ground);
        switch (backdrop)
        {
            case Backdrop.Rays:
                canvas.Rays(area, x, y, 13, pattern, 0.2f);
                canvas.Disc(x, y, 40, light);
                break;
            case Backdrop.Rings:
                // Rings 11 thick at steps of 22 leave equal gaps. In an area 140 wide the radii
                // are 42, 64, 86, 108 and 130, and only the innermost is light.
                for (var radius = 42; radius < area.Width; radius += 22)
                    canvas.Ring(x, y, radius, radius == 42 ? light : pattern, 11);
                break;
            case Backdrop.Sun:
                canvas.Disc(x, -2, 54, light);
                // Stripes across the sun grow thicker downwards, from 2 to 9 units; the last, from
                // 51 to 60, runs into the solid box that begins at 58.
                for (var i = 0; i < 6; i++)
                    canvas.Box(new(area.Left, 6 + i * 9, area.Right, 8 + i * 10.4f), pattern);
                canvas.Box(new(area.Left, 58, area.Right, area.Bottom), pattern);
                break;
            case Backdrop.Slash:
                canvas.Band(area, 0, 6, 58, SlashSlope, pattern);
                canvas.Band(area, 0, -32, 7, SlashSlope, light);
                canvas.Band(area, 0, 42, 3, SlashSlope, light);
                break;
            case Backdrop.Speed:
                // Streaks rise to the right by 0.16 of their length, so some must start below the
                // area to fill its lower right corner.
                for (var top = area.Top; top < area.Bottom + 30; top += 7)
                {
                    var (left, length) = (area.Left + area.Width * chance.Between(-0.3f, 0.4f), area.Width * chance.Between(0.6f, 1));
                    var ink = chance.Below(3) == 0 ? light : pattern;
                    canvas.Polygon(ink, (left, top), (left + length, top - length * 0.16f), (left, top + chance.Between(3, 8)));
                }
                break;
            case Backdrop.Beam:
                canvas.Polygon(pattern, (x - 50, -110), (x - 10, -110), (x + 96, 70), (x - 84, 70));
                canvas.Polygon(light, (x - 38, -110), (x - 24, -110), (x + 64, 70), (x - 58, 70));
                break;
            case Backdrop.Bricks:
                // Each brick is 2.4 smaller than its cell, which leaves the joints, and every
                // second row is shifted by half a cell.
                Tile(area, 30, 14, 15, (left, top) =>
                    canvas.Box(SKRect.Create(left, top, 27.6f, 11.6f), chance.Below(7) == 0 ? light : pattern, 1));
                break;
            case Backdrop.City:
                canvas.Disc(x + 26, -22, 34, light);
                City(canvas, area, pattern, light, chance);
                break;
            case Backdrop.Floor:
                canvas.Disc(x, 14, 56, light);
                Floor(canvas, area, ground, pattern);
                break;
            case Backdrop.Waves:
                // Relies on Tile going downwards: rows are 13 apart and discs have a radius of 20,
                // so each row covers the lower part of the one above, like scales.
                Tile(area, 36, 13, 18, (left, top) =>
                {
                    canvas.Disc(left, top, 20, pattern);
                    canvas.Ring(left, top, 15, ground, 4);
                });
                canvas.Disc(x, y, 42, light);
                break;
            case Backdrop.Zigzag:
                // From the largest to the smallest, since each burst covers the middle of the one
                // before; the other way round only the largest would show.
                for (var ring = 6; ring > 0; ring--)
                    canvas.Burst(x, y, 34 + ring * 24, 22 + ring * 17, 12, Nested(ring), ring * 0.05f);
                break;
            case Backdrop.Bars:
                canvas.Disc(x, y, 50, light);
                Tile(area, 20, area.Height * 2, 0, (left, _) => canvas.Box(new(left, area.Top, left + 7, area.Bottom), pattern));
                canvas.Box(new(area.Left, -34, area.Right, -27), pattern);
                break;
            case Backdrop.Rain:
                canvas.Disc(x, y, 48, pattern);
                Tile(area, 15, 24, 7, (left, top) =>
                    Drop(canvas, left, top + chance.Between(0, 16), chance.Below(2) == 0 ? light : pattern));
                break;
            case Backdrop.Diamond:
                // With four points and an inner radius of 0.707 of the outer, the cosine of 45
                // degrees, the inner corners lie on the straight edges, so the burst becomes a
                // square on its tip.
                for (var ring = 9; ring > 0; ring--)
                    canvas.Burst(x, y, 44 + ring * 20, (44 + ring * 20) * 0.707f, 4, Nested(ring));
                break;
            case Backdrop.Hexes:
                Tile(area, 45, 13, 22.5f, (left, top) =>
                    canvas.Hexagon(left, top, 13.4f, Math.Abs(left - x) + Math.Abs(top - y) < 62 ? light : pattern));
                break;
            case Backdrop.Split:
                canvas.Polygon(light, (30, area.Top), (area.Right, area.Top), (area.Right, area.Bottom),
                    (-26, area.Bottom), (8, 6), (-12, 0));
                break;
        }
        // With Night the dots have the ground's own ink, so they show only where they eat into
        // pattern and light.
        var dots = tone switch { Tone.Paper => light, Tone.Night => ground, _ => spot.Darker(0.7f) };
        canvas.Halftone(new(area.Left, 14, area.Right, area.Bottom), 5, dots, direction: 90, to: 1.3f);

        // The innermost ring is light; outside it, even rings take the ground and odd ones the
        // pattern, so neighbours always differ.
        SKColor Nested(int ring) => ring == 1 ? light : ring % 2 == 0 ? ground : pattern;
    }

    private static void Drop(SKCanvas canvas, float x, float y, SKColor ink) =>
        canvas.Polygon(ink, (x, y), (x - 4, y + 18), (x - 6.4f, y + 17));

    /// <summary>Goes over the area in rows, every second one shifted.</summary>
    private static void Tile(SKRect area, float wide, float high, float shift, Action<float, float> paint)
    {
        var row = 0;
        // Starts half a row above and a whole column to the left, so shifted rows still cover the
        // left edge and motifs painted around the given point reach in from outside.
        for (var top = area.Top - high / 2; top < area.Bottom + high; top += high, row++)
            for (var left = area.Left - wide + row % 2 * shift; left < area.Right + wide / 2; left += wide)
                paint(left, top);
    }

    private static void City(SKCanvas canvas, SKRect area, SKColor wall, SKColor window, Lots chance)
    {
        // Houses of 18.6 at steps of 20 leave narrow gaps, through which the disc painted earlier
        // can be seen.
        for (var left = area.Left; left < area.Right; left += 20)
        {
            var roof = chance.Between(-40, 6);
            canvas.Box(new(left, roof, left + 18.6f, area.Bottom), wall);
            // One window for each storey of 8 units, its column drawn by lot.
            for (var top = roof + 4; top < area.Bottom; top += 8)
                canvas.Box(SKRect.Create(left + 3 + chance.Below(3) * 4.6f, top, 3, 4), window);
        }
    }

    /// <summary>Tiles that run toward the horizon.</summary>
    private static void Floor(SKCanvas canvas, SKRect area, SKColor ground, SKColor tile)
    {
        // The height of the horizon, on which all lines between the tiles meet at x = 0.
        const float vanishing = -14;
        // Covers the lower half of the disc, whose middle is also at 14, so it seems to set behind
        // the floor.
        canvas.Box(new(area.Left, 14, area.Right, area.Bottom), ground);
        var row = 0;
        // Here far is the depth below the horizon. It grows by 1.3 a row, so edges fall at 14,
        // 22.4 and about 33.3, and tiles widen in proportion. Starting at 0 would never end.
        for (var far = 28f; far + vanishing < area.Bottom; far *= 1.3f, row++)
            for (var i = -12 + row % 2; i < 12; i += 2)
            {
                var near = far * 1.3f;
                canvas.Polygon(tile, (i * far / 2, far + vanishing), ((i + 1) * far / 2, far + vanishing),
                    ((i + 1) * near / 2, near + vanishing), (i * near / 2, near + vanishing));
            }
    }
}
