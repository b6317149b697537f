using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A number with its icon on a plate at the card's edge; a count of copies stands on bone, without icon.</summary>
internal sealed class StatPlate : Label
{
    public const float Gap = 5;

    public static readonly Vector TinySize = (320, 174);

    /// <summary>How much higher a plate is that says MAX under its number.</summary>
    private const float TwoLines = 1.8f;

    private const float Padding = 8;

    public RuleIcon.IconType? Icon { get; init; }

    /// <summary>The card's own sign for what is counted, in place of an icon.</summary>
    public Image? Picture { get; init => Add(field = value!); }

    public bool IsBone { get; init; }

    public bool IsZeroShown { get; set; }

    /// <summary>The number is what the figure starts with, not what it has now.</summary>
    public bool IsMaximum { get; set => Restyle(ref field, value); }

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

    private float Line => IsMaximum ? Height / TwoLines : Height;

    private float IconSize => Line * 0.84f;

    public Vector SizeOn(bool isSmall)
    {
        var (width, height) = isSmall ? (148, 74) : (104, 48);
        return (width, IsMaximum ? height * TwoLines : height);
    }

    public void Place(float left, float top, Vector size)
    {
        this.At(left, top, size.X, size.Y);
        Picture?.At(Padding, (Line - IconSize) / 2, IconSize, IconSize);
    }

    public override void Paint(SKCanvas canvas)
    {
        var box = PaintBox;
        var (y, lettering) = (box.Top + Line / 2, Lettering.Number(Line * 0.9f));
        canvas.Box(box, IsBone ? Inks.Bone : Inks.Ink, Line * 0.16f);
        if (Icon is { } icon)
            Glyphs.Paint(canvas, icon, box.Left + Padding + IconSize / 2, y, IconSize);
        else if (Picture is { Active: false })
            canvas.Icon("PokerChip", box.Left + Padding + IconSize / 2, y, IconSize, Inks.Bone);

        var (left, right) = (box.Left + Padding + (IsBone ? 0 : IconSize), box.Right - Padding);
        canvas.Text(Text, (left + right) / 2, y, lettering.Fit(Text, right - left), IsBone ? Inks.Ink : Inks.Bone, SKTextAlign.Center);
        if (IsMaximum)
            canvas.Text("MAX", 0, box.Bottom - Line * 0.46f, lettering, Inks.Ash, SKTextAlign.Center);
    }
}
