/*
 * Tests a stage on which scared staff must be calmed and led to safe rooms before enemies frighten
 * and capture them. A staff is an objective card whose power is its fear and whose active flag
 * marks it as calm. The constructor places the fighter and the boss far from the safe rooms and
 * without tokens, and the Staff helper then sets the fear, calm and space that a test needs.
 * Results are read from fear, positions and the tokens gained.
 */
using static Ostrovane.Decks.CompromisedCard.CardRef;
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

/// <summary>The safe rooms are (5, 1) to (5, 3), (6, 1) and (6, 2).</summary>
public sealed class CompromisedCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.Compromised, Answers = [(0, 0)] });

    public CompromisedCardTests() => _fight.Crates().Place(Fighter, 0, 8).Place(Boss, 11, 2).Tokens(Fighter).Tokens(Boss);

    private FighterModel Fighter => _fight.Fighter;

    private EnemyModel Boss => _fight.Enemy;

    private CardModel Intruders => _fight.Card(ArmedIntruders);

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_intruders_capture_one_terrified_staff_a_round_and_the_second_loses_the_game()
    {
        // Both nearby staff touch the boss at (8, 2), yet the round captures just the chosen one.
        // The third has 5 fear but no enemy near, so it is left alone. The next turn captures
        // another and loses the game.
        var first = Staff(CardColor.Blue, 7, 2, fear: 4);
        Staff(CardColor.Red, 8, 3, fear: 5);
        var faraway = Staff(CardColor.Green, 0, 0, fear: 5);
        _fight.Place(Boss, 8, 2);

        _fight.StageTurn("Select the SCARED STAFF to be defeated.", first, "SCARED STAFF has been defeated!", "OK");
        Assert.Equal((null, 5), (_fight.Result, faraway.GetPower()));
        _fight.SaveAndContinue();
        Assert.Equal(1, _fight.Stage.GetMainCard().GetRuleIcons(true)![0].GetProgressCurrent());

        _fight.StageTurn("OK");
        Assert.Equal((false, "2 SCARED STAFF have been defeated."), _fight.Result);
    }

    [Fact]
    public void Enemies_close_in_and_frighten_a_staff_once_however_many_they_are()
    {
        var staff = Staff(CardColor.Blue, 7, 2);
        var minion = _fight.Minion(TheCartelCard.CardRef.Ignacio, 7, 3);

        _fight.Activate(Intruders);

        // The boss goes 3 spaces from (11, 2) to stand beside the staff, while the minion is
        // already next to it and stays. Two enemies are then adjacent, but the fear rises by 1,
        // not 2.
        Assert.Equal(((8, 2), (7, 3), 1), (_fight.At(Boss), _fight.At(minion), staff.GetPower()));
    }

    [Fact]
    public void A_calmed_staff_hands_over_its_fear_and_in_a_safe_room_is_rescued_also_after_undo_and_continuing()
    {
        Staff(CardColor.Blue, 5, 2, fear: 3);
        _fight.Place(Fighter, 4, 2);
        _fight.Interact(_fight.Stage.GetMainCard(), "OK");
        // The rescue is undone and the game reloaded before it is repeated. The 3 fear must become
        // exactly 3 defense, so nothing of the first attempt may be left over.
        _fight.Undo();
        _fight.SaveAndContinue();

        _fight.Interact(_fight.Stage.GetMainCard(), "SCARED STAFF has been rescued!", "OK");

        Assert.Equal((3, 1, 1), (Fighter.GetDefense(), Fighter.GetPower(), Fighter.GetCardsInLootArea().Count));
        Assert.Empty(_fight.Board.GetObjectiveTokens());
        // The rescued staff's card is back in the deck and can be drawn again.
        Assert.Contains(1, _fight.Stage.GetDeck().GetDeckCardIds());
    }

    [Fact]
    public void A_staff_who_flees_to_safety_as_the_last_card_ends_the_activations()
    {
        var staff = Staff(CardColor.Blue, 8, 1, isActive: true);
        _fight.Place(Boss, 11, 0).Turn(_fight.Stage);
        // The intruders are marked as done first, which leaves the staff as the last card to
        // activate. It leaves the board during its own activation, and the phase must advance all
        // the same.
        _fight.Stage.CompleteActivation(_fight.Game, Intruders);

        _fight.Activate(staff, "Select the space to move the SCARED STAFF.", (6, 1), "OK");

        Assert.Equal(StageModel.Phase.DrawCard, _fight.Stage.GetPhase());
    }

    [Fact]
    public void Calming_words_lead_a_staff_a_space_for_each_token()
    {
        var staff = Staff(CardColor.Blue, 2, 2, isActive: true);
        var words = _fight.Reveal(CalmingWords);
        _fight.Tokens(Fighter, kick: 4);

        // Three of the 4 kicks are spent, which allows a path of 3 spaces, just enough from (2, 2)
        // to the safe room at (5, 2). The staff is rescued there, so it has no token any more.
        _fight.Feint(words, "KICK", "KICK", "KICK", "DONE", "Select the path to move (up to 3 spaces).", (5, 2), "OK");

        Assert.Equal((null, 1, true), (staff.GetToken(), Fighter.GetDefense(), words.IsDiscarded()));
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(5, false)]
    public void Rising_fear_that_places_less_than_two_scares_a_calm_staff(int fear, bool staysActive)
    {
        Staff(CardColor.Red, 1, 1, fear);
        var calm = Staff(CardColor.Green, 2, 2, isActive: true);

        // The rows differ only in the red staff's fear. Starting at 5, too little new fear is
        // placed and the calm staff becomes inactive, though its own fear stays at 0 in both rows.
        _fight.Reveal(RisingFear);

        Assert.Equal((staysActive, 0), (calm.IsActive(), calm.GetPower()));
    }

    [Fact]
    public void Bribes_draw_the_frightened_to_the_boss_who_gains_for_all_around_him()
    {
        var frightened = Staff(CardColor.Red, 7, 2, fear: 1);
        Staff(CardColor.Green, 11, 1);

        _fight.Reveal(BribesAndThreats);

        // The frightened staff is drawn from (7, 2) to a space beside the boss, where the green
        // one already stands, so he gains 2. The blue one has no fear and keeps its place.
        Assert.Equal(((10, 2), 2), (_fight.At(frightened.GetToken()), Boss.GetDefense()));
        Assert.Equal((0, 0), _fight.At(_fight.Card(new CardKind(Objective, CardColor.Blue)).GetToken()));
    }

    [Fact]
    public void A_hero_who_is_rescued_on_his_way_does_not_attack()
    {
        Staff(CardColor.Blue, 4, 2, isActive: true);
        Staff(CardColor.Red, 9, 2, isActive: true);
        _fight.Place(Boss, 6, 2);

        _fight.Dice("punch kick").Reveal(MisguidedHeroics, "OK");

        // The blue staff reaches the safe room at (5, 2) on its way and is gone before it can
        // strike. The 2 wounds are the punch and kick of the red one; two attackers would deal 4.
        Assert.Equal(2, Boss.GetWounds());
    }

    [Fact]
    public void The_hacked_system_scares_everybody_and_leads_the_enemies_to_the_safe_rooms()
    {
        var (scared, calm) = (Staff(CardColor.Blue, 0, 0), Staff(CardColor.Red, 2, 2, isActive: true));

        _fight.Reveal(HackedSecuritySystem);

        // The two react differently: the one already scared gains 1 fear, while the calm one only
        // turns inactive. The boss meanwhile moves 3 spaces towards the safe rooms.
        Assert.Equal((1, 0, false, (8, 2)), (scared.GetPower(), calm.GetPower(), calm.IsActive(), _fight.At(Boss)));
    }

    /// <summary>
    /// The colour picks the staff card, so a second call with the same colour would change the same
    /// staff. The returned card should not be used after an undo or a reload.
    /// </summary>
    private StageCard Staff(CardColor color, int x, int y, int fear = 0, bool isActive = false)
    {
        var staff = _fight.Objective(color);
        staff.SetActive(isActive);
        _fight.Run(staff.SetPower(fear));
        _fight.Place(staff.GetToken()!, x, y);
        return staff;
    }
}
