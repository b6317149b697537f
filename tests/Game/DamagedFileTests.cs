/*
 * Starts the program on save files that are damaged, locked or not writable, and checks what the
 * player is told and what remains on disk. For each test a real game first writes a sound set of
 * files, which is copied into a temporary folder. The test then spoils one file or blocks its
 * writing, opens a TestGame on the folder and reads the message through Notice. The files have to
 * be in place before the TestGame is created, since some are read at its start. The sound texts
 * stay in memory for comparison and for restoring the folder.
 */
using System.Text.RegularExpressions;
using Ostrovane.Bench;

namespace Ostrovane.Tests;

/// <summary>The program starts on files that are damaged, held by another program, or cannot be written.</summary>
public sealed class DamagedFileTests : IDisposable
{
    private const string Refusal = "This saved game cannot be loaded. Its file has been kept.";
    private const string Arcade = GameSaveData.ARCADE_FILE_NAME;
    private const string Achievements = AchievementsSaveData.FILE_NAME;
    private const string Challenges = ChallengesSaveData.FILE_NAME;
    private const string Settings = SettingsSaveData.FILE_NAME;
    private const string Stories = StoriesSaveData.FILE_NAME;

    private readonly string _folder = Directory.CreateTempSubdirectory("ostrovane").FullName;
    /// <summary>
    /// The sound files come from a game with its own data folder, which is closed again before the
    /// test opens one on _folder.
    /// </summary>
    private readonly Dictionary<string, string> _sound = WriteSoundFiles();

    public DamagedFileTests() => LeaveSoundFiles();

    /// <summary>
    /// The games in the tests are declared with using, so they have ended before the folder is
    /// deleted with all that is in it.
    /// </summary>
    public void Dispose() => Directory.Delete(_folder, true);

    [Theory]
    [InlineData(Achievements, "_fighterStoriez", "[]")]
    [InlineData(Achievements, "_bossStages", "null")]
    [InlineData(Achievements, "_fighterBosses/0", "null")]
    [InlineData(Achievements, "_fighterBosses/0/_bosses/0", "null")]
    [InlineData(Challenges, "_completedParts", "null")]
    [InlineData(Challenges, "_completedParts/1", "7")]
    [InlineData(Stories, "_heroStories/0/_id", "18")]
    [InlineData(Stories, "_heroStories", "[]")]
    [InlineData(Stories, "_teamStoryInProgress", "null")]
    [InlineData(Stories, "_teamStoryInProgress/_currentPartId", "9")]
    [InlineData(Settings, "_musicVolume", "null")]
    public void Damaged_progress_is_kept_under_a_name_that_the_player_is_told_once(string name, string path, string value)
    {
        // The path names keys and array positions separated by slashes:
        // "_fighterBosses/0/_bosses/0" is the first boss in the first record. The rest of the file
        // stays sound, so this one value has to be noticed.
        var damaged = Leave(name, JsonDamage.Set(_sound[name], path, value));
        var keptName = name.Replace(".json", ".unreadable1.json");
        using var test = new TestGame(_folder);

        Assert.Contains(keptName, Notice(test));
        // Showing the title screen again would bring the message back if it were not marked as
        // told.
        test.Tap("OK").Game.GetTitleScreen().ShowTitleScreen();

        Assert.Null(Notice(test));
        Assert.Equal(damaged, Text(keptName));
    }

    [Fact]
    public void Settings_are_brought_into_the_range_of_their_controls()
    {
        // Each value lies outside its control and is moved to the nearest end: 7 becomes 1, -1
        // becomes 0, a scale of 0 becomes 0.4, 9 becomes 3, -3 becomes 0 and 99 becomes 4. That is
        // not treated as damage, so no message appears.
        Leave(Settings, """
            {"_musicVolume":7,"_soundEffectsVolume":-1,"_maxCardScale":0,"_ruleIconographyLevel":9,"_zoomedOutBoardView":-3,"_quickStartFighters":99}
            """);
        using var test = new TestGame(_folder);

        var settings = SettingsModel.GetInstance();
        Assert.Equal((1f, 0f, 0.4f), (settings.GetMusicVolume(), settings.GetSoundEffectsVolume(), settings.GetMaxCardScale()));
        Assert.Equal((3, 0, 4), (settings.GetRuleIconographyLevel(), (int)settings.GetZoomedOutBoardView(), settings.GetQuickStartFighters()));
        Assert.Null(Notice(test));
    }

