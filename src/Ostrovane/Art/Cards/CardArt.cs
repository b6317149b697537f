using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The pictures on the cards, composed for the area that a card leaves free.</summary>
internal static class CardArt
{
    private const float CardWidth = 480;

    private static readonly SKColor Grey = new(0xFF8A8196);

    public static void Paint(SKCanvas canvas, Vector size, Artwork art) => Paint(canvas, size, art, Room(size));

    /// <summary>For a whole screen whose right half a sheet covers: the motif fills the left one.</summary>
    public static void PaintBesideSheet(SKCanvas canvas, Vector size, Artwork art)
    {
        const float covered = 676;
        var whole = size + (covered, 0);
        canvas.Save();
        canvas.Translate(-covered, 0);
        Paint(canvas, whole, art, new(covered, size.Y * 0.2f, size.X, size.Y * 0.86f));
        canvas.Restore();
        canvas.Halftone(new(0, size.Y * 0.8f, size.X, size.Y), 18, Inks.Ink, direction: 90, to: 0.85f);
    }

    private static void Paint(SKCanvas canvas, Vector size, Artwork art, SKRect room)
    {
        var chance = new Lots(art.Seed);
        var area = new SKRect(0, 0, size.X, size.Y);
        canvas.Save();
        canvas.ClipRect(area);
        if (art.IsFace)
        {
            FaceGround(canvas, size, art.Who!, art.Spot);
            Likeness.PaintOnCard(canvas, size, art.Who!, art.Spot);
            canvas.Restore();
            return;
        }

        if (Scenes.Find(art.Seed) is { } scene)
        {
            scene.Paint(canvas, area, room);
            canvas.Restore();
            return;
        }

        var ground = art.Ground ?? chance.Pick(Enum.GetValues<Ground>());
        Grounds.Paint(canvas, area, art.Spot, Grounds.IsScreen(size.X) ? Ground.Rays : ground, chance);
        if (art.IsObjective)
            canvas.Emblem(art.Icon!, room.MidX, room.MidY, Math.Min(size.X * 0.7f, room.Height * 1.12f), art.Spot, art.Spot.Paler(0.35f), Inks.Bone, -8);
        else if (art.Pose != null)
            Fight(canvas, room, art, art.IsMirrored ?? chance.Below(2) == 1);
        else if (Grounds.IsScreen(room.Width) && art.Boss is { } boss)
            Threat(canvas, room, art, boss);
        else
            Sign(canvas, room, art);
        canvas.Restore();
    }

    /// <summary>What lies behind a portrait: rays and the person's sign, or a slash for those who have none.</summary>
    public static void FaceGround(SKCanvas canvas, Vector size, Character who, SKColor spot)
    {
        var hasSign = who.Emblem.Length > 0;
        var scale = Grounds.ScaleOf(size.X, size.Y);
        Grounds.Paint(canvas, new(0, 0, size.X, size.Y), spot, hasSign ? Ground.Rays : Ground.Slash, new Lots(who.Name));
        if (hasSign)
            canvas.Icon(who.Emblem, size.X - 90 * scale, 165 * scale, 220 * scale, spot.Darker(0.45f), turn: -8);
    }

