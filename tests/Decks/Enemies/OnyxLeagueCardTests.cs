/*
 * Plays Mack and the cards of his deck against two fighters, with fixed dice, stacked decks and
 * listed answers. Many cases turn on cards lost from the top of a deck, which Burnt counts in the
 * discards, and on the 3 wounds that a fighter takes when an empty deck has to be shuffled. A test
 * puts figures, tokens and cards in place, runs one or more activations and compares the totals,
 * so a later step often builds on the result of an earlier one.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;
using static Ostrovane.Decks.OnyxLeagueCard.CardRef;

namespace Ostrovane.Tests;

public sealed class OnyxLeagueCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Mack, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    // The friend is out of every range but that of the events.
    public OnyxLeagueCardTests() => _fight.Place(Hero, 5, 0).Place(Friend, 11, -6).Place(Boss, 5, 3);

    /// <summary>
    /// The figures are read from the fight at each use, so they are still the right ones after
    /// SaveAndContinue.
    /// </summary>
    private FighterModel Hero => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// Counts the whole discard pile, including cards that the test itself has put there.
    /// </summary>
    private static int Burnt(FighterModel fighter) => fighter.GetDeck().GetDiscardedCards().Count;

    [Fact]
    public void Mack_without_tokens_shoots_for_each_copy_of_a_discard_and_spares_no_engaged_fighter()
    {
        // In the corner he cannot retreat.
        _fight.Place(Boss, 0, 0).Place(Hero, 1, 0).Place(Friend, 0, 7);
        _fight.Discarded(Skystrike);
        _fight.Discarded(Shockwave);
        _fight.Stack(Skystrike);

        // Each fighter loses a card. Hero's is the stacked Skystrike, so two of them then lie in
        // his discards, which accounts for the 2 in his wounds; the Shockwave does not count.
        // Friend's card has no other copy and costs him 1.
        _fight.Dice("punch punch kick kick").Activate(Boss, "DISCARD", "DISCARD");
        Assert.Equal((4 + 2, 1, 2 + 1), (Hero.GetWounds(), Friend.GetWounds(), Boss.GetDefense()));

        // Mack now holds three tokens, so this activation burns nothing: Hero keeps the two cards
        // placed there and the stacked one, and Friend his one.
        _fight.Place(Hero, 3, 0);
        _fight.Activate(Boss);
        Assert.Equal((3, 1), (Burnt(Hero), Burnt(Friend)));
    }

    [Fact]
    public void A_fighter_without_any_card_pays_for_the_shuffle_and_is_passed_over()
    {
        // Deck and discards are both empty, so even after the shuffle there is no card to lose.
        // Hero takes 3 wounds and Mack gains nothing.
        _fight.Only(Hero.GetDeck());
        _fight.Activate(Boss, "OK");
        Assert.Equal((3, 0), (Hero.GetWounds(), Boss.GetDefense()));

        // Mercy costs the same 3 wounds again, 6 in all, and with no card to lose Hero keeps his
        // two tokens.
        _fight.Tokens(Hero, kick: 2);
        _fight.Activate(_fight.InPlay(BlackHeartedMercy), "OK");
        Assert.Equal((6, 2), (Hero.GetWounds(), Hero.GetDefense()));
    }

    [Fact]
    public void Looking_at_the_decks_or_editing_them_draws_no_shot()
    {
        _fight.Discarded(Skystrike);
        _fight.Only(Hero.GetDeck());

        // With the deck empty and one card in the discards, a look must not cause a shuffle.
        _fight.Run(_fight.Game.PreviewDecks(), Hero.GetDeck(), "DONE", "DONE");
        Assert.Equal((true, 1), (Hero.GetDeck().IsDeckEmpty(), Burnt(Hero)));

        // The editor does put the discard back into the deck, but without the 3 wounds.
        _fight.Run(_fight.Game.EditDeck(), "DONE");
        Assert.Equal((false, 0, 0), (Hero.GetDeck().IsDeckEmpty(), Burnt(Hero), Hero.GetWounds()));
    }

    [Fact]
    public void A_card_that_has_a_deck_chosen_does_draw_the_shot()
    {
        _fight.Discarded(Skystrike);
        _fight.Only(Hero.GetDeck());

        // Starts from the same piles as the test before, but here the shuffle is part of play:
        // Hero confirms it and takes 3 wounds.
        var chosen = _fight.Run(_fight.Game.ChooseDeck(_fight.Game.GetAllDecks(), "Choose a deck."), "OK", Hero.GetDeck());

        Assert.Equal((Hero.GetDeck(), 3), (chosen, Hero.GetWounds()));
    }

    [Fact]
    public void Felicia_burns_a_card_for_each_wound_of_a_fighter_and_none_for_an_ally()
    {
        var felicia = _fight.Minion(FeliciaSalt, 5, 2);
        var ally = _fight.Ally(AllyRivalCard.CardRef.Drago, 4, 2);
        _fight.Place(Friend, 6, 2).Tokens(Hero, kick: 1).Tokens(ally);

        // Hero's kick token stops one of the two hits, so he burns one card and Friend two, which
        // makes three answers. The ally takes both wounds and has no card to lose.
        _fight.Dice("kick punch").Activate(felicia, "KICK", "DONE", "DISCARD", "DISCARD", "DISCARD");

        Assert.Equal((1, 2, 2), (Burnt(Hero), Burnt(Friend), ally.GetWounds()));
    }

    [Fact]
    public void Abolo_brings_three_random_tokens_and_takes_those_that_block_him()
    {
        _fight.Place(Hero, 1, 0);
        _fight.RandomTokens(Defense.Type.Grapple, Defense.Type.Kick, Defense.Type.Grapple);
        var abolo = _fight.Reveal(Abolo).GetCharacter()!;
        // The order is punch, kick, grapple. The two grapples must appear as a single line of +2
        // in the log.
        Assert.Equal([0, 1, 2], abolo.GetAllDefense());
        Assert.Single(_fight.Screen.Log, line => line.EndsWith("Grapple Defense +2", StringComparison.Ordinal));

        _fight.Tokens(Hero, punch: 3);
        // Hero blocks with two of his three punch tokens, and just those two go to Abolo.
        _fight.Dice("punch punch kick").Activate(abolo, "PUNCH", "PUNCH", "DONE");
        Assert.Equal([2, 1, 2], abolo.GetAllDefense());
    }

    [Fact]
    public void Taking_aim_spoilt_when_it_is_due_hands_the_turn_on()
    {
        var aim = _fight.InPlay(TakingAim);
        Assert.False(aim.CanDoSpecial());
        _fight.Place(Hero, 5, 2).Place(Friend, 5, 4).Turn(Boss);
        // Mack's own activation is marked as done, so that Taking Aim is what remains of his turn.
        Boss.CompleteActivation(_fight.Game, Boss.GetMainCard());

        // Backing out with DONE must leave the card due. Only the second try, with a target, burns
        // three cards, discards it and passes the turn to the stage.
        _fight.Special(aim, "DONE");
        Assert.True(aim.CanActivate());

        _fight.Special(aim, Friend, "DISCARD", "DISCARD", "DISCARD");
        Assert.Equal((true, 3, GameManager.Turn.Stage), (aim.IsDiscarded(), Burnt(Friend), _fight.Game.GetTurn()));
    }

    [Fact]
    public void Taking_aim_can_only_be_read_while_a_choice_waits_on_the_board()
    {
        var aim = _fight.Place(Hero, 5, 2).InPlay(TakingAim);
        // The choice is deliberately left open here and answered further down.
        var choice = _fight.Board.PlayerToChooseHex([_fight.Space(0, 0)], "Select a space.", required: true);

        _fight.Game.ZoomCard(aim);
        Assert.False(_fight.Screen.Advance(1).CanTap("DISCARD"));

        // Both tasks have to finish before the card is opened again, this time with its button.
        _fight.Run(Task.WhenAll(_fight.Game.CloseCardPopups(), choice), (0, 0));
        _fight.Game.ZoomCard(aim);
        Assert.True(_fight.Screen.Advance(1).CanTap("DISCARD"));
    }

    [Fact]
    public void Black_hearted_mercy_robs_distant_fighters_and_costs_an_engaged_one_his_action()
    {
        var mercy = _fight.InPlay(BlackHeartedMercy);
        // Hero is five spaces away. Only he has a kick and only Friend has grapples, so Mack's [0,
        // 1, 1] shows one token taken from each.
        _fight.Place(Hero, 5, -2).Tokens(Hero, punch: 1, kick: 1).Tokens(Friend, grapple: 2);
        Assert.False(mercy.CanInteract(Hero));

        _fight.Activate(mercy, "KICK", "DONE");
        Assert.Equal([0, 1, 1], Boss.GetAllDefense());

        // Being next to Mack is not enough: in the React phase the card offers nothing, but in his
        // turn it does, at the price of his action.
        _fight.Place(Hero, 5, 2).Turn(Hero, FighterModel.Phase.React);
        Assert.False(mercy.CanInteract(Hero));
        _fight.Turn(Hero);
        _fight.Interact(mercy);
        Assert.False(Hero.CanPerformAction());
        _fight.Turn(Hero);
        // Even a fresh turn does not offer it a second time.
        Assert.False(mercy.CanInteract(Hero));
    }

    [Fact]
    public void The_tokens_of_a_fallen_minion_wait_for_mack_through_a_saved_game()
    {
        _fight.InPlay(ForMackTheBlackheart);
        _fight.Turn(Boss);
        _fight.Damage(_fight.Minion(VeronicaPepper, 2, 2), Attack.Type.Direct, 6);
        // Saved between the fall and the collecting, so the waiting tokens have to be part of the
        // record. The card is then looked up anew, as one from before the save would belong to the
        // old game.
        _fight.SaveAndContinue();

        _fight.Place(Hero, 5, 2);
        _fight.Activate(_fight.Card(ForMackTheBlackheart));
        Assert.Equal([0, 2, 2], Boss.GetAllDefense());

        // The tokens have been handed over, so this time Hero loses a card and Mack stays at 4.
        _fight.Activate(_fight.Card(ForMackTheBlackheart), "DISCARD");
        Assert.Equal((1, 0, 4), (Burnt(Hero), Burnt(Friend), Boss.GetDefense()));
    }

    [Fact]
    public void Hot_lead_hits_for_the_cards_that_stay_in_hand()
    {
        var (card, _, _) = (_fight.Hand(Skystrike), _fight.Hand(Skystrike), _fight.Hand(Shockwave));

        // One of the three cards is given up, and the two that stay make 2 wounds.
        _fight.Reveal(HotLead, card);

        Assert.Equal((2, 0), (Hero.GetWounds(), Friend.GetWounds()));
    }

    [Fact]
    public void Suppressing_fire_reaches_a_minion_behind_a_rival_who_shrugs_it_off()
    {
        var rival = _fight.Rival(AllyRivalCard.CardRef.Drago, 2, 2);
        // The second minion is dealt to Friend and stands far off, so it must come away unhurt.
        var (minion, stranger) = (_fight.Minion(FeliciaSalt, 3, 3), _fight.Minion(FeliciaSalt, 8, 0, Friend));
        var (_, _, other) = (_fight.Hand(Skystrike), _fight.Hand(Skystrike), _fight.Hand(Shockwave));
        _fight.Stack(Skystrike);

        _fight.Reveal(SuppressingFire, "DISCARD", "DISCARD", other);

        Assert.Equal((2, 0), (Hero.GetWounds(), Friend.GetWounds()));
        Assert.Equal((0, 1, 0), (rival.GetWounds(), minion.GetWounds(), stranger.GetWounds()));
    }

    [Fact]
    public void The_crosshairs_limit_the_hand_and_burn_the_deck_until_it_is_made_anew()
    {
        var hand = new[] { Skystrike, Skystrike, Skystrike, Shockwave, Shockwave }.Select(kind => _fight.Hand(kind)).ToList();
        _fight.Only(Hero.GetDeck(), Kanketsusen, Kanketsusen).Tokens(Hero, kick: 3);
        // Five cards against a limit of 4: one has to go, and it is the first entry in the
        // discards.
        _fight.Reveal(InTheCrosshairs, "Discard down to the current hand size limit of 4.", hand[0]);
        _fight.SaveAndContinue();
        // The marker on Hero's token has to survive the save as well.
        Assert.Single(Hero.GetToken()._attachedArea.Children);

        // Two hits burn the only two cards of the deck, so the discards hold 1 + 2 and Hero has no
        // wound.
        _fight.Action(Hero.GetMainCard(), "OK", "DISCARD", "DISCARD");
        Assert.Equal((3, 0), (Burnt(Hero), Hero.GetWounds()));

        // Drawing from the empty deck forces the shuffle, with its 3 wounds, and that ends the
        // crosshairs. The hand grows from 4 to 5, and the limit no longer takes a card.
        _fight.Run(Hero.DrawCard(), "OK");
        _fight.Run(_fight.Game.EnforceHandSizeLimits());
        Assert.Equal((3, 5), (Hero.GetWounds(), Hero.GetCardsInHand().Count));
        Assert.True(_fight.Card(InTheCrosshairs).IsDiscarded());
        Assert.Empty(Hero.GetToken()._attachedArea.Children);
    }

    [Fact]
    public void The_crosshairs_that_the_editor_puts_back_into_the_deck_limit_the_hand_no_longer()
    {
        var crosshairs = _fight.Reveal(InTheCrosshairs);
        _fight.Run(crosshairs.DoEditMoveCard(), "DECK");
        // The hand is filled only after the card has left play, so a limit that lingered would
        // show in the next step.
        Array.ForEach([Skystrike, Skystrike, Skystrike, Shockwave, Shockwave], kind => _fight.Hand(kind));

        _fight.Run(_fight.Game.EnforceHandSizeLimits());

        Assert.Equal(5, Hero.GetCardsInHand().Count);
    }

    /// <summary>
    /// It is Mack's turn, so no fighter is acting. The displayed index 1 gives the second fighter,
    /// and -1, which displays none, falls back to the first.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(-1, 0)]
    public void Outside_a_turn_the_crosshairs_find_the_displayed_fighter_or_the_first(int displayed, int found)
    {
        _fight.Turn(Boss).Game.DisplayFighter(displayed);

        Assert.Same(_fight.Fighters[found], _fight.Reveal(InTheCrosshairs).GetAssignedCharacter());
    }
}
