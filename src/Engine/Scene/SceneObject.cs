using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>A named thing in the scene tree. Later children are in front.</summary>
public partial class SceneObject
{
    private readonly List<SceneObject> _children = [];

    /// <summary>Replaced when one is added, so that it can be walked while they act. Most objects have none.</summary>
    private Component[] _components = [];
    private bool _active = true;

    /// <summary>Grows when an object is shown, hidden, moved under another or destroyed.</summary>
    [field: ThreadStatic]
    internal static int TreeRevision { get; private set; }

    public string Name { get; set; } = "";

    /// <summary>Stays readable after the object is destroyed: running effects may still hold it.</summary>
    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children
    {
        get => _children;
        init
        {
            _children.EnsureCapacity(value.Count);
            for (var i = 0; i < value.Count; i++)
                Add(value[i]);
        }
    }

    public IReadOnlyList<Component> Components
    {
        get => _components;
        init
        {
            for (var i = 0; i < value.Count; i++)
                Add(value[i]);
        }
    }

    public bool IsDestroyed { get; private set; }

    public bool IsInScene { get; private set; }

    /// <summary>The object's own flag; it is seen only when all its parents are active too.</summary>
    public bool Active
    {
        get => _active && !IsDestroyed;
        set
        {
            if (_active == value)
                return;
            _active = value;
            TreeRevision++;
            MarkChanged();
        }
    }

    public bool IsVisible => Active && (Parent?.IsVisible ?? IsInScene);

    /// <summary>Opacity of the object and all below it.</summary>
    public float Alpha { get; set => Set(ref field, value); } = 1;

    public T Add<T>(T child, int? index = null) where T : SceneObject
    {
        if (child.IsDestroyed || IsDestroyed)
            return child;

        if (child.Parent != null)
        {
            child.MarkChanged();
            child.Parent._children.Remove(child);
        }
        child.Parent = this;
        TreeRevision++;
        _children.Insert(Math.Min(index ?? _children.Count, _children.Count), child);
        if (IsInScene && !child.IsInScene)
            child.EnterScene();
        child.MarkChanged();
        return child;
    }

    public void Add(Component component)
    {
        component.Attach(this);
        _components = [.. _components, component];
        Layer ??= component as Canvas;
        if (!IsInScene)
            return;
        component.Wake();
        Host.Current.Scene.AddStarting(component);
    }

    /// <summary>Moves the object under another parent and keeps its place on the screen.</summary>
    public void MoveTo(SceneObject parent)
    {
        var position = WorldPosition;
        parent.Add(this);
        WorldPosition = position;
    }

    public void MoveToFront() => Parent?.Add(this);

    public void MoveToBack() => Parent?.Add(this, 0);

    /// <summary>The object itself or its first component of this type.</summary>
    public T? Get<T>() where T : class
    {
        if (IsDestroyed)
            return null;
        if (this is T self)
            return self;
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    /// <summary>The nearest one on this object or above it.</summary>
    public T? InParents<T>() where T : class
    {
        for (var current = this; current != null; current = current.Parent)
            if (current.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>The first one on this object or below it.</summary>
    public T? InChildren<T>() where T : class
    {
        var found = Get<T>();
        for (var i = 0; found == null && i < _children.Count; i++)
            found = _children[i].InChildren<T>();
        return found;
    }

    /// <summary>All on this object and below it, hidden ones too, parents first.</summary>
    public IEnumerable<T> AllInChildren<T>() where T : class
    {
        var all = new List<T>();
        Collect(this);
        return all;

        void Collect(SceneObject from)
        {
            if (from.IsDestroyed)
                return;
            if (from is T self)
                all.Add(self);
            foreach (var component in from._components)
                if (component is T found)
                    all.Add(found);
            foreach (var child in from._children)
                Collect(child);
        }
    }

    public SceneObject? Find(string name)
    {
        if (IsDestroyed)
            return null;
        if (Name == name)
            return this;
        foreach (var child in _children)
            if (child.Find(name) is { } found)
                return found;
        return null;
    }

    public bool IsInside(SceneObject ancestor)
    {
        for (var current = this; current != null; current = current.Parent)
            if (current == ancestor)
                return true;
        return false;
    }

    public void Destroy()
    {
        if (IsDestroyed)
            return;
        Parent?._children.Remove(this);
        MarkDestroyed();
        TreeRevision++;
        MarkChanged();
    }

    public void DestroyChildren()
    {
        foreach (var child in _children.ToArray())
            child.Destroy();
    }

    /// <summary>Runs the steps until the object is destroyed: the first at once, each next after the seconds it yields (0: next frame).</summary>
    public void StartRoutine(IEnumerable<float> steps)
    {
        if (!IsDestroyed)
            Host.Current.Scene.StartRoutine(this, steps.GetEnumerator());
    }

    /// <summary>The one motion: calls back with 0 to 1 every frame for so many seconds, exactly 1 at the end.</summary>
    public void Animate(float seconds, Action<float> apply, Action? done = null)
    {
        StartRoutine(Steps());

        IEnumerable<float> Steps()
        {
            var start = Time.Now - 0.01;
            for (var elapsed = 0.01; elapsed < seconds; elapsed = Time.Now - start)
            {
                apply((float)(elapsed / seconds));
                yield return 0;
            }
            apply(1);
            done?.Invoke();
        }
    }

    /// <summary>The colour that fills the object's rectangle, when there is nothing else to paint.</summary>
    public virtual SKColor? Fill => null;

    /// <summary>The object's rectangle as <see cref="Paint"/> sees it.</summary>
    protected SKRect PaintBox => new(-Width / 2, -Height / 2, Width / 2, Height / 2);

    /// <summary>Draws the object itself: origin at the centre of its rectangle, y down, in canvas units.</summary>
    public virtual void Paint(SKCanvas canvas)
    {
    }

    /// <summary>Wakes all components here and below; they start in the next frame.</summary>
    internal void EnterScene()
    {
        IsInScene = true;
        foreach (var component in _components)
        {
            component.Wake();
            Host.Current.Scene.AddStarting(component);
        }
        if (this is IUpdate updated)
            Host.Current.Scene.AddUpdating(this, updated);
        foreach (var child in _children.ToArray())
            if (!child.IsInScene)
                child.EnterScene();
    }

    /// <summary>The collector does not know how large a bitmap is, and would leave it lying.</summary>
    private protected virtual void ReleasePictures()
    {
    }

    private void MarkDestroyed()
    {
        foreach (var child in _children.ToArray())
            child.MarkDestroyed();
        IsDestroyed = true;
        ReleasePictures();
        if (IsInScene)
            foreach (var component in _components)
                Host.Current.Guard(component, static destroyed => destroyed.OnDestroy());
    }
}
