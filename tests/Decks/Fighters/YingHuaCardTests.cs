/*
 * Checks a fighter who profits from knowing the enemy's deck: a minion counts as known once a copy
 * of its card lies in the enemy discard pile. Most tests therefore prepare that pile or the top of
 * the deck before they act, and check afterwards that no enemy card got lost on the way. The enemy
 * deck holds 20 cards, which deck and pile must add up to when nothing is in play. The boss starts
 * well away from her, and tests that need him close move him.
 */
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;
using static Ostrovane.Decks.YingHuaCard.CardRef;

namespace Ostrovane.Tests;

public sealed class YingHuaCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.YingHua, FighterModel.FighterId.Max);

    public YingHuaCardTests() => _fight.Place(Hua, 4, 0).Place(Friend, 0, 0).Place(Boss, 8, 2).Tokens(Boss);

    private FighterModel Hua => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    /// <summary>
    /// Names, not models, so that copies of the same card compare as equal.
    /// </summary>
    private List<string> EnemyPile => Boss.GetDeck().GetDiscardedCards().ConvertAll(card => card.GetDisplayName());

    public void Dispose() => _fight.Dispose();

    [Theory]
    [InlineData("SKIP", 2, 0)]
    [InlineData("DISCARD, KICK, KICK, KICK, DONE", 3, 3)]
    public void Interrogating_pays_a_token_for_each_discarded_copy(string answers, int pile, int tokens)
    {
        _fight.Discarded(Boris);
        _fight.Discarded(Boris);

        _fight.Action(Hua.GetMainCard(), Answer.List(answers));

        // With SKIP the looked-at card stays in the deck, 18 and 2. With DISCARD it joins the two
        // copies, 17 and 3, and pays 3 tokens.
        Assert.Equal((pile, 20 - pile, tokens), (EnemyPile.Count, Boss.GetDeck().GetDeckCardIds().Count, Hua.GetDefense()));
        Assert.Empty(Hua.GetCardsInThreatArea());
    }

    [Fact]
    public void Dead_to_rights_goes_through_a_known_enemys_guard_and_plays_a_card_against_any_other()
    {
        var boris = _fight.Minion(Boris, 5, 0);
        var hunch = _fight.Hand(Hunch);
        _fight.Tokens(boris, kick: 5).Power(Hua, 0, isCharged: true);

        _fight.Dice("hit hit").Action(Hua.GetMainCard(), hunch);
        Assert.Contains(hunch, Hua.GetCardsInPlayArea());
        // No copy of Boris is in the pile yet, so his tokens absorb both hits, 5 - 2 = 3, and the
        // hunch gets played instead.
        Assert.Equal((0, true, false), (boris.GetWounds(), Hua.CanPlayCard(), Hua.IsCharged()));

        // Again she holds a card she could play, but now Boris is about to be known, so the action
        // must not ask for it and the script has no answer for one.
        _fight.Hand(Hunch);
        _fight.Discarded(Boris);
        _fight.Turn(Hua).Power(Hua, 0, isCharged: true);
        _fight.Dice("hit hit hit").Action(Hua.GetMainCard());
        // The three hits pass the 3 remaining tokens without using any.
        Assert.Equal((3, 3), (boris.GetWounds(), boris.GetDefense()));
    }

    [Theory]
    [InlineData(6, true)]
    [InlineData(2, false)]
    public void Apprehend_exhausts_a_known_minion_that_still_stands_and_else_draws(int health, bool isArrested)
    {
        var boris = _fight.Minion(Boris, 5, 0);
        _fight.Health(boris, health);

        // Two hits leave a Boris with 6 health standing, so he is exhausted. With 2 health he
        // falls, and the extra answer picks the friend who draws a card instead.
        _fight.Dice("hit hit").Play(_fight.Hand(Apprehend), isArrested ? ["DISCARD"] : ["DISCARD", Friend]);

        Assert.Equal((isArrested, isArrested ? 0 : 1), (boris.GetMainCard().IsExhausted(), Friend.GetCardsInHand().Count));
    }

    [Theory]
    [InlineData(false, "hit hit hit hit", 4)]
    [InlineData(true, "hit hit hit", 5)]
    public void Phoenix_tail_grows_with_exhausted_cards_and_closes_in(bool isUpgraded, string dice, int wounds)
    {
        var hunch = _fight.InPlay(Hunch);
        _fight.Place(Boss, 8, 0);

        // The first two answers are the cards she exhausts, the last is the space she closes in
        // to. The plain version's wounds equal its hits, while the upgraded one adds 2 to its
        // three.
        _fight.Dice(dice).Play(_fight.Hand(PhoenixTail, isUpgraded), hunch, Hua.GetMainCard(), (7, 0));

        Assert.Equal((wounds, (7, 0), true), (Boss.GetWounds(), _fight.At(Hua), hunch.IsExhausted()));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 2)]
    public void Falling_back_shoots_past_an_engaged_fighter_only_when_upgraded(bool isUpgraded, int wounds)
    {
        // Next to her, the boss keeps her engaged. Only the upgraded card still wounds him, and it
        // also hands the friend a third token, hence the additional KICK in the script.
        _fight.Place(Boss, 5, 0);

        _fight.Play(_fight.Hand(FallBack, isUpgraded), Answer.List($"DONE, DONE, KICK, KICK, {(isUpgraded ? "KICK, " : "")}DONE"));

        Assert.Equal((wounds, 0, isUpgraded ? 3 : 2), (Boss.GetWounds(), Hua.GetDefense(), Friend.GetDefense()));
    }

    [Fact]
    public void The_enemy_deck_keeps_its_new_order_across_undo_and_continuing()
    {
        _fight.InPlay(ObserveAndReport, isUpgraded: true);
        _fight.Discarded(Apprehend);
        _fight.Stack(Boris, TrustyKevlar, Drago);
        // BORIS goes to the bottom. The other two return one at a time, so DRAGO, put back last,
        // ends up on top, and APPREHEND comes back to her hand.
        Answer[] answers = [Boris, "OBSERVE & REPORT: Return 2 cards to the top of the enemy deck.", TrustyKevlar, Drago, Apprehend];
        _fight.Feint(_fight.Card(ObserveAndReport), answers);
        _fight.Undo();
        Assert.Empty(Hua.GetCardsInHand());

        // The same answers only work again if the undo has restored the three stacked cards in
        // their order.
        _fight.Feint(_fight.Card(ObserveAndReport), answers);
        _fight.SaveAndContinue();

        var deck = Boss.GetDeck().GetAllCardsInDeck(_fight.Game).ConvertAll(card => card.GetDisplayName());
        Assert.Equal((20, "DRAGO", "TRUSTY KEVLAR", "BORIS"), (deck.Count, deck[0], deck[1], deck[^1]));
        Assert.Equal([_fight.Card(Apprehend)], Hua.GetCardsInHand());
        Assert.Empty(Hua.GetCardsInThreatArea().Concat(Boss.GetCardsInPlayExceptMainCard()));
    }

    [Fact]
    public void An_enemy_without_cards_costs_only_the_steps_that_need_one()
    {
        var (silent, report, spent) = (_fight.InPlay(RemainSilent), _fight.InPlay(ObserveAndReport), _fight.Discarded(Hunch));
        // Leaves the enemy deck empty. Each card below must skip the step that needs an enemy card
        // and still do the rest: exhaust, return a spent card, attack, or let a friend draw.
        _fight.Only(Boss.GetDeck()).Place(Boss, 5, 0);

        _fight.Exhaust(silent);
        _fight.Feint(report, Hua, spent);
        _fight.Dice("hit hit").Action(Hua.GetMainCard());
        _fight.Dice("hit hit").Play(_fight.Hand(Apprehend), Friend);

        Assert.Equal((4, true, 1), (Boss.GetWounds(), silent.IsExhausted(), Friend.GetCardsInHand().Count));
        Assert.Equal([spent], Hua.GetCardsInHand());
    }

    [Fact]
    public void Hunches_cut_a_minions_wounds_until_none_is_left_but_not_the_bosss()
    {
        var (drago, upgraded) = (_fight.Minion(Drago, 5, 0), _fight.InPlay(Hunch, isUpgraded: true));
        _fight.InPlay(Hunch);
        _fight.InPlay(Hunch);
        _fight.Discarded(Drago);
        _fight.Discarded(Drago);

        _fight.AllDice().Activate(drago, "EXHAUST", "-2 DAMAGE");
        Assert.Equal((0, true), (Hua.GetWounds(), upgraded.IsExhausted()));
        // Cutting the wounds has cost one of the two copies in the pile.
        Assert.Equal(["DRAGO"], EnemyPile);

        // Both prompts are declined this time, so the attack lands in full for 3 wounds.
        _fight.Activate(drago, Answer.Close, Answer.Close);
        Assert.Equal(3, Hua.GetWounds());

        // Made ready again so that being exhausted cannot be the reason it stays out of the boss's
        // attack. No prompt is answered, and the wounds rise from 3 to 7.
        upgraded.SetExhausted(false);
        _fight.Place(Boss, 3, 0);
        _fight.Activate(Boss);
        Assert.Equal(7, Hua.GetWounds());
    }

    [Fact]
    public void The_informant_brings_a_tactic_back_into_play_until_jin_falls()
    {
        var (informant, hunch, jin) = (_fight.InPlay(Informant), _fight.Discarded(Hunch), _fight.Rival(AllyRivalCard.CardRef.Jin, 7, 0));
        Assert.False(informant.CanExhaust());

        // The token is the price of using INFORMANT: without one it could not be exhausted, and
        // afterwards it is gone.
        _fight.Tokens(Hua, kick: 1);
        _fight.Exhaust(informant, hunch, "PLAY CARD");
        Assert.Equal((0, true), (Hua.GetDefense(), Hua.CanPlayCard()));

        // Leaves Jin at 1 health to show that wounds alone do not remove INFORMANT. The next point
        // fells him and takes it out of play, while the fetched tactic stays.
        _fight.Damage(jin, Attack.Type.Direct, jin.GetHealth() - 1);
        Assert.Equal([informant, hunch], Hua.GetCardsInPlayExceptMainCard());
        _fight.Damage(jin, Attack.Type.Direct, 1);
        Assert.Equal([hunch], Hua.GetCardsInPlayExceptMainCard());
    }

    [Fact]
    public void Chasing_leads_takes_the_place_of_loot_and_then_of_a_card()
    {
        var (leads, hunch) = (_fight.Threat(ChasingLeads), _fight.InPlay(Hunch));
        _fight.Hand(Apprehend);
        _fight.Crates(new CubeIndex(5, 0));

        // Entering the crate's space would normally give loot. Accepting the prompt puts 1 power
        // on the card instead, and no loot is drawn.
        _fight.Walk(Hua, [(5, 0)], "Place 1 power on CHASING LEADS instead of drawing a loot card?", "YES");
        Assert.Equal((1, 0), (leads.GetPower(), Hua.GetCardsInLootArea().Count));

        // The first reaction is paid with that 1 power. By the second it is gone, so once she
        // declines to discard from her hand, a card in play has to go.
        _fight.React(Hua, "POWER");
        _fight.React(Hua, "DONE", "DONE", "Discard up to 1 card from your hand.", "DONE", hunch);
        Assert.Equal((0, true, FighterModel.Phase.Draw), (leads.GetPower(), hunch.IsDiscarded(), Hua.GetPhase()));
    }

    [Fact]
    public void Chasing_leads_stops_asking_when_no_card_may_go_or_the_game_is_over()
    {
        var leads = _fight.Threat(ChasingLeads);
        // With nothing to discard, the phase moves on to Draw without a single answer.
        _fight.React(Hua);
        Assert.Equal(FighterModel.Phase.Draw, Hua.GetPhase());

        var card = _fight.Hand(Apprehend);
        _fight.Damage(Boss, Attack.Type.Direct, 99);
        // The boss's defeat has ended the game, so the task must be complete at once; a prompt
        // would leave it pending. The card in her hand stays untouched.
        Assert.True(leads.ResolveActivation(null).IsCompletedSuccessfully);
        Assert.False(card.IsDiscarded());
    }
}
