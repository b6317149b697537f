/*
 * Checks Gabriel's strikes, holds and throws, and where a Strike card ends up after it has been
 * used. The constructor places Gabriel beside Boss and Max at a distance for each case. Many
 * assertions combine wounds with the hand, the discard pile and the steps still open, because a
 * Strike can be played by another card without costing the turn's own card play. For the throws,
 * background tasks started before the card is played defeat someone while an enemy is being
 * carried.
 */
using static Ostrovane.Decks.GabrielCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class GabrielCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Gabriel, FighterModel.FighterId.Max);

    public GabrielCardTests() => _fight.Crates().Place(Gabriel, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0);

    private FighterModel Gabriel => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_guard_turns_a_blocked_blow_into_a_strike_that_costs_no_step()
    {
        var strike = _fight.Hand(KnifehandStrike);
        _fight.Tokens(Boss, 0, 1, 2);

        _fight.Dice("hit hit hit").Action(Gabriel.GetMainCard(), "GRAPPLE", "DONE", strike);

        Assert.Equal([0, 0, 1], Gabriel.GetAllDefense());
        Assert.Equal((1, true), (Boss.GetWounds(), strike.IsDiscarded()));
        // The strike came out of the main card's action, so only the action is spent and a card
        // can still be played.
        Assert.Equal((true, false), (Gabriel.CanPlayCard(), Gabriel.CanPerformAction()));
    }

    [Fact]
    public void A_berimbolo_shares_out_three_moves_and_two_strikes()
    {
        var strike = _fight.Hand(KnifehandStrike);
        _fight.Power(Gabriel, 0, isCharged: true);

        // The boss has no defense, so the same Strike comes back to the hand.
        _fight.AllDice().Action(Gabriel.GetMainCard(),
            "PLAY STRIKE", strike, "MOVE", (4, 1),
            "Choose: 2 moves remaining, 1 cards to play remaining.", "PLAY STRIKE", strike, "MOVE", (2, 1));

        Assert.Equal((5, (2, 1)), (Boss.GetWounds(), _fight.At(Gabriel)));
        Assert.False(Gabriel.IsCharged());
    }

    /// <summary>
    /// The basic card rolls a second die with 2 against 1 but not on a tie, and comes back at 0
    /// against 0, not at 2 against 1. The upgraded card also rolls two dice at 1 against 1, yet
    /// comes back only in the case where Gabriel has more.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 1, "hit", false)]
    [InlineData(false, 2, 1, "hit hit", false)]
    [InlineData(false, 0, 0, "hit", true)]
    [InlineData(true, 2, 1, "hit hit", true)]
    [InlineData(true, 1, 1, "hit hit", false)]
    public void A_knifehand_strike_compares_defense_tokens(bool isUpgraded, int own, int enemy, string dice, bool isKept)
    {
        var strike = _fight.Hand(KnifehandStrike, isUpgraded);
        _fight.Tokens(Gabriel, 0, own, 0).Tokens(Boss, 0, enemy, 0);

        _fight.Dice(dice).Play(strike);

        Assert.Equal((isKept, false), (Gabriel.GetCardsInHand().Contains(strike), Gabriel.CanPlayCard()));
    }

    [Fact]
    public void A_hammerfist_hold_does_not_offer_itself()
    {
        var discarded = _fight.Discarded(LeapingPisao);
        _fight.Tokens(Boss, 3, 0, 0);

        _fight.Dice("hit").Play(_fight.Hand(HammerfistHold, isUpgraded: true), "GAIN STRIKE", discarded);
        // The hold just played is not in the hand; only the chosen Strike has come back from the
        // discard pile. Two of Boss's three tokens have gone over to Gabriel.
        Assert.Equal([discarded], Gabriel.GetCardsInHand());
        Assert.Equal((2, 1), (Gabriel.GetDefense(), Boss.GetDefense()));

        _fight.Turn(Gabriel);
        _fight.Dice("hit hit").Play(discarded, "DONE");
        Assert.Empty(Gabriel.GetCardsInHand());
    }

    /// <summary>
    /// Both copies respond to the same attack, one after the other, so the second must see the
    /// tokens as the first has left them. Boss ends with three of his five.
    /// </summary>
    [Fact]
    public void Each_gracie_master_works_on_what_the_last_one_has_left()
    {
        _fight.InPlay(GracieMaster);
        _fight.InPlay(GracieMaster, isUpgraded: true);
        _fight.Tokens(Boss, 0, 0, 5);

        _fight.Dice("hit hit").Play(_fight.Hand(LeapingPisao), "DONE", "1 KICK");

        Assert.Equal((1, 3), (Boss.GetWounds(), Boss.GetDefense()));
    }

    /// <summary>
    /// Without enemy defense the strike returns to the hand; against nine tokens it goes back to
    /// the discard pile. Checking both places rules out a card that is in both or in neither. The
    /// feint leaves the normal card play open.
    /// </summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(9, false)]
    public void A_strike_from_the_discard_pile_ends_like_any_other(int enemyDefense, bool isKept)
    {
        var strike = _fight.Discarded(KnifehandStrike);
        _fight.Tokens(Boss, 0, enemyDefense, 0);

        _fight.AllDice().Feint(_fight.InPlay(GroundFighter, isUpgraded: true), strike);

        Assert.Equal((isKept, !isKept), (Gabriel.GetCardsInHand().Contains(strike), Gabriel.GetDeck().GetDiscardedCards().Contains(strike)));
        Assert.Equal((true, false), (Gabriel.CanPlayCard(), Gabriel.IsBonusAction()));
    }

    [Fact]
    public void An_upgraded_back_mount_plays_two_different_strikes()
    {
        // Two copies of one kind count as different Strikes: the rule goes by the card itself and
        // not by its kind.
        var (first, second) = (_fight.Hand(KnifehandStrike), _fight.Hand(KnifehandStrike));
        _fight.Stack(GracieMaster);
        _fight.AllDice();

        _fight.Play(_fight.Hand(BackMountSetup, isUpgraded: true), first, second);
        Assert.Equal(2, Boss.GetWounds());

        // The first one has stayed in the hand, but is not offered again.
        _fight.Turn(Gabriel).Stack(GracieMaster);
        // With the second copy discarded, just one Strike is left. The total rises from two wounds
        // to three, so it was played once and not twice.
        _fight.Run(second.Discard());
        _fight.Play(_fight.Hand(BackMountSetup, isUpgraded: true), first);
        Assert.Equal(3, Boss.GetWounds());
    }

    [Fact]
    public void A_back_mount_lets_a_friend_beside_the_enemy_attack_instead()
    {
        _fight.Place(Friend, 6, 0).Tokens(Boss, 2, 0, 0);

        // The "both" die counts as a hit and a guard: with the plain hit it makes two wounds, and
        // the guard becomes Friend's kick token. Gabriel gains nothing because the attack is not
        // his.
        _fight.Dice("hit both").Play(_fight.Hand(BackMountSetup), "KICK", "DONE");

        Assert.Equal((2, 2, 1, 0), (Boss.GetWounds(), Boss.GetDefense(), Friend.GetDefense(), Gabriel.GetDefense()));
        Assert.Empty(Gabriel.GetCardsInHand());
    }

    /// <summary>
    /// The first hex is where Gabriel walks and the second is where Boss is put down. Position,
    /// wound and the two tokens gained must outlast continuing. Undoing a second throw must restore
    /// the result of the first, not the start of the fight.
    /// </summary>
    [Fact]
    public void A_baiana_carries_the_enemy_off_and_is_taken_back_whole()
    {
        _fight.Tokens(Boss, 0, 2, 0);

        _fight.Play(_fight.Hand(BackAlleyBaiana), (7, 0), (7, 1));
        Assert.False(Boss.GetToken().IsTargeted());
        _fight.SaveAndContinue();
        Assert.Equal(((7, 1), 1, 2), (_fight.At(Boss), Boss.GetWounds(), Gabriel.GetDefense(Defense.Type.Kick)));

        _fight.Turn(Gabriel);
        _fight.Play(_fight.Hand(BackAlleyBaiana), "DONE", (6, 0));
        _fight.Undo();
        Assert.Equal(((7, 1), 1), (_fight.At(Boss), Boss.GetWounds()));
    }

    [Fact]
    public void A_baiana_ends_quietly_with_the_game()
    {
        LoseOnTheWay().Forget();

        _fight.Play(_fight.Hand(BackAlleyBaiana), (7, 0));

        Assert.NotNull(_fight.Result);
        Assert.DoesNotContain("Error", _fight.Log);

        async Task LoseOnTheWay()
        {
            // Gabriel leaving his first hex is the sign that the carrying has begun, so the defeat
            // falls between lifting the enemy and putting him down.
            await Time.Until(() => _fight.At(Gabriel) != (4, 0));
            await Gabriel.AddWounds(Gabriel.GetHealth());
        }
    }

    [Fact]
    public void An_enemy_that_falls_while_it_is_carried_is_not_put_down()
    {
        var minion = _fight.Minion(Cartel.Ignacio, 3, 0);
        FallOnTheWay().Forget();

        // The answers name the minion and Gabriel's path only. A question about where to put the
        // minion down would have no answer left.
        _fight.Play(_fight.Hand(BackAlleyBaiana), minion, (4, 2));

        Assert.Empty(_fight.Board.GetMinionTokens());

        async Task FallOnTheWay()
        {
            await Time.Until(() => _fight.At(Gabriel) != (4, 0));
            await minion.AddWounds(minion.GetHealth());
        }
    }

    [Fact]
    public void An_enemy_that_falls_while_it_is_carried_drops_its_objective_where_it_was_lifted()
    {
        var minion = _fight.Minion(Cartel.Ignacio, 3, 0);
        var objective = _fight.Carry(minion, CardModel.CardColor.Red, isActive: true);
        // Taking the token off the board imitates a minion that is being carried. He then has no
        // hex of his own when he falls, so the place for the objective has to come from where he
        // last stood.
        minion.GetToken()!.SetHex(null, isMove: false);

        _fight.Damage(minion, Attack.Type.Direct, minion.GetHealth(), (2, 0));

        Assert.Equal((2, 0), _fight.At(objective.GetToken()));
    }

    /// <summary>
    /// Lucille already has two wounds, so the feint defeats her, and the tokens she held go to
    /// Gabriel.
    /// </summary>
    [Fact]
    public void A_wristlock_that_defeats_a_minion_gains_its_tokens()
    {
        var minion = _fight.Minion(Cartel.Lucille, 4, 1);

        _fight.Wounds(minion, 2);
        _fight.Feint(_fight.InPlay(Wristlock, isUpgraded: true), minion);

        Assert.Equal([2, 0, 2], Gabriel.GetAllDefense());
    }

    /// <summary>
    /// A choice is offered only when Gabriel has both power and defense. With just one of them the
    /// note takes one of that without asking, and with neither it takes nothing. The reaction must
    /// reach the Draw phase in all five cases.
    /// </summary>
    [Theory]
    [InlineData(1, 1, "1 POWER", 0, 1)]
    [InlineData(1, 1, "1 DEFENSE", 1, 0)]
    [InlineData(1, 0, null, 0, 0)]
    [InlineData(0, 2, null, 0, 1)]
    [InlineData(0, 0, null, 0, 0)]
    public void The_ransom_note_takes_its_due_in_every_reaction(int power, int defense, string? answer, int powerLeft, int defenseLeft)
    {
        _fight.Reveal(RansomNote);
        _fight.Power(Gabriel, power).Tokens(Gabriel, defense, 0, 0);

        _fight.React(Gabriel, Answer.List(answer));

        Assert.Equal((powerLeft, defenseLeft, FighterModel.Phase.Draw), (Gabriel.GetPower(), Gabriel.GetDefense(), Gabriel.GetPhase()));
    }
}
