/*
 * Fills an area with a spot colour and lays one of five patterns over it, mixed from lighter and
 * darker tones of that colour and from black ink. Paint takes its centre from the given Lots first
 * and then lets the pattern draw from the same Lots, so adding or moving a draw changes everything
 * that follows. Lengths in the patterns are mostly in units of a card's picture and are multiplied
 * by ScaleOf.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>
/// Each value needs its case in Paint; one without a case would show only the flat spot colour.
/// </summary>
internal enum Ground { Rays, Slash, Rings, Speed, Bolts }

/// <summary>The poster grounds behind a motif, in one spot colour, lighter and darker.</summary>
internal static class Grounds
{
    /// <summary>
    /// Shared by the dark band and the thin light one, so that they run parallel.
    /// </summary>
    private const float SlashSlope = -0.44f;

    /// <summary>The patterns are made for a card's picture; a whole screen is seen from closer.</summary>
    public static float ScaleOf(float width, float height) => IsScreen(width) ? height / 500 : width / CardArt.Width;

    /// <summary>
    /// An area of exactly 960 still counts as a card.
    /// </summary>
    public static bool IsScreen(float width) => width > 960;

    public static void Paint(SKCanvas canvas, SKRect area, SKColor spot, Ground ground, Lots chance)
    {
        // An area of 1920 by 1080 is a screen and gets 1080 / 500 = 2.16.
        var scale = ScaleOf(area.Width, area.Height);
        var dark = spot.Darker(0.34f);
        var light = spot.Paler(0.22f);
        float x = area.Left + area.Width * chance.Between(0.35f, 0.65f), y = area.Top + area.Height * chance.Between(0.4f, 0.65f);
        canvas.Box(area, spot);
        switch (ground)
        {
            case Ground.Rays:
                canvas.Rays(area, x, y, 14, dark, chance.Next());
                canvas.Disc(x, y, area.Width * 0.3f, light);
                canvas.Halftone(area, area.Width * 0.027f, spot.Darker(0.6f), direction: 60, from: 0.45f, to: 1.25f);
                break;
            case Ground.Slash:
                canvas.Halftone(area, 15 * scale, dark, direction: -55, from: 0.1f, to: 1.05f);
                canvas.Band(area, area.MidX, y + 75 * scale, 145 * scale, SlashSlope, Inks.Ink);
                canvas.Band(area, area.MidX, y - 20 * scale, 12 * scale, SlashSlope, light);
                break;
            case Ground.Rings:
                // From the largest to the smallest, because each disc covers the middle of the one
                // before. The radii go from 364 down to 52, times the scale.
                for (var ring = 7; ring > 0; ring--)
                    canvas.Disc(x, y, ring * 52 * scale, ring % 2 == 0 ? dark : spot);
                canvas.Halftone(area, 12 * scale, Inks.Ink, direction: 90, from: 0.55f, to: 1.4f);
                break;
            case Ground.Speed:
                // Of every four lines one is light, one is ink and two are dark.
                for (var i = 0; i < 26; i++)
                    SpeedLine(canvas, area, scale, (i % 4) switch { 0 => light, 1 => Inks.Ink, _ => dark }, chance);
                canvas.Halftone(area, 12 * scale, dark, direction: 110, from: 0.5f, to: 1.2f);
                break;
            case Ground.Bolts:
                // The bolts stand a sixth of the width apart, the first slightly left of the area.
                for (var i = 0; i < 7; i++)
                    Bolt(canvas, area, scale, area.Left + area.Width * (i - 0.4f) / 6, i % 3 == 1 ? light : dark, chance);
                canvas.Halftone(area, 12 * scale, spot.Darker(0.6f), direction: 90, from: 0.5f, to: 1.25f);
                break;
        }
    }

    private static void SpeedLine(SKCanvas canvas, SKRect area, float scale, SKColor ink, Lots chance)
    {
        float left = area.Left + area.Width * chance.Between(-0.12f, 0.58f), top = area.Top + area.Height * chance.Next();
        float width = chance.Between(120, 500) * scale, height = chance.Between(3, 19) * scale;
        // Rises in proportion to the width, so long and short lines have the same slope.
        var rise = width * 0.34f;
        // The right end has 0.3 of the height of the left, which makes the line taper as it rises.
        canvas.Polygon(ink, (left, top), (left + width, top - rise), (left + width, top - rise + height * 0.3f), (left, top + height));
    }

    private static void Bolt(SKCanvas canvas, SKRect area, float scale, float x, SKColor ink, Lots chance)
    {
        var width = chance.Between(26, 80);
        // Divided by the scale because the canvas is scaled below: the lowest corner, at
        // area.Height / scale, then lands exactly on the lower edge.
        var upper = area.Height / scale * chance.Between(0.2f, 0.4f);
        var lower = area.Height / scale * chance.Between(0.45f, 0.65f);
        canvas.Save();
        canvas.Translate(x, area.Top);
        canvas.Scale(scale);
        canvas.Polygon(ink, (90, 0), (90 + width, 0), (30 + width, upper), (80 + width * 0.8f, upper - 10),
            (width * 0.3f, lower), (40, lower - 8), (-60, area.Height / scale),
            (-10, lower - 40), (-50, lower - 30), (34, upper + 14), (-6, upper + 20));
        canvas.Restore();
    }
}
