/*
 * Stories are followed here from prologue to epilogue and on to the next part, through restarts,
 * exits and the title menu. Some tests end a part at once through End, others play it until a
 * boss, a fighter or an ally falls. What was carried over is then read from the story itself or,
 * through Carried, from the cards that lie on the table. Several checks come after a restart, so
 * they see what was stored and not what was still in memory.
 */
using static Ostrovane.Stories.HeroStoryModel.StoryId;
using static Ostrovane.Tests.StoryFights;
using Who = Ostrovane.Decks.AllyRivalCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>What all stories share: their way from part to part, and what is carried along it.</summary>
public sealed class StoryTests
{
    /// <summary>
    /// These stories have no B parts: success and failure both lead to the next A part.
    /// </summary>
    private static readonly string[] Linear = [nameof(AnEmptyShell), nameof(EnMemoria), nameof(Wanted)];

    /// <summary>
    /// Names are used because hero and team stories are separate enums; Start finds the right one
    /// again. MaxPlaceholder is left out and has a test of its own below.
    /// </summary>
    public static TheoryData<string> Stories =>
        [.. Enum.GetNames<HeroStoryModel.StoryId>().Except([nameof(MaxPlaceholder)]), .. Enum.GetNames<TeamStoryModel.StoryId>()];

    [Theory]
    [MemberData(nameof(Stories))]
    public void Every_part_is_set_up_survives_a_restart_and_is_left_by_success_and_by_failure(string name)
    {
        var isTeam = Enum.IsDefined(typeof(TeamStoryModel.StoryId), name);
        string[] parts = isTeam ? ["1", "2A", "2B", "3A", "3B", "4A", "4B", "5A", "5B"]
            : Linear.Contains(name) ? ["1", "2A", "3A"]
            : ["1", "2A", "2B", "3A", "3B"];
        foreach (var part in parts)
        {
            foreach (var success in new[] { true, false })
            {
                // Each outcome needs a fresh fight, since ending the part moves the story on.
                using var fight = Start(name, part);
                fight.SaveAndContinue();
                // Fetched after the restart, so that the texts and the next part are checked on
                // the restored story.
                var story = fight.Game.GetStory()!;
                Assert.InRange(story.GetPrologueText().Length, 200, 450);
                Assert.InRange(story.GetEpilogueText(success).Length, 200, 450);

                End(fight, success);
                // The epilogue holds line breaks where the screen's text is searched with spaces.
                Assert.True(fight.Screen.IsOnScreen(story.GetEpilogueText(success).Replace('\n', ' ')));
                if (!isTeam)
                    fight.Screen.ChooseUpgrades();
                // The digit goes up by one and the letter tells the outcome: "2A" lost leads to
                // "3B", or to "3A" in a linear story. "3A" won gives "4A", which a hero story does
                // not have, so that story is complete.
                var next = $"{part[0] - '0' + 1}{(success || Linear.Contains(name) ? 'A' : 'B')}";
                fight.Screen.Tap(parts.Contains(next) ? "EXIT" : "COMPLETE STORY").Advance(1);

                // The story was begun at this very part, so even a late part leaves a single
                // result.
                Assert.Equal([success], story.GetSuccesses());
                Assert.Equal(parts.Contains(next) ? $"Part{next}" : null,
                    story.IsComplete() ? null : $"{(TeamStoryCard.CardRef)story.GetCurrentPartId()}");
                fight.Screen.ExpectNoFailures();
            }
        }
    }

    [Fact]
    public void A_hero_who_is_also_the_boss_of_a_part_meets_his_double()
    {
        var lineup = new Lineup { Fighters = [FighterModel.FighterId.Juan, FighterModel.FighterId.Dmitri] };
        using var fight = Fight.TeamStory(TeamStoryModel.StoryId.IslandGetaway, (int)TeamStoryCard.CardRef.Part4B, lineup: lineup);

        var prologue = fight.Game.GetStory()!.GetPrologueText();

        Assert.Equal(EnemyModel.BossId.Juan, fight.Enemy.GetBossId());
        // Juan is the boss and Dmitri a rival of this part, so both are "the other" one; Ah Long
        // is not in the line-up and keeps his plain name.
        Assert.Contains("\nThe other Juan is dealing. At the top table the other Dmitri is sorting his chips by date, and Ah Long", prologue);
        Assert.EndsWith("says your own Juan. \"Deal me in.\"", prologue);
    }

