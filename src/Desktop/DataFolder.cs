namespace Ostrovane.Desktop;

/// <summary>The folder of saves, settings and screenshots, by the platform's convention. One running game has it for itself.</summary>
internal sealed class DataFolder : IDisposable
{
    private readonly FileStream _lock;

    private DataFolder(string path)
    {
        FullPath = Directory.CreateDirectory(path).FullName;
        _lock = new FileStream(Path.Combine(FullPath, "lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
    }

    public string FullPath { get; }

    /// <summary>Why nothing can be kept: a folder that goes with the program then takes the place of the player's.</summary>
    public string? Problem { get; private init; }

    /// <summary>Null while another running game uses the folder.</summary>
    public static DataFolder? Open()
    {
        var parent = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        var path = Path.Combine(parent, "Ostrovane");
        try
        {
            return new DataFolder(path);
        }
        catch (IOException) when (IsWritable(path))
        {
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return new DataFolder(Directory.CreateTempSubdirectory("Ostrovane").FullName) { Problem = exception.Message };
        }
    }

    public void Dispose()
    {
        _lock.Dispose();
        if (Problem != null)
            Directory.Delete(FullPath, recursive: true);
    }

    private static bool IsWritable(string path)
    {
        try
        {
            File.Create(Path.Combine(path, "trial"), 1, FileOptions.DeleteOnClose).Dispose();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }
}
