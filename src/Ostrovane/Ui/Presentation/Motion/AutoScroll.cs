namespace Ostrovane.Ui;

/// <summary>Pans a picture that is higher than the screen slowly up and down.</summary>
internal class AutoScroll : Component, IUpdate
{
    private float _maxY;
    private float _minY;
    private bool _directionUp;
    private bool _paused;

    internal float _moveSpeed = 12;

    public override void Start() => Reset();

    /// <summary>Makes the picture as wide as the screen and begins at its upper edge, without the borders that need not be seen.</summary>
    public void Reset()
    {
        if (Object is not Image { Sprite: { } sprite })
            return;
        var screen = Host.Current.Scene.Root;
        var scale = screen.Width / Object.Width;
        var overhang = (Object.Height * scale - screen.Height) / 2;
        _minY = scale * sprite.Border.Top - overhang;
        _maxY = overhang - scale * sprite.Border.Bottom;
        _directionUp = true;
        Object.Scale = Vector.Uniform(scale);
        Object.LocalPosition = (0, _minY);
    }

    public void SetPaused(bool pause) => _paused = pause;

    public void Update(float seconds)
    {
        if (_paused)
            return;
        var y = Object.LocalPosition.Y + (_directionUp ? 1 : -1) * _moveSpeed * seconds;
        if (y > _minY && y < _maxY)
            Object.LocalPosition = (0, y);
        else
            _directionUp = !_directionUp;
    }
}
