/*
 * Plays through the column's buttons as a player would and checks which captions are offered next
 * and what the game state has become. Offered reads the live buttons, BeginActPhase brings the
 * fighter to the point where he may act, and PassRevealedCards keeps the game going past cards
 * that wait for a tap. Input goes either through the helpers of TestGame or, where the time
 * between two clicks matters, through raw presses followed by a chosen wait. Each test case has
 * its own game in _test, and some replace its situation by restoring another one first.
 */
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
        Assert.Equal(["ACTION", "MOVE 3"], Offered());

        _test.Tap("MOVE 3");
        Assert.Equal(["DONE"], Offered());
        // The target is one space away, so a walk of one is taken from the three and "MOVE 2"
        // remains.
        var next = _test.Board.GetEmptyAdjacentHexes(_test.Fighter.GetToken().GetHex(), false)[0];
        _test.TapHex(next.GetIndex().ToString()).Tap("DONE").Advance(1);

        Assert.Equal(next, _test.Fighter.GetToken().GetHex());
        Assert.Equal(["ACTION", "MOVE 2"], Offered());
    }

    [Fact]
    public void Defending_takes_two_tokens_and_ends_the_action_step()
    {
        BeginActPhase();

        _test.Tap("ACTION").Tap("DEFEND");

        Assert.Equal(2, _test.Fighter.GetDefense());
        // COMPLETE has taken the place of ACTION, while the unused move is still offered in full.
        Assert.Equal(["COMPLETE", "MOVE 3"], Offered());
    }

    [Fact]
    public void While_one_fighter_acts_the_others_only_lead_back_to_him()
    {
        _test.Restore(new Situation(_test.Game, [FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Megan],
            EnemyModel.BossId.Juan, StageModel.StageId.RozoRazidovar).Build());
        BeginActPhase();
        // The second fighter is put on display while the first is in his act phase, so the column
        // has to offer the way back and nothing of its own.
        _test.Game.DisplayFighter(_test.Game.GetFighters()[1]);
        _test.Advance(0.1f);
        Assert.Equal(["NEXT FIGHTER"], Offered());

        _test.Tap("NEXT FIGHTER");
        Assert.Equal(_test.Fighter, _test.Game.GetDisplayedFighter());
        // While the resolution is paused, a refreshed column offers no live button, not even to
        // the fighter whose turn it is.
        _test.Game.PauseResolution();
        _test.Game.ResetNav(true);
        Assert.Empty(Offered());
    }

    [Fact]
    public void A_step_that_is_pressed_twice_runs_once()
    {
        var panel = _test.Host.Scene.Root.InChildren<FighterActionsNav>()!;

        // The second call comes before any time has passed, so the first step is still under way.
        panel.StartTurn();
        panel.StartTurn();
        PassRevealedCards(() => _test.Fighter.GetPhase() == FighterModel.Phase.Act);

        // The main card is filtered out of the drawn cards. Exactly one other may remain; a step
        // that ran twice would have drawn a second.
        Assert.Single(_test.Boss.GetDeck().GetDrawnCards(), card => card != _test.Boss.GetMainCard());
    }

    [Fact]
    public void Quick_clicks_on_an_arrow_lead_through_all_figures()
    {
        _test.Restore(new Situation(_test.Game, [FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Megan],
            EnemyModel.BossId.Juan, StageModel.StageId.RozoRazidovar).Build());
        // The position is taken once, so every click lands on the same spot whatever the column
        // shows by then.
        var next = _test.Game.GetNavContainer().Object.InChildren<ColumnArrows>()!.Children[1].WorldPosition;
        List<int> displayed = [];
        for (var click = 0; click < 4; click++)
        {
            _test.Host.Input.Down(next);
            _test.Host.Input.Up(next);
            // A short wait keeps the clicks quick. Each of them has to count, although they follow
            // one another like a double click.
            _test.Advance(0.15f);
            displayed.Add(_test.Game.GetDisplayedFighterIndex());
        }

        // From fighter 0 the arrow leads to 1, then to a figure that is no fighter and reads as
        // -1, then round to 0 and 1 again. The fourth click shows that the circle closes.
        Assert.Equal([1, -1, 0, 1], displayed);
    }

    [Fact]
    public void A_double_click_does_not_close_what_its_first_click_has_opened()
    {
        BeginActPhase();
        var button = _test.Host.Scene.Root.InChildren<FighterActionsNav>()!._actionActButton.WorldPosition;
        // The first press opens the choice and the second follows 0.15 seconds later, which must
        // not close it. The 0.5 seconds after that separate the pair from the next tap.
        foreach (var wait in new[] { 0.15f, 0.5f })
        {
            _test.Host.Input.Down(button);
            _test.Host.Input.Up(button);
            _test.Advance(wait);
        }
        Assert.True(_test.IsOnScreen("DEFEND"));

        // A later click on the same spot does close the choice, so the spot is only deaf to the
        // quick second click.
        _test.TapAt(button);
        Assert.False(_test.IsOnScreen("DEFEND"));
    }

    /// <summary>A game continued from the middle of a step could never go on.</summary>
    [Fact]
    public void No_deck_is_edited_during_a_step()
    {
        // The step lasts until the end of this block. Only after it has been disposed may the
        // button below be found and tapped.
        using (_test.Game.Session.BeginStep())
        {
            _test.Game.StartEditMode();
            Assert.False(_test.IsOnScreen("EDIT DECK"));
        }

        _test.Tap("EDIT DECK").Tap("DONE").Advance(1);

        Assert.Equal(2, _test.Game.GetGameSnapshots().Count);
    }

    [Fact]
    public void A_round_is_played_with_the_buttons_alone()
    {
        // ACTION and MOVE are missing on purpose of the loop below: ACTION is handled apart, and a
        // move is not needed to finish a round.
        string[] buttons = ["FIGHTER TURN", "START TURN", "COMPLETE", "REACT", "DRAW CARD", "ENEMY TURN", "ACTIVATE", "STAGE TURN", "DONE"];

        // The condition does the playing here. It is called before each step of the helper,
        // presses at most one thing, and reports whether round 2 has begun.
        PassRevealedCards(() =>
        {
            // Nothing is pressed while a step or an action is running; the helper then taps a
            // revealed card or lets time pass.
            if (_test.Game.GetRound() == 1 && !_test.Game.Session.IsStepRunning && _test.Game.Session.RunningActions == 0)
            {
                // In the act phase an action has to be spent before COMPLETE comes up. Defending
                // does that with two taps and needs no target.
                if (_test.IsOnScreen("ACTION") && _test.Fighter.GetPhase() == FighterModel.Phase.Act && !_test.IsOnScreen("COMPLETE"))
                    _test.Tap("ACTION").Tap("DEFEND");
                else if (Offered().FirstOrDefault(buttons.Contains) is { } next)
                    _test.Tap(next);
            }
            return _test.Game.GetRound() == 2;
        });

        Assert.Equal(["START TURN"], Offered());
        _test.ExpectNoFailures();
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
        // Positions are centres and Y grows upwards, so this compares the panel's lower edge with
        // the upper edge of the scaled board, with one unit to spare.
        Assert.True(panel.WorldPosition.Y - panel.Height / 2 >= board.WorldPosition.Y + board.Height * board.Scale.Y / 2 - 1);
    }

    [Fact]
    public void A_summary_that_shows_another_token_forgets_who_has_acted()
    {
        SettingsModel.GetInstance().SetZoomedOutBoardView(SettingsModel.ZoomedOutBoardView.BoardAndStats);
        _test.Game.SkipTo(GameManager.Turn.Stage);
        _test.Game.GetBoardContainer().ZoomBoardOut();
        _test.Advance(0.5f);
        // The search needs a summary that is visible and marked as having acted. Single fails if
        // there is none or more than one, so the check below starts from a mark that was really
        // shown.
        var summary = _test.Host.Scene.Root.AllInChildren<CharacterSummary>().Single(summary => summary.Object.IsVisible && summary._activatedImage.Active);

        summary.SetToken(_test.Game, _test.AddMinion(0, 0).GetToken()!);
        Assert.False(summary._activatedImage.Active);
    }

    /// <summary>Taps every card that waits to be seen, until the condition holds.</summary>
    private void PassRevealedCards(Func<bool> condition)
    {
        // The condition is tested before anything is tapped. A game that hangs ends as a failure
        // after 200 steps, at most 100 seconds of waiting in steps of 0.5, instead of looping for
        // ever.
        for (var steps = 0; !condition(); steps++)
        {
            if (steps == 200)
                throw _test.Failure("nothing goes on");
            if (_test.Host.Find("ForegroundCanvas")!.InChildren<CardPopup>() is { } popup)
                _test.TapAt(popup.Object.WorldPosition);
            else
                _test.Advance(0.5f);
        }
    }

    private void BeginActPhase()
    {
        // The turn is started without waiting for it, since the next call completes the threat
        // phase from outside. The column is refreshed last, so that it shows the buttons of the
        // new phase.
        _test.Fighter.StartTurn().Forget();
        _test.Fighter.CompletePhase(FighterModel.Phase.Threat);
        _test.Game.ResetNav(true);
    }

    /// <summary>The captions of all live buttons, front to back.</summary>
    private IEnumerable<string> Offered() =>
        _test.TextsOnScreen().Select(shown => shown.Object).OfType<TapeButton>().Where(button => button.IsEnabled).Select(button => button.Caption);
}
