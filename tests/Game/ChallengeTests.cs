/*
 * Checks how ChallengesManager starts, wins, loses, undoes and records the parts of a challenge,
 * using a made-up goal that is reached with 2 power. The constructor takes a snapshot of a running
 * game as the start state of the first two parts and registers PowerGoal as the card for the
 * challenge. Start then loads a part, and the tests give power or end the game to bring about a
 * result. Fighter, Card and Result are looked up at each use, because loading a state can replace
 * the objects.
 */
namespace Ostrovane.Tests;

public sealed class ChallengeTests : IDisposable
{
    private const int Kyoryu = (int)ChallengesManager.ChallengeId.Kyoryu;

    /// <summary>
    /// The field is set before the constructor body runs, which needs the game to take its
    /// snapshot.
    /// </summary>
    private readonly TestGame _test = TestGame.Start();

    public ChallengeTests()
    {
        var start = _test.Game.GetGameSnapshots()[^1].ToString();
        // Only parts 0 and 1 get a start state from here; for another part the answer is null.
        Resources.Add<string>(path => path is "Text/Challenges/Kyoryu/0" or "Text/Challenges/Kyoryu/1" ? start : null);
        // The place in the array is the number of the challenge, here 1. Each entry has two
        // makers: one for a new card, and one that restores the card from saved data.
        Challenges._challengeCards = [null, new((game, id) => new PowerGoal(game, id), (game, saveData) => new PowerGoal(game, saveData)), null];
    }

    public void Dispose() => _test.Dispose();

    private ChallengesManager Challenges => ChallengesManager.GetInstance();

    private FighterModel Fighter => _test.Fighter;

    /// <summary>
    /// Assert.Single also makes sure that loading a state has not left a second challenge card with
    /// the fighter.
    /// </summary>
    private CardModel Card => Assert.Single(Fighter.GetCardsOfType(CardModel.CardType.Challenge));

    [Fact]
    public void A_part_is_won_by_its_goal_and_the_next_one_follows()
    {
        Start();
        Assert.Equal("CHALLENGE 1 / 6", Card.GetSubtitle(true));
        // The history begins with the start state, so an undo cannot lead back into the game
        // before it.
        Assert.Single(_test.Game.GetGameSnapshots());

        Challenges.CheckChallengeResult();
        Assert.Equal(GameManager.Turn.Fighter, _test.Game.GetTurn());
        var reason = "The boss has been defeated.";
        // Even with true as the first argument the goal decides. Without power it answers Continue
        // before it writes a reason, so the text passed in is unchanged.
        Assert.False(Challenges.CheckSuccessCriteria(true, ref reason));
        Assert.Equal("The boss has been defeated.", reason);

        Fighter.AddPower(2).Forget();
        Assert.True(Challenges.CheckSuccessCriteria(false, ref reason));
        Assert.Equal("There is power.", reason);
        // Completing the same part twice must count once: the record is 1 and not 2.
        for (var replay = 0; replay < 2; replay++)
            Challenges.CompleteChallengePart();
        Assert.Equal([0, 1, 0], ChallengesSaveData.Load()!._completedParts);

        // No part is named, so the manager goes on with the first that has not been completed.
        Start();
        Assert.Equal("CHALLENGE 2 / 6", Card.GetSubtitle(true));
    }

    [Fact]
    public void An_undone_step_leaves_the_challenge_on_the_test()
    {
        Start();
        Fighter.AddPower(2).Forget();
        // The state with 2 power has to be captured, so that the undo has a step to take back to 0
        // power.
        _test.Game.CaptureGameState();

        _test.Game.UndoLastTurn();
        _test.Advance(0.2f);

        Assert.Equal(0, Fighter.GetPower());
        Assert.True(Challenges.IsChallengeInProgress());
        // The undo builds the card from its saved data, so this also covers the second maker in
        // the constructor.
        Assert.IsType<PowerGoal>(Card);
        Assert.Empty(_test.Failures);
    }

    [Fact]
    public void A_won_part_leads_once_to_the_next()
    {
        Start();
        Fighter.AddPower(2).Forget();
        Challenges.CheckChallengeResult();
        _test.Advance(1);
        Assert.True(_test.IsOnScreen("There is power."));
        Assert.False(_test.IsOnScreen("RETRY"));

        // Two quick taps on the same spot must lead on once. Otherwise the card would show a later
        // part or the record would be above 1.
        _test.TapAt(Result._nextButton.WorldPosition, times: 2).Advance(1);
        Assert.Equal("CHALLENGE 2 / 6", Card.GetSubtitle(true));
        Assert.Equal(1, Challenges.GetCompletedParts(Kyoryu));
        Assert.Null(_test.Host.Scene.Root.InChildren<ChallengeOverPopup>());
        Assert.Empty(_test.Failures);
    }

