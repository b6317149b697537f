using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>The tree of all objects, with what runs on them every frame.</summary>
public sealed class Scene
{
    /// <summary>Screens are designed for this many units; a wider or higher window shows more.</summary>
    public static readonly Vector DesignSize = (1334, 750);

    private readonly List<Component> _starting = [];
    private readonly List<(SceneObject Object, IUpdate Updated)> _updating = [];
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

    /// <summary>The eye cannot tell this screen's pixels apart.</summary>
    internal bool IsFine => PixelsPerUnit >= 2;

    public event Action? Resized;

    /// <summary>Grows with every change that can be seen.</summary>
    public int Revision => SceneObject.Revision;

    /// <summary>Something changes by itself in the next frame.</summary>
    public bool IsMoving =>
        _starting.Any(component => component.Object.IsVisible)
        || _routines.Any(routine => routine.Due <= Time.Now)
        || _updating.Any(updated => updated.Object.IsVisible);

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

    internal void AddUpdating(SceneObject sceneObject, IUpdate updated) => _updating.Add((sceneObject, updated));

    internal void StartRoutine(SceneObject owner, IEnumerator<float> steps)
    {
        var routine = new Routine(owner, steps);
        routine.StepIfDue();
        if (!routine.IsOver)
            _routines.Add(routine);
    }

    internal void StartComponents()
    {
        // Those of hidden objects wait here for long, and in most frames nothing is shown or hidden.
        if (_startedAt == SceneObject.TreeRevision)
            return;
        _startedAt = SceneObject.TreeRevision;
        var (count, hidden) = (_starting.Count, 0);
        for (var i = 0; i < count; i++)
        {
            var component = _starting[i];
            if (component.Object.IsVisible)
                Start(component);
            else if (!component.IsDestroyed)
                _starting[hidden++] = component;
        }

        // Those that have come meanwhile stay too.
        _starting.RemoveRange(hidden, count - hidden);
    }

    internal void RunRoutines(float seconds)
    {
        _updating.RemoveAll(updated => updated.Object.IsDestroyed);

        // What begins meanwhile is added at the end, and goes on in the next frame.
        for (int i = 0, count = _updating.Count; i < count; i++)
            if (_updating[i].Object.IsVisible)
                Host.Current.Guard((_updating[i].Updated, Seconds: seconds), static step => step.Updated.Update(step.Seconds));

        for (int i = 0, count = _routines.Count; i < count; i++)
            _routines[i].StepIfDue();
        _routines.RemoveAll(routine => routine.IsOver);
    }

    private void Start(Component component)
    {
        Host.Current.Guard(component, static starting => starting.Start());
        if (component is IUpdate updated)
            AddUpdating(component.Object, updated);
    }

    private sealed class Routine(SceneObject owner, IEnumerator<float> steps)
    {
        private double _lastStep = double.MinValue;

        public double Due { get; private set; }

        public bool IsOver { get; private set; }

        /// <summary>The next step belongs to a later frame, however soon it is due.</summary>
        public void StepIfDue()
        {
            var now = Time.Now;
            if (Due > now + 1e-6 || _lastStep >= now)
                return;
            (_lastStep, IsOver) = (now, true);
            if (!owner.IsDestroyed)
                Host.Current.Guard(this, static routine => routine.Step());
        }

        private void Step()
        {
            IsOver = !steps.MoveNext();
            Due = _lastStep + steps.Current;
        }
    }
}
