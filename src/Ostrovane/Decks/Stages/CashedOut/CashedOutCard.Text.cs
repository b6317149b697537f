/*
 * Supplies the subtitles, rule texts and icons shown for the stage's cards. The wording is fixed,
 * while some icons carry numbers obtained through LiveCount from the active objectives or from the
 * power on THE HOUSE. Cards that share the rule about flipping the farthest table also share one
 * text constant and one icon list. None of this changes the game: the effects are coded in the
 * reveal, activation and interaction methods, and a changed rule needs its text and icons changed
 * as well.
 */
using static Ostrovane.Model.RuleIcon.IconType;
using static Ostrovane.Model.RuleIcon.TextColor;
using Effect = Ostrovane.Model.RuleIcon.EffectType;

namespace Ostrovane.Decks;

/// <summary>What is printed on the cards of CASHED OUT.</summary>
internal sealed partial class CashedOutCard
{
    /// <summary>
    /// Used by BLIND BET, LOOSE CHIPS and ARMED DEALERS, the events whose reveal methods call
    /// FlipFarthestObjectiveFromBoss when no table is active.
    /// </summary>
    private const string FlipFarthestText = "If there are no active objectives, flip the objective token farthest from the boss.";

    /// <summary>
    /// THE HOUSE is chosen by kind and not by card type, because PIT BOSS is of type Special too
    /// and must keep the subtitle of the base class.
    /// </summary>
    public override string GetSubtitle(bool front) => Kind == CardRef.TheHouse ? "STAGE CONDITION" : base.GetSubtitle(front);

    /// <summary>
    /// Only the rules card reads differently on its two sides: the front holds the rules of play
    /// and the back the setup. The arm with "when front" must stay above the plain StageRules arm,
    /// which would otherwise catch both sides. The limit of 10 power is written out in the text of
    /// THE HOUSE, so it does not follow a change of LossPower.
    /// </summary>
    public override string GetRuleText(bool front) => Kind switch
    {
        CardRef.StageRules when front =>
            "Each time the boss or a pit boss moves into an inactive objective token's space, flip that objective." + RULE_IMAGE_HR + Sections(
            "<b>Activate:</b> The boss and each pit boss moves 3 spaces toward the nearest inactive objective.",
            "<b>Interact:</b> Flip an active objective in your space to its inactive side to gain up to 3 power from \"The House\" and search the loot deck and discard pile for 1 copy of \"Cash\" to gain."),
        CardRef.StageRules =>
            "Place each objective token on the map in its indicated space, inactive side up. Remove \"The House\" from the stage deck and put into play in the stage play area. Each fighter removes 1 copy of \"Frightened Gambler\" from the stage deck and puts it in their threat area. Shuffle the stage deck.",
        CardRef.TheHouse =>
            "<b>Activate:</b> Place 1 power on this card for each active objective in play. Then, if there is 10 or more power on this card, the fighters lose.",
        CardRef.PitBoss => Sections(
            "Search the enemy deck and discard pile for a Minion card and choose a fighter to draw that card. Then, attach this card to that minion (or any minion if all minions were already in play). Shuffle the enemy deck.",
            "Attached minion is treated as a pit boss, and is affected by the <b>Activate</b> effect on the stage reference card."),
        CardRef.BlindBet =>
            "Each fighter chooses a type: tactic, attack, or ability. Then each fighter shuffles their deck and reveals the top X cards of their deck (X equals the number of active objectives). Each fighter takes each revealed card matching their chosen type into their hand. Discard each other revealed card."
            + FlipFarthestText,
        CardRef.LooseChips => Sections(
            "Each fighter chooses and discards 2 defense tokens or 1 card they control. Each fighter that does not places 1 power on \"The House.\"",
            FlipFarthestText),
        CardRef.CollateralDamage => Sections(
            "Each fighter must discard all defense tokens from each \"Frightened Gambler\" in their threat area or discard 1 card from their hand or fighter play area for each copy of \"Frightened Gambler\" in their threat area.",
            "If no copy of \"Frightened Gambler\" is in play, 1 fighter searches the stage deck for 1 copy of \"Frightened Gambler\" and puts it into play. Shuffle the stage deck."),
        CardRef.ArmedDealers => Sections("Each fighter suffers 1 direct damage for each active objective.", FlipFarthestText),
        CardRef.FrightenedGambler => Sections(
            "A fighter must place this card in their threat area.",
            "Each time you suffer any amount of damage, you must discard 1 defense token from this card or discard this card and place 1 power on \"The House.\"",
            "<b>Activate:</b> You may move any number of your defense tokens to this card. Then, if you are on a fighter start space and there are 3 defense tokens on this card you may shuffle it back into the stage deck and remove 1 power from \"The House.\""),
        _ => "",
    };

