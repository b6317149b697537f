namespace Ostrovane.Art;

/// <summary>Every sound of the game, made from the recipe under its resource path.</summary>
internal static class Sounds
{
    private static readonly Lazy<RecipeBook> Book = new(() => new RecipeBook(ArtFiles.Lines("sounds.txt")));

    public static IEnumerable<string> Paths => Book.Value.Paths;

    public static void Register() =>
        Resources.Add(path => path.StartsWith("Audio/", StringComparison.Ordinal) ? new AudioClip(path, Render(path)) : null);

    /// <summary>The book is opened for the first sound that is made: the first picture need not wait for it.</summary>
    private static IEnumerable<float[]?> Render(string path)
    {
        foreach (var step in Book.Value.Render(path))
            yield return step;
    }
}
