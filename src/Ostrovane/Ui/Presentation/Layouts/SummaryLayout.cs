/*
 * Fits the board between two summary rows and places one of them. It sets the board's zoomed-out
 * scale, then its own scale, place and width, and refills the row last. The alignment passed in is
 * not used.
 */
namespace Ostrovane.Ui;

/// <summary>Shows a row of character summaries above or below the board while that is zoomed out.</summary>
internal class SummaryLayout : MainLayout
{
    internal required bool _isAbove;

    public override void UpdateMainLayout(SceneObject nav, SceneObject board, LayoutAlignment layoutAlignment)
    {
        var container = board.Get<BoardContainer>()!;
        var view = SettingsModel.GetInstance().GetZoomedOutBoardView();
        Object.Active = view == SettingsModel.ZoomedOutBoardView.BoardAndStats && !container.IsZooming();
        if (!Object.Active)
            return;

        // The board and both rows share the height.
        var boardHeight = container.GetBoardManager().Height;
        // A side 900 high, a board of 1600 and rows of 100 give 900 / 1800 = 0.5. The row's centre
        // then lies at 425 and its outer edge at 450, the edge of the side.
        var scale = board.Height / (boardHeight + 2 * Object.Height);
        var zoomOutScale = MathF.Min(container.GetBoardDefaultScale(), scale);
        container.SetBoardZoomOutScalePos(zoomOutScale, Vector.Zero);
        var y = (zoomOutScale * boardHeight + scale * Object.Height) / 2;
        Object.Scale = Vector.Uniform(scale);
        Object.LocalPosition = (0, _isAbove ? y : -y);
        Object.SetWidth(board.Width / scale);
        // Stays hidden while the board is still drawn larger than its zoomed-out scale.
        Object.Active = container.GetBoardCurrentScale() <= zoomOutScale;

        var row = Object.Get<CharactersSummaryNav>()!;
        row.KeepMenuFree(_isAbove ? ButtonMainMenu.Extent / scale : 0);
        row.Reset(true);
    }
}
