/*
 * Plays the tutorial by itself from the text and data of its current step. PlayTo repeats PlayRow,
 * which takes the bold words of the instruction as captions, presses what the step's action asks
 * for and waits until the row number changes. Presses go to places on the screen, and Looking is
 * raised before them so that a test can inspect the screen. A covered space or card makes the run
 * fail instead of being pressed anyway.
 */
using System.Text.RegularExpressions;
using Action = Ostrovane.Frontend.TutorialManager.Action;

namespace Ostrovane.Tests;

/// <summary>Somebody who does what HANZO says, with a finger on the screen: whatever is covered he cannot press.</summary>
internal sealed partial class Pupil(TestGame test)
{
    /// <summary>Time enough for whatever the last press has set off.</summary>
    private const float Reading = 4;

    public TutorialManager Tutorial => test.Game.GetTutorialManager();

    public int Row => Tutorial.GetCurrentStepIndex();

    public TutorialPopup Panel => test.Host.Find("UICanvas")!.InChildren<TutorialPopup>()!;

    /// <summary>Called before each press, when the screen is at rest.</summary>
    public event System.Action? Looking;

    /// <summary>Plays until this row is on the screen, or to the end.</summary>
    public Pupil PlayTo(int row = int.MaxValue)
    {
        // Advances before the first row as well, so that the screen is at rest whenever a row is
        // played. Without a row the limit is never reached, and the end of the tutorial stops the
        // loop.
        for (test.Advance(Reading); Row < row && Tutorial.IsTutorialInProgress(); test.Advance(Reading))
            PlayRow();
        return this;
    }

    private void PlayRow()
    {
        // Both are taken before any press, because a press can move the tutorial on to the next
        // row.
        var (row, step) = (Row, Tutorial.GetCurrentStep());
        test.Note($"ROW {row}");
        // The instruction is the last paragraph: of "Well done.\n\nPress <b>DONE</b>." it is the
        // second, and named becomes the one word DONE.
        var instruction = step._description!.Split("\n\n")[^1];
        var named = Bold().Matches(instruction).Select(match => match.Groups[1].Value).ToList();
        switch (step._action)
        {
            // The last bold word is the button. Words in bold before it are not pressed.
            case Action.Next or Action.StartTurn or Action.StartMove or Action.DrawFighterCard or Action.DrawStageCard:
            case Action.CardRevealed:
                Press(named[^1]);
                break;
            // Here every bold word is pressed, in the order of the text.
            case Action.Defend:
                named.ForEach(Press);
                break;
            // Must stand before the case without a condition, which would otherwise take this step
            // and press a space.
            case Action.CompleteMove when named is ["DONE"]:
                Press("DONE");
                break;
            case Action.CompleteMove:
                PressSpace(step._target!);
                PressSpace(step._target!);
                break;
            case Action.TargetToken:
                PressSpace(test.Boss.GetToken()!.GetHex()!.GetIndex().ToString());
                break;
            case Action.DiceRoll:
                Look();
                test.TapAt(test.Host.Scene.Root.InChildren<DiceImage>()!.Object.WorldPosition);
                break;
            // The number of tokens comes from the step, not from the text.
            case Action.DefenseTokens or Action.PowerTokens:
                ChooseTokens(step, named);
                break;
            case Action.Interact:
                PressSpace(test.Fighter.GetToken().GetHex()!.GetIndex().ToString());
                Press("INTERACT");
                break;
            default:
                UseCard(step);
                break;
        }
        // The row ends when the tutorial itself moves on. If the presses had no effect, the wait
        // fails and names the row.
        test.AdvanceUntil(() => Row != row, $"the end of row {row}");
    }

    private void ChooseTokens(TutorialManager.Step step, List<string> named)
    {
        // Without MAXIMUM one token is taken per round. The piles are searched anew each time,
        // since a press can change which of them are offered.
        if (named.Contains("MAXIMUM"))
            Press("MAXIMUM");
        else
            for (var token = 0; token < step._result; token++)
                Press(test.Host.Scene.Root.AllInChildren<TokenPile>().Where(pile => pile.IsOffered).Select(TestGame.TextOf).First()!);
        Press(named[^1]);
    }

    /// <summary>Opens the card unless it is open, and presses its button.</summary>
    private void UseCard(TutorialManager.Step step)
    {
        // Opening the card can already end the row. The row is remembered to notice that, and then
        // no button is pressed.
        var row = Row;
        if (FindButton() == null)
        {
            Look();
            var view = test.Host.Scene.Root.AllInChildren<CardImage>().Last(view => view.Object.IsVisible && IsAsked(view.GetCardModel()));
            test.TapAt(FindFreeSpot(view.Object)).Advance(1);
        }
        if (Row != row)
            return;

        Look();
        test.TapAt(FindFreeSpot(FindButton() ?? throw test.Failure("the card has no button")));

        bool IsAsked(CardModel card) => card.GetType() == step._cardType && card.GetRef() == step._cardRef;

        SceneObject? FindButton() =>
            test.Host.Find("ForegroundCanvas")!.AllInChildren<CardButton>().LastOrDefault(button => button.IsVisible);
    }

    private Vector FindFreeSpot(SceneObject shown)
    {
        var area = shown.LocalRect;
        float[] shares = [0.5f, 0.15f, 0.85f];
        // Tries the middle, then 15% and 85% of the width, at half the height. With a width of 200
        // these lie 100, 30 and 170 from the left edge. The first spot where a finger would hit
        // the object or something inside it is taken.
        foreach (var spot in shares.Select(share => shown.ToWorld((area.Left + share * area.Width, area.MidY))))
            if (test.Host.Input.FindHit(spot)?.IsInside(shown) == true)
                return spot;
        throw test.Failure($"{TestGame.TextOf(shown)} is covered");
    }

    private void Press(string caption)
    {
        Look();
        test.Tap(caption).Advance(0.5f);
    }

    private void PressSpace(string space)
    {
        Look();
        if (!test.CanTap(space))
            throw test.Failure($"{space} is covered");
        test.TapHex(space).Advance(0.5f);
    }

    private void Look() => Looking?.Invoke();

    /// <summary>
    /// The lazy match stops at the nearest closing tag, so "&lt;b&gt;A&lt;/b&gt; or
    /// &lt;b&gt;B&lt;/b&gt;" gives A and B.
    /// </summary>
    [GeneratedRegex("<b>(.*?)</b>")]
    private static partial Regex Bold();
}
