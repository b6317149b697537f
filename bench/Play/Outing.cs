namespace Ostrovane.Bench;

/// <summary>What the random player sets out to play.</summary>
/// <param name="Kind">The word by which the bench is asked for such games.</param>
internal abstract record Outing(string Kind)
{
    /// <summary>So many seeds in a row hold every kind of game.</summary>
    public const int Cycle = 11;

    public static IEnumerable<string> Kinds => Enumerable.Range(0, Cycle).Select(seed => ForSeed(seed).Kind).Distinct();

    /// <summary>The parts of stories and challenges take turns, so that none is left to luck.</summary>
    public static Outing ForSeed(int seed)
    {
        var (round, place) = Math.DivRem(Math.Abs(seed), Cycle);
        return place switch
        {
            0 or 1 or 2 => Matchup.Pick(seed),
            3 => new QuickStart(),
            4 or 5 or 6 or 7 => StoryPart.All[(4 * round + place - 4) % StoryPart.All.Length],
            8 => ChallengePart.All[round % ChallengePart.All.Length],
            _ => new Sandbox(Matchup.Pick(seed)),
        };
    }
}

internal sealed record QuickStart() : Outing("quick")
{
    public override string ToString() => "quick start";
}

/// <summary>An arcade game in which the editor is started and stopped again and again.</summary>
internal sealed record Sandbox(Matchup Matchup) : Outing("sandbox")
{
    public override string ToString() => $"sandbox, {Matchup}";
}
