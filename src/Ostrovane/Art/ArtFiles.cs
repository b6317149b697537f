using System.Globalization;

namespace Ostrovane.Art;

/// <summary>The text files that lie beside the code of the pictures, and the words in them and in paths.</summary>
internal static class ArtFiles
{
    public static IEnumerable<string> Lines(string name)
    {
        using var stream = typeof(ArtFiles).Assembly.GetManifestResourceStream(name)!;
        using var reader = new StreamReader(stream);
        while (reader.ReadLine() is { } line)
            yield return line;
    }

    /// <summary>The lines under each heading ("# name"). What precedes the first one, or follows "== ", is for the reader.</summary>
    public static Dictionary<string, List<string>> Sections(string name)
    {
        var sections = new Dictionary<string, List<string>>();
        List<string> section = [];
        foreach (var line in Lines(name).Where(line => line.Length > 0 && !line.StartsWith("== ", StringComparison.Ordinal)))
        {
            if (line.StartsWith("# ", StringComparison.Ordinal))
                sections.Add(line[2..], section = []);
            else
                section.Add(line);
        }
        return sections;
    }

    /// <summary>
    /// The cards of a file by deck and kind, as in "Fighters/Kyoryu/3". Under a deck's heading each has a line with its kind and
    /// a name; the indented lines below that are its text.
    /// </summary>
    public static Dictionary<string, (string Name, string Text)> Cards(string name)
    {
        var cards = new Dictionary<string, (string Name, string Text)>();
        foreach (var (deck, lines) in Sections(name))
            foreach (var (index, line) in lines.Index().Where(row => !IsIndented(row.Item)))
            {
                var words = line.Split(' ');
                var text = string.Concat(lines.Skip(index + 1).TakeWhile(IsIndented)).Trim();
                cards.Add($"{deck}/{words[0]}", (string.Join(' ', words[1..]), text));
            }
        return cards;

        static bool IsIndented(string line) => line.StartsWith(' ');
    }

    /// <summary>What follows the beginning of a name, as "3" in "Art3"; null if the name begins otherwise.</summary>
    public static string? After(this string name, string beginning) =>
        name.StartsWith(beginning, StringComparison.Ordinal) ? name[beginning.Length..] : null;

    public static float Number(string word) => float.Parse(word, CultureInfo.InvariantCulture);

    public static bool IsNumber(string word) => char.IsAsciiDigit(word[^1]) && !char.IsAsciiLetter(word[0]);

    /// <summary>A point written as "12,34".</summary>
    public static Vector Point(string word) => word.Split(',') is [var x, var y] ? (Number(x), Number(y)) : throw new FormatException(word);
}
