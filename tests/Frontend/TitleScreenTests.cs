/*
 * Goes through the title screen, the steps of choosing an arcade game, the saved games and the
 * options as a player would, by taps. The tests begin with a new TestGame that stands at the
 * title, or with one that was quit and started again on the same saved data. Unlock sets which
 * fighters are available, and has to run before the tap that opens the choice or starts the game.
 * PlaySetUp then carries a started game through its set-up to the first turn.
 */
namespace Ostrovane.Tests;

/// <summary>From the title to a running game and back, with taps only.</summary>
public sealed class TitleScreenTests
{
    private const string Question = "Continue the ARCADE game in progress, or abandon it and start a new game?";

    [Fact]
    public void An_arcade_game_starts_with_what_was_chosen()
    {
        using var test = new TestGame();
        Unlock(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Dmitri);
        test.Tap("ARCADE").Tap("DMITRI").CloseInfo().Tap("KYORYU").Tap("CONTINUE");
        test.Tap("THE CARTEL").Tap("CONTINUE").Tap("ROZO RAZIDOVAR").Tap("CONTINUE");
        test.PlaySetUp();

        // The fighters stand in the order of the taps, DMITRI first.
        Assert.Equal(["DMITRI", "KYORYU"], test.Game.GetFighters().Select(fighter => fighter.GetDisplayName()));
        Assert.Equal("THE CARTEL", test.Game.GetEnemy().GetDisplayName());
        Assert.Equal("ROZO RAZIDOVAR", test.Game.GetStage().GetDisplayName());
        Assert.True(test.Game.IsArcadeGame());
        Assert.Empty(test.Game.GetAllies());
        Assert.Equal(1, test.Game.GetRound());
        Assert.True(test.IsOnScreen("START TURN"));
        test.ExpectNoFailures();
    }

    [Fact]
    public void Going_back_keeps_what_was_chosen_before()
    {
        using var test = new TestGame();
        test.Tap("ARCADE").Tap("KYORYU").Tap("CONTINUE").Tap("THE CARTEL").Tap("CONTINUE");
        // CONTINUE shows once something is chosen, so its absence tells that the new step has no
        // choice yet.
        Assert.False(test.IsOnScreen("CONTINUE"));

        // Two steps back lead to the fighters, where KYORYU is still chosen and CONTINUE can be
        // tapped at once. The enemy chosen after that is forgotten, as the next check shows.
        test.Tap("BACK").Tap("BACK").Tap("CONTINUE");
        Assert.False(test.IsOnScreen("CONTINUE"));
        test.Tap("BACK").Tap("BACK");

        Assert.True(test.IsOnScreen("QUICK START"));
        // Leaving to the title drops the fighters too, so the choice begins empty.
        test.Tap("ARCADE");
        Assert.False(test.IsOnScreen("CONTINUE"));
    }

    [Fact]
    public void A_double_click_takes_one_step_chooses_nothing_in_the_next_and_keeps_its_choice()
    {
        using var test = new TestGame();
        // The second click falls on the same spot of the screen that has just opened, and must not
        // choose whatever lies there.
        DoubleClick("ARCADE");
        Assert.True(test.IsOnScreen("KYORYU"));
        Assert.False(test.IsOnScreen("CONTINUE"));

        DoubleClick("KYORYU");
        test.Tap("CONTINUE");
        Assert.True(test.IsOnScreen("THE CARTEL"));
        DoubleClick("BACK");
        Assert.True(test.IsOnScreen("KYORYU"));

        // Whoever clicks on and on has the choice back once in a while.
        DoubleClick("MEGAN", 0.35f);
        // A tap on a chosen fighter takes the choice back, so the second click must have been
        // ignored for MEGAN to stay chosen.
        Assert.True(IsChosen("MEGAN"));
        // MEGAN is chosen at the start. Three counted clicks would leave her out, while two, one
        // off and one on, leave her chosen.
        DoubleClick("MEGAN", 0.35f, clicks: 3);
        Assert.True(IsChosen("MEGAN"));

        // The tiles are in the order of the fighter ids, as the names are, so the index of the
        // name finds the tile.
        bool IsChosen(string name) =>
            test.Host.Scene.Root.InChildren<CharacterSelectStep>()!._tiles[Array.IndexOf(FighterModel.DisplayNames, name)].IsChosen;

        void DoubleClick(string caption, float pause = 0.1f, int clicks = 2)
        {
            // The place is looked up once. Later clicks go there even if the caption has moved or
            // gone.
            var place = test.TextsOnScreen().First(shown => shown.Text == caption).Object.WorldPosition;
            for (var click = 0; click < clicks; click++)
            {
                test.Host.Input.Down(place);
                test.Host.Input.Up(place);
                test.Advance(pause);
            }
            test.Advance(0.5f);
        }
    }

