/*
 * Creates effects and projectiles from the templates that Flash registers, as children of this
 * component's object. Init must come first, since placing anything reads the board's scale from
 * the game manager. A shot plays its sound and effect at the source, sends a projectile to each
 * target, and then polls until they have landed, so its task ends only after that. Effects are not
 * awaited; a timer destroys them.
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

    /// <summary>An effect is over long before; what is left of it then goes.</summary>
    private const float EffectSeconds = 5;

    private const float LandingCheckSeconds = 0.05f;

    /// <summary>Nobody waits longer for a shot.</summary>
    private const int MostLandingChecks = 100;

    /// <summary>
    /// Null until Init; the methods below use it without a check.
    /// </summary>
    internal GameManager? _gameManager;

    /// <summary>
    /// Flash.Register builds its template names with this method too, so creating and registering
    /// agree even if the path or an enum name changes.
    /// </summary>
    public static string GetEffectResourcePath(Effect effect) => $"VFX/Prefabs/Effects/{effect}";

    public static string GetProjectileResourcePath(Projectile projectile) => $"VFX/Prefabs/Projectiles/{projectile}";

    public void Init(GameManager gameManager) => _gameManager = gameManager;

    /// <summary>
    /// A missing target is allowed and shows nothing.
    /// </summary>
    public void ShowEffect(Effect effect, BoardToken? target)
    {
        if (target != null)
            ShowEffect(effect, [target]);
    }

    /// <summary>
    /// Destroyed tokens are passed over; the others get one effect each, at the position they have
    /// now.
    /// </summary>
    public void ShowEffect(Effect effect, List<BoardToken> targets)
    {
        foreach (var target in targets)
            if (!target.IsDestroyed)
                ShowEffect(effect, target.Object.WorldPosition);
    }

    public void ShowEffect(Effect effect, Hex target) => ShowEffect(effect, target.Object.WorldPosition);

    public Task FireProjectile(Projectile projectile, SoundManager.Effect sourceSFX, Effect sourceVFX, BoardToken source,
        SoundManager.Effect targetSFX, Effect targetVFX, BoardToken target) =>
        FireProjectile(projectile, sourceSFX, sourceVFX, source, targetSFX, targetVFX, [target], 0);

    /// <summary>
    /// The given targetVFX is handed to each projectile, while targetSFX is played here on landing.
    /// </summary>
    public async Task FireProjectile(Projectile projectile, SoundManager.Effect sourceSFX, Effect sourceVFX, BoardToken source,
        SoundManager.Effect targetSFX, Effect targetVFX, List<BoardToken> targets, float delayBetweenTargets)
    {
        // Returns before the shot's sound and effect, so without a projectile or a target nothing
        // is seen or heard.
        if (projectile == Projectile.None || targets.Count == 0)
            return;

        ShowShot(sourceSFX, sourceVFX, source);
        List<VFXProjectile> flying = [];
        // Goes through a copy, because the caller's list may change while a delay between shots is
        // awaited.
        foreach (var target in targets.ToArray())
        {
            // Asked anew for each target, since one may be destroyed during the delays before its
            // turn.
            if (target.IsDestroyed)
                continue;
            // Created at the target's position; the call that follows gives the projectile both
            // ends of its flight.
            var shot = CreateProjectile(projectile, target.Object.WorldPosition);
            shot.FireProjectile(_gameManager!, source.Object.WorldPosition, target.Object.WorldPosition, target, targetVFX);
            flying.Add(shot);
            // The wait follows the last shot too: three targets with 0.2 take 0.6 seconds before
            // Land first checks, and shots that land meanwhile are heard only then.
            if (delayBetweenTargets != 0)
                await Time.Wait(delayBetweenTargets);
        }
        // If all targets were destroyed the list is empty, and Land returns at its first check.
        await Land(flying, targetSFX);
    }

    public async Task FireProjectile(Projectile projectile, SoundManager.Effect sourceSFX, Effect sourceVFX, BoardToken source,
        SoundManager.Effect targetSFX, Effect targetVFX, Hex target)
    {
        if (projectile == Projectile.None)
            return;

        ShowShot(sourceSFX, sourceVFX, source);
        var shot = CreateProjectile(projectile, target.Object.WorldPosition);
        shot.FireProjectile(_gameManager!, source.Object.WorldPosition, target.Object.WorldPosition, target, targetVFX);
        await Land([shot], targetSFX);
    }

    /// <summary>Puts a new object over the board; it grows and shrinks with the board's zoom.</summary>
    public SceneObject CreateVFXObject(string template, Vector position)
    {
        // The caller owns the result and has to destroy it; ShowEffect does so by timer.
        var created = Object.Add(Resources.Create(template));
        created.WorldPosition = position;
        // Multiplies the template's own scale, so that one is kept. Only X of the board's scale is
        // read, for both directions.
        created.Scale *= _gameManager!.GetBoardManager().Object.Scale.X;
        return created;
    }

    private void ShowEffect(Effect effect, Vector position)
    {
        if (effect == Effect.None)
            return;
        var created = CreateVFXObject(GetEffectResourcePath(effect), position);
        // A Flash merely turns inactive when it is over; this removes the object itself.
        Invoke(EffectSeconds, created.Destroy);
    }

    private void ShowShot(SoundManager.Effect sound, Effect effect, BoardToken source)
    {
        _gameManager!.GetSoundManager().PlaySound(sound);
        ShowEffect(effect, source);
    }

    /// <summary>
    /// Relies on the projectile templates carrying a VFXProjectile, as those from Flash do.
    /// </summary>
    private VFXProjectile CreateProjectile(Projectile projectile, Vector position) =>
        CreateVFXObject(GetProjectileResourcePath(projectile), position).Get<VFXProjectile>()!;

    /// <summary>Waits until all have landed, and lets each be heard.</summary>
    private async Task Land(List<VFXProjectile> flying, SoundManager.Effect sound)
    {
        // At most 100 checks 0.05 seconds apart, about 5 seconds. Shots still flying then are
        // given up without a sound, so the caller is never held for good.
        for (var check = 0; check < MostLandingChecks; check++)
        {
            // RemoveAll runs once per check and its count sets how often the sound plays: two
            // landings in one check give two sounds. Destroyed projectiles count as landed, as
            // they would otherwise hold up the wait to its limit.
            for (var landed = flying.RemoveAll(shot => shot.IsDone() || shot.IsDestroyed); landed > 0; landed--)
                _gameManager!.GetSoundManager().PlaySound(sound);
            if (flying.Count == 0)
                return;
            await Time.Wait(LandingCheckSeconds);
        }
    }
}
