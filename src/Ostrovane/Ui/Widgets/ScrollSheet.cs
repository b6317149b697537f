/*
 * Pairs a scroll area with a bar in the strip kept free at its right. The area's offset is the one
 * state they share: the bar paints its knob from it and writes it when pressed or dragged. The
 * area's Scrolled event makes the bar paint again.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A list that scrolls, with a bar at its right edge that shows where it stands.</summary>
internal sealed class ScrollSheet : SceneObject
{
    private const float BarRoom = 16;

    private readonly ScrollBar _bar;

    public ScrollSheet()
    {
        // Narrower by the bar's room and moved left by half of it, so the left edge stays put and
        // the whole gap opens at the right.
        Area = Add(new ScrollArea { Stretch = true, Size = (-BarRoom, 0), Position = (-BarRoom / 2, 0) });
        _bar = Add(new ScrollBar(Area) { AnchorMin = (1, 0), AnchorMax = (1, 1), Size = (12, 0), Position = (-6, 0) });
        Area.Scrolled += _bar.Redraw;
    }

    public ScrollArea Area { get; }

    /// <summary>The inks of the bar's ground and of its knob.</summary>
    public (SKColor Ground, SKColor Knob) BarInks { init => _bar.Inks = value; }

    private sealed class ScrollBar(ScrollArea area) : SceneObject, IPointerDown, IDrag
    {
        public (SKColor Ground, SKColor Knob) Inks { get; set; }

        public override void Paint(SKCanvas canvas)
        {
            if (area.MaxOffset <= 0)
                return;
            canvas.Box(new(-4, -Height / 2, 4, Height / 2), Inks.Ground, 4);
            // With a height of 400 over content of 1600 the knob is 100 high, and at half of
            // MaxOffset its top stands 150 below the bar's upper end.
            var knob = Height * area.Height / area.Content.Height;
            var top = -Height / 2 + (Height - knob) * area.Offset / area.MaxOffset;
            canvas.Box(new(-6, top, 6, top + knob), Inks.Knob, 6);
        }

        public void PointerDown(PointerEvent pointer) => Follow(pointer);

        public void Drag(PointerEvent pointer) => Follow(pointer);

        /// <summary>
        /// Local Y grows upwards, unlike on the canvas: the upper end gives 0, the middle half of
        /// MaxOffset.
        /// </summary>
        private void Follow(PointerEvent pointer) => area.Offset = (0.5f - ToLocal(pointer.Position).Y / Height) * area.MaxOffset;
    }
}
