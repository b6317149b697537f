using Ostrovane.Bench;

if (args is ["play", var count, var seed])
{
    var (games, first) = (int.Parse(count), int.Parse(seed));
    var failed = 0;
    Parallel.For(first, first + games, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, number =>
    {
        using var player = new RandomPlayer(number, Matchup.Pick(number));
        var report = player.Play();
        if (report == null)
            return;
        Interlocked.Increment(ref failed);
        Console.WriteLine(report);
    });
    Console.WriteLine($"games {games} failed {failed}");
    return;
}

Console.WriteLine($"paths {PathSpeed.PathsPerSecond():0} per-second");
