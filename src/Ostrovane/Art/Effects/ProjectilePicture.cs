/*
 * Pairs each projectile with its speed and with a Moment that paints it at any point of its
 * flight. Of builds a new pair at every call out of the Missiles shapes, so colours and sizes are
 * tuned in its table alone.
 */
using static Ostrovane.Art.EffectInks;
using Projectile = Ostrovane.Ui.VFXManager.Projectile;

namespace Ostrovane.Art;

/// <summary>What a projectile looks like in its flight, and how fast it is, in thousands of units a second.</summary>
internal sealed record ProjectilePicture(float Speed, Moment Picture)
{
    /// <summary>
    /// The switch has no default arm: a value that is not listed throws when it is asked for, so a
    /// new projectile needs its line here. None still gets a speed of 1, with a picture of reach 0
    /// that paints nothing.
    /// </summary>
    public static ProjectilePicture Of(Projectile projectile) => projectile switch
    {
        Projectile.None => new(1, new Moment(0, (_, _) => { })),
        Projectile.BulletSmallFire => new(1.5f, Missiles.Bullet(Orange, 44, 7)),
        Projectile.BulletBigFire => new(1.4f, Missiles.Bullet(Orange, 60, 12)),
        Projectile.BulletSmallBlue => new(1.5f, Missiles.Bullet(Blue, 44, 7)),
        Projectile.BulletBigBlue => new(1.4f, Missiles.Bullet(Blue, 60, 12)),
        Projectile.LightningMissileBlue => new(1.1f, Missiles.Bolt(Blue)),
        Projectile.LightningMissileGreen => new(1.1f, Missiles.Bolt(Green)),
        Projectile.MagicMissileDark => new(0.9f, Missiles.Orb(Purple.Darker(0.45f), Purple, 15)),
        Projectile.MagicMissilePurple => new(0.9f, Missiles.Orb(Purple, Bone, 14)),
        Projectile.MagicMissileWhite => new(1, Missiles.Orb(Bone, Gold, 13)),
        Projectile.MissilePink => new(1, Missiles.Orb(Pink, Bone, 11)),
        Projectile.RocketBigFire => new(0.8f, Missiles.Rocket(Orange, 15)),
        Projectile.RocketSmallFire => new(0.95f, Missiles.Rocket(Orange, 10)),
    };
}
