namespace Ostrovane.Ui;

/// <summary>Pans a picture that is higher than the screen slowly up and down.</summary>
internal class AutoScroll : Component, IUpdate
{
    private Vector _screenSize;
    private float _y;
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
        _screenSize = screen.Size;
        var scale = screen.Width / Object.Width;
        var overhang = (Object.Height * scale - screen.Height) / 2;
        _minY = scale * sprite.Border.Top - overhang;
        _maxY = overhang - scale * sprite.Border.Bottom;
        _directionUp = true;
        Object.Scale = Vector.Uniform(scale);
        _y = _minY;
        Object.LocalPosition = (0, _y);
    }

    public void SetPaused(bool pause) => _paused = pause;

    public void Update(float seconds)
    {
        if (_paused)
            return;
        if (Host.Current.Scene.Root.Size != _screenSize)
            Reset();
        var y = _y + (_directionUp ? 1 : -1) * _moveSpeed * seconds;
        if (y > _minY && y < _maxY)
            _y = y;
        else
            _directionUp = !_directionUp;

        // Whole pixels keep the picture sharp, and most frames need not be drawn at all.
        var pixels = Host.Current.Scene.PixelsPerUnit;
        Object.LocalPosition = (0, MathF.Round(_y * pixels) / pixels);
    }
}
