namespace Ostrovane.Board;

// Breadth-first searches. All buffers belong to one search: asking a token for its kind may start another one.
partial class HexGrid
{
    /// <summary>
    /// The board distance of every space from the start, by <see cref="Hex.Order"/>: the steps around blocked spaces, past any
    /// other token. It is 0 for the start and for a space that no path reaches; a blocked space can be reached, but not crossed.
    /// </summary>
    public int[] GetDistancesFrom(Hex start)
    {
        var distances = new int[_hexes.Count];
        Span<int> queue = stackalloc int[_hexes.Count];
        var (head, tail) = (0, 0);
        queue[tail++] = start.Order;

        while (head < tail)
        {
            var hex = _hexes[queue[head++]];
            if (hex != start && hex.IsBlockedSpace())
                continue;

            foreach (var next in hex.Neighbors)
            {
                if (next == start || distances[next.Order] > 0)
                    continue;
                distances[next.Order] = distances[hex.Order] + 1;
                queue[tail++] = next.Order;
            }
        }

        return distances;
    }

    /// <summary>
    /// The way of a walking token, without the start. It goes straight on where it can, has to be on an empty space after
    /// exactly <paramref name="emptyRange"/> steps, and stops before an occupied target unless that is the allowed one.
    /// </summary>
    public List<Hex> GetMovePath(Hex start, Hex target, Hex? allowedHex, int emptyRange, bool passEnemies, bool passFighters)
    {
        if (start == target)
            return [];

        var isTargetOpen = target == allowedHex || target.IsEmpty();
        var cameFrom = new Hex?[_hexes.Count];
        var steps = new int[_hexes.Count];
        Span<int> queue = stackalloc int[_hexes.Count];
        var (head, tail) = (0, 0);
        queue[tail++] = start.Order;

        while (head < tail)
        {
            var hex = _hexes[queue[head++]];
            if (hex == target)
                break;

            var step = steps[hex.Order] + 1;
            foreach (var next in hex.GetNeighborsComingFrom(cameFrom[hex.Order]))
            {
                if (next == start || cameFrom[next.Order] != null)
                    continue;

                if (next == target)
                {
                    if (!isTargetOpen && (hex == start || hex.IsEmpty()))
                        return GetPath(start, hex, cameFrom);
                    if (!isTargetOpen)
                        continue;
                }
                else if (!next.IsPassable(passEnemies, passFighters) || (step == emptyRange && !next.IsEmpty()))
                {
                    continue;
                }

                cameFrom[next.Order] = hex;
                steps[next.Order] = step;
                queue[tail++] = next.Order;
            }
        }

        return GetPath(start, target, cameFrom);
    }

    private static List<Hex> GetPath(Hex start, Hex target, Hex?[] cameFrom)
    {
        var path = new List<Hex>();
        for (var hex = target; hex != start && cameFrom[hex.Order] is { } previous; hex = previous)
            path.Add(hex);
        path.Reverse();
        return path;
    }
}
