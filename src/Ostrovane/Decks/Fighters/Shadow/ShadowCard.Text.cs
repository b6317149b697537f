/*
 * Builds the printed face of Shadow's cards twice over, once as prose with bold tags and once as a
 * list of icons. Both methods switch on the card's kind and share members such as StrikeDice and
 * SpiritStepRange, so a change to one of those reaches words and icons together. Upgraded takes
 * the upgraded variant first and the basic one second. Nothing here carries out a rule: the
 * Resolve overrides do that, so a change of effect has to be made there and in both descriptions.
 * Where an effect grows with the illusions on the board, the icons show a live figure instead of a
 * fixed one.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Shadow's cards.</summary>
internal sealed partial class ShadowCard
{
    /// <summary>Only the front of his card kicks.</summary>
    public override Sprite? GetComponentSprite(CardComponent component) =>
        component == CardComponent.AttackTypeReverse ? null : base.GetComponentSprite(component);

    /// <summary>
    /// The front argument, not the fighter's charge, picks the side of the character card, so
    /// either side can be described at any time. The guarded arm has to come first, since the plain
    /// CardRef.Shadow arm below it matches both sides. Where an upgrade changes a word or two,
    /// Upgraded sits inside the sentence: FocusedProjections deals 1 direct damage to each engaged
    /// enemy when upgraded and 1 general damage to 1 enemy when not. Shadestrike differs so much
    /// that both texts are written out in full. A kind without an arm gives an empty string, not
    /// null.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Shadow when front =>
            $"<b>Action:</b> Swap spaces with an illusion. Attack {Dice(1)} with kick damage, adding 1 critical result. "
                + $"Then, place an illusion within {SpiritStepRange} spaces of you and gain 1 defense token for each enemy engaged with it.",
        CardRef.Shadow => Sections(
            "At the start of your turn, place an illusion in any empty space or swap spaces with one.",
            $"<b>Action:</b> You and each illusion attack {Dice(2)} with general damage. "
                + "Gain 1 defense token for each different target. Then, flip this card."),
        CardRef.DarkReach =>
            $"Attack {Dice(StrikeDice)}. Then, you may discard an illusion to deal the target 1 direct damage "
                + $"{Upgraded("and", "or")} choose 1 fighter to draw 1 card.",
        CardRef.Shadestrike => Upgraded(
            $"You and an illusion both attack {Dice(ShadestrikeDice)}. "
                + "After each attack, you may place an illusion adjacent to its target.",
            $"You or an illusion attack {Dice(ShadestrikeDice)}. "
                + "Then, you may discard 1 power to place an illusion adjacent to the target."),
        CardRef.Duskfall => $"You may swap spaces with an illusion. Attack {Dice(StrikeDice)}, with +{Dice(1)} if you swapped.",
        CardRef.Lightsbane => Sections(
            "You may take, and block, any damage that is dealt to an illusion.",
            $"<b>Exhaust:</b> Move 2 illusions up to {LightsbaneSpaces} spaces. "
                + "Take 1 defense token from an enemy engaged with an illusion.",
            $"<b>Feint:</b> Discard any illusions to deal 1 enemy that much {Upgraded("direct", "general")} damage. "
                + "For each, a fighter draws 1 card."),
        CardRef.ShatteredSelf => Sections(
            "Discard this card from your hand at any time to swap spaces with an illusion or cancel an attack on one.",
            $"<b>Action:</b> Place an illusion within {ShatteredSelfRange} spaces. "
                + $"For each illusion, a fighter draws 1 card {Upgraded("and one", "or")} gains 2 defense tokens.",
            $"<b>Feint:</b> Heal {HealingPerIllusion} damage for each unengaged illusion."),
        CardRef.WhereDarknessLies => Sections(
            $"<b>Exhaust:</b> Move 1 illusion up to {IllusionSpaces} spaces.",
            $"<b>Exhaust:</b> Each illusion attacks {Dice(IllusionDice)} with general damage. Gain each defense token used to block.",
            $"<b>Feint:</b> Attack X {Dice(1)} with direct damage. X is the number of illusions on the map."),
        CardRef.FocusedProjections =>
            $"Place an illusion within {ProjectionRange} spaces and move an illusion up to 3 spaces. "
                + $"Deal 1 {Upgraded("direct", "general")} damage to {Upgraded("each", "1")} enemy engaged with you. "
                + $"Then, you and each illusion deal 1 general damage to {Upgraded("each", "1")} engaged enemy. "
                + "Gain each defense token used to block.",
        CardRef.OneWithTheDark => string.Join("\n • ",
            "For each illusion, choose 1 to resolve:",
            $"Move it up to {IllusionSpaces} spaces.",
            $"It attacks {Dice(IllusionDice)} with direct damage.",
            $"Discard it: each fighter draws 1 card and gains {OneWithTheDarkTokens} random defense tokens.",
            $"Swap spaces with it and deal 1 direct damage to {Upgraded("each", "1")} engaged enemy."),
        CardRef.Illusion => Sections(
            "Illusions are fighters that cannot gain defense tokens.",
            "Each defeated illusion deals Shadow 1 direct damage.",
            $"To place one while all {MostIllusions} are on the map, take one back first.",
            "In a swap, Shadow and the illusion are each placed in the other's space."),
        _ => "",
    };

    /// <summary>
    /// OpDivider separates the blocks of a card, and an Effect marks the icon that begins an
    /// ability, such as an action or a Feint. Figures typed as literals, such as the 3 for the
    /// FocusedProjections move, stand in GetRuleText as well and must be changed in both. Green
    /// figures are live: ShatteredSelf shows its current healing, and FocusedProjections shows
    /// LiveIllusions + 1 because Shadow strikes along with his illusions, so 2 illusions give "3
    /// x". A kind without an arm gets the base icons, whereas GetRuleText gives it an empty string.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Shadow when front =>
        [
            new(OpText, "Swap", Effect.Action), new(OpNext), new(AttackRed, "1"), new(OpText, "+Crit"), new(OpDivider),
            new(OpNext), new(Illusion, $"{SpiritStepRange}"), new(DefenseBlank, "+"),
        ],
        CardRef.Shadow =>
        [
            new(Effect.Ongoing), new(Illusion), new(OpOr), new(OpText, "Swap"), new(OpDivider),
            new(AttackRed, "2", Effect.Action), new(DamageGeneral), new(OpNext), new(DefenseBlank, "+"),
        ],
        CardRef.DarkReach =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(Illusion, "-1"),
            new(OpNext), new(DamageDirect, "1"), new(Upgraded(OpNext, OpOr)), new(CardBlank, "+1"),
        ],
        CardRef.Shadestrike =>
        [
            new(OpText, "Shadow", Effect.PlayCard), new(OpText, Upgraded("and", "or")), new(Illusion), new(AttackRed, $"{ShadestrikeDice}"),
            new(OpNext), new(Power, "-1"), new(Illusion),
        ],
        CardRef.Duskfall => [new(OpText, "Swap", Effect.PlayCard), new(OpNext), new(AttackRed, $"{StrikeDice}"), new(AttackRed, "+1")],
        CardRef.Lightsbane =>
        [
            new(Effect.Ongoing), new(OpText, "Target for"), new(Illusion), new(OpDivider),
            new(OpText, "2 x", Effect.Exhaust), new(Illusion), new(Move, $"{LightsbaneSpaces}"),
            new(OpNext), new(DefenseBlank, "+1"), new(OpDivider),
            new(Illusion, "-?", Effect.Feint), new(OpNext), new(Upgraded(DamageDirect, DamageGeneral)), new(OpNext), new(CardBlank, "+"),
        ],
        CardRef.ShatteredSelf =>
        [
            new(Effect.Ongoing), new(CardDiscard, "-1"),
            new(OpNext), new(OpText, "Swap"), new(OpOr), new(AttackWhite, "X", Red), new(OpDivider),
            new(Illusion, $"{ShatteredSelfRange}", Effect.Action),
            new(OpNext), new(CardBlank, "+1"), new(Upgraded(OpNext, OpOr)), new(DefenseBlank, "+2"), new(OpDivider),
            new(Health, $"+{LiveCount(() => ShatteredSelfHealing, 0)}", Green, Effect.Feint),
        ],
        CardRef.WhereDarknessLies =>
        [
            new(Illusion, Effect.Exhaust), new(Move, $"{IllusionSpaces}"), new(OpOr),
            new(AttackRed, $"{IllusionDice}"), new(DamageGeneral), new(OpDivider),
            new(AttackRed, $"{LiveIllusions}", Green, Effect.Feint), new(DamageDirect), new(DefenseBlank, "+"),
        ],
        CardRef.FocusedProjections =>
        [
            new(Illusion, $"{ProjectionRange}", Effect.PlayCard), new(OpNext), new(Illusion), new(Move, "3"), new(OpDivider),
            new(OpNext), new(OpText, $"{LiveIllusions + 1} x", Green),
            new(Upgraded(DamageDirect, DamageGeneral), "1"), new(TargetMulti, "1"), new(DefenseBlank, "+?"),
        ],
        CardRef.OneWithTheDark =>
        [
            new(Illusion, Effect.PlayCard), new(Move, $"{IllusionSpaces}"), new(OpOr),
            new(AttackRed, $"{IllusionDice}"), new(DamageDirect), new(OpDivider),
            new(OpOr), new(Illusion, "-1"), new(CardBlank, "+1"), new(DefenseBlank, $"+{OneWithTheDarkTokens}"), new(OpDivider),
            new(OpOr), new(OpText, "Swap"), new(DamageDirect, "1"), new(Upgraded(TargetMulti, TargetSingle), "1"),
        ],
        CardRef.Illusion =>
        [
            new(Effect.Ongoing), new(Illusion), new(OpText, "Defeated"), new(OpNext), new(DamageDirect, "1"), new(OpDivider),
            new(OpText, ""), new(OpDivider), new(OpText, ""),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// The count is handed over as a delegate, so GetIllusions runs only when LiveCount calls it.
    /// Nothing is cached in this property: each read asks again. The icons, however, put the result
    /// into a string when they are built, so a list from GetRuleIcons keeps the number of that
    /// moment and has to be requested again after an illusion is placed or lost.
    /// </summary>
    private int LiveIllusions => LiveCount(() => GetIllusions().Count, 0);
}
