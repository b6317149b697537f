namespace Ostrovane.Board;

partial class BoardManager
{
    public int GetHexDistance(Hex? fromHex, Hex? toHex) => throw new NotImplementedException();
    public int GetTokenDistance(BoardToken? fromToken, BoardToken? toToken) => throw new NotImplementedException();
    public bool IsAdjacent(BoardToken fromToken, BoardToken toToken) => throw new NotImplementedException();
    public Hex? GetHex(CubeIndex index) => throw new NotImplementedException();
    public List<Hex> GetHexes(bool requireEmpty) => throw new NotImplementedException();
    public List<Hex> GetHexes(Hex.SpecialType specialType) => throw new NotImplementedException();
    public List<Hex> GetHexes(CubeIndex[] indexes) => throw new NotImplementedException();
    public List<Hex> GetEmptyAdjacentHexes(Hex? hex, bool isReturnClosestIfNone) => throw new NotImplementedException();
    public List<Hex> GetHexesInRange(Hex? hex, int range, bool isEmptyOnly) => throw new NotImplementedException();
    public List<Hex> GetHexesAtRange(Hex? hex, int range) => throw new NotImplementedException();
    public List<Hex> GetClosestHexes(Hex? hex, List<Hex> hexes) => throw new NotImplementedException();
    public List<Hex> GetClosestHexes(Hex? fromHex, List<Hex> toHexes, bool requireEmpty) => throw new NotImplementedException();
    public List<Hex> GetClosestHexes(CubeIndex fromLocation, CubeIndex[] toLocations, bool requireEmpty) => throw new NotImplementedException();
}
