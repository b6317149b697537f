/*
 * Bundles the projectile, sounds and effects of a shot, with ready-made weapons as shared
 * instances.
 */
namespace Ostrovane.Model;

/// <summary>How a shot looks and sounds, at the muzzle and where it hits.</summary>
internal sealed record Weapon(
    VFXManager.Projectile Projectile,
    SoundManager.Effect SourceSound, VFXManager.Effect SourceEffect,
    SoundManager.Effect TargetSound, VFXManager.Effect TargetEffect)
{
    public static readonly Weapon Pistol = Gun(VFXManager.Projectile.BulletSmallBlue, SoundManager.Effect.Pistol);
    public static readonly Weapon AssaultRifle = Gun(VFXManager.Projectile.BulletSmallFire, SoundManager.Effect.AssualtRifle);

    /// <summary>
    /// Guns share the muzzle flash and both hit effects, so they differ just in bullet and shot
    /// sound. A weapon that hits differently needs the full constructor.
    /// </summary>
    private static Weapon Gun(VFXManager.Projectile bullet, SoundManager.Effect shot)
        => new(bullet, shot, VFXManager.Effect.MuzzleBullet, SoundManager.Effect.HitSimple, VFXManager.Effect.HitBullet);
}
