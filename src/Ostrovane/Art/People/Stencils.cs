using System.Globalization;
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// One shape of a portrait: where it belongs, its ink, the width of its line (0 fills it) and its outline. One that is
/// inside is printed only within the last shape that is not.
/// </summary>
internal sealed record Stencil(string Place, string Ink, float Line, SKPath Path, bool IsInside);

/// <summary>The shapes that all portraits are put together from, by names such as "hair pony".</summary>
internal static class Stencils
{
    private const float Corner = 7;

    private static readonly Lazy<Dictionary<string, Stencil[]>> All = new(Read);

    public static Stencil[] Get(string name) => All.Value.GetValueOrDefault(name, []);

    public static bool Has(string name) => All.Value.ContainsKey(name);

    public static IEnumerable<string> Names(string kind) =>
        All.Value.Keys.Where(name => name.StartsWith(kind, StringComparison.Ordinal)).Select(name => name[(kind.Length + 1)..]);

    private static Dictionary<string, Stencil[]> Read()
    {
        var sections = new Dictionary<string, List<Stencil>>();
        List<Stencil> section = [];
        foreach (var line in ArtFiles.Lines("shapes.txt"))
        {
            if (line.StartsWith('#'))
                sections[line[2..]] = section = [];
            else if (line.Split('\t') is [var place, var ink, var way, var path])
                section.Add(new(place.TrimEnd('>'), ink, LineWidth(way), ReadPath(path, way == "rounded"), place.EndsWith('>')));
        }
        return sections.ToDictionary(named => named.Key, named => named.Value.ToArray());
    }

    private static float LineWidth(string way) => way.StartsWith("line ", StringComparison.Ordinal) ? Number(way[5..]) : 0;

    private static SKPath ReadPath(string text, bool isRounded)
    {
        var path = text.Split(' ') switch
        {
            ["circle", var x, var y, var radius] => Shapes.Disc(Number(x), Number(y), Number(radius)),
            ["icon", var name, var x, var y, var size] => Icons.Path(name, Number(x), Number(y), Number(size)),
            _ => SKPath.ParseSvgPathData(text),
        };
        return isRounded ? Shapes.RoundCorners(path, Corner) : path;
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
