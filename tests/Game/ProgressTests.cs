/*
 * Checks what settings, achievements, stories and challenge parts keep between two starts of the
 * program. Each of them is a single shared instance that reads its file when first asked for. A
 * test therefore changes it or writes a file with Leave, drops the instance from the host and asks
 * again, which stands for a restart. The test game supplies the host and the models, and is made
 * anew for each test.
 */
namespace Ostrovane.Tests;

public sealed class ProgressTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void Settings_of_an_older_version_keep_what_it_did_not_know()
    {
        // Drops the instance as well, so the next GetInstance reads this text.
        Leave<SettingsModel>(SettingsSaveData.FILE_NAME, "{\"_musicVolume\":0.25,\"_ruleIconographyLevel\":0,\"_isQuickStartAllies\":true}");

        var settings = SettingsModel.GetInstance();

        // The only value here that comes back as it was written. Level 0 is read as 2, the quick
        // start with allies as off, and what the file lacks gets its default, such as full volume
        // for the effects.
        Assert.Equal(0.25f, settings.GetMusicVolume());
        Assert.Equal(1, settings.GetSoundEffectsVolume());
        Assert.Equal(1, settings.GetMaxCardScale());
        Assert.Equal(2, settings.GetRuleIconographyLevel());
        Assert.Equal(SettingsModel.ZoomedOutBoardView.BoardAndCardsAbove, settings.GetZoomedOutBoardView());
        Assert.True(settings.IsCardGlow());
        Assert.True(settings.IsShowButtonsOnCardList());
        Assert.False(settings.IsShowCardsOnLeftSide());
        Assert.False(settings.IsQuickStartAllies());
    }

    [Fact]
    public void Settings_come_back_from_their_file()
    {
        var settings = SettingsModel.GetInstance();
        settings.SetShowButtonsOnCardList(false);
        settings.SetQuickStartFighters(3);
        settings.SetQuickStartRivals(true);
        settings.SetSkipTutorial(true, true);

        // No Persist comes before this, so changed settings have to reach the file without one.
        Host.Current.Drop<SettingsModel>();
        var restored = SettingsModel.GetInstance();

        Assert.Equal((false, 3, true, true),
            (restored.IsShowButtonsOnCardList(), restored.GetQuickStartFighters(), restored.IsQuickStartRivals(), restored.IsSkipTutorial()));
        // The file holds the opposite of what the setter takes. A file without this field reads as
        // false, not hidden, and so the buttons are shown by default.
        Assert.Contains("\"_isHideButtonsOnCardList\":true", File.ReadAllText(SaveFile.GetPath(SettingsSaveData.FILE_NAME)));
    }

    [Fact]
    public void A_boss_joins_when_six_different_fighters_have_defeated_him()
    {
        var achievements = AchievementsModel.GetInstance();
        // The id 0 stands for Dmitri when an enemy is built from it and for Kyoryu when a fighter
        // is, as the expected sentence below shows.
        var boss = new EnemyModel(_test.Game, Saved(0));

        for (var fighter = 0; fighter < 6; fighter++)
        {
            Assert.False(achievements.IsUnlocked(FighterModel.FighterId.Dmitri));
            // Counts down from 6 to 1 by one for each fighter, although each of them wins twice.
            Assert.Equal(6 - fighter, achievements.GetAchievementsCountToUnlock(FighterModel.FighterId.Dmitri));
            for (var game = 0; game < 2; game++)
                achievements.AddAchievement(new FighterModel(_test.Game, Saved(fighter)), boss);
        }

        Assert.Equal([FighterModel.FighterId.Dmitri], achievements.GetUnlocksAdded());
        // Twelve victories were added, but the repeated ones are not news.
        Assert.Equal(6, achievements.GetAchievementsAdded().Count);
        Assert.Equal("KYORYU defeated DMITRI", achievements.GetAchievementsAdded()[0]);

        // Achievements are written only on request here, so this must come before the drop.
        achievements.Persist();
        Host.Current.Drop<AchievementsModel>();
        Assert.True(AchievementsModel.GetInstance().IsUnlocked(FighterModel.FighterId.Dmitri));
        // The unlocking is saved, while the list of new unlocks starts empty after a restart.
        Assert.Empty(AchievementsModel.GetInstance().GetUnlocksAdded());
    }

    [Theory]
    [InlineData("Survivor", 19, 0, 0, true)]
    [InlineData("Survivor", 19, 1, 0, false)]
    [InlineData("Untouchable", 0, 0, 0, true)]
    [InlineData("Untouchable", 1, 0, 0, false)]
    [InlineData("Swift5", 0, 0, 5, true)]
    [InlineData("Swift5", 0, 0, 6, false)]
    public void Special_victories_look_at_the_end_of_the_game(string victory, int wounds, int defense, int round, bool isEarned)
    {
        var saved = Saved(0);
        saved._maxHealth = 20;
        saved._wounds = wounds;
        saved._defense = [defense, 0, 0];
        // The round belongs to the game and not to the saved fighter, so it is set separately.
        _test.Game.SkipTo(GameManager.Turn.Fighter, round);

        Assert.Equal(isEarned, AchievementsModel.GetInstance().CheckSpecialVictory(new FighterModel(_test.Game, saved), Enum.Parse<AchievementsModel.SpecialVictories>(victory)));
    }

    [Fact]
    public void Achievements_of_another_version_are_read_as_far_as_they_are_known()
    {
        Leave<AchievementsModel>(AchievementsSaveData.FILE_NAME,
            """{"_fighterBosses":[{"_bosses":["Mack","Nobody","Dmitri"]}],"_fighterStages":[],"_bossStages":[],"_fightersUnlocked":[false]}""");

        var achievements = AchievementsModel.GetInstance();

        // The unknown name between the two bosses is passed over without losing the one after it.
        Assert.Equal([EnemyModel.BossId.Mack, EnemyModel.BossId.Dmitri], achievements.GetDefeatedBosses(FighterModel.FighterId.Kyoryu));
        // The file has an entry for one fighter only; another one simply has no victories.
        Assert.Empty(achievements.GetDefeatedBosses(FighterModel.FighterId.Clint));
        // Kyoryu is open in spite of the single false in the file, while Dmitri and Max stay
        // locked.
        Assert.True(achievements.IsUnlocked(FighterModel.FighterId.Kyoryu));
        Assert.False(achievements.IsUnlocked(FighterModel.FighterId.Dmitri));
        Assert.False(achievements.IsUnlocked(FighterModel.FighterId.Max));
    }

    [Fact]
    public void A_story_played_again_replaces_its_first_run()
    {
        var stories = StoriesManager.GetInstance();
        // Story 3 is played twice. Its second run, with ally 7, takes the place of the first, so
        // the order afterwards is 3, 1 and not 1, 3.
        foreach (var (id, ally) in new[] { (3, 5), (1, 6), (3, 7) })
        {
            var story = stories.StartNewHeroStory(id);
            story.SetAllyInStoryPool(ally);
            Assert.Same(story, stories.GetHeroStory(id));
            story.SetComplete(true);
        }
        // Started but not completed: GetTeamStory finds it after the restart, while GetTeamStories
        // remains empty.
        stories.StartNewTeamStory(0, [3, 1]);
        stories.Persist();

        Host.Current.Drop<StoriesManager>();
        var restored = StoriesManager.GetInstance();

        Assert.Equal([(3, 7), (1, 6)], restored.GetHeroStories().Select(story => (story.GetId(), story.GetAllyInStoryPool())));
        Assert.Equal([3, 1], restored.GetTeamStory(0)!.GetHeroStoryIds());
        Assert.Empty(restored.GetTeamStories());
        // Pins the names and the order of the first fields, on which reading older files depends.
        Assert.StartsWith("""{"_heroStories":[{"_id":3,"_currentPartId":0,"_isComplete":true,""", File.ReadAllText(SaveFile.GetPath(StoriesSaveData.FILE_NAME)));
    }

    [Fact]
    public void A_team_story_lost_on_a_second_run_takes_back_neither_the_next_story_nor_a_star()
    {
        var (stories, achievements) = (StoriesManager.GetInstance(), AchievementsModel.GetInstance());
        stories.StartNewHeroStory(0).SetComplete(true);
        stories.StartNewHeroStory(1).SetComplete(true);

        // The three calls build on each other: a loss opens nothing, a win opens the next story,
        // and a later loss leaves it open. The two stars stay the same throughout.
        Assert.Equal((false, 2), Play(hero: 0, isWon: false));
        Assert.Equal((true, 2), Play(hero: 0, isWon: true));
        Assert.Equal((true, 2), Play(hero: 1, isWon: false));

        (bool IsNextOpen, int Stars) Play(int hero, bool isWon)
        {
            var story = stories.StartNewTeamStory(0, [hero]);
            // The result goes into the story's own list, and has to be there before the story is
            // completed and counted.
            story.GetSuccesses().Add(isWon);
            story.SetComplete(true);
            achievements.AddAchievement(story);
            return (achievements.IsUnlocked(TeamStoryModel.StoryId.IslandGetaway), achievements.GetAchievementCount(FighterModel.FighterId.Kyoryu));
        }
    }

    [Theory]
    [InlineData("""{"_completedParts":[8,2,1,5,5]}""", 8, 2, 1)]
    [InlineData("""{"_completedParts":[3]}""", 3, 0, 0)]
    [InlineData("""{"_completedParts":[3""", 0, 0, 0)]
    public void Completed_challenge_parts_are_read_as_far_as_they_go(string file, params int[] expected)
    {
        Leave<ChallengesManager>(ChallengesSaveData.FILE_NAME, file);

        Assert.Equal(expected, ChallengesManager.GetInstance().GetAllCompletedParts());
    }

    /// <summary>Puts a file where the program finds it when it next asks for that progress.</summary>
    private static void Leave<T>(string name, string text) where T : class
    {
        File.WriteAllText(SaveFile.GetPath(name), text);
        // Without this, an instance that is already loaded would be returned and the new file not
        // read.
        Host.Current.Drop<T>();
    }

    /// <summary>
    /// Serves for fighters and bosses alike; the model that is built from it decides whose id this
    /// is.
    /// </summary>
    private static GameSaveData.CharacterSaveData Saved(int id) => new() { _id = id, _defense = [0, 0, 0], _defenseLimits = [9, 9, 9] };
}
