using System.Collections.Concurrent;

namespace Ostrovane.Bench;

/// <summary>Many random games, on all cores. Each that fails is told at once; the same seed plays it again.</summary>
internal static class Batch
{
    /// <returns>Whether none has failed.</returns>
    /// <param name="kind">Where one is given, the seeds of other kinds of game are passed over.</param>
    public static bool Play(int games, int firstSeed, string? kind)
    {
        var seeds = Enumerable.InfiniteSequence(firstSeed, 1).Where(seed => kind == null || Outing.ForSeed(seed).Kind == kind);
        var players = Run([.. seeds.Take(games)], Outing.ForSeed);
        var neverPlayed = PlayedCards.FindMissing(players.Select(player => player.Played));
        var failed = players.Count(player => player.IsFailed);
        Console.WriteLine($"never-played {neverPlayed.Count}");
        foreach (var deck in neverPlayed.GroupBy(kind => kind.Deck))
            Console.WriteLine($"  {deck.Key}: {string.Join(", ", deck.Select(kind => kind.Name))}");
        Console.WriteLine($"games {games} failed {failed}");
        return failed == 0;
    }

    /// <summary>Tries every part so many times, and prints how often the first try has won.</summary>
    /// <returns>Whether none has failed.</returns>
    public static bool TryChallenges(int tries, int firstSeed)
    {
        var isSound = true;
        foreach (var part in ChallengePart.All)
        {
            var players = Run([.. Enumerable.Range(firstSeed, tries)], _ => part);
            var failed = players.Count(player => player.IsFailed);
            Console.WriteLine($"{part}: tries {tries} won {players.Count(player => player.IsWon)} failed {failed}");
            isSound &= failed == 0;
        }
        return isSound;
    }

    private static Result[] Run(int[] seeds, Func<int, Outing> choose)
    {
        var results = new Result[seeds.Length];

        // One at a time: games differ too much in length to be dealt out in advance.
        var indexes = Partitioner.Create(Enumerable.Range(0, seeds.Length), EnumerablePartitionerOptions.NoBuffering);
        Parallel.ForEach(indexes, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, index =>
        {
            using var player = new RandomPlayer(seeds[index], choose(seeds[index]));
            var report = player.Play();
            if (report != null)
                Console.WriteLine(report);
            results[index] = new Result(report != null, player.IsFirstGameWon == true, player.Played);
        });
        return results;
    }

    private sealed record Result(bool IsFailed, bool IsWon, PlayedCards Played);
}