    /// <summary>Gold rays: the fighter is charged.</summary>
    public static void ChargedGround(SKCanvas canvas, Vector size)
    {
        var area = new SKRect(0, 0, size.X, size.Y);
        var scale = size.X / CardWidth;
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
        var scale = size.X / CardWidth;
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
        var sign = Still.Find($"Stages/{look.Id}", "0")!.Subject;
        new ThingPress(look.Spot, 2.8f * scale).Print(canvas, sign with { X = size.X / 2, Y = size.Y * 0.47f, Size = size.Y * 0.68f, Turn = -4 });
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

    /// <summary>Where the motif stands: below the title and above the leaning edge of the rules. On a screen the lower third is taken.</summary>
    private static SKRect Room(Vector size)
    {
        if (Grounds.IsScreen(size.X))
            return new(0, size.Y * 0.01f, size.X, size.Y * 0.63f);
        var scale = size.X / CardWidth;
        return new(0, 90 * scale, size.X, Math.Max(size.Y - 23 * scale, 120 * scale));
    }

    private static void Sign(SKCanvas canvas, SKRect room, Artwork art)
    {
        var icon = art.Icon!;
        var side = Math.Min(room.Width * 0.86f, room.Height * 1.12f);
        canvas.Emblem(icon, room.MidX - side * 0.13f, room.MidY + side * 0.04f, side, art.Spot.Darker(0.62f), art.Spot.Darker(0.42f), art.Spot.Darker(0.5f), -16);
        canvas.Emblem(icon, room.MidX + side * 0.06f, room.MidY, side, Inks.Bone.Mix(art.Spot, 0.32f), Inks.Bone, Inks.Ink, -10);
    }

    /// <summary>On a whole screen the boss stands before the sign. The shoulders end behind the banner across the lower third.</summary>
    private static void Threat(SKCanvas canvas, SKRect room, Artwork art, Character boss)
    {
        canvas.Emblem(art.Icon!, room.MidX + room.Width * 0.22f, room.MidY, room.Height * 1.05f, art.Spot.Darker(0.5f), art.Spot.Darker(0.2f), art.Spot.Paler(0.55f), -8);
        canvas.ClipRect(new(room.Left, room.Top, room.Right, room.Bottom + room.Height * 0.1f));
        var side = room.Height * 1.24f;
        Portrait.Paint(canvas, boss, room.MidX - side * 0.62f, room.Top + room.Height * 0.03f, side, art.Spot);
    }

    private static void Fight(SKCanvas canvas, SKRect room, Artwork art, bool isMirrored)
    {
        var pose = art.Pose!;
        var way = isMirrored ? -1 : 1;
        var isThrow = art.Blow == Attack.Type.Grapple && pose == Pose.Get("lift");
        var extent = pose.Extent;
        if (isThrow)
            extent.Top -= 34;
        var scale = Math.Min(Math.Min(room.Width * 1.04f / extent.Width, room.Height / extent.Height), room.Width * 1.2f / Figure.Box);
        if (art.Icon is { } icon)
        {
            canvas.Emblem(icon, room.MidX + way * room.Width * 0.23f, room.MidY, Math.Min(room.Height * 1.1f, room.Width * 0.72f),
                art.Spot.Darker(0.5f), art.Spot.Darker(0.2f), art.Spot.Paler(0.55f), -8 * way);
        }

        canvas.Save();
        canvas.Translate(room.MidX, room.MidY);
        canvas.Scale(scale * way, scale);
        canvas.Translate(-extent.MidX, -extent.MidY);
        var figure = Figure.Draw(pose, art.Who!, art.Spot);
        if (art.Blow is { } blow)
            Impact(canvas, figure, blow == Attack.Type.Kick ? pose.FrontLeg.End : pose.FrontArm.End, art.Spot);
        if (isThrow)
            Thrown(canvas, way);
        figure.PaintCutOut(canvas, 3.6f, (5 * way, 5));
        canvas.Restore();
    }

    /// <summary>Two shadows that the figure left behind, and the burst where it hits.</summary>
    private static void Impact(SKCanvas canvas, Print figure, Vector point, SKColor spot)
    {
        Ghost(32, 4, spot.Darker(0.55f));
        Ghost(16, 2, spot.Paler(0.35f));
        canvas.Burst(point.X, point.Y, 42, 20, 11, Inks.Ink, 0.3f);
        canvas.Burst(point.X, point.Y, 37, 16.4f, 11, Inks.Gold, 0.3f);
        canvas.Burst(point.X, point.Y, 22, 10, 11, Inks.Bone, 0.5f);

        void Ghost(float behind, float below, SKColor ink)
        {
            canvas.Save();
            canvas.Translate(-behind, below);
            figure.PaintSilhouette(canvas, ink);
            canvas.Restore();
        }
    }

    /// <summary>A soldier held overhead.</summary>
    private static void Thrown(SKCanvas canvas, float way)
    {
        canvas.Save();
        canvas.Translate(-4, -8);
        canvas.Scale(0.94f);
        Figure.Draw(Pose.Get("fall"), Cast.Find("POWER SOLDIER"), Grey).PaintCutOut(canvas, 3, (5 * way, 5));
        canvas.Restore();
    }
}
