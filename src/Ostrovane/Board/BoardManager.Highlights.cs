namespace Ostrovane.Board;

partial class BoardManager
{
    public void ClearHighlightedToken() => throw new NotImplementedException();
    public void HighlightToken(BoardToken? token) => throw new NotImplementedException();
    public void HighlightFighter(FighterModel? fighter) => throw new NotImplementedException();
    public void HighlightBoss() => throw new NotImplementedException();
    public void HighlightActiveCharacter() => throw new NotImplementedException();
    public void ClearHighlights() => throw new NotImplementedException();
    public void ShowAllCurrentHealth() => throw new NotImplementedException();
    public void ShowAllCurrentDefense() => throw new NotImplementedException();
    public void ShowAllCurrentPower() => throw new NotImplementedException();
    public void DeferTokenStatChanges() => throw new NotImplementedException();
    public bool IsTokenStatChangesDeferred() => throw new NotImplementedException();
    public void RegisterTokenStatChanged(BoardToken token) => throw new NotImplementedException();
    public void ShowDeferredTokenStatChanges() => throw new NotImplementedException();
    public void RemoveToken(BoardToken token) => throw new NotImplementedException();
    public void RemoveToken(BoardToken token, bool destroy) => throw new NotImplementedException();
    public void ClearPlayerInteration(BoardInteractionStatus? interactionStatus) => throw new NotImplementedException();
    public void Clear() => throw new NotImplementedException();
}
