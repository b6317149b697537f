/*
 * Moves the token highlight, clearing the old one first so that these methods leave at most one
 * token marked. Badge changes go in three steps: DeferTokenStatChanges raises a flag for others to
 * read, RegisterTokenStatChanged collects tokens, and ShowDeferredTokenStatChanges lowers the flag
 * and lets the collected tokens show their changes. Each deferral needs that closing call, as
 * nothing else here lowers the flag.
 */
namespace Ostrovane.Board;

// Marks on tokens and spaces, and badge changes that wait for each other.
partial class BoardManager
{
    private readonly List<BoardToken> _tokenStatChanges = [];
    private bool _isTokenStatChangesDeferred;

    public void ClearHighlightedToken()
    {
        foreach (var token in _tokens)
            token.SetHighlighted(false);
    }

    public void HighlightToken(BoardToken? token)
    {
        ClearHighlightedToken();
        token?.SetHighlighted(true);
    }

    /// <summary>
    /// A fighter without a token on the board, like null, only clears the old highlight.
    /// </summary>
    public void HighlightFighter(FighterModel? fighter) =>
        HighlightToken(fighter == null ? null : _tokens.Find(token => token.GetCharacter() == fighter));

    public void HighlightBoss() => HighlightToken(_tokens.Find(token => token.GetTokenType() == BoardToken.TokenType.Boss));

    public void HighlightActiveCharacter()
    {
        if (_gameManager.GetActiveFighter() is { } fighter)
            HighlightFighter(fighter);
        else
            HighlightBoss();
    }

    /// <summary>
    /// Reach marks stay; ClearChoice resets those separately.
    /// </summary>
    public void ClearHighlights()
    {
        foreach (var hex in _grid.Hexes)
        {
            if (hex.IsHighlighted())
                hex.SetHighlighted(false);
        }
    }

    public void ShowAllCurrentHealth() => _tokens.ForEach(token => token.ShowCurrentHealth());

    public void ShowAllCurrentDefense() => _tokens.ForEach(token => token.ShowCurrentDefense());

    public void ShowAllCurrentPower() => _tokens.ForEach(token => token.ShowCurrentPower());

    /// <summary>Holds badge changes back, so that those of one attack show together. Calls do not nest.</summary>
    public void DeferTokenStatChanges() => _isTokenStatChangesDeferred = true;

    public bool IsTokenStatChangesDeferred() => _isTokenStatChangesDeferred;

    public void RegisterTokenStatChanged(BoardToken token)
    {
        // A token that changes twice is listed once, and so shows its changes once.
        if (!_tokenStatChanges.Contains(token))
            _tokenStatChanges.Add(token);
    }

    public void ShowDeferredTokenStatChanges()
    {
        _isTokenStatChangesDeferred = false;
        // FindAll makes a copy, so the list can be emptied before the tokens run: one that
        // registers again meanwhile waits for the next call and does not disturb this loop.
        var changed = _tokenStatChanges.FindAll(token => !token.IsDestroyed);
        _tokenStatChanges.Clear();
        changed.ForEach(token => token.ShowDeferredStatChanges());
    }
}
