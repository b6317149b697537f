/*
 * Checks the numbers a figure keeps: defense tokens, wounds, power and charge, and the order in
 * which cards may change an attack or a wound. Tests call the figure directly and compare the
 * result, often together with the log lines, since these show the single steps behind a total.
 * Plain figures have an empty deck; the power test uses the real fighter of the game.
 */
namespace Ostrovane.Tests;

public sealed class CharacterModelTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();

    public void Dispose() => _test.Dispose();

    [Fact]
    public async Task Tokens_of_any_kind_are_spent_punch_first()
    {
        var figure = new TestFigure(_test.Game, 0);
        figure.AddDefense([1, 0, 3]);

        // One punch and three grapple tokens cover 4 of the 5, so 1 is returned as not covered.
        // The kind with no tokens leaves no log line.
        var rest = await figure.RemoveDefense(5, true);

        Assert.Equal(1, rest);
        Assert.Equal([0, 0, 0], figure.GetAllDefense());
        Assert.Equal(["Punch Defense +1", "Grapple Defense +3", "Punch Defense -1", "Grapple Defense -3"], Actions());
    }

    [Fact]
    public async Task A_card_has_its_say_once_when_one_before_it_leaves_meanwhile()
    {
        var (figure, attack) = (new TestFigure(_test.Game, 0), new Attack(Attack.Type.Kick, 9));
        var leaving = Armor(4, () => Task.CompletedTask);
        figure.AddCardToPlayArea(leaving);
        figure.AddCardToPlayArea(Armor(1, leaving.Discard));

        await figure.ModifyAttackAsDefender(attack);

        // The card with 1 is asked first and discards the other before its turn, so 9 - 1 = 8 is
        // left. A result of 7 would mean that it was asked again after the list had shrunk.
        Assert.Equal(9 - 1, attack.GetDamage());

        TestCard Armor(int amount, Func<Task> then) => new(_test.Game)
        {
            Attacked = incoming =>
            {
                incoming.RemoveDamage(Attack.Type.Kick, amount);
                return then();
            },
        };
    }

    [Theory]
    [InlineData(1, 3, 2)]
    [InlineData(2, 3, 2)]
    [InlineData(0, 1, 1)]
    public void A_limit_cuts_what_a_figure_gains(int held, int gained, int expected)
    {
        var figure = new TestFigure(_test.Game, 0);
        figure.AddDefense(Defense.Type.Kick, held);
        // The limit is 2: holding 1 and gaining 3 gives 2, holding 2 gives no more, and 0 + 1
        // stays below it.
        figure.SetDefenseLimit(Defense.Type.Kick, 2);

        figure.AddDefense(Defense.Type.Kick, gained);

        Assert.Equal(expected, figure.GetDefense());
    }

    [Theory]
    [InlineData(1, 1, 0, 1, false)]
    [InlineData(1, 1, 0, 2, true)]
    [InlineData(3, 0, 0, 2, true)]
    public void The_player_chooses_only_between_kinds(int punch, int kick, int grapple, int amount, bool isAutomatic)
    {
        var figure = new TestFigure(_test.Game, 0);
        figure.AddDefense([punch, kick, grapple]);

        // One punch and one kick against an amount of 1 is a real choice. An amount of 2 takes
        // both, and with punches alone it does not matter which go.
        Assert.Equal(isAutomatic, figure.CanAutoRemoveDefenseTokens(amount));
    }

    [Fact]
    public async Task Each_main_card_sees_the_wounds_that_the_one_before_it_left()
    {
        var figure = new TestFigure(_test.Game, 0);
        figure.SetMaxHealth(4);
        _test.Game.GetMainCards().AddRange([new Shield(_test.Game, 1), new Shield(_test.Game, 2)]);

        await figure.AddWounds(0);
        await figure.AddWounds(3);
        await figure.AddWounds(9);

        Assert.Equal(0, figure.GetHealth());
        // The shields work in turn: 3 becomes 2 and then 0, and 9 becomes 8 and then 6. If the
        // second saw the original 9, the log would say 7. Three calls give two lines, so one of
        // the two without wounds is not logged. Health stops at 0 although 6 exceeds the 4 it had.
        Assert.Equal(["Wounds +0", "Wounds +6"], Actions());
    }

    [Fact]
    public async Task Power_charges_a_fighter_and_a_spent_charge_may_be_followed_by_the_next()
    {
        var kyoryu = _test.Fighter;
        await kyoryu.AddPower(4);
        await kyoryu.AddPower(3);
        // A charge costs 6 power: 4 + 3 = 7 gives the charge and leaves 1.
        Assert.Equal((true, 1), (kyoryu.IsCharged(), kyoryu.GetPower()));

        // Power rises to 7 but the fighter is already charged, so it is kept. Spending the charge
        // then buys the next one at once and leaves 1 again.
        await kyoryu.AddPower(6);
        kyoryu.RemoveCharged();
        Assert.Equal((true, 1), (kyoryu.IsCharged(), kyoryu.GetPower()));

        // Power stops at 0, so the log shows -1 and not -5.
        await kyoryu.AddPower(-5);
        kyoryu.AddDefense(Defense.Type.Punch, 3);
        await kyoryu.RemoveDefense(Defense.Type.Punch, 1, false);
        // Two punch tokens are left of the three, so two are spent instead of four, and with this
        // flag each gives one power. The call before passed false and gave none.
        await kyoryu.RemoveDefense(Defense.Type.Punch, 4, true);
        Assert.Equal(2, kyoryu.GetPower());
        Assert.Equal(
            [
                "Power +4", "Power +3", "Charge gained", "Power -6", "Power +6", "Charge spent", "Charge gained", "Power -6",
                "Power -1", "Punch Defense +3", "Punch Defense -1", "Punch Defense -2", "Power +2",
            ],
            Actions());
    }

    // What the log tells after the name of the figure; its first line only says that the game has begun.
    private IEnumerable<string> Actions() => _test.Log.Skip(1).Select(line => line[(line.IndexOf(' ') + 1)..]);

    private sealed class Shield(GameManager game, int strength) : CardModel(game, 1, CardType.Gear, true)
    {
        public override string GetRefName() => "Shield";
        public override string GetDisplayName() => "SHIELD";
        /// <summary>
        /// Takes its strength off the wounds it is handed, which are those the previous card left,
        /// and never returns less than 0.
        /// </summary>
        public override Task<int> HandleCharacterWounded(CharacterModel character, int wounds) => Task.FromResult(Math.Max(0, wounds - strength));
    }
}
