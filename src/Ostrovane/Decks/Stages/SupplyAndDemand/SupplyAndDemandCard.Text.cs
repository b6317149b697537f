/*
 * Supplies the words and the icon rows shown for a card, both chosen by Kind. Nothing here carries
 * out a rule: the effects are in the methods that activate, reveal and react, and amounts such as
 * the 3 spaces of a move are written as literals in both places. LossPower is shared instead, so
 * the text, the icons and the defeat check follow one constant. The icon rows also call the tests
 * and counts that the effects use, such as CountLost and IsContrabandLoose.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of SUPPLY &amp; DEMAND.</summary>
internal sealed partial class SupplyAndDemandCard
{
    /// <summary>
    /// Only the stage rules have two sides: with front true they give the rules of play, otherwise
    /// the setup steps that DoSetup carries out. The guarded arm must stay above the plain one, or
    /// the compiler rejects it as unreachable. The other kinds ignore front, and a kind with no arm
    /// gives an empty string. A new distance or damage has to be changed in the effect as well: the
    /// 3 spaces of Distribution Network are the 3 passed to MoveToward in
    /// ActivateDistributionNetwork.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "Each <sprite=2/> space is a cover space.",
            "When an enemy enters an objective's space, that enemy picks up 1 objective in its space. Each enemy may only carry 1 objective. When an enemy carrying an objective activates, it will not move away from the entry space nearest it.",
            "<b>Activate:</b> Each enemy carrying an objective moves 3 spaces toward the nearest entry space.",
            "<b>Interact:</b> Discard 1 objective token in your space and shuffle its card back into the stage deck. Then, gain 2 defense tokens of your choice."),
        CardRef.StageRules =>
            "Remove \"Distribution Network\" from the stage deck and place it in the stage play area. Remove each copy of \"Pinned Down\" from the stage deck and place 1 copy in each fighter's threat area (remove the remaining copies from the game). Each fighter searches the stage deck for a copy of \"Contraband\" and puts it into play. Then, shuffle the stage deck.",
        CardRef.Objective => Sections(
            "After a figure carrying this objective suffers any amount of damage, that figure must discard 1 defense token. If unable to, drop this objective.",
            "After a figure carrying this objective enters a space within 1 space of an entry space, discard this objective token, place 1 power on \"Distribution Network,\" and shuffle this card with the stage discard pile back into the stage deck."),
        CardRef.DistributionNetwork => Sections(
            $"If there are ever {LossPower} power tokens on this card, the fighters lose.",
            "<b>Activate:</b> For each inactive objective, choose the enemy nearest it that is not carrying an objective (1 enemy per objective). Move the chosen enemy 3 spaces toward that objective. Then, exhaust each minion moved this way."),
        CardRef.PinnedDown =>
            "<b>Activate:</b> If you are not in a cover space, this card deals you 1 direct damage. If you are in a cover space, gain 1 random defense token.",
        CardRef.DriveBy => Sections(
            "This card deals each fighter not in a cover space 2 general damage and 1 direct damage.",
            "If there is no inactive objective in play, draw 1 stage card."),
        CardRef.Crossfire => Sections(
            "Each figure not in a cover space suffers 1 direct damage.",
            "Then, each fighter in a cover space may draw 1 card. If no fighters are in cover, draw 1 stage card."),
        CardRef.KingpinRising => Sections(
            "The boss gains 2 random defense tokens for each power on \"Distribution Network.\"",
            "Each fighter in a cover space chooses a different enemy carrying an objective (if able). Each chosen enemy moves 1 spaces toward the entry space nearest it."),
        _ => "",
    };

    /// <summary>
    /// LiveCount is given functions and not finished numbers. For Drive By the function gives 0
    /// stage cards while contraband is loose and 1 otherwise, just as RevealDriveBy returns early
    /// or draws; Crossfire does the same with IsFighterIsCover. For Kingpin Rising, 3 power on the
    /// Network makes 6, the amount of defense that RevealKingpinRising adds. The value of front is
    /// not tested here, so both sides of the stage rules get the same icons, and a kind without a
    /// row is left to the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Contraband Lost:", LiveCount(CountLost, 0), LossPower),
            new(Effect.Ongoing), new(Wound), new(OpNext), new(DefenseBlank, "-1"), new(OpOr), new(OpText, "Drop"), new(OpDivider),
            new(Move, "3", Effect.Activate), new(OpText, "to"), new(HexEntry),
        ],
        CardRef.Objective => [new(OpText, "Discard", Effect.Interact), new(ObjectiveActive), new(OpNext), new(DefenseBlank, "+2")],
        CardRef.DistributionNetwork =>
        [
            new(Effect.Ongoing), new(Power, $"{LossPower}"), new(OpNext), new(OpText, "Defeat", Red), new(OpDivider),
            new(Move, "3", Effect.Activate), new(OpText, "to"), new(ObjectiveActive), new(OpNext), new(CardExhaust),
        ],
        CardRef.PinnedDown =>
        [
            new(HexCover, "X", Red), new(OpNext), new(DamageDirect, "1"), new(OpDivider),
            new(HexCover), new(OpNext), new(DefenseBlank, "+1"),
        ],
        CardRef.DriveBy =>
        [
            new(HexCover, "X", Red), new(OpNext), new(DamageGeneral, "2"), new(DamageDirect, "1"),
            new(OpNext), new(CardBlank, $"+{LiveCount(() => IsContrabandLoose() ? 0 : 1, 0)}", Green),
        ],
        CardRef.Crossfire =>
        [
            new(HexCover, "X", Red), new(OpNext), new(DamageDirect, "1"),
            new(OpNext), new(CardBlank, $"+{LiveCount(() => IsFighterIsCover() ? 0 : 1, 1)}", Green), new(OpDivider),
            new(HexCover), new(OpNext), new(CardBlank, "+1"),
        ],
        CardRef.KingpinRising =>
        [
            new(DefenseBlank, $"+{LiveCount(GetKingpinDefense, 0)}", Green), new(OpNext), new(OpDivider),
            new(Move, "1"), new(OpText, "to"), new(HexEntry),
        ],
        _ => base.GetRuleIcons(front),
    };
}
