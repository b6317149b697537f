/*
 * Stages small arcade fights against the boss Dmitri and asserts on what his cards and minions
 * leave behind: wounds, defense tokens, discards and log lines. The constructor of the first class
 * puts the boss and two fighters on the board; a test then lays out cards, sets the dice and the
 * answers to prompts, and triggers an activation through the shared `_fight`. xUnit builds a new
 * instance of the class for each test, so no state passes from one to the next, and `Dispose` ends
 * the fight. The counter class needs another fighter, so it builds and disposes its own fight.
 */
using static Ostrovane.Decks.TheBrotherhoodCard.CardRef;

namespace Ostrovane.Tests;

public sealed class TheBrotherhoodCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    /// <summary>
    /// All three stand on column 5, so the rows give the distances: Near is three spaces from the
    /// boss and Far five. Changing these numbers shifts who is in reach in the tests that don't
    /// place the figures again.
    /// </summary>
    public TheBrotherhoodCardTests() => _fight.Place(Boss, 5, 0).Place(Near, 5, 3).Place(Far, 5, 5);

    private EnemyModel Boss => _fight.Enemy;

    private FighterModel Near => _fight.Fighter;

    private FighterModel Far => _fight.Fighters[1];

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void Dmitri_takes_back_the_gear_that_he_discards_and_uses_it_at_once()
    {
        _fight.Stack(TrustyKevlar).Turn(Boss);

        _fight.Activate(Boss);

        Assert.Equal([_fight.Card(TrustyKevlar)], Boss.GetCardsInPlayExceptMainCard());
        // Zero defense shows that the token for a Dmitri without gear, as in the next test, was
        // not handed out as well.
        Assert.Equal((0, true), (Boss.GetDefense(), _fight.Card(TrustyKevlar).CanActivate()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_gear_dmitri_takes_a_token(bool hasCards)
    {
        // The deck holds one card that is no gear, or nothing. He gets his token in both cases;
        // the discard count of 1 or 0 shows that an empty deck is simply survived.
        _fight.Only(Boss.GetDeck(), hasCards ? [HoldThemBack] : []);

        _fight.Activate(Boss);

        Assert.Equal((1, hasCards ? 1 : 0), (Boss.GetDefense(), Boss.GetDeck().GetDiscardedCards().Count));
    }

    /// <summary>
    /// Near starts on (5, 3), beside Boris on (6, 3). Moving to (6, 2) leaves one adjacent space
    /// and costs one token. Moving on to (7, 1) leaves (5, 3) and then (6, 2), so it costs two,
    /// which Boris gains.
    /// </summary>
    [Theory]
    [InlineData(6, 2, 1)]
    [InlineData(7, 1, 2)]
    public void Boris_takes_a_grapple_token_for_each_space_beside_him_that_a_fighter_leaves(int x, int y, int cost)
    {
        var boris = _fight.Tokens(Near, grapple: 3).Minion(Boris, 6, 3);

        _fight.Press("MOVE 3", (x, y), "YES");

        Assert.Equal((3 - cost, cost), (Near.GetDefense(), boris.GetDefense(Defense.Type.Grapple)));
    }

    [Fact]
    public void Drago_suffers_less_direct_damage_than_others()
    {
        // Boris takes the same two damage as a control: he gets both wounds, Drago only one.
        var (drago, boris) = (_fight.Minion(Drago, 0, 0), _fight.Minion(Boris, 0, 2));

        _fight.Damage(drago, Attack.Type.Direct, 2);
        _fight.Damage(boris, Attack.Type.Direct, 2);

        Assert.Equal((1, 2), (drago.GetWounds(), boris.GetWounds()));
    }

    [Fact]
    public void The_rpg_loads_then_strikes_everyone_around_and_costs_the_wounded_a_card()
    {
        var (rpg, near, far) = (_fight.InPlay(ModifiedRPG7), _fight.InPlay(KyoryuCard.CardRef.Shockwave), _fight.Take(Far.GetDeck(), 1));
        Far.AddCardToPlayArea(far);
        // Far goes out of the blast, so that his card and his health can show that only those who
        // were hit pay.
        _fight.Place(Far, 10, 2);

        // The first activation only raises the power from 0 to 1. The second spends it, and the
        // four dice wound Near and the boss himself for four.
        _fight.Activate(rpg);
        Assert.Equal((1, 0), (rpg.GetPower(), Near.GetWounds()));

        _fight.Dice("punch kick kick grapple").Activate(rpg, "Select the card to discard.", near);
        Assert.Equal((0, 4, 4), (rpg.GetPower(), Near.GetWounds(), Boss.GetWounds()));
        Assert.Equal((true, false), (near.IsDiscarded(), far.IsDiscarded()));
    }

    [Fact]
    public void A_rocket_that_fells_boss_and_fighter_wins_the_game()
    {
        // One health each means that the same blast fells both, and the expected result is the
        // win, not the loss.
        _fight.Health(Boss, 1).Health(Near, 1);

        _fight.AllDice().Activate(_fight.InPlay(ModifiedRPG7, power: 1));

        Assert.Equal((true, "DMITRI has been defeated."), _fight.Result);
    }

    [Fact]
    public void A_punisher_without_anybody_to_strike_goes_back_and_the_next_card_follows()
    {
        var (punisher, kevlar) = (_fight.InPlay(N40Punisher), _fight.InPlay(TrustyKevlar));
        _fight.Turn(Boss);
        // The boss's own card is marked as done by hand, which leaves the turn to the cards in
        // play. The kevlar can activate at the end only if the punisher has handed the turn on.
        Boss.CompleteActivation(_fight.Game, Boss.GetMainCard());

        _fight.Activate(punisher);

        Assert.Equal((1, 0), (Near.GetWounds(), Far.GetWounds()));
        Assert.Contains(punisher.GetId(), Boss.GetDeck().GetDeckCardIds());
        Assert.True(kevlar.CanActivate());
    }

    [Fact]
    public void A_steely_defense_calls_one_drago_of_each_fighter()
    {
        // Near has two Dragos and picks the red one, so the blue one must be missing from the log.
        // Far has a single one, for whom no answer is prepared.
        _fight.Minion(Drago, 0, 0, Near);
        var red = _fight.Minion(Drago, 0, 3, Near);
        _fight.Minion(Drago, 5, 6, Far);

        _fight.AllDice().Reveal(SteelyDefense, red);

        Assert.DoesNotContain("DRAGO (Blue) Activate", _fight.Log);
        Assert.Contains("DRAGO (Red) Activate", _fight.Log);
        Assert.Contains("DRAGO (Green) Activate", _fight.Log);
        Assert.Equal(0, Boss.GetDefense());
    }
}

public sealed class TheBrotherhoodCardCounterTests
{
    [Fact]
    public void A_boris_who_falls_before_his_turn_to_hold_them_back_does_not_attack()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Juan);
        fight.Place(fight.Fighter, 4, 0).Tokens(fight.Fighter, punch: 1).InPlay(JuanCard.CardRef.ConArtist);
        // The first Boris attacks before the second. With one health left, the second falls to the
        // answer aimed at him, so the two wounds come from the first alone.
        var (_, second) = (fight.Minion(Boris, 5, 0), fight.Minion(Boris, 3, 0));
        fight.Health(second, 1);

        fight.Dice("punch punch").Reveal(HoldThemBack, "PUNCH", "DONE", second);

        Assert.Equal((false, 2), (second.IsStanding(), fight.Fighter.GetWounds()));
    }
}
