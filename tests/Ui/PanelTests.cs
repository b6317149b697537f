namespace Ostrovane.Tests;

/// <summary>The column beside the board: what it offers, and what a press does.</summary>
public sealed class PanelTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start(FighterModel.FighterId.Kyoryu);

    public void Dispose() => _test.Dispose();

    [Fact]
    public void A_move_leaves_only_its_choice_and_then_spends_what_was_walked()
    {
        BeginActPhase();
        Assert.Equal(["ACTION", "PLAY CARD", "MOVE 3"], Offered());

        _test.Tap("MOVE 3");
        Assert.Equal(["DONE"], Offered());
        var next = _test.Board.GetEmptyAdjacentHexes(_test.Fighter.GetToken().GetHex(), false)[0];
        _test.TapHex(next.GetIndex().ToString()).Tap("DONE").Advance(1);

        Assert.Equal(next, _test.Fighter.GetToken().GetHex());
        Assert.Equal(["ACTION", "PLAY CARD", "MOVE 2"], Offered());
    }

    [Fact]
    public void Defending_takes_two_tokens_and_ends_the_action_step()
    {
        BeginActPhase();

        _test.Tap("ACTION").Tap("DEFEND");

        Assert.Equal(2, _test.Fighter.GetDefense());
        Assert.Equal(["COMPLETE", "PLAY CARD", "MOVE 3"], Offered());
    }

    [Fact]
    public void Arrows_lead_through_all_characters_and_the_board_lights_them()
    {
        Assert.True(_test.IsOnScreen("KYORYU"));
        _test.Game.DisplayNextCharacter();
        _test.Advance(0.1f);
        Assert.True(_test.IsOnScreen("THE CARTEL"));
        Assert.True(_test.Boss.GetToken()!.IsHighlighted());
    }

    [Fact]
    public void The_zoomed_out_board_leaves_room_for_everybody_else()
    {
        Assert.False(_test.Game.IsShowingAllCards());
        _test.Game.GetBoardContainer().ZoomBoardOut();
        _test.Advance(0.5f);

        var panel = Assert.Single(_test.Host.Scene.Root.AllInChildren<MiniPanel>(), panel => panel.IsVisible);
        Assert.True(_test.Game.IsShowingAllCards());
        var board = _test.Board.Object;
        Assert.True(panel.WorldPosition.Y - panel.Height / 2 >= board.WorldPosition.Y + board.Height * board.Scale.Y / 2 - 1);
    }

    private void BeginActPhase()
    {
        _test.Fighter.StartTurn().Forget();
        _test.Fighter.CompletePhase(FighterModel.Phase.Threat);
        _test.Game.ResetNav(true);
    }

    /// <summary>The captions of all live buttons, front to back.</summary>
    private IEnumerable<string> Offered() =>
        _test.TextsOnScreen().Select(shown => shown.Object).OfType<TapeButton>().Where(button => button.IsEnabled).Select(button => button.Caption);
}
