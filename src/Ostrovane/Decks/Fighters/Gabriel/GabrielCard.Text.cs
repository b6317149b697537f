/*
 * Builds what a Gabriel card shows: its subtitle, its rule sentences and its row of rule icons.
 * GetRuleText and GetRuleIcons each switch on Kind, so a change to a card's effect usually has to
 * be made in both as well as in the effect itself. Numbers that have a constant or property are
 * read from it and follow along, while the literal ones must be edited by hand. Some icons also
 * depend on the board, through ShownEngagedCount and IfEngaged, whereas the sentences depend only
 * on the card's kind, side and upgrade.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Gabriel's cards.</summary>
internal sealed partial class GabrielCard
{
    /// <summary>
    /// Carries its own italic tags and has no plural, so a sentence that needs one adds the "s"
    /// after the closing words, as the BERIMBOLO text does.
    /// </summary>
    private const string StrikeCard = "<i>Strike</i> card";

    /// <summary>
    /// The test is on the card's type through IsStrike, not on its Kind, so a new attack card gets
    /// this subtitle without a change here. Other cards keep the subtitle of the base class, which
    /// is also the only one that looks at the side.
    /// </summary>
    public override string GetSubtitle(bool front) => IsStrike() ? "ATTACK - STRIKE" : base.GetSubtitle(front);

    /// <summary>
    /// Arms are tried from the top, so a guarded arm must stand above the plain arm of the same
    /// card: with the two Gabriel arms swapped, the front could never be reached. In each Upgraded
    /// call the first value is for the upgraded card. HAMMERFIST HOLD thus reads "Take 1 defense
    /// token" and "you may discard 1 power to play another" before the upgrade, and "Take 2 defense
    /// tokens" and "play another" after it. A kind without an arm gets an empty text.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Gabriel when front =>
            $"<b>Action:</b> Attack {Dice(2)} with grapple damage and gain each defense token that the target blocks with. "
            + $"Then, you may discard 1 defense token to play a {StrikeCard}.",
        CardRef.Gabriel =>
            $"<b>Action:</b> Attack {Dice(3)} each engaged enemy with grapple damage. "
            + $"Then, in any order, move up to {BerimboloSpaces} spaces and play up to {BerimboloStrikes} {StrikeCard}s. "
            + "Then, flip this card.",
        CardRef.HammerfistHold =>
            $"Take {HammerfistHoldDefense} defense {Upgraded("tokens", "token")} from an engaged enemy, then attack {Dice(1)}. "
            + $"Then, {Upgraded("", "you may discard 1 power to ")}play another {StrikeCard} or take one from your "
            + "discard pile into your hand.",
        CardRef.KnifehandStrike => Upgraded(
            $"Attack {Dice(2)}. Then, if you have more defense tokens than the target, keep this card in your hand.",
            $"Attack {Dice(1)}, with +1 {Dice(1)} if the target has fewer defense tokens than you. "
            + "Then, if the target still stands and has no defense tokens, keep this card in your hand."),
        CardRef.LeapingPisao =>
            $"Move up to {LeapingPisaoSpaces} spaces and attack {Dice(2)}. "
            + $"Then, you may discard {Upgraded("1 defense token", "another card from your hand")} to keep this card in your hand.",
        CardRef.GroundFighter => Sections(
            "At the start of your turn, " + Upgraded(
                "gain 2 defense tokens, or 3 if you are engaged.",
                "take 1 defense token from an engaged enemy."),
            $"<b>Exhaust:</b> If you are engaged, take a {StrikeCard} from your discard pile into your hand.",
            $"<b>Feint:</b> Gain {GroundFighterFeintDefense} random defense "
            + $"tokens.{Upgraded($" Then, play a {StrikeCard} from your discard pile.", "")}"),
        CardRef.GracieMaster when _isUpgraded => Sections(
            "Each of your attacks deals +1 general damage.",
            "<b>Exhaust:</b> Gain 1 defense token and heal 1 damage.",
            $"<b>Feint:</b> Heal {GracieMasterFeintHeal} damage."),
        CardRef.GracieMaster => Sections(
            "In each of your attacks, you may convert 1 damage to general damage.",
            "<b>Exhaust:</b> Either heal 1 damage, or gain 1 defense token (2 if you are engaged)."),
        CardRef.Wristlock => Sections(
            $"<b>Exhaust:</b> Exhaust an engaged minion{Upgraded("", " that has no defense tokens")}. Heal 1 damage.",
            "<b>Action:</b> " + Upgraded(
                $"Draw 1 card, then play a {StrikeCard} that you already held.",
                $"Draw 1 card or play a {StrikeCard}."),
            $"<b>Feint:</b> Deal {WristlockDamage} direct damage to an engaged enemy. If that defeats it, gain its defense tokens."),
        CardRef.BackAlleyBaiana =>
            $"{Upgraded($"Move up to {BaianaRunUp} spaces. ", "")}Lift an engaged enemy, "
            + $"move up to {BaianaSpaces} spaces and place it next to you. "
            + $"Deal it {BaianaDamage} general damage and gain each defense token that it blocks with.",
        CardRef.BackMountSetup => Sections(
            "If another fighter is engaged with an enemy that you are engaged with, "
            + $"that fighter attacks {Dice(BackMountDice)} that enemy with direct damage.",
            $"Otherwise, take {BackMountDefense} defense tokens from an engaged enemy, "
            + $"draw 1 card and play a {StrikeCard}.{Upgraded(" You may play a second one.", "")}"),
        CardRef.LetterFromRegina => "<b>Exhaust:</b> Gain 1 power for each engaged enemy. If you are not engaged, heal 1 damage instead.",
        CardRef.RansomNote => "<b>Activate:</b> Discard 1 power or 1 defense token.",
        _ => "",
    };

    /// <summary>
    /// The list is built anew on each call, so the engaged count is the one at that moment. LETTER
    /// FROM REGINA with 2 engaged enemies shows power +2 and health +0; with none it shows power +0
    /// and health +1. GROUND FIGHTER shows +1 or +0 before the upgrade, and +3 or +2 after it.
    /// Cards whose upgrade adds or removes whole icons have a guarded arm of their own, which must
    /// stay above the plain one; the others only swap a value inside the list. A kind without an
    /// arm falls back to the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Gabriel when front => [new(AttackRed, "2", Effect.Action), new(DefenseBlank, "+", Red), new(OpNext), new(OpText, "Strike")],
        CardRef.Gabriel =>
        [
            new(AttackRed, "3", Effect.Action), new(TargetMulti, "1"), new(Move, $"{BerimboloSpaces}"),
            new(OpText, $"{BerimboloStrikes} Strike"),
        ],
        CardRef.HammerfistHold =>
        [
            new(DefenseBlank, $"+{HammerfistHoldDefense}", Red, Effect.PlayCard), new(OpNext), new(AttackRed, "1"), new(OpNext),
            new(OpText, "Strike"),
        ],
        CardRef.KnifehandStrike =>
        [
            new(AttackRed, Upgraded("2", "1"), Effect.PlayCard), new(OpNext), new(DefenseBlank, "0", Red), new(CardDiscard, "X"),
        ],
        CardRef.LeapingPisao when _isUpgraded =>
        [
            new(Move, $"{LeapingPisaoSpaces}", Effect.PlayCard), new(AttackRed, "2"), new(OpNext), new(CardBlank, "-1"), new(OpDivider),
            new(CardDiscard), new(OpOr), new(DefenseBlank),
        ],
        CardRef.LeapingPisao =>
        [
            new(Move, $"{LeapingPisaoSpaces}", Effect.PlayCard), new(OpNext), new(AttackRed, "2"), new(OpNext), new(CardDiscard),
        ],
        CardRef.GroundFighter when _isUpgraded =>
        [
            new(Effect.Ongoing), new(DefenseBlank, IfEngaged("+3", "+2"), Green), new(OpDivider),
            new(CardDiscard, "+?", Effect.Exhaust), new(OpText, "Strike"), new(OpDivider),
            new(DefenseBlank, $"+{GroundFighterFeintDefense}", Effect.Feint), new(OpNext), new(OpText, "Strike"),
        ],
        CardRef.GroundFighter =>
        [
            new(Effect.Ongoing), new(DefenseBlank, IfEngaged("+1", "+0"), Green), new(OpDivider),
            new(CardDiscard, IfEngaged("+1", "+0"), Green, Effect.Exhaust), new(OpText, "Strike"), new(OpDivider),
            new(DefenseBlank, $"+{GroundFighterFeintDefense}", Effect.Feint),
        ],
        CardRef.GracieMaster when _isUpgraded =>
        [
            new(Effect.Ongoing), new(DamageGeneral, "+1"), new(OpDivider),
            new(DefenseBlank, "+1", Effect.Exhaust), new(OpNext), new(Health, "+1"), new(OpDivider),
            new(Health, $"+{GracieMasterFeintHeal}", Effect.Feint),
        ],
        CardRef.GracieMaster =>
        [
            new(Effect.Ongoing), new(OpText, "Convert"), new(DamageGeneral), new(OpDivider),
            new(DefenseBlank, IfEngaged("+2", "+1"), Green, Effect.Exhaust), new(OpOr), new(Health, "+1"),
        ],
        CardRef.Wristlock =>
        [
            new(DefenseBlank, "0", Red), new(CardExhaust, Effect.Exhaust), new(OpNext), new(Health, "+1"), new(OpDivider),
            new(CardBlank, "+1", Effect.Action), new(Upgraded(OpNext, OpOr)), new(OpText, "Strike"), new(OpDivider),
            new(DamageDirect, $"{WristlockDamage}", Effect.Feint), new(DefenseBlank, "+", Red),
        ],
        CardRef.BackAlleyBaiana when _isUpgraded =>
        [
            new(Move, $"{BaianaRunUp}", Effect.PlayCard), new(OpNext), new(Move, $"{BaianaSpaces}"), new(OpNext),
            new(DamageGeneral, $"{BaianaDamage}"), new(DefenseBlank, "+", Red),
        ],
        CardRef.BackAlleyBaiana =>
        [
            new(Move, $"{BaianaSpaces}", Effect.PlayCard), new(OpNext), new(DamageGeneral, $"{BaianaDamage}"), new(OpNext),
            new(DefenseBlank, "+", Red),
        ],
        CardRef.BackMountSetup =>
        [
            new(AttackRed, $"{BackMountDice}", Effect.PlayCard), new(DamageDirect), new(OpDivider),
            new(DefenseBlank, $"+{BackMountDefense}", Red), new(TargetSingle, "1"), new(OpNext), new(CardBlank, "+1"), new(OpNext),
            new(OpText, Upgraded("2 Strikes", "Strike")),
        ],
        CardRef.LetterFromRegina =>
        [
            new(Power, $"+{ShownEngagedCount}", Green, Effect.Exhaust), new(OpOr), new(Health, IfEngaged("+0", "+1"), Green),
        ],
        CardRef.RansomNote => [new(Power, "-1", Effect.Activate), new(OpOr), new(DefenseBlank, "-1")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Enemies within 1 space are the engaged ones for display. The count is handed to LiveCount as
    /// a function together with 0, so it is not taken from the board here directly.
    /// </summary>
    private int ShownEngagedCount => LiveCount(() => EnemiesWithin(1).Count, 0);

    /// <summary>
    /// One engaged enemy is enough for the first text, and further ones change nothing. Icons that
    /// grow with the number of enemies use ShownEngagedCount itself.
    /// </summary>
    private string IfEngaged(string engaged, string otherwise) => ShownEngagedCount > 0 ? engaged : otherwise;
}
