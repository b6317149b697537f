/*
 * Supplies the wording and the icon row for each card, chosen by Kind and, for the rules card's
 * text, by the side shown. Carrying out the rules is left to the other methods of the class, so a
 * changed rule needs its text and icons changed here too. LossCount, MaxFear and CalmingDefense
 * are shared with those methods and stay in step by themselves. Other numbers, such as the 3
 * spaces an enemy moves or the 2 a staff flees, are written out here and again in the effects.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of COMPROMISED.</summary>
internal sealed partial class CompromisedCard
{
    /// <summary>
    /// Inline image tag for the safe room, kept in one place so that the rules, staff and HACKED
    /// SECURITY SYSTEM texts show the same picture.
    /// </summary>
    private const string SafeRoom = "<sprite=1/>";

    /// <summary>
    /// The rules card has two arms: the guarded one gives the front, and the plain one below it is
    /// reached only for the back, so their order matters. Other cards read the same on both sides.
    /// Sections and the joined string split a text into separate paragraphs or blocks. A new
    /// CardRef without an arm here would show an empty text rather than fail.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "Objective tokens are Scared Staff, that are treated as figures that cannot suffer damage or gain defense tokens. If a Scared Staff is defeated by a card effect, remove its card from the game and place its token on \"Armed Intruders.\"",
            $"Each {SafeRoom} is a safe room space. If a Scared Staff with no fear is ever on a {SafeRoom}, that objective is rescued; discard its token, shuffle its card back into the stage deck, and each fighter draws 1 loot card.",
            "Each power on a \"Scared Staff\" card is treated as fear. Each \"Scared Staff\" cannot suffer fear exceeding its health value.",
            "<b>Interact:</b> Flip an inactive objective in an adjacent space. Then, flip each power on that objective's card to its defense token side and gain it."),
        CardRef.StageRules =>
            "Each fighter searches the stage deck for a copy of \"Scared Staff\" from the stage deck and places it in the stage play area (placing objective tokens as normal). Search the stage deck for \"Armed Intruders\" and place it in the enemy play area. Shuffle the stage deck.",
        CardRef.Objective =>
            $"<b>Activate:</b> If this objective is inactive, place 1 power on it. Otherwise, it moves 2 spaces so that it is farther from the nearest enemy (moving toward a {SafeRoom} space in case of a tie).",
        CardRef.ArmedIntruders => Sections(
            $"After a \"Scared Staff\" is defeated, place its token on this card. If there are ever {LossCount} objective tokens on this card, the fighters lose.",
            $"<b>Activate:</b> Each enemy moves 3 spaces toward the nearest objective. Place 1 power on each objective that has at least 1 enemy engaged with it. Then, defeat 1 objective that has {MaxFear} or more power on it and is engaged with at least 1 enemy."),
        CardRef.CalmingWords => Sections(
            "The fighter with the least defense token places this card in their play area.",
            $"<b>Feint:</b> Choose 1 active objective and discard up to {CalmingDefense} defense tokens. You may move the chosen objective token 1 space for each defense token discarded."),
        CardRef.RisingFear => Sections(
            "Place 1 power on each inactive \"Scared Staff.\"",
            "If less than 2 power was placed due to this effect, flip 1 active objective to its inactive side."),
        CardRef.BribesAndThreats =>
            "Move each objective token with at least 1 fear 3 spaces toward the boss. Then, the boss gains 1 random defense token for each objective token engaged with them.",
        CardRef.MisguidedHeroics =>
            "Each active objective moves 2 spaces toward the nearest enemy. Then, each active objective token attacks an enemy engaged with it.",
        CardRef.HackedSecuritySystem => Sections(
            "Place 1 power on each inactive \"Scared Staff.\"",
            "Flip each active objective to its inactive side.",
            $"Each enemy moves 3 spaces toward the nearest {SafeRoom} space."),
        _ => "",
    };

    /// <summary>
    /// Each list is a short form of the same card's rule text, in reading order, so the two should
    /// be edited together. The captured staff counter is handed the method CountCaptured rather
    /// than a number, so it can be asked again as staff are taken; LossCount stands beside it as
    /// the limit, giving 1 of 2 after the first capture. CALMING WORDS uses CalmingDefense twice,
    /// as 4 defense pays for up to 4 spaces. The side matters only to the base class, which answers
    /// for a Kind without an arm.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Captured Staff:", LiveCount(CountCaptured, 0), LossCount), new(OpDivider),
            new(Effect.Ongoing), new(ObjectiveActive), new(HexSafeRoom), new(OpNext), new(OpText, "Loot"), new(OpDivider),
            new(OpText, "convert", Effect.Interact), new(Power), new(OpText, "to"), new(DefenseBlank),
        ],
        CardRef.Objective => [new(Power, "+1", Effect.Activate), new(OpOr), new(Move, "2")],
        CardRef.ArmedIntruders =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(Power, "+1"), new(OpNext), new(Power, $"{MaxFear}", Red),
        ],
        CardRef.CalmingWords =>
            [new(DefenseBlank, $"-{CalmingDefense}"), new(OpText, "to"), new(ObjectiveActive), new(OpNext), new(Move, $"{CalmingDefense}")],
        CardRef.RisingFear => [new(Power, "+1"), new(OpNext), new(ObjectiveActive), new(OpText, "to Inactive")],
        CardRef.BribesAndThreats => [new(ObjectiveInactive), new(Move, "3"), new(OpNext), new(DefenseBlank, "+1")],
        CardRef.MisguidedHeroics => [new(ObjectiveActive), new(Move, "2"), new(OpNext), new(AttackWhite, "2")],
        CardRef.HackedSecuritySystem =>
        [
            new(Power, "+1"), new(OpNext), new(ObjectiveActive), new(OpText, "to Inactive"), new(OpDivider),
            new(OpText, "Enemies"), new(Move, "3"),
        ],
        _ => base.GetRuleIcons(front),
    };
}
