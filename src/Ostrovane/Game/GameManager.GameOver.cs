/*
 * Declares the end of a game: the result, the clearing, and the ways to leave, restart or edit.
 * Two short overloads only fill in a default for the longer ones.
 */
namespace Ostrovane.Game;

partial class GameManager
{
    /// <summary>
    /// Passes false for simulated, so a simulated result must use the longer overload.
    /// </summary>
    public void ShowGameOver(bool victory, string reason) => ShowGameOver(victory, false, reason);

    public void ShowGameOver(bool victory, bool simulated, string reason) => throw new NotImplementedException();

    /// <summary>Records what a won game earned and shows it. The result screens call it when the player leaves them.</summary>
    public Task AddAchievements() => throw new NotImplementedException();

    /// <summary>
    /// Passes true for clearChallenge; a caller that wants false must say so.
    /// </summary>
    public void ClearGame() => ClearGame(true);

    public void ClearGame(bool clearChallenge) => throw new NotImplementedException();

    public void ClearPopups() => throw new NotImplementedException();

    public void ExitGame() => throw new NotImplementedException();

    public void RestartGame() => throw new NotImplementedException();

    public bool CanStartEditMode() => throw new NotImplementedException();

    public void StartEditMode() => throw new NotImplementedException();

    public void EndEditMode() => throw new NotImplementedException();

    public bool IsMobileScreenSize() => throw new NotImplementedException();
}
