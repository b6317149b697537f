/*
 * Plays the choice of a path whose toll is paid in grapple tokens. `Choose` opens the choice and
 * taps the goal once; the tests go on tapping while the returned task is still pending. The
 * constructor sets up the same board for each case, and `Dispose` looks for failures that no
 * assertion has seen.
 */
namespace Ostrovane.Tests;

/// <summary>Two minions take grapple tokens from a fighter for every space beside them that he leaves.</summary>
public sealed class TollTests : IDisposable
{
    private readonly TestGame _test = TestGame.StartOnEmptyBoard();
    private readonly FighterModel _fighter;
    private readonly MinionModel[] _minions;

    public TollTests()
    {
        _fighter = _test.AddFighter(2, 6);
        _minions = [_test.AddMinion(3, 6, toll: 1), _test.AddMinion(4, 4, toll: 1), _test.AddMinion(6, 4, toll: 1)];
    }

    public void Dispose()
    {
        // The `using` disposes of the game even when the check throws.
        using (_test)
            _test.ExpectNoFailures();
    }

    [Fact]
    public void The_toll_is_paid_once_to_whom_it_belongs()
    {
        _fighter.AddDefense(Defense.Type.Grapple, 5);
        var choice = Choose();

        _test.Tap(5, 4, times: 2);
        _ = _test.Board.InteractionDone();
        _test.Tap("YES");
        Assert.False(_test.IsOnScreen("Discard 5 Grapple tokens to move?"));

        Assert.Equal("3,5 4,5 5,4", TestGame.Names(_test.Wait(choice)));
        Assert.Equal(0, _fighter.GetDefense(Defense.Type.Grapple));
        // The walk leaves 2,6, then 3,5, then 4,5. The minion on 3,6 is beside all three and gets
        // 3, the one on 4,4 is beside the last two and gets 2. The one on 6,4 is beside the goal
        // only, which is not left, and gets 0.
        Assert.Equal([3, 2, 0], _minions.Select(minion => minion.GetDefense(Defense.Type.Grapple)));
    }

    [Theory]
    [InlineData(5, "NO")]
    [InlineData(4, "OK")]
    public void Who_does_not_pay_chooses_again(int tokens, string answer)
    {
        _fighter.AddDefense(Defense.Type.Grapple, tokens);
        var choice = Choose();

        _test.Tap(5, 4).Tap(answer);
        Assert.False(choice.IsCompleted);
        Assert.Equal("", TestGame.Names(_test.Board.GetHexes(false).Where(hex => hex.IsHighlighted())));

        _test.Tap(2, 7).Tap("DONE").Tap("YES");
        Assert.Equal("2,7", TestGame.Names(_test.Wait(choice)));
        // Leaving 2,6 costs 1, owed to the minion on 3,6. The goal 2,7 is beside him too, but is
        // only entered.
        Assert.Equal(tokens - 1, _fighter.GetDefense(Defense.Type.Grapple));
    }

    private Task<List<Hex>> Choose()
    {
        var choice = _test.Board.PlayerToSelectPath(_fighter.GetToken(), 4, "");
        _test.Tap(5, 4);
        return choice;
    }
}
