/*
 * Plays the choices that the board puts to a player: a path, a space or a set of targets. A test
 * opens a choice, which returns a task at once, then taps or lets time pass, and reads the outcome
 * from the task, the highlighted spaces and the instructions. Wait drives the game until the task
 * ends, so a choice must have had its answering taps before it is waited for, unless it is to end
 * by itself. The empty board in _test is new for each case.
 */
namespace Ostrovane.Tests;

public sealed class ChoiceTests : IDisposable
{
    private readonly TestGame _test = TestGame.StartOnEmptyBoard();

    public void Dispose()
    {
        // The using disposes of the game even when the check for failures throws.
        using (_test)
            _test.ExpectNoFailures();
    }

    [Fact]
    public void A_path_is_drawn_extended_and_confirmed_by_a_second_tap()
    {
        var fighter = _test.AddFighter(3, 3).GetToken();
        var choice = _test.Board.PlayerToSelectPath(fighter, 4, "Select the path to move.");

        _test.Tap(4, 3);
        Assert.Equal("4,3", Highlighted());
        _test.Tap(5, 2);
        Assert.Equal("4,3 5,2", Highlighted());
        Assert.Equal("Select the path to move.", _test.Instructions);
        // Two of the four allowed steps are enough, because the repeated tap on the end closes the
        // choice.
        _test.Tap(5, 2);

        Assert.Equal("4,3 5,2", TestGame.Names(_test.Wait(choice)));
        Assert.Equal((null, ""), (_test.Instructions, Highlighted()));
    }

    [Fact]
    public void A_tap_out_of_reach_of_the_path_draws_it_anew()
    {
        var fighter = _test.AddFighter(3, 3).GetToken();
        var choice = _test.Board.PlayerToSelectPath(fighter, 2, "");

        // Both spaces lie two steps from the fighter, on opposite sides. The path to 5,2 has used
        // up the range of 2, so 1,4 cannot extend it and gets a path of its own from 3,3.
        _test.Tap(5, 2).Tap(1, 4).Tap("DONE");

        Assert.Equal("2,4 1,4", TestGame.Names(_test.Wait(choice)));
    }

    [Fact]
    public void All_ends_of_a_path_are_marked_while_it_is_chosen()
    {
        var fighter = _test.AddFighter(0, 0).GetToken();
        _test.AddMinion(1, 0);
        _test.AddWalls((0, 1));
        var choice = _test.Board.PlayerToSelectPath(fighter, 2, "");

        // The corner 0,0 has three neighbours. The minion and the wall shut two of them, so both
        // ends within two steps lie by way of 1,-1. The marks are there before any time has
        // passed.
        Assert.Equal("1,-1 2,-1", Reached());
        _test.Advance().Tap("DONE").Wait(choice);
        Assert.Equal("", Reached());

        string Reached() => TestGame.Names(_test.Board.GetHexes(false).Where(hex => hex.IsInReach()));
    }

    [Theory]
    [InlineData(6)]
    [InlineData(7)]
    public void Only_offered_spaces_can_be_chosen(int count)
    {
        // Either count has to take in 0,2 and leave out 8,0, for the taps below rely on it.
        var hexes = _test.Board.GetHexes(true)[..count];
        var choice = _test.Board.PlayerToChooseHex(hexes, "", true);

        _test.Tap(8, 0);
        // The last argument, true, demands an answer: there is no DONE button to decline with, as
        // there is when it is false.
        Assert.Equal((false, false), (choice.IsCompleted, _test.IsOnScreen("DONE")));
        Assert.Equal(TestGame.Names(hexes), Highlighted());

        _test.Tap(0, 2);
        Assert.Equal(_test[0, 2], _test.Wait(choice));
    }

    [Theory]
    [InlineData(0, 9, true)]
    [InlineData(0, 8, false)]
    public void The_instructions_make_way_for_an_offered_space(int x, int y, bool isLow)
    {
        var choice = _test.Board.PlayerToChooseHex([_test[x, y], _test[5, 2]], "Select the space to which the enemy is to retreat.", false);

        // With 0,9 on offer the box has to move below height zero, while 0,8 leaves it where it
        // is. The tap that follows shows that the space can be reached.
        Assert.Equal(isLow, _test.Host.Find("BoardInstructions")!.WorldPosition.Y < 0);
        _test.Tap(x, y).Wait(choice);
    }

