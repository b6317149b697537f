using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// Inked shapes, back to front. They can be printed in their inks, or all in one ink and grown by a rim: the paper edge
/// of a cut-out, its hard shadow, a silhouette.
/// </summary>
internal sealed class Print
{
    private readonly List<Shape> _shapes = [];

    /// <summary>Adds a filled shape, or its line of that width. What is only a part of another shape is printed inside that.</summary>
    public void Add(SKPath path, SKColor ink, float line = 0, SKPath? inside = null) => _shapes.Add(new(path, ink, line, inside));

    public void Add(Print other, SKMatrix place)
    {
        Dictionary<SKPath, SKPath> placed = [];
        foreach (var (path, ink, line, inside) in other._shapes)
            Add(Placed(path), ink, line * place.MapRadius(1), inside == null ? null : Placed(inside));

        SKPath Placed(SKPath path) => placed.GetValueOrDefault(path) ?? (placed[path] = Shapes.Placed(path, place));
    }

    public void Paint(SKCanvas canvas)
    {
        foreach (var (path, ink, line, inside) in _shapes)
        {
            if (inside != null)
            {
                canvas.Save();
                canvas.ClipPath(inside, antialias: true);
            }
            if (line > 0)
                canvas.Line(path, ink, line);
            else
                canvas.Fill(path, ink);
            if (inside != null)
                canvas.Restore();
        }
    }

    public void PaintSilhouette(SKCanvas canvas, SKColor ink, float rim = 0)
    {
        SKPath? lined = null;
        foreach (var (path, _, line, inside) in _shapes)
        {
            // What lies inside another shape adds nothing to the outline.
            if (inside != null)
                continue;
            if (line == 0)
                canvas.Fill(path, ink);

            // A shape that fills its own line has its rim from that.
            if (line + rim > 0 && (line > 0 || path != lined))
                canvas.Line(path, ink, line + 2 * rim);
            lined = path;
        }
    }

    /// <summary>The print cut out of bone paper, with a hard shadow.</summary>
    public void PaintCutOut(SKCanvas canvas, float rim, Vector shadow)
    {
        if (shadow != Vector.Zero)
        {
            canvas.Save();
            canvas.Translate(shadow.X, shadow.Y);
            PaintSilhouette(canvas, Inks.Ink, rim);
            canvas.Restore();
        }
        PaintSilhouette(canvas, Inks.Bone, rim);
        Paint(canvas);
    }

    private readonly record struct Shape(SKPath Path, SKColor Ink, float Line, SKPath? Inside);
}
