/*
 * Plays the tutorial through presses on a running TestGame and checks that its script can be
 * followed, held to, left and offered again. Most tests tap FIGHT, hand the game to a Pupil and
 * let PlayTo follow the script up to a given row; then they press something and look at the row,
 * the panel, the game state or the files. Row numbers are positions in the script, so a step added
 * or removed there shifts the numbers here. One test presses at random without a Pupil, and one
 * checks that no tutorial starts at all.
 */
using Ostrovane.Bench;

namespace Ostrovane.Tests;

/// <summary>The real script, played on the screen.</summary>
public sealed class TutorialPlayTests
{
    /// <summary>The seeds give DMITRI different defense tokens.</summary>
    [Theory]
    [InlineData(1334, 750, true, 1)]
    [InlineData(1024, 768, true, 2)]
    [InlineData(1920, 800, false, 3)]
    public void From_the_offer_to_the_end_all_that_is_asked_can_be_seen_and_pressed(int width, int height, bool areCardsLeft, int seed)
    {
        using var test = TestGame.FirstStart(seed: seed);
        // The side of the cards and the screen size are set before FIGHT is tapped, so that the
        // whole script is played in that layout.
        SettingsModel.GetInstance()._isShowCardsOnLeftSide = areCardsLeft;
        test.Host.Scene.Resize(new(width, height));
        var pupil = new Pupil(test.Tap("FIGHT"));
        var seen = new HashSet<int>();
        // The handler must be attached before PlayTo, which raises Looking as it goes; a failed
        // check therefore stops the play in the row where it occurs.
        pupil.Looking += () =>
        {
            seen.Add(pupil.Row);
            var box = TutorialFocus.BoundsOf(pupil.Panel._borderImage);
            var step = pupil.Tutorial.GetCurrentStep();
            var needed = new TutorialFocus(test.Game, step).FindAll();
            // GetHidden gives the covered share of the second argument. An introduction asks for
            // no press, so there the box may cover things; in other rows the share must be exactly
            // 0.
            Assert.True(step.IsIntroduction || TutorialFocus.GetHidden(box, needed) == 0, $"The box hides something in row {pupil.Row}.");
            // Here the roles are turned round: the screen is the cover and the box is what is
            // covered. A share near 1 means that the box lies wholly on the screen, and 0.999
            // leaves room for rounding.
            Assert.True(TutorialFocus.GetHidden(test.Host.Scene.Root.LocalRect, [box]) > 0.999f, $"The box is cut off in row {pupil.Row}.");
        };

        pupil.PlayTo();

        // The set holds distinct rows, so a row looked at twice counts once and a row passed over
        // leaves the total below 124.
        Assert.Equal(124, seen.Count);
        Assert.True(test.CanTap("QUICK START"));
        Assert.True(SettingsSaveData.Load()!._isSkipTutorial);
        Assert.False(GameSaveData.CheckExists(isStory: false));
        test.ExpectNoFailures();
    }

    /// <summary>
    /// Ties the numbers in the lesson texts to the state of the game. The expected values hold for
    /// the default seed of FirstStart and change if the fight is scripted differently.
    /// </summary>
    [Fact]
    public void The_fight_goes_as_HANZO_tells_it()
    {
        using var test = TestGame.FirstStart();
        var pupil = new Pupil(test.Tap("FIGHT")).PlayTo(17);
        // The three models are taken once, at row 17, and read until the end, so this relies on
        // the tutorial keeping the same objects from there on.
        var (kyoryu, dmitri, boris) = (test.Fighter, test.Boss, test.Fighter.GetMinions()[0]);
        Assert.Equal((1, 0, 1, 1), (boris.GetWounds(), boris.GetDefense(), kyoryu.GetDefense(Defense.Type.Punch), kyoryu.GetPower()));

        pupil.PlayTo(43);
        Assert.Equal((2, 1), (boris.GetHealth(), kyoryu.GetDefense(Defense.Type.Grapple)));

        pupil.PlayTo(102);
        Assert.Equal(10, dmitri.GetHealth());

        pupil.PlayTo(103);
        // This reads the text on the screen and not the model, so it also fails if the display
        // lags behind the power that was spent.
        Assert.Equal("0", test.Game.GetNavContainer().Object.InChildren<Ui.FighterStatsNav>()!._powerText.Text);

        pupil.PlayTo(106);
        Assert.Equal((true, 3), (kyoryu.IsCharged(), kyoryu.GetPower()));

        pupil.PlayTo(118);
        Assert.Equal((2, 0), (dmitri.GetHealth(), dmitri.GetDefense()));

        pupil.PlayTo(123);
        // The result is null while the fight is undecided, and Assert.True fails on null as well
        // as on false.
        Assert.True(test.Game.GetResult()?.IsVictory);
    }

