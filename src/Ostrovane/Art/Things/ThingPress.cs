using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// Prints things in one spot colour. Lines, paper edge and light are the press's own, so they are the same for a large thing
/// and a small one, however it is turned.
/// </summary>
/// <param name="Line">The width of the ink line around each part.</param>
internal readonly record struct ThingPress(SKColor Spot, float Line)
{
    private static readonly SKColor Steel = new(0xFFA9A3AC);
    private static readonly SKColor Iron = new(0xFF4A4552);

    /// <summary>The thing with a line around each part; cut out, it has a paper edge and a hard shadow as well.</summary>
    public void Print(SKCanvas canvas, Placement placement)
    {
        var parts = Lay(placement);
        if (placement.Finish == Finish.Cut)
        {
            canvas.Save();
            canvas.Translate(Line * 2, Line * 2);
            Silhouette(canvas, parts, Inks.Ink, Line * 2.4f);
            canvas.Restore();
            Silhouette(canvas, parts, Inks.Bone, Line * 2.4f);
        }
        foreach (var part in parts)
            Print(canvas, part);
        Clear(parts);
    }

    /// <summary>Only the shape of the thing, in one ink.</summary>
    public static void PrintFlat(SKCanvas canvas, Placement placement, SKColor ink)
    {
        var parts = Lay(placement);
        foreach (var part in parts)
            canvas.Fill(part.Outline, ink);
        Clear(parts);
    }

    private static Thing.Part[] Lay(Placement placement)
    {
        var thing = Thing.Get(placement.Name);
        var place = placement.Matrix(thing.Bounds);
        return [.. thing.Parts.Select(part => part.Placed(place))];
    }

    private static void Clear(Thing.Part[] parts)
    {
        foreach (var part in parts)
        {
            part.Outline.Dispose();
            part.Marks.ForEach(mark => mark.Outline.Dispose());
        }
    }

    /// <summary>Only the edges: the parts themselves cover all that lies within.</summary>
    private static void Silhouette(SKCanvas canvas, Thing.Part[] parts, SKColor ink, float rim)
    {
        using var paint = Draw.Lined(ink, 2 * rim);
        foreach (var part in parts.Where(part => !part.IsFlat))
            canvas.DrawPath(part.Outline, paint);
    }

    private void Print(SKCanvas canvas, Thing.Part part)
    {
        if (!part.IsFlat)
            canvas.Line(part.Outline, Inks.Ink, 2 * Line);
        canvas.Fill(part.Outline, Color(part.Ink));

        var bounds = part.Outline.Bounds;
        var depth = part.IsFlat || part.Ink == ThingInk.Ink ? 0 : Math.Min(Math.Min(bounds.Width, bounds.Height) * 0.13f, Line * 2.6f);
        var isShaded = depth > Line * 0.5f;
        if (!isShaded && part.Marks.Count == 0)
            return;

        canvas.Save();
        canvas.ClipPath(part.Outline, antialias: true);
        if (isShaded)
        {
            // The light falls from the upper left: what the part, moved that way, no longer covers lies in the shade.
            canvas.DrawColor(Shade(part.Ink));
            canvas.Translate(-depth * 0.8f, -depth);
            canvas.Fill(part.Outline, Color(part.Ink));
            canvas.Translate(depth * 0.8f, depth);
        }
        foreach (var (outline, ink) in part.Marks)
            canvas.Fill(outline, Color(ink));
        canvas.Restore();
    }

    private SKColor Color(ThingInk ink) => ink switch
    {
        ThingInk.Bone => Inks.Bone,
        ThingInk.Spot => Spot,
        ThingInk.Deep => Spot.Darker(0.48f),
        ThingInk.Pale => Spot.Paler(0.5f),
        ThingInk.Steel => Steel.Mix(Spot, 0.14f),
        ThingInk.Iron => Iron.Mix(Spot, 0.12f),
        ThingInk.Gold => Inks.Gold,
        _ => Inks.Ink,
    };

    private SKColor Shade(ThingInk ink) => ink switch
    {
        ThingInk.Bone => Spot.Paler(0.52f),
        ThingInk.Pale => Spot.Paler(0.1f),
        ThingInk.Gold => Inks.Gold.Mix(Inks.DangerButton, 0.3f),
        _ => Color(ink).Darker(0.36f),
    };
}
