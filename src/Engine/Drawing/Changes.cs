using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>An entry as a frame shows it: the pixels that it may paint, and those in which it hides all that lies behind it.</summary>
internal readonly record struct Drawn(DisplayEntry Entry, int Look, SKRect Bounds, SKRectI Solid);

/// <summary>How two frames differ.</summary>
internal sealed class Changes
{
    /// <summary>What covers this part of the screen is large.</summary>
    private const float Large = 1 / 16f;

    private readonly SKRectI _screen;

    public Changes(ReadOnlySpan<Drawn> before, ReadOnlySpan<Drawn> now, SKSizeI pixels)
    {
        _screen = SKRectI.Create(pixels);
        var same = before.CommonPrefixLength(now);
        var places = new Dictionary<SceneObject, int>(before.Length - same);
        for (var i = same; i < before.Length; i++)
            places[before[i].Entry.Object] = i;

        var furthest = -1;
        for (var i = same; i < now.Length; i++)
        {
            if (places.Remove(now[i].Entry.Object, out var place))
            {
                furthest = Math.Max(furthest, place);
                if (place == furthest && before[place] == now[i])
                    continue;
                Add(OnScreen(before[place]));
            }
            var area = OnScreen(now[i]);
            Add(area);
            if (SizeOf(area) > Large * SizeOf(_screen))
                FirstLarge ??= i;
        }
        foreach (var place in places.Values)
            Add(OnScreen(before[place]));
    }

    /// <summary>Where they differ, merged where the places overlap.</summary>
    public List<SKRectI> Areas { get; } = [];

    /// <summary>The back-most large entry that has come or changed.</summary>
    public int? FirstLarge { get; }

    private SKRectI OnScreen(in Drawn drawn) => SKRectI.Intersect(_screen, SKRectI.Ceiling(drawn.Bounds, outwards: true));

    private void Add(SKRectI area)
    {
        if (area.Width <= 0 || area.Height <= 0)
            return;
        for (var i = 0; i < Areas.Count; i++)
        {
            // Two areas become one when that leaves little to paint in vain.
            var both = SKRectI.Union(Areas[i], area);
            if (SizeOf(both) > 1.2f * (SizeOf(Areas[i]) + SizeOf(area)))
                continue;
            area = both;
            Areas.RemoveAt(i);
            i = -1;
        }
        Areas.Add(area);
    }

    private static float SizeOf(SKRectI area) => (float)area.Width * area.Height;
}
