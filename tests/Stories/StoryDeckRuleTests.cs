/*
 * Each test starts one part of a hero story and plays the hero's own cards up to the rule in
 * question. The outcome is read from the board, the wounds and the part's generic counter. Both
 * tests save and continue on the way, so the counter has to survive a restart.
 */
using static Ostrovane.Stories.HeroStoryCard.CardRef;
using StoryId = Ostrovane.Stories.HeroStoryModel.StoryId;

namespace Ostrovane.Tests;

/// <summary>The rules of a story that its hero's own deck carries out.</summary>
public sealed class StoryDeckRuleTests
{
    [Theory]
    [InlineData(Part2A, 0, 3)]
    [InlineData(Part2B, 0, 2)]
    [InlineData(Part3A, 3, 0)]
    [InlineData(Part3A, 2, 1)]
    [InlineData(Part3A, 0, 3)]
    internal void Dying_light_limits_the_illusions(HeroStoryCard.CardRef part, int held, int limit)
    {
        using var fight = Fight.HeroStory(StoryId.DyingLight, (int)part);
        // In Part3A the limit is 3 less this counter: 2 held leaves room for 1.
        fight.Game.GetStory()!.GetCurrentPart()!.SetGenericCounter(held);
        fight.SaveAndContinue();
        var shadow = (ShadowCard)fight.Fighter.GetMainCard();
        var spaces = fight.Board.GetHexes(requireEmpty: true);

        foreach (var space in spaces.Take(limit))
            fight.Run(shadow.CreateIllusion(range: 0), "Select the space to place the illusion.", space);
        // One illusion beyond the limit: the player is asked to remove one, and DONE declines, so
        // the count stays. With a limit of 0 no question comes.
        fight.Run(shadow.CreateIllusion(range: 0), Answer.List(limit > 0 ? "Select the illusion to remove., DONE" : null));

        Assert.Equal(limit, fight.Board.GetSpecialTokens(typeof(ShadowCard)).Count);
    }

    [Fact]
    public void En_memoria_collects_the_damage_that_tiger_holds_back()
    {
        using var fight = Fight.HeroStory(StoryId.EnMemoria, (int)Part3A);
        fight.Crates().Place(fight.Fighter, 4, 0).Place(fight.Enemy, 5, 0).Tokens(fight.Enemy).InPlay(TigerAzulesCard.CardRef.ClawsOut);

        fight.Damage(fight.Enemy, Attack.Type.Direct, 1);
        fight.AllDice().Action(fight.Fighter.GetMainCard(), "EN MEMORIA: -1 damage to THE CARTEL (from 1 Punch, 2 Grapple)?", "GRAPPLE");
        fight.Feint(fight.InPlay(TigerAzulesCard.CardRef.ClawsOut, isUpgraded: true), "SKIP");
        // 1 direct, 1 + 2 - 1 = 2 from the action and 3 from the feint, which the undo then takes
        // back.
        Assert.Equal(1 + 2 + 3, fight.Enemy.GetWounds());

        fight.Undo();
        fight.SaveAndContinue();
        Assert.Equal((1 + 2, 1), (fight.Enemy.GetWounds(), fight.Game.GetStory()!.GetCurrentPart()!.GetGenericCounter()));
    }
}
