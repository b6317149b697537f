namespace Ostrovane.Board;

/// <summary>One space of the board and what lies on it.</summary>
internal sealed class Hex : Component
{
    public enum SpecialType
    {
        Not = 0,
        BlockedSpace = 1,
        Stage = 2,
        Dynamic = 3,
    }

    public void Init(GameManager gameManager, HexGrid grid, CubeIndex index) => throw new NotImplementedException();
    public CubeIndex GetIndex() => throw new NotImplementedException();
    public BoardToken? GetToken() => throw new NotImplementedException();
    public List<BoardToken> GetObjectiveTokens() => throw new NotImplementedException();
    public BoardToken? GetObjectiveToken() => throw new NotImplementedException();
    public BoardToken? GetLootToken() => throw new NotImplementedException();
    public SpecialType GetSpecialType() => throw new NotImplementedException();
    public SpecialType GetSpecialType(bool convertDynamic) => throw new NotImplementedException();
    public void SetSpecialType(SpecialType type) => throw new NotImplementedException();
    public bool IsBlockedSpace() => throw new NotImplementedException();
    public bool IsEmpty() => throw new NotImplementedException();
    public bool IsPassable(bool passEnemies, bool passFighters) => throw new NotImplementedException();
    public void SetToken(BoardToken token) => throw new NotImplementedException();
    public void RemoveToken(BoardToken token) => throw new NotImplementedException();
    public Vector GetPositionOnBoard() => throw new NotImplementedException();
    public void SetHighlighted(bool highlight) => throw new NotImplementedException();
    public void SetHighlighted(bool highlight, bool primary) => throw new NotImplementedException();
    public void SetHighlightedLocked(bool highlight) => throw new NotImplementedException();
    public bool IsHighlighted() => throw new NotImplementedException();
}