    [Fact]
    public void In_every_part_of_a_team_story_the_boss_has_a_word_to_say_about_his_double()
    {
        using var test = new TestGame();
        foreach (var id in Enum.GetValues<TeamStoryModel.StoryId>())
        {
            foreach (var part in Enum.GetValues<TeamStoryCard.CardRef>())
            {
                // The same part is told twice, first to fighter 0 and then to the boss's own hero.
                // Paragraphs are parted by blank lines, and the double has to add exactly one.
                var told = new TeamStoryModel(test.Game, (int)id, [0]).CreateCard((int)part);
                // A negative boss means that the part names none; the enemy must then have exactly
                // one, or Single throws.
                var boss = told.GetBoss() >= 0 ? (EnemyModel.BossId)told.GetBoss() : EnemyModel.Bosses[told.GetEnemy()].Single();
                // BossHeroes is in the order of the boss ids, so the id serves as index as long as
                // the ids run from 0 without a gap.
                var met = new TeamStoryModel(test.Game, (int)id, [BossHeroes[(int)boss]]).CreateCard((int)part);

                Assert.Equal(told.GetPrologueText().Split("\n\n").Length + 1, met.GetPrologueText().Split("\n\n").Length);
            }
        }
    }

    /// <summary>
    /// A success in part 1 earns two upgrades. Only when both are picked are the result and the
    /// pool kept; with one or none, neither is. After a failure nothing is kept here, whether its
    /// one upgrade is picked or not.
    /// </summary>
    [Theory]
    [InlineData(true, 2, true)]
    [InlineData(true, 1, false)]
    [InlineData(true, 0, false)]
    [InlineData(false, 1, false)]
    [InlineData(false, 0, false)]
    public void Leaving_by_the_menu_or_the_window_keeps_result_and_pool_together_or_neither(bool success, int picks, bool isKept)
    {
        foreach (var isByMenu in new[] { true, false })
        {
            using var fight = Begin(PushingTheLimits, "1");
            fight.SaveAndContinue();
            End(fight, success);
            if (picks > 0)
                fight.Screen.ChooseUpgrades(picks);

            if (isByMenu)
            {
                fight.Screen.OpenMenu().Tap("EXIT GAME").Advance(1);
                // Leaving by the menu is checked at once, in the running program, and again below
                // after the restart. Closing the window can be checked only after it.
                Check();
            }
            fight.StartAgain();
            Check();
            // The achievement does not wait for the upgrades: it is stored with every success,
            // even where result and pool are dropped.
            Assert.Equal(success, SaveFile.Exists("Achievements.json"));
            Assert.False(GameSaveData.CheckExists(isStory: true));
        }

        void Check()
        {
            // The expected values are what PushingTheLimits hands on after a won part 1: two
            // upgrades, the perk and Hanzo as ally. The penalty would come only from a kept
            // failure.
            var story = (HeroStoryModel)StoriesManager.GetInstance().GetStoryInProgress()!;
            Assert.Equal(isKept ? [true] : [], story.GetSuccesses());
            Assert.Equal(isKept ? 2 : 0, story.GetUpgradeIds().Count);
            Assert.Equal((isKept, false), (story.IsPerkInStoryPool(), story.IsPenaltyInStoryPool()));
            Assert.Equal(isKept ? (int)Who.Hanzo : AllyRivalModel.NONE, story.GetAllyInStoryPool());
        }
    }

