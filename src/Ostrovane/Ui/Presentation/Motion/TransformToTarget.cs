/*
 * Both overloads note where the object starts and blend from there over transformTime, then hand
 * the callback to the animation. One works in world positions towards another object, the other in
 * local ones.
 */
namespace Ostrovane.Ui;

/// <summary>Glides its object to another place and scale.</summary>
internal class TransformToTarget : Component
{
    internal float transformTime = 0.3f;

    /// <summary>Onto another object, as high as that one is drawn.</summary>
    public void DoGradualTransformToTarget(SceneObject target, Action? callback)
    {
        var (fromScale, fromPosition) = (Object.Scale, Object.WorldPosition);
        // A target 200 high at scale 0.5 and an object 400 high give 0.25. Only the target's own
        // scale counts, not that of its parents.
        var scale = Vector.Uniform(target.Height * target.Scale.Y / Object.Height);
        Object.Animate(transformTime, part =>
        {
            Object.Scale = Vector.Lerp(fromScale, scale, part);
            // Read anew at each step, so the glide follows a target that moves; the scale is fixed
            // at the start.
            Object.WorldPosition = Vector.Lerp(fromPosition, target.WorldPosition, part);
        }, callback);
    }

    public void DoGradualTransformToTarget(Vector localScale, Vector localPosition, Action? callback)
    {
        var (fromScale, fromPosition) = (Object.Scale, Object.LocalPosition);
        Object.Animate(transformTime, part =>
        {
            Object.Scale = Vector.Lerp(fromScale, localScale, part);
            Object.LocalPosition = Vector.Lerp(fromPosition, localPosition, part);
        }, callback);
    }
}
