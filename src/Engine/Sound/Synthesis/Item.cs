namespace Ostrovane.Engine;

/// <summary>One item of a recipe: a name, keys with their values, and perhaps the profile of who sings it.</summary>
internal sealed class Item
{
    private readonly Dictionary<string, string> _values = [];

    private Item(string text)
    {
        foreach (var word in text.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            if (word.IndexOf('=') is > 0 and var sign)
                _values[word[..sign]] = word[(sign + 1)..];
            else if (Name.Length == 0)
                Name = word;
            else
                Singer = word;
        }
    }

    public string Name { get; } = "";

    public string? Singer { get; }

    public static Item[] ReadAll(string text) => [.. text.Split(';').Select(item => new Item(item))];

    public string? Text(string key) => _values.GetValueOrDefault(key);

    public float Number(string key, float usual = 0) => Text(key) is { } text ? Curve.Number(text) : usual;

    /// <summary>A gain that is written in decibels, as a factor.</summary>
    public float Gain(string key, float usual = 0) => Decibels.ToFactor(Number(key, usual));
}
