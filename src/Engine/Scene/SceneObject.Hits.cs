namespace Ostrovane.Engine;

public partial class SceneObject
{
    /// <summary>The pointer stops at this object.</summary>
    public bool HitTarget { get; set; }

    /// <summary>The pointer passes through this object and all below it.</summary>
    public bool PassesHits { get; init; }

    /// <summary>Children are seen and touched only inside the object's rectangle.</summary>
    public bool ClipsChildren { get; init; }

    /// <summary>The object fills its rectangle without see-through places: what it covers is not painted.</summary>
    public bool IsOpaque { get; init; }

    /// <summary>How far the object paints beyond its rectangle.</summary>
    public float Overflow { get; set; }

    /// <summary>The object's canvas component, when it has a drawing order of its own.</summary>
    internal Canvas? Layer { get; private set; }

    /// <summary>Whether a point, seen from the pivot, lies on the object.</summary>
    public virtual bool IsHit(Vector local)
    {
        var rect = LocalRect;
        return local.X >= rect.Left && local.X <= rect.Right && local.Y >= rect.Top && local.Y <= rect.Bottom;
    }
}
