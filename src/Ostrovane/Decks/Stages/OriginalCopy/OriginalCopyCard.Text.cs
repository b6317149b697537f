/*
 * Supplies the printed text and the icon summary for each kind of card in the deck. Both methods
 * switch on Kind and only describe the rules; the effects themselves are carried out by the
 * resolve methods and by DoSetup. The text is fixed wording, while several icons take their
 * numbers from the current game through LiveCount. A change to a rule therefore has to be made in
 * the effect, in the wording and in the icons, as nothing here derives one from the other.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of ORIGINAL COPY.</summary>
internal sealed partial class OriginalCopyCard
{
    /// <summary>
    /// The name belongs to the terrain hexes on which FillTanks stands the clone figures; the rule
    /// texts show the same spaces as a sprite.
    /// </summary>
    public override string GetTerrainName() => "CLONING TANK";

    /// <summary>
    /// Only the rules card has two sides. Its guarded arm answers for the front with the running
    /// rules, and the next arm catches the back with the setup steps that DoSetup carries out; the
    /// other cards give the same text for either side. The numbers are written out, so a change to
    /// CloneCount or WakingPower alters the icons but not the \"5 clones\" and \"3 or more power\"
    /// printed here. Sections and the ruled line only join paragraphs, so their order is the
    /// reading order. A kind without an arm gives an empty text.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front => string.Join(RULE_IMAGE_HR,
            "While its card is in the cloning area, clones cannot be damaged or targeted by attacks. The cloning area is an out-of-play area. Each card in the cloning area is unaffected by any game effect unless it is specifically targeted.",
            "Whenever a clone in the cloning area has 3 or more power on it, discard all power from that card and place that card in the threat area of the fighter with the least cards in their threat area. If all 5 clones are ever in play (not the cloning area), the fighters lose.",
            "<b>Activate:</b> For each active objective, place 1 power on a card in the cloning area that has a copy of \"Vandal Serum\" attached to it. Each fighter chooses 1 different enemy that is nearest to an inactive objective and moves that enemy 3 spaces toward the nearest inactive objective. Then, flip each inactive objective token in a space with an enemy."),
        CardRef.StageRules => string.Join("\n",
            "Place each objective token (inactive side up) in its matching objective space. Then, create the cloning area above the stage play area by following these steps:",
            "1. Remove all copies of \"Vandal Serum\" from the stage deck and set them in a stack near in the cloning area. This is the serum supply.",
            "2. Choose 5 minions figures (of the same type) from an out-of-play enemy deck; these enemies are clones. Place 1 clone figure in each of the <sprite=4/> spaces, and place each clone's enemy card in the cloning area (with starting defense tokens as normal).",
            "Remove \"Computer Terminals\" from the stage deck and put it into play in the stage area. Shuffle the stage deck."),
        CardRef.ComputerTerminals => Sections(
            "When an objective token is flipped to its active side, attach 1 copy of \"Vandal Serum\" from the serum supply to a clone in the cloning area (limit 1 \"Vandal Serum\" per clone). If unable to, add 1 power to a clone with a \"Vandal Serum\" attached.",
            "<b>Interact:</b> Flip an active objective in your space to choose 1 clone. That clone attacks any enemy, then return 1 copy of \"Vandal Serum\" attached to it to the serum supply."),
        CardRef.VandalSerum => Sections(
            "If this card would be discarded from an enemy card in a fighter's threat area, the attached enemy is defeated instead.",
            "After attached enemy is defeated, discard all damage from it, gain each defense token from it, and return it to the cloning area (placing the corresponding figure in the nearest <sprite=4/> space)."),
        CardRef.AcceleratedMutation => Sections(
            "Place 1 power on each enemy card in the cloning area that has a copy of \"Vandal Serum\" attached.",
            "If this effect placed less than 2 power, draw 1 stage card."),
        CardRef.DeadlySecurityProtocols => Sections(
            "Each fighter within 2 range of an objective space must discard 1 defense token or suffers 3 general damage.",
            "Each enemy within 1 range of an objective space gains 1 random defense token."),
        CardRef.RegenerativeTests => Sections(
            "Each clone in play heals 3 damage and gains 2 random defense tokens.",
            "If no clones are in play, each clone in the cloning area with an attached \"Vandal Serum\" gains 1 power and 2 random defense tokens."),
        CardRef.DirectiveProgrammingAccess => Sections(
            "Place this card in the stage play area.",
            "<b>Interact:</b> If you are in an objective space, you may remove 1 power from each clone in the cloning area, then choose 1 clone in play and perform any or all of the following while controlling that clone:\n • Move up to 3 spaces.\n • Attack an engaged figure.\n • Choose 1 adjacent fighter to draw 2 cards.\nThen, discard this card."),
        CardRef.ExperimentalSerums => Sections(
            "Attach this to the minion in play with the most damage. Then, that minion heals 4 damage.",
            "If no minion is play, discard this card and draw 1 stage card.",
            "Attached minion gains + 1 attack value and deals +1 direct damage each time it attacks."),
        CardRef.DevotedSubjects => Sections(
            "The boss gains 1 random defense token for each clone in play (not in the cloning area).",
            "If there are no clones in play, place 1 power on each clone with a \"Vandal Serum\" attached."),
        _ => "",
    };

    /// <summary>
    /// Icons read from left to right as a short form of the rule text, with OpDivider between
    /// separate rules and OpNext between a cause and its result. The side is not looked at here, so
    /// the back of the rules card has the same icons as its front. Counts are passed as functions,
    /// which lets LiveCount read the game when it needs the number. The progress bar shows clones
    /// that have left the cloning area: with five clones and three waiting, 5 - 3 = 2 of 5. A kind
    /// without an arm falls back to the base class.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "Active Clones:", LiveCount(() => CloneCount - WaitingClones.Count, 0), CloneCount), new(OpDivider),
            new(Effect.Ongoing), new(Power, $"{WakingPower}"), new(OpNext), new(OpText, "Add Clone"), new(OpDivider),
            new(Power, $"+{LiveCount(() => ActiveObjectives.Count, 1)}", Green, Effect.Activate), new(OpNext),
            new(Move, "3*"), new(OpNext), new(ObjectiveInactive, "*"),
        ],
        CardRef.ComputerTerminals =>
        [
            new(OpText, "Clone", Effect.Interact), new(AttackWhite, $"{LiveCount(GetCloneAttackDice, 0)}", Green),
            new(OpNext), new(OpText, "Return"),
        ],
        CardRef.VandalSerum => [new(Effect.Ongoing), new(OpText, "Defeated Clone"), new(OpNext), new(DefenseBlank, "+")],
        CardRef.AcceleratedMutation => [new(Power, "+1*"), new(OpNext), new(CardBlank, "+1*")],
        CardRef.DeadlySecurityProtocols =>
        [
            new(DefenseBlank, "-1", Red), new(OpOr), new(DamageGeneral, "3"), new(OpDivider), new(DefenseBlank, "+1"),
        ],
        CardRef.RegenerativeTests =>
        [
            new(OpText, "Clones:"), new(Health, "+3"), new(OpNext), new(DefenseBlank, "+2"), new(OpDivider),
            new(OpText, "No Clones:"), new(Power, "+1"), new(OpNext), new(DefenseBlank, "+2"),
        ],
        CardRef.DirectiveProgrammingAccess =>
        [
            new(Power, "-1", Effect.Interact), new(OpDivider),
            new(OpText, "Clone:"), new(Move, "3"), new(AttackWhite), new(CardBlank, "+2"),
        ],
        CardRef.ExperimentalSerums =>
        [
            new(Effect.Ongoing), new(AttackWhite, "+1"), new(DamageDirect, "+1"), new(OpDivider), new(Health, "+4"),
        ],
        CardRef.DevotedSubjects =>
        [
            new(DefenseBlank, $"+{LiveCount(() => GetClones().Count, 1)}", Green), new(OpNext),
            new(Power, $"+{LiveCount(() => SerumClones.Count, 1)}", Green),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// The first clone speaks for the whole group, because the clones are one minion type in
    /// different colours and the icon has room for a single number. With no clone, or a token
    /// without a character, the chain of null checks ends in 0.
    /// </summary>
    private int GetCloneAttackDice() => GetClones().FirstOrDefault()?.GetCharacter()?.GetAttackDiceCount() ?? 0;
}
