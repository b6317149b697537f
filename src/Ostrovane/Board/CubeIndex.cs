using System.Globalization;

namespace Ostrovane.Board;

/// <summary>The address of a space. Saves, stages and tutorial steps name a space by its text form, like [3,-1,-2].</summary>
internal readonly record struct CubeIndex(int x, int y, int z)
{
    public CubeIndex(int x, int y) : this(x, y, -x - y)
    {
    }

    public CubeIndex(string text) : this(Parse(text))
    {
    }

    private CubeIndex(int[] parts) : this(parts[0], parts[1], parts[2])
    {
    }

    public static CubeIndex operator +(CubeIndex a, CubeIndex b) => new(a.x + b.x, a.y + b.y, a.z + b.z);

    public static CubeIndex operator -(CubeIndex a, CubeIndex b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"[{x},{y},{z}]");

    private static int[] Parse(string text) =>
        [.. text[1..^1].Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture))];
}
