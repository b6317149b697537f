/*
 * Leaves one game and starts, continues or reads another in the same program, to show that the
 * displayed fighter, the prepared tables, the log and a boss's health carry nothing over.
 * LeaveGameOfTwo supplies such an earlier game, and ReadTable makes texts with random guids
 * comparable.
 */
using System.Text.RegularExpressions;
using Ostrovane.Bench;
using static Ostrovane.Model.FighterModel.FighterId;
using ChallengeId = Ostrovane.Game.ChallengesManager.ChallengeId;

namespace Ostrovane.Tests;

/// <summary>A game is the same whatever was played before it, for a player who goes from one to the next.</summary>
public sealed partial class NextGameTests
{
    [Fact]
    public void A_saved_story_goes_on_after_a_game_of_two_left_at_the_second_fighter()
    {
        using var fight = StoryFights.Begin(Ostrovane.Stories.HeroStoryModel.StoryId.PushingTheLimits, "1");
        fight.Game.CaptureGameState();
        fight.Game.ExitGame();
        LeaveGameOfTwo(fight);

        Assert.True(fight.Game.ContinueSavedGame(isStory: true));
        // The game of two was left with its second fighter displayed, an index that the story with
        // one fighter does not have.
        Assert.Equal(fight.Fighter, fight.Game.GetDisplayedFighter());
    }

    [Fact]
    public void Every_prepared_game_starts_as_in_a_new_program()
    {
        string[] paths = [.. ChallengePart.All.Select(part => ChallengesManager.GetStartPath(part.Challenge, part.Number - 1)), TutorialStart.Path];
        List<string> first;
        // The spread reads every table at once, while this fresh game still exists; a lazy query
        // would run only after its disposal.
        using (new TestGame())
            first = [.. paths.Select(ReadTable)];

        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.SupplyAndDemand, Kyoryu, Megan);
        fight.Game.GetBoardContainer().ZoomBoardOut();
        fight.Screen.Advance(1).Game.DisplayFighter(1);
        fight.Game.ExitGame();

        Assert.Equal(first, paths.Select(ReadTable));
    }

    [Fact]
    public void A_challenge_after_another_game_has_a_log_of_its_own()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Dmitri, Kyoryu, Megan);
        fight.EnemyTurn();
        fight.Game.ExitGame();
        fight.Game.GetChallengesManager().StartChallenge((int)ChallengeId.Basics, 0).Forget();
        fight.Screen.Advance(1);

        fight.Game.GetLog().Log("Moved 3");

        Assert.Equal("Game State Restored", fight.Screen.Log[0]);
        Assert.Equal("Moved 3", fight.Screen.Log[^1]);
        // The snapshot is taken after the line was logged, so the line has to outlive the undo.
        fight.Game.CaptureGameState();
        fight.Game.UndoLastTurn();
        Assert.Contains("Moved 3", fight.Screen.Log);
    }

    [Fact]
    public void A_boss_is_looked_up_with_his_health_against_one_fighter()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, Kyoryu, Megan, Natalia, Gabriel);
        // Against four fighters the health is 4 times 18, which is 72; after leaving, the same
        // boss must be back at 18.
        Assert.Equal(72, fight.Enemy.GetHealth());

        fight.Game.ExitGame();

        Assert.Equal(18, new EnemyModel(fight.Game, EnemyModel.EnemyId.TheCartel).GetHealth());
    }

    private static void LeaveGameOfTwo(Fight fight)
    {
        // The game is started directly and not from the title screen, which therefore has to be
        // put away by hand.
        fight.Game.GetTitleScreen().Object.Active = false;
        fight.Game.StartGame([(int)Kyoryu, (int)Megan], null, null, (int)EnemyModel.EnemyId.TheCartel, 0, null, "Arcade Game");
        fight.PlaySetUp();
        fight.Screen.TapToken(fight.Fighters[1]).Game.ExitGame();
    }

    /// <summary>Guids differ from one reading to the next; the first one of a text is 0, and so on.</summary>
    private static string ReadTable(string path)
    {
        var guids = new Dictionary<string, int>();
        return Guid().Replace(Resources.Text(path)!, match =>
        {
            // The count before adding is the new number, and a known guid keeps its own: guids a,
            // b, a become 0, 1, 0. Tables therefore still differ when their references do.
            guids.TryAdd(match.Value, guids.Count);
            return $"{guids[match.Value]}";
        });
    }

    [GeneratedRegex("[0-9a-f]{32}")]
    private static partial Regex Guid();
}
