/*
 * Tests Megan's cards, her main action, her perk and her penalty against a boss, with a second
 * fighter in the game. The constructor puts the boss next to Megan and the friend far away, and
 * tests move them when range matters. Cards come either from Card, which only draws them, or from
 * InPlay, which also lays them in her play area, and Run then carries out their effects with the
 * given answers.
 */
namespace Ostrovane.Tests;

public sealed class MeganCardTests : IDisposable
{
    private readonly Arena _arena = new(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Megan, FighterModel.FighterId.Max);

    private FighterModel Megan => _arena.Fighter;

    private FighterModel Friend => _arena.Game.GetFighters()[1];

    private EnemyModel Boss => _arena.Enemy;

    public MeganCardTests()
    {
        _arena.Stand(Megan, 5, 3);
        _arena.Stand(Friend, 0, 0);
        _arena.Stand(Boss, 5, 2);
    }

    public void Dispose() => _arena.Dispose();

    [Theory]
    [InlineData(false, "Added 2 General damage")]
    [InlineData(true, "Added 2 Direct damage")]
    public void Resolve_grows_with_each_kind_of_chi_card_in_play(bool isUpgraded, string added)
    {
        // Two copies of one chi card and one of another make two kinds, hence 2 added damage
        // rather than 3. The card drawn after the loop stays out of play and must not raise the
        // count.
        foreach (var card in new[] { Card(MeganCard.CardRef.ProjectedChi), Card(MeganCard.CardRef.ProjectedChi, copy: 1), Card(MeganCard.CardRef.BarrierOfWill) })
            _arena.Run(card.DoPlayCard(null));
        Card(MeganCard.CardRef.StageDive);
        var resolve = Card(MeganCard.CardRef.FocusedResolve);
        resolve.SetUpgraded(isUpgraded);

        _arena.Run(resolve.DoPlayCard(null));

        // The log pins down the added damage and its type, while the wounds only get a lower limit
        // of 2, because the attack may deal more than the bonus.
        Assert.Contains(added, _arena.Game.GetLog().GetLogs(isChronological: true));
        Assert.InRange(Boss.GetWounds(), 2, Boss.GetMaxHealth());
    }

    [Theory]
    [InlineData(false, 1, 2)]
    [InlineData(true, 2, 0)]
    public void Her_action_channels_one_chi_card_or_all_of_them_once_she_is_charged(bool isCharged, int channeled, int chargeLeft)
    {
        var (chi, barrier) = (InPlay(MeganCard.CardRef.ProjectedChi), InPlay(MeganCard.CardRef.BarrierOfWill));
        _arena.Run(Megan.AddWounds(3));
        // With 4 power Megan becomes charged, which lets her channel both cards and leaves 0
        // power. With 2 she stays uncharged, channels one card and keeps her power. Either way the
        // cards remain in play and her wounds drop from 3 to 2.
        _arena.Run(Megan.AddPower(isCharged ? 4 : 2));

        _arena.Run(Megan.GetMainCard().DoAction(null), [.. Enumerable.Repeat("CHANNELED", channeled)]);

        // Splitting gives one piece more than there are matches, so two channelled cards yield
        // three pieces and a count of 2.
        Assert.Equal(channeled, _arena.Game.GetLog().GetLogs(isChronological: true).Split("Special").Length - 1);
        Assert.Equal([Megan.GetMainCard(), chi, barrier], Megan.GetCardsInPlayArea());
        Assert.Equal((2, false, chargeLeft), (Megan.GetWounds(), Megan.IsCharged(), Megan.GetPower()));
    }

    [Fact]
    public void A_gale_turns_chi_cards_into_damage_but_only_against_somebody()
    {
        var cards = new[] { InPlay(MeganCard.CardRef.ProjectedChi), InPlay(MeganCard.CardRef.BarrierOfWill) };
        // At (5, 0) the boss is three spaces from Megan at (5, 3), out of the card's reach. The
        // task must then be complete at once, since a pending question would keep it open.
        _arena.Stand(Boss, 5, 0);
        Assert.True(Card(MeganCard.CardRef.GaleForce).DoPlayCard(null).IsCompletedSuccessfully, "Without a target nothing is asked.");

        _arena.Stand(Boss, 5, 2);
        // With 9 defense of each type the boss shrugs off ordinary hits, so the 2 wounds match the
        // two discarded cards.
        Boss.AddDefense([9, 9, 9]);
        _arena.Run(Card(MeganCard.CardRef.GaleForce, copy: 1).DoPlayCard(null), "Discard any Chi cards for GALE FORCE.", "DISCARD", "DISCARD");

        Assert.All(cards, card => Assert.True(card.IsDiscarded()));
        Assert.Equal(2, Boss.GetWounds());
    }

