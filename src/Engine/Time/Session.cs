namespace Ostrovane.Engine;

/// <summary>Work that was given up: its game, dialog or choice has ended.</summary>
public sealed class AbortedException() : Exception("Aborted");

/// <summary>One stretch of play. Waits that begin in it fail once it has ended.</summary>
public class Session
{
    private readonly HashSet<TaskCompletionSource> _waits = [];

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
        foreach (var wait in _waits.ToArray())
            wait.TrySetException(new AbortedException());
        _waits.Clear();
    }

    internal void Add(TaskCompletionSource wait) => _waits.Add(wait);

    internal void Remove(TaskCompletionSource wait) => _waits.Remove(wait);
}
