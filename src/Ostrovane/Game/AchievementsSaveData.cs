namespace Ostrovane.Game;

/// <summary>The file with the player's lasting progress. Values are stored under their member names.</summary>
internal sealed class AchievementsSaveData
{
    public const string FILE_NAME = "Achievements.json";
}
