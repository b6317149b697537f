/*
 * Answers which tokens of a kind stand within some distance of a space or token. The methods by
 * kind filter the board's token list, then hand the result to GetTokensInRange or to the closest
 * and farthest searches. All distances are measured in WithDistance, which also drops tokens off
 * the board. Only the range searches let the card of a figure change the result, in
 * GetTokensInReach; the closest and farthest searches go by plain distance.
 */
namespace Ostrovane.Board;

// Which tokens a card means. Every answer is a new list in board order. An upper bound of 0 or less is none.
partial class BoardManager
{
    /// <summary>
    /// The occupant of the center counts as the figure whose card may change the reach.
    /// </summary>
    public List<BoardToken> GetTokensInRange(List<BoardToken> tokens, Hex? center, int lowerBound, int upperBound) =>
        GetTokensInReach(tokens, center, center?.GetToken(), lowerBound, upperBound);

    /// <summary>Measures from the last space of a token that is off the board. A figure that passes a friend keeps its own reach.</summary>
    public List<BoardToken> GetTokensInRange(List<BoardToken> tokens, BoardToken? token, int lowerBound, int upperBound) =>
        token?.GetHex() is { } hex && token.IsFigureToken()
            ? GetTokensInReach(tokens, hex, token, lowerBound, upperBound)
            : GetTokensInRange(tokens, token?.GetHex() ?? token?.GetLastHex(), lowerBound, upperBound);

    /// <summary>
    /// Bounds apply before the comparison, and ties all stay: with bounds 1 to 3, distances 0, 2, 2
    /// and 5 give both tokens at 2.
    /// </summary>
    public List<BoardToken> GetClosestTokens(List<BoardToken> tokens, Hex? center, int lowerBound, int upperBound) =>
        WithDistance(tokens, center, lowerBound, upperBound).AllMinBy(found => found.Distance).ConvertAll(found => found.Token);

    public List<BoardToken> GetFarthestTokens(List<BoardToken> tokens, Hex? center, int lowerBound, int upperBound) =>
        WithDistance(tokens, center, lowerBound, upperBound).AllMaxBy(found => found.Distance).ConvertAll(found => found.Token);

    /// <summary>
    /// The bounds 0, 0 allow any distance. A token that is among its own targets is found at
    /// distance 0, so callers leave it out beforehand if it should not count.
    /// </summary>
    public List<BoardToken> GetClosestTokens(BoardToken token, List<BoardToken> targets) => GetClosestTokens(targets, token.GetHex(), 0, 0);

    public List<BoardToken> GetFarthestTokens(BoardToken token, List<BoardToken> targets) => GetFarthestTokens(targets, token.GetHex(), 0, 0);

    public List<BoardToken> GetTokens() => [.. _tokens];

    public List<BoardToken> GetTokens(List<BoardToken.TokenType> types) => _tokens.FindAll(token => types.Contains(token.GetTokenType()));

    public List<BoardToken> GetFighterTokens() => GetFighterTokens(false);

    /// <summary>
    /// True asks for exactly the type Fighter, false for whatever IsFighterToken accepts.
    /// </summary>
    public List<BoardToken> GetFighterTokens(bool isPlayerFightersOnly) =>
        isPlayerFightersOnly ? GetTokens([BoardToken.TokenType.Fighter]) : _tokens.FindAll(token => token.IsFighterToken());

    public List<BoardToken> GetFighterTokens(BoardToken? token, int range) => GetFighterTokens(token, range, false);

    /// <summary>
    /// Goes by the space, so a token off the board finds nobody, while GetOtherFighterTokens still
    /// measures from its last space. A fighter also finds himself here, at distance 0.
    /// </summary>
    public List<BoardToken> GetFighterTokens(BoardToken? token, int range, bool isPlayerFightersOnly) =>
        GetFighterTokens(token?.GetHex(), range, isPlayerFightersOnly);

    public List<BoardToken> GetFighterTokens(Hex? startHex, int range, bool isPlayerFightersOnly) =>
        GetTokensInRange(GetFighterTokens(isPlayerFightersOnly), startHex, 0, range);

    public List<BoardToken> GetOtherFighterTokens(BoardToken? token, int range) => GetOtherFighterTokens(token, range, false);

    public List<BoardToken> GetOtherFighterTokens(BoardToken? token, int range, bool isPlayerFightersOnly) =>
        GetTokensInRange(Except(GetFighterTokens(isPlayerFightersOnly), token), token, 0, range);

    /// <summary>
    /// The token itself is left out, which the overload for a space cannot do: there a lower bound
    /// of 1 excludes whoever stands on it.
    /// </summary>
    public List<BoardToken> GetClosestFighterTokens(BoardToken? token, int lowerRange, int upperRange) =>
        GetClosestTokens(Except(GetFighterTokens(), token), token?.GetHex(), lowerRange, upperRange);

    public List<BoardToken> GetClosestFighterTokens(Hex? hex, int lowerRange, int upperRange) =>
        GetClosestTokens(GetFighterTokens(), hex, lowerRange, upperRange);

    /// <summary>
    /// The token is not left out, but at distance 0 it is among the farthest only when no other
    /// fighter is farther away.
    /// </summary>
    public List<BoardToken> GetFarthestFighterTokens(BoardToken? token) => GetFarthestTokens(GetFighterTokens(), token?.GetHex(), 0, 0);

    public List<BoardToken> GetEnemyTokens() => _tokens.FindAll(token => token.IsEnemyToken());

    public List<BoardToken> GetEnemyTokens(CharacterModel character, int range) => GetEnemyTokens(character.GetToken(), range);

