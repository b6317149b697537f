/*
 * Drives one fighter through the phases of a turn by calling CompletePhase, CompleteActStep and
 * CompleteReaction directly, then checks which phase, step or threat comes next. xUnit builds a
 * new instance for each case, so the game and fighter in the fields are fresh, and Dispose ends
 * that game. StartActPhase has to run before an act step counts, and StartReactPhase builds on it
 * with four threats. The nested Threat card passes the question of whether it may react back to
 * the fighter, so the tests read the reaction order from the cards.
 */
namespace Ostrovane.Tests;

public sealed class FighterTurnTests : IDisposable
{
    private readonly TestGame _test = TestGame.Start();
    private readonly FighterModel _fighter;

    public FighterTurnTests() => _fighter = _test.Fighter;

    public void Dispose() => _test.Dispose();

    /// <summary>M2 moves two spaces, P plays a card, A acts, S sprints.</summary>
    [Theory]
    [InlineData("M2", FighterModel.Phase.Act, 1, true)]
    [InlineData("M2 P", FighterModel.Phase.Act, 1, false)]
    [InlineData("P M2", FighterModel.Phase.Act, 1, true)]
    [InlineData("P M3", FighterModel.Phase.Act, 0, false)]
    [InlineData("M2 P A", FighterModel.Phase.Draw, 1, false)]
    [InlineData("M2 S", FighterModel.Phase.Act, 4, true)]
    [InlineData("M3 S", FighterModel.Phase.Act, 3, true)]
    [InlineData("M3 S M3 P", FighterModel.Phase.Draw, 0, false)]
    internal void Steps_close_one_another(string steps, FighterModel.Phase phase, int moves, bool canMove)
    {
        // The turn starts with three moves: "M2 S" gives 3 - 2 + 3 = 4. Playing a card after
        // moving closes the movement even with a move left, while "P M2" may still go on.
        StartActPhase();

        foreach (var step in steps.Split(' '))
            Do(step);

        Assert.Equal((phase, moves, canMove), (_fighter.GetPhase(), _fighter.GetMovesRemaining(), _fighter.CanMove()));
    }

    [Fact]
    public void Bonus_actions_are_used_up_before_any_step_counts()
    {
        StartActPhase();
        _fighter.SetBonusAction(true);
        _fighter.SetBonusAction(true);

        _fighter.CompleteActStep(FighterModel.ActStep.Action);
        Assert.True(_fighter.IsBonusAction());
        _fighter.CompleteActStep(FighterModel.ActStep.Action);
        Assert.False(_fighter.IsBonusAction());
        // Both actions so far went to the two stacked bonus actions, so the turn's own action is
        // still open.
        Assert.False(_fighter.CanCompleteActPhase());

        _fighter.CompleteActStep(FighterModel.ActStep.Action);
        Assert.True(_fighter.CanCompleteActPhase());
    }

    [Fact]
    public void A_bonus_action_inside_another_leaves_the_outer_one()
    {
        StartActPhase();
        using (_test.Game.Session.BeginBonusAction(_fighter))
        {
            using (_test.Game.Session.BeginBonusAction(_fighter))
                _fighter.CompleteActStep(FighterModel.ActStep.PlayCard);
            // Of the two nested bonus actions just the inner one may be gone here; the outer one
            // lasts until its own block ends.
            Assert.True(_fighter.IsBonusAction());
        }
        Assert.False(_fighter.IsBonusAction());
    }

    [Fact]
    public void A_fighter_without_threats_draws_at_once()
    {
        StartActPhase();

        _fighter.CompletePhase(FighterModel.Phase.Act);
        // The phase is already over, so this repeated call must not start another one.
        _fighter.CompletePhase(FighterModel.Phase.Act);

        Assert.Equal(FighterModel.Phase.Draw, _fighter.GetPhase());
        Assert.Equal(["Starting Act Phase", "Starting React Phase"], Phases());
    }

