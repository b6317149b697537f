/*
 * Describes Tiger's cards in prose and in icons, reading the same ranges, amounts and dice members
 * that his effects use. The three tactics share one layout, so TacticText and TacticIcons build it
 * and each card supplies only its upgraded bonus. KnockBackText and NearText hold wording that
 * more than one card needs. The text is put together on each call, so it follows the card's
 * current upgrade state.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Tiger's cards.</summary>
internal sealed partial class TigerAzulesCard
{
    /// <summary>
    /// Only the character card looks at front, and its guarded arm has to precede the plain one,
    /// which matches both sides. The 2 and 3 dice of its two actions are literals, repeated in the
    /// icons and in the DoAction methods, so all three places have to agree. HyperAwareness hands
    /// Upgraded two whole texts because the upgrade replaces the effect and does not merely raise a
    /// number.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.TigerAzules when front =>
            $"<b>Action:</b> Attack {SpacedDice(2)} with grapple damage. "
                + "Then, you may discard 1 defense token from each enemy engaged with you.",
        CardRef.TigerAzules =>
            $"<b>Action:</b> Attack {SpacedDice(3)} with grapple damage. "
                + $"{KnockBackText(ThinTheHerdSpaces, "direct")} Then, flip this card.",
        CardRef.RollingSuplex =>
            $"Attack {SpacedDice(StrikeDice)}. Then, you may place the target in an empty space "
                + $"{Upgraded($"within {SuplexRange} spaces of", "adjacent to")} you. If you do, you may place yourself adjacent to it.",
        CardRef.LeapingClothesline =>
            $"Move up to {ClotheslineSpaces} spaces and attack {SpacedDice(StrikeDice)}. Then, "
                + $"gain {ClotheslineTokens} grapple defense {Upgraded("tokens", "token")} for each enemy {NearText(ClotheslineRange)}.",
        CardRef.LoadedDropkick => $"Attack {SpacedDice(StrikeDice)}. {KnockBackText(DropkickSpaces, Upgraded("direct", "general"))}",
        CardRef.HuntingGrounds => TacticText("You may exhaust each minion engaged with you."),
        CardRef.ClawsOut => TacticText($"Deal {ClawsOutDamage} direct damage to each enemy engaged with you."),
        CardRef.PrimedToPounce => TacticText($"Move up to {PrimedToPounceSpaces} spaces."),
        CardRef.BestialRoar =>
            $"For each enemy within {BestialRoarRange} spaces of you, discard {BestialRoarAmount} of its defense tokens and "
                + $"move it up to {BestialRoarAmount} {Upgraded("spaces", "space")}. Then, gain 1 power for each of those enemies.",
        CardRef.HyperAwareness => Upgraded(
            "One after another, each fighter draws 1 card and may gain 2 defense tokens. "
                + "After each of them, choose a fighter to play a card or perform an action.",
            $"Choose a fighter to draw 1 card, {HyperAwarenessDraws} times in all. Then, you may play 1 card."),
        _ => "",
    };

    /// <summary>
    /// Red marks figures that act on an enemy, such as tokens taken or spaces moved, and Green
    /// marks a live count. RollingSuplex prints its range only when upgraded, as "3*", and leaves a
    /// bare "*" for an adjacent space. HyperAwareness chooses its list with a guard on _isUpgraded
    /// because the two versions share hardly any icons. Its 1 card and 2 tokens are literals that
    /// must match AlertEachFighter.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.TigerAzules when front =>
        [
            new(AttackRed, "2", Effect.Action), new(OpNext), new(DefenseBlank, "-1", Red), new(TargetMulti, "1"),
        ],
        CardRef.TigerAzules =>
        [
            new(AttackRed, "3", Effect.Action), new(OpNext), new(MoveRetreat, $"{ThinTheHerdSpaces}", Red), new(DamageDirect),
        ],
        CardRef.RollingSuplex =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(Move, Upgraded($"{SuplexRange}*", "*"), Red), new(Move, "*"),
        ],
        CardRef.LeapingClothesline =>
        [
            new(Move, $"{ClotheslineSpaces}", Effect.PlayCard), new(OpNext), new(AttackRed, $"{StrikeDice}"),
            new(OpNext), new(DefenseGrapple, $"+{ClotheslineTokens}"), new(TargetMulti, $"{ClotheslineRange}"),
        ],
        CardRef.LoadedDropkick =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard),
            new(OpNext), new(MoveRetreat, $"{DropkickSpaces}"), new(Upgraded(DamageDirect, DamageGeneral)),
        ],
        CardRef.HuntingGrounds => TacticIcons(DamageGrapple, DefenseGrapple, [new(OpNext), new(CardExhaust), new(TargetMulti, "1")]),
        CardRef.ClawsOut =>
            TacticIcons(DamagePunch, DefensePunch, [new(OpNext), new(DamageDirect, $"{ClawsOutDamage}"), new(TargetMulti, "1")]),
        CardRef.PrimedToPounce => TacticIcons(DamageKick, DefenseKick, [new(OpNext), new(Move, $"{PrimedToPounceSpaces}")]),
        CardRef.BestialRoar =>
        [
            new(DefenseBlank, $"-{BestialRoarAmount}", Red, Effect.PlayCard), new(TargetMulti, $"{BestialRoarRange}"),
            new(OpNext), new(Move, $"{BestialRoarAmount}", Red), new(OpNext), new(Power, "+?"),
        ],
        CardRef.HyperAwareness when _isUpgraded =>
        [
            new(CardBlank, "+1", Effect.PlayCard), new(OpNext), new(DefenseBlank, "+2"), new(OpNext), new(OpDivider),
            new(CardBlank, "1"), new(OpOr), new(OpText, "Action"),
        ],
        CardRef.HyperAwareness => [new(CardBlank, $"+{HyperAwarenessDraws}", Effect.PlayCard), new(OpNext), new(CardBlank, "1")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// The damage type's name, put in lower case, serves for both damage and tokens, as each tactic
    /// deals, reduces and takes the same kind. The bonus sentence brings its own leading space, so
    /// a basic card ends cleanly after "from each enemy."
    /// </summary>
    private string TacticText(string upgradedFeint)
    {
        var kind = $"{TacticDamage}".ToLowerInvariant();
        return Sections(
            $"Your attacks deal +{TacticAmount} {kind} damage.",
            $"<b>Exhaust:</b> When an enemy {NearText(ReactionRange)} deals {kind} damage, "
                + $"reduce it by 1 for each {kind} defense token you have.",
            $"<b>Feint:</b> Take {TacticAmount} {kind} defense {Upgraded("tokens", "token")} "
                + $"from each enemy.{Upgraded($" {upgradedFeint}", "")}");
    }

    /// <summary>
    /// The three blocks follow the order of TacticText: the lasting bonus, the reaction and the
    /// Feint. The reaction shows the tokens that Tiger holds at the moment, which is the most it
    /// can take off, though OfferReaction also stops at the damage dealt. The damage and defense
    /// icons are passed in separately and have to be of the same kind as TacticDamage.
    /// </summary>
    private List<RuleIcon> TacticIcons(RuleIcon.IconType damage, RuleIcon.IconType defense, RuleIcon[] upgradedFeint) =>
    [
        new(Effect.Ongoing), new(damage, $"+{TacticAmount}"), new(OpDivider),
        new(damage, $"-{LiveCount(() => TacticTokens, 0)}", Green, Effect.Exhaust), new(TargetSingle, $"{ReactionRange}"), new(OpDivider),
        new(defense, $"+{TacticAmount}", Red, Effect.Feint), new(TargetMulti), .. UpgradedOnly(upgradedFeint),
    ];

    /// <summary>
    /// Words what KnockBack does: spaces is the full push, and the part of it that the target
    /// cannot travel becomes the damage.
    /// </summary>
    private static string KnockBackText(int spaces, string damage) =>
        $"Push the target {spaces} spaces straight away from you. "
            + $"For each space it cannot move, deal 1 {damage} damage to it and each enemy adjacent to it.";

    /// <summary>
    /// A range of 1 is worded as engaged, which also avoids the plural in "1 spaces".
    /// </summary>
    private static string NearText(int range) => range == 1 ? "engaged with you" : $"within {range} spaces of you";
}
