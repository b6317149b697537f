using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>The tree of all objects, with what runs on them every frame.</summary>
public sealed class Scene
{
    /// <summary>Screens are designed for this many units; a wider or higher window shows more.</summary>
    public static readonly Vector DesignSize = (1334, 750);

    private readonly List<Component> _starting = [];
    private readonly List<SceneObject> _updating = [];
    private readonly List<Component> _updatingComponents = [];
    private readonly List<Routine> _routines = [];
    private int? _startedAt;

    public Scene()
    {
        Root = new SceneObject { Name = "Scene", Size = DesignSize };
        Root.EnterScene();
    }

    public SceneObject Root { get; }

    /// <summary>Pixels of one canvas unit.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    public event Action? Resized;

    /// <summary>Grows with every change that can be seen.</summary>
    public int Revision => SceneObject.Revision;

    /// <summary>Something changes by itself in the next frame.</summary>
    public bool IsMoving =>
        _starting.Any(component => component.Object.IsVisible)
        || _routines.Any(routine => routine.Due <= Time.Now)
        || _updating.Any(updated => updated.IsVisible)
        || _updatingComponents.Any(component => component.Object.IsVisible);

    /// <summary>When the next waiting routine goes on.</summary>
    internal double? NextRoutine => _routines.Count == 0 ? null : _routines.Min(routine => routine.Due);

    internal Listing Shown { get; } = [];

    internal Listing InReach { get; } = new() { IsForHits = true };

    internal SpareTime SpareTime { get; } = new();

    /// <summary>Pictures that will be wanted soon, as large as they will be. They are listed and painted while the screen rests.</summary>
    public Queue<IEnumerable<Image>> Foreseen { get; } = [];

    /// <summary>The window's size in pixels.</summary>
    public SKSizeI Pixels { get; private set; } = new((int)DesignSize.X, (int)DesignSize.Y);

    /// <summary>The world's point under a pixel of the window.</summary>
    public Vector FromPixels(float x, float y) => ((x - Pixels.Width / 2f) / PixelsPerUnit, (Pixels.Height / 2f - y) / PixelsPerUnit);

    /// <summary>Fits the design into the window; what is left over makes the scene wider or higher.</summary>
    public void Resize(SKSizeI pixels)
    {
        Pixels = pixels;
        PixelsPerUnit = Math.Min(pixels.Width / DesignSize.X, pixels.Height / DesignSize.Y);
        Root.Size = (pixels.Width / PixelsPerUnit, pixels.Height / PixelsPerUnit);
        if (Resized != null)
            Host.Current.Guard(Resized);
    }

    internal void AddStarting(Component component)
    {
        _starting.Add(component);
        _startedAt = null;
    }

    internal void AddUpdating(SceneObject sceneObject) => _updating.Add(sceneObject);

    internal void StartRoutine(SceneObject owner, IEnumerator<float> steps)
    {
        var routine = new Routine(owner, steps);
        if (routine.Step())
            _routines.Add(routine);
    }

    internal void StartComponents()
    {
        // Those of hidden objects wait here for long, and in most frames nothing is shown or hidden.
        if (_startedAt == SceneObject.TreeRevision)
            return;
        _startedAt = SceneObject.TreeRevision;
        var waiting = _starting.ToArray();
        _starting.Clear();
        var hidden = 0;
        foreach (var component in waiting)
        {
            if (!component.IsDestroyed && !component.Object.IsVisible)
            {
                // Before those that have come meanwhile.
                _starting.Insert(hidden++, component);
                continue;
            }
            if (component.IsDestroyed)
                continue;
            Host.Current.Guard(component.Start);
            if (component is IUpdate)
                _updatingComponents.Add(component);
        }
    }

    internal void RunRoutines(float seconds)
    {
        _updating.RemoveAll(updated => updated.IsDestroyed);
        foreach (var updated in _updating.ToArray())
            if (updated.IsVisible)
                Update((IUpdate)updated, seconds);

        _updatingComponents.RemoveAll(component => component.IsDestroyed);
        foreach (var component in _updatingComponents.ToArray())
            if (component.Object.IsVisible)
                Update((IUpdate)component, seconds);

        foreach (var routine in _routines.ToArray())
            if (routine.IsDue && !routine.Step())
                _routines.Remove(routine);
    }

    private static void Update(IUpdate updated, float seconds) => Host.Current.Guard(() => updated.Update(seconds));

    private sealed class Routine(SceneObject owner, IEnumerator<float> steps)
    {
        private double _lastStep;

        public double Due { get; private set; }

        /// <summary>The next step belongs to a later frame, however soon it is due.</summary>
        public bool IsDue => Due <= Time.Now + 1e-6 && _lastStep < Time.Now;

        /// <summary>False when the routine has ended.</summary>
        public bool Step()
        {
            if (owner.IsDestroyed)
                return false;
            _lastStep = Time.Now;
            var goesOn = false;
            Host.Current.Guard(() => goesOn = steps.MoveNext());
            Due = Time.Now + steps.Current;
            return goesOn;
        }
    }
}
