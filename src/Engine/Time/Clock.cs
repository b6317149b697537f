namespace Ostrovane.Engine;

/// <summary>Time, timers and the queue of resumed tasks: everything that continues later continues here.</summary>
public sealed class Clock : SynchronizationContext
{
    private readonly PriorityQueue<Action, (double Due, long Order)> _timers = new();
    private readonly Queue<(SendOrPostCallback Callback, object? State)> _resumed = new();
    private long _order;

    public double Now { get; private set; }

    /// <summary>When the next timer is due; null when nothing waits.</summary>
    public double? NextDue => _resumed.Count > 0 ? Now : _timers.TryPeek(out _, out var priority) ? priority.Due : null;

    public override void Post(SendOrPostCallback d, object? state) => _resumed.Enqueue((d, state));

    public override void Send(SendOrPostCallback d, object? state) => d(state);

    public override SynchronizationContext CreateCopy() => this;

    /// <summary>Runs the action after so many seconds, in the order of calls for equal times.</summary>
    public void Schedule(float seconds, Action action) => _timers.Enqueue(action, (Now + Math.Max(0, seconds), _order++));

    /// <param name="isViewer">For a screen that the player only looks at: a pause does not hold the wait up.</param>
    public Task Wait(float seconds, Session? session, bool isViewer = false)
    {
        if (session is { IsEnded: true })
            return Task.FromException(new AbortedException());

        var source = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        session?.Add(source, isViewer);
        Schedule(seconds, () =>
        {
            if (session == null)
                source.TrySetResult();
            else
                session.Complete(source);
        });
        return source.Task;
    }

    internal void Advance(float seconds) => Now += seconds;

    /// <summary>Resumes all that is due now. A timer set meanwhile waits at least for the next frame.</summary>
    internal void RunDue()
    {
        var last = _order;
        RunResumed();
        while (_timers.TryPeek(out _, out var priority) && priority.Due <= Now + 1e-6 && priority.Order < last)
        {
            Host.Current.Guard(_timers.Dequeue());
            RunResumed();
        }
    }

    private void RunResumed()
    {
        while (_resumed.TryDequeue(out var work))
            work.Callback(work.State);
    }
}
