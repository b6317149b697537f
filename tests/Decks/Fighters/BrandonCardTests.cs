/*
 * Checks Brandon's combos, stances and reactions in scripted fights, mainly through the number of
 * wounds, tokens and cards left in hand. BrandonCardTests opens each case on the same board, with
 * Brandon next to Dmitri and Kyoryu as a distant friend, and adds Boris minions through MinionAt.
 * Dice are scripted before the call that rolls them, and the answers follow the order of the
 * questions. BrandonAgainstShadowTests needs another boss, so it builds and disposes a fight of
 * its own.
 */
using static Ostrovane.Decks.BrandonCard.CardRef;

namespace Ostrovane.Tests;

public sealed class BrandonCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Brandon, FighterModel.FighterId.Kyoryu);

    public BrandonCardTests() => _fight.Place(Brandon, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0).Tokens(Boss);

    private FighterModel Brandon => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// The same answers run twice, with the dice scripted again before the second run. Undo after
    /// the first must take back the whole chain at once: no wounds on Boss and three cards in hand.
    /// </summary>
    [Fact]
    public void A_chain_of_combos_is_one_action_for_undo_and_runs_again_after_continuing()
    {
        Array.ForEach([DragonsTeeth, FlipKick, ViperJab], kind => _fight.Hand(kind, isUpgraded: kind == ViperJab));
        Answer[] chain = [DragonsTeeth, "DISCARD", FlipKick, (4, 1), ViperJab];
        _fight.Dice("hit").Action(Brandon.GetMainCard(), chain);
        _fight.Undo();
        Assert.Equal((0, 3), (Boss.GetWounds(), Brandon.GetCardsInHand().Count));
        _fight.SaveAndContinue();

        _fight.Dice("hit").Action(Brandon.GetMainCard(), chain);

        Assert.Equal((3, 1, (4, 1)), (Boss.GetWounds(), Brandon.GetPower(), _fight.At(Brandon)));
        Assert.Equal([_fight.Card(FlipKick)], Brandon.GetCardsInHand());
        // The chain has used up the action but not the card play, although three cards took part
        // in it.
        Assert.Equal((true, false), (Brandon.CanPlayCard(), Brandon.CanPerformAction()));
    }

    /// <summary>
    /// Resolving a combo this way does not spend its card, so all five are still in hand at the
    /// end. The charge is spent, one of Brandon's two wounds is healed and Friend draws a card.
    /// </summary>
    [Fact]
    public void The_dragons_reach_runs_every_combo_in_hand_and_keeps_the_cards()
    {
        var boris = MinionAt(3, 0);
        Array.ForEach([NunchakuGrab, HalfInchPunch, ChameleonStance, BiteBack, ViperStance], kind => _fight.Hand(kind));
        _fight.Wounds(Brandon, 2).Power(Brandon, 0, isCharged: true);

        _fight.Dice("hit hit hit").Action(
            Brandon.GetMainCard(), Boss, "THE DRAGON'S REACH: Resolve the Combo effect of any cards in your hand.",
            NunchakuGrab, HalfInchPunch, ChameleonStance, BiteBack, "KICK", "DONE", ViperStance, Friend, "DRAW CARD");

        Assert.Equal((4, 1, true), (Boss.GetWounds(), boris.GetWounds(), boris.GetMainCard().IsExhausted()));
        Assert.Equal((3, 1, false), (Brandon.GetDefense(), Brandon.GetWounds(), Brandon.IsCharged()));
        Assert.Equal((5, 1), (Brandon.GetCardsInHand().Count, Friend.GetCardsInHand().Count));
    }

    /// <summary>
    /// In the first two cases the last answer decides whether the card goes to the hand or the
    /// discard pile. In the third the combo itself has discarded it, so that question does not come
    /// and the list ends with DONE.
    /// </summary>
    [Theory]
    [InlineData("COMBO, SKIP, ADD TO HAND", 1)]
    [InlineData("COMBO, SKIP, DISCARD", 0)]
    [InlineData("COMBO, DISCARD, DONE", 0)]
    public void A_viper_jab_asks_where_its_card_goes_unless_the_combo_has_discarded_it(string answers, int hand)
    {
        _fight.Stack(DragonsTeeth);

        _fight.Dice("hit hit").Play(_fight.Hand(ViperJab), Answer.List($"DONE, {answers}"));

        Assert.Equal((1, hand, false), (Brandon.GetPower(), Brandon.GetCardsInHand().Count, Brandon.CanPlayCard()));
    }

    /// <summary>
    /// The push covers three hexes and deals one wound. A blocker in column 7 stops Boss at 6 after
    /// one step, and the two steps not taken are added: 1 + 2 = 3 for Boss and 2 for Boris. With
    /// the blocker in column 9 the push runs its full length to 8, so Boris is unhurt although Boss
    /// ends beside him.
    /// </summary>
    [Theory]
    [InlineData(7, 6, 3, 2)]
    [InlineData(9, 8, 1, 0)]
    public void A_half_inch_punch_that_is_stopped_short_hurts_whoever_is_near(int blocker, int stop, int wounds, int splash)
    {
        var boris = MinionAt(blocker, 0);

        _fight.Play(_fight.Hand(HalfInchPunch));

        Assert.Equal(((stop, 0), wounds, splash), (_fight.At(Boss), Boss.GetWounds(), boris.GetWounds()));
    }

    /// <summary>
    /// With Boss in column 5, two enemies are in reach: Boris has to be picked, and Boss stays
    /// ready after Boris is exhausted. With Boss in column 9 only Boris is engaged, so no target is
    /// asked for and a third die is rolled.
    /// </summary>
    [Theory]
    [InlineData(5, "hit hit")]
    [InlineData(9, "hit hit hit")]
    public void A_nunchaku_grab_gains_a_die_when_no_engaged_enemy_is_ready(int boss, string dice)
    {
        var boris = MinionAt(3, 0);
        _fight.Place(Boss, boss, 0);

        _fight.Dice(dice).Play(_fight.Hand(NunchakuGrab), boss == 5 ? [boris] : []);

        Assert.Equal((dice.Split(' ').Length, true), (boris.GetWounds(), boris.GetMainCard().IsExhausted()));
    }

    /// <summary>
    /// Friend attacks with two dice. At (4, 1) he is beside Brandon, and two of the three stances
    /// add 2 and 1 for five wounds. At (6, 0) he still reaches Boss but not Brandon, so nothing is
    /// asked and nothing is exhausted.
    /// </summary>
    [Theory]
    [InlineData(4, 1, "EXHAUST, +1 DICE", 2 + 2 + 1, 2)]
    [InlineData(6, 0, null, 2, 0)]
    public void Viper_stances_serve_only_an_adjacent_friend(int x, int y, string? answers, int wounds, int exhausted)
    {
        CardModel[] stances = [_fight.InPlay(ViperStance), _fight.InPlay(ViperStance, isUpgraded: true), _fight.InPlay(ViperStance)];
        _fight.InPlay(ChameleonStance);
        _fight.Place(Friend, x, y).Turn(Friend);

        _fight.AllDice().Action(Friend.GetMainCard(), Answer.List(answers));

        Assert.Equal((wounds, exhausted), (Boss.GetWounds(), stances.Count(card => card.IsExhausted())));
    }

    /// <summary>
    /// One hit and one guard are rolled, yet Boss takes two wounds, which is only possible if the
    /// guard counts as a hit.
    /// </summary>
    [Fact]
    public void The_film_crew_turns_a_guard_of_the_chameleons_die_into_a_hit()
    {
        _fight.InPlay(ChameleonStance);
        _fight.Reveal(FilmCrew, "KICK", "DONE");

        _fight.Dice("hit guard").Action(Brandon.GetMainCard(), "EXHAUST", "DONE");

        Assert.Equal((2, 1, 1), (Boss.GetWounds(), Brandon.GetDefense(), Brandon.GetCardsInHand().Count));
    }

    [Fact]
    public void Biting_back_can_fell_the_attacker_and_the_next_minion_still_reacts()
    {
        var (first, second) = (MinionAt(3, 0), MinionAt(4, 1));
        var bite = _fight.InPlay(BiteBack, isUpgraded: true);
        _fight.Discarded(ViperJab);
        // Four health and no tokens let the counterattack fell this minion in the middle of his
        // own activation.
        _fight.Tokens(first).Health(first, 4);

        _fight.AllDice().React(Brandon, "EXHAUST", ViperJab, first, "DISCARD", first);

        Assert.Equal((0, 0, true), (first.GetHealth(), second.GetWounds(), bite.IsDiscarded()));
        // Reaching the Draw phase shows that the reaction ran to its end after the attacker had
        // fallen.
        Assert.Equal((1 + 3, FighterModel.Phase.Draw), (Brandon.GetWounds(), Brandon.GetPhase()));
    }

    /// <summary>
    /// Brandon starts with two power and two defense. Next to Boss he keeps both pairs; with Boss
    /// in column 8 he loses one of each. The reaction goes on to the Draw phase either way.
    /// </summary>
    [Theory]
    [InlineData(5, 2)]
    [InlineData(8, 1)]
    public void Something_to_prove_costs_only_the_unengaged(int boss, int left)
    {
        _fight.Threat(SomethingToProve);
        _fight.Place(Boss, boss, 0).Power(Brandon, 2).Tokens(Brandon, kick: 2);

        _fight.React(Brandon);

        Assert.Equal((left, left, FighterModel.Phase.Draw), (Brandon.GetPower(), Brandon.GetDefense(), Brandon.GetPhase()));
    }

    private MinionModel MinionAt(int x, int y) => _fight.Minion(TheBrotherhoodCard.CardRef.Boris, x, y);
}

public sealed class BrandonAgainstShadowTests
{
    /// <summary>
    /// The counterattack against the first damage provokes one more wound, written as the + 1. The
    /// answers cover a single use of Bite Back, so a second offer would find no answer left.
    /// </summary>
    [Fact]
    public void Bite_back_is_not_offered_against_a_wound_that_its_own_attack_provokes()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Shadow, FighterModel.FighterId.Brandon);
        fight.Place(fight.Fighter, 4, 0).Place(fight.Enemy, 5, 0).Tokens(fight.Enemy, punch: 1);
        fight.InPlay(BiteBack);
        fight.InPlay(TheKingdomShadowCard.CardRef.Prescience);

        fight.Dice("hit hit").Damage(fight.Fighter, Attack.Type.Direct, 3, "EXHAUST", "DISCARD");

        Assert.Equal((2 + 1, 1), (fight.Fighter.GetWounds(), fight.Enemy.GetWounds()));
    }
}
