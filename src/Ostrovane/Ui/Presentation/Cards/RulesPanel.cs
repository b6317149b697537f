/*
 * Paints an ink shape first and the paper over it, 9 lower, so that a strip of ink remains along
 * the leaning edge. A pattern, stripes or halftone, comes last. Without Paper nothing is painted.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The paper that the rules are printed on; its upper edge leans.</summary>
internal sealed class RulesPanel : SceneObject
{
    /// <summary>
    /// The paper's edge starts 30 below the top at the left and ends a fifth of that, 6, above it
    /// at the right.
    /// </summary>
    private const float Lean = 30;

    public CardInks? Paper { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        if (Paper == null)
            return;

        var (left, top, right, bottom) = (-Width / 2, -Height / 2, Width / 2, Height / 2);
        canvas.Polygon(Inks.Ink, (left, top + Lean - 9), (right, top - Lean * 0.2f - 9), (right, bottom), (left, bottom));
        using var paper = Shapes.Polygon((left, top + Lean), (right, top - Lean * 0.2f), (right, bottom), (left, bottom));
        canvas.Fill(paper, Paper.Panel);
        // The clip keeps the pattern inside the slanted paper; Restore lifts it again.
        canvas.Save();
        canvas.ClipPath(paper, antialias: true);
        if (Paper.HasHazard)
            canvas.Stripes(new SKRect(left, bottom - 14, right, bottom), 26, 11, Inks.Gold);
        else
            canvas.Halftone(new SKRect(-Width * 0.05f, top, right, bottom), 13, Paper.Panel.Mix(Paper.Spot, 0.28f),
                direction: 50, from: 0.42f, to: 1.5f);
        canvas.Restore();
    }
}
