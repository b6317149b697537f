/*
 * Drives a running game through its menu by taps, and checks the screen, the models and the saved
 * files afterwards. Each test starts its own TestGame and disposes of it at the end. OpenMenu taps
 * the place of the menu button, so a second call closes what the first has opened. Time passes for
 * the game through Advance, so a test advances before it looks at what needs a while to appear.
 */
namespace Ostrovane.Tests;

/// <summary>The menu over a running game, the screens that it opens, and the result of a game.</summary>
public sealed class GameMenuTests
{
    [Fact]
    public void Undo_takes_the_last_step_back()
    {
        using var test = TestGame.Start();
        test.Tap("START TURN").TapAt((-370, 0)).AdvanceUntil(() => !test.IsOnScreen("START TURN"), "the turn");

        test.OpenMenu().Tap("UNDO LAST MOVE").Advance(1);
        Assert.True(test.IsOnScreen("START TURN"));
        Assert.False(test.IsOnScreen("MENU"));
    }

    [Fact]
    public void The_editor_makes_a_game_a_sandbox_once_the_player_agrees()
    {
        using var test = TestGame.Start();
        test.OpenMenu();
        // The entry is missing until the sandbox is unlocked. The menu is closed and opened anew
        // after the unlocking, so that it is looked at afresh.
        Assert.False(test.IsOnScreen("START EDITOR"));
        test.Tap("RETURN TO GAME");

        AchievementsModel.GetInstance().SetSandboxUnlocked(true);
        test.OpenMenu().Tap("START EDITOR").Tap("NO");
        // NO must leave the game an ordinary one, as the change to a sandbox comes with the
        // player's consent.
        Assert.False(test.Game.IsSandboxGame());
        test.OpenMenu().Tap("START EDITOR").Tap("YES");
        Assert.True(test.Game.IsSandboxGame());
        Assert.True(test.IsOnScreen("EDIT DECK"));
        Assert.False(test.IsOnScreen("START TURN"));

        test.OpenMenu().Tap("STOP EDITOR");
        Assert.True(test.IsOnScreen("START TURN"));
        // The game is a sandbox by now, so the editor opens without asking: no YES is tapped here.
        test.OpenMenu().Tap("START EDITOR");
        Assert.True(test.IsOnScreen("EDIT DECK"));
    }

    [Fact]
    public void The_track_of_the_round_marks_what_runs_and_what_is_over()
    {
        using var test = TestGame.Start();
        // Track gives the label of the running step and the number of steps that are over. The
        // number grows from 0 at the start to 12 at the end of the game.
        Assert.Equal(("FIGHTER TURN", 0), Track());

        test.Fighter.StartTurn().Forget();
        test.Fighter.CompletePhase(FighterModel.Phase.Threat);
        test.Fighter.CompleteActStep(FighterModel.ActStep.Action);
        // The completed Threat phase and the completed Action step are the 2 that are over.
        Assert.Equal(("ACT", 2), Track());

        test.Game.SkipTo(GameManager.Turn.Enemy);
        Assert.Equal(("ENEMY TURN", 8), Track());
        test.Game.SkipTo(GameManager.Turn.Stage);
        var stage = test.Game.GetStage();
        stage.InitTurn();
        Assert.Equal(("ACTIVATION", 9), Track());
        stage.CompleteActivation(test.Game, stage.GetMainCard());
        Assert.Equal(("DRAW", 10), Track());
        test.Game.SkipTo(GameManager.Turn.GameOver);
        // Nothing runs after the end of the game, so no label is present and the text is null.
        Assert.Equal((null, 12), Track());

        (string? Present, int Past) Track()
        {
            // Builds a new popup at each call, so the labels show the state of that moment.
            // SingleOrDefault throws when two labels are marked as present, which makes every call
            // check that too.
            var labels = TurnSummaryPopup.Create().Get<TurnSummaryPopup>()!.ShowTurnSummary(test.Game, false).Object.AllInChildren<TurnLabel>().ToList();
            return (labels.SingleOrDefault(label => label.When == TurnLabel.Time.Present)?.Text, labels.Count(label => label.When == TurnLabel.Time.Past));
        }
    }

