using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Keeps the bitmaps of all sprites within an amount of memory that grows with the screen. The longest unused go first.</summary>
internal static class SpriteCache
{
    /// <summary>All bitmaps together have the pixels of so many screens.</summary>
    private const int Screens = 6;

    [ThreadStatic]
    private static List<Sprite.Kept>? _all;

    [ThreadStatic]
    private static long _pixels;

    [ThreadStatic]
    private static long _screen;

    [ThreadStatic]
    private static long _clock;

    private static long Limit => Screens * Math.Max(_screen, (long)(Scene.DesignSize.X * Scene.DesignSize.Y));

    public static void Fit(SKSizeI screen) => _screen = (long)screen.Width * screen.Height;

    public static void Touch(Sprite.Kept kept) => kept.LastUse = ++_clock;

    public static void Add(Sprite.Kept kept)
    {
        Touch(kept);
        (_all ??= []).Add(kept);
        _pixels += SizeOf(kept);

        // One very large picture, such as the board seen from close by, must not drive out all the others again and again.
        while (_pixels - _all.Max(SizeOf) > Limit)
        {
            var oldest = _all.MinBy(other => other.LastUse)!;
            _all.Remove(oldest);
            _pixels -= SizeOf(oldest);
            oldest.Release();
        }
    }

    private static long SizeOf(Sprite.Kept kept) => (long)kept.Pixels.Width * kept.Pixels.Height;
}
