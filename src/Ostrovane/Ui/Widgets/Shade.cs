using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Darkens all that lies behind a dialog and keeps the pointer from it.</summary>
internal sealed class Shade : Button
{
    public const float Dialog = 0.74f;
    public const float Question = 0.4f;
    public const float CardList = 0.77f;

    /// <summary>Larger than any window, wherever the dialog stands.</summary>
    public static readonly Vector Everything = (4000, 3000);

    public Shade(float strength = Dialog)
    {
        Strength = strength;
        AnchorMin = Vector.Zero;
        AnchorMax = Vector.One;
    }

    public float Strength { get; set => Restyle(ref field, value); }

    public override SKColor? Fill => Inks.Ink.Faint(Strength);
}
