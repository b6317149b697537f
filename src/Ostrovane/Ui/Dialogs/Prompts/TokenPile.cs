using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A large token to tap, the number of its kind in a circle, and a dashed ring while one more can be taken.</summary>
internal sealed class TokenPile(Action<SKCanvas, bool> paintToken) : SceneObject
{
    private static readonly Lettering CaptionLettering = Lettering.Title(20, spacing: 1);

    /// <summary>The dashed ring's radius. The rest keeps its proportions.</summary>
    public required float Radius
    {
        get;
        init
        {
            field = value;
            Size = (2 * value, 2 * value);
            Overflow = 32;
            HitTarget = true;
        }
    }

    public required float CountRadius { get; init; }

    public required Vector CountPlace { get; init; }

    /// <summary>Under the ring.</summary>
    public string Caption { get; init; } = "";

    public int Count { get; set => Restyle(ref field, value); }

    /// <summary>One more can be taken. Otherwise the token is grey.</summary>
    public bool IsOffered { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        if (IsOffered)
        {
            canvas.Disc(0, 0, Radius + 2, Inks.Gold.Faint(0.14f));
            using var ring = Shapes.Disc(0, 0, Radius);
            canvas.Dashes(ring, Inks.Gold, 5, 16, 9);
        }
        paintToken(canvas, !IsOffered);

        var (ground, place) = (IsOffered ? Inks.Bone : Inks.Ash, CountPlace);
        canvas.Disc(place.X, place.Y, CountRadius + 3, Inks.Ink);
        canvas.Disc(place.X, place.Y, CountRadius, ground);
        canvas.Text(Count.ToString(), place.X, place.Y, Lettering.Number(CountRadius * 1.55f), Inks.Ink, SKTextAlign.Center);
        canvas.Text(Caption, 0, Radius + 19, CaptionLettering, ground, SKTextAlign.Center);
    }
}