    [Fact]
    public void Quick_clicks_on_next_pass_over_no_lesson()
    {
        using var test = TestGame.FirstStart();
        var pupil = new Pupil(test.Tap("FIGHT").Advance(1));

        // The place is taken once, so that all three clicks fall on the same spot even if the
        // panel changes after the first.
        var next = pupil.Panel._nextButton.WorldPosition;
        for (var click = 0; click < 3; click++)
        {
            // Three clicks at 0.15 seconds apart span less than half a second. Only the first may
            // count: the row goes from 0 to 1, whereas a panel that took each click would be at
            // row 3.
            test.Host.Input.Down(next);
            test.Host.Input.Up(next);
            test.Advance(0.15f);
        }

        Assert.Equal(1, pupil.Row);
    }

    [Theory]
    [InlineData(23)]
    [InlineData(92)]
    public void While_no_block_is_wanted_gold_leads_to_done(int row)
    {
        using var test = TestGame.FirstStart();
        new Pupil(test.Tap("FIGHT")).PlayTo(row);
        Assert.Equal("DONE", Golden());

        // Any offered pile will do, so the first is taken and tapped by its caption. Once a token
        // has been chosen that the step does not want, the gold button must lead back.
        test.Tap(test.Host.Scene.Root.AllInChildren<TokenPile>().First(pile => pile.IsOffered).Caption);
        Assert.Equal("RESET", Golden());

        // The popup is looked up at each call, and Assert.Single fails on no gold button as well
        // as on two, so exactly one way on is shown.
        string Golden() => Assert.Single(
            test.Host.Find("ForegroundCanvas")!.InChildren<DefenseTokenPopup>()!.Object.AllInChildren<TapeButton>(),
            button => button is { IsVisible: true, Kind: ButtonKind.Main }).Caption;
    }

    /// <summary>In the last row the card is opened while KYORYU still walks.</summary>
    [Theory]
    [InlineData(39, "EYE OF THE STORM", "PLAY CARD")]
    [InlineData(60, "ORA BAKUDAN", "PLAY CARD")]
    [InlineData(89, "DRAGO", "ACTIVATE")]
    public void A_card_that_was_opened_a_moment_early_gets_the_button_that_is_asked_for(int row, string card, string button)
    {
        using var test = TestGame.FirstStart();
        var pupil = new Pupil(test.Tap("FIGHT")).PlayTo(row);
        // A step with a target asks for a move. The space is pressed by TapHex and again directly,
        // and then only 0.1 seconds pass, so that the card is tapped during the walk.
        if (pupil.Tutorial.GetCurrentStep()._target is { } space)
        {
            test.TapHex(space);
            test.Host.Input.Down(test.Board.GetHex(new CubeIndex(space))!.Object.WorldPosition);
            test.Host.Input.Up(test.Board.GetHex(new CubeIndex(space))!.Object.WorldPosition);
            test.Advance(0.1f);
        }

        test.Tap(card).Advance(1);
        // If the row has already moved on by itself, another press on next would pass over the
        // step that is checked below.
        if (pupil.Row == row)
            test.TapAt(pupil.Panel._nextButton.WorldPosition);

        Assert.Equal(row + 1, pupil.Row);
        // The button may appear late, so time runs until it can be tapped. From row 39 the opened
        // card leads to 40 and PLAY CARD to 41.
        test.AdvanceUntil(() => test.CanTap(button), "the button").Tap(button);
        Assert.Equal(row + 2, pupil.Row);
    }

