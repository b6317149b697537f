/*
 * Supplies what the player sees of a Juan card: the prefabs of the character card and its token,
 * the caption of the special, the rule text and the icons. GetRuleText and GetRuleIcons switch
 * over Kind side by side and read constants and Upgraded properties that the effects use too, so a
 * change to ShellDamage or ShotRange reaches rules, text and icons together. Other numbers are
 * literals in the effects and again in print, such as the 3 dice of RELOADING, and have to be
 * changed in each place by hand. LiveCount brings the current state of the shells into two of the
 * icon lists.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Juan's cards.</summary>
internal sealed partial class JuanCard
{
    /// <summary>
    /// Starts in lower case because it is used in mid-sentence: KICKBACK puts it after "you may
    /// then" and STREET TOUGH after a comma. PROVIDE COVER, SCATTERSHOT and CUT 'EM DOWN open a
    /// sentence with the same words and therefore write them out.
    /// </summary>
    private const string SpendShell = "flip 1 loaded shell token";

    /// <summary>The character card shows the shells.</summary>
    public override string GetPrefabResourcePath() =>
        Kind == CardRef.Juan ? "Prefabs/Cards/FighterCharacterCardJuan" : base.GetPrefabResourcePath();

    /// <summary>
    /// The supplement hangs on the character card alone; the other kinds keep whatever the base
    /// class gives them.
    /// </summary>
    public override string? GetTokenSupplementPrefab() =>
        Kind == CardRef.Juan ? "Prefabs/Misc/JuanFighterCigaretteSmoke" : base.GetTokenSupplementPrefab();

    /// <summary>
    /// Names the special that ResolveSpecial carries out. It is returned whatever the kind, but
    /// CanDoSpecial lets only the character card use it.
    /// </summary>
    public override string GetSpecialCaption() => "RELOAD";

    /// <summary>
    /// The guarded arm for the front has to precede the unguarded CardRef.Juan arm, which serves
    /// the reverse; the other kinds ignore the side. Upgraded picks its first argument for an
    /// upgraded card: KICKBACK then reads "retreat 2 spaces" and includes each enemy within 2
    /// spaces, while the plain card reads "retreat 1 space" and stops at the target. The wording
    /// also mirrors conditions in the effects: RELOADING promises its draw outright when upgraded,
    /// but when plain only if both shells were already loaded, just as PlayReloading tests it.
    /// NOTHING TO LOSE states its bonus as a rule and leaves the current count to the icons.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.Juan when front =>
            "<b>Action:</b> Flip 1 of your 2 shell tokens to its loaded side. Choose a fighter to draw 1 card. "
            + "Then, choose a fighter to play a card.",
        CardRef.Juan => Sections(
            "At any time, you may flip this card to load 1 shell token.",
            "<b>Action:</b> Gain 3 random defense tokens. "
            + $"You may flip each loaded shell token to deal {ShellDamage} general damage to an enemy within {DiplomacyRange} spaces. "
            + "Then, flip this card."),
        CardRef.Reloading => $"Attack {SpacedDice(3)}. Then, " + Upgraded(
            "you may flip both shell tokens to their loaded side. Choose a fighter to draw 1 card.",
            "you may flip 1 shell token to its loaded side. If both were already loaded, choose a fighter to draw 1 card instead."),
        CardRef.NothingToLose =>
            $"Attack {SpacedDice(NothingToLoseDice)}, with +1 {Dice(1)} for each empty shell token. "
            + "Then, if the target still stands, choose a fighter to play a card.",
        CardRef.Kickback =>
            $"Attack {SpacedDice(StrikeDice)}. "
            + $"If the target still stands, you may make it retreat {KickbackRetreat} {Upgraded("spaces", "space")}, "
            + $"and you may then {SpendShell} to deal {ShellDamage} general damage to "
            + $"it{Upgraded($" and to each enemy within {KickbackBlast} spaces of it", "")}.",
        CardRef.ProvideCover => Sections(
            "At the start of your turn, gain 1 defense token per loaded shell token.",
            $"<b>Action:</b> Flip 1 loaded shell token to deal {ShellDamage} general damage to an enemy within {ShotRange} spaces. "
            + $"A fighter draws 1 card{Upgraded(" and gains 1 random defense token", "")}.",
            $"<b>Feint:</b> Load both shell tokens. A fighter gains {FeintDefense} defense tokens."),
        CardRef.ConArtist => Sections(
            "Once per card that makes you block or lose defense tokens, you may deal 1 direct damage to an adjacent enemy.",
            $"<b>Exhaust:</b> Move up to {ConArtistSpaces} spaces.",
            $"<b>Action:</b> A fighter draws 1 card{Upgraded(", gains 1 power", "")} and performs an action.",
            $"<b>Feint:</b> Exhaust any minion{Upgraded(" and deal it 1 direct damage", "")}."),
        CardRef.StreetTough => Sections(
            $"<b>Exhaust:</b> Heal 1 damage{Upgraded(" and gain 1 random defense token", "")}.",
            $"<b>Exhaust:</b> When an enemy within {StreetToughRange} spaces of you would attack, "
            + $"{SpendShell} to cancel the attack and deal it {StreetToughDamage} general damage.",
            $"<b>Feint:</b> Gain {FeintDefense} defense tokens."),
        CardRef.Scattershot =>
            $"Flip 1 loaded shell token to deal {ScattershotDamage} general damage to {ScattershotTargets} enemies "
            + $"within {ShotRange} spaces of you. You may move each up to {ScattershotSpaces} spaces away from you. "
            + $"Then, gain 2 random defense tokens {Upgraded("and", "or")} move up to {ScattershotSpaces} spaces.",
        CardRef.CutEmDown =>
            $"Flip 1 loaded shell token to deal {CutEmDownDamage} direct damage to an "
            + $"{Upgraded($"enemy within {CutEmDownRange} spaces of you", "adjacent enemy")} and take up to 3 of its defense tokens. "
            + $"Then, {Upgraded("move up to 3 spaces and ", "")}attack {SpacedDice(StrikeDice)} with general damage.",
        _ => "",
    };

    /// <summary>
    /// LiveCount is given the methods GetEmptyCount and GetAmmoCount themselves, not their results,
    /// so the numbers can follow the shotgun. With 1 shell loaded, a plain NOTHING TO LOSE shows 1
    /// and "+1", which add up to the 2 dice that PlayNothingToLose rolls, and PROVIDE COVER shows
    /// the 1 defense due at the start of the turn. The reverse of the character card shows "-?",
    /// because the player decides during the action how many shells to spend. RELOADING joins its
    /// icons with OpNext when upgraded, as it loads and draws, and with OpOr when plain, as it does
    /// one or the other.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.Juan when front =>
        [
            new(ShotgunAmmo, "+1", Effect.Action), new(OpNext), new(CardBlank, "+1"), new(OpNext), new(OpText, "Play Card"),
        ],
        CardRef.Juan =>
        [
            new(Effect.Special, "Reload"), new(ShotgunAmmo, "+1"), new(OpNext), new(OpText, "Flip"), new(OpDivider),
            new(DefenseBlank, "+3", Effect.Action), new(ShotgunAmmo, "-?"), new(OpNext),
            new(DamageGeneral, $"{ShellDamage}"), new(TargetSingle, $"{DiplomacyRange}"),
        ],
        CardRef.Reloading =>
        [
            new(AttackRed, "3", Effect.PlayCard), new(OpNext),
            new(ShotgunAmmo, $"+{ReloadingShells}"), new(Upgraded(OpNext, OpOr)), new(CardBlank, "+1"),
        ],
        CardRef.NothingToLose =>
        [
            new(AttackRed, $"{NothingToLoseDice}", Effect.PlayCard), new(AttackRed, $"+{LiveCount(GetEmptyCount, 0)}", Green),
            new(OpNext), new(CardBlank, "+1*"),
        ],
        CardRef.Kickback =>
        [
            new(AttackRed, $"{StrikeDice}", Effect.PlayCard), new(OpNext), new(MoveRetreat, $"{KickbackRetreat}", Red), new(OpNext),
            new(ShotgunAmmo, "-1"), new(DamageGeneral, $"{ShellDamage}"), .. UpgradedOnly([new(TargetMulti, $"{KickbackBlast}")]),
        ],
        CardRef.ProvideCover =>
        [
            new(Effect.Ongoing), new(DefenseBlank, $"+{LiveCount(GetAmmoCount, 0)}", Green), new(OpDivider),
            new(ShotgunAmmo, "-1", Effect.Action), new(DamageGeneral, $"{ShellDamage}"), new(TargetSingle, $"{ShotRange}"),
            new(OpNext), new(CardBlank, "+1"),
            new(OpDivider),
            new(ShotgunAmmo, $"+{Shells}", Effect.Feint), new(OpNext), new(DefenseBlank, $"+{FeintDefense}"),
        ],
        CardRef.ConArtist =>
        [
            new(Effect.Ongoing), new(OpText, "Block"), new(OpNext), new(DamageDirect, "1"), new(OpDivider),
            new(Move, $"{ConArtistSpaces}", Effect.Exhaust), new(OpDivider),
            new(CardBlank, "+1", Effect.Action), .. UpgradedOnly([new(Power, "+1")]), new(OpText, "Action"), new(OpDivider),
            new(CardExhaust, Effect.Feint), new(OpText, "Minion"), .. UpgradedOnly([new(OpNext), new(DamageDirect, "1")]),
        ],
        CardRef.StreetTough =>
        [
            new(Health, "+1", Effect.Exhaust), .. UpgradedOnly([new(OpNext), new(DefenseBlank, "+1")]), new(OpDivider),
            new(ShotgunAmmo, "-1", Effect.Exhaust), new(OpNext),
            new(AttackWhite, "X", Red), new(DamageGeneral, $"{StreetToughDamage}"), new(OpDivider),
            new(DefenseBlank, $"+{FeintDefense}", Effect.Feint),
        ],
        CardRef.Scattershot =>
        [
            new(ShotgunAmmo, "-1", Effect.PlayCard), new(OpNext),
            new(DamageGeneral, $"{ScattershotDamage}"), new(TargetMulti, $"{ShotRange}"),
            new(Move, $"{ScattershotSpaces}", Red), new(OpNext),
            new(DefenseBlank, "+2"), new(Upgraded(OpOr, OpNext)), new(Move, $"{ScattershotSpaces}"),
        ],
        CardRef.CutEmDown =>
        [
            new(ShotgunAmmo, "-1", Effect.PlayCard), new(OpNext),
            new(DamageDirect, $"{CutEmDownDamage}"), new(DefenseBlank, "+3"), new(OpDivider),
            new(AttackRed, $"{StrikeDice}"), new(DamageGeneral),
        ],
        _ => base.GetRuleIcons(front),
    };
}
