/*
 * Builds the printed face of a Kyoryu card: its subtitle, its rule text and its row of icons. Text
 * and icons are both looked up by Kind, and in both the fighter card has one arm for each side.
 * Nothing here changes the game. Numbers such as StrikeDice or GatheringStormSpaces are read from
 * members of the class, so the text and the icons of a card show the same value. A rule that
 * changes has to be changed in the text, in the icons and in the method that carries it out.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Kyoryu's cards.</summary>
internal sealed partial class KyoryuCard
{
    /// <summary>
    /// Tempest is decided by the card type, so a new tactic row gets this subtitle without a change
    /// here. Other types keep the subtitle of the base class.
    /// </summary>
    public override string GetSubtitle(bool front) => IsTempestCard() ? "TACTIC - TEMPEST" : base.GetSubtitle(front);

    /// <summary>
    /// The arm with "when front" has to stand above the plain Kyoryu arm, which would otherwise
    /// take both sides. In Upgraded the first wording belongs to the upgraded card: Shockwave's
    /// feint reads "and" when upgraded and "or" when not. A plain Gathering Storm passes null in
    /// place of its Exhaust section, in step with CanExhaust, which allows that exhaust only when
    /// upgraded. A kind without an arm gets an empty text.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Kyoryu when front => $"<b>Action:</b> Attack {Dice(2)}. Then, gain 1 power for each <i>Tempest</i> card you have in play.",
        CardRef.Kyoryu => $"<b>Action:</b> Attack {Dice(3)} up to 3 different enemies within 4 spaces of you. Then, flip this card.",
        CardRef.Kanketsusen =>
            $"Move up to {KanketsusenTargets} {Enemies(KanketsusenTargets)} up to 3 spaces toward you. Then, attack {Dice(StrikeDice)} each enemy adjacent to you.",
        CardRef.DrawnFromTheSky =>
            $"Discard up to 2 defense tokens from each enemy within {DrawnFromTheSkyRange} spaces of you. Heal 1 damage for each of those enemies.",
        CardRef.GatheringStorm => Sections(
            "At the start of your turn, gain 1 power.",
            Upgraded("<b>Exhaust:</b> Choose 1 fighter to gain 1 power.", null),
            $"<b>Action:</b> Move up to 3 enemies up to {GatheringStormSpaces} spaces toward you. Then, gain 1 defense token for each enemy adjacent to you."),
        CardRef.Skystrike =>
            $"If you are not engaged, move up to {SkystrikeSpaces} spaces and attack {Dice(StrikeDice)}. Then, you may discard any amount of power to deal the target that much general damage.",
        CardRef.Shockwave => Sections(
            $"<b>Action:</b> Discard up to 2 power. Attack {Dice(StrikeDice)} 1 enemy within 3 spaces of you with punch damage, and 1 more for each power discarded.",
            $"<b>Feint:</b> Gain 2 power {Upgraded("and", "or")} heal 2 damage."),
        CardRef.OraBakudan => Sections(
            $"<b>Exhaust:</b> Attack {Dice(1)} 1 enemy within 6 spaces of you with general damage.{Upgraded($" You may discard 1 power to add +1 {Dice(1)}.", "")}",
            $"<b>Feint:</b> Discard any amount of power. Attack {Dice(1)} 1 enemy within {OraBakudanFeintRange} spaces of you with direct damage, with +1 {Dice(1)} for each power discarded."),
        CardRef.RidingLightning => Sections(
            $"Before each of your attacks, you may discard 1 power to add +1 {Dice(1)}.",
            "At the end of your turn, gain 1 power.",
            $"<b>Feint:</b> Move up to 1 space for each power you have.{Upgraded(" Deal 2 direct damage to each enemy that you pass, once per enemy.", "")}"),
        CardRef.EyeOfTheStorm => $"Attack {Dice(StrikeDice)}. Then, you may discard any amount of power to gain that many defense tokens.",
        CardRef.StormsDisciple =>
            "<b>Exhaust:</b> Gain any amount of power from this card, then suffer that much direct damage. Once no power is left on this card, remove it from the game.",
        CardRef.CrashCourse => "<b>Activate:</b> Discard 1 defense token or 1 power.",
        _ => "",
    };

    /// <summary>
    /// The number on a target icon is a distance, not a count of enemies: the charged side shows 4
    /// because its text reaches 3 enemies within 4 spaces, and adjacent enemies are shown as 1.
    /// Upgrade-only icons are spread in together with their own divider, so that a plain Gathering
    /// Storm does not show two dividers in a row. LiveCount is handed a function, so the number can
    /// follow the board: with two tactics in play GetChannelTempestCount gives 2, for an icon of
    /// +2. Kinds without an arm use the base icons.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Kyoryu when front =>
        [
            new(AttackRed, "2", Effect.Action), new(OpNext), new(Power, $"+{LiveCount(GetChannelTempestCount, 0)}", Green),
        ],
        CardRef.Kyoryu => [new(AttackRed, "3", Effect.Action), new(TargetMulti, "4")],
        CardRef.Kanketsusen =>
        [
            new(Move, Upgraded("3*", "3"), Red, Effect.PlayCard), new(OpNext), new(AttackRed, $"{StrikeDice}"), new(TargetMulti, "1"),
        ],
        CardRef.DrawnFromTheSky =>
        [
            new(DefenseBlank, "-2", Red, Effect.PlayCard), new(TargetMulti, $"{DrawnFromTheSkyRange}"),
            new(OpNext), new(Health, $"+{LiveCount(() => EnemiesWithin(DrawnFromTheSkyRange).Count, 1)}", Green),
        ],
        CardRef.GatheringStorm =>
        [
            new(Effect.Ongoing), new(Power, "+1"), new(OpDivider),
            .. UpgradedOnly([new(Power, "+1", Effect.Exhaust), new(OpDivider)]),
            new(Move, $"{GatheringStormSpaces}", Red, Effect.Action), new(TargetMulti), new(OpNext), new(DefenseBlank, "+1"),
        ],
        CardRef.Skystrike =>
        [
            new(Move, $"{SkystrikeSpaces}", Effect.PlayCard), new(OpNext), new(AttackRed, $"{StrikeDice}"),
            new(OpNext), new(DamageGeneral, "+?"),
        ],
        CardRef.Shockwave =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.Action), new(TargetMulti, "3"), new(OpDivider),
            new(Power, "+2", Effect.Feint), new(Upgraded(OpNext, OpOr)), new(Health, "+2"),
        ],
        CardRef.OraBakudan =>
        [
            new(AttackRed, "1", Effect.Exhaust), new(DamageGeneral), new(TargetSingle, "6"), new(OpDivider),
            new(AttackRed, "1", Effect.Feint), new(DamageDirect), new(TargetSingle, $"{OraBakudanFeintRange}"),
        ],
        CardRef.RidingLightning =>
        [
            new(Effect.Ongoing), new(AttackRed, "+1"), new(OpText, " ,"), new(Power, "+1"), new(OpDivider),
            new(Move, $"{GetFighter().GetPower()}", Green, Effect.Feint), .. UpgradedOnly([new(DamageDirect, "2")]),
        ],
        CardRef.EyeOfTheStorm => [new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(DefenseBlank, "+?")],
        CardRef.StormsDisciple => [new(DamageDirect, "+?", Red, Effect.Exhaust), new(Power, "+?")],
        CardRef.CrashCourse => [new(DefenseBlank, "-1", Effect.Activate), new(OpOr), new(Power, "-1")],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// A count of 1 gives "enemy" and 2 or more gives "enemies", so the Kanketsusen text still
    /// reads well when its number of targets changes.
    /// </summary>
    private static string Enemies(int count) => count > 1 ? "enemies" : "enemy";
}
