/*
 * Covers Clint's tactics, which collect tokens over several turns, and his attacks, in fights with
 * Kyoryu as the friend. The constructor puts Clint beside Boss for each case, and a test then sets
 * counters, wounds and positions before it acts. Several theories vary the distance or the state
 * of a card to find out which questions are asked; null means none. One test lets a background
 * task end the game while a card is still resolving.
 */
using static Ostrovane.Decks.ClintCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class ClintCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Clint, FighterModel.FighterId.Kyoryu);

    public ClintCardTests() => _fight.Crates().Place(Clint, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0);

    private FighterModel Clint => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// Looked up on every read, so that a test sees the character of the current card after
    /// SaveAndContinue or Undo. The fight must contain a True Grit card, or the lookup has nothing
    /// to return.
    /// </summary>
    private CharacterModel Grit => _fight.Card(TrueGrit).GetSpecialCharacter()!;

    [Fact]
    public void Tactics_gather_tokens_up_to_their_limits()
    {
        var (hand, gaze) = (_fight.InPlay(SteadyHand, counter: 2), _fight.InPlay(SteelyGaze, isUpgraded: true, counter: 2));
        _fight.InPlay(TrueGrit);

        _fight.StartTurn(Clint);
        _fight.Dice("hit hit").Action(Clint.GetMainCard(), "SKIP", TrueGrit, "KICK", "DONE", gaze);
        _fight.StartTurn(Clint);

        // Steady Hand goes from two to three and stays there over two turn starts and an attack,
        // which shows its limit. The upgraded gaze climbs from two to five.
        Assert.Equal((3, 5), (hand.GetGenericCounter(), gaze.GetGenericCounter()));
        Assert.Equal([2, 1, 0], Grit.GetAllDefense());
    }

    /// <summary>
    /// Leaving play hands the full set of 2, 0 and 1 to both fighters instead of dividing it, and
    /// empties the card. Undo has to put the tokens back on the character along with the card.
    /// </summary>
    [Fact]
    public void True_grit_keeps_its_tokens_over_continuing_and_undo_but_not_in_the_discard_pile()
    {
        _fight.InPlay(TrueGrit, isUpgraded: true);
        _fight.Tokens(Grit, 2, 0, 1);
        _fight.SaveAndContinue();

        _fight.Feint(_fight.Card(TrueGrit));
        Assert.All(_fight.Fighters, fighter => Assert.Equal([2, 0, 1], fighter.GetAllDefense()));
        Assert.Equal(0, Grit.GetDefense());

        _fight.Undo();
        Assert.Equal([2, 0, 1], Grit.GetAllDefense());
        Assert.Equal("TRUE GRIT", Grit.GetDisplayName());
    }

    /// <summary>
    /// Only a kick token is taken, and Boss holds nothing but a punch, so he loses nothing. Tyrone
    /// is the one enemy who can pay, and no target is asked for.
    /// </summary>
    [Fact]
    public void True_grit_costs_an_enemy_a_token_of_the_kind_that_is_taken()
    {
        var (card, minion) = (_fight.InPlay(TrueGrit), _fight.Minion(Cartel.Tyrone, 7, 0));
        _fight.Tokens(Grit, 1, 1, 0).Tokens(Boss, 1, 0, 0);

        _fight.Exhaust(card, "KICK", "DONE");

        Assert.Equal([0, 1, 0], Clint.GetAllDefense());
        Assert.Equal([1, 0, 1], minion.GetAllDefense());
        Assert.Equal((1, 1), (Grit.GetDefense(), Boss.GetDefense()));
    }

    /// <summary>
    /// A friend's attack has two dice. Exhausting the basic card spends one counter for one die,
    /// while a feint spends all three counters for three and discards the card. When exhausted it
    /// can still offer the feint. The upgraded card gives three dice for one counter, but asks
    /// nothing once it is exhausted.
    /// </summary>
    [Theory]
    [InlineData(false, false, "EXHAUST", 3, 2)]
    [InlineData(false, false, "FEINT", 5, 0)]
    [InlineData(false, true, "STEELY GAZE: Feint for +3 dice?, SKIP", 2, 3)]
    [InlineData(true, false, "EXHAUST", 5, 2)]
    [InlineData(true, true, null, 2, 3)]
    public void A_steely_gaze_helps_the_attack_of_a_friend(bool isUpgraded, bool isExhausted, string? answers, int wounds, int counters)
    {
        var gaze = _fight.InPlay(SteelyGaze, isUpgraded, counter: 3);
        gaze.SetExhausted(isExhausted);
        _fight.Place(Friend, 6, 0).Turn(Friend);
        _fight.AllDice();

        _fight.Action(Friend.GetMainCard(), Answer.List(answers));

        Assert.Equal((wounds, counters, counters == 0), (Boss.GetWounds(), gaze.GetGenericCounter(), gaze.IsDiscarded()));
    }

    /// <summary>
    /// Five columns away the attack is still offered beside the damage; at six the damage is dealt
    /// without a question. The two tokens lower it from 6 to 4. The charge is spent in all three
    /// cases.
    /// </summary>
    [Theory]
    [InlineData(9, "ATTACK", 3)]
    [InlineData(9, "6 DAMAGE", 4)]
    [InlineData(10, null, 4)]
    public void An_eagle_eye_attacks_only_what_is_near(int column, string? answer, int wounds)
    {
        _fight.Place(Boss, column, 0).Tokens(Boss, 2, 0, 0).Power(Clint, 0, isCharged: true);
        _fight.AllDice();

        _fight.Action(Clint.GetMainCard(), Answer.List(answer));

        Assert.Equal((wounds, false), (Boss.GetWounds(), Clint.IsCharged()));
    }

    [Fact]
    public void An_upgraded_hip_toss_punches_and_throws_or_brings_a_tactic_into_play()
    {
        var tactic = _fight.Hand(SteadyHand);
        _fight.Tokens(Boss, 1, 0, 3);
        _fight.AllDice().Play(_fight.Hand(HipToss, isUpgraded: true), (8, 0));
        Assert.Equal((2, (8, 0)), (Boss.GetWounds(), _fight.At(Boss)));

        // The first toss has moved Boss to column 8, which frees this hex. Tyrone comes in with
        // four wounds, and now the answer is the tactic card instead of a hex to throw to.
        _fight.Wounds(_fight.Minion(Cartel.Tyrone, 5, 0), 4).Turn(Clint);
        _fight.Play(_fight.Hand(HipToss, isUpgraded: true), tactic);
        Assert.Contains(tactic, Clint.GetCardsInPlayArea());
    }

    /// <summary>
    /// Ignacio's earlier wounds decide whether he falls. Boss takes two wounds in both cases, so
    /// hurting an enemy is not enough to play on. Without a defeat the tactic stays out of play and
    /// no card is asked for.
    /// </summary>
    [Theory]
    [InlineData(0, false)]
    [InlineData(4, true)]
    public void The_law_lets_clint_play_on_once_an_enemy_has_fallen(int wounds, bool playsOn)
    {
        var tactic = _fight.Hand(SteadyHand);
        _fight.Wounds(_fight.Minion(Cartel.Ignacio, 11, 0), wounds);

        _fight.Play(_fight.Hand(LayingDownTheLaw, isUpgraded: true), playsOn ? [tactic] : []);

        Assert.Equal((2, playsOn), (Boss.GetWounds(), Clint.GetCardsInPlayArea().Contains(tactic)));
    }

    /// <summary>
    /// Six tokens are shared out: four punches, a kick and a grapple. Three punches come from Boss,
    /// who keeps one of his four, and the rest from Tyrone. YES carries on with a second fighter
    /// after Friend has taken the kick.
    /// </summary>
    [Fact]
    public void All_that_the_enemies_lose_can_be_shared_out()
    {
        _fight.Minion(Cartel.Tyrone, 9, 0);
        _fight.Tokens(Boss, 4, 0, 0);

        _fight.Play(_fight.Hand(KnowYourEnemy, isUpgraded: true),
            Friend, "KICK", "DONE", "YES", Clint, "PUNCH", "PUNCH", "PUNCH", "PUNCH", "GRAPPLE", "DONE");

        Assert.Equal([4, 0, 1], Clint.GetAllDefense());
        Assert.Equal((1, 1), (Friend.GetDefense(), Boss.GetDefense()));
    }

    [Fact]
    public void The_sharing_out_ends_with_the_game()
    {
        var late = _fight.Hand(KnowYourEnemy, isUpgraded: true);
        _fight.Tokens(Boss, 3, 0, 0);
        // The task has to be waiting before the card is played, and Boss must already hold tokens,
        // or its condition would be met at once. It then strikes between the loss of the tokens
        // and their distribution.
        LoseWithTheTokensInThePool().Forget();

        _fight.Play(late);

        Assert.Equal((false, 0, 0), (_fight.Result?.IsVictory, Clint.GetDefense(), Friend.GetDefense()));
        Assert.DoesNotContain("Error", _fight.Log);

        async Task LoseWithTheTokensInThePool()
        {
            await Time.Until(() => Boss.GetDefense() == 0);
            await Friend.AddWounds(Friend.GetHealth());
        }
    }
}
