namespace Ostrovane.Ui;

/// <summary>The art of a card behind a result: as large as the screen and a little higher, so that it can move.</summary>
internal static class ResultArt
{
    private const float Overhang = 30;

    public static Image Create() => new()
    {
        Stretch = true,
        Size = (0, Overhang),
        Active = false,
        IsOpaque = true,
        Components = [new ImageFade(), new AutoScroll { _moveSpeed = 3 }],
    };

    /// <summary>The same art with its motif at the left, where no sheet covers it.</summary>
    public static Sprite? BesideSheet(Sprite? art) =>
        art == null ? null : Resources.Load<Sprite>(art.Path.Replace("/Art", "/Poster", StringComparison.Ordinal));
}
