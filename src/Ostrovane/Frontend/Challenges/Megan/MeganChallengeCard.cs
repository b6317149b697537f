/*
 * Tracks and judges the six Megan parts from what is on the board and in the stage's play area.
 * The count properties and GetFreshRecruitSupply are recomputed on each call and feed both the
 * progress icons and Judge, so the two agree without stored state. Part selects the case in each
 * switch.
 */
namespace Ostrovane.Frontend;

/// <summary>MASTERING MEGAN: puzzles against THE CARTEL on REVOD EVAVEVOD.</summary>
internal sealed partial class MeganChallengeCard : ChallengeCard
{
    public MeganChallengeCard(GameManager gameManager, int id)
        : base(gameManager, id)
    {
    }

    public MeganChallengeCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    /// <summary>
    /// Counts the board's special tokens by the type RevodEvavevodCard, not by who owns them.
    /// </summary>
    private int Recruits => _board.GetSpecialTokens(typeof(RevodEvavevodCard)).Count;

    /// <summary>A defeated boss still counts: his token stays on the board.</summary>
    private int Enemies => _board.GetEnemyTokens().Count;

    public override ChallengesManager.ChallengeId GetChallenge() => ChallengesManager.ChallengeId.Megan;

    public override string GetFighterResourceName() => "Megan";

    /// <summary>
    /// The supply lives on the FreshRecruits card of the stage. If that card is not in the play
    /// area the result is 0, the same value that part 4 accepts as its goal.
    /// </summary>
    public int GetFreshRecruitSupply() =>
        _gameManager.GetStage().GetCardsInPlayArea().OfType<RevodEvavevodCard>()
            .FirstOrDefault(card => card.GetRef() == (int)RevodEvavevodCard.CardRef.FreshRecruits)?.GetRecruitSupply() ?? 0;

    /// <summary>
    /// The back has no icons. Totals repeat the set-up by hand: SevenAtOnce places 7 recruits, so
    /// with 2 left part 1 shows 5 of 7.
    /// </summary>
    public override List<RuleIcon>? GetRuleIcons(bool front) => !front ? null : Part switch
    {
        1 => Progress("Defeat all fresh recruits:", () => 7 - Recruits, 7),
        2 => Progress("Pick up 3 objectives:", () => ObjectivesHeld, 3),
        3 => Progress("Defeat Juan:", () => Boss.GetWounds(), 18),
        4 => Progress("Fresh recruit supply to 0:", () => 30 - GetFreshRecruitSupply(), 30),
        5 => Progress("Defeat all minions:", () => 4 - Minions, 4),
        6 => Progress("Defeat all enemies:", () => 10 - Enemies, 10),
        _ => base.GetRuleIcons(front),
    };

    /// <summary>
    /// Null lets play go on. In part 6 the remaining 1 is the boss's own token: JUAN down with
    /// Enemies at 3 fails immediately, at 1 it succeeds, provided the enemy turn has not begun.
    /// </summary>
    protected override Verdict? Judge() => Part switch
    {
        1 when IsEnemyTurn => new(Recruits == 0,
            "All fresh recruits were defeated.", $"{Recruits} fresh recruit{(Recruits == 1 ? " was" : "s were")} not defeated."),
        2 when IsEnemyTurn => new(ObjectivesHeld >= 3,
            $"{ObjectivesHeld} objectives were picked up.", $"Only {ObjectivesHeld} objectives were picked up."),
        3 when IsEnemyTurn || Boss.GetHealth() <= 0 => new(!IsEnemyTurn, "JUAN has been defeated.", "JUAN has not been defeated."),
        4 when Round > 2 => new(GetFreshRecruitSupply() == 0, $"The fresh recruit supply is {GetFreshRecruitSupply()}."),
        5 when Round > 1 => JudgeMinions(),
        6 when IsEnemyTurn || Boss.GetHealth() <= 0 && Enemies > 0 =>
            new(!IsEnemyTurn && Enemies == 1, "All enemies have been defeated.", "Not all enemies have been defeated."),
        _ => null,
    };
}
