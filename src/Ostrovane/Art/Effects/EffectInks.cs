/*
 * Names the colours that effects are painted with, partly fixed here and partly taken over from
 * the card colours and the shared inks, so that a change there reaches the effects as well.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The colours of effects and projectiles: a shot and its impact have the same.</summary>
internal static class EffectInks
{
    public static readonly SKColor Blue = CardModel.CardColor.Blue.Ink();
    /// <summary>
    /// The first two digits of such a value are the opacity, FF for opaque.
    /// </summary>
    public static readonly SKColor Green = new(0xFF45D66F);
    public static readonly SKColor Purple = CardModel.CardColor.Purple.Ink();
    public static readonly SKColor Pink = new(0xFFFF6FB5);
    public static readonly SKColor Red = Inks.Danger;
    public static readonly SKColor Gold = Inks.Gold;
    public static readonly SKColor Bone = Inks.Bone;
    public static readonly SKColor Orange = new(0xFFFF8A2B);
    public static readonly SKColor Fire = new(0xFFF0562B);
    public static readonly SKColor Dust = new(0xFFD8C6A2);
    public static readonly SKColor Soot = Inks.Grey;
}
