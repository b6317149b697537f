using static Ostrovane.Stories.HeroStoryModel.StoryId;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>What all stories share: their way from part to part, and what is carried along it.</summary>
public sealed class StoryTests
{
    private static readonly string[] Linear = [nameof(AnEmptyShell), nameof(EnMemoria), nameof(Wanted)];

    public static TheoryData<string> Stories => [.. Enum.GetNames<HeroStoryModel.StoryId>().SkipLast(1), .. Enum.GetNames<TeamStoryModel.StoryId>()];

    [Theory]
    [MemberData(nameof(Stories))]
    public void Every_part_is_set_up_survives_a_restart_and_is_left_by_success_and_by_failure(string name)
    {
        var isTeam = Enum.IsDefined(typeof(TeamStoryModel.StoryId), name);
        string[] parts = isTeam ? ["1", "2A", "2B", "3A", "3B", "4A", "4B", "5A", "5B"] : Linear.Contains(name) ? ["1", "2A", "3A"] : ["1", "2A", "2B", "3A", "3B"];
        foreach (var part in parts)
        {
            foreach (var success in new[] { true, false })
            {
                using var fight = Start(name, (int)Enum.Parse<TeamStoryCard.CardRef>($"Part{part}"));
                fight.SaveAndContinue();
                var story = fight.Game.GetStory()!;
                Assert.InRange(story.GetPrologueText().Length, 200, 450);
                Assert.InRange(story.GetEpilogueText(success).Length, 200, 450);

                End(fight, success);
                Assert.True(fight.Screen.IsOnScreen(story.GetEpilogueText(success).Replace('\n', ' ')));
                ChooseUpgrades(fight, int.MaxValue);
                var next = $"{part[0] - '0' + 1}{(success || Linear.Contains(name) ? 'A' : 'B')}";
                fight.Screen.Tap(parts.Contains(next) ? "EXIT" : "COMPLETE STORY").Advance(1);

                Assert.Equal([success], story.GetSuccesses());
                Assert.Equal(parts.Contains(next) ? $"Part{next}" : null, story.IsComplete() ? null : $"{(TeamStoryCard.CardRef)story.GetCurrentPartId()}");
                Assert.Empty(fight.Screen.Failures);
            }
        }
    }

    [Theory]
    [InlineData(true, 2, true)]
    [InlineData(true, 1, false)]
    [InlineData(true, 0, false)]
    [InlineData(false, 1, false)]
    public void Leaving_an_epilogue_by_the_menu_keeps_result_and_pool_together_or_neither(bool success, int picks, bool isKept)
    {
        using var fight = Fight.HeroStory(PushingTheLimits, 0);
        var story = (HeroStoryModel)fight.Game.GetStory()!;
        End(fight, success);
        if (picks > 0)
            ChooseUpgrades(fight, picks);

        fight.Game.ExitGame();
        fight.Screen.Advance(1);

        Assert.Equal(isKept ? [true] : [], story.GetSuccesses());
        Assert.Equal(isKept ? 2 : 0, story.GetUpgradeIds().Count);
        Assert.Equal((isKept, false), (story.IsPerkInStoryPool(), story.IsPenaltyInStoryPool()));
        Assert.Equal(isKept ? (int)Who.Hanzo : AllyRivalModel.NONE, story.GetAllyInStoryPool());
        Assert.Equal(success, SaveFile.Exists("Achievements.json"));
    }

    [Fact]
    public void A_deck_without_perk_and_penalty_gets_neither()
    {
        using var fight = Fight.HeroStory(AnEmptyShell, 1, story =>
        {
            story.SetPerkInStoryPool(true);
            story.SetPenaltyInStoryPool(true);
        });

        var part = (HeroStoryCard)fight.Game.GetStory()!.GetCurrentPart()!;
        Assert.False(part.CheckPerkInPlay() || part.CheckPenaltyInPlay());
        Assert.Empty(part.GetStory().PreviewPool(fight.Fighter));
    }

    [Fact]
    public void Nobody_is_ally_and_rival_at_once()
    {
        using var test = new TestGame();
        var story = new HeroStoryModel(test.Game, 0);

        story.SetAllyInStoryPool(4);
        story.SetRivalInStoryPool(5);
        story.SetAllyInStoryPool(5);
        Assert.Equal((5, AllyRivalModel.NONE), (story.GetAllyInStoryPool(), story.GetRivalInStoryPool()));

        story.SetRivalInStoryPool(AllyRivalModel.NONE);
        Assert.Equal(5, story.GetAllyInStoryPool());
    }

    private static Fight Start(string name, int part) => Enum.TryParse<HeroStoryModel.StoryId>(name, out var hero)
        ? Fight.HeroStory(hero, part)
        : Fight.TeamStory(Enum.Parse<TeamStoryModel.StoryId>(name), part,
            lineup: new Lineup { Fighters = [FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Mack] });

    private static void End(Fight fight, bool success)
    {
        fight.Game.ShowGameOver(success, simulated: true, "It is over.");
        fight.Screen.Advance(2);
    }

    private static void ChooseUpgrades(Fight fight, int picks)
    {
        var screen = fight.Screen;
        if (!screen.IsOnScreen("CHOOSE UPGRADES"))
            return;

        screen.Tap("CHOOSE UPGRADES").Advance(1);
        for (; picks > 0 && screen.IsOnScreen("ADD UPGRADE"); picks--)
            screen.Tap("ADD UPGRADE").Advance(1);
    }
}
