/*
 * Both methods throw NotImplementedException, and neither reads the speed field.
 */
namespace Ostrovane.Ui;

internal class AutoScroll : Component
{
    internal float _moveSpeed;

    public void Reset() => throw new NotImplementedException();

    public void SetPaused(bool pause) => throw new NotImplementedException();
}
