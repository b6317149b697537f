using SkiaSharp;
using static Ostrovane.Model.Defense.Type;

namespace Ostrovane.Art;

/// <summary>The mark of the damage that a fighter's own dice deal. Those who deal none of the three kinds say so in their rules.</summary>
internal static class AttackMarks
{
    /// <param name="side">The fighter's name, followed by "Reverse" where his charged side has a mark of its own.</param>
    public static Defense.Type? KindOf(string side) => side switch
    {
        "Kyoryu" or "Brandon" or "Dmitri" or "Axel" or "Rhys" or "Max" or "KemonoReverse" => Punch,
        "Megan" or "Shadow" or "YingHuaReverse" => Kick,
        "Gabriel" or "YingHua" or "Kemono" or "TigerAzules" => Grapple,
        _ => null,
    };

    public static Sprite? Paint(string path, string side) =>
        KindOf(side) is { } kind ? Pictures.Square(path, 96, canvas => DefenseTokens.Paint(canvas, kind, 0, 0, 94))
        : side == "AhLong" ? Pictures.Square(path, 96, AnyKind)
        : null;

    /// <summary>The player chooses.</summary>
    private static void AnyKind(SKCanvas canvas)
    {
        DefenseTokens.Paint(canvas, Kick, 0, -19, 54);
        DefenseTokens.Paint(canvas, Punch, -25, 24, 48);
        DefenseTokens.Paint(canvas, Grapple, 24, 23, 49);
    }
}
