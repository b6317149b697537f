/*
 * Checks a fighter whose cards throw and replace knives, mostly by counting the boss's wounds and
 * the gear left in play. He starts at (4, 0) beside the boss at (5, 0), with no friend, so results
 * come from his own cards alone. Dice are scripted as words, which makes the expected wounds a
 * plain sum. Tests that need range or a lone minion move the boss to (9, 0) first.
 */
using static Ostrovane.Decks.RhysCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class RhysCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Rhys);

    public RhysCardTests() => _fight.Crates().Place(Rhys, 4, 0).Place(Boss, 5, 0).Tokens(Boss);

    private FighterModel Rhys => _fight.Fighter;

    private EnemyModel Boss => _fight.Enemy;

    /// <summary>
    /// Works as the list of knives because they are the only gear these tests give him. The order
    /// counts too: a newly played knife comes after the older ones.
    /// </summary>
    private List<CardModel> Pieces => Rhys.GetCardsOfType(CardModel.CardType.Gear);

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void A_third_knife_from_the_deck_discards_the_oldest_and_both_others_cut()
    {
        var (oldest, upgraded) = (_fight.InPlay(RhysPiece), _fight.InPlay(RhysPiece, isUpgraded: true));

        _fight.Dice("hit hit").Action(_fight.InPlay(KnivesOut));

        Assert.True(oldest.IsDiscarded());
        // The upgraded knife has moved up to first place, and 24 is the id of the copy that came
        // from the deck.
        Assert.Equal([upgraded.GetId(), 24], Pieces.Select(piece => piece.GetId()));
        Assert.Equal((2 + 2 + 1, true, false), (Boss.GetWounds(), Rhys.CanPlayCard(), Rhys.CanPerformAction()));
    }

    [Fact]
    public void A_knife_in_the_air_is_not_thrown_again()
    {
        var (flying, knivesOut) = (_fight.InPlay(RhysPiece), _fight.InPlay(KnivesOut));
        // The knife counts as acting only inside this scope. While it does, KNIVES OUT has no
        // other knife to throw; once the scope is disposed, the same knife is available again.
        using (_fight.Game.Session.BeginAction(flying))
            Assert.False(knivesOut.CanFeint());

        Assert.True(knivesOut.CanFeint());
    }

    [Fact]
    public void A_prowl_throws_a_knife_that_stays_in_play_and_costs_no_action()
    {
        var piece = _fight.Place(Boss, 9, 0).InPlay(RhysPiece);

        _fight.Dice("hit hit").Exhaust(_fight.InPlay(Prowl), "RHYS' PIECE");

        Assert.Equal([piece], Pieces);
        // The throw uses up the knife's own action but leaves Rhys his.
        Assert.Equal((3, true, false), (Boss.GetWounds(), Rhys.CanPerformAction(), piece.CanAction()));
    }

    [Theory]
    [InlineData(3, 4, "hit hit")]
    [InlineData(4, 3, "hit")]
    public void A_pounce_remembers_the_start_of_the_turn_across_undo_and_continuing(int start, int flanked, string dice)
    {
        _fight.Place(Rhys, start, 0).InPlay(FlankingStep);
        _fight.StartTurn(Rhys, (flanked, 0));
        // Played only to give Undo something to take back. The undo and the reload must both keep
        // the space where the turn began, not the one he stands on now.
        _fight.Play(_fight.Hand(Prowl));
        _fight.Undo();
        _fight.SaveAndContinue();

        // Starting at (3, 0), two spaces from the boss, is worth two hits; starting next to him at
        // (4, 0) is worth one, although the flanking step has reversed the positions since.
        _fight.Dice(dice).Play(_fight.Hand(RuthlessPounce), (5, -1));

        Assert.Equal(dice.Split(' ').Length, Boss.GetWounds());
    }

    [Theory]
    [InlineData(5, "", 0)]
    [InlineData(6, "guard guard hit", 6 - 1 - 1 - 1)]
    public void Tooth_and_nail_finishes_off_a_weak_minion_without_dice(int health, string dice, int healthLeft)
    {
        var minion = _fight.Minion(Cartel.Ignacio, 3, 0);
        // The limit lies between the two cases: 5 health falls with no dice scripted, while 6
        // takes three dice and keeps 6 - 3 = 3. The charge is spent either way.
        _fight.Health(minion, health).Power(Rhys, 0, isCharged: true).InPlay(RhysPiece);

        _fight.Dice(dice).Action(Rhys.GetMainCard(), minion);

        Assert.Equal((healthLeft, false), (minion.GetHealth(), Rhys.IsCharged()));
    }

    [Fact]
    public void A_sweep_that_leaves_nobody_ready_draws_and_plays_on()
    {
        var minion = _fight.Place(Boss, 9, 0).Stack(RhysPiece).Minion(Cartel.Ignacio, 3, 0);
        var sweep = _fight.Hand(SweepTheLeg, isUpgraded: true);

        _fight.AllDice().Play(sweep, RhysPiece);

        Assert.Equal((true, true, 1), (minion.GetMainCard().IsExhausted(), sweep.IsDiscarded(), Pieces.Count));
        Assert.Equal((false, false), (Rhys.CanPlayCard(), Rhys.IsBonusAction()));
    }

    [Theory]
    [InlineData("FROM DISCARD")]
    [InlineData("FROM DECK")]
    public void Fearlessness_finds_a_discarded_knife_either_way_and_leaves_the_game(string source)
    {
        for (var copy = 0; copy < 3; copy++)
            _fight.Discarded(RhysPiece);
        var perk = _fight.Reveal(Fearlessness);

        _fight.Feint(perk, source);

        Assert.Single(Pieces);
        Assert.DoesNotContain(perk, Rhys.GetCardsInPlayArea().Concat(Rhys.GetDeck().GetDiscardedCards()));
        Assert.True(Rhys.CanPlayCard());
    }

    [Theory]
    [InlineData(true, 1, "-1 DEFENSE", 3)]
    [InlineData(false, 1, null, 3)]
    [InlineData(false, 0, null, 0)]
    public void The_regret_takes_all_power_only_when_there_is_nothing_else(bool hasCard, int defense, string? answer, int powerLeft)
    {
        // Power is the last resort. With a card in hand there is a choice, with only a token it
        // goes without asking, and with neither the 3 power drop to 0.
        _fight.Tokens(Rhys, kick: defense).Power(Rhys, 3).Threat(OneRegret);
        if (hasCard)
            _fight.Hand(Prowl);

        _fight.React(Rhys, Answer.List(answer));

        Assert.Equal((0, powerLeft, hasCard), (Rhys.GetDefense(), Rhys.GetPower(), Rhys.GetCardsInHand().Count == 1));
    }
}
