/*
 * Plays Mack's cards in scripted fights, where spending mercy fires shots and other cards react to
 * the spending, to wounds or to defeated enemies. Much of what is checked is therefore order: what
 * is already true when a shot is resolved, and what still happens after it wins the game. The
 * shared fight is new for each test, with the boss close to Mack. The recruit test drives the
 * screen step by step instead, to control how long a question stays open.
 */
using static Ostrovane.Decks.MackCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class MackCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Mack, FighterModel.FighterId.Max);

    public MackCardTests() => _fight.Crates().Place(Mack, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 1).Tokens(Boss);

    private FighterModel Mack => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    /// <summary>
    /// Mercy is the generic counter of the main card. Setting it here only changes the number and
    /// spends nothing, so no shot is expected from it.
    /// </summary>
    private int Mercy
    {
        get => Mack.GetMainCard().GetGenericCounter();
        set => Mack.GetMainCard().SetGenericCounter(value);
    }

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_last_mercy_fires_a_shot_that_is_already_vengeful()
    {
        _fight.InPlay(IcyVeinAim);
        _fight.InPlay(VengefulNature, isUpgraded: true);
        Mercy = 1;

        // The action takes mercy from 1 to 0 before the shot is resolved, so the bonus for having
        // none already applies to that same shot.
        _fight.Dice("hit hit hit hit").Action(Mack.GetMainCard());

        Assert.Equal((0, 2 + 2 + 1), (Mercy, Boss.GetWounds()));
    }

    [Fact]
    public void No_mercy_hits_each_threat_once_and_its_mercy_outlasts_undo_and_continuing()
    {
        var threat = _fight.Minion(Cartel.Ignacio, 8, 0);
        var bystander = _fight.Minion(Cartel.Ignacio, 2, 0, Friend);
        _fight.Power(Mack, 0, isCharged: true);

        // Only the enemy in Mack's own threat area is hit: the bystander threatens Friend, and the
        // boss is not a target.
        _fight.Dice("hit hit hit hit").Action(Mack.GetMainCard(), threat);
        Assert.Equal((4, 0, 0, 3, false), (threat.GetWounds(), bystander.GetWounds(), Boss.GetWounds(), Mercy, Mack.IsCharged()));

        _fight.Feint(_fight.InPlay(VengefulNature, isUpgraded: true), "-2 MERCY");
        Assert.Equal(1, Mercy);
        _fight.Undo();
        _fight.SaveAndContinue();
        Assert.Equal(3, Mercy);
    }

    [Fact]
    public void What_lucille_takes_off_a_blackhearts_shot_is_not_missing_for_the_next_target()
    {
        var shielded = _fight.Minion(Cartel.Ignacio, 8, 0);
        var lucille = _fight.Minion(Cartel.Lucille, 9, 0);
        var exposed = _fight.Minion(Cartel.Ignacio, 2, 0, Friend);

        _fight.Play(_fight.Hand(OnceABlackheart), "DONE");

        // Lucille takes the 2 wounds meant for the minion beside her. The minion at Friend still
        // gets a full 2, so the damage must be worked out anew for each target and not carried
        // over reduced.
        Assert.Equal((0, 2, 2, 0), (shielded.GetWounds(), lucille.GetWounds(), exposed.GetWounds(), Boss.GetWounds()));
    }

    [Theory]
    [InlineData(1, 10, "-1 MERCY", 10 - 3)]
    [InlineData(0, 10, "HEAL 2", 10 + 2 - 3)]
    [InlineData(0, 3, null, 0)]
    public void A_wound_costs_mercy_or_is_healed_unless_it_is_the_last(int mercy, int health, string? answer, int healthLeft)
    {
        var tactic = _fight.Health(Mack, health).InPlay(VengefulNature);
        Mercy = mercy;

        _fight.Damage(Friend, Attack.Type.Direct, 3);
        // Friend's wounds came first and raised no question. Mack's cost a mercy (10 - 3 = 7) or,
        // with none left, are partly healed (10 - 3 + 2 = 9). At 3 health the blow is his last and
        // the card stays ready.
        _fight.Damage(Mack, Attack.Type.Direct, 3, Answer.List(answer));

        Assert.Equal((0, healthLeft, answer != null), (Mercy, Mack.GetHealth(), tactic.IsExhausted()));
    }

    [Fact]
    public void A_vengeful_shot_that_wins_the_game_comes_before_the_blow()
    {
        _fight.Health(Mack, 1).Health(Boss, 1).InPlay(IcyVeinAim);
        _fight.InPlay(VengefulNature);
        Mercy = 1;

        _fight.AllDice();
        // Paying the mercy fires a shot before the wound is dealt. It defeats the boss, so the
        // pending blow must be dropped for both targets, or Mack would fall with his 1 health.
        _fight.Run(Boss.GetMainCard().DoEnemyDiceAttack(Boss, [Mack.GetToken(), Friend.GetToken()], diceCount: 3), "-1 MERCY");

        Assert.Equal((true, 1, 0), (_fight.Result?.IsVictory, Mack.GetHealth(), Friend.GetWounds()));
    }

    [Fact]
    public void A_second_tempered_rage_is_not_offered_once_all_mercy_is_back()
    {
        var (first, second) = (_fight.InPlay(TemperedRage), _fight.InPlay(TemperedRage));
        var minion = _fight.Minion(Cartel.Ignacio, 8, 0);
        _fight.Health(minion, 5);
        Mercy = 2;

        _fight.Feint(_fight.InPlay(IcyVeinAim, isUpgraded: true), minion, "GAIN LOOT");

        // The first copy brings mercy back up to 3, which leaves the second nothing to restore, so
        // it is not offered and stays ready.
        Assert.Equal((3, true, false), (Mercy, first.IsExhausted(), second.IsExhausted()));
        Assert.Equal(2, Mack.GetCardsInLootArea().Count);
    }

    [Fact]
    public void Scattering_fires_for_each_mercy_before_anybody_draws()
    {
        _fight.Wounds(Friend, 5).InPlay(IcyVeinAim);
        Mercy = 3;

        // Two mercy are spent, so two shots hit the boss before Friend draws two cards and heals
        // from 5 wounds to 3.
        _fight.Dice("hit hit").Play(_fight.Hand(ScatterEm, isUpgraded: true), "-2 MERCY", Friend, Friend);

        Assert.Equal((1, 2, 2, 3), (Mercy, Boss.GetWounds(), Friend.GetCardsInHand().Count, Friend.GetWounds()));
    }

    [Fact]
    public void An_icy_aim_takes_the_whole_move()
    {
        var aim = _fight.InPlay(IcyVeinAim);
        Mercy = 1;
        // A single step already rules the aim out, since it costs the whole move; the new turn
        // below makes the move available again.
        Mack.SpendMovement(1);
        Assert.False(aim.CanExhaust());

        _fight.Turn(Mack);
        _fight.Dice("hit").Exhaust(aim);

        Assert.Equal((0, 1, false), (Mercy, Boss.GetWounds(), Mack.CanMove()));
    }

    [Fact]
    public void An_icy_aim_during_a_bonus_play_costs_the_move_and_leaves_the_bonus()
    {
        var (aim, card) = (_fight.InPlay(IcyVeinAim), _fight.Hand(TemperedRage));
        Mercy = 1;

        _fight.Dice("hit").Run(PlayAfterAiming());

        // The aim is paid for with the move even inside the bonus, and the card uses the bonus, so
        // Mack's normal card play is still there.
        Assert.Equal((false, true), (Mack.CanMove(), Mack.CanPlayCard()));

        async Task PlayAfterAiming()
        {
            // The bonus must stay open across both plays; it is disposed when the method ends,
            // before the checks.
            using var bonus = _fight.Game.Session.BeginBonusAction(Mack);
            await aim.DoExhaust(null);
            await card.DoPlayCard(null);
        }
    }
}

