namespace Ostrovane.Tests;

/// <summary>Dialogs that answer a prompt, tapped where the player taps them.</summary>
public sealed class DialogTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory().FullName;
    private readonly Host _host;
    private readonly GameManager _game;

    public DialogTests()
    {
        _host = new Host(1, _folder);
        Pictures.Register();
        Templates.Register();
        _game = GameScene.Build(_host.Scene.Root);
        _game.AlignNavRight(false);
        _game._turn = GameManager.Turn.Fighter;
        _game.GetLog().StartNewRound(null);
    }

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, true);
    }

    [Fact]
    public void A_question_gives_the_option_that_was_tapped()
    {
        var answer = _game.AskQuestion("Attack or defend?", ["Attack", "Defend", "Wait"]);
        Tap(Button("DEFEND"));
        Assert.Equal(1, Result(answer));

        var optional = _game.AskQuestion("Attack?", ["Yes"], optional: true);
        Tap((-600, -300));
        Assert.Equal(-1, Result(optional));
    }

    [Fact]
    public void A_paused_question_is_hidden_and_an_aborted_one_ends_what_waits()
    {
        var answer = _game.AskQuestion("Attack?", ["Yes", "No"]);
        Advance(0.1f);
        _game.PauseResolution();
        Assert.False(Dialog<QuestionPopup>().Object.IsVisible);
        _game.UnPauseResolution();
        Advance(0.2f);
        Assert.True(Dialog<QuestionPopup>().Object.IsVisible);

        Dialog<QuestionPopup>().AbortPopup();
        Advance(0.2f);
        Assert.Equal("Aborted", answer.Exception!.InnerException!.Message);
        Assert.Null(_host.Scene.Root.InChildren<QuestionPopup>());
    }

    [Theory]
    [InlineData(0, 3, 3, 0)]
    [InlineData(2, 2, 2, 1)]
    [InlineData(2, 3, 0, 3)]
    public void Taps_count_power_up_to_the_limit_and_then_from_none(int limit, int taps, int spent, int left)
    {
        var fighter = Fighter(power: 3);
        var answer = _game.ChoosePowerTokens("FEINT", fighter, limit);
        Advance(0.1f);

        for (var i = 0; i < taps; i++)
            Tap(Dialog<PowerTokenPopup>()._power);
        Tap(Button($"REMOVE {spent}"));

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
        var fighter = Fighter(defense: Numbers(held));
        var attack = new Attack();
        foreach (var type in Enum.GetValues<Attack.Type>())
            attack.AddDamage(type, Numbers(damage)[(int)type]);
        var answer = _game.ChooseDefenseTokens(fighter, attack);
        Advance(0.1f);

        foreach (var tap in taps)
            Tap(tap == 'M' ? Button("MAXIMUM") : Dialog<DefenseTokenPopup>()._tokens["PKG".IndexOf(tap)]);
        Tap(Button("DONE"));

        Assert.Equal(Numbers(spent).Sum(), Result(answer));
        Assert.Equal(Numbers(spent), attack.GetDefenseSpent());
        Assert.Equal(Numbers(held).Zip(Numbers(spent), (had, gave) => had - gave), fighter.GetAllDefense());
        Assert.Equal(Numbers(left), Enum.GetValues<Attack.Type>().Select(attack.GetDamage));
    }

    [Fact]
    public void A_required_removal_ends_only_with_all_tokens_chosen()
    {
        var fighter = Fighter(defense: [2, 1, 0]);
        var answer = _game.ChooseDefenseTokens(fighter, 2, isAdding: false, isBlocking: false, isRequired: true);
        Advance(0.1f);

        var popup = Dialog<DefenseTokenPopup>();
        Assert.Equal("Choose 2 defense tokens to remove.", popup._instructions.Text);
        Assert.False(Button("DONE").IsVisible);
        foreach (var kind in new[] { 0, 0, 0, 0, 1 })
            Tap(popup._tokens[kind]);
        Tap(Button("DONE"));

        Assert.Equal([1, 1, 0], Result(answer));
        Assert.Equal([1, 0, 0], fighter.GetAllDefense());
    }

    [Fact]
    public void Every_critical_adds_a_die_and_the_log_counts_those_asked_for()
    {
        var roll = _game.RollDice("KYORYU", 1, true, true, Attack.AutoCrit.One);
        Advance(10);

        var dice = Result(roll)!;
        Assert.InRange(_game.GetLastDiceCount(), 3, 20);
        Assert.InRange(dice.GetSuccesses() + dice.GetGuards(), 3, 40);
        Assert.Equal($"KYORYU rolls 1 red dice ({dice.GetSuccesses()} Hit, {dice.GetGuards()} Guard)", Assert.Single(LogLines()));
    }

    [Fact]
    public void A_tap_ends_the_roll_and_the_next_one_the_dialog()
    {
        var roll = _game.RollDice("BORIS", 3, false, false, Attack.AutoCrit.None);
        Advance(0.2f);
        Tap((-600, -300));
        Advance(5);
        Assert.False(roll.IsCompleted);
        Tap((-600, -300));
        Tap((-600, -300));

        var attack = Result(roll)!.GetEnemyAttack();
        Assert.Equal(3, attack.GetDamage());
        Assert.Equal($"BORIS rolls 3 white dice ({attack.GetSummary()})", Assert.Single(LogLines()));
    }

    [Fact]
    public void No_dice_give_an_attack_without_damage()
    {
        Assert.Equal(0, Result(_game.RollDice("BORIS", 0, false, true, Attack.AutoCrit.None))!.GetEnemyAttack().GetDamage());
        Assert.Empty(LogLines());
    }

    [Fact]
    public void Once_the_game_is_over_prompts_answer_without_a_dialog()
    {
        _game._turn = GameManager.Turn.GameOver;
        var fighter = Fighter(defense: [1, 1, 0], power: 2);

        Assert.Equal(0, Result(_game.AskQuestion("Attack?", ["Yes", "No"])));
        Assert.Equal(0, Result(_game.ChoosePowerTokens("FEINT", fighter, 0)));
        Assert.Equal([0, 0, 0], Result(_game.ChooseDefenseTokens(fighter, 1, false, false, true)));
        Assert.Null(Result(_game.RollDice("KYORYU", 2, true, true, Attack.AutoCrit.None)));
        Assert.Empty(_host.Find("ForegroundCanvas")!.Children);
    }

    private static int[] Numbers(string text) => [.. text.Split(',').Select(int.Parse)];

    private static string[] LogLines() => Logger.GetInstance().GetLogs(isChronological: true).Split('\n', StringSplitOptions.RemoveEmptyEntries);

    private FighterModel Fighter(int[]? defense = null, int power = 0) =>
        new(_game, new GameSaveData.CharacterSaveData { _defense = [.. defense ?? new int[3]], _defenseLimits = [9, 9, 9], _fighterPower = power });

    private T Dialog<T>() where T : class => _host.Scene.Root.InChildren<T>()!;

    private TapeButton Button(string caption)
    {
        Advance(0.1f);
        return _host.Find("ForegroundCanvas")!.AllInChildren<TapeButton>().First(button => button.Caption == caption);
    }

    private void Tap(SceneObject target) => Tap(target.WorldPosition);

    private void Tap(Vector position)
    {
        _host.Input.Down(position);
        _host.Input.Up(position);
        Advance(0.1f);
    }

    private void Advance(float seconds)
    {
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames--)
            _host.Frame(1 / 60f);
    }

    private T Result<T>(Task<T> task)
    {
        Advance(0.3f);
        Assert.True(task.IsCompletedSuccessfully);
        return task.GetAwaiter().GetResult();
    }
}
