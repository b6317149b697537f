/*
 * Looks up the ink and the icon name for an attack kind or a card colour. The two lookups treat
 * unknown values differently: Of throws, while the colour methods fall back to a grey ink and a
 * minus sign.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The inks and signs of the attack kinds and of the colours that tell copies apart.</summary>
internal static class Kinds
{
    /// <summary>
    /// The icon is a name, not a checked reference: Icons parses it as a MaterialIconKind when it
    /// is drawn, so a misspelt one fails only then.
    /// </summary>
    public static readonly (SKColor Ink, string Icon) Punch = (new(0xFFF0662B), "MixedMartialArts");
    public static readonly (SKColor Ink, string Icon) Kick = (new(0xFF2E8BF0), "FootPrint");
    public static readonly (SKColor Ink, string Icon) Grapple = (new(0xFF2FA866), "HandBackRight");

    public static (SKColor Ink, string Icon) Of(Attack.Type kind) => kind switch
    {
        Attack.Type.Punch => Punch,
        Attack.Type.Kick => Kick,
        Attack.Type.Grapple => Grapple,
        _ => throw new ArgumentOutOfRangeException(nameof(kind), kind, "Only punches, kicks and grapples have a sign."),
    };

    /// <summary>
    /// Ink and Icon list the same colours; a new one needs an arm in both, or it passes for a card
    /// without a colour.
    /// </summary>
    public static SKColor Ink(this CardModel.CardColor color) => color switch
    {
        CardModel.CardColor.Blue => new(0xFF3F8CFF),
        CardModel.CardColor.Red => Inks.Danger,
        CardModel.CardColor.Green => Inks.Success,
        CardModel.CardColor.Purple => new(0xFFA55BEA),
        CardModel.CardColor.Yellow => Inks.Gold,
        _ => Inks.Ash,
    };

    /// <summary>Who cannot tell the colours apart reads their signs.</summary>
    public static string Icon(this CardModel.CardColor color) => color switch
    {
        CardModel.CardColor.Blue => "Circle",
        CardModel.CardColor.Red => "Triangle",
        CardModel.CardColor.Green => "Square",
        CardModel.CardColor.Purple => "CardsDiamond",
        CardModel.CardColor.Yellow => "Star",
        _ => "Minus",
    };
}
