/*
 * Builds the lesson as one flat array of steps, made once by static initialization. Small
 * factories, one for each kind of step, fix the awaited action, the place of the panel and the
 * usual closing line; they end in Row, which creates the Step and joins its paragraphs. Extension
 * methods such as On and With return changed copies, so calls can be chained and their result must
 * be used. The order in which Steps strings the rounds together is the order of the script, and
 * IndexOf finds a marked step again.
 */
using System.Text.RegularExpressions;
using Ostrovane.Ui;
using static Ostrovane.Frontend.TutorialManager;
using static Ostrovane.Ui.MainLayout;
using Action = Ostrovane.Frontend.TutorialManager.Action;

namespace Ostrovane.Frontend;

/// <summary>The five rounds of HANZO's lesson. Here are the kinds of step, each with its place and its usual instruction.</summary>
internal static partial class TutorialScript
{
    /// <summary>
    /// Each icon text starts with a no-break space, which holds the icon on the line of the word
    /// before it. Write it straight after that word: a blank of your own would widen the gap and
    /// allow a line break there.
    /// </summary>
    private const string Health = "\u00A0<sprite=Sprites/RuleIcons/Health/>";
    private const string Power = "\u00A0<sprite=Sprites/RuleIcons/Power/>";
    private const string RedDice = "\u00A0<sprite=Sprites/RuleIcons/AttackRed/>";
    private const string WhiteDice = "\u00A0<sprite=Sprites/RuleIcons/AttackWhite/>";
    private const string PunchDamage = "\u00A0<sprite=Sprites/RuleIcons/DamagePunch/>";
    private const string GrappleDamage = "\u00A0<sprite=Sprites/RuleIcons/DamageGrapple/>";
    private const string GeneralDamage = "\u00A0<sprite=Sprites/RuleIcons/DamageGeneral/>";
    private const string DirectDamage = "\u00A0<sprite=Sprites/RuleIcons/DamageDirect/>";
    private const string AnyDefense = "\u00A0<sprite=Sprites/RuleIcons/DefenseBlank/>";
    private const string PunchDefense = "\u00A0<sprite=Sprites/RuleIcons/DefensePunch/>";
    private const string GrappleDefense = "\u00A0<sprite=Sprites/RuleIcons/DefenseGrapple/>";

    private const string ClickNext = "Click <b>NEXT</b> to continue.";
    private const string ClickStartTurn = "Click <b>START TURN</b> to continue.";
    private const string ClickDone = "Click <b>DONE</b> to continue.";
    private const string ConfirmDiscard = "After the click, confirm with <b>DISCARD</b>.";
    private const string CountStartsOver = "Clicked the token too often? Click on: the count starts over.";

    /// <summary>
    /// The initializer runs the round methods, and through them the helpers below, while the class
    /// is still being set up. The constants are ready by then, but a static readonly field declared
    /// after Steps would still hold its default when a round method reads it.
    /// </summary>
    public static readonly Step[] Steps = [.. Welcome(), .. Round1(), .. Round2(), .. Round3(), .. Round4(), .. Round5()];

    /// <summary>
    /// Gives the first step that bears the cue, or -1 when there is none.
    /// </summary>
    public static int IndexOf(Cue cue) => Array.FindIndex(Steps, step => step._cue == cue);

    private static Step Say(string title, params string[] text) => Row(Action.Next, Vertical.Center, LayoutAlignment.Center, title, text);

    private static Step Explain(string title, params string[] text) => Say(title, [.. text, ClickNext]);

    private static Step ExplainCard(string title, params string[] text) =>
        Explain(title, text) with { _horizontal = LayoutAlignment.Board };

    private static Step ExplainTurn(string title, params string[] text) =>
        Explain(title, text).WithSummary() with { _horizontal = LayoutAlignment.Navigation };

    private static Step StartTurn(params string[] text) => OverColumn(Action.StartTurn, "FIGHTER TURN", text);

    private static Step StartMove(string title, params string[] text) =>
        OverColumn(Action.StartMove, title, [.. text, "Click <b>MOVE 3</b> to continue."]);

    private static Step DrawCard(Action action, params string[] text) =>
        OverColumn(action, "DRAW PHASE", [.. text, "Click <b>DRAW CARD</b> to continue."]);

    private static Step MoveTo(string space, params string[] text) =>
        OverColumn(Action.CompleteMove, "MOVEMENT", text) with { _target = space };

    /// <summary>
    /// A call with the space alone binds to this overload, since C# prefers it to the params form.
    /// The call inside passes two strings and so reaches the other overload instead of recursing.
    /// </summary>
    private static Step MoveTo(string space) => MoveTo(space, "Move to the highlighted space to continue.");