    // What is tapped, and the order numbers and the count of random picks that show then.
    [Theory]
    [InlineData("KYORYU,MEGAN", "KYORYU 1, MEGAN 2, RANDOM ?")]
    [InlineData("KYORYU,MEGAN,KYORYU", "MEGAN 1, RANDOM ?")]
    [InlineData("KYORYU,MEGAN,RANDOM,RANDOM,RANDOM", "MEGAN 1, RANDOM 3")]
    [InlineData("RANDOM,RANDOM,RANDOM,RANDOM,RANDOM,MEGAN", "MEGAN 1, RANDOM ?")]
    [InlineData("DMITRI,MEGAN", "MEGAN 1, RANDOM ?")]
    public void One_fighter_too_many_pushes_out_the_first(string taps, string shown)
    {
        // There is room for four. KYORYU, MEGAN and two RANDOM fill it, the third RANDOM pushes
        // out KYORYU, and MEGAN moves up to 1. DMITRI is locked here, so his tap chooses nothing.
        using var test = new TestGame();
        test.Tap("ARCADE");
        foreach (var tap in taps.Split(','))
            test.Tap(tap).CloseInfo();

        var step = test.Host.Scene.Root.InChildren<CharacterSelectStep>()!;
        // An id can be without a tile, and a tile that is not chosen has order 0, so both drop
        // out. The rest is listed by id, not by order.
        var chosen = step._tiles.Select((tile, id) => (Order: tile?.Marks.Order ?? 0, Name: FighterModel.DisplayNames[id])).Where(tile => tile.Order > 0);
        Assert.Equal(shown, string.Join(", ", [.. chosen.Select(tile => $"{tile.Name} {tile.Order}"), $"RANDOM {step._selectRandom!.Count}"]));
    }

    [Fact]
    public void A_locked_fighter_tells_how_to_unlock_him()
    {
        using var test = new TestGame();
        test.Tap("ARCADE").Tap("DMITRI");

        // The text is compared with its tags for bold.
        Assert.True(test.IsOnScreen("Defeat <b>DMITRI</b> with 6 different fighters to unlock him."));
        // The tap explains the lock but chooses nobody, so there is nothing to continue with.
        Assert.False(test.IsOnScreen("CONTINUE"));
        test.Tap("ACHIEVEMENTS").Tap("DONE");
        Assert.True(test.IsOnScreen("QUICK START"));
    }

    [Fact]
    public void The_info_box_shows_the_deck_of_what_was_tapped()
    {
        using var test = new TestGame();
        test.Tap("ARCADE").Tap("MEGAN").Tap("KYORYU");
        // Two fighters were tapped, and the box must show the second.
        Assert.True(test.IsOnScreen(FighterModel.MoreInfo[(int)FighterModel.FighterId.Kyoryu]));

        test.Tap("VIEW DECK").Advance(1);
        Assert.True(test.IsOnScreen("Tap a card to read it."));
        test.Tap("DONE").Advance(1);
        // Closing the deck leads back to the choice, which is kept, while the info box is gone.
        Assert.True(test.IsOnScreen("CONTINUE"));
        Assert.False(test.IsOnScreen("VIEW DECK"));
    }

