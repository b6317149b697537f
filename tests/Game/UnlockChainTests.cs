/*
 * Follows one player's progress from an empty data folder to the last reward, through the screens.
 * Challenges come first, then victories over the bosses, hero stories and team stories, and each
 * stage opens what the next one needs, so their order matters. The Win and Defeat methods play or
 * simulate the games, Leave goes through the result screen, and StartAgain restarts the program on
 * the same folder. Locked and OpenTeamStories are worked out at each use and so show the state
 * after the latest restart.
 */
using Ostrovane.Bench;
using BossId = Ostrovane.Model.EnemyModel.BossId;
using ChallengeId = Ostrovane.Game.ChallengesManager.ChallengeId;
using FighterId = Ostrovane.Model.FighterModel.FighterId;

namespace Ostrovane.Tests;

/// <summary>One player, one data folder, and all that can be earned. Nothing is unlocked but by leaving a won game's result screen.</summary>
public sealed class UnlockChainTests : IDisposable
{
    /// <summary>
    /// Both are open from the start. They play their own stories first and then form the team for
    /// the team stories.
    /// </summary>
    private static readonly FighterId[] Heroes = [FighterId.Kyoryu, FighterId.Megan];

    /// <summary>
    /// The fight begins on the title screen, with no game under way.
    /// </summary>
    private readonly Fight _fight = Fight.Of(game => game.GetTitleScreen().ShowTitleScreen());

    private static AchievementsModel Achievements => AchievementsModel.GetInstance();

    private static IEnumerable<FighterId> Locked => KnownDeck.Fighters.Where(fighter => !Achievements.IsUnlocked(fighter));

    private static IEnumerable<TeamStoryModel.StoryId> OpenTeamStories => Enum.GetValues<TeamStoryModel.StoryId>().Where(Achievements.IsUnlocked);

    private TestGame Screen => _fight.Screen;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void From_a_fresh_data_folder_everything_can_be_earned()
    {
        Assert.Equal("Dmitri AhLong Juan Jackal Kemono Shadow Mack Max", string.Join(' ', Locked));

        foreach (var challenge in Enum.GetValues<ChallengeId>())
        {
            // Asked before each challenge, so the last check shows that winning the earlier ones
            // is not enough.
            Assert.False(Achievements.IsSandboxUnlocked());
            WinChallenge(challenge);
        }

        foreach (var boss in KnownDeck.Bosses)
            DefeatWithSixFighters(boss);
        // Four of the eight locked fighters have been earned by now; the other four depend on the
        // stories.
        Assert.Equal("Kemono Shadow Mack Max", string.Join(' ', Locked));
        Assert.Empty(OpenTeamStories);

        foreach (var hero in Heroes)
        {
            Choose("STORY MODE", [NameOf(hero)]);
            WinStory(parts: 3);
        }

        // Each story is paired with the fighter it unlocks. The story to play is the last one open
        // and its reward the first one locked, which shows that they open one after another.
        foreach (var (story, reward) in Enum.GetValues<TeamStoryModel.StoryId>().Zip([FighterId.Kemono, FighterId.Shadow, FighterId.Mack]))
        {
            Assert.Equal((story, reward), (OpenTeamStories.Last(), Locked.First()));
            Screen.Advance(1).Tap("STORY MODE");
            Choose("TEAM STORIES", [TeamStoryModel.DisplayNames[(int)story]]);
            Choose(Heroes.Select(NameOf));
            WinStory(parts: 5);
        }

        Assert.Equal([FighterId.Max], Locked);
        // Four fighters earned on the way can now be chosen together.
        BeginArcadeGame([FighterId.Jackal, FighterId.Kemono, FighterId.Shadow, FighterId.Mack], EnemyModel.EnemyId.TheCartel);
        Assert.True(Screen.OpenMenu().Tap("START EDITOR").Tap("YES").CanTap("EDIT DECK"));
    }

    private static string NameOf(FighterId fighter) => FighterModel.DisplayNames[(int)fighter];

