/*
 * Plays the card dialogs of a running game with taps and frames, then checks the screen and the
 * model. Each test calls Start first, since Test and Game have nothing behind them until it has
 * built the game. Time passes only while a test runs frames, so a prompt comes back as an
 * unfinished task: the test keeps it, taps what the player would tap and collects the result with
 * Answer. Buttons and IsOpen read from the scene what is on offer at that moment. xUnit makes a
 * new instance for each test, so no game is shared, and Dispose ends it.
 */
namespace Ostrovane.Tests;

/// <summary>Cards zoomed, listed and picked, as the player does it.</summary>
public sealed class CardDialogTests : IDisposable
{
    /// <summary>
    /// A point away from the zoomed card; a tap here puts the card back without using it.
    /// </summary>
    private static readonly Vector Beside = (600, -340);

    /// <summary>
    /// Null until Start has run, which is why Dispose allows for a test that failed before it had a
    /// game.
    /// </summary>
    private TestGame? _test;

    private TestGame Test => _test!;

    private GameManager Game => Test.Game;

    public void Dispose() => _test?.Dispose();

    [Fact]
    public void While_an_effect_waits_for_a_choice_other_cards_can_only_be_read()
    {
        Start(["SHOCKWAVE"], (situation, fighter) => situation.Deal(fighter, "RIDING LIGHTNING", fighter.AddCardToPlayArea));
        // Awaiting this would block the test, because the effect stays open until the player has
        // chosen. The snapshots are counted after it has begun.
        Test.Fighter.AddPower(1).Forget();
        var snapshots = Game.GetGameSnapshots().Count;

        // The second tap sends the card out of the way.
        Test.Tap("RIDING LIGHTNING").Tap("FEINT").Tap("RIDING LIGHTNING");
        Test.Tap("SHOCKWAVE");
        // The hand card opens for reading, but without a single button.
        Assert.Empty(Buttons());

        Test.TapAt(Beside).Tap("DONE").AdvanceUntil(() => !IsOpen<CardPopup>(), "the end of the feint");
        Assert.Equal("RIDING LIGHTNING", Assert.Single(Test.Fighter.GetDeck().GetDiscardedCards()).GetDisplayName());
        // The whole feint, with its choice and the reading in between, adds just one snapshot.
        Assert.Equal(snapshots + 1, Game.GetGameSnapshots().Count);
    }

    [Fact]
    public void While_a_step_of_the_turn_runs_only_what_may_nest_is_offered()
    {
        Start([], (situation, fighter) => situation.Deal(fighter, "ORA BAKUDAN", fighter.AddCardToPlayArea));

        // The session counts as busy until the block ends. Meanwhile one card offers nothing and
        // the other just what may nest; afterwards ACTION is back on the first.
        using (Game.Session.BeginStep())
        {
            Test.Tap("CHANNEL TEMPEST");
            Assert.Empty(Buttons());
            Test.TapAt(Beside).Tap("ORA BAKUDAN");
            Assert.Equal(["EXHAUST", "FEINT"], Buttons());
            Test.TapAt(Beside);
        }
        Test.Tap("CHANNEL TEMPEST");
        Assert.Equal(["ACTION"], Buttons());
    }

    [Fact]
    public void Enemy_cards_activate_once_however_often_the_button_is_pressed()
    {
        Start([], (situation, _) => situation.Deal(situation.Enemy, "1812 FLINTLOCK CARBINE", situation.Enemy.AddCardToPlayArea));
        Game.SkipTo(GameManager.Turn.Enemy);
        Test.Boss.InitTurn();
        Game.DisplayEnemy();

        var panel = Test.Host.Scene.Root.InChildren<EnemyActionsNav>()!;
        // The condition also does the pressing: AdvanceUntil evaluates it before each frame, so
        // the card is activated again in every frame of the enemy's turn. The wait ends when the
        // turn has passed on and the session is idle as well.
        Test.AdvanceUntil(() =>
        {
            if (Game.GetTurn() == GameManager.Turn.Enemy)
                panel.ActivateCard();
            return Game.GetTurn() == GameManager.Turn.Stage && Game.Session.IsIdle;
        }, "the stage's turn");

        // Single fails on none as well as on two, so a lost activation is caught like a doubled
        // one.
        Assert.Single(Test.Log, line => line.EndsWith("JUAN Activate"));
        Assert.Single(Test.Log, line => line.EndsWith("1812 FLINTLOCK CARBINE Activate"));
        Test.ExpectNoFailures();
    }

