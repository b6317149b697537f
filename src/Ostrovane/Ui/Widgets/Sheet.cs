namespace Ostrovane.Ui;

/// <summary>What a dialog lies on: a dark sheet with a title tape across its upper edge, or a bone one for long texts.</summary>
internal sealed class Sheet : SceneObject
{
    private string _title;
    private SKColor _spot = Inks.Gold;

    public Sheet(string title = "")
    {
        _title = title;
        HitTarget = true;
        Overflow = 40;
    }

    public string Title
    {
        get => _title;
        set
        {
            if (_title == value)
                return;
            _title = value;
            Redraw();
        }
    }

    /// <summary>The colour of its title and of the dots in its corner.</summary>
    public SKColor Spot
    {
        get => _spot;
        set
        {
            if (_spot == value)
                return;
            _spot = value;
            Redraw();
        }
    }

    public bool IsPaper { get; init; }

    public float TitleSize { get; init; } = 40;

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        if (IsPaper)
            Controls.PaperSheet(canvas, box, _spot);
        else
            Controls.Sheet(canvas, box, _spot);
        if (_title.Length == 0)
            return;
        if (IsPaper)
            Controls.PaperTitle(canvas, box, _title, _spot, TitleSize);
        else
            Controls.SheetTitle(canvas, box, _title, _spot, TitleSize);
    }
}
