using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests.Board;

public sealed class TokenTests : IDisposable
{
    private readonly TestBoard _board = new();

    public void Dispose()
    {
        _board.Dispose();
        Assert.Empty(_board.Failures);
    }

    [Fact]
    public void Ranges_count_from_the_space_or_from_the_last_one()
    {
        var (fighter, ally) = (_board.AddFighter(3, 3).GetToken(), _board.AddToken(SpecialType.Fighter, 5, 3));
        var (near, far) = (_board.AddToken(SpecialType.Enemy, 4, 3), _board.AddToken(SpecialType.Enemy, 6, 3));
        var board = _board.Board;

        Assert.Equal([near], board.GetEnemyTokens(fighter, 1));
        Assert.Equal([near, far], board.GetEnemyTokens(fighter, 0));
        Assert.Equal([far], board.GetTokensInRange(board.GetTokens(), fighter, 3, 3));
        Assert.Equal([fighter, ally], board.GetClosestFighterTokens(near, 1, 0));
        Assert.Equal([near], board.GetClosestEnemyTokens(near, 0, 0));
        Assert.Equal([fighter], board.GetFighterTokens(true));
        Assert.Equal((true, false), (fighter.IsEngaged(), far.GetHex() == _board[6, 2]));

        fighter.SetHex(null, false);
        Assert.Equal([near], board.GetEnemyTokens(fighter, 1));
        Assert.Empty(board.GetFighterTokens(fighter, 3));
    }

    [Fact]
    public void Uncovered_objectives_come_first()
    {
        var (covered, free, active) = (_board.AddObjective(1, 1), _board.AddObjective(5, 1), _board.AddObjective(9, -3, true));
        var fighter = _board.AddFighter(1, 1).GetToken();
        var board = _board.Board;

        Assert.Equal([free, active], board.GetObjectiveTokens(false, false, true));
        Assert.Equal([covered, free], board.GetObjectiveTokens(true, false));
        Assert.Equal([covered], board.GetClosestObjectiveTokens(fighter, 0, true, false, true));
        Assert.Equal([active], board.GetClosestObjectiveTokens(fighter, 0, false, true, true));
        Assert.Empty(board.GetClosestObjectiveTokens(fighter, 3, false, true, true));
    }

    [Fact]
    public void Damage_of_one_attack_shows_together()
    {
        var (first, second) = (_board.AddMinion(3, 3).GetToken()!, _board.AddMinion(5, 3).GetToken()!);

        _board.Board.DeferTokenStatChanges();
        first.ShowWounds(2);
        second.ShowWounds(1);
        second.ShowDefense(-2);
        first.ShowWounds(1);
        second.BlinkToRemove();
        Assert.Equal("", _board.Advance(1).Badges);
        Assert.Equal([first], _board.Board.GetTokens());

        _board.Board.ShowDeferredTokenStatChanges();
        Assert.Equal("3 1 -2", _board.Advance(0.5f).Badges);

        first.ShowWounds(1);
        Assert.Equal("4", _board.Advance(1.5f).Badges);
        Assert.True(second.IsDestroyed);
        Assert.Equal("", _board.Advance(1).Badges);
    }

    [Fact]
    public void A_token_shows_what_lies_under_it()
    {
        _board.Board.SpawnLoot(new CubeIndex(3, 3), false);
        _board.AddObjective(3, 3);
        _board.AddObjective(3, 3, true);
        var fighter = _board.AddFighter(1, 1).GetToken();

        fighter.SetHex(_board[5, 0], false);
        Assert.Empty(fighter._coveredArea.Children);
        _board.Wait(_board.AddToken(SpecialType.Enemy, 3, 2).Move([_board[3, 3]]));

        var covered = _board[3, 3].GetToken()!._coveredArea.Children.Cast<Image>().Select(image => image.Sprite!.Path);
        Assert.Equal(["Loot", "Objectives/ObjectiveBlueInactive", "Objectives/ObjectiveBlueActive"], covered.Select(path => path["Sprites/Tokens/".Length..]));
    }

    [Theory]
    [InlineData(1334, 750)]
    [InlineData(2560, 1080)]
    [InlineData(1024, 768)]
    public void Board_and_panels_share_the_screen(int width, int height)
    {
        _board.Host.Scene.Resize(new SKSizeI(2000, 600));
        _board.Host.Scene.Resize(new SKSizeI(width, height));

        var (board, panels) = (_board.Container.Object, _board.Game.GetNavContainer().Object);
        Assert.Equal(_board.Host.Scene.Root.Width, board.Width + panels.Width, 0.1f);
        Assert.Equal(board.WorldPosition.X - board.Width / 2, panels.WorldPosition.X + panels.Width / 2, 0.1f);
        Assert.Equal(1, _board.Container.GetBoardCurrentScale());
    }

    [Fact]
    public void Double_taps_zoom_out_and_back()
    {
        var container = _board.Container;
        var scales = new List<float>();
        for (var i = 0; i < 3; i++)
        {
            _board.Tap(5, 0, times: 2);
            scales.Add(container.GetBoardCurrentScale());
        }

        var small = container.GetBoardZoomOutScale();
        Assert.InRange(small, 0.5f, 0.9f);
        Assert.Equal([small, 1, small], scales);
    }
}
