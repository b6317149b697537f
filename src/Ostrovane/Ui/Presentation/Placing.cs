namespace Ostrovane.Ui;

/// <summary>Places objects as the screens are drawn: from an upper left corner, down and to the right.</summary>
internal static class Placing
{
    /// <summary>Puts the object into a box measured from the parent's upper left corner.</summary>
    public static T At<T>(this T placed, float left, float top, float width, float height) where T : SceneObject =>
        placed.From((0, 1), left + width / 2, top + height / 2, width, height);

    /// <summary>The same from the parent's lower left corner, with bottom the distance up to the box.</summary>
    public static T AtFoot<T>(this T placed, float left, float bottom, float width, float height) where T : SceneObject =>
        placed.From((0, 0), left + width / 2, -(bottom + height / 2), width, height);

    /// <summary>Keeps both sides at a distance from the parent's, so that the object grows with it.</summary>
    public static T Across<T>(this T placed, float left, float top, float right, float height) where T : SceneObject
    {
        placed.AnchorMin = (0, 1);
        placed.AnchorMax = (1, 1);
        placed.Size = (-left - right, height);
        placed.Position = ((left - right) / 2, -top - height / 2);
        return placed;
    }

    /// <summary>Puts the object into an upper corner of the screen, its middle that far from both edges.</summary>
    public static void ToCorner(this SceneObject placed, bool isLeft, float margin)
    {
        var screen = Host.Current.Scene.Root;
        var x = screen.Width / 2 - margin;
        placed.LocalPosition = (isLeft ? -x : x, screen.Height / 2 - margin);
    }

    public static void SetWidth(this SceneObject resized, float width) =>
        resized.Size = (resized.Size.X + width - resized.Width, resized.Size.Y);

    private static T From<T>(this T placed, Vector corner, float x, float down, float width, float height) where T : SceneObject
    {
        placed.AnchorMin = placed.AnchorMax = corner;
        placed.Size = (width, height);
        placed.Position = (x, -down);
        return placed;
    }
}
