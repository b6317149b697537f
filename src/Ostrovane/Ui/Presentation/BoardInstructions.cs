using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The box that says what the player is to choose on the board. He can move it to the other end of the board.</summary>
internal sealed class BoardInstructions : Component
{
    /// <summary>From the end of the board's side to the middle of the box.</summary>
    private const float Margin = 30;

    private static readonly Vector ArrowSize = (42, 48);
    private static readonly Vector BoxSize = (602, 48);

    private const float TextLeft = 26;

    private float _end;

    /// <summary>Where the player wants the box.</summary>
    private bool _isLow;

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
                        text = new Label { Align = SKTextAlign.Left, FontSize = 28, Weight = 800, FontWidth = 80, Color = Inks.Bone },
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

    /// <summary>Says what to choose. The box goes where the player wants it, unless it hides fewer of the offered places at the other end.</summary>
    public void Show(string text, bool isDoneShown, List<Vector> offered)
    {
        Put(_isLow);
        var hidden = offered.Count(IsHidden);
        if (hidden > 0)
        {
            Put(!_isLow);
            if (offered.Count(IsHidden) >= hidden)
                Put(_isLow);
        }

        _text.Text = text;
        _text.Size = (isDoneShown ? 450 : 560, 40);
        _text.Position = (TextLeft + (_text.Width - BoxSize.X) / 2, 0);
        ShowDone(isDoneShown);
        Show();
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public void ShowDone(bool isShown) => _doneButton.Active = isShown;

    public void MoveUp() => Put(_isLow = false);

    public void MoveDown() => Put(_isLow = true);

    /// <summary>Goes to the end of a side so high, and leaves the corner free in which the menu button is: the one away from the navigation.</summary>
    public void Align(bool isBoardLeft, float height)
    {
        _end = height / 2 - Margin;
        Put(_isLow);
        var side = isBoardLeft ? -1 : 1;
        _box.Position = (-56 * side, 0);
        _upArrow.Position = _downArrow.Position = (283 * side, 0);
    }

    private void Put(bool isLow)
    {
        _upArrow.Active = isLow;
        _downArrow.Active = !isLow;
        Object.LocalPosition = (0, isLow ? -_end : _end);
    }

    private bool IsHidden(Vector place)
    {
        return Covers(_box) || Covers(_upArrow);

        bool Covers(SceneObject part)
        {
            var way = place - part.WorldPosition;
            return MathF.Abs(way.X) < part.Width / 2 && MathF.Abs(way.Y) < part.Height / 2;
        }
    }
}
