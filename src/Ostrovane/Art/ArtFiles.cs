namespace Ostrovane.Art;

/// <summary>The text files that lie beside the code of the pictures.</summary>
internal static class ArtFiles
{
    public static IEnumerable<string> Lines(string name)
    {
        using var stream = typeof(ArtFiles).Assembly.GetManifestResourceStream(name)!;
        using var reader = new StreamReader(stream);
        while (reader.ReadLine() is { } line)
            yield return line;
    }
}
