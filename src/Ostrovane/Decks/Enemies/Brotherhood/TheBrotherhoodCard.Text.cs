/*
 * Supplies the printed side of the Brotherhood's cards: the full rule text and the row of icons
 * that sums it up. Both switch on Kind and carry out nothing; the effects are coded separately, so
 * a changed number has to be changed in text, icons and effect alike. Some icon numbers are worked
 * out from the board by the same methods that the effects use. Those pass through Live, which
 * falls back to a fixed preview once the card is discarded.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the Brotherhood's cards.</summary>
internal sealed partial class TheBrotherhoodCard
{
    /// <summary>
    /// These strings are fixed and do not follow the state of the game, unlike some of the icons.
    /// The numbers repeat those in the effects: Boris's 3 spaces and extra die, the limit of 5
    /// tokens for Trusty Kevlar, the blast of 4 spaces for the launcher. Sections takes the
    /// separate paragraphs of a card, for instance an ongoing rule and an activation. The parameter
    /// front plays no part, as each kind has a single text, and an unknown kind yields an empty
    /// string instead of an exception.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Dmitri => Sections(
            "<b>Activate:</b> Dmitri attacks; if unable to, resolve his <b>Equip</b> effect. Then, Dmitri retreats 1 space.",
            "<b>Equip:</b> Discard the top card of the enemy deck, then put the topmost <I>Gear</I> card in the enemy discard pile into play. If no <I>Gear</I> enters play this way, Dmitri gains 1 random defense token."),
        CardRef.Boris => Sections(
            "A fighter adjacent to this enemy cannot move unless they discard 1 grapple defense token and place it on this card.",
            "<b>Activate:</b> Advance 3 spaces toward the nearest fighter and attack. This enemy gains +1 attack value if it did not move before its attack."),
        CardRef.Anastasia =>
            "<b>Activate:</b> If unengaged, deal the nearest fighter within 6 spaces of the enemy 1 direct damage; if unable to, move up to 3 spaces to be within 6 spaces of the nearest fighter. If engaged, attack then retreat 3 spaces.",
        CardRef.Drago => Sections(
            "Each time this enemy would suffer direct damage, reduce that damage by 1.",
            "<b>Activate:</b> Advance 3 spaces toward the nearest fighter and attack. Then, if unengaged, gain 1 random defense token."),
        CardRef.ExtraAmmo => Sections(
            "Each fighter suffers 1 direct damage for each Anastasia in play.",
            "If no Anastasia is in play, Dmitri deals each fighter 2 direct damage."),
        CardRef.TrustyKevlar => "<b>Activate:</b> If Dmitri has less than 5 defense tokens, he gains 3 random defense tokens.",
        CardRef.ModifiedRPG7 =>
            "<b>Activate:</b> If this card has no power on it, place 1 power on it. Otherwise, Dmitri chooses the nearest fighter and discards 1 power from this card to attack each figure within 4 spaces of that fighter. Each fighter that suffered damage this way discards 1 card they control.",
        CardRef.SteelyDefense => Sections(
            "Each fighter activates 1 Drago card in their threat area, if able.",
            "If no Drago is in play, Dmitri gains 2 of each type of defense token."),
        CardRef.FullyLoaded =>
            "<b>Activate:</b> Dmitri deals each fighter not engaged with him 1 general damage for each <I>Gear</I> in the enemy play area. Then, if there are no <I>Gear</I> cards in the enemy play area, resolve Dmitri's <b>Equip</b> effect.",
        CardRef.N40Punisher =>
            "<b>Activate:</b> Dmitri attacks each fighter engaged with him. If no fighter was attacked this way, shuffle this card into the enemy deck to deal the fighter nearest Dmitri 1 direct damage.",
        CardRef.HoldThemBack => Sections(
            "Each Boris in play immediately attacks, gaining +1 grapple result.",
            "If no Boris is in play, Dmitri gains 3 random defense tokens."),
        _ => "",
    };

    /// <summary>
    /// Numbers in green stand where the value can vary. Extra Ammo asks GetExtraAmmoDamage, so
    /// three Anastasias on the board make it 3, while a discarded copy shows the preview of 2.
    /// Trusty Kevlar and Fully Loaded work likewise, with previews of 3 and 1. Boris shows 3 dice
    /// if he is already engaged, as he then has no need to move before attacking, and 2 otherwise
    /// or when discarded. That is a forecast made before he acts, whereas ActivateBoris compares
    /// his actual spaces. Kinds without an arm here get the icons of the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Dmitri =>
        [
            new(AttackWhite, "4", Effect.Activate), new(OpOr), new(OpText, "Equip"), new(OpNext), new(MoveRetreat, "1"), new(OpDivider),
            new(Effect.Reference), new(Effect.Special, "Equip"), new(CardBlank, "-1"), new(OpNext), new(OpText, "Gear"),
            new(OpOr), new(DefenseBlank, "+1"),
        ],
        CardRef.Boris =>
        [
            new(Effect.Ongoing), new(DefenseGrapple, "-1", Red), new(Move), new(OpDivider),
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, IsReadyToStrike() ? "3" : "2", Green),
        ],
        CardRef.Anastasia =>
        [
            new(DamageDirect, "1", Effect.Activate), new(TargetSingle, "6"), new(OpOr), new(AttackWhite, "1"), new(MoveRetreat, "3"),
        ],
        CardRef.Drago =>
        [
            new(Effect.Ongoing), new(DamageDirect, "-1"), new(OpDivider),
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, "3"), new(OpOr), new(DefenseBlank, "+1"),
        ],
        CardRef.ExtraAmmo => [new(DamageDirect, $"{Live(GetExtraAmmoDamage, 2)}", Green), new(TargetMulti)],
        CardRef.TrustyKevlar => [new(DefenseBlank, $"+{Live(GetKevlarDefense, 3)}", Green, Effect.Activate)],
        CardRef.ModifiedRPG7 => [new(AttackWhite, "4"), new(TargetMulti), new(OpNext), new(CardBlank, "-1", Red)],
        CardRef.SteelyDefense =>
        [
            new(OpText, "Drago"), new(OpOr), new(DefensePunch, "+2"), new(DefenseKick, "+2"), new(DefenseGrapple, "+2"),
        ],
        CardRef.FullyLoaded =>
        [
            new(DamageGeneral, $"{Live(CountGear, 1)}", Green, Effect.Activate), new(TargetMulti), new(OpOr), new(OpText, "Equip"),
        ],
        CardRef.N40Punisher => [new(AttackWhite, "4", Effect.Activate), new(TargetMulti, "1"), new(OpOr), new(DamageDirect, "1")],
        CardRef.HoldThemBack => [new(OpText, "Boris"), new(OpOr), new(DefenseBlank, "3")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>A Boris who need not walk strikes harder.</summary>
    private bool IsReadyToStrike() => !_isDiscarded && GetToken()?.IsEngaged() == true;

    /// <summary>Discarded cards show what they do in general, like those outside a game.</summary>
    private int Live(Func<int> count, int preview) => _isDiscarded ? preview : LiveCount(count, preview);
}
