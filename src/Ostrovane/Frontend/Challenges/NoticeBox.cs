/*
 * Lays out a titled sheet over a shade, one row of icon and text per point, with a button at the
 * foot. It handles no clicks itself: the owner sets ContinueButton.OnClick and switches Active.
 */
using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>A sheet in front of the choice of challenges, with a few points to read and one button. It starts hidden.</summary>
internal sealed class NoticeBox : SceneObject
{
    private const float SheetWidth = 820;
    private const float Top = 56;
    private const float RowHeight = 98;
    private const float Foot = 104;

    public NoticeBox(string title, SKColor spot, params (string Icon, string Text)[] points)
    {
        Stretch = true;
        Active = false;
        // The sheet grows with the points: three give 56 + 3 * 98 + 104 = 454, four give 552. The
        // row height is fixed, so a text has to fit into 98.
        var height = Top + points.Length * RowHeight + Foot;
        var sheet = new Sheet(title) { Spot = spot, TitleSize = 44, Size = (SheetWidth, height), Position = (0, -10) };
        foreach (var (index, (icon, text)) in points.Index())
        {
            var top = Top + index * RowHeight;
            sheet.Add(new Bullet(icon, spot)).At(36, top, 72, RowHeight);
            sheet.Add(new Label(text) { FontSize = 24, Color = Inks.Bone, Align = SKTextAlign.Left, Wrap = true, LineHeight = 1.25f })
                .At(126, top, SheetWidth - 166, RowHeight);
        }
        sheet.Add(ContinueButton).AtFoot((SheetWidth - 260) / 2, 26, 260, 60);
        Children = [new Shade(), sheet];
    }

    /// <summary>
    /// Initialized before the constructor body runs, which is why the body can already add it to
    /// the sheet.
    /// </summary>
    public TapeButton ContinueButton { get; } = new("CONTINUE", "CheckBold") { CaptionSize = 34, Components = [new ButtonSound()] };

    private sealed class Bullet(string icon, SKColor spot) : SceneObject
    {
        public override void Paint(SKCanvas canvas) => Controls.IconDisc(canvas, 0, 0, 32, icon, spot);
    }
}
