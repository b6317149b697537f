/*
 * Opens the game's prompts and answers them with taps, checking both the returned result and what
 * the dialog shows meanwhile. A prompt returns a task that stays open until the dialog is
 * answered, so tests start it without awaiting, advance the clock, tap, and pass the task to
 * Result. Result gives the dialog time to finish and unwraps the value. Dialog finds an open popup
 * in the scene, and Fighter builds a model with chosen tokens. Time moves only through _test, so
 * the order of taps and advances is part of each case.
 */
namespace Ostrovane.Tests;

/// <summary>Dialogs that answer a prompt, tapped where the player taps them.</summary>
public sealed class DialogTests : IDisposable
{
    /// <summary>
    /// Turns the letters of the tap strings into the captions to tap, so "KKP" means KICK, KICK,
    /// PUNCH.
    /// </summary>
    private static readonly Dictionary<char, string> Names = new() { ['P'] = "PUNCH", ['K'] = "KICK", ['G'] = "GRAPPLE", ['M'] = "MAXIMUM" };

    /// <summary>On the shade.</summary>
    private static readonly Vector Beside = (-600, -300);

    private readonly TestGame _test = TestGame.Start();

    private GameManager Game => _test.Game;

    public void Dispose() => _test.Dispose();

    [Fact]
    public void A_question_gives_the_option_that_was_tapped()
    {
        var answer = Game.AskQuestion("Attack or defend?", ["Attack", "Defend", "Wait"]);
        _test.Tap("DEFEND");
        // The answer is the zero-based index of the option, so the second of three gives 1.
        Assert.Equal(1, Result(answer));

        var longest = Game.AskQuestion("Which one?", ["Discard a card", "Lose 2 health", "Move the boss", "Discard 1 power", "Place a minion", "Nothing"]);
        // Each caption is measured in the title lettering at size 16 and has to be narrower than
        // its button.
        Assert.All(Dialog<QuestionPopup>()._buttons, button => Assert.True(Lettering.Title(16).Measure(button.Caption) < button.Width));
        _test.Tap("NOTHING");
        Assert.Equal(5, Result(longest));

        var optional = Game.AskQuestion("Attack?", ["Yes"], optional: true);
        _test.TapAt(Beside);
        // An optional question left without a choice gives -1, which cannot be mistaken for an
        // option. Tapping the shade and pressing the back button both lead there.
        Assert.Equal(-1, Result(optional));

        var crossedOut = Game.AskQuestion("Attack?", ["Yes"], optional: true);
        _test.Advance(0.1f).TapAt(Dialog<QuestionPopup>()._backButton.WorldPosition);
        Assert.Equal(-1, Result(crossedOut));
    }

    [Fact]
    public void Beside_a_dialog_the_panels_show_what_has_happened_so_far()
    {
        var (fighter, health) = (_test.Fighter, 20);
        fighter.InitDefense(2, 2, 0);
        fighter.InitPower(3, isCharged: false);
        // The prompts are wrapped in lambdas, so that each opens only after the health has changed
        // in the loop below.
        System.Action[] asks =
        [
            () => Game.AskQuestion("Attack?", ["Yes"]).Forget(),
            () => Game.ChooseDefenseTokens(fighter, new Attack(Attack.Type.Punch, 1)).Forget(),
            () => Game.ChooseDefenseTokens(fighter, 1, isAdding: false, isBlocking: false, isRequired: false).Forget(),
            () => Game.ChoosePowerTokens("POWER", fighter, 0).Forget(),
            () => Game.RollDice("ATTACK", 1, isFighterDice: true, isAutoClose: false, Attack.AutoCrit.None).Forget(),
        ];
        foreach (var ask in asks)
        {
            // The health is lowered before it is used: the first round has 19 and 1 wound, the
            // second 18 and 2. As the number differs each round, a panel still showing the
            // previous one fails.
            fighter.InitWounds(20 - --health);
            ask();

            // The clock has not moved since the prompt was opened, so opening it must itself bring
            // the panel up to date.
            Assert.Equal($"{health}", Game.GetNavContainer().Object.InChildren<FighterStatsNav>()!._healthText.Text);
            // The prompts are never answered, so their dialogs are cleared before the next one
            // opens.
            Game.ClearPopups();
            _test.Advance();
        }
    }

