/*
 * Builds the printed face of a Mack card: the token picture for his mercy, the rule text and the
 * row of icons. Text and icons are looked up by Kind, with an arm for each side of the fighter
 * card. Many of their numbers come from the same members that the effects use, such as StrikeDice,
 * HealingPerMercy or WarningShotsRange, so a change there reaches the print by itself. The wording
 * does not: conditions and the order of steps are written out here and have to be kept in step
 * with the effect methods by hand. Nothing here changes the game.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Mack's cards.</summary>
internal sealed partial class MackCard
{
    /// <summary>
    /// Mercy is stored in the generic counter of the fighter's main card, so only a card of type
    /// Fighter shows that counter as mercy. Both conditions are needed: other components of the
    /// fighter card, and generic counters on other cards, keep the picture that the base class
    /// chooses.
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component) =>
        component == CardComponent.GenericCounter && _type == CardType.Fighter
            ? Resources.Load<Sprite>("Sprites/Tokens/Special/Mercy")
            : base.GetComponentSprite(component);

    /// <summary>
    /// The "when front" arm has to come before the plain Mack arm, which would otherwise take both
    /// sides. The dice of the fighter card are written as literals: 2 and +2 on the front, 3 and +1
    /// on the back. Each pair adds up to the 4 dice that WarningShotsDice and NoMercyDice give
    /// without mercy, so change them together. Upgraded takes the upgraded wording first: TELL YOUR
    /// BOSS then says "Then," where the plain card says "If the target survives,", as
    /// PlayTellYourBoss does.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Mack when front =>
            $"<b>Action:</b> Attack {Dice(2)} 1 enemy within {WarningShotsRange} spaces of you with general damage, "
                + $"with +{Dice(2)} if you have no mercy. If the target survives, discard 1 mercy.",
        CardRef.Mack =>
            $"<b>Action:</b> Attack {Dice(3)} any 1 enemy with direct damage. If you have no mercy, add +{Dice(1)} and "
                + $"also target each enemy in your threat area. Then, flip this card and put all {MercyTokens} mercy on it.",
        CardRef.NonLethalMeans => $"Attack {Dice(StrikeDice)}. Before you roll, you may gain 1 discarded mercy to add +{Dice(2)}.",
        CardRef.WhileTheyreDown =>
            $"Attack {Dice(StrikeDice)} an enemy at any distance, with +{Dice(1)} if it has no defense tokens. "
                + "Then, you may gain 1 discarded mercy to gain 3 defense tokens.",
        CardRef.TellYourBoss =>
            $"You may gain 1 discarded mercy. Attack {Dice(StrikeDice)}, with +{Dice(1)} if you have {MercyTokens} mercy. "
                + $"{Upgraded("Then,", "If the target survives,")} each fighter draws 1 card.",
        CardRef.VengefulNature => Sections(
            $"While you have no mercy, your attacks gain +{Dice(1)}{Upgraded(" and deal +1 direct damage", "")}.",
            "<b>Exhaust:</b> When you suffer damage, discard 1 mercy. "
                + $"If you have none, heal {VengefulNatureHealing} damage, unless the blow defeats you.",
            $"<b>Feint:</b> Discard {Upgraded("1 or 2", "1")} mercy."),
        CardRef.IcyVeinAim => Sections(
            $"For each mercy you discard, attack {Dice(IcyVeinAimDice)} any 1 enemy with direct damage.",
            "<b>Exhaust:</b> Give up your whole move step to discard 1 mercy.",
            $"<b>Feint:</b> {Upgraded("Deal", "If you have no mercy, deal")} {IcyVeinAimDamage} direct damage to any 1 enemy."),
        CardRef.TemperedRage => Sections(
            "<b>Exhaust:</b> When a figure is defeated, gain 1 discarded mercy. The acting fighter draws 1 card or gains 1 loot.",
            $"<b>Feint:</b> Heal {HealingPerMercy} damage for each of your {MercyTokens} mercy that is discarded."),
        CardRef.OnceABlackheart =>
            $"Move up to 3 spaces{Upgraded(" and", ". If 3 or more enemies are within 4 spaces of you,")} discard 1 mercy. "
                + $"Then, deal {BlackheartDamage} direct damage to each enemy in each fighter's threat area.",
        CardRef.ScatterEm =>
            "Each fighter may gain 1 defense token for each enemy in their threat area. Then, discard any amount of mercy. "
                + $"For each, choose a fighter to draw 1 card{Upgraded(" and heal 1 damage", "")}.",
        _ => "",
    };

    /// <summary>
    /// Numbers that depend on mercy go through LiveCount as functions. The number next to the
    /// function is the value with all mercy in hand: 2 and 3 dice for the two sides, +0 for
    /// VENGEFUL NATURE and 0 healing for TEMPERED RAGE. With 2 mercy discarded, an upgraded
    /// TEMPERED RAGE comes to 4. The charged side also changes its target icon, since without mercy
    /// the attack takes in the whole threat area. UpgradedOnly and PlainOnly are spread into the
    /// list, and a kind without an arm falls back to the base icons.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Mack when front =>
        [
            new(AttackRed, $"{LiveCount(() => WarningShotsDice, 2)}", Green, Effect.Action),
            new(TargetSingle, $"{WarningShotsRange}"), new(DamageGeneral),
            new(OpNext), new(OpText, "-Mercy"),
        ],
        CardRef.Mack =>
        [
            new(AttackRed, $"{LiveCount(() => NoMercyDice, 3)}", Green, Effect.Action),
            new(IsMerciless ? TargetMulti : TargetSingle), new(DamageDirect),
            new(OpNext), new(OpText, "+Mercy"),
        ],
        CardRef.NonLethalMeans => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(AttackRed, "+2"), new(OpText, "+Mercy")],
        CardRef.WhileTheyreDown =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(AttackRed, "+1"), new(DefenseBlank, "0", Red), new(OpDivider),
            new(OpNext), new(DefenseBlank, "+3"), new(OpText, "+Mercy"),
        ],
        CardRef.TellYourBoss =>
        [
            new(OpText, "+Mercy", Effect.PlayCard),
            new(OpNext), new(AttackRed, $"{StrikeDice}"), new(AttackRed, "+1"), new(OpText, "Mercy 3"),
            new(OpNext), new(CardBlank, "+1*"),
        ],
        CardRef.VengefulNature =>
        [
            new(AttackRed, $"+{LiveCount(() => IsMerciless ? 1 : 0, 0)}", Green, Effect.Ongoing),
            .. UpgradedOnly([new(DamageDirect, "+1")]), new(OpDivider),
            new(Wound, Effect.Exhaust), new(OpText, ":"), new(OpText, "-Mercy"), new(OpOr), new(Health, $"+{VengefulNatureHealing}"),
            .. PlainOnly([new(OpDivider), new(OpText, "-Mercy", Effect.Feint)]),
        ],
        CardRef.IcyVeinAim =>
        [
            new(OpText, "-Mercy", Effect.Ongoing), new(AttackRed, $"{IcyVeinAimDice}"), new(DamageDirect), new(OpDivider),
            new(OpText, "-Mercy", Effect.Exhaust), new(Move, "X", Red), new(OpDivider),
            new(DamageDirect, $"{IcyVeinAimDamage}", Effect.Feint), new(TargetSingle),
        ],
        CardRef.TemperedRage =>
        [
            new(OpText, "Defeat:", Effect.Exhaust), new(OpText, "+Mercy"), new(CardBlank, "+1"), new(OpDivider),
            new(Health, $"{LiveCount(() => TemperedRageHealing, 0)}", Green, Effect.Feint),
        ],
        CardRef.OnceABlackheart =>
        [
            new(Move, "3", Effect.PlayCard), new(OpNext), new(OpText, "-Mercy"),
            new(OpNext), new(DamageDirect, $"{BlackheartDamage}"), new(TargetMulti),
        ],
        CardRef.ScatterEm =>
        [
            new(DefenseBlank, Upgraded("+2*", "+1*"), Effect.PlayCard),
            new(OpNext), new(OpText, "-? Mercy"), new(OpNext), new(CardBlank, "+?"),
            .. UpgradedOnly([new(OpNext), new(Health, "+?")]),
        ],
        _ => base.GetRuleIcons(front),
    };
}
