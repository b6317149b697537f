using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// Prints things in one spot colour. Lines, paper edge and light are the press's own, so they are the same for a large thing
/// and a small one, however it is turned.
/// </summary>
/// <param name="Line">The width of the ink line around each part.</param>
internal readonly record struct ThingPress(SKColor Spot, float Line)
{
    // How broad a part must be, in lines, to get a shaded side, and halftone dots beside that.
    private const float LeastShaded = 4;
    private const float LeastDotted = 26;

    private static readonly SKImage DotTile = DrawDot();
    private static readonly SKColor Steel = new(0xFFA9A3AC);
    private static readonly SKColor Iron = new(0xFF3E3947);

    /// <summary>The thing with a line around each part; cut out, it has a paper edge and a hard shadow as well.</summary>
    public void Print(SKCanvas canvas, Placement placement)
    {
        if (DrawPerson(placement) is { } person)
        {
            if (placement.Finish == Finish.Cut)
                person.PaintCutOut(canvas, Line * 1.2f, Vector.Uniform(Line * 1.6f));
            else
                person.Paint(canvas);
            return;
        }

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
    public void PrintFlat(SKCanvas canvas, Placement placement, SKColor ink)
    {
        if (DrawPerson(placement) is { } person)
        {
            person.PaintSilhouette(canvas, ink);
            return;
        }

        var parts = Lay(placement);
        foreach (var part in parts)
            canvas.Fill(part.Outline, ink);
        Clear(parts);
    }

    private static Thing.Part[] Lay(Placement placement)
    {
        var place = placement.Matrix();
        return [.. Thing.Get(placement.Name).Parts.Select(part => part.Placed(place))];
    }

    private Print? DrawPerson(Placement placement)
    {
        if (placement.Person is not var (who, pose))
            return null;
        var print = new Print();
        print.Add(Figure.Draw(pose, who, Spot), placement.Matrix());
        return print;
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

        var breadth = part.IsFlat || part.Ink == ThingInk.Ink ? 0 : Math.Min(part.Outline.Bounds.Width, part.Outline.Bounds.Height) / Line;
        if (breadth < LeastShaded && part.Marks.Count == 0)
            return;

        canvas.Save();
        canvas.ClipPath(part.Outline, antialias: true);
        using var shade = Draw.Filled(Shade(part.Ink));
        if (breadth > LeastDotted)
        {
            using var dots = Dots(shade.Color);
            PrintAwayFromLight(canvas, part.Outline, Line * breadth * 0.2f, dots);
        }
        if (breadth >= LeastShaded)
            PrintAwayFromLight(canvas, part.Outline, Line * Math.Min(breadth * 0.13f, 3), shade);
        foreach (var (outline, ink) in part.Marks)
            canvas.Fill(outline, Color(ink));
        canvas.Restore();
    }

    /// <summary>The light falls from the upper left: what the outline, moved that way, no longer covers lies in the shade.</summary>
    private static void PrintAwayFromLight(SKCanvas canvas, SKPath outline, float depth, SKPaint paint)
    {
        using var lit = Shapes.Moved(outline, -depth, -depth * 0.8f);
        lit.FillType = lit.FillType == SKPathFillType.EvenOdd ? SKPathFillType.InverseEvenOdd : SKPathFillType.InverseWinding;
        canvas.DrawPath(lit, paint);
    }

    private SKPaint Dots(SKColor ink)
    {
        var cell = Line * 2.3f / DotTile.Width;
        using var screen = DotTile.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear),
            SKMatrix.CreateScale(cell, cell).PostConcat(SKMatrix.CreateRotationDegrees(45)));
        using var tint = SKColorFilter.CreateBlendMode(ink, SKBlendMode.SrcIn);
        return new() { Shader = screen, ColorFilter = tint };
    }

    private static SKImage DrawDot()
    {
        using var surface = SKSurface.Create(new SKImageInfo(12, 12));
        surface.Canvas.Disc(6, 6, 4, Inks.Ink);
        return surface.Snapshot();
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
