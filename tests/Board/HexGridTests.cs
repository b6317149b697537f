/*
 * Tests how the hex board names, finds and measures its spaces. A space is given by column and
 * row, and its third number brings the sum of all three to zero.
 */
namespace Ostrovane.Tests;

public sealed class HexGridTests : IDisposable
{
    private readonly TestGame _test = TestGame.StartOnEmptyBoard();

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData("[0,0,0]", true)]
    [InlineData("[0,9,-9]", true)]
    [InlineData("[11,-6,-5]", true)]
    [InlineData("[11,3,-14]", true)]
    [InlineData("[1,9,-10]", false)]
    [InlineData("[11,-7,-4]", false)]
    [InlineData("[1,2,5]", false)]
    public void Spaces_go_by_their_text(string text, bool exists)
    {
        // The text survives the round trip even when it names no space: [1,2,5] does not add up to
        // zero, and [1,9,-10] lies past the end of its column.
        var index = new CubeIndex(text);

        Assert.Equal(text, index.ToString());
        Assert.Equal(exists, _test.Board.GetHex(index) != null);
    }

    /// <summary>Rounding column and row alone would hit a neighbour near the corners.</summary>
    [Fact]
    public void A_tap_finds_the_space_under_the_finger()
    {
        var grid = _test.Game.GetBoardContainer().Object.InChildren<HexGrid>()!;

        foreach (var hex in grid.Hexes)
        {
            for (var angle = 0f; angle < MathF.Tau; angle += 0.1f)
            {
                // The finger goes round the centre in 63 directions. The radius of 34 has to stay
                // within the space, or a neighbour would rightly be found.
                var finger = hex.GetPositionOnBoard() + new Vector(MathF.Cos(angle), MathF.Sin(angle)) * 34;
                Assert.Equal(hex, grid.GetHexAtPosition(finger));
            }
        }
    }

    [Fact]
    public void Distances_go_round_walls_and_past_tokens()
    {
        _test.AddWalls((5, 2), (5, 3), (4, 3));
        _test.AddToken(CardModel.SpecialType.Blocking, 5, 1);
        _test.AddMinion(6, 0);

        int Distance(int x, int y) => _test.Board.GetHexDistance(_test[4, 2], _test[x, y]);

        Assert.Equal(0, Distance(4, 2));
        Assert.Equal(1, Distance(5, 2));
        // Without obstacles 6,1 is two steps away. The wall on 5,2 and the blocking token on 5,1
        // force the way over 4,1, 5,0 and 6,0, where the minion does not stand in the way.
        Assert.Equal(4, Distance(6, 1));
        Assert.Equal(5, Distance(8, 0));
    }

    [Fact]
    public void A_space_between_walls_counts_as_near_to_everything()
    {
        _test.AddWalls((1, -1), (1, 0), (0, 1));

        // Zero here means that there is no way, and the search for the closest space takes it as a
        // distance. So 0,0 beats 5,0 and 7,0, which are one step from 6,0.
        Assert.Equal(0, _test.Board.GetHexDistance(_test[0, 0], _test[6, 0]));
        Assert.Equal([_test[0, 0]], _test.Board.GetClosestHexes(_test[6, 0], [_test[5, 0], _test[0, 0], _test[7, 0]]));
    }
}
