/*
 * Paints every effect and projectile at several moments of its life onto one bitmap and checks the
 * trace that is left. One test measures how far it goes from the centre, the other compares hashes
 * of the pixels. An effect added to either enum is taken in without a change here.
 */
using System.Security.Cryptography;

namespace Ostrovane.Tests.Art;

public sealed class EffectPictureTests
{
    private const int Half = 220;

    /// <summary>
    /// Skip(1) leaves out the lowest value of each enum.
    /// </summary>
    private static readonly Moment[] All =
    [
        .. Enum.GetValues<VFXManager.Effect>().Skip(1).Select(EffectPicture.Of).Select(effect => new Moment(effect.Reach, effect.Paint)),
        .. Enum.GetValues<VFXManager.Projectile>().Skip(1).Select(shot => ProjectilePicture.Of(shot).Picture),
    ];

    /// <summary>The screen is redrawn only where an effect says that it is: anything beyond would stay there.</summary>
    [Fact]
    public void Every_effect_is_seen_and_stays_within_its_reach() => Assert.All(All, effect =>
    {
        using var trace = TraceOf(effect);
        // The index gives column and row: 88250 in a bitmap 440 wide is column 250, row 200, so 30
        // and -20 from the centre and 30 away. Max throws on an empty sequence, so an invisible
        // effect fails as well.
        var furthest = trace.Pixels.Index().Where(pixel => pixel.Item.Alpha > 0)
            .Max(pixel => Math.Max(Math.Abs(pixel.Index % trace.Width - Half), Math.Abs(pixel.Index / trace.Width - Half)));

        // At least 20 pixels stay free around the reach, so that paint beyond it lands on the
        // bitmap and is counted.
        Assert.InRange(effect.Reach, 10, Half - 20);
        Assert.InRange(furthest, 10, effect.Reach + 1);
    });

    [Fact]
    public void No_two_effects_look_the_same() => Assert.Distinct(All.Select(effect =>
    {
        using var trace = TraceOf(effect);
        return Convert.ToHexString(SHA256.HashData(trace.GetPixelSpan()));
    }));

    /// <summary>Moments of its whole life, one over the other.</summary>
    private static SKBitmap TraceOf(Moment effect)
    {
        // The caller disposes of it.
        var bitmap = new SKBitmap(2 * Half, 2 * Half);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Translate(Half, Half);
        foreach (var time in new[] { 0.02f, 0.1f, 0.2f, 0.35f, 0.5f, 0.65f, 0.8f, 0.95f })
            effect.Paint(canvas, time);
        return bitmap;
    }
}
