namespace Ostrovane.Game;

/// <summary>The JSON files that players keep, in the data folder.</summary>
internal static class SaveFile
{
    public static string GetPath(string name) => Path.Combine(Host.Current.DataFolder, name);

    public static bool Exists(string name) => File.Exists(GetPath(name));

    public static void Delete(string name) => File.Delete(GetPath(name));

    /// <summary>The record as JSON text, its public fields under their declared names.</summary>
    public static string ToJson<T>(T record) => throw new NotImplementedException();

    public static T FromJson<T>(string text) => throw new NotImplementedException();

    /// <summary>Writes the record whole to a temporary file, then moves it into place.</summary>
    public static void Write<T>(string name, T record) => throw new NotImplementedException();

    /// <summary>The record of the file, or null when there is none. Fails when it cannot be read.</summary>
    public static T? Read<T>(string name) where T : class => throw new NotImplementedException();

    /// <summary>Like <see cref="Read"/>, but an unreadable file is kept under another name and reported; the answer is then null.</summary>
    public static T? ReadOrSetAside<T>(string name) where T : class => throw new NotImplementedException();
}