    /// <summary>
    /// An enemy that asks is part of its own answer; GetOtherEnemyTokens leaves it out.
    /// </summary>
    public List<BoardToken> GetEnemyTokens(BoardToken? token, int range) => GetTokensInRange(GetEnemyTokens(), token, 0, range);

    public List<BoardToken> GetOtherEnemyTokens(BoardToken? token, int range) =>
        GetTokensInRange(Except(GetEnemyTokens(), token), token, 0, range);

    /// <summary>
    /// An enemy that asks with a lower bound of 0 finds itself; a bound of 1 prevents that.
    /// </summary>
    public List<BoardToken> GetClosestEnemyTokens(BoardToken? token, int lowerRange, int upperRange) =>
        GetClosestTokens(GetEnemyTokens(), token?.GetHex(), lowerRange, upperRange);

    public List<BoardToken> GetFigureTokens() => _tokens.FindAll(token => token.IsFigureToken());

    /// <summary>
    /// Needs the token to be on the board, as its last space is not used here.
    /// </summary>
    public List<BoardToken> GetFigureTokens(BoardToken? token, int range) => GetFigureTokens(token?.GetHex(), range);

    public List<BoardToken> GetFigureTokens(Hex? hex, int range) => GetTokensInRange(GetFigureTokens(), hex, 0, range);

    public List<BoardToken> GetMinionTokens() => GetTokens([BoardToken.TokenType.Minion]);

    public List<BoardToken> GetMinionTokens(CharacterModel character, int range) =>
        GetTokensInRange(GetMinionTokens(), character.GetToken(), 0, range);

    public List<BoardToken> GetLootTokens() => GetTokens([BoardToken.TokenType.Loot]);

    /// <summary>The special tokens whose card is of exactly this class.</summary>
    public List<BoardToken> GetSpecialTokens(Type cardClass) =>
        GetTokens([BoardToken.TokenType.SpecialToken]).FindAll(token => token.GetSpecialCard()!.GetType() == cardClass);

    public List<BoardToken> GetObjectiveTokens() => GetObjectiveTokens(false, false, false);

    public List<BoardToken> GetObjectiveTokens(bool onlyInactive, bool onlyActive) => GetObjectiveTokens(onlyInactive, onlyActive, false);

    public List<BoardToken> GetObjectiveTokens(bool onlyInactive, bool onlyActive, bool onlyEmptyHexesUnlessNone)
    {
        var tokens = _tokens.FindAll(token => IsObjective(token, onlyInactive, onlyActive));
        // Objectives that nobody stands on are preferred, not required: if one of three is
        // uncovered, only that one is returned, and if none is, all three are.
        var uncovered = onlyEmptyHexesUnlessNone ? tokens.FindAll(token => token.GetHex()?.IsEmpty() == true) : [];
        return uncovered.Count > 0 ? uncovered : tokens;
    }

    public List<BoardToken> GetObjectiveTokens(BoardToken? token, int range, bool onlyInactive, bool onlyActive) =>
        GetTokensInRange(GetObjectiveTokens(onlyInactive, onlyActive), token, 0, range);

    public List<BoardToken> GetClosestObjectiveTokens(
        BoardToken? token, int rangeLimit, bool onlyInactive, bool onlyActive, bool onlyEmptyHexesUnlessNone)
    {
        // Whoever stands on an objective makes its space occupied, so the preference for empty
        // spaces would pass over the very one underfoot. It is therefore checked first, and wins
        // if its state fits.
        if (onlyEmptyHexesUnlessNone
            && token?.GetHex()?.GetObjectiveToken() is { } underfoot && IsObjective(underfoot, onlyInactive, onlyActive))
        {
            return [underfoot];
        }

        return GetClosestTokens(GetObjectiveTokens(onlyInactive, onlyActive, onlyEmptyHexesUnlessNone), token?.GetHex(), 0, rangeLimit);
    }

    private List<BoardToken> GetTokensInReach(List<BoardToken> tokens, Hex? center, BoardToken? figure, int lowerBound, int upperBound)
    {
        if (center == null)
            return [];

        var inRange = WithDistance(tokens, center, lowerBound, upperBound).ConvertAll(found => found.Token);

        // A figure may reach further than its space.
        return figure?.GetCharacter()?.GetMainCard().OverrideTokensInProximity(tokens, inRange, lowerBound, upperBound) ?? inRange;
    }

    /// <summary>
    /// With both flags false any state fits; with both true nothing does. The type is tested first,
    /// because only objectives are asked for their objective card.
    /// </summary>
    private static bool IsObjective(BoardToken token, bool onlyInactive, bool onlyActive) =>
        token.GetTokenType() == BoardToken.TokenType.Objective
        && !(onlyInactive && token.GetObjectiveCard()!.IsActive())
        && !(onlyActive && !token.GetObjectiveCard()!.IsActive());

    /// <summary>
    /// Changes the list it is given, so callers must pass one of their own, as the fresh results of
    /// FindAll are. The board's own list would lose the token. Null removes nothing.
    /// </summary>
    private static List<BoardToken> Except(List<BoardToken> tokens, BoardToken? token)
    {
        tokens.Remove(token!);
        return tokens;
    }

    private List<(BoardToken Token, int Distance)> WithDistance(List<BoardToken> tokens, Hex? center, int lowerBound, int upperBound)
    {
        if (center == null)
            return [];

        // One table from the center serves all the tokens.
        var distances = _grid.GetDistancesFrom(center);
        return [.. tokens
            .Where(token => token.GetHex() != null)
            .Select(token => (Token: token, Distance: distances[token.GetHex()!.Order]))
            .Where(found => found.Distance >= lowerBound && (upperBound <= 0 || found.Distance <= upperBound))];
    }
}
