/*
 * Supplies the wording for both sides of the Megan challenge card. GetRuleText looks up the
 * Briefing for the current Part and passes on which side is wanted. Time limits in the goals are
 * plain words here; Judge enforces them separately, with IsEnemyTurn for "this turn", Round > 1
 * for "this round" and Round > 2 for the second round. A changed limit therefore needs both edits.
 */
namespace Ostrovane.Frontend;

/// <summary>The goals and hints of MASTERING MEGAN.</summary>
internal sealed partial class MeganChallengeCard
{
    /// <summary>
    /// The order follows MeganPuzzles.Parts, so the third entry describes OverTheGuard and is
    /// judged by case 3. The first string of an entry is the goal, the rest are hints. Several
    /// hints state facts of the position: the second entry promises two Smoke Bombs on top of the
    /// loot deck, which holds only while ThreeCrowbars stacks them first. Rearranging a puzzle can
    /// make its hints untrue without any error.
    /// </summary>
    private static readonly Briefing[] Briefings =
    [
        new("Defeat all fresh recruits on the board this turn.",
            "Picking up an objective on the Revod Evavevod stage costs 1 defense, but it does not require performning interact action.",
            "You can exhaust, feint and discard cards without losing the rest of your movement.",
            "Similar to many of the other challenges, loot will be an important part of the solution. "
                + "However, you don't draw loot when defeating fresh recruits."),
        new("Pick up 3 objectives this turn.",
            "Choosing which Crowbar objective to pick up second is important to completing this challenge.",
            "You will need to use the objectives that you pick up.",
            "You have Stage Dive in play, which provides a bonus to all of your attacks.",
            "The top 2 cards of the loot deck are Smoke Bombs, which can each be used to move up to 3 spaces."),
        new("Defeat Juan this turn.",
            "Juan has On Alert in play, which you will need to be careful to work around.",
            "Placing Megan adjacent to Juan, instead of moving, will not trigger On Alert.",
            "Juan has little health remaining, but he does have defense that you will have to account for."),
        new("Reduce the fresh recruit supply to 0 by the end of the second round.",
            "Maximizing Demoralizing Finisher will be important in reducing the fresh recruit supply.",
            "Spawning fresh recruits and defeating the blue objective also reduce the fresh recruit supply. "
                + "Activate on the True Underdog and Stage Rules cards can both spawn fresh recruits in a round.",
            "Every fresh recruit that is defeated will be returned to the fresh recruit supply.",
            "You are very low on health, so you will need to gain defense to survive Juan's Flintlock Carbine. "
                + "Position carefully to avoid a second shot and being in the attack range of the many fresh recruits."),
        new("Defeat all minions this round.",
            "Juan has Human Shields in play, which you can use damage minions out of your range.",
            "Lucille's ongoing effect to prevent direct damage will be a problem, if you don't prioritize defeating her.",
            "This challenge lasts for an entire round, so you need to be prepared to survive Juan and his "
                + "Flintlock Carbine on the enemy turn.",
            "The \"Mastering\" challenge series are designed to cover the variety of effects available on each fighter's cards, "
                + "so carefully consider effects that you haven't had to use yet."),
        new("Defeat all enemies this turn, including the fresh recruits, minions and Juan.",
            "Lucille is a high priority target again. Her lack of starting kick defense makes her particularly vulnerable to Megan.",
            "Timing Tiger Azules' attack and maximizing the impact of his throw will be important. "
                + "Don't defeat the target you plan to throw.",
            "Juan has On Alert in play again. Moving Juan towards you is another way to avoid triggering On Alert."),
    ];

    /// <summary>
    /// Subtracting 1 maps part 1 to the first entry. A part outside 1 to 6 finds no entry, the
    /// null-conditional call is skipped and the card shows an empty string.
    /// </summary>
    public override string GetRuleText(bool front) => Briefings.ElementAtOrDefault(Part - 1)?.GetText(front) ?? "";
}
