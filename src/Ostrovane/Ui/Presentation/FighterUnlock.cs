/*
 * A component whose one method, Show, takes a fighter's id and throws NotImplementedException.
 */
namespace Ostrovane.Ui;

internal class FighterUnlock : Component
{
    public void Show(int fighterId) => throw new NotImplementedException();
}
