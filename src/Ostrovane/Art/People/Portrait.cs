using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Faces, cut out of paper and printed in ink, bone and one spot colour; light falls from the upper left.</summary>
internal static class Portrait
{
    /// <summary>The side of the square that portraits are designed in.</summary>
    public const float Box = 200;

    /// <summary>Where the head sits on the trunk.</summary>
    public static readonly Vector Neck = (100, 160);

    private static readonly SKRect Bust = new(-Box, -Box, 2 * Box, Box + 10);
    private static readonly string[] Layers = ["ears", "skull", "jaw", "eyes", "nose", "mouth", "front"];

    /// <summary>A head with its shoulders, as a cut-out with a hard shadow, in a square of that size.</summary>
    public static void Paint(SKCanvas canvas, Character who, float x, float y, float size, float rim = 4, float shadow = 5)
    {
        Enter(canvas, x, y, size);
        Draw(who, who.Spot).PaintCutOut(canvas, rim, (shadow, shadow * 0.8f));
        canvas.Restore();
    }

    /// <summary>The same in one ink, for somebody who is not known yet.</summary>
    public static void PaintSilhouette(SKCanvas canvas, Character who, float x, float y, float size, SKColor ink)
    {
        Enter(canvas, x, y, size);
        Draw(who, ink).PaintSilhouette(canvas, ink);
        canvas.Restore();
    }

    /// <summary>The shapes in the square of 200, back to front. The body goes on below it, down to the hips.</summary>
    private static Print Draw(Character who, SKColor spot)
    {
        var pose = Pose.Get("bust");
        var print = new Print();
        var enlarged = Outlines.Place(Neck, 0, Vector.Uniform(1 / Figure.HeadScale));
        print.Add(Figure.DrawBust(pose, who, spot), enlarged.PreConcat(Outlines.Shift(-pose.Neck)));
        return print;
    }

    /// <summary>The head as the pose turns it, or that part of hair and hood which hangs behind the shoulders.</summary>
    public static Print DrawHead(Character who, SKColor spot, Pose pose, bool isBehind)
    {
        var press = new Press(spot, who.Skin, edge: 6, shade: 8);
        foreach (var layer in isBehind ? ["behind"] : Layers)
        {
            var fitting = new Fitting(layer, path => pose.Look == 0 ? path : Outlines.Warped(path, Turned));
            var expression = pose.Expression.Select(Piece.Read).Where(piece => Stencils.Heads[piece.Name][0].Place == layer).ToArray();
            foreach (var (name, ink) in expression.Length > 0 ? expression : who.Head)
                press.Add(Stencils.Heads[name], ink, fitting);
        }
        return press.Print;

        // The middle of a face moves aside and its edges stay, as on a ball.
        Vector Turned(Vector point) => point + (pose.Look * 10 * Math.Max(0, 1 - MathF.Pow((point.X - Neck.X) / 40, 2)), 0);
    }

    private static void Enter(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(size / Box);
        canvas.ClipRect(Bust);
    }
}