    [Fact]
    public void Targets_are_marked_and_taken_back_until_there_are_enough()
    {
        var (first, second, third) = (_test.AddMinion(3, 3).GetToken()!, _test.AddMinion(5, 3).GetToken()!, _test.AddMinion(7, 3).GetToken()!);
        var choice = _test.Board.PlayerToChooseTargets([first, second, third], 2, "", false);

        _test.Tap(3, 3);
        // A picked target loses its highlight, so only the spaces of the two others remain.
        Assert.Equal((true, false, "5,3 7,3"), (first.IsTargeted(), second.IsTargeted(), Highlighted()));
        // The second tap on 3,3 takes the first minion back. The next two make up the wanted
        // number, which ends the choice without DONE, and the answer keeps the order of the taps.
        _test.Tap(3, 3).Tap(7, 3).Tap(5, 3);

        Assert.Equal([third, second], _test.Wait(choice));
        Assert.False(second.IsTargeted());
    }

    [Fact]
    public void A_target_may_walk_or_fall_while_it_is_chosen()
    {
        var (walker, faller) = (_test.AddMinion(3, 3).GetToken()!, _test.AddMinion(5, 3).GetToken()!);
        var choice = _test.Board.PlayerToChooseTargets([walker, faller], 2, "", true);

        walker.SetHex(_test[1, 3], true);
        _test.Board.RemoveToken(faller);
        Assert.Equal("1,3", Highlighted());
        // Two targets were asked for, but only the walker is left to offer, so one tap on its new
        // space is enough.
        _test.Tap(1, 3);
        Assert.Equal([walker], _test.Wait(choice));

        choice = _test.Board.PlayerToChooseTargets([walker], 1, "", true);
        _test.Board.RemoveToken(walker);
        // When the last target on offer goes, the choice ends by itself with an empty answer.
        Assert.Empty(_test.Wait(choice));
    }

    [Fact]
    public void An_objective_under_another_figure_can_be_a_target()
    {
        _test.AddFighter(3, 3);
        var (wanted, other) = (_test.AddObjective(3, 3), _test.AddObjective(3, 3));

        // Both objectives lie on the fighter's space. Trying each in turn shows that the tap goes
        // to the offered one, whichever lies higher.
        foreach (var objective in new[] { wanted, other })
        {
            var choice = _test.Board.PlayerToChooseTargets([objective], 1, "", true);
            _test.Tap(3, 3);
            Assert.Equal([objective], _test.Wait(choice));
        }
    }

