/*
 * Sorts lines of text into dictionaries, then renders a path from them on demand. A path with a
 * score is left to that score; otherwise the items of its recipe go one by one through a
 * Synthesizer into a single track, which then gets the treatments of its family and is mastered.
 * Synthesizer and Score come back to the book for the parts they need. Rendering runs only while
 * the caller enumerates: null marks a finished step, and the last element holds the samples.
 */
namespace Ostrovane.Engine;

/// <summary>All sounds of a game as text: a recipe for each path, and what the recipes share. The text tells how it is read.</summary>
public sealed class RecipeBook
{
    /// <summary>
    /// Recipes stay text until they are rendered, so a malformed one fails there and not while the
    /// book is loaded.
    /// </summary>
    private readonly Dictionary<string, string> _recipes = [];
    private readonly Dictionary<string, Item[]> _parts = [];
    private readonly Dictionary<string, Item> _profiles = [];
    private readonly Dictionary<string, float[]> _lists = [];
    private readonly Dictionary<string, Item[]> _families = [];
    private readonly Dictionary<string, Score> _scores = [];

    public RecipeBook(IEnumerable<string> lines)
    {
        Score? score = null;
        foreach (var line in lines.Where(line => line.Length > 0 && line[0] != '#'))
        {
            if (line.Split(" : ", 2) is not [var head, var text])
                throw new FormatException($"The line \"{line}\" names nothing.");
            switch (head.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                case ["part", var name]:
                    _parts[name] = Item.ReadAll(text);
                    break;
                case ["profile", var name]:
                    _profiles[name] = Item.ReadAll(text)[0];
                    break;
                case ["ratios" or "vowel", var name]:
                    _lists[name] = ReadList(text);
                    break;
                case ["family", var beginning]:
                    _families[beginning] = Item.ReadAll(text);
                    break;
                case ["score", var path]:
                    _scores[path] = score = new Score(this, path, Item.ReadAll(text)[0]);
                    break;
                // Rows join the score read last, and bars and plays join its last row, so the
                // lines must come in that order.
                case ["row", var part]:
                    score!.AddRow(part, Item.ReadAll(text)[0]);
                    break;
                case ["bar", var letter]:
                    score!.AddBar(letter[0], text);
                    break;
                case ["play"]:
                    score!.Play(text);
                    break;
                // Any other head is a path as a whole, even a keyword with the wrong number of
                // words. A repeated path replaces the earlier recipe.
                default:
                    _recipes[head] = text;
                    break;
            }
        }
    }

    public IEnumerable<string> Paths => _recipes.Keys.Concat(_scores.Keys);

    /// <summary>Makes the sound with that path in short steps, of which the last gives its samples: none when there is no recipe.</summary>
    public IEnumerable<float[]?> Render(string path) =>
        _scores.TryGetValue(path, out var score) ? score.Render() : _recipes.TryGetValue(path, out var recipe) ? Render(path, Item.ReadAll(recipe)) : [[]];

    internal Item[] Part(string name) => _parts[name];

    internal Item Profile(string name) => _profiles[name];

    internal float[] Vowel(string name) => _lists[name];

    /// <summary>The ratios of that name, or those in the text itself.</summary>
    internal float[] Ratios(string text) => _lists.GetValueOrDefault(text) ?? ReadList(text);

    /// <summary>What all sounds have in common whose paths begin alike: a level, and treatments.</summary>
    internal Item[] Family(string path) =>
        _families.Where(family => path.StartsWith(family.Key, StringComparison.Ordinal)).MaxBy(family => family.Key.Length).Value;

    private IEnumerable<float[]?> Render(string path, Item[] items)
    {
        var synthesizer = new Synthesizer(this);
        // The longest matching beginning wins: "a/b" goes before "a/" for "a/b/c". A path without
        // a family throws here, since MaxBy has nothing to choose from.
        var family = Family(path);
        var setting = new Setting(1, 1, null, Chance.Seed(path));
        using var track = new Track(0);
        for (var place = 0; place < items.Length; place++)
        {
            synthesizer.Add(track, items[place], setting with { Seed = Chance.Seed(setting.Seed, place) });
            yield return null;
        }
        // Treatments work on the whole mix, so they wait until all items are in. The first family
        // item is left out because it holds the level.
        foreach (var treatment in family[1..])
            synthesizer.Add(track, treatment, setting);
        // Both levels are decibels and add up: a family at -20 and an own g of 3 aim at -17.
        var own = items.FirstOrDefault(item => item.Name == "level")?.Number("g") ?? 0;
        yield return Mastering.Finish(track, family[0].Number("level") + own);
    }

    private static float[] ReadList(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Curve.Number)];
}
