/*
 * Checks the stage on which both sides gather weapon caches, and the boss wins with his third. The
 * constructor puts the dealt caches back and lays out red at 1,2, so that a test decides itself
 * how many are in play and who carries them. Most tests start from there and run damage, a stage
 * turn or a card. The class at the end covers the mine in a fight with other figures.
 */
using static Ostrovane.Decks.RozoRazidovarCard.CardRef;
using static Ostrovane.Model.CardModel.CardColor;

namespace Ostrovane.Tests;

public sealed class RozoRazidovarCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade();

    public RozoRazidovarCardTests() => _fight.PutBack(_fight.Cards(Objective)).Objective(Red, 1, 2);

    private FighterModel Fighter => _fight.Fighter;

    private EnemyModel Boss => _fight.Enemy;

    private StageModel Stage => _fight.Stage;

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// The wound is suffered in all three cases; the defense token is the price of keeping the
    /// cache. With punches alone nothing is asked, with both kinds the player picks the kick, and
    /// without tokens the cache drops on the space he names.
    /// </summary>
    [Theory]
    [InlineData(2, 0, null, 1, true)]
    [InlineData(1, 1, "KICK, DONE", 1, true)]
    [InlineData(0, 0, null, 0, false)]
    public void Who_carries_a_cache_pays_for_damage_with_defense_or_drops_it(int punch, int kick, string? choice, int defenseLeft, bool isKept)
    {
        var cache = _fight.Place(Fighter, 5, 0).Tokens(Fighter, punch, kick).Carry(Fighter, Red);

        _fight.Damage(Fighter, Attack.Type.Direct, 1, isKept ? Answer.List(choice) : [(5, 1)]);

        Assert.Equal((defenseLeft, 1, isKept), (Fighter.GetDefense(), Fighter.GetWounds(), cache.IsActive()));
        Assert.Contains(cache, (isKept ? (CharacterModel)Fighter : Stage).GetCardsInPlayArea());
        Assert.Equal(isKept ? null : (5, 1), _fight.At(cache.GetToken()));
    }

    [Fact]
    public void The_player_is_told_why_he_pays_and_how_the_stage_has_beaten_him()
    {
        _fight.Tokens(Fighter, 1, 1).Carry(Fighter, Green);
        _fight.Damage(Fighter, Attack.Type.Direct, 1, "The price of damage while carrying an objective.", "KICK", "DONE");

        _fight.Carry(Boss, Blue);
        _fight.Carry(Boss, Purple);
        // The boss carries two caches and now stands next to the red one, so the activation gives
        // him the third. The fighter's green one does not count for him.
        _fight.Place(Boss, 1, 1);
        _fight.Activate(Stage.GetMainCard(), "OK");
        var banner = _fight.Screen.Host.Scene.Root.InChildren<ResultBanner>()!;
        Assert.Equal(["JUAN has 3 objectives.", "The stage has beaten you. Captured Weapons: 3/3"], banner.Reason.Split('\n'));
    }

    [Fact]
    public void Each_cache_that_a_fighter_picks_up_adds_damage_of_its_own()
    {
        _fight.Place(Fighter, 5, 0).Place(Boss, 5, 1).Carry(Fighter, Blue);
        _fight.Interact(_fight.Objective(Red, 5, 0));
        _fight.Turn(Fighter);

        // Two caches are carried, blue and the red one just picked up, and the boss takes one
        // wound for each.
        _fight.Dice("guard guard").Action(Fighter.GetMainCard());

        Assert.Equal(2, Boss.GetWounds());
    }

    [Fact]
    public void The_boss_walks_to_the_nearest_cache_and_takes_it()
    {
        var cache = _fight.Place(Fighter, 0, 0).Place(Boss, 5, 2).Card(Objective);

        _fight.StageTurn();
        // The cache is four spaces away at first. The boss comes to the space beside it in one
        // turn and takes it in the next.
        Assert.Equal(1, _fight.Board.GetTokenDistance(Boss.GetToken(), cache.GetToken()));

        _fight.StageTurn("OK");
        Assert.Contains(cache, Boss.GetCardsInPlayArea());
        Assert.Contains("JUAN Has 1 objective", _fight.Log);
    }

    [Fact]
    public void The_boss_wins_with_his_third_cache()
    {
        _fight.Place(Boss, 1, 2).Carry(Boss, Blue);
        _fight.Carry(Boss, Green);

        _fight.StageTurn("OK");

        Assert.False(_fight.Result?.IsVictory);
        Assert.Contains("JUAN Has 3 objectives", _fight.Log);
    }

    /// <summary>
    /// Giving up the vest costs 2 health: 4 becomes 2, and 2 becomes 0, which defeats the minion.
    /// The vest must then turn up once in the discard pile, although its holder is discarded too.
    /// </summary>
    [Theory]
    [InlineData(4, 2)]
    [InlineData(2, 0)]
    public void A_vest_taken_back_costs_its_health_and_is_discarded_once(int health, int healthLeft)
    {
        var minion = _fight.Minion(TheCartelCard.CardRef.Ignacio, 0, 0);
        var vest = _fight.Reveal(HiddenBallisticVest);
        Assert.Equal(8, minion.GetMaxHealth());
        _fight.Health(minion, health);

        _fight.Run(vest.Discard());

        Assert.Equal(healthLeft, minion.GetHealth());
        Assert.Equal(healthLeft == 0, minion.GetMainCard().IsDiscarded());
        Assert.Single(Stage.GetDeck().GetDiscardedCards(), vest);
    }

    [Fact]
    public void A_mine_goes_off_for_a_step_and_not_for_a_placement()
    {
        _fight.Place(Boss, 5, 0).Place(Fighter, 5, 5);
        var mine = _fight.Reveal(ProximityMine);
        Assert.Contains(mine, Boss.GetCardsInPlayArea());

        // The space is the same in both halves, two from the boss. Being set on it without a move
        // leaves the mine alone, while a step onto it from 5,3 costs 5 wounds and uses up the
        // mine.
        Fighter.GetToken().SetHex(_fight.Space(5, 2), isMove: false);
        _fight.Run(Task.CompletedTask);
        Assert.Equal(0, Fighter.GetWounds());

        _fight.Place(Fighter, 5, 3);
        _fight.Walk(Fighter, [(5, 2)]);
        Assert.Equal((5, true), (Fighter.GetWounds(), mine.IsDiscarded()));
    }

    [Fact]
    public void A_sidearm_without_a_minion_is_followed_by_another_card()
    {
        _fight.Stack(RecoveredSidearm, SupplyTruck);

        var drawn = _fight.Run(Stage.DrawCard());

        Assert.Same(_fight.Card(SupplyTruck), drawn);
        Assert.Equal([_fight.Card(RecoveredSidearm)], Stage.GetDeck().GetDiscardedCards());
    }
}

public sealed class RozoRazidovarCardCounterTests
{
    [Fact]
    public void A_mine_does_not_go_off_again_for_a_step_that_answers_its_blast()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Brandon);
        fight.Crates().Place(fight.Enemy, 5, 0).Place(fight.Fighter, 5, 3);
        fight.Reveal(ProximityMine);
        fight.InPlay(BrandonCard.CardRef.BiteBack);
        var flipKick = fight.Discarded(BrandonCard.CardRef.FlipKick);

        // The step to 5,2 sets off the mine. The fighter answers its blast with a step to 5,1,
        // still nearer to the boss, and that one must not set it off again.
        fight.Walk(fight.Fighter, [(5, 2)], "EXHAUST", flipKick, (5, 1), "SKIP");

        // One blast of 5, less 1. A second blast would push the wounds beyond this.
        Assert.Equal(5 - 1, fight.Fighter.GetWounds());
    }
}