    [Fact]
    public void A_new_choice_replaces_the_open_one()
    {
        var fighter = _test.AddFighter(3, 3).GetToken();
        var old = _test.Board.PlayerToSelectPath(fighter, 3, "old");
        _test.Tap(4, 3);

        var choice = _test.Board.PlayerToChooseHex([_test[6, 0]], "new", true);
        _test.Advance();

        // The replaced task fails instead of being cancelled. A cancelled task would have no
        // Exception to look into.
        Assert.IsType<AbortedException>(old.Exception!.InnerException);
        Assert.Equal(("new", "6,0"), (_test.Instructions, Highlighted()));
        _test.Tap(6, 0);
        Assert.Equal(_test[6, 0], _test.Wait(choice));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_card_used_beside_another_one_or_during_a_step_loses_no_choice(bool isStep)
    {
        // Within these scopes a second choice queues behind the open one, where it would otherwise
        // replace it.
        using var outer = isStep ? _test.Game.Session.BeginStep() : _test.Game.Session.BeginAction(new TestCard(_test.Game));
        using var inner = _test.Game.Session.BeginAction(new TestCard(_test.Game));
        var (first, second) = (_test.Board.PlayerToChooseHex([_test[6, 0]], "first", true), _test.Board.PlayerToChooseHex([_test[2, 0]], "second", true));

        // The tap on 2,0 comes while the first choice is still open and must be lost, not kept for
        // the second.
        _test.Tap(2, 0).Tap(6, 0);
        Assert.Equal(_test[6, 0], _test.Wait(first));
        Assert.Equal(("second", "2,0"), (_test.Instructions, Highlighted()));
        _test.Tap(2, 0);
        Assert.Equal(_test[2, 0], _test.Wait(second));
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void Quick_taps_answer_one_choice(int taps)
    {
        var first = _test.Board.PlayerToChooseHex([_test[6, 0]], "first", true);
        var second = QuickTaps(_test[6, 0].Object.WorldPosition, taps, first, () => _test.Board.PlayerToChooseHex([_test[6, 0]], "second", true));
        // Both choices offer the same space, so a tap too many would answer the second at once.
        // The scale of 1 shows that the quick taps were not taken for a double tap that zooms the
        // board either.
        Assert.Equal((false, 1), (second.IsCompleted, _test.Game.GetBoardContainer().GetBoardCurrentScale()));

        _test.Tap(6, 0);
        Assert.Equal(_test[6, 0], _test.Wait(second));
    }

    /// <summary>Each path takes a tap on its end and a second one that confirms it.</summary>
    [Fact]
    public void A_path_can_be_drawn_right_after_another()
    {
        var walker = _test.AddFighter(4, 0).GetToken();
        var first = _test.Board.PlayerToSelectPath(walker, 3, "first");
        Tap(6);
        Tap(6);
        var second = _test.Board.PlayerToSelectPath(walker, 3, "second");
        Tap(5);
        Tap(5);
        // Choosing a path does not move the walker, so the second path starts from 4,0 again.
        Assert.Equal(("5,0 6,0", "5,0"), (TestGame.Names(_test.Wait(first)), TestGame.Names(_test.Wait(second))));

        void Tap(int x)
        {
            _test.Host.Input.Down(_test[x, 0].Object.WorldPosition);
            _test.Host.Input.Up(_test[x, 0].Object.WorldPosition);
            _test.Advance(0.25f);
        }
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void Quick_clicks_on_done_end_one_choice(int clicks)
    {
        var first = _test.Board.PlayerToChooseHex([_test[6, 0]], "first", false);
        // The place is noted while the first choice shows its button, as the later clicks land
        // there whatever is on the screen by then.
        var done = _test.Advance().TextsOnScreen().First(shown => shown.Text == "DONE").Object.WorldPosition;
        var second = QuickTaps(done, clicks, first, () => _test.Board.PlayerToChooseHex([_test[6, 0]], "other", false));
        Assert.False(second.IsCompleted);

        _test.Tap("DONE");
        Assert.Null(_test.Wait(second));
    }

    [Fact]
    public void A_paused_choice_waits_unseen()
    {
        var choice = _test.Board.PlayerToChooseHex([_test[6, 0]], "Choose", true);

        _test.Game.PauseResolution();
        _test.Board.Pause();
        _test.Tap(6, 0);
        // The pause hides the instructions and swallows the tap but leaves the task open, so the
        // same choice can be answered afterwards.
        Assert.Equal((false, null), (choice.IsCompleted, _test.Instructions));

        _test.Game.UnPauseResolution();
        _test.Board.UnPause();
        _test.Tap(6, 0);
        Assert.True(choice.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_choice_ends_with_its_game()
    {
        var choice = _test.Board.PlayerToChooseHex([_test[6, 0]], "", true);

        _test.Board.Clear();
        _test.Advance();
        _test.Game.SkipTo(GameManager.Turn.GameOver);

        Assert.IsType<AbortedException>(choice.Exception!.InnerException);
        // Once the game is over, a new choice ends with null and without a tap.
        Assert.Null(_test.Wait(_test.Board.PlayerToChooseHex([_test[6, 0]], "", true)));
        Assert.Null(_test.Instructions);
    }

    /// <summary>The first tap answers the first choice, and the others meet the next one.</summary>
    private Task<Hex?> QuickTaps(Vector position, int count, Task<Hex?> first, Func<Task<Hex?>> next)
    {
        Task<Hex?>? second = null;
        for (var tap = 0; tap < count; tap++)
        {
            _test.Host.Input.Down(position);
            _test.Host.Input.Up(position);
            _test.Advance(0.15f);
            Assert.True(first.IsCompletedSuccessfully);
            // The next choice opens right after the first tap, 0.15 seconds before the second, so
            // the remaining taps fall on it. With a count of zero it would never open.
            second ??= next();
        }
        _test.Advance(0.5f);
        return second!;
    }

    /// <summary>
    /// The names follow the order of the board's list of spaces, not the order of the taps.
    /// </summary>
    private string Highlighted() => TestGame.Names(_test.Board.GetHexes(false).Where(hex => hex.IsHighlighted()));
}
