/*
 * Both FireProjectile overloads differ only in the strike they hand to Fly. Fly turns the object
 * towards its target, moves it there in a straight line, and at the end runs the strike, sets the
 * flag behind IsDone and destroys the object.
 */
namespace Ostrovane.Ui;

/// <summary>Lets its object fly to a target and strike there.</summary>
internal class VFXProjectile : Component
{
    private const float SpeedUnit = 1000;

    /// <summary>In thousands of units a second.</summary>
    internal float _speed = 1;

    private bool _isDone;

    public bool IsDone() => _isDone;

    public void FireProjectile(GameManager gameManager, Vector from, Vector to, BoardToken targetToken, VFXManager.Effect targetVFX) =>
        Fly(from, to, () =>
        {
            // The token may be destroyed while the projectile is in the air; then neither the
            // effect nor its deferred stat changes are shown.
            if (targetToken.IsDestroyed)
                return;

            gameManager.GetVFXManager().ShowEffect(targetVFX, targetToken);
            targetToken.ShowDeferredStatChanges();
        });

    public void FireProjectile(GameManager gameManager, Vector from, Vector to, Hex targetHex, VFXManager.Effect targetVFX) =>
        Fly(from, to, () => gameManager.GetVFXManager().ShowEffect(targetVFX, targetHex));

    private void Fly(Vector from, Vector to, Action strike)
    {
        var way = to - from;
        Object.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        // Duration is distance over speed, so flight time grows with the way: 500 units at _speed
        // 1 take 0.5 seconds.
        Object.Animate(way.Length / (_speed * SpeedUnit), part => Object.WorldPosition = Vector.Lerp(from, to, part), () =>
        {
            strike();
            _isDone = true;
            Object.Destroy();
        });
    }
}