    [Fact]
    public void Threats_react_in_order_and_those_that_cannot_are_passed_over()
    {
        // The first threat is exhausted before the reactions begin, so the second is due at once.
        var threats = StartReactPhase(exhausted: 0);
        Assert.Equal([false, true, false, false], threats.Select(card => card.CanActivate()));

        _fighter.CompleteReaction(threats[3]);
        Assert.True(threats[1].CanActivate());

        // Exhausted before its turn comes, this threat is passed over and the fourth follows the
        // second.
        threats[2].SetExhausted(true);
        _fighter.CompleteReaction(threats[1]);
        Assert.True(threats[3].CanActivate());

        _fighter.CompleteReaction(threats[3]);
        // A repeated completion must not log the draw phase twice.
        _fighter.CompleteReaction(threats[3]);
        Assert.Equal(FighterModel.Phase.Draw, _fighter.GetPhase());
        Assert.Equal(["Starting Act Phase", "Starting React Phase", "Starting Draw Phase"], Phases());
    }

    /// <summary>The second of four threats is due when the given one leaves.</summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public async Task No_threat_loses_its_turn_when_another_leaves(int leaving, int due)
    {
        var threats = StartReactPhase();
        _fighter.CompleteReaction(threats[0]);

        await threats[leaving].Discard();
        // The effect of a card that left ends like any other.
        if (leaving == 1)
            _fighter.CompleteReaction(threats[leaving]);

        // The cards are compared because a leaving card can shift the index: without threat 0,
        // threat 1 moves up but is still due.
        Assert.Same(threats[due], _fighter.GetCardsInThreatArea()[_fighter.GetNextReaction()]);
        Assert.True(threats[due].CanActivate());
    }

    [Fact]
    public void A_pause_does_not_end_the_reactions()
    {
        var threats = StartReactPhase();
        _test.Game.PauseResolution();

        _fighter.CompleteReaction(threats[0]);

        // The completion is kept during the pause, but the next threat has to wait until it is
        // lifted.
        Assert.False(threats[1].CanActivate());
        _test.Game.UnPauseResolution();
        Assert.True(threats[1].CanActivate());
    }

    private void StartActPhase()
    {
        _fighter.StartTurn().Forget();
        _fighter.CompletePhase(FighterModel.Phase.Threat);
    }

    private List<Threat> StartReactPhase(int? exhausted = null)
    {
        StartActPhase();
        List<Threat> threats = [.. Enumerable.Range(0, 4).Select(_ => new Threat(_test.Game))];
        threats.ForEach(_fighter.AddCardToThreatArea);
        // This must precede the end of the act phase, which picks the first threat that is due.
        if (exhausted != null)
            threats[exhausted.Value].SetExhausted(true);
        _fighter.CompletePhase(FighterModel.Phase.Act);
        return threats;
    }

    private void Do(string step)
    {
        // Anything but P, A or S counts as movement, and its second character is read as one
        // digit, so "M2" spends 2.
        if (step == "P")
            _fighter.CompleteActStep(FighterModel.ActStep.PlayCard);
        else if (step == "A")
            _fighter.CompleteActStep(FighterModel.ActStep.Action);
        else if (step == "S")
            _fighter.DoSprint();
        else
            _fighter.SpendMovement(step[1] - '0');
    }

    /// <summary>
    /// Cuts off what stands before "Starting", so each line kept by the filter must contain that
    /// word.
    /// </summary>
    private IEnumerable<string> Phases() => _test.Log.Where(line => line.EndsWith("Phase") && !line.Contains("Threat")).Select(line => line[line.IndexOf("Starting")..]);

    private sealed class Threat(GameManager game) : CardModel(game, 1, CardType.Minion, true)
    {
        public override string GetRefName() => "Threat";
        public override string GetDisplayName() => "THREAT";
        public override bool CanActivate() => GetAssignedCharacter() is FighterModel fighter && fighter.CanActivate(this);
    }
}
