/*
 * Stores the wording of the eight training parts and returns the text for the side of the card
 * being shown. Each Briefing pairs one goal with its hints, and GetRuleText finds the right one
 * through the part number. The table's order is the link to the rest of the challenge: the
 * switches in GetRuleIcons and Judge, and the positions in BasicsPuzzles, follow the same
 * sequence. The words decide nothing themselves, since winning and failing are settled in Judge.
 */
namespace Ostrovane.Frontend;

/// <summary>The goals and hints of BASIC TRAINING.</summary>
internal sealed partial class BasicsChallengeCard
{
    /// <summary>
    /// Entries stand in part order, so inserting or moving one shifts the text of those after it
    /// away from their goals and positions. The first argument is the goal and each further one a
    /// hint. Long hints are joined with +, because a comma there would split them into two hints
    /// with a divider between: part 3 has four literals after its goal but only two hints. Targets
    /// such as 20 health, 6 power and 3 crates are repeated as literals in GetRuleIcons, so a
    /// changed goal needs the same change there and in Judge.
    /// </summary>
    private static readonly Briefing[] Briefings =
    [
        new("Complete this turn with no minions on the board.",
            "Anastasia will spawn when you start your turn (during the threat phase), "
                + "so you need to defeat her to complete this challenge. You need to move towards her, to be in range with your attacks.",
            "If you move over a crate token, you will draw a loot card.",
            "You can attack Anastasia by performing the Channel Tempest action on your fighter card.",
            "You can also attack Anastasia by playing the attack card, Eye of the Storm, from your hand.",
            "After defeating Anastasia, you must draw a card to complete your turn and this challenge."),
        new("Complete this turn with no wounds (20 health) and at least 2 defense.",
            "In challenge mode, all random effects, including dice rolls, have predetermined results, "
                + "so you won't be able to defeat Anastasia by attacking her and getting a lucky dice roll.",
            "You gain 2 defense by performing the defend action.",
            "There are no healing options available in this challenge, so the easiest solution is to distance yourself from Anastasia, "
                + "so she doesn't damage you during the react phase. Read Anastasia's card to see her threat range.",
            "There is an alternate solution where you can finish your turn with 3 defense, if you can find it."),
        new("Pick up the objective and hold it through the end of this turn.",
            "To pick up a Weapons Cache objective, you need to your fighter to be in the same space as the objective token and interact "
                + "with it. Interact will cost your action step for the turn.",
            "If you are wounded while holding an Weapons Cache objective, and you do not have any defense to spend, "
                + "you will drop the objective."),
        new("Complete this turn charged.",
            "Your fighter automatically becomes charged when your power reaches the charge value on the fighter card (6 for Kyoryu). "
                + "This will reduce your power by the charge value.",
            "You can gain power by performing the Channel Tempest action on Kyoryu's fighter card. Since you gain 1 power per Tactic card "
                + "in your play area, playing Ora Bakudan before performing Channel Tempest will maximize your power.",
            "A common way to gain power with any fighter is to spend defense blocking an attack.",
            "One of the ways you gain defense is by rolling guard results on your white attack dice."),
        new("Heal Kyoryu and complete this turn with no wounds (20 health).",
            "During your turn, you may perform any feint effects specified on cards in your play area. "
                + "This doesn't cost an action, but it does discard the card.",
            "Loot cards provide a variety of benefits. Open a crate to draw one that can heal wounds.",
            "After healing all of your wounds, make sure you are out of range of your threats, "
                + "so you aren't wounded during the react phase.",
            "You can move 3 additional spaces on your turn by performing the sprint action."),
        new("Remove 3 crate tokens from the board this turn.",
            "Read the loot cards that you draw, as they will be important for completing this challenge.",
            "You won't be able to defeat Boris this round, so you will need to find another way to get around "
                + "him or move him out of the way.",
            "If you spend 1 or 2 of your movement points and then play a card from your hand or perform an action on a card in play, "
                + "the rest of your movement points will be lost. "
                + "However, you can exhaust, feint and discard cards without losing the rest of your movement."),
        new("Pick up the objective and hold it through the end of this round.",
            "Save your action to pick up the objective.",
            "There is no limit to the number of cards your can feint on your turn.",
            "It is often a good idea to open crates when possible. "
                + "However, you need to consider the opportunity cost, if your movement is needed to achieve other goals.",
            "Don't assume that you should always block an attack when you have the matching defense. "
                + "Sometimes retaining some of your defense will be more important than gaining power and preventing wounds."),
        new("Defeat all minions this turn.",
            "You can perform the exhaust effect specified on cards in your play area at any time, "
                + "as long as they cards aren't already exhausted. This doesn't cost an action, but the card becomes exhausted. "
                + "Your exhausted cards reset at the start of your next turn.",
            "You can feint a card after exhausting it, but you cannot exhaust a card after feinting it because "
                + "it will have been discarded.",
            "All of your attacks benefit from the ongoing effect granted by the Weapons Cache objective.",
            "The order that you attack the minions and which effect is used to attack each minion are both important."),
    ];

    /// <summary>
    /// Part counts from 1 and the table from 0, hence the subtraction: card id 6 is part 7 and
    /// reads index 6, the goal of holding the objective through the round. A part beyond either end
    /// of the table gives null and so an empty text, not an exception. The front joins the goal
    /// with the loot check and the help line; the back joins the hints alone, so part 1 shows five
    /// hints with four dividers.
    /// </summary>
    public override string GetRuleText(bool front) => Briefings.ElementAtOrDefault(Part - 1)?.GetText(front) ?? "";
}
