/*
 * Tests which way a token takes to a space and how far it retreats from a fighter. The constructor
 * walls off all but seven spaces in a row, and each case writes the row as seven letters or dots,
 * which Fill turns into tokens. The walker has only one way to go, so the length of the path alone
 * tells what stopped it. The retreat test opens the whole board again first.
 */
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

/// <summary>A row of spaces with a wall on either side, from [2,0] to [8,-3]: nobody gets past what stands in it.</summary>
public sealed class PathTests : IDisposable
{
    private static readonly (int X, int Y)[] Row = [(2, 2), (3, 2), (4, 1), (5, 1), (6, 0), (7, 0), (8, -1)];

    private readonly TestGame _test = TestGame.StartOnEmptyBoard(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Dmitri, FighterModel.FighterId.Megan);

    public PathTests()
    {
        foreach (var hex in _test.Board.GetHexes(false).Where(hex => !Row.Contains((hex.GetIndex().x, hex.GetIndex().y))))
            hex.SetSpecialType(Hex.SpecialType.BlockedSpace);
    }

    public void Dispose() => _test.Dispose();

    /// <summary>The walker is F(ighter), E(nemy), N(either) or B(oss); so is whoever stands on the row.</summary>
    [Theory]
    [InlineData("F......", 6, 3, 3)]
    [InlineData("F......", 6, 0, 6)]
    [InlineData("F..F...", 6, 0, 6)]
    [InlineData("F..F...", 6, 3, 0)]
    [InlineData("F..N...", 6, 0, 6)]
    [InlineData("F..E...", 6, 0, 0)]
    [InlineData("F..E...", 3, 0, 2)]
    [InlineData("FE.....", 1, 0, 0)]
    [InlineData("F..F..E", 6, 0, 5)]
    [InlineData("E..E...", 6, 0, 6)]
    [InlineData("E..F...", 6, 0, 0)]
    [InlineData("B.FE...", 6, 0, 6)]
    [InlineData("N..N...", 6, 0, 0)]
    public void Each_side_passes_its_own_and_stops_on_an_empty_space(string row, int end, int range, int steps)
    {
        var walker = Fill(row);

        // A range of 0 sets no limit. With a range of 3 the walker of F..F... would have to stop
        // on its ally, and gets no path at all, not a shorter one.
        var path = _test.Board.GetPath(walker, At(end), range);

        // The steps leave out the walker's own space. An end held by an enemy is approached up to
        // the space before it: F..F..E gives five steps.
        Assert.Equal(string.Join(' ', Row.Skip(1).Take(steps).Select(space => $"{space.X},{space.Y}")), TestGame.Names(path));
    }

    [Fact]
    public void A_retreat_leads_straight_away_to_the_first_obstacle()
    {
        // The list takes in walled spaces too, or this could not open them again.
        _test.Board.GetHexes(false).ForEach(hex => hex.SetSpecialType(Hex.SpecialType.Not));
        var token = _test.AddToken(SpecialType.Figure, 4, 1);
        var (near, far, corner) = (_test.AddFighter(3, 1), _test.AddFighter(4, 2), _test.AddFighter(5, 0));
        _test.AddToken(SpecialType.Figure, 8, 1);

        string Retreat(FighterModel from, int range) => TestGame.Names(_test.Board.GetRetreatPath(token, from.GetToken(), range));

        // The token keeps moving in the direction that leads from the fighter to it. The figure on
        // 8,1 ends the first retreat after three of five steps.
        Assert.Equal("5,1 6,1 7,1", Retreat(near, 5));
        Assert.Equal("4,0 4,-1 4,-2", Retreat(far, 5));
        Assert.Equal("3,2 2,3", Retreat(corner, 2));
        // Away from the corner fighter there is room for more than three steps. With the range cut
        // to 3 the lead is gone, and all three fighters tie.
        Assert.Equal([corner.GetToken()], _test.Board.GetFightersWithLongestRetreats(token, 5));
        Assert.Equal([near.GetToken(), far.GetToken(), corner.GetToken()], _test.Board.GetFightersWithLongestRetreats(token, 3));
    }

    private Hex At(int place) => _test[Row[place].X, Row[place].Y];

    private BoardToken Fill(string row)
    {
        BoardToken? first = null;
        for (var i = 0; i < row.Length; i++)
        {
            var (x, y) = Row[i];
            var token = row[i] switch
            {
                'F' => _test.AddToken(SpecialType.Fighter, x, y),
                'E' => _test.AddToken(SpecialType.Enemy, x, y),
                'N' => _test.AddToken(SpecialType.Figure, x, y),
                'B' => _test.AddBoss(x, y),
                _ => null,
            };
            // The first token placed is the walker, so a row has to begin with a letter for it to
            // stand at place 0. A row of dots alone would return null.
            first ??= token;
        }

        return first!;
    }
}
