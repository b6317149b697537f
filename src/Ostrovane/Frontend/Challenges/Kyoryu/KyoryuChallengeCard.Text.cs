/*
 * Supplies the wording for both sides of the Kyoryu challenge card. GetRuleText turns the current
 * Part into an index into one static table, and the Briefing found there picks the text for the
 * side asked for. The table is shared by all cards of this class and is only read here. It decides
 * nothing: progress and verdicts come from the switches in the other half of the class.
 */
namespace Ostrovane.Frontend;

/// <summary>The goals and hints of MASTERING KYORYU.</summary>
internal sealed partial class KyoryuChallengeCard
{
    /// <summary>
    /// Position in the array is the part number less one, in step with KyoryuPuzzles.Parts and the
    /// cases of GetRuleIcons and Judge. Inserting or swapping an entry here alone would pair a goal
    /// with the wrong puzzle. In each entry the goal comes first and the hints follow. Hints quote
    /// the set-up: the second speaks of 2 defense and 1 health because LastBreath gives one punch
    /// token, one kick token and health 1. Change such numbers in both places.
    /// </summary>
    private static readonly Briefing[] Briefings =
    [
        new("Pick up your second objective and keep hold of it through the end of this round.",
            "You can play, exhaust and feint the same card all in the same turn.",
            "You can resolve the same effect on different copies of the same card in the same turn.",
            "You can only have 1 copy of a unique tactic in play at a time.",
            "Anastasia and Boris have gear attached to them that you have to be careful to work around. "
                + "Defeating them will discard their gear."),
        new("Defeat all minions in 2 rounds.",
            "Kyoryu has access to multiple attacks that target multiple enemies.",
            "With only 2 defense and 1 health remaining, in addition to dealing damage, "
                + "you need to prioritize preventing damage in the react phase.",
            "You start the challenge carrying an objective, so your attacks will deal +1 damage.",
            "However, due to the ongoing effect on Drago's card, he always ignores 1 direct damage. "
                + "You can still defeat him with a single attack, but it requires extra effort (discarding his defense, "
                + "adding dice to the attack and dealing additional damage)."),
        new("Survive for 1 round.",
            "You need grapple defense to get away from Boris' grasp.",
            "To throw the grenade, you need to interact with it, which will cost your action for the turn.",
            "If you exhaust a minion, it will not activate in the react phase.",
            "Due to the ongoing effect on Drago's card, direct damage dealt to him is reduced by 1."),
        new("Defeat Dmitri this round.",
            "During the Rozo Razidovar stage turn, the enemy boss will attempt to move towards the nearest objective. If the nearest "
                + "objective is blocked by a figure, the boss will move to the next closest objective instead, if there is one.",
            "Some loot can be used outside of the fighter's turn.",
            "Skystrike does nothing if you are engaged when it is played.",
            "Anastasia's activation differs, depending on whether she is engaged or not."),
        new("Defeat all minions this turn.",
            "Using attack dice bonuses when attacking multiple targets acts as a multiplier for those bonuses. "
                + "If you use multiple bonuses on the same attack, they will stack.",
            "With sufficient power, Riding the Lightning can increase the effectiveness of multiple attacks.",
            "One key to this challenge is setting up and maximizing the effectiveness of Unleash the Storm, "
                + "even at the cost of maximizing the potential of Kanketsusen.",
            "If you are going to feint a card, try to use its other effects before the card is discarded."),
        new("Defeat all enemies this round, including Dmitri.",
            "Dmitri's Modified RPG-7 will target all enemies in range, including Dmitri. This can be used to your advantage.",
            "You can only feint a card on your turn, but you can exhaust a card at any time.",
            "If you defeat a minion out of turn, you will still collect loot. "
                + "But if a minion is defeated by the enemy or the stage, then you will not."),
    ];

    /// <summary>
    /// Part counts from 1, so part 1 reads index 0 and part 6 index 5. ElementAtOrDefault yields
    /// null for an index below zero or past the end, so part 0 or 7 gives an empty text instead of
    /// an exception.
    /// </summary>
    public override string GetRuleText(bool front) => Briefings.ElementAtOrDefault(Part - 1)?.GetText(front) ?? "";
}
