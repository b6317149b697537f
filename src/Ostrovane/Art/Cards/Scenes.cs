/*
 * Reads scenes.txt into a table at the first use and serves titles and texts from it by key.
 */
namespace Ostrovane.Art;

/// <summary>The pictures of scenes.txt, by deck and kind, such as "Fighters/Kyoryu/1".</summary>
internal static class Scenes
{
    /// <summary>
    /// Read runs once; should it throw, the same exception comes back at each later use.
    /// </summary>
    private static readonly Lazy<Dictionary<string, (string Title, string Text)>> Texts = new(Read);

    public static IEnumerable<string> Keys => Texts.Value.Keys;

    public static FightScene? Find(string key) => Texts.Value.TryGetValue(key, out var scene) ? new(key, scene.Title, scene.Text) : null;

    private static Dictionary<string, (string Title, string Text)> Read()
    {
        var texts = new Dictionary<string, (string Title, string Text)>();
        string deck = "", key = "";
        foreach (var line in ArtFiles.Lines("scenes.txt").SkipWhile(line => !line.StartsWith('#')).Where(line => line.Length > 0))
        {
            // After "# Fighters/Kyoryu", a line "1 Title" opens the key "Fighters/Kyoryu/1", and
            // lines that start with a space add to its text, space included. A key that comes
            // twice throws.
            if (line.StartsWith('#'))
                deck = line[2..];
            else if (line.StartsWith(' '))
                texts[key] = (texts[key].Title, texts[key].Text + line);
            else if (line.Split(' ', 2) is [var kind, var title])
                texts.Add(key = $"{deck}/{kind}", (title, ""));
        }
        return texts;
    }
}
