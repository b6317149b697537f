using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>What lies under the plates of a board.</summary>
internal static class Floors
{
    public static void Paint(SKCanvas canvas, StageLook look)
    {
        var dark = look.Ground.Darker(0.45f);
        var light = look.Ground.Mix(look.Plate, 0.7f);
        var accent = look.Plate.Mix(look.Accent, 0.34f);
        canvas.Box(new(0, 0, 750, 750), look.Ground);
        switch (look.Floor)
        {
            case Floor.Lanes: Lanes(canvas, dark, accent); break;
            case Floor.Rings: Rings(canvas, dark, light, accent); break;
            case Floor.Bars: Bars(canvas, dark, light); break;
            case Floor.Planks: Planks(canvas, dark, light, look.Ground); break;
            case Floor.Tiles: Tiles(canvas, dark, light, accent); break;
            case Floor.Diamonds: Diamonds(canvas, dark, light); break;
            case Floor.Waves: Waves(canvas, dark, light); break;
        }
    }

    private static void Lanes(SKCanvas canvas, SKColor dark, SKColor accent)
    {
        canvas.Polygon(dark, (0, 470), (750, 210), (750, 410), (0, 670));
        for (var i = 0; i < 9; i++)
        {
            float x = i * 92, y = 560 - i * 32;
            canvas.Polygon(accent, (x, y), (x + 54, y - 19), (x + 54, y - 7), (x, y + 12));
        }
        canvas.Stripes(new(0, 0, 750, 60), 40, 16, accent);
        canvas.Stripes(new(0, 690, 750, 750), 40, 16, accent);
    }

    private static void Rings(SKCanvas canvas, SKColor dark, SKColor light, SKColor accent)
    {
        for (var i = 6; i > 0; i--)
            canvas.Disc(375, 375, i * 72, i % 2 == 0 ? dark : light);
        canvas.Ring(375, 375, 300, accent, 10);
        canvas.Ring(375, 375, 156, accent, 6);
    }

    private static void Bars(SKCanvas canvas, SKColor dark, SKColor light)
    {
        for (var i = 0; i < 10; i++)
            canvas.Box(SKRect.Create(i * 80 + 10, 0, 28, 750), i % 2 == 0 ? dark : light);
        canvas.Box(new(0, 340, 750, 410), dark);
    }

    private static void Planks(SKCanvas canvas, SKColor dark, SKColor light, SKColor gap)
    {
        for (var i = 0; i < 13; i++)
        {
            canvas.Box(SKRect.Create(0, i * 60, 750, 54), i % 2 == 0 ? light : dark);
            for (var k = 0; k < 4; k++)
                canvas.Box(SKRect.Create((k * 230 + i * 90) % 750, i * 60, 5, 54), gap);
        }
    }

    private static void Tiles(SKCanvas canvas, SKColor dark, SKColor light, SKColor accent)
    {
        for (var i = 0; i < 8; i++)
            for (var k = 0; k < 8; k++)
                canvas.Box(SKRect.Create(i * 96, k * 96, 90, 90), (i + k) % 2 == 0 ? light : dark);
        canvas.Box(new(0, 330, 750, 344), accent);
        canvas.Box(new(368, 0, 382, 750), accent);
    }

    private static void Diamonds(SKCanvas canvas, SKColor dark, SKColor light)
    {
        const float half = 47;
        for (var i = 0; i < 9; i++)
            for (var k = 0; k < 9; k++)
            {
                float x = i * 2 * half, y = k * 2 * half;
                canvas.Polygon((i + k) % 2 == 0 ? light : dark, (x, y - half), (x + half, y), (x, y + half), (x - half, y));
            }
    }

    private static void Waves(SKCanvas canvas, SKColor dark, SKColor light)
    {
        for (var i = -1; i < 14; i++)
        {
            using var builder = new SKPathBuilder();
            builder.MoveTo(-20, i * 62);
            for (var k = 0; k < 8; k++)
                builder.RCubicTo(26, -40, 74, -40, 100, 0);
            builder.LineTo(780, i * 62 + 31);
            for (var k = 0; k < 8; k++)
                builder.RCubicTo(-26, -40, -74, -40, -100, 0);
            builder.Close();
            using var wave = builder.Detach();
            canvas.Fill(wave, i % 2 == 0 ? light : dark);
        }
    }
}
