namespace Ostrovane.Board;

/// <summary>The box that says what the player is to choose on the board. He can move it to the other end of the board.</summary>
internal sealed class BoardInstructions : Component
{
    /// <summary>From the end of the board's side to the middle of the box.</summary>
    private const float Margin = 30;

    private static readonly Vector ArrowSize = (42, 48);
    private static readonly Vector BoxSize = (602, 48);

    internal required SceneObject _box;
    internal required Label _text;
    internal required TapeButton _doneButton;
    internal required Button _upArrow;
    internal required Button _downArrow;

    public event Action? DoneClicked;

    public bool IsShown => Object.Active;

    public static SceneObject Create()
    {
        Label text;
        TapeButton done;
        DarkTape box, up, down;

        return new SceneObject
        {
            Name = "BoardInstructions",
            Active = false,
            Children =
            [
                box = new DarkTape
                {
                    Size = BoxSize,
                    Children =
                    [
                        text = new Label { Size = (450, 40), Position = (-50, 0), Align = SKTextAlign.Left, FontSize = 28, Weight = 800, FontWidth = 80, Color = Inks.Bone },
                        done = new TapeButton("DONE") { Size = (102, 34), Position = (238, 0), CaptionSize = 25 },
                    ],
                },
                up = new DarkTape("MenuUp") { Size = ArrowSize, Active = false },
                down = new DarkTape("MenuDown") { Size = ArrowSize },
            ],
            Components =
            [
                new Canvas { SortingOrder = 1 },
                new BoardInstructions
                {
                    _box = box,
                    _text = text,
                    _doneButton = done,
                    _upArrow = up,
                    _downArrow = down,
                },
            ],
        };
    }

    public override void Start()
    {
        _upArrow.Clicked += MoveUp;
        _downArrow.Clicked += MoveDown;
        _doneButton.Clicked += () => DoneClicked?.Invoke();
    }

    public void Show(string text, bool isDoneShown)
    {
        _text.Text = text;
        ShowDone(isDoneShown);
        Show();
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public void ShowDone(bool isShown) => _doneButton.Active = isShown;

    public void MoveUp() => Move(isDown: false);

    public void MoveDown() => Move(isDown: true);

    /// <summary>Goes to the end of a side so high, and leaves the corner free in which the menu button is: the one away from the navigation.</summary>
    public void Align(bool isBoardLeft, float height)
    {
        var end = height / 2 - Margin;
        Object.LocalPosition = (0, _upArrow.Active ? -end : end);
        var side = isBoardLeft ? -1 : 1;
        _box.Position = (-56 * side, 0);
        _upArrow.Position = _downArrow.Position = (283 * side, 0);
    }

    private void Move(bool isDown)
    {
        _upArrow.Active = isDown;
        _downArrow.Active = !isDown;
        Object.LocalPosition *= new Vector(1, -1);
    }
}