    [Fact]
    public void A_story_is_played_from_the_title_across_restarts_and_lends_its_hero_to_a_team()
    {
        using var fight = Fight.Of(_ => { }).LeaveToChance();
        fight.StartAgain();
        Choose(fight, "BRANDON");
        fight.PlaySetUp();
        fight.Run(fight.Figure(Who.Isabella).AddWounds(99));
        fight.Finish(isMet: true, "");
        fight.Screen.ChooseUpgrades().Tap("EXIT").Advance(1).Tap("DONE").Advance(1);

        // Closed between two parts, and within the second.
        Resume(fight);
        fight.PlaySetUp();
        Assert.Equal("Part2A: 2 upgrades, perk, ally ISABELLA", Carried(fight));
        fight.Run(fight.Enemy.AddWounds(3));
        // The wounds outlast the restart only because the state is captured after them.
        fight.Game.CaptureGameState();
        Resume(fight);
        Assert.Equal(("Part2A: 2 upgrades, perk, ally ISABELLA", 3), (Carried(fight), fight.Enemy.GetWounds()));
        // Losing 2A adds one upgrade and turns perk into penalty and ally into rival, which gives
        // the 3 upgrades of Part3B. Losing 3B adds the fourth and leaves the rest.
        fight.Finish(isMet: false, "The evidence has not been acquired.");
        fight.Screen.ChooseUpgrades().Tap("NEXT PART").Advance(1);

        fight.PlaySetUp();
        Assert.Equal("Part3B: 3 upgrades, penalty, rival ISABELLA", Carried(fight));
        fight.Run(fight.Fighter.AddWounds(99));
        fight.Screen.ChooseUpgrades().Tap("COMPLETE STORY").Advance(1);

        fight.StartAgain();
        Assert.Equal([true, false, false], StoriesManager.GetInstance().GetHeroStory((int)Comeback)!.GetSuccesses());
        fight.Screen.Tap("STORY MODE").Tap("TEAM STORIES").Tap("RISE OF THE KINGDOM").Tap("CONTINUE").Tap("BRANDON").Tap("CONTINUE");
        fight.PlaySetUp();
        // The team part deals a further rival, whose name is left open; hence only the start is
        // compared.
        Assert.StartsWith("Part1: 4 upgrades, penalty, rival ISABELLA, rival ", Carried(fight));

        static void Choose(Fight fight, string hero) => fight.Screen.Tap("STORY MODE").Tap(hero).Tap("CONTINUE");

        static void Resume(Fight fight)
        {
            fight.StartAgain();
            // Another hero is tapped than the one whose story is running. After one more CONTINUE
            // that story goes on all the same, as the checks of its pool show.
            Choose(fight, "MEGAN");
            fight.Screen.Tap("CONTINUE").Advance(1);
        }
    }

    [Theory]
    [InlineData(0, "Kemono", true)]
    [InlineData(0, "Kemono", false)]
    [InlineData(1, "Shadow", true)]
    [InlineData(2, "Mack", true)]
    public void A_won_team_story_unlocks_the_next_one_and_a_boss_whom_six_have_beaten(int id, string name, bool isWon)
    {
        var (story, reward) = ((TeamStoryModel.StoryId)id, Enum.Parse<FighterModel.FighterId>(name));
        using var fight = Begin(story, "5A");
        var defeated = AchievementsModel.GetInstance().GetFighterBossAchievements();
        // Six entries are not enough by themselves: the lost case has them too, and its fighter
        // stays locked.
        defeated.AddRange(Enumerable.Range(0, 6).Select(_ => new List<EnemyModel.BossId> { Enum.Parse<EnemyModel.BossId>(name) }));

        fight.Run((isWon ? fight.Enemy : (CharacterModel)fight.Fighter).AddWounds(99));
        fight.Screen.Tap("COMPLETE STORY").Advance(1);
        fight.StartAgain();

        var achievements = AchievementsModel.GetInstance();
        Assert.Equal(isWon, achievements.IsUnlocked(reward));
        Assert.Equal(isWon, achievements.IsAchieved(FighterModel.FighterId.Kyoryu, story));
        // The first story is open from the start, and a win opens the one with the next number.
        // After the last story no number matches, so nothing is added.
        Assert.Equal(
            Enum.GetValues<TeamStoryModel.StoryId>().Where(other => other == 0 || isWon && other == story + 1),
            Enum.GetValues<TeamStoryModel.StoryId>().Where(achievements.IsUnlocked));
    }

