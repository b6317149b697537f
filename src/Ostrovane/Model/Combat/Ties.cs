namespace Ostrovane.Model;

/// <summary>Rules name "the closest" or "the fewest". Several can tie for that: all of them are given, in their order.</summary>
internal static class Ties
{
    public static List<T> AllMaxBy<T>(this IEnumerable<T> candidates, Func<T, int> value) =>
        candidates.AllMinBy(candidate => -value(candidate));

    public static List<T> AllMinBy<T>(this IEnumerable<T> candidates, Func<T, int> value) =>
        candidates.GroupBy(value).MinBy(group => group.Key)?.ToList() ?? [];
}
