namespace Ostrovane.Decks;

/// <summary>Rules name "the farthest" or "the fewest". Several can tie for that, and then the player chooses among them.</summary>
internal static class Ties
{
    public static List<T> AllMaxBy<T>(this IEnumerable<T> candidates, Func<T, int> value) => candidates.AllMinBy(candidate => -value(candidate));

    public static List<T> AllMinBy<T>(this IEnumerable<T> candidates, Func<T, int> value)
    {
        var valued = candidates.Select(candidate => (candidate, value: value(candidate))).ToList();
        return [.. valued.Where(entry => entry.value == valued.Min(other => other.value)).Select(entry => entry.candidate)];
    }
}
