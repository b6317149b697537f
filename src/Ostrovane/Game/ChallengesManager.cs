/*
 * Holds the fixed table of challenges and declares how they are started, judged and advanced. A
 * challenge is addressed by an int that stands for its ChallengeId, and the static arrays are read
 * by that position. The overloads without an id take none from the caller and so depend on the
 * manager's own state. Saved progress is optional at construction.
 */
namespace Ostrovane.Game;

/// <summary>The challenges: progress, the part being played, and whether it is won.</summary>
internal sealed class ChallengesManager
{
    /// <summary>
    /// The numbers 0, 1 and 2 are positions in the arrays below. Kyoryu is 1, which gives MASTERING
    /// KYORYU, 6 parts and difficulty 4.
    /// </summary>
    public enum ChallengeId { Basics, Kyoryu, Megan }

    /// <summary>
    /// A new challenge needs an entry at the same position in each of the four arrays. The field is
    /// readonly, but its elements can still be overwritten.
    /// </summary>
    public static readonly string[] DisplayNames = ["BASIC TRAINING", "MASTERING KYORYU", "MASTERING MEGAN"];
    public static readonly int[] NumberOfParts = [8, 6, 6];
    public static readonly int[] Difficulty = [1, 4, 4];
    public static readonly string[] MoreInfo = ["", "", ""];

    public ChallengesManager(GameManager gameManager, ChallengesSaveData? saveData) => throw new NotImplementedException();
    public static ChallengesManager GetInstance() => throw new NotImplementedException();
    public Task StartChallenge(int id, bool analytics) => throw new NotImplementedException();
    /// <summary>
    /// Adds the part to be played; the overload above leaves that choice to the manager.
    /// </summary>
    public Task StartChallenge(int id, int part, bool analytics) => throw new NotImplementedException();
    public Task RestartChallenge() => throw new NotImplementedException();
    public bool IsChallengeInProgress() => throw new NotImplementedException();
    public void ClearChallenge() => throw new NotImplementedException();
    public int GetCurrentChallenge() => throw new NotImplementedException();
    public int[] GetAllCompletedParts() => throw new NotImplementedException();
    public int GetAllCompletedPartsCount() => throw new NotImplementedException();
    /// <summary>
    /// Takes the id as an int, so a ChallengeId must be cast.
    /// </summary>
    public int GetCompletedParts(int id) => throw new NotImplementedException();
    public int GetNumberOfParts(int id) => throw new NotImplementedException();
    public int GetNumberOfParts() => throw new NotImplementedException();
    public bool IsComplete(int id) => throw new NotImplementedException();
    public bool IsComplete() => throw new NotImplementedException();
    public void ResetCompletedParts(int id) => throw new NotImplementedException();
    public void Persist() => throw new NotImplementedException();
    public string GetRefName(int id) => throw new NotImplementedException();
    public string GetDisplayName(int id) => throw new NotImplementedException();
    public string GetDisplayName() => throw new NotImplementedException();
    public string GetLogName() => throw new NotImplementedException();
    public void CheckChallengeResult() => throw new NotImplementedException();
    /// <summary>
    /// The reason is passed by ref, so the caller must assign it before the call and may find it
    /// changed afterwards.
    /// </summary>
    public bool CheckSuccessCriteria(bool victory, ref string reason) => throw new NotImplementedException();
    public void CompleteChallengePart() => throw new NotImplementedException();
    /// <summary>
    /// May give null, so a caller has to handle a part without a prepared game.
    /// </summary>
    public GameSaveData? LoadGameSaveData(int id, int part) => throw new NotImplementedException();
    public ChallengeCard CreateCard(int id, int part, bool register) => throw new NotImplementedException();
    public ChallengeCard CreateCard(int id) => throw new NotImplementedException();
    public ChallengeCard CreateCard(GameSaveData.CardSaveData saveData) => throw new NotImplementedException();
}
