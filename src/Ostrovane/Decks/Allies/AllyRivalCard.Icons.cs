/*
 * Describes every ally and rival as a flat list of icons, chosen first by side and then by Kind. A
 * list reads from left to right: OpNext stands between successive steps, OpOr between
 * alternatives, and OpDivider splits a strip into sections. Nothing here carries out a rule. The
 * numbers are mostly literals that repeat those in the effect methods, so a changed range or
 * amount there has to be changed here by hand. AttackDice and _power are the exceptions, being
 * read from the card whenever a strip is built.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>The same rules as strips of icons.</summary>
internal partial class AllyRivalCard
{
    /// <summary>
    /// The parameter front has no influence, so both faces of a card get the same strip. The side
    /// is read at the time of the call, and the strip is built anew each time: a caller sees the
    /// current AttackDice and _power, but a list it has kept does not follow later changes. As the
    /// list is not shared, altering it affects no other caller. Although the return type allows
    /// null, both branches either return a list or throw, the latter when Kind has no arm in the
    /// switch for that side.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => _isAlly ? GetAllyIcons() : GetRivalIcons();

    /// <summary>
    /// Each strip follows the steps of the matching Exhaust method, and its first icon carries
    /// Effect.Exhaust. For Hanzo, AddPower(1) gives "+1", MoveUpTo(3) gives "3", and with 2 attack
    /// dice the last icon reads "2+", the plus standing for the die he may gain near the fighter.
    /// An asterisk goes with a condition: Isabella attacks an enemy only once, Ah Long's second
    /// target must be another one, and Wan Bo gains defense only when not engaged. Red on a Move
    /// icon means that an enemy is moved. A Kind without an arm throws, so a new ally needs one
    /// here.
    /// </summary>
    private List<RuleIcon> GetAllyIcons() => Kind switch
    {
        CardRef.Hanzo => [new(Power, "+1", Effect.Exhaust), new(OpNext), new(Move, "3"), new(OpNext), new(AttackWhite, $"{AttackDice}+")],
        CardRef.Isabella => [new(Move, "4", Effect.Exhaust), new(AttackWhite, $"{AttackDice}*")],
        CardRef.Zane =>
        [
            new(DefenseBlank, "+1", Effect.Exhaust), new(TargetMulti, "1"), new(OpNext), new(Move, "3"), new(OpNext),
            new(DamageGeneral, "1"),
        ],
        CardRef.SeraOQuinn => [new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(TargetSingle, "2")],
        CardRef.Drago =>
        [
            new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpOr), new(DefenseBlank, "+1"),
        ],
        CardRef.Jin => [new(Move, "3", Effect.Exhaust), new(OpNext), new(DamageGeneral, "3"), new(TargetMulti, "1")],
        CardRef.Dmitri =>
        [
            new(Move, "3", Effect.Exhaust), new(OpNext), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(TargetSingle, "4"), new(DamageGeneral, "1"), new(TargetMulti, "2", Red),
        ],
        CardRef.AhLong =>
        [
            new(AttackWhite, $"{AttackDice}", Effect.Exhaust), new(OpNext), new(Move, "3"), new(OpNext),
            new(AttackWhite, $"{AttackDice}*", Effect.Exhaust),
        ],
        CardRef.Juan => [new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(TargetSingle, "6")],
        CardRef.Jackal =>
        [
            new(Move, "3", Effect.Exhaust), new(OpNext), new(Move, "3", Red), new(TargetSingle, "3"), new(OpNext), new(OpDivider),
            new(DefenseBlank, "-1", Red), new(TargetMulti, "1", Red),
        ],
        CardRef.Kemono => [new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(TargetMulti, "1")],
        CardRef.Shadow =>
        [
            new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpNext), new(OpText, "Swap"),
        ],
        CardRef.Anastasia => [new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(TargetSingle, "6")],
        CardRef.Darius => [new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(TargetMulti, "2")],
        CardRef.ProjectX =>
        [
            new(Move, "3", Effect.Exhaust), new(OpNext), new(DefenseBlank, "-1", Red), new(TargetMulti, "3"), new(MoveRetreat, "3", Red),
        ],
        CardRef.ShinYokai =>
        [
            new(Move, "3", Effect.Exhaust), new(OpNext), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(TargetMulti, "1"), new(OpOr), new(Health, "+1"), new(DefenseBlank, "+1"),
        ],
        CardRef.TigerAzules =>
        [
            new(Move, "3", Effect.Exhaust), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpNext), new(Move, "3", Red), new(OpNext),
            new(DamageDirect, "1"), new(TargetMulti, "1", Red),
        ],
        CardRef.WanBo =>
        [
            new(Move, "1", Effect.Exhaust), new(OpNext), new(DefenseBlank, "+1*"), new(OpNext), new(AttackWhite, $"{AttackDice}"),
            new(TargetMulti, "2"),
        ],
        CardRef.MaryAnn =>
        [
            new(AttackWhite, $"{AttackDice}", Effect.Exhaust), new(OpNext), new(Move, "3"), new(OpNext), new(Power, "+1"),
            new(TargetMulti, "3"),
        ],
        CardRef.Leeta =>
        [
            new(Move, "5", Effect.Exhaust), new(OpNext), new(DefenseBlank, "+1"), new(OpNext), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(DamageDirect, "+1"), new(OpOr), new(OpText, "Interact"),
        ],
    };

    /// <summary>
    /// Exactly one icon of each strip carries Effect.Activate. It is the first, except for Isabella
    /// and Drago, whose strips open with an Ongoing section closed by OpDivider, so code must not
    /// expect the activation at index 0. The icon arguments come in the order type, text, colour,
    /// effect, and those not needed are left out, as in Jackal's red Move. Sera O'Quinn's strip
    /// shows _power as it is now: with a power of 2 her green icon reads "2", and it changes only
    /// when the strip is built again. A Kind missing here throws even if the ally switch knows it,
    /// so a new character who can take both sides needs an arm in each.
    /// </summary>
    private List<RuleIcon> GetRivalIcons() => Kind switch
    {
        CardRef.Hanzo =>
        [
            new(Move, "5", Effect.Activate), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(Power, "-1"), new(OpOr),
            new(DamageGeneral, "+2"),
        ],
        CardRef.Isabella =>
        [
            new(Effect.Ongoing), new(OpText, "All"), new(DamageGeneral), new(OpDivider),
            new(Move, "4*", Effect.Activate), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpDivider),
            new(DefenseBlank, "+1", Red), new(TargetMulti, "1"), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpNext),
            new(MoveRetreat, "3"),
        ],
        CardRef.Zane =>
        [
            new(DefenseBlank, "+2", Effect.Activate), new(OpNext), new(Move, "3"), new(OpNext), new(DamageGeneral, "2"), new(OpDivider),
            new(CardDiscard, "-1"), new(OpNext), new(Power, "-1"),
        ],
        CardRef.SeraOQuinn =>
        [
            new(Power, "+1", Effect.Activate), new(OpNext), new(Move, "3"), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(TargetMulti, "2"), new(DamageDirect, $"{_power}", Green),
        ],
        CardRef.Drago =>
        [
            new(Effect.Ongoing), new(DamageDirect, "-1"), new(OpDivider),
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpOr), new(DefenseBlank, "+1"),
        ],
        CardRef.Jin =>
        [
            new(AttackWhite, $"{AttackDice}", Effect.Activate), new(OpDivider),
            new(DefenseBlank, "+1"), new(OpNext), new(Move, "3"), new(OpNext), new(DamageGeneral, "3"),
        ],
        CardRef.Dmitri =>
        [
            new(AttackWhite, $"{AttackDice}", Effect.Activate), new(TargetSingle, "4"), new(DamageGeneral, "1"),
            new(TargetMulti, "2", Red), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(TargetMulti, "1"), new(OpNext), new(MoveRetreat, "3"),
        ],
        CardRef.AhLong =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpOr), new(DefenseBlank, "+1"),
        ],
        CardRef.Juan =>
        [
            new(AttackWhite, $"{AttackDice}", Effect.Activate), new(OpNext), new(MoveRetreat, "2"), new(OpNext), new(DefenseBlank, "+1"),
            new(OpDivider),
            new(DefenseBlank, "+3"), new(OpNext), new(Move, "3"),
        ],
        CardRef.Jackal =>
        [
            new(Move, "3", Red, Effect.Activate), new(TargetSingle), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(OpNext), new(MoveRetreat, "3"),
        ],
        CardRef.Kemono =>
        [
            new(DefenseBlank, "+2", Red, Effect.Activate), new(OpNext), new(Move, "3"), new(OpNext), new(AttackWhite, $"{AttackDice}"),
            new(TargetMulti, "1"),
        ],
        CardRef.Shadow =>
        [
            new(AttackWhite, $"{AttackDice}", Effect.Activate), new(TargetMulti, "6"), new(OpNext), new(Move, "F"), new(OpNext),
            new(DefenseBlank, "+?"),
        ],
        CardRef.Anastasia =>
        [
            new(DamageDirect, "1", Effect.Activate), new(TargetSingle, "6"), new(OpOr), new(AttackWhite, $"{AttackDice}"),
            new(MoveRetreat, "3"),
        ],
        CardRef.Darius =>
        [
            new(Move, "4", Effect.Activate), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(TargetMulti, "2"), new(OpNext),
            new(DefenseBlank, "+2*"),
        ],
        CardRef.ProjectX =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(DefenseBlank, "-1", Red), new(TargetMulti, "3"), new(OpOr),
            new(MoveRetreat, "3", Red),
        ],
        CardRef.ShinYokai =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(TargetMulti, "1"),
            new(DefenseBlank, "+?"), new(OpNext), new(Health, "+1"), new(DefenseBlank, "+1"),
        ],
        CardRef.TigerAzules =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, $"{AttackDice}"), new(OpNext), new(MoveRetreat, "3", Red),
        ],
        CardRef.WanBo =>
        [
            new(Move, "1", Effect.Activate), new(OpNext), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(OpOr), new(DamageGeneral, "2"), new(TargetMulti, "2"), new(OpOr),
            new(DefenseBlank, "+1"),
        ],
        CardRef.MaryAnn =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(Power, "-1"), new(TargetMulti, "3"), new(OpDivider),
            new(AttackWhite, $"{AttackDice}"), new(OpNext), new(MoveRetreat, "3"),
        ],
        CardRef.Leeta =>
        [
            new(AttackWhite, $"{AttackDice}", Effect.Activate), new(DamageDirect, "+1"), new(OpNext), new(Move, "4"), new(OpNext),
            new(DamageGeneral, "1"), new(TargetSingle),
        ],
    };
}
