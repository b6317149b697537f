/*
 * Wraps a seeded Random, whose results repeat only while the same calls come in the same order.
 */
namespace Ostrovane.Engine;

/// <summary>A source of chance: the same seed gives the same game.</summary>
public sealed class GameRandom(int seed)
{
    private readonly Random _random = new(seed);

    /// <summary>
    /// An empty range gives min instead of failing: Range(3, 3) asks for Next(3, 4), which is 3.
    /// </summary>
    public int Range(int min, int maxExclusive) => _random.Next(min, Math.Max(min + 1, maxExclusive));

    public float Range(float min, float max) => min + (max - min) * _random.NextSingle();

    public T Pick<T>(IReadOnlyList<T> items) => items[Range(0, items.Count)];

    public void Shuffle<T>(IList<T> items)
    {
        for (var last = items.Count - 1; last > 0; last--)
        {
            // An item may be swapped with itself; without the + 1 none could stay in place.
            var other = _random.Next(last + 1);
            (items[last], items[other]) = (items[other], items[last]);
        }
    }

    internal string Guid()
    {
        Span<byte> bytes = stackalloc byte[16];
        _random.NextBytes(bytes);
        return Convert.ToHexStringLower(bytes);
    }
}
