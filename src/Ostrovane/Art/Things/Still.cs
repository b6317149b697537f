using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The picture of a card that is about a thing: a backdrop, and things before it, back to front.</summary>
internal sealed record Still(Backdrop Backdrop, Tone Tone, Placement[] Things)
{
    /// <summary>The least that is seen of the backdrop, in the units that things are placed in.</summary>
    private static readonly Vector Seen = (140, 99);

    private static readonly Lazy<Dictionary<string, Still>> Book = new(Read);

    /// <summary>What the card is about: the largest thing that is printed in full.</summary>
    public Placement Subject => Things.Where(thing => thing.Finish == Finish.Cut).MaxBy(thing => thing.Size)!;

    /// <summary>The picture of a kind of card, for example "Fighters/Kyoryu", "3"; null for a card that shows a person.</summary>
    public static Still? Find(string deck, string kind) => Book.Value.GetValueOrDefault($"{deck}/{kind}");

    /// <summary>Fills the area, with the things in the room. Without a spot, the card's own colour shows through the backdrop.</summary>
    public void Paint(SKCanvas canvas, SKRect area, SKRect room, SKColor spot)
    {
        var unit = Math.Min(room.Width / Seen.X, room.Height / Seen.Y);
        var place = SKMatrix.CreateScaleTranslation(unit, unit, room.MidX, room.MidY);
        canvas.Save();
        canvas.ClipRect(area);
        canvas.Concat(place);
        Backdrops.Paint(canvas, place.Invert().MapRect(area), Backdrop, Tone, spot, (Subject.X, Subject.Y));
        var (_, pattern, light) = Backdrops.InksOf(Tone, spot);
        var press = new ThingPress(spot.Alpha == 0 ? Inks.Crate : spot, Line: 1.15f);
        foreach (var thing in Things)
        {
            if (thing.Finish is Finish.Cut or Finish.Plain)
                press.Print(canvas, thing);
            else
                ThingPress.PrintFlat(canvas, thing, thing.Finish switch { Finish.Dim => pattern, Finish.Light => light, Finish.Glow => Inks.Gold, _ => Inks.Ink });
        }
        canvas.Restore();
    }

    private static Dictionary<string, Still> Read()
    {
        var book = new Dictionary<string, Still>();
        foreach (var (deck, lines) in ArtFiles.Sections("stills.txt"))
            foreach (var line in lines)
            {
                var halves = line.Split(": ");
                var head = halves[0].Split(' ');
                book.Add($"{deck}/{head[0]}", new(Enum.Parse<Backdrop>(head[2], ignoreCase: true), Enum.Parse<Tone>(head[1], ignoreCase: true),
                    [.. halves[1].Split(", ").Select(thing => Placement.Read(thing.Split(' ')))]));
            }
        return book;
    }
}
