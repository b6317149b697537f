/*
 * Follows a story from its prologue over the end of a game to the next part or back to the menu,
 * and checks that impatient taps or a closed window neither skip nor repeat anything. End brings a
 * game to its epilogue without playing it, and AtEveryPart walks through the stories so that their
 * texts can be measured on the real sheets. The stories come from the shared StoriesManager, so a
 * test has to start its TestGame before asking for one.
 */
namespace Ostrovane.Tests;

/// <summary>What frames the games of a story.</summary>
public sealed class StoryScreenTests
{
    [Fact]
    public void The_set_up_goes_on_once_the_board_has_reached_its_place()
    {
        using var test = TestGame.Start();
        var story = StoriesManager.GetInstance().StartNewHeroStory(0);
        test.Game.StartGame(story);
        test.Advance(1);
        // Line breaks are replaced by spaces because the texts read from the screen are compared
        // as one line.
        Assert.True(test.IsOnScreen(story.GetPrologueText().Replace('\n', ' ')));

        var intro = test.Host.Scene.Root.InChildren<StoryProloguePopup>()!;
        // The second tap hits a prologue that is already leaving. The set-up must still wait, and
        // the popup must still exist, until the second below has passed.
        test.TapAt(intro._continueButton.WorldPosition, times: 2);
        Assert.False(test.IsOnScreen("View the decks used in this game."));
        Assert.False(intro.IsDestroyed);

        test.Advance(1);
        Assert.True(test.IsOnScreen("View the decks used in this game."));
        Assert.True(intro.IsDestroyed);
        test.ExpectNoFailures();
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hero_chooses_upgrades_before_the_next_part(bool victory)
    {
        using var test = TestGame.Start();
        var story = StoriesManager.GetInstance().StartNewHeroStory(0);
        var epilogue = End(test, victory);
        Assert.True(test.IsOnScreen(story.GetEpilogueText(victory).Replace('\n', ' ')));
        Assert.False(test.IsOnScreen("EXIT") || test.IsOnScreen("NEXT PART"));

        test.Tap("CHOOSE UPGRADES");
        Assert.False(test.IsOnScreen("EXIT"));
        // A victory grants two upgrades and a defeat one. EXIT appears only after the last has
        // been chosen.
        for (var picks = victory ? 2 : 1; picks > 0; picks--)
            test.Tap("ADD UPGRADE").Advance(1);
        Assert.True(test.IsOnScreen("EXIT"));
        Assert.False(test.IsOnScreen("CHOOSE UPGRADES"));

        // The button is tapped twice, yet the result may be recorded only once, as the single
        // entry in the successes shows.
        test.TapAt(epilogue._nextButton.WorldPosition, times: 2).Advance(1);
        // Only a victory brings up one more dialog to be closed, and only a victory writes the
        // achievements.
        if (victory)
            test.Tap("DONE").Advance(1);
        Assert.Equal([victory], story.GetSuccesses());
        // The number of the next part depends on the outcome: 1 after a victory, 2 after a defeat.
        Assert.Equal(victory ? 1 : 2, story.GetCurrentPartId());
        Assert.True(test.IsOnScreen(story.GetPrologueText().Replace('\n', ' ')));
        Assert.Equal(victory, SaveFile.Exists("Achievements.json"));
        test.ExpectNoFailures();
    }

    /// <summary>However the player leaves: by the button, by closing the window, or by closing it while the button's work is under way.</summary>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void The_last_victory_of_a_team_is_recorded_once(bool isTapped, bool isClosed)
    {
        using var test = TestGame.Start();
        var stories = StoriesManager.GetInstance();
        // The team is formed from hero story 0, which is therefore completed first.
        stories.StartNewHeroStory(0).SetComplete(true);
        var story = stories.StartNewTeamStory(0, [0]);
        // The story is set to its last part, so the epilogue offers neither upgrades nor a next
        // part.
        story.SetCurrentPart((int)TeamStoryCard.CardRef.Part5A);
        var epilogue = End(test, victory: true);
        Assert.False(test.IsOnScreen("CHOOSE UPGRADES") || test.IsOnScreen("NEXT PART"));

        if (isTapped)
        {
            // Raw input with a wait of 0.1 seconds leaves the button's work unfinished, so that in
            // the third case the window closes in the middle of it.
            test.Host.Input.Down(epilogue._exitButton.WorldPosition);
            test.Host.Input.Up(epilogue._exitButton.WorldPosition);
            test.Advance(0.1f);
        }
        if (isClosed)
            test.Host.Quit();
        else
            test.Advance(1).Tap("DONE").Advance(1);

        // One entry, whichever way was taken. In the third case the button and the closing both
        // lead to the record, and it must not be doubled.
        Assert.Equal([true], story.GetSuccesses());
        Assert.True(stories.IsTeamStoryWon(0));
        Assert.True(AchievementsModel.GetInstance().IsAchieved(FighterModel.FighterId.Kyoryu, TeamStoryModel.StoryId.RiseOfTheKingdom));
        Assert.Equal(!isClosed, test.IsOnScreen("QUICK START"));
        test.ExpectNoFailures();
    }

    [Fact]
    public void Every_text_fits_its_sheet_and_can_be_read_in_the_smallest_window()
    {
        const float smallestPixels = 18;
        using var test = TestGame.Start();
        test.Host.Scene.Resize(new(1024, 768));
        test.Game.StartGame(StoriesManager.GetInstance().StartNewHeroStory(0));
        var prologue = test.Advance(2).Host.Scene.Root.InChildren<StoryProloguePopup>()!;
        var measured = new HashSet<string>();
        // The same story object comes back with its part changed, so its text has to be read
        // before the loop moves on.
        foreach (var story in AtEveryPart(test.Game))
        {
            prologue._prologueText.Text = story.GetPrologueText();
            Measure(story, prologue._prologueText, prologue._sheet);
        }

        // The prologue has to be left before a game can be brought to its epilogue.
        test.Tap("CONTINUE").Advance(2);
        var epilogue = End(test, victory: false);
        foreach (var story in AtEveryPart(test.Game))
        {
            foreach (var victory in new[] { true, false })
            {
                epilogue.ShowEpilogue(test.Game, victory, story, "It is over.");
                Measure(story, epilogue._epilogueText, epilogue._sheet);
            }
        }
        // The set counts distinct texts. The lower limit keeps the test from passing when stories
        // or parts drop out of the loops unnoticed.
        Assert.InRange(measured.Count, 304, int.MaxValue);

        void Measure(StoryModel story, StoryText text, Sheet sheet)
        {
            // A team of bosses is told the same texts, with their doubles in them.
            if (story is not TeamStoryModel team || team.GetHeroStoryIds() is [0])
                measured.Add(text.Text);
            // The smallest line decides. Its size comes from the painted picture, so any shrinking
            // to fit the sheet is included.
            var pixels = PaintedTexts.Of(text).Min(line => line.Pixels);
            Assert.True(pixels >= smallestPixels, $"Written {pixels} pixels high: {text.Text}");
            Assert.True(text.TextSize.X <= text.Width + 0.5f && text.TextSize.Y <= text.Height + 0.5f, $"Overflows: {text.Text}");
            // The edge further from the middle must stay on the screen. A sheet 600 high at y =
            // -40 reaches 300 + 40 = 340 units from the middle.
            Assert.True(MathF.Abs(sheet.Position.Y) + sheet.Height / 2 < test.Host.Scene.Root.Height / 2, $"Leaves the screen: {text.Text}");
        }
    }

    private static IEnumerable<StoryModel> AtEveryPart(GameManager game)
    {
        StoryModel[] stories =
        [
            .. Enum.GetValues<HeroStoryModel.StoryId>().Select(id => new HeroStoryModel(game, (int)id)),
            .. Enum.GetValues<TeamStoryModel.StoryId>().Select(id => new TeamStoryModel(game, (int)id, [0])),
            .. Enum.GetValues<TeamStoryModel.StoryId>().Select(id => new TeamStoryModel(game, (int)id, StoryFights.BossHeroes)),
        ];
        foreach (var story in stories)
        {
            var parts = story is HeroStoryModel ? Enum.GetValues<HeroStoryCard.CardRef>().Length : Enum.GetValues<TeamStoryCard.CardRef>().Length;
            for (var part = 0; part < parts; part++)
            {
                // The part is set on the story itself and the story is yielded at once, so a list
                // of the results would hold the same objects over and over, each at its last part.
                story.SetCurrentPart(part);
                // Parts without a prologue are left out, and their epilogues are not measured
                // either.
                if (story.GetPrologueText() != "")
                    yield return story;
            }
        }
    }

    private static StoryEpiloguePopup End(TestGame test, bool victory)
    {
        // The running game is restored from its own state, marked as part of a story, so that the
        // end of the game opens the story's epilogue. The popup is returned still open.
        test.Restore(new GameSaveData(test.Game) { _isStory = true });
        test.Game.ShowGameOver(victory, "JUAN has been defeated.");
        test.Advance(1);
        Assert.True(test.IsOnScreen("JUAN has been defeated."));
        return test.Host.Scene.Root.InChildren<StoryEpiloguePopup>()!;
    }
}
