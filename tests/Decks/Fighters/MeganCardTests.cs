/*
 * Scripts short fights around one fighter's deck and checks them by their outcome: wounds, tokens,
 * power and where cards end up. xUnit builds a new instance for each test case, so the
 * constructor's placement of both fighters and the boss is a fresh start, and Dispose ends that
 * fight. A test first arranges cards and figures on the shared fight, then triggers one with the
 * answers to its prompts in the order they come up, and finally asserts on the models or the log.
 */
using static Ostrovane.Decks.MeganCard.CardRef;

namespace Ostrovane.Tests;

public sealed class MeganCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Megan, FighterModel.FighterId.Max);

    public MeganCardTests() => _fight.Place(Megan, 5, 3).Place(Friend, 0, 0).Place(Boss, 5, 2);

    private FighterModel Megan => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Theory]
    [InlineData(false, "Added 2 General damage")]
    [InlineData(true, "Added 2 Direct damage")]
    public void Resolve_grows_with_each_kind_of_chi_card_in_play(bool isUpgraded, string added)
    {
        _fight.InPlay(ProjectedChi);
        _fight.InPlay(BarrierOfWill);
        // This second copy of a card already in play must not raise the bonus: the log still says
        // 2, one for each of the two kinds.
        _fight.Play(_fight.Hand(ProjectedChi));
        _fight.Turn(Megan).Hand(StageDive);

        _fight.AllDice("guard").Play(_fight.Hand(FocusedResolve, isUpgraded));

        Assert.Contains(added, _fight.Log);
        Assert.Equal(2, Boss.GetWounds());
    }

    [Theory]
    [InlineData(false, 1, 2)]
    [InlineData(true, 2, 0)]
    public void Her_action_channels_one_chi_card_or_all_of_them_once_she_is_charged(bool isCharged, int channeled, int power)
    {
        var (chi, barrier) = (_fight.InPlay(ProjectedChi), _fight.InPlay(BarrierOfWill));
        _fight.Wounds(Megan, 3).Power(Megan, power, isCharged);

        _fight.AllDice().Action(Megan.GetMainCard(), isCharged ? [chi, barrier] : [barrier]);

        // Splitting gives one part more than there are matches, so the subtraction counts how
        // often "Special" was logged.
        Assert.Equal(channeled, _fight.Log.Split("Special").Length - 1);
        Assert.Equal([Megan.GetMainCard(), chi, barrier], Megan.GetCardsInPlayArea());
        Assert.Equal((2, false, power), (Megan.GetWounds(), Megan.IsCharged(), Megan.GetPower()));
    }

    [Fact]
    public void A_gale_turns_chi_cards_into_damage_but_only_against_somebody()
    {
        var (chi, barrier) = (_fight.InPlay(ProjectedChi), _fight.InPlay(BarrierOfWill));
        _fight.Play(_fight.Place(Boss, 5, 0).Hand(GaleForce));

        // The first gale had the boss out at (5, 0) and got no answers, so both chi cards are
        // still there to discard. The tokens keep ordinary hits from blurring the result of 2
        // wounds for two cards.
        _fight.Place(Boss, 5, 2).Tokens(Boss, 9, 9, 9).Turn(Megan);
        _fight.AllDice().Play(_fight.Hand(GaleForce), "Discard any Chi cards for GALE FORCE.", chi, barrier);

        Assert.Equal((true, true, 2), (chi.IsDiscarded(), barrier.IsDiscarded(), Boss.GetWounds()));
    }

    [Fact]
    public void A_gale_does_not_ask_for_chi_cards_against_a_fallen_enemy()
    {
        var boris = _fight.Place(Boss, 5, 0).Minion(TheBrotherhoodCard.CardRef.Boris, 5, 2);
        var dive = _fight.Health(boris, 1).Tokens(boris).InPlay(StageDive, isUpgraded: true);

        _fight.AllDice().Play(_fight.Hand(GaleForce), "NO");

        Assert.Equal((0, false), (boris.GetHealth(), dive.IsDiscarded()));
    }

    [Fact]
    public void Another_fighter_can_use_her_projected_chi()
    {
        _fight.Place(Friend, 5, 1).Wounds(Friend, 2).Tokens(Boss, grapple: 2).Turn(Friend);

        _fight.Interact(_fight.InPlay(ProjectedChi));

        // The boss goes from 2 tokens to 1 and the friend from 2 wounds to 1. The drawn card must
        // reach the friend who used the card, not Megan who owns it.
        Assert.Equal((1, 1, 1), (Boss.GetDefense(), Friend.GetDefense(), Friend.GetWounds()));
        Assert.Equal((1, 0), (Friend.GetCardsInHand().Count, Megan.GetCardsInHand().Count));
    }

    [Fact]
    public void The_brotherhoods_bane_takes_gear_and_leaves_the_game()
    {
        var (kevlar, bane) = (_fight.InPlay(TheBrotherhoodCard.CardRef.TrustyKevlar), _fight.Reveal(BrotherhoodsBane));

        _fight.Exhaust(bane, "KICK", "PUNCH", "DONE");
        Assert.Equal(2, Megan.GetDefense());

        _fight.Feint(bane, Boss, kevlar);
        Assert.True(kevlar.IsDiscarded());
        Assert.DoesNotContain(bane, Megan.GetCardsInPlayArea());
        // A card that has left the game is neither in play nor in the discard pile, so both places
        // are checked.
        Assert.Empty(Megan.GetDeck().GetDiscardedCards());
    }

    [Theory]
    [InlineData(3, 5)]
    [InlineData(2, 0)]
    public void The_big_kiss_waits_until_sera_activates_near_megan(int row, int wounds)
    {
        var sera = _fight.Rival(AllyRivalCard.CardRef.SeraOQuinn, 0, row);
        var kiss = _fight.Reveal(BigKiss);
        Assert.Equal([kiss], sera.GetAttachments());

        _fight.Activate(kiss);

        // From (0, 3) Sera's activation costs Megan 5 wounds and uses up the kiss; from (0, 2)
        // nothing happens and the kiss stays attached.
        Assert.Equal((wounds, wounds == 0 ? 1 : 0), (Megan.GetWounds(), sera.GetAttachments().Count));
    }
}
