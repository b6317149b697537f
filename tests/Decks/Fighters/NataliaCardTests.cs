/*
 * Plays out scenes with one fighter's cards and checks where figures stand, who is wounded and
 * what the turn still allows. Each test starts from the constructor's scene, with the boss next to
 * her and a friend five spaces away, and moves figures only where its case needs it. Answers
 * passed to a helper follow the order of the prompts, so a change in that order breaks the script.
 * Tests that undo or continue a saved game look their cards up again afterwards.
 */
using static Ostrovane.Decks.NataliaCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class NataliaCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Natalia, FighterModel.FighterId.Dmitri);

    public NataliaCardTests() => _fight.Crates().Place(Natalia, 5, 0).Place(Friend, 0, 0).Place(Boss, 5, 1).Tokens(Boss);

    /// <summary>
    /// Read from the fight on each use and not stored, so a test that continues a saved game sees
    /// the fighter the fight holds by then.
    /// </summary>
    private FighterModel Natalia => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void A_rush_attacks_from_a_friends_space_and_goes_on()
    {
        _fight.Place(Natalia, 4, 0).Place(Friend, 5, 0);

        // The path leads through (5, 0), where the friend stands, and on to (7, 0); the friend
        // must not be pushed away.
        _fight.Dice("hit hit").Play(_fight.Hand(RushB), Answer.Path((5, 0), (6, 0), (7, 0)));

        Assert.Equal(((7, 0), (5, 0), 2 + 1), (_fight.At(Natalia), _fight.At(Friend), Boss.GetWounds()));
    }

    [Fact]
    public void A_charge_before_her_turn_gives_its_spaces_once_and_the_action_takes_them_back()
    {
        _fight.Turn(Friend);
        _fight.Run(Natalia.AddPower(6));
        _fight.Run(Natalia.StartTurn());
        Natalia.CompletePhase(FighterModel.Phase.Threat);
        // The charge adds 2 spaces to the usual 3. It was gained during the friend's turn, so the
        // bonus must survive the start of hers without being added twice.
        Assert.Equal(5, Natalia.GetMovesRemaining());

        _fight.AllDice().Action(Natalia.GetMainCard());
        // The action spends the charge and its 2 spaces with it, 5 - 2 = 3. Charging again below
        // brings them back to 5.
        Assert.Equal((3, 3 + 1), (Natalia.GetMovesRemaining(), Boss.GetWounds()));

        _fight.Run(Natalia.AddPower(6));
        Assert.Equal(5, Natalia.GetMovesRemaining());
    }

    [Fact]
    public void A_snap_kick_cannot_pay_for_its_own_direct_damage()
    {
        _fight.Tokens(Boss, kick: 9).InPlay(Commando, isUpgraded: true);
        var (kick, recon, blade) = (_fight.Hand(SnapKick), _fight.Hand(Recon), _fight.Hand(SonicBlade));

        // The second attack counts the discarded RECON, and finds no other Stealth card to ask about.
        _fight.Dice("hit hit hit hit hit").Play(kick, "YES", recon, blade);

        // Nine tokens are more than these attacks use up, so the 2 wounds can only be damage that
        // tokens do not stop; the other three points cost a token each.
        Assert.Equal((2, 9 - 3, false), (Boss.GetWounds(), Boss.GetDefense(), Natalia.CanPlayCard()));
    }

    [Fact]
    public void A_blade_played_by_a_feint_cannot_discard_the_feinting_card()
    {
        var blade = _fight.Discarded(SonicBlade);

        _fight.Dice("hit hit hit").Feint(_fight.InPlay(Commando), "DONE", blade);

        // The blade starts in the discard pile and must be back there at the end. CanPlayCard is
        // still true because a card played through the feint does not use up the turn's own.
        Assert.Equal((3, true, true), (Boss.GetWounds(), blade.IsDiscarded(), Natalia.CanPlayCard()));
    }

    [Theory]
    [InlineData("YES", "hit hit")]
    [InlineData("NO", "")]
    public void An_infiltration_that_replaces_itself_spends_the_action_and_nothing_else(string answer, string dice)
    {
        var first = _fight.InPlay(Infiltrate);

        // The second copy on top of the deck is the one that gets played, and it pushes the first
        // out of play. That is why the discard pile must hold the first copy alone.
        _fight.Stack(Infiltrate);
        _fight.Dice(dice).Action(first, Natalia.GetDeck(), "PLAY CARD", answer);

        Assert.Equal([first], Natalia.GetDeck().GetDiscardedCards());
        Assert.Equal((false, true), (Natalia.CanPerformAction(), Natalia.CanPlayCard()));
    }

    [Fact]
    public void An_upgraded_infiltration_plays_one_top_card_and_puts_the_other_back()
    {
        // Read before stacking: PACKING HEAT goes on top of this card and makes it the second of
        // the two. Sent to the bottom, it must then be the last id in the list.
        var top = Natalia.GetDeck().GetDeckCardIds()[0];
        _fight.Stack(DmitriCard.CardRef.PackingHeat);

        _fight.Action(_fight.InPlay(Infiltrate, isUpgraded: true), DmitriCard.CardRef.PackingHeat, "BOTTOM OF DECK", "NO");

        Assert.Contains(_fight.Card(DmitriCard.CardRef.PackingHeat), Friend.GetCardsInPlayArea());
        Assert.Equal((top, 0), (Natalia.GetDeck().GetDeckCardIds()[^1], Natalia.GetCardsInHand().Count));
    }

    [Fact]
    public void A_recon_cancels_an_attack_on_a_friend()
    {
        var (recon, minion) = (_fight.InPlay(Recon, isUpgraded: true), _fight.Minion(Cartel.Lucille, 1, 0));

        _fight.Activate(minion, "Discard NATALIA's RECON from play to cancel the attack from LUCILLE?", "YES");

        Assert.Equal((0, 3, true), (Friend.GetWounds(), Friend.GetDefense(), recon.IsDiscarded()));
    }

    [Fact]
    public void A_recon_that_has_discarded_itself_comes_back_ready()
    {
        var (kick, recon) = (_fight.Place(Boss, 9, 0).Discarded(SnapKick), _fight.InPlay(Recon));

        // Using RECON exhausts it and also discards it, which lets INFILTRATE fetch it. The
        // exhausted state must not come along when it is played again.
        _fight.Exhaust(recon, kick, Boss.GetDeck());
        _fight.Exhaust(_fight.InPlay(Infiltrate), recon);
        _fight.Play(recon);

        Assert.Empty(Natalia.GetCardsInThreatArea());
        Assert.False(recon.IsExhausted());
    }

    [Fact]
    public void Zanes_health_outlasts_undo_and_continuing_and_his_fall_loses_the_game()
    {
        _fight.Tokens(Natalia, kick: 1);
        _fight.Reveal(Zane);
        _fight.Damage(Friend, Attack.Type.Direct, 1);
        _fight.Damage(Natalia, Attack.Type.Direct, 2, "NO");
        _fight.Damage(Natalia, Attack.Type.Direct, 1, "YES");
        _fight.Damage(Natalia, Attack.Type.Direct, 1);
        _fight.Undo();
        _fight.SaveAndContinue();
        // Fetched only after the saved game has been continued, so the assertion reads the
        // restored card.
        var zane = (NataliaCard)_fight.Card(Zane);
        Assert.Equal((3, 3, 0), (zane.GetZaneHealth(), Natalia.GetWounds(), Natalia.GetDefense()));

        _fight.Tokens(Natalia, punch: 1, kick: 1);
        _fight.Damage(Natalia, Attack.Type.Direct, 1, "YES", "Because of ZANE.", "KICK", "DONE");
        _fight.Tokens(Natalia);
        // With the counter at 1, one more point of damage fells ZANE, and the false in the result
        // stands for a lost game.
        zane.SetGenericCounter(1);
        _fight.Damage(Natalia, Attack.Type.Direct, 1, "OK");
        Assert.Equal((false, "ZANE has been defeated."), _fight.Result);
    }

    [Fact]
    public void Only_her_own_defeats_lift_the_penalty()
    {
        var penalty = _fight.Place(Boss, 9, 0).Threat(OrphanedAgain);
        // One minion stands next to each fighter and the boss is out of the way, so each attack
        // defeats exactly the minion meant for it. The friend's defeat leaves the penalty at 4
        // power; only hers clears it.
        var (hers, his) = (_fight.Minion(Cartel.Ignacio, 6, 0), _fight.Minion(Cartel.Ignacio, 1, 0));
        _fight.Run(penalty.SetPower(4));
        _fight.Health(hers, 1).Health(his, 1).Turn(Friend);

        _fight.AllDice().Play(_fight.Hand(DmitriCard.CardRef.Rearm));
        Assert.Equal((0, 4), (his.GetHealth(), penalty.GetPower()));

        _fight.Turn(Natalia);
        _fight.Action(Natalia.GetMainCard());
        Assert.Empty(Natalia.GetCardsInThreatArea());
    }
}
