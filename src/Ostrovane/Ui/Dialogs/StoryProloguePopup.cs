/*
 * Both methods throw NotImplementedException at once; ShowIntro does so before it returns a task.
 */
namespace Ostrovane.Ui;

internal class StoryProloguePopup : Component
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task ShowIntro(GameManager gameManager, StoryModel story) => throw new NotImplementedException();
}
