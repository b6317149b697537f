/*
 * Checks that a Renderer, which repaints only what has changed, ends in the same pixels as a whole
 * picture, and that labels measure their text properly. Most drawing tests share one pattern: they
 * fill a TestHost's scene, draw it with one Renderer on a surface that keeps its pixels between
 * calls, change the scene and draw again. ScreenCapture.Take supplies the picture to compare with.
 * The text tests draw nothing and ask a Label for its size. Canary and Unpaintable are scene
 * objects that count their paintings or fail in them.
 */
namespace Ostrovane.Tests.Engine;

public sealed class DrawingTests
{
    private static readonly SKSizeI Pixels = new(1334, 750);

    [Fact]
    public void Partial_redraws_end_in_the_same_pixels_as_a_whole_one()
    {
        using var test = new TestHost();
        var back = test.Root.Add(new Image { Size = (600, 600), Color = SKColors.Navy });
        var moving = test.Root.Add(new Image { Size = (60, 40), Color = SKColors.Gold, Rotation = 20 });
        var label = test.Root.Add(new Label("Ready <b>now</b>") { Size = (200, 40), Position = (0, 200) });
        var gone = test.Root.Add(new Image { Size = (50, 50), Position = (-200, 0) });
        using var surface = SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        var renderer = new Renderer(test.Host.Scene);
        renderer.Draw(surface.Canvas, Pixels);

        moving.Position = (120, -60);
        var changed = renderer.Draw(surface.Canvas, Pixels);
        // The turned bounds of the moving picture are about 70 by 58, so its old and new place
        // together span about 190 by 118, some 22,400 pixels. The limit lets that through, but not
        // the 600 by 600 picture behind it.
        Assert.InRange(changed.Width * changed.Height, 1, 60_000);

        label.Text = "Steady";
        gone.Destroy();
        back.Alpha = 0.5f;
        back.MoveToFront();
        renderer.Draw(surface.Canvas, Pixels);
        // Nothing has changed since the draw before, so an empty area shows that no change was
        // left over.
        Assert.True(renderer.Draw(surface.Canvas, Pixels).IsEmpty);

        using var whole = ScreenCapture.Take();
        using var partial = surface.Snapshot();
        Assert.Equal(0, CountDifferences(whole, partial));
    }

    [Fact]
    public void Motions_leave_no_traces_on_what_lies_behind_them()
    {
        using var test = new TestHost();
        for (var i = 0; i < 9; i++)
            test.Root.Add(new Image { Size = (160, 120), Position = (150 * (i % 3 - 1), 110 * (i / 3 - 1)), Color = new SKColor((byte)(28 * i), 90, 120) });
        var resting = test.Root.Add(new Image { Size = (80, 400), Color = SKColors.Teal.WithAlpha(128) });
        var moving = test.Root.Add(new Label("Ready") { Size = (200, 40), FontSize = 30 });
        using var surface = SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));
        var renderer = new Renderer(test.Host.Scene);

        for (var frame = 0; frame < 30; frame++)
        {
            moving.Position = (10 * frame - 150, 4 * frame);
            // This half-transparent picture moves twice in a row and once after a pause. Painting
            // it again over its own old pixels would show as a stronger colour.
            if (frame is 7 or 8 or 20)
                resting.Position = (frame, -frame);
            renderer.Draw(surface.Canvas, Pixels);

            using var whole = ScreenCapture.Take();
            using var partial = surface.Snapshot();
            Assert.True(CountDifferences(whole, partial) == 0, $"Frame {frame} differs.");
        }
    }

    [Fact]
    public void What_an_opaque_picture_covers_is_painted_only_once_it_shows_again()
    {
        using var test = new TestHost();
        var hidden = test.Root.Add(new Canary { Size = (100, 100) });
        var cover = test.Root.Add(new Image { Stretch = true, IsOpaque = true });
        var renderer = new Renderer(test.Host.Scene);
        using var surface = SKSurface.Create(new SKImageInfo(Pixels.Width, Pixels.Height));

        renderer.Draw(surface.Canvas, Pixels);
        Assert.Equal(0, hidden.Paints);

        // At half alpha the cover lets through what lies behind it, so the canary has to be
        // painted now, though it has not changed itself.
        cover.Alpha = 0.5f;
        renderer.Draw(surface.Canvas, Pixels);
        Assert.Equal(1, hidden.Paints);
    }

    [Theory]
    [InlineData("short", 200, 24)]
    [InlineData("a caption that is far too wide for its button", 200, 24)]
    public void A_line_shrinks_to_its_width(string text, float width, float fontSize)
    {
        using var test = new TestHost();
        var label = test.Root.Add(new Label(text) { Size = (width, 40), FontSize = fontSize, MinFontSize = 5 });
        Assert.InRange(label.TextSize.X, 1, width + 0.5f);
    }

    [Fact]
    public void Wrapped_text_keeps_a_number_with_its_unit_and_is_measured_at_once()
    {
        using var test = new TestHost();
        var label = test.Root.Add(new Label("deal 12\u00A0damage") { Wrap = true, FontSize = 20 });
        var oneWord = Fonts.Measure("12\u00A0damage", 20);

        var height = label.HeightFor(oneWord + 2);
        Assert.Equal(2 * 20 * label.LineHeight, height, 2);
        // No frame passes between the new text and the question, so the height has to come from
        // the text as it is now: one line instead of two.
        label.Text = "deal";
        Assert.Equal(20 * label.LineHeight, label.HeightFor(oneWord + 2), 2);
    }

    [Theory]
    [InlineData("put a <I>Gear</I> card", "put a <i>Gear</i> card")]
    [InlineData("<B>Equip</B>", "<b>Equip</b>")]
    public void Tags_may_be_written_in_capitals(string capitals, string small)
    {
        using var test = new TestHost();
        // A tag that was not recognised would be measured as letters and make the text wider.
        Assert.Equal(test.Root.Add(new Label(small)).TextSize, test.Root.Add(new Label(capitals)).TextSize);
    }

    [Fact]
    public void What_cannot_be_painted_is_logged_and_hides_nothing_else()
    {
        using var test = new TestHost();
        test.Root.Add(new Unpaintable { Size = (100, 100), Alpha = 0.5f });
        test.Root.Add(new Image { Size = (100, 100), Position = (200, 0), Color = SKColors.Gold });

        using var picture = SKBitmap.FromImage(ScreenCapture.Take());
        // The failed painting left the canvas scaled by 9. Had that remained, the gold picture
        // would not be found 200 to the right of the centre.
        Assert.Equal(SKColors.Gold, picture.GetPixel(Pixels.Width / 2 + 200, Pixels.Height / 2));
        Assert.Contains("torn", Assert.Single(test.Failures));
    }

    /// <summary>
    /// Zip ends with the shorter picture, so both must have the same size for the count to mean
    /// anything.
    /// </summary>
    private static int CountDifferences(SKImage a, SKImage b)
    {
        using var first = SKBitmap.FromImage(a);
        using var second = SKBitmap.FromImage(b);
        var count = 0;
        foreach (var (x, y) in first.Pixels.Zip(second.Pixels))
            if (x != y)
                count++;
        return count;
    }

    private sealed class Canary : SceneObject
    {
        public int Paints { get; private set; }

        public override void Paint(SKCanvas canvas) => Paints++;
    }

    private sealed class Unpaintable : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            canvas.Save();
            canvas.Scale(9);
            throw new InvalidOperationException("torn");
        }
    }
}
