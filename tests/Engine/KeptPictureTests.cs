/*
 * Checks when a picture is painted anew and when a kept bitmap serves again, by counting paintings
 * in _paints and comparing the pixels in _screen. Draw advances the host by one frame and then
 * draws into _screen with the one _renderer, so what earlier draws left there stays unless it is
 * painted over. Rest repeats that for 60 frames, which gives a sharp picture time to replace a
 * stretched one. The test framework makes a new instance for each test, so no test sees the counts
 * or pixels of another.
 */
namespace Ostrovane.Tests.Engine;

/// <summary>Bitmaps that are kept, moved, painted ahead and given up.</summary>
public sealed class KeptPictureTests : IDisposable
{
    private static readonly SKSizeI Pixels = new(1334, 750);

    private readonly TestHost _test = new();
    private readonly SKBitmap _screen = new(Pixels.Width, Pixels.Height);
    private readonly Renderer _renderer;
    private int _paints;

    public KeptPictureTests() => _renderer = new Renderer(_test.Host.Scene);

    public void Dispose()
    {
        _screen.Dispose();
        _test.Dispose();
    }

    [Theory]
    [InlineData(1.7f, 0, 0)]
    [InlineData(0.6f, 25, 0)]
    [InlineData(1, 90, 0)]
    [InlineData(1, 0, 60)]
    [InlineData(4, -160, 0)]
    public void A_moved_group_stands_where_a_new_one_would_and_becomes_as_sharp(float scale, float rotation, float yaw)
    {
        var moved = AddGroup();
        Draw();
        Move(moved);
        Draw();
        var inMotion = _screen.Pixels;
        Rest();
        var atRest = _screen.Pixels;

        moved.Destroy();
        Move(AddGroup());
        Rest();
        // The screen now shows a new group, the measure for both pictures. In motion a limited
        // number of pixels may be off by more than 140, such as 510 at scale 1.7; at rest not one
        // may differ.
        Assert.InRange(CountDifferent(inMotion, by: 140), 0, 300 * scale);
        Assert.Equal(0, CountDifferent(atRest, by: 0));

        void Move(SceneObject group) => (group.Scale, group.Rotation, group.Yaw) = (Vector.Uniform(scale), rotation, yaw);
    }

    [Fact]
    public void A_group_shows_every_change_below_it()
    {
        var group = AddGroup();
        var inner = group.Add(new SceneObject { Stretch = true });
        var part = new Image { Size = (50, 50), Color = SKColors.Red };
        // The order counts, as each change builds on the last. Root.Add(part, 0) takes the part
        // out of the group and puts it behind, where the group hides it; the next change brings it
        // back, so that Destroy has something visible to remove.
        Action[] changes =
        [
            () => inner.Add(part), () => part.Color = SKColors.Blue, () => part.Position = (60, 0), () => inner.Active = false,
            () => inner.Active = true, () => _test.Root.Add(part, 0), () => inner.Add(part), part.Destroy, () => group.Size = (100, 100),
        ];
        Draw();
        foreach (var (index, change) in changes.Index())
        {
            var before = _screen.Pixels;
            change();
            Draw();
            Assert.True(CountDifferent(before, by: 0) > 0, $"Change {index} is not seen.");
        }
    }

