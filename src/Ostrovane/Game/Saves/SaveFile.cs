using System.Text.Json;
using System.Text.Json.Serialization;

namespace Ostrovane.Game;

/// <summary>
/// The JSON files that players keep, in the data folder. Each is written whole or not at all. A disk that fails never
/// stops the game: <see cref="FileTroubles"/> keeps what the player must be told.
/// </summary>
internal static partial class SaveFile
{
    private static FileTroubles Troubles => FileTroubles.GetInstance();

    public static string GetPath(string name) => Path.Combine(Host.Current.DataFolder, name);

    public static bool Exists(string name) => File.Exists(GetPath(name));

    /// <summary>The record as JSON text, its public fields under their declared names.</summary>
    public static string ToJson<T>(T record) => JsonSerializer.Serialize(record, typeof(T), Records.Default);

    public static T FromJson<T>(string text) where T : class
        => (T?)JsonSerializer.Deserialize(text, typeof(T), Records.Default) ?? throw new JsonException("The text holds no record.");

    /// <summary>Writes an empty game to nowhere, on any thread. The first real save then finds the writer ready and holds up no frame.</summary>
    public static void Rehearse() => ToJson(new GameSaveData { _characters = [new() { _deck = new() }], _cards = [new()] });

    /// <returns>Whether the file now holds the record.</returns>
    public static bool Write<T>(string name, T record) => Change(name, path =>
    {
        var newPath = path + ".new";
        Directory.CreateDirectory(Host.Current.DataFolder);
        using (var file = File.Create(newPath))
        {
            file.Write(JsonSerializer.SerializeToUtf8Bytes(record, typeof(T), Records.Default));
            // Else a power cut can leave the new name on an empty file.
            file.Flush(flushToDisk: true);
        }
        File.Move(newPath, path, overwrite: true);
    });

    public static void Delete(string name) => Change(name, path =>
    {
        if (File.Exists(path))
            File.Delete(path);
    });

    /// <summary>The record of the file, or null when there is none. Fails when it cannot be read.</summary>
    public static T? Read<T>(string name) where T : class
        => Exists(name) ? FromJson<T>(File.ReadAllText(GetPath(name))) : null;

    /// <summary>What the file gives, or null when there is none or it cannot be used. An unusable file is kept under another name.</summary>
    /// <param name="isSound">Whether the game can take over all that the record holds.</param>
    public static T? ReadOrSetAside<T>(string name, Predicate<T>? isSound = null) where T : class
    {
        try
        {
            var record = Read<T>(name);
            return record == null || isSound == null || isSound(record) ? record : throw new JsonException("No game writes these values.");
        }
        catch (JsonException exception)
        {
            SetAside(name, exception);
        }
        catch (Exception exception) when (IsDiskFailure(exception))
        {
            Troubles.AddUnopened(name, exception);
        }
        return null;
    }

    private static bool Change(string name, Action<string> change)
    {
        var isChanged = false;
        try
        {
            if (!Troubles.IsUnopened(name))
            {
                change(GetPath(name));
                isChanged = true;
            }
        }
        catch (Exception exception) when (IsDiskFailure(exception))
        {
            Host.Current.DebugLog($"{name} cannot be written.\n{exception}");
        }
        Troubles.SetSaved(name, isChanged);
        return isChanged;
    }

    public static bool CanOpen(string name)
    {
        try
        {
            File.OpenRead(GetPath(name)).Dispose();
            return true;
        }
        catch (Exception exception) when (IsDiskFailure(exception))
        {
            return false;
        }
    }

    /// <summary>Keeps an unusable file beside the one that will replace it.</summary>
    public static void SetAside(string name, Exception reason)
    {
        var number = 1;
        string keptName;
        do
            keptName = $"{Path.GetFileNameWithoutExtension(name)}.unreadable{number++}{Path.GetExtension(name)}";
        while (Exists(keptName));

        try
        {
            File.Move(GetPath(name), GetPath(keptName));
            Troubles.AddSetAside(name, keptName, reason);
        }
        catch (Exception exception) when (IsDiskFailure(exception))
        {
            Troubles.AddUnopened(name, exception);
        }
    }

    private static bool IsDiskFailure(Exception exception) => exception is IOException or UnauthorizedAccessException;

    // A key that no record has, or has twice, is a damaged one: what it held would be lost unnoticed.
    [JsonSourceGenerationOptions(
        IncludeFields = true, RespectNullableAnnotations = true, AllowDuplicateProperties = false,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow)]
    [JsonSerializable(typeof(GameSaveData))]
    [JsonSerializable(typeof(AchievementsSaveData))]
    [JsonSerializable(typeof(ChallengesSaveData))]
    [JsonSerializable(typeof(SettingsSaveData))]
    [JsonSerializable(typeof(StoriesSaveData))]
    private sealed partial class Records : JsonSerializerContext;
}
