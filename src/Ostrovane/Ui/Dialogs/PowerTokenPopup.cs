/*
 * Declares a gameplay popup whose own members each throw NotImplementedException;
 * ChoosePowerTokens throws at the call itself, not through the task it would return.
 */
namespace Ostrovane.Ui;

internal class PowerTokenPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task<int> ChoosePowerTokens(GameManager gameManager, string title, FighterModel? fighter, CardModel? card, int limit) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
