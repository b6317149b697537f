/*
 * Starts, wins, fails, undoes and replays challenge parts on a simulated screen and compares the
 * progress, the saved data and the popups that follow. Many tests use part 2 of Basics, which
 * WinBasics2 wins in one turn and a move to (6, 3) loses in one. Others begin with a bare
 * TestGame, where the start of a part or the way through the title screen is what matters. CardOf
 * and ResultOf search the scene or the fighter's cards at each call, so they can be asked again
 * after a new part has begun.
 */
using Ostrovane.Bench;
using static Ostrovane.Game.ChallengesManager.ChallengeId;

namespace Ostrovane.Tests;

/// <summary>What lies around the puzzles: starting, the card, the result, progress and the sandbox.</summary>
public sealed class ChallengeTests
{
    /// <summary>
    /// Fetched at each use, so no instance is held here from one TestGame to the next.
    /// </summary>
    private static ChallengesManager Challenges => ChallengesManager.GetInstance();

    [Fact]
    public void Every_part_starts_on_a_sound_table_with_its_bar_where_it_belongs()
    {
        using var test = new TestGame();
        List<string> bars = [];
        foreach (var part in ChallengePart.All)
        {
            // Parts are numbered from 1 but started by an index from 0. The start is not awaited;
            // the Advance after it gives it time to finish.
            Challenges.StartChallenge((int)part.Challenge, part.Number - 1).Forget();
            test.Advance(0.5f);

            Assert.Empty(TableCheck.FindFaults(test.Game));
            Assert.Null(test.Game.GetResult());
            Assert.False(test.Game.CanUndoLastTurn());
            var bar = Assert.Single(CardOf(test).GetRuleIcons(front: true)!);
            bars.Add($"{bar.GetProgressCurrent()}/{bar.GetProgressMax()}");
        }

        // One bar for each part in the order of ChallengePart.All: eight for Basics, then six each
        // for Kyoryu and Megan. The sixth, 0/3, stands for the three crate tokens of Basics part
        // 6.
        Assert.Equal("0/1 1/2 0/1 3/6 15/20 0/3 0/1 0/3 1/2 0/4 19/20 17/20 0/5 0/5 0/7 0/3 13/18 18/30 0/4 0/10", string.Join(' ', bars));
        test.ExpectNoFailures();
    }

    [Fact]
    public void A_won_part_leads_once_to_the_next()
    {
        using var play = new Attempt(Basics, 2);
        Assert.Equal("CHALLENGE 2 / 8", CardOf(play.Screen).GetSubtitle(true));
        WinBasics2(play);
        Assert.False(play.Screen.IsOnScreen("RETRY"));

        // The second tap falls on the same spot and must not skip a part: the test expects 3 / 8
        // and a count of 2, not 4 / 8 and 3.
        play.Screen.TapAt(ResultOf(play.Screen)!._nextButton.WorldPosition, times: 2).Advance(1);

        Assert.Equal("CHALLENGE 3 / 8", CardOf(play.Screen).GetSubtitle(true));
        Assert.Equal([2, 0, 0], ChallengesSaveData.Load()!._completedParts);
        Assert.Null(ResultOf(play.Screen));
        play.Screen.ExpectNoFailures();
    }

    [Fact]
    public void A_failed_part_starts_afresh_and_records_nothing()
    {
        using var play = new Attempt(Basics, 2);
        play.Move((6, 3)).EndTurn().Screen.Advance(1);
        Assert.False(play.Screen.IsOnScreen("NEXT PART"));

        play.Screen.Tap("RETRY").Advance(1);

        Assert.Equal(((6, 0), 0), (play.Fight.At(play.Fight.Fighter), play.Fight.Fighter.GetWounds()));
        // The Attempt sets its count of completed parts in memory, and null shows that neither the
        // failure nor the retry has written one to the save.
        Assert.Null(ChallengesSaveData.Load());
        play.Close();
        WinBasics2(play);
    }

    [Theory]
    [InlineData(1, "Won Failed Open Open")]
    [InlineData(3, "Won Won Won Open")]
    public void A_miss_marks_no_part_that_was_not_played(int completed, string squares)
    {
        using var play = new Attempt(Basics, 2);
        // Replaces the count of 1 that the Attempt set for part 2. With 3 the failed part had been
        // won before, so its square must stay Won.
        Challenges.GetAllCompletedParts()[(int)Basics] = completed;

        play.Move((6, 3)).EndTurn().Screen.Advance(1);

        var shown = ResultOf(play.Screen)!._indicatorBar.Object.Children.OfType<Image>().Take(4).Select(square => square.Sprite);
        Assert.Equal(squares.Split(' ').Select(state => Resources.Load<Sprite>($"Sprites/Results/Square{state}")), shown);
    }