    private static Step Reveal(string title, string card, params string[] text) =>
        Row(Action.CardRevealed, Vertical.Center, LayoutAlignment.Board, title, [.. text, $"Click the <b>{card}</b> card to continue."]);

    private static Step Use(Action action, Enum card, string title, params string[] text) => OverBoard(action, title, text).On(card);

    private static Step TargetDmitri(string space) =>
        OverBoard(Action.TargetToken, "TARGET", "Click <b>DMITRI</b> to continue.") with { _vertical = Vertical.Bottom, _target = space };

    private static Step Roll(params DiceImage.DiceFace[] faces) =>
        OverBoard(Action.DiceRoll, "DICE ROLL", "Click the rolled dice to continue.") with { _results = faces };

    /// <summary>
    /// Changes the finished step, so this text replaces the one from Roll and does not pass through
    /// Join.
    /// </summary>
    private static Step FirstRoll(params DiceImage.DiceFace[] faces) => Roll(faces) with
    {
        _description = "Once the dice have finished rolling, click them to continue. Click them while rolling to speed this up.",
    };

    private static Step SpendPower(int count, params string[] text) =>
        OverBoard(Action.PowerTokens, "POWER TOKENS", text) with { _result = count };

    private static Step ChooseDefense(int count, params string[] text) =>
        OverColumn(Action.DefenseTokens, "DEFENSE", text) with { _result = count };

    private static Step ActivateDmitri(string title) => ActivateEnemy(TheBrotherhoodCard.CardRef.Dmitri, "DMITRI", title);

    private static Step ActivateDrago() => ActivateEnemy(TheBrotherhoodCard.CardRef.Drago, "DRAGO", "REACT PHASE");

    private static Step ActivateEnemy(Enum card, string name, string title) =>
        Use(Action.Activate, card, title, $"Click <b>ACTIVATE</b> on the <b>{name}</b> card to continue.");

    private static Step ActivateStage(string title) =>
        Use(Action.Activate, RozoRazidovarCard.CardRef.StageRules, title, "Click <b>ACTIVATE</b> on <b>STAGE RULES</b> to continue.");

    private static Step ExhaustOraBakudan() =>
        Use(Action.Exhaust, KyoryuCard.CardRef.OraBakudan, "EXHAUST", "Exhaust the <b>ORA BAKUDAN</b> card to continue.");

    private static Step OverBoard(Action action, string title, params string[] text) =>
        Row(action, Vertical.Top, LayoutAlignment.Board, title, text);

    private static Step OverColumn(Action action, string title, string[] text) =>
        Row(action, Vertical.Center, LayoutAlignment.Navigation, title, text);

    /// <summary>
    /// Needs at least one paragraph, because Join splits off the last one and throws on an empty
    /// array. Explain and StartMove add a closing line and can be called without text; StartTurn
    /// and OverBoard cannot.
    /// </summary>
    private static Step Row(Action action, Vertical vertical, LayoutAlignment horizontal, string title, string[] text) =>
        new(action) { _vertical = vertical, _horizontal = horizontal, _title = title, _description = Join(text) };

    /// <summary>In an explanation a number stays on one line with what it counts.</summary>
    private static string Join(string[] text) =>
        string.Join("\n\n", text[..^1].Select(paragraph => BlankAfterNumber().Replace(paragraph, "\u00A0")).Append(text[^1]));

    /// <summary>
    /// The lookbehind leaves the digit in place, so only the blank is replaced. Join applies it to
    /// the paragraphs before the last: "Roll 3 dice" followed by a closing line keeps 3 and dice
    /// together, while a text of one paragraph stays as written.
    /// </summary>
    [GeneratedRegex(@"(?<=\d) ")]
    private static partial Regex BlankAfterNumber();

    /// <summary>
    /// Takes the card class from the enum's enclosing type: KyoryuCard.CardRef.OraBakudan gives
    /// KyoryuCard as _cardType and the member's number as _cardRef. An enum that is not nested in a
    /// class would leave _cardType null.
    /// </summary>
    private static Step On(this Step step, Enum card) =>
        step with { _cardType = card.GetType().DeclaringType, _cardRef = Convert.ToInt32(card) };

    private static Step AboveDialog(this Step step) => step with { _vertical = Vertical.Top, _horizontal = LayoutAlignment.Board };

    private static Step WithSummary(this Step step) => step with { _isShowTurnSummary = true };

    private static Step About(this Step step, Subject subjects) => step with { _subjects = subjects };

    private static Step With(this Step step, Cue cue) => step with { _cue = cue };
}
