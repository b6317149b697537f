namespace Ostrovane.Board;

partial class BoardManager
{
    public List<BoardToken> GetTokensInRange(List<BoardToken> tokens, Hex? center, int lowerBound, int upperBound) => throw new NotImplementedException();
    public List<BoardToken> GetTokensInRange(List<BoardToken> tokens, BoardToken? token, int lowerBound, int upperBound) => throw new NotImplementedException();
    public List<BoardToken> GetClosestTokens(List<BoardToken> tokens, Hex? center, int lowerBound, int upperBound) => throw new NotImplementedException();
    public List<BoardToken> GetFarthestTokens(List<BoardToken> tokens, Hex? center, int lowerBound, int upperBound) => throw new NotImplementedException();
    public List<BoardToken> GetClosestTokens(BoardToken token, List<BoardToken> targets) => throw new NotImplementedException();
    public List<BoardToken> GetFarthestTokens(BoardToken token, List<BoardToken> targets) => throw new NotImplementedException();

    public List<BoardToken> GetTokens() => throw new NotImplementedException();
    public List<BoardToken> GetTokens(List<BoardToken.TokenType> types) => throw new NotImplementedException();
    public List<BoardToken> GetFighterTokens() => throw new NotImplementedException();
    public List<BoardToken> GetFighterTokens(bool isPlayerFightersOnly) => throw new NotImplementedException();
    public List<BoardToken> GetFighterTokens(BoardToken? token, int range) => throw new NotImplementedException();
    public List<BoardToken> GetFighterTokens(BoardToken? token, int range, bool isPlayerFightersOnly) => throw new NotImplementedException();
    public List<BoardToken> GetFighterTokens(Hex? startHex, int range, bool isPlayerFightersOnly) => throw new NotImplementedException();
    public List<BoardToken> GetOtherFighterTokens(BoardToken? token, int range) => throw new NotImplementedException();
    public List<BoardToken> GetOtherFighterTokens(BoardToken? token, int range, bool isPlayerFightersOnly) => throw new NotImplementedException();
    public List<BoardToken> GetClosestFighterTokens(BoardToken? token, int lowerRange, int upperRange) => throw new NotImplementedException();
    public List<BoardToken> GetClosestFighterTokens(Hex? hex, int lowerRange, int upperRange) => throw new NotImplementedException();
    public List<BoardToken> GetFarthestFighterTokens(BoardToken? token) => throw new NotImplementedException();
    public List<BoardToken> GetEnemyTokens() => throw new NotImplementedException();
    public List<BoardToken> GetEnemyTokens(CharacterModel character, int range) => throw new NotImplementedException();
    public List<BoardToken> GetEnemyTokens(BoardToken? token, int range) => throw new NotImplementedException();
    public List<BoardToken> GetOtherEnemyTokens(BoardToken? token, int range) => throw new NotImplementedException();
    public List<BoardToken> GetClosestEnemyTokens(BoardToken? token, int lowerRange, int upperRange) => throw new NotImplementedException();
    public List<BoardToken> GetFigureTokens() => throw new NotImplementedException();
    public List<BoardToken> GetFigureTokens(BoardToken? token, int range) => throw new NotImplementedException();
    public List<BoardToken> GetFigureTokens(Hex? hex, int range) => throw new NotImplementedException();
    public List<BoardToken> GetMinionTokens() => throw new NotImplementedException();
    public List<BoardToken> GetMinionTokens(CharacterModel character, int range) => throw new NotImplementedException();
    public List<BoardToken> GetOtherTokens(BoardToken? token, int range) => throw new NotImplementedException();
    public List<BoardToken> GetLootTokens() => throw new NotImplementedException();
    public List<BoardToken> GetSpecialTokens(Type cardClass) => throw new NotImplementedException();
    public List<BoardToken> GetObjectiveTokens() => throw new NotImplementedException();
    public List<BoardToken> GetObjectiveTokens(bool onlyInactive, bool onlyActive) => throw new NotImplementedException();
    public List<BoardToken> GetObjectiveTokens(bool onlyInactive, bool onlyActive, bool onlyEmptyHexesUnlessNone) => throw new NotImplementedException();
    public List<BoardToken> GetObjectiveTokens(BoardToken? token, int range, bool onlyInactive, bool onlyActive) => throw new NotImplementedException();
    public List<BoardToken> GetClosestObjectiveTokens(BoardToken? token, int rangeLimit, bool onlyInactive, bool onlyActive, bool onlyEmptyHexesUnlessNone) => throw new NotImplementedException();
}
