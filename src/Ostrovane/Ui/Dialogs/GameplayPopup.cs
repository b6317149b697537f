namespace Ostrovane.Ui;

/// <summary>A dialog that holds the game up until the player has answered.</summary>
internal abstract class GameplayPopup : Component
{
    internal bool _isAborted;
    private bool _isPutAside;

    /// <summary>Pauses the dialog or lets it go on, unless it is so already: the player may press in haste.</summary>
    public void SetPaused(bool isPaused)
    {
        if (isPaused == _isPutAside)
            return;

        _isPutAside = isPaused;
        if (isPaused)
            PausePopup();
        else
            UnPausePopup();
    }

    /// <summary>Hides the dialog while the player looks at the table.</summary>
    public virtual void PausePopup() => Object.Active = false;

    public virtual void UnPausePopup() => Object.Active = true;

    /// <summary>The dialog goes at once, and what has waited for its answer ends with "Aborted".</summary>
    public void AbortPopup()
    {
        _isAborted = true;
        Object.Destroy();
    }

    /// <summary>Looks every 100 ms for the answer. Buttons only store it, so that no card effect goes on inside a click.</summary>
    /// <param name="isOfEffect">An effect waits for the answer, and no snapshot can be taken before.</param>
    protected async Task WaitFor(Func<bool> isAnswered, bool isOfEffect = true)
    {
        var isViewer = GameManager.IsViewer(Object);
        using var prompt = isViewer || !isOfEffect ? null : GameManager.Find().Session.BeginPrompt();
        await (isViewer ? Time.UntilClosed(IsOver) : Time.Until(IsOver));
        if (!isAnswered())
            throw new AbortedException();

        bool IsOver() => isAnswered() || _isAborted;
    }
}