    [Theory]
    [InlineData("KYORYU")]
    [InlineData("DMITRI")]
    public void The_info_box_leaves_what_was_tapped_in_sight(string fighter)
    {
        using var test = new TestGame();
        Unlock(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Dmitri);
        test.Tap("ARCADE").Tap(fighter).Advance(0.5f);

        // Single also checks that exactly one tile is chosen.
        var tile = test.Host.Scene.Root.AllInChildren<SelectTile>().Single(tile => tile.IsChosen);
        var box = test.Host.Scene.Root.InChildren<MoreInfoBox>()!.Object;
        // Compares the distance of the middles with half of both widths. A tile of 200 and a box
        // of 400 need 300 between their middles, or they would overlap from side to side.
        Assert.True(Math.Abs(tile.WorldPosition.X - box.WorldPosition.X) >= (tile.Width + box.Width) / 2);
        Assert.True(test.CanTap(fighter));
    }

    [Fact]
    public void A_quick_start_asks_nothing()
    {
        using var test = new TestGame();
        Unlock(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Dmitri);
        // Asks for two fighters, as many as are unlocked, so both have to be found.
        SettingsModel.GetInstance().SetQuickStartFighters(2);
        test.Tap("QUICK START");
        test.PlaySetUp();

        Assert.Equal(2, test.Game.GetFighters().Count);
        Assert.True(test.Game.IsQuickStartGame());
        test.ExpectNoFailures();
    }

    [Fact]
    public void A_game_that_was_quit_goes_on_where_it_was()
    {
        // The first game is kept until the end of the test, because its boss is compared with that
        // of the loaded game.
        using var first = new TestGame();
        using var test = QuitAndStartAgain(first);
        test.Tap("ARCADE");
        Assert.True(test.IsOnScreen(Question));
        test.Tap("CONTINUE").Advance(1);

        // The same GUID shows that the saved game was loaded and no new one was set up.
        Assert.Equal(first.Boss.GetGuid(), test.Boss.GetGuid());
        Assert.True(test.IsOnScreen("START TURN"));
        Assert.False(test.IsOnScreen("QUICK START"));
    }

    [Fact]
    public void An_abandoned_game_makes_room_for_a_new_one()
    {
        using var first = new TestGame();
        using var test = QuitAndStartAgain(first);

        // The tap beside the question leaves the title as it was and starts no game. The saved
        // game is still there too, since ARCADE asks again.
        test.Tap("QUICK START").TapAt((-600, -300));
        Assert.True(test.IsOnScreen("QUICK START"));
        Assert.False(test.Game.IsGameStarted());

        test.Tap("ARCADE").Tap("ABANDON");
        Assert.True(test.IsOnScreen("KYORYU"));
        // The file goes as soon as the game is abandoned, before the new one has been set up.
        Assert.False(GameSaveData.CheckExists(isStory: false));
    }

    [Fact]
    public void A_saved_game_that_cannot_be_read_is_kept_and_leads_back_to_the_title()
    {
        using var test = new TestGame();
        // The file can be parsed but names an enemy that does not exist, so loading fails after
        // the reading.
        File.WriteAllText(GameSaveData.GetPath(isStory: false), "{ \"_enemyGuid\": \"gone\" }");

        test.Tap("ARCADE").Tap("CONTINUE");
        Assert.True(test.IsOnScreen("This saved game cannot be loaded. Its file has been kept."));
        test.Tap("OK");

        Assert.True(test.IsOnScreen("QUICK START"));
        Assert.True(GameSaveData.CheckExists(isStory: false));
    }

    [Fact]
    public void Every_fighter_has_a_tile_and_the_store_needs_a_page()
    {
        using var test = new TestGame();
        // The joined text is empty only if all three links are, so one page is enough for STORE to
        // be expected.
        Assert.Equal(Links.Rating + Links.Retailer + Links.MakerStore != "", test.IsOnScreen("STORE"));

        test.Tap("ARCADE");
        foreach (var fighter in Enum.GetValues<FighterModel.FighterId>())
            Assert.True(test.IsOnScreen(FighterModel.DisplayNames[(int)fighter]));
    }

