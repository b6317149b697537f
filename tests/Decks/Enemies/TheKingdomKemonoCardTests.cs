/*
 * Exercises the boss Kemono, whose cards gather power and release it as attacks. A test usually
 * lays a card out with a given power, sets five dice for the expected attack, triggers the card,
 * and compares the power left with the wounds dealt. Starting powers are picked just below or
 * above the point where a card fires. The shared `_fight` and the constructor's places, Hero three
 * spaces from the boss and Friend far off, decide who is in reach.
 */
using static Ostrovane.Decks.TheKingdomKemonoCard.CardRef;

namespace Ostrovane.Tests;

public sealed class TheKingdomKemonoCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Kemono, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    public TheKingdomKemonoCardTests() => _fight.Place(Hero, 5, 0).Place(Friend, 11, -6).Place(Boss, 5, 3);

    private FighterModel Hero => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    /// <summary>Four dice, and one for MUTANT PROWESS, which is in play from the start.</summary>
    private const string FiveDice = "punch punch kick kick grapple";

    [Fact]
    public void A_fighter_whom_kemono_misses_feeds_the_surge_until_it_bursts()
    {
        _fight.Place(Hero, 5, 1).InPlay(UncontrollableSurge, power: 9);
        _fight.Run(Task.CompletedTask);
        _fight.SaveAndContinue();
        var surge = _fight.Card(UncontrollableSurge);

        // Kemono's attack takes the first five dice and wounds Hero, who is in range. Friend, who
        // is missed, must feed the surge: 9 + 1 makes 10, it bursts, and the other five dice hit
        // both. That is ten wounds for Hero and five for Friend.
        _fight.Dice($"{FiveDice} {FiveDice}").Activate(Boss, "MAX, increase KEMONO's power or defense?", "POWER", surge);

        Assert.Equal((10, 5, 0), (Hero.GetWounds(), Friend.GetWounds(), surge.GetPower()));
    }

    /// <summary>
    /// An activation adds two power, and ten bursts. So 3 becomes 5 and is kept or grounded, 8
    /// becomes 10 and leaves nothing to ask about (null), and 9 becomes 11, which leaves 1 after
    /// the burst.
    /// </summary>
    [Theory]
    [InlineData(3, "", false, 5, 0)]
    [InlineData(3, "", true, 0, 2)]
    [InlineData(8, FiveDice, null, 0, 5)]
    [InlineData(9, FiveDice, false, 1, 5)]
    public void The_nearest_fighter_may_ground_what_the_surge_keeps(int power, string dice, bool? isGrounded, int left, int wounds)
    {
        var surge = _fight.InPlay(UncontrollableSurge, power: power);

        _fight.Dice(dice).Activate(surge, isGrounded switch { true => [Hero], false => ["DONE"], null => [] });

        Assert.Equal((left, wounds), (surge.GetPower(), Hero.GetWounds()));
    }

    [Fact]
    public void The_prowess_strikes_everybody_every_fourth_turn()
    {
        var prowess = _fight.Card(MutantProwess);
        // Three activations build power without any dice being set. The fourth strikes both
        // fighters whatever their distance and drops the power to zero.
        for (var turn = 0; turn < 3; turn++)
            _fight.Activate(prowess);

        _fight.Dice(FiveDice).Activate(prowess);

        Assert.Equal((0, 5, 5), (prowess.GetPower(), Hero.GetWounds(), Friend.GetWounds()));
    }

    /// <summary>
    /// Hero is three spaces away. Power 0 and 2 fall short, so the card just gains one. Power 4
    /// reaches him, pays three for the distance and keeps one.
    /// </summary>
    [Theory]
    [InlineData(0, "", 1, 0)]
    [InlineData(2, "", 3, 0)]
    [InlineData(4, FiveDice, 1, 5)]
    public void The_lashes_reach_as_far_as_their_power_and_pay_for_the_distance(int power, string dice, int left, int wounds)
    {
        var lashes = _fight.InPlay(CracklingLashes, power: power);

        _fight.Dice(dice).Activate(lashes);

        Assert.Equal((left, wounds), (lashes.GetPower(), Hero.GetWounds()));
    }

    [Fact]
    public void The_grab_attacks_only_whom_it_pulls_in()
    {
        _fight.Place(Friend, 5, 4);

        _fight.Dice(FiveDice).Reveal(StaticGrab);
        // Hero is dragged from three spaces away to the boss's side and hit. Friend already stands
        // beside the boss, is not pulled, and stays unhurt.
        Assert.Equal(((5, 2), 5, 0, 0), (_fight.At(Hero), Hero.GetWounds(), Friend.GetWounds(), Boss.GetDefense()));

        // Now both are adjacent and there is nobody to pull, so the boss takes three tokens
        // instead.
        _fight.Reveal(StaticGrab);
        Assert.Equal((3, 2), (Boss.GetDefense(), Boss.GetDeck().GetDiscardedCards().Count));
    }

    [Fact]
    public void The_currents_take_a_card_or_power_and_bring_back_the_last_tactic_when_there_is_none()
    {
        var (first, second) = (_fight.InPlay(KyoryuCard.CardRef.Shockwave), _fight.InPlay(KyoryuCard.CardRef.OraBakudan));
        var prowess = _fight.Card(MutantProwess);

        _fight.Reveal(ElectricalCurrents, "Add 1 power or discard 1 card?", "DISCARD", first, prowess);
        Assert.Equal(1, prowess.GetPower());

        // Without the prowess no card is left to take power, so the tactic from the discard pile
        // comes back into play. The log check makes sure that it returns without being revealed
        // again.
        _fight.Run(prowess.Discard());
        _fight.Discarded(CracklingLashes);
        _fight.Reveal(ElectricalCurrents, second);
        Assert.Equal(["KEMONO", "CRACKLING LASHES"], Boss.GetCardsInPlayArea().Select(card => card.GetDisplayName()));
        Assert.DoesNotContain("CRACKLING LASHES Revealed", _fight.Log);
    }
}
