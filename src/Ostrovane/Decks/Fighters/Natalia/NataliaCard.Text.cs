/*
 * Builds what a player reads on a Natalia card: the subtitle, two special sprites, the rule text
 * and the row of rule icons. Text and icons are chosen in separate switches on Kind, and on the
 * side for the fighter card, so a rule that changes has to change in both. Numbers taken from
 * shared members such as StrikeDice or RushSpaces then agree by themselves, while literals, like
 * the 2 dice of CRIPPLING STRIKE, are repeated by hand. Upgraded and UpgradedOnly fold the plain
 * and upgraded printings of a card into one arm.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Natalia's cards.</summary>
internal sealed partial class NataliaCard
{
    /// <summary>
    /// The label follows IsStealthCard, the same test that filters the Stealth lists for hand and
    /// discard pile, so a card marked STEALTH is one that those effects count. SNAP KICK, COMMANDO,
    /// RECON and INFILTRATE get the suffix; the rest show the base subtitle unchanged. A new
    /// Stealth card needs a change in IsStealthCard and none here.
    /// </summary>
    public override string GetSubtitle(bool front) => IsStealthCard() ? $"{base.GetSubtitle(front)} - STEALTH" : base.GetSubtitle(front);

    /// <summary>
    /// The match is on the card type and not on Kind: ZANE is the one Perk row in Cards, and a
    /// second perk would get the same background and counter. The heart-style counter art suits
    /// ZANE because InitCard fills its generic counter with health. Resources.Load returns null
    /// when no asset lies at the path, which the nullable result allows for.
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component) => (_type, component) switch
    {
        (CardType.Perk, CardComponent.ArtBackground) =>
            Resources.Load<Sprite>($"Sprites/Cards/Fighters/{GetFighter().GetResourceName()}/ArtBackgroundZane"),
        (CardType.Perk, CardComponent.GenericCounter) => Resources.Load<Sprite>("Sprites/Navigation/HealthStat"),
        _ => base.GetComponentSprite(component),
    };

    /// <summary>
    /// Upgraded returns its first argument on an upgraded card and its second on a plain one.
    /// DISARM thus reads "discard up to ... and draw" when upgraded, but "discard ... or draw" when
    /// plain. The guarded arm for Natalia's front has to stand before the unguarded one, which
    /// takes the charged side. A plain RECON has no Feint, so it passes null to Sections in place
    /// of the third part, in step with CanFeint. A kind without an arm prints an empty text.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Natalia when front =>
            $"<b>Action:</b> Attack {Dice(2)} with general damage. If the target is a minion, exhaust it. Then, draw 1 card.",
        CardRef.Natalia => Sections(
            $"You may move up to {IncursionSpaces} more spaces in your move step. Your attacks deal +1 direct damage.",
            $"<b>Action:</b> Attack {Dice(3)} with direct damage. Then, flip this card."),
        CardRef.RushB =>
            $"Move up to {RushSpaces} spaces. Each time you enter a space, attack {Dice(LightDice)} with direct damage, "
                + "and +1 direct damage if you have not yet attacked that enemy this turn.",
        CardRef.RazorsEdge =>
            $"If you are not engaged, attack {Dice(2)} 1 enemy within {RazorsEdgeRange} spaces of you "
                + $"with {Upgraded("direct damage", "your choice of punch, kick or grapple damage")}.",
        CardRef.Disarm =>
            $"Attack {Dice(StrikeDice)}. Then, discard {Upgraded("up to ", "")}{DisarmCards} {CardsWord(DisarmCards)} "
                + $"that the target has in play {Upgraded("and", "or")} draw {DisarmCards} {CardsWord(DisarmCards)}.",
        CardRef.SonicBlade => Upgraded(
            $"Move up to 2 spaces and attack {Dice(StrikeDice)} with direct damage. "
                + $"Before you roll, you may discard 1 card from your hand to add +{Dice(1)}.",
            $"Discard up to {SonicBladeCards} cards from your hand or play area. "
                + $"Attack {Dice(StrikeDice)}, with +{Dice(1)} for each of them."),
        CardRef.SnapKick =>
            $"Attack {Dice(LightDice)}{Upgraded(" and draw 2 cards", "")}. Then, you may discard {Upgraded("1 or more cards", "1 card")} "
                + $"from your hand to attack {Dice(1)}, with +{Dice(1)} for each <i>Stealth</i> card in your discard pile.",
        CardRef.Commando => Sections(
            $"Your attacks gain +{Dice(1)}."
                + Upgraded(" You may discard a <i>Stealth</i> card from your hand to make an attack's damage direct.", ""),
            $"<b>Action:</b> Each fighter gains 2 defense tokens, then heals {CommandoHealing} damage if they have all 3 types.",
            "<b>Feint:</b> Move up to 3 spaces and play 1 <i>Attack</i> card from your discard pile."),
        CardRef.Recon => Sections(
            "Before an enemy rolls to attack, you may discard this card to cancel the attack."
                + Upgraded($" Each fighter in its range gains {ReconTokens} random defense tokens.", ""),
            "<b>Exhaust:</b> Shuffle 1 discarded <i>Stealth</i> card into your deck to "
                + Upgraded(
                    "gain 1 defense token of each type.",
                    "reveal the top card of any deck. If no <i>Stealth</i> card is left in your discard pile, discard this card."),
            Upgraded("<b>Feint:</b> Choose 1 fighter to draw 2 cards.", null)),
        CardRef.Infiltrate => Sections(
            "<b>Exhaust:</b> If you are not engaged, "
                + $"return {Upgraded("any discarded <i>Stealth</i> cards", "1 discarded <i>Stealth</i> card")} to your hand.",
            "<b>Action:</b> "
                + Upgraded(
                    "Reveal each fighter's top card. Play 1 and return the others to the top or bottom.",
                    "Reveal a fighter's top card, and play or discard it.")
                + $" Then, you may discard this card to attack {Dice(StrikeDice)} with direct damage."),
        CardRef.Zane => Sections(
            "When you suffer damage, discard 1 defense token or Zane loses 1 health.",
            "If Zane is defeated, you lose the game.",
            "<b>Exhaust:</b> Draw 1 card. Then, shuffle 1 card from your hand into your deck. "),
        CardRef.OrphanedAgain => Sections(
            $"When you defeat an enemy, place 1 power on this card. At {OrphanedAgainPower} power, remove it from the game.",
            "<b>Activate</b>: Discard 1 card or 1 defense token. "),
        _ => "",
    };

    /// <summary>
    /// An OpDivider stands where the rule text starts a new section. In RECON the last divider sits
    /// inside UpgradedOnly with the Feint icon, so a plain card does not end in a stray divider.
    /// SONIC BLADE has two arms because its two printings differ from the first icon on, and the
    /// upgraded arm must come first to be reached. SNAP KICK shows the shared-arm way: upgraded it
    /// runs attack, next, "+2", next, "-?", attack; plain it runs attack, next, "-1", attack. Kinds
    /// without an arm leave the answer, possibly null, to the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Natalia when front =>
        [
            new(AttackRed, "2", Effect.Action), new(DamageGeneral), new(OpNext), new(CardExhaust), new(CardBlank, "+1"),
        ],
        CardRef.Natalia =>
        [
            new(Effect.Ongoing), new(Move, $"+{IncursionSpaces}"), new(OpText, " "), new(DamageDirect, "+1"), new(OpDivider),
            new(AttackRed, "3", Effect.Action), new(DamageDirect),
        ],
        CardRef.RushB => [new(Move, $"{RushSpaces}", Effect.PlayCard), new(AttackRed, $"{LightDice}"), new(DamageDirect)],
        CardRef.RazorsEdge =>
        [
            new(AttackRed, "2", Effect.PlayCard), new(TargetSingle, $"{RazorsEdgeRange}"), .. UpgradedOnly([new(DamageDirect)]),
        ],
        CardRef.Disarm =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard),
            new(OpNext), new(CardBlank, $"-{DisarmCards}", Red), new(OpOr), new(CardBlank, $"+{DisarmCards}"),
        ],
        CardRef.SonicBlade when _isUpgraded =>
        [
            new(Move, "2", Effect.PlayCard), new(AttackRed, $"{StrikeDice}"), new(DamageDirect), new(CardBlank, "-1"), new(AttackRed, "+1"),
        ],
        CardRef.SonicBlade => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(CardBlank, "-?"), new(AttackRed, "+")],
        CardRef.SnapKick =>
        [
            new(AttackRed, $"{LightDice}", Effect.PlayCard), new(OpNext), .. UpgradedOnly([new(CardBlank, "+2"), new(OpNext)]),
            new(CardBlank, Upgraded("-?", "-1")), new(AttackRed, $"{LiveCount(() => SecondKickDice, 1)}", Green),
        ],
        CardRef.Commando =>
        [
            new(Effect.Ongoing), new(AttackRed, "+1"), .. UpgradedOnly([new(DamageDirect, "?")]), new(OpDivider),
            new(DefenseBlank, "2", Effect.Action), new(OpNext), new(Health, $"{CommandoHealing}"), new(OpDivider),
            new(Move, "3", Effect.Feint), new(OpNext), new(OpText, "Play discard"),
        ],
        CardRef.Recon =>
        [
            new(Effect.Ongoing), new(AttackWhite, "X", Red),
            .. UpgradedOnly([new(OpNext), new(DefenseBlank, $"+{ReconTokens}")]), new(OpDivider),
            new(CardDiscard, "+1", Effect.Exhaust), new(OpText, "Stealth"),
            .. UpgradedOnly([new(OpDivider), new(CardBlank, "+2", Effect.Feint)]),
        ],
        CardRef.Infiltrate =>
        [
            new(CardDiscard, Upgraded("+?", "+1"), Effect.Exhaust), new(OpText, "Stealth"), new(OpDivider),
            new(CardBlank, "+1", Effect.Action), new(OpNext), new(AttackRed, $"{StrikeDice}"), new(DamageDirect),
        ],
        CardRef.Zane =>
        [
            new(Effect.Ongoing), new(Wound), new(OpNext), new(DefenseBlank, "-1"), new(OpOr), new(DamageDirect, "1"), new(OpDivider),
            new(CardBlank, "+1", Effect.Exhaust), new(CardBlank, "-1"),
        ],
        CardRef.OrphanedAgain =>
        [
            new(Effect.Ongoing), new(OpText, "Defeat enemy"), new(OpNext), new(Power, "+1"), new(OpDivider),
            new(Effect.Ongoing), new(Power, $"{OrphanedAgainPower}"), new(OpNext), new(OpText, "Remove"), new(OpDivider),
            new(CardBlank, "-1", Effect.Activate), new(OpOr), new(DefenseBlank, "-1"),
        ],
        _ => base.GetRuleIcons(front),
    };
}
