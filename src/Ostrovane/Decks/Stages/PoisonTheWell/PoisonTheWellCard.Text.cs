/*
 * Supplies the wording and the icon summary for the cards of the deck, chosen by Kind. Nothing
 * here changes the game: the effects live in the reveal, activation and interaction methods, and
 * the movement rule in CanMove. The wording is fixed, while the progress bar on the rules card
 * follows the number of active vats. Whoever changes an effect has to adjust the text and the
 * icons by hand.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of POISON THE WELL.</summary>
internal sealed partial class PoisonTheWellCard
{
    /// <summary>
    /// The rules card needs two arms: the guarded one gives the running rules for the front, and
    /// the one after it gives the setup steps for the back. Other kinds ignore the side. The loss
    /// rule spells out \"all 5 objectives\" and does not read LossCount, so the two must be kept
    /// equal. Distances and damage are literals too, such as the 3 spaces that ActivateStageRules
    /// passes to its search and the 1 damage set in Poison. A kind without an arm has an empty
    /// text.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "When activating, the boss will not move farther away from the nearest inactive objective unless they are retreating. If this prevents the boss from attacking, the boss will instead gain 2 random defense tokens.",
            "If all 5 objectives are ever active, the fighters lose.",
            "<b>Activate:</b> Each fighter within 3 spaces of an active objective token suffers 1 direct damage."),
        CardRef.StageRules =>
            "Remove the \"Vandal Poison Vats\" card from the stage deck and put it into play in the stage play area. Place each objective token in its corresponding space, inactive side up. Shuffle the stage deck.",
        CardRef.VandalPoisonVats => Sections(
            "When the boss enters an inactive objective's space, flip that objective to its active side.",
            "<b>Activate:</b> The boss moves 3 spaces toward the nearest inactive objective. If there is no objective in the boss' space, draw 1 stage card.",
            "<b>Interact:</b> Flip an active objective in your space to its inactive side."),
        CardRef.InfectedRat => Sections(
            "The fighter nearest an objective token places this card in their threat area.",
            "<b>Activate:</b> This card deals 1 direct damage. Then, you may discard 2 defense tokens of the same type to discard this card."),
        CardRef.VandalAddict => Sections(
            "Move the boss 1 space toward the nearest inactive objective. If no minions are in play, the boss gains 1 random defense token. Attach this card to the minion nearest an objective token.",
            "Attached enemy gains +1 attack value. After activating, this enemy gains 1 random defense token and suffers 1 direct damage."),
        CardRef.PoisonedPursuit =>
            "The boss moves 1 space toward the nearest inactive objective. Then, each fighter may discard 1 card they control to move 3 spaces. If the boss is unengaged, draw 1 stage card.",
        CardRef.FaithfulUnderlings =>
            "Each unengaged minion moves 3 spaces toward the inactive objective nearest it. Flip each inactive objective with an enemy in its space to its active side.",
        CardRef.CityOfThralls => Sections(
            "The fighter with the least minions in their threat area (minimum of 1) attaches this card to the minion farthest from them. If no minions are in play, discard this card and draw 1 stage card.",
            "After the attached enemy activates, deal 1 direct damage to the nearest fighter not engaged with it."),
        _ => "",
    };

    /// <summary>
    /// The bar compares the active vats with LossCount, so it is full exactly when
    /// SetObjectiveActive ends the game; with two vats poisoned it stands at 2 of 5. The count is
    /// passed as a function for LiveCount to call, while the other numbers are fixed. Effect icons
    /// mark whether a row is ongoing, an activation or an interaction, and OpDivider separates the
    /// rows. Both sides of the rules card share one set, and a kind without an arm is left to the
    /// base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Vandal Poison Vats:", LiveCount(() => ActiveObjectives.Count, 0), LossCount), new(OpDivider),
            new(Effect.Ongoing), new(OpText, "Boss:"), new(Move), new(OpOr), new(DefenseBlank, "+2"), new(OpDivider),
            new(ObjectiveActive, Effect.Activate), new(DamageDirect, "1"), new(TargetMulti, "3"),
        ],
        CardRef.VandalPoisonVats =>
        [
            new(OpText, "Boss:", Effect.Activate), new(Move, "3"), new(OpNext), new(ObjectiveActive),
            new(OpOr), new(CardBlank, "+1"), new(OpDivider),
            new(ObjectiveActive, Effect.Interact), new(OpText, "to"), new(ObjectiveInactive),
        ],
        CardRef.InfectedRat => [new(DamageDirect, "1", Effect.Activate), new(OpNext), new(DefenseBlank, "-2"), new(CardBlank, "-1", Red)],
        CardRef.VandalAddict =>
        [
            new(AttackWhite, "+1", Effect.Ongoing), new(OpDivider),
            new(DefenseBlank, "+1", Effect.Activate), new(OpNext), new(DamageDirect, "1"),
        ],
        CardRef.PoisonedPursuit =>
        [
            new(OpText, "Boss:"), new(Move, "1"), new(OpDivider),
            new(CardBlank, "-1*"), new(Move, "3"), new(OpNext), new(CardBlank, "+1*", Red),
        ],
        CardRef.FaithfulUnderlings => [new(OpText, "Minions:"), new(Move, "3"), new(OpNext), new(ObjectiveActive)],
        CardRef.CityOfThralls => [new(DamageDirect, "1", Effect.Activate)],
        _ => base.GetRuleIcons(front),
    };
}
