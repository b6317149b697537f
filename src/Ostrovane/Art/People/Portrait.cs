using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Faces, cut out of paper and printed in ink, bone and one spot colour; light falls from the upper left.</summary>
internal static class Portrait
{
    /// <summary>The side of the square that portraits are designed in.</summary>
    public const float Box = 200;

    /// <summary>A head with its shoulders, as a cut-out with a hard shadow, in a square of that size.</summary>
    public static void Paint(SKCanvas canvas, Character who, float x, float y, float size, SKColor? spot = null, float rim = 4, float shadow = 5)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / Box);
        Draw(who, spot ?? who.Spot).PaintCutOut(canvas, rim, (shadow, shadow * 0.8f));
        canvas.Restore();
    }

    /// <summary>The same in one ink, for somebody who is not known yet.</summary>
    public static void PaintSilhouette(SKCanvas canvas, Character who, float x, float y, float size, SKColor ink)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / Box);
        Draw(who, ink).PaintSilhouette(canvas, ink);
        canvas.Restore();
    }

    /// <summary>The shapes in the square of 200, back to front.</summary>
    public static Print Draw(Character who, SKColor spot, bool isHeadOnly = false)
    {
        var print = new Print();
        Stencil[] head = Stencils.Get($"head {who.Head}"), hair = Stencils.Get($"hair {who.Hair}");
        Stencil[] gear = [.. who.GearPieces.SelectMany(piece => GearFor(piece, who.Head))];
        var hidesEars = who.Hair == "curtain" || who.Wears("hood") || who.Wears("lucha") || who.Wears("helmet");

        Add(hair, "behind");
        Add(gear, "behind");
        if (!isHeadOnly)
            Add(head, "body");
        if (!hidesEars)
            Add(head, "ears");
        Add(head, "head");
        Add(head, "face");
        Add(who.Wears("teeth") ? gear : head, "mouth");
        Add(hair, "front");
        Add(gear, "front");
        return print;

        void Add(Stencil[] stencils, string place)
        {
            SKPath? outline = null;
            foreach (var (_, ink, line, path, isInside) in stencils.Where(stencil => stencil.Place == place))
            {
                print.Add(path, Mixed(ink, spot), line, isInside ? outline : null);
                if (!isInside)
                    outline = path;
            }
        }
    }

    /// <summary>Some pieces have a shape of their own for a head that is larger than most.</summary>
    private static Stencil[] GearFor(string piece, string head) =>
        Stencils.Has($"gear {piece} {head}") ? Stencils.Get($"gear {piece} {head}") : Stencils.Get($"gear {piece}");

    private static SKColor Mixed(string ink, SKColor spot) => ink switch
    {
        "ink" => Inks.Ink,
        "bone" => Inks.Bone,
        "deep" => spot.Darker(0.45f),
        _ => spot,
    };
}
