/*
 * Exercises the stage's three machines: belts that carry whatever lies on them, buzzsaws that
 * wound for 4 at a belt's end, and bombs whose power grows until they explode. The belts card
 * keeps the crates taken by the saws in its generic counter, and SPECIAL_DELIVERY puts them back
 * on the board. Tests arm bombs through Arm or place figures by coordinate, then activate the
 * stage, the belts or a bomb with scripted answers. Several save and reload midway, because bombs,
 * counters and a fallen fighter must outlast that.
 */
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;
using static Ostrovane.Decks.VurivOvarurozavoCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;

namespace Ostrovane.Tests;

/// <summary>The first belt runs from 6,-2 into the buzzsaw on 10,-2. The bombs lie on 3,5 (blue), 11,-3 (red) and 5,-1 (purple).</summary>
public sealed class VurivOvarurozavoCardTests : IDisposable
{
    /// <summary>
    /// Not readonly, because one test disposes this fight and builds another with a different
    /// fighter. Dispose then closes the one held last.
    /// </summary>
    private Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, StageModel.StageId.VurivOvarurozavo);

    private CardModel Belts => _fight.Card(ConveyorBelts);

    private FighterModel Fighter => _fight.Fighter;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_third_explosion_loses_the_game()
    {
        Arm(Blue, power: 3);
        Arm(Red, power: 3);
        Arm(Purple, power: 2);
        _fight.Place(Fighter, 4, -2);
        // A bomb at power 3 explodes on this activation, so blue and red need two OKs while purple
        // only climbs from 2 to 3. It goes off on the next one and hits the fighter, who is two
        // spaces from it but seven from each of the others.
        _fight.Activate(_fight.Stage, "OK", "OK");
        Assert.Equal((0, null), (Fighter.GetWounds(), _fight.Result));

        _fight.Activate(_fight.Stage, "OK");

        Assert.Equal(5, Fighter.GetWounds());
        Assert.Equal((false, "3 TIME BOMBS have exploded."), _fight.Result);
    }

    [Fact]
    public void A_bomb_lures_an_enemy_who_has_not_moved_in_this_round_and_is_armed_by_him()
    {
        var bomb = _fight.ObjectiveOnBoard(Blue);
        // The walk uses up his movement for this round, so the lure must fail at first. EndRound
        // makes him available again.
        _fight.Walk(_fight.Enemy, [(4, 6)]);
        _fight.Activate(bomb);
        Assert.False(bomb.IsActive());

        _fight.EndRound();
        _fight.Activate(bomb);

        Assert.True(bomb.IsActive());
    }

    /// <summary>
    /// Card 14 shows A, B and C by itself, so with the C of card 10 two cards are enough. In the
    /// first row three cards show three different wires and nothing matches.
    /// </summary>
    [Theory]
    [InlineData("Disarm failed: A, B, C.", 8, 12, 20)]
    [InlineData("Disarm successful: B, A, B!", 9, 15, 19)]
    [InlineData("Disarm successful: A, B, C, C!", 14, 10)]
    public void Two_cards_with_the_same_wire_disarm_a_bomb(string message, params int[] cardIds)
    {
        var bomb = Arm(Purple, power: 3);
        _fight.Place(Fighter, 5, -1).Tokens(Fighter, kick: 4);
        // Each card is put on top of the one before, so going backwards leaves the first id
        // uppermost and the draw follows the order in the row.
        foreach (var id in Enumerable.Reverse(cardIds))
            _fight.Stage.GetDeck().MoveCardToTop(id);

        // One kick is paid for each card to be drawn, and each drawn card is then discarded at its
        // own prompt.
        _fight.Special(bomb, [.. cardIds.Select(_ => "KICK"), "DONE", .. cardIds.Select(_ => "DISCARD"), "OK"]);

        Assert.Contains(message, _fight.Log);
        // The log's closing mark tells the cases apart: "!" means disarmed, inactive with power 0,
        // while a failed try leaves the bomb active at 3.
        Assert.Equal(message.EndsWith('!') ? (false, 0) : (true, 3), (bomb.IsActive(), bomb.GetPower()));
        Assert.Equal(13, _fight.Stage.GetDeck().GetDeckCardIds().Count);
        Assert.True(Fighter.CanPerformAction());
    }

    [Fact]
    public void A_belt_carries_all_at_once_and_the_next_belt_waits_for_its_buzzsaw()
    {
        var minion = _fight.Minion(Boris, 9, -2);
        _fight.Place(Fighter, 7, -2).Place(_fight.Enemy, 1, 0).Tokens(minion).Tokens(_fight.Enemy).Crates(new(8, -2), new(9, -2));

        // Everything moves one space at once: the fighter to (8, -2), the front crate into the
        // saw, where the counter records it, and the rear crate to (9, -2). Boris must be placed
        // out of the first saw before the prompt for Dmitri on the next belt appears.
        _fight.Activate(Belts, "Select the space to move BORIS.", (10, -1), "Select the space to move DMITRI.", (0, 1));

        Assert.Equal(((8, -2), (10, -1), (0, 1)), (_fight.At(Fighter), _fight.At(minion), _fight.At(_fight.Enemy)));
        Assert.Equal((9, -2), _fight.At(Assert.Single(_fight.Board.GetLootTokens())));
        Assert.Equal((4, 4, 1), (minion.GetWounds(), _fight.Enemy.GetWounds(), Belts.GetGenericCounter()));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_buzzsaw_ends_the_Move_step_but_no_bonus_action(bool isBonus)
    {
        _fight.Place(Fighter, 9, -1);
        Fighter.SetBonusAction(isBonus);

        // The path is cut at the saw on (10, -2), so (11, -3) is not reached and the player picks
        // (10, -1) instead. Only a bonus action leaves him able to move on.
        _fight.Walk(Fighter, [(10, -2), (11, -3)], "Select the space to move KYORYU.", (10, -1));

        Assert.Equal(((10, -1), 4), (_fight.At(Fighter), Fighter.GetWounds()));
        Assert.Equal((isBonus, isBonus), (Fighter.CanMove(), Fighter.IsBonusAction()));
    }

    [Fact]
    public void An_enemy_goes_around_a_buzzsaw()
    {
        // The straight line from here to the red bomb on (11, -3) leads through the saw on (10,
        // -2), so arriving with 0 wounds proves the detour.
        _fight.Place(_fight.Enemy, 9, -1);
        _fight.EndRound();

        _fight.Activate(_fight.ObjectiveOnBoard(Red));

        Assert.Equal(((11, -3), 0), (_fight.At(_fight.Enemy), _fight.Enemy.GetWounds()));
    }

    [Fact]
    public void SPECIAL_DELIVERY_fills_the_free_first_spaces_and_keeps_the_rest()
    {
        Belts.SetGenericCounter(6);
        // The fighter blocks the first space of the first belt, so just three of the six stored
        // crates can go out. With the one already lying here that makes 4 on the board and 3 kept.
        _fight.Crates(new CubeIndex(9, 0)).Place(Fighter, 6, -2);

        _fight.Reveal(SpecialDelivery, (5, 0), (4, 2), (2, 7));

        Assert.Equal((4, 3), (_fight.Board.GetLootTokens().Count, Belts.GetGenericCounter()));
    }

    [Fact]
    public void WRONG_WIRE_arms_the_nearest_bomb_and_feeds_one_when_all_are_armed()
    {
        _fight.Place(Fighter, 4, -2);
        _fight.Reveal(WrongWire);
        var bomb = _fight.ObjectiveOnBoard(Purple);
        Assert.Equal((true, 1), (bomb.IsActive(), bomb.GetPower()));

        // With no unarmed bomb left the event takes its other branch: the player picks one, and
        // its power rises from 1 to 2.
        _fight.Board.GetObjectiveTokens().ForEach(token => token.GetObjectiveCard()!.SetActive(true));
        _fight.Reveal(WrongWire, bomb);

        Assert.Equal(2, bomb.GetPower());
    }

    [Fact]
    public void A_shoved_fighter_is_moved_by_belts_only_until_he_has_spent_a_Move_step_also_after_continuing()
    {
        _fight.Place(Fighter, 7, -4).Place(_fight.Enemy, 8, -4);
        _fight.Reveal(ShovedAround, (7, -2));
        _fight.SaveAndContinue();

        // This step does not get him off the belt, it is spent lying down: the belt still finds
        // him on (7, -2) and takes him to (8, -2).
        _fight.Walk(Fighter, [(7, -1)]);
        _fight.Activate(Belts);
        Assert.Equal((8, -2), _fight.At(Fighter));

        _fight.StartTurn(Fighter, "KYORYU stands back up.", "OK");
        Assert.False(Fighter.CanMove());
        Assert.Empty(Fighter.GetMainCard().GetAttachments());
        // Saving once more shows that the game still loads after the card attached to him is gone.
        // Nothing is asserted, an exception would fail the test.
        _fight.SaveAndContinue();
    }

    [Fact]
    public void With_no_room_on_any_belt_a_shoved_fighter_falls_where_he_stands()
    {
        _fight.Dispose();
        _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, StageModel.StageId.VurivOvarurozavo, FighterModel.FighterId.Shadow);
        _fight.Place(Fighter, 7, -4).Place(_fight.Enemy, 8, -4);
        // An illusion on each of the stage's special spaces leaves no belt space free to shove him
        // to.
        foreach (var space in _fight.Board.GetHexes(Hex.SpecialType.Stage))
            _fight.Run(((ShadowCard)Fighter.GetMainCard()).SpawnIllusion(space));

        _fight.Reveal(ShovedAround);

        Assert.Equal((7, -4), _fight.At(Fighter));
        Assert.Equal("KNOCKED DOWN", Assert.Single(Fighter.GetMainCard().GetAttachments()).GetDisplayName());
    }

    [Fact]
    public void Bombs_belts_and_buzzsaws_survive_undo_and_continuing()
    {
        Arm(Blue, power: 3);
        Arm(Red, power: 2);
        _fight.Place(Fighter, 9, -2);
        _fight.Activate(_fight.Stage, "OK");
        _fight.Activate(_fight.Stage, "OK");

        // Takes back the second activation, in which red exploded: one explosion stays counted and
        // red is at power 3 again.
        _fight.Undo();
        _fight.SaveAndContinue();
        _fight.Activate(Belts, (10, -1));

        Assert.Equal(1, _fight.Stage.GetMainCard().GetRuleIcons(true)![0].GetProgressCurrent());
        Assert.Equal((4, 3), (_fight.Board.GetObjectiveTokens().Count, _fight.ObjectiveOnBoard(Red).GetPower()));
        Assert.Equal(4, Fighter.GetWounds());
    }

    [Theory]
    [InlineData(12, false, true, false)]
    [InlineData(14, true, true, true)]
    public void An_event_shows_its_wires(int id, bool a, bool b, bool c)
    {
        var view = _fight.Game.ZoomCard(_fight.Stage.CreateCard(id, revealed: true, register: false))!.Object.InChildren<CardImageVurivOvarurozavo>()!;

        Assert.Equal((a, b, c), (view._wireImageA.Active, view._wireImageB.Active, view._wireImageC.Active));
        // Without an A wire the B image moves up into A's place; with one they must not overlap.
        Assert.Equal(!a, view._wireImageB.LocalPosition == view._wireImageA.LocalPosition);
    }

    /// <summary>
    /// Arms a bomb directly, without luring an enemy or drawing an event, so a test can start at
    /// any power. The power change has to go through Run to be carried out.
    /// </summary>
    private StageCard Arm(CardModel.CardColor color, int power)
    {
        var bomb = _fight.ObjectiveOnBoard(color);
        bomb.SetActive(true);
        _fight.Run(bomb.SetPower(power));
        return bomb;
    }
}
