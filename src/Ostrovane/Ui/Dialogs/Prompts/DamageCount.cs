/*
 * Paints one damage icon with a number over its right side; the kind is fixed on construction,
 * while the amount can change.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Damage of one kind with its amount beside it.</summary>
internal sealed class DamageCount : SceneObject
{
    private readonly RuleIcon.IconType _icon;

    public DamageCount(Attack.Type kind)
    {
        Kind = kind;
        // The icon is found by name, so General needs an icon type called DamageGeneral; a kind
        // without one makes the constructor throw.
        _icon = Enum.Parse<RuleIcon.IconType>($"Damage{kind}");
        Size = (68, 68);
        Overflow = 40;
    }

    public Attack.Type Kind { get; }

    public int Amount { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        Glyphs.Paint(canvas, _icon, 0, 0, 68);
        canvas.Text(Amount.ToString(), 38, 4, Lettering.Number(44), Inks.Bone, outline: 9);
    }
}
