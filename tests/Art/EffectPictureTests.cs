namespace Ostrovane.Tests.Art;

public sealed class EffectPictureTests
{
    /// <summary>The screen is redrawn only where an effect says that it is: anything beyond would stay there.</summary>
    [Fact]
    public void Every_effect_is_seen_and_stays_within_its_reach()
    {
        Assert.All(Enum.GetValues<VFXManager.Effect>().Skip(1).Select(EffectPicture.Of), picture => AssertReach(picture.Reach, picture.Paint));
        Assert.All(Enum.GetValues<VFXManager.Projectile>().Skip(1).Select(ProjectilePicture.Of), shot => AssertReach(shot.Picture.Reach, shot.Picture.Paint));
    }

    private static void AssertReach(float reach, Action<SKCanvas, float> paint)
    {
        const int margin = 40;
        var half = (int)reach + margin;
        using var surface = SKSurface.Create(new SKImageInfo(2 * half, 2 * half));
        surface.Canvas.Translate(half, half);
        foreach (var time in new[] { 0.02f, 0.1f, 0.2f, 0.35f, 0.5f, 0.65f, 0.8f, 0.95f })
            paint(surface.Canvas, time);

        using var pixels = surface.PeekPixels();
        var furthest = 0;
        for (var y = 0; y < 2 * half; y++)
            for (var x = 0; x < 2 * half; x++)
                if (pixels.GetPixelColor(x, y).Alpha > 0)
                    furthest = Math.Max(furthest, Math.Max(Math.Abs(x - half), Math.Abs(y - half)));
        Assert.InRange(furthest, 10, reach + 1);
    }
}
