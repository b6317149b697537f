namespace Ostrovane.Ui;

/// <summary>Shows the cards of everybody not displayed above or below the board while that is zoomed out.</summary>
internal class MiniCardsPanelLayout : MainLayout
{
    internal float _maxScale = 1.25f;

    /// <summary>With more characters than fit at this scale the panel stays hidden.</summary>
    internal float _minScale = 0.5f;

    public override void UpdateMainLayout(SceneObject nav, SceneObject board, LayoutAlignment layoutAlignment)
    {
        var container = board.Get<BoardContainer>()!;
        Object.Active = TryLayout(board, container);
        GameManager.Find().SetShowingAllCards(Object.Active);
    }

    private bool TryLayout(SceneObject board, BoardContainer container)
    {
        var view = SettingsModel.GetInstance().GetZoomedOutBoardView();
        var isAbove = view == SettingsModel.ZoomedOutBoardView.BoardAndCardsAbove;
        if (!isAbove && view != SettingsModel.ZoomedOutBoardView.BoardAndCardsBelow || container.IsZooming())
            return false;

        // The groups decide how wide the panel is, so they come first.
        Object.Active = true;
        Object.Get<MiniCardsPanelNav>()!.Reset(true);
        var scale = MathF.Min(_maxScale, board.Width / Object.Width);
        if (scale < _minScale)
            return false;

        // Board and panel lie edge to edge. What a high screen has more stays free at the top, for instructions.
        var height = scale * Object.Height;
        var boardSize = container.GetBoardManager().Height;
        var zoomOutScale = MathF.Min(container.GetBoardDefaultScale(), (board.Height - height) / boardSize);
        var boardHeight = boardSize * zoomOutScale;
        var foot = -board.Height / 2;
        container.SetBoardZoomOutScalePos(zoomOutScale, (0, foot + boardHeight / 2 + (isAbove ? 0 : height)));
        Object.Scale = Vector.Uniform(scale);
        Object.LocalPosition = (0, foot + height / 2 + (isAbove ? boardHeight : 0));

        var menuFoot = board.Height / 2 - ButtonMainMenu.Extent;
        Object.Get<MiniCardsPanelNav>()!.KeepMenuFree(Object.LocalPosition.Y + height / 2 > menuFoot ? ButtonMainMenu.Extent / scale : 0);
        return container.GetBoardCurrentScale() <= zoomOutScale;
    }
}
