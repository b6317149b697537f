/*
 * Plays the six Megan puzzles with fixed chains of screen steps. Each helper at the end plays an
 * opening that a solution shares with a losing line, so a change to it alters both. ChallengeTests
 * also calls Solve, to win part 6 and open the sandbox, so Solve has to work on any Attempt that
 * stands at the start of the part with its card closed.
 */
using static Ostrovane.Decks.LootCard.CardRef;
using static Ostrovane.Decks.MeganCard.CardRef;
using static Ostrovane.Decks.RevodEvavevodCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>Each puzzle's solution, and the mistake that its hints warn of.</summary>
public sealed class MeganChallengeTests() : PuzzleTests(ChallengesManager.ChallengeId.Megan)
{
    /// <summary>
    /// The crowbar is this deck's Objective card, the same one that PickUpCrowbar in Attempt looks
    /// for.
    /// </summary>
    private const RevodEvavevodCard.CardRef Crowbar = Objective;
    private const AllyRivalCard.CardRef Tiger = AllyRivalCard.CardRef.TigerAzules;

    [Theory]
    [InlineData(1, "All fresh recruits were defeated.")]
    [InlineData(2, "3 objectives were picked up.")]
    [InlineData(3, "JUAN has been defeated.")]
    [InlineData(4, "The fresh recruit supply is 0.")]
    [InlineData(5, "All minions have been defeated.")]
    [InlineData(6, "All enemies have been defeated.")]
    public void The_solution_wins(int part, string reason) => Wins(part, reason, play => Solve(play, part));

    /// <summary>
    /// The action is aimed at (7, 1) and not (7, 2), and no shuriken follows, which leaves one
    /// recruit.
    /// </summary>
    [Fact]
    public void Part_1_attacking_a_recruit() => Loses(1, "1 fresh recruit was not defeated.", play => ClearTheWay(play)
        .Act((7, 1), ProjectedChi).EndTurn(Guards(1), "DONE"));

    /// <summary>
    /// In the solution FinalCut brings Megan from (8, 1) to (9, 1), so three smoke bombs reach (11,
    /// 2) and the crowbar. GaleForce leaves her where she is, and the same three end at (11, 1).
    /// </summary>
    [Fact]
    public void Part_2_with_a_card_that_does_not_move() => Loses(2, "Only 2 objectives were picked up.", play => ReachTheSecondCrowbar(play)
        .Exhaust(Crowbar, "PUNCH", "DONE", "NO").Play(GaleForce, "NO").Smoke((9, 1), (10, 1), (11, 1)).EndTurn());

    [Fact]
    public void Part_3_stepping_up_to_Juan() => Loses(3, "JUAN has not been defeated.", play => FetchTheCrowbar(play)
        .Play(FocusedResolve, "NO").Discard(EnergyDrink)
        .Act(StageDive, (7, 1), "DONE", "DONE").EndTurn());

    /// <summary>
    /// Megan stops at (9, 3) instead of (10, 3) and falls during the first activation.
    /// </summary>
    [Fact]
    public void Part_4_within_reach_of_the_first_shot() => Loses(4, "MEGAN has been defeated.", play => DefeatTheUpAndComer(play)
        .Move((9, 3)).EndTurn((5, 6)).Activate("PUNCH", "KICK", "DONE"));

    /// <summary>
    /// The solution uses the crowbar before GaleForce; here it is left out.
    /// </summary>
    [Fact]
    public void Part_5_with_Lucille_still_standing() => Loses(5, "MEGAN has been defeated.", play => play
        .Move((5, 1)).Interact(ProjectedChi).Exhaust(BarrierOfWill, Guards(1))
        .Play(GaleForce, (6, 1), (10, 2), "NO", StageDive, ProjectedChi, BarrierOfWill).EndTurn(Guards(1), "DONE"));

