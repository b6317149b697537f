/*
 * Supplies the printed rule text and the icon rows of the deck, both chosen by Kind, with the blue
 * objective split off by IsUpAndComer. Numbers such as Advance, SurroundedPower and
 * ShortfallDamage are filled in from the constants the effects use, so changing one alters the
 * card and its behaviour together. Other numbers are typed into the strings and have to be kept in
 * step by hand, for example the 3 spaces from the boss that AdvanceAndAttack tests. Two icon rows
 * also read live state: the recruits near the holder of SURROUNDED, and the excess damage held in
 * _counter.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of REVOD EVAVEVOD.</summary>
internal sealed partial class RevodEvavevodCard
{
    /// <summary>
    /// The guarded arms have to stand above the plain arm of the same kind, or they could not be
    /// reached. A StageRules card with front true takes the first arm and shows the rules of play;
    /// with front false it falls to the second and shows the setup. A blue objective likewise stops
    /// at the UP-AND-COMER text, and the other colours fall through to the crowbar text. Only
    /// StageRules looks at front, so the other kinds give the same text for both sides, and a kind
    /// without an arm gives an empty string.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "Recruit spaces are treated as blocked spaces for all figures except fresh recruits.",
            "Each time a fresh recruit is defeated, it is returned to the fresh recruit supply (unless a card effect specifically removes it from the game). When a fighter must <b>Recruit</b>, they resolve the <b>Recruit</b> effect below.",
            Sections(
                $"<b>Activate:</b> The boss and each fresh recruit advance {Advance} spaces toward the nearest fighter; each fresh recruit attacks, gaining +1 attack value if within 3 spaces of the boss. Then, each fighter must <b>Recruit</b>.",
                "<b>Recruit:</b> Place 1 fresh recruit from the supply in the empty recruit space nearest you.")),
        CardRef.StageRules =>
            $"Create a fresh recruits supply using {FullSupply} unused figures. Remove the \"Fresh Recruits\" card from the stage deck and place it near the fresh recruit supply for reference. Remove each copy of \"True Underdog\" from the stage deck and put 1 copy in each fighter's threat area (remove the remaining copies from the game). Remove each copy of \"Crowbar\" from the stage deck and put them in the stage play area, placing the objective tokens as in their corresponding spaces (inactive side up). Shuffle the stage deck.",
        CardRef.Objective when IsUpAndComer => Sections(
            "This objective enters play active and is treated like a fresh recruit.",
            $"After this enemy is defeated, remove {UpAndComerLoss} fresh recruits in the fresh recruits supply from the game. Then, shuffle this card and the stage discard pile back into the stage deck."),
        CardRef.Objective => Sections(
            "During their turn, a fighter in this objective's space may discard 1 of their defense tokens to pick it up.",
            $"<b>Exhaust:</b> Attack {Dice(1)}, targeting up to 2 targets engaged with you and dealing general damage."),
        CardRef.FreshRecruits => Sections(
            "This is the fresh recruit supply.",
            "Each fresh recruit is treated as an enemy figure with a health value of 1 and an attack value of 1. Fresh recruits cannot gain defense tokens, and are defeated if they would be exhausted.",
            $"Each time a fighter is instructed to remove a fresh recruit from the supply and none remain, instead that fighter may deal the boss {ShortfallDamage} direct damage."),
        CardRef.EdgeOfDefeat =>
            "Each fighter engaged with at least 1 fresh recruit may choose to suffer 1 direct damage for each fresh recruit engaged with them. Each fighter that suffers at least 2 damage this way may immediately perform 1 action.",
        CardRef.Surrounded => Sections(
            $"The fighter with the most fresh recruits within {SurroundedRange} spaces of them and no copy of \"Surrounded\" in their threat area places this card in their threat area.",
            $"Each time you defeat a fresh recruit, place 1 power on this card. Then, if there is {SurroundedPower} power on this card, discard it.",
            $"<b>Activate:</b> Discard 1 defense token for each fresh recruit within {SurroundedRange} spaces of you. "),
        CardRef.TrueUnderdog => "<b>Activate:</b> If you are unengaged, you must <b>Recruit</b>. Otherwise, gain 1 defense token of your choice.",
        CardRef.DemoralizingFinisher => Sections(
            "Any fighter may place this card in their fighter play area.",
            "<b>Feint:</b> After defeating a fresh recruit, you may spend any excess damage beyond that figure's health value to remove 1 figure in the fresh recruits supply from the game for each point of damage spent."),
        _ => "",
    };

    /// <summary>
    /// Here front matters only to the base call in the last arm, so StageRules has one icon row for
    /// both sides. That row follows the order of ActivateStageRules: boss, recruits, their attack,
    /// then Recruit. The live numbers are the ones the effects use: 2 recruits within
    /// SurroundedRange show as -2, the count ActivateSurrounded passes to DiscardDefense, and a
    /// _counter of 3 shows as -3, the amount FeintDemoralizingFinisher takes from the supply.
    /// TurnStarted sets _counter to 0, so the feint reads -0 until a defeat leaves excess damage.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(OpText, "Boss:", Effect.Activate), new(Move, $"{Advance}"), new(OpDivider),
            new(OpNext), new(OpText, "Recruits:"), new(Move, $"{Advance}"), new(OpDivider),
            new(OpNext), new(AttackWhite, "2"), new(OpDivider),
            new(OpNext), new(OpText, "Recruit"),
        ],
        CardRef.Objective when IsUpAndComer =>
            [new(Effect.Ongoing), new(OpText, "Defeated"), new(OpNext), new(OpText, $"-{UpAndComerLoss}"), new(OpText, "from Pool")],
        CardRef.Objective =>
        [
            new(Effect.Special, GetSpecialCaption()), new(DefenseBlank, "-1"), new(OpNext), new(OpText, "Pickup"), new(OpDivider),
            new(AttackRed, "1", Effect.Exhaust), new(DamageGeneral), new(TargetMulti, "1"),
        ],
        CardRef.FreshRecruits =>
        [
            new(Effect.Ongoing), new(OpText, "Recruit empty Pool"), new(OpNext), new(DamageDirect, $"{ShortfallDamage}"),
        ],
        CardRef.EdgeOfDefeat => [new(DamageDirect, "1"), new(OpDivider), new(Wound, "2"), new(OpNext), new(OpText, "Action")],
        CardRef.Surrounded =>
        [
            new(Effect.Ongoing), new(OpText, "Defeated Recruit"), new(OpNext), new(Power, "+1"), new(OpDivider),
            new(Effect.Ongoing), new(Power, $"{SurroundedPower}"), new(OpNext), new(CardDiscard), new(OpDivider),
            new(DefenseBlank, $"-{LiveCount(() => CountRecruitsNear(_assignedCharacter, SurroundedRange), 0)}", Green, Effect.Activate),
        ],
        CardRef.TrueUnderdog => [new(OpText, "Recruit"), new(OpOr), new(DefenseBlank, "+1")],
        CardRef.DemoralizingFinisher => [new(OpText, $"-{_counter}", Green, Effect.Feint), new(OpText, "from Pool")],
        _ => base.GetRuleIcons(front),
    };
}
