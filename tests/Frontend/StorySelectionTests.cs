/*
 * Checks what becomes of a hero story in progress when the player opens the story mode again, and
 * when a team story opens up. The tests set the story up directly through StoriesManager, put a
 * file in the place of the saved game where needed, and then go on by taps. After that they
 * compare the current story, its successes and the files on disk.
 */
namespace Ostrovane.Tests;

public sealed class StorySelectionTests
{
    private const string Question = "Continue the PUSHING THE LIMITS story, or abandon it and start a new game?";

    [Fact]
    public void A_story_in_progress_is_continued_or_abandoned_before_another_begins()
    {
        using var test = new TestGame();
        StoriesManager.GetInstance().StartNewHeroStory(0);

        test.Tap("STORY MODE").Tap("MEGAN").Tap("CONTINUE");
        Assert.True(test.IsOnScreen(Question));
        // A tap beside the question closes it and decides nothing, so the next CONTINUE asks
        // again.
        test.TapAt((-600, -300));
        Assert.False(test.IsOnScreen(Question));

        test.Tap("CONTINUE").Tap("CONTINUE");
        Assert.Equal("PUSHING THE LIMITS", test.Game.GetStory()!.GetDisplayName());
        Assert.Equal("KYORYU", test.Fighter.GetDisplayName());
        Assert.False(test.IsOnScreen("TEAM STORIES"));
    }

    [Fact]
    public void A_story_outlives_a_saved_game_that_cannot_be_loaded()
    {
        const string damaged = "{ \"_enemyGuid\": \"gone\" }";
        using var test = new TestGame();
        // Moving on with a success gives the story a record, which has to survive the loss of the
        // saved game.
        StoriesManager.GetInstance().StartNewHeroStory(0).GoToNextPart(true).Forget();
        File.WriteAllText(GameSaveData.GetPath(isStory: true), damaged);

        // NOT NOW leaves the damaged file where it is, so the second visit meets the same message.
        test.Tap("STORY MODE").Tap("MEGAN").Tap("CONTINUE").Tap("CONTINUE").Tap("OK").Tap("NOT NOW");
        Assert.Equal(damaged, File.ReadAllText(GameSaveData.GetPath(isStory: true)));

        test.Tap("STORY MODE").Tap("MEGAN").Tap("CONTINUE").Tap("CONTINUE").Tap("OK").Tap("PLAY AGAIN").Tap("OK").Advance(1);
        Assert.True(test.IsOnScreen(test.Game.GetStory()!.GetPrologueText().Replace('\n', ' ')));
        Assert.Equal([true], test.Game.GetStory()!.GetSuccesses());
        // PLAY AGAIN starts the part anew but keeps the old file under another name, with its
        // content unchanged.
        Assert.Equal(damaged, File.ReadAllText(SaveFile.GetPath("StoryGame.unreadable1.json")));
    }

    [Fact]
    public void A_saved_story_game_that_cannot_be_opened_just_now_is_not_given_up()
    {
        using var test = new TestGame();
        StoriesManager.GetInstance().StartNewHeroStory(0).GoToNextPart(true).Forget();
        // Creates the file and keeps it open without sharing, so the game finds it but cannot open
        // it. Such a file may be readable later, so PLAY AGAIN, which would set it aside, must not
        // be offered.
        using var heldElsewhere = File.Open(GameSaveData.GetPath(isStory: true), FileMode.Create, FileAccess.Write, FileShare.None);

        test.Tap("STORY MODE").Tap("MEGAN").Tap("CONTINUE").Tap("CONTINUE").Tap("OK");
        Assert.False(test.IsOnScreen("PLAY AGAIN"));
        Assert.True(GameSaveData.CheckExists(isStory: true));
    }

    [Fact]
    public void An_abandoned_story_makes_room_for_the_chosen_one()
    {
        using var test = new TestGame();
        // Story 1 is in progress while KYORYU leads to story 0, so the name checked below can only
        // come from the new choice.
        StoriesManager.GetInstance().StartNewHeroStory(1);

        test.Tap("STORY MODE").Tap("KYORYU").Tap("CONTINUE").Tap("ABANDON");
        Assert.Equal("PUSHING THE LIMITS", test.Game.GetStory()!.GetDisplayName());
    }

    [Fact]
    public void Heroes_of_completed_stories_play_a_team_story()
    {
        using var test = new TestGame();
        test.Tap("STORY MODE").Tap("TEAM STORIES").Tap("RISE OF THE KINGDOM");
        Assert.True(test.IsOnScreen("Complete at least 1 Hero Story to unlock <b>RISE OF THE KINGDOM</b>."));

        var stories = StoriesManager.GetInstance();
        // One completed story meets the condition of the message above. It frees its own hero,
        // KYORYU, while MEGAN stays locked.
        stories.StartNewHeroStory(0).SetComplete(true);
        test.Tap("BACK").Tap("TEAM STORIES").Tap("RISE OF THE KINGDOM").Tap("CONTINUE").Tap("MEGAN");
        Assert.True(test.IsOnScreen("Complete the Hero Story to unlock that Hero."));

        test.Tap("KYORYU").Tap("CONTINUE");
        Assert.Equal([0], Assert.IsType<TeamStoryModel>(test.Game.GetStory()).GetHeroStoryIds());
    }
}
