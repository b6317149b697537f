/*
 * Finds spaces by index, kind, emptiness or nearness for the other board methods. Measured
 * distances come from a table per starting space, indexed by Hex.Order, so a query over many
 * spaces fetches it once. A missing start is no error: depending on the method it gives 0, an
 * empty list, or no preference among the spaces.
 */
namespace Ostrovane.Board;

// Spaces and distances. Every distance of the rules is the one of HexGrid.GetDistancesFrom.
partial class BoardManager
{
    /// <summary>
    /// A missing space also gives 0, the same as two equal spaces, so a caller that must tell them
    /// apart checks for null first.
    /// </summary>
    public int GetHexDistance(Hex? fromHex, Hex? toHex) =>
        fromHex == null || toHex == null ? 0 : _grid.GetDistancesFrom(fromHex)[toHex.Order];

    public int GetTokenDistance(BoardToken? fromToken, BoardToken? toToken) => GetHexDistance(fromToken?.GetHex(), toToken?.GetHex());

    public bool IsAdjacent(BoardToken fromToken, BoardToken toToken) =>
        fromToken.GetHex() is { } from && from.Neighbors.Contains(toToken.GetHex());

    public Hex? GetHex(CubeIndex index) => _grid.GetHexAt(index);

    public List<Hex> GetHexes(bool requireEmpty) => [.. _grid.Hexes.Where(hex => !requireEmpty || hex.IsEmpty())];

    public List<Hex> GetHexes(Hex.SpecialType specialType) => [.. _grid.Hexes.Where(hex => hex.GetSpecialType() == specialType)];

    /// <summary>
    /// Indexes without a space drop out; the others keep their order.
    /// </summary>
    public List<Hex> GetHexes(CubeIndex[] indexes) => [.. indexes.Select(GetHex).OfType<Hex>()];

    public List<Hex> GetEmptyAdjacentHexes(Hex? hex, bool isReturnClosestIfNone)
    {
        if (hex == null)
            return [];

        var neighbors = hex.Neighbors.Where(neighbor => neighbor.IsEmpty()).ToList();
        return neighbors.Count == 0 && isReturnClosestIfNone ? _grid.GetClosestEmptyHexes(hex.GetIndex()) : neighbors;
    }

    public List<Hex> GetHexesInRange(Hex? hex, int range, bool isEmptyOnly)
    {
        if (hex == null)
            return [];

        var distances = _grid.GetDistancesFrom(hex);
        // The grid narrows the spaces by index first, then the distance table decides.
        return _grid.GetHexesWithinDistance(hex.GetIndex(), range).FindAll(other =>
            distances[other.Order] <= range && !other.IsBlockedSpace() && (!isEmptyOnly || other.IsEmpty()));
    }

    public List<Hex> GetClosestHexes(Hex? hex, List<Hex> hexes) => GetClosestHexes(hex, hexes, false);

    public List<Hex> GetClosestHexes(Hex? fromHex, List<Hex> toHexes, bool requireEmpty)
    {
        var distances = fromHex == null ? null : _grid.GetDistancesFrom(fromHex);
        // Ties all stay: distances 2, 3 and 2 give two spaces. Without a start each space counts
        // as 0, so all of them tie.
        return toHexes.Where(hex => !requireEmpty || hex.IsEmpty()).AllMinBy(hex => distances?[hex.Order] ?? 0);
    }

    public List<Hex> GetClosestHexes(CubeIndex fromLocation, CubeIndex[] toLocations, bool requireEmpty) =>
        GetClosestHexes(GetHex(fromLocation), GetHexes(toLocations), requireEmpty);
}
