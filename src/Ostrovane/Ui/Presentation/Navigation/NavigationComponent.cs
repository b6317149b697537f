/*
 * Gives the panels a common life cycle: Init must be written, the other calls do nothing unless
 * overridden.
 */
namespace Ostrovane.Ui;

/// <summary>A panel of the navigation column.</summary>
internal abstract class NavigationComponent : Component
{
    public abstract void Init(GameManager gameManager);

    public virtual void SetFixedDisplay(FighterModel? fighter) { }

    public virtual void Clear() { }

    public virtual void Reset(bool immediate) { }
}
