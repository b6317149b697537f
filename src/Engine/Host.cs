namespace Ostrovane.Engine;

/// <summary>
/// All that lives as long as the program or one test: scene, clock, chance, data folder and singletons.
/// Each thread has its own, so that tests run side by side.
/// </summary>
public sealed class Host : IDisposable
{
    [ThreadStatic]
    private static Host? _current;

    private readonly Dictionary<Type, object> _singletons = [];
    private readonly SynchronizationContext? _outerContext = SynchronizationContext.Current;

    public Host(int seed, string dataFolder, IPlatform? platform = null)
    {
        _current = this;
        Random = new GameRandom(seed);
        Decoration = new GameRandom(~seed);
        DataFolder = dataFolder;
        Platform = platform ?? new NoPlatform();
        SynchronizationContext.SetSynchronizationContext(Clock);
        Scene = new Scene();
        Input = new Input(Scene);
    }

    public static Host Current => _current ?? throw new InvalidOperationException("No host runs on this thread.");

    public Clock Clock { get; } = new();

    public Scene Scene { get; }

    public Input Input { get; }

    /// <summary>The chance that decides the game.</summary>
    public GameRandom Random { get; }

    /// <summary>The chance of what is only seen or heard: a change to an animation changes no seeded game.</summary>
    public GameRandom Decoration { get; }

    public string DataFolder { get; }

    public IPlatform Platform { get; }

    public AudioMixer Audio { get; } = new();

    /// <summary>The running game, if any. Waits that begin without one are never aborted.</summary>
    public Session? Session { get; set; }

    /// <summary>Failures that nobody was there to receive, for the developer.</summary>
    public event Action<string>? DebugLogged;

    /// <summary>The last chance to save.</summary>
    public event Action? Quitting;

    public void DebugLog(string text) => DebugLogged?.Invoke(text);

    /// <summary>Runs what must not stop the frame: its failure goes to the debug log.</summary>
    public void Guard(Action action) => Guard(action, static call => call());

    /// <summary>The same without a new closure each time, for what happens thousands of times.</summary>
    internal void Guard<T>(T subject, Action<T> action)
    {
        try
        {
            action(subject);
        }
        catch (Exception exception)
        {
            DebugLog(exception.ToString());
        }
    }

    public string NewGuid() => Random.Guid();

    /// <summary>What is asked for mostly lies right below the root.</summary>
    public SceneObject? Find(string name) => Scene.Root.Children.FirstOrDefault(part => part.Name == name) ?? Scene.Root.Find(name);

    /// <summary>The host's one object of this type, made at the first call.</summary>
    public T Singleton<T>(Func<T> create) where T : class
    {
        if (_singletons.TryGetValue(typeof(T), out var existing))
            return (T)existing;

        var created = create();
        _singletons[typeof(T)] = created;
        return created;
    }

    /// <summary>Forgets a singleton; the next call reads its file again.</summary>
    public void Drop<T>() where T : class => _singletons.Remove(typeof(T));

    /// <summary>One step of everything: input, starts, routines, due tasks and calls.</summary>
    public void Frame(float seconds)
    {
        Clock.Advance(seconds);
        Input.Flush();
        Scene.StartComponents();
        Scene.RunRoutines(seconds);
        Clock.RunDue();
        Audio.Update(seconds);
    }

    /// <summary>The program is about to end.</summary>
    public void Quit()
    {
        if (Quitting != null)
            Guard(Quitting);
    }

    /// <summary>Seconds until something will happen without the player; 0 while anything moves, null for never.</summary>
    public double? SecondsUntilNextFrame()
    {
        if (Scene.IsMoving)
            return 0;
        var task = Clock.NextDue - Clock.Now;
        var routine = Scene.NextRoutine - Clock.Now;
        double?[] all = [task, routine, Audio.SecondsUntilUpdate];
        return all.Min() is { } next ? Math.Max(0, next) : null;
    }

    public void Dispose()
    {
        Session?.End();
        Scene.Root.Destroy();
        SynchronizationContext.SetSynchronizationContext(_outerContext);
        if (_current == this)
            _current = null;
    }
}
