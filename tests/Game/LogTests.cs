/*
 * Plays one whole turn of Kyoryu through the on-screen buttons, from cards stacked beforehand, and
 * compares the complete chronological log with the expected text, so that a missing, reworded or
 * reordered line fails.
 */
namespace Ostrovane.Tests;

public sealed class LogTests
{
    [Fact]
    public void A_played_turn_reads_like_this()
    {
        using var test = TestGame.Start([FighterModel.FighterId.Kyoryu], situation =>
        {
            var kyoryu = situation.Fighters[0];
            // The log names these as PunchDef 2 and GrappleDef 1; the zero in the middle gets no
            // entry.
            kyoryu.AddDefense([2, 0, 1]);
            // Both revealed cards are fixed here: ON ALERT comes up in the threat phase and
            // SKYSTRIKE in the draw phase.
            situation.Stack(situation.Enemy, "ON ALERT").Stack(kyoryu, "SKYSTRIKE");
            situation.Deal(kyoryu, "RIDING LIGHTNING", kyoryu.AddCardToHand).SetUpgraded(true);
            situation.DealMinion(kyoryu, "TYRONE", new CubeIndex(0, 0), CardModel.CardColor.Red);
        });

        test.Tap("START TURN").Advance(2).Tap("ON ALERT").Advance(2).Tap("FIGHTER TURN");
        test.Tap("MOVE 3").TapHex("[4,0,-4]").Tap("DONE").Advance(1);
        test.Tap("PLAY CARD").Advance(1).Tap("PLAY CARD").Advance(2);
        var minion = test.Fighter.GetMinions()[0];
        // These changes go straight to the minion, before COMPLETE, because the expected log has
        // both lines ahead of the react phase.
        minion.AddDefense(Defense.Type.Kick, 1);
        minion.GetMainCard().SetExhausted(true);
        test.Tap("COMPLETE").Tap("DRAW CARD").Advance(2).Tap("SKYSTRIKE").Advance(2);

        Assert.Equal("""
            Game State Restored

            KYORYU: Start Turn
            KYORYU: Health 20, Power 0, PunchDef 2, GrappleDef 1
            KYORYU: No cards in play
            KYORYU: Starting Threat Phase
            KYORYU: ON ALERT Revealed
            KYORYU: Starting Act Phase
            KYORYU: Moved 1
            KYORYU: RIDING LIGHTNING* Played
            KYORYU: TYRONE (Red) Kick Defense +1
            KYORYU: TYRONE (Red) Exhausted
            KYORYU: Starting React Phase
            KYORYU: Starting Draw Phase
            KYORYU: SKYSTRIKE Revealed
            KYORYU: KYORYU Power +1

            THE CARTEL: Start Turn
            THE CARTEL: Health 18
            THE CARTEL: In play ON ALERT


            """, test.Game.GetLog().GetLogs(isChronological: true));
    }
}
