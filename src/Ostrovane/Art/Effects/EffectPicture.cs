/*
 * Turns an effect into a picture: its length in seconds and the Moments that make it up. Of picks
 * the recipe, whose parts come from Blows, Clouds, Storms and Signs; small builders serve groups
 * of effects that differ only in colour or size. Paint then draws the parts at one common time. No
 * clock or progress is kept here, so the caller decides which time to show.
 */
using SkiaSharp;
using static Ostrovane.Art.Blows;
using static Ostrovane.Art.Clouds;
using static Ostrovane.Art.EffectInks;
using static Ostrovane.Art.Signs;
using static Ostrovane.Art.Storms;
using Effect = Ostrovane.Ui.VFXManager.Effect;

namespace Ostrovane.Art;

/// <summary>What an effect shows, back to front, and how long. It is over before the next thing wants to be read.</summary>
internal sealed record EffectPicture(float Seconds, params Moment[] Parts)
{
    /// <summary>How far from the middle anything is printed.</summary>
    public float Reach => Parts.Max(part => part.Reach);

    /// <summary>
    /// Time is the share of Seconds that has passed, from 0 to 1, since the painters come to their
    /// end at 1: an effect of 0.4 seconds wants 0.25 after a tenth of a second. The caller does
    /// this division, and Effect.None has 0 seconds to divide by.
    /// </summary>
    public void Paint(SKCanvas canvas, float time)
    {
        // Later parts cover earlier ones. In HitSmall the rays start at 10 from the middle and the
        // star at about 15, so the star hides their inner ends at first.
        foreach (var part in Parts)
            part.Paint(canvas, time);
    }

