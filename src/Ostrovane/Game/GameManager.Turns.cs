/*
 * Answers whose turn it is and which character is on display. The tutorial lies over the real turn
 * as a flag and does not replace it. The display is tracked by an index that is separate from the
 * turn.
 */
namespace Ostrovane.Game;

partial class GameManager
{
    public Turn GetTurn() => GetTurn(false);

    /// <summary>
    /// With _turn at Setup and the tutorial flag set, GetTurn() gives Tutorial and GetTurn(true)
    /// gives Setup.
    /// </summary>
    public Turn GetTurn(bool ignoreTutorial) => _isTutorialTurn && !ignoreTutorial ? Turn.Tutorial : _turn;

    public void SetTutorialTurn(bool on) => throw new NotImplementedException();

    /// <summary>
    /// Changes only the turn beneath; while the tutorial flag is set, GetTurn() still gives
    /// Tutorial.
    /// </summary>
    public void StartStoryUpgrades() => _turn = Turn.Setup;

    /// <summary>
    /// Goes to GameOver, not back to the turn before the upgrades.
    /// </summary>
    public void CompleteStoryUpgrades() => _turn = Turn.GameOver;

    public FighterModel? GetActiveFighter() => throw new NotImplementedException();

    public bool IsFighterTurnInProgress() => GetActiveFighter() != null;

    public void CompleteFighterTurn() => throw new NotImplementedException();

    public void CompleteEnemyTurn() => throw new NotImplementedException();

    public void CompleteStageTurn() => throw new NotImplementedException();

    /// <summary>Shows a character's panels: a fighter by its index, the enemy for -1.</summary>
    public void DisplayFighter(int index) => throw new NotImplementedException();

    public void DisplayFighter(FighterModel fighter) => throw new NotImplementedException();

    public void DisplayEnemy() => DisplayFighter(-1);

    public void DisplayNextCharacter() => throw new NotImplementedException();

    public void DisplayPreviousCharacter() => throw new NotImplementedException();

    public int GetDisplayedFighterIndex() => _displayedFighterIndex;

    /// <summary>
    /// Index 0 is a fighter too, hence the test for 0 or more; the enemy's -1 gives false.
    /// </summary>
    public bool IsFighterDisplayed() => _displayedFighterIndex >= 0;

    public FighterModel? GetDisplayedFighter() => throw new NotImplementedException();

    public void ResetNav(bool immediate) => throw new NotImplementedException();
}
