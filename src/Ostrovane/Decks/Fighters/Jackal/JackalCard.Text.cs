/*
 * Builds the printed face of a Jackal card as a rule text and a matching list of icons, worked out
 * on each call from the card's kind, the side asked for and whether the card is upgraded.
 * GetRuleText and GetRuleIcons are parallel switches over Kind, so a change to a rule has to be
 * made in both. They share constants and properties for many of the numbers, while others, such as
 * the 3 dice on the reverse of the character card, are written out in each. PossessedDice adds a
 * figure from the running game to two of the icon lists.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Jackal's cards.</summary>
internal sealed partial class JackalCard
{
    /// <summary>POSSESSION is seen on whoever carries it.</summary>
    public override Sprite? GetMiniSprite() => Kind == CardRef.Possession ? GetAttachSprite() : null;

    /// <summary>
    /// The character card alone differs by side, so the arm guarded by "when front" has to come
    /// before the unguarded CardRef.Jackal arm, which then catches the reverse; the other kinds
    /// print the same text for both. Upgraded takes the upgraded value first and the plain one
    /// second. PSY-KICK therefore gains its direct damage sentence when upgraded, whereas GRASPING
    /// DREAD carries the condition "if the target is possessed" only while plain. Each optional
    /// fragment brings its own spaces, as the leading one in PSY-KICK's extra sentence shows, so
    /// moving a fragment means checking the spacing on both sides of it.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Jackal when front =>
            $"<b>Action:</b> Possess an enemy within {PossessionRange} spaces of you. "
            + "You may take 1 defense token from the possessed enemy. Then, choose a fighter to play a card.",
        CardRef.Jackal =>
            $"<b>Action:</b> Possess an enemy within {PossessionRange} spaces of you. "
            + $"Attack {SpacedDice(3)} with general damage and heal as much as the target suffers. Then, flip this card.",
        CardRef.GraspingDread =>
            $"Attack {SpacedDice(StrikeDice)}. "
            + $"Then, {Upgraded("", "if the target is possessed, ")}discard 1 defense token from the target and "
            + $"from each other enemy within {DreadRange} spaces of it.",
        CardRef.LeachingStrike =>
            $"Gain {LeachingStrikeDefense} random defense {Upgraded("tokens", "token")} for each enemy engaged with you. "
            + $"Then, attack {SpacedDice(StrikeDice)}.",
        CardRef.PsyKick =>
            $"Attack {SpacedDice(StrikeDice)} each enemy engaged with "
            + $"you.{Upgraded(" Then, deal 1 direct damage to the possessed enemy.", "")}",
        CardRef.MindSpike => Sections(
            "<b>Exhaust:</b> Deal 1 direct damage to the possessed enemy.",
            $"<b>Action:</b> Possess an enemy within {MindSpikeRange} spaces of you. "
            + $"Deal 1 direct damage to it and to each enemy within {MindSpikeBlast} spaces of it.",
            $"<b>Feint:</b> Deal {MindSpikeFeintDamage} direct damage to the possessed enemy."),
        CardRef.GrowingPresence => Sections(
            $"At the start of your turn, take {PresenceAmount} defense {Upgraded("tokens", "token")} from the possessed enemy. "
            + $"If it has none, heal {PresenceAmount} damage.",
            $"<b>Exhaust:</b> Move the possessed enemy up to {PresenceAmount} {Upgraded("spaces", "space")}.",
            $"<b>Feint:</b> The possessed enemy attacks an adjacent enemy{Upgraded(" with +1 direct damage", "")}."),
        CardRef.Biopsychic => Sections(
            $"<b>Exhaust:</b> A fighter may {Upgraded("take 1 card", "discard 1 card to take 1")} from their discard pile into their hand.",
            $"<b>Action:</b> A fighter draws 1 card. Possess an enemy within {BiopsychicRange} {Upgraded("spaces", "space")} of them.",
            $"<b>Feint:</b> Each fighter heals {BiopsychicAmount} damage, "
            + $"draws 1 card and gains {BiopsychicAmount} random defense {Upgraded("tokens", "token")}."),
        CardRef.ForcedDirective =>
            $"Play only while an enemy is possessed. Move it up to {PuppetSpaces} spaces. "
            + $"Then, it attacks {Upgraded("each adjacent enemy", "an adjacent enemy")} with its own attack dice.",
        CardRef.TightenTheReins =>
            $"Play only while an enemy is possessed. Move it up to {PuppetSpaces} spaces. "
            + $"Then, attack {SpacedDice(StrikeDice)} with general damage: it and each enemy within {DreadRange} spaces of it.",
        CardRef.Possession =>
            "<b>Setup:</b> Attach this card to Jackal. When you possess an enemy, attach it to that enemy until it leaves play. "
            + "For you, the possessed enemy counts as engaged, wherever it stands.",
        _ => "",
    };

    /// <summary>
    /// The icons follow the order of the sentences in GetRuleText. On the three tactics an
    /// OpDivider separates the abilities, and the first icon of each ability carries its effect
    /// type. PlainOnly and UpgradedOnly are spread into the list, so a group that does not apply
    /// adds no icon: only the plain BIOPSYCHIC shows the "-1" for the card that must be discarded
    /// first. An amount that is known only after the attack, the healing on the character card's
    /// reverse, is shown as "+?". A _ref outside CardRef falls through to the base icons.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Jackal when front =>
        [
            new(Possessed, $"{PossessionRange}", Effect.Action), new(OpNext), new(DefenseBlank, "+1"), new(OpNext), new(OpText, "Play"),
        ],
        CardRef.Jackal =>
        [
            new(Possessed, $"{PossessionRange}", Effect.Action), new(OpNext), new(OpDivider),
            new(AttackRed, "3"), new(DamageGeneral), new(OpNext), new(Health, "+?"),
        ],
        CardRef.GraspingDread =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext),
            .. PlainOnly([new(Possessed)]), new(DefenseBlank, "-1", Red), new(TargetMulti, $"{DreadRange}", Red),
        ],
        CardRef.LeachingStrike =>
        [
            new(DefenseBlank, $"+{LeachingStrikeDefense}", Effect.PlayCard), new(TargetMulti, "1"), new(OpNext),
            new(AttackRed, $"{StrikeDice}"),
        ],
        CardRef.PsyKick =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(TargetMulti, "1"),
            .. UpgradedOnly([new(OpNext), new(Possessed), new(DamageDirect, "1")]),
        ],
        CardRef.MindSpike =>
        [
            new(Possessed, Effect.Exhaust), new(DamageDirect, "1"), new(OpDivider),
            new(Possessed, $"{MindSpikeRange}", Effect.Action), new(OpNext),
            new(DamageDirect, "1"), new(TargetMulti, $"{MindSpikeBlast}", Red), new(OpDivider),
            new(Possessed, Effect.Feint), new(DamageDirect, $"{MindSpikeFeintDamage}"),
        ],
        CardRef.GrowingPresence =>
        [
            new(Effect.Ongoing), new(DefenseBlank, $"+{PresenceAmount}"), new(OpText, "from"), new(Possessed), new(OpOr),
            new(Health, $"{PresenceAmount}"),
            new(OpDivider),
            new(Possessed, Effect.Exhaust), new(Move, $"{PresenceAmount}", Red), new(OpDivider),
            new(Possessed, Effect.Feint), PossessedDice, .. UpgradedOnly([new(DamageDirect, "+1")]),
        ],
        CardRef.Biopsychic =>
        [
            new(CardDiscard, "+1", Effect.Exhaust), .. PlainOnly([new(CardDiscard, "-1")]), new(OpDivider),
            new(CardBlank, "+1", Effect.Action), new(OpNext), new(Possessed, $"{BiopsychicRange}"), new(OpDivider),
            new(OpText, "All:", Effect.Feint), new(Health, $"+{BiopsychicAmount}"), new(CardBlank, "+1"),
            new(DefenseBlank, $"+{BiopsychicAmount}"),
        ],
        CardRef.ForcedDirective =>
        [
            new(Possessed, Effect.PlayCard), new(Move, $"{PuppetSpaces}", Red), new(OpNext),
            PossessedDice, .. UpgradedOnly([new(TargetMulti, "1")]),
        ],
        CardRef.TightenTheReins =>
        [
            new(Possessed, Effect.PlayCard), new(Move, $"{PuppetSpaces}", Red), new(OpNext), new(OpDivider),
            new(AttackRed, $"{StrikeDice}"), new(DamageGeneral), new(Possessed), new(TargetMulti, $"{DreadRange}", Red),
        ],
        CardRef.Possession => [new(Effect.Ongoing), new(Possessed), new(OpText, "May be engaged"), new(OpDivider)],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// LiveCount receives a lambda, so the possessed enemy is looked up when LiveCount runs it and
    /// is not a number fixed beforehand. Without a possessed enemy the null-conditional call gives
    /// null, which ?? turns into 0; an enemy with 3 attack dice gives 3. GROWING PRESENCE and
    /// FORCED DIRECTIVE use this icon because there the possessed enemy attacks with its own dice,
    /// not with StrikeDice.
    /// </summary>
    private RuleIcon PossessedDice => new(AttackWhite, $"{LiveCount(() => GetPossessedEnemy()?.GetAttackDiceCount() ?? 0, 0)}", Green);
}