    private void WinChallenge(ChallengeId challenge)
    {
        // A new ChallengeId needs its own arm here, since a value without one makes the switch
        // throw.
        Func<Attempt, int, Attempt> solve = challenge switch
        {
            ChallengeId.Basics => BasicsChallengeTests.Solve,
            ChallengeId.Kyoryu => KyoryuChallengeTests.Solve,
            ChallengeId.Megan => MeganChallengeTests.Solve,
        };
        var parts = ChallengesManager.NumberOfParts[(int)challenge];
        Choose("CHALLENGES", [ChallengesManager.DisplayNames[(int)challenge]]);
        for (var part = 1; part <= parts; part++)
        {
            solve(new Attempt(_fight), part);
            Leave(part < parts ? "NEXT PART" : "COMPLETE");
        }
        StartAgain();
    }

    /// <summary>The Kingdom draws its boss by chance: victories over the other two count for those.</summary>
    private void DefeatWithSixFighters(BossId boss)
    {
        // The boss has to be beaten by six different fighters. Each game sends up to three who
        // have not done it yet, so two games are enough when the right boss comes: 3 + 3 = 6. The
        // limit of 30 stops the loop if that boss is never drawn.
        for (var games = 0; KnownDeck.Fighters.Count(fighter => Achievements.IsAchieved(fighter, boss)) < 6; games++)
        {
            Assert.True(games < 30, $"{boss} does not come.");
            var team = KnownDeck.Fighters.Except(Locked).Where(fighter => !Achievements.IsAchieved(fighter, boss)).Take(3);
            BeginArcadeGame([.. team], EnemyModel.GetEnemyId(boss));
            // Far more wounds than the enemy can take end the game at once in a victory.
            _fight.Run(_fight.Enemy.AddWounds(999));
            Leave("EXIT");
        }
        StartAgain();
    }

    /// <summary>The victories are simulated: the goals of the parts have their own tests.</summary>
    private void WinStory(int parts)
    {
        for (var part = 1; part <= parts; part++)
        {
            _fight.PlaySetUp();
            _fight.Game.ShowGameOver(victory: true, simulated: true, "Victory simulated.");
            // The upgrade choice does not follow each part, so it is looked for before it is
            // answered.
            if (Screen.Advance(1).IsOnScreen("CHOOSE UPGRADES"))
                Screen.ChooseUpgrades();
            Leave(part < parts ? "NEXT PART" : "COMPLETE STORY");
        }
        StartAgain();
    }

    private void BeginArcadeGame(FighterId[] fighters, EnemyModel.EnemyId enemy)
    {
        Choose("ARCADE", fighters.Select(NameOf));
        Choose([EnemyModel.DisplayNames[(int)enemy]]);
        Choose([StageModel.DisplayNames[0]]);
        _fight.LeaveToChance().PlaySetUp();
        // The fighters must sit in the order in which they were tapped.
        Assert.Equal(fighters, _fight.Game.GetFighters().Select(fighter => (FighterId)fighter.GetId()));
    }

    private void Choose(string step, IEnumerable<string> tiles)
    {
        Screen.Advance(1).Tap(step);
        Choose(tiles);
    }

    private void Choose(IEnumerable<string> tiles)
    {
        foreach (var tile in tiles)
            Screen.Tap(tile).CloseInfo();
        Screen.Tap("CONTINUE");
    }

    /// <summary>
    /// Taps the way out and then looks for the popup of new achievements. It appears only when
    /// something was earned, and it has to be closed before the next screen can be used.
    /// </summary>
    private void Leave(string way)
    {
        if (Screen.Advance(1).Tap(way).Advance(0.5f).Host.Scene.Root.InChildren<AchievementsAddedPopup>() != null)
            Screen.Tap("DONE");
    }

    /// <summary>What is earned must be in the files.</summary>
    private void StartAgain()
    {
        // Failures are checked before the restart, so that they are charged to the stage that
        // caused them.
        Screen.ExpectNoFailures();
        _fight.StartAgain();
    }
}
