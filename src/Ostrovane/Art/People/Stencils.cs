using System.Collections.Concurrent;
using SkiaSharp;
using static Ostrovane.Art.ArtFiles;

namespace Ostrovane.Art;

/// <summary>What is cut has an edge and a shaded side; cloth is cut in one with the cloth across the joint.</summary>
internal enum Way { Fill, Line, Edged, Cut, Cloth }

/// <summary>One shape of a person. One that is inside is printed only within the last shape that is not.</summary>
internal sealed record Stencil(string Place, string Ink, Way Way, float Line, SKPath Path, bool IsInside);

/// <summary>A file of named shapes, which explains its own form. Each is read when it is first needed.</summary>
internal sealed class Stencils(string file, float axis)
{
    public static readonly Stencils Heads = new("heads.txt", axis: Portrait.Box / 2);
    public static readonly Stencils Wardrobe = new("wardrobe.txt", axis: 0);
    public static readonly Stencils Props = new("props.txt", axis: 0);
    public static readonly Stencils Marks = new("marks.txt", axis: 0);

    private readonly Lazy<Dictionary<string, List<string>>> _sections = new(() => Sections(file));
    private readonly ConcurrentDictionary<string, Stencil[]> _read = new();

    public Stencil[] this[string name] => _read.GetOrAdd(name, _ => [.. _sections.Value[name].Select(Read)]);

    public IEnumerable<string> Names => _sections.Value.Keys;

    private Stencil Read(string line)
    {
        var columns = line.Split('\t');
        var (place, words) = (columns[0], columns[2].Split(' '));
        var way = Enum.Parse<Way>(words[0], ignoreCase: true);
        var isLine = way == Way.Line;
        var reader = new OutlineReader(axis, Unites: !isLine);
        var path = columns[3].Split(' ') is ["like", var name] ? this[name][0].Path : reader.Read(columns[3]);
        return new(place.TrimEnd('>'), columns[1], way, isLine ? Number(words[1]) : 0, path, IsInside: place.EndsWith('>'));
    }
}
