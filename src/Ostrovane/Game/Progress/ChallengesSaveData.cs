/*
 * Carries the completed part counts between ChallengesManager and Challenges.json, with one number
 * per challenge in the order of ChallengeId.
 */
using System.Text.Json.Serialization;

namespace Ostrovane.Game;

/// <summary>The file with the number of completed parts of each challenge.</summary>
internal sealed class ChallengesSaveData
{
    public const string FILE_NAME = "Challenges.json";

    [JsonRequired] public int[] _completedParts = [];

    public ChallengesSaveData()
    {
    }

    public ChallengesSaveData(ChallengesManager challenges) => _completedParts = challenges.GetAllCompletedParts();

    public static ChallengesSaveData? Load() => SaveFile.ReadOrSetAside<ChallengesSaveData>(FILE_NAME, record => record.IsSound());

    public void Persist() => SaveFile.Write(FILE_NAME, this);

    /// <summary>
    /// Zip stops at the shorter list, so missing or surplus counts do not fail the check. With
    /// limits 8, 6, 6 the counts 8, 7 fail, because 7 is more than 6.
    /// </summary>
    private bool IsSound() => _completedParts.Zip(ChallengesManager.NumberOfParts, (done, all) => done >= 0 && done <= all).All(fits => fits);
}
