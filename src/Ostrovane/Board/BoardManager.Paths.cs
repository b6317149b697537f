namespace Ostrovane.Board;

partial class BoardManager
{
    public List<Hex> GetPath(BoardToken token, Hex end, int range) =>
        token.GetHex() is { } start ? GetPath(token, start, end, range, false) : [];

    /// <summary>The way of a token, without the start, at most so many steps (0: any number).</summary>
    /// <remarks>Each side passes its own figures, the boss also the fighters; nobody stops on an occupied space.</remarks>
    public List<Hex> GetPath(BoardToken token, Hex start, Hex end, int range, bool canSelectTokenHex)
    {
        var passFighters = token.IsFighterToken() || token.GetTokenType() == BoardToken.TokenType.Boss;
        var allowedHex = canSelectTokenHex ? token.GetHex() : null;
        var path = _grid.GetMovePath(start, end, allowedHex, range, token.IsEnemyToken(), passFighters);
        return range > 0 && path.Count > range ? path[..range] : path;
    }

    /// <summary>The empty spaces in a straight line away from the other token.</summary>
    public List<Hex> GetRetreatPath(BoardToken retreatingToken, BoardToken fromToken, int range)
    {
        var path = new List<Hex>();
        if (retreatingToken.GetHex() is not { } hex || fromToken.GetHex() is not { } fromHex)
            return path;

        var away = hex.GetIndex() - fromHex.GetIndex();
        var step = new CubeIndex(Math.Sign(away.x), Math.Sign(away.y));
        for (var index = hex.GetIndex() + step; path.Count < range && GetHex(index) is { } next && next.IsEmpty(); index += step)
            path.Add(next);
        return path;
    }

    public List<BoardToken> GetFightersWithLongestRetreats(BoardToken token, int range) =>
        GetLongestRetreats(token, GetFighterTokens(token, 1), range);

    public List<BoardToken> GetEnemiesWithLongestRetreats(BoardToken token, int range) =>
        GetLongestRetreats(token, GetEnemyTokens(token, 1), range);

    /// <summary>The tokens away from which the token can retreat farthest, if at all.</summary>
    private List<BoardToken> GetLongestRetreats(BoardToken token, List<BoardToken> from, int range)
    {
        var retreats = from.Select(other => (Token: other, GetRetreatPath(token, other, range).Count)).Where(retreat => retreat.Count > 0);
        return retreats.AllMaxBy(retreat => retreat.Count).ConvertAll(retreat => retreat.Token);
    }

    /// <summary>The space within reach that is next to the most fighters; the player decides between equal ones.</summary>
    public async Task<Hex?> GetHexToEngageMostFighters(BoardToken token, int movementRange)
    {
        var reachable = GetClosestFighterTokens(token, 1, movementRange + 1)
            .SelectMany(target => GetEmptyAdjacentHexes(target.GetHex(), false))
            .Distinct()
            .Where(hex => GetHexDistance(token.GetHex(), hex) <= movementRange)
            .Where(hex => GetPath(token, hex, movementRange + 1).Count <= movementRange);
        return await PickHex(reachable.AllMaxBy(hex => GetFighterTokens(hex, 1, false).Count), "Select the space to move to.");
    }

    public void SwapTokens(BoardToken firstToken, BoardToken secondToken)
    {
        var (firstHex, secondHex) = (firstToken.GetHex(), secondToken.GetHex());
        firstToken.SetHex(null, false);
        secondToken.SetHex(null, false);
        firstToken.SetHex(secondHex, false);
        secondToken.SetHex(firstHex, false);
    }
}