    [Fact]
    public void A_team_starts_with_what_each_hero_has_earned_though_Macks_deck_has_no_perk_and_no_penalty()
    {
        using var fight = Fight.TeamStory(TeamStoryModel.StoryId.ForRansom, IdOf("1"), _ =>
        {
            foreach (var hero in StoriesManager.GetInstance().GetHeroStories())
            {
                hero.SetPerkInStoryPool(true);
                hero.SetPenaltyInStoryPool(true);
            }
        }, new() { Fighters = [FighterModel.FighterId.Mack, FighterModel.FighterId.Kyoryu] });

        // The counts follow the line-up: Mack gets 0 cards, Kyoryu 2. Both areas are searched, so
        // it does not matter where a card lies.
        Assert.Equal([0, 2], fight.Fighters.Select(fighter => fighter.GetCardsInPlayArea().Concat(fighter.GetCardsInThreatArea())
            .Count(card => card.GetCardType() is CardModel.CardType.Perk or CardModel.CardType.Penalty)));
    }

    [Fact]
    public void A_deck_without_perk_and_penalty_gets_neither()
    {
        using var fight = Begin(AnEmptyShell, "2A", story =>
        {
            story.SetPerkInStoryPool(true);
            story.SetPenaltyInStoryPool(true);
        });

        // The pool holds both, yet neither card comes into play, and the preview has to agree and
        // show nothing.
        var part = (HeroStoryCard)fight.Game.GetStory()!.GetCurrentPart()!;
        Assert.False(part.CheckPerkInPlay() || part.CheckPenaltyInPlay());
        Assert.Empty(part.GetStory().PreviewPool(fight.Fighter));
    }

    [Fact]
    public void The_story_of_Max_is_judged_only_at_its_end()
    {
        using var fight = Begin(MaxPlaceholder, "2A");

        // Her fall must not end the fight at once; the failure shows only when the boss has fallen
        // too.
        fight.Fell(fight.Figure(Who.MaryAnn));

        fight.Finish(isMet: false, "MARY ANN was defeated.");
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

        // Clearing the rival must not clear the ally, though setting an ally who was the rival did
        // clear the rival.
        story.SetRivalInStoryPool(AllyRivalModel.NONE);
        Assert.Equal(5, story.GetAllyInStoryPool());
    }

    /// <summary>
    /// Hero stories are tried first, so a name may occur in only one of the two enums.
    /// </summary>
    private static Fight Start(string name, string part) =>
        Enum.TryParse<HeroStoryModel.StoryId>(name, out var hero) ? Begin(hero, part) : Begin(Enum.Parse<TeamStoryModel.StoryId>(name), part);

    /// <summary>
    /// Ends the part without playing it out, then gives the epilogue time to appear, as callers
    /// look at the screen right away.
    /// </summary>
    private static void End(Fight fight, bool success)
    {
        fight.Game.ShowGameOver(success, simulated: true, "It is over.");
        fight.Screen.Advance(2);
    }

    /// <summary>The part, and what lies on its table of all that a story can carry on.</summary>
    private static string Carried(Fight fight)
    {
        // The count comes from the cards as the fighter would now get them, not from the story's
        // own list, so it shows that the upgrades have reached the deck.
        var upgrades = Enumerable.Range(1, 24).Count(id => fight.Fighter.CreateCard(id, true, false).IsUpgraded());
        var cards = fight.Fighter.GetCardsInPlayArea().Concat(fight.Fighter.GetCardsInThreatArea()).ToList();
        // The order is fixed, as callers compare the whole string: upgrades, then perk and
        // penalty, then allies and rivals, as in "Part2A: 2 upgrades, perk, ally ISABELLA".
        string[] carried =
        [
            $"{upgrades} upgrades",
            .. cards.Select(card => card.GetCardType()).Where(type => type is CardModel.CardType.Perk or CardModel.CardType.Penalty)
                .Select(type => $"{type}".ToLowerInvariant()),
            .. cards.OfType<AllyRivalCard>().Select(card => $"{(card.IsAlly() ? "ally" : "rival")} {card.GetDisplayName()}"),
        ];
        return $"{fight.Part().GetRefName()}: {string.Join(", ", carried)}";
    }
}
