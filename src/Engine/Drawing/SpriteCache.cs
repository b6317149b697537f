using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>
/// Keeps the sprites' bitmaps that are not on the screen within an amount of memory that grows with it. What is large and long unused
/// goes first: a small picture takes nearly as long to paint again.
/// </summary>
internal sealed class SpriteCache
{
    /// <summary>Those bitmaps together have the pixels of so many screens. A small window is often that of a small machine.</summary>
    private const int Screens = 6;
    private const int SmallScreens = 4;

    private readonly List<Sprite.Kept> _all = [];
    private long _frame;

    /// <summary>Pictures are also painted without a host.</summary>
    [field: ThreadStatic]
    public static SpriteCache Current => field ??= new SpriteCache();

    /// <summary>A frame is drawn: what it has not used may go.</summary>
    public void EndFrame(SKSizeI screen)
    {
        var excess = -(screen.Height < 1000 ? SmallScreens : Screens) * (long)screen.Width * screen.Height;
        foreach (var kept in _all)
            excess += kept.LastUse < _frame ? SizeOf(kept) : 0;
        while (excess > 0)
        {
            var spared = _all.MaxBy(kept => (_frame - kept.LastUse) * Math.Pow(SizeOf(kept), 2))!;
            _all.Remove(spared);
            excess -= SizeOf(spared);
            spared.Release();
        }
        _frame++;
    }

    public void Touch(Sprite.Kept kept) => kept.LastUse = _frame;

    public void Add(Sprite.Kept kept)
    {
        Touch(kept);
        _all.Add(kept);
    }

    private static long SizeOf(Sprite.Kept kept) => (long)kept.Pixels.Width * kept.Pixels.Height;
}