    [Fact]
    public void A_paused_question_is_hidden_and_an_aborted_one_ends_what_waits()
    {
        var answer = Game.AskQuestion("Attack?", ["Yes", "No"]);
        _test.Advance(0.1f);
        Game.PauseResolution();
        Assert.False(Dialog<QuestionPopup>().Object.IsVisible);
        Game.UnPauseResolution();
        // Hiding was checked at once, but the return is given a moment to take effect.
        _test.Advance(0.2f);
        Assert.True(Dialog<QuestionPopup>().Object.IsVisible);

        Dialog<QuestionPopup>().AbortPopup();
        _test.Advance(0.2f);
        // Aborting makes the task fail instead of giving it an answer. Task.Exception is an
        // AggregateException, so the message is read from the inner one.
        Assert.Equal("Aborted", answer.Exception!.InnerException!.Message);
        Assert.Null(_test.Host.Scene.Root.InChildren<QuestionPopup>());
    }

    [Theory]
    [InlineData(0, 3, 3, 0)]
    [InlineData(2, 2, 2, 1)]
    [InlineData(2, 3, 0, 3)]
    public void Taps_count_power_up_to_the_limit_and_then_from_none(int limit, int taps, int spent, int left)
    {
        // A limit of 0 leaves only the 3 power held as the bound, so three taps spend 3. With a
        // limit of 2, two taps spend 2 and leave 1, and a third tap goes back to 0 and leaves all
        // 3.
        var fighter = Fighter(power: 3);
        var answer = Game.ChoosePowerTokens("FEINT", fighter, limit);
        _test.Advance(0.1f);

        for (var i = 0; i < taps; i++)
            _test.Tap("POWER");
        // The button carries the number chosen, so finding this caption already checks the count
        // before it is pressed.
        _test.Tap($"REMOVE {spent}");

        Assert.Equal(spent, Result(answer));
        Assert.Equal(left, fighter.GetPower());
    }

    // Tokens held, damage (punch, kick, grapple, general, direct), what is tapped (M: maximum), tokens spent, damage left.
    [Theory]
    [InlineData("1,2,0", "2,0,0,1,0", "PP", "1,0,0", "1,0,0,1,0")]
    [InlineData("1,2,0", "2,0,0,1,0", "KKP", "1,1,0", "1,0,0,0,0")]
    [InlineData("1,2,0", "2,0,0,1,0", "M", "1,0,0", "1,0,0,1,0")]
    [InlineData("1,2,0", "0,1,0,2,0", "M", "1,2,0", "0,0,0,0,0")]
    [InlineData("2,0,0", "1,0,0,1,0", "PP", "2,0,0", "0,0,0,0,0")]
    [InlineData("1,1,1", "0,0,0,0,2", "PKG", "0,0,0", "0,0,0,0,2")]
    public void A_token_stops_damage_of_its_kind_first_and_then_of_any(string held, string damage, string taps, string spent, string left)
    {
        // With KKP against 2 punch and 1 general, the first kick stops the general damage, the
        // second finds nothing left to stop and is not spent, and the punch stops one of its own
        // kind. With PP against 1 punch and 1 general, the first punch takes the punch damage and
        // the second the general. Direct damage cannot be stopped, so taps there spend nothing.
        var fighter = Fighter(defense: Numbers(held));
        var attack = new Attack();
        // The enum's values serve as indexes, so the numbers in the damage string must follow the
        // order of Attack.Type.
        foreach (var type in Enum.GetValues<Attack.Type>())
            attack.AddDamage(type, Numbers(damage)[(int)type]);
        var answer = Game.ChooseDefenseTokens(fighter, attack);
        _test.Advance(0.1f);

        foreach (var tap in taps)
            _test.Tap(Names[tap]);
        _test.Tap("DONE");

        // The task gives only the total spent; the split by kind is read from the attack, which
        // the dialog changes in place.
        Assert.Equal(Numbers(spent).Sum(), Result(answer));
        Assert.Equal(Numbers(spent), attack.GetDefenseSpent());
        Assert.Equal(Numbers(held).Zip(Numbers(spent), (had, gave) => had - gave), fighter.GetAllDefense());
        Assert.Equal(Numbers(left), Enum.GetValues<Attack.Type>().Select(attack.GetDamage));
    }

