namespace Ostrovane.Ui;

/// <summary>The game's button: a leaning strip of tape with a caption and, if wanted, an icon before it.</summary>
internal class TapeButton : Button
{
    private string _caption;
    private string? _icon;
    private ButtonKind _kind;

    public TapeButton(string caption = "", string? icon = null)
    {
        _caption = caption;
        _icon = icon;
    }

    public string Caption { get => _caption; set => Change(ref _caption, value); }

    public string? Icon { get => _icon; set => Change(ref _icon, value); }

    public ButtonKind Kind { get => _kind; set => Change(ref _kind, value); }

    /// <summary>Half the button's height unless given.</summary>
    public float CaptionSize { get; init; }

    /// <summary>What the rectangle keeps free above and below the tape, where buttons are stacked without a gap.</summary>
    public float Padding { get; init; }

    public override void Paint(SKCanvas canvas) =>
        Controls.Button(canvas, new SKRect(-Width / 2, Padding - Height / 2, Width / 2, Height / 2 - Padding), _caption, _icon, _kind, State, CaptionSize);

    protected void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }
}
