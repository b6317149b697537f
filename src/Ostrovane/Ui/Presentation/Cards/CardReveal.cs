namespace Ostrovane.Ui;

/// <summary>Slides its object in from an edge of the screen or out past it, and turns cards over.</summary>
internal class CardReveal : Component
{
    public const int TOP = 0;
    public const int RIGHT = 1;
    public const int BOTTOM = 2;
    public const int LEFT = 3;

    private const float HalfFlipTime = 0.375f;

    internal int _startEdge = RIGHT;
    internal float _moveTime = 0.35f;

    public void SetStartEdge(int edge) => _startEdge = edge;

    /// <summary>The way from where the object is to just beyond its edge.</summary>
    public Vector GetEdgePosition()
    {
        var screen = Host.Current.Scene.Root;
        var (x, y) = Object.WorldPosition;
        return _startEdge switch
        {
            TOP => (0, Object.Height / 2 + screen.Height / 2 - y),
            RIGHT => (Object.Width / 2 + screen.Width / 2 - x, 0),
            BOTTOM => (0, -(Object.Height / 2 + screen.Height / 2 + y)),
            LEFT => (-(Object.Width / 2 + screen.Width / 2 + x), 0),
            _ => Vector.Zero,
        };
    }

    /// <summary>The card slides in face down and is then turned to its front.</summary>
    public void DoReveal(Action? callback = null)
    {
        var card = Object.Get<CardImage>();
        card?.ShowSide(true);
        card?.ShowSide(false);
        SlideIn(() => DoFlip(true, callback));
    }

    public void DoMoveIn(Action? callback = null)
    {
        Object.Active = true;
        SlideIn(callback);
    }

    /// <summary>The object stays active beyond the edge.</summary>
    public void DoMoveOut(Action? callback)
    {
        var from = Object.LocalPosition;
        Slide(from, from + GetEdgePosition(), callback);
    }

    /// <summary>In from its edge, a pause, and out through the opposite one.</summary>
    public void DoMoveInThenOut(Action? callback)
    {
        var (middle, way) = (Object.LocalPosition, GetEdgePosition());
        Slide(middle + way, middle, () => Object.Animate(2 * _moveTime, _ => { }, () => Slide(middle, middle - way, callback)));
    }

    public void DoFlip(bool front, Action? callback = null) =>
        Object.Animate(HalfFlipTime, part => Object.Yaw = 90 * part, () =>
        {
            Object.Get<CardImage>()?.ShowSide(front);
            Object.Animate(HalfFlipTime, part => Object.Yaw = 90 * part - 90, callback);
        });

    private void SlideIn(Action? callback)
    {
        var to = Object.LocalPosition;
        Slide(to + GetEdgePosition(), to, callback);
    }

    private void Slide(Vector from, Vector to, Action? callback) =>
        Object.Animate(_moveTime, part => Object.LocalPosition = Vector.Lerp(from, to, part), callback);
}
