/*
 * Checks loot cards in a fight with two neighbouring fighters, the holder at (5, 0) and a friend
 * at (5, 1), and the enemy farther off at (5, 4). The constructor sets these places before each
 * test, and the tests rely on them for moving, giving and attacking.
 */
using static Ostrovane.Decks.LootCard.CardRef;

namespace Ostrovane.Tests;

public sealed class LootCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    public LootCardTests() => _fight.Place(Holder, 5, 0).Place(Friend, 5, 1).Place(_fight.Enemy, 5, 4);

    private FighterModel Holder => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Smoke_bombs_last_for_three_moves()
    {
        var bombs = _fight.Reveal(SmokeBombs);

        // Answering DONE without a move costs nothing, so all 3 power remains. Each step below
        // then uses one, and the third discards the card.
        _fight.Discard(bombs, "DONE");
        Assert.Equal(3, bombs.GetPower());

        foreach (var step in new[] { (4, 0), (5, 0), (4, 0) })
        {
            Assert.Contains(bombs, Holder.GetCardsInLootArea());
            _fight.Discard(bombs, step);
        }
        Assert.True(bombs.IsDiscarded());
    }

    [Fact]
    public void Drinks_can_be_given_to_a_neighbour_during_the_holders_turn()
    {
        // The soda cannot be used in the friend's turn, but once the turn is the holder's it
        // passes to the friend.
        var soda = _fight.Turn(Friend).Loot(Soda);
        Assert.False(soda.CanDoSpecial());

        _fight.Turn(Holder);
        _fight.Special(soda);

        Assert.Equal(soda, Assert.Single(Friend.GetCardsInLootArea()));
    }

    [Theory]
    [InlineData(ButterflyKnife, Attack.Type.Direct, true)]
    [InlineData(Sneakers, Attack.Type.Kick, true)]
    [InlineData(Sneakers, Attack.Type.Punch, false)]
    [InlineData(LeadPipe, Attack.Type.Punch, false)]
    internal void Some_items_strengthen_an_attack(LootCard.CardRef item, Attack.Type attackType, bool helps)
    {
        // The bonus depends on the attack type: Sneakers help a kick but not a punch.
        var card = (LootCard)_fight.Loot(item);
        Assert.Equal(helps, card.CanAddAttackBonus(Holder, [Friend.GetToken()], attackType));
        Assert.False(card.CanDiscard());
    }
}
