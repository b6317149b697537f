/*
 * Checks the stage on which enemies poison five vats and the fighters close them again, in a fight
 * against Dmitri. Poison sets vats active directly, without any figure having to reach them, and
 * the tests then place figures at chosen distances and run a stage turn, a card or an activation
 * of Vats. The results are read from the objective cards on the board, and the game is lost once
 * the fifth vat is active.
 */
using static Ostrovane.Decks.PoisonTheWellCard.CardRef;
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;

namespace Ostrovane.Tests;

/// <summary>The vats stand on 3,6 (blue), 8,-3 (red), 8,4 (green), 3,0 (purple) and 5,2 (yellow).</summary>
public sealed class PoisonTheWellCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, StageModel.StageId.PoisonTheWell);

    /// <summary>
    /// Relies on the order of the play area: the vats card is the second one there, after index 0.
    /// </summary>
    private CardModel Vats => _fight.Stage.GetCardsInPlayArea()[1];

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_fifth_vat_loses_the_game()
    {
        // Blue is the vat left out. The boss starts two spaces from it, at 1,6, so his turn can
        // complete the five.
        Poison(Red, Green, Purple, Yellow);
        _fight.Place(_fight.Enemy, 1, 6).Place(_fight.Fighter, 8, 1);

        _fight.StageTurn("OK");

        Assert.Equal(1, _fight.Fighter.GetWounds());
        Assert.Equal((false, "All 5 VANDAL POISON VATS are active."), _fight.Result);
    }

    [Fact]
    public void No_snapshot_is_taken_while_a_boss_who_was_only_placed_poisons_a_vat()
    {
        _fight.Enemy.GetToken().SetHex(_fight.Space(5, 2), isMove: false);
        Assert.False(_fight.Game.Session.IsIdle);

        // The completed task does nothing itself. Running it lets the poisoning that the placement
        // has set off finish, with OK as the answer it waits for.
        _fight.Run(Task.CompletedTask, "OK");

        Assert.True(_fight.ObjectiveOnBoard(Yellow).IsActive());
    }

    [Fact]
    public void A_fighter_closes_only_the_active_vat_under_him()
    {
        Poison(Yellow);
        _fight.Place(_fight.Fighter, 3, 0);
        Assert.False(Vats.CanInteract(_fight.Fighter));

        _fight.Place(_fight.Fighter, 5, 2);
        _fight.Interact(Vats);

        Assert.False(_fight.ObjectiveOnBoard(Yellow).IsActive());
    }

    /// <summary>
    /// The boss starts at 8,2, and the nearest inactive vat is green at 8,4, two spaces away. A
    /// path to 7,4 brings him within one space of it, so he walks both steps. A path to 6,1 would
    /// leave him five spaces away, so he stays and has 2 defense instead.
    /// </summary>
    [Theory]
    [InlineData(7, 4, 2, 0)]
    [InlineData(6, 1, 0, 2)]
    public void In_his_activation_the_boss_does_not_stray_from_the_next_vat(int x, int y, int steps, int defense)
    {
        _fight.Place(_fight.Enemy, 8, 2);
        _fight.Place(_fight.Fighter, x - 1, y).Tokens(_fight.Enemy);
        Poison(Yellow);
        var path = _fight.Board.GetPath(_fight.Enemy.GetToken(), _fight.Space(x, y), 0);
        var boss = _fight.Enemy.GetMainCard();

        // The move has to happen between StartResolving and EndResolving, so that it counts as
        // part of the boss's own activation. A retreat along the same path is allowed in both
        // cases, even where the walk is then refused.
        _fight.Game.StartResolving(boss, "Activate");
        Assert.True(_fight.Enemy.CanMove(path, 0, retreating: true));
        _fight.Run(_fight.Enemy.GetToken().Move(path, willAttackRange: 1, retreating: false));
        _fight.Game.EndResolving(boss);

        Assert.Equal(steps, _fight.Board.GetHexDistance(_fight.Space(8, 2), _fight.Enemy.GetToken().GetHex()));
        Assert.Equal(defense, _fight.Enemy.GetDefense());
    }

    [Fact]
    public void A_boss_who_reaches_no_vat_draws_a_stage_card()
    {
        _fight.Place(_fight.Enemy, 0, 5).Stack(InfectedRat);

        _fight.Activate(Vats);

        Assert.Equal([_fight.Card(InfectedRat)], _fight.Fighter.GetCardsInThreatArea());
    }

    /// <summary>
    /// The rat bites for 1 wound in all three cases. One punch and one kick make no pair, so no
    /// answer is expected; with three kicks the player may keep them or pay two, which leaves 3 - 2
    /// = 1 and discards the rat.
    /// </summary>
    [Theory]
    [InlineData(1, null, false)]
    [InlineData(3, "SKIP", false)]
    [InlineData(3, "-2 KICK", true)]
    public void INFECTED_RAT_bites_and_is_bought_off_with_a_pair_of_tokens(int kicks, string? answer, bool isGone)
    {
        var rat = _fight.Threat(InfectedRat);
        _fight.Tokens(_fight.Fighter, punch: 1, kick: kicks);

        _fight.React(_fight.Fighter, Answer.List(answer));

        Assert.Equal((1, isGone), (_fight.Fighter.GetWounds(), rat.IsDiscarded()));
        Assert.Equal(isGone ? kicks - 2 : kicks, _fight.Fighter.GetDefense(Defense.Type.Kick));
    }

    [Fact]
    public void VANDAL_ADDICT_goes_to_the_minion_nearest_an_inactive_vat_and_may_be_his_end()
    {
        Poison(Red);
        // Anastasia stands next to the red vat, but that one is already active and does not count.
        // Boris, two spaces from the inactive green vat, is nearer to a vat that does.
        _fight.Minion(Anastasia, 8, -2).GetMainCard().SetExhausted(true);
        var addict = _fight.Minion(Boris, 10, 2);
        _fight.Place(_fight.Enemy, 0, 6).Place(_fight.Fighter, 11, 1).Health(addict, 1);
        _fight.Reveal(VandalAddict);
        _fight.Reveal(VandalAddict);

        _fight.Dice("punch punch punch punch punch").React(_fight.Fighter);

        Assert.Equal(5, _fight.Fighter.GetWounds());
        Assert.All(_fight.Cards(VandalAddict), card => Assert.True(card.IsDiscarded()));
    }

    [Fact]
    public void FAITHFUL_UNDERLINGS_poisons_the_vats_that_unengaged_minions_reach()
    {
        _fight.Place(_fight.Fighter, 9, 2);
        // Next to the fighter this minion is engaged and must stay where it is. The other one
        // starts two spaces from the purple vat, the one that becomes active.
        var engaged = _fight.Minion(Boris, 9, 3);
        _fight.Minion(Boris, 1, 0);

        _fight.Reveal(FaithfulUnderlings, "OK");

        Assert.Equal((9, 3), _fight.At(engaged));
        Assert.Equal([_fight.ObjectiveOnBoard(Purple).GetToken()!], _fight.Board.GetObjectiveTokens(onlyInactive: false, onlyActive: true));
    }

    [Fact]
    public void CITY_OF_THRALLS_needs_a_minion_and_shoots_from_afar()
    {
        _fight.Stack(InfectedRat);
        Assert.True(_fight.Reveal(CityOfThralls).IsDiscarded());
        Assert.Single(_fight.Cards(InfectedRat));

        _fight.Place(_fight.Fighter, 11, 1).Minion(Boris, 9, 1);
        // This minion starts nine spaces from the fighter and the other one two. The card goes to
        // the farther one, whose activation still wounds.
        var farthest = _fight.Minion(Boris, 2, 2);
        var card = _fight.Reveal(CityOfThralls);
        _fight.Activate(farthest);

        Assert.Equal([card], farthest.GetAttachments());
        Assert.Equal(1, _fight.Fighter.GetWounds());
    }

    [Fact]
    public void Vats_survive_undo_and_continuing()
    {
        Poison(Red);
        _fight.Place(_fight.Enemy, 2, 6).Place(_fight.Fighter, 4, 6).Hand(KyoryuCard.CardRef.Skystrike);
        _fight.Reveal(PoisonedPursuit, "OK", "SKIP");
        Assert.True(_fight.ObjectiveOnBoard(Blue).IsActive());

        _fight.Undo();
        _fight.SaveAndContinue();

        // The second token is the red vat, poisoned before the card was revealed. Blue is inactive
        // again, which lets the activation below poison it anew.
        Assert.Equal([false, true, false, false, false], _fight.Board.GetObjectiveTokens().Select(vat => vat.GetObjectiveCard()!.IsActive()));
        _fight.Activate(Vats, "OK");
        Assert.True(_fight.ObjectiveOnBoard(Blue).IsActive());
    }

    private void Poison(params CardModel.CardColor[] vats) => Array.ForEach(vats, color => _fight.ObjectiveOnBoard(color).SetActive(true));
}
