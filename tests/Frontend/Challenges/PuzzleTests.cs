/*
 * Plays one part of a challenge to its end and checks how it ended. A derived class hands its
 * challenge to the constructor, and its tests call Wins or Loses with the moves as a callback.
 * Both run through Ends, which makes a fresh Attempt for every call.
 */
namespace Ostrovane.Tests;

/// <summary>What the tests of the three challenges share.</summary>
public abstract class PuzzleTests
{
    private readonly ChallengesManager.ChallengeId _challenge;

    private protected PuzzleTests(ChallengesManager.ChallengeId challenge) => _challenge = challenge;

    private protected static Answer Power(int amount) => Answer.All([.. Enumerable.Repeat<Answer>("POWER", amount), $"REMOVE {amount}"]);

    /// <summary>Tokens of the player's choice are punch tokens.</summary>
    private protected static Answer Guards(int amount) => Answer.All([.. Enumerable.Repeat<Answer>("PUNCH", amount), "DONE"]);

    private protected void Wins(int part, string reason, Action<Attempt> play) => Ends(part, true, reason, play);

    private protected void Loses(int part, string reason, Action<Attempt> play) => Ends(part, false, reason, play);

    private void Ends(int part, bool isWon, string reason, Action<Attempt> play)
    {
        using var attempt = new Attempt(_challenge, part);

        play(attempt);

        // The result is null while the fight is open, which also differs from the expected pair,
        // so unfinished moves fail here.
        if (attempt.Fight.Result != (isWon, reason))
            throw attempt.Screen.Failure($"The result is {attempt.Fight.Result?.ToString() ?? "still open"}.");
        Assert.True(attempt.Screen.Advance(1).IsOnScreen(reason));
        // Winning part 2 leaves 2 completed parts, losing it leaves 1.
        Assert.Equal(isWon ? part : part - 1, ChallengesManager.GetInstance().GetCompletedParts((int)_challenge));
    }
}
