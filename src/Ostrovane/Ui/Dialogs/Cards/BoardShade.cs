using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Sets a dialog off from the board, lightly: one roll follows another, and the player wants to see who stands where.</summary>
internal sealed class BoardShade : SceneObject
{
    private const float Strength = 0.3f;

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
        var side = new SKRect(middle - board.Width / 2, -Height / 2, middle + board.Width / 2, Height / 2);
        canvas.Box(side, Inks.Ink.Faint(Strength));
        if (Rays is not { } ink)
            return;

        canvas.Save();
        canvas.ClipRect(side);
        canvas.Rays(side, middle, 0, 20, ink.Faint(0.12f));
        canvas.Restore();
    }
}
