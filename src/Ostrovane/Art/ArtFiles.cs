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

    /// <summary>The lines under each heading ("# name"). What stands before the first one explains the file.</summary>
    public static Dictionary<string, List<string>> Sections(string name)
    {
        var sections = new Dictionary<string, List<string>>();
        List<string> section = [];
        foreach (var line in Lines(name).Where(line => line.Length > 0))
        {
            if (line.StartsWith("# ", StringComparison.Ordinal))
                sections.Add(line[2..], section = []);
            else
                section.Add(line);
        }
        return sections;
    }
}
