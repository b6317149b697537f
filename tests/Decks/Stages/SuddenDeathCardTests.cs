/*
 * Plays the SUDDEN DEATH stage, where challengers fight, fall, are carried off and can be
 * executed. xUnit makes a new instance for each test, so the constructor's line-up is fresh each
 * time: fighter on (1, 2), blue challenger on (5, 2), boss on (9, 2), all in one row. Tests queue
 * dice, reveal events with scripted answers, and then read positions, wounds, defense or the
 * result. The properties ask _fight again on each access, so they keep no reference of their own
 * across an undo or a reload.
 */
using static Ostrovane.Decks.SuddenDeathCard.CardRef;
using static Ostrovane.Model.CardModel;

namespace Ostrovane.Tests;

public sealed class SuddenDeathCardTests : IDisposable
{
    private readonly Fight _fight = Fight.Arcade(new Lineup { Stage = StageModel.StageId.SuddenDeath, Answers = [(8, 4)] });

    public SuddenDeathCardTests() => _fight.Crates().Place(Fighter, 1, 2).Place(Boss, 9, 2).Tokens(Fighter).Tokens(Boss).Place(Figure, 5, 2);

    private FighterModel Fighter => _fight.Fighter;

    private EnemyModel Boss => _fight.Enemy;

    private StageCard Challenger => (StageCard)_fight.Card(new CardKind(Objective, CardColor.Blue));

    private CharacterModel Figure => Challenger.GetCharacter()!;

    public void Dispose() => _fight.Dispose();

    [Fact]
    public void The_third_execution_loses_the_game()
    {
        _fight.Carry(Boss, CardColor.Blue, isActive: false);
        // A mixed roll executes nobody: the next roll is still announced as the first execution. A
        // pair does it, and the last step shows that two punches count as well as two kicks.
        _fight.Dice("punch kick").Activate(Challenger);
        _fight.Dice("kick kick").Activate(Challenger, "1 NEW CHALLENGER has been executed!", "OK");
        _fight.Dice("kick kick").Activate(_fight.Carry(Boss, CardColor.Red, isActive: false), "2 NEW CHALLENGERS have been executed!", "OK");
        // Saving between the second and third execution proves that the count is part of the saved
        // state. Were it lost, the next execution would not end the game.
        _fight.SaveAndContinue();
        Assert.Equal(2, _fight.Stage.GetMainCard().GetRuleIcons(true)![0].GetProgressCurrent());

        _fight.Dice("punch punch").Activate(_fight.Carry(Boss, CardColor.Green, isActive: false), "OK");

        Assert.Equal((false, "3 NEW CHALLENGERS have been executed."), _fight.Result);
    }

    [Fact]
    public void A_challenger_fights_until_he_is_hit_and_again_once_he_is_helped_up()
    {
        // From (5, 2) he walks to (8, 2), the space beside the boss on (9, 2), and deals him 2
        // wounds.
        _fight.Dice("punch kick").StageTurn();
        Assert.Equal(((8, 2), 2), (_fight.At(Figure), Boss.GetWounds()));

        _fight.Damage(Figure, Attack.Type.Kick, 3);
        // This turn must not bring him back: he is still down afterwards, with a defense of 1 and
        // a token that no longer counts as a fighter's.
        _fight.StageTurn();
        Assert.Equal((false, false, 1), (Challenger.IsActive(), Challenger.GetToken()!.IsFighterToken(), Figure.GetDefense()));

        // He lies on (8, 2), so (6, 2) is two spaces away and too far to help, while (7, 2) is
        // adjacent. Being helped up clears his wounds and sets his defense to 4.
        _fight.Place(Fighter, 6, 2).Turn(Fighter);
        Assert.False(Challenger.CanInteract(Fighter));
        _fight.Place(Fighter, 7, 2);
        _fight.Interact(Challenger);
        Assert.Equal((true, 0, 4), (Challenger.IsActive(), Figure.GetWounds(), Figure.GetDefense()));
    }

    [Fact]
    public void The_boss_carries_off_one_fallen_challenger_at_a_time_whom_a_fighter_can_free_after_undo_and_continuing()
    {
        _fight.Damage(Figure, Attack.Type.Direct, 1);
        var other = _fight.Objective(CardColor.Red, 3, 2);
        _fight.Activate(_fight.Card(CullTheWeak));
        // The second activation meets a boss who already carries the blue challenger. The red one
        // on (3, 2) keeps his token although the boss ends beside him on (4, 2).
        _fight.Activate(_fight.Card(CullTheWeak));
        Assert.Equal((4, 2), _fight.At(Boss));
        Assert.Equal([Challenger], Boss.GetCardsOfType(CardType.Objective));
        Assert.NotNull(other.GetToken());

        _fight.Undo();
        _fight.SaveAndContinue();
        _fight.Place(Fighter, 7, 2).Tokens(Fighter, kick: 2).Turn(Fighter);
        // One kick is paid, DONE ends the payment and (6, 3) is where the freed figure lands. He
        // gets up with a defense of 1, not the 4 of one helped up from the ground.
        _fight.Interact(Challenger, "KICK", "DONE", (6, 3));

        Assert.Equal((true, (6, 3), 0, 1), (Challenger.IsActive(), _fight.At(Figure), Figure.GetWounds(), Figure.GetDefense()));
        Assert.Contains(Challenger, _fight.Stage.GetCardsInPlayArea());
    }

