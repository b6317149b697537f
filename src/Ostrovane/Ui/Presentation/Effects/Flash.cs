/*
 * Wraps a paint function in a scene object that animates itself from construction on and turns
 * inactive at the end. Register adds a template for each effect and projectile of VFXManager,
 * under the paths from which VFXManager creates them.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A moving picture that plays once, by itself, and then is no longer seen.</summary>
internal sealed class Flash : SceneObject
{
    /// <summary>No projectile needs longer from one end of the board to the other.</summary>
    private const float LongestFlight = 2;

    private readonly Action<SKCanvas, float> _paint;
    /// <summary>
    /// Written by the animation and read by Paint, as a share of the whole duration rather than in
    /// seconds.
    /// </summary>
    private float _time;

    private Flash(float seconds, float reach, Action<SKCanvas, float> paint)
    {
        _paint = paint;
        // The reach is measured from the centre, so the square's side is twice that.
        Size = Vector.Uniform(2 * reach);
        Animate(seconds, time =>
        {
            _time = time;
            Redraw();
        }, () => Active = false);
    }

    public override void Paint(SKCanvas canvas) => _paint(canvas, _time);

    /// <summary>
    /// Covers None as well, but its factory would run only on creation, and VFXManager returns
    /// before creating a None.
    /// </summary>
    public static void Register()
    {
        foreach (var effect in Enum.GetValues<VFXManager.Effect>())
            Resources.AddTemplate(VFXManager.GetEffectResourcePath(effect), () => Create(effect));
        foreach (var projectile in Enum.GetValues<VFXManager.Projectile>())
            Resources.AddTemplate(VFXManager.GetProjectileResourcePath(projectile), () => Create(projectile));
    }

    private static Flash Create(VFXManager.Effect effect)
    {
        var picture = EffectPicture.Of(effect);
        return new Flash(picture.Seconds, picture.Reach, picture.Paint);
    }

    private static Flash Create(VFXManager.Projectile projectile)
    {
        var (speed, picture) = ProjectilePicture.Of(projectile);
        // Projectile pictures are painted by seconds: at half the animation, 0.5 * 2 gives 1.
        // Effects get the share itself.
        return new Flash(LongestFlight, picture.Reach, (canvas, time) => picture.Paint(canvas, time * LongestFlight))
        {
            Components = [new VFXProjectile { _speed = speed }],
        };
    }
}
