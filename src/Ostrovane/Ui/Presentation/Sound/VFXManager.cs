/*
 * Accepts requests for effects and projectiles without drawing anything. Init and the ShowEffect
 * overloads return at once, and the FireProjectile overloads hand back a task that is already
 * complete. The two path lookups throw NotImplementedException.
 */
namespace Ostrovane.Ui;

/// <summary>Flashes effects on tokens and spaces, and lets projectiles fly between them.</summary>
internal class VFXManager : Component
{
    public enum Effect
    {
        None, DeathSoul, BloodSplat, ChargeUp, ElectrifyBlue, ElectrifyGreen, ExplosionElectric, ExplosionFire, ExplosionMini,
        ExplosionNuke, ExplosionShadow, ExplosionSpikes, Heal, HitAction, HitBlue, HitBullet, HitFlashOrange, HitFlashPurple,
        HitGreen, HitRed, HitSlam, HitSmall, HitSpikes, HitStun, HitYellow, LightningBlastBlue, LightningBlastGreen,
        LightningNovaBlue, LightningNovaGreen, LightningStrikeBlue, LightningStrikeBlueSmall, MuzzleBullet, NovaFire, CashBlast,
        SmokeDark, SmokeGreen, SmokePurple, SmokeSmall, SmokeWhite, Sparks, SwordCircle, SwordCritical, SwordFlash, SwordHit,
        ExplosionFlash, NovaBlue, ExplosionLava, DustPoof, SwordCircleBig, NovaPurple, NovaWhiteLarge, PortalWhite, Fear, PulseGreen,
        Talking, ChipsBlast, MuzzleBulletBig, MuzzleLightningBlue, MuzzleLightningGreen, MuzzlePurple, MuzzleRocket, MuzzleWhite,
        GreenRoundSplat
    }

    public enum Projectile
    {
        None, BulletBigBlue, BulletBigFire, BulletSmallBlue, BulletSmallFire, LightningMissileBlue, LightningMissileGreen,
        MagicMissileDark, MagicMissilePurple, MagicMissileWhite, MissilePink, RocketBigFire, RocketSmallFire
    }

    /// <summary>
    /// Init does not assign this, so it stays null until other code sets it.
    /// </summary>
    internal GameManager? _gameManager;

    public void Init(GameManager gameManager)
    {
    }

    /// <summary>
    /// The target is not read, so null passes without an exception.
    /// </summary>
    public void ShowEffect(Effect effect, BoardToken? target)
    {
    }

    public void ShowEffect(Effect effect, List<BoardToken> targets)
    {
    }

    public void ShowEffect(Effect effect, Hex target)
    {
    }

    /// <summary>
    /// Awaiting this does not pause the caller. Neither the sounds nor the effects in the arguments
    /// are started.
    /// </summary>
    public Task FireProjectile(Projectile projectile, SoundManager.Effect sourceSFX, Effect sourceVFX, BoardToken source, SoundManager.Effect targetSFX, Effect targetVFX, BoardToken target) => Task.CompletedTask;

    /// <summary>
    /// The delay adds no wait: three targets half a second apart complete as promptly as an empty
    /// list.
    /// </summary>
    public Task FireProjectile(Projectile projectile, SoundManager.Effect sourceSFX, Effect sourceVFX, BoardToken source, SoundManager.Effect targetSFX, Effect targetVFX, List<BoardToken> targets, float delayBetweenTargets) => Task.CompletedTask;

    public Task FireProjectile(Projectile projectile, SoundManager.Effect sourceSFX, Effect sourceVFX, BoardToken source, SoundManager.Effect targetSFX, Effect targetVFX, Hex target) => Task.CompletedTask;

    /// <summary>
    /// Throws for every value, None included, so there is no path to test for null.
    /// </summary>
    public static string GetEffectResourcePath(Effect effect) => throw new NotImplementedException();

    public static string GetProjectileResourcePath(Projectile projectile) => throw new NotImplementedException();
}