    /// <summary>
    /// The side is ignored for the cards listed here, so the back of the rules card has the same
    /// icons as its front. The first icon shows the power of THE HOUSE against LossPower, and reads
    /// 0 while that card is not in play. Other numbers, such as the "3" for movement and the "+3"
    /// for power, are fixed labels that repeat the arguments in ActivateStageRules and
    /// InteractStageRules.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => Kind switch
    {
        CardRef.StageRules =>
        [
            new(ProgressRed, "The House:", LiveCount(() => TheHouse?.GetPower() ?? 0, 0), LossPower), new(OpDivider),
            new(OpText, "Bosses:", Effect.Activate), new(Move, "3"), new(OpText, "to"), new(ObjectiveInactive), new(OpDivider),
            new(ObjectiveActive, Effect.Interact), new(OpText, "to Inactive"), new(OpNext), new(OpDivider),
            new(Power, "+3"), new(OpText, " "), new(OpText, "from House"), new(OpNext), new(OpText, "Cash"),
        ],
        CardRef.TheHouse => [new(Power, $"+{LiveActiveCount}", Green, Effect.Activate)],
        CardRef.PitBoss => [new(Effect.Ongoing), new(OpText, "Boss on Stage Rules")],
        CardRef.BlindBet => [new(CardBlank, $"+{LiveActiveCount}", Green), .. FlipFarthestIcons],
        CardRef.LooseChips =>
            [new(DefenseBlank, "-2", Red), new(OpOr), new(CardDiscard, "-1", Red), new(OpOr), new(Power, "+1", Red), .. FlipFarthestIcons],
        CardRef.CollateralDamage =>
        [
            new(OpText, "Gamblers:"), new(DefenseBlank, "-All"), new(OpOr), new(CardDiscard, "-1", Red), new(OpOr), new(CardBlank, "+1", Red),
        ],
        CardRef.ArmedDealers => [new(DamageDirect, $"{LiveActiveCount}", Green), new(OpNext), .. FlipFarthestIcons],
        CardRef.FrightenedGambler =>
        [
            new(Effect.Ongoing), new(Wound), new(OpNext), new(DefenseBlank, "-1"), new(OpOr), new(Power, "+1", Red),
            new(OpDivider, Effect.Activate), new(DefenseBlank, "?"), new(OpText, "to Gambler"), new(OpDivider),
            new(DefenseBlank, "3"), new(HexBlank, "F"), new(OpNext), new(CardDiscard), new(Power, "-1", Red),
        ],
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// The count is passed as a function, so LiveCount decides whether to evaluate it. A result of
    /// 3 is printed as "+3" on THE HOUSE and BLIND BET, and as plain "3" on ARMED DEALERS, where it
    /// is damage and not a gain.
    /// </summary>
    private int LiveActiveCount => LiveCount(() => ActiveObjectives.Count, 1);

    /// <summary>
    /// The icon form of FlipFarthestText, so the two have to say the same. It is a property that
    /// builds a new list on each read, and the cards that use it spread its icons into their own
    /// lists.
    /// </summary>
    private static List<RuleIcon> FlipFarthestIcons =>
        [new(OpDivider), new(ObjectiveActive, "X"), new(OpNext), new(ObjectiveInactive), new(OpText, "to Active")];
}
