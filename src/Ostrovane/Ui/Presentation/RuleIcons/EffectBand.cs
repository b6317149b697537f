using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The band behind the icons of one card effect, with a tab that names it.</summary>
internal sealed class EffectBand(RuleIcon.EffectType effect) : SceneObject
{
    /// <summary>What the tabs take from a row, in parts of the icons' size.</summary>
    public const float LeftTab = 0.84f;
    public const float RightTab = 0.6f;

    /// <summary>How far a band reaches beyond its strip on each side.</summary>
    public const float Overhang = 0.16f;

    public SKColor Spot { get; set => Restyle(ref field, value); }

    /// <summary>Another band already lies under this row.</summary>
    public bool IsTabOnly { get; set => Restyle(ref field, value); }

    /// <summary>A reference has its tab at the right end, every other effect at the left.</summary>
    public bool IsReference => effect == RuleIcon.EffectType.Reference;

    public override void Paint(SKCanvas canvas)
    {
        // Ends that lean as one row does, however many rows the band has.
        var lean = Math.Min(1, 130 / Height);
        var box = PaintBox;
        var inner = new SKRect(box.Left + 6, box.Top + 7, box.Right - 6, box.Bottom - 7);
        if (!IsTabOnly)
        {
            canvas.Tape(box, Inks.Ink, lean, lean);
            canvas.Tape(inner, Spot.Darker(0.3f), lean, lean);
        }
        if (IsReference)
        {
            canvas.Tape(new SKRect(inner.Right - 66, inner.Top, inner.Right, inner.Bottom), Inks.Bone, lean, lean);
            canvas.Icon("BookmarkOutline", box.Right - 40, 0, 60, Inks.Ink);
            return;
        }
        var isOngoing = effect == RuleIcon.EffectType.Ongoing;
        canvas.Tape(new SKRect(inner.Left, inner.Top, inner.Left + 82, inner.Bottom), isOngoing ? Inks.Bone : Inks.Gold, lean, lean);
        if (isOngoing)
            canvas.Icon("Infinity", box.Left + 46, 0, 70, Inks.Ink);
    }
}
