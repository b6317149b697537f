namespace Ostrovane.Tests.Engine;

public sealed class InputTests
{
    [Fact]
    public void The_front_most_object_takes_the_click_whatever_turned_scaled_or_nested()
    {
        using var test = new TestHost();
        var clicked = new List<string>();
        test.Root.Add(NewButton("behind", (0, 0), 400));
        var holder = test.Root.Add(new SceneObject { Position = (100, 50), Scale = (2, 2), Rotation = 90 });
        holder.Add(NewButton("front", (10, 0), 20));

        // (10, 0) in a holder turned by 90 degrees and twice as large lies 20 above its centre.
        test.Click((100, 70));
        test.Click((100, 95));
        Assert.Equal(["front", "behind"], clicked);

        Button NewButton(string name, Vector position, float size) =>
            new() { Name = name, Position = position, Size = (size, size), OnClick = () => clicked.Add(name) };
    }

    [Fact]
    public void A_canvas_with_a_higher_order_is_in_front_of_later_siblings()
    {
        using var test = new TestHost();
        var clicked = "";
        test.Root.Add(new Button { Size = (50, 50), OnClick = () => clicked = "first", Components = [new Canvas { SortingOrder = 2 }] });
        test.Root.Add(new Button { Size = (50, 50), OnClick = () => clicked = "second", Components = [new Canvas { SortingOrder = 1 }] });
        test.Root.Add(new Button { Size = (50, 50), OnClick = () => clicked = "third" });

        test.Click((0, 0));
        Assert.Equal("first", clicked);
    }

    [Fact]
    public void A_drag_scrolls_the_list_and_clicks_nothing_in_it()
    {
        using var test = new TestHost();
        var clicks = 0;
        var area = test.Root.Add(new ScrollArea { Size = (100, 100) });
        area.Content.Size = (100, 300);
        area.Content.Add(new Button { Size = (100, 300), OnClick = () => clicks++ });

        test.Drag((0, -30), (0, 20));
        Assert.Equal(0, clicks);
        Assert.InRange(area.Offset, 40, 200);

        test.Click((0, 0));
        test.Click((0, 80));
        Assert.Equal(1, clicks);

        test.Host.Input.Scroll((0, 0), (0, -100));
        test.Advance(0.1f);
        Assert.Equal(200, area.Offset);
    }

    [Fact]
    public void A_slider_follows_the_finger_and_calls_back_only_then()
    {
        using var test = new TestHost();
        var told = new List<float>();
        var slider = test.Root.Add(new Slider { Size = (200, 20), Min = 0, Max = 10, IsWhole = true });
        slider.Changed += told.Add;

        slider.Value = 3;
        test.Drag((0, 0), (200, 0));
        Assert.Equal([5, 10], told);
    }

    [Fact]
    public void Two_quick_clicks_at_one_place_are_a_double_click()
    {
        using var test = new TestHost();
        var counts = new List<int>();
        test.Root.Add(new SceneObject { Size = (100, 100), HitTarget = true, Components = [new Counter(counts)] });

        test.Click((0, 0));
        test.Click((1, 0));
        test.Advance(1);
        test.Click((1, 0));
        Assert.Equal([1, 2, 1], counts);
    }

    [Fact]
    public void Fingers_that_move_apart_pinch_and_do_not_click()
    {
        using var test = new TestHost();
        var counts = new List<int>();
        var pinched = new Counter(counts);
        test.Root.Add(new SceneObject { Size = (400, 400), HitTarget = true, Components = [pinched] });

        test.Host.Input.Down((-50, 0), 1);
        test.Host.Input.Down((50, 0), 2);
        test.Host.Input.Move((150, 0), 2);
        test.Host.Input.Up((150, 0), 2);
        test.Host.Input.Up((-50, 0), 1);
        test.Advance(0.1f);

        Assert.Equal(2, pinched.Factor, 3);
        Assert.Empty(counts);
    }

    private sealed class Counter(List<int> counts) : Component, IPointerClick, IPinch
    {
        public float Factor { get; private set; } = 1;

        public void PointerClick(PointerEvent pointer) => counts.Add(pointer.ClickCount);

        public void Pinch(PointerEvent pointer) => Factor *= pointer.Pinch;
    }
}
