using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A thin line that divides a sheet.</summary>
internal sealed class SheetLine(SKColor? ink = null) : SceneObject
{
    public override void Paint(SKCanvas canvas) => canvas.Box(new(-Width / 2, -Height / 2, Width / 2, Height / 2), ink ?? new(0xFFC3B394));
}