    [Theory]
    [InlineData("SETTINGS")]
    [InlineData("ACHIEVEMENTS")]
    [InlineData("CREDITS")]
    public void Screens_of_the_options_lead_back_to_the_menu_unless_the_options_are_opened_again(string screen)
    {
        using var test = new TestGame();
        test.OpenMenu().Tap(screen).Tap("DONE");
        Assert.True(test.IsOnScreen("QUICK START"));

        // This time the screen is not closed first. Opening the menu over it has to show the
        // options again, which ICON KEY proves, and not the title.
        test.OpenMenu().Tap(screen);
        test.OpenMenu();
        test.Advance(1);
        Assert.True(test.IsOnScreen("ICON KEY"));
        Assert.False(test.IsOnScreen("QUICK START"));
    }

    [Fact]
    public void The_options_do_not_open_behind_a_deck_and_take_the_choice_away()
    {
        using var test = new TestGame();
        // The menu is opened while the deck is shown. DONE must close the deck and find the choice
        // of fighters beneath it, not the options.
        test.Tap("ARCADE").Tap("KYORYU").Tap("VIEW DECK").OpenMenu().Tap("DONE");
        Assert.True(test.CanTap("ALLIES & RIVALS"));
    }

    [Fact]
    public void Achievements_and_notices_follow_the_window()
    {
        using var test = new TestGame();
        var screen = test.Host.Scene.Root;
        // Both screens are opened in a window of 4:3 and then see it grow to 16:9, so sizes worked
        // out at the opening would no longer fit.
        test.Host.Scene.Resize(new(1024, 768));
        test.OpenMenu().Tap("ACHIEVEMENTS").Game.GetTitleScreen().Tell("Look.").Forget();

        test.Host.Scene.Resize(new(1920, 1080));
        var grid = test.Advance().Host.Scene.Root.InChildren<AchievementsGrid>()!;
        // The height on the screen is the grid's own height times its scale. It must use the new
        // window well without reaching beyond it.
        Assert.InRange(grid.Height * grid.Scale.Y, 600, screen.Height);
        Assert.Equal(0, screen.InChildren<QuestionPopup>()!.Object.WorldPosition.X);
    }

    [Fact]
    public void The_icon_key_closes_at_any_tap()
    {
        using var test = new TestGame();
        test.OpenMenu().Tap("ICON KEY").Advance(0.5f);
        Assert.NotNull(test.Host.Scene.Root.InChildren<IconKeyPopup>());

        // The tap goes to a bare place and not to a button, as any spot has to close the key.
        test.TapAt((300, 0)).Advance(0.5f);
        Assert.Null(test.Host.Scene.Root.InChildren<IconKeyPopup>());
        Assert.True(test.IsOnScreen("QUICK START"));
    }

    [Fact]
    public void The_tutorial_is_offered_until_the_player_skips_it()
    {
        using var test = TestGame.FirstStart();
        test.Advance(0.5f);
        Assert.False(test.IsOnScreen("QUICK START"));

        test.Tap("SKIP");
        Assert.True(test.IsOnScreen("QUICK START"));
        // Read from the file and not from the model, so the choice holds at the next start.
        Assert.True(SettingsSaveData.Load()!._isSkipTutorial);
    }

    /// <summary>The program after it was closed in the first round of a quick start.</summary>
    private static TestGame QuitAndStartAgain(TestGame test)
    {
        // Runs before the quick start, so that the fighter is drawn from KYORYU alone.
        Unlock(FighterModel.FighterId.Kyoryu);
        return test.Tap("QUICK START").PlaySetUp().StartAgain();
    }

    /// <summary>
    /// Sets the entry of every id, so whoever is not named becomes locked, even if he was unlocked
    /// before. Called without names it locks all. The entries are changed in the list that the
    /// model hands out, and the position in it is the fighter's id.
    /// </summary>
    private static void Unlock(params FighterModel.FighterId[] fighters)
    {
        var unlocked = AchievementsModel.GetInstance().GetFightersUnlocked();
        for (var id = 0; id < unlocked.Count; id++)
            unlocked[id] = fighters.Contains((FighterModel.FighterId)id);
    }
}
