namespace Ostrovane.Board;

partial class BoardManager
{
    public Task<List<Hex>> PlayerToSelectPath(BoardToken token, int range, string instructions) => throw new NotImplementedException();
    public Task<List<Hex>> PlayerToSelectPath(BoardToken token, int range, string instructions, bool pathCanSelectStart) => throw new NotImplementedException();
    public Task<Hex?> PlayerToChooseHex(List<Hex> hexes, string instructions, bool required) => throw new NotImplementedException();
    public Task<List<BoardToken>> PlayerToChooseTargets(List<BoardToken> tokens, int count, string instructions, bool required) => throw new NotImplementedException();
    public Task ShowInstructions(string instructions, bool showButton) => throw new NotImplementedException();
    public BoardInteractionStatus StartPlayerInteraction() => throw new NotImplementedException();
    public bool IsPlayerInteration() => throw new NotImplementedException();
    public Task InteractionDone() => throw new NotImplementedException();
    public void ClearTargets() => throw new NotImplementedException();
    public void SetTargeted(List<BoardToken> targets, bool targeted) => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void UnPause() => throw new NotImplementedException();
}
