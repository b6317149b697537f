using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Where a family of cards has its mark: in the upper right corner, on the seam above the rules, or as its art.</summary>
internal enum CardMarkPlace { Corner, Seam, Art }

/// <summary>An ink tape as long as its object, beginning at the card's edge.</summary>
internal sealed class TitleBand : SceneObject
{
    public override void Paint(SKCanvas canvas) =>
        canvas.Tape(new SKRect(-Width / 2, -Height / 2, Width / 2 - Height * 0.1f, Height / 2), Inks.Ink, left: 0);
}

/// <summary>An icon of the icon font with an ink outline, as large as its object.</summary>
internal sealed class IconMark(string icon, SKColor ink) : SceneObject
{
    public override void Paint(SKCanvas canvas) => canvas.Icon(icon, 0, 0, Height, ink, Height * 0.17f);
}

/// <summary>The gold corner of an upgraded card.</summary>
internal sealed class UpgradeCorner : SceneObject
{
    public override void Paint(SKCanvas canvas)
    {
        var (right, top) = (Width / 2, -Height / 2);
        canvas.Polygon(Inks.Gold, (right - 100, top + 14), (right - 14, top + 14), (right - 14, top + 76), (right - 113, top + 76));
        canvas.Icon("ChevronDoubleUp", right - 48, top + 46, 64, Inks.Ink);
    }
}

/// <summary>The two bolts at the feet of a charged fighter.</summary>
internal sealed class ChargedBolts : SceneObject
{
    public override void Paint(SKCanvas canvas)
    {
        canvas.Emblem("LightningBolt", -Width / 2 + 58, Height / 2 - 110, 150, Inks.Gold, SKColors.White, Inks.Ink, turn: 14);
        canvas.Emblem("LightningBolt", Width / 2 - 62, Height / 2 - 80, 116, Inks.Gold, SKColors.White, Inks.Ink, turn: -18);
    }
}

/// <summary>A stage's board from above, as it lies on the table.</summary>
internal sealed class SetupBoard : SceneObject
{
    /// <summary>Long rules leave no room for a board on which anything could be seen.</summary>
    private const float SmallestSide = 100;

    public CharacterModel? Stage { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        if (Stage == null || Resources.Load<Sprite>("Sprites/Boards/" + Stage.GetResourceName()) is not { } board)
            return;
        var area = PaintBox;
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Box(area, Inks.Wall);
        canvas.Halftone(area, 14, Inks.Ink, direction: 90, from: 0.3f, to: 1.3f);
        var side = Math.Min(Width * 0.8f, Height - 150);
        if (side >= SmallestSide)
            PaintBoard(canvas, board, SKRect.Create(-side / 2, area.Top + 94, side, side));
        canvas.Restore();
    }

    private static void PaintBoard(SKCanvas canvas, Sprite board, SKRect place)
    {
        canvas.Box(SKRect.Create(place.Left + 9, place.Top + 11, place.Width, place.Height), Inks.Ink);
        canvas.Save();
        canvas.Translate(place.Left, place.Top);
        canvas.Scale(place.Width / board.Size.X);
        board.Paint(canvas);
        canvas.Restore();
        canvas.Frame(place, Inks.Bone, 5);
    }
}
