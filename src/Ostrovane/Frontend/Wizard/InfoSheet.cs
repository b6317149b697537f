/*
 * Paints a sheet whose height follows its text. Show measures the wrapped text, adds the fixed
 * Room to get the new height and redraws; ShowRating stores a row of marks, which Paint adds near
 * the foot while its title is not empty. Show leaves the rating as it was, so a caller that reuses
 * the sheet for another entry sets both.
 */
using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>The bone sheet of an info box: a name on a printed band, a text, and as much height as that needs.</summary>
internal sealed class InfoSheet : SceneObject
{
    private const float Padding = 22;
    private const float TextTop = 83;

    private readonly Label _text;
    private string _title = "";
    private string _icon = "";
    private SKColor _spot = Inks.Grey;
    private string _ratingTitle = "";
    private int _rating;

    /// <param name="room">What the sheet holds besides its text.</param>
    public InfoSheet(float room)
    {
        Room = room;
        Size = (326, room);
        HitTarget = true;
        Overflow = 12;
        _text = Add(new Label
        {
            FontSize = 20,
            Color = Inks.Ink,
            BoldColor = Inks.PaperBold,
            Align = SKTextAlign.Left,
            Wrap = true,
            LineHeight = 1.3f,
        });
    }

    /// <summary>
    /// With a room of 200, 83 lie above the text and 117 below it, where the rating starts 106
    /// above the lower edge.
    /// </summary>
    public float Room { get; }

    public void Show(string title, string icon, SKColor spot, string text)
    {
        (_title, _icon, _spot) = (title, icon, spot);
        _text.Text = text;
        // The width stays at 326, so the text wraps at 282 and only the height changes. The new
        // text must be set before it is measured.
        var height = _text.HeightFor(Width - 2 * Padding);
        Size = (Width, height + Room);
        _text.At(Padding, TextTop, Width - 2 * Padding, height);
        Redraw();
    }

    /// <summary>Adds a line of up to four marks below the text.</summary>
    public void ShowRating(string title, int rating)
    {
        (_ratingTitle, _rating) = (title, rating);
        Redraw();
    }

    public override void Paint(SKCanvas canvas)
    {
        const float radius = 14;
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        canvas.Box(new(box.Left + 7, box.Top + 8, box.Right + 7, box.Bottom + 8), Inks.Ink, radius);
        canvas.Box(box, Inks.Bone, radius);
        // The clip keeps the band, which has square corners and a tape starting 20 left of the
        // edge, inside the rounded sheet. The frame is drawn after Restore, so that its line is
        // not clipped and covers the ends of the band.
        canvas.Save();
        using (var sheet = Shapes.Rounded(box, radius))
            canvas.ClipPath(sheet, antialias: true);
        Band(canvas, box);
        canvas.Restore();
        canvas.Frame(box, Inks.Ink, 6, radius);
        if (_ratingTitle.Length > 0)
            Rating(canvas, box);
    }

    private void Band(SKCanvas canvas, SKRect box)
    {
        float left = box.Left, right = box.Right, top = box.Top;
        var lettering = Lettering.Title(44).Fit(_title, Width - 110);
        var width = lettering.Measure(_title);
        canvas.Polygon(_spot, (left, top), (right, top), (right, top + 58), (left, top + 72));
        canvas.Halftone(new(left, top, right, top + 70), 11, _spot.Darker(0.45f), direction: 0, from: 0.3f, to: 1.4f);
        // The title may take up to 326 - 110 = 216, but from 196 on it would come too close to the
        // icon, which is then left out.
        if (width < Width - 130)
            canvas.Icon(_icon, right - 52, top + 32, 84, _spot.Darker(0.5f), turn: -8);
        canvas.Polygon(Inks.Ink, (left, top + 72), (right, top + 58), (right, top + 64), (left, top + 78));
        canvas.Tape(SKRect.Create(left - 20, top + 10, width + 62, 46), Inks.Ink, left: 0);
        canvas.Text(_title, left + 20, top + 33, lettering, Inks.Bone);
    }

    private void Rating(SKCanvas canvas, SKRect box)
    {
        const int highest = 4;
        var top = box.Bottom - 106;
        canvas.Text(_ratingTitle, box.Left + Padding, top + 13, new Lettering(16, 900, 80, Spacing: 1), new(0xFF4A4238));
        // A rating of 3 fills the first three marks; above 4 all are filled, at 0 or below none.
        for (var i = 0; i < highest; i++)
        {
            using var mark = Shapes.Tape(SKRect.Create(box.Right - 122 + i * 25, top, 18, 24));
            canvas.Fill(mark, i < _rating ? _spot.Readable().Ground : Inks.PaperBlank);
            canvas.Line(mark, Inks.Ink, 2.5f);
        }
    }
}
