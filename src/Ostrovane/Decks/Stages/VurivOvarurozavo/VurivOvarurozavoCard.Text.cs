/*
 * Supplies the printed face of each card of this stage: prefab, button caption, rule sentences and
 * the row of icons. Both big switches branch on Kind, so one class speaks for every kind of card.
 * The sentences are fixed, while the icons follow the game: the bomb's row depends on _isActive,
 * and the rules card carries a live count of exploded bombs. Nothing here changes the game; the
 * effects described are carried out by the reveal, activation, special and movement methods, so
 * wording and behaviour have to be kept in step by hand.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of UNDER DESTRUCTION.</summary>
internal sealed partial class VurivOvarurozavoCard
{
    /// <summary>
    /// Event cards load a prefab made for this stage, while the rules card, the bombs and the
    /// special cards keep whatever the base class picks.
    /// </summary>
    public override string GetPrefabResourcePath() =>
        _type == CardType.Event ? "Prefabs/Cards/StageGeneralCardVurivOvarurozavo" : base.GetPrefabResourcePath();

    /// <summary>
    /// The caption is the same for every kind, but ResolveSpecial acts on it only for a Time Bomb.
    /// </summary>
    public override string GetSpecialCaption() => "DISARM";

    /// <summary>
    /// Only the rules card tells its sides apart: the guarded arm takes the front, and the bare arm
    /// after it takes the back with the setup instructions. Other kinds return the same text for
    /// both sides, and an unlisted kind gives an empty string. Numbers are written into the
    /// sentences, so a change to LossCount or ExplosionPower, which the icons read, does not reach
    /// the words here.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "If there are 3 objective tokens on this card, the fighters lose.",
            "At any time during their turn, a fighter in an active objective's space may discard any number of defense tokens to reveal an equal number of cards from the stage deck. If any 2 of the revealed cards have a matching wire icon, flip that objective token and discard all power from its card. Shuffle all revealed cards and the stage discard pile back into the stage deck.",
            "<b>Activate:</b> Place 1 power on each active objective."),
        CardRef.StageRules =>
            "Remove \"Conveyor Belts\" from the stage deck and put it into play in the stage play area. Remove each copy of \"Time Bomb\" from the stage deck and put them into play in the stage play area, placing the corresponding objective tokens on the board (inactive side up) as normal. Remove the \"Knocked Down\" card from the stage deck and set it aside for reference. Shuffle the stage deck.",
        CardRef.TimeBomb => Sections(
            "When an enemy enters this objective's space while it is inactive, flip its token to the active side.",
            "If there is ever 4 power on this card, its token deals 5 direct damage to each fighter within 2 spaces of it. Then, place this objective token on the Stage Rules card and remove this card from the game.",
            "<b>Activate:</b> If this objective is inactive, the enemy nearest its token that has not yet moved this turn moves 3 spaces toward it."),
        CardRef.KnockedDown =>
            "A knocked down fighter can only move through the <b>Activation</b> effect on \"Conveyor Belts.\" During their turn, a knocked down fighter can only perform its move step while knocked down, which stands that fighter back up; the fighter then acts as normal.",
        CardRef.ConveyorBelts => Sections(
            "When a figure moves into a <sprite=6/> space, that figure's movement immediately ends and that figure suffers 4 general damage. Then, that figure is moved into an empty space adjacent to that <sprite=6/> space. When a crate token is moved into a <sprite=6/> space, it is removed from the game. When activated, enemy figures treat <sprite=6/> spaces as blocked spaces.",
            "<b>Activate:</b> Each figure and crate token in an <sprite=7/> space moves 1 spaces in the direction of the arrow in their space."),
        CardRef.RemoteArming =>
            "Flip the inactive objective farthest from the boss to its active side. If no objective was flipped this way, the boss gains 3 random defense tokens.",
        CardRef.ShovedAround =>
            "Each engaged fighter may discard 1 card it controls. Each engaged fighter that does not discard a card this way moves 3 spaces toward the nearest <sprite=7/> space and is knocked down.",
        CardRef.SpecialDelivery =>
            "Move each crate token in the supply to an empty <sprite=7/> space that is both adjacent to only 1 other <sprite=7/> space and not adjacent to a <sprite=6/> space.",
        CardRef.WrongWire =>
            "Flip the inactive objective nearest a fighter to its active side and place 1 power on that objective's card. If no token was flipped this way, each fighter must either discard a card or place 1 power on an Objective card.",
        _ => "",
    };

    /// <summary>
    /// The front flag matters only in the fallback to the base class, so the rules card shows its
    /// loss bar on both sides. The count is passed as a method, with 0 as the other argument, so
    /// that it can be read afresh instead of being frozen when the list is built. For a bomb the
    /// active arm must come first, because the bare arm would take both states: active shows
    /// disarming, the explosion and enemies moving 0, inactive shows the flip and enemies moving 3.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Exploded Bombs:", LiveCount(CountExplodedBombs, 0), LossCount), new(OpDivider),
            new(OpText, "Defeat", Red), new(OpDivider),
            new(ObjectiveActive, Effect.Activate), new(Power, "+1"),
        ],
        CardRef.TimeBomb when _isActive =>
        [
            new(Effect.Special, "Disarm"), new(DefenseBlank, "-?"), new(OpDivider),
            new(Power, $"{ExplosionPower}", Effect.Ongoing), new(OpNext), new(DamageDirect, "5"), new(TargetMulti, "2"), new(OpDivider),
            new(OpText, "Enemies:", Effect.Activate), new(Move, "0", Green),
        ],
        CardRef.TimeBomb =>
        [
            new(OpText, "Enemies:", Effect.Ongoing), new(ObjectiveInactive), new(OpText, "to"), new(ObjectiveActive), new(OpDivider),
            new(OpText, "Enemies:", Effect.Activate), new(Move, "3", Green),
        ],
        CardRef.KnockedDown => [new(Move, "X", Red, Effect.Ongoing)],
        CardRef.ConveyorBelts => [new(DamageGeneral, "4", Effect.Ongoing), new(OpDivider), new(Move, "1", Effect.Activate)],
        CardRef.RemoteArming => [new(ObjectiveInactive), new(OpText, "to"), new(ObjectiveActive), new(OpOr), new(DefenseBlank, "+3")],
        CardRef.ShovedAround => [new(CardBlank, "-1"), new(OpOr), new(Move, "3"), new(OpText, "Knocked Down")],
        CardRef.SpecialDelivery => [new(OpText, "+ Crates from Supply")],
        CardRef.WrongWire =>
            [new(ObjectiveInactive), new(OpText, "to"), new(ObjectiveActive), new(OpOr), new(CardBlank, "-1"), new(OpOr), new(Power, "+1")],
        _ => base.GetRuleIcons(front),
    };
}
