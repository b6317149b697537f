using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Darkens the board behind a dialog and, less, the column beside it. Stands in the middle of the board.</summary>
internal sealed class BoardShade : SceneObject
{
    private const float Column = 0.39f;

    public BoardShade()
    {
        Size = Shade.Everything;
        HitTarget = true;
    }

    /// <summary>Rays behind the dialog, in the ink of whoever acts.</summary>
    public SKColor? Rays
    {
        get;
        set
        {
            field = value;
            Redraw();
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        var board = GameManager.Find().GetBoardContainer().Object;
        var middle = board.WorldPosition.X - WorldPosition.X;
        var whole = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        var side = whole with { Left = middle - board.Width / 2, Right = middle + board.Width / 2 };
        canvas.Box(side, Inks.Ink.Faint(Shade.Dialog));
        canvas.Box(whole with { Right = side.Left }, Inks.Ink.Faint(Column));
        canvas.Box(whole with { Left = side.Right }, Inks.Ink.Faint(Column));
        if (Rays is not { } ink)
            return;

        canvas.Save();
        canvas.ClipRect(side);
        canvas.Rays(side, middle, 0, 20, ink.Faint(0.12f));
        canvas.Restore();
    }
}
