using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Ostrovane.Stories;

/// <summary>
/// The prologues and epilogues of a story, from the text file beside its rules. A heading names the scenes that the text
/// below it serves: "# 2A" is a prologue, "# 2A won" an epilogue, and "# 3A lost, 3B lost" one that two parts share.
/// </summary>
/// <remarks>
/// A boss can also be one of a team's heroes. The one whom the team then meets is his double, and "# 2A with Dmitri" is what
/// the hero has to say about that, at the end of the prologue.
/// </remarks>
internal sealed class Tale
{
    private readonly Dictionary<string, StringBuilder> _scenes = [];
    private readonly List<string> _heroes;

    /// <summary>A story without a file has nothing to tell.</summary>
    /// <param name="heroes">The names of the team's fighters.</param>
    public Tale(string story, List<string> heroes)
    {
        _heroes = heroes.ConvertAll(name => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(name.ToLowerInvariant()));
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

    public string Prologue(string part) =>
        string.Join("\n\n", _heroes.Select(hero => Scene($"{part} with {hero}")).Where(aside => aside != "").Prepend(Told(part)));

    public string Epilogue(string part, bool success) => Told($"{part} {(success ? "won" : "lost")}");

    private string Told(string scene) => _heroes.Aggregate(Scene(scene), NameDouble);

    /// <summary>Where the text first names a hero, it says "the other Juan".</summary>
    private static string NameDouble(string text, string hero)
    {
        if (Regex.Match(text, $@"\b(?:[Tt]he )?{hero}\b") is not { Success: true } name)
            return text;

        var opensSentence = text[..name.Index].TrimEnd(' ', '"') is "" or [.., '.' or '!' or '?' or '\n'];
        return $"{text[..name.Index]}{(opensSentence ? "The" : "the")} other {hero}{text[(name.Index + name.Length)..]}";
    }

    private string Scene(string name) => _scenes.GetValueOrDefault(name)?.ToString().Trim() ?? "";
}
