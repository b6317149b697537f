/*
 * Declares a gameplay popup that promises the chosen deck, or null, as a task; each member throws
 * NotImplementedException, ChooseDeck at the call itself and not through a failed task.
 */
namespace Ostrovane.Ui;

internal class DecksPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task<CardDeckModel?> ChooseDeck(GameManager gameManager, List<CardDeckModel> decks, string instructions, bool required, bool moveIn, bool moveOut, bool showShader) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
