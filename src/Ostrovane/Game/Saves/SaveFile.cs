using System.Text.Json;

namespace Ostrovane.Game;

/// <summary>The JSON files that players keep, in the data folder. Each is written whole or not at all.</summary>
internal static class SaveFile
{
    private static readonly JsonSerializerOptions Options = new() { IncludeFields = true };

    public static string GetPath(string name) => Path.Combine(Host.Current.DataFolder, name);

    public static bool Exists(string name) => File.Exists(GetPath(name));

    public static void Delete(string name)
    {
        if (Exists(name))
            File.Delete(GetPath(name));
    }

    /// <summary>The record as JSON text, its public fields under their declared names.</summary>
    public static string ToJson<T>(T record) => JsonSerializer.Serialize(record, Options);

    public static T FromJson<T>(string text) where T : class
        => JsonSerializer.Deserialize<T>(text, Options) ?? throw new JsonException("The text holds no record.");

    public static void Write<T>(string name, T record)
    {
        var path = GetPath(name);
        var newPath = path + ".new";
        Directory.CreateDirectory(Host.Current.DataFolder);
        File.WriteAllText(newPath, ToJson(record));
        File.Move(newPath, path, overwrite: true);
    }

    /// <summary>The record of the file, or null when there is none. Fails when it cannot be read.</summary>
    public static T? Read<T>(string name) where T : class
        => Exists(name) ? FromJson<T>(File.ReadAllText(GetPath(name))) : null;

    /// <summary>What the file gives, or null when there is none or it cannot be used. An unusable file is kept under another name.</summary>
    public static T? ReadOrSetAside<T>(string name) where T : class
    {
        try
        {
            return Read<T>(name);
        }
        catch (Exception exception)
        {
            SetAside(name, exception);
            return null;
        }
    }

    /// <summary>Keeps an unusable file beside the one that will replace it, and reports why.</summary>
    private static void SetAside(string name, Exception reason)
    {
        var number = 1;
        string keptName;
        do
            keptName = $"{Path.GetFileNameWithoutExtension(name)}.unreadable{number++}{Path.GetExtension(name)}";
        while (Exists(keptName));

        Host.Current.DebugLog($"{name} cannot be read and is kept as {keptName}.\n{reason}");
        try
        {
            File.Move(GetPath(name), GetPath(keptName));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Host.Current.DebugLog($"{name} cannot be renamed.\n{exception}");
        }
    }
}
