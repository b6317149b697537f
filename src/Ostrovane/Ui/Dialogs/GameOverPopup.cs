namespace Ostrovane.Ui;

internal class GameOverPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public void ShowGameOver(GameManager gameManager, bool victory) => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
