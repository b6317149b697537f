namespace Ostrovane.Game;

/// <summary>What has gone wrong with the player's files since the program started. The title screen tells each thing once.</summary>
internal sealed class FileTroubles
{
    private readonly List<string> _notices = [];
    private readonly List<string> _unsaved = [];
    private readonly HashSet<string> _unopened = [];

    /// <summary>The unsaved files of which the player was warned during play.</summary>
    private readonly HashSet<string> _warned = [];

    public static FileTroubles GetInstance() => Host.Current.Singleton(() => new FileTroubles());

    public void AddSetAside(string name, string keptName, Exception reason)
    {
        Host.Current.DebugLog($"{name} cannot be read and is kept as {keptName}.\n{reason}");
        _notices.Add($"Your {GetContent(name)} cannot be read. The damaged file has been kept as {keptName}, and a new one takes its place.");
    }

    public void AddUnopened(string name, Exception reason)
    {
        Host.Current.DebugLog($"{name} cannot be opened.\n{reason}");
        _unopened.Add(name);
        _notices.Add(
            $"Your {GetContent(name)} cannot be opened just now. {name} stays as it is: nothing is saved to it until you start the game again.");
    }

    /// <summary>Such a file holds more than this run knows of, and must stay as it is. A saved story game belongs to its story's file.</summary>
    public bool IsUnopened(string name) => _unopened.Contains(name == GameSaveData.STORY_FILE_NAME ? StoriesSaveData.FILE_NAME : name);

    /// <summary>Files are written whole, so one that is saved after all leaves nothing to tell.</summary>
    public void SetSaved(string name, bool isSaved)
    {
        _unsaved.Remove(name);
        if (isSaved)
            _warned.Remove(name);
        else
            _unsaved.Add(name);
    }

    /// <summary>What a player in the middle of a game must know; null while all is saved, or fails as he was told.</summary>
    public string? TakeWarning()
    {
        if (_warned.IsSupersetOf(_unsaved))
            return null;

        _warned.UnionWith(_unsaved);
        return $"{DescribeUnsaved()} You can play on, but what is not saved is lost when you quit.";
    }

    /// <summary>All that the player has not been told yet.</summary>
    public List<string> TakeNotices()
    {
        List<string> notices = [.. _notices];
        if (_unsaved.Count > 0)
            notices.Add(DescribeUnsaved());
        _notices.Clear();
        _unsaved.Clear();
        _warned.Clear();
        return notices;
    }

    private string DescribeUnsaved() =>
        $"Your {Enumerate(_unsaved.Select(GetContent))} could not be saved: {Enumerate(_unsaved)} cannot be written.";

    private static string GetContent(string name) => name switch
    {
        AchievementsSaveData.FILE_NAME => "achievements",
        ChallengesSaveData.FILE_NAME => "challenge progress",
        SettingsSaveData.FILE_NAME => "settings",
        StoriesSaveData.FILE_NAME => "story progress",
        GameSaveData.STORY_FILE_NAME => "story game",
        _ => "game",
    };

    private static string Enumerate(IEnumerable<string> words) =>
        words.ToArray() is [_, _, ..] all ? $"{string.Join(", ", all[..^1])} and {all[^1]}" : words.Single();
}
