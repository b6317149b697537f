/*
 * Exercises the visual effects manager inside a running test game with one boss and three
 * fighters, checking what appears on the board, what is heard and when a shot's task completes.
 * Time moves only when a test advances it, so each test starts an effect or shot, steps the clock
 * and then inspects the manager's child objects and the recorded sound names. Each test gets a
 * fresh instance, and so its own game and an empty sound list.
 */
using Effect = Ostrovane.Ui.VFXManager.Effect;
using Projectile = Ostrovane.Ui.VFXManager.Projectile;

namespace Ostrovane.Tests;

public sealed class VFXManagerTests : IDisposable
{
    private const SoundManager.Effect Bang = SoundManager.Effect.Pistol;
    private const SoundManager.Effect Thud = SoundManager.Effect.Wood;

    private readonly TestGame _test = TestGame.Start(FighterModel.FighterId.Kyoryu, FighterModel.FighterId.Megan, FighterModel.FighterId.Dmitri);
    private readonly VFXManager _effects;
    private readonly List<string> _heard = [];

    public VFXManagerTests()
    {
        _effects = _test.Game.GetVFXManager();
        // Runs before the sound handler is attached, so anything played during these six seconds
        // stays out of the recorded list.
        _test.Advance(6);
        // Keeps only the last path segment, which is why the tests compare bare names such as
        // "PistolFire".
        _test.Host.Audio.Played += clip => _heard.Add(clip.Path.Split('/')[^1]);
    }

    private BoardToken Boss => _test.Boss.GetToken()!;

    private List<BoardToken> Fighters => _test.Game.GetFighters().ConvertAll(fighter => fighter.GetToken()!);

    private IReadOnlyList<SceneObject> Shown => _effects.Object.Children;

    public void Dispose() => _test.Dispose();

    [Fact]
    public void An_effect_is_shown_on_every_token_that_is_left_and_then_gone()
    {
        var fighters = Fighters;
        // The destroyed token stays in the list, so the manager itself has to skip it: three
        // tokens go in, two effects come out.
        fighters[1].Object.Destroy();
        _effects.ShowEffect(Effect.None, fighters);
        Assert.Empty(Shown);

        _effects.ShowEffect(Effect.HitSmall, fighters);
        Assert.Equal([fighters[0].Object.WorldPosition, fighters[2].Object.WorldPosition], Shown.Select(effect => effect.WorldPosition));
        Assert.All(Shown, effect => Assert.Equal(_test.Board.Object.Scale.X, effect.Scale.X));
        _test.Advance(1);
        // After one second the effects are hidden but may still be children; only by 5.1 seconds
        // must they be removed.
        Assert.DoesNotContain(Shown, effect => effect.IsVisible);
        _test.Advance(4.1f);
        Assert.Empty(Shown);
    }

    [Fact]
    public void A_shot_without_projectile_or_target_is_over_at_once_and_silent()
    {
        Assert.True(Fire(Projectile.None, Fighters).IsCompletedSuccessfully);
        Assert.True(Fire(Projectile.RocketBigFire, []).IsCompletedSuccessfully);
        Assert.Empty(_heard);
        Assert.Empty(Shown);
    }

    [Fact]
    public void Badges_and_impacts_wait_until_the_shot_has_landed()
    {
        var target = Fighters[0];
        // Deferral has to come before the wounds are set, otherwise the badge could show before
        // the rocket lands.
        _test.Board.DeferTokenStatChanges();
        target.ShowWounds(2);

        var shot = Fire(Projectile.RocketBigFire, [target]);
        _test.Advance(0.1f);
        Assert.False(shot.IsCompleted);
        Assert.Equal(["PistolFire"], _heard);
        Assert.False(target._woundBadge.IsVisible);

        _test.AdvanceUntil(() => shot.IsCompleted, "the rocket to land");
        Assert.Equal(["PistolFire", "Wood"], _heard);
        Assert.True(target._woundBadge.IsVisible);
    }

    [Fact]
    public void Projectiles_leave_one_after_the_other()
    {
        var start = _test.Host.Clock.Now;
        // Both visual effects are None, so the children counted below are projectiles alone. With
        // a 0.1 second interval, launches fall at about 0, 0.1 and 0.2, hence two at 0.15.
        var shot = _effects.FireProjectile(Projectile.MagicMissileWhite, Bang, Effect.None, Boss, Thud, Effect.None, Fighters, 0.1f);

        Assert.Single(Shown);
        _test.Advance(0.15f);
        Assert.Equal(2, Shown.Count);
        _test.AdvanceUntil(() => shot.IsCompleted, "all to land");
        Assert.True(_test.Host.Clock.Now - start >= 0.3f);
        Assert.Equal(3, _heard.Count(sound => sound == "Wood"));
    }

    [Fact]
    public void A_shot_at_somebody_who_is_gone_ends_and_one_that_never_lands_is_given_up()
    {
        var gone = Fighters[0];
        gone.Object.Destroy();
        Assert.True(Fire(Projectile.BulletSmallFire, [gone]).IsCompletedSuccessfully);
        // The launch sound still plays for a destroyed target, but no impact sound follows.
        Assert.Equal(["PistolFire"], _heard);

        // A speed of 0.001 keeps the missile from arriving, so only a time limit between 4.5 and
        // 7.5 seconds can complete the task, and it must do so without faulting.
        Resources.AddTemplate(VFXManager.GetProjectileResourcePath(Projectile.MissilePink), () => new SceneObject { Components = [new VFXProjectile { _speed = 0.001f }] });
        var lost = Fire(Projectile.MissilePink, [Fighters[1]]);
        _test.Advance(4.5f);
        Assert.False(lost.IsCompleted);
        _test.Advance(3);
        Assert.True(lost.IsCompletedSuccessfully);
    }

    private Task Fire(Projectile projectile, List<BoardToken> targets) => _effects.FireProjectile(projectile, Bang, Effect.MuzzleBullet, Boss, Thud, Effect.HitBullet, targets, 0);
}
