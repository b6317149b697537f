namespace Ostrovane.Engine;

/// <summary>The host's clock as game code uses it.</summary>
public static class Time
{
    /// <summary>Seconds since the host started.</summary>
    public static double Now => Host.Current.Clock.Now;

    /// <summary>Waits on behalf of the running session, whatever happens to scene objects meanwhile.</summary>
    public static Task Wait(float seconds) => Host.Current.Clock.Wait(seconds, Host.Current.Session);

    public static Task Frame() => Wait(0);

    /// <summary>Looks every 100 ms whether the condition holds.</summary>
    public static async Task Until(Func<bool> condition)
    {
        while (!condition())
            await Wait(0.1f);
    }

    /// <summary>The same for a screen that the player only looks at: he closes it in a pause, too.</summary>
    public static async Task UntilClosed(Func<bool> isClosed)
    {
        while (!isClosed())
            await Host.Current.Clock.Wait(0.1f, Host.Current.Session, isViewer: true);
    }

    /// <summary>Starts what nobody awaits: "Aborted" is dropped, any other failure goes to the debug log.</summary>
    /// <remarks>Not async void: the context of its caller, a test runner's for one, would wait for its end.</remarks>
    public static void Forget(this Task task) => _ = Observe(task);

    private static async Task Observe(Task task)
    {
        try
        {
            await task;
        }
        catch (Exception exception) when (exception.Message == "Aborted")
        {
        }
        catch (Exception exception)
        {
            Host.Current.DebugLog(exception.ToString());
        }
    }
}
