namespace Ostrovane.Board;

/// <summary>The board as the rules see it: tokens and spaces, set-up, questions to the player.</summary>
internal sealed partial class BoardManager : Component
{
    public void DoSetup(GameManager gameManager) => throw new NotImplementedException();
    public void ClearTokens() => throw new NotImplementedException();
    public Sprite? GetBoardSprite() => throw new NotImplementedException();
}
