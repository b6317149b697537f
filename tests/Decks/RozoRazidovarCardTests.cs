/*
 * Tests a stage whose objective cards, the caches, can be carried by a fighter or by the boss,
 * along with other cards from the same stage deck. A cache belongs either to the stage, with its
 * token on the board, or to whoever carries it, and the tests follow it from one to the other.
 * PickUp does this for a fighter by revealing a cache and resolving the interaction, while the
 * boss collects his through activations of the stage's main card.
 */
namespace Ostrovane.Tests;

public sealed class RozoRazidovarCardTests : IDisposable
{
    private readonly Arena _arena = new(EnemyModel.BossId.Juan, FighterModel.FighterId.Kyoryu);

    private FighterModel Fighter => _arena.Fighter;

    private StageModel Stage => _arena.Game.GetStage();

    public void Dispose() => _arena.Dispose();

    [Theory]
    [InlineData(2, 0, null, 1, true)]
    [InlineData(1, 1, "KICK", 1, true)]
    [InlineData(0, 0, null, 0, false)]
    public void Who_carries_a_cache_pays_for_damage_with_defense_or_drops_it(int punch, int kick, string? choice, int defenseLeft, bool isKept)
    {
        var cache = PickUp(Fighter);
        Fighter.AddDefense([punch, kick, 0]);

        // One wound costs the carrier one defense token. With a single type it is taken unasked,
        // so 2 punches leave 1, whereas with two types the player picks one. With no token the
        // cache goes back to the stage and onto a space, and in each case the wound itself
        // remains.
        _arena.Run(Fighter.AddWounds(1), choice == null ? [] : [choice, "DONE"]);

        Assert.Equal((defenseLeft, 1), (Fighter.GetDefense(), Fighter.GetWounds()));
        Assert.Equal(isKept, cache.IsActive());
        Assert.Contains(cache, (isKept ? (CharacterModel)Fighter : Stage).GetCardsInPlayArea());
        Assert.Equal(!isKept, cache.GetToken()?.GetHex() != null);
    }

    [Fact]
    public void Each_cache_adds_damage_of_its_own()
    {
        PickUp(Fighter);
        PickUp(Fighter);
        var attack = new Attack();

        // The target list is empty, so the 2 direct damage comes from the two carried caches
        // alone, one from each.
        _arena.Run(Fighter.ModifyAttackAsAttacker([], attack));

        Assert.Equal(2, attack.GetDamage(Attack.Type.Direct));
    }

    [Fact]
    public void The_boss_walks_to_the_nearest_cache_and_takes_it()
    {
        var cache = Stage.GetCardsOfType(CardModel.CardType.Objective)[0];
        _arena.Stand(Fighter, 0, 0);
        var space = cache.GetToken()!.GetHex();
        // The boss starts exactly 4 spaces from the cache. His first activation brings him within
        // 1, and the second lets him take it, which is why only that one needs an OK.
        _arena.Enemy.GetToken().SetHex(_arena.Board.GetHexes(true).Find(hex => _arena.Board.GetHexDistance(space, hex) == 4), isMove: false);

        _arena.Run(Stage.GetMainCard().DoActivate(null), []);
        Assert.Equal(1, _arena.Board.GetTokenDistance(_arena.Enemy.GetToken(), cache.GetToken()));

        _arena.Run(Stage.GetMainCard().DoActivate(null), "OK");
        Assert.Contains(cache, _arena.Enemy.GetCardsInPlayArea());
        Assert.Contains("JUAN Has 1 objective", _arena.Game.GetLog().GetLogs(true));
    }

    [Fact]
    public void The_boss_wins_with_his_third_cache()
    {
        // ToList fixes the two ids before the loop draws from the same deck, so the drawing cannot
        // disturb the query. The third cache lies under the boss, and taking it ends the game.
        foreach (var id in Stage.GetDeck().GetDeckCardIds().Where(id => id <= 5).Take(2).ToList())
            _arena.Enemy.AddCardToPlayArea(_arena.Draw(Stage, id));
        _arena.Stand(Fighter, 0, 0);
        _arena.Enemy.GetToken().SetHex(Stage.GetCardsOfType(CardModel.CardType.Objective)[0].GetToken()!.GetHex(), isMove: false);

        _arena.Run(Stage.GetMainCard().DoActivate(null), "OK");

        Assert.Equal(GameManager.Turn.GameOver, _arena.Game.GetTurn());
        Assert.Contains("JUAN Has 3 objectives", _arena.Game.GetLog().GetLogs(true));
    }

    [Theory]
    [InlineData(4, 2)]
    [InlineData(2, 0)]
    public void A_vest_taken_back_costs_its_health_and_is_discarded_once(int health, int healthLeft)
    {
        var minion = _arena.Minion(1, 0, 0);
        var vest = _arena.Draw(Stage, 16);
        _arena.Run(vest.CardRevealed(null));
        Assert.Equal(8, minion.GetMaxHealth());
        // The vest raises the maximum to 8, and losing it costs 2 health: 4 becomes 2, and 2
        // becomes 0. In the second case the minion falls as well, yet the vest may be in the
        // discard pile only once.
        _arena.Run(minion.AddWounds(8 - health));

        _arena.Run(vest.Discard());

        Assert.Equal(healthLeft, minion.GetHealth());
        Assert.Equal(healthLeft == 0, minion.GetMainCard().IsDiscarded());
        Assert.Single(Stage.GetDeck().GetDiscardedCards(), vest);
    }

    [Fact]
    public void A_mine_goes_off_for_a_step_and_not_for_a_placement()
    {
        _arena.Stand(_arena.Enemy, 5, 0);
        _arena.Stand(Fighter, 5, 5);
        var mine = _arena.Draw(Stage, 18);
        _arena.Run(mine.CardRevealed(null));
        Assert.Contains(mine, _arena.Enemy.GetCardsInPlayArea());

        // Stand places the fighter directly on (5, 2), which must not set off the mine. Below he
        // starts from (5, 3) and enters the same space by a move, and that costs him 5 wounds and
        // uses up the mine.
        _arena.Stand(Fighter, 5, 2);
        Assert.Equal(0, Fighter.GetWounds());

        _arena.Stand(Fighter, 5, 3);
        _arena.Run(Fighter.GetToken().Move([_arena.Board.GetHex(new CubeIndex(5, 2))!]));
        Assert.Equal(5, Fighter.GetWounds());
        Assert.True(mine.IsDiscarded());
    }

    [Fact]
    public void A_sidearm_without_a_minion_is_followed_by_another_card()
    {
        var deck = Stage.GetDeck();
        deck.MoveCardToTop(9);
        // The card moved last lies on top, so 13 is drawn before 9. With no minion to take it, it
        // is discarded and the draw goes on to 9.
        deck.MoveCardToTop(13);

        _arena.Run(deck.DrawCard(_arena.Game, true));

        Assert.Equal(9, deck.GetDrawnCards()[^1].GetId());
        Assert.Equal(13, Assert.Single(deck.GetDiscardedCards()).GetId());
    }

    private StageCard PickUp(FighterModel fighter)
    {
        // Takes the lowest cache id still in the deck, so that repeated calls give different
        // caches. First throws when none of the ids from 1 to 5 is left there.
        var id = Enumerable.Range(1, 5).First(Stage.GetDeck().GetDeckCardIds().Contains);
        var cache = (StageCard)_arena.Draw(Stage, id);
        _arena.Run(cache.CardRevealed(null));
        _arena.Run(cache.ResolveInteract(fighter));
        return cache;
    }
}