    [Fact]
    public void A_required_removal_ends_only_with_all_tokens_chosen()
    {
        var fighter = Fighter(defense: [2, 1, 0]);
        var answer = Game.ChooseDefenseTokens(fighter, 2, isAdding: false, isBlocking: false, isRequired: true);
        _test.Advance(0.1f);

        Assert.True(_test.IsOnScreen("Choose 2 defense tokens to remove."));
        // As the removal is required, DONE is missing until the full number has been chosen.
        Assert.False(_test.IsOnScreen("DONE"));
        // The punches count 1, 2, then 0 because a tap beyond the full number starts over, then 1
        // again. The kick makes it 1 and 1, which is the 2 asked for.
        foreach (var kind in "PPPPK")
            _test.Tap(Names[kind]);
        Assert.True(_test.IsOnScreen("All chosen"));
        _test.Tap("DONE");

        Assert.Equal([1, 1, 0], Result(answer));
        Assert.Equal([1, 0, 0], fighter.GetAllDefense());
    }

    [Fact]
    public void A_double_click_on_the_last_token_keeps_it_and_a_later_click_or_another_kind_starts_over()
    {
        var answer = Game.ChooseDefenseTokens(Fighter(), 1, isAdding: true, isBlocking: false, isRequired: true);
        _test.Advance(0.1f);
        var (punch, kick) = (PlaceOf("PUNCH"), PlaceOf("KICK"));

        // Only one token may be chosen. The second click of a quick pair is ignored, so the kick
        // stays chosen and DONE is shown, while the separate click after it empties the choice.
        _test.TapAt(kick, times: 2);
        Assert.True(_test.IsOnScreen("DONE"));
        _test.TapAt(kick);
        Assert.False(_test.IsOnScreen("DONE"));
        // The kick follows this punch after a mere 0.1 seconds. It still has to start over, as
        // only a quick repeat on the same kind is ignored.
        Click(punch);
        _test.TapAt(kick);
        Assert.False(_test.IsOnScreen("DONE"));
        _test.TapAt(punch, times: 2).Tap("DONE");

        Assert.Equal([1, 0, 0], Result(answer));

        Vector PlaceOf(string caption) => _test.TextsOnScreen().First(shown => shown.Text == caption).Object.WorldPosition;

        void Click(Vector place)
        {
            _test.Host.Input.Down(place);
            _test.Host.Input.Up(place);
            _test.Advance(0.1f);
        }
    }

    [Fact]
    public void Every_critical_adds_a_die_and_the_log_counts_those_asked_for()
    {
        // One die is asked for and one critical is granted. Criticals bring further dice, so the
        // total has no fixed value and is checked as a range, while the log keeps the 1 that was
        // asked for.
        var roll = Game.RollDice("KYORYU", 1, true, true, Attack.AutoCrit.One);
        _test.Advance(10);

        var dice = Result(roll)!;
        Assert.InRange(dice.GetSuccesses() + dice.GetGuards(), 3, 40);
        Assert.Equal($"KYORYU rolls 1 red dice ({dice.GetSuccesses()} Hit, {dice.GetGuards()} Guard)", _test.Log[^1]);
    }

