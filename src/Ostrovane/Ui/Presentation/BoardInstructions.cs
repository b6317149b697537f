using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The box that says what the player is to choose on the board. He can move it to the other end of the board.</summary>
internal sealed class BoardInstructions : Component
{
    /// <summary>From the end of the board's side to the middle of the box.</summary>
    private const float Margin = 30;

    private const float BoxHeight = 48;
    private const float TextLeft = 26;
    private const float DoneRoom = 110;

    /// <summary>The stretch of an end that box and arrow may take: from the column's side up to the menu button.</summary>
    private const float Near = -357, Far = 304;

    // How bad it is to hide something.
    private const int OfferedWeight = 1000, FigureWeight = 20, ThingWeight = 1;

    private static readonly Vector ArrowSize = (42, BoxHeight);
    private static readonly Lettering TextLettering = Lettering.Question(28);

    private float _end;
    private int _side = 1;
    private List<(Vector Place, int Weight)> _wanted = [];

    /// <summary>Where the player wants the box.</summary>
    private bool _isLow;

    internal required DarkTape _box;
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
                    Children =
                    [
                        text = new Label
                        {
                            Align = SKTextAlign.Left, FontSize = TextLettering.Size, Weight = 800, FontWidth = 80,
                            Color = Inks.Bone, OutlineWidth = 5, MinFontSize = 15,
                        },
                        done = new TapeButton("DONE")
                        {
                            Size = (102, 34), Anchor = (1, 0.5f), Position = (-66, 0), CaptionSize = 25, Components = [new ButtonSound()],
                        },
                    ],
                },
                up = new DarkTape("MenuUp") { Size = ArrowSize, Active = false, Components = [new ButtonSound()] },
                down = new DarkTape("MenuDown") { Size = ArrowSize, Components = [new ButtonSound()] },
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

    /// <summary>Says what to choose. The box goes to the end where the player wants it, unless it hides less at the other.</summary>
    public void Show(string text, bool isDoneShown, List<Vector> offered, List<BoardToken> tokens)
    {
        _wanted =
        [
            .. offered.Select(place => (place, OfferedWeight)),
            .. tokens.Select(token => (token.Object.WorldPosition, token.IsFigureToken() ? FigureWeight : ThingWeight)),
        ];
        var around = 2 * TextLeft + (isDoneShown ? DoneRoom : 0);
        var width = Math.Min(TextLettering.Measure(text) + 2, Far - Near - ArrowSize.X - 12 - around);
        _box.Size = (width + around, BoxHeight);
        _text.Text = text;
        _text.At(TextLeft, 4, width, 40);

        var hidden = Put(_isLow);
        if (hidden >= FigureWeight && Put(!_isLow) >= hidden)
            Put(_isLow);
        ShowDone(isDoneShown);
        // The same button may have ended the choice before.
        Host.Current.Input.MakeNew(_doneButton);
        Show();
    }

    public void Show() => Object.Active = true;

    public void Hide() => Object.Active = false;

    public void ShowDone(bool isShown) => _doneButton.Active = isShown;

    public void MoveUp() => Put(_isLow = false);

    public void MoveDown() => Put(_isLow = true);

    /// <summary>Goes to the end of a side so high. It leaves the menu button its corner, the one away from the column.</summary>
    public void Align(bool isBoardLeft, float height)
    {
        _end = height / 2 - Margin;
        _side = isBoardLeft ? -1 : 1;
        _wanted = [];
        Put(_isLow);
    }

    /// <summary>Takes the place along that end that hides least, and tells how much. What is under it can be seen and tapped.</summary>
    private int Put(bool isLow)
    {
        _upArrow.Active = isLow;
        _downArrow.Active = !isLow;
        Object.LocalPosition = (0, isLow ? -_end : _end);

        var room = Math.Max(0, Far - Near - ArrowSize.X - 12 - _box.Width);
        var hidden = Slide(Enumerable.Range(0, 9).Select(step => room * step / 8).MinBy(Slide));
        _box.IsSeeThrough = _wanted.Exists(wanted => Covers(_box, wanted.Place));
        _box.HitTarget = !_box.IsSeeThrough;
        return hidden;
    }

    private int Slide(float shift)
    {
        var arrow = Far - shift - ArrowSize.X / 2;
        _upArrow.Position = _downArrow.Position = (_side * arrow, 0);
        _box.Position = (_side * (arrow - ArrowSize.X / 2 - 12 - _box.Width / 2), 0);
        return _wanted.Where(wanted => Covers(_box, wanted.Place) || Covers(_upArrow, wanted.Place))
            .Sum(wanted => wanted.Weight);
    }

    /// <summary>Whether the part hides much of a token there.</summary>
    private static bool Covers(SceneObject part, Vector place)
    {
        var way = place - part.WorldPosition;
        return MathF.Abs(way.X) < part.Width / 2 + Tokens.Radius / 2 && MathF.Abs(way.Y) < part.Height / 2;
    }
}