    /// <summary>
    /// Each call builds a new picture, and two of the same effect are not equal, because a record
    /// compares its array by reference. An effect without an arm throws here, so a new one needs
    /// its own. Effect.None has an empty Moment because Reach takes a maximum, which throws on an
    /// empty list. During confines a part to a stretch of the whole: SwordCritical lasts 0.5
    /// seconds, so its second cut, from 0.2, starts a tenth of a second in.
    /// </summary>
    public static EffectPicture Of(Effect effect) => effect switch
    {
        Effect.None => new(0, new Moment(0, (_, _) => { })),

        // Blows
        Effect.HitSmall => new(0.35f, Rays(Bone, 50, 8, 6), Star(Gold, 33)),
        Effect.HitAction => new(0.45f, Rays(Bone, 74, 14, 9), Star(Gold, 44, 11)),
        Effect.HitSlam => new(0.6f, Cracks(Dust, 70), Ring(Dust, 66, 12), Star(Orange, 36).During(0, 0.6f)),
        Effect.HitSpikes => new(0.45f, Rays(Gold, 76, 9, 14), Star(Bone, 30, 8, 0.5f, Gold)),
        Effect.HitStun => new(1, Star(Gold, 32).During(0, 0.3f), Circle("Star", Gold, 34)),
        Effect.HitBullet => new(0.35f, Shards(Orange, 40, 6, 7), Star(Orange, 24, 7, 0.5f)),
        Effect.HitRed => ColouredHit(Red),
        Effect.HitBlue => ColouredHit(Blue),
        Effect.HitGreen => ColouredHit(Green),
        Effect.HitYellow => ColouredHit(Gold),
        Effect.HitFlashOrange => ColouredFlash(Orange),
        Effect.HitFlashPurple => ColouredFlash(Purple),
        Effect.BloodSplat => new(0.6f, Splat(Red, 40)),
        Effect.GreenRoundSplat => new(0.7f, Ring(Green, 62, 7), Splat(Green, 46, 11)),

        // Blades
        Effect.SwordHit => new(0.4f, Star(Bone, 26, 7, 0.45f, Red).During(0.15f, 1), Cut(Bone, 62, -0.75f)),
        Effect.SwordFlash => new(0.4f, Cut(Blue, 72, -0.35f, 16)),
        Effect.SwordCritical => new(0.5f, Star(Red, 36).During(0.3f, 1),
            Cut(Red, 68, -0.8f, 15).During(0, 0.8f), Cut(Red, 68, 0.8f + MathF.PI, 15).During(0.2f, 1)),
        Effect.SwordCircle => new(0.45f, Slash(Blue, 42, -2.4f, 5.6f)),
        Effect.SwordCircleBig => new(0.6f, Slash(Blue, 86, -2.4f, 5.8f, 24), Slash(Bone, 54, 0.6f, 5.2f, 14).During(0.1f, 1)),

        // Explosions
        Effect.ExplosionMini => new(0.4f, Dots(Orange, 44, 4), Star(Orange, 30, 8)),
        Effect.ExplosionFire => new(0.6f, Smoke(Soot, 58).During(0.2f, 1), Star(Fire, 58, 11, 0.66f, Gold), Shards(Gold, 74)),
        Effect.ExplosionSpikes => new(0.65f, Smoke(Soot, 54).During(0.25f, 1), Rays(Orange, 96, 12, 17), Star(Fire, 56, 12, 0.55f, Gold)),
        Effect.ExplosionElectric => new(0.6f, Star(Blue, 50, 11), Bolts(Blue, 82, 7, 0.4f)),
        Effect.ExplosionShadow => new(0.65f, Smoke(Soot.Darker(0.4f), 60), Star(Purple, 52, 10, 0.55f, Inks.Ink), Dots(Purple, 78)),
        Effect.ExplosionFlash => new(0.6f, Rays(Bone, 112, 16, 16), Star(Bone, 66, 14, 0.7f, SKColors.White), Ring(Bone, 104)),
        Effect.ExplosionLava => new(0.75f, Star(Red, 54, 9, 0.66f, Orange), Splat(Fire, 44, 9).During(0.1f, 1),
            Shards(Orange, 78, 9, 13, fall: 34)),
        Effect.ExplosionNuke => new(1, Ring(Bone, 150, 16), Smoke(Soot, 96, 10).During(0.25f, 1),
            Star(Fire, 104, 15, 0.72f, Gold).During(0, 0.75f), Star(Gold, 62, 11).During(0.1f, 0.7f), Shards(Orange, 132, 12, 14)),

        // Lightning
        Effect.ElectrifyBlue => new(0.7f, Crackle(Blue, 36)),
        Effect.ElectrifyGreen => new(0.7f, Crackle(Green, 36)),
        Effect.LightningBlastBlue => new(0.5f, Star(Blue, 30), Bolts(Blue, 64)),
        Effect.LightningBlastGreen => new(0.5f, Star(Green, 30), Bolts(Green, 64)),
        Effect.LightningNovaBlue => new(0.65f, Ring(Blue, 110, 12), Bolts(Blue, 106, 9, 0.3f)),
        Effect.LightningNovaGreen => new(0.65f, Ring(Green, 110, 12), Bolts(Green, 106, 9, 0.3f)),
        Effect.LightningStrikeBlue => new(0.55f, Strike(Blue, 150, 11), Star(Blue, 38), Ring(Blue, 60, 7)),
        Effect.LightningStrikeBlueSmall => new(0.45f, Strike(Blue, 96, 7), Star(Blue, 24)),

        // Waves
        Effect.NovaFire => new(0.65f, Flames(Fire, Gold, 84, 15, 34)),
        Effect.NovaBlue => Nova(Blue, 84),
        Effect.NovaPurple => Nova(Purple, 84),
        Effect.NovaWhiteLarge => new(0.7f, Dots(Bone, 130, 7), Ring(Bone, 130, 15), Ring(Bone, 96, 9).During(0.15f, 1)),
        Effect.PulseGreen => new(0.9f, Ring(Green, 58, 8).During(0, 0.5f),
            Ring(Green, 58, 8).During(0.25f, 0.75f), Ring(Green, 58, 8).During(0.5f, 1)),
        Effect.PortalWhite => new(0.8f, Portal(Bone, 46)),

        // Smoke and dust
        Effect.DustPoof => new(0.45f, Smoke(Dust, 34, 8)),
        Effect.SmokeSmall => new(0.7f, Smoke(Bone, 32, 6, rise: 14)),
        Effect.SmokeWhite => new(1, Smoke(Bone, 56, 8, rise: 18)),
        Effect.SmokeDark => new(1, Smoke(Soot, 56, 8, rise: 18)),
        Effect.SmokeGreen => new(1, Smoke(Green.Darker(0.15f), 56, 8, rise: 18)),
        Effect.SmokePurple => new(1, Smoke(Purple, 56, 8, rise: 18)),
        Effect.Sparks => new(0.6f, Sparks(Gold, 58, 14)),

        // Muzzles
        Effect.MuzzleBullet => Muzzle(Gold, 24),
        Effect.MuzzleBulletBig => Muzzle(Orange, 33),
        Effect.MuzzleLightningBlue => new(0.3f, Star(Blue, 22, 7), Bolts(Blue, 40, 5)),
        Effect.MuzzleLightningGreen => new(0.3f, Star(Green, 22, 7), Bolts(Green, 40, 5)),
        Effect.MuzzlePurple => Muzzle(Purple, 28),
        Effect.MuzzleWhite => Muzzle(Bone, 28),
        Effect.MuzzleRocket => new(0.6f, Smoke(Dust, 44, 8), Star(Fire, 32, 8, 0.55f, Gold).During(0, 0.6f)),

        // Signs
        Effect.Heal => new(0.9f, Ring(Green, 44, 6).During(0, 0.5f), Rise("PlusThick", Green, 36, size: 34)),
        Effect.ChargeUp => new(0.9f, Rays(Gold, 78, 12, 11).During(0, 0.6f), Ring(Gold, 62, 9).During(0.1f, 0.7f),
            Pop("LightningBolt", Gold, 62, 14)),
        Effect.DeathSoul => new(1, Smoke(Soot, 36).During(0, 0.6f), Pop("Skull", Bone, 50, 42)),
        Effect.Fear => new(0.8f, Dots(Purple, 66, 7), Pop("Skull", Purple, 64)),
        Effect.Talking => new(1.2f, Bubble),
        Effect.CashBlast => new(0.9f, Star(Green, 30).During(0, 0.35f), Throw("Cash", Green, 52, 8, 27)),
        Effect.ChipsBlast => new(0.9f, Star(Gold, 30).During(0, 0.35f), Throw("PokerChip", Red, 52, 8)),
    };

