/*
 * Paints the outcome of a game in large letters on a slanted band, with the reasons for it on
 * tapes above. Setting the outcome or the reason restyles the banner, and Paint derives words,
 * signs and colours from these two. The band is drawn as polygons in the banner's own space; the
 * canvas is then turned to the same slant for everything that lies on it.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>VICTORY or DEFEAT on a banner across the screen.</summary>
internal sealed class ResultBanner : SceneObject
{
    /// <summary>
    /// A rise of 60 over a width of 1334 is an angle of about 2.58 degrees. Paint turns the
    /// lettering by that number, so the two must be changed together.
    /// </summary>
    private const float Slope = 60 / 1334f;

    public ResultBanner() => Stretch = true;

    public bool IsVictory { get; set => Restyle(ref field, value); }

    /// <summary>The art hides the table, so tapes above the banner tell what ended the game, one for each line.</summary>
    public string Reason { get; set => Restyle(ref field, value); } = "";

    public override void Paint(SKCanvas canvas)
    {
        const float textSize = 184, middle = 182;
        var (line, sign) = IsVictory ? (Inks.Gold, "Star") : (Inks.Danger, "Skull");
        canvas.Halftone(new(-Width / 2, -45, Width / 2, Height / 2), 18, Inks.Ink, direction: 90, from: 0.1f);
        Band(canvas, middle - 79, middle + 79, Inks.Ink);
        Band(canvas, middle - 95, middle - 85, line);
        Band(canvas, middle + 85, middle + 95, line);

        // From here on, zero is the middle of the band and y runs along its slant.
        canvas.Translate(0, middle);
        canvas.RotateDegrees(-2.58f);
        var text = IsVictory ? "VICTORY" : "DEFEAT";
        var lettering = Lettering.Title(textSize, spacing: 10);
        // The red copy goes first and 8 off, so that it shows as a shadow behind the light
        // letters.
        canvas.Text(text, 8, 8, lettering, new(0xFFC2271C), SKTextAlign.Center);
        canvas.Text(text, 0, 0, lettering, Inks.Bone, SKTextAlign.Center);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Icon(sign, side * 452, 4, 88, line);
            canvas.Icon(sign, side * 548, 4, 58, line);
        }
        // The last reason lies nearest the band and earlier ones stack upwards: two reasons are
        // painted at -178 and -118. Tapes are 54 high, which leaves 6 between them.
        var reasons = Reason.Split('\n', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < reasons.Length; i++)
            PaintReason(canvas, reasons[i], -118 - 60 * (reasons.Length - 1 - i), line);
    }

    private void PaintReason(SKCanvas canvas, string reason, float y, SKColor line)
    {
        var lettering = new Lettering(30, 800, 80).Fit(reason, Width - 160);
        // Adds 32 at each end. A text that takes up the whole Width - 160 still leaves 48 free on
        // either side.
        var half = lettering.Measure(reason) / 2 + 32;
        using var tape = Shapes.Tape(new(-half, y - 27, half, y + 27));
        canvas.Fill(tape, Inks.Ink);
        canvas.Line(tape, line, 4);
        canvas.Text(reason, 0, y, lettering, Inks.Bone, SKTextAlign.Center);
    }

    /// <summary>A strip from edge to edge that rises to the right.</summary>
    private void Band(SKCanvas canvas, float top, float bottom, SKColor ink)
    {
        // Half of the slant falls on each side of the middle: at a width of 1334 the left end is
        // 30 lower and the right end 30 higher.
        float x = Width / 2, rise = x * Slope;
        canvas.Polygon(ink, (-x, top + rise), (x, top - rise), (x, bottom - rise), (-x, bottom + rise));
    }
}