    [Fact]
    public void A_file_that_another_program_holds_is_neither_renamed_nor_overwritten()
    {
        // The file is locked only while the program starts. It is free again before the win, so a
        // later save could succeed and would replace progress that was never read.
        var hold = File.Open(PathOf(Achievements), FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        using var test = new TestGame(_folder);
        hold.Dispose();
        Assert.Contains("cannot be opened", Notice(test));

        WinAndExit(test.Tap("OK"));

        Assert.Contains("achievements could not be saved", Notice(test));
        // The win is lost and the player is told so, but the earlier progress is still in the
        // file.
        Assert.Equal(_sound[Achievements], Text(Achievements));
    }

    [Theory]
    [InlineData(Arcade)]
    [InlineData(Achievements)]
    public void The_player_can_leave_when_a_file_cannot_be_written_and_is_told(string name)
    {
        // A folder with the name of the new file makes the write fail. The old file is not touched
        // before that point, so it must keep its text.
        Directory.CreateDirectory(PathOf(name + ".new"));
        using var test = new TestGame(_folder);

        // The two files are written at different moments: achievements after a win, the arcade
        // game on leaving it through the menu.
        if (name == Achievements)
        {
            WinAndExit(test);
        }
        else
        {
            test.Tap("ARCADE").Tap("CONTINUE").Game.GetButtonMainMenu().ShowMenu();
            test.Advance().Tap("EXIT GAME");
        }

        Assert.Contains($"could not be saved: {name}", Notice(test));
        Assert.True(test.Tap("OK").CanTap("QUICK START"));
        Assert.Equal(_sound[name], Text(name));
    }

    [Fact]
    public void A_save_that_fails_during_play_is_told_at_once_and_again_only_after_one_has_worked()
    {
        var obstacle = PathOf(Arcade + ".new");
        using var test = new TestGame(_folder);
        test.Tap("ARCADE").Tap("CONTINUE").Advance(1);

        List<bool> told = [];
        // The first failure is told and the second is not, as nothing has worked in between. The
        // successful save makes the fifth attempt, again a failure, worth telling.
        foreach (var isWritable in new[] { true, false, false, true, false })
        {
            // Creating a folder that exists does nothing, so the deletion below finds one in
            // either case.
            Directory.CreateDirectory(obstacle);
            if (isWritable)
                Directory.Delete(obstacle);
            test.Game.SaveGame();
            told.Add(test.Advance().CanTap("OK"));
            // The message is closed before the next round, or it would be counted there again.
            if (told[^1])
                test.Tap("OK");
        }

        Assert.Equal([false, true, false, false, true], told);
    }

    // The enemy's record comes first, then the stage's, then the fighters'.
    [Theory]
    [InlineData("_turn", "0")]
    [InlineData("_turn", "2")]
    [InlineData("_isStory", "true")]
    [InlineData("_displayedFighterIndex", "2")]
    [InlineData("_characters/0/_defense", "[1,1]")]
    [InlineData("_characters/0/_attackDiceCount", "2000000000")]
    [InlineData("_characters/0/_tokenLocationIndex", "\"\"")]
    [InlineData("_characters/0/_deck/_cardsDeckIds/0", "77")]
    [InlineData("_characters/1/_stagePhase", "2")]
    [InlineData("_characters/2/_fighterPhase", "1")]
    [InlineData("_cards/0/_ref", "3")]
    public void A_saved_game_that_no_game_can_have_written_is_refused_and_kept(string path, string value)
    {
        // Each value is valid JSON but contradicts the rest of the game, such as a third fighter
        // index or an enormous number of dice.
        var damaged = Leave(Arcade, JsonDamage.Set(_sound[Arcade], path, value));
        using var test = new TestGame(_folder);

        test.Tap("ARCADE").Tap("CONTINUE");
        // Quitting after the refusal must not save anything over the file that was kept.
        test.Host.Quit();

        Assert.Equal(Refusal, Notice(test));
        Assert.Equal(damaged, Text(Arcade));
    }

    [Fact]
    public void An_empty_text_counts_as_absent()
    {
        // Only texts that were null are emptied, in keys that end in Guid or Index; the group puts
        // the end of the key back.
        Leave(Arcade, Regex.Replace(_sound[Arcade], "(Guid|Index)\":null", "$1\":\"\""));
        using var test = new TestGame(_folder);

        test.Tap("ARCADE").Tap("CONTINUE");

        test.ExpectNoFailures();
        // Written out again, the game has null where the file had empty texts, so it equals the
        // sound file.
        Assert.Equal(_sound[Arcade], new GameSaveData(test.Game).ToString());
    }

    [Theory]
    [InlineData(Arcade, 40)]
    [InlineData(Achievements, 8)]
    [InlineData(Challenges, 4)]
    [InlineData(Settings, 8)]
    [InlineData(Stories, 12)]
    public void A_file_damaged_at_random_is_played_with_or_kept(string name, int count)
    {
        for (var seed = 0; seed < count; seed++)
        {
            var chance = new GameRandom(seed);
            var (damaged, what) = JsonDamage.AtRandom(_sound[name], chance);
            // The round before may have renamed or overwritten files, so the whole set is laid out
            // afresh before one of them is damaged.
            LeaveSoundFiles();
            Leave(name, damaged);
            using var test = new TestGame(_folder);
            // The description of the damage is noted with the test, as the seed alone does not
            // tell what was changed.
            test.Note(what);

            if (Notice(test) == null)
                PlayALittle(test, chance);
            // There are two good outcomes. If the file was refused and no game runs, its exact
            // text must still be in the folder under some name; otherwise the play must have
            // caused no failure.
            if (Notice(test) != null && !test.Game.IsGameStarted())
                Assert.Contains(damaged, Directory.GetFiles(_folder).Select(File.ReadAllText));
            else if (test.Failures.Count > 0)
                throw test.Failure("the damage has come through");
        }
    }

    /// <summary>Opens the screens that show progress, and goes on with the saved game.</summary>
    private static void PlayALittle(TestGame test, GameRandom chance)
    {
        var title = test.Game.GetTitleScreen();
        // The title screen comes last, so that ARCADE can be tapped afterwards.
        Action[] screens =
            [() => title.ShowAchievements().Forget(), title.ShowTeamStoryStep, title.ShowChallengeStep, title.GoBackFromEnemyStep, title.ShowTitleScreen];
        foreach (var show in screens)
        {
            show();
            test.Advance();
        }

        test.Tap("ARCADE").Tap("CONTINUE");
        // The weight times a random factor favours likely presses without fixing the choice. If
        // nothing can be pressed, the tap goes to the zero point. The loop is not entered if the
        // saved game was refused.
        for (var presses = 0; presses < 30 && test.Game.IsGameStarted(); presses++)
            test.TapAt(Pressable.FindAll(test.Game, chance).MaxBy(press => press.Weight * chance.Range(0f, 1f))?.Place ?? Vector.Zero);
    }

    /// <summary>
    /// Ends the saved arcade game with a win, without playing it, and goes through the screens
    /// after it, so that achievements are to be saved.
    /// </summary>
    private static void WinAndExit(TestGame test)
    {
        test.Tap("ARCADE").Tap("CONTINUE").Game.ShowGameOver(true, "");
        test.Advance(2).Tap("EXIT").Advance(2).Tap("DONE").Advance(1);
    }

    /// <summary>
    /// Time is moved on first, so that a message that is due can open. Null means that no question
    /// is on the screen.
    /// </summary>
    private static string? Notice(TestGame test) => test.Advance().Host.Find("ForegroundCanvas")!.InChildren<QuestionPopup>()?._question.Text;

    /// <summary>The files of a player who has won a game, has begun a team story and has left an arcade game.</summary>
    private static Dictionary<string, string> WriteSoundFiles()
    {
        using var test = TestGame.Start(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Megan);
        // The hand has to be drawn completely before the game is saved, so that the file holds a
        // state that can be played on.
        test.Wait(test.Fighter.DrawInitialHand(false));
        new GameSaveData(test.Game).Persist();

        var achievements = AchievementsModel.GetInstance();
        achievements.AddAchievement(test.Fighter, test.Boss);
        achievements.AddAchievement(test.Boss, test.Game.GetStage());
        achievements.Persist();
        var stories = StoriesManager.GetInstance();
        // One finished hero story and one team story in progress give the damaged paths in the
        // tests something to point at.
        stories.StartNewHeroStory(0).SetComplete(true);
        stories.StartNewTeamStory(0, [0]);
        stories.Persist();
        ChallengesManager.GetInstance().Persist();
        SettingsModel.GetInstance().SetSkipTutorial(true, isPersist: true);
        // The files are read while the game still exists, since its data folder belongs to it. The
        // keys are bare file names, which match the constants above.
        return Directory.GetFiles(test.Host.DataFolder).ToDictionary(path => Path.GetFileName(path), File.ReadAllText);
    }

    private void LeaveSoundFiles()
    {
        foreach (var (name, text) in _sound)
            Leave(name, text);
    }

    /// <summary>
    /// Returns the text as written, so that a test can damage a file and keep the exact contents
    /// for comparison in one step.
    /// </summary>
    private string Leave(string name, string text)
    {
        File.WriteAllText(PathOf(name), text);
        return text;
    }

    private string Text(string name) => File.ReadAllText(PathOf(name));

    private string PathOf(string name) => Path.Combine(_folder, name);
}