    [Fact]
    public void Only_a_challenger_who_is_drawn_is_logged()
    {
        var before = _fight.Log;
        // Listing a deck makes card objects of its own, so merely creating a challenger must leave
        // the log unchanged.
        _fight.Stage.GetDeck().GetAllCardsInDeck(_fight.Game);
        Assert.Equal(before, _fight.Log);

        _fight.Reveal(new CardKind(Objective, CardColor.Red));
        Assert.Contains("A NEW CHALLENGER (Red) to Active", _fight.Log);
    }

    [Fact]
    public void Vendetta_and_overconfidence_send_an_active_challenger_to_attack()
    {
        _fight.Dice("punch kick").Reveal(PersonalVendetta);
        Assert.Equal(((2, 2), 2), (_fight.At(Figure), Fighter.GetWounds()));

        // The challenger now stands on (2, 2) beside the fighter. With the boss on (7, 2), the
        // second event sends him back along the row to (6, 2).
        _fight.Place(Boss, 7, 2);
        _fight.Dice("punch kick").Reveal(Overconfident);
        Assert.Equal(((6, 2), 2), (_fight.At(Figure), Boss.GetWounds()));
    }

    [Theory]
    [InlineData(PersonalVendetta)]
    [InlineData(Overconfident)]
    internal void Without_an_active_challenger_a_fallen_one_gets_up(SuddenDeathCard.CardRef kind)
    {
        _fight.Damage(Figure, Attack.Type.Direct, 1);

        Assert.True(_fight.Reveal(kind).IsDiscarded());

        Assert.Equal((true, 0, (5, 2)), (Challenger.IsActive(), Figure.GetWounds(), _fight.At(Figure)));
    }

    [Fact]
    public void Assistance_costs_a_card_or_the_challenger_and_brings_a_new_one_when_none_is_active()
    {
        var tactic = _fight.InPlay(KyoryuCard.CardRef.Shockwave);
        // The three reveals walk through the cases in order: a card in play is given up and the
        // challenger stays, then with that card gone the challenger himself is the price, and at
        // last, with none active, a new one enters on (10, -1). Reordering them would change what
        // each reveal finds.
        _fight.Reveal(AssistanceRequired, Fighter, tactic);
        Assert.True(tactic.IsDiscarded() && Challenger.IsActive());

        _fight.Reveal(AssistanceRequired);
        Assert.False(Challenger.IsActive());

        _fight.Reveal(AssistanceRequired);
        Assert.Equal((10, -1), _fight.At(Assert.Single(_fight.Board.GetObjectiveTokens(onlyInactive: false, onlyActive: true))));
    }

    [Fact]
    public void Mutual_cause_frees_the_carried_challenger_for_one_token_and_punishes_who_gives_none()
    {
        var carried = _fight.Carry(Boss, CardColor.Red, isActive: false);
        _fight.Tokens(Fighter, punch: 5);

        // The answers cover two challengers: one punch frees the carried one onto (9, 3), then two
        // go to the active one. Of 5 tokens 2 are left, and the gifts show as defenses of 1 and 2.
        _fight.Reveal(MutualCause, Boss, "PUNCH", "DONE", (9, 3), Figure, "PUNCH", "PUNCH", "DONE");
        Assert.Equal((2, 1, 2), (Fighter.GetDefense(), carried.GetCharacter()!.GetDefense(), Figure.GetDefense()));
        Assert.True(carried.IsActive());

        // Closing the payment with DONE at once gives nothing, so an objective must be made
        // inactive. That is no injury: his wounds stay at 0.
        _fight.Reveal(MutualCause, "DONE", "Select 1 objective to make inactive.", Figure);
        Assert.Equal((false, 0), (Challenger.IsActive(), Figure.GetWounds()));
    }

    [Fact]
    public void Sound_advice_costs_two_tokens_and_helps_near_an_active_challenger()
    {
        Assert.True(_fight.Reveal(SoundAdvice).IsDiscarded());

        _fight.Tokens(Fighter, kick: 2);
        var advice = _fight.Reveal(SoundAdvice, "Select a fighter to discard 2 defense to gain SOUND ADVICE.", Fighter);
        // The action is refused while the fighter is on (1, 2) and the challenger on (5, 2). The
        // space answered next lies between them.
        Assert.False(advice.CanAction());

        _fight.Exhaust(advice, (4, 2));
        _fight.Action(advice);
        // The price took both kicks, so these 3 defense were gained after the reveal.
        Assert.Equal((1, 3), (Fighter.GetCardsInHand().Count, Fighter.GetDefense()));
    }
}
