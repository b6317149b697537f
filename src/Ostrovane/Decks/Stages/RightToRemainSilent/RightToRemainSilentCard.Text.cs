/*
 * Supplies what is printed on the cards in two forms, prose from GetRuleText and a compact row of
 * icons from GetRuleIcons. Both switch on Kind, and neither changes any game state. The icons take
 * their changing numbers (power on the intel card, prisoners carried, copies of Sneaking) as
 * functions handed to LiveCount. LossPower feeds both methods, so the limit in the prose and on
 * the progress icon move together, while numbers such as the 3 spaces of movement are typed in
 * each place separately.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of RIGHT TO REMAIN SILENT.</summary>
internal sealed partial class RightToRemainSilentCard
{
    /// <summary>
    /// The order of the two StageRules arms matters: the guarded one catches front and joins four
    /// paragraphs with RULE_IMAGE_HR, and what falls through to the second is the back with its
    /// setup text. For the other kinds front is not read. A ref without an arm gives an empty
    /// string, never null. The wording does not drive the effects, so a changed rule has to be
    /// changed here as well.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "Each <sprite=3/> space is a wall, and is treated as a blocked space by all figures. When counting for range for effects, do not count through walls.",
            "Each objective token is an escaped prisoner that is treated as a figure.When an enemy picks up an objective, the objective reference card remains in the stage play area. Each enemy may only carry 1 objective at a time.",
            "<b>Activate:</b> Place 1 power on Recovered Intel for each objective carried by an enemy.",
            "<b>Interact:</b> Choose an inactive objective. The chosen objective moves up to 3 spaces and attacks. Then, discard 1 power from \"Recovered Intel.\""),
        CardRef.StageRules =>
            "Remove \"Escaped Prisoners\" and \"Recovered Intel\" from the stage deck and place them in the stage play area. Place each objective token in its corresponding space, inactive side up. Shuffle the stage deck.",
        CardRef.EscapedPrisoners => Sections(
            "When an enemy carrying this objective suffers 1 or more damage, that enemy drops this objective.",
            "<b>Activate:</b> Each enemy carrying an objective gains 1 random defense token."),
        CardRef.RecoveredIntel => Sections(
            $"If there is ever {LossPower} power on this card, the fighters lose.",
            "<b>Activate:</b> For each inactive objective, choose 1 different enemy nearest that objective that is not carrying an objective. Move each chosen enemy 3 spaces toward the nearest objective. Then, each enemy picks up an objective in an adjacent space."),
        CardRef.ArmedGuards => "This card deals each fighter 1 general damage.",
        CardRef.Tripwire => "Each fighter must either discard 1 card they control or activate the enemy nearest them.",
        CardRef.InterrogationEfforts =>
            "Place 1 power on \"Recovered Intel\" for each objective carried by an enemy. Any fighter may discard a card they control from their play area to cancel this effect. ",
        CardRef.FindThem => "For each copy of \"Sneaking\" in play, the fighters choose and activate a different enemy. ",
        CardRef.Sneaking => Sections(
            "Any fighter may discard 1 defense token to put this card into their play area. While this card is in your play area, enemies not engaged with you treat you as a blocked space (instead of a fighter).",
            "If you suffer 1 or more damage, discard this card.",
            $"<b>Exhaust:</b> Attack {Dice(1)}, dealing general damage.",
            "<b>Feint:</b> Defeat a minion adjacent to you and discard 1 power from \"Recovered Intel.\""),
        _ => "",
    };

    /// <summary>
    /// The list order is the reading order: OpDivider stands between separate effects and OpNext
    /// between a cause and what follows from it. No arm reads front, so the rules card gets the
    /// same icons on both sides. Without an intel card the progress icon counts 0 power. The plus
    /// sign is put before the live number, so 2 carried prisoners read as "+2". A ref without an
    /// arm goes to the base class, unlike in GetRuleText, where it yields an empty text.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Recovered Intel:", LiveCount(() => Intel?.GetPower() ?? 0, 0), LossPower), new(OpDivider),
            new(Power, $"+{LiveCount(CountCarriedPrisoners, 1)}", Green, Effect.Activate), new(OpDivider),
            new(ObjectiveInactive, Effect.Interact), new(Move, "3"), new(OpNext), new(Power, "-1"),
        ],
        CardRef.EscapedPrisoners =>
        [
            new(Effect.Ongoing), new(Wound), new(OpNext), new(OpText, "Drop"), new(ObjectiveInactive), new(OpDivider),
            new(DefenseBlank, "1*", Effect.Activate),
        ],
        CardRef.RecoveredIntel => [new(OpText, "Enemy", Effect.Activate), new(Move, "3"), new(OpText, "to"), new(ObjectiveInactive)],
        CardRef.ArmedGuards => [new(DamageGeneral, "1*")],
        CardRef.Tripwire => [new(CardBlank, "-1"), new(OpOr), new(OpText, "Activate Enemy")],
        CardRef.InterrogationEfforts => [new(CardBlank, "-1"), new(OpOr), new(Power, $"+{LiveCount(CountCarriedPrisoners, 1)}", Green)],
        CardRef.FindThem => [new(OpText, "Activate"), new(OpText, $"{LiveCount(GetSneakingCount, 1)}", Green), new(OpText, "Enemy")],
        CardRef.Sneaking =>
        [
            new(Effect.Ongoing), new(OpText, "Hidden,"), new(Wound), new(OpNext), new(CardDiscard), new(OpDivider),
            new(AttackRed, "1", Effect.Exhaust), new(DamageGeneral), new(OpDivider),
            new(OpText, "Defeat Minion", Effect.Feint), new(OpNext), new(Power, "-1"),
        ],
        _ => base.GetRuleIcons(front),
    };
}
