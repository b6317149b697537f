namespace Ostrovane.Bench;

// A challenge's part in place of an arcade game. After its result he may retry it or go on to the next, until he leaves.
partial class RandomPlayer
{
    private readonly ChallengePart? _part;

    public RandomPlayer(int seed, ChallengePart part)
        : this(seed) => _part = part;

    /// <summary>Lets him try every part so many times, and prints how often his first try has won.</summary>
    public static void TryChallenges(int tries, int firstSeed)
    {
        foreach (var part in ChallengePart.All)
        {
            var (won, failed) = (0, 0);
            Parallel.For(firstSeed, firstSeed + tries, new ParallelOptions { MaxDegreeOfParallelism = Environment.ProcessorCount }, seed =>
            {
                using var player = new RandomPlayer(seed, part);
                if (player.Play() is { } report)
                {
                    Interlocked.Increment(ref failed);
                    Console.WriteLine(report);
                }
                if (player.IsFirstGameWon == true)
                    Interlocked.Increment(ref won);
            });
            Console.WriteLine($"{part}: tries {tries} won {won} failed {failed}");
        }
    }

    private void ChooseChallenge(ChallengePart part)
    {
        ChallengesManager.GetInstance().GetAllCompletedParts()[(int)part.Challenge] = part.Number - 1;
        Press("CHALLENGES");
        Press(part.Title);
        Press("CONTINUE");
    }

    private static bool IsRecorded(ChallengePart part) => ChallengesSaveData.Load()?._completedParts[(int)part.Challenge] >= part.Number;
}
