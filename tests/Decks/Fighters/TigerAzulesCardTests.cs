/*
 * Checks a grappler's attacks, which move enemies as well as wound them, and the tactics he
 * exhausts to shield a friend. The row of spaces from (0, 0) to (9, 0) serves as a ruler: the boss
 * starts next to him at (5, 0), the friend far off at (0, 0), and expected positions follow by
 * counting along it. Expected numbers are often written as sums, so that each part of the damage
 * stays visible.
 */
using static Ostrovane.Decks.TigerAzulesCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class TigerAzulesCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.TigerAzules, FighterModel.FighterId.Juan);

    public TigerAzulesCardTests() => _fight.Crates().Place(Tiger, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0).Tokens(Boss);

    private FighterModel Tiger => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Theory]
    [InlineData(false, 2 + 1, 0, 1)]
    [InlineData(true, 3 + 4, 4, 2)]
    public void A_dropkick_into_another_enemy_hurts_both_and_only_the_plain_one_can_be_blocked(
        bool isUpgraded, int bossWounds, int minionWounds, int minionTokens)
    {
        var minion = _fight.Minion(Cartel.Ignacio, 7, 0);
        // These tokens tell the two versions apart. The plain kick costs Ignacio one token and no
        // wound, 2 - 1 = 1; the upgraded one leaves both tokens and deals 4 wounds.
        _fight.Tokens(minion, punch: 2);

        _fight.AllDice().Play(_fight.Hand(LoadedDropkick, isUpgraded));

        Assert.Equal(((6, 0), bossWounds), (_fight.At(Boss), Boss.GetWounds()));
        Assert.Equal((minionWounds, minionTokens), (minion.GetWounds(), minion.GetDefense()));
    }

    [Fact]
    public void A_suplex_throws_the_target_and_tiger_follows()
    {
        _fight.InPlay(ClawsOut).SetExhausted(true);

        // The first answer is where the boss lands, on Tiger's other side, and the second is where
        // Tiger ends up next to him.
        _fight.Dice("hit hit hit").Play(_fight.Hand(RollingSuplex, isUpgraded: true), (2, 0), (1, 0));

        Assert.Equal(((2, 0), (1, 0), 3 + 1), (_fight.At(Boss), _fight.At(Tiger), Boss.GetWounds()));
    }

    [Fact]
    public void Each_tactic_shields_a_friend_once_and_stays_exhausted_across_undo_and_continuing()
    {
        var minion = _fight.Place(Friend, 2, 0).Place(Boss, 9, 0).Tokens(Tiger, punch: 1, kick: 2, grapple: 1).Minion(Cartel.Tyrone, 1, 0);
        _fight.InPlay(ClawsOut, isUpgraded: true);
        _fight.InPlay(PrimedToPounce, isUpgraded: true);
        _fight.InPlay(HuntingGrounds);

        _fight.Dice("punch kick grapple").Activate(minion,
            "Exhaust CLAWS OUT for -1 Punch damage (from 1 Punch, 1 Kick, 1 Grapple)?", "EXHAUST", "SKIP");
        // CLAWS OUT stops one of the three points. Tiger still has 1 + 2 + 1 = 4 tokens, so
        // shielding a friend costs him none.
        Assert.Equal((2, 4), (Friend.GetWounds(), Tiger.GetDefense()));

        // Gives Undo a step of its own to take back, so the earlier exhausting of CLAWS OUT has to
        // survive.
        _fight.Feint(_fight.Card(HuntingGrounds));
        _fight.Undo();
        _fight.SaveAndContinue();
        // The minion is looked up again because the game has been reloaded since. CLAWS OUT is
        // still exhausted, so there is just one EXHAUST to answer and one of the three points gets
        // through.
        _fight.Dice("punch kick kick").Activate(_fight.Card(Cartel.Tyrone), "EXHAUST");
        Assert.Equal(2 + 1, Friend.GetWounds());
    }

    [Fact]
    public void A_feint_takes_its_kind_of_token_from_every_enemy()
    {
        var minion = _fight.Tokens(Boss, punch: 3, kick: 1).Minion(Cartel.Tyrone, 9, 0);

        _fight.Feint(_fight.InPlay(ClawsOut, isUpgraded: true));

        // Tiger gains what the enemies lose: 2 punch tokens from the boss and 1 from the minion.
        // The boss's kick token stays, and distance does not matter, as the minion is at (9, 0).
        Assert.Equal([2 + 1, 0, 0], Tiger.GetAllDefense());
        Assert.Equal((2, 3, 2, 0), (Boss.GetDefense(), Boss.GetWounds(), minion.GetDefense(), minion.GetWounds()));
    }

    [Fact]
    public void A_roar_startles_each_enemy_nearby_once()
    {
        var minion = _fight.Tokens(Boss, kick: 2).Minion(Cartel.Ignacio, 2, 0);
        // Too far away to be startled. The power of 2 matches the two enemies nearby, so this one
        // must not count.
        _fight.Minion(Cartel.Ignacio, 9, 0);

        _fight.Play(_fight.Hand(BestialRoar), minion, (3, 0), Boss, "Select the path to move JUAN.", "DONE");

        Assert.Equal(((3, 0), 1, 2), (_fight.At(minion), Boss.GetDefense(), Tiger.GetPower()));
    }

    [Fact]
    public void Upgraded_awareness_spends_nobodys_steps_but_its_own()
    {
        var tactic = _fight.Hand(JuanCard.CardRef.ProvideCover);

        _fight.Play(_fight.Hand(HyperAwareness, isUpgraded: true), "DONE", Friend, "PLAY CARD", tactic, "DONE", Tiger, "ACTION", "DEFEND");

        Assert.Contains(tactic, Friend.GetCardsInPlayArea());
        // Tiger's card is spent on playing HYPER AWARENESS, but the action it granted him was a
        // bonus, so his normal one remains. No bonus may be left open for either fighter
        // afterwards.
        Assert.Equal((2, false, true), (Tiger.GetDefense(), Tiger.CanPlayCard(), Tiger.CanPerformAction()));
        Assert.Equal((false, false), (Tiger.IsBonusAction(), Friend.IsBonusAction()));
    }

    [Fact]
    public void Awareness_does_not_offer_the_card_that_has_led_to_it()
    {
        var (attack, awareness) = (_fight.Hand(JuanCard.CardRef.NothingToLose), _fight.Hand(HyperAwareness, isUpgraded: true));
        // Emptying the friend's deck keeps him from drawing a card that the script would then have
        // to answer for.
        _fight.Place(Friend, 6, 0).Turn(Friend).Only(Friend.GetDeck());

        // The friend holds nothing else, so that no card is asked for.
        _fight.AllDice().Play(attack, Tiger, awareness, "DONE", Friend, "PLAY CARD", "DONE", Friend, "PLAY CARD");

        Assert.Equal([attack], Friend.GetDeck().GetDiscardedCards());
    }
}
