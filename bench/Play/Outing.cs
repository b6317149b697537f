namespace Ostrovane.Bench;

/// <summary>What the random player sets out to play.</summary>
internal abstract record Outing
{
    /// <summary>So many seeds in a row hold every kind of game.</summary>
    public const int Cycle = 11;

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

internal sealed record QuickStart : Outing
{
    public override string ToString() => "quick start";
}

/// <summary>An arcade game in which the editor is started and stopped again and again.</summary>
internal sealed record Sandbox(Matchup Matchup) : Outing
{
    public override string ToString() => $"sandbox, {Matchup}";
}
