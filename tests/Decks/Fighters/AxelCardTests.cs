/*
 * Plays scripted fights with Axel and Max against Dmitri and checks the tokens, wounds and cards
 * that are left. xUnit builds a new instance for each case, so the constructor lays out a new
 * _fight and Dispose ends it. A test first sets up the state, then plays a card with its answers
 * listed in the order the questions come, and last compares the counters. Answers are part of the
 * expectation: a null or missing answer stands for a step that asks nothing.
 */
using static Ostrovane.Decks.AxelCard.CardRef;
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;

namespace Ostrovane.Tests;

public sealed class AxelCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Axel, FighterModel.FighterId.Max);

    /// <summary>
    /// Axel in column 4 touches Boss in column 5 while Friend is out of contact, which the tests on
    /// engaged and unengaged fighters rely on. Tokens without counts leaves Boss with no defense.
    /// </summary>
    public AxelCardTests() => _fight.Place(Axel, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0).Tokens(Boss);

    private FighterModel Axel => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// The comparison comes after the token has changed hands. With 1 against 3 it becomes 2
    /// against 2, a tie, and two dice are rolled; with 2 against 3 it becomes 3 against 2 and earns
    /// two more.
    /// </summary>
    [Theory]
    [InlineData(false, 1, "KICK, DONE", 2)]
    [InlineData(false, 2, "KICK, DONE", 4)]
    [InlineData(true, 2, null, 5)]
    public void More_tokens_than_the_target_earn_dice_and_the_one_just_taken_counts(bool isUpgraded, int tokens, string? answers, int dice)
    {
        _fight.InPlay(KeepingTheAdvantage);
        _fight.Tokens(Axel, punch: tokens).Tokens(Boss, kick: 3);

        _fight.AllDice().Play(_fight.Hand(CounterAssault, isUpgraded), Answer.List(answers));

        Assert.Equal((dice, tokens + 1, 2), (Boss.GetWounds(), Axel.GetDefense(), Boss.GetDefense()));
    }

    [Fact]
    public void Dropping_guard_strips_the_enemy_before_the_blow()
    {
        _fight.Tokens(Axel, kick: 4).Tokens(Boss, punch: 2);

        _fight.Dice("hit hit").Play(_fight.Hand(DroppingGuard), "KICK", "KICK", "KICK", "DONE");

        Assert.Equal((2, 1), (Boss.GetWounds(), Axel.GetDefense()));
    }

    /// <summary>
    /// Two hits and three spent punches make five damage. Boris, with one health, takes a single
    /// point and falls; the other four reach Boss without a further question because he is the only
    /// enemy left.
    /// </summary>
    [Fact]
    public void A_calculated_kick_asks_point_by_point_until_one_enemy_is_left()
    {
        var boris = _fight.Minion(Boris, 3, 0);
        _fight.Health(boris, 1).Tokens(Axel, punch: 3);

        _fight.Dice("hit hit").Play(_fight.Hand(CalculatedKick), Boss, "PUNCH", "PUNCH", "PUNCH", "DONE", "DONE", boris);

        Assert.Equal((0, 4), (boris.GetHealth(), Boss.GetWounds()));
    }

    /// <summary>
    /// Boss has three health: two hits and one assigned point finish him. Two points are still open
    /// then, and the zero wounds on both minions show that they are not dealt.
    /// </summary>
    [Fact]
    public void A_calculated_kick_that_wins_the_game_drops_the_rest_of_its_damage()
    {
        var (first, second) = (_fight.Minion(Boris, 3, 0), _fight.Minion(Boris, 4, 1));
        _fight.Health(Boss, 3).Tokens(Axel, punch: 3);

        _fight.Dice("hit hit").Play(_fight.Hand(CalculatedKick), Boss, "PUNCH", "PUNCH", "PUNCH", "DONE", Boss);

        Assert.Equal((true, 0, 0), (_fight.Result?.IsVictory, first.GetWounds(), second.GetWounds()));
    }

    [Fact]
    public void Trainings_add_up_to_one_question_after_undo_and_continuing()
    {
        _fight.InPlay(DefensiveTraining, isUpgraded: true);
        _fight.Play(_fight.Hand(DefensiveTraining));
        _fight.Place(Friend, 6, 0).Tokens(Boss, punch: 4);
        // The feint is only a trial that Undo takes back, so both trainings must be in play again
        // when the fight is saved and the next turn starts.
        _fight.Feint(_fight.Card(DefensiveTraining));
        Assert.Equal((3, 1), (Axel.GetDefense(), Friend.GetDefense()));
        _fight.Undo();
        _fight.SaveAndContinue();

        _fight.StartTurn(Axel, "KICK", "KICK", "GRAPPLE", "DONE");

        Assert.Equal([0, 2, 1], Axel.GetAllDefense());
    }

    [Fact]
    public void An_offensive_strips_the_enemies_next_to_a_fighter_or_an_ally_after_the_moves()
    {
        var (byAlly, byFriend) = (_fight.Minion(Drago, 8, 0), _fight.Minion(Drago, 0, 3));
        _fight.Ally(AllyRivalCard.CardRef.Jin, 8, 1);
        _fight.Tokens(Boss, punch: 2);

        // Axel steps away from Boss, who keeps both tokens although he was adjacent before the
        // move. Max ends at (0, 2), beside the Drago at (0, 3), and Jin covers the other one.
        _fight.Play(_fight.Hand(CoordinatedOffensive), (3, 0), "MAX: Select the path to move.", (0, 2));

        Assert.Equal((2, 1, 1), (Boss.GetDefense(), byAlly.GetDefense(), byFriend.GetDefense()));
    }

    [Fact]
    public void Regrouping_asks_only_the_wounded()
    {
        _fight.Wounds(Friend, 3);

        _fight.Play(_fight.Hand(Regroup), "MAX: Gain 2 defense of heal 2 damage?", "HEAL 2");

        Assert.Equal((2, 0, 1), (Axel.GetDefense(), Friend.GetDefense(), Friend.GetWounds()));
    }

    [Fact]
    public void Annabelle_helps_the_unengaged_and_leaves_the_game_for_loot()
    {
        var annabelle = _fight.InPlay(Annabelle);

        _fight.Exhaust(annabelle);
        _fight.Feint(annabelle);

        Assert.Equal((0, 1), (Axel.GetCardsInHand().Count, Friend.GetCardsInHand().Count));
        Assert.All(_fight.Fighters, fighter => Assert.Single(fighter.GetCardsInLootArea()));
        Assert.Empty(Axel.GetCardsInPlayExceptMainCard().Concat(Axel.GetDeck().GetDiscardedCards()));
    }

    /// <summary>
    /// The cost follows Axel's position: two tokens at column 7, none at column 9. Friend cannot
    /// interact while Axel holds three punch tokens; with two, one and one he can, and Axel drops
    /// from four to one.
    /// </summary>
    [Fact]
    public void The_amber_alert_costs_tokens_by_distance_until_a_friend_ends_it_at_axels_expense()
    {
        var alert = _fight.Threat(AmberAlert);
        _fight.Place(Axel, 7, 0).Tokens(Axel, punch: 5);
        Assert.Equal("-2", alert.GetRuleIcons(true)![0].GetText());
        _fight.React(Axel);
        _fight.Place(Axel, 9, 0);
        _fight.React(Axel);
        Assert.Equal(3, Axel.GetDefense());

        _fight.Turn(Friend);
        Assert.False(alert.CanInteract(Friend));
        _fight.Tokens(Axel, punch: 2, kick: 1, grapple: 1);
        _fight.Interact(alert);

        Assert.Equal((1, false), (Axel.GetDefense(), Friend.CanPerformAction()));
        Assert.Empty(Axel.GetCardsInThreatArea());
    }
}
