/*
 * Tests Dmitri's cards that hold ammo and the attacks that go with them, in fights where Max is
 * the friend. Boss starts four rows away, so a test that needs him close moves him first. Ammo is
 * the generic counter of a card, set when the card is put into play and read back at the end. The
 * helpers that set tokens, wounds or places return the fight and can be chained, while InPlay and
 * Hand return the card and end the chain.
 */
using static Ostrovane.Decks.DmitriCard.CardRef;

namespace Ostrovane.Tests;

public sealed class DmitriCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Dmitri, FighterModel.FighterId.Max);

    public DmitriCardTests() => _fight.Place(Dmitri, 5, 0).Place(Friend, 0, 0).Place(Boss, 5, 4);

    private FighterModel Dmitri => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Ammo_can_only_be_moved_to_a_card_with_room()
    {
        // The rocket is full with one round, so the other card has nowhere to send ammo and cannot
        // be exhausted. Emptying the rocket is all it takes to allow the move.
        var (heat, rocket) = (_fight.InPlay(PackingHeat, counter: 3), _fight.InPlay(FireInTheHole, counter: 1));
        Assert.False(heat.CanExhaust());

        rocket.SetGenericCounter(0);
        _fight.Exhaust(heat, "ADD AMMO");

        Assert.Equal((2, 1), (heat.GetGenericCounter(), rocket.GetGenericCounter()));
        Assert.True(heat.IsExhausted());
    }

    /// <summary>
    /// Loading the basic card costs one defense and is a choice; without a token, or with five
    /// rounds already loaded, nothing is asked. The upgraded card loads for free without a
    /// question, and it also stops at five.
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
        var snapshot = _fight.Tokens(Dmitri, kick: defense).InPlay(Snapshot, isUpgraded, counter: ammo);

        _fight.StartTurn(Dmitri, Answer.List(answer));

        Assert.Equal((ammoAfter, defenseAfter), (snapshot.GetGenericCounter(), Dmitri.GetDefense()));
    }

    /// <summary>
    /// The target is Dmitri's own hex. He and Boss on the neighboring hex take four wounds each,
    /// while Friend is out of range, and the single round is used up.
    /// </summary>
    [Fact]
    public void A_rocket_hits_friend_and_foe()
    {
        var rocket = _fight.Place(Boss, 5, 1).InPlay(FireInTheHole, counter: 1);

        _fight.Action(rocket, (5, 0));

        Assert.Equal((4, 4, 0), (Dmitri.GetWounds(), Boss.GetWounds(), Friend.GetWounds()));
        Assert.Equal(0, rocket.GetGenericCounter());
    }

    [Fact]
    public void Heel_crush_holds_an_enemy_until_it_has_activated()
    {
        var tyrone = _fight.Minion(TheCartelCard.CardRef.Tyrone, 4, 0);
        // Twenty health and no tokens make sure that the attack hurts Tyrone without defeating
        // him, which the attachment requires.
        var heelCrush = _fight.Health(tyrone, 20).Tokens(tyrone).Hand(HeelCrush, isUpgraded: true);

        _fight.AllDice().Play(heelCrush, "DONE");
        Assert.Contains(heelCrush, tyrone.GetAttachments());
        Assert.Empty(Dmitri.GetCardsInHand());

        // Both fighters move away so that an activation would normally make Tyrone walk. He stays
        // on his hex the first time, which also discards the card, and leaves it the second time.
        _fight.Place(Dmitri, 5, 5).Place(Friend, 6, 6);
        _fight.Activate(tyrone);
        Assert.Equal((4, 0), _fight.At(tyrone));
        Assert.Equal(heelCrush, Assert.Single(Dmitri.GetDeck().GetDiscardedCards()));

        _fight.Activate(tyrone);
        Assert.NotEqual((4, 0), _fight.At(tyrone));
    }

    /// <summary>
    /// One health means that the kick defeats him; twenty defense means that it does no harm. In
    /// both cases the card is discarded instead of attached.
    /// </summary>
    [Theory]
    [InlineData(1, 0)]
    [InlineData(20, 20)]
    public void Heel_crush_needs_an_enemy_that_it_has_hurt_and_not_defeated(int health, int defense)
    {
        var tyrone = _fight.Minion(TheCartelCard.CardRef.Tyrone, 4, 0);
        var heelCrush = _fight.Health(tyrone, health).Tokens(tyrone, kick: defense).Hand(HeelCrush);

        _fight.AllDice().Play(heelCrush, "DONE");

        Assert.Equal(health == 1, tyrone.GetHealth() == 0);
        Assert.Empty(tyrone.GetAttachments());
        Assert.Contains(heelCrush, Dmitri.GetDeck().GetDiscardedCards());
    }

    /// <summary>
    /// Both copies are the same kind of card, so the one in play must leave and lose its ammo when
    /// the discarded one enters. Playing Rearm uses the card play but leaves the action free.
    /// </summary>
    [Fact]
    public void A_rearmed_tactic_replaces_its_copy_and_leaves_the_turns_own_steps_alone()
    {
        _fight.Place(Boss, 5, 1);
        var (inPlay, discarded) = (_fight.InPlay(FireInTheHole, counter: 1), _fight.Discarded(FireInTheHole));

        _fight.AllDice().Play(_fight.Hand(Rearm), "REARM: Select the Tactic card to put into play.", discarded);

        Assert.Equal([Dmitri.GetMainCard(), discarded], Dmitri.GetCardsInPlayArea());
        Assert.Equal((true, 0), (inPlay.IsDiscarded(), inPlay.GetGenericCounter()));
        Assert.Equal((false, true), (Dmitri.CanPlayCard(), Dmitri.CanPerformAction()));
    }

    /// <summary>
    /// Two rounds deal two damage with either version. The basic card heals one and discards the
    /// Snapshot; the upgraded card heals two and leaves the Snapshot in play with its ammo.
    /// </summary>
    [Theory]
    [InlineData(false, "Discard any cards with ammo to damage an enemy.", "DISCARD", 1, 2, 0)]
    [InlineData(true, "SOLDIER'S DISCIPLINE: Select a card with ammo to apply that amount of damage.", "USE AMMO", 2, 2, 2)]
    public void Discipline_heals_and_turns_ammo_into_damage(bool isUpgraded, string instructions, string caption, int healed, int damage, int ammoLeft)
    {
        var snapshot = _fight.Wounds(Dmitri, 5).InPlay(Snapshot, counter: 2);

        _fight.Play(_fight.Hand(SoldiersDiscipline, isUpgraded), instructions, caption, Boss);

        Assert.Equal((5 - healed, damage), (Dmitri.GetWounds(), Boss.GetWounds()));
        Assert.Equal((ammoLeft, !isUpgraded), (snapshot.GetGenericCounter(), snapshot.IsDiscarded()));
    }
}
