using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The name of a card area on a small tape, its left end at the object's position.</summary>
internal sealed class AreaLabel : Label
{
    public AreaLabel(string text, SKColor spot) : base(text)
    {
        Spot = spot;
        Pivot = (0, 0.5f);
        Size = (Controls.AreaLabelWidth(text), Controls.AreaLabelHeight);
    }

    public SKColor Spot { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas) => Controls.AreaLabel(canvas, PaintBox, Text, Spot);
}
