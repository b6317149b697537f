using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>How a thing is printed: cut out with a paper edge, without that edge, or as a flat shape in one ink.</summary>
internal enum Finish { Cut, Plain, Dark, Dim, Light, Glow }

/// <summary>A thing with its middle at x, y, its longer side as long as the size, turned by so many degrees.</summary>
internal sealed record Placement(
    string Name, float X, float Y, float Size, float Turn = 0, bool IsFlipped = false, Finish Finish = Finish.Cut)
{
    /// <summary>From words such as "pistol 10 -4 90 -12 flip dark"; all after the size may be left out.</summary>
    public static Placement Read(string[] words)
    {
        float[] numbers = [.. words.Where(ArtFiles.IsNumber).Select(ArtFiles.Number)];
        var finish = words.Skip(1 + numbers.Length).FirstOrDefault(word => word != "flip") ?? nameof(Finish.Cut);
        return new(words[0], numbers[0], numbers[1], numbers[2], numbers.ElementAtOrDefault(3), words.Contains("flip"),
            Enum.Parse<Finish>(finish, ignoreCase: true));
    }

    /// <summary>Who is placed and in which pose, where the name is not that of a thing but like "Rhys:dash".</summary>
    public (Character Who, Pose Pose)? Person => Name.Split(':') is [var who, var pose] ? (Cast.Find(who), Pose.Get(pose)) : null;

    /// <summary>Those of the drawing, before it is placed.</summary>
    public SKRect Bounds => Person?.Pose.Extent ?? Thing.Get(Name).Bounds;

    /// <summary>What brings the drawing here.</summary>
    public SKMatrix Matrix()
    {
        var bounds = Bounds;
        var scale = Size / Math.Max(bounds.Width, bounds.Height);
        return SKMatrix.CreateTranslation(-bounds.MidX, -bounds.MidY)
            .PostConcat(SKMatrix.CreateScale(IsFlipped ? -scale : scale, scale))
            .PostConcat(SKMatrix.CreateRotationDegrees(Turn))
            .PostConcat(SKMatrix.CreateTranslation(X, Y));
    }
}
