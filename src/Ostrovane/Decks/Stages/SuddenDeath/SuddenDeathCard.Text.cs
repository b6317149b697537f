/*
 * Gives each card of the deck its printed rules in two forms, full sentences and a short row of
 * icons. Both methods pick their answer by Kind; the sentences depend further on the side of the
 * rules card, the icons on the state of the game. The effects themselves run elsewhere in the
 * class, and apart from LossCount the numbers here are typed in by hand. Whoever changes a
 * distance, a dice count or a number of tokens in an effect therefore has to change it in both
 * switches as well, or the card will promise something else than it does.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of SUDDEN DEATH.</summary>
internal sealed partial class SuddenDeathCard
{
    /// <summary>
    /// Only the rules card has two texts: its first arm needs the front, and the second catches
    /// what is left, the setup side. The other cards give the same text for either side. The rules
    /// front is joined with RULE_IMAGE_HR between its paragraphs, while cards with several
    /// paragraphs use Sections and a card with a single one returns it plain. The loss limit is
    /// filled in from LossCount, so the sentence now says 3 and follows the constant. A kind
    /// without an arm gets an empty text, not an exception.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "Each objective token enters play active. Each time an objective would suffer any amount of damage, the corresponding token becomes inactive instead.",
            $"Each time an objective is executed, its token is placed on this card and its card is removed from the game. If there are {LossCount} objective tokens on this card, the fighters lose.",
            "<b>Interact:</b> If adjacent to an inactive objective, flip it and place 3 random defense tokens on its card. Or, if engaged with the boss, move up to 3 of your defense tokens to an objective carried by the boss; the boss drops that objective (active side up)."),
        CardRef.StageRules =>
            "Remove \"Cull the Weak\" from the stage deck and put it into play in the enemy play area. Each fighter searches the stage deck for 1 copy of \"A New Challenger.\" Put those cards into play in the stage play area (placing the tokens active side up) and shuffle the stage deck.",
        CardRef.Objective => Sections(
            "While active on the map, this objective is treated as a fighter.",
            "<b>Activate (Stage Play Area):</b> If this objective is active, it advances 3 spaces toward the nearest enemy and attacks. Otherwise, it gains 1 random defense token.",
            "<b>Activate (Enemy Play Area):</b> Roll 2 enemy dice. If both results match, this objective is executed."),
        CardRef.CullTheWeak =>
            "<b>Activate:</b> The boss moves 3 spaces toward the nearest inactive objective. Then, if engaged with that objective, the boss picks it up. The boss can only carry 1 objective at a time.",
        CardRef.PersonalVendetta => Sections(
            "Each active objective on the map advances 3 spaces toward the nearest fighter and then attacks 1 fighter engaged with it.",
            "If there are no active objectives, each fighter flips a different inactive objective to its active side."),
        CardRef.Overconfident => Sections(
            "The active objective token on the map nearest the boss advances 4 spaces toward the boss and attacks.",
            "If there are no active objective tokens on the map, flip the inactive objective token nearest the boss to its active side."),
        CardRef.AssistanceRequired => Sections(
            "Each fighter may discard 1 card from their play area. If less than 1P cards were discarded this way, this card deals the active objective nearest an enemy 3 general damage.",
            "If no active objectives are in play, search the stage deck for an objective card and put it into play, if able. Shuffle the stage deck after searching it."),
        CardRef.MutualCause => Sections(
            "Each fighter may move up to 3 of their defense tokens to 1 or more Objective cards, distributed however the fighter wishes. If an objective carried by the boss gains 1P defense tokens this way, the boss drops it (active side up).",
            "Each fighter that did not lose defense tokens this way flips an active objective to its inactive side."),
        CardRef.SoundAdvice => Sections(
            "Any fighter may discard 2 defense tokens to put this card in their fighter play area. Otherwise, discard it.",
            "<b>Exhaust:</b> Choose 1 objective token and move it 1 space.",
            "<b>Action:</b> If there is an active objective within 3 spaces of you, each fighter may draw 1 card and gain 3 random defense tokens."),
        _ => "",
    };

    /// <summary>
    /// The icons ignore the side, so both faces of the rules card show the same row. A challenger
    /// has two rows: the narrower arm, for one carried by the boss in a running game, must stand
    /// before the general one, which would otherwise take every objective. The general row mirrors
    /// the effects: move 3 and attack with 2 dice as in ActivateObjective, +1 defense when
    /// inactive, and +3 from InteractObjective. The executed count is passed to LiveCount as a
    /// method, not as a finished number. A kind without an arm falls back to the base icons, unlike
    /// the text, which is then empty.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Executed Challengers:", LiveCount(CountExecuted, 0), LossCount), new(OpDivider),
            new(Effect.Ongoing), new(Wound), new(ObjectiveActive), new(OpText, "to Inactive"),
        ],
        CardRef.Objective when _gameManager.IsGameInProgress() && _assignedCharacter is EnemyModel =>
        [
            new(OpText, "Execute", Effect.Activate), new(ObjectiveInactive), new(OpDivider),
            new(DefenseBlank, "0-3", Effect.Interact), new(OpText, "to"), new(ObjectiveInactive),
            new(OpNext), new(OpText, "Drop"), new(ObjectiveActive),
        ],
        CardRef.Objective =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, "2"), new(OpOr), new(DefenseBlank, "+1"), new(OpDivider),
            new(ObjectiveInactive, Effect.Interact), new(OpText, "to Active"), new(OpNext), new(DefenseBlank, "+3"),
        ],
        CardRef.CullTheWeak => [new(Move, "3", Effect.Activate), new(OpNext), new(OpText, "Pickup"), new(ObjectiveInactive)],
        CardRef.PersonalVendetta =>
        [
            new(ObjectiveActive), new(Move, "3", Red), new(OpNext), new(AttackWhite, "2", Red), new(OpDivider),
            new(ObjectiveInactive), new(OpText, "to Active"),
        ],
        CardRef.Overconfident =>
        [
            new(ObjectiveActive), new(Move, "4"), new(OpNext), new(AttackWhite, "2"), new(OpDivider),
            new(ObjectiveInactive), new(OpText, "to Active"),
        ],
        CardRef.AssistanceRequired =>
        [
            new(CardDiscard, "-1"), new(OpOr), new(ObjectiveActive), new(DamageGeneral, "3"), new(OpDivider),
            new(OpText, "Add"), new(ObjectiveActive), new(OpText, "if none"),
        ],
        CardRef.MutualCause =>
        [
            new(DefenseBlank, "0-3"), new(OpText, "to"), new(ObjectiveActive), new(OpOr), new(OpDivider),
            new(ObjectiveActive), new(OpText, "to Inactive"),
        ],
        CardRef.SoundAdvice =>
        [
            new(ObjectiveActive, Effect.Exhaust), new(Move, "1"), new(OpDivider),
            new(CardBlank, "+1", Effect.Action), new(OpNext), new(DefenseBlank, "+3"),
        ],
        _ => base.GetRuleIcons(front),
    };
}
