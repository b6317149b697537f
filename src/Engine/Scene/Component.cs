namespace Ostrovane.Engine;

/// <summary>Behaviour of a scene object.</summary>
public abstract class Component
{
    private SceneObject? _object;

    public SceneObject Object => _object ?? throw new InvalidOperationException($"{GetType().Name} belongs to no scene object.");

    public bool IsDestroyed => _object is { IsDestroyed: true };

    /// <summary>Called when the object enters the scene, before any component of it starts.</summary>
    public virtual void Wake()
    {
    }

    /// <summary>Called in the first frame in which the object is visible.</summary>
    public virtual void Start()
    {
    }

    public virtual void OnDestroy()
    {
    }

    /// <summary>Calls back after so many seconds, also while the object is hidden, but not once it is destroyed.</summary>
    public void Invoke(float seconds, Action action) => Host.Current.Clock.Schedule(seconds, () =>
    {
        if (!IsDestroyed)
            action();
    });

    internal void Attach(SceneObject sceneObject) => _object = sceneObject;

    private protected void MarkChanged() => _object?.MarkChanged();
}

/// <summary>A component or object that animates every frame while it is visible.</summary>
public interface IUpdate
{
    void Update(float seconds);
}

/// <summary>Draws its object and all below it above the lower orders of the same root.</summary>
public sealed class Canvas : Component
{
    private int _sortingOrder;

    public int SortingOrder
    {
        get => _sortingOrder;
        set
        {
            _sortingOrder = value;
            MarkChanged();
        }
    }
}
