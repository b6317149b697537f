/*
 * Builds the rule text and icon rows printed on Kemono's cards. Both are switched by card kind,
 * and the fighter card also by side, while shared helpers supply the parts that several cards
 * repeat. Ranges and dice that depend on an upgrade come from the members that the effects use, so
 * they follow a change there. Numbers written as literals, such as the fighter's 2 dice, must be
 * changed by hand in the effect, the text and the icons. Some icons read the counter, the charge
 * or the total Current, so a row is valid for the moment at which it is built.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Kemono's cards.</summary>
internal sealed partial class KemonoCard
{
    private const string SurgeCard = "<i>Surge</i> card";
    /// <summary>
    /// Starts in lower case and has no full stop because the callers put words before it and close
    /// the sentence. It describes AddCurrentOrDamage, so the two must agree.
    /// </summary>
    private const string CurrentOrDamage = $"place 1 Current on a {SurgeCard} or, failing that, suffer 1 direct damage";

    public override string GetSubtitle(bool front) => IsSurge ? "TACTIC - SURGE" : base.GetSubtitle(front);

    /// <summary>
    /// The counter sprite is replaced for Surge cards alone. Other kinds fall through to the base
    /// class, as the guard fails for them.
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component) => component switch
    {
        CardComponent.AttackTypeReverse =>
            Resources.Load<Sprite>($"Sprites/Cards/Fighters/{GetFighter().GetResourceName()}/AttackTypeReverse"),
        CardComponent.GenericCounter when IsSurge => Resources.Load<Sprite>("Sprites/Tokens/Special/Current"),
        _ => base.GetComponentSprite(component),
    };

    /// <summary>
    /// The guarded arm for the front must stand before the plain Kemono arm, which would otherwise
    /// match both sides. The Rack loses its "for each damage" wording when upgraded, because the
    /// effect then runs exactly once. The escaped no-break space in Shock &amp; Awe keeps the
    /// number and "card" on one line.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Kemono when front => Sections(
            "You cannot heal while you are not charged.",
            $"<b>Action:</b> Attack {Dice(2)} with grapple damage. Then, {CurrentOrDamage}."),
        CardRef.Kemono => Sections(
            $"When you become charged, discard up to {ChargeHealLimit} Current to heal that much damage.",
            $"<b>Action:</b> Attack {Dice(2)} each enemy within {LashOutRange} spaces with punch damage, "
            + "+1 general damage for each Current you discard first. Then, flip this card."),
        CardRef.TheRack => $"Attack {Dice(3)}. Then, {Upgraded("", "for each damage that the target suffered, ")}{CurrentOrDamage}.",
        CardRef.SextupleSlap => $"Attack {Dice(SlapDice)} up to {Slaps} times. After each attack, {CurrentOrDamage}.",
        CardRef.QuakingStomp =>
            $"Attack {Dice(StompStrength)} each enemy within {StompStrength} spaces of you. "
            + $"If you attacked more than 1 enemy, you may put a {SurgeCard} from your hand into play.",
        CardRef.ElectricAura => Sections(
            CurrentLimitText,
            "<b>Exhaust:</b> Gain 1 defense token for each Current on this card.",
            $"<b>Action:</b> If you are charged, heal {AuraHeal} damage and attack {Dice(AuraDice)} each adjacent "
            + "enemy with general damage."),
        CardRef.LambentLashes => Sections(
            CurrentLimitText,
            $"<b>Exhaust:</b> Gain 1 power.{Upgraded(" Deal 1 direct damage to an adjacent enemy.", "")}",
            DischargeText("direct")),
        CardRef.ChanneledStatic => Sections(
            CurrentLimitText,
            $"<b>Exhaust:</b> Before you attack, discard 1 Current from this card to add +1 {Dice(1)}.",
            DischargeText("general")),
        CardRef.ShockAndAwe =>
            $"Place 1 Current on each {SurgeCard} you have in play. "
            + $"Then, choose a fighter to {Upgraded("heal 1 damage, gain 1 power, ", "")}draw 1 card and play 1\u00A0card.",
        CardRef.NeutralizingField => "For each Current on your cards, " + Upgraded(
            $"each fighter gains {FieldDefense} random defense tokens.",
            $"choose a fighter to gain {FieldDefense} random defense token."),
        _ => "",
    };

    /// <summary>
    /// Uses the limit that CanAddCurrent enforces, so an upgraded Electric Aura prints 5 and a
    /// plain one 4.
    /// </summary>
    private string CurrentLimitText => $"This card cannot have more than {MaxCurrent} Current on it.";

    /// <summary>
    /// The word passed in must match the attack type that the card's feint method gives to
    /// Discharge: direct for Lambent Lashes, general for Channeled Static.
    /// </summary>
    private string DischargeText(string damage) =>
        $"<b>Feint:</b> Deal each enemy within {DischargeRange} spaces of you 1 {damage} damage for each Current on this card.";

    /// <summary>
    /// A question mark stands where the amount is not known until play: The Rack without its
    /// upgrade depends on the damage dealt, and Lash Out on the Current discarded. Feint icons show
    /// the present counter, so 3 Current print as 3 damage. Neutralizing Field multiplies its live
    /// count by FieldDefense, so a count of 3 shows +6 when upgraded and +3 otherwise. The spread
    /// elements splice the shared groups into the row in place.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Kemono when front =>
        [
            new(Effect.Ongoing), new(Health, "X"), new(OpDivider),
            new(AttackRed, "2", Effect.Action), .. CurrentOrDamageIcons("1"),
        ],
        CardRef.Kemono =>
        [
            new(Effect.Ongoing), new(OpText, "Flip:"), new(Current, $"-{ChargeHealLimit}"), new(Health, $"+{ChargeHealLimit}"),
            new(OpDivider),
            new(AttackRed, "2", Effect.Action), new(TargetMulti, $"{LashOutRange}"), new(DamageGeneral, "+?"),
        ],
        CardRef.TheRack => [new(AttackRed, "3", Effect.PlayCard), .. CurrentOrDamageIcons(Upgraded("1", "?"))],
        CardRef.SextupleSlap => [new(OpText, $"{Slaps} x", Effect.PlayCard), new(AttackRed, $"{SlapDice}"), .. CurrentOrDamageIcons("1")],
        CardRef.QuakingStomp =>
        [
            new(AttackRed, $"{StompStrength}", Effect.PlayCard), new(TargetMulti, $"{StompStrength}"), new(OpNext), new(OpText, "Play Surge"),
        ],
        CardRef.ElectricAura =>
        [
            .. CurrentLimitIcons,
            new(DefenseBlank, $"+{_counter}", Green, Effect.Exhaust), new(OpDivider),
            new(Health, $"+{LiveCount(() => GetFighter().IsCharged() ? AuraHeal : 0, 0)}", Green, Effect.Action), new(OpNext),
            new(AttackRed, $"{AuraDice}"), new(TargetMulti, "1"),
        ],
        CardRef.LambentLashes =>
        [
            .. CurrentLimitIcons,
            new(Power, "+1", Effect.Exhaust), .. UpgradedOnly([new(OpNext), new(DamageDirect, "1")]), new(OpDivider),
            new(DamageDirect, $"{_counter}", Green, Effect.Feint), new(TargetMulti, $"{DischargeRange}"),
        ],
        CardRef.ChanneledStatic =>
        [
            .. CurrentLimitIcons,
            new(Current, "-1", Effect.Exhaust), new(AttackRed, "+1"), new(OpDivider),
            new(DamageGeneral, $"{_counter}", Green, Effect.Feint), new(TargetMulti, $"{DischargeRange}"),
        ],
        CardRef.ShockAndAwe =>
        [
            new(Current, "+1", Effect.PlayCard), new(OpNext),
            .. UpgradedOnly([new(Health, "+1"), new(OpNext), new(Power, "+1"), new(OpNext)]),
            new(CardBlank, "+1"), new(OpNext), new(OpText, "Play Card"),
        ],
        CardRef.NeutralizingField => [new(DefenseBlank, $"+{FieldDefense * LiveCount(GetAllCurrent, 1)}", Green, Effect.PlayCard)],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Built anew on each read, so the number follows an upgrade. It ends with a divider, which
    /// lets the card's own icons come straight after it.
    /// </summary>
    private RuleIcon[] CurrentLimitIcons => [new(Effect.Ongoing), new(OpText, "Max"), new(Current, $"{MaxCurrent}"), new(OpDivider)];

    /// <summary>
    /// Opens with OpNext and therefore has to follow another icon. The same amount goes to both
    /// halves: "1" yields 1 direct damage or +1 Current.
    /// </summary>
    private static RuleIcon[] CurrentOrDamageIcons(string times) =>
        [new(OpNext), new(DamageDirect, times), new(OpOr), new(Current, $"+{times}")];
}
