namespace Ostrovane.Board;

/// <summary>Lets the player move the instruction box to the other end of the board.</summary>
internal sealed class BoardInstructions : Component
{
    public void MoveUp() => throw new NotImplementedException();
    public void MoveDown() => throw new NotImplementedException();
}
