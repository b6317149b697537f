namespace Ostrovane.Engine;

/// <summary>Work that was given up: its game, dialog or choice has ended.</summary>
public sealed class AbortedException() : Exception("Aborted");

/// <summary>One stretch of play. Waits that begin in it fail once it has ended.</summary>
public class Session
{
    private readonly HashSet<TaskCompletionSource> _waits = [];

    /// <summary>The waits of the screens that the player only looks at: no pause holds them up.</summary>
    private readonly HashSet<TaskCompletionSource> _viewerWaits = [];

    /// <summary>The waits that a pause holds up, and in their order those of them whose time has come meanwhile.</summary>
    private readonly HashSet<TaskCompletionSource> _held = [];
    private readonly List<TaskCompletionSource> _overdue = [];

    public bool IsEnded { get; private set; }

    /// <summary>Fails when the session has ended, so that an abandoned effect stops here.</summary>
    public void Check()
    {
        if (IsEnded)
            throw new AbortedException();
    }

    public void End()
    {
        if (IsEnded)
            return;

        IsEnded = true;
        foreach (var wait in _waits.Concat(_viewerWaits).ToArray())
            wait.TrySetException(new AbortedException());
        _waits.Clear();
        _viewerWaits.Clear();
    }

    /// <summary>Holds up all that waits now, until the release. What begins to wait later goes on.</summary>
    public void Hold() => _held.UnionWith(_waits);

    /// <summary>The waits whose time has come end in this frame, unless they are held up again before.</summary>
    public void Release()
    {
        _held.Clear();
        foreach (var wait in _overdue)
            Host.Current.Clock.Schedule(0, () => Complete(wait));
        _overdue.Clear();
    }

    internal void Add(TaskCompletionSource wait, bool isViewer) => (isViewer ? _viewerWaits : _waits).Add(wait);

    /// <summary>The time of a wait has come.</summary>
    internal void Complete(TaskCompletionSource wait)
    {
        if (_held.Contains(wait))
        {
            _overdue.Add(wait);
            return;
        }

        _waits.Remove(wait);
        _viewerWaits.Remove(wait);
        wait.TrySetResult();
    }
}
