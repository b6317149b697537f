/*
 * Builds the printed side of Dmitri's cards: the rule text, the row of icons and the sprites for
 * ammo and for an attached card. GetRuleText and GetRuleIcons choose by Kind and, for the
 * character card, by the side shown. Their numbers come largely from the properties that the
 * effects use, so text, icons and play change together when one of those is edited. Some icons
 * also read the ammo on the card or the current heal count, and so depend on the state of play
 * when the list is built.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Dmitri's cards.</summary>
internal sealed partial class DmitriCard
{
    /// <summary>
    /// Only tactics draw their generic counter as ammo; other card types and components fall
    /// through to the base sprite.
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component) => component == CardComponent.GenericCounter && _type == CardType.Tactic
        ? Resources.Load<Sprite>("Sprites/Tokens/Special/Ammo")
        : base.GetComponentSprite(component);

    /// <summary>HEEL CRUSH is seen on the enemy that carries it.</summary>
    public override Sprite? GetMiniSprite() => Kind == CardRef.HeelCrush ? GetAttachSprite() : base.GetMiniSprite();

    /// <summary>
    /// Dmitri's front is matched first, so the next arm is left with his other side. The numbers of
    /// his two actions are typed in here, in the icons and in DoActionWetWork and
    /// DoActionLockAndLoad, so a change to them has to be made in all of these. Elsewhere the
    /// wording follows the upgrade along with the values: plain HEEL CRUSH prints the damage
    /// condition that PlayHeelCrush tests, and PACKING HEAT switches between "1 defense token" and
    /// "2 defense tokens".
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Dmitri when front =>
            $"<b>Action:</b> Move up to 1 space and attack {Dice(2)}. Then, gain 2 defense tokens and place up to 2 ammo on cards you have in play.",
        CardRef.Dmitri =>
            $"<b>Action:</b> Move up to 2 spaces and attack {Dice(3)}. For each defense token that the target discarded, you may place 1 ammo on a card you have in play. Then, flip this card.",
        CardRef.Rearm => $"Attack {Dice(StrikeDice)}. Then, if the target has no defense tokens, you may put a <i>Tactic</i> card from your discard pile into play.",
        CardRef.SurgicalStrike => $"Attack {Dice(StrikeDice)}. This attack has at least 1 critical result and deals +1 direct damage.",
        CardRef.HeelCrush => Sections(
            $"Move up to {HeelCrushSpaces} spaces and attack {Dice(StrikeDice)}. {Upgraded("Then,", "If the target suffered damage,")} attach this card to the target.",
            "An enemy with this card attached cannot move. After its next activation, discard this card."),
        CardRef.FireInTheHole => Sections(
            $"You may discard this card from your hand{Upgraded("", " during your turn")} to place 1 ammo on a card you have in play.",
            AmmoLimitText,
            $"<b>Action:</b> Discard 1 ammo from this card and choose a space within {FireInTheHoleRange} spaces of you. Deal {FireInTheHoleDamage} general damage to each figure in or adjacent to that space."),
        CardRef.Snapshot => Sections(
            $"At the start of your turn, {Upgraded("place", "you may discard 1 defense token to place")} 1 ammo on this card, up to {MaxAmmo}.",
            $"<b>Exhaust:</b> Discard 1 ammo from this card to deal 1 general damage to an enemy within {SnapshotExhaustRange} spaces of you.",
            $"<b>Feint:</b> Deal 1 general damage for each ammo on this card to an enemy within {SnapshotFeintRange} spaces of you."),
        CardRef.PackingHeat => Sections(
            AmmoLimitText,
            "<b>Exhaust:</b> Move 1 ammo from this card to another card you have in play.",
            $"<b>Feint:</b> For each ammo on this card, choose a fighter to draw 1 card or gain {PackingHeatDefense} defense {Upgraded("tokens", "token")}."),
        CardRef.BattlefieldCommander => Sections(
            "Choose a fighter to draw 1 card. Then, gain 1 defense token for each card in that fighter's hand.",
            $"{Upgraded("Choose", "You may discard 1 card you control to choose")} a fighter to play a card or perform an action."),
        CardRef.SoldiersDiscipline => Sections(
            $"Heal 1 damage for each card you have in play{Upgraded("", " without ammo")}.",
            Upgraded(
                "You may choose a card you have in play to deal an enemy 1 direct damage for each ammo on it.",
                "You may discard any number of cards with ammo to deal an enemy 1 general damage for each ammo on them.")),
        _ => "",
    };

    /// <summary>
    /// Shared by FIRE IN THE HOLE, where it prints 1, and PACKING HEAT, where it prints 3. SNAPSHOT
    /// names its limit of 5 within its own sentence. The number is the MaxAmmo that CanAddAmmo
    /// enforces, so the printed limit and the real one can't drift apart.
    /// </summary>
    private string AmmoLimitText => $"This card cannot have more than {MaxAmmo} ammo on it.";

    /// <summary>
    /// PlainOnly wraps the costs that an upgrade removes, such as the defense token that
    /// ReloadSnapshot asks of a plain card. The feints of SNAPSHOT and PACKING HEAT show _counter:
    /// with 3 ammo the first prints 3, the damage FeintSnapshot would deal, and the second prints
    /// "3 x", one choice for each ammo. SOLDIERS DISCIPLINE hands GetHealCount to LiveCount as a
    /// method and not as a number, which leaves the call to LiveCount. Kinds without an arm get the
    /// icons of the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Dmitri when front =>
        [
            new(Move, "1", Effect.Action), new(OpNext), new(AttackRed, "2"), new(DefenseBlank, "+2"), new(Ammo, "+2"),
        ],
        CardRef.Dmitri => [new(Move, "2", Effect.Action), new(OpNext), new(AttackRed, "3"), new(OpNext), new(Ammo, "+?")],
        CardRef.Rearm => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(CardDiscard, "+1"), new(OpText, "Play Tactic")],
        CardRef.SurgicalStrike => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(DamageDirect, "+1"), new(OpText, " Critical")],
        CardRef.HeelCrush =>
        [
            new(Move, $"{HeelCrushSpaces}", Effect.PlayCard), new(OpNext), new(AttackRed, $"{StrikeDice}"),
            new(OpNext), new(OpText, "Attach"), new(OpDivider),
            new(Move, "X", Red),
        ],
        CardRef.FireInTheHole =>
        [
            new(Effect.Ongoing), new(OpText, $"Max {MaxAmmo}"), new(Ammo), new(OpDivider),
            new(CardDiscard, Effect.Discard), new(Ammo, "+1"), new(OpDivider),
            new(Ammo, "-1", Effect.Action),
            new(OpNext), new(DamageGeneral, $"{FireInTheHoleDamage}"), new(TargetMulti, $"{FireInTheHoleRange}"),
        ],
        CardRef.Snapshot =>
        [
            new(Effect.Ongoing), .. PlainOnly([new(DefenseBlank, "-1")]), new(Ammo, "+1"), new(OpText, $" , Max {MaxAmmo}"), new(Ammo),
            new(OpDivider),
            new(Ammo, "-1", Effect.Exhaust),
            new(OpNext), new(DamageGeneral, "1"), new(TargetSingle, $"{SnapshotExhaustRange}"), new(OpDivider),
            new(DamageGeneral, $"{_counter}", Green, Effect.Feint), new(TargetSingle, $"{SnapshotFeintRange}"),
        ],
        CardRef.PackingHeat =>
        [
            new(Effect.Ongoing), new(OpText, $"Max {MaxAmmo}"), new(Ammo), new(OpDivider),
            new(OpText, "Move 1", Effect.Exhaust), new(Ammo), new(OpDivider),
            new(OpText, $"{_counter} x", Green, Effect.Feint), new(CardBlank, "+1"), new(OpOr), new(DefenseBlank, $"+{PackingHeatDefense}"),
        ],
        CardRef.BattlefieldCommander =>
        [
            new(CardBlank, "+1", Effect.PlayCard), new(OpNext), new(DefenseBlank, "+?"), new(OpDivider),
            .. PlainOnly([new(CardDiscard, "-1"), new(OpNext)]), new(OpText, "Play or Action"),
        ],
        CardRef.SoldiersDiscipline =>
        [
            new(Health, $"+{LiveCount(GetHealCount, 1)}", Green, Effect.PlayCard), new(OpNext),
            .. PlainOnly([new(CardDiscard, "-?"), new(OpNext)]), new(DamageGeneral), new(Ammo),
        ],
        _ => base.GetRuleIcons(front),
    };
}
