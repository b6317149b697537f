/*
 * Takes a game through its set-up on the screen and checks what happens when it is replaced, left
 * or fails. Start launches the game directly, and Answer then reacts to whatever the screen asks
 * for until the first fighter's turn. Time passes only in test.Advance, so a test can stop
 * half-way through a set-up and act there.
 */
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
        Assert.Equal([test.Fighter.GetMainCard(), test.Boss.GetMainCard(), test.Game.GetStage().GetMainCard()], test.Game.GetMainCards());
        Assert.Equal(4, test.Fighter.GetCardsInHand().Count);
        Assert.Equal([0, 1, 1], [test.Game.GetDisplayedFighterIndex(), test.Game.GetRound(), test.Game.GetGameSnapshots().Count]);
        test.ExpectNoFailures();
    }

    [Fact]
    public void Another_game_ends_the_set_up_under_way()
    {
        using var test = new TestGame();
        Start(test, FighterModel.FighterId.Dmitri);
        // Two seconds leave the first set-up unfinished, since nobody has answered it.
        test.Advance(2);

        Start(test, FighterModel.FighterId.Kyoryu);
        Answer(test);

        Assert.Equal("KYORYU", test.Game.GetFighters().Single().GetDisplayName());
        // Had the first set-up gone on beside the second, the stage would have been revealed
        // twice.
        Assert.Single(test.Log, line => line == "ROZO RAZIDOVAR Revealed");
        Assert.Single(test.Game.GetGameSnapshots());
        test.ExpectNoFailures();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_cards_of_the_last_game_hear_nothing_of_the_next(bool isRestored)
    {
        using var test = TestGame.Start();
        var old = new TestCard(test.Game);
        // The old card sits in the running game's own list and would record steps if the next game
        // went on using that list.
        test.Game.GetMainCards().Add(old);

        if (isRestored)
        {
            test.Game.RestoreGameState(test.Game.GetGameSnapshots()[0]);
        }
        else
        {
            Start(test, FighterModel.FighterId.Kyoryu);
            Answer(test);
        }

        Assert.Empty(old.Steps);
    }

    [Fact]
    public void Leaving_a_game_closes_what_lies_over_it_and_ends_its_own_waits_only()
    {
        using var test = TestGame.Start();
        var viewer = test.Game.PreviewDecks();
        // This wait begins within the game and the one named title after leaving it. Starting the
        // next game must end neither the title wait nor anything else begun since.
        var effect = Time.Wait(1);

        test.Game.ExitGame();
        var title = Time.Wait(1);
        Start(test, FighterModel.FighterId.Kyoryu);
        test.Advance(1.5f);

        // A task wraps its error in an AggregateException, so the message is on the inner one.
        Assert.Equal(("Aborted", "Aborted"), (viewer.Exception?.InnerException?.Message, effect.Exception?.InnerException?.Message));
        Assert.True(title.IsCompletedSuccessfully);
        // The one popup left belongs to the new game; the earlier viewer has been closed.
        Assert.Single(test.Host.Find("UICanvas")!.AllInChildren<DecksPopup>());
    }

    [Fact]
    public void A_failed_set_up_is_reported()
    {
        using var test = new TestGame();

        // The cast lets 99 through although it names no fighter. The error must arrive in
        // Failures, because StartGame itself does not throw here.
        Start(test, (FighterModel.FighterId)99);

        Assert.Single(test.Failures);
    }

    private static void Start(TestGame test, FighterModel.FighterId fighter)
    {
        // StartGame is called past the title screen, so the screen is hidden by hand.
        test.Game.GetTitleScreen().Object.Active = false;
        test.Game.StartGame([(int)fighter], [AllyRivalModel.NONE], [AllyRivalModel.NONE],
            (int)EnemyModel.EnemyId.TheCartel, (int)StageModel.StageId.RozoRazidovar, null, "Arcade Game");
    }

    /// <summary>Closes the deck viewer, turns the cards, takes the first starting space and keeps the hand.</summary>
    private static void Answer(TestGame test)
    {
        // Ten answers are the limit, so a set-up that hangs ends at the assertion below and not in
        // an endless loop.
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