    [Fact]
    public void A_second_tap_on_its_button_closes_the_menu_and_the_button_stays_away_from_a_screen_opened_there()
    {
        using var test = TestGame.Start();
        test.OpenMenu();
        test.OpenMenu();
        Assert.False(test.IsOnScreen("EXIT GAME"));

        // The button is fetched before the log opens, so the same object is looked at while it is
        // hidden and after it has come back.
        var button = test.Game.GetButtonMainMenu().Object;
        test.OpenMenu().Tap("LOGS");
        Assert.False(button.IsVisible);
        test.Tap("CLOSE");
        Assert.True(button.IsVisible);
        Assert.True(test.IsOnScreen("START TURN"));
        // Closing the log leads to the game itself, not back to the menu from which the log was
        // opened.
        Assert.Null(test.Host.Scene.Root.InChildren<InGameMenuPopup>());
    }

    [Fact]
    public void The_log_and_the_oldest_snapshot_can_be_taken_along()
    {
        using var test = TestGame.Start();
        test.Game.GetLog().Log("first");
        test.Game.GetLog().Log("last");
        test.OpenMenu().Tap("LOGS").Tap("COPY LOG");
        // The newest entry comes first in the copied text, so the order is the reverse of the
        // logging.
        Assert.StartsWith("last\nfirst\n", test.Host.Platform.Clipboard);

        // The text of snapshot 0 is taken before a further entry and a further capture. The copy
        // must still equal it, which it would not if the newest snapshot were copied.
        var oldest = test.Game.GetGameSnapshots()[0].ToString();
        test.Game.GetLog().Log("more");
        test.Game.CaptureGameState();
        test.OpenMenu().Tap("LOGS").Tap("COPY GAME DATA");
        Assert.Equal(oldest, test.Host.Platform.Clipboard);

        // With no snapshot left the button still works and copies a fixed text.
        test.Game.GetGameSnapshots().Clear();
        test.OpenMenu().Tap("LOGS").Tap("COPY GAME DATA");
        Assert.Equal("N/A", test.Host.Platform.Clipboard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Settings_take_effect_at_once_and_are_written_at_the_end(bool isWindowClosed)
    {
        using var test = TestGame.Start();
        var settings = SettingsModel.GetInstance();
        test.OpenMenu().Tap("SETTINGS").Tap("Cards on the left side").Tap("CARDS ABOVE").Tap("CARDS BELOW");
        var icons = test.Host.Scene.Root.InChildren<SettingsPopup>()!._ruleIconographySlider;
        // Takes the knob at the middle of the slider object and pulls it 200 to the left, which
        // ends at the level shown as "Always Off".
        test.Drag(icons.WorldPosition, icons.WorldPosition - (200, 0));

        Assert.True(test.IsOnScreen("Always Off"));
        Assert.Equal(1, settings.GetRuleIconographyLevel());
        Assert.Equal(SettingsModel.ZoomedOutBoardView.BoardAndCardsBelow, settings.GetZoomedOutBoardView());
        Assert.True(test.Game.GetNavContainer().Object.WorldPosition.X > 0);
        // The models have changed already, but nothing is written while the screen is open. Both
        // ways out, closing the window and DONE, have to write the file.
        Assert.False(SaveFile.Exists(SettingsSaveData.FILE_NAME));

        if (isWindowClosed)
            test.Host.Quit();
        else
            Assert.True(test.Tap("DONE").IsOnScreen("START TURN"));
        Assert.False(SettingsSaveData.Load()!._isShowCardsOnLeftSide);
    }

    [Fact]
    public void A_press_on_the_middle_of_a_knob_leaves_the_value()
    {
        using var test = TestGame.Start();
        var settings = SettingsModel.GetInstance();
        // Both ends of the range and a value between them, since the knob stands elsewhere for
        // each.
        foreach (var volume in new[] { 0, 0.3f, 1 })
        {
            settings.SetMusicVolume(volume);
            test.OpenMenu().Tap("SETTINGS");
            var slider = test.Host.Scene.Root.InChildren<SettingsPopup>()!._musicVolumeSlider;
            // The knob's way is 26 shorter than the slider and lies around its middle. A volume of
            // 0.3 therefore stands 0.2 of the way left of the middle, and 1 stands half the way to
            // the right.
            var way = slider.Width - 26;
            test.TapAt(slider.WorldPosition + ((volume - 0.5f) * way, 0)).Tap("DONE");

            Assert.Equal(volume, settings.GetMusicVolume(), 4);
        }
    }

    [Fact]
    public void Only_the_test_mode_offers_to_end_the_game_at_once()
    {
        using var test = TestGame.Start();
        test.OpenMenu();
        // The entries to end the game must be missing before the test mode is on.
        Assert.False(test.IsOnScreen("SIMULATE VICTORY"));
        test.Tap("RETURN TO GAME");

        SettingsModel.GetInstance().SetTestMode(true);
        test.OpenMenu().Tap("SIMULATE DEFEAT").Advance(1);
        Assert.True(test.IsOnScreen("RESTART"));
        Assert.Equal("DEFEAT!", test.Log[^1]);

        // The same while the next game is set up: that ends there.
        test.Tap("RESTART").Advance(1.5f).OpenMenu().Tap("SIMULATE DEFEAT").Tap("DONE").Advance(3);
        Assert.Equal(GameManager.Turn.GameOver, test.Game.GetTurn());
        Assert.Equal("DEFEAT!", test.Log[^1]);
        test.ExpectNoFailures();
    }

    [Theory]
    [InlineData("EXIT GAME", false)]
    [InlineData("RESTART", true)]
    public void Leaving_a_set_up_ends_it_for_good(string entry, bool isStartedAgain)
    {
        using var test = TestGame.Start();
        test.OpenMenu().Tap("RESTART").Advance(1.5f);
        Assert.True(test.IsOnScreen("View the decks used in this game."));

        test.OpenMenu().Tap(entry).Advance(3);
        // A restart must show the decks of the new set-up once. The 3 of Advance before this give
        // the set-up that was left time to go on, and a second popup or a failure would betray it.
        Assert.Equal(isStartedAgain ? 1 : 0, test.Host.Scene.Root.AllInChildren<DecksPopup>().Count());
        Assert.Equal(isStartedAgain, test.Game.IsGameStarted());
        Assert.Equal(!isStartedAgain, test.IsOnScreen("QUICK START"));
        test.ExpectNoFailures();
    }

    [Fact]
    public void A_won_game_shows_what_it_earned_and_leads_to_the_title()
    {
        using var test = TestGame.Start();
        test.Game.ShowGameOver(true, "");
        // The place of the button is read once, because the clicks that follow must hit the same
        // spot even after the popup has gone.
        var exit = test.Advance(1).Host.Scene.Root.InChildren<GameOverPopup>()!._exitButton.WorldPosition;
        // One click by hand and then a tap make a double click on the exit. It must count once, so
        // a single popup of achievements is expected below.
        test.Host.Input.Down(exit);
        test.Host.Input.Up(exit);
        test.TapAt(exit).Advance(1);
        Assert.True(test.IsOnScreen("KYORYU defeated JUAN"));
        Assert.Single(test.Host.Scene.Root.AllInChildren<AchievementsAddedPopup>());

        test.Tap("DONE").Advance(1);
        Assert.True(test.IsOnScreen("QUICK START"));
        Assert.Contains("Juan", AchievementsSaveData.Load()!._fighterBosses![0]._bosses!);
        test.ExpectNoFailures();
    }

    [Fact]
    public void A_victory_counts_also_when_the_player_leaves_by_the_menu()
    {
        using var test = TestGame.Start();
        test.Game.ShowGameOver(true, "");
        test.Advance(1);
        // The way by the menu passes over the exit button of the result, yet the victory has to be
        // in the saved file all the same.
        test.OpenMenu().Tap("EXIT GAME").Advance(1);

        Assert.True(test.IsOnScreen("QUICK START"));
        Assert.Contains("Juan", AchievementsSaveData.Load()!._fighterBosses![0]._bosses!);
    }

    [Fact]
    public void A_lost_game_can_be_played_again_and_earns_nothing()
    {
        using var test = TestGame.Start();
        test.Game.ShowGameOver(false, "");
        test.Advance(1).Tap("RESTART").Advance(2);

        Assert.True(test.IsOnScreen("View the decks used in this game."));
        Assert.Equal("KYORYU", test.Fighter.GetDisplayName());
        // Load gives null here, so the defeat has saved no achievements.
        Assert.Null(AchievementsSaveData.Load());
    }
}
