/*
 * Both FireProjectile overloads return without moving anything or reading _speed, and IsDone
 * throws NotImplementedException rather than giving an answer.
 */
namespace Ostrovane.Ui;

internal class VFXProjectile : Component
{
    internal float _speed = 1;

    public void FireProjectile(GameManager gameManager, Vector from, Vector to, BoardToken targetToken, VFXManager.Effect targetVFX)
    {
    }

    public void FireProjectile(GameManager gameManager, Vector from, Vector to, Hex targetHex, VFXManager.Effect targetVFX)
    {
    }

    public bool IsDone() => throw new NotImplementedException();
}
