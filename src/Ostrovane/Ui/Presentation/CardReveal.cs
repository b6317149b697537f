namespace Ostrovane.Ui;

/// <summary>Slides its object in from an edge of the screen or out past it, and turns cards over.</summary>
internal class CardReveal : Component
{
    public const int TOP = 0;
    public const int RIGHT = 1;
    public const int BOTTOM = 2;
    public const int LEFT = 3;

    internal int _startEdge;
    internal float _moveTime;

    public void SetStartEdge(int edge) => _startEdge = edge;

    public Vector GetEdgePosition() => throw new NotImplementedException();

    public void DoReveal(Action? callback = null) => throw new NotImplementedException();

    public void DoMoveIn(Action? callback = null) => throw new NotImplementedException();

    public void DoMoveOut(Action? callback) => throw new NotImplementedException();

    public void DoMoveInThenOut(Action? callback) => throw new NotImplementedException();

    public void DoFlip(bool front, Action? callback = null) => throw new NotImplementedException();
}
