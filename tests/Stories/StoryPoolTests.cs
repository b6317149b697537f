/*
 * A table of expected changes is checked against what UpgradeStoryPool does to a story, for
 * success and for failure, from an empty and from a full pool. Pool is the snapshot that both
 * sides are compared in: it fills the story beforehand, works out the expected result word by
 * word, and reads the story afterwards. Two further tests go through a whole fight and its
 * epilogue instead, one for a rival who is or is not caught, one for a hero who has nearly run out
 * of upgrades.
 */
using static Ostrovane.Stories.HeroStoryModel.StoryId;
using static Ostrovane.Tests.StoryFights;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>What each part of a hero story hands on.</summary>
public sealed class StoryPoolTests
{
    /// <param name="parts">"part: success / failure", each the number of upgrades and then what changes in the pool.</param>
    [Theory]
    [InlineData(nameof(PushingTheLimits), "1: 2 perk ally:Hanzo / 1 penalty", "2A: 2 / 1 no-ally penalty", "2B: 1 no-penalty / 1",
        "3A: 2 perk / 1 no-perk penalty", "3B: 1 ally:Hanzo no-penalty / 1 rival:Hanzo no-perk")]
    [InlineData(nameof(NoTrustFund), "1: 2 ally:SeraOQuinn / 1 rival:SeraOQuinn penalty", "2A: 2 / 1 no-ally rival:SeraOQuinn",
        "2B: 1 ally:SeraOQuinn no-rival no-penalty / 1", "3A: 2 perk no-penalty / 1 penalty", "3B: 1 perk no-penalty / 1")]
    [InlineData(nameof(KiddingAround), "1: 2 perk / 1 penalty", "2A: 1 ally:Zane no-perk / 1 no-perk",
        "2B: 1 ally:Zane no-penalty / 1", "3A: 2 / 1 no-ally", "3B: 1 ally:Zane no-penalty / 1 penalty")]
    [InlineData(nameof(Unspoken), "1: 2 ally:Drago / 1", "2A: 1 perk / 1 rival:Drago", "2B: 1 ally:Drago / 1 rival:Drago",
        "3A: 2 no-perk / 1 no-perk no-ally", "3B: 1 no-rival / 1 penalty")]
    [InlineData(nameof(Comeback), "1: 2 ally:Isabella perk / 1 rival:Isabella penalty",
        "2A: 2 / 1 no-ally rival:Isabella no-perk penalty", "2B: 1 ally:Isabella no-rival no-penalty / 1",
        "3A: 2 no-perk / 1 no-ally no-perk", "3B: 1 ally:Isabella no-rival no-penalty / 1")]
    [InlineData(nameof(OffDuty), "1: 2 ally:Jin perk / 1 rival:Jin penalty", "2A: 2 / 1 no-ally no-perk penalty",
        "2B: 1 ally:Jin no-rival no-penalty / 1", "3A: 2 / 1 rival:Jin no-ally no-perk", "3B: 1 no-penalty / 1")]
    [InlineData(nameof(LittleSister), "1: 2 / 1", "2A: 2 / 1", "2B: 1 / 1", "3A: 2 / 1 rival:Anastasia", "3B: 1 / 1 rival:Anastasia")]
    [InlineData(nameof(HeadOfTheDragon), "1: 2 / 1", "2A: 2 / 1", "2B: 1 / 1", "3A: 2 ally:WanBo / 1", "3B: 1 / 1")]
    [InlineData(nameof(FamilyBusiness), "1: 2 / 1", "2A: 2 ally:TigerAzules / 1 rival:TigerAzules", "2B: 1 ally:TigerAzules / 1",
        "3A: 2 / 1 no-ally", "3B: 1 / 1 rival:TigerAzules")]
    [InlineData(nameof(DarkMatters), "1: 2 / 1", "2A: 2 ally:ProjectX / 1 rival:ProjectX", "2B: 1 ally:ProjectX / 1 rival:ProjectX",
        "3A: 2 / 1 rival:ProjectX", "3B: 1 / 1")]
    [InlineData(nameof(Dismount), "1: 2 / 1", "2A: 2 ally:Darius / 1 rival:Darius", "2B: 1 ally:Darius / 1 rival:Darius",
        "3A: 2 / 1 no-ally", "3B: 1 / 1")]
    [InlineData(nameof(DyingLight), "1: 2 / 1", "2A: 2 / 1", "2B: 1 / 1", "3A: 2 ally:ShinYokai / 1 rival:ShinYokai",
        "3B: 1 / 1 rival:ShinYokai")]
    [InlineData(nameof(FathersDay), "1: 2 perk / 1 penalty", "2A: 2 / 1 no-perk rival:MaryAnn",
        "2B: 1 perk no-penalty / 1 rival:MaryAnn", "3A: 2 ally:MaryAnn / 1 no-perk", "3B: 1 no-rival no-penalty / 1 penalty")]
    [InlineData(nameof(CriminalBackground), "1: 2 ally:Leeta / 1 rival:Leeta penalty", "2A: 2 / 1 rival:Leeta penalty",
        "2B: 1 ally:Leeta no-penalty / 1 no-rival", "3A: 2 perk no-penalty / 1 no-ally", "3B: 1 perk no-penalty / 1 penalty")]
    [InlineData(nameof(AnEmptyShell), "1: 2 perk / 1 penalty", "2A: 2 / 1 rival:MaryAnn", "3A: 2 ally:MaryAnn / 1 no-perk")]
    [InlineData(nameof(EnMemoria), "1: 2 / 1", "2A: 2 / 1", "3A: 2 / 1")]
    [InlineData(nameof(Wanted), "1: 2 / 1", "2A: 2 / 1", "3A: 2 / 1")]
    public void A_part_changes_what_it_names_and_leaves_the_rest(string name, params string[] parts)
    {
        // The same number serves as story and as fighter, so the game starts with the hero whose
        // story it is.
        var id = (int)Enum.Parse<HeroStoryModel.StoryId>(name);
        using var test = TestGame.Start((FighterModel.FighterId)id);
        // Starting empty shows what a part adds, starting full shows what it takes away; "no-ally"
        // would go unnoticed on the empty pool. Juan and AhLong stand in no row above, so a newly
        // named ally or rival always differs from the one already there.
        Pool[] pools = [new(AllyRivalModel.NONE, AllyRivalModel.NONE, false, false), new((int)Who.Juan, (int)Who.AhLong, true, true)];
        // "1: 2 perk ally:Hanzo / 1 penalty" becomes "1", "2 perk ally:Hanzo" and "1 penalty". The
        // colon in "ally:Hanzo" has no space after it and so does not split.
        foreach (var cells in parts.Select(part => part.Split([": ", " / "], StringSplitOptions.None)))
        {
            foreach (var (before, success) in from pool in pools from success in new[] { true, false } select (pool, success))
            {
                var story = new HeroStoryModel(test.Game, id);
                story.SetCurrentPart(IdOf(cells[0]));
                before.GiveTo(story);

                // The task completes only when the upgrades have been picked on the screen, so it
                // is driven by taps here; awaiting it first would leave nobody to tap.
                var earning = story.UpgradeStoryPool(success);
                while (!earning.IsCompleted)
                    test.Advance(0.5f).Tap("ADD UPGRADE").Advance(0.5f);

                var changes = cells[success ? 1 : 2].Split(' ');
                // Part and outcome stand on both sides only to name the case when the check fails.
                // Distinct makes an upgrade given twice count once. From the full pool, "1 no-ally
                // penalty" expects one upgrade, no ally, AhLong as rival, and both perk and
                // penalty.
                Assert.Equal(
                    (cells[0], success, int.Parse(changes[0]), changes[1..].Aggregate(before, (pool, change) => pool.After(change))),
                    (cells[0], success, story.GetUpgradeIds().Distinct().Count(), Pool.Of(story)));
            }
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_target_who_gets_away_stays_a_rival(bool isCaught)
    {
        using var fight = Begin(Wanted, "1");
        // Empty places among the rivals are null; Single also demands that the part brings exactly
        // one.
        var target = fight.Game.GetRivals().Single(rival => rival != null)!;
        if (isCaught)
            fight.Fell(target.GetCharacter()!);

        fight.Finish(isCaught, $"The target, {target.GetDisplayName()}, was not defeated.");
        // The upgrades have to be chosen before the pool is read, as the result of a part is
        // settled on the epilogue.
        fight.Screen.ChooseUpgrades();

        Assert.Equal(isCaught ? AllyRivalModel.NONE : target.GetRef(), fight.Game.GetStory()!.GetRivalInStoryPool());
    }

    [Fact]
    public void The_last_two_upgrades_are_all_that_is_offered()
    {
        // Six upgrades are already owned and a success in 2A earns two, so 19 and 22 have to be
        // the ones picked. The order of picking does not matter, hence the sorting below.
        using var fight = Begin(LittleSister, "2A", story => story.GetUpgradeIds().AddRange([1, 4, 7, 10, 13, 16]));
        fight.Finish(isMet: true, "");

        fight.Screen.ChooseUpgrades();

        Assert.Equal([1, 4, 7, 10, 13, 16, 19, 22], ((HeroStoryModel)fight.Game.GetStory()!).GetUpgradeIds().Order());
    }

    /// <summary>
    /// Being a record, it compares by value, and After returns a copy, so one starting pool serves
    /// all cases.
    /// </summary>
    private sealed record Pool(int Ally, int Rival, bool Perk, bool Penalty)
    {
        public static Pool Of(HeroStoryModel story) =>
            new(story.GetAllyInStoryPool(), story.GetRivalInStoryPool(), story.IsPerkInStoryPool(), story.IsPenaltyInStoryPool());

        public void GiveTo(HeroStoryModel story)
        {
            story.SetAllyInStoryPool(Ally);
            story.SetRivalInStoryPool(Rival);
            story.SetPerkInStoryPool(Perk);
            story.SetPenaltyInStoryPool(Penalty);
        }

        /// <summary>
        /// Changes one field and leaves the others. It does not know that a new ally stops being a
        /// rival, which the choice of starting pools keeps out of play. A word that is not listed
        /// throws, so a typing error in a row cannot pass as "no change".
        /// </summary>
        public Pool After(string change) => change.Split(':') switch
        {
            ["ally", var who] => this with { Ally = (int)Enum.Parse<Who>(who) },
            ["rival", var who] => this with { Rival = (int)Enum.Parse<Who>(who) },
            ["no-ally"] => this with { Ally = AllyRivalModel.NONE },
            ["no-rival"] => this with { Rival = AllyRivalModel.NONE },
            ["perk" or "no-perk"] => this with { Perk = change == "perk" },
            ["penalty" or "no-penalty"] => this with { Penalty = change == "penalty" },
            _ => throw new ArgumentException(change),
        };
    }
}
