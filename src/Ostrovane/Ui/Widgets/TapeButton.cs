using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The game's button: a leaning strip of tape with a caption and, if wanted, an icon before it.</summary>
internal class TapeButton : Button
{
    public TapeButton(string caption = "", string? icon = null)
    {
        Caption = caption;
        Icon = icon;
    }

    public string Caption { get; set => Restyle(ref field, value); }

    public string? Icon { get; set => Restyle(ref field, value); }

    public ButtonKind Kind { get; set => Restyle(ref field, value); }

    /// <summary>Half the button's height unless given.</summary>
    public float CaptionSize { get; init; }

    /// <summary>What the rectangle keeps free above and below the tape, where buttons are stacked without a gap.</summary>
    public float Padding { get; init; }

    public override void Paint(SKCanvas canvas) =>
        Controls.Button(canvas, SKRect.Inflate(PaintBox, 0, -Padding), Caption, Icon, Kind, State, CaptionSize);
}
