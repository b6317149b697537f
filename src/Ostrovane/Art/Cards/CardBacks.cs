/*
 * Paints the back of a card from the name of its deck alone. Paint first settles name, sign and
 * colours, then works from back to front: ground, pattern, halftone, sign and name, all clipped to
 * the rounded face, and last the two frames outside the clip. Enemies and rivals get a dark ground
 * with their colour in the sign and frame; the other decks get a coloured ground with light ones.
 * The measures are fixed, so the canvas must already be scaled to 500 x 700.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The backs of the cards, 500 x 700: the deck's sign in a diamond, its name on a tape below.</summary>
internal static class CardBacks
{
    private const float Width = 500;
    private const float Height = 700;
    /// <summary>
    /// 316, a little above the true middle of 350. The largest diamond then ends at 526 and stays
    /// clear of the tape, which starts at 566.
    /// </summary>
    private const float Middle = Height / 2 - 34;

    private static readonly SKColor EnemyGround = new(0xFF1D1822);

    public static void Paint(SKCanvas canvas, string deck)
    {
        var (name, icon) = NameOf(deck);
        var spot = deck == "Loot" ? Inks.Crate : Artwork.SpotOf(deck);
        var isEnemy = deck.StartsWith("Enemies/", StringComparison.Ordinal) || deck == "Rivals";
        var light = isEnemy ? spot : Inks.Bone;

        canvas.Box(new(0, 0, Width, Height), Inks.Ink, 26);
        canvas.Save();
        using var face = Shapes.Rounded(new(10, 10, Width - 10, Height - 10), 18);
        // The leaning names and the last crate board run past the edges, and this cuts them off.
        canvas.ClipPath(face, antialias: true);
        canvas.Box(new(0, 0, Width, Height), isEnemy ? EnemyGround : spot);
        Pattern(canvas, deck, name, isEnemy ? EnemyGround.Mix(spot, 0.5f) : spot.Darker(0.3f));
        canvas.Halftone(new(0, 0, Width, Height), 16, Inks.Ink, direction: 90, from: 0.45f, to: 1.5f);
        Sign(canvas, icon, isEnemy ? spot : Inks.Bone, isEnemy);
        Name(canvas, name, light);
        // The clip has to end here: the outer frame covers the 10 units at the edge, which lie
        // outside the face.
        canvas.Restore();
        canvas.Frame(new(24, 24, Width - 24, Height - 24), light, 5, 12);
        canvas.Frame(new(5, 5, Width - 5, Height - 5), Inks.Ink, 10, 22);
    }

    /// <summary>
    /// A faction or stage that can't be found falls through to the last arm and is shown as loot.
    /// </summary>
    private static (string Name, string Icon) NameOf(string deck) => deck.Split('/') switch
    {
        ["Fighters", var fighter] => (Cast.Find(fighter).Name, Cast.Find(fighter).Emblem),
        ["Enemies", var faction] when Enum.TryParse<EnemyModel.EnemyId>(faction, out var id) =>
            (EnemyModel.DisplayNames[(int)id], EmblemOf(id)),
        ["Stages", var stage] when StageLook.Find(stage) is { } look => (StageModel.DisplayNames[(int)look.Id], look.Emblem),
        ["Allies"] => ("ALLY", "Handshake"),
        ["Rivals"] => ("RIVAL", "SwordCross"),
        _ => ("LOOT", "Package"),
    };

    /// <summary>
    /// TheKingdom has a sign of its own. Any other faction borrows that of its first boss, so
    /// Bosses must follow the order of EnemyId and hold at least one boss for it.
    /// </summary>
    private static string EmblemOf(EnemyModel.EnemyId faction) =>
        faction == EnemyModel.EnemyId.TheKingdom ? "Crown" : Cast.Find(EnemyModel.Bosses[(int)faction][0].ToString()).Emblem;

    private static void Pattern(SKCanvas canvas, string deck, string name, SKColor ink)
    {
        if (deck.StartsWith("Stages/", StringComparison.Ordinal))
            canvas.Stripes(new(0, 0, Width, Height), 80, 34, ink);
        else if (deck == "Loot")
            Boards(canvas);
        else
            Names(canvas, name, ink);
    }

    /// <summary>The name again and again, leaning across the whole back.</summary>
    private static void Names(SKCanvas canvas, string name, SKColor ink)
    {
        // Nine copies make one line long enough to cross the turned card.
        var line = string.Concat(Enumerable.Repeat(name + "  ", 9));
        canvas.Save();
        canvas.Translate(Width / 2, Height / 2);
        canvas.RotateDegrees(-18);
        // The 19 rows run from -578 to 538 around the middle, beyond the half diagonal of about
        // 430, so no corner stays bare. The test of the lowest bit shifts odd rows by 120, and
        // works for negative rows too: -9 & 1 is 1, where -9 % 2 would be -1.
        for (var row = -9; row < 10; row++)
            canvas.Text(line, -640 + (row & 1) * 120, row * 62 - 20, Lettering.Number(58), ink);
        canvas.Restore();
    }

    /// <summary>The side of a crate.</summary>
    private static void Boards(SKCanvas canvas)
    {
        // Six boards of 112 with a gap of 6 make 708, just enough for the height of 700.
        for (var board = 0; board < 6; board++)
        {
            canvas.Box(SKRect.Create(0, board * 118, Width, 112), board % 2 == 0 ? Inks.Crate : Inks.Crate.Darker(0.12f));
            canvas.Box(SKRect.Create(0, board * 118 + 112, Width, 6), Inks.Crate.Darker(0.5f));
        }
        // A beam from corner to corner, drawn last so that it lies over the boards.
        canvas.Polygon(Inks.Crate.Darker(0.24f), (0, 0), (70, 0), (Width, Height - 70), (Width, Height), (Width - 70, Height), (0, 70));
    }

    private static void Sign(SKCanvas canvas, string icon, SKColor ground, bool isEnemy)
    {
        // From large to small, since each diamond covers the middle of the one before.
        Diamond(210, Inks.Ink);
        Diamond(188, ground);
        using var line = Shapes.Polygon(Corners(166));
        canvas.Line(line, Inks.Ink, 5);
        canvas.Icon(icon, Width / 2, Middle, 196, isEnemy ? Inks.Bone : Inks.Ink, isEnemy ? 16 : 0);

        void Diamond(float radius, SKColor ink) => canvas.Polygon(ink, Corners(radius));

        static Vector[] Corners(float radius) =>
            [(Width / 2, Middle - radius), (Width / 2 + radius, Middle), (Width / 2, Middle + radius), (Width / 2 - radius, Middle)];
    }

    private static void Name(SKCanvas canvas, string name, SKColor light)
    {
        // The name is fitted to 330 and the tape adds 30 on each side, so even the widest leaves
        // 55 free at the left and right.
        var lettering = Lettering.Title(58).Fit(name, Width - 170);
        var tape = SKRect.Create(Width / 2 - lettering.Measure(name) / 2 - 30, Height - 134, lettering.Measure(name) + 60, 76);
        // The light copy, 7 right and 8 down, must come before the dark tape that hides most of
        // it.
        canvas.Tape(SKRect.Create(tape.Left + 7, tape.Top + 8, tape.Width, tape.Height), light);
        canvas.Tape(tape, Inks.Ink);
        canvas.Text(name, Width / 2, tape.MidY, lettering, Inks.Bone, SKTextAlign.Center);
    }
}
