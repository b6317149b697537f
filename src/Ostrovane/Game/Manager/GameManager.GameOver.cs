using Ostrovane.Ui;

namespace Ostrovane.Game;

// How a game ends, and how the player leaves it.
partial class GameManager
{
    /// <summary>The game is won, and the player has not yet left its result screen.</summary>
    private bool _isVictoryUnrecorded;

    private (bool IsVictory, string Reason)? _result;

    /// <summary>How the game has ended; null while it runs.</summary>
    public (bool IsVictory, string Reason)? GetResult() => _result;

    public void ShowGameOver(bool victory, string reason) => ShowGameOver(victory, false, reason);

    /// <summary>Ends the game. A story or challenge may judge a victory differently; a second end changes nothing.</summary>
    public void ShowGameOver(bool victory, bool simulated, string reason)
    {
        // During a story's upgrades the turn does not tell that the game is over.
        if (_turn == Turn.GameOver || _result != null)
            return;

        var challenges = GetChallengesManager();
        if (victory && !simulated && _story != null)
            victory = _story.CheckSuccessCriteria(true, ref reason);
        if (challenges.IsChallengeInProgress())
            victory = challenges.CheckSuccessCriteria(victory, ref reason);

        EndPause();
        if (victory)
            Achievements.NoteSpecialVictories(_fighters);
        _turn = Turn.GameOver;
        _result = (victory, reason);
        GetLog().Log(victory ? "VICTORY!" : "DEFEAT!");
        SaveGame();
        ClearPopups();
        _boardManager.ClearPlayerInteration(null);
        if (_isEditMode)
            EndEditMode();
        if (_tutorialManager.IsTutorialInProgress())
            return;

        _isVictoryUnrecorded = victory;
        _isStoryUpgraded = false;
        _storyPartsPlayed = _story?.GetSuccesses().Count ?? 0;
        _buttonPausePlay.ShowPauseButton();
        if (challenges.IsChallengeInProgress())
            OpenDialog<ChallengeOverPopup>(_challengeOverPopupPrefab).ShowPopup(this, victory, reason);
        else if (_story != null)
            OpenDialog<StoryEpiloguePopup>(_storyEpiloguePopupPrefab).ShowEpilogue(this, victory, _story, reason);
        else
            OpenDialog<GameOverPopup>(_gameOverPopupPrefab).ShowGameOver(this, victory);
    }

    /// <summary>Ends the game's presence. Its objects stay: restart and undo read them.</summary>
    public void ClearGame() => ClearGame(true);

    public void ClearGame(bool clearChallenge)
    {
        Session.End();
        Host.Current.Session = null;

        _buttonPausePlay.HideButton();
        _tutorialManager.EndTutorial();
        if (clearChallenge)
            GetChallengesManager().ClearChallenge();
        ClearPopups();
        ClearCanvas(UICanvas);
        _boardManager.Clear();
        _navContainer.Clear();
        Achievements.Clear();
        _story?.Clear();

        _isPaused = false;
        _turn = Turn.GameOver;
        _isCleared = true;
        _isEditMode = false;
        _isVictoryUnrecorded = false;
    }

    /// <summary>Aborts every dialog that holds the game up, and closes what else lies over the board.</summary>
    public void ClearPopups() => ClearCanvas(ForegroundCanvas);

    private void ClearCanvas(SceneObject canvas)
    {
        foreach (var child in canvas.Children.Reverse().ToList())
        {
            if (child.Get<GameplayPopup>() is { } popup)
                popup.AbortPopup();
            else if (child != _boardInstructions.Object)
                child.Destroy();
        }
    }

    public void ExitGame()
    {
        if (_isVictoryUnrecorded)
            RecordVictory();
        WriteGameFile();
        ClearGame();
        _gameStateSnapshots.Clear();
        _titleScreen.ShowTitleScreen();
    }

    /// <summary>Starts the same game again. A faction with several bosses draws its boss anew.</summary>
    public void RestartGame()
    {
        if (_isVictoryUnrecorded)
            RecordAchievements();

        var challenges = GetChallengesManager();
        if (challenges.IsChallengeInProgress())
        {
            challenges.RestartChallenge().Forget();
            return;
        }

        ClearGame();
        StartGame(
            [.. _fighters.Select(fighter => fighter.GetId())],
            _story?.GetAllies() ?? GetIds(_allies),
            _story?.GetRivals() ?? GetIds(_rivals),
            _enemy.GetId(), _stage.GetId(), _story, _gameType);

        // After the fighters' own slots follow those who joined during play.
        List<int> GetIds(List<AllyRivalCard?> slots) => [.. slots.Take(_fighters.Count).Select(card => card?.GetId() ?? AllyRivalModel.NONE)];
    }

    /// <summary>The tutorial counts on every card being where it left it, and a challenge is not to be solved by editing.</summary>
    public bool CanStartEditMode()
        => _turn is not (Turn.Setup or Turn.GameOver) && !IsPreparedGame
        && (IsSandboxGame() || IsArcadeGame() || IsQuickStartGame()) && Achievements.IsSandboxUnlocked();

    /// <summary>Opens the sandbox editor. From then on the game earns no achievements.</summary>
    public void StartEditMode()
    {
        _isEditMode = true;
        if (!IsSandboxGame())
        {
            // Neither an undo nor the saved game may lead back to one that earns them.
            _gameType = SANDBOX;
            _gameStateSnapshots.ForEach(snapshot => snapshot._gameType = SANDBOX);
            SaveGame();
        }
        ResetNav(true);
    }

    public void EndEditMode()
    {
        _isEditMode = false;
        CloseDeckEditor();
        ResetNav(true);
    }
}
