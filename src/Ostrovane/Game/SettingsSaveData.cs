namespace Ostrovane.Game;

/// <summary>The file with the player's settings.</summary>
internal sealed class SettingsSaveData
{
    public const string FILE_NAME = "Settings.json";
}
