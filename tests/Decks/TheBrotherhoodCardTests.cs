/*
 * Tests Dmitri's deck and his minions in an arena without a stage. Dmitri stands on (5, 0) and the
 * fighters on (5, 3) and (5, 5), three and five spaces off, which decides whom an attack reaches.
 * Tests stack or draw cards by id, run one activation with its answers, and compare wounds,
 * defense and discards. Cards that must be able to activate afterwards need BeginEnemyTurn first.
 */
namespace Ostrovane.Tests;

public sealed class TheBrotherhoodCardTests : IDisposable
{
    private readonly Arena _arena = new(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Max);

    private EnemyModel Boss => _arena.Enemy;

    private List<FighterModel> Fighters => _arena.Game.GetFighters();

    public TheBrotherhoodCardTests()
    {
        _arena.Stand(Boss, 5, 0);
        _arena.Stand(Fighters[0], 5, 3);
        _arena.Stand(Fighters[1], 5, 5);
    }

    public void Dispose() => _arena.Dispose();

    [Fact]
    public void Dmitri_takes_back_the_gear_that_he_discards_and_uses_it_at_once()
    {
        Boss.GetDeck().MoveCardToTop(15);
        // Without a running enemy turn the closing CanActivate check would say nothing about using
        // the gear at once.
        BeginEnemyTurn();

        _arena.Run(Boss.GetMainCard().DoActivate(null));

        var kevlar = Assert.Single(Boss.GetCardsInPlayExceptMainCard());
        Assert.Equal((15, 0), (kevlar.GetId(), Boss.GetDefense()));
        Assert.True(kevlar.CanActivate());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_gear_dmitri_takes_a_token(bool hasCards)
    {
        // This is the deck's own list, not a copy, so clearing it empties the deck. Both rows end
        // in a token: card 20 is discarded as it is no gear, and an empty deck has nothing to
        // discard.
        var ids = Boss.GetDeck().GetDeckCardIds();
        ids.Clear();
        if (hasCards)
            ids.Add(20);

        _arena.Run(Boss.GetMainCard().DoActivate(null));

        Assert.Equal(1, Boss.GetDefense());
        Assert.Equal(hasCards ? 1 : 0, Boss.GetDeck().GetDiscardedCards().Count);
    }

    /// <summary>
    /// Boris is on (6, 3) and the fighter starts beside him on (5, 3). Going to (6, 2) leaves one
    /// adjacent space and costs 1. Going on to (7, 1) also leaves (6, 2), adjacent as well, and
    /// costs 2.
    /// </summary>
    [Theory]
    [InlineData("[6,2,-8]", 1)]
    [InlineData("[7,1,-8]", 2)]
    public void Boris_takes_a_grapple_token_for_each_space_beside_him_that_a_fighter_leaves(string goal, int cost)
    {
        var boris = Minion(1, 6, 3);
        Fighters[0].AddDefense(Defense.Type.Grapple, 3);

        _arena.Run(_arena.Board.PlayerToSelectPath(Fighters[0].GetToken(), 3, "Move."), goal, goal, "YES");

        Assert.Equal(3 - cost, Fighters[0].GetDefense());
        Assert.Equal(cost, boris.GetDefense(Defense.Type.Grapple));
    }

    [Fact]
    public void Drago_suffers_less_direct_damage_than_others()
    {
        var (drago, boris) = (Minion(11, 0, 0), Minion(1, 0, 2));
        foreach (var minion in new[] { drago, boris })
            _arena.Run(new Attack(Attack.Type.Direct, 2).ApplyDamage(_arena.Game, minion));

        Assert.Equal((1, 2), (drago.GetWounds(), boris.GetWounds()));
    }

    [Fact]
    public void The_rpg_loads_then_strikes_everyone_around_and_costs_the_wounded_a_card()
    {
        var rpg = _arena.Draw(Boss, 16);
        var (near, far) = (_arena.Draw(Fighters[0], 1), _arena.Draw(Fighters[1], 1));
        Fighters[0].AddCardToPlayArea(near);
        Fighters[1].AddCardToPlayArea(far);
        // Seven spaces from Dmitri he is out of the blast, so his card must survive.
        _arena.Stand(Fighters[1], 10, 2);

        // The first activation only loads, raising the power to 1. The second spends it and deals
        // 4 wounds to the near fighter and to Dmitri himself.
        _arena.Run(rpg.DoActivate(null));
        Assert.Equal((1, 0), (rpg.GetPower(), Fighters[0].GetWounds()));

        _arena.Run(rpg.DoActivate(null), "Select the card to discard.", "DISCARD");
        Assert.Equal((0, 4, 4), (rpg.GetPower(), Fighters[0].GetWounds(), Boss.GetWounds()));
        Assert.Equal((true, false), (near.IsDiscarded(), far.IsDiscarded()));
    }

    [Fact]
    public void A_punisher_without_anybody_to_strike_goes_back_and_the_next_card_follows()
    {
        var (punisher, kevlar) = (_arena.Draw(Boss, 19), _arena.Draw(Boss, 15));
        BeginEnemyTurn();
        // With the main card marked as done, the turn has moved on to the drawn cards, and the
        // kevlar can follow once the punisher is back in the deck.
        Boss.CompleteActivation(_arena.Game, Boss.GetMainCard());

        _arena.Run(punisher.DoActivate(null));

        Assert.Equal((1, 0), (Fighters[0].GetWounds(), Fighters[1].GetWounds()));
        Assert.Contains(19, Boss.GetDeck().GetDeckCardIds());
        Assert.True(kevlar.CanActivate());
    }

    [Fact]
    public void A_steely_defense_calls_one_drago_of_each_fighter()
    {
        Minion(11, 0, 0, Fighters[0]);
        Minion(12, 0, 3, Fighters[0]);
        Minion(13, 5, 6, Fighters[1]);

        // The first fighter has two DRAGOs, so the player chooses, and [0,3,-3] is where the red
        // one stands. The second fighter has just the green one, which needs no answer.
        _arena.Run(_arena.Draw(Boss, 17).CardRevealed(null), "[0,3,-3]");

        var log = _arena.Game.GetLog().GetLogs(isChronological: true);
        Assert.DoesNotContain("DRAGO (Blue) Activate", log);
        Assert.Contains("DRAGO (Red) Activate", log);
        Assert.Contains("DRAGO (Green) Activate", log);
        Assert.Equal(0, Boss.GetDefense());
    }

    private void BeginEnemyTurn()
    {
        // Sets the turn directly instead of playing up to it, then lets the boss prepare his own
        // turn state.
        _arena.Game._turn = GameManager.Turn.Enemy;
        Boss.InitTurn();
    }

    /// <summary>
    /// Puts a minion on the board and its card in a fighter's threat area, the first fighter's if
    /// none is given.
    /// </summary>
    private MinionModel Minion(int id, int x, int y, FighterModel? threatened = null)
    {
        var minion = _arena.Minion(id, x, y);
        (threatened ?? Fighters[0]).AddCardToThreatArea(minion.GetMainCard());
        return minion;
    }
}
