/*
 * Measures and judges the training parts by reading the fighter, the board and the round afresh
 * each time. GetRuleIcons shows how far the player has come, and Judge gives the verdict that
 * CheckChallengeResult turns into success, failure or going on.
 */
namespace Ostrovane.Frontend;

/// <summary>BASIC TRAINING: short exercises for KYORYU, one rule at a time.</summary>
internal sealed partial class BasicsChallengeCard : ChallengeCard
{
    public BasicsChallengeCard(GameManager gameManager, int id)
        : base(gameManager, id)
    {
    }

    public BasicsChallengeCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Assumes that five crates were laid out, so 2 left on the board means 3 removed. Only part 6
    /// uses it.
    /// </summary>
    private int CratesRemoved => 5 - _board.GetLootTokens().Count;

    public override ChallengesManager.ChallengeId GetChallenge() => ChallengesManager.ChallengeId.Basics;

    public override string GetFighterResourceName() => "Kyoryu";

    /// <summary>
    /// Part 2 scores one point for each half of its goal. Part 4 shows 6 once charged, because
    /// charging spends the power.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => !front ? null : Part switch
    {
        1 => Progress("Defeat all minions:", () => Boss.GetDeck().GetDiscardedCards().Count, 1),
        2 => Progress("No wounds and 2 defense:", () => (Fighter.GetDefense() > 1 ? 1 : 0) + (Fighter.GetWounds() == 0 ? 1 : 0), 2),
        3 => Progress("Hold 1 objective:", () => Math.Min(ObjectivesHeld, 1), 1),
        4 => Progress("Charged:", () => Fighter.IsCharged() ? 6 : Fighter.GetPower(), 6),
        5 => Progress("No wounds:", () => Fighter.GetHealth(), 20),
        6 => Progress("Remove 3 crates:", () => CratesRemoved, 3),
        7 => Progress("Hold 1 objective:", () => ObjectivesHeld, 1),
        8 => Progress("Defeat all minions:", () => 3 - Minions, 3),
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Most parts wait for the turn's end. Part 6 can be won earlier, at the third crate; reaching
    /// the enemy turn undecided means failure.
    /// </summary>
    protected override Verdict? Judge() => Part switch
    {
        1 or 8 when IsEnemyTurn => JudgeMinions(),
        2 when IsEnemyTurn => JudgeDefense(),
        3 when IsEnemyTurn => JudgeObjective(),
        4 when IsEnemyTurn => new(Fighter.IsCharged(), "KYORYU is charged.", "KYORYU is not charged."),
        5 when IsEnemyTurn => new(Fighter.GetWounds() == 0, "KYORYU has no wounds.", "KYORYU is wounded."),
        6 when IsEnemyTurn || CratesRemoved >= 3 => new(!IsEnemyTurn, "3 crate tokens were removed.", "3 crate tokens were not removed."),
        7 when Round > 1 => JudgeObjective(),
        _ => null,
    };

    /// <summary>
    /// Wounds are tested first, so no amount of defense can outweigh them; the last arm takes 0 or
    /// 1 defense.
    /// </summary>
    private Verdict JudgeDefense() => Fighter.GetDefense() switch
    {
        _ when Fighter.GetWounds() > 0 => new(false, "KYORYU is wounded."),
        2 => new(true, "KYORYU has no wounds and 2 defense."),
        > 2 and var defense => new(true, $"KYORYU has no wounds and {defense} defense. Impressive!"),
        var defense => new(false, $"KYORYU has {defense} defense."),
    };

    private Verdict JudgeObjective() => new(ObjectivesHeld > 0, "KYORYU is holding an objective.", "KYORYU is not holding an objective.");
}