    [Fact]
    public void A_wrong_press_changes_nothing()
    {
        using var test = TestGame.FirstStart();
        var pupil = new Pupil(test.Tap("FIGHT"));

        // One pupil plays through all the rows, so they have to be listed in ascending order.
        AssertRefused(5, () => test.Tap("ACTION"));
        AssertRefused(6, () => test.TapHex("[4,0,-4]").Tap("DONE"));
        AssertRefused(23, () => test.Tap("PUNCH").Tap("DONE").Tap("RESET"));
        AssertRefused(42, () => test.Tap("POWER").Tap("REMOVE 1").Tap("POWER").Tap("POWER"));
        AssertRefused(44, () => test.Tap("COMPLETE").Tap("MOVE 3"));
        AssertRefused(63, () => test.TapToken(test.Fighter.GetMinions()[0]));
        AssertRefused(67, () => test.Tap("ACTION").Tap("SPRINT"));
        AssertRefused(83, () => test.Tap("DONE"));
        // Going on from row 83 shows that the refused presses have not blocked the script.
        pupil.PlayTo(84);

        // The presses may open things on the screen or be taken back again, as PUNCH, DONE and
        // RESET are. What must match is the row and the whole state in its saved form, compared
        // after two seconds so that late effects are caught.
        void AssertRefused(int row, System.Action press)
        {
            pupil.PlayTo(row);
            var before = new GameSaveData(test.Game).ToString();
            press();
            test.Advance(2);
            Assert.Equal(row, pupil.Row);
            Assert.Equal(before, new GameSaveData(test.Game).ToString());
        }
    }

    /// <summary>He reads nothing, waits for nothing, and also finds the pause, the menu and the settings.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Somebody_who_presses_anything_gets_through_in_the_end(int seed)
    {
        // The limit holds for each row and turns an endless loop into a failure that names the
        // row.
        const int patience = 5000;
        using var test = TestGame.FirstStart(seed: seed).Tap("FIGHT");
        // The game and the presses start from the same seed, so a failing run can be repeated.
        var (tutorial, chance) = (test.Game.GetTutorialManager(), new GameRandom(seed));
        var pressesByRow = new int[TutorialScript.Steps.Length];

        while (tutorial.IsTutorialInProgress())
        {
            var row = tutorial.GetCurrentStepIndex();
            if (++pressesByRow[row] > patience)
                throw test.Failure($"Nothing leads on from row {row}.");

            // The menu is kept in the choice only about one time in twenty, as it would otherwise
            // interrupt the play too often. The number is drawn just for the menu, because the
            // first condition settles the others.
            var places = Pressable.FindAll(test.Game, chance)
                .Where(press => press.Name != Pressable.Menu || chance.Range(0, 20) == 0).Select(press => press.Place).ToList();
            // The space that the step asks for is added by hand, so that a random press can also
            // complete a move.
            if (tutorial.GetCurrentStep()._target is { } space && test.CanTap(space))
                places.Add(test.Board.GetHex(new CubeIndex(space))!.Object.WorldPosition);
            if (places.Count > 0)
            {
                var place = chance.Pick(places);
                test.Host.Input.Down(place);
                test.Host.Input.Up(place);
            }
            // The short and long pauses let presses fall both during animations and after them.
            test.Advance(chance.Range(0.02f, 0.7f));
        }

        // The loop also ends if the tutorial stops before its end; the count of the last row would
        // then still be 0.
        Assert.NotEqual(0, pressesByRow[^1]);
        test.ExpectNoFailures();
    }

    [Theory]
    [InlineData("EXIT GAME")]
    [InlineData("window")]
    [InlineData("COMPLETE")]
    public void However_it_is_left_the_saved_game_stays_as_it_was(string way)
    {
        // A game with another fighter is begun and left first, so that there is a saved file whose
        // text the tutorial could overwrite.
        using var test = TestGame.Start(FighterModel.FighterId.Max);
        test.Game.ExitGame();
        var saved = File.ReadAllText(GameSaveData.GetPath(false));
        var pupil = new Pupil(test.Advance(1).OpenMenu().Tap("TUTORIAL"));

        // By then two turns have ended, each of which saves any other game.
        pupil.PlayTo(way == "COMPLETE" ? int.MaxValue : 35);
        if (way == "EXIT GAME")
            test.OpenMenu().Tap(way);
        // This runs for all three ways. For "window" it is what ends the tutorial, in row 35; for
        // the others the tutorial is over by now.
        test.Host.Quit();

        Assert.Equal(saved, File.ReadAllText(GameSaveData.GetPath(false)));
        test.ExpectNoFailures();
    }

    [Fact]
    public void Left_in_the_middle_of_a_move_it_leaves_no_space_lit_in_the_next_game()
    {
        using var test = TestGame.FirstStart();
        new Pupil(test.Tap("FIGHT")).PlayTo(6);
        // The same mark is looked at before leaving and after the next game has been set up, so
        // light left over from the tutorial would show.
        var mark = test.Board.GetHex(new CubeIndex("[1,-1,0]"))!._mark;
        Assert.True(mark.IsVisible);

        test.OpenMenu().Tap("EXIT GAME").Advance(1).Tap("QUICK START").PlaySetUp();

        Assert.False(mark.IsVisible);
    }

