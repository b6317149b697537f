using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The picture of a card that is about a thing: a backdrop, and things before it, back to front.</summary>
internal sealed record Still(string Title, Backdrop Backdrop, Tone Tone, Placement[] Things)
{
    /// <summary>The least that is seen of the backdrop, in the units that things are placed in.</summary>
    private static readonly Vector Seen = (140, 99);

    private static readonly Lazy<Dictionary<string, Still>> Book = new(() =>
        ArtFiles.Cards("stills.txt").ToDictionary(card => card.Key, card => Read(card.Value.Name, card.Value.Text)));

    /// <summary>What the card is about: the largest thing that is printed in full.</summary>
    public Placement Subject => Things.Where(thing => thing.Finish == Finish.Cut).MaxBy(thing => thing.Size)!;

    /// <summary>How far the cut-outs reach up or down: flat things may come closer in a low room.</summary>
    private float Reach => Things.Where(thing => thing.Finish == Finish.Cut)
        .Select(thing => thing.Matrix().MapRect(thing.Bounds)).Max(place => Math.Max(-place.Top, place.Bottom));

    /// <summary>The picture of a kind of card, for example "Fighters/Kyoryu", "3"; null for a card that shows a person.</summary>
    public static Still? Find(string deck, string kind) => Book.Value.GetValueOrDefault($"{deck}/{kind}");

    public static IEnumerable<Still> All => Book.Value.Values;

    /// <summary>
    /// Where the things stand on a card. They keep from under a second line of the title, and under long rules they lose their
    /// feet before they become specks.
    /// </summary>
    public SKRect RoomOnCard(Vector size)
    {
        const float tall = 430, low = 250, leastHeight = 200;
        var scale = size.X / CardArt.Width;
        var lack = Math.Clamp((tall - size.Y / scale) / (tall - low), 0, 1);
        var oneLine = TitleRoom.Of("", size.X, 0);
        var hidesMiddle = TitleRoom.Of(Title, size.X, size.X * 0.58f) > oneLine;
        var hidesLeft = TitleRoom.Of(Title, size.X, 0) > oneLine;
        var top = (hidesMiddle ? 118 + 34 * lack : hidesLeft ? 104 : 94) * scale;
        var left = hidesLeft && !hidesMiddle ? 110 * lack * scale : 0;
        return new(left, top, size.X, Math.Max(size.Y - 20 * scale, top + leastHeight * scale));
    }

    /// <summary>Fills the area, with the things in the room. Without a spot, the card's own colour shows through the backdrop.</summary>
    public void Paint(SKCanvas canvas, SKRect area, SKRect room, SKColor spot)
    {
        var unit = Math.Min(room.Width / Seen.X, room.Height / Math.Clamp(2 * Reach, 0.75f * Seen.Y, Seen.Y));
        var place = SKMatrix.CreateScaleTranslation(unit, unit, room.MidX, room.MidY);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Concat(place);
        Backdrops.Paint(canvas, place.Invert().MapRect(area), Backdrop, Tone, spot, (Subject.X, Subject.Y));
        var (_, pattern, light) = Backdrops.InksOf(Tone, spot);
        var press = new ThingPress(spot.Alpha == 0 ? Inks.Crate : spot, Line: 1.15f);
        foreach (var thing in Things)
        {
            SKColor? flat = thing.Finish switch
            {
                Finish.Dark => Inks.Ink,
                Finish.Dim => pattern,
                Finish.Light => light,
                Finish.Glow => Inks.Gold,
                _ => null,
            };
            if (flat is { } ink)
                press.PrintFlat(canvas, thing, ink);
            else
                press.Print(canvas, thing);
        }
        canvas.Restore();
    }

    private static Still Read(string title, string line)
    {
        var halves = line.Split(": ");
        var backdrop = halves[0].Split(' ');
        return new(title, Enum.Parse<Backdrop>(backdrop[1], ignoreCase: true), Enum.Parse<Tone>(backdrop[0], ignoreCase: true),
            [.. halves[1].Split(", ").Select(thing => Placement.Read(thing.Split(' ')))]);
    }
}
