/*
 * Plays Juan's cards in scripted fights, most of which turn on the shells he has loaded. The
 * constructor puts the boss right next to him in a fight that xUnit creates anew for each test and
 * Dispose ends. Tests set the shells directly where loading them is not the point, then run a
 * play, action or enemy activation with its answers in prompt order. The toll test sets up a
 * different boss and fights without the shared fixture.
 */
using static Ostrovane.Decks.JuanCard.CardRef;
using Cartel = Ostrovane.Decks.TheCartelCard.CardRef;

namespace Ostrovane.Tests;

public sealed class JuanCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(FighterModel.FighterId.Juan, FighterModel.FighterId.Max);

    public JuanCardTests() => _fight.Crates().Place(Juan, 4, 0).Place(Friend, 0, 0).Place(Boss, 5, 0);

    private FighterModel Juan => _fight.Fighter;

    private FighterModel Friend => _fight.Fighters[1];

    private EnemyModel Boss => _fight.Enemy;

    public void Dispose() => _fight.Dispose();

    /// <summary>
    /// Shells are the generic counter of the main card, so they are saved and undone with it; the
    /// setter loads them without spending a charge.
    /// </summary>
    private int Shells
    {
        get => Juan.GetMainCard().GetGenericCounter();
        set => Juan.GetMainCard().SetGenericCounter(value);
    }

    [Fact]
    public void Shells_open_the_abilities_and_survive_continuing_and_undo()
    {
        Assert.False(_fight.Hand(CutEmDown).CanPlayCard());
        _fight.Power(Juan, 3, isCharged: true);

        // The power left over charges him again.
        _fight.Special(Juan.GetMainCard());
        _fight.Special(Juan.GetMainCard());
        _fight.SaveAndContinue();
        Assert.Equal((2, false), (Shells, Juan.IsCharged()));

        _fight.Tokens(Boss, 0, 1, 0);
        _fight.Dice("hit hit").Play(_fight.Card(CutEmDown), "KICK", "DONE");
        Assert.Equal((1, 5, 1), (Shells, Boss.GetWounds(), Juan.GetDefense()));

        _fight.Undo();
        Assert.Equal(2, Shells);
        // The undo has brought both shells back. Charging him rules out a missing charge as the
        // reason for the refusal: with two shells loaded there is no room for a third.
        _fight.Power(Juan, 0, isCharged: true);
        Assert.False(Juan.GetMainCard().CanDoSpecial());
    }

    [Theory]
    [InlineData(false, 0, "RELOAD", 1, 0)]
    [InlineData(false, 2, null, 2, 1)]
    [InlineData(true, 0, "RELOAD", 2, 1)]
    [InlineData(true, 1, "SKIP", 1, 1)]
    public void Reloading_loads_or_draws(bool isUpgraded, int shells, string? answer, int loaded, int drawn)
    {
        Shells = shells;

        // Each drawn card needs Friend as one more answer, so the expected number of draws also
        // sets the length of the list. With both shells loaded there is no RELOAD question, and
        // the basic card draws instead.
        _fight.AllDice().Play(_fight.Hand(Reloading, isUpgraded), [.. Answer.List(answer), .. Enumerable.Repeat<Answer>(Friend, drawn)]);

        Assert.Equal((loaded, drawn), (Shells, Friend.GetCardsInHand().Count));
    }

    [Fact]
    public void Nothing_to_lose_rolls_for_each_empty_shell_and_does_not_offer_itself()
    {
        _fight.Dice("hit hit hit").Play(_fight.Hand(NothingToLose), Juan);

        Assert.Equal((3, false), (Boss.GetWounds(), Juan.CanPlayCard()));
    }

    [Fact]
    public void Diplomacy_ends_with_the_game()
    {
        _fight.Minion(Cartel.Ignacio, 4, 2);
        _fight.Minion(Cartel.Ignacio, 3, 2);
        _fight.Power(Juan, 0, isCharged: true).Health(Boss, 4);
        Shells = 2;

        // The boss has only 4 health, so he falls during the action. One shell is still loaded
        // then, but the victory ends the matter and no further answer is listed.
        _fight.Action(Juan.GetMainCard(), "SPEND AMMO", "DONE", "SPEND AMMO", Boss);

        Assert.Equal((true, 1), (_fight.Result?.IsVictory, Shells));
    }

    [Fact]
    public void An_upgraded_kickback_blasts_around_where_the_target_has_retreated_to()
    {
        var (left, reached) = (_fight.Minion(Cartel.Ignacio, 3, 2), _fight.Minion(Cartel.Ignacio, 9, 0));
        _fight.Tokens(reached, 0, 0, 0);
        Shells = 1;

        _fight.AllDice().Play(_fight.Hand(Kickback, isUpgraded: true), "RETREAT", "SPEND AMMO");

        // The second minion at (9, 0) is four spaces from where the boss stood but two from (7,
        // 0), so its 4 wounds show that the blast is centered on the space he retreated to.
        Assert.Equal(((7, 0), 7, 0, 4, 0), (_fight.At(Boss), Boss.GetWounds(), left.GetWounds(), reached.GetWounds(), Shells));
    }

    [Fact]
    public void A_scattershot_pushes_only_survivors_and_only_away()
    {
        var minion = _fight.Minion(Cartel.Ignacio, 4, 2);
        var card = (JuanCard)_fight.Hand(Scattershot);
        _fight.Wounds(minion, 3).Tokens(minion, 0, 0, 0);
        Shells = 1;
        // Asked before the play, while the boss is still one space from Juan. (7, 0) is three
        // spaces from Juan and counts as farther; (4, 1) is only one space from him and does not.
        var spaces = card.GetHexesFartherFromFighter(Boss.GetToken(), 2);
        Assert.Contains(_fight.Space(7, 0), spaces);
        Assert.DoesNotContain(_fight.Space(4, 1), spaces);

        _fight.Play(card, "Move JUAN 2 spaces away?", "MOVE", (7, 0), "DEFEND");

        Assert.Equal(((7, 0), 3, 0, 2), (_fight.At(Boss), Boss.GetWounds(), minion.GetHealth(), Juan.GetDefense()));
    }

    [Theory]
    [InlineData(3, 1, "NO, YES", 0, 3)]
    [InlineData(3, 1, "NO, NO", 3, 0)]
    [InlineData(3, 0, null, 3, 0)]
    [InlineData(4, 1, null, 3, 0)]
    public void Each_street_tough_can_stop_an_attack_on_a_friend(int distance, int shells, string? answers, int woundsOfFriend, int woundsOfBoss)
    {
        var (first, _) = (_fight.InPlay(StreetTough), _fight.InPlay(StreetTough, isUpgraded: true));
        _fight.Place(Boss, 4 + distance, 0).Place(Friend, 5 + distance, 0);
        _fight.AllDice();
        Shells = shells;

        // Refusing both times lets the attack through for 3 wounds, while a YES at the second
        // question turns them on the boss and exhausts the basic copy. Without a shell, or at
        // distance 4, nothing is asked.
        _fight.Activate(Boss, Answer.List(answers));

        Assert.Equal((woundsOfFriend, woundsOfBoss, woundsOfBoss > 0), (Friend.GetWounds(), Boss.GetWounds(), first.IsExhausted()));
    }

    [Fact]
    public void A_con_artist_strikes_back_once_for_an_attack_of_two_kinds()
    {
        _fight.InPlay(ConArtist);
        _fight.Tokens(Juan, 1, 1, 0);

        // Two defense stop two of the three hits, leaving 1 wound. Punch and kick are both
        // defended, yet the boss is struck just once.
        _fight.Dice("punch kick kick").Activate(Boss, "PUNCH", "KICK", "DONE", Boss);

        Assert.Equal((1, 1), (Juan.GetWounds(), Boss.GetWounds()));
    }

    [Fact]
    public void A_con_artist_that_is_replaced_during_its_action_spends_the_action()
    {
        var (first, second) = (_fight.InPlay(ConArtist), _fight.Hand(ConArtist));

        // The second copy comes into play from within the first one's action and discards it. The
        // action must still count as spent, while the normal card play stays available.
        _fight.Action(first, Juan, "Action", Juan.GetMainCard(), Juan, Juan, second);

        Assert.True(first.IsDiscarded());
        Assert.Equal((false, true), (Juan.CanPerformAction(), Juan.CanPlayCard()));
    }
}

public sealed class JuanCardTollTests
{
    [Fact]
    public void A_con_artist_strikes_back_at_a_toll_and_then_walks()
    {
        using var fight = Fight.Arcade(EnemyModel.BossId.Dmitri, FighterModel.FighterId.Juan);
        fight.Crates().Place(fight.Fighter, 4, 0).Place(fight.Enemy, 10, 0).Tokens(fight.Fighter, 0, 0, 1);
        var boris = fight.Minion(TheBrotherhoodCard.CardRef.Boris, 5, 0);

        // The destination is chosen first, then the toll interrupts with its question and the
        // strike at Boris; the walk to (2, 0) must still be completed afterwards.
        fight.Exhaust(fight.InPlay(ConArtist), (2, 0), "YES", boris);

        Assert.Equal(((2, 0), 1, 1), (fight.At(fight.Fighter), boris.GetWounds(), boris.GetDefense(Defense.Type.Grapple)));
    }
}
