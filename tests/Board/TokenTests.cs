/*
 * Tests the tokens on the board: who is found within a range, what is shown on and under a token,
 * and how the board shares the screen and zooms. Figures are placed through _test, whose clock
 * moves only when a test advances it or waits, so badges and zooms are read at chosen moments.
 * Several tests read the shown objects themselves, such as the images in a token's covered area.
 */
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

public sealed class TokenTests : IDisposable
{
    private readonly TestGame _test = TestGame.StartOnEmptyBoard();

    public void Dispose()
    {
        // The game is disposed of even if the check for failures throws.
        using (_test)
            _test.ExpectNoFailures();
    }

    [Fact]
    public void Ranges_count_from_the_space_or_from_the_last_one()
    {
        var (fighter, ally) = (_test.AddFighter(3, 3).GetToken(), _test.AddToken(SpecialType.Fighter, 5, 3));
        var (near, far) = (_test.AddToken(SpecialType.Enemy, 4, 3), _test.AddToken(SpecialType.Enemy, 6, 3));
        var board = _test.Board;

        Assert.Equal([near], board.GetEnemyTokens(fighter, 1));
        // A range of 0 means no limit, so the enemy three spaces away is found as well.
        Assert.Equal([near, far], board.GetEnemyTokens(fighter, 0));
        // The two numbers are the least and the greatest distance. The ally at two spaces and the
        // near enemy at one both fall short.
        Assert.Equal([far], board.GetTokensInRange(board.GetTokens(), fighter, 3, 3));
        // Both stand one space from the near enemy, and a tie returns them together.
        Assert.Equal([fighter, ally], board.GetClosestFighterTokens(near, 1, 0));
        // A token counts as its own closest enemy, at distance zero.
        Assert.Equal([near], board.GetClosestEnemyTokens(near, 0, 0));
        // The ally is only a card that counts as a fighter, and it is not listed here.
        Assert.Equal([fighter], board.GetFighterTokens(true));
        Assert.Equal((true, false), (fighter.IsEngaged(), far.GetHex() == _test[6, 2]));

        fighter.SetHex(null, false);
        // The fighter has left the board, yet the range still counts from 3,3, where it last
        // stood.
        Assert.Equal([near], board.GetEnemyTokens(fighter, 1));
        Assert.Empty(board.GetFighterTokens(fighter, 3));
    }

    [Fact]
    public void Uncovered_objectives_come_first()
    {
        var (covered, free, active) = (_test.AddObjective(1, 1), _test.AddObjective(5, 1), _test.AddObjective(9, -3, true));
        var fighter = _test.AddFighter(1, 1).GetToken();
        var board = _test.Board;

        // With the last argument true, the objective under the fighter is left out. The first two
        // arguments narrow the list to inactive or to active ones.
        Assert.Equal([free, active], board.GetObjectiveTokens(false, false, true));
        Assert.Equal([covered, free], board.GetObjectiveTokens(true, false));
        // Among inactive objectives the one beneath the fighter wins at distance zero, though it
        // is covered.
        Assert.Equal([covered], board.GetClosestObjectiveTokens(fighter, 0, true, false, true));
        Assert.Equal([active], board.GetClosestObjectiveTokens(fighter, 0, false, true, true));
        // The active objective is eight spaces away, beyond the range of 3.
        Assert.Empty(board.GetClosestObjectiveTokens(fighter, 3, false, true, true));
    }

    [Fact]
    public void Damage_of_one_attack_shows_together()
    {
        var (first, second) = (_test.AddMinion(3, 3).GetToken()!, _test.AddMinion(5, 3).GetToken()!);

        _test.Board.DeferTokenStatChanges();
        first.ShowWounds(2);
        second.ShowWounds(1);
        second.ShowDefense(-2);
        first.ShowWounds(1);
        second.BlinkToRemove();
        _test.Advance(1);
        Assert.Equal("", Badges());
        // A token that is to be removed leaves the list at once, while its object stays until the
        // held-back numbers have been shown.
        Assert.Equal([first], _test.Board.GetTokens());

        _test.Board.ShowDeferredTokenStatChanges();
        _test.Advance(0.5f);
        // Wounds of one token add up, 2 and 1 to 3, while wounds and defense keep separate badges.
        Assert.Equal("3 1 -2", Badges());

        first.ShowWounds(1);
        _test.Advance(1.5f);
        // A wound that comes while the badge is still up is added to it: 3 becomes 4.
        Assert.Equal("4", Badges());
        Assert.True(second.IsDestroyed);
        _test.Advance(1);
        Assert.Equal("", Badges());
    }

