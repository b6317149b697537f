namespace Ostrovane.Ui;

/// <summary>A dialog that holds the game up until the player has answered.</summary>
internal abstract class GameplayPopup : Component
{
    internal bool _isAborted;

    public abstract void PausePopup();

    public abstract void UnPausePopup();

    public void AbortPopup()
    {
        _isAborted = true;
        Object.Destroy();
    }
}
