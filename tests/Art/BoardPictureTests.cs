/*
 * Checks board pictures by their pixels: tokens by the area they cover, floors by opacity and
 * brightness. Both go through PixelsOf, which paints on a transparent bitmap of the size asked
 * for.
 */
namespace Ostrovane.Tests.Art;

public sealed class BoardPictureTests
{
    /// <summary>JUAN may be any of the four, and not everybody sees colours.</summary>
    [Theory]
    [InlineData("Fighters/Juan", "Allies/Juan")]
    [InlineData("Enemies/TheCartel/Juan", "Rivals/Juan")]
    public void Fighters_and_the_boss_are_far_larger_than_allies_and_rivals(string main, string lesser)
    {
        // A ratio of areas, not of widths: 1.5 times the area is only about 1.22 times the width.
        Assert.InRange(AreaOf(main) / AreaOf(lesser), 1.5f, 2.5f);

        static float AreaOf(string name)
        {
            var token = Pictures.Paint($"Sprites/Tokens/{name}")!;
            return PixelsOf(token.Size, token.Paint).Count(pixel => pixel.Alpha > 127);
        }
    }

    [Fact]
    public void A_floor_covers_its_board_and_is_too_dark_to_outshine_what_stands_on_it() =>
        Assert.All(Enum.GetValues<StageModel.StageId>(), stage =>
        {
            // A set, since only the distinct colours matter and a floor repeats them often.
            var floor = PixelsOf(Vector.Uniform(BoardPicture.Size), canvas => Floors.Paint(canvas, StageLook.Of(stage))).ToHashSet();

            Assert.DoesNotContain(floor, pixel => pixel.Alpha < 250);
            // The brightest colour of the floor is the worst case for gold. The upper bound of 21
            // is what white on black gives, 1.05 / 0.05.
            Assert.InRange(Contrast(Inks.Gold, floor.MaxBy(Inks.Luminance)), 3, 21);
        });

    private static float Contrast(SKColor light, SKColor dark) => (Inks.Luminance(light) + 0.05f) / (Inks.Luminance(dark) + 0.05f);

    private static SKColor[] PixelsOf(Vector size, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap((int)size.X, (int)size.Y);
        using var canvas = new SKCanvas(bitmap);
        // Transparent to begin with, so that any alpha comes from the painting alone.
        canvas.Clear();
        paint(canvas);
        return bitmap.Pixels;
    }
}
