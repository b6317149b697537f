/*
 * Turns the outcome of a part into a small mark: a coloured shape with a check or a cross. Paint
 * maps a picture's name to a sprite of fixed size and gives null for a name it does not know,
 * while Hexagon draws directly on a canvas the caller already has. Where a result can be null,
 * that means undecided, and the shape then stays without a sign.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>How the parts of challenges and stories went.</summary>
internal static class PartMarks
{
    /// <summary>
    /// These two colour the hexagon and the disc; the square and the burst take theirs from Inks.
    /// </summary>
    private static readonly SKColor Won = new(0xFF2FA866);
    private static readonly SKColor Failed = new(0xFFD42B20);

    /// <summary>The marks of a challenge's part in a row and beside the reason, and that beside a story's.</summary>
    public static Sprite? Paint(string path, string name) => name switch
    {
        "SquareOpen" => Pictures.Centered(path, 52, canvas => Square(canvas, null)),
        "SquareWon" => Pictures.Centered(path, 52, canvas => Square(canvas, true)),
        "SquareFailed" => Pictures.Centered(path, 52, canvas => Square(canvas, false)),
        "BurstWon" => Pictures.Centered(path, 136, canvas => Burst(canvas, true)),
        "BurstFailed" => Pictures.Centered(path, 136, canvas => Burst(canvas, false)),
        "DiscWon" => Pictures.Centered(path, 44, canvas => Disc(canvas, true)),
        "DiscFailed" => Pictures.Centered(path, 44, canvas => Disc(canvas, false)),
        _ => null,
    };

    /// <summary>A part of a story: won, failed, or not played yet and then in an ink of its own.</summary>
    public static void Hexagon(SKCanvas canvas, float x, float y, float radius, bool? result, SKColor open)
    {
        canvas.Hexagon(x, y, radius, Inks.Ink);
        // The smaller hexagon leaves a rim of ink: at radius 30 the fill reaches 24.9.
        canvas.Hexagon(x, y, radius * 0.83f, result switch { true => Won, false => Failed, _ => open });
        // The pattern fails only for null, so a failed part enters too and gets its cross.
        if (result is { } isWon)
            canvas.Icon(Sign(isWon), x, y, radius * 1.04f, Inks.Bone);
    }

    private static void Square(SKCanvas canvas, bool? result)
    {
        // The outer tape is 46 wide in a picture of 52, which leaves room for its lean; the inner
        // one is 4 smaller on each side.
        const float lean = 0.6f, half = 23, line = 4;
        canvas.Tape(new(-half, -half, half, half), Inks.Ink, lean, lean);
        var ink = result switch { true => Inks.Success, false => Inks.Danger, _ => Inks.Raised };
        canvas.Tape(new(line - half, line - half, half - line, half - line), ink, lean, lean);
        if (result is { } isWon)
            canvas.Icon(Sign(isWon), 0, 0, 30, Inks.Bone, 5);
    }

    private static void Burst(SKCanvas canvas, bool isWon)
    {
        // A radius of 66 makes 132 across, just inside the picture of 136.
        canvas.Burst(0, 0, 66, 50, 12, Inks.Ink, 0.1f);
        canvas.Burst(0, 0, 58, 44, 12, isWon ? Inks.Success : Inks.Danger, 0.1f);
        canvas.Icon(Sign(isWon), 0, 0, 64, Inks.Bone, 8);
    }

    private static void Disc(SKCanvas canvas, bool isWon)
    {
        // Fills its picture of 44 from edge to edge, so a larger radius would be cut off.
        canvas.Disc(0, 0, 22, isWon ? Won : Failed);
        canvas.Icon(Sign(isWon), 0, 0, 30, Inks.Bone);
    }

    private static string Sign(bool isWon) => isWon ? "CheckBold" : "CloseThick";
}
