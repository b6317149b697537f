/*
 * Checks the stage on which guards seize escaped prisoners and make them talk, which adds power to
 * RecoveredIntel until 10 loses the game. The constructor places the fighter at 0,2 and the boss
 * at 5,2, both without defense. Carry hands a prisoner to an enemy without a walk, and
 * FreePrisoners then shows whether he was kept or dropped. Several tests concern the SNEAKING
 * card, which hides the fighter from enemies.
 */
using static Ostrovane.Decks.RightToRemainSilentCard.CardRef;
using static Ostrovane.Decks.TheCartelCard.CardRef;
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

public sealed class RightToRemainSilentCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RightToRemainSilent);

    public RightToRemainSilentCardTests() => _fight.Crates().Place(Fighter, 0, 2).Place(Boss, 5, 2).Tokens(Fighter).Tokens(Boss);

    private FighterModel Fighter => _fight.Fighter;

    private EnemyModel Boss => _fight.Enemy;

    private CardModel Intel => _fight.Card(RecoveredIntel);

    /// <summary>
    /// Counts the prisoners with a token on the board. One who is carried has none, so the count
    /// goes from 5 to 4 when he is seized.
    /// </summary>
    private int FreePrisoners => _fight.Board.GetObjectiveTokens().Count;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void A_guard_seizes_a_prisoner_who_talks_until_the_game_is_lost()
    {
        _fight.Place(Boss, 5, -2);
        _fight.Run(Intel.SetPower(8));

        // In the first turn the boss moves one space and seizes, and the intel stays at 8. In the
        // second the prisoner talks, for 9 power and 1 defense to the boss; the card revealed
        // after that adds the tenth.
        _fight.StageTurn();
        Assert.Equal(((4, -2), 4, 8), (_fight.At(Boss), FreePrisoners, Intel.GetPower()));

        _fight.StageTurn();
        Assert.Equal((9, 1, null), (Intel.GetPower(), Boss.GetDefense(), _fight.Result));

        _fight.Reveal(InterrogationEfforts);
        Assert.Equal((false, "RECOVERED INTEL has gained 10 power."), _fight.Result);
    }

    [Fact]
    public void Where_guards_outnumber_the_prisoners_only_the_nearest_ones_go()
    {
        foreach (var color in new[] { CardColor.Blue, CardColor.Green, CardColor.Purple, CardColor.Yellow })
            _fight.Board.RemoveToken(Prisoner(color).GetToken()!);
        // One prisoner is left for three guards, so a single one moves. The right minion goes from
        // 5,-2 to 4,-2 and holds Red, while the other two stay.
        var (left, right) = (_fight.Minion(Ignacio, 1, 0), _fight.Minion(Ignacio, 5, -2));

        _fight.Activate(Intel, "Select the enemy to move.", right);

        Assert.Equal([(1, 0), (4, -2), (5, 2)], [_fight.At(left), _fight.At(right), _fight.At(Boss)]);
        Assert.Equal([Prisoner(CardColor.Red)], right.GetAttachments());
    }

    [Fact]
    public void A_wounded_carrier_drops_the_prisoner_also_after_undo_and_continuing()
    {
        Carry(Boss, CardColor.Red);
        _fight.Damage(Boss, Attack.Type.Direct, 1, (5, 3));
        // Undo puts the prisoner back with the boss, hence four free ones. The same wound must
        // make him drop the prisoner again after the reload.
        _fight.Undo();
        _fight.SaveAndContinue();
        Assert.Equal((4, 15), (FreePrisoners, _fight.Board.GetHexes(Hex.SpecialType.BlockedSpace).Count));

        _fight.Damage(Boss, Attack.Type.Direct, 1, "Select the space to drop the objective.", (6, 2));

        Assert.Equal((6, 2), _fight.At(Prisoner(CardColor.Red).GetToken()));
        Assert.Equal(3, _fight.Stage.GetCardsInPlayArea().Count);
    }

    [Fact]
    public void A_carrier_behind_a_human_shield_keeps_the_prisoner()
    {
        Carry(Boss, CardColor.Red);
        _fight.InPlay(HumanShields);
        _fight.Tokens(_fight.Minion(Ignacio, 6, 2));

        _fight.Damage(Boss, Attack.Type.Direct, 1);

        Assert.Equal(4, FreePrisoners);
    }

    [Fact]
    public void The_prisoner_of_a_carrier_defeated_without_a_wound_is_no_second_reference_card()
    {
        var minion = _fight.Minion(Ignacio, 5, 0);
        Carry(minion, CardColor.Red);

        // The minion is defeated directly, so no wound has made him drop the prisoner beforehand.
        // The defeat has to ask for the space itself, and the play area must stay at three cards.
        _fight.Run(minion.DefeatMinion(), (6, 0));

        Assert.Equal((5, 3), (FreePrisoners, _fight.Stage.GetCardsInPlayArea().Count));
    }

    [Fact]
    public void A_prisoner_who_is_led_attacks_and_takes_intel_back()
    {
        var prisoner = Prisoner(CardColor.Red).GetToken()!;
        _fight.Place(Boss, 7, -3);
        _fight.Run(Intel.SetPower(3));

        _fight.Dice("punch kick kick").Interact(_fight.Stage.GetMainCard(), prisoner, (6, -3));

        Assert.Equal((3, 2), (Boss.GetWounds(), Intel.GetPower()));
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(1, 2)]
    public void A_sneaking_fighter_is_seen_only_from_the_next_space_and_found_out_by_a_wound(int distance, int wounds)
    {
        // The one kick pays for SNEAKING and leaves no defense against the attack. From three
        // spaces away the minion does nothing; from the next space it deals 2 wounds, and these
        // discard the card.
        _fight.Place(Fighter, 0, 0).Tokens(Fighter, kick: 1);
        var sneaking = _fight.Reveal(Sneaking, "Select a fighter to discard 1 defense to gain SNEAKING.", Fighter);
        var minion = _fight.Minion(Ignacio, 0, distance);

        _fight.AllDice().Reveal(FindThem, "Select the 1 enemy to activate.", minion);

        Assert.Equal((wounds, wounds > 0), (Fighter.GetWounds(), sneaking.IsDiscarded()));
    }

    [Fact]
    public void An_enemy_who_falls_before_it_is_found_does_not_activate()
    {
        _fight.InPlay(Sneaking, holder: Fighter);
        _fight.InPlay(Sneaking, holder: Fighter);
        var minion = _fight.Minion(Lucille, 0, 3);
        _fight.AllDice();

        var reveal = _fight.Take(FindThem).CardRevealed(null);
        // The reveal must still be pending here, or the minion would not fall in the middle of it.
        // Both are then run together.
        Assert.False(reveal.IsCompleted);
        _fight.Run(Task.WhenAll(minion.DefeatMinion(), reveal));

        Assert.DoesNotContain("LUCILLE (Blue) Activate", _fight.Log);
    }

    [Fact]
    public void Sneaking_takes_out_a_guard_with_its_feint()
    {
        var sneaking = _fight.InPlay(Sneaking, holder: Fighter);
        var minion = _fight.Minion(Tyrone, 0, 3);
        _fight.Run(Intel.SetPower(3));

        _fight.Feint(sneaking);

        Assert.Equal((null, 2, true), (_fight.At(minion), Intel.GetPower(), sneaking.IsDiscarded()));
    }

    [Fact]
    public void A_card_from_play_averts_the_tripwire_or_the_interrogation()
    {
        Carry(Boss, CardColor.Red);
        var minion = _fight.Minion(Lucille, 0, 3);

        var tactic = _fight.InPlay(KyoryuCard.CardRef.Shockwave);
        _fight.Reveal(InterrogationEfforts, Fighter, tactic);
        tactic = _fight.InPlay(KyoryuCard.CardRef.Shockwave);
        // With a card of his in play the fighter may give it up instead. The reveal after this has
        // none to offer, and the tripwire then costs as many wounds as the minion has attack dice.
        _fight.Reveal(Tripwire, "YES", tactic);
        Assert.Equal((0, 0), (Intel.GetPower(), Fighter.GetWounds()));

        _fight.AllDice().Reveal(Tripwire);
        Assert.Equal(minion.GetAttackDiceCount(), Fighter.GetWounds());
    }

    private CardModel Prisoner(CardColor color) => _fight.Card(new CardKind(EscapedPrisoners, color));

    /// <summary>
    /// Two links are needed: the fight makes the enemy the carrier, and the prisoner's card is
    /// attached to the enemy's main card, which is where seized prisoners are looked up.
    /// </summary>
    private void Carry(CharacterModel enemy, CardColor color) => enemy.GetMainCard().AddAttachedCard(_fight.Carry(enemy, color, isActive: false));
}
