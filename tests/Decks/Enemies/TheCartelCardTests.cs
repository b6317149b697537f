/*
 * Checks the cards of the boss Juan: his carbine, his alert, and the minions that shield him. The
 * constructor puts one fighter beside him and one four spaces away, because the carbine treats the
 * two differently. Tests trigger a card, some damage or a walk on the shared `_fight` and then
 * compare wounds, power and discards. The counter class plays one alert against a fighter who
 * moves again in answer to the shot, in a fight of its own.
 */
using static Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class TheCartelCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Juan, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    public TheCartelCardTests() => _fight.Place(Juan, 5, 0).Place(Engaged, 5, 1).Place(Near, 5, 4);

    private EnemyModel Juan => _fight.Enemy;

    private FighterModel Engaged => _fight.Fighter;

    private FighterModel Near => _fight.Fighters[1];

    private CardModel Carbine => _fight.Card(FlintlockCarbine);

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Juan_unloads_on_those_who_are_near_but_not_beside_him_until_the_carbine_is_empty()
    {
        // The carbine is in play from the start with two power. Each shot costs one and wounds
        // Near for four, so two shots make eight. The third activation finds it empty and only
        // reloads it to two.
        Assert.Equal(2, Carbine.GetPower());

        _fight.Activate(Carbine);
        _fight.Activate(Carbine);
        Assert.Equal((0, 8, 0), (Engaged.GetWounds(), Near.GetWounds(), Carbine.GetPower()));

        _fight.Activate(Carbine);
        Assert.Equal((2, 8), (Carbine.GetPower(), Near.GetWounds()));
        Assert.False(Carbine.IsDiscardAllowed());
    }

    [Fact]
    public void Minions_near_juan_take_his_wounds()
    {
        var ignacio = _fight.Minion(Ignacio, 4, 0);
        // Ignacio has three health left. Of the four damage he absorbs three and falls, and the
        // remaining one reaches Juan.
        _fight.Wounds(ignacio, 3).InPlay(HumanShields);

        _fight.Damage(Juan, Attack.Type.Direct, 4);

        Assert.Equal((0, 1), (ignacio.GetHealth(), Juan.GetWounds()));
        Assert.True(ignacio.GetMainCard().IsDiscarded());
    }

    [Fact]
    public void Whoever_steps_next_to_an_alert_juan_is_shot_from_afar()
    {
        // Engaged has to leave first, as he starts beside Juan and the alert is about somebody
        // stepping there.
        var onAlert = _fight.Place(Engaged, 0, 0).InPlay(OnAlert);
        Assert.False(onAlert.CanActivate());

        // Putting the token down with `isMove: false` reaches the same space without a step, and
        // the alert must stay in play. Only the walk from (5, 2) to (5, 1) sets it off.
        Near.GetToken().SetHex(_fight.Space(5, 1), isMove: false);
        _fight.Run(Task.CompletedTask);
        Assert.False(onAlert.IsDiscarded());

        _fight.Place(Near, 5, 2);
        _fight.Walk(Near, [(5, 1)]);

        Assert.True(onAlert.IsDiscarded());
        Assert.Equal(4, _fight.Board.GetTokenDistance(Juan.GetToken(), Near.GetToken()));
        // One shot shows in all three numbers: two tokens for Juan, four wounds, and carbine power
        // down from 2 to 1.
        Assert.Equal((2, 4, 1), (Juan.GetDefense(), Near.GetWounds(), Carbine.GetPower()));
    }

    [Fact]
    public void Lucille_keeps_direct_damage_from_others_but_not_from_herself()
    {
        var lucille = _fight.Minion(Lucille, 4, 0);

        // The same two damage is dealt twice: Juan's is prevented, while Lucille's own goes
        // through.
        _fight.Damage(Juan, Attack.Type.Direct, 2);
        _fight.Damage(lucille, Attack.Type.Direct, 2);

        Assert.Equal((0, 2), (Juan.GetWounds(), lucille.GetWounds()));
    }
}

public sealed class TheCartelCardCounterTests
{
    [Fact]
    public void One_alert_fires_once_though_its_shot_is_answered_by_another_step_to_juan()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, FighterModel.FighterId.Brandon);
        fight.Crates().Place(fight.Enemy, 5, 1).Place(fight.Fighter, 5, 3).InPlay(OnAlert);
        fight.Minion(Tyrone, 5, -1);
        fight.InPlay(BrandonCard.CardRef.BiteBack);
        var stance = fight.Discarded(BrandonCard.CardRef.ViperStance);

        fight.Walk(fight.Fighter, [(5, 2)], "EXHAUST", stance, "MOVE 2", Answer.Path((5, 1), (6, 0)), "SKIP");

        // A second shot would push the wounds past those of one shot, four less one, and the
        // defense past the two tokens that a single alert gives.
        Assert.Equal((4 - 1, 2), (fight.Fighter.GetWounds(), fight.Enemy.GetDefense()));
    }
}
