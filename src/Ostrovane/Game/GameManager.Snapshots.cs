namespace Ostrovane.Game;

partial class GameManager
{
    public void CaptureGameState() => throw new NotImplementedException();

    public bool CanUndoLastTurn() => throw new NotImplementedException();

    public void UndoLastTurn() => throw new NotImplementedException();

    /// <summary>Writes the newest snapshot to the game file; once the game is over the file is deleted.</summary>
    public void SaveGame() => throw new NotImplementedException();

    /// <summary>The program is being closed.</summary>
    public void OnApplicationQuit() => throw new NotImplementedException();

    public void StartGame(GameSaveData gameState) => throw new NotImplementedException();

    public void RestoreGameState(GameSaveData gameState) => throw new NotImplementedException();
}
