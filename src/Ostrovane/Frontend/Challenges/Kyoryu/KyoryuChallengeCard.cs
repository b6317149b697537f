/*
 * Tracks and judges the six Kyoryu parts. GetRuleIcons and Judge both switch on Part and read the
 * live state through inherited members, so nothing is stored here. The totals and deadlines are
 * written out by hand and have to agree with KyoryuPuzzles and the goal texts.
 */
namespace Ostrovane.Frontend;

/// <summary>MASTERING KYORYU: puzzles against THE BROTHERHOOD on ROZO RAZIDOVAR.</summary>
internal sealed partial class KyoryuChallengeCard : ChallengeCard
{
    public KyoryuChallengeCard(GameManager gameManager, int id)
        : base(gameManager, id)
    {
    }

    public KyoryuChallengeCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public override ChallengesManager.ChallengeId GetChallenge() => ChallengesManager.ChallengeId.Kyoryu;

    public override string GetFighterResourceName() => "Kyoryu";

    /// <summary>
    /// Totals of minion parts match the set-up: LastBreath places 4, so with one left the count is
    /// 4 - 1 = 3 of 4. Part 3 counts wounds taken, hence the red bar.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => !front ? null : Part switch
    {
        1 => Progress("Hold 2 objectives:", () => ObjectivesHeld, 2),
        2 => Progress("Defeat all minions:", () => 4 - Minions, 4),
        3 => Progress("Survive:", () => Fighter.GetWounds(), 20, RuleIcon.IconType.ProgressRed),
        4 => Progress("Defeat Dmitri:", () => Boss.GetWounds(), 20),
        5 => Progress("Defeat all minions:", () => 5 - Minions, 5),
        6 => Progress("Defeat all enemies:", () => 5 - Minions, 5),
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Null means undecided. In part 6 DMITRI must not fall before the last minion: his defeat in
    /// round 1 with one minion left gives a failed verdict at once.
    /// </summary>
    protected override Verdict? Judge() => Part switch
    {
        1 when Round > 1 => new(ObjectivesHeld >= 2, "KYORYU is holding 2 objectives.", "KYORYU is not holding 2 objectives."),
        2 when Round > 2 => JudgeMinions(),
        3 when Round > 1 || Fighter.GetHealth() <= 0 => new(Round > 1, "KYORYU survived.", "KYORYU was defeated."),
        4 when Round > 1 || Boss.GetHealth() <= 0 => new(Round == 1, "DMITRI has been defeated.", "DMITRI has not been defeated."),
        5 when IsEnemyTurn => JudgeMinions(),
        6 when Round > 1 || Boss.GetHealth() <= 0 =>
            new(Round == 1 && Minions == 0, "All enemies have been defeated.", "Not all enemies have been defeated."),
        _ => null,
    };
}