    [Fact]
    public void An_undone_step_leaves_the_goal_in_force()
    {
        using var play = new Attempt(Basics, 2);
        play.Move((5, 0));

        play.Screen.OpenMenu().Tap("UNDO LAST MOVE").Advance(1);

        Assert.IsType<BasicsChallengeCard>(CardOf(play.Screen));
        WinBasics2(play);
    }

    [Fact]
    public void The_fall_of_the_boss_is_no_victory_where_the_goal_is_another()
    {
        using var play = new Attempt(Basics, 2);

        // Part 2 asks for defense and no wounds, so a blow of 99 that fells the boss still ends it
        // as a loss.
        play.Fight.Damage(play.Fight.Enemy, Attack.Type.Direct, 99);

        Assert.Equal((false, "DMITRI has been defeated."), play.Fight.Result);
    }

    [Fact]
    public void A_completed_part_is_replayed_from_its_card_and_counts_no_more()
    {
        using var test = new TestGame();
        Challenges.GetAllCompletedParts()[(int)Basics] = 3;

        test.Advance(0.5f).Tap("CHALLENGES").Advance(0.5f).Tap("BASIC TRAINING").Advance(1).Tap("REPLAY").Advance(1);
        // Card ids count from 0 here, so id 1 is part 2.
        var second = test.Host.Scene.Root.AllInChildren<CardImage>().Single(view => view.GetCardModel().GetId() == 1);
        test.TapAt(second.Object.WorldPosition).Advance(1).Tap("REPLAY").Advance(1);

        Assert.Equal("CHALLENGE 2 / 8", CardOf(test).GetSubtitle(true));
        Assert.False(test.IsOnScreen("Choose the challenge to replay."));
        Challenges.CompleteChallengePart();
        Assert.Equal(3, Challenges.GetCompletedParts((int)Basics));
        test.ExpectNoFailures();
    }

    [Theory]
    [InlineData(5, "BRASS KNUCKLES, SNEAKERS, FLASHBANG")]
    [InlineData(1, "BRASS KNUCKLES")]
    [InlineData(0, "")]
    public void Checking_the_loot_shows_the_top_of_the_pile_and_leaves_it_there(int left, string shown)
    {
        using var play = new Attempt(Kyoryu, 2);
        var pile = play.Fight.Game.GetLootDeck().GetDeckCardIds();
        // The list is the deck's own and is shortened in place, keeping the first entries. It must
        // hold at least as many cards as are to be left, or RemoveRange throws.
        pile.RemoveRange(left, pile.Count - left);
        List<int> before = [.. pile];

        play.Fight.Game.ZoomCard(CardOf(play.Screen));
        play.Screen.Advance(1).Tap("CHECK LOOT").Advance(2);

        var loot = play.Screen.Host.Scene.Root.AllInChildren<CardImage>().Select(view => view.GetCardModel()).OfType<LootCard>();
        // An empty caption splits into one empty string, which RemoveEmptyEntries drops so that no
        // card is expected. Both sides are sorted, so the order on screen is not tested.
        Assert.Equal(shown.Split(", ", StringSplitOptions.RemoveEmptyEntries).Order(), loot.Select(card => card.GetDisplayName()).Order());
        Assert.Equal(left == 0, play.Screen.CanTap("MOVE 3"));
        Assert.Equal(before, pile);
        play.Screen.ExpectNoFailures();
    }

    [Fact]
    public void A_challenge_leaves_nothing_to_chance()
    {
        using var play = new Attempt(Basics, 2);
        var deck = play.Fight.Fighter.GetDeck();
        var others = deck.GetDeckCardIds().Where(id => id > 3).ToList();
        // Attacks 1, 2 and 3 are discarded in this order and must come back at the end as 3, 2, 1,
        // behind the other cards in their old order. A shuffle would break that.
        for (var attack = 1; attack <= 3; attack++)
            play.Fight.Take(deck, attack).Discard().Forget();

        deck.ReturnDiscardedCards(CardModel.CardType.Attack);
        // Four defense of random type must be dealt out in turn over the three types, which gives
        // 2, 1, 1.
        play.Fight.Fighter.AddDefense(Defense.Type.Random, 4);

        Assert.Equal([.. others, 3, 2, 1], deck.GetDeckCardIds());
        Assert.Equal([2, 1, 1], play.Fight.Fighter.GetAllDefense());
    }

