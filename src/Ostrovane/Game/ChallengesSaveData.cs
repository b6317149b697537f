namespace Ostrovane.Game;

/// <summary>The file with the number of completed parts of each challenge.</summary>
internal sealed class ChallengesSaveData
{
    public const string FILE_NAME = "Challenges.json";

    public int[] _completedParts = [];
}