    [Fact]
    public void Whatever_changes_behind_or_before_a_shade_the_screen_shows_what_a_whole_redraw_would()
    {
        // A fixed seed repeats the same run, so a frame named in a failure can be reached again.
        var chance = new GameRandom(1);
        Image[] parts =
        [
            .. Enumerable.Range(0, 12).Select(i => new Image { Size = Vector.Uniform(i % 3 == 0 ? 400 : 60), Color = AnyColor() }),
            new() { Stretch = true, Color = AnyColor() }, new() { Stretch = true, Color = AnyColor() },
        ];
        Action<Image>[] changes =
        [
            part => part.Color = AnyColor(), part => part.Active = !part.Active, part => _test.Root.Add(part, chance.Range(0, parts.Length)),
            part => part.Position = part.Size == Vector.Zero ? default : (chance.Range(-600, 600), chance.Range(-300, 300)),
        ];
        Array.ForEach(parts, part => _test.Root.Add(part));
        using var whole = new SKBitmap(Pixels.Width, Pixels.Height);
        using var canvas = new SKCanvas(whole);
        for (var frame = 0; frame < 300; frame++)
        {
            for (var count = chance.Range(1, 3); count > 0; count--)
                chance.Pick(changes)(chance.Pick(parts));
            Draw();
            // A new renderer knows of no earlier frame and has to paint everything, which makes
            // its picture the measure.
            new Renderer(_test.Host.Scene).Draw(canvas, Pixels);
            Assert.True(whole.GetPixelSpan().SequenceEqual(_screen.GetPixelSpan()), $"Frame {frame} differs.");
        }

        // Alpha stays at 200 or below, so each part lets through what is behind it, and a wrong
        // order or a missed repaint shows.
        SKColor AnyColor() => new((byte)chance.Range(0, 256), (byte)chance.Range(0, 256), 0, (byte)chance.Range(60, 200));
    }

    [Fact]
    public void A_flip_paints_no_picture_edge_on_and_none_twice()
    {
        var group = AddGroup();
        for (group.Yaw = -88; group.Yaw < 0; group.Yaw += 4)
            Draw();
        Rest();

        // One for the first frames, and the sharp one.
        Assert.InRange(_paints, 1, 2);
    }

    [Fact]
    public void A_foreseen_picture_is_painted_while_the_screen_rests()
    {
        var image = new Image { Size = (400, 300), Sprite = NewSprite() };
        _test.Host.Scene.Foreseen.Enqueue([image]);
        Rest();
        Assert.Equal(1, _paints);

        // The image enters the scene only now, so the painting counted above was done ahead, and
        // showing it must not cost another.
        _test.Root.Add(image);
        Draw();
        Assert.Equal(1, _paints);
    }

    [Fact]
    public void Large_pictures_give_way_to_small_ones_and_to_those_on_the_screen()
    {
        var small = _test.Root.Add(new Image { Size = (100, 100), Sprite = NewSprite() });
        var shown = _test.Root.Add(new Image { Size = (1300, 700), Sprite = NewSprite() });
        var large = _test.Root.Add(new Image { Size = (1000, 700), Sprite = NewSprite() });
        var first = large.Sprite;
        Draw();
        small.Active = false;
        for (var i = 0; i < 20; i++)
        {
            large.Sprite = NewSprite();
            Draw();
        }

        // From here on only new paintings count. The small picture was hidden and the shown one
        // moves, yet both have to come from kept bitmaps.
        _paints = 0;
        (small.Active, shown.Position) = (true, (5, 5));
        Draw();
        Assert.Equal(0, _paints);
        // The first large picture has been pushed out by the 20 that followed, so it is painted
        // again.
        large.Sprite = first;
        Draw();
        Assert.Equal(1, _paints);
    }

    private Flattened AddGroup() =>
        _test.Root.Add(new Flattened { Size = (300, 400), Position = (40, -20), Children = [new Image { Stretch = true, Sprite = NewSprite() }] });

    /// <summary>
    /// The white strip covers only the left third, so a mirrored or shifted picture differs in its
    /// pixels.
    /// </summary>
    private Sprite NewSprite() => new("", (30, 40), canvas =>
    {
        _paints++;
        using var paint = new SKPaint { Color = SKColors.White };
        canvas.Clear(SKColors.Green);
        canvas.DrawRect(0, 0, 10, 30, paint);
    });

    private void Draw()
    {
        _test.Host.Frame(1 / 60f);
        using var canvas = new SKCanvas(_screen);
        _renderer.Draw(canvas, Pixels);
    }

    private void Rest()
    {
        for (var frame = 0; frame < 60; frame++)
            Draw();
    }

    /// <summary>
    /// Compares red and green and leaves out blue. A pixel counts once the larger of the two
    /// differences is above the limit.
    /// </summary>
    private int CountDifferent(SKColor[] other, int by) => _screen.Pixels.Zip(other).Count(pair =>
        Math.Max(Math.Abs(pair.First.Red - pair.Second.Red), Math.Abs(pair.First.Green - pair.Second.Green)) > by);
}
