namespace Ostrovane.Art;

/// <summary>The pictures of scenes.txt, by deck and kind, such as "Fighters/Kyoryu/1".</summary>
internal static class Scenes
{
    private static readonly Lazy<Dictionary<string, string>> Texts = new(Read);

    public static IEnumerable<string> Keys => Texts.Value.Keys;

    public static FightScene? Find(string key) => Texts.Value.TryGetValue(key, out var text) ? new(key, text) : null;

    private static Dictionary<string, string> Read()
    {
        var texts = new Dictionary<string, string>();
        string deck = "", key = "";
        foreach (var line in ArtFiles.Lines("scenes.txt").SkipWhile(line => !line.StartsWith('#')).Where(line => line.Length > 0))
        {
            if (line.StartsWith('#'))
                deck = line[2..];
            else if (line.StartsWith(' '))
                texts[key] += line;
            else
                texts.Add(key = $"{deck}/{line.Split(' ')[0]}", "");
        }
        return texts;
    }
}
