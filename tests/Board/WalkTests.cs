using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests.Board;

public sealed class WalkTests : IDisposable
{
    private readonly TestBoard _board = new();
    private readonly TestCard _stage;

    public WalkTests() => _stage = _board.AddMainCard();

    public void Dispose()
    {
        _board.Dispose();
        Assert.Empty(_board.Failures);
    }

    [Fact]
    public void A_walk_passes_a_friend_and_tells_every_step()
    {
        var (walker, friend) = (_board.AddToken(SpecialType.Fighter, 1, 3), _board.AddToken(SpecialType.Fighter, 2, 3));
        _stage.Steps.Clear();

        _board.Wait(walker.Move([_board[2, 3], _board[3, 3], _board[4, 3]]));

        Assert.Equal(["[1,3,-4]>[2,3,-5]", "[2,3,-5]>[3,3,-6]", "[3,3,-6]>[4,3,-7]"], _stage.Steps);
        Assert.Equal((friend, null, walker), (_board[2, 3].GetToken(), _board[3, 3].GetToken(), _board[4, 3].GetToken()));
        Assert.Equal(_board[4, 3].GetPositionOnBoard(), walker.Object.LocalPosition);
    }

    /// <summary>Whoever reacts to a step may remove the walker or put it elsewhere; the walk ends there.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_reaction_can_end_the_walk(bool isRemoved)
    {
        var walker = _board.AddToken(SpecialType.Fighter, 1, 3);
        _stage.Moved = (token, hex) =>
        {
            if (hex == _board[2, 3] && isRemoved)
                _board.Board.RemoveToken(token);
            else if (hex == _board[2, 3])
                token.SetHex(_board[8, 0], true);
            return Task.CompletedTask;
        };

        _board.Wait(walker.Move([_board[2, 3], _board[3, 3], _board[4, 3]]));
        _board.Advance(1);

        Assert.Equal(isRemoved ? null : walker, _board[8, 0].GetToken());
        Assert.All([_board[1, 3], _board[2, 3], _board[3, 3], _board[4, 3]], hex => Assert.Null(hex.GetToken()));
    }

    /// <summary>A conveyor belt moves everybody on it at once, each into the space that the next one is leaving.</summary>
    [Fact]
    public void A_queue_moves_up_together()
    {
        var tokens = Enumerable.Range(1, 4).Select(x => _board.AddToken(SpecialType.Figure, x, 3)).ToArray();
        _board.Board.SpawnLoot(new CubeIndex(1, 3), false);

        foreach (var token in _board.Board.GetTokens())
            token.Move([_board[token.GetHex()!.GetIndex().x + 1, 3]]).Forget();
        _board.Advance(1);

        Assert.Equal(tokens, Enumerable.Range(2, 4).Select(x => _board[x, 3].GetToken()!));
        Assert.NotNull(_board[2, 3].GetLootToken());
    }

    /// <summary>No token may push another out of the grid, or stand on a space that does not know it.</summary>
    [Fact]
    public void Who_finds_a_space_taken_stands_beside_it()
    {
        var holder = _board.AddToken(SpecialType.Figure, 4, 2);
        var (placed, walker) = (_board.AddToken(SpecialType.Figure, 1, 3), _board.AddToken(SpecialType.Figure, 4, 4));

        placed.SetHex(_board[4, 2], false);
        _board.Wait(walker.Move([_board[4, 3], _board[4, 2]]));

        Assert.Equal(holder, _board[4, 2].GetToken());
        Assert.All([placed, walker], token =>
        {
            Assert.Equal(token, token.GetHex()!.GetToken());
            Assert.Equal(1, _board.Board.GetTokenDistance(token, holder));
        });
    }

    [Fact]
    public void Only_fighters_pick_up_the_crates_that_they_cross()
    {
        var (fighter, ally) = (_board.AddFighter(1, 3), _board.AddToken(SpecialType.Fighter, 1, 5));
        _board.Board.SpawnLoot(new CubeIndex(2, 3), false);
        _board.Board.SpawnLoot(new CubeIndex(2, 5), false);

        _board.Wait(ally.Move([_board[2, 5], _board[3, 5]]));
        _board.Wait(fighter.GetToken().Move([_board[2, 3], _board[3, 3]]));

        Assert.Equal([_board[2, 5]], _board.Board.GetLootTokens().Select(token => token.GetHex()));
    }

    [Fact]
    public void A_failing_reaction_stops_nobody()
    {
        var walker = _board.AddToken(SpecialType.Fighter, 1, 3);
        _stage.Moved = (_, _) => throw new InvalidOperationException("trap");

        _board.Wait(walker.Move([_board[2, 3], _board[3, 3]]));

        Assert.Equal(walker, _board[3, 3].GetToken());
        Assert.Equal(2, _board.Failures.RemoveAll(failure => failure.Contains("trap")));
    }
}
