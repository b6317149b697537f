/*
 * Gives each kind of Onyx League card its rule text and the row of icons that sums it up. Both are
 * chosen by a switch on Kind, and nothing here changes the state of the game. The effects run
 * elsewhere in the class, in the Handle, Reveal and Activate methods, so a rule whose number
 * changes has to be changed there, in the text and in the icons alike. Most entries are fixed; the
 * icons also read the defense tokens held for FOR MACK, THE BLACKHEART! and the hand limit of IN
 * THE CROSSHAIRS.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the Onyx League's cards.</summary>
internal sealed partial class OnyxLeagueCard
{
    /// <summary>
    /// One caption serves every kind, because CanDoSpecial allows the special only for TAKING AIM,
    /// which fighters discard by paying with cards from their deck. A second card with a special
    /// would need a switch here.
    /// </summary>
    public override string GetSpecialCaption() => "DISCARD";

    /// <summary>
    /// IN THE CROSSHAIRS hangs on a fighter's main card, where HandleDiscardPileReturned looks for
    /// it, so it takes the sprite for attachments. The other kinds keep the base choice.
    /// </summary>
    public override Sprite? GetMiniSprite() => Kind == CardRef.InTheCrosshairs ? GetAttachSprite() : base.GetMiniSprite();

    /// <summary>
    /// The side asked for makes no difference: front is ignored, and a kind without an entry gives
    /// an empty text. The numbers are typed into the sentences and don't follow the code. Mack's 3
    /// direct damage, for instance, is the 3 passed to Shoot in HandleDiscardPileReturned, and
    /// Abolo's 3 random defense is the random: 3 in InitCard. The limit of 4 cards is also plain
    /// text here, while the icon takes it from CrosshairsHandSize, so a new limit means editing
    /// both.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Mack => Sections(
            "Each time a fighter shuffles their discard pile to make a new draw deck, Mack deals that fighter 3 direct damage.",
            "<b>Activate:</b> Mack attacks and retreats 4 spaces. If Mack has no defense tokens, each fighter within 7 spaces that is not engaged with him must discard 1 card from their deck; for each copy of the discarded card in a fighter's discard pile, Mack deals that fighter 1 general damage and gains 1 random defense token."),
        CardRef.Abolo => Sections(
            "When this enemy enters play, it gains 3 random defense.",
            "<b>Activate:</b> Advance 3 spaces toward the nearest fighter and then attack, gaining each defense token spent to block damage from this attack. If unengaged, gain 1 random defense token."),
        CardRef.FeliciaSalt =>
            "<b>Activate:</b> Attack each fighter within 2 spaces of this enemy. Each target of this attack discards 1 card from their deck for each damage they suffer. Then, advance 3 spaces toward the nearest fighter.",
        CardRef.VeronicaPepper =>
            "<b>Activate:</b> Advance 3 spaces toward the nearest fighter and attack each fighter engaged with this enemy. Each target of this attack discards 1 card from their deck for each damage it suffered from this attack.",
        CardRef.TakingAim => Sections(
            "While engaged with Mack, 1 fighter may discard 3 cards from their deck to discard this card.",
            "<b>Activate:</b> If engaged, Mack gains 3 random defense tokens and deals each fighter engaged with him 2 general damage. Otherwise, Mack deals 1 fighter within 7 spaces of him 1 direct damage and forces that fighter to discard 1 card."),
        CardRef.BlackHeartedMercy => Sections(
            "<b>Activate:</b> Each fighter within 4 spaces of Mack must discard 1 card from their deck and then discard 1 defense token of their choice for each copy of the discarded card in their discard pile. If no fighters are within 4 spaces of him, Mack gains 1 defense token from each fighter.",
            "<b>Interact:</b> If you are engaged with Mack, you may discard this card."),
        CardRef.ForMackTheBlackheart => Sections(
            "Each time a minion is defeated (before any fighter effect resolves), move all remaining defense tokens on that minion to this card.",
            "<b>Activate:</b> Mack gains each defense token from this card. If Mack did not gain any defense tokens this way, each engaged fighter discards 1 card from their deck."),
        CardRef.HotLead =>
            "Each fighter may discard 1 card from their hand. Then, Mack deals each fighter 1 direct damage for each card in that fighter's hand.",
        CardRef.SuppressingFire =>
            "Each fighter discards the top card of their deck. Mack deals each fighter 1 direct damage for each copy of the discarded card in their hand. Then, each fighter may discard 1 additional card from their deck to force Mack to deal 1 direct damage to each enemy in their threat area.",
        CardRef.InTheCrosshairs => Sections(
            "Attach this card to your fighter character card. After you shuffle your discard pile to make a new draw deck, discard this card.",
            "Each time you use the Action on your fighter character card, you must discard 1 card from your deck for each defense token you have.",
            "You may not have more than 4 cards in your hand (discard down to 4 if you ever have more)."),
        _ => "",
    };

    /// <summary>
    /// Icons stand in the order in which the rule is carried out, with OpDivider between its
    /// separate parts and "?" where the amount depends on play. The number on an attack icon
    /// repeats the dice set in InitCard: 4 for Mack, 3 for Abolo, 2 for Felicia Salt and 4 for
    /// Veronica Pepper. FOR MACK, THE BLACKHEART! hands LiveCount a function rather than a number,
    /// which reads the defense of _minion when called and gives 0 while there is none. Kinds
    /// without an entry fall back to the base icons, not to an empty list.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Mack =>
        [
            new(Effect.Ongoing), new(CardDiscard), new(CardBlank), new(OpText, ":"), new(DamageDirect, "3"), new(OpDivider),
            new(AttackWhite, "4", Effect.Activate), new(OpNext), new(MoveRetreat, "4"), new(OpDivider),
            new(CardBlank, "-1", Red), new(DamageGeneral, "?"), new(TargetMulti, "7"), new(OpNext), new(DefenseBlank, "+?"),
        ],
        CardRef.Abolo => [new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, "3"), new(OpNext), new(DefenseBlank, "+?")],
        CardRef.FeliciaSalt =>
        [
            new(AttackWhite, "2", Effect.Activate), new(TargetMulti, "2"),
            new(OpNext), new(CardBlank, "-?", Red), new(OpNext), new(Move, "3"),
        ],
        CardRef.VeronicaPepper =>
        [
            new(Move, "3", Effect.Activate), new(OpNext), new(AttackWhite, "4"), new(TargetMulti, "1"),
            new(OpNext), new(CardBlank, "-?", Red),
        ],
        CardRef.TakingAim =>
        [
            new(CardBlank, "-3"), new(OpNext), new(CardBlank, "-1", Red), new(OpDivider),
            new(DefenseBlank, "+3", Effect.Activate), new(OpNext), new(DamageGeneral, "2"), new(TargetMulti, "1"), new(OpDivider),
            new(DamageDirect, "1"), new(TargetMulti, "7"), new(CardBlank, "-1"),
        ],
        CardRef.BlackHeartedMercy =>
        [
            new(CardBlank, "-1", Effect.Activate), new(TargetMulti, "4"), new(OpNext), new(DefenseBlank, "-?"), new(OpDivider),
            new(OpOr), new(DefenseBlank, "+1"), new(TargetMulti), new(OpDivider),
            new(CardBlank, "-1", Red, Effect.Interact),
        ],
        CardRef.ForMackTheBlackheart =>
        [
            new(DefenseBlank, "+", Effect.Ongoing), new(OpText, "from Minions"), new(OpDivider),
            new(DefenseBlank, $"+{LiveCount(() => _minion?.GetDefense() ?? 0, 0)}", Green, Effect.Activate),
            new(OpOr), new(CardBlank, "-1"), new(TargetMulti, "1"),
        ],
        CardRef.HotLead => [new(CardBlank, "-1"), new(TargetMulti), new(OpNext), new(DamageDirect, "?"), new(TargetMulti)],
        CardRef.SuppressingFire =>
        [
            new(CardBlank, "-1"), new(TargetMulti), new(OpNext), new(DamageDirect, "?"), new(TargetMulti), new(OpDivider),
            new(CardBlank, "-1"), new(OpNext), new(DamageDirect, "1"), new(TargetMulti),
        ],
        CardRef.InTheCrosshairs =>
        [
            new(OpText, "Action", Effect.Ongoing), new(OpNext), new(CardBlank, "-1"), new(OpDivider),
            new(CardBlank, $"{CrosshairsHandSize}", Effect.Ongoing), new(OpText, "(max)"),
        ],
        _ => base.GetRuleIcons(front),
    };
}
