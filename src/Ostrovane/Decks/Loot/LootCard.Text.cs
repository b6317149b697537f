/*
 * Supplies the wording and the row of icons shown for a loot item. Both methods switch on Kind,
 * which is read from the card's _ref, and return fixed data without touching game state. Nothing
 * here enforces a rule: the ranges, timing and attack bonuses that count in play are coded in the
 * class's other methods, so a changed number has to be changed in both places. A new item needs an
 * arm in each switch, since a kind without one falls through to the default.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the items.</summary>
internal sealed partial class LootCard
{
    /// <summary>
    /// The text is the same for both sides, as front is not consulted. The 4 spaces of Cash
    /// reappear as the 4 passed to GetMinionTokens in CanDiscard, and the +2 of the attack items as
    /// the 2 from GetAttackBonus. NA or an unlisted kind gives an empty string, not null.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Shuriken => "During your turn, you may discard this card to deal 2 direct damage to any figure.",
        CardRef.Soda => "During your turn, you may either give this card to a fighter adjacent to you or discard this card to draw 1 card.",
        CardRef.CookedTurkey => "During your turn, you may either give this card to a fighter adjacent to you or discard this card to heal 3 damage.",
        CardRef.SmokeBombs => "At any time you may discard 1 power from this card to move 1 space. Discard this card if no power remains on it.",
        CardRef.Flashbang => "At any time you may discard this card to discard 2 defense tokens of your choice from an enemy engaged with you.",
        CardRef.ButterflyKnife => "Discard this card to add +2 <sprite=0/> to an attack targeting a figure adjacent to you.",
        CardRef.StinkBomb => "At any time you may discard this card to move an enemy up to 3 spaces.",
        CardRef.EnergyDrink => "At any time you may discard this card to gain 2 power.",
        CardRef.MartialArtsMagazine => "Discard this card to choose yourself or an adjacent fighter. The chosen fighter gains 2 random defense tokens.",
        CardRef.Cash => "At any time you may discard this card to exhaust a minion within 4 spaces of you.",
        CardRef.Sneakers => "Discard this card during your kick attack to add +2 <sprite=0/> to the attack.",
        CardRef.BrassKnuckles => "Discard this card during your punch attack to add +2 <sprite=0/> to the attack.",
        CardRef.LeatherWhip => "Discard this card during your grapple attack to add +2 <sprite=0/> to the attack.",
        CardRef.LeadPipe => "Discard this card to deal 3 direct damage to an adjacent enemy.",
        CardRef.MolotovCocktail =>
            "Discard this card to choose a space within 3 spaces of you. Each figure in or adjacent to the chosen space is dealt 3 general damage.",
        _ => "",
    };

    /// <summary>
    /// The strings beside the icons are labels, not numbers used in play. SmokeBombs, for example,
    /// gives Power with "-1" and then Move with "1": pay 1 power, move 1 space. A kind without an
    /// arm, such as NA, leaves the answer to the base class, which may be null.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Shuriken => [new(DamageDirect, "2", Effect.Discard), new(TargetSingle)],
        CardRef.Soda => [new(CardBlank, "+1", Effect.Discard)],
        CardRef.CookedTurkey => [new(Health, "+3", Effect.Discard)],
        CardRef.SmokeBombs => [new(Power, "-1", Effect.Discard), new(Move, "1")],
        CardRef.Flashbang => [new(DefenseBlank, "-2", Red, Effect.Discard)],
        CardRef.ButterflyKnife => [new(TargetSingle, "1", Effect.Discard), new(AttackRed, "+2")],
        CardRef.StinkBomb => [new(Move, "3", Red, Effect.Discard)],
        CardRef.EnergyDrink => [new(Power, "+2", Effect.Discard)],
        CardRef.MartialArtsMagazine => [new(DefenseBlank, "+2", Effect.Discard)],
        CardRef.Cash => [new(CardExhaust, Effect.Discard), new(TargetSingle, "4")],
        CardRef.Sneakers => [new(DamageKick, Effect.Discard), new(AttackRed, "+2")],
        CardRef.BrassKnuckles => [new(DamagePunch, Effect.Discard), new(AttackRed, "+2")],
        CardRef.LeatherWhip => [new(DamageGrapple, Effect.Discard), new(AttackRed, "+2")],
        CardRef.LeadPipe => [new(DamageDirect, "3", Effect.Discard)],
        CardRef.MolotovCocktail =>
        [
            new(DamageGeneral, "3", Effect.Discard), new(TargetSingle, "3", Effect.Discard), new(TargetMulti, "1", Red, Effect.Discard),
        ],
        _ => base.GetRuleIcons(front),
    };
}