    [Fact]
    public void A_tap_ends_the_roll_and_the_next_one_the_dialog()
    {
        var roll = Game.RollDice("BORIS", 3, false, false, Attack.AutoCrit.None);
        _test.Advance(0.2f);
        _test.TapAt(Beside);
        _test.Advance(5);
        // The dialog does not close by itself here, so even after five seconds the task waits for
        // another tap.
        Assert.False(roll.IsCompleted);
        _test.TapAt(Beside);
        _test.TapAt(Beside);

        var attack = Result(roll)!.GetEnemyAttack();
        Assert.Equal(3, attack.GetDamage());
        Assert.Equal($"BORIS rolls 3 white dice ({attack.GetSummary()})", _test.Log[^1]);
    }

    [Fact]
    public void A_paused_roll_comes_to_rest_and_then_waits_for_a_tap()
    {
        // This roll would close by itself, but a pause during it takes that away: the dice settle,
        // the hint appears and the result waits for a tap.
        var roll = Game.RollDice("BORIS", 3, false, true, Attack.AutoCrit.None);
        _test.Advance(0.2f);
        Game.PauseResolution();
        Game.UnPauseResolution();
        _test.Advance(5);

        Assert.True(Dialog<DiceRollPopup>()._hint.IsVisible);
        Assert.False(roll.IsCompleted);
        _test.TapAt(Beside);
        Assert.Equal(3, Result(roll)!.GetEnemyAttack().GetDamage());
    }

    [Fact]
    public void No_dice_give_an_attack_without_damage()
    {
        // With no dice the task finishes without a tap and still gives a result, one with an empty
        // attack, and the log gets no line for it.
        Assert.Equal(0, Result(Game.RollDice("BORIS", 0, false, true, Attack.AutoCrit.None))!.GetEnemyAttack().GetDamage());
        Assert.DoesNotContain("BORIS", _test.Log[^1]);
    }

    [Fact]
    public void Once_the_game_is_over_prompts_answer_without_a_dialog()
    {
        // From here each prompt has a fixed answer: the first option, no power, no tokens even
        // though the removal is required, and null for the dice. Callers of RollDice therefore
        // have to expect null.
        Game.SkipTo(GameManager.Turn.GameOver);
        var fighter = Fighter(defense: [1, 1, 0], power: 2);

        Assert.Equal(0, Result(Game.AskQuestion("Attack?", ["Yes", "No"])));
        Assert.Equal(0, Result(Game.ChoosePowerTokens("FEINT", fighter, 0)));
        Assert.Equal([0, 0, 0], Result(Game.ChooseDefenseTokens(fighter, 1, false, false, true)));
        Assert.Null(Result(Game.RollDice("KYORYU", 2, true, true, Attack.AutoCrit.None)));
        Assert.Empty(_test.Host.Find("ForegroundCanvas")!.Children);
    }

    private static int[] Numbers(string text) => [.. text.Split(',').Select(int.Parse)];

    /// <summary>
    /// Builds a fighter from save data, which sets tokens directly. The limits of 9 leave room for
    /// tokens to be added, and without arguments the fighter holds none.
    /// </summary>
    private FighterModel Fighter(int[]? defense = null, int power = 0) =>
        new(Game, new GameSaveData.CharacterSaveData { _defense = [.. defense ?? new int[3]], _defenseLimits = [9, 9, 9], _fighterPower = power });

    private T Dialog<T>() where T : class => _test.Host.Scene.Root.InChildren<T>()!;

    /// <summary>
    /// Lets a closing dialog finish, then insists that the task is done before reading it. Reading
    /// an unfinished task would block the thread that has to move the clock, and the test would
    /// hang.
    /// </summary>
    private T Result<T>(Task<T> task)
    {
        _test.Advance(0.3f);
        Assert.True(task.IsCompletedSuccessfully);
        return task.GetAwaiter().GetResult();
    }
}
