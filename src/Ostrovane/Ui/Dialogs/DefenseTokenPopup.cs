/*
 * Declares a gameplay popup for choosing defense tokens up to a limit. The overload with an attack
 * promises a single int, the one without it an array; each member throws NotImplementedException,
 * both overloads at the call itself.
 */
namespace Ostrovane.Ui;

internal class DefenseTokenPopup : GameplayPopup
{
    public static SceneObject Create() => throw new NotImplementedException();

    public Task<int> ChooseDefenseTokens(GameManager gameManager, CharacterModel character, Attack attack, int limit, bool isAdding, bool isBlocking, bool isRequired) => throw new NotImplementedException();

    public Task<int[]> ChooseDefenseTokens(GameManager gameManager, CharacterModel character, int limit, bool isAdding, bool isBlocking, bool isRequired) => throw new NotImplementedException();

    public void ClosePopup() => throw new NotImplementedException();

    public override void PausePopup() => throw new NotImplementedException();

    public override void UnPausePopup() => throw new NotImplementedException();
}
