/*
 * Each member throws NotImplementedException as soon as it is called, the overrides for pausing
 * and unpausing included.
 */
namespace Ostrovane.Ui;

internal class StoryEpiloguePopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public void ShowEpilogue(GameManager gameManager, bool victory, StoryModel story, string reason) => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
