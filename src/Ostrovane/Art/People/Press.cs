using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>How the stencils of one place, such as "thigh", are laid on a body.</summary>
internal readonly record struct Fitting(string Place, Func<SKPath, SKPath> Fit)
{
    public Fitting(string place, SKMatrix matrix)
        : this(place, path => Shapes.Placed(path, matrix))
    {
    }
}

/// <summary>Prints stencils in ink, bone and the tones of one spot colour; light falls from the upper left.</summary>
/// <param name="edge">The width of the line around a shape, half of which shows.</param>
/// <param name="shade">The width of its shaded side.</param>
internal sealed class Press(SKColor spot, string skin, float edge, float shade)
{
    public Print Print { get; } = new();

    /// <summary>What a piece has at those places; its own ink is the one that its wearer chose.</summary>
    public void Add(Stencil[] piece, string own, params Fitting[] fittings)
    {
        var parts = fittings
            .SelectMany(at => piece.Where(stencil => stencil.Place == at.Place).Select(stencil => (stencil, path: at.Fit(stencil.Path))))
            .ToLookup(part => part.stencil.Way == Way.Cloth);
        SKPath? outline = null;
        if (parts.Contains(true))
            Cut(outline = Outlines.Joined(parts[true].Select(part => part.path)), Named(parts[true].First().stencil.Ink), null);

        foreach (var (stencil, path) in parts[false])
        {
            var inside = stencil.IsInside ? outline : null;
            if (stencil.Way == Way.Edged)
                Print.Add(path, Inks.Ink, edge, inside);
            if (stencil.Way == Way.Cut)
                Cut(path, Named(stencil.Ink), inside);
            else
                Print.Add(path, Tone(Named(stencil.Ink), spot), stencil.Line, inside);
            if (!stencil.IsInside)
                outline = path;
        }

        string Named(string ink) => (ink == "other" ? Against(own) : ink == "own" ? own : ink) is var name && name == "skin" ? skin : name;
    }

    /// <summary>An ink that shows on another.</summary>
    private static string Against(string ink) => ink is "ink" or "deep" ? "spot" : "ink";

    private void Cut(SKPath path, string ink, SKPath? inside)
    {
        // Black cloth has no darker side: it catches a narrow light instead.
        var (under, step) = ink switch
        {
            "ink" => (spot, shade * 0.55f),
            "bone" => (spot.Paler(0.3f), -shade),
            "pale" => (spot, -shade),
            _ => (Tone(ink, spot).Darker(0.45f), -shade),
        };
        Print.Add(path, Inks.Ink, edge, inside);
        Print.Add(path, under, inside: inside);
        Print.Add(Shapes.Moved(path, step, step * 0.8f), Tone(ink, spot), inside: path);
    }

    /// <summary>An ink by the name that the stencils have for it.</summary>
    public static SKColor Tone(string ink, SKColor spot) => ink switch
    {
        "ink" => Inks.Ink,
        "deep" => spot.Darker(0.45f),
        "spot" => spot,
        "pale" => spot.Paler(0.55f),
        "bone" => Inks.Bone,
        "gold" => Inks.Gold,
        _ => throw new ArgumentOutOfRangeException(nameof(ink), ink, "No such ink."),
    };
}
