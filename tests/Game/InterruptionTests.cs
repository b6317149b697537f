/*
 * Starts one thing, lets a second one happen before the first is over, and checks what is left of
 * both. The first is held open by an action of the session, by a task that has been started but
 * not yet awaited, or by a pause; the test then interferes through the model or the screen and
 * lets the first go on with Run, Wait or Advance. That order is the point of each test: awaiting
 * the task earlier would leave nothing to interrupt.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>The editor, the menu and a hasty finger, at moments when something else is under way.</summary>
public sealed class InterruptionTests
{
    [Fact]
    public void A_running_effect_lets_other_cards_nest_but_neither_a_step_nor_an_edit_nor_its_own_card()
    {
        using var fight = Fight.Arcade();
        var (held, shockwave, energy) = (fight.Hand(Skystrike), fight.InPlay(Shockwave), fight.Loot(LootCard.CardRef.EnergyDrink, fight.Fighter));
        // The three parts belong to the held card, the one in play and the loot, in that order; an
        // empty part is a card without buttons.
        Assert.Equal("PLAY CARD; ACTION, FEINT; DISCARD", Offers());

        using (fight.Game.Session.BeginAction(energy))
        {
            // While the loot acts, only FEINT is left: the loot loses its own button, and playing
            // a card or taking an action has to wait.
            Assert.Equal("; FEINT; ", Offers());
            // Passes if the button cannot be tapped, and also if the tap opens no choice of a
            // space.
            Assert.False(fight.Screen.CanTap("MOVE 3") && fight.Screen.Tap("MOVE 3").Board.IsChoiceOpen());
            fight.Game.StartEditMode();
            // Even with the editor on, no card offers an edit until the running effect is over.
            Assert.Equal("; ; ", Offers());
        }

        Assert.Contains("MOVE CARD", Offers());

        string Offers() => string.Join("; ", new[] { held, shockwave, energy }.Select(card => string.Join(", ", CardActions.GetCaptions(fight.Game, card))));
    }

    [Fact]
    public void A_button_does_nothing_once_its_card_has_gone()
    {
        using var fight = Fight.Arcade();
        var drink = fight.Loot(LootCard.CardRef.EnergyDrink, fight.Fighter);
        fight.Game.ZoomCard(drink);
        // The card is zoomed first and discarded behind its own picture, so that the button is
        // still there for a card that has gone.
        fight.Screen.Advance(1).Wait(drink.Discard());

        fight.Screen.Tap("DISCARD").Advance(1);

        Assert.Equal(0, fight.Fighter.GetPower());
        fight.Screen.ExpectNoFailures();
    }

    [Fact]
    public void A_press_on_a_card_that_is_read_counts_though_another_card_begins_to_act_meanwhile()
    {
        using var fight = Fight.Arcade();
        fight.Fighter.CompleteActStep(FighterModel.ActStep.Action);
        fight.Game.ZoomCard(fight.InPlay(Shockwave));
        // The position is kept, because the press and the release have to hit the same point
        // although the game changes in between.
        var button = fight.Screen.Advance(1).TextsOnScreen().First(shown => shown.Text == "FEINT").Object.WorldPosition;

        fight.Screen.Host.Input.Down(button);
        // The finger goes down before the enemy's card begins to act and comes up while it acts;
        // HEAL 2 shows that the press was still accepted.
        using (fight.Screen.Advance(0.1f).Game.Session.BeginAction(fight.Enemy.GetMainCard()))
            fight.Screen.Host.Input.Up(button);

        Assert.True(fight.Screen.Advance(1).IsOnScreen("HEAL 2"));
    }

    [Fact]
    public void A_list_whose_buttons_have_outlived_the_editor_closes_at_a_press()
    {
        using var fight = Fight.Arcade();
        fight.Game.StartEditMode();
        // The list must be opened in the editor to get its edit buttons, and it stays open when
        // the mode ends.
        fight.Game.ZoomCards([fight.Hand(Skystrike), fight.Hand(Shockwave)]);
        fight.Screen.Advance(1).Game.EndEditMode();

        // The tap must edit nothing and only close the list, which frees the buttons beneath it.
        Assert.False(fight.Screen.Tap("EDIT STATS").Advance(1).IsOnScreen("EDIT STATS"));
        Assert.True(fight.Screen.CanTap("MOVE 3"));
    }

    [Fact]
    public void A_card_that_a_pause_has_put_aside_closes_with_the_deck_editor()
    {
        using var test = TestGame.Start();
        test.Game.EditDeck(test.Fighter.GetDeck(), showShader: true).Forget();
        var list = test.Advance(1).Host.Scene.Root.InChildren<CardsPreviewPopup>()!;
        test.TapAt(list.Object.InChildren<CardImage>()!.Object.WorldPosition);
        Assert.True(test.CanTap("TO BOTTOM"));

        // The pause hides the open card, DONE closes the list beneath it, and the end of the pause
        // must not bring the card back.
        test.Game.PauseResolution();
        test.Advance(1).Tap("DONE").Game.UnPauseResolution();

        Assert.False(test.Advance(1).IsOnScreen("TO BOTTOM"));
    }

    [Fact]
    public void A_card_that_asks_has_its_buttons_back_after_a_pause_in_the_editor()
    {
        using var test = TestGame.Start();
        // The task ends only when GO ON is pressed, so a card returning without its buttons would
        // leave it waiting.
        var asking = test.Game.ZoomCardCustomAction(test.Fighter.GetMainCard(), "GO ON", (_, _) => Task.CompletedTask, required: true, reveal: false);
        test.Advance(1).Game.StartEditMode();

        test.Game.PauseResolution();
        test.Advance(1).Game.UnPauseResolution();

        Assert.True(test.Advance(1).Tap("GO ON").Wait(asking));
    }

    [Fact]
    public void A_chosen_draw_is_chosen_again_when_its_card_has_left_the_deck()
    {
        using var fight = Fight.Arcade();
        var deck = fight.Fighter.GetDeck();
        var drawing = deck.DrawCardPlayerChoice(fight.Game, revealed: true);
        // Empties the deck from the top while the choice is open, until only the last card is
        // left.
        while (deck.GetDeckCardIds().Count > 1)
            deck.DrawCardAtIndex(fight.Game, revealed: true, 0).Discard().Forget();

        // Two answers are needed: the first names a card that has left meanwhile, so the question
        // is asked again with the one that remains.
        Assert.Equal(FighterModel.FULL_DECK_SIZE, fight.Run(drawing, Answer.FirstCard, Answer.FirstCard)!.GetId());
    }

    [Fact]
    public void A_discarded_card_that_is_drawn_anew_while_it_is_picked_is_there_once()
    {
        using var fight = Fight.Arcade();
        var (card, deck) = (fight.Discarded(Skystrike), fight.Fighter.GetDeck());
        // The callback adds the card to the hand itself, so without a check the card would arrive
        // twice, once here and once by the draw.
        var taking = fight.Game.ZoomCardsCustomAction([card], 1, 1, "Gain 1 card.", "GAIN CARD", (taken, _) =>
        {
            fight.Fighter.AddCardToHand(taken);
            return Task.CompletedTask;
        });
        deck.ShuffleDiscardsBack();
        // The index is looked up after the shuffle, because the card's place is not known
        // beforehand.
        deck.DrawCardAtIndex(fight.Game, revealed: true, deck.GetDeckCardIds().IndexOf(card.GetId()));

        fight.Run(taking, card);

        Assert.Single(fight.Fighter.GetCardsInHand(), held => held.GetId() == card.GetId());
    }

    [Fact]
    public void A_discarded_card_that_is_drawn_anew_during_the_question_is_not_played_as_well()
    {
        using var fight = Fight.Arcade(FighterModel.FighterId.Rhys);
        var (card, deck) = (fight.Discarded(RhysCard.CardRef.RhysPiece), fight.Fighter.GetDeck());
        var acting = fight.Fighter.GetMainCard().DoAction(null);
        // The action is brought as far as its question, and only then does the card move from the
        // discards to the hand.
        fight.Screen.Advance(1).Tap("DONE").AdvanceUntil(() => fight.Screen.IsOnScreen("FROM DISCARD"), "the question");
        deck.ShuffleDiscardsBack();
        deck.DrawCardAtIndex(fight.Game, revealed: true, deck.GetDeckCardIds().IndexOf(card.GetId()));

        // The answer given was valid when the question appeared, but the card it meant is no
        // longer discarded.
        fight.Run(acting, "FROM DISCARD");

        Assert.Single(deck.GetDrawnCards(), drawn => drawn.GetId() == card.GetId());
    }

    [Fact]
    public void A_card_that_goes_back_into_its_deck_while_it_is_picked_pays_nothing()
    {
        using var fight = Fight.Arcade();
        var card = fight.Hand(Skystrike);
        var discarding = fight.Game.DiscardCards([card], 0, 1, "Select a card to discard.");
        card.ReturnToDeck().Forget();

        // The result counts the cards that were really discarded, so a card back in its deck
        // counts as 0 although it was picked.
        Assert.Equal(0, fight.Run(discarding, card));
        Assert.Empty(fight.Fighter.GetDeck().GetDiscardedCards());
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_card_that_pays_nothing_leaves_the_others_to_be_picked(int max)
    {
        using var fight = Fight.Arcade();
        var (card, other) = (fight.Hand(Skystrike), fight.Hand(Shockwave));
        // One card is discarded even with a maximum of 0, so 0 does not forbid a pick. With 1, the
        // failed pick must not use up the only place.
        var discarding = fight.Game.DiscardCards([card, other], 0, max, "Select a card to discard.");
        card.ReturnToDeck().Forget();

        Assert.Equal(1, fight.Run(discarding, card, other));
        Assert.Equal([other], fight.Fighter.GetDeck().GetDiscardedCards());
    }

    /// <summary>The other card is the last one in the hand.</summary>
    [Theory]
    [InlineData(FighterModel.FighterId.Jackal, JackalCard.CardRef.Biopsychic, JackalCard.CardRef.ForcedDirective, null)]
    [InlineData(FighterModel.FighterId.Gabriel, GabrielCard.CardRef.LeapingPisao, GabrielCard.CardRef.KnifehandStrike, "DONE")]
    [InlineData(FighterModel.FighterId.Gabriel, GabrielCard.CardRef.HammerfistHold, GabrielCard.CardRef.KnifehandStrike, "POWER, REMOVE 1")]
    [InlineData(FighterModel.FighterId.YingHua, HeroStoryCard.CardRef.Part2A, YingHuaCard.CardRef.FallBack, null)]
    internal void A_card_that_is_being_played_pays_for_no_other(FighterModel.FighterId id, Enum effect, Enum played, string? answers)
    {
        // A story part opens its own story; the other effects are cards of the fighter given by
        // the id and need an arcade game.
        using var fight = effect is HeroStoryCard.CardRef part ? Fight.HeroStory(HeroStoryModel.StoryId.OffDuty, (int)part) : Fight.Arcade(id);
        fight.Place(fight.Fighter, 4, 0).Place(fight.Enemy, 5, 0).Health(fight.Enemy, 5);
        fight.Fighter.AddPower(1).Forget();
        var held = fight.Hand(played);
        var card = effect is HeroStoryCard.CardRef ? fight.Part() : effect is JackalCard.CardRef ? fight.InPlay(effect) : fight.Hand(effect);

        fight.AllDice().Run(Act(), Answer.List(answers));
        // Still in the hand, so the effect did not take the card as payment although no other was
        // left.
        Assert.Contains(held, fight.Fighter.GetCardsInHand());

        async Task Act()
        {
            // The action stays open until the whole effect has been awaited, so the held card
            // counts as being played throughout.
            using var playing = fight.Game.Session.BeginAction(held);
            // A card from the hand is played; one already in play is exhausted instead.
            await (card.GetAssignedArea() == fight.Fighter.GetCardsInHand() ? card.DoPlayCard(null) : card.DoExhaust(null));
        }
    }

    [Fact]
    public void A_card_in_play_that_is_being_used_up_pays_for_no_contact()
    {
        using var fight = StoryFights.Begin(HeroStoryModel.StoryId.OffDuty, "2A");
        fight.Place(fight.Fighter, 4, 0).Place(fight.Enemy, 5, 0).Health(fight.Enemy, 5);
        fight.Part().SetExhausted(false);
        var used = fight.InPlay(YingHuaCard.CardRef.FallBack);

        using (fight.Game.Session.BeginAction(used))
            fight.Screen.Wait(fight.Part().DoExhaust(null));

        // Neither side of the exchange took place: the card was not discarded and the part gained
        // no power.
        Assert.Equal((false, 0), (used.IsDiscarded(), fight.Part().GetPower()));
    }

    [Fact]
    public void A_card_in_play_that_is_being_used_up_pays_for_no_power()
    {
        using var fight = StoryFights.Begin(HeroStoryModel.StoryId.AnEmptyShell, "2A");
        fight.Beside(fight.Fighter, fight.Enemy).Run(fight.Card(TheCartelCard.CardRef.FlintlockCarbine).SetPower(3));
        var used = fight.InPlay(MackCard.CardRef.TemperedRage);
        // Shows that the card can pay while it is idle, so the refusal below comes from the open
        // action alone.
        Assert.True(fight.Part().CanDoSpecial());

        using (fight.Game.Session.BeginAction(used))
            Assert.False(fight.Part().CanDoSpecial());
    }

    /// <summary>The pause may end before the player has said which token he gives.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_token_that_is_given_away_in_a_pause_blocks_nothing_after_it(bool isGivenLate)
    {
        using var fight = StoryFights.Begin(HeroStoryModel.StoryId.EnMemoria, "1");
        var (tiger, contact) = (fight.Fighter, fight.Game.GetAllies()[0]!.GetCharacter()!);
        fight.Tokens(tiger, kick: 1).Tokens(contact);
        // The hit waits for its blocks. KICK is already chosen when the pause begins, so the token
        // is promised to the hit but not yet spent.
        var hit = new Attack(Attack.Type.Kick, 1).ApplyDamage(fight.Game, tiger);
        fight.Screen.Advance(0.5f).Tap("KICK");

        fight.Game.PauseResolution();
        var gift = fight.Part().DoSpecial();
        fight.Screen.Advance(1);
        // In this case the hit's own dialog returns while the gift is still being decided.
        if (isGivenLate)
            fight.Game.UnPauseResolution();
        fight.Screen.Advance().Tap("KICK").Tap("DONE").Wait(gift);
        // The token has moved from one to the other, so the earlier choice has nothing left to
        // block with.
        Assert.Equal((0, 1), (tiger.GetDefense(), contact.GetDefense()));

        fight.Game.UnPauseResolution();
        fight.Run(hit, "DONE");
        // The full hit lands: a choice made before the pause must not count for a token that has
        // gone.
        Assert.Equal(1, tiger.GetWounds());
    }

    [Fact]
    public void After_a_pause_one_token_still_blocks_one_of_two_hits()
    {
        using var fight = Fight.Arcade();
        fight.Tokens(fight.Fighter, kick: 1);
        // Both hits are open at once and each could claim the same token.
        var hits = Task.WhenAll(new Attack(Attack.Type.Kick, 1).ApplyDamage(fight.Game, fight.Fighter),
            new Attack(Attack.Type.Kick, 1).ApplyDamage(fight.Game, fight.Fighter));
        fight.Screen.Advance(0.5f).Game.PauseResolution();
        fight.Game.ZoomCard(fight.Hand(Skystrike));

        // The card flies back before the dialogs return.
        fight.Screen.Advance(1).Game.UnPauseResolution();

        fight.Run(hits, "KICK", "DONE");
        // One hit is blocked and one wounds. Two blocks would give no wound, and a token lost in
        // the pause would give two.
        Assert.Equal((1, 0), (fight.Fighter.GetWounds(), fight.Fighter.GetDefense()));
    }

    [Fact]
    public void A_card_that_acts_in_a_pause_does_not_end_it()
    {
        using var fight = Fight.Arcade();
        var pause = fight.Screen.Host.Find("Corners")!.InChildren<ButtonPausePlay>()!;
        fight.Game.StartResolving(fight.Hand(Skystrike), "Played");
        // The click pauses while the first card is being resolved.
        pause.OptionClicked();

        fight.Game.StartResolving(fight.InPlay(Shockwave), "Special");

        // The button shows what a press would do, so the Play icon means that the game is still
        // paused.
        Assert.Equal("Play", ((IconButton)pause.Object).Icon);
    }

    [Fact]
    public void A_card_that_is_opened_while_its_fighter_walks_can_be_played_when_he_has_arrived()
    {
        using var fight = Fight.Arcade();
        fight.Place(fight.Fighter, 2, 0).Hand(Skystrike);
        fight.Game.ResetNav(true);
        fight.Screen.Advance().Tap("MOVE 3").Tap(5, 0);
        var end = fight.Space(5, 0).Object.WorldPosition;
        // Pressed directly and without a frame in between, so that the test goes on while the
        // fighter is still walking.
        fight.Screen.Host.Input.Down(end);
        fight.Screen.Host.Input.Up(end);

        // After 0.1 seconds the card is opened in mid-walk; the 2 seconds that follow let him
        // arrive before it is played.
        fight.Screen.Advance(0.1f).Tap("SKYSTRIKE").Advance(2).Tap("PLAY CARD");

        Assert.Contains("SKYSTRIKE Played", fight.Log);
    }

    [Fact]
    public void A_walker_who_leaves_the_board_during_the_choice_has_no_path()
    {
        using var fight = Fight.Arcade();
        var zane = fight.Ally(AllyRivalCard.CardRef.Zane, 5, 1, fight.Fighter).GetToken()!;
        var path = fight.Board.PlayerToSelectPath(zane, 3, "Select the path to move.");
        fight.Screen.Advance(1).TapHex("[6,1,-7]");

        fight.Board.RemoveToken(zane);

        // A space had been chosen, yet without a walker the result is an empty path and not the
        // spaces picked so far.
        Assert.Empty(fight.Run(path, "DONE"));
    }

    [Fact]
    public void A_recruit_is_no_card_of_the_deck_and_takes_only_its_own_token_along()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RevodEvavevod);
        fight.Game.StartEditMode();
        fight.LeaveToChance().Run(fight.Stage.GetMainCard().DoActivate(null));
        // The newest registered card with a token is the recruit that the stage has just brought
        // in.
        var recruit = fight.Game.GetRegisteredCards().Last(card => card.GetToken() != null);
        // Uses a card the enemy already has in play, or takes one from his deck if there is none.
        var gear = fight.Enemy.GetCardsInPlayExceptMainCard().FirstOrDefault() ?? fight.Take(fight.Enemy.GetDeck(), EnemyModel.FULL_DECK_SIZE);

        fight.Run(recruit.DoEditMoveCard(), "REMOVE");
        fight.Run(gear.DoEditMoveCard(), "DECK");

        Assert.Null(recruit.GetToken());
        // Moving an ordinary card into the deck must not take the enemy's own figure off the
        // board.
        Assert.NotNull(fight.At(fight.Enemy));
    }

    [Fact]
    public void An_objective_that_only_holds_rules_can_be_drawn_again()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RightToRemainSilent);
        // Sent back first, so that revealing it has to draw it a second time.
        fight.Run(fight.Stage.GetCardsOfType(CardModel.CardType.Objective).Single().DoEditMoveCard(), "DECK");

        var rules = fight.Reveal(RightToRemainSilentCard.CardRef.EscapedPrisoners);

        Assert.Contains(rules, fight.Stage.GetCardsInPlayArea());
        Assert.Null(rules.GetToken());
    }

    [Fact]
    public void The_upgrades_wait_for_the_effect_that_has_ended_the_game()
    {
        using var fight = StoryFights.Begin(HeroStoryModel.StoryId.PushingTheLimits, "1");
        using (fight.Game.Session.BeginAction(fight.Enemy.GetMainCard()))
        {
            fight.Game.ShowGameOver(victory: false, "Lost.");
            fight.Screen.Advance(1).Tap("CHOOSE UPGRADES").Advance(1);
            // The tap is remembered but not carried out: the turn stays at GameOver as long as the
            // action is open.
            Assert.Equal(GameManager.Turn.GameOver, fight.Game.GetTurn());
        }

        Assert.True(fight.Screen.Advance(1).IsOnScreen("ADD UPGRADE"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_end_simulated_during_the_prologue_leads_to_the_epilogue(bool isLeaving)
    {
        using var test = new TestGame();
        test.Game.StartGame(StoriesManager.GetInstance().StartNewHeroStory(0));
        // In this case the end arrives while the prologue is already closing; in the other it
        // comes at once, before a single frame has passed.
        if (isLeaving)
            test.Advance(2).Host.Scene.Root.InChildren<StoryProloguePopup>()!.Continue().Forget();

        test.Game.ShowGameOver(victory: true, simulated: true, "Victory simulated.");

        Assert.True(test.Advance(3).CanTap("CHOOSE UPGRADES"));
        test.ExpectNoFailures();
    }
}
