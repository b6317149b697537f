/*
 * Sends presses and drags to one clickable object and checks which callbacks they set off. The
 * handlers write words into _heard, so a test compares both which gestures were recognised and how
 * often. Time moves only through _host.Advance, which makes the length of a press exact.
 */
using Ostrovane.Tests.Engine;

namespace Ostrovane.Tests;

/// <summary>What a press on a screen object becomes.</summary>
public sealed class GestureTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly Clickable _clickable = new();

    public GestureTests() => _host.Root.Add(new SceneObject { Size = (200, 200), HitTarget = true, Components = [_clickable] });

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0.2f, "click")]
    [InlineData(0.6f, "hold")]
    public void A_long_press_is_a_hold_and_no_click(float seconds, string heard)
    {
        Listen();
        _host.Host.Input.Down((0, 0));
        _host.Advance(seconds);
        _host.Host.Input.Up((0, 0));
        // The wait after the release gives a late hold or a second click time to appear in the
        // list.
        _host.Advance(0.6f);

        Assert.Equal([heard], _heard);
    }

    [Fact]
    public void Two_taps_are_no_hold()
    {
        Listen();
        _host.Host.Input.Down((0, 0));
        _host.Host.Input.Up((0, 0));
        _host.Advance(0.3f);
        // The second press has to be timed on its own. A hold timer left running from either press
        // would add "hold" during the last wait.
        _host.Host.Input.Down((0, 0));
        _host.Advance(0.2f);
        _host.Host.Input.Up((0, 0));
        _host.Advance(0.6f);

        Assert.Equal(["click", "click"], _heard);
    }

    [Theory]
    [InlineData(0, 60, "up")]
    [InlineData(60, 10, "right")]
    [InlineData(-60, 60, "up")]
    [InlineData(0, -60, "")]
    [InlineData(20, 0, "")]
    public void A_drag_swipes_in_its_main_direction_or_springs_back(float x, float y, string heard)
    {
        // Only up and right have handlers. The even diagonal to the upper left therefore counts as
        // up, a drag down finds no handler, and 20 units are too short for a swipe.
        Listen();
        _clickable.SetOnSwipe(Clickable.SwipeDirection.Up, () => _heard.Add("up"));
        _clickable.SetOnSwipe(Clickable.SwipeDirection.Right, () => _heard.Add("right"));

        _host.Drag((0, 0), (x, y));
        _host.Advance(0.6f);

        Assert.Equal(heard, string.Join(' ', _heard));
        // The object may be back at its place only when no swipe was heard.
        Assert.Equal(heard == "", _clickable.Object.LocalPosition == Vector.Zero);
    }

    [Fact]
    public void An_object_in_a_list_hands_its_drags_on()
    {
        var list = _host.Root.Add(new ScrollArea { Size = (200, 200) });
        list.Content.Size = (200, 800);
        // The content is 600 taller than the list, so there is room to scroll; dragging up by 30
        // has to move the list and not the object.
        list.Content.Add(_clickable.Object);
        _clickable.SetScrollRect(list);
        Listen();

        _host.Drag((0, 60), (0, 90));

        Assert.True(list.Offset > 0);
        Assert.Empty(_heard);
    }

    private void Listen()
    {
        _clickable.SetOnClick(() => _heard.Add("click"));
        _clickable.SetOnHold(() => _heard.Add("hold"));
    }
}
