namespace Ostrovane.Board;

/// <summary>How far one choice of the player on the board has come.</summary>
internal sealed class BoardInteractionStatus
{
    public bool IsStarted { get; set; }
    public bool IsComplete { get; set; }
    public bool IsAborted { get; set; }
}
