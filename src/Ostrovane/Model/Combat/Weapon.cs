/*
 * Describes shots as fixed sets of projectile, sounds and effects that are shared as static
 * instances. Ordinary firearms are built through Gun, which gives them the same impact, while
 * weapons with an impact of their own call the constructor directly. A variant, such as an aimed
 * shot, can be made with a "with" expression, which copies the record and leaves the shared one as
 * it is.
 */
namespace Ostrovane.Model;

/// <summary>How a shot looks and sounds: what flies, at the muzzle and where it hits.</summary>
internal sealed record Weapon(
    VFXManager.Projectile Projectile,
    SoundManager.Effect SourceSound, VFXManager.Effect SourceEffect,
    SoundManager.Effect TargetSound, VFXManager.Effect TargetEffect)
{
    /// <summary>Seconds from one shot of a burst to the next.</summary>
    public const float BURST_INTERVAL = 0.1f;

    /// <summary>The pause that sets a shot apart comes before it instead of after it.</summary>
    public bool IsAimed { get; init; }

    /// <summary>
    /// Differs from Sidearm in the bullet alone; the sound and the muzzle effect are the same.
    /// </summary>
    public static readonly Weapon Pistol =
        Gun(VFXManager.Projectile.BulletSmallFire, SoundManager.Effect.Pistol, VFXManager.Effect.MuzzleBullet);
    public static readonly Weapon Sidearm =
        Gun(VFXManager.Projectile.BulletSmallBlue, SoundManager.Effect.Pistol, VFXManager.Effect.MuzzleBullet);
    public static readonly Weapon AssaultRifle =
        Gun(VFXManager.Projectile.BulletSmallFire, SoundManager.Effect.AssualtRifle, VFXManager.Effect.MuzzleBullet);
    public static readonly Weapon MachineGun =
        Gun(VFXManager.Projectile.BulletSmallFire, SoundManager.Effect.MachineGunBurst, VFXManager.Effect.MuzzleBulletBig);
    public static readonly Weapon HeavyMachineGun =
        Gun(VFXManager.Projectile.BulletBigFire, SoundManager.Effect.MachineGunBurst, VFXManager.Effect.MuzzleBulletBig);
    /// <summary>
    /// Shares its bullet and sound with HeavyMachineGun and has the smaller muzzle effect.
    /// </summary>
    public static readonly Weapon HeavyRifle =
        Gun(VFXManager.Projectile.BulletBigFire, SoundManager.Effect.MachineGunBurst, VFXManager.Effect.MuzzleBullet);
    public static readonly Weapon Shotgun =
        Gun(VFXManager.Projectile.BulletBigFire, SoundManager.Effect.Shotgun, VFXManager.Effect.MuzzleBulletBig);

    /// <summary>
    /// Bypasses Gun because it has no impact sound, where Gun would set HitSimple. The visible
    /// impact is the same HitBullet.
    /// </summary>
    public static readonly Weapon Revolver = new(
        VFXManager.Projectile.BulletSmallBlue,
        SoundManager.Effect.Revolver, VFXManager.Effect.MuzzleBullet,
        SoundManager.Effect.None, VFXManager.Effect.HitBullet);

    public static readonly Weapon RocketLauncher = new(
        VFXManager.Projectile.RocketBigFire,
        SoundManager.Effect.RPGFire, VFXManager.Effect.MuzzleRocket,
        SoundManager.Effect.ExplosionMedium, VFXManager.Effect.ExplosionSpikes);

    /// <summary>
    /// Nothing is fired from a barrel, so the muzzle effect is None and the source sound is a
    /// whoosh.
    /// </summary>
    public static readonly Weapon ThrownBlade = new(
        VFXManager.Projectile.MagicMissileWhite,
        SoundManager.Effect.Whoosh, VFXManager.Effect.None,
        SoundManager.Effect.Hit, VFXManager.Effect.HitSpikes);

    public static readonly Weapon Lightning = new(
        VFXManager.Projectile.LightningMissileBlue,
        SoundManager.Effect.ElectricSurge, VFXManager.Effect.MuzzleLightningBlue,
        SoundManager.Effect.HitElectric, VFXManager.Effect.ElectrifyBlue);

    /// <summary>
    /// Fixes the impact for its callers, so a change here reaches every weapon built with it. In
    /// the constructor call the source pair comes before the target pair; both have the same types,
    /// so the compiler would not notice a swap.
    /// </summary>
    private static Weapon Gun(VFXManager.Projectile bullet, SoundManager.Effect shot, VFXManager.Effect muzzle) =>
        new(bullet, shot, muzzle, SoundManager.Effect.HitSimple, VFXManager.Effect.HitBullet);
}