    [Fact]
    public void A_token_shows_what_lies_under_it()
    {
        _test.Board.SpawnLoot(new CubeIndex(3, 3), false);
        _test.AddObjective(3, 3);
        _test.AddObjective(3, 3, true);
        var fighter = _test.AddFighter(1, 1).GetToken();

        fighter.SetHex(_test[5, 0], false);
        Assert.Empty(fighter._coveredArea.Children);
        _test.Wait(_test.AddToken(SpecialType.Enemy, 3, 2).Move([_test[3, 3]]));

        var covered = _test[3, 3].GetToken()!._coveredArea.Children.Cast<Image>().Select(image => image.Sprite!.Path);
        // The images follow the order in which the things were laid down, and the token on top is
        // not among them.
        Assert.Equal(
            ["Loot", "Objectives/RozoRazidovar/ObjectiveBlueInactive", "Objectives/RozoRazidovar/ObjectiveBlueActive"],
            covered.Select(path => path["Sprites/Tokens/".Length..]));
    }

    [Fact]
    public void What_has_gone_is_not_shown_at_the_foot_of_what_stays()
    {
        var crate = _test.Board.SpawnLoot(new CubeIndex(3, 3), false);
        var cache = _test.AddObjective(3, 3);
        Assert.Single(cache._coveredArea.Children);
        _test.Board.RemoveToken(crate);
        Assert.Empty(cache._coveredArea.Children);

        // The order is turned round here: the crate now comes last and shows the objective beneath
        // it.
        crate = _test.Board.SpawnLoot(new CubeIndex(3, 3), false);
        Assert.Single(crate._coveredArea.Children);
        _test.Board.RemoveToken(cache);
        Assert.Empty(crate._coveredArea.Children);
    }

    [Theory]
    [InlineData(1334, 750)]
    [InlineData(2560, 1080)]
    [InlineData(1024, 768)]
    public void Board_and_panels_share_the_screen(int width, int height)
    {
        // The odd size in between makes sure that the layout follows from a resize and not from
        // the size at the start.
        _test.Host.Scene.Resize(new SKSizeI(2000, 600));
        _test.Host.Scene.Resize(new SKSizeI(width, height));

        var (board, panels) = (_test.Game.GetBoardContainer().Object, _test.Game.GetNavContainer().Object);
        Assert.Equal(_test.Host.Scene.Root.Width, board.Width + panels.Width, 0.1f);
        // The left edge of the board has to meet the right edge of the panels, each worked out
        // from a centre and half a width.
        Assert.Equal(board.WorldPosition.X - board.Width / 2, panels.WorldPosition.X + panels.Width / 2, 0.1f);
        Assert.Equal(1, _test.Game.GetBoardContainer().GetBoardCurrentScale());
    }

    [Fact]
    public void Double_taps_zoom_out_and_back()
    {
        var container = _test.Game.GetBoardContainer();
        var scales = new List<float>();
        for (var i = 0; i < 3; i++)
        {
            _test.Tap(5, 0, times: 2);
            scales.Add(container.GetBoardCurrentScale());
        }

        var small = container.GetBoardZoomOutScale();
        Assert.InRange(small, 0.5f, 0.9f);
        // Each double tap switches over, and zooming in has to come back to exactly 1.
        Assert.Equal([small, 1, small], scales);
    }

    /// <summary>In a high window the smaller board is not much smaller.</summary>
    [Theory]
    [InlineData(1500, 1000, SettingsModel.ZoomedOutBoardView.BoardAndCardsAbove)]
    [InlineData(1280, 800, SettingsModel.ZoomedOutBoardView.BoardAndStats)]
    internal void A_board_that_was_hardly_zoomed_out_can_be_zoomed_in_again(int width, int height, SettingsModel.ZoomedOutBoardView view)
    {
        SettingsModel.GetInstance()._zoomedOutBoardView = view;
        _test.Host.Scene.Resize(new SKSizeI(width, height));
        var container = _test.Game.GetBoardContainer();
        var before = container.GetBoardCurrentScale();

        container.ZoomBoardOut();
        _test.Advance(1);
        // The board must have shrunk, if only a little. With so small a difference, a test for
        // being zoomed out that wanted a clear gap would refuse to zoom in again.
        Assert.InRange(container.GetBoardCurrentScale(), 0.9f, before - 0.001f);
        container.ZoomBoardIn();

        // The second that passes lets the zoom come to its end before the scale is compared.
        Assert.Equal(before, _test.Advance(1).Game.GetBoardContainer().GetBoardCurrentScale());
    }

    /// <summary>The numbers that can be read on the tokens.</summary>
    private string Badges() =>
        string.Join(' ', _test.Board.Object.AllInChildren<TokenBadge>().Where(badge => badge.IsVisible).Select(badge => badge.InChildren<Label>()!.Text));
}
