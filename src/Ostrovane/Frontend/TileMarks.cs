namespace Ostrovane.Frontend;

/// <summary>What is stuck onto a tile: a lock, the order of the choice, achievement stars, and the results of a story's parts.</summary>
internal sealed class TileMarks : SceneObject
{
    private static readonly SKColor Open = new(0xFFCDBE9F);

    private bool _isLocked;
    private int _order;
    private int _stars;
    private bool _areStarsMissing;
    private IReadOnlyList<bool> _results = [];
    private IReadOnlyList<string> _heroes = [];

    public bool IsLocked { get => _isLocked; set => Change(ref _isLocked, value); }

    /// <summary>The place of the entry among the chosen ones, from 1; 0 shows none.</summary>
    public int Order { get => _order; set => Change(ref _order, value); }

    /// <summary>The number in the star; 0 shows no star.</summary>
    public int Stars { get => _stars; set => Change(ref _stars, value); }

    /// <summary>The star counts what is still missing to unlock the entry.</summary>
    public bool AreStarsMissing { get => _areStarsMissing; set => Change(ref _areStarsMissing, value); }

    /// <summary>Whether each part played so far was won.</summary>
    public IReadOnlyList<bool> Results { get => _results; set => Change(ref _results, value); }

    /// <summary>The parts of the story; 0 for what is no story.</summary>
    public int PartCount { get; init; }

    /// <summary>Who plays the story, by name.</summary>
    public IReadOnlyList<string> Heroes { get => _heroes; set => Change(ref _heroes, value); }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Translate(-Width / 2, -Height / 2);
        for (var i = 0; i < _heroes.Count; i++)
            Portrait.Paint(canvas, Cast.Find(_heroes[i]), Width / 2 - 34 + (i - (_heroes.Count - 1) / 2f) * 38, Height - 168, 68);
        if (_results.Count > 0)
            for (var part = 0; part < PartCount; part++)
                Result(canvas, Width / 2 - 4 + (part - (PartCount - 1) / 2f) * 27, Height - (Height > 200 ? 74 : 50), part);
        if (_isLocked)
            canvas.Icon("Lock", Width / 2, Height * 0.42f, 56, Inks.Bone, 9);
        if (_stars > 0)
            Star(canvas, Width - 12, 22);
        if (_order > 0)
        {
            canvas.Disc(18, 22, 19, Inks.Ink);
            canvas.Disc(18, 22, 16, Inks.Gold);
            canvas.Text(_order.ToString(), 18, 22, Lettering.Number(25), Inks.Ink, SKTextAlign.Center);
        }
    }

    private void Star(SKCanvas canvas, float x, float y)
    {
        canvas.Icon("Star", x, y, 42, _areStarsMissing ? Inks.Ash : Inks.Gold, 6);
        canvas.Text(_stars.ToString(), x, y + 1, Lettering.Number(_stars > 9 ? 15 : 17), Inks.Ink, SKTextAlign.Center);
        if (_areStarsMissing)
            canvas.Icon("Lock", x - 12, y + 16, 17, Inks.Bone, 4);
    }

    private void Result(SKCanvas canvas, float x, float y, int part)
    {
        canvas.Hexagon(x, y, 14, Inks.Ink);
        if (part >= _results.Count)
        {
            canvas.Hexagon(x, y, 11, Open);
            return;
        }
        canvas.Hexagon(x, y, 11, _results[part] ? Inks.Success : Inks.DangerButton);
        canvas.Icon(_results[part] ? "CheckBold" : "CloseThick", x, y, 15, Inks.Bone);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }
}
