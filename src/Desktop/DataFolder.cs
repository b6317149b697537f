namespace Ostrovane.Desktop;

/// <summary>Where saves, settings and screenshots live, by the platform's convention.</summary>
internal static class DataFolder
{
    public static string Find()
    {
        var parent = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        if (parent.Length == 0)
            parent = AppContext.BaseDirectory;
        return Directory.CreateDirectory(Path.Combine(parent, "Ostrovane")).FullName;
    }
}
