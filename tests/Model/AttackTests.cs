/*
 * Checks attacks from both sides, the movement of minions and bonus actions on a board that holds
 * one fighter at (2, 2) and one boss at (9, 2). Tests add minions with known defense tokens, start
 * an effect as a task and let Wait or Advance run the game until it ends or asks the player
 * something. One AttackCard serves two roles: its inherited methods carry out attacks and moves,
 * and, attached to a minion, its Hook runs in the middle of an attack on that minion. Tokens and
 * damage are written as comma-separated numbers in the order of their enums.
 */
using Ostrovane.Tests.Engine;

namespace Ostrovane.Tests;

public sealed class AttackTests : IDisposable
{
    private readonly TestGame _test = TestGame.StartOnEmptyBoard();
    private readonly FighterModel _fighter;
    private readonly AttackCard _card;

    public AttackTests()
    {
        _fighter = _test.AddFighter(2, 2);
        _fighter.SetMaxHealth(20);
        _test.AddBoss(9, 2);
        _card = new AttackCard(_test.Game);
    }

    public void Dispose() => _test.Dispose();

    // Tokens held, damage (punch, kick, grapple, general, direct), wounds, tokens left.
    [Theory]
    [InlineData("2,2,0", "1,0,0,3,0", 0, "0,0,0")]
    [InlineData("0,0,3", "0,0,0,2,0", 0, "0,0,1")]
    [InlineData("1,0,2", "2,1,1,0,2", 4, "0,0,1")]
    [InlineData("0,1,1", "0,0,0,5,0", 3, "0,0,0")]
    public void A_minion_blocks_what_it_can(string held, string damage, int wounds, string left)
    {
        // In the third row one punch token stops one of two punches, the kick meets no token, one
        // of two grapple tokens stops the grapple, and direct damage is not blocked: 1 + 1 + 0 + 2
        // = 4 wounds. General damage may use up tokens of any kind.
        var minion = AddMinion(3, 2, held);
        var attack = CreateAttack(damage);

        _test.Wait(attack.ApplyDamage(_test.Game, minion));

        Assert.Equal((wounds, left), (minion.GetWounds(), string.Join(',', minion.GetAllDefense())));
        Assert.Equal(Numbers(held).Zip(Numbers(left), (before, after) => before - after), attack.GetDefenseSpent());
    }

    [Fact]
    public void The_player_chooses_which_kinds_a_minion_spends_on_general_damage()
    {
        var minion = AddMinion(3, 2, "1,2,0");
        var hit = CreateAttack("0,0,0,2,0").ApplyDamage(_test.Game, minion);

        // Three tokens of two kinds against two damage leave a choice, so the attack waits for the
        // popup. It is therefore not awaited yet, and the game must advance before the popup can
        // be found.
        _test.Advance();
        var kicks = _test.Host.Scene.Root.InChildren<DefenseTokenPopup>()!._tokens[(int)Defense.Type.Kick];
        for (var i = 0; i < 2; i++)
        {
            _test.Host.Input.Down(kicks.WorldPosition);
            _test.Host.Input.Up(kicks.WorldPosition);
        }

        _test.Advance().Tap("DONE").Wait(hit);

        Assert.Equal(0, minion.GetWounds());
        Assert.Equal([1, 0, 0], minion.GetAllDefense());
    }

    [Fact]
    public void A_minion_falls_once_and_leaves_loot_to_who_acts()
    {
        var minion = AddMinion(3, 2, "0,0,0");
        minion.SetMaxHealth(2);
        _fighter.SetBonusAction(true);

        _test.Wait(minion.AddWounds(1));
        Assert.False(minion.GetMainCard().IsDiscarded());
        _test.Wait(minion.AddWounds(5));
        // The minion has already fallen, so neither more wounds nor a second defeat may add
        // another loot draw.
        _test.Wait(minion.AddWounds(1));
        _test.Wait(minion.DefeatMinion());

        Assert.True(minion.GetMainCard().IsDiscarded());
        Assert.Equal([_fighter], _test.Game.GetLootDraws());
        Assert.DoesNotContain(minion.GetToken(), _test.Advance(5).Board.GetTokens());
    }

