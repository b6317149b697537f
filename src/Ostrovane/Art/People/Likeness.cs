using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>A person's own card or poster: in the pose and with the things that they are known by, as far down as there is room.</summary>
internal static class Likeness
{
    public static void Paint(SKCanvas canvas, Vector size, Character who, SKColor spot)
    {
        var pose = Pose.Get(who.Stance);
        var scale = Math.Min(size.X / 142, Math.Max(size.Y / 125, size.X / 200));
        if (Grounds.IsScreen(size.X))
            scale = size.Y / 175;

        // The face stays clear of the title above it and of the plates at the right.
        Vector face = (size.X * (Grounds.IsScreen(size.X) ? 0.5f : 0.46f), Math.Min(size.Y * 0.56f, 50 * scale));
        canvas.Save();
        canvas.ClipRect(new(0, 0, size.X, size.Y));
        canvas.Translate(face.X, face.Y);
        canvas.Scale(scale);
        canvas.Translate(-pose.Head.X, -pose.Head.Y - who.Build.Stoop);
        Figure.Draw(pose, who, spot).PaintCutOut(canvas, 2, (2.6f, 2.2f));
        canvas.Restore();
    }
}
