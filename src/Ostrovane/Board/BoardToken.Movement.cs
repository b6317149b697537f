namespace Ostrovane.Board;

partial class BoardToken
{
    public void SetHex(Hex? hex, bool isMove) => throw new NotImplementedException();
    public Task Move(List<Hex>? path) => throw new NotImplementedException();
    public Task Move(List<Hex>? path, int willAttackRange, bool retreating) => throw new NotImplementedException();
    public void ForceEndMovement() => throw new NotImplementedException();
    public bool IsEngaged() => throw new NotImplementedException();
    public int GetNeighborMovementCost(BoardToken neighbor, int hexCount) => throw new NotImplementedException();
}
