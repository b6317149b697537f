namespace Ostrovane.Game;

/// <summary>The file with the number of completed parts of each challenge.</summary>
internal sealed class ChallengesSaveData
{
    public const string FILE_NAME = "Challenges.json";

    public int[] _completedParts = [];

    public ChallengesSaveData()
    {
    }

    public ChallengesSaveData(ChallengesManager challenges) => _completedParts = challenges.GetAllCompletedParts();

    public static ChallengesSaveData? Load() => SaveFile.ReadOrSetAside<ChallengesSaveData>(FILE_NAME);

    public void Persist() => SaveFile.Write(FILE_NAME, this);
}
