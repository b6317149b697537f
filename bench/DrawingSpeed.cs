/*
 * Times how fast a Renderer draws a BusyTable onto a surface in memory. Both measurements first do
 * the same work untimed, so that one-time costs stay out of the average. RedrawEverything repeats
 * full draws of a table that stands still, while RedrawCard steps the game and lets the renderer
 * draw only when there is something to draw. Screen joins surface and renderer, and resizes the
 * scene to the surface's pixels.
 */
using System.Diagnostics;
using SkiaSharp;

namespace Ostrovane.Bench;

/// <summary>How long the screen takes to draw, all by the processor.</summary>
internal static class DrawingSpeed
{
    private static readonly SKSizeI Design = new(1334, 750);
    private static readonly SKSizeI Largest = new(3840, 2160);

    /// <summary>Milliseconds for everything on a busy table.</summary>
    public static double RedrawEverything()
    {
        using var table = new BusyTable();
        using var screen = new Screen(table.Host.Scene, Design);
        for (var i = 0; i < 20; i++)
            screen.Draw(everything: true);

        var clock = Stopwatch.StartNew();
        for (var i = 0; i < 100; i++)
            screen.Draw(everything: true);
        return clock.Elapsed.TotalMilliseconds / 100;
    }

    /// <summary>Milliseconds of a frame in which a card flies to the player and back, the first flight apart.</summary>
    public static double RedrawCard()
    {
        using var table = new BusyTable();
        using var screen = new Screen(table.Host.Scene, Largest);
        // Gets the first picture of the whole table done, so that the flights do not pay for it.
        screen.Draw();
        var card = table.Game.GetFighters()[0].GetCardsInHand()[0];
        Fly();

        var clock = Stopwatch.StartNew();
        var frames = 0;
        for (var flight = 0; flight < 5; flight++)
            frames += Fly();
        // The time includes the game's own steps and the frames without drawing, but only drawn
        // frames divide it. Five flights have 5 * 60 = 300 frames; if 200 of them draw, 200 is the
        // divisor.
        return clock.Elapsed.TotalMilliseconds / frames;

        int Fly()
        {
            var popup = table.Game.ZoomCard(card)!;
            var drawn = Watch();
            popup.FadeOutShader();
            // Not awaited, since the game moves on only through the frames that the next Watch
            // runs.
            popup.ClosePopup().Forget();
            return drawn + Watch();
        }

        int Watch()
        {
            var drawn = 0;
            for (var frame = 0; frame < 30; frame++)
            {
                table.Host.Frame(1 / 60f);
                drawn += screen.Draw() ? 1 : 0;
            }
            return drawn;
        }
    }

    private sealed class Screen : IDisposable
    {
        private readonly SKSizeI _pixels;
        private readonly SKSurface _surface;
        private readonly Renderer _renderer;

        public Screen(Scene scene, SKSizeI pixels)
        {
            _pixels = pixels;
            _surface = Surfaces.Create(pixels);
            _renderer = new Renderer(scene);
            scene.Resize(pixels);
        }

        /// <summary>Whether there was anything to draw.</summary>
        public bool Draw(bool everything = false) => !_renderer.Draw(_surface.Canvas, _pixels, everything).IsEmpty;

        public void Dispose() => _surface.Dispose();
    }
}
