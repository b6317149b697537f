/*
 * Plays the six Kyoryu puzzles by tapping out fixed chains of steps. Where a losing line shares
 * its opening with the solution, a helper such as StopBoris plays it, and the test and Solve each
 * add their own ending to the Attempt it returns. The arguments of a step are worked out only
 * after the steps before it have run, which lets Boris and NextToDmitri look at the table as it
 * then stands.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.LootCard.CardRef;
using static Ostrovane.Decks.RozoRazidovarCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>Each puzzle's solution, and the mistake that its hints warn of.</summary>
public sealed class KyoryuChallengeTests() : PuzzleTests(ChallengesManager.ChallengeId.Kyoryu)
{
    [Theory]
    [InlineData(1, "KYORYU is holding 2 objectives.")]
    [InlineData(2, "All minions have been defeated.")]
    [InlineData(3, "KYORYU survived.")]
    [InlineData(4, "DMITRI has been defeated.")]
    [InlineData(5, "All minions have been defeated.")]
    [InlineData(6, "All enemies have been defeated.")]
    public void The_solution_wins(int part, string reason) => Wins(part, reason, play => Solve(play, part));

    /// <summary>
    /// Without the solution's use of OraBakudan on (10, 0), the end of the turn and the stage card
    /// both have to be answered with a space.
    /// </summary>
    [Fact]
    public void Part_1_leaving_Anastasia() => Loses(1, "KYORYU is not holding 2 objectives.", play => FetchTheCache(play)
        .EndTurn((4, 2)).Activate().DrawStageCard((5, 1)));

    /// <summary>
    /// The defeat comes during the move itself, so no turn is ended.
    /// </summary>
    [Fact]
    public void Part_1_walking_into_the_mine() => Loses(1, "KYORYU has been defeated.", play => play.Move((5, 2), (3, 2)));

    [Fact]
    public void Part_2_leaving_Drago_his_tokens() => Loses(2, "KYORYU has been defeated.", play => StopBoris(play)
        .Feint(Shockwave, "2 POWER").Play(Skystrike, (6, 1), Sneakers, Power(5)).EndTurn("PUNCH", "KICK", "DONE", Guards(1)));

    /// <summary>
    /// The grenade goes to (10, 2) where the solution gives (10, 1), and the cash stays unused.
    /// </summary>
    [Fact]
    public void Part_3_with_Drago_only_in_the_splash() => Loses(3, "KYORYU was defeated.", play => GetAway(play)
        .Interact(StrayGrenade, (10, 2)).EndTurn("PUNCH", "KICK", "DONE"));

    [Fact]
    public void Part_4_from_the_wrong_side() => Loses(4, "DMITRI has not been defeated.", play => play
        .Act().Move((4, 2)).Play(Skystrike, (6, 1)).EndTurn("PUNCH", "DONE").Activate("OK").DrawStageCard());

    [Fact]
    public void Part_4_taking_the_cache_leaves_Dmitri_out_of_reach()
    {
        using var play = new Attempt(ChallengesManager.ChallengeId.Kyoryu, 4);

        play.Move((2, 1)).Interact(Objective).Play(OraBakudan);

        // The part has no result yet, so the reach is checked on the board instead of through
        // Loses.
        Assert.DoesNotContain(play.Fight.Enemy.GetToken(), play.Fight.Board.GetEnemyTokens(play.Fight.Fighter, 6));
    }

    /// <summary>
    /// The action gets Power(0) where the solution gives Power(1).
    /// </summary>
    [Fact]
    public void Part_5_with_one_bonus_only() => Loses(5, "Not all minions have been defeated.", play => ChargeUp(play, pulled: (10, 1))
        .Act(Power(0), BrassKnuckles).EndTurn("DONE", "DONE", "DONE"));

    /// <summary>
    /// OraBakudan is spent on Boris before the turn ends; the solution holds it until after the
    /// activation and follows it with the cocktail.
    /// </summary>
    [Fact]
    public void Part_6_leaving_Boris_to_the_rocket() => Loses(6, "Not all enemies have been defeated.", play => GatherThem(play)
        .Exhaust(OraBakudan, Boris(play)).EndTurn().Activate(GatheringStorm).DrawStageCard());

    /// <summary>
    /// Parts 4 and 6 finish with a discard after the activation, so they draw no stage card.
    /// </summary>
    internal static Attempt Solve(Attempt play, int part) => part switch
    {
        1 => FetchTheCache(play)
            .Play(OraBakudan).Exhaust(OraBakudan, (10, 0), "KICK", "DONE").Feint(OraBakudan, (10, 0))
            .EndTurn().Activate().DrawStageCard("DONE"),
        2 => StopBoris(play)
            .Move((6, 1)).Discard(Flashbang, "GRAPPLE", "GRAPPLE", "DONE").Move((5, 1)).Feint(Shockwave, "2 POWER")
            .Play(Skystrike, (6, 1), Sneakers, Power(5)).EndTurn().EndRound(),
        3 => GetAway(play)
            .Interact(StrayGrenade, (10, 1)).Discard(Cash, (8, -2)).EndTurn("PUNCH", "KICK", "DONE").EndRound(),
        4 => play.Act().Move((4, 2)).Play(Skystrike, (5, 2)).EndTurn("PUNCH", "DONE").Activate().Discard(LeadPipe),
        5 => ChargeUp(play, pulled: (10, 1))
            .Act(Power(1), BrassKnuckles).Discard(EnergyDrink).Feint(RidingLightning, (5, 2))
            .Exhaust(OraBakudan, (9, 4)).Feint(OraBakudan, Power(3), (9, 4), Guards(2)).EndTurn(),
        6 => GatherThem(play)
            .EndTurn().Activate(GatheringStorm).Exhaust(OraBakudan, Boris(play)).Discard(MolotovCocktail, NextToDmitri(play)),
        _ => throw new ArgumentOutOfRangeException(nameof(part)),
    };

    private static Attempt FetchTheCache(Attempt play) => play
        .Exhaust(OraBakudan, (6, 2)).Feint(OraBakudan, Power(2), (6, 2), Guards(1)).Move((5, 2)).Interact(Objective);

    /// <summary>
    /// Plays a full round and starts the next turn, so whatever the caller adds belongs to that
    /// second turn.
    /// </summary>
    private static Attempt StopBoris(Attempt play) => play
        .Move((4, 1)).Play(Kanketsusen, (2, 4)).ActWith(Shockwave, Power(2)).EndTurn("PUNCH", "KICK", "DONE").EndRound()
        .Press("START TURN").Act(BrassKnuckles);

    private static Attempt GetAway(Attempt play) => play.Play(EyeOfTheStorm, Power(2), "PUNCH", "KICK", "DONE").Move((6, 2), "YES");

    private static Attempt ChargeUp(Attempt play, (int X, int Y) pulled) => play
        .Move((3, 1)).Play(Kanketsusen, pulled, Power(1), "DONE").Feint(Shockwave, "2 POWER").Discard(EnergyDrink);

    private static Attempt GatherThem(Attempt play) => play
        .Move((5, 2)).ActWith(GatheringStorm, (0, 0), (0, 9), (11, -5)).Play(DrawnFromTheSky);

    private static Answer Boris(Attempt play) => play.Fight.Card(TheBrotherhoodCard.CardRef.Boris);

    /// <summary>
    /// Takes the first space beside Dmitri that lies exactly three from the fighter. In part 6 it
    /// is looked up after the activation, and First throws if no such space exists.
    /// </summary>
    private static Answer NextToDmitri(Attempt play) => play.Fight.Enemy.GetToken().GetHex()!.Neighbors
        .First(space => play.Fight.Board.GetHexDistance(space, play.Fight.Fighter.GetToken().GetHex()) == 3);
}
