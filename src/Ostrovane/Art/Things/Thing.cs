using System.Collections.Concurrent;
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Ink and bone, the spot with its two tints, steel between ink and bone, and gold for what burns or shines.</summary>
internal enum ThingInk { Ink, Bone, Spot, Deep, Pale, Steel, Iron, Gold }

/// <summary>A drawing of the stock: solid parts, back to front, each with the marks that are printed on it.</summary>
internal sealed class Thing
{
    private static readonly string[] Files = ["arms.txt", "bodies.txt", "beasts.txt", "forces.txt", "goods.txt", "places.txt"];
    private static readonly Lazy<Dictionary<string, List<string>>> Texts = new(() => Files.SelectMany(ArtFiles.Sections).ToDictionary());
    private static readonly ConcurrentDictionary<string, Thing> Stock = new();
    private static readonly OutlineReader Reader = new(Axis: 50);

    private readonly List<Part> _parts = [];

    private Thing(string name)
    {
        foreach (var line in Texts.Value[name])
            Add(line);
        Bounds = _parts.Select(part => part.Outline.TightBounds).Aggregate(SKRect.Union);
    }

    public static IEnumerable<string> Names => Texts.Value.Keys;

    public IReadOnlyList<Part> Parts => _parts;

    /// <summary>The names of the things that are drawn as a part of this one.</summary>
    public List<string> Borrowed { get; } = [];

    public SKRect Bounds { get; }

    public static Thing Get(string name) => Stock.GetOrAdd(name, _ => new(name));

    private void Add(string line)
    {
        var words = line.Split(' ');
        if (words[0] == "with")
        {
            var placement = Placement.Read(words[1..]);
            Borrowed.Add(placement.Name);
            _parts.AddRange(Get(placement.Name)._parts.Select(part => part.Placed(placement.Matrix())));
            return;
        }

        var ink = Enum.Parse<ThingInk>(words[0].TrimEnd('>', '.'), ignoreCase: true);
        var isStroke = ArtFiles.IsNumber(words[1]);
        var outline = Reader.Read(string.Join(' ', words[(isStroke ? 2 : 1)..]), isStroke ? ArtFiles.Number(words[1]) : 0);
        if (words[0].EndsWith('>'))
            _parts[^1].Marks.Add((outline, ink));
        else
            _parts.Add(new(outline, ink, IsFlat: words[0].EndsWith('.'), []));
    }

    /// <param name="IsFlat">It has neither a line around it nor a shaded side.</param>
    internal sealed record Part(SKPath Outline, ThingInk Ink, bool IsFlat, List<(SKPath Outline, ThingInk Ink)> Marks)
    {
        public Part Placed(SKMatrix place) =>
            new(Shapes.Placed(Outline, place), Ink, IsFlat, [.. Marks.Select(mark => (Shapes.Placed(mark.Outline, place), mark.Ink))]);
    }
}
