/*
 * A component whose two methods both throw NotImplementedException when called.
 */
namespace Ostrovane.Ui;

internal class CharacterSummary : Component
{
    public void SetToken(GameManager gameManager, BoardToken token) => throw new NotImplementedException();

    public void ShowInNav() => throw new NotImplementedException();
}
