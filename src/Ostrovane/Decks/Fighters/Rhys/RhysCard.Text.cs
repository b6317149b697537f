/*
 * Builds the printed rule text and the row of rule icons for a Rhys card, both chosen by Kind.
 * Only the character card has two sides to tell apart, so front matters to its arms alone. Amounts
 * that the effects share, such as MostPieces, PieceDice and PieceDamage, are interpolated, and
 * Upgraded picks its first argument for an upgraded card and its second for a plain one. The text
 * gives the rule in general, while several icons also show what it comes to at this moment,
 * through LiveCount and LiveGearCount.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Rhys's cards.</summary>
internal sealed partial class RhysCard
{
    /// <summary>
    /// The card's name as rule text quotes it, with the quotation marks as part of the string. The
    /// icon rows spell the name out without the marks, and the row in Cards has it in capitals, so
    /// a change of name has to be made in those places as well.
    /// </summary>
    private const string Piece = "\"Rhys' Piece\"";

    /// <summary>His card counts the enemies that were around him when his turn began.</summary>
    public override Sprite? GetComponentSprite(CardComponent component) => component == CardComponent.GenericCounter
        ? Resources.Load<Sprite>("Sprites/Tokens/Special/Engaged")
        : base.GetComponentSprite(component);

    /// <summary>
    /// The guarded arm for the front of the character card has to stand before the unguarded one,
    /// which takes the other side. A upgrade can add or drop words as well as change numbers: a
    /// plain KNIVES OUT reads "if you control 2, attack", while the upgraded one passes an empty
    /// string there and attacks without the condition. For RHYS' PIECE the same line gives +1
    /// damage and 2 dice when plain, +2 and 3 when upgraded. Amounts typed into the strings, such
    /// as Dice(2) there, do not follow any constant and are edited by hand.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Rhys when front =>
            $"<b>Action:</b> Attack {Dice(2)} with punch damage and move up to 2 spaces. "
                + $"Then, if you are not engaged, you may play 1 {Piece} from your hand or discard pile, unless you control {MostPieces}.",
        CardRef.Rhys =>
            $"<b>Action:</b> Attack {Dice(3)} with punch damage, and +1 direct damage for each <i>Gear</i> card you control. "
                + $"A minion with {ToothAndNailHealth} or less health remaining is defeated instead. Then, flip this card.",
        CardRef.RuthlessPounce => Sections(
            $"Move up to {StalkSpaces} spaces and attack {Dice(LightDice)}, "
                + $"with +{Dice(1)} if you were not engaged at the start of your turn.",
            $"Then, if you control a <i>Gear</i> card, attack {Dice(LightDice)}."),
        CardRef.RazorHook => $"Attack {Dice(StrikeDice)}. Then, {Upgraded("draw 1 card and play 1 card", "play 1 card or draw 1 card")}.",
        CardRef.SweepTheLeg =>
            $"If you are not engaged, move up to {SweepSpaces} spaces and attack {Dice(LightDice)}. Otherwise, "
                + $"attack {Dice(StrikeDice)} and exhaust 1 minion engaged with you. Then, if no ready enemy is engaged with you, "
                + Upgraded("choose 1 fighter to draw 1 card, and play 1 card.", "play 1 card or choose 1 fighter to draw 1 card."),
        CardRef.KnivesOut => Sections(
            $"At the start of your turn, gain 1 {Upgraded("defense token of your choice", "random defense token")} "
                + "for each <i>Gear</i> card you control.",
            $"<b>Action:</b> Put 1 {Piece} from your deck into play. "
                + $"Then, {Upgraded("", $"if you control {MostPieces}, ")}attack {Dice(2)} with direct damage.",
            $"<b>Feint:</b> Resolve the Action of 1 {Piece} you control."),
        CardRef.FlankingStep => Sections(
            $"At the start of your turn, {Upgraded("move up to 1 space and gain 1 random defense token", "you may move 1 space")}.",
            "<b>Exhaust:</b> Choose 1 engaged fighter to draw 1 card "
                + $"{Upgraded("and", "or")} deal 1 general damage to an enemy engaged with them.",
            $"<b>Feint:</b> Move up to {StalkSpaces} spaces{Upgraded(" and deal 1 direct damage to an enemy engaged with you", "")}."),
        CardRef.Prowl => Sections(
            $"<b>Exhaust:</b> Move up to {StalkSpaces} spaces.",
            $"<b>Exhaust:</b> Resolve the Action of 1 {Piece} you control.",
            $"<b>Feint:</b> Defeat a minion engaged with you that has {ProwlHealth} or less health remaining."),
        CardRef.CutAndRun =>
            $"Deal {Upgraded("each", "1")} enemy engaged with you 1 direct damage for each <i>Gear</i> card you control. "
                + $"Then, move up to {CutAndRunSpaces} {Upgraded("spaces", "space")}. "
                + $"If you are not engaged, {Upgraded("each fighter draws", "choose 1 fighter to draw")} 1 card.",
        CardRef.RhysPiece => Sections(
            $"You can control only {MostPieces} copies of {Piece}. A third discards the oldest.",
            $"Your attacks deal +{PieceDamage} punch damage.",
            $"<b>Action:</b> Attack {Dice(PieceDice)} any 1 enemy with general damage."),
        CardRef.Fearlessness => Sections(
            $"<b>Exhaust:</b> If you are not engaged, move up to {FearlessSpaces} spaces.",
            $"<b>Feint:</b> Remove this card from the game to put 1 {Piece} from your deck or discard pile into play."),
        CardRef.OneRegret => "<b>Activate:</b> Discard 1 card or 1 defense token. If you can discard neither, discard all your power.",
        _ => "",
    };

    /// <summary>
    /// Icons are listed in the order in which the rule is read, and UpgradedOnly is spread into the
    /// list so that its icons join only on an upgraded card. Green marks values worked out from the
    /// current game: the second attack of RUTHLESS POUNCE shows LightDice with at least one Gear
    /// card and 0 with none. ONE REGRET reads the fighter's power only while a game is in progress
    /// and shows "-?" otherwise. Some numbers here are literals where the rule text uses a
    /// property, as in the move of SWEEP THE LEG, so both methods need a look when an amount
    /// changes.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Rhys when front => [new(AttackRed, "2", Effect.Action), new(OpNext), new(Move, "2"), new(OpNext), new(CardDiscard, "+RP")],
        CardRef.Rhys =>
        [
            new(AttackRed, "3", Effect.Action), new(OpNext), new(OpDivider),
            new(OpText, $"Defeat ({ToothAndNailHealth})"), new(OpOr), new(DamageDirect, "+?"),
        ],
        CardRef.RuthlessPounce =>
        [
            new(Move, "2", Effect.PlayCard), new(OpNext), new(AttackRed, $"{LiveCount(() => PounceDice, LightDice)}", Green),
            new(OpNext), new(AttackRed, $"{(LiveGearCount > 0 ? LightDice : 0)}", Green),
        ],
        CardRef.RazorHook => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(CardBlank, "+1")],
        CardRef.SweepTheLeg =>
        [
            new(Move, Upgraded("3", "2"), Effect.PlayCard), new(OpNext), new(AttackRed, $"{LightDice}"), new(OpDivider),
            new(OpOr), new(AttackRed, $"{StrikeDice}"), new(OpNext), new(CardExhaust), new(OpDivider),
            new(CardBlank, "+1"),
        ],
        CardRef.KnivesOut =>
        [
            new(DefenseBlank, $"+{LiveGearCount}", Green, Effect.Ongoing), new(OpDivider),
            new(CardBlank, "+1", Effect.Action), new(OpNext), new(AttackRed, Upgraded("2", "2*")), new(DamageDirect), new(OpDivider),
            new(OpText, "Rhys' Piece", Effect.Feint),
        ],
        CardRef.FlankingStep =>
        [
            new(DefenseBlank, "+1", Effect.Ongoing), .. UpgradedOnly([new(OpNext), new(DefenseBlank, "+1")]), new(OpDivider),
            new(CardBlank, "+1", Effect.Exhaust), new(Upgraded(OpNext, OpOr)), new(DamageGeneral, "1"),
            new(Move, "2", Effect.Feint), .. UpgradedOnly([new(OpNext), new(DamageDirect, "1")]),
        ],
        CardRef.Prowl =>
        [
            new(Move, $"{StalkSpaces}", Effect.Exhaust), new(OpOr), new(OpText, "Rhys' Piece"), new(OpDivider),
            new(OpText, $"Defeat ({ProwlHealth})", Effect.Feint),
        ],
        CardRef.CutAndRun =>
        [
            new(DamageDirect, $"{LiveGearCount}", Green, Effect.PlayCard), .. UpgradedOnly([new(TargetMulti, "1")]),
            new(OpNext), new(Move, $"{CutAndRunSpaces}"), new(OpNext), new(CardBlank, Upgraded("+1*", "+1")),
        ],
        CardRef.RhysPiece =>
        [
            new(DamagePunch, $"+{PieceDamage}", Effect.Ongoing), new(OpDivider),
            new(AttackRed, $"{PieceDice}", Effect.Action), new(TargetSingle), new(DamageGeneral),
        ],
        CardRef.Fearlessness => [new(Move, $"{FearlessSpaces}", Effect.Exhaust), new(OpDivider), new(OpText, "Rhys' Piece", Effect.Feint)],
        CardRef.OneRegret =>
        [
            new(CardBlank, "-1", Effect.Activate), new(OpOr), new(DefenseBlank, "-1"),
            new(OpOr), new(Power, _gameManager.IsGameInProgress() ? $"-{GetFighter().GetPower()}" : "-?", Green),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// GearCount goes in as a lambda, so the fighter's cards are not looked up until LiveCount
    /// calls it, and 0 is the number supplied to stand in for it. At 0 the icons read "+0" defense
    /// on KNIVES OUT, 0 direct damage on CUT &amp; RUN and 0 dice for the second attack of RUTHLESS
    /// POUNCE.
    /// </summary>
    private int LiveGearCount => LiveCount(() => GearCount, 0);
}
