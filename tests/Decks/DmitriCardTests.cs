/*
 * Checks single cards of Dmitri's deck in a small arena, mostly those that load, move or spend
 * ammo, which is kept in a card's generic counter. The constructor sets up the same positions for
 * each test, and a test moves figures only where its case needs it. Card draws a card and InPlay
 * also puts it into the play area with a given amount of ammo. Run then carries out a card's task
 * with the listed answers, and the assertions compare wounds, counters and piles afterwards.
 */
namespace Ostrovane.Tests;

public sealed class DmitriCardTests : IDisposable
{
    private readonly Arena _arena = new(EnemyModel.BossId.Juan, FighterModel.FighterId.Dmitri, FighterModel.FighterId.Max);

    private FighterModel Dmitri => _arena.Fighter;

    public DmitriCardTests()
    {
        // Dmitri and the enemy stand four spaces apart and the friend five spaces from Dmitri, so
        // nobody is adjacent unless a test says so.
        _arena.Stand(Dmitri, 5, 0);
        _arena.Stand(_arena.Game.GetFighters()[1], 0, 0);
        _arena.Stand(_arena.Enemy, 5, 4);
    }

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void Ammo_can_only_be_moved_to_a_card_with_room()
    {
        var heat = InPlay(DmitriCard.CardRef.PackingHeat, ammo: 3);
        var rocket = InPlay(DmitriCard.CardRef.FireInTheHole, ammo: 1);
        // The rocket's one round leaves it no room, and there is no other card to take the ammo.
        // Once it is empty, one round moves over: 3 and 0 become 2 and 1.
        Assert.False(heat.CanExhaust());

        rocket.SetGenericCounter(0);
        Assert.True(heat.CanExhaust());
        _arena.Run(heat.DoExhaust(null), "ADD AMMO");

        Assert.Equal((2, 1), (heat.GetGenericCounter(), rocket.GetGenericCounter()));
        Assert.True(heat.IsExhausted());
    }

    /// <summary>
    /// The plain card trades one defense for one round and asks first, but only with a token to pay
    /// and with fewer than 5 rounds loaded. The upgraded card loads for free and without asking,
    /// and also stops at 5.
    /// </summary>
    [Theory]
    [InlineData(false, 4, 1, "YES", 5, 0)]
    [InlineData(false, 4, 1, "NO", 4, 1)]
    [InlineData(false, 4, 0, null, 4, 0)]
    [InlineData(false, 5, 1, null, 5, 1)]
    [InlineData(true, 4, 0, null, 5, 0)]
    [InlineData(true, 5, 0, null, 5, 0)]
    public void A_snapshot_is_loaded_at_the_start_of_a_turn(bool isUpgraded, int ammo, int defense, string? answer, int ammoAfter, int defenseAfter)
    {
        var snapshot = InPlay(DmitriCard.CardRef.Snapshot, ammo);
        snapshot.SetUpgraded(isUpgraded);
        Dmitri.AddDefense(Defense.Type.Kick, defense);

        // A null answer stands for a turn that starts without any question.
        _arena.Run(Dmitri.StartTurn(), answer == null ? [] : [answer]);

        Assert.Equal((ammoAfter, defenseAfter), (snapshot.GetGenericCounter(), Dmitri.GetDefense()));
    }

    [Fact]
    public void A_rocket_hits_friend_and_foe()
    {
        _arena.Stand(_arena.Enemy, 5, 1);
        var rocket = InPlay(DmitriCard.CardRef.FireInTheHole, ammo: 1);

        // The target is Dmitri's own space, written as cube coordinates that add up to 0. He and
        // the enemy next to him take 4 wounds each, while the friend at (0, 0) is out of reach.
        _arena.Run(rocket.DoAction(null), "[5,0,-5]");

        Assert.Equal((4, 4, 0), (Dmitri.GetWounds(), _arena.Enemy.GetWounds(), _arena.Game.GetFighters()[1].GetWounds()));
        Assert.Equal(0, rocket.GetGenericCounter());
    }

