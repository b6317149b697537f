namespace Ostrovane.Game;

// A round is every fighter's turn, then the enemy's, then the stage's. The turn panels tell when one is over; the step
// in which the game has ended may still do so.
partial class GameManager
{
    /// <summary>The enemy's place among the displayed characters; a fighter has its index.</summary>
    private const int ENEMY_INDEX = -1;

    public Turn GetTurn() => GetTurn(false);

    public Turn GetTurn(bool ignoreTutorial) => _isTutorialTurn && !ignoreTutorial ? Turn.Tutorial : _turn;

    /// <summary>Goes to a turn without playing those before it, for a prepared game. Nothing begins by that.</summary>
    public void SkipTo(Turn turn, int? round = null) => (_turn, _round) = (turn, round ?? _round);

    /// <summary>The tutorial holds the turn between its steps.</summary>
    public void SetTutorialTurn(bool on)
    {
        if (on == _isTutorialTurn)
            return;

        _isTutorialTurn = on;
        ResetNav(true);
    }

    /// <summary>Lets the prompts of a story's upgrades open, though the game is over.</summary>
    public void StartStoryUpgrades() => _turn = Turn.Setup;

    public void CompleteStoryUpgrades()
    {
        _turn = Turn.GameOver;
        _isStoryUpgraded = true;
    }

    /// <summary>The fighter who acts now; a bonus action makes one active in any turn.</summary>
    public FighterModel? GetActiveFighter() =>
        _fighters.Find(fighter => fighter.IsBonusAction() || _turn == Turn.Fighter && fighter.IsInTurn());

    public bool IsFighterTurnInProgress() => GetActiveFighter() != null;

    public void CompleteFighterTurn()
    {
        if (_turn == Turn.GameOver)
            return;

        if (_fighters.TrueForAll(fighter => fighter.GetPhase() == FighterModel.Phase.Complete))
        {
            GetLog().StartNewTurn(_enemy);
            _turn = Turn.Enemy;
            _enemy.InitTurn();
            DisplayEnemy();
        }
        GetChallengesManager().CheckChallengeResult();
    }

    public void CompleteEnemyTurn()
    {
        if (_turn == Turn.GameOver)
            return;

        GetLog().StartNewTurn(_stage);
        _turn = Turn.Stage;
        _stage.InitTurn();
        GetChallengesManager().CheckChallengeResult();
    }

    public void CompleteStageTurn()
    {
        if (_turn == Turn.GameOver)
            return;

        _stage.GetMainCard().TurnCompleted().Forget();
        _round++;
        GetLog().StartNewRound($"Start Round {_round} ({_gameType}{(_isRestored ? " - Restored" : "")})");
        _turn = Turn.Fighter;
        foreach (var fighter in _fighters)
            fighter.InitTurn();
        DisplayFighter(0);
        GetChallengesManager().CheckChallengeResult();
    }

    /// <summary>Shows a character's panels: a fighter's by its index, the enemy's for -1.</summary>
    public void DisplayFighter(int index)
    {
        _displayedFighterIndex = index;
        if (index < 0)
            _boardManager.HighlightBoss();
        else
            _boardManager.HighlightFighter(GetDisplayedFighter());
        ResetNav(true);
    }

    public void DisplayFighter(FighterModel fighter)
    {
        var index = _fighters.IndexOf(fighter);
        if (index >= 0)
            DisplayFighter(index);
    }

    public void DisplayEnemy() => DisplayFighter(ENEMY_INDEX);

    public void DisplayNextCharacter()
        => DisplayFighter(_displayedFighterIndex + 1 < _fighters.Count ? _displayedFighterIndex + 1 : ENEMY_INDEX);

    public void DisplayPreviousCharacter()
        => DisplayFighter(_displayedFighterIndex >= 0 ? _displayedFighterIndex - 1 : _fighters.Count - 1);

    public int GetDisplayedFighterIndex() => _displayedFighterIndex;

    public bool IsFighterDisplayed() => _displayedFighterIndex >= 0;

    public FighterModel? GetDisplayedFighter() => IsFighterDisplayed() ? _fighters.ElementAtOrDefault(_displayedFighterIndex) : null;

    /// <summary>Rebuilds the side panels; whatever changes what they show ends with it.</summary>
    public void ResetNav(bool immediate)
    {
        if (_boardContainer.IsZoomOutRequired())
            _boardContainer.ZoomBoardOut();
        _navContainer.ResetNav(immediate);
        _tutorialManager.Reset();
    }
}
