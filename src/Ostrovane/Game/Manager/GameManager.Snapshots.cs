using Ostrovane.Ui;

namespace Ostrovane.Game;

// The last three snapshots serve undo; the newest is what the game file holds.
partial class GameManager
{
    /// <summary>The tutorial or a challenge: it starts from a stored position and is never saved.</summary>
    private bool IsPreparedGame => _tutorialManager.IsTutorialInProgress() || GetChallengesManager().IsChallengeInProgress();

    public void CaptureGameState()
    {
        if (_gameStateSnapshots.Count >= SAVE_GAME_STATE_COUNT)
            _gameStateSnapshots.RemoveAt(0);
        _gameStateSnapshots.Add(new GameSaveData(this));
    }

    public bool CanUndoLastTurn()
    {
        if (_tutorialManager.IsTutorialInProgress() || !_isTutorialTurn && _turn is (Turn.Setup or Turn.GameOver))
            return false;

        return HasSnapshotToUndo();
    }

    /// <summary>Between actions the newest snapshot is the present state, and undo goes to the one before it.</summary>
    private bool HasSnapshotToUndo() => _gameStateSnapshots.Count >= (IsBetweenActions() ? 2 : 1);

    private bool IsBetweenActions() =>
        _cardResolutionStack.Count == 0 && Session is { IsStepRunning: false, RunningActions: 0 } && !_boardManager.IsChoiceOpen();

    /// <summary>Takes back the running action, or between actions the last one.</summary>
    public void UndoLastTurn()
    {
        if (!HasSnapshotToUndo())
            return;

        GetLog().Log("Undo");
        var isBetweenActions = IsBetweenActions();
        ClearGame(false);
        if (isBetweenActions)
            _gameStateSnapshots.RemoveAt(_gameStateSnapshots.Count - 1);
        if (TryRestore(() => RestoreGameState(_gameStateSnapshots[^1])) && isBetweenActions)
            SaveGame();
    }

    /// <summary>Saves while the player stays at the table. He hears of a failure now: he may quit without seeing the title again.</summary>
    public void SaveGame()
    {
        WriteGameFile();
        if (_turn is not (Turn.Setup or Turn.GameOver) && !IsPreparedGame && FileTroubles.GetInstance().TakeWarning() is { } warning)
            CreateUICanvasObject(_notificationPopupPrefab).Get<NotificationPopup>()!.ShowNotification("NOT SAVED", warning);
    }

    /// <summary>Writes the newest snapshot to the game file; outside a round there is nothing to continue, and the file is deleted.</summary>
    private void WriteGameFile()
    {
        if (IsPreparedGame)
            return;

        if (_turn is Turn.Setup or Turn.GameOver)
            GameSaveData.Delete(_story != null);
        else if (_gameStateSnapshots.Count > 0)
            _gameStateSnapshots[^1].Persist();
    }

    /// <summary>The program is being closed.</summary>
    public void OnApplicationQuit()
    {
        if (_isVictoryUnrecorded)
            RecordVictory();
        else if (_turn is not (Turn.Setup or Turn.GameOver) && _gameStateSnapshots.Count > 0)
            WriteGameFile();
    }
}
