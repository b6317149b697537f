/*
 * Supplies the printed rules of Axel's cards, as text with markup and as compact icon rows, for
 * the current side and upgrade state. The numbers come largely from the properties that his
 * effects use, such as StrikeDice, TrainingDefense and FeintDefense, so a changed value shows up
 * in play and in print together. Literal numbers and the wording have to be kept in step by hand.
 * Only AmberAlert's icons depend on the board as well, since they show how far Axel is from a
 * crate space.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Axel's cards.</summary>
internal sealed partial class AxelCard
{
    /// <summary>
    /// The character card's guarded arm covers the front, and the plain arm after it therefore
    /// means the back. Upgraded takes the upgraded wording first and the plain one second; it is
    /// used for a single word, as in CalculatedKick, where "each" becomes "an", or for a whole
    /// rule, as in CounterAssault and Regroup. Cards with several timed rules pass them to Sections
    /// in the order of use. For KeepingTheAdvantage the two wordings mirror the two tests in
    /// HasTheAdvantage, so change them together. An unknown Kind prints nothing.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Axel when front => $"<b>Action:</b> Attack {SpacedDice(2)}. Then choose 1 fighter to gain 1 random defense token.",
        CardRef.Axel =>
            $"<b>Action:</b> Attack {SpacedDice(3)}, targeting each enemy engaged with you. Each fighter gains 2 random defense tokens. Then, flip this card.",
        CardRef.CounterAssault => Upgraded(
            $"Gain 1 defense token of your choice from each enemy engaged with you. Attack {SpacedDice(2)}, gaining +{CounterAssaultBonus} {Dice(1)} if you have more defense tokens than your target.",
            $"Gain 1 defense token from an enemy engaged with you. Attack {SpacedDice(2)}, gaining +{CounterAssaultBonus} {Dice(1)} if your target has fewer defense tokens than you."),
        CardRef.DroppingGuard =>
            $"You may discard any number of defense tokens to discard an equal number of defense tokens from an enemy engaged with you. Then, attack {SpacedDice(StrikeDice)}.",
        CardRef.CalculatedKick =>
            $"Attack {SpacedDice(StrikeDice)}. Then, you may discard up to 3 defense tokens to deal 1 direct damage to {Upgraded("each", "an")} enemy engaged with you for each defense token discarded.",
        CardRef.CautiousTactics => Sections(
            $"<b>Action:</b> Move {CautiousMove} and gain 2 {Upgraded("defense tokens of your choice", "random defense tokens")}.",
            $"<b>Exhaust:</b> Choose 1 fighter to move {CautiousMove} and gain {Upgraded(2, 1)} random defense token.",
            $"<b>Feint:</b> Each fighter may move {CautiousMove} and gain {FeintDefense} random defense tokens."),
        CardRef.DefensiveTraining => Sections(
            $"At the start of your turn, gain {TrainingTokens} of your choice.",
            $"<b>Exhaust:</b> Each fighter may gain {TrainingTokens} of their choice from an enemy engaged with them.",
            $"<b>Feint:</b> Each fighter may gain {FeintDefense} defense tokens of their choice from each enemy engaged with them."),
        CardRef.KeepingTheAdvantage => Sections(
            Upgraded(
                $"As long as you have at least 1 defense token, each of your attacks gains +1 {Dice(1)}.",
                $"While a target has fewer defense tokens than you, your attacks gain +1 {Dice(1)}."),
            $"<b>Exhaust:</b> Discard 1 defense token from {Upgraded("each", "an")} enemy engaged with you.",
            $"<b>Feint:</b> Discard 3 defense tokens from each enemy engaged with you{Upgraded(" and deal 1 direct damage to each enemy engaged with you", "")}."),
        CardRef.Regroup => Upgraded(
            "Each fighter gains 2 random defense tokens and heals 2 damage.",
            "Each fighter may either gain 2 random defense tokens or heal 2 damage."),
        CardRef.CoordinatedOffensive =>
            $"Each fighter may move up to {OffensiveSpaces} spaces. Then, discard {OffensiveDefense} defense {Upgraded("tokens of your choice", "token")} from each enemy engaged with a fighter.",
        CardRef.Annabelle => Sections(
            "<b>Exhaust</b>: Choose 1 unengaged fighter to draw 1 card.",
            "<b>Feint</b>: Remove this card from the game to let each fighter draw 1 loot card."),
        CardRef.AmberAlert => Sections(
            "<b>Activate</b>: Choose the crate space nearest you. Discard 1 defense token for each space away the chosen space is from you.",
            "<b>Interact</b>: If you are in a crate space, discard 1 of each type of defense token to remove this card from the game."),
        _ => "",
    };

    /// <summary>
    /// Follows the rule text card by card, with the Effect on the first icon of each timed part and
    /// OpDivider between most parts. UpgradedOnly wraps icons that the plain card lacks: spread
    /// into the row, it adds TargetMulti to CalculatedKick only after the upgrade and leaves no gap
    /// before. AmberAlert asks for the distance only while a game is in progress, because measuring
    /// it needs the stage and Axel's place on the board; at 2 spaces it shows "-2", and outside a
    /// game "-?". An unmatched Kind is left to the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Axel when front => [new(AttackRed, "2", Effect.Action), new(OpNext), new(DefenseBlank, "+1")],
        CardRef.Axel => [new(AttackRed, "3", Effect.Action), new(TargetMulti, "1"), new(OpNext), new(DefenseBlank, "+2*")],
        CardRef.CounterAssault =>
        [
            new(DefenseBlank, "+1", Effect.PlayCard), new(Upgraded(TargetMulti, TargetSingle), "1"), new(OpNext), new(AttackRed, "2*"),
        ],
        CardRef.DroppingGuard =>
        [
            new(DefenseBlank, "-?", Effect.PlayCard), new(DefenseBlank, "-?", Red), new(OpNext), new(AttackRed, $"{StrikeDice}"),
        ],
        CardRef.CalculatedKick =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(DefenseBlank, "-?"), new(OpNext),
            new(DamageDirect, "?"), .. UpgradedOnly([new(TargetMulti, "1")]),
        ],
        CardRef.CautiousTactics =>
        [
            new(Move, $"{CautiousSpaces}", Effect.Action), new(OpNext), new(DefenseBlank, "+2"), new(OpDivider),
            new(Move, $"{CautiousSpaces}", Effect.Exhaust), new(OpNext), new(DefenseBlank, Upgraded("+2", "+1")), new(OpDivider),
            new(Move, $"{CautiousSpaces}*", Effect.Feint), new(OpNext), new(DefenseBlank, $"+{FeintDefense}*"),
        ],
        CardRef.DefensiveTraining =>
        [
            new(DefenseBlank, $"+{TrainingDefense}", Effect.Ongoing), new(OpDivider),
            new(DefenseBlank, $"+{TrainingDefense}*", Effect.Exhaust), new(TargetSingle, "1"), new(OpDivider),
            new(DefenseBlank, $"+{FeintDefense}*", Effect.Feint), new(TargetMulti, "1"),
        ],
        CardRef.KeepingTheAdvantage =>
        [
            new(DefenseBlank, Upgraded("1", ">"), Effect.Ongoing), new(AttackRed, "+1"), new(OpDivider),
            new(DefenseBlank, "-1", Red, Effect.Exhaust), .. UpgradedOnly([new(TargetMulti, "1")]), new(OpDivider),
            new(DefenseBlank, "-3", Red, Effect.Feint), .. UpgradedOnly([new(DamageDirect, "1")]), new(TargetMulti, "1"),
        ],
        CardRef.Regroup => [new(DefenseBlank, "+2", Effect.PlayCard), new(Upgraded(OpNext, OpOr)), new(Health, "+2")],
        CardRef.CoordinatedOffensive =>
        [
            new(Move, $"{OffensiveSpaces}*", Effect.PlayCard), new(OpNext), new(DefenseBlank, $"-{OffensiveDefense}*", Red),
        ],
        CardRef.Annabelle => [new(CardBlank, "+1", Effect.Exhaust), new(OpNext), new(CardBlank, "+1*", Effect.Feint), new(OpText, "Loot")],
        CardRef.AmberAlert =>
        [
            new(DefenseBlank, _gameManager.IsGameInProgress() ? $"-{GetLeastLootSpaceDistance()}" : "-?", Green, Effect.Activate),
            new(OpDivider), new(DefenseBlank, "-3", Effect.Interact), new(CardBlank, "-1"),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Joins the number and its noun, giving "2 spaces" when upgraded and "1 space" otherwise. The
    /// noun is chosen by the upgrade, not by the number, so raising the plain value of
    /// CautiousSpaces above 1 would also need a new noun here. All three parts of the
    /// CautiousTactics text use it.
    /// </summary>
    private string CautiousMove => $"{CautiousSpaces} {Upgraded("spaces", "space")}";

    /// <summary>
    /// Gives "2 defense tokens" or "1 defense token", again with a noun that relies on
    /// TrainingDefense being 1 without the upgrade. FeintDefense needs no such helper, as its
    /// values of 3 and 2 are both plural. The phrase ends before "of your choice" or "of their
    /// choice", which lets the start-of-turn and exhaust rules share it.
    /// </summary>
    private string TrainingTokens => $"{TrainingDefense} defense {Upgraded("tokens", "token")}";
}
