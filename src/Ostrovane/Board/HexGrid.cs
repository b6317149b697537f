using Ostrovane.Art;

namespace Ostrovane.Board;

/// <summary>The spaces of the board and every geometric question about them.</summary>
internal sealed partial class HexGrid : Component
{
    private static readonly CubeIndex[] Directions = [new(1, -1), new(1, 0), new(0, 1), new(-1, 1), new(-1, 0), new(0, -1)];

    private const int MapWidth = 12;
    private const int MapHeight = 10;
    private const float HexRadius = BoardPicture.HexRadius;

    private readonly List<Hex> _hexes = [];
    private readonly Dictionary<CubeIndex, Hex> _hexByIndex = [];
    private GameManager? _gameManager;

    /// <summary>Every space, column by column, each from the bottom up.</summary>
    public IReadOnlyList<Hex> Hexes => _hexes;

    public override void Wake()
    {
        for (var x = 0; x < MapWidth; x++)
        {
            var below = (x + 1) / 2;
            for (var y = -below; y < MapHeight - below; y++)
                AddHex(new CubeIndex(x, y));
        }

        foreach (var hex in _hexes)
            hex.SetNeighbors([.. Directions.Select(direction => GetHexAt(hex.GetIndex() + direction))]);
    }

    public void Init(GameManager gameManager) => _gameManager = gameManager;

    public Hex? GetHexAt(CubeIndex index) => _hexByIndex.GetValueOrDefault(index);

    /// <summary>Where a token on that space is drawn, in the board's own coordinates.</summary>
    public Vector GetHexPosition(Hex hex) => hex.Object.LocalPosition + Object.LocalPosition;

    /// <summary>The space under a point of the board.</summary>
    public Hex? GetHexAtPosition(Vector position)
    {
        var point = (position - Object.LocalPosition) / HexRadius;
        var x = point.X * 2 / 3;
        var y = point.Y / MathF.Sqrt(3) - point.X / 3;
        var z = -x - y;

        // The coordinate that rounding has moved most follows from the other two.
        var (rx, ry, rz) = (MathF.Round(x), MathF.Round(y), MathF.Round(z));
        var (dx, dy, dz) = (MathF.Abs(rx - x), MathF.Abs(ry - y), MathF.Abs(rz - z));
        if (dx > dy && dx > dz)
            rx = -ry - rz;
        else if (dy > dz)
            ry = -rx - rz;

        return GetHexAt(new CubeIndex((int)rx, (int)ry));
    }

    /// <summary>What a dynamic space is now, as the stage says.</summary>
    public Hex.SpecialType GetDynamicSpecialType(Hex hex) =>
        (_gameManager?.GetStage().GetMainCard() as StageCard)?.GetDynamicHexSpecialType(hex) ?? Hex.SpecialType.Not;

    /// <summary>The spaces at most so many steps away as the crow flies, the middle included.</summary>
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

    /// <summary>The empty spaces within one step, or as many steps as it takes to find one.</summary>
    public List<Hex> GetClosestEmptyHexes(CubeIndex target)
    {
        for (var range = 1; range <= MapWidth + MapHeight; range++)
        {
            var hexes = GetHexesWithinDistance(target, range).FindAll(hex => hex.IsEmpty());
            if (hexes.Count > 0)
                return hexes;
        }

        return [];
    }

    private void AddHex(CubeIndex index)
    {
        var space = Object.Add(Hex.Create());
        space.Name = $"Hex[{index.x},{index.y},{index.z}]";
        space.Position = (1.5f * HexRadius * index.x, MathF.Sqrt(3) * HexRadius * (0.5f * index.x + index.y));

        var hex = space.Get<Hex>()!;
        hex.Init(this, index, _hexes.Count);
        _hexes.Add(hex);
        _hexByIndex.Add(index, hex);
    }
}
