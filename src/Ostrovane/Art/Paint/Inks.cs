using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The inks that everything is printed in, and how they mix.</summary>
internal static class Inks
{
    public static readonly SKColor Ink = new(0xFF0E0C12);
    public static readonly SKColor Wall = new(0xFF15121B);
    public static readonly SKColor Dialog = new(0xFF1E1A26);
    public static readonly SKColor Raised = new(0xFF2B2635);
    public static readonly SKColor Line = new(0xFF453E52);
    public static readonly SKColor Grey = new(0xFF5A5066);
    public static readonly SKColor Ash = new(0xFFB9AFC2);
    public static readonly SKColor Bone = new(0xFFF4EAD6);
    public static readonly SKColor Gold = new(0xFFFFC72E);
    public static readonly SKColor Danger = new(0xFFF0402F);
    public static readonly SKColor DangerButton = new(0xFFC4261B);
    public static readonly SKColor RedDie = new(0xFFD9291F);
    public static readonly SKColor Blue = new(0xFF2F7BFF);
    public static readonly SKColor Success = new(0xFF35B764);
    public static readonly SKColor Crate = new(0xFFC98A3C);

    /// <summary>What stands out in a text on paper.</summary>
    public static readonly SKColor PaperBold = new(0xFFA3200F);

    /// <summary>A mark on paper that is still empty.</summary>
    public static readonly SKColor PaperBlank = new(0xFFCDBE9F);

    /// <summary>The first ink with that part (0 to 1) of the second. Mixed with no ink at all, the second becomes see-through.</summary>
    public static SKColor Mix(this SKColor ink, SKColor other, float part)
    {
        if (ink.Alpha == 0)
            return other.Faint(part);
        byte Blend(byte from, byte to) => (byte)MathF.Round(from + (to - from) * part);
        return new(Blend(ink.Red, other.Red), Blend(ink.Green, other.Green), Blend(ink.Blue, other.Blue), Blend(ink.Alpha, other.Alpha));
    }

    /// <summary>The ink mixed with black ink, as shadows and grounds have it.</summary>
    public static SKColor Darker(this SKColor ink, float part) => ink.Mix(Ink, part);

    /// <summary>The ink mixed with the paper.</summary>
    public static SKColor Paler(this SKColor ink, float part) => ink.Mix(Bone, part);

    /// <summary>The ink, see-through: 0 is nothing, 1 is solid.</summary>
    public static SKColor Faint(this SKColor ink, float strength) => ink.WithAlpha((byte)MathF.Round(ink.Alpha * strength));

    /// <summary>A ground of nearly this ink that text can be read on, and the ink of that text.</summary>
    public static (SKColor Ground, SKColor Text) Readable(this SKColor ink)
    {
        const float light = 0.34f, dark = 0.138f;
        if (Luminance(ink) > light)
            return (ink, Ink);
        while (Luminance(ink) > dark)
            ink = ink.Darker(0.04f);
        return (ink, Bone);
    }

    public static float Luminance(SKColor ink)
    {
        static float Linear(byte value)
        {
            var part = value / 255f;
            return part <= 0.03928f ? part / 12.92f : MathF.Pow((part + 0.055f) / 1.055f, 2.4f);
        }
        return 0.2126f * Linear(ink.Red) + 0.7152f * Linear(ink.Green) + 0.0722f * Linear(ink.Blue);
    }
}
