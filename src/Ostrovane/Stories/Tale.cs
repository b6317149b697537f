using System.Text;

namespace Ostrovane.Stories;

/// <summary>
/// The prologues and epilogues of a story, from the text file beside its rules. A heading names the scenes that the text
/// below it serves: "# 2A" is a prologue, "# 2A won" an epilogue, and "# 3A lost, 3B lost" one that two parts share.
/// </summary>
internal sealed class Tale
{
    private readonly Dictionary<string, StringBuilder> _scenes = [];

    /// <summary>A story without a file has nothing to tell.</summary>
    public Tale(string story)
    {
        using var stream = typeof(Tale).Assembly.GetManifestResourceStream($"Tales/{story}.txt");
        using var reader = new StreamReader(stream ?? Stream.Null);
        var text = new StringBuilder();
        while (reader.ReadLine() is { } line)
        {
            if (!line.StartsWith('#'))
            {
                text.Append(line).Append('\n');
                continue;
            }

            text = new StringBuilder();
            foreach (var scene in line[1..].Split(',', StringSplitOptions.TrimEntries))
                _scenes.Add(scene, text);
        }
    }

    public string Prologue(string part) => Scene(part);

    public string Epilogue(string part, bool success) => Scene($"{part} {(success ? "won" : "lost")}");

    private string Scene(string name) => _scenes.GetValueOrDefault(name)?.ToString().Trim() ?? "";
}
