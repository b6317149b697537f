/*
 * Declares a gameplay popup for added achievements; each of its members throws
 * NotImplementedException, so callers get an exception rather than a task or object.
 */
namespace Ostrovane.Ui;

internal class AchievementsAddedPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task ShowAchievementsAdded(GameManager gameManager) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
