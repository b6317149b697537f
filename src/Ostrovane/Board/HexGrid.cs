namespace Ostrovane.Board;

/// <summary>The spaces of the board and every geometric question about them.</summary>
internal sealed partial class HexGrid : Component
{
    private static readonly CubeIndex[] Directions = [new(1, -1), new(1, 0), new(0, 1), new(-1, 1), new(-1, 0), new(0, -1)];

    internal int mapWidth = 12;
    internal int mapHeight = 10;
    internal float hexRadius = 40;

    private readonly List<Hex> _hexes = [];
    private readonly Dictionary<CubeIndex, Hex> _hexByIndex = [];

    /// <summary>Every space, column by column, each from the bottom up.</summary>
    public IReadOnlyList<Hex> Hexes => _hexes;

    private GameManager? _gameManager;

    public override void Wake() => GenerateGrid();

    public void Init(GameManager gameManager) => _gameManager = gameManager;

    public void GenerateGrid()
    {
        ClearGrid();

        for (var x = 0; x < mapWidth; x++)
        {
            var below = (x + 1) / 2;
            for (var y = -below; y < mapHeight - below; y++)
                AddHex(new CubeIndex(x, y));
        }

        foreach (var hex in _hexes)
            hex.SetNeighbors([.. Directions.Select(direction => GetHexAt(hex.GetIndex() + direction))]);
    }

    public void ClearGrid()
    {
        foreach (var hex in _hexes)
            hex.Object.Destroy();
        _hexes.Clear();
        _hexByIndex.Clear();
    }

    private void AddHex(CubeIndex index)
    {
        var space = Object.Add(Hex.Create());
        space.Name = $"Hex[{index.x},{index.y},{index.z}]";
        space.Position = (1.5f * hexRadius * index.x, MathF.Sqrt(3) * hexRadius * (0.5f * index.x + index.y));

        var hex = space.Get<Hex>()!;
        hex.Init(this, index, _hexes.Count);
        _hexes.Add(hex);
        _hexByIndex.Add(index, hex);
    }

    public Hex? GetHexAt(CubeIndex index) => _hexByIndex.GetValueOrDefault(index);

    public Hex? GetHexAt(int x, int y) => GetHexAt(new CubeIndex(x, y));

    public Hex? GetHexAt(int x, int y, int z) => GetHexAt(new CubeIndex(x, y, z));

    /// <summary>The space under a point that is measured from the lower left corner of the board.</summary>
    public Hex? GetHexAtPosition(Vector position)
    {
        var board = Object.Parent!;
        var px = position.X - board.Width / 2 - Object.LocalPosition.X;
        var py = position.Y - board.Height / 2 - Object.LocalPosition.Y;

        var x = px * 2 / 3 / hexRadius;
        var y = (py / MathF.Sqrt(3) - px / 3) / hexRadius;
        var z = -x - y;

        // The coordinate that rounding has moved most follows from the other two.
        var (rx, ry, rz) = (MathF.Round(x), MathF.Round(y), MathF.Round(z));
        var (dx, dy, dz) = (MathF.Abs(rx - x), MathF.Abs(ry - y), MathF.Abs(rz - z));
        if (dx > dy && dx > dz)
            rx = -ry - rz;
        else if (dy > dz)
            ry = -rx - rz;

        return GetHexAt((int)rx, (int)ry);
    }

    /// <summary>Where a token on that space is drawn, in the board's own coordinates.</summary>
    public Vector GetHexPosition(Hex hex) => hex.Object.LocalPosition + Object.LocalPosition;

    /// <summary>What a dynamic space is now, as the stage says.</summary>
    public Hex.SpecialType GetDynamicSpecialType(Hex hex) =>
        (_gameManager?.GetStage().GetMainCard() as StageCard)?.GetDynamicHexSpecialType(hex) ?? Hex.SpecialType.Not;

    /// <summary>The straight distance, whatever lies between. The rules measure with <see cref="GetDistancesFrom"/>.</summary>
    public static int GetDistance(CubeIndex a, CubeIndex b)
    {
        var difference = a - b;
        return (Math.Abs(difference.x) + Math.Abs(difference.y) + Math.Abs(difference.z)) / 2;
    }

    public List<Hex> GetHexesWithinDistance(Hex center, int range) => GetHexesWithinDistance(center.GetIndex(), range);

    public List<Hex> GetHexesWithinDistance(CubeIndex center, int range)
    {
        var result = new List<Hex>();
        for (var x = -range; x <= range; x++)
        {
            for (var y = Math.Max(-range, -x - range); y <= Math.Min(range, range - x); y++)
            {
                if (GetHexAt(center + new CubeIndex(x, y)) is { } hex)
                    result.Add(hex);
            }
        }

        return result;
    }

    public List<Hex> GetClosestEmptyHexes(CubeIndex target) => GetClosestEmptyHexes(target, 1);

    /// <summary>The empty spaces within the range, which widens until there is one.</summary>
    public List<Hex> GetClosestEmptyHexes(CubeIndex target, int range)
    {
        for (; range <= mapWidth + mapHeight; range++)
        {
            var hexes = GetHexesWithinDistance(target, range).FindAll(hex => hex.IsEmpty());
            if (hexes.Count > 0)
                return hexes;
        }

        return [];
    }
}
