/*
 * Plays Kyoryu's cards in a small arena against one boss and checks the state they leave behind.
 * Each test puts the figures on their spaces, draws cards through the Card helper and hands the
 * resulting task to the arena's Run, whose extra strings answer the questions asked on the way.
 * The arena is built anew for each test and disposed after it, so power, wounds and piles start
 * afresh.
 */
namespace Ostrovane.Tests;

public sealed class KyoryuCardTests : IDisposable
{
    private readonly Arena _arena = new(EnemyModel.BossId.Juan, FighterModel.FighterId.Kyoryu);

    private FighterModel Kyoryu => _arena.Fighter;

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void Each_tempest_card_gives_power_and_a_second_copy_replaces_the_first()
    {
        // Two copies of one card and one other card are played. The second copy pushes the first
        // into the discard pile, so two cards stay beside the main card and its action yields 2
        // power, not 3.
        var (first, second, shockwave) = (Card(KyoryuCard.CardRef.GatheringStorm), Card(KyoryuCard.CardRef.GatheringStorm, copy: 1), Card(KyoryuCard.CardRef.Shockwave));
        foreach (var card in new[] { first, second, shockwave })
            _arena.Run(card.DoPlayCard(null));

        Assert.True(first.IsDiscarded());
        Assert.Equal([Kyoryu.GetMainCard(), second, shockwave], Kyoryu.GetCardsInPlayArea());

        _arena.Run(Kyoryu.GetMainCard().DoAction(null));
        Assert.Equal(2, Kyoryu.GetPower());
    }

    [Fact]
    public void A_skystrike_taken_back_restores_the_game()
    {
        _arena.Stand(Kyoryu, 5, 0);
        _arena.Stand(_arena.Enemy, 5, 1);
        var card = Card(KyoryuCard.CardRef.Skystrike);
        _arena.Game.CaptureGameState();

        _arena.Run(card.DoPlayCard(null), "NO");

        // The answer NO brings back the captured state with new card objects. The card must
        // therefore be recognised by its guid, as the old reference no longer belongs to the hand.
        var restored = Assert.Single(Kyoryu.GetCardsInHand());
        Assert.Equal(card.GetGuid(), restored.GetGuid());
        Assert.NotSame(card, restored);
        Assert.False(restored.IsDiscarded());
        Assert.Null(_arena.Game.GetCardBeingResolved());
    }

    [Fact]
    public void A_ride_strikes_each_enemy_on_the_way_once()
    {
        _arena.Stand(Kyoryu, 4, 0);
        _arena.Stand(_arena.Enemy, 5, 1);
        var card = Card(KyoryuCard.CardRef.RidingLightning);
        card.SetUpgraded(true);
        _arena.Run(card.DoPlayCard(null));
        _arena.Run(Kyoryu.AddPower(3));

        // The straight way from (4, 0) to (7, 0) crosses (5, 0) and (6, 0), which both touch the
        // enemy at (5, 1). He still takes a single strike of 2 wounds.
        _arena.Run(card.DoFeint(null), "[7,0,-7]", "[7,0,-7]");

        Assert.Equal(new CubeIndex(7, 0), Kyoryu.GetToken().GetHex()!.GetIndex());
        Assert.Equal(2, _arena.Enemy.GetWounds());
        Assert.Equal(3, Kyoryu.GetPower());
    }

    [Fact]
    public void The_disciple_leaves_play_with_its_last_power()
    {
        var perk = Kyoryu.CreateCard(FighterCard.PERK_ID, true, true);
        _arena.Run(perk.CardRevealed(null));

        _arena.Run(perk.DoExhaust(null), "POWER", "POWER", "REMOVE 2");
        Assert.Equal((8, 2, 2), (perk.GetPower(), Kyoryu.GetPower(), Kyoryu.GetWounds()));
        Assert.Contains(perk, Kyoryu.GetCardsInPlayArea());

        // The perk has 8 power left, so eight answers empty it and it leaves play without entering
        // the discard pile. Wounds add up to 2 + 8 = 10, while 2 + 8 power ends as a charge and 4
        // left over.
        _arena.Run(perk.DoExhaust(null), [.. Enumerable.Repeat("POWER", 8), "REMOVE 8"]);
        Assert.True(Kyoryu.IsCharged());
        Assert.Equal((4, 10), (Kyoryu.GetPower(), Kyoryu.GetWounds()));
        Assert.DoesNotContain(perk, Kyoryu.GetCardsInPlayArea());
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
        Kyoryu.AddDefense(Defense.Type.Kick, defense);
        _arena.Run(Kyoryu.AddPower(power));
        var penalty = Kyoryu.CreateCard(FighterCard.PENALTY_ID, true, true);
        _arena.Run(penalty.CardRevealed(null));

        // A choice is answered only when both defense and power are there. With one of them
        // nothing is asked and that one is lost, and with neither the penalty costs nothing.
        _arena.Run(penalty.DoActivate(null), answer == null ? [] : [answer]);

        Assert.Equal((defenseLeft, powerLeft), (Kyoryu.GetDefense(), Kyoryu.GetPower()));
    }

    private CardModel Card(KyoryuCard.CardRef kind, int copy = 0) => _arena.Draw(Kyoryu, kind, copy);
}
