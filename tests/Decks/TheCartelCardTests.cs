/*
 * Tests Juan's deck and minions in an arena without a stage. Juan stands on (5, 0), one fighter
 * beside him on (5, 1) and the other four spaces off on (5, 4), so each attack can tell engaged
 * from near. The carbine is the first card he has in play besides his main card, and its power is
 * its ammunition.
 */
namespace Ostrovane.Tests;

public sealed class TheCartelCardTests : IDisposable
{
    private readonly Arena _arena = new(EnemyModel.BossId.Juan, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    private EnemyModel Juan => _arena.Enemy;

    private CardModel Carbine => Juan.GetCardsInPlayExceptMainCard()[0];

    public TheCartelCardTests()
    {
        _arena.Stand(Juan, 5, 0);
        _arena.Stand(_arena.Game.GetFighters()[0], 5, 1);
        _arena.Stand(_arena.Game.GetFighters()[1], 5, 4);
    }

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void Juan_unloads_on_those_who_are_near_but_not_beside_him_until_the_carbine_is_empty()
    {
        var (engaged, near) = (_arena.Game.GetFighters()[0], _arena.Game.GetFighters()[1]);
        Assert.Equal(2, Carbine.GetPower());

        // Each shot spends 1 power and deals 4 wounds to the near fighter, so two shots make 8 and
        // empty it. The third activation only reloads it to 2.
        _arena.Run(Carbine.DoActivate(null), []);
        _arena.Run(Carbine.DoActivate(null), []);
        Assert.Equal((0, 8), (engaged.GetWounds(), near.GetWounds()));
        Assert.Equal(0, Carbine.GetPower());

        _arena.Run(Carbine.DoActivate(null), []);
        Assert.Equal((2, 8), (Carbine.GetPower(), near.GetWounds()));
        Assert.False(Carbine.IsDiscardAllowed());
    }

    [Fact]
    public void Minions_near_juan_take_his_wounds()
    {
        _arena.Draw(Juan, 15);
        var ignacio = _arena.Minion(1, 4, 0);
        // Wounded beforehand so that he falls within this attack: he absorbs what he can, and 1 of
        // the 4 damage is left for Juan.
        _arena.Run(ignacio.AddWounds(3));

        _arena.Run(new Attack(Attack.Type.Direct, 4).ApplyDamage(_arena.Game, Juan));

        Assert.Equal((0, 1), (ignacio.GetHealth(), Juan.GetWounds()));
        Assert.True(ignacio.GetMainCard().IsDiscarded());
    }

    [Fact]
    public void Whoever_steps_next_to_an_alert_juan_is_shot_from_afar()
    {
        var onAlert = _arena.Draw(Juan, 16);
        var walker = _arena.Game.GetFighters()[1];
        _arena.Stand(_arena.Game.GetFighters()[0], 0, 0);
        Assert.False(onAlert.CanActivate());

        // Being put beside Juan does not set the card off, only a real move does. That is why he
        // is set back to (5, 2) and then walks in.
        _arena.Stand(walker, 5, 1);
        Assert.False(onAlert.IsDiscarded());

        _arena.Stand(walker, 5, 2);
        _arena.Run(walker.GetToken().Move([_arena.Board.GetHex(new CubeIndex(5, 1))!]));

        Assert.True(onAlert.IsDiscarded());
        Assert.Equal(4, _arena.Board.GetTokenDistance(Juan.GetToken(), walker.GetToken()));
        Assert.Equal((2, 4, 1), (Juan.GetDefense(), walker.GetWounds(), Carbine.GetPower()));
    }

    [Fact]
    public void Lucille_keeps_direct_damage_from_others_but_not_from_herself()
    {
        // She stands beside Juan, whose 2 damage is warded off entirely, while the same attack on
        // herself lands in full.
        var lucille = _arena.Minion(11, 4, 0);

        _arena.Run(new Attack(Attack.Type.Direct, 2).ApplyDamage(_arena.Game, Juan));
        _arena.Run(new Attack(Attack.Type.Direct, 2).ApplyDamage(_arena.Game, lucille));

        Assert.Equal((0, 2), (Juan.GetWounds(), lucille.GetWounds()));
    }
}