    [Fact]
    public void A_failed_part_is_played_again_and_records_nothing()
    {
        Start();
        // The defeat is shown directly, without a fight, because only what follows it matters
        // here.
        _test.Game.ShowGameOver(false, "KYORYU has been defeated.");
        _test.Advance(1);
        Assert.True(_test.IsOnScreen("KYORYU has been defeated."));
        Assert.False(_test.IsOnScreen("NEXT PART"));

        _test.Tap("RETRY").Advance(1);
        Assert.Equal("CHALLENGE 1 / 6", Card.GetSubtitle(true));
        Assert.Equal(GameManager.Turn.Fighter, _test.Game.GetTurn());
        // No file exists at all, so the failed part has not even stored an empty record.
        Assert.Null(ChallengesSaveData.Load());
    }

    [Fact]
    public void After_the_last_part_the_player_can_only_choose_another_challenge()
    {
        // The record says that all 6 parts are done, while part 0 is played because it has a start
        // state. The record is what keeps NEXT PART away.
        Challenges.GetAllCompletedParts()[Kyoryu] = 6;
        Challenges.StartChallenge(Kyoryu, 0).Forget();
        Fighter.AddPower(2).Forget();
        Challenges.CheckChallengeResult();
        _test.Advance(1);
        Assert.False(_test.IsOnScreen("NEXT PART"));

        _test.Tap("COMPLETE").Advance(1);
        Assert.NotNull(_test.Host.Scene.Root.InChildren<CharacterSelectStep>());
        Assert.False(_test.Game.IsGameStarted());
        Assert.Empty(_test.Failures);
    }

    [Fact]
    public void A_challenge_leaves_nothing_to_chance()
    {
        Start();
        var deck = Fighter.GetDeck();
        var others = deck.GetDeckCardIds().Where(id => id > 3).ToList();
        // The index is looked up on each pass, since drawing a card shifts those behind it. The
        // cards are discarded in the order 1, 2, 3.
        for (var attack = 1; attack <= 3; attack++)
            deck.DrawCardAtIndex(_test.Game, true, deck.GetDeckCardIds().IndexOf(attack)).Discard().Forget();

        deck.ReturnDiscardedCards(CardModel.CardType.Attack);
        Fighter.AddDefense(Defense.Type.Random, 4);

        // The returned cards lie behind the rest in reverse order, unshuffled. Four random tokens
        // are dealt to the three types in turn, which gives 2, 1 and 1.
        Assert.Equal([.. others, 3, 2, 1], deck.GetDeckCardIds());
        Assert.Equal([2, 1, 1], Fighter.GetAllDefense());
    }

    [Fact]
    public void A_part_without_a_start_state_leaves_the_game_as_it_is()
    {
        var fighter = Fighter;

        // Part 5 has no start state, so the running game must keep its fighter and no challenge
        // may count as begun.
        Challenges.StartChallenge(Kyoryu, 5).Forget();
        _test.Advance(0.2f);

        Assert.Same(fighter, Fighter);
        Assert.False(Challenges.IsChallengeInProgress());
        Assert.Equal(("NONE", 0, false), (Challenges.GetDisplayName(), Challenges.GetNumberOfParts(), Challenges.IsComplete()));
    }

    private ChallengeOverPopup Result => _test.Host.Scene.Root.InChildren<ChallengeOverPopup>()!;

    /// <summary>
    /// The task is not awaited, so time is moved on until the state is loaded. An error in it would
    /// show up in Failures, which is why they are checked before the test goes on.
    /// </summary>
    private void Start()
    {
        Challenges.StartChallenge(Kyoryu).Forget();
        _test.Advance(0.5f);
        Assert.Empty(_test.Failures);
    }

    /// <summary>Won with 2 power.</summary>
    private sealed class PowerGoal : ChallengeCard
    {
        public PowerGoal(GameManager game, int id)
            : base(game, id)
        {
        }

        public PowerGoal(GameManager game, GameSaveData.CardSaveData saveData)
            : base(game, saveData)
        {
        }

        public override ChallengesManager.ChallengeId GetChallenge() => ChallengesManager.ChallengeId.Kyoryu;

        /// <summary>
        /// The reason is written only on success, so a caller keeps its own text while the goal is
        /// open. With 1 power the answer is Continue, with 2 it is Success.
        /// </summary>
        public override ChallengeResult CheckChallengeResult(ref string reason)
        {
            if (_gameManager.GetFighters()[0].GetPower() < 2)
                return ChallengeResult.Continue;
            reason = "There is power.";
            return ChallengeResult.Success;
        }
    }
}