    [Fact]
    public void Heel_crush_holds_an_enemy_until_it_has_activated()
    {
        var tyrone = _arena.Minion(6, 4, 0);
        // With 20 health he survives the kick, which the card needs in order to stay attached.
        tyrone.SetMaxHealth(20);
        var heelCrush = Card(DmitriCard.CardRef.HeelCrush);
        heelCrush.SetUpgraded(true);

        _arena.Run(heelCrush.DoPlayCard(null), "DONE");
        Assert.Contains(heelCrush, tyrone.GetAttachments());
        Assert.Empty(Dmitri.GetCardsInHand());

        // Dmitri goes far off, so that the minion has somewhere to walk. The first activation
        // keeps him on his space and sends the card to Dmitri's discards; the second one moves
        // him.
        _arena.Stand(Dmitri, 5, 5);
        _arena.Run(tyrone.GetMainCard().DoActivate(null));
        Assert.Equal(new CubeIndex(4, 0), tyrone.GetToken()!.GetHex()!.GetIndex());
        Assert.Equal(heelCrush, Assert.Single(Dmitri.GetDeck().GetDiscardedCards()));

        _arena.Run(tyrone.GetMainCard().DoActivate(null));
        Assert.NotEqual(new CubeIndex(4, 0), tyrone.GetToken()!.GetHex()!.GetIndex());
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(20, 20)]
    public void Heel_crush_needs_an_enemy_that_it_has_hurt_and_not_defeated(int health, int defense)
    {
        var tyrone = _arena.Minion(6, 4, 0);
        tyrone.SetMaxHealth(health);
        tyrone.InitDefense(0, defense, 0);
        // Empties the loot deck itself, so no loot can turn up when the minion falls.
        _arena.Game.GetLootDeck().GetDeckCardIds().Clear();
        var heelCrush = Card(DmitriCard.CardRef.HeelCrush);

        _arena.Run(heelCrush.DoPlayCard(null), "DONE");

        Assert.Equal(health == 1, tyrone.GetHealth() == 0);
        Assert.Empty(tyrone.GetAttachments());
        Assert.Contains(heelCrush, Dmitri.GetDeck().GetDiscardedCards());
    }

    [Fact]
    public void A_rearmed_tactic_replaces_its_copy_and_leaves_the_turns_own_steps_alone()
    {
        _arena.Stand(_arena.Enemy, 5, 1);
        _arena.Refresh(Dmitri);
        var inPlay = InPlay(DmitriCard.CardRef.FireInTheHole, ammo: 1);
        // The second copy is needed, as the first one is already in play.
        var discarded = Card(DmitriCard.CardRef.FireInTheHole, copy: 1);
        _arena.Run(discarded.Discard());

        _arena.Run(Card(DmitriCard.CardRef.Rearm).DoPlayCard(null), "REARM: Select the Tactic card to put into play.", "PLAY CARD");

        // The order counts as well: main card first, then the rearmed copy. The old copy is
        // discarded and loses its round.
        Assert.Equal([Dmitri.GetMainCard(), discarded], Dmitri.GetCardsInPlayArea());
        Assert.Equal((true, 0), (inPlay.IsDiscarded(), inPlay.GetGenericCounter()));
        // Playing Rearm has used up the card play of the turn, but the action is still to come.
        Assert.Equal((false, true), (Dmitri.CanPlayCard(), Dmitri.CanPerformAction()));
    }

    /// <summary>
    /// Both rows turn 2 rounds into 2 damage. The plain card heals 1 and discards the Snapshot, so
    /// 5 wounds become 4; the upgraded one heals 2 and leaves the Snapshot in play with its ammo.
    /// </summary>
    [Theory]
    [InlineData(false, "Discard any cards with ammo to damage an enemy.", "DISCARD", 1, 2, 0)]
    [InlineData(true, "SOLDIER'S DISCIPLINE: Select a card with ammo to apply that amount of damage.", "USE AMMO", 2, 2, 2)]
    public void Discipline_heals_and_turns_ammo_into_damage(bool isUpgraded, string instructions, string caption, int healed, int damage, int ammoLeft)
    {
        var snapshot = InPlay(DmitriCard.CardRef.Snapshot, ammo: 2);
        _arena.Run(Dmitri.AddWounds(5));
        var discipline = Card(DmitriCard.CardRef.SoldiersDiscipline);
        discipline.SetUpgraded(isUpgraded);

        _arena.Run(discipline.DoPlayCard(null), instructions, caption, "[5,4,-9]");

        Assert.Equal((5 - healed, damage), (Dmitri.GetWounds(), _arena.Enemy.GetWounds()));
        Assert.Equal((ammoLeft, !isUpgraded), (snapshot.GetGenericCounter(), snapshot.IsDiscarded()));
    }

    private CardModel Card(DmitriCard.CardRef kind, int copy = 0) => _arena.Draw(Dmitri, kind, copy);

    private CardModel InPlay(DmitriCard.CardRef kind, int ammo)
    {
        var card = Card(kind);
        Dmitri.AddCardToPlayArea(card);
        // Set last, so that the card has this amount whatever entering the play area does to its
        // counter.
        card.SetGenericCounter(ammo);
        return card;
    }
}
