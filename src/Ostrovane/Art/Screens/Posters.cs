using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Posters of people and stories, and the banners over the players' panels.</summary>
internal static class Posters
{
    /// <summary>A dark wall, with dots that grow towards its lower left corner.</summary>
    public static void Wall(SKCanvas canvas, Vector size)
    {
        var area = new SKRect(0, 0, size.X, size.Y);
        canvas.Box(area, Inks.Wall);
        canvas.Halftone(area, 18, new(0xFF2C2537), direction: 120, from: 0.2f, to: 1.5f);
    }

    /// <summary>Somebody on rays of their own colour.</summary>
    public static void Character(SKCanvas canvas, Vector size, Character who, bool isUnderTitle = false)
    {
        canvas.Save();
        canvas.ClipRect(new(0, 0, size.X, size.Y));
        CardArt.FaceGround(canvas, size, who, who.Spot);
        Likeness.PaintOnPoster(canvas, size, who, isUnderTitle);
        canvas.Restore();
    }

    /// <summary>A story by the name of its fighter or, when a team plays it, of its sign.</summary>
    public static void Story(SKCanvas canvas, Vector size, string name, bool isUnderTitle = false) =>
        Character(canvas, size, Lead(name), isUnderTitle);

    /// <summary>A team's story as it is announced: the villain above, with room for the heroes below.</summary>
    public static void TeamStory(SKCanvas canvas, Vector size, string name)
    {
        var villain = Lead(name);
        var area = new SKRect(0, 0, size.X, size.Y);
        float x = size.X / 2, y = size.Y / 2;
        canvas.Box(area, villain.Spot);
        canvas.Rays(area, x, y - 60, 18, villain.Spot.Darker(0.34f), 0.1f);
        canvas.Icon(villain.Emblem, x, y - 190, 300, villain.Spot.Darker(0.55f));
        Likeness.PaintOnPoster(canvas, size, villain);
        canvas.Halftone(new(0, y, size.X, size.Y), 13, Inks.Ink, direction: 90, from: 0.25f, to: 1.1f);
    }

    /// <summary>Whose colour a story has: its fighter's, or the villain's when a team plays it.</summary>
    public static Character LeadOf(StoryModel story) =>
        story is HeroStoryModel ? Cast.Find(FighterModel.DisplayNames[story.GetId()]) : Lead(story.GetRefName());

    private static Character Lead(string story) => story switch
    {
        "TheKingdom" or "RiseOfTheKingdom" => Cast.Find("MOUNTAIN GENERAL") with { Emblem = "Crown" },
        "IslandGetaway" => Cast.Find("SHIN YOKAI") with { Emblem = "PalmTree" },
        "ForRansom" => Cast.Find("JUAN") with { Emblem = "CashMultiple" },
        _ => Cast.Find(story),
    };

    /// <summary>The head of a fighter's panel: sign and portrait at the left, room for the name at the right.</summary>
    public static void Banner(SKCanvas canvas, Vector size, Character who)
    {
        const float height = 118;
        var dark = who.Spot.Darker(0.35f);
        canvas.Scale(size.Y / height);
        var width = size.X * height / size.Y;
        canvas.Save();
        using var edge = Shapes.Polygon((0, 0), (width, 0), (width, 96), (0, height));
        canvas.ClipPath(edge, antialias: true);
        canvas.Box(new(0, 0, width, height), who.Spot);
        canvas.Rays(new(0, 0, width, 126), 160, 70, 16, dark, 0.1f);
        canvas.Halftone(new(250, 0, width, 126), 11, Inks.Ink, direction: 0, from: 0.3f, to: 1.5f);
        canvas.Icon(who.Emblem, 46, 56, 116, who.Spot.Darker(0.5f), turn: -8);
        Portrait.Paint(canvas, who, 86, 5, 146);
        canvas.Restore();
        canvas.Polygon(Inks.Ink, (0, 114), (width, 92), (width, 96), (0, height));
    }
}
