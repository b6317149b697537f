/*
 * Plays the eight basic exercises to their results, each as a fixed chain of steps on the Attempt
 * that Wins or Loses hands over. Solve holds the winning chain for every part, and the other tests
 * vary it in the way their names tell, so the two are best read side by side. Spaces, answers and
 * their order fit one starting position, and a change to that position can break the chain.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.LootCard.CardRef;
using static Ostrovane.Decks.RozoRazidovarCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>Each exercise is won by what it teaches, and lost without it.</summary>
public sealed class BasicsChallengeTests() : PuzzleTests(ChallengesManager.ChallengeId.Basics)
{
    [Theory]
    [InlineData(1, "All minions have been defeated.")]
    [InlineData(2, "KYORYU has no wounds and 2 defense.")]
    [InlineData(3, "KYORYU is holding an objective.")]
    [InlineData(4, "KYORYU is charged.")]
    [InlineData(5, "KYORYU has no wounds.")]
    [InlineData(6, "3 crate tokens were removed.")]
    [InlineData(7, "KYORYU is holding an objective.")]
    [InlineData(8, "All minions have been defeated.")]
    public void The_solution_wins(int part, string reason) => Wins(part, reason, play => Solve(play, part));

    /// <summary>
    /// The knife is the answer to whichever comes first, here the card and in the solution the
    /// action.
    /// </summary>
    [Fact]
    public void Part_1_with_the_card_first() => Wins(1, "All minions have been defeated.", play => play
        .Press("START TURN").Move((1, -1)).Play(EyeOfTheStorm, ButterflyKnife).Act().EndTurn());

    [Fact]
    public void Part_1_without_the_crate() => Loses(1, "Not all minions have been defeated.", play => play
        .Press("START TURN").Move((1, 0)).Act().Play(EyeOfTheStorm).EndTurn("DONE"));

    /// <summary>
    /// The reason names the defense that is left: 3 here against 2 in the solution, and with it the
    /// text gains a word of praise.
    /// </summary>
    [Fact]
    public void Part_2_face_to_face() => Wins(2, "KYORYU has no wounds and 3 defense. Impressive!", play => play
        .Move((9, 0)).Play(EyeOfTheStorm, LeatherWhip).Press("ACTION", "DEFEND").EndTurn("PUNCH", "DONE"));

    /// <summary>
    /// The solution defends at (3, 0); doing the same at (4, 0) is not enough.
    /// </summary>
    [Fact]
    public void Part_2_a_step_short() => Loses(2, "KYORYU is wounded.", play => play
        .Move((4, 0)).Press("ACTION", "DEFEND").EndTurn());

    [Fact]
    public void Part_2_without_defending() => Loses(2, "KYORYU has 0 defense.", play => play.Move((3, 0)).EndTurn());

    [Fact]
    public void Part_3_without_a_guard() => Loses(3, "KYORYU is not holding an objective.", play => play
        .Move((1, 2)).Interact(Objective).EndTurn((1, 1)));

    [Fact]
    public void Part_4_with_the_action_first() => Loses(4, "KYORYU is not charged.", play => play
        .Move((5, 1)).Act().Play(OraBakudan).EndTurn("PUNCH", "DONE"));

    [Fact]
    public void Part_5_without_the_sprint() => Loses(5, "KYORYU is wounded.", play => play
        .Feint(Shockwave, "HEAL 2").Move((9, 0)).Discard(CookedTurkey).EndTurn());

    /// <summary>
    /// The card is spent on reaching (11, -2), so the three smoke bombs end at (11, 2). The
    /// solution saves it for (11, 0) and ends at (11, 3).
    /// </summary>
    [Fact]
    public void Part_6_with_a_step_lost_to_the_card() => Loses(6, "3 crate tokens were not removed.", play => play
        .Move((11, -4)).Discard(StinkBomb, (10, -2), (7, -2)).Play(Skystrike, (11, -2)).Sprint(Answer.Path((9, 0), (10, 0)))
        .Smoke((11, 0), (11, 1), (11, 2)).EndTurn());

    /// <summary>
    /// PUNCH and KICK are given at once, while the solution first answers DONE and keeps PUNCH for
    /// later.
    /// </summary>
    [Fact]
    public void Part_7_blocking_Boris() => Loses(7, "KYORYU is not holding an objective.", play => FetchTheCache(play)
        .EndTurn("PUNCH", "KICK", "DONE").Activate((9, 3)).DrawStageCard());

    /// <summary>
    /// Used before EyeOfTheStorm, the feint gets Power(2) and Guards(1); in the solution it comes
    /// after and gets Power(3) and Guards(2).
    /// </summary>
    [Fact]
    public void Part_8_with_the_feint_too_early() => Loses(8, "Not all minions have been defeated.", play => play
        .Move((6, 1)).Exhaust(OraBakudan, (7, 1)).Feint(OraBakudan, Power(2), (10, -1), Guards(1))
        .Act((6, 2)).Play(EyeOfTheStorm).EndTurn(Guards(1)));

    /// <summary>
    /// Each step acts on the screen as the one before left it, so the order counts. Part 6 is over
    /// with its last smoke bomb and ends no turn.
    /// </summary>
    internal static Attempt Solve(Attempt play, int part) => part switch
    {
        1 => play.Press("START TURN").Move((1, -1)).Act(ButterflyKnife).Play(EyeOfTheStorm).EndTurn(),
        2 => play.Move((3, 0)).Press("ACTION", "DEFEND").EndTurn(),
        3 => play.Move((1, 2)).Interact(Objective).Play(EyeOfTheStorm).EndTurn(),
        4 => play.Move((5, 1)).Play(OraBakudan).Act().EndTurn("PUNCH", "DONE"),
        5 => play.Feint(Shockwave, "HEAL 2").Move((9, 0)).Discard(CookedTurkey).Sprint((11, 1)).EndTurn(),
        6 => play.Move((11, -4)).Discard(StinkBomb, (10, -2), (7, -2)).Move((11, -3)).Sprint((9, 0))
            .Play(Skystrike, (11, 0)).Smoke((11, 1), (11, 2), (11, 3)),
        7 => FetchTheCache(play)
            .EndTurn("DONE", "PUNCH", "DONE").Activate("DONE").DrawStageCard(),
        8 => play.Move((6, 1)).Act((6, 2)).Play(EyeOfTheStorm, Power(0)).Exhaust(OraBakudan, (7, 1))
            .Feint(OraBakudan, Power(3), (10, -1), Guards(2)).EndTurn(),
        _ => throw new ArgumentOutOfRangeException(nameof(part)),
    };

    /// <summary>
    /// Both runs of part 7 open with this, so they differ only in how the threats are answered.
    /// </summary>
    private static Attempt FetchTheCache(Attempt play) =>
        play.Play(RidingLightning).Move((7, 2)).Feint(Shockwave, "2 POWER").Feint(RidingLightning, (9, 2)).Interact(Objective);
}
