namespace Ostrovane.Engine;

/// <summary>Pictures, sounds, texts and templates by path. The game says how each kind is made; each is made once.</summary>
public sealed class Resources
{
    private readonly Dictionary<(Type, string), object?> _loaded = [];
    private readonly Dictionary<Type, List<Func<string, object?>>> _makers = [];
    private readonly Dictionary<string, Func<SceneObject>> _templates = [];

    private static Resources Current => Host.Current.Singleton(() => new Resources());

    /// <summary>Adds a way to make resources of one type from their path; it answers null for paths that it does not know.</summary>
    public static void Add<T>(Func<string, T?> make) where T : class
    {
        if (!Current._makers.TryGetValue(typeof(T), out var makers))
            Current._makers[typeof(T)] = makers = [];
        makers.Add(make);
    }

    public static void AddTemplate(string path, Func<SceneObject> create) => Current._templates[path] = create;

    /// <summary>The resource, or null when nothing knows its path.</summary>
    public static T? Load<T>(string path) where T : class
    {
        var resources = Current;
        if (resources._loaded.TryGetValue((typeof(T), path), out var known))
            return (T?)known;

        var made = resources._makers.GetValueOrDefault(typeof(T))?.Select(make => make(path)).FirstOrDefault(resource => resource != null);
        resources._loaded[(typeof(T), path)] = made;
        return (T?)made;
    }

    public static string? Text(string path) => Load<string>(path);

    public static bool HasTemplate(string path) => Current._templates.ContainsKey(path);

    /// <summary>A new scene object from its template.</summary>
    public static SceneObject Create(string path) =>
        Current._templates.TryGetValue(path, out var create) ? create() : throw new ArgumentException($"There is no template \"{path}\".");

    /// <summary>Forgets a resource that may not be needed again soon.</summary>
    public static void Release<T>(string path) => Current._loaded.Remove((typeof(T), path));
}
