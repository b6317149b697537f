namespace Ostrovane.Board;

/// <summary>The spaces of the board and every geometric question about them.</summary>
internal sealed class HexGrid : Component
{
    public IReadOnlyList<Hex> Hexes => throw new NotImplementedException();
    public Hex? GetHexAt(CubeIndex index) => throw new NotImplementedException();
    public Hex? GetHexAt(int x, int y) => throw new NotImplementedException();
    public Hex? GetHexAt(int x, int y, int z) => throw new NotImplementedException();
    public Hex? GetHexAtPosition(Vector position) => throw new NotImplementedException();
    public Vector GetHexPosition(Hex hex) => throw new NotImplementedException();
    public List<Hex> GetNeighbors(Hex hex) => throw new NotImplementedException();
    public List<Hex> GetHexesWithinDistance(Hex center, int range) => throw new NotImplementedException();
    public List<Hex> GetHexesWithinDistance(CubeIndex index, int range) => throw new NotImplementedException();
    public int GetDistance(Hex a, Hex b) => throw new NotImplementedException();
    public int GetDistance(CubeIndex a, CubeIndex b) => throw new NotImplementedException();
    public List<Hex> GetClosestEmptyHexes(CubeIndex target) => throw new NotImplementedException();
    public List<Hex> GetClosestEmptyHexes(CubeIndex target, int range) => throw new NotImplementedException();
    public List<Hex> GetRangePath(Hex start, Hex target) => throw new NotImplementedException();
    public List<Hex> GetMovePath(Hex start, Hex target, Hex? allowedHex, int emptyRange, bool passEnemies, bool passFighters) => throw new NotImplementedException();
}
