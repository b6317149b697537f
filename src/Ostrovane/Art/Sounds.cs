namespace Ostrovane.Art;

/// <summary>Every sound of the game, made from the recipe under its resource path.</summary>
internal static class Sounds
{
    private static readonly Lazy<RecipeBook> Book = new(() => new RecipeBook(ArtFiles.Lines("sounds.txt")));

    public static IEnumerable<string> Paths => Book.Value.Paths;

    public static void Register() => Resources.Add(path => Book.Value.Find(path));
}
