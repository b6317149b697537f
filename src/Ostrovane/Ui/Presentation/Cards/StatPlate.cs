using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A number with its icon on a plate at the card's right edge; a count of copies stands on bone, without icon.</summary>
internal sealed class StatPlate : Label
{
    private const float Gap = 6;

    public RuleIcon.IconType? Icon { get; init; }

    public bool IsBone { get; init; }

    public bool IsZeroShown { get; set; }

    /// <summary>Plates with nothing to tell are left out.</summary>
    public bool IsNeeded
    {
        get
        {
            for (SceneObject? current = this; current is not (null or Flattened); current = current.Parent)
                if (!current.Active)
                    return false;
            return Text != "" && (Text != "0" || IsZeroShown);
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        // The right end lies under the card's edge.
        canvas.Tape(new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2), IsBone ? Inks.Bone : Inks.Ink, right: 0);
        if (Icon is { } icon)
            Glyphs.Paint(canvas, icon, (Height - Width) / 2, 0, Height * 0.8f);
        canvas.Text(Text, IsBone ? -4 : Width / 2 - 36, 0, Lettering.Number(Height * 0.84f), IsBone ? Inks.Ink : Inks.Bone, SKTextAlign.Center);
    }

    /// <summary>Stacks the plates that are needed down the right edge, from that height on.</summary>
    public static void Stack(IEnumerable<StatPlate> plates, float top, bool isSmall)
    {
        var (width, height) = isSmall ? (118, 66) : (90, 48);
        foreach (var plate in plates)
        {
            plate.Alpha = plate.IsNeeded ? 1 : 0;
            if (!plate.IsNeeded)
                continue;
            plate.At(CardFace.Width - CardFace.Edge - width + 10, top, width, height);
            top += height + Gap;
        }
    }
}