    [Fact]
    public void The_stage_s_first_card_follows_the_enemy_s_last_by_itself()
    {
        Start([]);
        Game.SkipTo(GameManager.Turn.Enemy);
        Test.Boss.InitTurn();

        // The test activates nothing but the enemy's main card, so a log line for the stage can
        // only come from the game going on by itself.
        Game.ZoomCardAndActivate(Test.Boss.GetMainCard());
        Test.AdvanceUntil(() => Test.Log.Any(line => line.EndsWith("ROZO RAZIDOVAR Activate")), "the stage's first activation");
    }

    [Fact]
    public void Gear_on_a_zoomed_card_is_read_by_a_tap_on_its_mark()
    {
        Start([], (situation, _) => situation.Deal(situation.Enemy, "1812 FLINTLOCK CARBINE", situation.Enemy.GetMainCard().AddAttachedCard));

        var zoomed = Game.ZoomCard(Test.Boss.GetMainCard())!;
        // The card must have come to rest first, because the tap uses the position that its mark
        // has at this moment.
        Test.Advance(0.5f);
        Test.TapAt(Assert.Single(zoomed.Object.InChildren<CardImage>()!._attachmentArea!.Children).WorldPosition);

        Assert.True(Test.CanTap("1812 FLINTLOCK CARBINE"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_a_picked_card_asks_on_the_board_can_be_answered(bool swipeUp)
    {
        Start(["SHOCKWAVE", "GATHERING STORM", "SKYSTRIKE"]);
        // The fallback to the closest spaces keeps the list from being empty when the neighbours
        // are taken; spaces[0] is tapped below.
        var spaces = Test.Board.GetEmptyAdjacentHexes(Test.Fighter.GetToken().GetHex(), isReturnClosestIfNone: true);
        // Exactly two of the three cards must be picked, and each pick opens a question on the
        // board before the picker can go on.
        var picked = Game.ZoomCardsCustomAction(Test.Fighter.GetCardsInHand(), 2, 2, "Pick.", "Pick", swipeUp,
            (_, _) => Test.Board.PlayerToChooseHex(spaces, "Select a space.", required: true));

        // The same space answers both times, since choosing it puts nothing on it.
        for (var pick = 0; pick < 2; pick++)
            Test.Advance(1).Tap("PICK").Advance(1).TapHex(spaces[0].GetIndex().ToString());

        Assert.Equal(2, Answer(picked));
        // A picker hides the cards on the panel while it shows them, so this proves that it gave
        // them back.
        Assert.All(Test.Fighter.GetCardsInHand(), card => Assert.True(card.IsRevealed()));
    }

    [Fact]
    public void A_failed_effect_leaves_a_card_that_a_tap_closes()
    {
        Start(["SHOCKWAVE"]);

        // The exception does not come out through the task. It is logged, which puts it into
        // Failures, and the task stays open until the card is closed.
        var zoomed = Game.ZoomCardAndCustomAction(Test.Fighter.GetCardsInHand()[0], (_, _) => throw new InvalidOperationException("The effect fails."));
        Test.Advance(1);
        Assert.Contains("The effect fails.", Assert.Single(Test.Failures));
        Assert.False(zoomed.IsCompleted);

        Test.Tap("SHOCKWAVE").AdvanceUntil(() => zoomed.IsCompleted, "the card's return");
    }

    [Fact]
    public void A_zoomed_card_returns_to_where_its_owner_is_shown()
    {
        Start([]);
        Game.ZoomCard(Test.Boss.GetMainCard());
        Test.Advance(0.5f).TapAt(Beside).Advance(0.5f);
        // Closing the enemy's card leaves the enemy on display, so the fighter's card below has to
        // switch the view back.
        Assert.False(Game.IsFighterDisplayed());

        Game.ZoomCard(Test.Fighter.GetMainCard());
        Test.Advance(0.5f).TapAt(Beside).Advance(0.5f);
        Assert.Equal(Test.Fighter, Game.GetDisplayedFighter());
    }

    [Fact]
    public void After_a_failed_action_the_next_one_can_be_taken_back()
    {
        Start([]);
        var snapshots = Game.GetGameSnapshots().Count;

        Act(() => throw new InvalidOperationException("The action fails."));
        Assert.Single(Test.Failures);
        // A failed action must not leave a snapshot behind, or taking back the next one would be a
        // step off.
        Assert.Equal(snapshots, Game.GetGameSnapshots().Count);
        // The failure leaves the card open; it has to go before the next one is zoomed.
        Test.TapAt(Beside);

        Act(() => Task.CompletedTask);
        Assert.Equal(snapshots + 1, Game.GetGameSnapshots().Count);

        void Act(Func<Task> special)
        {
            // The card lies in neither hand nor play area. It has the fighter's deck as its own,
            // and the given effect is what makes CanDoSpecial true.
            var card = new CountedCard(Game, CardModel.CardType.Attack, Test.Fighter.GetDeck()) { Special = special };
            Game.ZoomCard(card)!.PerformAction(card.GetSpecialCaption());
            Test.Advance(1);
        }
    }

    [Fact]
    public void A_card_that_the_tutorial_does_not_let_act_can_be_closed()
    {
        Start(["SHOCKWAVE"]);
        // The only step waits for Next, so the tutorial does not allow the card's action.
        Game.GetTutorialManager()._steps = [new(TutorialManager.Action.Next)];
        Game.GetTutorialManager().StartTutorial(Game);

        var zoomed = Game.ZoomCardAndCustomAction(Test.Fighter.GetCardsInHand()[0], (_, _) => Task.CompletedTask);
        Test.Advance(1);
        // The action would finish at once if it ran, so an open task shows that it was held back.
        Assert.False(zoomed.IsCompleted);
        Test.TapAt(Beside).AdvanceUntil(() => zoomed.IsCompleted, "the card's return");
    }

    [Fact]
    public void A_list_without_cards_is_not_shown()
    {
        Start([]);
        Game.ZoomCards([]);
        Assert.False(IsOpen<CardsPopup>());
    }

    [Fact]
    public void A_card_of_a_list_is_played_with_the_button_below_it()
    {
        Start(["SHOCKWAVE", "GATHERING STORM"]);

        Test.Tap("PLAY CARD").Advance(0.5f);
        // The list shows one button for each card; the tap below presses the front-most of the
        // two.
        Assert.Equal(["PLAY CARD", "PLAY CARD"], Buttons());
        Test.Tap("PLAY CARD").AdvanceUntil(() => !IsOpen<CardPopup>(), "the end of the play");

        Assert.Single(Test.Fighter.GetCardsInHand());
        Assert.Equal(2, Test.Fighter.GetCardsInPlayArea().Count);
        Assert.All(Test.Fighter.GetCardsInHand(), card => Assert.True(card.IsRevealed()));
    }

    // Required, largest number, picks of the player, then the number given; a required choice has no way out.
    [Theory]
    [InlineData(0, 0, 2, 2)]
    [InlineData(0, 0, 3, 3)]
    [InlineData(0, 1, 1, 1)]
    [InlineData(1, 3, 1, 1)]
    [InlineData(5, 0, 3, 3)]
    public void Picking_ends_with_the_number_asked_for_the_last_card_or_done(int required, int max, int picks, int expected)
    {
        Start(["SHOCKWAVE", "GATHERING STORM", "SKYSTRIKE"]);
        var hand = Test.Fighter.GetCardsInHand();

        // The picker gets a copy, while hand stays the live list that shrinks with each discard
        // and is counted at the end.
        var picked = Game.DiscardCards([.. hand], required, max, "Discard.");
        Test.Advance(0.5f);
        for (var pick = 0; pick < picks; pick++)
        {
            Assert.False(picked.IsCompleted);
            // DONE is the way out of a voluntary choice, so it must be missing whenever a number
            // is required.
            Assert.Equal(required == 0, Test.IsOnScreen("DONE"));
            Test.Tap("DISCARD");
        }
        // Only an open-ended choice with cards left needs DONE: 0, 0 with 2 picks. The others end
        // by themselves: 0, 1 at its largest number, 1, 3 at the required one, and 5, 0 after 3
        // picks because the hand is empty.
        if (expected < 3 && required == 0 && max == 0)
            Test.Tap("DONE");

        Assert.Equal(expected, Answer(picked));
        Assert.Equal(3 - expected, hand.Count);
        Assert.All(hand, card => Assert.True(card.IsRevealed()));
    }

    [Fact]
    public void Picking_does_not_end_while_a_picked_card_still_acts()
    {
        Start(["SHOCKWAVE", "GATHERING STORM"]);
        // With this setting off, the tap on the card is itself the pick.
        SettingsModel.GetInstance().SetSpeedChooseCardConfirm(false);
        var picked = Game.ZoomCardsCustomAction(Test.Fighter.GetCardsInHand(), 0, 0, "Pick.", "Pick", swipeUp: true, (_, _) => Time.Wait(2));
        // The effect lasts 2 seconds. Two taps of 0.5 and another 0.5 make at most 1.5, so DONE
        // comes too early and must not end the picking. The next 1.5 seconds go past the end, and
        // DONE is pressed again.
        Test.Advance(0.5f).Tap("SHOCKWAVE").Tap("DONE").Advance(0.5f);
        Assert.False(picked.IsCompleted);

        Test.Advance(1.5f).Tap("DONE");
        Assert.Equal(1, Answer(picked));
    }

    [Fact]
    public void A_picker_that_is_paused_for_a_moment_stays_as_it_was()
    {
        Start(["SHOCKWAVE", "GATHERING STORM"]);
        _ = Game.DiscardCards([.. Test.Fighter.GetCardsInHand()], 1, 1, "Discard.");
        Test.Advance(0.5f);

        // The pause lasts just 0.1 seconds, so it ends while the picker may still be moving out of
        // the way.
        Game.PauseResolution();
        Test.Advance(0.1f);
        Game.UnPauseResolution();
        Test.Advance(1);

        Assert.True(Test.Host.Scene.Root.InChildren<CardsCustomActionPopup>()!._shader.IsVisible);
        Assert.True(Test.CanTap("SHOCKWAVE"));
        Assert.True(Test.CanTap("DISCARD"));
        // The picker still holds the cards, so their places on the panel stay hidden.
        Assert.All(Test.Fighter.GetCardsInHand(), card => Assert.False(card.IsRevealed()));
    }

    [Fact]
    public void A_pick_that_needs_a_second_look_can_be_taken_back()
    {
        Start(["SHOCKWAVE", "GATHERING STORM"]);
        var picked = Game.DiscardCards([.. Test.Fighter.GetCardsInHand()], 1, 1, "Discard.");
        Test.Advance(0.5f);

        Test.Tap("SHOCKWAVE").TapAt(Beside).Advance(0.5f);
        Assert.False(picked.IsCompleted);
        // The swipe to the left goes on to the next card. DISCARD then throws away GATHERING
        // STORM, and SHOCKWAVE is the one that stays.
        Test.Tap("SHOCKWAVE").Drag((-370, 0), (-600, 0)).Advance(0.5f);
        Test.Tap("DISCARD").AdvanceUntil(() => picked.IsCompleted, "the end of the picking");

        Assert.Equal("SHOCKWAVE", Assert.Single(Test.Fighter.GetCardsInHand()).GetDisplayName());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_picker_that_is_aborted_while_a_card_returns_to_it_stays_away(bool isDiscarding)
    {
        Start(["SHOCKWAVE", "GATHERING STORM"]);
        var card = Test.Fighter.GetCardsInHand()[0];
        Game.DiscardCards([.. Test.Fighter.GetCardsInHand()], 1, 1, "Discard.").Forget();
        Test.Advance(0.5f).Tap("SHOCKWAVE").Advance(0.05f);

        // The card goes back either by its button, which discards it, or by a tap beside it, which
        // takes the pick back.
        var place = isDiscarding ? Test.Host.Scene.Root.AllInChildren<CardButton>().First(button => button.IsVisible).WorldPosition : Beside;
        // TapAt would run half a second of frames and miss the moment of the return, so the press
        // goes straight to the input.
        Test.Host.Input.Down(place);
        Test.Host.Input.Up(place);
        // Stops at the first frame in which the card is revealed, so that the abort comes right on
        // its return.
        Test.AdvanceUntil(card.IsRevealed, "the card's return");
        Game.ClearPopups();
        Test.Advance(1);

        Test.ExpectNoFailures();
        Assert.All(Test.Fighter.GetCardsInHand(), left => Assert.True(left.IsRevealed()));
    }

    [Fact]
    public void An_upgrade_on_offer_can_be_compared_with_the_plain_card()
    {
        Start(["SHOCKWAVE"]);
        var card = Test.Fighter.GetCardsInHand()[0];
        card.SetUpgraded(true);

        var answer = Game.ZoomCardCustomAction(card, "ADD UPGRADE", (_, _) => Task.CompletedTask, required: false, reveal: false);
        Test.Advance(0.5f).Tap("SHOW ORIGINAL");
        // The button switches the card itself and not just its picture, so the model tells which
        // side is shown.
        Assert.False(card.IsUpgraded());
        Test.Tap("SHOW UPGRADE");
        Assert.True(card.IsUpgraded());
        Assert.Equal(["SHOW ORIGINAL", "ADD UPGRADE"], Buttons());

        Test.TapAt(Beside);
        // The choice is not required, so a tap beside the card declines it and gives false.
        Assert.False(Answer(answer));
    }

    [Fact]
    public void A_card_drawn_during_a_pause_still_waits_after_it()
    {
        Start([]);
        Game.PauseResolution();
        var drawn = Draw();
        // Longer than the reveal might be thought to need: time spent in the pause must not let
        // the card pass unseen.
        Test.Advance(1.5f);
        Game.UnPauseResolution();
        Test.Advance(0.5f);
        Assert.False(drawn.IsCompleted);

        Test.TapAt((-370, 0)).AdvanceUntil(() => drawn.IsCompleted, "the reveal");
        Assert.Single(Test.Fighter.GetCardsInHand());

        // Drawing and showing make one task, so it is complete only when the card has been shown
        // and sent on.
        async Task Draw() => await Game.ShowDrawnCard(await Test.Fighter.DrawCard());
    }

    [Fact]
    public void A_card_under_a_dialog_that_is_aborted_is_back_on_its_panel()
    {
        Start(["SHOCKWAVE", "GATHERING STORM"]);
        var hand = Test.Fighter.GetCardsInHand();
        Game.ZoomCard(hand[0]);
        // The picker opens above the zoomed card, so the abort has to clear two dialogs and bring
        // back a card from each.
        Game.DiscardCards([hand[1]], 1, 1, "Discard.").Forget();
        Test.Advance(0.5f);

        Game.ClearPopups();
        Test.Advance(0.5f);

        Assert.True(Test.IsOnScreen("SHOCKWAVE"));
        Assert.True(Test.IsOnScreen("GATHERING STORM"));
    }

    [Fact]
    public void The_editor_reorders_a_deck_and_draws_from_it()
    {
        Start([], (situation, fighter) => situation.Stack(fighter, "SHOCKWAVE", "DRAWN FROM THE SKY", "SKYSTRIKE"));
        var deck = Test.Fighter.GetDeck();
        // The id is kept because positions change: SKYSTRIKE was stacked third, at index 2, and
        // must be at index 0 after the move.
        var skystrike = deck.GetDeckCardIds()[2];

        var editing = Game.EditDeck(deck, false);
        Test.Advance(0.5f).Tap("SHOCKWAVE", which: 3);
        // Neither TO TOP nor a way back is offered, so the card tapped is the top one.
        Assert.Equal(["DRAW CARD", "DRAW UPGRADE", "TO BOTTOM", "NEXT"], Buttons());
        // Two steps lead from index 0 to index 2, the card whose id was kept.
        Test.Tap("NEXT").Tap("NEXT").Tap("TO TOP").Advance(0.5f);
        Assert.Equal(skystrike, deck.GetDeckCardIds()[0]);

        Test.Tap("SKYSTRIKE", which: 3).Tap("DRAW UPGRADE").Advance(1.5f);
        // The drawn card is still on show, and the editor does not end before the player has
        // tapped it away.
        Assert.False(editing.IsCompleted);
        Test.TapAt((-370, 0)).AdvanceUntil(() => editing.IsCompleted, "the end of the draw");
        var drawn = Assert.Single(Test.Fighter.GetCardsInHand());
        Assert.Equal(("SKYSTRIKE", true), (drawn.GetDisplayName(), drawn.IsUpgraded()));
    }

    [Fact]
    public void A_deck_is_picked_by_its_back_and_one_without_cards_is_not_offered()
    {
        Start([]);
        var empty = new CardDeckModel(0);

        var chosen = Game.ChooseDeck([empty, Test.Fighter.GetDeck()], "Choose a deck.");
        Test.Advance(1);
        // A deck must be chosen, so there is no way out while one with cards is on offer.
        Assert.False(Test.IsOnScreen("DONE"));
        Test.TapAt((0, -40));
        Assert.Equal(Test.Fighter.GetDeck(), Answer(chosen));

        // With nothing to offer, the answer is null without any tap.
        Assert.Null(Answer(Game.ChooseDeck([empty], "Choose a deck.")));
    }

    /// <summary>
    /// Deals the hand before prepare runs, so prepare finds those cards already taken from the
    /// deck. Both happen before the game is restored, which makes the cards part of its starting
    /// state.
    /// </summary>
    private void Start(string[] hand, Action<Situation, FighterModel>? prepare = null)
    {
        _test = TestGame.Start([FighterModel.FighterId.Kyoryu], situation =>
        {
            var fighter = situation.Fighters[0];
            foreach (var name in hand)
                situation.Deal(fighter, name, fighter.AddCardToHand);
            prepare?.Invoke(situation, fighter);
        });
        // The turn is started without awaiting it, and completing the threat phase lets it move on
        // to where cards can be played.
        Test.Fighter.StartTurn().Forget();
        Test.Fighter.CompletePhase(FighterModel.Phase.Threat);
        Game.ResetNav(true);
        Test.Advance(0.1f);
    }

    /// <summary>
    /// Fails if the prompt is still open after a minute of game time. GetResult throws the prompt's
    /// own exception, not one wrapped around it.
    /// </summary>
    private T Answer<T>(Task<T> prompt)
    {
        Test.AdvanceUntil(() => prompt.IsCompleted, "the answer");
        return prompt.GetAwaiter().GetResult();
    }

    private bool IsOpen<T>() where T : class => Test.Host.Scene.Root.InChildren<T>() != null;

    /// <summary>
    /// Captions come in the order of the scene, and the tests compare that order too. Hidden
    /// buttons stay in the scene and have to be left out.
    /// </summary>
    private string[] Buttons() =>
        [.. Test.Host.Scene.Root.AllInChildren<CardButton>().Where(button => button.IsVisible).Select(button => button.Caption)];
}
