using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A thin line that divides a sheet.</summary>
internal sealed class SheetLine(SKColor? ink = null) : SceneObject
{
    public override void Paint(SKCanvas canvas) => canvas.Box(PaintBox, ink ?? new(0xFFC3B394));
}
