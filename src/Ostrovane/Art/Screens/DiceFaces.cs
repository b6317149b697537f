/*
 * Draws a single die face straight onto the caller's canvas. Paint picks a body colour, lays the
 * die and its shadow down in flat layers, then puts the motif for the face on top. Hit, Guard and
 * Kind hold the motifs, so a combined face can reuse them smaller and off centre.
 */
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The faces of the dice, 100 wide around the origin: red ones for fighters, white ones for enemies.</summary>
internal static class DiceFaces
{
    /// <summary>The side of a square that holds a die with its shadow.</summary>
    public const float Box = 116;

    /// <summary>
    /// The canvas stays shifted afterwards, so a caller that goes on drawing must save and restore
    /// it.
    /// </summary>
    public static void Paint(SKCanvas canvas, DiceImage.DiceFace face)
    {
        // Faces not named here get the bone body; the second switch has no default either, so an
        // unlisted face would come out blank.
        var body = face switch
        {
            DiceImage.DiceFace.Crit => Inks.Gold,
            DiceImage.DiceFace.Success or DiceImage.DiceFace.Guard or DiceImage.DiceFace.SuccessAndGuard => Inks.RedDie,
            _ => Inks.Bone,
        };
        // Centres die and shadow together: they reach from -50 to 56 across and -50 to 58 down,
        // which becomes -53 to 53 and -54 to 54.
        canvas.Translate(-3, -4);
        canvas.Box(new(-44, -42, 56, 58), Inks.Ink, 20);
        canvas.Box(new(-50, -50, 50, 50), Inks.Ink, 20);
        // The lighter box above ends 9 units higher, which leaves this as a dark strip along the
        // foot.
        canvas.Box(new(-45.5f, -45.5f, 45.5f, 45.5f), body.Darker(0.28f), 17);
        canvas.Box(new(-45.5f, -45.5f, 45.5f, 36.5f), body, 17);
        switch (face)
        {
            case DiceImage.DiceFace.Success:
                Hit(canvas, 0, -3, 84, Inks.Bone);
                break;
            case DiceImage.DiceFace.Guard:
                Guard(canvas, 0, -2, 66);
                break;
            case DiceImage.DiceFace.SuccessAndGuard:
                Hit(canvas, -15, -18, 56, Inks.Bone);
                // Painted second, so the shield overlaps the burst.
                Guard(canvas, 17, 13, 46);
                break;
            case DiceImage.DiceFace.Crit:
                Hit(canvas, 0, -4, 98, Inks.RedDie);
                canvas.Text("+1", 0, -3, Lettering.Title(36), Inks.Bone, SKTextAlign.Center, 9);
                break;
            case DiceImage.DiceFace.Punch: Kind(canvas, Kinds.Punch); break;
            case DiceImage.DiceFace.Kick: Kind(canvas, Kinds.Kick); break;
            case DiceImage.DiceFace.Grapple: Kind(canvas, Kinds.Grapple); break;
        }
    }

    private static void Hit(SKCanvas canvas, float x, float y, float size, SKColor ink)
    {
        // The ink burst is larger than the coloured one and shows as a rim: at size 84 the radii
        // are 42 and about 35.
        canvas.Burst(x, y, size * 0.5f, size * 0.24f, 8, Inks.Ink, 0.2f);
        canvas.Burst(x, y, size * 0.42f, size * 0.19f, 8, ink, 0.2f);
    }

    private static void Guard(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Icon("Shield", x, y, size, Inks.Bone, size * 0.15f);
        canvas.Icon("ShieldHalf", x, y, size * 0.78f, new(0xFF8A8196));
    }

    private static void Kind(SKCanvas canvas, (SKColor Ink, string Icon) kind) => canvas.Icon(kind.Icon, 0, -3, 66, kind.Ink, 10);
}
