using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The pictures on the cards, composed for the area that a card leaves free.</summary>
internal static class CardArt
{
    /// <summary>The width that a card's picture is designed for.</summary>
    public const float Width = 480;

    public static void Paint(SKCanvas canvas, Vector size, Artwork art) => Paint(canvas, size, art, Room(size));

    /// <summary>For a whole screen whose right half a sheet covers: the motif fills the left one.</summary>
    public static void PaintBesideSheet(SKCanvas canvas, Vector size, Artwork art)
    {
        const float covered = 676;
        Paint(canvas, size, art, new(0, size.Y * 0.14f, size.X - covered, size.Y * 0.86f));
        canvas.Halftone(new(0, size.Y * 0.8f, size.X, size.Y), 18, Inks.Ink, direction: 90, to: 0.85f);
    }

    private static void Paint(SKCanvas canvas, Vector size, Artwork art, SKRect room)
    {
        var area = new SKRect(0, 0, size.X, size.Y);
        canvas.Save();
        canvas.ClipRect(area);
        if (art.Face is { } who)
            Person(canvas, size, room, who, art.Spot);
        else if (art.Scene is { } scene)
            scene.Paint(canvas, area, room);
        else if (art.Still is not { } still)
            Grounds.Paint(canvas, area, art.Spot, Ground.Rays, new Lots(art.Key));
        else if (Grounds.IsScreen(size.X) && art.Owner is { } owner)
            OwnerBeforeStill(canvas, area, room, still, owner, art.Spot);
        else if (Grounds.IsScreen(size.X))
            still.Paint(canvas, area, room, art.Spot);
        else
            // An objective with coloured copies has no spot: the card that shows it lends it one.
            still.Paint(canvas, area, still.RoomOnCard(size), still.Tone == Tone.Copy ? SKColors.Transparent : art.Spot);
        canvas.Restore();
    }

    private static void Person(SKCanvas canvas, Vector size, SKRect room, Character who, SKColor spot)
    {
        FaceGround(canvas, size, who, spot);
        if (Grounds.IsScreen(size.X))
            Likeness.PaintOnScreen(canvas, room, who, spot);
        else
            Likeness.PaintOnCard(canvas, size, who, spot);
    }

    /// <summary>A whole screen tells who has won: the thing makes room for its owner, or gives way to them.</summary>
    private static void OwnerBeforeStill(SKCanvas canvas, SKRect area, SKRect room, Still still, Character owner, SKColor spot)
    {
        if (room.Width < 1.5f * room.Height)
        {
            Person(canvas, (area.Width, area.Height), room, owner, spot);
            return;
        }
        still.Paint(canvas, area, room with { Left = room.Left + room.Width * 0.44f }, spot);
        Likeness.PaintOnScreen(canvas, room with { Right = room.Left + room.Width * 0.6f }, owner, spot);
    }

    /// <summary>What lies behind a person: their setting, and their sign if they have one.</summary>
    public static void FaceGround(SKCanvas canvas, Vector size, Character who, SKColor spot)
    {
        var scale = Grounds.ScaleOf(size.X, size.Y);
        who.Setting.Paint(canvas, new(0, 0, size.X, size.Y), spot, who.Name);
        if (who.Emblem.Length > 0)
            canvas.Icon(who.Emblem, size.X - 90 * scale, 165 * scale, 220 * scale, who.Setting.Tone(spot).Darker(0.45f), turn: -8);
    }

    /// <summary>Gold rays: the fighter is charged.</summary>
    public static void ChargedGround(SKCanvas canvas, Vector size)
    {
        var area = new SKRect(0, 0, size.X, size.Y);
        var scale = size.X / Width;
        float x = size.X / 2, y = size.Y * 0.56f;
        canvas.Box(area, Inks.Ink);
        canvas.Rays(area, x, y, 16, Inks.Gold, 0.1f);
        canvas.Disc(x, y, 182 * scale, Inks.Gold);
        canvas.Halftone(area, 13 * scale, Inks.Gold.Darker(0.7f), direction: 90, from: 0.5f, to: 1.2f);
    }

    /// <summary>The board as a tilted plate with the stage's sign on it.</summary>
    public static void StagePlate(SKCanvas canvas, Vector size, StageLook look)
    {
        const int thickness = 7;
        var scale = size.X / Width;
        var side = size.X * 0.66f;
        var edge = new SKRect(-side / 2, -side / 2, side / 2, side / 2);
        canvas.Save();
        canvas.ClipRect(new(0, 0, size.X, size.Y));
        Grounds.Paint(canvas, new(0, 0, size.X, size.Y), look.Accent.Darker(0.12f), Ground.Rays, new Lots(look.Id.ToString()));
        for (var layer = thickness; layer >= 0; layer--)
        {
            canvas.Save();
            canvas.Translate(size.X / 2 - 6 * scale, size.Y * 0.58f + layer * 3 * scale);
            canvas.Scale(1, 0.56f);
            canvas.RotateDegrees(-32);
            if (layer > 0)
                canvas.Box(edge, Inks.Ink);
            else
                PlateTop(canvas, edge, look, 5 * scale);
            canvas.Restore();
        }
        var subject = Still.Find($"Stages/{look.Id}", "0")!.Subject;
        var sign = subject with { X = size.X / 2, Y = size.Y * 0.47f, Size = size.Y * 0.68f, Turn = -4 };
        new ThingPress(look.Spot, 2.8f * scale).Print(canvas, sign);
        canvas.Restore();
    }

    private static void PlateTop(SKCanvas canvas, SKRect edge, StageLook look, float line)
    {
        canvas.Save();
        canvas.Translate(edge.Left, edge.Top);
        canvas.Scale(edge.Width / BoardPicture.Size);
        BoardPicture.PaintGround(canvas, look);
        canvas.Restore();
        canvas.Frame(edge, Inks.Bone, line);
    }

    /// <summary>Where the motif stands: between the title and the rules. On a screen the lower third is taken.</summary>
    private static SKRect Room(Vector size)
    {
        if (Grounds.IsScreen(size.X))
            return new(0, size.Y * 0.03f, size.X, size.Y * 0.63f);
        var scale = size.X / Width;
        return new(0, 90 * scale, size.X, Math.Max(size.Y - 23 * scale, 120 * scale));
    }
}
