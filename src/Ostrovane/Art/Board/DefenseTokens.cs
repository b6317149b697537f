/*
 * Draws a defense token as a design about 100 units wide around the origin, which Paint moves and
 * scales to the place and size asked for. The random kind goes to Shield, the others to Token.
 * Both paint from the outside in, so that each smaller shape leaves a rim of the one before it.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The tokens of defense: each kind has its shape, its ink and its sign, so that no colour has to be known.</summary>
internal static class DefenseTokens
{
    public static void Paint(SKCanvas canvas, Defense.Type kind, float x, float y, float size, bool isGrey = false)
    {
        canvas.Save();
        // Moving comes before scaling, so x and y stay in the caller's units and only the design
        // shrinks or grows.
        canvas.Translate(x, y);
        canvas.Scale(size / 100);
        if (kind == Defense.Type.Random)
            Shield(canvas);
        else
            Token(canvas, kind, isGrey);
        canvas.Restore();
    }

    private static void Token(SKCanvas canvas, Defense.Type kind, bool isGrey)
    {
        // The cast goes by number, so a kind that gets here must have the same value in both
        // enums.
        var (ink, icon) = Kinds.Of((Attack.Type)kind);
        var bone = isGrey ? Inks.Bone.Darker(0.5f) : Inks.Bone;
        ink = isGrey ? ink.Darker(0.6f) : ink;
        switch (kind)
        {
            case Defense.Type.Punch:
                canvas.Box(new(-50, -50, 50, 50), Inks.Ink, 20);
                canvas.Box(new(-44, -44, 44, 44), bone, 16);
                canvas.Box(new(-36, -36, 36, 36), ink, 10);
                canvas.Icon(icon, 0, 0, 56, bone);
                break;
            case Defense.Type.Kick:
                canvas.Save();
                canvas.RotateDegrees(45);
                canvas.Box(new(-43, -43, 43, 43), Inks.Ink, 12);
                canvas.Box(new(-37.4f, -37.4f, 37.4f, 37.4f), bone, 8.6f);
                canvas.Box(new(-30, -30, 30, 30), ink, 5);
                // The turn ends before the icon, which leans by its own 14 degrees and not by the
                // square's 45.
                canvas.Restore();
                canvas.Icon(icon, 0, 0, 50, bone, turn: 14);
                break;
            default:
                canvas.Disc(0, 0, 52, Inks.Ink);
                canvas.Disc(0, 0, 46, bone);
                canvas.Disc(0, 0, 37.5f, ink);
                canvas.Icon(icon, 0, 0, 56, bone);
                break;
        }
    }

    /// <summary>Any kind: a grey shield with a question mark.</summary>
    private static void Shield(SKCanvas canvas)
    {
        // The shield with the wider outline must come first: its edge shows around the second one,
        // which covers the rest.
        canvas.Icon("Shield", 0, 0, 112, Inks.Bone, 20);
        canvas.Icon("Shield", 0, 0, 112, new(0xFF6B6478), 10, outlineInk: Inks.Bone);
        canvas.Text("?", 0, 0, Lettering.Number(56), Inks.Bone, SKTextAlign.Center);
    }
}
