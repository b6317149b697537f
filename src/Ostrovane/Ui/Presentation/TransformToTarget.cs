/*
 * Both overloads throw NotImplementedException before they read transformTime, so the callback is
 * never invoked.
 */
namespace Ostrovane.Ui;

internal class TransformToTarget : Component
{
    internal float transformTime;

    public void DoGradualTransformToTarget(SceneObject target, Action? callback) => throw new NotImplementedException();

    public void DoGradualTransformToTarget(Vector localScale, Vector localPosition, Action? callback) => throw new NotImplementedException();
}
