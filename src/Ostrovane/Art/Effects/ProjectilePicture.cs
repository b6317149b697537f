using SkiaSharp;
using Projectile = Ostrovane.Ui.VFXManager.Projectile;

namespace Ostrovane.Art;

/// <summary>What a projectile looks like in its flight, and how fast it is, in thousands of units a second.</summary>
internal sealed record ProjectilePicture(float Speed, Moment Picture)
{
    private static readonly SKColor Blue = CardModel.CardColor.Blue.Ink();
    private static readonly SKColor Purple = CardModel.CardColor.Purple.Ink();
    private static readonly SKColor Fire = new(0xFFFF8A2B);

    public static ProjectilePicture Of(Projectile projectile) => projectile switch
    {
        Projectile.None => new(1, new Moment(0, (_, _) => { })),
        Projectile.BulletSmallFire => new(1.5f, Missiles.Bullet(Fire, 44, 7)),
        Projectile.BulletBigFire => new(1.4f, Missiles.Bullet(Fire, 60, 12)),
        Projectile.BulletSmallBlue => new(1.5f, Missiles.Bullet(Blue, 44, 7)),
        Projectile.BulletBigBlue => new(1.4f, Missiles.Bullet(Blue, 60, 12)),
        Projectile.LightningMissileBlue => new(1.1f, Missiles.Bolt(Blue)),
        Projectile.LightningMissileGreen => new(1.1f, Missiles.Bolt(new(0xFF45D66F))),
        Projectile.MagicMissileDark => new(0.9f, Missiles.Orb(Purple.Darker(0.45f), Purple, 15)),
        Projectile.MagicMissilePurple => new(0.9f, Missiles.Orb(Purple, Inks.Bone, 14)),
        Projectile.MagicMissileWhite => new(1, Missiles.Orb(Inks.Bone, Inks.Gold, 13)),
        Projectile.MissilePink => new(1, Missiles.Orb(new(0xFFFF6FB5), Inks.Bone, 11)),
        Projectile.RocketBigFire => new(0.8f, Missiles.Rocket(Fire, 15)),
        Projectile.RocketSmallFire => new(0.95f, Missiles.Rocket(Fire, 10)),
    };
}
