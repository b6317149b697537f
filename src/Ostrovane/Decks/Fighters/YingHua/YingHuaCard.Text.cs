/*
 * Builds the printed face of each card: its rule text, its row of icons, and the prefab and
 * sprites that draw it. Text and icons are both chosen by Kind and take their changing numbers
 * from the same properties that the effects use, so dice, defense and spaces stay in step after an
 * upgrade. Other numbers, such as the 3 cards that may be exhausted, are written out here and in
 * the effects separately, and a change to them has to be made in each place. Nothing here alters
 * the state of the game.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Ying Hua's cards.</summary>
internal sealed partial class YingHuaCard
{
    /// <summary>
    /// The character card has two arms, and the one guarded by front must come first, because the
    /// unguarded arm would otherwise match both sides. Other cards ignore front. Upgraded swaps
    /// whole phrases as well as numbers, so singular and plural are handled together: a plain
    /// REMAIN SILENT reads "gain 1 defense token", an upgraded one "gain 2 defense tokens".
    /// Sections keeps the separate uses of a card apart, such as its play effect and its exhaust
    /// effect. A kind without an arm gets an empty text.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.YingHua when front =>
            $"<b>Action:</b> Attack {Dice(2)} with grapple damage. Then, reveal the top card of the enemy deck. You may discard it to gain 1 defense token of your choice for each copy of it in the enemy discard pile.",
        CardRef.YingHua =>
            $"<b>Action:</b> Attack {Dice(2)} with kick damage. If a card in the enemy discard pile has the target's name, add +1 {Dice(1)} and deal direct damage instead. Otherwise, you may play 1 card afterwards. Then, flip this card.",
        CardRef.Apprehend =>
            $"Attack {Dice(ApprehendDice)} and discard the top card of the enemy deck. If the target is a minion with a copy in the enemy discard pile, exhaust it{Upgraded(" or deal it 1 direct damage", "")}. Otherwise, {Upgraded("each fighter draws", "choose 1 fighter to draw")} 1 card.",
        CardRef.LongArmOfTheLaw =>
            $"Exhaust up to 3 cards you have in play. Attack {Dice(QuickDice)}, targeting 1 enemy anywhere on the board, with +1 {Dice(1)} for each card exhausted this way.",
        CardRef.NoShadowKick =>
            $"Attack {Dice(QuickDice)} 3 times. Before each of these attacks, you may exhaust 1 card you have in play to add +1 {Dice(1)} to it.",
        CardRef.Hunch => Sections(
            Upgraded(
                $"<b>Exhaust:</b> When a minion damages you, reduce that damage by {HunchProtection}.",
                $"When a minion damages you, you may shuffle a copy of it from the enemy discard pile into the enemy deck to reduce that damage by {HunchProtection}."),
            $"<b>Action:</b> Choose 1 fighter to draw 1 card{Upgraded(" and gain 1 power", "")}. Then, you may play 1 card."),
        CardRef.RemainSilent => Sections(
            $"When you play this card, gain {RemainSilentDefense} defense {Upgraded("tokens", "token")} and choose 1 fighter to draw 1 card.",
            $"<b>Exhaust:</b> Discard the top card of the enemy deck. Deal {Upgraded("each", "1")} enemy engaged with you 1 general damage for each copy of that card in the enemy discard pile."),
        CardRef.ObserveAndReport => Sections(
            $"<b>Exhaust:</b> {Upgraded("You and each adjacent fighter gain", "You or an adjacent fighter gains")} 1 defense token and 1 power.",
            Upgraded(
                "<b>Feint:</b> Look at the top 3 cards of the enemy deck. Put 1 on the bottom and the others back in any order. Then, each fighter may return 1 discarded card to their hand.",
                "<b>Feint:</b> Look at the top 3 cards of the enemy deck and put them back in any order. Then, 1 fighter may return 1 discarded card to their hand.")),
        CardRef.PhoenixTail => Sections(
            $"Exhaust up to 3 cards you have in play. Attack {Dice(PhoenixTailDice)} with kick damage, targeting 1 enemy within {PhoenixTailRange} spaces of you. Add +1 {Upgraded("direct damage", Dice(1))} for each card exhausted this way.",
            "Then, you may move to an empty space adjacent to the target."),
        CardRef.FallBack =>
            $"Each fighter may move {Upgraded($"up to {FallBackSpaces} spaces", "1 space")}. Then, each unengaged fighter gains {FallBackDefense} defense tokens. {Upgraded("Deal", "If no fighter is engaged, deal")} 2 direct damage to 1 enemy within 3 spaces of you.",
        CardRef.Informant => Sections(
            "After Jin is defeated, remove this card from the game.",
            "<b>Exhaust:</b> Discard 1 defense token to return 1 tactic from your discard pile to your hand. You may play it at once."),
        CardRef.ChasingLeads => Sections(
            "When you would draw a loot card, you may place 1 power on this card instead.",
            "<b>Activate:</b> Discard 1 power from this card, or 1 card from your hand or play area."),
        _ => "",
    };

    /// <summary>
    /// Follows the same order of arms as the rule text, and a kind without an arm falls back to the
    /// base icons. UpgradedOnly and PlainOnly are spread into the list, so icons can appear for one
    /// version without a second list: a plain APPREHEND goes from the exhaust icon to the card
    /// icon, while an upgraded one has direct damage between them. HUNCH shows an ongoing icon only
    /// when plain, and its damage icon carries the exhaust effect only when upgraded. PHOENIX TAIL
    /// names RuleIcon as the type argument, since a bare new gives the compiler nothing to infer it
    /// from.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.YingHua when front => [new(AttackRed, "2", Effect.Action), new(OpNext), new(CardDiscard, "-1", Red), new(DefenseBlank, "+")],
        CardRef.YingHua =>
        [
            new(AttackRed, "2", Effect.Action), new(OpDivider), new(AttackRed, "+1"), new(DamageDirect), new(OpOr), new(OpText, "Play card"),
        ],
        CardRef.Apprehend =>
        [
            new(AttackRed, $"{ApprehendDice}", Effect.PlayCard), new(OpNext), new(CardDiscard, "-1", Red), new(OpNext),
            .. UpgradedOnly([new(OpDivider)]), new(CardExhaust), new(OpOr),
            .. UpgradedOnly([new(DamageDirect, "1"), new(OpOr)]), new(CardBlank, "+1"),
        ],
        CardRef.LongArmOfTheLaw =>
        [
            new(AttackRed, $"{QuickDice}", Effect.PlayCard), new(TargetSingle), new(CardExhaust, "?", Red), new(AttackRed, "+"),
        ],
        CardRef.NoShadowKick =>
        [
            new(OpText, "3 x", Effect.PlayCard), new(AttackRed, $"{QuickDice}"), new(CardExhaust, "?", Red), new(AttackRed, "+1"),
        ],
        CardRef.Hunch =>
        [
            .. PlainOnly([new(Effect.Ongoing), new(CardDiscard, "+1", Red), new(OpNext)]),
            new(DamageGeneral, $"-{HunchProtection}", Upgraded(Effect.Exhaust, Effect.None)), new(OpDivider),
            new(CardBlank, "+1", Effect.Action), new(OpNext), .. UpgradedOnly([new(Power, "+1"), new(OpNext)]), new(OpText, "Play card"),
        ],
        CardRef.RemainSilent =>
        [
            new(DefenseBlank, $"+{RemainSilentDefense}", Effect.PlayCard), new(OpNext), new(CardBlank, "+1"), new(OpDivider),
            new(CardDiscard, "-1", Red, Effect.Exhaust), new(OpNext), new(DamageGeneral), .. UpgradedOnly([new(TargetMulti, "1")]),
        ],
        CardRef.ObserveAndReport =>
        [
            new(DefenseBlank, Upgraded("+1*", "+1"), Effect.Exhaust), new(OpNext), new(Power, "+1"), new(OpDivider),
            new(CardBlank, "3", Red, Effect.Feint), new(OpNext), new(CardDiscard, "+1"),
        ],
        CardRef.PhoenixTail =>
        [
            new(AttackRed, $"{PhoenixTailDice}", Effect.PlayCard), new(TargetSingle, $"{PhoenixTailRange}"), new(CardExhaust, "?", Red),
            Upgraded<RuleIcon>(new(DamageDirect, "?"), new(AttackRed, "+")), new(OpNext), new(Move),
        ],
        CardRef.FallBack =>
        [
            new(Move, $"{FallBackSpaces}", Effect.PlayCard), new(OpNext), new(DefenseBlank, $"+{FallBackDefense}"), new(OpNext),
            new(DamageDirect, "2"), new(TargetSingle, "3"),
        ],
        CardRef.Informant =>
        [
            new(Effect.Ongoing), new(OpText, "Defeat JIN"), new(OpNext), new(OpText, "Remove this"), new(OpDivider),
            new(DefenseBlank, "-1", Effect.Exhaust), new(CardDiscard, "+1"), new(OpText, "Tactic"),
        ],
        CardRef.ChasingLeads =>
        [
            new(Effect.Ongoing), new(OpText, "Loot"), new(OpOr), new(Power, "+1"), new(OpDivider),
            new(Power, "-1", Effect.Activate), new(OpOr), new(CardDiscard, "-1"),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>PHOENIX TAIL is an ability that looks like an attack.</summary>
    public override string GetPrefabResourcePath() =>
        Kind == CardRef.PhoenixTail ? "Prefabs/Cards/FighterAttackCard" : base.GetPrefabResourcePath();

    /// <summary>
    /// Replaces two parts of the card's look and leaves the others to the base class. The reverse
    /// attack type sprite applies to all her cards, but the attack header only to PHOENIX TAIL,
    /// which matches the attack prefab chosen above. Both Kind tests have to agree, or the prefab
    /// and its header would no longer fit together.
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component)
    {
        // The path is put together from the fighter's resource name, so a renamed folder or sprite
        // shows up only at run time, when Resources.Load gives null.
        var folder = $"Sprites/Cards/Fighters/{GetFighter().GetResourceName()}";
        // The guard on the header arm lets other kinds fall through to the base sprite. The attack
        // type becomes part of the file name, so Kick leads to HeaderAttackKick.
        return component switch
        {
            CardComponent.AttackTypeReverse => Resources.Load<Sprite>($"{folder}/AttackTypeReverse"),
            CardComponent.HeaderBackground when Kind == CardRef.PhoenixTail =>
                Resources.Load<Sprite>($"{folder}/HeaderAttack{GetAttackType()}"),
            _ => base.GetComponentSprite(component),
        };
    }
}
