/*
 * Passes each call on to the panels of its child objects. After Init the group shows only while
 * its own side is displayed, or constantly once SetFixedDisplay was called.
 */
namespace Ostrovane.Ui;

/// <summary>Panels of one side, shown, hidden and cleared together.</summary>
internal class ParentNav : NavigationComponent
{
    private GameManager? _gameManager;
    private bool _fixedDisplay;

    /// <summary>Whether the group belongs to the fighters' side or to the enemy's.</summary>
    internal bool _isFighter = true;
    internal required SceneObject[] _childNavObjects;

    public override void Init(GameManager gameManager)
    {
        _gameManager = gameManager;
        foreach (var panel in Panels)
            panel.Init(gameManager);
        // Comes last, since it resets the children, which need their game manager first.
        Reset(true);
    }

    public override void SetFixedDisplay(FighterModel? fighter)
    {
        // Set for a null fighter too: that is how the enemy's mini group stays visible.
        _fixedDisplay = true;
        foreach (var panel in Panels)
            panel.SetFixedDisplay(fighter);
    }

    public override void Clear()
    {
        foreach (var panel in Panels)
            panel.Clear();
    }

    public override void Reset(bool immediate)
    {
        Object.Active = _gameManager != null && (_fixedDisplay || _gameManager.IsFighterDisplayed() == _isFighter);
        if (!Object.Active)
        {
            // Hidden panels are emptied, not reset; the next Reset that shows the group fills them
            // again.
            Clear();
            return;
        }
        foreach (var panel in Panels)
            panel.Reset(immediate);
    }

    private IEnumerable<NavigationComponent> Panels => _childNavObjects.Select(panel => panel.Get<NavigationComponent>()!);
}
