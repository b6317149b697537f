namespace Ostrovane.Ui;

/// <summary>The title on an ink tape that is as long as the text, with a tape in the spot colour showing below it.</summary>
internal sealed class CardTitle : Label
{
    private const float Top = 24;

    private SKColor _spot;
    private bool _isSmall;
    private float _maxWidth = 426;

    /// <summary>The colour below the ink tape.</summary>
    public SKColor Spot { get => _spot; set => Change(ref _spot, value); }

    /// <summary>On a small view a long title is written larger, in two lines.</summary>
    public bool IsSmall { get => _isSmall; set => Change(ref _isSmall, value); }

    /// <summary>What the marks at the right leave for the text.</summary>
    public float MaxWidth { get => _maxWidth; set => Change(ref _maxWidth, value); }

    public override void Paint(SKCanvas canvas)
    {
        if (Text.Length == 0)
            return;

        var lines = _isSmall ? Split(Text) : [Text];
        var lettering = Lettering.Title(_isSmall ? 62 : 50);
        foreach (var line in lines)
            lettering = lettering.Fit(line, _maxWidth);
        var height = !_isSmall ? 70 : lettering.Size * 1.12f + (lines.Length == 1 ? 10 : 0);
        var left = -Width / 2;
        var top = -Height / 2 + Top;
        for (var i = 0; i < lines.Length; i++, top += height)
        {
            var right = left + lettering.Measure(lines[i]) + 34;
            if (i == lines.Length - 1)
                canvas.Tape(new SKRect(left, top + 7, right + 8, top + 7 + height), _spot, left: 0);
            canvas.Tape(new SKRect(left, top, right, top + height), Inks.Ink, left: 0);
            canvas.Text(lines[i], left + (_isSmall ? 14 : 22), top + height / 2, lettering, Inks.Bone);
        }
    }

    /// <summary>Two lines as equal as can be; a short title or a single word stays in one.</summary>
    private static string[] Split(string title)
    {
        const int longest = 10;
        if (title.Length <= longest || !title.Contains(' '))
            return [title];
        var middle = Enumerable.Range(0, title.Length).Where(i => title[i] == ' ').MinBy(i => Math.Abs(2 * i + 1 - title.Length));
        return [title[..middle], title[(middle + 1)..]];
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Redraw();
    }
}
