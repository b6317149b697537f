/*
 * Plays Kyoryu's cards in scripted fights and checks the power, wounds and positions they leave.
 * The fixture is created anew for each test, with the boss close by at (5, 1). Power is spent or
 * moved by repeating POWER once for each point and confirming with a REMOVE answer that names the
 * total. Tests that continue or take back a game fetch their cards again, since restoring creates
 * new objects.
 */
using static Ostrovane.Decks.KyoryuCard.CardRef;

namespace Ostrovane.Tests;

public sealed class KyoryuCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    public KyoryuCardTests() => _fight.Place(Kyoryu, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 1);

    private FighterModel Kyoryu => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Each_tempest_card_gives_power_and_a_second_copy_replaces_the_first()
    {
        var (first, shockwave, second) = (_fight.InPlay(GatheringStorm), _fight.InPlay(Shockwave), _fight.Hand(GatheringStorm));

        _fight.Play(second);
        Assert.True(first.IsDiscarded());
        Assert.Equal([Kyoryu.GetMainCard(), shockwave, second], Kyoryu.GetCardsInPlayArea());

        _fight.Action(Kyoryu.GetMainCard());
        // The replaced copy no longer counts: only the shockwave and the second storm give power.
        Assert.Equal(2, Kyoryu.GetPower());
    }

    [Theory]
    [InlineData(false, "hit guard", 3)]
    [InlineData(true, "hit crit guard hit", 5)]
    public void A_skystrike_closes_in_and_adds_the_power_that_is_spent(bool isUpgraded, string dice, int wounds)
    {
        _fight.Power(Kyoryu, 3);

        // Two of the three power are spent and added to the attack. The basic roll has one hit, so
        // 1 + 2 = 3 wounds; the upgraded one has two hits and a crit, so 3 + 2 = 5. The guard
        // gives the 1 defense.
        _fight.Dice(dice).Play(_fight.Hand(Skystrike, isUpgraded), (5, 0), "POWER", "POWER", "REMOVE 2");

        Assert.Equal(((5, 0), 1, 1), (_fight.At(Kyoryu), Kyoryu.GetPower(), Kyoryu.GetDefense()));
        Assert.Equal(wounds, Boss.GetWounds());
    }

    [Fact]
    public void A_skystrike_taken_back_restores_the_game()
    {
        _fight.Place(Kyoryu, 5, 0);
        var card = _fight.Hand(Skystrike);

        _fight.Play(card, "NO");

        var restored = Assert.Single(Kyoryu.GetCardsInHand());
        Assert.Equal(card.GetGuid(), restored.GetGuid());
        // The card has the same guid but is another instance, so a reference held from before the
        // play no longer belongs to the game.
        Assert.NotSame(card, restored);
        Assert.False(restored.IsDiscarded());
        Assert.Null(_fight.Game.GetCardBeingResolved());
    }

    [Fact]
    public void A_ride_strikes_each_enemy_on_the_way_once()
    {
        var card = _fight.InPlay(RidingLightning, isUpgraded: true);
        _fight.Power(Kyoryu, 3);

        // The route is given space by space. Passing the boss over several spaces still deals only
        // the 2 wounds of one strike, and the ride uses no power.
        _fight.Feint(card, Answer.Path((5, 0), (6, 0), (7, 0)));

        Assert.Equal(((7, 0), 2, 3), (_fight.At(Kyoryu), Boss.GetWounds(), Kyoryu.GetPower()));
    }

    [Fact]
    public void The_ride_passes_a_friend_and_strikes_from_his_space()
    {
        var card = _fight.InPlay(RidingLightning, isUpgraded: true);
        _fight.Place(Friend, 5, 0).Place(Boss, 4, 1).Power(Kyoryu, 2);

        _fight.Feint(card, (6, 0));

        Assert.Equal(((6, 0), (5, 0), 2), (_fight.At(Kyoryu), _fight.At(Friend), Boss.GetWounds()));
    }

    [Fact]
    public void The_disciple_leaves_play_with_its_last_power()
    {
        _fight.Exhaust(_fight.Reveal(StormsDisciple), "POWER", "POWER", "REMOVE 2");
        _fight.SaveAndContinue();
        var perk = _fight.Card(StormsDisciple);
        // Each power taken costs Kyoryu a wound, so the 8 taken in the next turn bring him from 2
        // wounds to 10 and empty the card.
        Assert.Equal((8, 2, 2), (perk.GetPower(), Kyoryu.GetPower(), Kyoryu.GetWounds()));

        _fight.StartTurn(Kyoryu);
        _fight.Exhaust(perk, [.. Enumerable.Repeat("POWER", 8), "REMOVE 8"]);
        Assert.True(Kyoryu.IsCharged());
        Assert.Equal((4, 10), (Kyoryu.GetPower(), Kyoryu.GetWounds()));
        Assert.DoesNotContain(perk, Kyoryu.GetCardsInPlayArea());
        // The empty card leaves the game altogether instead of going to the discard pile.
        Assert.Empty(Kyoryu.GetDeck().GetDiscardedCards());
    }

    [Theory]
    [InlineData(1, 1, "1 DEFENSE", 0, 1)]
    [InlineData(1, 1, "1 POWER", 1, 0)]
    [InlineData(1, 0, null, 0, 0)]
    [InlineData(0, 1, null, 0, 0)]
    [InlineData(0, 0, null, 0, 0)]
    public void The_crash_course_costs_defense_or_power(int defense, int power, string? answer, int defenseLeft, int powerLeft)
    {
        _fight.Tokens(Kyoryu, kick: defense).Power(Kyoryu, power).Threat(CrashCourse);

        // A choice is offered only when he has both defense and power. With one of them it is
        // taken without asking, and with neither nothing happens.
        _fight.React(Kyoryu, Answer.List(answer));

        Assert.Equal((defenseLeft, powerLeft), (Kyoryu.GetDefense(), Kyoryu.GetPower()));
    }
}
