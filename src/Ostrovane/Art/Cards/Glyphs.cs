/*
 * Draws the sign of a rule icon at a given place and size. The public Paint moves and scales the
 * canvas, so that the helpers can work in fixed design units around the origin; the private one
 * picks a helper or paints the sign directly. Composed signs are built back to front: a dark
 * shape, then a slightly smaller coloured one over it, so that the rim left uncovered becomes the
 * outline. Helpers that turn the canvas put it back before they return, so what is painted next
 * stands upright.
 */
using SkiaSharp;
using static Ostrovane.Model.RuleIcon.IconType;

namespace Ostrovane.Art;

/// <summary>The signs of the rule strips, each in a box of 100 around the origin, with an ink outline.</summary>
internal static class Glyphs
{
    /// <summary>The side of the box that the signs are designed in.</summary>
    private const float Box = 100;

    private static readonly SKColor Grey = new(0xFF8A8196);
    private static readonly SKColor Blood = new(0xFFE5352B);
    private static readonly SKColor Brass = new(0xFFE8B04A);

    public static void Paint(SKCanvas canvas, RuleIcon.IconType type, float x, float y, float size)
    {
        // The move comes before the scale, so x and y count in the caller's units and mark the
        // middle of the sign. At size 50 the scale is 0.5, and an icon of 96 comes out at 48.
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / Box);
        Paint(canvas, type);
        canvas.Restore();
    }

    private static void Paint(SKCanvas canvas, RuleIcon.IconType type)
    {
        // There is no default, so a type without a case paints nothing.
        switch (type)
        {
            case AttackRed: Die(canvas, Blood, Inks.Bone, 0.28f); break;
            case AttackWhite: Die(canvas, Inks.Bone, Inks.Ink, 0.16f); break;
            case DamagePunch: Damage(canvas, Kinds.Punch.Ink, Kinds.Punch.Icon, Inks.Bone); break;
            case DamageKick: Damage(canvas, Kinds.Kick.Ink, Kinds.Kick.Icon, Inks.Bone); break;
            case DamageGrapple: Damage(canvas, Kinds.Grapple.Ink, Kinds.Grapple.Icon, Inks.Bone); break;
            case DamageGeneral: Damage(canvas, Inks.Bone, "Asterisk", Inks.Ink); break;
            case DamageDirect: Damage(canvas, Blood, "Water", Inks.Bone); break;
            case DefensePunch: DefenseTokens.Paint(canvas, Defense.Type.Punch, 0, 0, 94); break;
            case DefenseKick: DefenseTokens.Paint(canvas, Defense.Type.Kick, 0, 0, 94); break;
            case DefenseGrapple: DefenseTokens.Paint(canvas, Defense.Type.Grapple, 0, 0, 94); break;
            case DefenseBlank: DefenseTokens.Paint(canvas, Defense.Type.Random, 0, 0, 84); break;
            case Health:
                Outlined(canvas, "Heart", new(0xFF36B765));
                canvas.Text("+", 0, -3, new(56, Width: 100), Inks.Bone, SKTextAlign.Center);
                break;
            case Wound: Outlined(canvas, "HeartBroken", Blood); break;
            // The turn of 30 degrees puts the corners where the other hexagon signs have their
            // sides. It goes to the hexagon alone; the bolt stays upright.
            case Power: Hexagon(canvas, Inks.Gold, "LightningBolt", 74, turn: MathF.PI / 6); break;
            case Move: Outlined(canvas, "RunFast", Inks.Bone); break;
            case MoveRetreat: canvas.Icon("RunFast", 0, 0, 98, new(0xFF9FD3FF), 17, mirrored: true); break;
            case CardBlank: Card(canvas, 8); break;
            case CardDiscard: Card(canvas, 8); canvas.Icon("CloseThick", 0, 0, 62, new(0xFFFF5A5E), 12); break;
            case CardExhaust: Card(canvas, 90); canvas.Icon("Sleep", 0, 0, 62, Inks.Bone, 12); break;
            case HexBlank: Hexagon(canvas, Inks.Bone, null); break;
            case HexCover: Hexagon(canvas, new(0xFFD8AE74), "ShieldHalfFull"); break;
            case HexEntry: Hexagon(canvas, new(0xFFFF8A3C), "ArrowRightBold"); break;
            case HexSafeRoom: Hexagon(canvas, new(0xFF4FCB7B), "ExitRun"); break;
            case Illusion: Outlined(canvas, "Ghost", new(0xFFB9A8E8)); break;
            case Possessed: Outlined(canvas, "Brain", new(0xFFC98BFF)); break;
            case Current: Outlined(canvas, "SineWave", new(0xFF7C8BFF)); break;
            case Ammo: canvas.Icon("Bullet", 0, 0, 98, Brass, 16, turn: 18); break;
            case ShotgunAmmo: Shell(canvas); break;
            case ObjectiveActive: Disc(canvas, Inks.Gold, "Flag"); break;
            case ObjectiveInactive: Disc(canvas, Grey, "FlagOutline"); break;
            case TargetSingle: Outlined(canvas, "Crosshairs", Inks.Bone); break;
            case TargetMulti:
                canvas.Icon("Crosshairs", -16, -12, 72, Inks.Bone, 15);
                canvas.Icon("Crosshairs", 17, 13, 72, Inks.Bone, 15);
                break;
            case OpNext:
                canvas.Polygon(Inks.Ink, (-26, -34), (-2, -34), (26, 0), (-2, 34), (-26, 34), (2, 0));
                canvas.Polygon(Inks.Bone, (-15, -26), (-5, -26), (16, 0), (-5, 26), (-15, 26), (6, 0));
                break;
            case OpOr:
                canvas.Polygon(Inks.Ink, (5, -45), (30, -45), (-5, 45), (-30, 45));
                canvas.Polygon(Inks.Gold, (11, -38), (21, -38), (-11, 38), (-21, 38));
                break;
        }
    }

    /// <summary>
    /// One size and outline for the plain signs, so that they match in a strip. A sign that needs
    /// mirroring, a turn or another size calls Icon itself.
    /// </summary>
    private static void Outlined(SKCanvas canvas, string icon, SKColor ink) => canvas.Icon(icon, 0, 0, 96, ink, 17);

    private static void Die(SKCanvas canvas, SKColor ink, SKColor pips, float shade)
    {
        canvas.Save();
        canvas.RotateDegrees(-7);
        // Sides of 90 and 77 leave an ink rim of 6.5 all around.
        canvas.Box(Square(90), Inks.Ink, 20);
        canvas.Box(Square(77), ink, 15);
        // The shade is a triangle at the lower right. The pips have to follow it, as it would
        // cover the one at (18, 18).
        canvas.Polygon(ink.Darker(shade), (-34, 36), (36, 36), (36, -18));
        for (var i = -1; i <= 1; i++)
            canvas.Disc(i * 18, i * 18, 7.6f, pips);
        canvas.Restore();
    }

    private static void Damage(SKCanvas canvas, SKColor ink, string icon, SKColor iconInk)
    {
        // Both bursts have the same nine points and the same turn, so the rim is even: 8 units at
        // the points and 6 in the notches.
        canvas.Burst(0, 0, 60, 40, 9, Inks.Ink, 0.2f);
        canvas.Burst(0, 0, 52, 34, 9, ink, 0.2f);
        canvas.Icon(icon, 0, 0, 51, iconInk);
    }

    private static void Hexagon(SKCanvas canvas, SKColor ink, string? icon, float iconSize = 58, float turn = 0)
    {
        canvas.Hexagon(0, 0, 54, Inks.Ink, turn);
        canvas.Hexagon(0, 0, 46, ink, turn);
        if (icon != null)
            canvas.Icon(icon, 0, 0, iconSize, Inks.Ink);
    }

    private static void Disc(SKCanvas canvas, SKColor ink, string icon)
    {
        canvas.Disc(0, 0, 50, Inks.Ink);
        canvas.Disc(0, 0, 42, ink);
        canvas.Icon(icon, 0, 0, 56, Inks.Ink);
    }

    private static void Card(SKCanvas canvas, float turn)
    {
        canvas.Save();
        // In degrees: 8 gives a slight tilt, 90 lays the card on its side.
        canvas.RotateDegrees(turn);
        canvas.Box(new(-36, -48, 36, 48), Inks.Ink, 14);
        canvas.Box(new(-31, -43, 31, 43), Inks.Bone, 9);
        // The grey field has a slanted upper edge, and its lower corners are cut by 6 units to
        // follow the rounding of the card roughly.
        canvas.Polygon(Grey, (-31, 10), (31, -12), (31, 37), (25, 43), (-25, 43), (-31, 37));
        canvas.Restore();
    }

    private static void Shell(SKCanvas canvas)
    {
        canvas.Save();
        canvas.RotateDegrees(18);
        // This ink box shows through as a line of 3 units between the red part, which ends at 17,
        // and the brass one, which starts at 20.
        canvas.Box(new(-20, -48, 20, 48), Inks.Ink, 10);
        canvas.Box(new(-13, -41, 13, 17), Blood, 5);
        canvas.Box(new(-13, 20, 13, 40), Brass, 3);
        canvas.Restore();
    }

    /// <summary>
    /// Centred on the origin, so that a turn of the canvas spins it in place.
    /// </summary>
    private static SKRect Square(float size) => new(-size / 2, -size / 2, size / 2, size / 2);
}
