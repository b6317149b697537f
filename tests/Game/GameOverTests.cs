/*
 * Checks what the end of a game settles and what survives the ways of leaving it. Most tests bring
 * the end about with ShowGameOver or a winning blow, then quit, exit or restart, and read the
 * defeated bosses, the special victories or the achievements file. ShowGameOver by itself is not
 * taken as proof of a record: the step that leaves the game is part of each check on achievements.
 */
namespace Ostrovane.Tests;

public sealed class GameOverTests
{
    /// <summary>
    /// Asked anew at each use, so it shows what has been recorded up to that moment.
    /// </summary>
    private static List<EnemyModel.BossId> Defeated => AchievementsModel.GetInstance().GetDefeatedBosses(FighterModel.FighterId.Kyoryu);

    [Fact]
    public void The_first_end_counts_and_stops_every_question()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        // Puts a save on the disk, so that its absence at the end means something.
        game.SaveGame();
        var question = game.AskQuestion("Which?", ["This", "That"]);

        game.ShowGameOver(false, "KYORYU has been defeated.");
        // From here on each call comes too late: an opposite result, the upgrades, the end of the
        // turn and another save must all leave the first defeat standing.
        game.ShowGameOver(true, "JUAN has been defeated.");
        game.StartStoryUpgrades();
        game.ShowGameOver(true, "During the upgrades.");
        game.CompleteStoryUpgrades();
        game.CompleteStageTurn();
        game.SaveGame();
        test.Advance(1);

        // A task wraps its failure in an AggregateException, so the message sits one level down.
        Assert.Equal("Aborted", question.Exception?.InnerException?.Message);
        // Later questions must complete at once instead of waiting for an answer, or code still
        // running would hang.
        Assert.True(game.AskQuestion("And now?", ["This", "That"]).IsCompletedSuccessfully);
        Assert.Equal(["DEFEAT!"], test.Log.Where(line => line.EndsWith('!')));
        Assert.Single(Host.Current.Find("ForegroundCanvas")!.AllInChildren<GameOverPopup>());
        Assert.Equal("KYORYU has been defeated.", test.Host.Scene.Root.InChildren<ResultBanner>()!.Reason);
        Assert.False(GameSaveData.CheckExists(false));
    }

    [Theory]
    [InlineData(true, "Arcade Game", true)]
    [InlineData(true, "Sandbox", false)]
    [InlineData(false, "Arcade Game", false)]
    public void Closing_the_program_on_the_result_records_a_victory(bool victory, string gameType, bool isRecorded)
    {
        using var test = TestGame.Start();
        var game = test.Game;
        // The type can only be changed by way of a save: the state is copied out, given another
        // type and restored.
        test.Restore(new GameSaveData(game) { _gameType = gameType });
        game.ShowGameOver(victory, "");

        Host.Current.Quit();

        // Only a victory in an arcade game counts; a sandbox victory and an arcade defeat must
        // leave both the list and the file untouched.
        Assert.Equal(isRecorded, Defeated.Count > 0);
        Assert.Equal(isRecorded, SaveFile.Exists("Achievements.json"));
    }

    [Fact]
    public void Closing_the_program_during_the_upgrades_records_the_victory_as_it_was_won()
    {
        using var fight = StoryFights.Begin(HeroStoryModel.StoryId.PushingTheLimits, "1",
            lineup: new Lineup { Stage = StageModel.StageId.OriginalCopy });
        fight.Game.ShowGameOver(victory: true, simulated: true, "Victory simulated.");
        // The upgrades have begun by now, so the record must rest on the state at the victory and
        // not on the state at closing.
        fight.Screen.Advance(1).Tap("CHOOSE UPGRADES").Advance(1);

        fight.Screen.Host.Quit();

        Assert.True(AchievementsModel.GetInstance().IsAchieved(FighterModel.FighterId.Kyoryu, AchievementsModel.SpecialVictories.Dominate));
    }

    /// <summary>After the blow KYORYU pays for his charge, and AXEL gains a token.</summary>
    [Theory]
    [InlineData(FighterModel.FighterId.Kyoryu, 12, AchievementsModel.SpecialVictories.Power10)]
    [InlineData(FighterModel.FighterId.Axel, 0, AchievementsModel.SpecialVictories.Survivor)]
    internal void What_the_winning_blow_has_earned_outlasts_the_rest_of_its_card(
        FighterModel.FighterId id, int power, AchievementsModel.SpecialVictories victory)
    {
        using var fight = Fight.Arcade(id);
        // The power is charged only in the row that has any: 12 for KYORYU, 0 and uncharged for
        // AXEL.
        fight.Place(fight.Fighter, 4, 0).Place(fight.Enemy, 5, 0).Health(fight.Enemy, 1).Tokens(fight.Enemy)
            .Health(fight.Fighter, 1).Power(fight.Fighter, power, isCharged: power > 0);
        fight.AllDice().LeaveToChance().Action(fight.Fighter.GetMainCard());
        var achievements = AchievementsModel.GetInstance();
        // The rest of the card has already undone the condition, so the success after ExitGame can
        // only come from what was noted at the blow.
        Assert.False(achievements.CheckSpecialVictory(fight.Fighter, victory));

        fight.Game.ExitGame();

        Assert.True(achievements.IsAchieved(id, victory));
    }

    [Fact]
    public void Leaving_a_won_game_shows_what_it_earned_and_records_it_once()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        game.ShowGameOver(true, "");

        var notice = game.AddAchievements();
        test.Advance(1);
        // With the file removed, a second record on quitting would show itself by creating it
        // again.
        File.Delete(SaveFile.GetPath("Achievements.json"));
        Host.Current.Quit();

        // The notice is still waiting for the player, so the program is closed while it is open.
        Assert.False(notice.IsCompleted);
        Assert.Single(Defeated);
        Assert.False(SaveFile.Exists("Achievements.json"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_won_game_that_is_restarted_keeps_what_it_earned(bool isFromMenu)
    {
        using var test = TestGame.Start();
        test.Game.ShowGameOver(true, "");

        if (isFromMenu)
            test.Advance(1).OpenMenu();
        test.Advance(1).Tap("RESTART").Advance(1);
        // Only the restart from the result stops at a notice, which DONE closes; the restart from
        // the menu goes straight on.
        if (!isFromMenu)
            test.Tap("DONE").Advance(1);

        Assert.Single(Defeated);
        Assert.True(SaveFile.Exists("Achievements.json"));
        Assert.Equal(GameManager.Turn.Setup, test.Game.GetTurn());
    }

    [Fact]
    public void A_restarted_game_has_the_same_players()
    {
        using var test = TestGame.Start();
        var game = test.Game;
        // One empty ally slot and one rival with the id 4, so that the restart must keep both an
        // empty place and a filled one.
        game.InitAlliesRivals([AllyRivalModel.NONE], [4]);

        game.RestartGame();

        Assert.Equal((int)FighterModel.FighterId.Kyoryu, game.GetFighters().Single().GetId());
        Assert.Equal((null, 4), (game.GetAllies().Single()?.GetId(), game.GetRivals().Single()?.GetId()));
        Assert.Equal(GameManager.Turn.Setup, game.GetTurn());
        // The log starts afresh too: a single line, with nothing left of the game before.
        Assert.Equal("Start Setup", test.Log.Single());
    }
}
