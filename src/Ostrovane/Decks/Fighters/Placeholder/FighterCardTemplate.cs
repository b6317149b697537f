/*
 * Describes a complete deck of fighter, attack, tactic and ability cards whose text and icons can
 * be shown but whose uses have no effect beyond the base class. As in the other decks, _ref is the
 * index into Cards and, as Kind, picks the icons. Rule text depends on the broader _type instead.
 * The Can overrides narrow what the base class allows to certain kinds or types, and ResolveAction
 * runs two empty side actions before handing over to the base class.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>The deck of MAX: it has the shape of a fighter's deck, but no card has an effect of its own.</summary>
internal sealed class FighterCardTemplate : FighterCard
{
    /// <summary>
    /// Members and the rows of Cards must keep the same order, because Row looks a card up by this
    /// value as an index.
    /// </summary>
    public enum CardRef
    {
        Template,
        Attack1,
        Attack2,
        Attack3,
        Tactic1,
        Tactic2,
        Tactic3,
        Ability1,
        Ability2,
    }

    private static readonly CardRow[] Cards =
    [
        new(CardRef.Template, "REGULAR NAME", CardType.Fighter, AttackType: Attack.Type.Punch, ChargedName: "CHARGED NAME"),
        new(CardRef.Attack1, "", CardType.Attack, Copies: 3, Attack.Type.Grapple),
        new(CardRef.Attack2, "", CardType.Attack, Copies: 3, Attack.Type.Punch),
        new(CardRef.Attack3, "", CardType.Attack, Copies: 3, Attack.Type.Kick),
        new(CardRef.Tactic1, "", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Tactic2, "", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Tactic3, "", CardType.Tactic, Copies: 3, Unique: true),
        new(CardRef.Ability1, "", CardType.Ability, Copies: 3),
        new(CardRef.Ability2, "", CardType.Ability, Copies: 3),
    ];

    /// <summary>
    /// Both tables are derived from Cards and have to be declared after it, since static
    /// initialisers run from top to bottom.
    /// </summary>
    public static readonly int[] COUNTS_BY_REF = Cards.Counts();
    public static readonly CardType[] TYPES_BY_REF = Cards.Types();

    public FighterCardTemplate(GameManager gameManager, int id, CardDeckModel? deck, bool revealed)
        : base(gameManager, id, deck, COUNTS_BY_REF, TYPES_BY_REF, revealed)
    {
    }

    public FighterCardTemplate(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    protected override CardRow? Row => Cards.ElementAtOrDefault(_ref);

    private CardRef Kind => (CardRef)_ref;

    /// <summary>
    /// Goes by type, so the three tactics share one text and the attacks and abilities print none.
    /// The fighter card names 2 dice on its front and 3 on the charged side, the same numbers that
    /// its icons carry.
    /// </summary>
    public override string GetRuleText(bool front) => _type switch
    {
        CardType.Fighter => $"<b>Action:</b> Attack {Dice(front ? 2 : 3)}...",
        CardType.Tactic => RULE_TEXT_HR,
        _ => "",
    };

    /// <summary>
    /// The pattern covers both kinds together, so the base check applies to Tactic1 as well as to
    /// the fighter card. Of the tactics, Tactic1 is the one whose icons have an Action section.
    /// </summary>
    public override bool CanAction() => base.CanAction() && Kind is CardRef.Template or CardRef.Tactic1;

    public override bool CanExhaust() => base.CanExhaust() && _type == CardType.Tactic;

    public override bool CanFeint() => base.CanFeint() && _type == CardType.Tactic;

    /// <summary>
    /// The base class must agree as well; Tactic2 alone can pass.
    /// </summary>
    public override bool CanInteract(FighterModel? fighter) => base.CanInteract(fighter) && Kind == CardRef.Tactic2;

    public override async Task ResolveAction(Action? minimizeCard)
    {
        // Both delegates return a finished task, so whichever of them DoSideAction runs changes
        // nothing itself.
        if (Kind == CardRef.Template)
            await DoSideAction(() => Task.CompletedTask, () => Task.CompletedTask);
        await base.ResolveAction(minimizeCard);
    }

    /// <summary>
    /// Upgraded picks icons here as well as labels: Attack1 shows TargetMulti when upgraded and
    /// TargetSingle when plain, and Ability1 turns OpNext into OpOr. UpgradedOnly is spread into
    /// the list and adds its icons to an upgraded card, so Attack3 ends with TargetMulti "1" just
    /// in that version. The arm guarded by front must precede the other fighter arm. The icons are
    /// written out by hand and not tied to any effect, so changing them alters the display alone.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Template when front => [new(AttackRed, "2", Effect.Action), new(OpNext), new(DefenseBlank, "+1")],
        CardRef.Template => [new(AttackRed, "3", Effect.Action), new(TargetMulti, "1"), new(OpNext), new(DefenseBlank, "+2*")],
        CardRef.Attack1 => [new(DefenseBlank, "+1", Effect.PlayCard), new(Upgraded(TargetMulti, TargetSingle), "1"), new(OpNext), new(AttackRed, "2*")],
        CardRef.Attack2 =>
        [
            new(DefenseBlank, "-?", Effect.PlayCard), new(DefenseBlank, "-?", Red), new(OpNext), new(AttackRed, Upgraded("3", "2")),
        ],
        CardRef.Attack3 =>
        [
            new(AttackRed, Upgraded("3", "2"), Effect.PlayCard), new(OpNext), new(DefenseBlank, "-?"), new(OpNext), new(DamageDirect, "?"),
            .. UpgradedOnly([new(TargetMulti, "1")]),
        ],
        CardRef.Tactic1 =>
        [
            new(Move, Upgraded("2", "1"), Effect.Action), new(OpNext), new(DefenseBlank, "+2"), new(OpDivider),
            new(Move, Upgraded("2", "1"), Effect.Exhaust), new(OpNext), new(DefenseBlank, Upgraded("+2", "+1")), new(OpDivider),
            new(Move, Upgraded("2*", "1*"), Effect.Feint), new(OpNext), new(DefenseBlank, Upgraded("+3*", "+2*")),
        ],
        CardRef.Tactic2 =>
        [
            new(DefenseBlank, Upgraded("+2", "+1"), Effect.Ongoing), new(OpDivider),
            new(DefenseBlank, Upgraded("+2*", "+1*"), Effect.Exhaust), new(TargetSingle, "1"), new(OpDivider),
            new(DefenseBlank, Upgraded("+3*", "+2*"), Effect.Feint), new(TargetMulti, "1"),
        ],
        CardRef.Tactic3 =>
        [
            new(DefenseBlank, Upgraded("1", ">"), Effect.Ongoing), new(AttackRed, "+1"), new(OpDivider),
            new(DefenseBlank, "-1", Red, Effect.Exhaust), .. UpgradedOnly([new(TargetMulti, "1")]), new(OpDivider),
            new(DefenseBlank, "-3", Red, Effect.Feint), .. UpgradedOnly([new(DamageDirect, "1")]), new(TargetMulti, "1"),
        ],
        CardRef.Ability1 => [new(DefenseBlank, "+2", Effect.PlayCard), new(Upgraded(OpNext, OpOr)), new(Health, "+2")],
        CardRef.Ability2 => [new(Move, Upgraded("3*", "2*"), Effect.PlayCard), new(OpNext), new(DefenseBlank, Upgraded("-2*", "-1*"), Red)],
        _ => base.GetRuleIcons(front),
    };
}