    /// <summary>
    /// The dots run out to 54 while the star stops at 38, so they come out from behind it.
    /// </summary>
    private static EffectPicture ColouredHit(SKColor ink) => new(0.4f, Dots(ink, 54, 4), Star(ink, 38));

    /// <summary>
    /// Both stars have the same four points and turn, so they lie in line. At full size the smaller
    /// one reaches 29.5 with its outline and covers the bone core of the larger one, which reaches
    /// about 28.5.
    /// </summary>
    private static EffectPicture ColouredFlash(SKColor ink) => new(0.4f, Ring(ink, 60, 7), Star(ink, 46, 4, 0.3f), Star(ink, 26, 4, 0.3f));

    /// <summary>
    /// The ring starts at 0.2 of the radius and the outermost dots at 0.45, and both arrive at the
    /// full radius at time 1, so the ring closes in on those dots but doesn't overtake them.
    /// </summary>
    private static EffectPicture Nova(SKColor ink, float radius) => new(0.55f, Dots(ink, radius, 6), Ring(ink, radius, 13));

    /// <summary>
    /// Here the rays lie over the star and outrun it. With a radius of 24 they go to at most 38.4,
    /// and their margin of 6 makes the Reach 44.4.
    /// </summary>
    private static EffectPicture Muzzle(SKColor ink, float radius) =>
        new(0.22f, Star(ink, radius, 6, 0.42f), Rays(ink, radius * 1.6f, 6, 5));
}
