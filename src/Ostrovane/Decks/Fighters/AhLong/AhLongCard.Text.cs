/*
 * Prints an Ah Long card in two forms, a marked-up rules string and a row of icons, by switching
 * on Kind in both cases. The forms are written separately, so a changed effect needs its arm
 * edited in each. Numbers held in members such as ChokeDice or PurityAttachRange go into both and
 * cannot drift apart there, while literal numbers have to be kept equal by hand. Upgraded yields
 * its first argument for an upgraded card and its second otherwise, and everything is rebuilt on
 * each call, so the print follows the card's current state.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on Ah Long's cards.</summary>
internal sealed partial class AhLongCard
{
    /// <summary>
    /// Shared by the front and the back of the character card, which differ in dice (2 and 3) but
    /// offer the same choice of damage. It starts in lower case and has no full stop because both
    /// sentences place it after the dice and a comma. It only words the rule; editing it does not
    /// alter which types can be chosen.
    /// </summary>
    private const string ChosenDamage = "dealing 1 type of damage of your choice (punch, kick, or grapple)";

    /// <summary>
    /// Opens the Bane half of an icon row with a divider, the word itself and a reference mark.
    /// Card rows splice it in with the spread operator, so its three icons become ordinary elements
    /// of the row and whatever follows them reads as the Bane's effect. Each read builds a new
    /// array with new icons, so no two rows share them.
    /// </summary>
    private static RuleIcon[] BaneLabel => [new(OpDivider), new(Effect.Special, "Bane"), new(Effect.Reference)];

    /// <summary>
    /// Only the character card has two printed sides, so front matters to its arms alone. The
    /// guarded arm has to come first: the plain AhLong arm below it then means the back, and
    /// matches whenever front is false. Other cards pass Sections one argument for each separately
    /// timed rule, with the Bane last. Upgraded swaps single words or whole sentences;
    /// SufferTheSins, for instance, prints "up to 2 enemies" when upgraded and "an enemy" when not.
    /// A Kind without an arm gives an empty string, not an exception.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.AhLong when front =>
            $"<b>Action:</b> Draw 1 card and Attack {SpacedDice(2)}, {ChosenDamage}. After this attack you may attach 1 card from your hand to the target of this attack.",
        CardRef.AhLong =>
            $"<b>Action:</b> Each fighter draws 1 card and then attack \n{SpacedDice(3)}, {ChosenDamage}. After this attack you may resolve the <b>Bane</b> effect of each card attached to an enemy. Then, flip this card.",
        CardRef.NeutralizingChoke => Sections(
            $"Attack {SpacedDice(ChokeDice)}. After this attack you may either attach the top card of your deck to the target or resolve the <b>Bane</b> effect of a card attached to the target.",
            $"<b>Bane:</b> This card deals the attached enemy {ChokeBaneDamage} direct damage."),
        CardRef.DragonsDue => Sections(
            $"Attack {SpacedDice(2)}, adding +1 {Dice(1)} to this attack for each of your cards attached to the target. Choose 1 fighter to draw 1 card.",
            $"<b>Bane:</b> This card deals the attached enemy {DragonsDueAmount} general damage and you may heal {DragonsDueAmount} damage. Then, discard this card."),
        CardRef.ArmorBreaker => Sections(
            $"Attack {SpacedDice(2)}. Before this attack you may discard any number of your cards attached to enemies from play, adding +1 {Dice(1)} to the attack for each card discarded this way.",
            $"<b>Bane:</b> Move {ArmorBreakerSpaces} spaces and gain {ArmorBreakerDefense} defense token from the attached enemy."),
        CardRef.Judgement => Sections(
            "At the start of your turn, attach 1 card from your hand to an enemy engaged with you.",
            $"<b>Exhaust</b>: Resolve the <b>Bane</b> effect of a card attached to an enemy within {JudgementRange} spaces of you.",
            $"<b>Bane</b>: Each fighter engaged with this enemy may attack {SpacedDice(2)}, dealing {Upgraded("direct", "general")} damage. Each fighter that did not attack draws {Upgraded(2, 1)} card and gains 1 power."),
        CardRef.PathToPurity => Sections(
            $"After each of your attacks, you may gain 1 defense token from {Upgraded("each enemy engaged with you", "the target of the attack")}.",
            $"<b>Exhaust:</b> Attach 1 card from the top of your deck to an enemy within {PurityAttachRange} spaces of you.",
            $"<b>Bane:</b> This enemy deals each enemy within {PurityBaneRange} spaces of it 2 general damage. Then, you may discard this card to deal the attached enemy {PurityBaneDamage} general damage."),
        CardRef.DivineFocus => Sections(
            $"<b>Exhaust:</b> Choose 1 fighter to draw 1 card{Upgraded(", heal 1 damage, and gain 1 power", "")}.",
            "<b>Action:</b> Resolve the <b>Bane</b> effect of a card attached to an enemy. Then, choose 1 fighter to perform 1 action.",
            "<b>Bane:</b> Choose 1 fighter to gain up to 3 defense tokens from the attached enemy. Then, if the attached enemy has no defense tokens remaining, choose 1 fighter to play 1 card."),
        CardRef.SufferTheSins => Sections(
            "Resolve the <b>Bane</b> effect of a card attached to each enemy engaged with you.",
            $"You may attach 1 card from your hand to {Upgraded("up to 2 enemies", "an enemy")}.",
            $"<b>Bane:</b> {Upgraded("Each fighter", "Choose 1 fighter. The chosen fighter")} heals 1 damage for each of your cards attached to an enemy."),
        CardRef.DirectedHatred => Sections(
            $"{Upgraded("For each power you have", "Discard up to 3 power. For each power discarded this way")}, choose 1 card from your discard pile and attach it to an enemy in play. Then, resolve the <b>Bane</b> effect on 1 of those cards.",
            Upgraded(
                "<b>Bane:</b> Gain 1 power. Resolve the <b>Bane</b> effect on each other card attached to this enemy. Then you may discard each of your cards attached to this enemy to deal the attached enemy 2 general damage for each card discarded.",
                "<b>Bane:</b> Gain 1 power. Then you may choose to discard 1 or more of your cards attached to this enemy to resolve the <b>Bane</b> effect on each card discarded.")),
        _ => "",
    };

    /// <summary>
    /// Icons are read from left to right: the first one of a timed effect carries its Effect, such
    /// as PlayCard or Exhaust, and BaneLabel separates the Bane from the rest. NeutralizingChoke
    /// thus has five icons for the attack and its choice, three from BaneLabel and one for the
    /// Bane's damage, nine in all. DirectedHatred needs two arms because its upgrade changes the
    /// row's shape: the upgraded card counts the power held, the plain one spends up to 3. The
    /// upgraded arm must stay above the plain one. Unlike the rule text, an unmatched Kind falls
    /// back to the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.AhLong when front =>
            [new(CardBlank, "+1", Effect.Action), new(OpNext), new(AttackRed, "2"), new(OpNext), new(OpText, "Attach")],
        CardRef.AhLong => [new(CardBlank, "+1", Effect.Action), new(OpNext), new(AttackRed, "3"), new(OpNext), new(OpText, "Banes")],
        CardRef.NeutralizingChoke =>
        [
            new(AttackRed, $"{ChokeDice}", Effect.PlayCard), new(OpNext), new(OpText, "Attach"), new(OpOr), new(OpText, "Bane"),
            .. BaneLabel, new(DamageDirect, $"{ChokeBaneDamage}"),
        ],
        CardRef.DragonsDue =>
        [
            new(AttackRed, "2", Effect.PlayCard), new(AttackRed, "+B"), new(OpNext), new(CardBlank, "+1"),
            .. BaneLabel, new(DamageGeneral, $"{DragonsDueAmount}"), new(OpNext), new(Health, $"{DragonsDueAmount}"),
            new(OpNext), new(CardDiscard),
        ],
        CardRef.ArmorBreaker =>
        [
            new(AttackRed, "2", Effect.PlayCard), new(CardBlank, "-?"), new(AttackRed, "+"), new(OpNext), new(CardBlank, "+1"),
            .. BaneLabel, new(Move, $"{ArmorBreakerSpaces}"), new(OpNext), new(DefenseBlank, $"+{ArmorBreakerDefense}", Red),
        ],
        CardRef.Judgement =>
        [
            new(Effect.Ongoing), new(OpText, "Attach"), new(TargetSingle, "1"), new(OpDivider),
            new(OpText, "Bane", Effect.Exhaust), new(TargetSingle, $"{JudgementRange}"),
            .. BaneLabel, new(AttackRed, "2"), new(Upgraded(DamageDirect, DamageGeneral)), new(OpOr),
            new(CardBlank, "+1"), new(Power, $"+{JudgementPower}"),
        ],
        CardRef.PathToPurity =>
        [
            new(Effect.Ongoing), new(DefenseBlank, "+1", Red), new(OpText, "from Target"), new(OpDivider),
            new(OpText, "Attach", Effect.Exhaust), new(TargetSingle, $"{PurityAttachRange}"),
            .. BaneLabel, new(DamageGeneral, "2"), new(TargetMulti, $"{PurityBaneRange}"), new(OpNext),
            new(CardDiscard), new(DamageGeneral, $"{PurityBaneDamage}"),
        ],
        CardRef.DivineFocus =>
        [
            new(CardBlank, "+1", Effect.Exhaust), .. UpgradedOnly([new(Health, "+1"), new(Power, "+1")]), new(OpDivider),
            new(OpText, "Bane", Effect.Action), new(OpNext), new(OpText, "Action"),
            .. BaneLabel, new(DefenseBlank, "+3", Red), new(OpNext), new(OpText, Upgraded("Card", "Play Card")),
        ],
        CardRef.SufferTheSins =>
        [
            new(OpText, "Bane", Effect.PlayCard), new(TargetMulti, "1"), new(OpNext), new(OpText, Upgraded("Attach x 2", "Attach")),
            .. BaneLabel, new(Health, "+"),
        ],
        CardRef.DirectedHatred when _isUpgraded =>
        [
            new(OpText, "Attach*", Effect.PlayCard), new(OpText, $"x {LiveCount(() => GetFighter().GetPower(), 0)}", Green),
            new(OpNext), new(OpText, "Bane"),
            .. BaneLabel, new(Power, "+1"), new(OpNext), new(OpText, "Banes"), new(OpNext), new(CardDiscard, "-?"), new(DamageGeneral, "?"),
        ],
        CardRef.DirectedHatred =>
        [
            new(Power, "-3", Effect.PlayCard), new(CardDiscard, "+3"), new(OpText, "Attach"), new(OpNext), new(OpText, "Bane"),
            .. BaneLabel, new(Power, "+1"), new(OpNext), new(CardBlank, "-?"), new(OpText, "Banes"),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// The path does not depend on Kind, so attached cards look alike whichever Bane they carry.
    /// GetMiniSprite below decides whether a token is marked: it gives null only if the assigned
    /// character is a FighterModel. A card assigned to nobody fails that test as well and gets the
    /// attach sprite.
    /// </summary>
    public override string? GetAttachedResourcePath() => "Sprites/Tokens/Attachments/Bane";

    /// <summary>A Bane marks its enemy's token; Ah Long's own tactics leave his unmarked.</summary>
    public override Sprite? GetMiniSprite() => _assignedCharacter is FighterModel ? null : GetAttachSprite();
}