    [Theory]
    [InlineData(9, "CHANNEL TEMPEST")]
    [InlineData(10, "GATHERING STORM")]
    [InlineData(15, "CHANNEL TEMPEST")]
    [InlineData(21, "BORIS")]
    [InlineData(27, "DMITRI")]
    public void The_card_that_HANZO_opens_takes_the_place_of_the_one_being_read(int row, string card)
    {
        using var test = TestGame.FirstStart();
        new Pupil(test.Tap("FIGHT")).PlayTo(row - 1);
        // The player opens a card on his own just before the step that opens another one.
        test.Game.ZoomCard(test.Fighter.GetMainCard());

        test.Advance(1).Tap("NEXT").Advance(2);

        // If the earlier card stayed open beneath the new one, there would be two popups and this
        // would fail.
        var open = Assert.Single(test.Host.Scene.Root.AllInChildren<CardPopup>());
        Assert.Equal(card, open.Object.InChildren<CardImage>()!.GetCardModel().GetDisplayName());
    }

    [Fact]
    public void Closed_half_way_the_program_offers_it_again()
    {
        using var test = TestGame.FirstStart();
        new Pupil(test.Tap("FIGHT")).PlayTo(35);

        test.Host.Quit();

        // A missing settings file gives null, which passes just as a stored false does: in both
        // cases the tutorial has not been marked as done.
        Assert.NotEqual(true, SettingsSaveData.Load()?._isSkipTutorial);
        Assert.False(GameSaveData.CheckExists(isStory: false));
    }

    [Fact]
    public void The_folded_box_goes_on_and_unfolds_at_the_next_step()
    {
        using var test = TestGame.FirstStart();
        var pupil = new Pupil(test.Tap("FIGHT")).PlayTo(8);
        var panel = pupil.Panel;

        // The arrow folds the box: the description goes, the height shrinks to 155 and the lower
        // edge comes to rest at half the height of the screen.
        test.TapAt(panel._upArrowImage.WorldPosition);
        Assert.Equal((false, 155), (panel._descriptionText.IsVisible, panel._borderImage.Height));
        Assert.Equal(test.Host.Scene.Root.Height / 2, TutorialFocus.BoundsOf(panel._borderImage).Bottom, tolerance: 1f);

        test.Tap("NEXT");
        Assert.Equal((9, true), (pupil.Row, panel._descriptionText.IsVisible));
    }

    [Fact]
    public void The_menu_offers_nothing_that_would_upset_the_script()
    {
        using var test = TestGame.FirstStart();
        // The sandbox and the test mode are switched on first, so that the entries checked below
        // are missing because of the tutorial and not because of these settings.
        AchievementsModel.GetInstance().SetSandboxUnlocked(true);
        SettingsModel.GetInstance().SetTestMode(true);
        new Pupil(test.Tap("FIGHT")).PlayTo(8);

        test.OpenMenu();

        Assert.True(test.CanTap("RETURN TO GAME"));
        Assert.DoesNotContain(["UNDO LAST MOVE", "RESTART", "START EDITOR", "SIMULATE VICTORY", "SIMULATE DEFEAT"], test.IsOnScreen);
        var sheet = test.Host.Scene.Root.InChildren<InGameMenuPopup>()!._borderImage;
        // Whatever on the sheet is not a button must fill it exactly, so the print has to follow
        // the size that the sheet has with fewer buttons.
        Assert.All(sheet.Children.Where(part => part is not TapeButton), print => Assert.Equal(sheet.LocalRect, print.LocalRect));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("no snapshot")]
    [InlineData("{}")]
    public void Without_its_start_state_nothing_starts_and_the_title_stays(string? text)
    {
        using var test = TestGame.FirstStart();
        var tutorial = test.Game.GetTutorialManager();
        // The path has to be replaced before FIGHT is tapped. The added source answers for that
        // path alone, and a null text stands for a missing one.
        tutorial._setupJsonPath = "Text/Broken";
        Resources.Add(path => path == "Text/Broken" ? text : null);

        test.Tap("FIGHT").Advance(1);

        Assert.False(test.Game.IsGameStarted());
        // A failed start must not leave the steps in force, or they would refuse actions in the
        // next game.
        Assert.True(tutorial.CheckNextStep(TutorialManager.Action.Sprint));
        Assert.True(test.CanTap("QUICK START"));
        Assert.False(SettingsModel.GetInstance().IsSkipTutorial());
        // The broken state has to be reported, and just once, so one failure is expected here
        // instead of none.
        Assert.Single(test.Failures);
    }
}
