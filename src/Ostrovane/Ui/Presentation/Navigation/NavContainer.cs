namespace Ostrovane.Ui;

/// <summary>The column of panels beside the board.</summary>
internal class NavContainer : Component
{
    public const float STARTING_WIDTH = 584;

    /// <summary>The panels, each object carrying one.</summary>
    internal required SceneObject[] _navObjects;

    /// <summary>The ink line between the column and the board.</summary>
    internal required SceneObject _edge;

    public void Init(GameManager gameManager)
    {
        foreach (var panel in Panels)
            panel.Init(gameManager);
    }

    public void ResetNav(bool immediate)
    {
        foreach (var panel in Panels)
            panel.Reset(immediate);
    }

    /// <summary>Shows what can be begun now. No card moves for that.</summary>
    public void ResetOffers()
    {
        foreach (var panel in _navObjects)
            ResetBelow(panel);

        static void ResetBelow(SceneObject part)
        {
            part.Get<TurnNav>()?.Reset(true);
            if (part.Get<CardImage>() is { } card)
                card.Reset();
            else
                for (var i = 0; i < part.Children.Count; i++)
                    ResetBelow(part.Children[i]);
        }
    }

    public void Clear()
    {
        foreach (var panel in Panels)
            panel.Clear();
    }

    /// <summary>Puts the column's outer edge to an edge of the screen; on screens wider than 16:9 it grows with them.</summary>
    public void UpdateLayout(bool anchorLeft)
    {
        var screen = Host.Current.Scene.Root;
        Object.SetWidth(screen.Width * STARTING_WIDTH / Scene.DesignSize.X);
        var x = (screen.Width - Object.Width) / 2;
        Object.LocalPosition = (anchorLeft ? -x : x, 0);
        _edge.AnchorMin = (anchorLeft ? 1 : 0, 0);
        _edge.AnchorMax = (anchorLeft ? 1 : 0, 1);
        foreach (var arrows in Object.AllInChildren<ColumnArrows>())
            arrows.Align(anchorLeft, (Object.Width - STARTING_WIDTH) / 2);
    }

    private IEnumerable<NavigationComponent> Panels => _navObjects.Select(panel => panel.Get<NavigationComponent>()!);
}
