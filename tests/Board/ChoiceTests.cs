namespace Ostrovane.Tests.Board;

public sealed class ChoiceTests : IDisposable
{
    private readonly TestBoard _board = new();

    public void Dispose()
    {
        _board.Dispose();
        Assert.Empty(_board.Failures);
    }

    [Fact]
    public void A_path_is_drawn_extended_and_confirmed_by_a_second_tap()
    {
        var fighter = _board.AddFighter(3, 3).GetToken();
        var choice = _board.Board.PlayerToSelectPath(fighter, 4, "Select the path to move.");

        _board.Tap(4, 3);
        Assert.Equal("4,3", Highlighted());
        _board.Tap(5, 2);
        Assert.Equal("4,3 5,2", Highlighted());
        Assert.Equal("Select the path to move.", _board.Instructions);
        _board.Tap(5, 2);

        Assert.Equal("4,3 5,2", TestBoard.Names(_board.Wait(choice)));
        Assert.Equal((null, ""), (_board.Instructions, Highlighted()));
    }

    [Fact]
    public void A_tap_out_of_reach_of_the_path_draws_it_anew()
    {
        var fighter = _board.AddFighter(3, 3).GetToken();
        var choice = _board.Board.PlayerToSelectPath(fighter, 2, "");

        _board.Tap(5, 2).Tap(1, 4).Press("DONE");

        Assert.Equal("2,4 1,4", TestBoard.Names(_board.Wait(choice)));
    }

    [Fact]
    public void All_ends_of_a_path_are_marked_while_it_is_chosen()
    {
        var fighter = _board.AddFighter(0, 0).GetToken();
        _board.AddMinion(1, 0);
        _board.AddWalls((0, 1));
        var choice = _board.Board.PlayerToSelectPath(fighter, 2, "");

        Assert.Equal("1,-1 2,-1", Reached());
        _board.Advance().Press("DONE").Wait(choice);
        Assert.Equal("", Reached());

        string Reached() => TestBoard.Names(_board.Board.GetHexes(false).Where(hex => hex.IsInReach()));
    }

    [Theory]
    [InlineData(6)]
    [InlineData(7)]
    public void Only_offered_spaces_can_be_chosen(int count)
    {
        var hexes = _board.Board.GetHexes(true)[..count];
        var choice = _board.Board.PlayerToChooseHex(hexes, "", true);

        _board.Tap(8, 0);
        Assert.Equal((false, false), (choice.IsCompleted, _board.Shows("DONE")));
        Assert.Equal(TestBoard.Names(hexes), Highlighted());

        _board.Tap(0, 2);
        Assert.Equal(_board[0, 2], _board.Wait(choice));
    }

    [Fact]
    public void Targets_are_marked_and_taken_back_until_there_are_enough()
    {
        var (first, second, third) = (_board.AddMinion(3, 3).GetToken()!, _board.AddMinion(5, 3).GetToken()!, _board.AddMinion(7, 3).GetToken()!);
        var choice = _board.Board.PlayerToChooseTargets([first, second, third], 2, "", false);

        _board.Tap(3, 3);
        Assert.Equal((true, false, "5,3 7,3"), (first.IsTargeted(), second.IsTargeted(), Highlighted()));
        _board.Tap(3, 3).Tap(7, 3).Tap(5, 3);

        Assert.Equal([third, second], _board.Wait(choice));
        Assert.False(second.IsTargeted());
    }

    [Fact]
    public void An_objective_under_another_figure_can_be_a_target()
    {
        _board.AddFighter(3, 3);
        var (wanted, other) = (_board.AddObjective(3, 3), _board.AddObjective(3, 3));

        foreach (var objective in new[] { wanted, other })
        {
            var choice = _board.Board.PlayerToChooseTargets([objective], 1, "", true);
            _board.Tap(3, 3);
            Assert.Equal([objective], _board.Wait(choice));
        }
    }

    [Fact]
    public void A_new_choice_replaces_the_open_one()
    {
        var fighter = _board.AddFighter(3, 3).GetToken();
        var old = _board.Board.PlayerToSelectPath(fighter, 3, "old");
        _board.Tap(4, 3);

        var choice = _board.Board.PlayerToChooseHex([_board[6, 0]], "new", true);
        _board.Advance();

        Assert.IsType<AbortedException>(old.Exception!.InnerException);
        Assert.Equal(("new", "6,0"), (_board.Instructions, Highlighted()));
        _board.Tap(6, 0);
        Assert.Equal(_board[6, 0], _board.Wait(choice));
    }

    [Fact]
    public void A_paused_choice_waits_unseen()
    {
        var choice = _board.Board.PlayerToChooseHex([_board[6, 0]], "Choose", true);

        _board.Game._isPaused = true;
        _board.Board.Pause();
        _board.Tap(6, 0);
        Assert.Equal((false, null), (choice.IsCompleted, _board.Instructions));

        _board.Game._isPaused = false;
        _board.Board.UnPause();
        _board.Tap(6, 0);
        Assert.True(choice.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_choice_ends_with_its_game()
    {
        var choice = _board.Board.PlayerToChooseHex([_board[6, 0]], "", true);

        _board.Board.Clear();
        _board.Advance();
        _board.Game._turn = GameManager.Turn.GameOver;

        Assert.IsType<AbortedException>(choice.Exception!.InnerException);
        Assert.Null(_board.Wait(_board.Board.PlayerToChooseHex([_board[6, 0]], "", true)));
        Assert.Null(_board.Instructions);
    }

    private string Highlighted() => TestBoard.Names(_board.Board.GetHexes(false).Where(hex => hex.IsHighlighted()));
}
