/*
 * Moves tokens over an empty board and checks where they end, what the cards were told and what
 * became of the crates. A `TestCard` among the main cards listens to the walks: it records the
 * steps in `Steps`, and a test can hang a reaction on `Moved`. Some walks are waited for, others
 * are only started and given a second with `Advance`. `Dispose` fails a test that leaves an
 * unexpected failure behind, so a test that provokes failures has to remove them itself.
 */
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

public sealed class WalkTests : IDisposable
{
    private readonly TestGame _test = TestGame.StartOnEmptyBoard();
    private readonly TestCard _stage;

    public WalkTests()
    {
        _stage = new TestCard(_test.Game);
        _test.Game.GetMainCards().Add(_stage);
    }

    public void Dispose()
    {
        using (_test)
            _test.ExpectNoFailures();
    }

    [Fact]
    public void A_walk_passes_a_friend_and_tells_every_step()
    {
        var (walker, friend) = (_test.AddToken(SpecialType.Fighter, 1, 3), _test.AddToken(SpecialType.Fighter, 2, 3));
        // Emptied after the tokens are set up, so that only the steps of the walk are compared.
        _stage.Steps.Clear();

        _test.Wait(walker.Move([_test[2, 3], _test[3, 3], _test[4, 3]]));

        Assert.Equal(["[1,3,-4]>[2,3,-5]", "[2,3,-5]>[3,3,-6]", "[3,3,-6]>[4,3,-7]"], _stage.Steps);
        // The friend still holds 2,3 although the walker has crossed it: passing must not
        // overwrite or clear the token of a space.
        Assert.Equal((friend, null, walker), (_test[2, 3].GetToken(), _test[3, 3].GetToken(), _test[4, 3].GetToken()));
        Assert.Equal(_test[4, 3].GetPositionOnBoard(), walker.Object.LocalPosition);
    }

    /// <summary>Whoever reacts to a step may remove the walker or put it elsewhere; the walk ends there.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_reaction_can_end_the_walk(bool isRemoved)
    {
        var walker = _test.AddToken(SpecialType.Fighter, 1, 3);
        _stage.Moved = (token, hex) =>
        {
            // Both branches ask for 2,3, so the reaction fires on the first step and leaves a move
            // to another space, such as 8,0, alone.
            if (hex == _test[2, 3] && isRemoved)
                _test.Board.RemoveToken(token);
            else if (hex == _test[2, 3])
                token.SetHex(_test[8, 0], true);
            return Task.CompletedTask;
        };

        _test.Wait(walker.Move([_test[2, 3], _test[3, 3], _test[4, 3]]));
        // Gives a walk that wrongly goes on the time to show itself on 3,3 or 4,3.
        _test.Advance(1);

        Assert.Equal(isRemoved ? null : walker, _test[8, 0].GetToken());
        Assert.All([_test[1, 3], _test[2, 3], _test[3, 3], _test[4, 3]], hex => Assert.Null(hex.GetToken()));
    }

    /// <summary>A conveyor belt moves everybody on it at once, each into the space that the next one is leaving.</summary>
    [Fact]
    public void A_queue_moves_up_together()
    {
        var tokens = Enumerable.Range(1, 4).Select(x => _test.AddToken(SpecialType.Figure, x, 3)).ToArray();
        _test.Board.SpawnLoot(new CubeIndex(1, 3), false);

        // The moves are started one after the other without waiting, so a token may set off while
        // the next one still stands on its goal. Waiting for each in turn would test something
        // else.
        foreach (var token in _test.Board.GetTokens())
            token.Move([_test[token.GetHex()!.GetIndex().x + 1, 3]]).Forget();
        _test.Advance(1);

        Assert.Equal(tokens, Enumerable.Range(2, 4).Select(x => _test[x, 3].GetToken()!));
        // The crate began on 1,3 under the first figure and has moved up with it. Both share 2,3,
        // since a space keeps its loot token apart from its other token.
        Assert.NotNull(_test[2, 3].GetLootToken());
    }

    /// <summary>No token may push another out of the grid, or stand on a space that does not know it.</summary>
    [Fact]
    public void Who_finds_a_space_taken_stands_beside_it()
    {
        var holder = _test.AddToken(SpecialType.Figure, 4, 2);
        var (placed, walker) = (_test.AddToken(SpecialType.Figure, 1, 3), _test.AddToken(SpecialType.Figure, 4, 4));

        placed.SetHex(_test[4, 2], false);
        _test.Wait(walker.Move([_test[4, 3], _test[4, 2]]));

        Assert.Equal(holder, _test[4, 2].GetToken());
        Assert.All([placed, walker], token =>
        {
            // Space and token must name each other; a token that was pushed out would still know
            // its space, but the space would hold another.
            Assert.Equal(token, token.GetHex()!.GetToken());
            Assert.Equal(1, _test.Board.GetTokenDistance(token, holder));
        });
    }

    [Fact]
    public void Only_fighters_pick_up_the_crates_that_they_cross()
    {
        // Both tokens have the type Fighter, but only the first belongs to a `FighterModel`. The
        // type of the token alone must not decide who picks up.
        var (fighter, ally) = (_test.AddFighter(1, 3), _test.AddToken(SpecialType.Fighter, 1, 5));
        _test.Board.SpawnLoot(new CubeIndex(2, 3), false);
        _test.Board.SpawnLoot(new CubeIndex(2, 5), false);

        _test.Wait(ally.Move([_test[2, 5], _test[3, 5]]));
        _ = fighter.GetToken().Move([_test[2, 3], _test[3, 3]]);
        _test.Advance(1);

        Assert.Equal("2,5", TestGame.Names(_test.Board.GetLootTokens().Select(token => token.GetHex()!)));
    }

    [Fact]
    public void A_failing_reaction_stops_nobody()
    {
        var walker = _test.AddToken(SpecialType.Fighter, 1, 3);
        _stage.Moved = (_, _) => throw new InvalidOperationException("trap");

        _test.Wait(walker.Move([_test[2, 3], _test[3, 3]]));

        Assert.Equal(walker, _test[3, 3].GetToken());
        // One failure for each of the two steps. `RemoveAll` counts them and also takes them off
        // the list, without which `Dispose` would fail the test.
        Assert.Equal(2, _test.Failures.RemoveAll(failure => failure.Contains("trap")));
    }
}
