using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>A person's own card or poster: in the pose and with the things that they are known by, as far down as there is room.</summary>
internal static class Likeness
{
    /// <summary>The face stays clear of the title above it and of the plates at the right.</summary>
    public static void PaintOnCard(SKCanvas canvas, Vector size, Character who, SKColor spot)
    {
        var scale = Math.Clamp(size.Y / 105, size.X / 175, size.X / 136);
        var x = size.X * 0.47f;
        var y = Math.Min(size.Y - 24 * scale, TitleRoom.Of(who.Name, size.X, x) + 24 * scale);

        // What is held out ahead would lie under the plates.
        var isTurned = Pose.Get(who.Stance) is { FrontArm.Hand: "hold" } or { BackArm.Aim: > -45 and < 45 };
        PaintWithin(canvas, size, who, spot, (x, y), isTurned ? -scale : scale);
    }

    /// <param name="isUnderTitle">On a card the face is lower, clear of a title in two lines.</param>
    public static void PaintOnPoster(SKCanvas canvas, Vector size, Character who, bool isUnderTitle = false)
    {
        var scale = Math.Min(size.X / 146, size.Y / 108);
        PaintWithin(canvas, size, who, who.Spot, (size.X / 2, Math.Max(42 * scale, size.Y * (isUnderTitle ? 0.47f : 0.27f))), scale);
    }

    /// <summary>From the hair to the hips in the room; the legs go on below it.</summary>
    public static void PaintOnScreen(SKCanvas canvas, SKRect room, Character who, SKColor spot)
    {
        var scale = Math.Min(room.Height / 124, room.Width / 120);
        Paint(canvas, who, spot, (room.MidX, room.MidY - 20 * scale), scale);
    }

    private static void PaintWithin(SKCanvas canvas, Vector size, Character who, SKColor spot, Vector face, float scale)
    {
        canvas.Save();
        canvas.ClipRect(new(0, 0, size.X, size.Y));
        Paint(canvas, who, spot, face, scale);
        canvas.Restore();
    }

    /// <param name="scale">Below zero, the person turns to the left.</param>
    private static void Paint(SKCanvas canvas, Character who, SKColor spot, Vector face, float scale)
    {
        var pose = Pose.Get(who.Stance);
        canvas.Save();
        canvas.Concat(Outlines.Place(face, 0, (scale, Math.Abs(scale))));
        canvas.Translate(-pose.Head.X, -pose.Head.Y - who.Build.Stoop);
        Figure.Draw(pose, who, spot).PaintCutOut(canvas, 2, (2.6f * Math.Sign(scale), 2.2f));
        canvas.Restore();
    }
}