    [Fact]
    public void A_gale_does_not_ask_for_chi_cards_against_a_fallen_enemy()
    {
        _arena.Game.GetLootDeck().GetDeckCardIds().Clear();
        _arena.Stand(Boss, 5, 0);
        // The boss has been moved away, so the minion is the target in reach. With 1 health he
        // falls to the gale, after which no chi card may be asked for and the one in play must
        // stay there.
        var boris = _arena.Minion(1, 5, 2);
        boris.SetMaxHealth(1);
        var dive = InPlay(MeganCard.CardRef.StageDive);
        dive.SetUpgraded(true);

        _arena.Run(Card(MeganCard.CardRef.GaleForce).DoPlayCard(null), "NO");

        Assert.Equal((0, false), (boris.GetHealth(), dive.IsDiscarded()));
    }

    [Fact]
    public void Another_fighter_can_use_her_projected_chi()
    {
        var chi = InPlay(MeganCard.CardRef.ProjectedChi);
        _arena.Stand(Friend, 5, 1);
        _arena.Refresh(Friend);
        _arena.Run(Friend.AddWounds(2));
        // The friend's defense is read after the refresh because the test only cares about the
        // change. Using the card takes one token from the boss, gives the friend one, heals one
        // wound and draws a card for the friend, not for Megan.
        var defense = Friend.GetDefense();
        Boss.AddDefense(Defense.Type.Grapple, 2);
        Assert.True(chi.CanInteract(Friend));

        _arena.Run(chi.DoInteract(Friend));

        Assert.Equal((1, defense + 1, 1), (Boss.GetDefense(), Friend.GetDefense(), Friend.GetWounds()));
        Assert.Equal((1, 0), (Friend.GetCardsInHand().Count, Megan.GetCardsInHand().Count));
    }

    [Fact]
    public void The_brotherhoods_bane_takes_gear_and_leaves_the_game()
    {
        var kevlar = _arena.Draw(Boss, 15);
        var bane = Megan.CreateCard(FighterCard.PERK_ID, true, true);
        _arena.Run(bane.CardRevealed(null));

        _arena.Run(bane.DoExhaust(null), "KICK", "PUNCH", "DONE");
        Assert.Equal(2, Megan.GetDefense());

        // The feint targets the space of the boss, (5, 2), and discards his gear. The perk then
        // leaves play without landing in Megan's discard pile, so it cannot come back from there.
        _arena.Run(bane.DoFeint(null), "[5,2,-7]", "DISCARD");
        Assert.True(kevlar.IsDiscarded());
        Assert.DoesNotContain(bane, Megan.GetCardsInPlayArea());
        Assert.Empty(Megan.GetDeck().GetDiscardedCards());
    }

    [Theory]
    [InlineData(3, 5)]
    [InlineData(2, 0)]
    public void The_big_kiss_waits_until_sera_activates_near_megan(int row, int wounds)
    {
        var sera = new AllyRivalCard(_arena.Game, (int)AllyRivalCard.CardRef.SeraOQuinn, isAlly: false);
        // Megan stands at (5, 3). From (0, 3) she is 5 spaces away and from (0, 2) she is 6, and
        // only the nearer start gives her the 5 wounds.
        _arena.Board.SpawnAllyRival((AllyRivalModel)sera.GetCharacter()!, _arena.Board.GetHex(new CubeIndex(0, row)), false);
        var kiss = Megan.CreateCard(FighterCard.PENALTY_ID, true, true);
        _arena.Run(kiss.CardRevealed(null));
        Assert.Equal([kiss], sera.GetAttachments());

        _arena.Run(kiss.DoActivate(null));

        // The penalty is used up when it wounds Megan. Otherwise it must stay attached to the
        // rival, ready for a later activation.
        Assert.Equal((wounds, wounds == 0 ? 1 : 0), (Megan.GetWounds(), sera.GetAttachments().Count));
    }

    private CardModel Card(MeganCard.CardRef kind, int copy = 0) => _arena.Draw(Megan, kind, copy);

    private CardModel InPlay(MeganCard.CardRef kind)
    {
        var card = Card(kind);
        // The card goes straight to the play area without DoPlayCard, so its effect on being
        // played does not run and asks nothing.
        Megan.AddCardToPlayArea(card);
        return card;
    }
}
