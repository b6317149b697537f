using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The title on an ink tape that is as long as the text, with a tape in the spot colour showing below it.</summary>
internal sealed class CardTitle : Label
{
    private const float Top = 24;

    private (string[], Lettering, float) _set;
    private (string Text, bool IsSmall, float MaxWidth)? _setFor;

    /// <summary>The colour below the ink tape.</summary>
    public SKColor Spot { get; set => Restyle(ref field, value); }

    /// <summary>On a small view a long title is written larger, in two lines.</summary>
    public bool IsSmall { get; set => Restyle(ref field, value); }

    /// <summary>Long rules leave little of the picture: two lines are written smaller, so as not to cover the rest.</summary>
    public bool IsTight { get; set => Restyle(ref field, value); }

    /// <summary>What the marks at the right leave for the text.</summary>
    public float MaxWidth { get; set => Restyle(ref field, value); } = 426;

    /// <summary>How far down the card the title reaches.</summary>
    public float Bottom
    {
        get
        {
            var (lines, _, height) = Set();
            return Top + 7 + lines.Length * height;
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        if (Text.Length == 0)
            return;

        var (lines, lettering, height) = Set();
        var left = -Width / 2;
        var top = -Height / 2 + Top;
        for (var i = 0; i < lines.Length; i++, top += height)
        {
            var right = left + lettering.Measure(lines[i]) + 34;
            if (i == lines.Length - 1)
                canvas.Tape(new SKRect(left, top + 7, right + 8, top + 7 + height), Spot, left: 0);
            canvas.Tape(new SKRect(left, top, right, top + height), Inks.Ink, left: 0);
            canvas.Text(lines[i], left + (IsSmall ? 14 : 22), top + height / 2, lettering, Inks.Bone);
        }
    }

    private (string[] Lines, Lettering Lettering, float LineHeight) Set()
    {
        if (_setFor != (Text, IsSmall, MaxWidth))
            (_set, _setFor) = (SetAnew(), (Text, IsSmall, MaxWidth));
        return _set;
    }

    private (string[] Lines, Lettering Lettering, float LineHeight) SetAnew()
    {
        var lines = IsSmall ? Lettering.SplitEvenly(Text, longest: 10) : [Text];
        var lettering = Lettering.Title(!IsSmall || IsTight && lines.Length > 1 ? 50 : 66);
        foreach (var line in lines)
            lettering = lettering.Fit(line, MaxWidth);
        return (lines, lettering, !IsSmall ? 70 : lettering.Size * 1.08f + (lines.Length == 1 ? 8 : 0));
    }
}
