/*
 * Describes the cards for the player, as rule text in GetRuleText and as icons in GetRuleIcons,
 * both chosen by Kind. The prose is fixed, while some icons follow the game: the boss's objectives
 * come from GetCapturedWeaponCount and its reach from GetBossMovement, each passed to LiveCount as
 * a function. Nothing here alters the game, and the effects do not read their numbers from here.
 * Whoever changes an effect therefore has to revise its text and its icons too.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of ROZO RAZIDOVAR.</summary>
internal sealed partial class RozoRazidovarCard
{
    /// <summary>
    /// Only the rules card has two sides: the guarded arm must come first to catch the front with
    /// its three paragraphs, and the next arm then serves the back. Sections and RULE_IMAGE_HR only
    /// set paragraphs apart. The limit of 3 objectives is spelled out in the prose, so a new
    /// LossCount would reach the icons but not this text. An unknown ref gives an empty string.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "Each time a figure carrying an objective token suffers any amount of damage, that figure must discard 1 defense token. If unable to, that figure drops 1 objective token.",
            "<b>Activate:</b> Resolve the <b>Objective</b> effect on the inactive objective nearest the boss.",
            "<b>Interact:</b> If you are in a space with an objective token, you may pick it up."),
        CardRef.StageRules =>
            "Reveal cards from the stage deck until 1P Objective cards are revealed. Put the revealed Objective cards into play and shuffle all other revealed cards back into the stage deck.",
        CardRef.Objective => Sections(
            "A figure deals +1 direct damage during each attack for each objective it carries. If the boss ever carries 3 objectives, the fighters lose.",
            "<b>Objective:</b> The boss moves 3 spaces toward this objective. Then, if in this objective's space, the boss picks up this objective."),
        CardRef.WeaponJam => Sections(
            "If at least 1 figure controls an objective, this card deals the figure with the most objectives 2 general damage.",
            "Then, the boss deals each fighter 1 direct damage for each objective it carries."),
        CardRef.SupplyTruck =>
            "Shuffle each minion in the enemy discard pile back into the enemy deck. Then, each minion in play gains 1 random defense token.",
        CardRef.StrayGrenade => Sections(
            "The fighter with the fewest minions in their threat area plays this card in their threat area.",
            "<b>Interact:</b> If this card is in your threat area, discard this card and deal 3 general damage to a figure up to 4 spaces away. Then, each figure adjacent to that figure suffers 1 direct damage.",
            "<b>Activate:</b> This card deals you 3 general damage. Then, discard this card."),
        CardRef.RecoveredSidearm => Sections(
            "The fighter with the least minions in their threat area (minimum of 1) attaches this card to the minion farthest from them. If no minions in play, discard this card and draw 1 stage card.",
            "After the attached enemy activates, deal 1 direct damage to the nearest fighter not engaged with it."),
        CardRef.HiddenBallisticVest => Sections(
            "Attach this card to the minion with the least remaining health. Then, that minion heals 2 damage and gains 1\u00A0random defense token. If no minions in play, the boss gains 2 random defense tokens.",
            "Attached minion gains +2 health value."),
        CardRef.ProximityMine => Sections(
            "Attach this card to the unengaged enemy farthest from a fighter.",
            "When a fighter moves into a space within 2 spaces of the attached enemy, deal that fighter 5 general damage and discard this card."),
        _ => "",
    };

    /// <summary>
    /// Each arm builds a new list, read from left to right, with OpDivider between separate
    /// effects. On the rules card, LossCount is the end of the progress bar and the boss's current
    /// number of objectives its position. Weapon Jam shows that same number as its second damage,
    /// matching the way RevealWeaponJam computes the shots: a boss with 2 objectives deals 2 to
    /// each fighter. The first hit of 2 general damage is a fixed figure. front is not read by
    /// these arms, and a ref without an arm is left to the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Captured Weapons:", LiveCount(GetCapturedWeaponCount, 0), LossCount), new(OpDivider),
            new(Effect.Ongoing), new(Wound), new(OpNext), new(DefenseBlank, "-1"), new(OpOr), new(OpText, "Drop"), new(OpDivider),
            new(OpText, "Boss", Effect.Activate), new(Move, $"{LiveCount(GetBossMovement, 3)}", Green), new(OpText, "to"),
            new(ObjectiveInactive),
        ],
        CardRef.Objective =>
        [
            new(Effect.Ongoing), new(DamageDirect, "+1"), new(OpDivider),
            new(OpText, "Pickup", Effect.Interact), new(ObjectiveInactive),
        ],
        CardRef.WeaponJam =>
        [
            new(DamageGeneral, "2"), new(TargetSingle), new(OpNext),
            new(DamageDirect, $"{LiveCount(GetCapturedWeaponCount, 0)}", Green), new(TargetMulti),
        ],
        CardRef.SupplyTruck => [new(CardDiscard, "+?"), new(OpNext), new(DefenseBlank, "+1*")],
        CardRef.StrayGrenade =>
        [
            new(DamageGeneral, "3", Effect.Interact), new(TargetSingle, "3"),
            new(OpNext), new(DamageGeneral, "1"), new(TargetMulti, "1"), new(OpDivider),
            new(DamageGeneral, "3", Red, Effect.Activate),
        ],
        CardRef.RecoveredSidearm => [new(DamageDirect, "1"), new(TargetSingle, "2+")],
        CardRef.HiddenBallisticVest =>
        [
            new(Health, "+2"), new(OpNext), new(DefenseBlank, "+1"), new(OpNext), new(DefenseBlank, "+2", Red), new(OpDivider),
            new(Effect.Ongoing), new(OpText, "Max"), new(Health, "+2"),
        ],
        CardRef.ProximityMine => [new(Effect.Ongoing), new(Move), new(HexBlank, "1-2"), new(OpNext), new(DamageGeneral, "5")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Shows 0 when no inactive objective is left, because the boss then has nothing to walk to.
    /// The 3 repeats the distance that ActivateStageRules passes to MoveTowardInactiveObjective, so
    /// both must change together.
    /// </summary>
    private int GetBossMovement() => InactiveObjectives.Count > 0 ? 3 : 0;
}
