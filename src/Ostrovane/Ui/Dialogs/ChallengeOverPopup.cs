/*
 * Declares a gameplay popup that tells victory or defeat with a reason; each member, the pause
 * overrides included, throws NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class ChallengeOverPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public void ShowPopup(GameManager gameManager, bool victory, string reason) => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
