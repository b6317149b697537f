/*
 * Loads the prepared start of the tutorial over a running game with another fighter, and checks
 * that the position, health and loot are the prepared ones and that the turn can begin.
 */
namespace Ostrovane.Tests;

public sealed class StartStateTests
{
    [Fact]
    public void A_prepared_game_takes_the_place_of_the_one_on_the_table()
    {
        using var test = TestGame.Start(FighterModel.FighterId.Max);

        Assert.True(test.Game.StartPreparedGame(TutorialStart.Path));
        test.Advance(1);

        Assert.Equal("[4,-1,-3]", test.Game.GetFighter(FighterModel.FighterId.Kyoryu)!.GetToken().GetHex()!.GetIndex().ToString());
        Assert.Equal((20, 5), (test.Boss.GetMaxHealth(), test.Board.GetLootTokens().Count));
        Assert.True(test.CanTap("START TURN"));
        Assert.Empty(test.Failures);
    }
}