public sealed class MackCardRecruitTests
{
    [Fact]
    public void Loot_for_a_fallen_recruit_is_drawn_however_long_the_player_thinks()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Juan, StageModel.StageId.RevodEvavevod, FighterModel.FighterId.Mack);
        fight.Crates().Place(fight.Fighter, 1, 5).Place(fight.Enemy, 11, 2).InPlay(TemperedRage);
        fight.Fighter.GetMainCard().SetGenericCounter(1);
        var supply = (RevodEvavevodCard)fight.Card(RevodEvavevodCard.CardRef.FreshRecruits);
        fight.Run(fight.Board.SpawnSpecialToken(supply.CreateRecruit(), fight.Space(2, 5).GetIndex(), effects: false));
        // The dice are set before the play starts, and the task is kept instead of awaited so that
        // the test can decide when each question is answered.
        var attack = fight.AllDice().Hand(NonLethalMeans).DoPlayCard(null);
        Assert.True(Prompt.Find(fight.Screen.Advance(1))!.Give("SKIP"));

        // Time goes on after the question has appeared, with the recruit already defeated, and the
        // late answer must still draw the loot.
        fight.Screen.AdvanceUntil(() => fight.Screen.IsOnScreen("GAIN LOOT"), "the question").Advance(10);
        fight.Run(attack, "GAIN LOOT");

        Assert.Single(fight.Fighter.GetCardsInLootArea());
    }
}