    [Fact]
    public void An_attack_on_several_enemies_hits_each_by_itself_and_shows_all_at_once()
    {
        var guarded = AddMinion(3, 2, "3,0,0");
        var open = AddMinion(2, 3, "0,0,0");
        AddMinion(6, 2, "0,0,0");
        var bonus = new Attack(Attack.Type.Direct, 1);
        var isDeferred = false;
        open.AddAttachedCard(_card);
        // The hook sees the deferral while the attack on this minion is being resolved; by the
        // time the attack returns, it has been lifted again.
        _card.Hook = () => isDeferred = _test.Board.IsTokenStatChangesDeferred();

        var targets = _test.Wait(_card.DoFighterDiceAttack(_fighter, 0, 1, Attack.Type.Punch, 2, bonus));

        Assert.Equal([guarded.GetToken()!, open.GetToken()!], targets);
        // The dice are not fixed, so the two minions are compared with each other. Tokens spent
        // plus wounds taken must equal the wounds of the minion without tokens: if 3 damage came
        // in and 2 were blocked, guarded has 1 wound and 1 token, and 1 + 3 - 1 = 3.
        Assert.Equal(open.GetWounds(), guarded.GetWounds() + 3 - guarded.GetDefense());
        Assert.All(targets, token => Assert.True(_fighter.HasBeenTargeted(token) && !token.IsTargeted()));
        Assert.True(isDeferred && !_test.Board.IsTokenStatChangesDeferred());
    }

    [Fact]
    public void A_blow_that_wounds_nobody_is_softer_but_a_shot_is_not()
    {
        var guarded = AddMinion(3, 2, "4,0,0");
        var open = AddMinion(2, 3, "0,0,0");
        var speaker = new TestSpeaker(_test.Host);
        _test.Host.Audio.Device = speaker;

        // Guarded is hit four times for 1 punch and holds exactly four punch tokens, so none of
        // these hits wounds it.
        _test.Wait(CreateAttack("1,0,0,0,0").ApplyDamage(_test.Game, open));
        _test.Wait(CreateAttack("1,0,0,0,0").ApplyDamage(_test.Game, guarded));
        Strike(open, guarded);
        Strike(guarded);
        _test.Wait(new Attack(Attack.Type.Punch, 1, SoundManager.Effect.Pistol).ApplyDamage(_test.Game, guarded));

        var volumes = speaker.Streams.Select(stream => stream.Volume / speaker.Streams[0].Volume);
        // Volumes are taken relative to the first sound and turned into decibels. Five sounds are
        // expected for five attacks: the strike on two minions plays one, at full volume because
        // one of them is wounded.
        Assert.Equal([0, -4, 0, -4, 0], volumes.Select(volume => MathF.Round(20 * MathF.Log10(volume), 1)));

        void Strike(params MinionModel[] targets) =>
            _test.Wait(_card.ResolveFighterAttackResult(_fighter, [.. targets.Select(target => target.GetToken()!)], CreateAttack("1,0,0,0,0")));
    }

    [Fact]
    public void A_failing_effect_leaves_no_marks_behind()
    {
        var minion = AddMinion(3, 2, "0,0,0");
        minion.AddAttachedCard(_card);
        _card.Hook = () => throw new InvalidOperationException("broken");

        // Wait has to rethrow the hook's own exception, since Assert.Throws accepts no other type,
        // not even a wrapper around it.
        Assert.Throws<InvalidOperationException>(() =>
            _test.Wait(_card.ResolveFighterAttackResult(_fighter, [minion.GetToken()!], CreateAttack("1,0,0,0,0"))));

        Assert.False(minion.GetToken()!.IsTargeted());
        Assert.False(_test.Board.IsTokenStatChangesDeferred());
    }

