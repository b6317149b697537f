/*
 * Prints the rules of Kemono's own cards, as sentences in GetRuleText and as a row of icons in
 * GetRuleIcons. Both switch on Kind and leave a kind without an arm, such as a minion, to the base
 * class. They only describe: the effects are started by ResolveReveal and ResolveActivation, so a
 * rule that changes has to be changed there and in both switches here.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Kemono's cards.</summary>
internal sealed partial class TheKingdomKemonoCard
{
    /// <summary>
    /// The boss and the Tactics mark their activated part with a bold label, while the two Events
    /// have none because they resolve on reveal. Amounts are spelled out even where the icons take
    /// theirs from ProwessPower and SurgePower, so a new value there must be typed in here too. The
    /// front flag makes no difference to these arms and is only passed to the base.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Kemono =>
            "<b>Activate:</b> Kemono attacks each fighter within 2 spaces of him. Each fighter not attacked this way must either place 1 power on a Tactic Kemono controls or place 1 random defense token on Kemono.",
        CardRef.MutantProwess => Sections(
            "Kemono gains +1 attack value.",
            "<b>Activate:</b> Kemono discards 3 power from this card (if able) to attack each fighter. Otherwise, place 1 power on this card."),
        CardRef.UncontrollableSurge => Sections(
            "If this card ever has 10 or more power on it, immediately discard 10 power from this card and Kemono attacks each fighter.",
            "<b>Activate:</b> Place 2 power on this card. Then, the fighter nearest Kemono may discard each power from this card to let Kemono deal them 2 direct damage."),
        CardRef.CracklingLashes => Sections(
            "X equals the number of power on this card.",
            "<b>Activate:</b> Kemono attacks the nearest fighter within X spaces of him. Then, discard 1 power from this card for each space the target is away from Kemono. If no fighter was attacked this way, place 1 power on this card."),
        CardRef.StaticGrab =>
            "Each fighter within 3 spaces of Kemono moves 3 spaces toward Kemono. Kemono attacks each fighter moved this way. If no fighters were moved this way, Kemono gains 3 random defense tokens.",
        CardRef.ElectricalCurrents =>
            "Each fighter must either place 1 power on 1 Tactic Kemono controls or discard 1 card they control. Then, if Kemono controls no Tactic cards, play the topmost Tactic from the enemy discard pile.",
        _ => base.GetRuleText(front),
    };

    /// <summary>
    /// Where a Tactic has a lasting half, an Ongoing icon opens it and OpDivider parts it from the
    /// half that begins with Effect.Activate. The attack value 4 is a literal that repeats the dice
    /// count InitCard gives Kemono, so the two have to be changed together.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Kemono =>
        [
            new(AttackWhite, "4", Effect.Activate), new(TargetMulti, "2"),
            new(OpNext), new(Power, "+1*"), new(OpOr), new(DefenseBlank, "+1*"),
        ],
        CardRef.MutantProwess =>
        [
            new(Effect.Ongoing), new(AttackWhite, "+1"), new(OpDivider),
            new(AttackWhite, "4", Effect.Activate), new(TargetMulti), new(Power, $"-{ProwessPower}"), new(OpOr), new(Power, "+1"),
        ],
        CardRef.UncontrollableSurge =>
        [
            new(Effect.Ongoing), new(Power, $"{SurgePower}"), new(OpNext), new(AttackWhite, "4"), new(TargetMulti), new(OpDivider),
            new(Power, "+2", Effect.Activate), new(OpNext), new(DamageDirect, "2*"),
        ],
        CardRef.CracklingLashes =>
            [new(AttackWhite, "4", Effect.Activate), new(TargetSingle, "X"), new(Power, "-X"), new(OpOr), new(Power, "+1")],
        CardRef.StaticGrab =>
            [new(Move, "3", Red), new(OpNext), new(AttackWhite, "4"), new(TargetMulti, "3"), new(OpOr), new(DefenseBlank, "+3")],
        CardRef.ElectricalCurrents => [new(Power, "+1*"), new(OpOr), new(CardBlank, "-1*", Red)],
        _ => base.GetRuleIcons(front),
    };
}
