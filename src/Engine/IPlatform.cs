namespace Ostrovane.Engine;

/// <summary>What only the program around the engine can do. The default answers for a host without a window.</summary>
public interface IPlatform
{
    string Clipboard { get; set; }

    /// <summary>Diagonal of the screen; that of a desktop where nobody can tell.</summary>
    float ScreenInches => 24;

    void OpenUrl(string url);

    void Quit();
}

/// <summary>A host without a window: the clipboard is its own, and links lead nowhere.</summary>
public sealed class NoPlatform : IPlatform
{
    public string Clipboard { get; set; } = "";

    public void OpenUrl(string url)
    {
    }

    public void Quit()
    {
    }
}
