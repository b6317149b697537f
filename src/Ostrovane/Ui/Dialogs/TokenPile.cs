namespace Ostrovane.Ui;

/// <summary>Tokens to choose from: one large token to tap, their number in a circle, and a dashed ring while one more can be taken.</summary>
internal sealed class TokenPile(Action<SKCanvas, bool> paintToken) : SceneObject
{
    private int _count;
    private bool _isOffered;

    /// <summary>The dashed ring's radius. The rest keeps its proportions.</summary>
    public required float Radius
    {
        get;
        init
        {
            field = value;
            Size = (2 * value, 2 * value);
            Overflow = 6;
            HitTarget = true;
        }
    }

    public required float CountRadius { get; init; }

    public required Vector CountPlace { get; init; }

    public int Count
    {
        get => _count;
        set
        {
            _count = value;
            Redraw();
        }
    }

    /// <summary>One more can be taken.</summary>
    public bool IsOffered
    {
        get => _isOffered;
        set
        {
            _isOffered = value;
            Redraw();
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        if (_isOffered)
        {
            canvas.Disc(0, 0, Radius + 2, Inks.Gold.Faint(0.14f));
            using var ring = Shapes.Disc(0, 0, Radius);
            canvas.Dashes(ring, Inks.Gold, 5, 16, 9);
        }
        paintToken(canvas, _count == 0);

        var (x, y) = CountPlace;
        canvas.Disc(x, y, CountRadius + 3, Inks.Ink);
        canvas.Disc(x, y, CountRadius, _count == 0 ? Inks.Ash : Inks.Bone);
        canvas.Text(_count.ToString(), x, y, Lettering.Number(CountRadius * 1.55f), Inks.Ink, SKTextAlign.Center);
    }
}