    [Fact]
    public void Enemies_attack_only_who_is_in_range()
    {
        var minion = AddMinion(4, 2, "0,0,0");
        var bonus = new Attack(Attack.Type.Direct, 1);

        // Minion and fighter stand two columns apart, so a range that ends at 1 finds nobody and
        // one that ends at 2 finds the fighter.
        Assert.Empty(_test.Wait(_card.DoEnemyDiceAttack(minion, 1, 1, 2, bonus)));
        Assert.Equal([_fighter.GetToken()], _test.Wait(_card.DoEnemyDiceAttack(minion, 1, 2, 2, bonus)));

        Assert.Equal(3, _fighter.GetWounds());
    }

    // Columns between minion and fighter, movement, range at which it stops; columns left.
    [Theory]
    [InlineData(6, 3, 1, 3)]
    [InlineData(3, 3, 1, 1)]
    [InlineData(5, 4, 3, 3)]
    [InlineData(2, 3, 2, 2)]
    public void A_minion_advances_until_the_fighter_is_in_range(int distance, int movement, int range, int left)
    {
        // The fighter stands in column 2. The minion stops at the range or when its movement runs
        // out: from 6 with movement 3 it gets to 3, from 5 with movement 4 it stops at 3 after two
        // steps, and from 2 with range 2 it stays.
        var token = AddMinion(2 + distance, 2, "0,0,0").GetToken()!;
        _card.SetToken(token);

        _test.Wait(_card.AdvanceWithinRangeClosestFighter(movement, range, range));

        Assert.Equal(left, _test.Board.GetTokenDistance(token, _fighter.GetToken()));
    }

    [Fact]
    public void A_minion_retreats_straight_away_as_far_as_it_is_free()
    {
        var token = AddMinion(3, 2, "0,0,0").GetToken()!;
        AddMinion(6, 2, "0,0,0");

        // Away from the fighter, columns 4 and 5 are free and column 6 is taken, so two of the
        // three steps are made. The second call has nowhere to go.
        Assert.Equal(2, _test.Wait(_card.Retreat(token, 3)));
        Assert.Equal(0, _test.Wait(_card.Retreat(token, 3)));

        Assert.Same(_test[5, 2], token.GetHex());
    }

    [Fact]
    public void A_bonus_action_is_chosen_and_then_over()
    {
        var bonus = _card.PerformBonusAction(_fighter);
        _test.Advance();
        Assert.True(_fighter.CanPerformAction());

        _test.Tap("DEFEND").Wait(bonus);

        Assert.Equal(2, _fighter.GetDefense());
        Assert.False(_fighter.CanPerformAction());
    }

    [Fact]
    public void A_bonus_action_that_is_broken_off_is_over_too()
    {
        var bonus = _card.PerformBonusAction(_fighter);
        _test.Advance();

        // Clearing the popups ends the open question, which reaches the waiting task as an
        // AbortedException.
        _test.Game.ClearPopups();
        Assert.Throws<AbortedException>(() => _test.Wait(bonus));

        Assert.False(_fighter.CanPerformAction());
    }

    private MinionModel AddMinion(int x, int y, string defense)
    {
        var minion = _test.AddMinion(x, y);
        // Enough health that a minion survives the hits here, unless a test lowers the limit
        // itself.
        minion.SetMaxHealth(30);
        minion.AddDefense(Numbers(defense));
        return minion;
    }

    private static Attack CreateAttack(string damage)
    {
        // The text needs one number for each attack type, in enum order; a shorter one ends in an
        // IndexOutOfRangeException.
        var attack = new Attack();
        foreach (var type in Enum.GetValues<Attack.Type>())
            attack.AddDamage(type, Numbers(damage)[(int)type]);
        return attack;
    }

    private static int[] Numbers(string text) => [.. text.Split(',').Select(int.Parse)];

    private sealed class AttackCard(GameManager game) : CardModel(game, 1, CardType.Gear, true)
    {
        public Action? Hook { get; set; }

        public override string GetRefName() => "Attack";
        public override string GetDisplayName() => "ATTACK";

        public override Task ModifyIncomingAttack(Attack attack)
        {
            // An exception from the hook leaves here directly, before any task has been returned.
            Hook?.Invoke();
            return Task.CompletedTask;
        }
    }
}
