/*
 * Checks how GameManager passes the turn, which character it displays, how it keeps the stack of
 * cards being resolved and who receives loot. The tests call the manager directly on a game from
 * TestGame.Start, without taps on the screen. A displayed index of 0 or more is a fighter, and -1
 * is the enemy.
 */
namespace Ostrovane.Tests;

public sealed class RoundTests
{
    [Fact]
    public void A_round_passes_from_the_fighters_to_the_enemy_and_the_stage()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        var fighter = game.GetFighters()[0];
        // The fighter has not completed the phases yet, so this call must leave the turn where it
        // is.
        game.CompleteFighterTurn();
        Assert.Equal(GameManager.Turn.Fighter, game.GetTurn());

        // The two points of kick defense come back in the log below as "KickDef 2".
        game.GetEnemy().AddDefense(Defense.Type.Kick, 2);
        foreach (var phase in Enum.GetValues<FighterModel.Phase>())
            fighter.CompletePhase(phase);
        game.CompleteFighterTurn();
        Assert.Equal((GameManager.Turn.Enemy, -1), (game.GetTurn(), game.GetDisplayedFighterIndex()));
        Assert.Equal(game.GetEnemy().GetMainCard(), game.GetEnemy().GetCardsInPlayArea()[game.GetEnemy().GetNextActivation()]);

        // A bonus action makes the fighter the active one even in the enemy's turn. It is taken
        // back before the round goes on.
        fighter.SetBonusAction(true);
        Assert.Equal(fighter, game.GetActiveFighter());
        fighter.SetBonusAction(false);

        game.CompleteEnemyTurn();
        Assert.Equal(GameManager.Turn.Stage, game.GetTurn());

        game.CompleteStageTurn();
        Assert.Equal((GameManager.Turn.Fighter, 0), (game.GetTurn(), game.GetDisplayedFighterIndex()));
        Assert.Equal(FighterModel.Phase.NotStarted, fighter.GetPhase());
        Assert.Equal(
        [
            "THE CARTEL: Start Turn", "THE CARTEL: Health 18, KickDef 2", "THE CARTEL: No cards in play",
            "ROZO RAZIDOVAR: Start Turn", "ROZO RAZIDOVAR: No cards in play",
            "Start Round 2 (Arcade Game - Restored)",
        ], test.Log[^6..]);
        // In reverse order the newest entry heads the text, so the round's start comes before the
        // stage's last line.
        Assert.StartsWith("Start Round 2 (Arcade Game - Restored)\n\nROZO RAZIDOVAR: No cards in play\n", game.GetLog().GetLogs(isChronological: false));
    }

    [Fact]
    public void Characters_are_displayed_in_a_circle()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        var shown = new List<int>();
        for (var step = 0; step < 3; step++)
        {
            game.DisplayNextCharacter();
            shown.Add(game.GetDisplayedFighterIndex());
        }
        for (var step = 0; step < 3; step++)
        {
            game.DisplayPreviousCharacter();
            shown.Add(game.GetDisplayedFighterIndex());
        }

        // With one fighter the circle has two places. From 0, three steps forward give -1, 0, -1,
        // and three steps back from there give 0, -1, 0.
        Assert.Equal([-1, 0, -1, 0, -1, 0], shown);
    }

    [Fact]
    public void Only_the_card_on_top_of_the_stack_ends_quietly()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        var (outer, inner) = (game.GetFighters()[0].GetMainCard(), game.GetEnemy().GetMainCard());
        game.StartResolving(outer, "Action");
        game.StartResolving(inner, "Activate");
        game.EndResolving(inner);
        Assert.Equal(outer, game.GetCardBeingResolved());
        Assert.Equal(game.GetFighters()[0], game.GetFighterResolvingCard());

        // The inner card now lies on top of the outer one. Ending the outer one first breaks the
        // order: the mismatch is reported and no card is left as being resolved.
        game.StartResolving(inner, "Activate");
        game.EndResolving(outer);

        Assert.Null(game.GetCardBeingResolved());
        Assert.Contains("CHANNEL TEMPEST resolution inconsistent with stack.", test.Failures);
    }

    [Fact]
    public void Loot_goes_to_who_acts_not_to_who_is_looked_at()
    {
        using var test = TestGame.Start(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Dmitri);
        var game = test.Game;
        game.DisplayFighter(0);
        // Fighter 0 is displayed but has neither a bonus action nor a card resolving, so the draw
        // goes to nobody.
        game.DrawLoot();
        Assert.Empty(game.GetLootDraws());

        game.GetFighters()[0].SetBonusAction(true);
        game.DrawLoot();
        game.StartResolving(game.GetFighters()[1].GetMainCard(), "Action");
        game.DrawLoot();
        // The second draw went to fighter 0 for the bonus action. The third went to fighter 1,
        // because the owner of the resolving card comes before a bonus action that is still set.
        Assert.Equal(game.GetFighters(), game.GetLootDraws());
    }
}
