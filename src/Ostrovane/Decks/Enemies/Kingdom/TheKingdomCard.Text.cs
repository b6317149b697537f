/*
 * Describes the three minions that the Kingdom's bosses share, in sentences and in icons. The
 * switches use MinionKind, and the decks' own classes reach them through their default arms.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the Kingdom's minions.</summary>
internal abstract partial class TheKingdomCard
{
    /// <summary>
    /// A kind that is not a minion gets empty text, so a boss, Tactic or Event must be worded in
    /// the class of its deck.
    /// </summary>
    public override string GetRuleText(bool front) => MinionKind switch
    {
        MinionRef.MarionetteDoll =>
            "<b>Activate:</b> Attack. This enemy gains +1 attack value if the target has no defense tokens. Then, advance 3 spaces toward the nearest fighter and, if unengaged, deal the nearest fighter within 6 spaces of this enemy 1 direct damage.",
        MinionRef.PowerSoldier => Sections(
            "This enemy cannot be exhausted.",
            "<b>Activate:</b> Advance 4 spaces toward the nearest fighter and attack. Then, if unengaged, this enemy and each enemy within 3 spaces of it gains 1 random defense token."),
        MinionRef.MountainGeneral =>
            "<b>Activate:</b> Attack and then move up to 4 spaces toward the nearest fighter not engaged with this enemy. Then, if unengaged, gain 1 random defense token.",
        _ => "",
    };

    /// <summary>
    /// The attack values 2, 3 and 4 repeat the dice given in the Init methods and in the
    /// activations, so all three places change together. Other kinds get whatever icons the base
    /// class has.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => MinionKind switch
    {
        MinionRef.MarionetteDoll =>
        [
            new(AttackWhite, "2*", Effect.Activate), new(OpNext), new(Move, "3"),
            new(OpNext), new(DamageDirect, "1*"), new(TargetSingle, "6"),
        ],
        MinionRef.PowerSoldier =>
        [
            new(Effect.Ongoing), new(CardExhaust, "X", Red), new(OpDivider),
            new(Move, "4", Effect.Activate), new(OpNext), new(AttackWhite, "3"), new(OpNext), new(DefenseBlank, "1*"),
        ],
        MinionRef.MountainGeneral =>
            [new(AttackWhite, "4", Effect.Activate), new(OpNext), new(Move, "4"), new(OpNext), new(DefenseBlank, "1*")],
        _ => base.GetRuleIcons(front),
    };
}
