namespace Ostrovane.Tests;

/// <summary>Runs alone: it fills tables that all tests share.</summary>
[CollectionDefinition(nameof(FilledTables), DisableParallelization = true)]
public sealed class FilledTables;

/// <summary>Stories and challenges are offered as soon as their tables hold one.</summary>
[Collection(nameof(FilledTables))]
public sealed class StorySelectionTests : IDisposable
{
    private const string Question = "Continue the PUSHING THE LIMITS story, or abandon it and start a new game?";

    public StorySelectionTests()
    {
        HeroStoryModel.HeroStoryCards[0] = new((game, id, story) => new Part(game, id, story), (_, _) => throw new NotSupportedException());
        HeroStoryModel.HeroStoryCards[1] = HeroStoryModel.HeroStoryCards[0];
        TeamStoryModel.TeamStoryCards[0] = HeroStoryModel.HeroStoryCards[0];
    }

    public void Dispose()
    {
        HeroStoryModel.HeroStoryCards[0] = HeroStoryModel.HeroStoryCards[1] = null;
        TeamStoryModel.TeamStoryCards[0] = null;
    }

    [Fact]
    public void A_story_in_progress_is_continued_or_abandoned_before_another_begins()
    {
        using var test = new TestGame();
        StoriesManager.GetInstance().StartNewHeroStory(0);

        test.Tap("STORY MODE").Tap("MEGAN").Tap("CONTINUE");
        Assert.True(test.IsOnScreen(Question));
        test.TapAt((-600, -300));
        Assert.False(test.IsOnScreen(Question));

        test.Tap("CONTINUE").Tap("CONTINUE");
        Assert.Equal("PUSHING THE LIMITS", test.Game.GetStory()!.GetDisplayName());
        Assert.Equal("KYORYU", test.Fighter.GetDisplayName());
        Assert.False(test.IsOnScreen("TEAM STORIES"));
    }

    [Fact]
    public void An_abandoned_story_makes_room_for_the_chosen_one()
    {
        using var test = new TestGame();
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
        stories.StartNewHeroStory(0).SetComplete(true);
        test.Tap("BACK").Tap("TEAM STORIES").Tap("RISE OF THE KINGDOM").Tap("CONTINUE").Tap("MEGAN");
        Assert.True(test.IsOnScreen("Complete the Hero Story to unlock that Hero."));

        test.Tap("KYORYU").Tap("CONTINUE");
        Assert.Equal([0], Assert.IsType<TeamStoryModel>(test.Game.GetStory()).GetHeroStoryIds());
    }

    private sealed class Part(GameManager game, int id, StoryModel story) : StoryCard(game, id, story)
    {
        public override string GetRefName() => "Part";
        public override string GetDisplayName() => "PART";
        public override int GetEnemy() => (int)EnemyModel.EnemyId.TheCartel;
        public override string GetPrologueText() => "";
        public override string GetEpilogueText(bool success) => "";
        public override int GetNextPart(bool success) => -1;
    }
}
