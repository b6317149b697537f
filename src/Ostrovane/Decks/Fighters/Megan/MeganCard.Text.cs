/*
 * Builds the printed rules and the icon row of each Megan card, in two switches over the card
 * kind. Amounts that an upgrade changes come from the same properties that the effects use, so
 * text, icons and play stay in step. Fixed amounts are written out separately here and in the
 * effects, and have to be changed in each place. Icons can also show current board counts, which
 * they get through LiveCount, while the text describes those counts in words.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Megan's cards.</summary>
internal sealed partial class MeganCard
{
    /// <summary>
    /// The Chi label follows from the card type, so a new tactic gets it without an entry here.
    /// Other cards keep the base subtitle.
    /// </summary>
    public override string GetSubtitle(bool front) => IsChiCard() ? "TACTIC - CHI" : base.GetSubtitle(front);

    /// <summary>
    /// The guarded Megan arm must stay above the plain one, which takes the flipped side. Upgraded
    /// returns its first value for an upgraded card and its second otherwise: FINAL CUT prints 3
    /// dice and the extra kick damage, or 2 dice and a sentence that ends after the move. The null
    /// given to Sections stands for the missing Exhaust of a plain PROJECTED CHI and has to agree
    /// with CanExhaust. A kind without an arm prints an empty text.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Megan when front => $"<b>Action:</b> Attack {Dice(2)}. Then, resolve the <b>Channeled</b> effect of 1 <i>Chi</i> card you have in play.",
        CardRef.Megan => $"<b>Action:</b> Attack {Dice(3)} and resolve the <b>Channeled</b> effect of each <i>Chi</i> card you have in play. Then, flip this card.",
        CardRef.FinalCut =>
            $"Attack {Dice(StrikeDice)}. Then, move up to 1 space for each <i>Chi</i> card you have in play{Upgraded(" and deal 1 kick damage to each enemy engaged with you", "")}.",
        CardRef.ProjectedChi => Sections(
            "<b>Interact:</b> Take 1 defense token from each enemy engaged with you. Then, draw 1 card and heal 1 damage.",
            Upgraded("<b>Exhaust:</b> Megan and each fighter within 3 spaces of her gain 1 power.", null),
            $"<b>Channeled:</b> Deal 1 direct damage to each enemy {Upgraded($"within {ProjectedChiRange} spaces of", "engaged with")} you."),
        CardRef.BarrierOfWill => Sections(
            $"At the start of your turn, gain {BarrierOfWillAmount} random defense {Upgraded("tokens", "token")}.",
            $"<b>Exhaust:</b> Megan and each fighter within 3 spaces of her gain {BarrierOfWillAmount} defense {Upgraded("tokens", "token")} of their choice.",
            $"<b>Channeled:</b> Heal {BarrierOfWillAmount} damage."),
        CardRef.StageDive => Sections(
            $"Your attacks deal +1 {Upgraded("direct", "kick")} damage. After you attack, you may discard this card to deal {StageDiveDamage} direct damage to each enemy engaged with you.",
            "<b>Channeled:</b> Move up to 3 spaces. Then, deal 1 enemy engaged with you 1 kick damage for each <i>Chi</i> card you have in play."),
        CardRef.GaleForce =>
            $"Attack {Dice(StrikeDice)}. Then, you may discard any number of <i>Chi</i> cards you have in play to deal the target 1 direct damage for each of them.",
        CardRef.FocusedResolve => $"Attack {Dice(StrikeDice)}. This attack deals +1 {Upgraded("direct", "general")} damage for each <i>Chi</i> card you have in play.",
        CardRef.FlyingKnee =>
            $"Deal 3 {Upgraded("direct", "kick")} damage to 1 enemy engaged with you. Then, you may place Megan in an empty space adjacent to that enemy.",
        CardRef.VaultingKick => $"Deal 1 grapple damage to 1 enemy engaged with you. Then, move up to {VaultingKickSpaces} spaces and attack {Dice(StrikeDice)}.",
        CardRef.BrotherhoodsBane => Sections(
            "<b>Exhaust:</b> Gain 1 defense token of your choice, or 2 against the Brotherhood.",
            "<b>Feint:</b> Discard 1 <i>Gear</i> card that an enemy has in play."),
        CardRef.BigKiss => $"After Sera O'Quinn activates within {BigKissRange} spaces of you, remove this card from the game and suffer 5 general damage.",
        _ => "",
    };

    /// <summary>
    /// The arms mirror the rule text, with OpNext between steps and OpDivider between separate
    /// abilities. UpgradedOnly is spread into the row, so its icons sit in the middle of the
    /// sequence: an upgraded PROJECTED CHI shows the power icon between Interact and Channeled. The
    /// literals repeat numbers from the effects. BIG KISS, for one, writes its 5 damage here, in
    /// the text and in ActivateBigKiss, and this 5 is separate from BigKissRange. Kinds without an
    /// arm use the base icons, not an empty row.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Megan when front => [new(AttackRed, "2", Effect.Action), new(OpNext), new(OpText, "1 Channeled")],
        CardRef.Megan => [new(AttackRed, "3", Effect.Action), new(OpNext), new(OpText, "All Channeled")],
        CardRef.FinalCut =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(Move, $"{ChiCount}", Green),
            .. UpgradedOnly([new(OpNext), new(DamageKick, "1"), new(TargetMulti, "1")]),
        ],
        CardRef.ProjectedChi =>
        [
            new(DefenseBlank, $"+{LiveCount(() => EnemiesWithin(1).Count, 0)}", Green, Effect.Interact), new(OpNext), new(CardBlank, "+1"),
            new(OpNext), new(Health, "+1"), new(OpDivider),
            .. UpgradedOnly([new(Power, "+1", Effect.Exhaust), new(TargetMulti, "3"), new(OpDivider)]),
            new(Effect.Special, "Channeled"), new(Effect.Reference), new(DamageDirect, "1"), new(TargetMulti, $"{ProjectedChiRange}"),
        ],
        CardRef.BarrierOfWill =>
        [
            new(Effect.Ongoing), new(DefenseBlank, $"+{BarrierOfWillAmount}"), new(OpDivider),
            new(DefenseBlank, $"+{BarrierOfWillAmount}", Effect.Exhaust), new(TargetMulti, "3"), new(OpDivider),
            new(Effect.Special, "Channeled"), new(Effect.Reference), new(Health, $"+{BarrierOfWillAmount}"),
        ],
        CardRef.StageDive =>
        [
            new(Effect.Ongoing), new(Upgraded(DamageDirect, DamageKick), "+1"),
            new(OpNext), new(DamageDirect, $"{StageDiveDamage}"), new(TargetMulti, "1"), new(OpDivider),
            new(Effect.Special, "Channeled"), new(Effect.Reference), new(Move, "3"), new(OpNext), new(DamageKick, $"{ChiCount}", Green),
        ],
        CardRef.GaleForce => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(CardBlank, "-?"), new(DamageDirect)],
        CardRef.FocusedResolve =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(Upgraded(DamageDirect, DamageGeneral), $"+{ChiCount}", Green),
        ],
        CardRef.FlyingKnee => [new(Upgraded(DamageDirect, DamageKick), "3", Effect.PlayCard), new(OpNext), new(Move, "?")],
        CardRef.VaultingKick =>
        [
            new(DamageGrapple, "1", Effect.PlayCard), new(OpNext), new(Move, $"{VaultingKickSpaces}"),
            new(OpNext), new(AttackRed, $"{StrikeDice}"),
        ],
        CardRef.BrotherhoodsBane =>
        [
            new(DefenseBlank, $"+{LiveCount(GetBrotherhoodsBaneDefense, 1)}", Green, Effect.Exhaust), new(OpDivider),
            new(CardBlank, "-1"), new(OpText, "Gear"),
        ],
        CardRef.BigKiss => [new(DamageGeneral, "5"), new(OpNext), new(CardBlank, "-1"), new(OpText, "This")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// The count is handed over as a delegate, with 0 as the plain number beside it, so the cards
    /// in play are looked up only when LiveCount runs it. FINAL CUT, STAGE DIVE and FOCUSED RESOLVE
    /// share it for their green numbers.
    /// </summary>
    private int ChiCount => LiveCount(() => GetChiCardsInPlay().Count, 0);
}
