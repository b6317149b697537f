/*
 * Words and pictures for the rules of Shadow's own cards, chosen by Kind in two parallel switches.
 * Kinds without an arm, the minions among them, are passed to the base class. The effects live in
 * the activation, reveal and hook methods, so a changed rule needs the same change in both
 * switches.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Shadow's cards.</summary>
internal sealed partial class TheKingdomShadowCard
{
    /// <summary>
    /// The sentences are fixed, whatever the state of the game. PRESCIENCE and FAN OF BLADES come
    /// in two parts because they have a lasting rule beside their activation: the first part
    /// describes what HandleCharacterDefended and ModifyIncomingAttack do, the second what
    /// ResolveActivation starts.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Shadow =>
            "<b>Activate:</b> Shadow attacks each fighter within 6 spaces of him, and then moves into the nearest space adjacent to the farthest fighter that was attacked. Then, Shadow gains 1 random defense token for each fighter that was attacked during this activation.",
        CardRef.Prescience => Sections(
            "Each time Shadow blocks a damage, he deals 1 fighter engaged with him 1 general damage.",
            "<b>Activate:</b> If Shadow has no defense tokens, he gains 2 of each type of defense token."),
        CardRef.FanOfBlades => Sections(
            "Shadow may block direct damage with any token on this card. If Shadow suffers any amount of direct damage, shuffle this card back into his deck.",
            "<b>Activate:</b> Each fighter engaged with Shadow must discard 1 defense token and place it on this card. Each fighter not engaged with Shadow must choose to either suffer 1 direct damage or discard 2 defense tokens and place them on this card."),
        CardRef.HexedSwords =>
            "Shadow gains 1 defense token from each fighter engaged with him. Then, each fighter within 4 spaces of Shadow must discard 1 Tactic card they control or Shadow attacks them, dealing +1 general damage.",
        CardRef.SpiritStep =>
            "Remove Shadow from the map and place him on the empty entry space nearest you. Shadow gains 3 random defense tokens, advances 3 spaces toward you, and attacks each fighter engaged with him.",
        _ => base.GetRuleText(front),
    };

    /// <summary>
    /// PRESCIENCE alone shows a live amount: its icons read +2 while Shadow has no defense tokens
    /// and +0 once he has any, the same value its activation uses. The other numbers are literals,
    /// and the attack value 2 repeats the dice count that is set in InitCard and written again in
    /// the effects, so those places must be kept in step.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Shadow =>
        [
            new(AttackWhite, "2", Effect.Activate), new(TargetMulti, "6"),
            new(OpNext), new(Move, "F"), new(OpNext), new(DefenseBlank, "+1*"),
        ],
        CardRef.Prescience =>
        [
            new(Effect.Ongoing), new(DamageGeneral, "1"), new(OpText, "when Blocks"), new(OpDivider),
            new(DefensePunch, $"+{PrescienceDefense}", Green, Effect.Activate),
            new(DefenseKick, $"+{PrescienceDefense}", Green),
            new(DefenseGrapple, $"+{PrescienceDefense}", Green),
        ],
        CardRef.FanOfBlades =>
        [
            new(Effect.Ongoing), new(OpText, "Blocks"), new(DamageDirect), new(OpDivider),
            new(DefenseBlank, "-1", Red, Effect.Activate), new(OpOr), new(DamageDirect, "1"), new(OpOr), new(DefenseBlank, "-2", Red),
        ],
        CardRef.HexedSwords =>
        [
            new(DefenseBlank, "1*", Red), new(OpNext), new(CardDiscard, "-1*", Red),
            new(OpOr), new(AttackWhite, "2*"), new(DamageGeneral, "+1"),
        ],
        CardRef.SpiritStep =>
            [new(HexEntry), new(OpNext), new(DefenseBlank, "+3"), new(OpNext), new(Move, "3"), new(OpNext), new(AttackWhite, "2")],
        _ => base.GetRuleIcons(front),
    };
}
