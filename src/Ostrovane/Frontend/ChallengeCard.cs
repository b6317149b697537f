namespace Ostrovane.Frontend;

/// <summary>The goal of one part of a challenge: it tells after every step whether the part is decided.</summary>
internal abstract class ChallengeCard : CardModel
{
    public enum ChallengeResult { Continue, Success, Failed }

    protected ChallengeCard(GameManager gameManager, int id)
        : base(gameManager, id, CardType.Challenge, true)
    {
    }

    protected ChallengeCard(GameManager gameManager, GameSaveData.CardSaveData saveData)
        : base(gameManager, saveData)
    {
    }

    public virtual ChallengesManager.ChallengeId GetChallenge() => ChallengesManager.ChallengeId.Basics;
    public virtual string GetFighterResourceName() => "Kyoryu";
    public virtual ChallengeResult CheckChallengeResult(ref string reason) => ChallengeResult.Continue;
    public virtual bool CheckSuccessCriteria(bool victory, ref string reason) => CheckChallengeResult(ref reason) == ChallengeResult.Success;
}
