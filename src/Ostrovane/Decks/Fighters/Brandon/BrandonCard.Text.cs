/*
 * Supplies the two printed forms of each Brandon card: the full rule text and a short row of
 * icons. Both switch on the card's kind and take most changing numbers from the properties that
 * the effects use, such as BlowDamage and LongSpaces, so an upgrade alters the print and the play
 * together. Nothing here carries out a rule. A number written out in a string must be changed by
 * hand along with the effect it describes: the 3 dice of Dragon's Teeth, for example, stand in the
 * text, in the icons and in PlayDragonsTeeth.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Brandon's cards.</summary>
internal sealed partial class BrandonCard
{
    /// <summary>
    /// Opens the Combo half of an icon row and is spread into it with the two dots, after the icons
    /// of the main effect. It is a property and not a field, so each read builds new icons and no
    /// two rows share the same objects.
    /// </summary>
    private static RuleIcon[] ComboLabel => [new(OpDivider), new(Effect.Reference), new(Effect.Special, "Combo")];

    /// <summary>
    /// The side matters only for the character card, which has one action on its front and a
    /// stronger one on its back. The arm with the front condition must stay above the bare one,
    /// which would otherwise match both sides. Where a whole clause differs, Upgraded picks between
    /// two strings, the upgraded one first: a plain Nunchaku Grab prints its bonus die, an upgraded
    /// one the defense tokens. The Combo sentences describe the methods that ResolveSpecial
    /// chooses. A kind without an arm gives an empty text, so a new card needs one here as well as
    /// in GetRuleIcons.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Brandon when front =>
            $"<b>Action:</b> Attack {Dice(1)}. Then, you may reveal 1 card from your hand and resolve its <b>Combo</b> effect.",
        CardRef.Brandon =>
            $"<b>Action:</b> Attack {SpacedDice(3)}. Then, you may reveal each card in your hand and resolve the <b>Combo</b> effect of each card revealed. Then, flip this card.",
        CardRef.NunchakuGrab => Sections(
            Upgraded(
                $"Exhaust a minion engaged with you. Attack {SpacedDice(NunchakuDice)}. Then, gain 1 defense token of your choice from each exhausted minion engaged with you.",
                $"Exhaust a minion engaged with you. Attack {SpacedDice(NunchakuDice)},\ngaining +1 {Dice(1)} if there are no ready enemies engaged with you."),
            $"<b>Combo:</b> Exhaust a minion engaged with you and gain 1 defense token of your choice from that minion.{Upgraded("", " ")}"),
        CardRef.ViperJab => Sections(
            $"You may move {ShortMove} and then attack {SpacedDice(2)}. Then, reveal the top card of your deck. You may resolve the revealed card's <b>Combo</b> effect and then either discard it or draw it into your hand.",
            $"<b>Combo:</b> Deal {BlowDamage} direct damage to an enemy engaged with you.{Upgraded("", " ")}"),
        CardRef.DragonsTeeth => Sections(
            $"Move up to {LongSpaces} spaces and attack {SpacedDice(3)}.",
            Upgraded(
                "<b>Combo:</b> Gain 1 power and 1 random defense token, then you may discard this card to reveal 1 card from your hand and resolve its <b>Combo</b> effect.",
                "<b>Combo:</b> Gain 1 power. Then, you may discard this card to reveal a card from your hand and resolve its <b>Combo</b> effect.")),
        CardRef.BiteBack => Sections(
            $"<b>Exhaust:</b> After taking any amount of damage, reduce that damage by {BiteBackProtection} and resolve the <b>Combo</b> effect of any card in your discard pile. Then, you may discard this card to attack {SpacedDice(BiteBackDice)}{Upgraded(",", "")} dealing general damage.",
            $"<b>Combo:</b> Gain 1 defense token of your choice and deal {BlowDamage} general damage to each enemy engaged with you."),
        CardRef.ViperStance => Sections(
            $"<b>Exhaust:</b> Before dice are rolled, you or an adjacent fighter may gain +1 {Dice(1)} during an attack.{Upgraded(" The attack also deals +1 direct damage.", "")}",
            "<b>Combo:</b> Choose 1 fighter to draw 1 card or move 2 spaces."),
        CardRef.ChameleonStance => Sections(
            $"While this card is ready, each of your attacks gains\n+1 {Dice(1)}.",
            $"<b>Exhaust:</b> Choose 1 card from your discard pile to add to your hand. {Upgraded("Then discard 1 card and", "Then, discard 1 card to")} resolve its <b>Combo</b> effect.",
            $"<b>Combo:</b> Heal {ChameleonHealing} damage."),
        CardRef.HalfInchPunch => Sections(
            $"Deal an enemy engaged with you {BlowDamage} direct damage and then retreat the target {KnockBackSpaces} spaces away from you. If the target did not retreat the full {KnockBackSpaces} spaces, that target and each enemy adjacent to it suffers 2 direct damage.",
            $"<b>Combo:</b> Gain 1 defense token from {Upgraded("each", "an")} enemy within 3 spaces of you."),
        CardRef.FlipKick => Sections(
            $"Deal 2 kick damage to each enemy engaged with you and then move up to {LongSpaces} spaces. Then, resolve the <b>Combo</b> effect of any card in your discard pile.",
            $"<b>Combo:</b> Move {ShortMove} and discard 1 card from your hand to resolve its <b>Combo</b> effect."),
        CardRef.FilmCrew => Sections(
            "If you are defeated, remove this card from the game and the story pool.",
            "<b>Exhaust</b>: During 1 of your attacks, treat 1 guard result as a hit result."),
        CardRef.SomethingToProve =>
            "<b>Activate:</b> If you are not engaged with an enemy, discard 1 power and 1 defense token of your choice.",
        _ => "",
    };

    /// <summary>
    /// Each row follows the order of play: the icon that says how the effect starts, its steps with
    /// OpNext between most of them, then ComboLabel and the Combo. UpgradedOnly adds the icons that
    /// only an upgraded card prints. An upgraded Dragon's Teeth thus shows +1 power, +1 defense and
    /// then Combo, while a plain one goes from the power straight to Combo. The perk and the
    /// penalty have no Combo and so no label. A kind without an arm falls back to the base class,
    /// unlike the text, which is then empty.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Brandon when front => [new(AttackRed, "1", Effect.Action), new(OpNext), new(OpText, "Combo")],
        CardRef.Brandon => [new(AttackRed, "3", Effect.Action), new(OpNext), new(OpText, "All Combos")],
        CardRef.NunchakuGrab =>
        [
            new(CardExhaust, Effect.PlayCard), new(OpNext), new(AttackRed, $"{NunchakuDice}"),
            .. UpgradedOnly([new(OpNext), new(DefenseBlank, "+?")]),
            .. ComboLabel, new(CardExhaust), new(OpNext), new(DefenseBlank, "+1", Red),
        ],
        CardRef.ViperJab =>
        [
            new(Move, $"{ShortSpaces}", Effect.PlayCard), new(OpNext), new(AttackRed, "2"), new(OpNext), new(OpText, "Combo"),
            .. ComboLabel, new(DamageDirect, $"{BlowDamage}"),
        ],
        CardRef.DragonsTeeth =>
        [
            new(Move, $"{LongSpaces}", Effect.PlayCard), new(OpNext), new(AttackRed, "3"),
            .. ComboLabel, new(Power, "+1"), new(OpNext), .. UpgradedOnly([new(DefenseBlank, "+1"), new(OpNext)]), new(OpText, "Combo"),
        ],
        CardRef.BiteBack =>
        [
            new(Wound, $"-{BiteBackProtection}", Effect.Exhaust), new(OpNext), new(OpText, "Combo"), new(OpNext), new(OpDivider),
            new(CardDiscard, "?"), new(AttackRed, $"{BiteBackDice}"), new(DamageGeneral),
            .. ComboLabel, new(DefenseBlank, "+1"), new(OpNext), new(DamageGeneral, $"{BlowDamage}"), new(TargetMulti, "1"),
        ],
        CardRef.ViperStance =>
        [
            new(AttackRed, "+1", Effect.Exhaust), .. UpgradedOnly([new(DamageDirect, "+1")]),
            .. ComboLabel, new(CardBlank, "+1"), new(OpOr), new(Move, "2"),
        ],
        CardRef.ChameleonStance =>
        [
            new(Effect.Ongoing), new(AttackRed, "+1"), new(OpDivider),
            new(CardDiscard, "+1", Effect.Exhaust), new(OpNext), new(OpText, "Combo"),
            .. ComboLabel, new(Health, $"+{ChameleonHealing}"),
        ],
        CardRef.HalfInchPunch =>
        [
            new(DamageDirect, $"{BlowDamage}", Effect.PlayCard), new(OpNext), new(MoveRetreat, $"{KnockBackSpaces}", Red),
            new(OpNext), new(DamageDirect, "2"),
            .. ComboLabel, new(DefenseBlank, "+1", Red), new(TargetSingle, "3"),
        ],
        CardRef.FlipKick =>
        [
            new(DamageKick, "2", Effect.PlayCard), new(TargetMulti, "1"), new(OpNext), new(Move, $"{LongSpaces}"), new(OpText, "Combo"),
            .. ComboLabel, new(Move, $"{ShortSpaces}"), new(OpNext), new(OpText, "Combo"),
        ],
        CardRef.FilmCrew => [new(OpText, "1 Guard as 1 Hit", Effect.Exhaust)],
        CardRef.SomethingToProve => [new(OpText, "Unengaged:", Effect.Activate), new(Power, "-1"), new(OpNext), new(DefenseBlank, "-1")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Words the short move for Viper Jab and for Flip Kick's Combo. A plain card reads 1 space and
    /// an upgraded one up to 2 spaces. The wording changes with the number, so the number alone
    /// would not do; the icons have no such need and print ShortSpaces directly.
    /// </summary>
    private string ShortMove => Upgraded($"up to {ShortSpaces} spaces", "1 space");
}
