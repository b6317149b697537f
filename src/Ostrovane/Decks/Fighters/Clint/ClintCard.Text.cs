/*
 * Builds the printed side of Clint's cards: the rule text, the row of icons, the prefab and the
 * counter sprite. GetRuleText and GetRuleIcons both choose by Kind, then by the side shown or the
 * upgrade, and fill in the same constants and properties that the effects use, so most numbers
 * follow a change there. Small helpers hold wording and icons that several cards share. Some icons
 * show Tokens, so their values depend on the state of the card when the list is built.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Clint's cards.</summary>
internal sealed partial class ClintCard
{
    private const string TacticCard = "<i>Tactic</i> card";

    /// <summary>
    /// TRUE GRIT, the kind that owns a figure for its defense tokens, has a prefab of its own.
    /// </summary>
    public override string GetPrefabResourcePath() =>
        Kind == CardRef.TrueGrit ? "Prefabs/Cards/FighterGeneralCardTrueGrit" : base.GetPrefabResourcePath();

    /// <summary>
    /// Tactics show their generic counter as wounds, in line with the damage counters named in
    /// their text. Other card types and components keep the base sprite.
    /// </summary>
    public override Sprite? GetComponentSprite(CardComponent component) =>
        component == CardComponent.GenericCounter && _type == CardType.Tactic
            ? Resources.Load<Sprite>("Sprites/RuleIcons/Wounded")
            : base.GetComponentSprite(component);

    /// <summary>
    /// The order of the arms matters. Clint's front is tested before the arm that takes his other
    /// side, and the upgraded HIP TOSS and CHEAP SHOT share one arm ahead of their plain texts;
    /// moved below, it would never be reached. The dice of Clint's own two actions are typed in as
    /// 2 and 3, here and again in GetRuleIcons, so a change has to be made in both places.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Clint when front =>
            $"<b>Action:</b> Attack {Dice(2)} 1 enemy within {CoolHandRange} spaces of you with general damage. "
            + $"Then, {AddTokensText(CoolHandTokens)}.",
        CardRef.Clint =>
            $"<b>Action:</b> Deal {EagleEyeDamage} general damage to any enemy, "
            + $"or attack {Dice(3)} 1 enemy within {EagleEyeRange} spaces of you with direct damage. Then, flip this card.",
        CardRef.HipToss or CardRef.CheapShot when _isUpgraded =>
            $"Attack {Dice(StrikeDice)} with punch damage. If that defeats the target, put a {TacticCard} from your hand into play. "
            + $"Otherwise, move the target up to {TossSpaces} spaces.",
        CardRef.HipToss => $"Attack {Dice(StrikeDice)}. Then, if the target suffered damage, move it up to {TossSpaces} spaces.",
        CardRef.CheapShot => $"Attack {Dice(StrikeDice)}. Then, if the target still has a defense token, deal it 1 direct damage.",
        CardRef.GetBack =>
            $"Attack {Dice(StrikeDice)}. Then, move up to {GetBackSpaces} spaces{Upgraded($" and {AddTokensText(GetBackTokens)}", "")}.",
        CardRef.TrueGrit => Sections(
            GatherText("1 random defense token"),
            "<b>Exhaust:</b> " + Upgraded(
                "Give 1 token from here to a fighter. Any 1 enemy discards 1 of that kind.",
                $"Take 1 token from here. An enemy within {ExhaustRange} spaces discards 1 of that kind."),
            "<b>Feint:</b> " + Upgraded(
                "Each fighter gains the same defense tokens as are on this card.",
                "Gain all defense tokens on this card.")),
        CardRef.SteadyHand => Sections(
            GatherText("1 damage counter"),
            $"<b>Exhaust:</b> Discard 1 counter to deal 1 direct damage to {EnemyInSight(ExhaustRange)}.",
            $"<b>Feint:</b> Deal 1 direct damage for each counter to {EnemyInSight(SteadyHandFeintRange)}."),
        CardRef.SteelyGaze => Sections(
            GatherText("1 damage counter"),
            "<b>Exhaust:</b> Before a fighter attacks, discard 1 counter to add "
            + $"{Dice(SteelyGazeDice)}{Upgraded(" and +1 direct damage", "")}.",
            "<b>Feint:</b> " + Upgraded(
                $"Attack {Dice(1)} any enemy with direct damage, with +1 {Dice(1)} for each counter.",
                $"Before a fighter attacks, add {Dice(1)} for each counter.")),
        CardRef.LayingDownTheLaw => Upgraded(
            $"Deal {LawDamage} direct damage to each enemy. If that defeats at least 1 of them, you may play a card.",
            $"Deal {LawDamage} direct damage to each of up to {LawTargets} enemies within {LawRange} spaces of you."),
        CardRef.KnowYourEnemy =>
            $"Discard {KnowYourEnemyDefense} defense {Upgraded("tokens", "token")} from each enemy. Then, "
            + Upgraded("share those tokens out among the fighters as you like.", $"gain up to {KnowYourEnemyKept} of those tokens."),
        _ => "",
    };

    /// <summary>
    /// Matches AddTokensToTactics, which takes the number of cards and not of tokens: 2 means one
    /// token on each of two tactics, never two on the same one.
    /// </summary>
    private static string AddTokensText(int cards) => $"add 1 token to each of up to {cards} {TacticCard}s you have in play";

    /// <summary>
    /// The limit is that of the card being described: 5 or upgraded 10 for TRUE GRIT, 3 or upgraded
    /// 5 for the other two tactics.
    /// </summary>
    private string GatherText(string token) => $"At the start of your turn, place {token} on this card, up to {MaxTokens}.";

    /// <summary>
    /// The range is printed on the plain card only; an upgraded card reads "any enemy" whatever
    /// number is passed. RangeText does the same for the icons.
    /// </summary>
    private string EnemyInSight(int range) => Upgraded("any enemy", $"an enemy within {range} spaces of you");

    /// <summary>
    /// Plain CHEAP SHOT has to come before the arm it shares with HIP TOSS, or it would show the
    /// move icon in place of its 1 direct damage. Feint icons are worked out from the current
    /// tokens: an upgraded STEELY GAZE with 3 counters shows 4, the same Tokens + 1 that
    /// FeintSteelyGaze rolls. Icons wrapped in UpgradedOnly stand for the part of the effect that
    /// the upgrade adds, such as the tokens of GET BACK.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Clint when front =>
        [
            new(AttackRed, "2", Effect.Action), new(TargetSingle, $"{CoolHandRange}"), new(DamageGeneral), new(OpNext),
            new(CardBlank, $"+{CoolHandTokens}"),
        ],
        CardRef.Clint =>
        [
            new(DamageGeneral, $"{EagleEyeDamage}", Effect.Action), new(TargetSingle), new(OpOr), new(OpDivider),
            new(AttackRed, "3"), new(TargetSingle, $"{EagleEyeRange}"), new(DamageDirect),
        ],
        CardRef.CheapShot when !_isUpgraded => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(DamageDirect, "1")],
        CardRef.HipToss or CardRef.CheapShot =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext),
            new(Move, $"{TossSpaces}", Red), .. UpgradedOnly([new(OpOr), new(CardBlank)]),
        ],
        CardRef.GetBack =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(Move, $"{GetBackSpaces}"),
            .. UpgradedOnly([new(OpNext), new(CardBlank, $"{GetBackTokens}"), new(DefenseBlank, "+")]),
        ],
        CardRef.TrueGrit =>
        [
            new(DefenseBlank, "+1", Effect.Ongoing), new(OpText, $"Max {MaxTokens}"), new(OpDivider),
            new(DefenseBlank, "+1", Effect.Exhaust), new(OpNext), new(DefenseBlank, "-1", Red), new(OpDivider),
            new(DefenseBlank, $"+{Tokens}", Green, Effect.Feint),
        ],
        CardRef.SteadyHand =>
        [
            .. GatherIcons,
            new(DamageDirect, "1", Effect.Exhaust), new(TargetSingle, RangeText(ExhaustRange)), new(OpDivider),
            new(DamageDirect, $"{Tokens}", Effect.Feint), new(TargetMulti, RangeText(SteadyHandFeintRange)),
        ],
        CardRef.SteelyGaze when _isUpgraded =>
        [
            .. GatherIcons,
            new(AttackRed, $"+{SteelyGazeDice}", Effect.Exhaust), new(DamageDirect, "+1"), new(OpDivider),
            new(AttackRed, $"{Tokens + 1}", Effect.Feint), new(TargetSingle),
        ],
        CardRef.SteelyGaze =>
        [
            .. GatherIcons,
            new(AttackRed, $"+{SteelyGazeDice}", Effect.Exhaust), new(OpDivider),
            new(DamageDirect, $"{Tokens}", Effect.Feint),
        ],
        CardRef.LayingDownTheLaw =>
        [
            new(DamageDirect, $"{LawDamage}", Effect.PlayCard), new(TargetMulti, RangeText(LawRange)),
            .. UpgradedOnly([new(OpNext), new(CardBlank)]),
        ],
        CardRef.KnowYourEnemy =>
        [
            new(DefenseBlank, $"-{KnowYourEnemyDefense}", Red, Effect.PlayCard), new(OpNext),
            new(DefenseBlank, Upgraded("+", $"+{KnowYourEnemyKept}")),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Opens the icon rows of STEADY HAND and STEELY GAZE and ends in a divider, so the exhaust
    /// icons can follow directly. TRUE GRIT lists its own, since it gathers defense and not damage
    /// counters.
    /// </summary>
    private RuleIcon[] GatherIcons => [new(Wound, "+1", Effect.Ongoing), new(OpText, $" Max {MaxTokens}"), new(OpDivider)];

    /// <summary>
    /// Null leaves the target icon without a number, which stands for the unlimited reach of the
    /// upgraded card.
    /// </summary>
    private string? RangeText(int range) => Upgraded(null, $"{range}");
}
