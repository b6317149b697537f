namespace Ostrovane.Board;

partial class BoardManager
{
    public List<Hex> GetPath(BoardToken token, Hex end, int range) => throw new NotImplementedException();
    public List<Hex> GetPath(BoardToken token, Hex start, Hex end, int range, bool canSelectTokenHex) => throw new NotImplementedException();
    public List<Hex> GetRetreatPath(BoardToken retreatingToken, BoardToken fromToken, int range) => throw new NotImplementedException();
    public List<BoardToken> GetFightersWithLongestRetreats(BoardToken token, int range) => throw new NotImplementedException();
    public List<BoardToken> GetEnemiesWithLongestRetreats(BoardToken token, int range) => throw new NotImplementedException();
    public Task<Hex?> GetHexToEngageMostFighters(BoardToken token, int movementRange) => throw new NotImplementedException();
    public void SwapTokens(BoardToken firstToken, BoardToken secondToken) => throw new NotImplementedException();
}
