/*
 * Drives the input of a TestHost as a mouse, a wheel or fingers would and checks which object
 * answers. Down, Move, Up, Cancel, Leave and Scroll report what the pointer does; the tests then
 * let frames pass, through Advance, Click or Drag, before they look at the outcome. Buttons,
 * sliders and scroll areas tell of it through callbacks or their state, bare objects through a
 * Counter. Time matters as well, since clicks that follow each other quickly are judged together.
 */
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
        // The front button is 40 large on the screen and reaches from 50 to 90 in height, so 95
        // misses it and falls on the one behind, which reaches up to 200.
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
        // Without a canvas the last sibling would be in front. Here order 2 beats order 1, and
        // both beat the third button, which has no canvas.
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
        // The finger moves 50, and the lower limit leaves room for a little of that to be lost.
        // The content can go no further than 300 - 100 = 200.
        Assert.InRange(area.Offset, 40, 200);

        test.Click((0, 0));
        // This lies outside the area, which ends at 50, so the button in it must not answer
        // although it is 300 high.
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
        // The drag begins in the middle, which is 5, and passes the right end at 100, which is 10.
        // Beyond that the value stays, so 10 is told once. The 3 set by the program is not told.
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

        // The distance between the fingers grows from 100 to 200, hence 2.
        Assert.Equal(2, pinched.Factor, 3);
        Assert.Empty(counts);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(-1, false)]
    public void The_wheel_does_what_two_fingers_do(float turn, bool zoomsIn)
    {
        using var test = new TestHost();
        var pinched = new Counter([]);
        test.Root.Add(new SceneObject { Size = (400, 400), HitTarget = true, Components = [pinched] });

        test.Host.Input.Scroll((0, 0), (0, turn));
        test.Advance(0.1f);
        Assert.Equal(zoomsIn, pinched.Factor > 1);
    }

    [Fact]
    public void The_second_half_of_a_double_click_does_nothing_to_what_the_first_has_brought()
    {
        using var test = new TestHost();
        List<int> first = [], second = [];
        test.Root.Add(new SceneObject { Size = (100, 100), HitTarget = true, Components = [new Counter(first)] });
        test.Click((0, 0));
        test.Click((0, 0));
        test.Root.Add(new SceneObject { Size = (100, 100), HitTarget = true, Components = [new Counter(second)] });
        // This click comes right after the new object and at the same place. It goes neither to
        // that object nor to the one behind, whose list stays at two.
        test.Click((0, 0));
        Assert.Equal([1, 2], first);
        Assert.Empty(second);

        // Forty units away the new object answers at once, and the click back at the centre counts
        // as a first one again.
        test.Click((40, 0));
        test.Advance(0.3f);
        test.Click((0, 0));
        Assert.Equal([1, 1], second);
    }

    [Fact]
    public void Quick_clicks_meet_nothing_new_but_whoever_hammers_away_is_not_held_up()
    {
        using var test = new TestHost();
        var (click, counted) = (0, new List<int>());
        AddButton();
        for (; click < 10; click++)
        {
            test.Click((0, 0));
            test.Advance(0.15f);
        }
        // A round takes 10 frames, a sixth of a second. Clicks 1 to 3, up to 0.5 seconds after the
        // new button, are void; click 4, at about 0.67 seconds, counts although the clicking never
        // paused.
        Assert.Equal([0, 4, 8], counted);

        // Each click that counts brings something new.
        void AddButton() => test.Root.Add(new Button { Size = (100, 100), OnClick = Count });

        void Count()
        {
            counted.Add(click);
            AddButton();
        }
    }

    [Fact]
    public void A_press_that_does_not_click_does_not_drag_either()
    {
        using var test = new TestHost();
        var slider = new Slider { Size = (200, 20) };
        test.Root.Add(new Button { Size = (100, 100), OnClick = () => test.Root.Add(slider) });

        test.Click((0, 0));
        test.Drag((0, 0), (60, 0));
        Assert.Equal(0, slider.Value);

        test.Advance(1);
        test.Drag((0, 0), (60, 0));
        // 60 to the right of the middle is 160 of 200, hence 0.8.
        Assert.Equal(0.8f, slider.Value, 3);
    }

    [Fact]
    public void A_press_whose_object_vanishes_clicks_nothing_behind_it()
    {
        using var test = new TestHost();
        var clicks = 0;
        var panel = test.Root.Add(new Button { Size = (400, 400), OnClick = () => clicks++ });
        var button = panel.Add(new Button { Size = (50, 50) });

        test.Host.Input.Down((0, 0));
        test.Advance(0.1f);
        button.Destroy();
        // The panel now lies under the pointer, but the press began on its child, so the release
        // must not click it.
        test.Host.Input.Up((0, 0));
        test.Advance(0.1f);
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void A_finger_leaves_no_button_lit_whether_it_is_lifted_or_taken_away()
    {
        using var test = new TestHost();
        var clicks = 0;
        var button = test.Root.Add(new Button { Size = (100, 100), OnClick = () => clicks++ });

        test.Host.Input.Down((0, 0), 1);
        test.Advance(0.1f);
        Assert.Equal(ButtonState.Pressed, button.State);
        test.Host.Input.Cancel(1);
        test.Advance(0.1f);
        Assert.Equal((ButtonState.Normal, 0), (button.State, clicks));

        test.Host.Input.Down((0, 0), 1);
        test.Host.Input.Up((0, 0), 1);
        test.Advance(0.1f);
        // A lifted finger clicks, yet the button ends as Normal and not as Hovered, which a
        // resting mouse would cause.
        Assert.Equal((ButtonState.Normal, 1), (button.State, clicks));
    }

    [Fact]
    public void What_appears_under_the_resting_mouse_lights_up_and_what_it_covers_does_not()
    {
        using var test = new TestHost();
        var covered = test.Root.Add(new Button { Size = (100, 100) });
        test.Host.Input.Move((0, 0));
        test.Advance(0.1f);
        Assert.Equal(ButtonState.Hovered, covered.State);

        var cover = test.Root.Add(new Button { Size = (100, 100) });
        // The mouse does not move here, so the frame itself has to find out what lies under it.
        test.Advance(0.1f);
        Assert.Equal((ButtonState.Normal, ButtonState.Hovered), (covered.State, cover.State));
        test.Host.Input.Leave();
        test.Advance(0.1f);
        Assert.Equal(ButtonState.Normal, cover.State);
    }

    [Fact]
    public void A_list_glides_on_after_a_flick_but_not_after_a_rest()
    {
        using var test = new TestHost();
        var area = test.Root.Add(new ScrollArea { Size = (100, 100) });
        area.Content.Size = (100, 9000);

        Assert.InRange(Release(rest: 0), 20, 200);
        Assert.InRange(Release(rest: 0.5f), 0, 1);

        // Drags 80 units within 10 frames, about 480 units a second, and returns only how far the
        // list goes once the pointer is up. The second call starts where the first has ended; 9000
        // of content leaves room for both.
        float Release(float rest)
        {
            test.Host.Input.Down((0, -40));
            // Mice tell of their way in many small steps.
            for (var y = -40; y <= 40; y++)
            {
                test.Host.Input.Move((0, y));
                if (y % 8 == 0)
                    test.Advance(1 / 60f);
            }
            test.Advance(rest);
            var before = area.Offset;
            test.Host.Input.Up((0, 40));
            test.Advance(2);
            return area.Offset - before;
        }
    }

    private sealed class Counter(List<int> counts) : Component, IPointerClick, IPinch
    {
        /// <summary>
        /// Starts at 1 because each pinch multiplies it.
        /// </summary>
        public float Factor { get; private set; } = 1;

        public void PointerClick(PointerEvent pointer) => counts.Add(pointer.ClickCount);

        public void Pinch(PointerEvent pointer) => Factor *= pointer.Pinch;
    }
}
