namespace Ostrovane.Tests;

public sealed class StoryTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    [Fact]
    public async Task A_story_goes_from_part_to_part_until_none_follows()
    {
        var story = new TestStory(_test.Game);
        var first = story.GetCurrentPart();

        await story.DoSetup();
        Assert.False(story.IsLastPart());
        await story.GoToNextPart(true);

        Assert.Equal(1, story.GetCurrentPartId());
        Assert.NotSame(first, story.GetCurrentPart());
        Assert.True(story.IsLastPart());
        await story.GoToNextPart(false);

        Assert.True(story.IsComplete());
        Assert.False(story.IsWon());
        Assert.Null(story.GetCurrentPart());
        Assert.Equal([true, false], story.GetSuccesses());
        Assert.Equal([(int)EnemyModel.EnemyId.TheCartel], story.GetEnemyHistory());
        Assert.Equal(EnemyModel.RANDOM, story.GetEnemy());
    }

    [Fact]
    public void Nobody_is_ally_and_rival_at_once()
    {
        var story = new TestStory(_test.Game);

        story.SetAllyInStoryPool(4);
        story.SetRivalInStoryPool(5);
        story.SetAllyInStoryPool(5);
        Assert.Equal((5, AllyRivalModel.NONE), (story.GetAllyInStoryPool(), story.GetRivalInStoryPool()));

        story.SetRivalInStoryPool(AllyRivalModel.NONE);
        Assert.Equal(5, story.GetAllyInStoryPool());
    }

    private sealed class TestStory(GameManager game) : StoryModel(game, 0)
    {
        public override string GetRefName() => "Test";
        public override string GetDisplayName() => "TEST";
        public override string GetSpriteResourcePath() => "";
        public override StoryCard CreateCard(int id) => new TestPart(_gameManager, id, this);
        public override StoryCard? CreateCard(GameSaveData.CardSaveData saveData) => null;
        public override List<FighterModel> InitFighters() => [];
        public override List<int> GetAllies() => [];
        public override List<int> GetRivals() => [];
    }

    /// <summary>Two parts.</summary>
    private sealed class TestPart(GameManager game, int id, StoryModel story) : StoryCard(game, id, story)
    {
        public override string GetRefName() => "Part";
        public override string GetDisplayName() => "PART";
        public override string GetPrologueText() => "";
        public override string GetEpilogueText(bool success) => "";
        public override int GetNextPart(bool success) => GetId() == 0 ? 1 : -1;
    }
}
