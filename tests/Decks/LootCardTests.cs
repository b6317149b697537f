namespace Ostrovane.Tests;

public sealed class LootCardTests : IDisposable
{
    private readonly Arena _arena = new(EnemyModel.BossId.Juan, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    private FighterModel Holder => _arena.Fighter;

    public LootCardTests()
    {
        _arena.Stand(Holder, 5, 0);
        _arena.Stand(_arena.Game.GetFighters()[1], 5, 1);
        _arena.Stand(_arena.Enemy, 5, 4);
        _arena.Game.DisplayFighter(Holder);
    }

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void Smoke_bombs_last_for_three_moves()
    {
        var bombs = Card(LootCard.CardRef.SmokeBombs);

        _arena.Run(bombs.DoDiscard(), "DONE");
        Assert.Equal(3, bombs.GetPower());

        foreach (var step in new[] { "[4,0,-4]", "[5,0,-5]", "[4,0,-4]" })
        {
            Assert.Contains(bombs, Holder.GetCardsInLootArea());
            _arena.Run(bombs.DoDiscard(), step, step);
        }
        Assert.True(bombs.IsDiscarded());
    }

    [Fact]
    public void Drinks_can_be_given_to_a_neighbour_during_the_holders_turn()
    {
        var soda = Card(LootCard.CardRef.Soda);
        Assert.False(soda.CanDoSpecial());

        _arena.Refresh(Holder);
        Assert.True(soda.CanDoSpecial());
        _arena.Run(soda.DoSpecial());

        Assert.Equal(soda, Assert.Single(_arena.Game.GetFighters()[1].GetCardsInLootArea()));
    }

    [Theory]
    [InlineData(LootCard.CardRef.ButterflyKnife, Attack.Type.Direct, true)]
    [InlineData(LootCard.CardRef.Sneakers, Attack.Type.Kick, true)]
    [InlineData(LootCard.CardRef.Sneakers, Attack.Type.Punch, false)]
    [InlineData(LootCard.CardRef.LeadPipe, Attack.Type.Punch, false)]
    internal void Some_items_strengthen_an_attack(LootCard.CardRef item, Attack.Type attackType, bool helps)
    {
        var card = Card(item);
        Assert.Equal(helps, card.CanAddAttackBonus(Holder, [_arena.Game.GetFighters()[1].GetToken()], attackType));
        Assert.False(card.CanDiscard());
    }

    private LootCard Card(LootCard.CardRef kind)
    {
        var card = (LootCard)_arena.Draw(_arena.Game.GetLootDeck(), 2 * (int)kind);
        _arena.Run(card.CardRevealed(null));
        return card;
    }
}
