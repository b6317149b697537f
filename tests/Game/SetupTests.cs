namespace Ostrovane.Tests;

public sealed class SetupTests
{
    private static readonly Vector ZoomedCard = (-200, 0);

    [Fact]
    public void The_player_is_led_from_the_decks_to_the_first_round()
    {
        using var test = new TestGame();
        Start(test, FighterModel.FighterId.Kyoryu);

        Answer(test);

        Assert.Equal(["Start Setup", "Start Round 1"], [test.Log[0], test.Log[^1]]);
        Assert.Equal([test.Fighter.GetMainCard(), test.Boss.GetMainCard(), test.Game._stage.GetMainCard()], test.Game._mainCards);
        Assert.Equal(4, test.Fighter.GetCardsInHand().Count);
        Assert.Equal([0, 1, 1], [test.Game.GetDisplayedFighterIndex(), test.Game.GetRound(), test.Game._gameStateSnapshots.Count]);
        Assert.Empty(test.Failures);
    }

    [Fact]
    public void Another_game_ends_the_set_up_under_way()
    {
        using var test = new TestGame();
        Start(test, FighterModel.FighterId.Dmitri);
        test.Advance(2);

        Start(test, FighterModel.FighterId.Kyoryu);
        Answer(test);

        Assert.Equal("KYORYU", test.Game._fighters.Single().GetDisplayName());
        Assert.Single(test.Log, line => line == "ROZO RAZIDOVAR Revealed");
        Assert.Single(test.Game._gameStateSnapshots);
        Assert.Empty(test.Failures);
    }

    private static void Start(TestGame test, FighterModel.FighterId fighter)
    {
        test.Game.GetTitleScreen().Object.Active = false;
        test.Game.StartGame([(int)fighter], [AllyRivalModel.NONE], [AllyRivalModel.NONE],
            (int)EnemyModel.EnemyId.TheCartel, (int)StageModel.StageId.RozoRazidovar, null, "Arcade Game");
    }

    /// <summary>Closes the deck viewer, turns the cards, takes the first starting space and keeps the hand.</summary>
    private static void Answer(TestGame test)
    {
        for (var answers = 0; answers < 10 && test.Game.GetTurn() == GameManager.Turn.Setup; answers++)
        {
            test.Advance(2);
            if (test.Board.GetHexes(false).Find(hex => hex.IsHighlighted()) is { } space)
                test.TapHex(space.GetIndex().ToString());
            else if (test.IsOnScreen("Done"))
                test.Tap("Done");
            else
                test.TapAt(ZoomedCard);
        }
        Assert.Equal(GameManager.Turn.Fighter, test.Game.GetTurn());
    }
}