    [Fact]
    public void The_saved_game_is_not_touched()
    {
        using var play = new Attempt(Basics, 2);
        // Round 77 marks a normal save, which must outlast a win, the next part, and quitting both
        // within the challenge and after leaving it.
        new GameSaveData(play.Fight.Game) { _round = 77 }.Persist();
        var saved = GameSaveData.Load(isStory: false)!.ToString();

        WinBasics2(play);
        play.Screen.Tap("NEXT PART").Advance(1);
        play.Screen.Game.OnApplicationQuit();
        play.Screen.Game.ExitGame();
        play.Screen.Game.OnApplicationQuit();

        Assert.Equal(saved, GameSaveData.Load(isStory: false)!.ToString());
    }

    [Theory]
    [InlineData(null)]
    [InlineData("{ \"_characters\": ")]
    [InlineData("{}")]
    public void A_part_whose_position_cannot_be_loaded_leaves_the_player_on_the_title_screen(string? text)
    {
        const int missing = 6;
        using var test = new TestGame();
        // Only this one path is given the bad text: none at all, JSON cut off halfway, or an empty
        // object.
        Resources.Add(path => path == ChallengesManager.GetStartPath(Kyoryu, missing) ? text : null);
        test.Advance(0.5f).Tap("CHALLENGES").Advance(0.5f);

        test.Game.GetTitleScreen().CompleteChallengeStep((int)Kyoryu, missing);

        Assert.True(test.Advance(2).CanTap("ARCADE"));
        Assert.False(test.Game.IsGameStarted() || Challenges.IsChallengeInProgress());
        // Exactly one failure is expected, so the error has to be reported and not swallowed.
        Assert.Single(test.Failures);
    }

    [Fact]
    public void The_help_box_opens_and_closes()
    {
        using var test = new TestGame();
        test.Advance(0.5f).Tap("CHALLENGES").Advance(0.5f);

        Assert.False(test.Tap("MORE INFO").CanTap("BASIC TRAINING"));
        Assert.True(test.Tap("CONTINUE").CanTap("BASIC TRAINING"));
    }

    [Fact]
    public void The_twentieth_part_opens_the_sandbox_once()
    {
        const string news = "You have completed every challenge. From now on you can set up positions of your own.";
        // The Attempt counts five of Megan's parts as completed; with the 8 and 6 set below that
        // makes 19, one short of all twenty.
        using var play = new Attempt(Megan, 6);
        var test = play.Screen;
        (Challenges.GetAllCompletedParts()[(int)Basics], Challenges.GetAllCompletedParts()[(int)Kyoryu]) = (8, 6);
        test.Game.ExitGame();
        test.Advance(1).Tap("CHALLENGES").Advance(1);
        Assert.False(test.IsOnScreen(news) || AchievementsModel.GetInstance().IsSandboxUnlocked());

        test.Tap("MASTERING MEGAN").Tap("CONTINUE").Advance(1);
        play.Close();
        MeganChallengeTests.Solve(play, 6);
        Assert.False(test.Advance(1).IsOnScreen("NEXT PART"));
        Assert.True(test.Tap("COMPLETE").Advance(1).IsOnScreen(news));
        Assert.False(test.Tap("CONTINUE").IsOnScreen(news));

        using var later = test.StartAgain();
        Assert.False(later.Advance(1).Tap("CHALLENGES").Advance(1).IsOnScreen(news));
        Challenges.StartChallenge((int)Basics, 0).Forget();
        Assert.False(later.Advance(1).OpenMenu().IsOnScreen("START EDITOR"));
        later.Tap("EXIT GAME").Advance(1).Tap("QUICK START").PlaySetUp().OpenMenu().Tap("START EDITOR").Tap("YES");
        Assert.True(later.Game.IsEditMode() && later.CanTap("EDIT DECK"));
        later.ExpectNoFailures();
    }

    private static CardModel CardOf(TestGame test) => Assert.Single(test.Fighter.GetCardsOfType(CardModel.CardType.Challenge));

    private static ChallengeOverPopup? ResultOf(TestGame test) => test.Host.Scene.Root.InChildren<ChallengeOverPopup>();

    /// <summary>
    /// Needs part 2 at its start with the card put away. The last Advance lets the result popup
    /// appear, and a missing result fails the check, since null is not true.
    /// </summary>
    private static void WinBasics2(Attempt play)
    {
        play.Move((3, 0)).Press("ACTION", "DEFEND").EndTurn().Screen.Advance(1);
        Assert.True(play.Fight.Result?.IsVictory);
    }
}
