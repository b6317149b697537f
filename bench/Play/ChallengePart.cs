/*
 * Names one part of a challenge as an outing. All is built once, by challenge and then by number,
 * and Outing.ForSeed picks from it by index, so its order decides which seed plays what.
 */
using ChallengeId = Ostrovane.Game.ChallengesManager.ChallengeId;

namespace Ostrovane.Bench;

/// <param name="Number">Counted from 1.</param>
internal sealed record ChallengePart(ChallengeId Challenge, int Number) : Outing("challenge")
{
    public static readonly ChallengePart[] All =
    [
        .. from challenge in Enum.GetValues<ChallengeId>()
           from number in Enumerable.Range(1, ChallengesManager.NumberOfParts[(int)challenge])
           select new ChallengePart(challenge, number),
    ];

    public string Title => ChallengesManager.DisplayNames[(int)Challenge];

    public override string ToString() => $"{Title} {Number}";
}
