/*
 * Picks the number of columns that allows the largest tiles within Room, then scales the whole
 * grid and centres each row.
 */
namespace Ostrovane.Frontend;

/// <summary>Tiles in even rows between the two places of the info box, which covers none of them. Few tiles are shown larger.</summary>
internal sealed class TileGrid : SceneObject
{
    private const float LargestScale = 1.6f;
    private static readonly Vector Room = (640, 560);

    public TileGrid(IReadOnlyList<SelectTile> tiles, Vector gap)
    {
        Position = (0, -3);
        var cell = tiles[0].Size + gap;
        // Rounding lets nearly equal scales tie, and the fewest columns then win, as when several
        // reach LargestScale.
        var (columns, scale) = Enumerable.Range(1, tiles.Count)
            .Select(columns => (Columns: columns, Scale: Fit(columns)))
            .MaxBy(option => (MathF.Round(option.Scale, 3), -option.Columns));
        var rows = (tiles.Count + columns - 1) / columns;
        Scale = Vector.Uniform(scale);
        for (var i = 0; i < tiles.Count; i++)
        {
            int row = i / columns, inRow = Math.Min(columns, tiles.Count - row * columns);
            // Ten tiles in four columns leave two in the last row, at -0.5 and 0.5 cells.
            tiles[i].Position = ((i % columns + 0.5f - inRow / 2f) * cell.X, (rows / 2f - row - 0.5f) * cell.Y);
            Add(tiles[i]);
        }

        float Fit(int columns)
        {
            var rows = (tiles.Count + columns - 1) / columns;
            // The gap is added to Room because the last cell needs none after it.
            return Math.Min(LargestScale, Math.Min((Room.X + gap.X) / (columns * cell.X), (Room.Y + gap.Y) / (rows * cell.Y)));
        }
    }
}
