using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A small button with nothing but an icon: square, or round in an ink of its own.</summary>
internal sealed class IconButton(string icon) : Button
{
    private string _icon = icon;

    public string Icon
    {
        get => _icon;
        set
        {
            _icon = value;
            Redraw();
        }
    }

    public bool IsRound { get; init; }

    public SKColor Ink { get; init; } = Inks.Bone;

    public override void Paint(SKCanvas canvas)
    {
        var isHovered = State == ButtonState.Hovered;
        if (IsRound)
            Controls.IconDisc(canvas, 0, 0, Width / 2, _icon, isHovered ? Ink.Mix(SKColors.White, 0.35f) : Ink);
        else
            Controls.IconSquare(canvas, PaintBox, _icon, isHovered);
    }
}
