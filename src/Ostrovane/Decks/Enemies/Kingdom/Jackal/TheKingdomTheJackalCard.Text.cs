/*
 * Supplies the rule text and icons of the Jackal's own cards, picked by Kind, and leaves the
 * minions to the base class. The wording is fixed, but some icons are computed from the game: her
 * missing defense, the dolls in play and the cards in the active fighter's hand. They use the same
 * MissingDefense, GetMarrionetteDollsInPlay and DamagePerCard as the effects, so those numbers
 * follow a change in the rules, whereas the literals must be edited by hand.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the Jackal's cards.</summary>
internal sealed partial class TheKingdomTheJackalCard
{
    /// <summary>
    /// The MARIONETTE DOLL, POWER SOLDIER and MOUNTAIN GENERAL have no entry and take their text
    /// from the base class. The "4P" of BREAK THE MOLD stands for 4 health per fighter, as
    /// HandleCharacterWounded reckons it: 12 with three fighters.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Jackal => Sections(
            "Each time a Marionette Doll is defeated, The Jackal suffers 5 direct damage.",
            "<b>Activate:</b> The Jackal moves up to 3 spaces to be within 3 spaces of the nearest fighter and attacks, targeting 1 fighter within 3 spaces of her. Then, The Jackal gains random defense tokens until she has a total of 5."),
        CardRef.SistersOfFlesh =>
            "<b>Activate:</b> Each Marionette Doll gains 1 random defense token. If no Marionette Doll is in play, 1 fighter must search the enemy discard pile for a copy of \"Marionette Doll\" and put it into play; if no copies are in the discard pile, shuffle this card back into the enemy deck.",
        CardRef.BreakTheMold => Sections(
            "When The Jackal would be defeated while at least 1 Marionette Doll is in play, the Marionette Doll nearest The Jackal is removed from the game instead. The Jackal is removed from the map and placed in that minion's space. Then, The Jackal heals 4P damage.",
            "<b>Activate:</b> The Jackal gains 1 random defense token for each Marionette Doll in play."),
        CardRef.DarkLance =>
            "The Jackal deals the fighter farthest from her 2 direct damage, unless that fighter discards 1 Tactic card they control.",
        CardRef.NeuralInvasion =>
            "You may discard any number of cards. Then, The Jackal deals you 2 general damage for each card in your hand.",
        _ => base.GetRuleText(front),
    };

    /// <summary>
    /// Green numbers are worked out when the icons are built. NEURAL INVASION multiplies the active
    /// fighter's hand by DamagePerCard, so 4 cards show 8; with no active fighter it counts one
    /// card and shows 2. BREAK THE MOLD shows "+0" when no doll is in play.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Jackal =>
        [
            new(Effect.Ongoing), new(OpText, "Doll"), new(DamageDirect, "5"), new(OpDivider, Effect.Activate),
            new(Move, "3"), new(OpNext), new(AttackWhite, "3"), new(TargetSingle, "3"),
            new(OpNext), new(DefenseBlank, $"+{MissingDefense}", Green),
        ],
        CardRef.SistersOfFlesh =>
            [new(OpText, "Dolls", Effect.Activate), new(DefenseBlank, "+1"), new(OpOr), new(OpText, "Add"), new(OpText, "Doll")],
        CardRef.BreakTheMold =>
        [
            new(Effect.Ongoing), new(OpText, "The Jackal"), new(Health, "0"), new(OpNext), new(OpText, "Doll"), new(OpDivider),
            new(DefenseBlank, $"+{LiveCount(() => GetMarrionetteDollsInPlay().Count, 0)}", Green, Effect.Activate),
        ],
        CardRef.DarkLance => [new(DamageDirect, "2"), new(TargetSingle), new(OpOr), new(CardBlank, "-1", Red)],
        CardRef.NeuralInvasion =>
        [
            new(CardDiscard, "-?", Red), new(OpNext),
            new(DamageGeneral, $"{DamagePerCard * LiveCount(() => _gameManager.GetActiveFighter()?.GetCardsInHand().Count ?? 1, 1)}", Green),
        ],
        _ => base.GetRuleIcons(front),
    };
}
