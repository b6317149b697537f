/*
 * Tests the boss Shadow, who warps around the board, steals tokens and turns blocks into damage.
 * The constructor sets Hero three spaces from her and Friend far away, and tests move them where
 * reach matters. Cards come in through `InPlay`, which skips the reveal, or through `Reveal`,
 * which runs it; the fan tests depend on that difference. Results are read as wounds, token counts
 * and board positions.
 */
using static Ostrovane.Decks.TheKingdomShadowCard.CardRef;

namespace Ostrovane.Tests;

public sealed class TheKingdomShadowCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Shadow, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    public TheKingdomShadowCardTests() => _fight.Place(Hero, 5, 0).Place(Friend, 11, -6).Place(Boss, 5, 3);

    private FighterModel Hero => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Shadow_attacks_all_in_range_and_warps_to_the_farthest()
    {
        _fight.Place(Hero, 5, -3).Place(Friend, 5, 5);

        // Two dice wound both fighters, so one roll counts for both. Hero is six spaces away and
        // Friend two, hence she ends beside Hero.
        _fight.Dice("kick kick").Activate(Boss);

        Assert.Equal((2, 2, (5, -2)), (Hero.GetWounds(), Friend.GetWounds(), _fight.At(Boss)));
        Assert.Equal([3 + 2, 3, 3], Boss.GetAllDefense());
    }

    [Fact]
    public void Prescience_answers_each_kind_that_blocks_and_no_token_that_is_lost()
    {
        var prescience = _fight.InPlay(Prescience);
        _fight.Place(Hero, 5, 2).Place(Friend, 5, 4).Tokens(Boss, punch: 1, kick: 2, grapple: 1);

        // The grapple is lost without blocking, so it must cause no answer, and the following
        // grapple damage lands as one wound.
        _fight.Run(Boss.RemoveDefense(Defense.Type.Grapple, 1, blocking: false));
        _fight.Damage(Boss, Attack.Type.Grapple, 1);
        _fight.Activate(prescience);
        // One punch and two kicks stop three of the five damage and two get through. Hero takes
        // one and Friend two, the same split as the tokens that blocked.
        _fight.Damage(Boss, Attack.Type.General, 5, Hero, Friend);
        Assert.Equal((1, 2, 1 + 2), (Hero.GetWounds(), Friend.GetWounds(), Boss.GetWounds()));

        _fight.Activate(prescience);
        Assert.Equal([2, 2, 2], Boss.GetAllDefense());
    }

    [Fact]
    public void The_fan_stops_direct_damage_with_stolen_tokens_until_some_gets_through()
    {
        _fight.Place(Hero, 5, 2).Tokens(Hero, kick: 2).Tokens(Friend, punch: 2);
        _fight.Activate(_fight.Reveal(FanOfBlades), "MAX to suffer 1 direct damage or discard 2 defense.", "2 DEFENSE");
        _fight.SaveAndContinue();
        var fan = _fight.Card(FanOfBlades);

        // The fan held three stolen tokens. It uses two here and keeps a kick.
        _fight.Damage(Boss, Attack.Type.Direct, 2);
        Assert.Equal((0, Boss), (Boss.GetWounds(), fan.GetAssignedCharacter()));
        Assert.Equal([0, 1, 0], fan.GetCharacter()!.GetAllDefense());

        // That last token stops one of three damage and two get through, which ends the fan: it
        // has no owner any more and is back in the deck.
        _fight.Damage(Boss, Attack.Type.Direct, 3);
        Assert.Equal((2, null), (Boss.GetWounds(), fan.GetAssignedCharacter()));
        Assert.Contains(fan.GetId(), Boss.GetDeck().GetDeckCardIds());
    }

    [Fact]
    public void A_fan_that_was_never_revealed_holds_nothing_until_it_activates()
    {
        // Laid out without a reveal, the fan has stolen nothing yet, and damage before its first
        // activation must not break on that. The activation then gives it one token and leaves
        // Hero unhurt, while Friend takes a wound and keeps his punch.
        var fan = _fight.InPlay(FanOfBlades);
        _fight.Place(Hero, 5, 2).Tokens(Hero, kick: 1).Tokens(Friend, punch: 1);

        _fight.Damage(Boss, Attack.Type.Kick, 1);
        _fight.Activate(fan);

        Assert.Equal((1, 0), (fan.GetCharacter()!.GetDefense(), Hero.GetWounds()));
        Assert.Equal((1, 1), (Friend.GetWounds(), Friend.GetDefense()));
    }

    [Fact]
    public void The_swords_take_a_token_then_a_tactic_or_attack()
    {
        var tactic = _fight.InPlay(KyoryuCard.CardRef.Shockwave);
        _fight.Place(Hero, 5, 2).Place(Friend, 5, -1).Tokens(Hero, grapple: 2);

        _fight.Dice("kick kick").Reveal(HexedSwords, "KYORYU to discard 1 Tactic card or be attacked.", "DISCARD", tactic);

        // Hero loses one of two grapples and gives up his tactic, so he isn't attacked. Friend has
        // neither to give and takes three wounds from two dice.
        Assert.Equal((0, 1, 3, 4), (Hero.GetWounds(), Hero.GetDefense(), Friend.GetWounds(), Boss.GetDefense(Defense.Type.Grapple)));
    }

    [Fact]
    public void A_spirit_step_outside_a_turn_goes_for_the_displayed_fighter()
    {
        // Hero is nearer to the boss, so her arrival beside Friend on (0, 3) shows that the
        // displayed fighter decides the target when no fighter has the turn.
        _fight.Place(Friend, 0, 4).Turn(Boss).Game.DisplayFighter(Friend);

        _fight.Dice("kick kick").Reveal(SpiritStep);

        Assert.Equal(((0, 3), 9 + 3, 2), (_fight.At(Boss), Boss.GetDefense(), Friend.GetWounds()));
    }
}
