/*
 * Supplies two printed descriptions of each Cartel card: sentences from GetRuleText and a row of
 * icons from GetRuleIcons. Both switch on Kind, so a new kind needs an arm in each. They only
 * describe; the effects run from ResolveReveal, ResolveActivation and the hooks for attacks,
 * wounds and moves. Nothing ties the printed numbers to those effects, so a changed rule must be
 * edited in the text, the icons and the effect together. Apart from the icons of Ignacio and Human
 * Shields, which count the current state of play, the values are literals.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the Cartel's cards.</summary>
internal sealed partial class TheCartelCard
{
    /// <summary>
    /// The result depends on Kind alone: front is ignored, so both sides give the same text.
    /// Numbers are typed into the sentences and repeat values used by the effects. On Alert's 3
    /// spaces and 2 tokens, for example, are the Retreat(3) and the AddDefense of 2 in
    /// HandleTokenMoved. A _ref that matches no named kind falls to the last arm and prints
    /// nothing.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Juan => Sections(
            "When Juan unloads, resolve the <b>Unload</b> effect on \"1812 Flintlock Carbine.\"",
            "<b>Activate:</b> If engaged, Juan attacks, retreats 2 spaces, and gains 1 random defense token. Otherwise, Juan gains 2 random defense tokens and moves up to 3 spaces to be within 4 spaces of the nearest fighter."),
        CardRef.Ignacio =>
            "<b>Activate:</b> Deal the farthest fighter within 5 spaces of this enemy 1 general damage for each defense token this enemy has. Advance 3 spaces toward the nearest fighter, attack, and then retreat 2 spaces. Then, if this enemy has no defense tokens, it gains 3 random defense tokens.",
        CardRef.Tyrone =>
            "<b>Activate:</b> Advance 3 spaces toward the nearest fighter and attack. If this enemy did not attack, the nearest fighter must discard 1 power, 1 defense token, or 1 card.",
        CardRef.Lucille => Sections(
            "Enemies adjacent to Lucille are immune to direct damage.",
            "<b>Activate:</b> Attack each fighter engaged with this enemy and move 3 spaces toward the nearest engaged enemy. Then, each other enemy within 4 spaces of this enemy gains 1 random defense token."),
        CardRef.FlintlockCarbine => Sections(
            "When this card enters play, place 2 power on it. This card cannot leave play and cannot have more than 2 power on it.",
            "<b>Activate:</b> If this card has no power on it, place 2 power on it. Otherwise, Juan unloads.",
            "<b>Unload:</b> A fighter within 4 spaces of Juan that is not engaged with him discards 1 power from this card. Juan deals that fighter 4 general damage."),
        CardRef.HumanShields => Sections(
            "For each damage that Juan would suffer while a minion is within 5 spaces of him, a minion within 5 spaces of Juan is dealt 1 general damage instead.",
            "<b>Activate:</b> Juan gains 1 random defense token, and then gains 1 additional random defense token for each figure within 3 spaces of him. If there are no minion figures within 5 spaces of Juan, discard this card and place 1 power on \"1812 Flintlock Carbine.\""),
        CardRef.OnAlert =>
            "When a fighter moves into a space adjacent to Juan, he retreats 3 spaces from that fighter. If he retreated, Juan then gains 2 random defense tokens, unloads, and discards this card.",
        CardRef.DoubleBarrel => Sections(
            "If no fighters are within 4 spaces of him, Juan places 2 power on \"1812 Flintlock Carbine,\" gains 3 random defense tokens, and forces each fighter to discard 1 card they control.",
            "If there is 1 or more fighters within 4 spaces of him, Juan unloads twice."),
        CardRef.Getaway =>
            "Remove Juan from the map and place him in the empty space nearest the entry space that is furthest from any fighter. Then, Juan unloads.",
        _ => "",
    };

    /// <summary>
    /// The value beside AttackWhite repeats the attack dice set in InitCard: 3 for Juan, 2 for
    /// Ignacio, 3 for Tyrone and 4 for Lucille. Change them in both places. Counts that vary during
    /// play go through LiveCount. For Human Shields, the power icon reads "+1" when GetHumanShields
    /// is empty, the case in which the card is discarded and loads the carbine, and "+0" as soon as
    /// one minion can still block. Unlike the text, an unknown kind is left to the base class here.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Juan =>
        [
            new(AttackWhite, "3", Effect.Activate), new(OpNext), new(MoveRetreat, "2"), new(OpNext), new(DefenseBlank, "+1"), new(OpDivider),
            new(DefenseBlank, "+2"), new(OpNext), new(Move, "3"),
        ],
        CardRef.Ignacio => GetIgnacioIcons(LiveCount(() => _minion?.GetDefense() ?? 0, 0)),
        CardRef.Tyrone =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, "3"), new(OpOr), new(OpDivider),
            new(Power, "-1", Red), new(OpOr), new(DefenseBlank, "-1", Red), new(OpOr), new(CardBlank, "-1", Red),
        ],
        CardRef.Lucille =>
        [
            new(Effect.Ongoing), new(DamageDirect, "X"), new(TargetMulti, "1"), new(OpDivider),
            new(AttackWhite, "4", Effect.Activate), new(TargetMulti, "1"), new(OpNext), new(Move, "3"), new(OpNext), new(DefenseBlank, "+1"),
        ],
        CardRef.FlintlockCarbine =>
        [
            new(Power, "+2", Effect.Activate), new(OpOr), new(OpText, "Unload"), new(OpDivider),
            new(Effect.Reference), new(Effect.Special, "Unload"), new(Power, "-1"),
            new(OpNext), new(DamageGeneral, "4"), new(TargetSingle, "2-4"),
        ],
        CardRef.HumanShields =>
        [
            new(Effect.Ongoing), new(DamageGeneral, "*"), new(TargetSingle, "5"), new(OpDivider),
            new(DefenseBlank, $"+{LiveCount(CountFiguresNearJuan, 0)}", Green, Effect.Activate), new(OpNext),
            new(Power, LiveCount(() => GetHumanShields().Count, 0) == 0 ? "+1" : "+0", Green),
        ],
        CardRef.OnAlert =>
        [
            new(Effect.Ongoing), new(MoveRetreat, "3"), new(OpNext), new(DefenseBlank, "+2"), new(OpNext), new(OpText, "Unload"),
        ],
        CardRef.DoubleBarrel =>
        [
            new(Power, "+2"), new(OpNext), new(DefenseBlank, "+3"), new(OpNext), new(CardDiscard, "-1", Red), new(OpDivider),
            new(OpText, "Unload"), new(OpNext), new(OpText, "Unload"),
        ],
        CardRef.Getaway => [new(HexEntry), new(OpNext), new(OpText, "Unload")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// One count feeds two icons, so they cannot disagree. With 4 tokens the row opens with 4
    /// damage and ends with "0" tokens gained; with 0 tokens it opens with 0 damage and ends with
    /// "3". The last icon is a forecast: the rule looks at the tokens left at the end of the
    /// activation, while this uses the count at the time of drawing.
    /// </summary>
    private static List<RuleIcon> GetIgnacioIcons(int defense) =>
    [
        new(DamageGeneral, $"{defense}", Green, Effect.Activate), new(TargetSingle, "5"), new(OpNext), new(Move, "3"),
        new(OpNext), new(OpDivider),
        new(AttackWhite, "2"), new(OpNext), new(MoveRetreat, "2"), new(OpNext), new(DefenseBlank, defense == 0 ? "3" : "0", Green),
    ];
}
