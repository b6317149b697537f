/*
 * Checks waits, delayed calls, motions and the waking of components against the virtual clock of a
 * TestHost. Work that is due runs as Advance or Click runs frames, so a test sets up its work,
 * advances to a chosen time and looks at what has happened by then in a list, a task or a
 * position. Failures inside a frame are read from test.Failures.
 */
namespace Ostrovane.Tests.Engine;

public sealed class TimeTests
{
    [Fact]
    public void Waits_end_in_order_and_only_when_due()
    {
        using var test = new TestHost();
        var log = new List<string>();
        // Both calls run up to their wait at once, so both times count from 0 and the one started
        // first ends last.
        Say("late", 0.5f).Forget();
        Say("early", 0.1f).Forget();

        test.Advance(0.2f);
        Assert.Equal(["early"], log);
        test.Advance(0.4f);
        Assert.Equal(["early", "late"], log);

        async Task Say(string text, float seconds)
        {
            await Time.Wait(seconds);
            log.Add(text);
        }
    }

    [Fact]
    public void The_end_of_a_session_aborts_its_waits_but_no_others()
    {
        using var test = new TestHost();
        var outside = Time.Wait(1);
        var session = test.Host.Session = new Session();
        var inside = Time.Wait(1);

        // The session is taken from the host before it ends. Its wait is aborted all the same,
        // because it began while the session was set.
        test.Host.Session = null;
        session.End();
        test.Advance(1.1f);

        // A task wraps its failure in an AggregateException, hence the InnerException.
        Assert.Equal("Aborted", Assert.IsType<AbortedException>(inside.Exception!.InnerException).Message);
        Assert.True(outside.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_failure_that_nobody_awaits_reaches_the_debug_log_and_an_abort_does_not()
    {
        using var test = new TestHost();
        Fail(new InvalidOperationException("broken")).Forget();
        Fail(new AbortedException()).Forget();
        test.Advance(0.1f);

        Assert.Contains("broken", Assert.Single(test.Failures));

        static async Task Fail(Exception exception)
        {
            // Waiting a frame first makes the failure come up in a later frame and not within the
            // call.
            await Time.Frame();
            throw exception;
        }
    }

    [Fact]
    public void What_fails_in_a_frame_is_logged_and_stops_nothing_else()
    {
        using var test = new TestHost();
        var component = new Recorder("a", []);
        test.Root.Add(new Button { Size = (50, 50), OnClick = () => throw new InvalidOperationException("click"), Components = [component] });
        component.Invoke(0, () => throw new InvalidOperationException("call"));
        component.Object.Animate(1, _ => throw new InvalidOperationException("motion"));
        test.Host.Scene.Resized += () => throw new InvalidOperationException("layout");
        var isLater = false;
        component.Invoke(0, () => isLater = true);

        test.Click((0, 0));
        test.Host.Scene.Resize(new SKSizeI(800, 600));
        Assert.True(isLater);
        // The order is checked too: within the frame of the click, motions come before clicks and
        // clicks before due calls, and the resize follows after it. The split takes the text
        // between the first colon and the next colon or line end.
        Assert.Equal(["motion", "click", "call", "layout"], test.Failures.Select(failure => failure.Split(':', '\n')[1].Trim()));
    }

    [Fact]
    public void A_motion_goes_on_while_its_object_is_hidden_and_stops_when_it_is_destroyed()
    {
        using var test = new TestHost();
        var hidden = test.Root.Add(new SceneObject());
        var destroyed = test.Root.Add(new SceneObject());
        var ended = new List<string>();
        hidden.Animate(0.5f, t => hidden.Position = (100 * t, 0), () => ended.Add("hidden"));
        destroyed.Animate(0.5f, t => destroyed.Position = (100 * t, 0), () => ended.Add("destroyed"));

        hidden.Active = false;
        test.Advance(0.25f);
        // Half the time gives about 50, and one frame is worth about 3.3, so the range allows for
        // a frame more or less.
        Assert.InRange(hidden.Position.X, 45, 60);
        destroyed.Destroy();
        test.Advance(0.5f);

        Assert.Equal(100, hidden.Position.X);
        Assert.Equal(["hidden"], ended);
    }

    [Fact]
    public void Components_wake_before_any_starts_and_a_delayed_call_is_void_once_destroyed()
    {
        using var test = new TestHost();
        var log = new List<string>();
        var first = new Recorder("a", log);
        test.Root.Add(new SceneObject { Components = [first, new Recorder("b", log)] });
        var hidden = test.Root.Add(new SceneObject { Active = false, Components = [new Recorder("c", log)] });
        test.Advance(0.1f);
        // The hidden object's component wakes with the others but does not start until its object
        // is active.
        Assert.Equal(["a wakes", "b wakes", "c wakes", "a starts", "b starts"], log);

        hidden.Active = true;
        test.Advance(0.1f);
        Assert.Equal("c starts", log[^1]);

        first.Invoke(0.1f, () => log.Add("called"));
        // Hiding the object does not stop the delayed call; destroying it, further down, does, so
        // the last entry stays the same.
        first.Object.Active = false;
        test.Advance(0.2f);
        Assert.Equal("called", log[^1]);
        first.Invoke(0.1f, () => log.Add("called again"));
        first.Object.Destroy();
        test.Advance(0.2f);
        Assert.Equal("called", log[^1]);
    }

    private sealed class Recorder(string name, List<string> log) : Component
    {
        public override void Wake() => log.Add($"{name} wakes");

        public override void Start() => log.Add($"{name} starts");
    }
}