    /// <summary>
    /// The action is given (7, 1) where the solution gives (5, 1), and both lines stop there
    /// without ending the turn.
    /// </summary>
    [Fact]
    public void Part_6_with_Juan_first() => Loses(6, "Not all enemies have been defeated.", play => ThrowIgnacio(play).Act((7, 1)));

    /// <summary>
    /// Answers follow the order of the prompts, so a NO that turns down an offer cannot be left
    /// out. Part 3 also stops within the turn, while part 4 runs through two rounds.
    /// </summary>
    internal static Attempt Solve(Attempt play, int part) => part switch
    {
        1 => ClearTheWay(play)
            .Act((7, 2), ProjectedChi).Discard(Shuriken, (10, 3)).EndTurn(Guards(1)),
        2 => ReachTheSecondCrowbar(play)
            .Exhaust(Crowbar, "PUNCH", "DONE", "NO").Play(FinalCut, "NO", (9, 1))
            .Smoke((10, 1), (11, 1), (11, 2)).PickUpCrowbar().EndTurn(),
        3 => FetchTheCrowbar(play)
            .Play(FlyingKnee, (7, 1)).Discard(EnergyDrink)
            .Act((8, 1), "NO", ProjectedChi, StageDive, "DONE", "DONE").Exhaust(Crowbar, "YES"),
        4 => DefeatTheUpAndComer(play)
            .Move((10, 3)).EndTurn().Activate().DrawStageCard()
            .Press("START TURN").Exhaust(BarrierOfWill, Guards(1))
            .Move((11, 2)).Play(FocusedResolve, LeatherWhip, "NO").Feint(DemoralizingFinisher).Sprint((10, 4))
            .EndTurn().Activate("PUNCH", "PUNCH", "GRAPPLE", "GRAPPLE", "DONE", (5, 6)).DrawStageCard(),
        5 => play.Move((5, 1)).Interact(ProjectedChi).Exhaust(BarrierOfWill, Guards(1)).Exhaust(Crowbar, (6, 0), (5, 2), "NO")
            .Play(GaleForce, (10, 2), "NO", StageDive, ProjectedChi, BarrierOfWill).EndTurn(Guards(1))
            .Activate("PUNCH", "KICK", "GRAPPLE", "DONE", "PUNCH", "PUNCH", "PUNCH", "DONE").Activate().DrawStageCard(),
        6 => ThrowIgnacio(play).Act((5, 1), "NO", ProjectedChi, StageDive, "DONE"),
        _ => throw new ArgumentOutOfRangeException(nameof(part)),
    };

    private static Attempt ClearTheWay(Attempt play) => play
        .Play(VaultingKick, (3, 2)).Move((4, 2)).PickUpCrowbar().Exhaust(Crowbar).Move((6, 2));

    /// <summary>
    /// Two crowbars are picked up on the way, which is the 2 in the losing reason; the third
    /// decides the part.
    /// </summary>
    private static Attempt ReachTheSecondCrowbar(Attempt play) => play
        .Move((2, 1)).PickUpCrowbar().Exhaust(Crowbar, "NO").Act("NO", StageDive, (5, 1)).Smoke((6, 1), (7, 1), (8, 1)).PickUpCrowbar();

    private static Attempt FetchTheCrowbar(Attempt play) => play
        .Exhaust(BarrierOfWill, Guards(1)).Move((4, 1)).PickUpCrowbar().Move((5, 1));

    /// <summary>
    /// Ends within the first turn, so both runs of part 4 still have their move to make.
    /// </summary>
    private static Attempt DefeatTheUpAndComer(Attempt play) => play
        .Play(BarrierOfWill).Exhaust(BarrierOfWill, Guards(1)).Act("NO", StageDive, "DONE");

    private static Attempt ThrowIgnacio(Attempt play) => play
        .Move((4, 1)).Play(FlyingKnee, (5, 1), (6, 1)).Exhaust(Tiger, (3, 5), (4, 5), (5, 1)).Discard(StinkBomb, (10, 1), (7, 1));
}
