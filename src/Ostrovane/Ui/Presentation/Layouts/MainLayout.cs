namespace Ostrovane.Ui;

/// <summary>An open dialog that has more to do than to move when the screen's halves have changed.</summary>
internal interface IFollowsScreen
{
    void FollowScreen();
}

/// <summary>Places a dialog or panel over the board, over the navigation column or in the middle of the screen.</summary>
internal class MainLayout : Component
{
    public enum LayoutAlignment { None, Center, Navigation, Board }

    private LayoutAlignment _lastAlignment;

    internal LayoutAlignment _layoutAlignment;

    /// <summary>A shade that stays in the middle, wherever the object goes.</summary>
    internal SceneObject? _shader;
    internal bool _isShrinkToMatch;

    public void UpdateMainLayout(SceneObject nav, SceneObject board) => UpdateMainLayout(nav, board, _layoutAlignment);

    /// <summary>Places the object as it was placed last.</summary>
    public void Realign(SceneObject nav, SceneObject board) => UpdateMainLayout(nav, board, _lastAlignment);

    public virtual void UpdateMainLayout(SceneObject nav, SceneObject board, LayoutAlignment layoutAlignment)
    {
        _lastAlignment = layoutAlignment;
        var target = layoutAlignment switch
        {
            LayoutAlignment.Board => board,
            LayoutAlignment.Navigation => nav,
            _ => null,
        };
        if (target != null)
        {
            if (_isShrinkToMatch && target.Width < Object.Width)
                Object.SetWidth(target.Width);
            MoveTo(Object, target.Width < Object.Width ? 0 : target.WorldPosition.X);
        }
        else if (layoutAlignment == LayoutAlignment.Center)
        {
            MoveTo(Object, 0);
        }
        if (_shader != null)
            MoveTo(_shader, 0);
    }

    private static void MoveTo(SceneObject moved, float x) => moved.WorldPosition = (x, moved.WorldPosition.Y);
}
