/*
 * Supplies the face of each Golden Dragons card: a subtitle, the rule text and a strip of icons,
 * each picked by Kind. The wording and most icon numbers are literals that nothing ties to the
 * effects, so a change to an effect in ResolveActivation, InitCard or the hooks has to be repeated
 * here by hand. HeavyBlow is shared with the SHADOWSON hook, and the icons for INVINCIBLE ARMOR
 * and SHADOWSON take their numbers from defense tokens in play through StoredText and MissingText.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the Golden Dragons' cards.</summary>
internal sealed partial class TheGoldenDragonsCard
{
    /// <summary>
    /// The two Heavenly Dragon cards get this subtitle whichever face is asked for; front matters
    /// only where the base class answers.
    /// </summary>
    public override string GetSubtitle(bool front) => IsHeavenlyDragonCard() ? "HEAVENLY DRAGON" : base.GetSubtitle(front);

    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.AhLong =>
            "<b>Activate:</b> Ah Long attacks, dealing +1 direct damage. Each fighter that was not attacked this way activates the <b>Mercy</b> effect on each card in their threat area.",
        CardRef.Jin =>
            "<b>Activate:</b> Attack each fighter engaged with this enemy. Then, if unengaged, gain 1 random defense token, advance 3 spaces toward the nearest fighter and deal 1\u00A0fighter engaged with this enemy 3 general damage.",
        CardRef.Dao =>
            "<b>Activate:</b> Advance 4 spaces toward the nearest fighter and attack. Then, retreat 2 spaces and gain 1 random defense token for each space retreated into.",
        CardRef.WanBo =>
            "<b>Activate:</b> Advance 1 space toward the nearest fighter and attack. Then, if unengaged, this enemy deals 2 general damage to each fighter within 2 spaces of it. If this enemy dealt no damage during this activation, it gains 1 random defense token.",
        CardRef.BlackTyphoonKick => Sections(
            "<b>Activate:</b> If Ah Long is within 2 spaces of you, he deals you 3 kick damage. Otherwise, he gains 1 kick defense token.",
            "<b>Mercy:</b> Each fighter discards 1 defense token."),
        CardRef.PhasingHookPunch => Sections(
            "<b>Activate:</b> If Ah Long is within 2 spaces of you, he deals you 3 punch damage. Otherwise, he gains 1 punch defense token.",
            "<b>Mercy:</b> Ah Long heals 1 damage."),
        CardRef.MercilessClutch => Sections(
            "Each time Ah Long attacks, he deals +1 grapple damage.",
            "<b>Activate:</b> Ah Long attacks each fighter within 3 spaces of him. Ah Long gains 1 grapple defense token from each fighter that was not attacked this way."),
        CardRef.InvincibleArmor => Sections(
            "Ah Long can block damage using defense tokens from this card.",
            "<b>Activate:</b> For each defense token on this card, Ah Long discards it and deals each fighter 1 damage of the matching type. Then, place 3 random defense tokens on this card."),
        CardRef.Shadowson => Sections(
            "This card cannot leave play.",
            "Ah Long gains + 5P health. Each time Ah Long suffers 5 or more damage from a single attack, discard 1 Heavenly Dragon card.",
            "<b>Activate:</b> Ah Long gains defense tokens until he has at least 2 of each type."),
        _ => "",
    };

    /// <summary>
    /// The icons follow the order in which a card resolves, with OpDivider between separate parts.
    /// Green marks numbers worked out from the tokens in play, and Red marks tokens that fighters
    /// lose. With 2 punch and 0 kick tokens on INVINCIBLE ARMOR, its damage icons read 2 for punch
    /// and 0 for kick. An unlisted Kind takes the icons of the base class, which may be null.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.AhLong => [new(AttackWhite, "4", Effect.Activate), new(DamageDirect, "+1"), new(OpOr), new(OpText, "Mercy")],
        CardRef.Jin =>
        [
            new(AttackWhite, "4", Effect.Activate), new(TargetMulti, "1"), new(OpDivider),
            new(DefenseBlank, "+1"), new(OpNext), new(Move, "3"), new(OpNext), new(DamageGeneral, "3"),
        ],
        CardRef.Dao =>
        [
            new(Move, "4", Effect.Activate), new(OpNext), new(AttackWhite, "3"),
            new(OpNext), new(MoveRetreat, "2"), new(DefenseBlank, "+"),
        ],
        CardRef.WanBo =>
        [
            new(Move, "1", Effect.Activate), new(OpNext), new(OpDivider),
            new(AttackWhite, "5"), new(OpOr), new(DamageGeneral, "2"), new(TargetMulti, "2"), new(OpOr), new(DefenseBlank, "+1"),
        ],
        CardRef.BlackTyphoonKick =>
        [
            new(DamageKick, "3", Effect.Activate), new(TargetSingle, "2"), new(OpOr), new(DefenseKick, "+1"), new(OpDivider),
            new(Effect.Reference), new(Effect.Special, "Mercy"), new(DefenseBlank, "-1", Red),
        ],
        CardRef.PhasingHookPunch =>
        [
            new(DamagePunch, "3", Effect.Activate), new(TargetSingle, "2"), new(OpOr), new(DefensePunch, "+1"), new(OpDivider),
            new(Effect.Reference), new(Effect.Special, "Mercy"), new(Health, "+1"),
        ],
        CardRef.MercilessClutch =>
        [
            new(Effect.Ongoing), new(DamageGrapple, "+1"), new(OpDivider),
            new(AttackWhite, "4", Effect.Activate), new(TargetMulti, "3"),
            new(OpOr), new(DefenseGrapple, "-1", Red), new(DefenseGrapple, "+1"),
        ],
        CardRef.InvincibleArmor =>
        [
            new(Effect.Ongoing), new(OpText, "Blocks"), new(OpDivider),
            new(DamagePunch, StoredText(Defense.Type.Punch), Green, Effect.Activate),
            new(DamageKick, StoredText(Defense.Type.Kick), Green),
            new(DamageGrapple, StoredText(Defense.Type.Grapple), Green),
            new(OpNext), new(DefenseBlank, "+3"),
        ],
        CardRef.Shadowson =>
        [
            new(Effect.Ongoing), new(Wound, $"{HeavyBlow}"), new(OpNext), new(CardDiscard), new(OpDivider),
            new(DefensePunch, MissingText(Defense.Type.Punch), Green, Effect.Activate),
            new(DefenseKick, MissingText(Defense.Type.Kick), Green),
            new(DefenseGrapple, MissingText(Defense.Type.Grapple), Green),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Counts the tokens of one type on _minion, the same holder that ModifyIncomingAttack blocks
    /// with. The count is passed as a lambda, so LiveCount decides whether to read it, and a card
    /// without a holder yields 0 instead of failing.
    /// </summary>
    private string StoredText(Defense.Type kind) => $"{LiveCount(() => _minion?.GetDefense(kind) ?? 0, 0)}";

    /// <summary>
    /// Shows what SHADOWSON's activation would still add for one type. The plus sign is part of the
    /// text, so a shortfall of 2 reads "+2" and a full stock reads "+0".
    /// </summary>
    private string MissingText(Defense.Type kind) => $"+{LiveCount(() => GetMissingDefense(kind), 0)}";
}
