/*
 * Gives the question popup its callable surface. Each member throws NotImplementedException at
 * once, and AskQuestion does so in the call itself, not through the task it is declared to return.
 */
namespace Ostrovane.Ui;

internal class QuestionPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task<int> AskQuestion(GameManager gameManager, string question, string[] options, bool optional) => throw new NotImplementedException();

    public void LayoutButtons() => throw new NotImplementedException();

    public void DoClick(int option) => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
