/*
 * Drives dolls, soldiers and generals through their activations and checks where they stop, whom
 * they wound and which tokens they hold. Kemono merely supplies the enemy side, so the constructor
 * puts him at a far corner. Tests place the minion and the two fighters at chosen distances, set
 * the dice, activate, and read the board.
 */
using static Ostrovane.Decks.TheKingdomKemonoCard.CardRef;

namespace Ostrovane.Tests;

/// <summary>The minions that follow all three bosses.</summary>
public sealed class TheKingdomCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Kemono, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    public TheKingdomCardTests() => _fight.Place(Hero, 5, 0).Place(Friend, 11, -6).Place(Boss, 0, 9);

    private FighterModel Hero => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void A_doll_has_a_token_for_each_fighter_and_a_die_more_against_the_defenseless()
    {
        var doll = _fight.Minion(MarionetteDoll, 5, 1);
        _fight.Place(Friend, 5, 2).Tokens(Hero, grapple: 1);

        // Both fighters are in reach, so the target is given as an answer. Hero holds a token and
        // faces two dice; Friend has none and faces three.
        _fight.Dice("kick kick").Activate(doll, Hero);
        _fight.Dice("kick kick kick").Activate(doll, Friend);

        Assert.Equal((2, 2, 3), (doll.GetDefense(Defense.Type.Punch), Hero.GetWounds(), Friend.GetWounds()));
    }

    /// <summary>
    /// The doll walks from row 6 to row 3 both times. Hero on row 2 is then beside it, so no needle
    /// flies; on row -3 he is out of reach and takes one wound.
    /// </summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(-3, 1)]
    public void A_doll_that_reaches_nobody_throws_a_needle(int row, int wounds)
    {
        var doll = _fight.Place(Hero, 5, row).Minion(MarionetteDoll, 5, 6);

        _fight.Activate(doll);

        Assert.Equal(((5, 3), wounds), (_fight.At(doll), Hero.GetWounds()));
    }

    [Fact]
    public void A_soldier_cannot_be_exhausted_and_covers_his_side_when_he_reaches_nobody()
    {
        var (soldier, general) = (_fight.Minion(PowerSoldier, 5, 6), _fight.Minion(MountainGeneral, 1, 2));
        _fight.Place(Boss, 8, 2);
        // Both minions are exhausted, but only the general obeys: he keeps his place and his three
        // tokens. The soldier still walks four spaces and, two short of Hero, adds a token to
        // himself and to the boss.
        Hero.GetCardsInThreatArea().ForEach(card => card.SetExhausted(true));

        _fight.React(Hero);

        Assert.Equal(((5, 2), 2 + 1, 1), (_fight.At(soldier), soldier.GetDefense(), Boss.GetDefense()));
        Assert.Equal(((1, 2), 3), (_fight.At(general), general.GetDefense()));
    }

    [Fact]
    public void A_general_strikes_one_fighter_and_marches_on_the_next()
    {
        var general = _fight.Place(Hero, 5, -2).Place(Friend, 5, 6).Minion(MountainGeneral, 5, -1);

        // Hero is adjacent and takes all four dice. The general then walks four spaces towards
        // Friend, from row -1 to row 3, and gains one token.
        _fight.Dice("kick kick kick kick").Activate(general);

        Assert.Equal((4, (5, 3), 3 + 1), (Hero.GetWounds(), _fight.At(general), general.GetDefense()));
    }
}
