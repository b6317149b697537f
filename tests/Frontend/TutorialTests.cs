/*
 * Checks the step logic of TutorialManager by calling it directly, with short scripts made up in
 * each test. Start puts the steps into the manager and begins the tutorial; AssertStep then
 * compares the current index and the answer of the call just made. A refused action answers false
 * and leaves the index alone, while an accepted one normally raises it by one.
 */
using static Ostrovane.Frontend.TutorialManager;

namespace Ostrovane.Tests;

public sealed class TutorialTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no test sees the steps or the game of
    /// another.
    /// </summary>
    private readonly TestGame _test = TestGame.Start();
    private readonly CardModel _card;

    public TutorialTests() => _card = _test.Fighter.GetMainCard();

    public void Dispose() => _test.Dispose();

    private TutorialManager Tutorial => _test.Game.GetTutorialManager();

    [Fact]
    public void Without_a_tutorial_everything_is_allowed()
    {
        // Action is written with its class because the bare name could also mean System.Action.
        Assert.True(Tutorial.CheckNextStep([TutorialManager.Action.Sprint]));
        Assert.True(Tutorial.CompleteStep("PLAY CARD", _card));
        Assert.True(Tutorial.CompleteMoveStep("[1,-1,0]"));
        Assert.Equal(-1, Tutorial.GetCurrentStepIndex());

        // Clearing a game that is no tutorial must not mark the tutorial as done.
        SettingsModel.GetInstance().SetSkipTutorial(false);
        _test.Game.ClearGame();
        Assert.False(SettingsModel.GetInstance().IsSkipTutorial());
    }

    [Fact]
    public void Each_step_waits_for_its_own_action()
    {
        // The card steps name a type and a reference, and the last one keeps the script running
        // after the checks.
        Start(
            new Step(TutorialManager.Action.Next),
            new Step(TutorialManager.Action.PlayCard) { _cardType = _card.GetType(), _cardRef = _card.GetRef() },
            new Step(TutorialManager.Action.PlayCard) { _cardType = typeof(FighterCard), _cardRef = _card.GetRef() },
            new Step(TutorialManager.Action.Next));

        // During the introduction the turn belongs to the tutorial; it passes to the fighter when
        // the first step with an action is reached.
        Assert.Equal(GameManager.Turn.Tutorial, _test.Game.GetTurn());
        AssertStep(0, false, Tutorial.CompleteStep("PLAY CARD", _card));
        AssertStep(1, true, Tutorial.CompleteStep());
        Assert.Equal(GameManager.Turn.Fighter, _test.Game.GetTurn());
        // CheckNextStep asks without completing, so the index is still 1 for the next line.
        Assert.False(Tutorial.CheckNextStep("ACTION", _card));
        AssertStep(2, true, Tutorial.CompleteStep("PLAY CARD", _card));

        // The step names the base of the card's class.
        AssertStep(2, false, Tutorial.CompleteStep("PLAY CARD", _card));
        // The flag lets one call through, whatever its action, without moving on: the answer is
        // true but the index stays 2. The second call finds the flag used up and is refused.
        Tutorial.SetSkipNextCompleteStep(true);
        AssertStep(2, true, Tutorial.CompleteStep(TutorialManager.Action.DiceRoll));
        AssertStep(2, false, Tutorial.CompleteStep(TutorialManager.Action.DiceRoll));
    }

    [Fact]
    public void Counts_and_spaces_must_be_those_of_the_step()
    {
        // A wanted count of 0 is a real condition: one token is refused and none is accepted.
        Start(
            new Step(TutorialManager.Action.DefenseTokens) { _result = 0 },
            new Step(TutorialManager.Action.TargetToken) { _target = "[1,-1,0]" },
            new Step(TutorialManager.Action.CompleteMove) { _target = "[1,-1,0]" },
            new Step(TutorialManager.Action.Next));

        AssertStep(0, false, Tutorial.CompleteStep(TutorialManager.Action.DefenseTokens, 1));
        AssertStep(1, true, Tutorial.CompleteStep(TutorialManager.Action.DefenseTokens, 0));
        // The space is right but the step waits for a target token, so a move there does not
        // count.
        AssertStep(1, false, Tutorial.CompleteMoveStep("[1,-1,0]"));
        AssertStep(2, true, Tutorial.CompleteTargetTokens("[1,-1,0]"));
        AssertStep(3, true, Tutorial.CompleteMoveStep("[1,-1,0]"));
    }

    [Fact]
    public void The_last_step_leaves_the_game_and_touches_no_saved_one()
    {
        _test.Game.SaveGame();
        var saved = File.ReadAllText(GameSaveData.GetPath(false));
        // With a single step, the first completion is also the end of the script.
        Start(new Step(TutorialManager.Action.Next));

        Assert.True(Tutorial.CompleteStep());

        Assert.False(Tutorial.IsTutorialInProgress());
        Assert.False(_test.Game.IsGameStarted());
        Assert.True(SettingsSaveData.Load()!._isSkipTutorial);
        Assert.Equal(saved, File.ReadAllText(GameSaveData.GetPath(false)));
    }

    private void Start(params Step[] steps)
    {
        // The steps have to be in place before the start, which begins at the first of them.
        Tutorial._steps = steps;
        Tutorial.StartTutorial(_test.Game);
    }

    /// <summary>
    /// C# evaluates the arguments before the call, so the action has already been tried when the
    /// index is read here.
    /// </summary>
    private void AssertStep(int expected, bool isAllowed, bool answer) =>
        Assert.Equal((expected, isAllowed), (Tutorial.GetCurrentStepIndex(), answer));
}
