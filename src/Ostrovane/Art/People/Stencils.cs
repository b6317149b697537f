using System.Collections.Concurrent;
using SkiaSharp;
using static Ostrovane.Art.ArtFiles;

namespace Ostrovane.Art;

/// <summary>How a stencil is printed. What is cut has an edge and a shaded side; cloth is cut in one with the cloth across the joint.</summary>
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

    public Stencil[] this[string name] => _read.GetOrAdd(name, _ =>
        [.. _sections.Value[name].Select(line => line.Split('\t')).Where(columns => columns.Length > 1).Select(Read)]);

    public IEnumerable<string> Names => _sections.Value.Keys;

    private Stencil Read(string[] columns)
    {
        var (place, words) = (columns[0], columns[2].Split(' '));
        var way = Enum.Parse<Way>(words[0], ignoreCase: true);
        return new(place.TrimEnd('>'), columns[1], way, way == Way.Line ? Number(words[1]) : 0, ReadPath(columns[3], way), place.EndsWith('>'));
    }

    private SKPath ReadPath(string text, Way way) => text.Split(' ') switch
    {
        ["both", ..] => WithMirrorImage(ReadPath(text["both ".Length..], way), way),
        ["rounded", ..] => Shapes.RoundCorners(ReadPath(text["rounded ".Length..], way), 7),
        ["like", var name] => this[name][0].Path,
        ["circle", var x, var y, var radius] => Shapes.Disc(Number(x), Number(y), Number(radius)),
        ["dots", var radius, .. var points] => Outlines.Joined(points.Select(Point).Select(at => Shapes.Disc(at.X, at.Y, Number(radius)))),
        ["star", var x, var y, var outer, var inner, var points] =>
            Shapes.Star(Number(x), Number(y), Number(outer), Number(inner), (int)Number(points)),
        ["icon", var name, var x, var y, var size] => Icons.Path(name, Number(x), Number(y), Number(size)),
        _ => SKPath.ParseSvgPathData(text) ?? throw new FormatException(text),
    };

    private SKPath WithMirrorImage(SKPath half, Way way)
    {
        var other = Shapes.Mirrored(half, axis);
        return way == Way.Line ? Outlines.Joined([half, other]) : half.Op(other, SKPathOp.Union);
    }
}
