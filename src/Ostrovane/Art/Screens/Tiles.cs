/*
 * Builds the selection pictures, each in an open, a chosen and a locked version. Paint uses the
 * group to choose a builder, and each builder hands Tile a motif that is painted inside a leaning,
 * clipped shape. Tile alone draws the outline and the name band, so a motif only has to fill the
 * area behind them. Locked people become silhouettes on a grey ground, while stages and stories
 * are painted as usual and darkened as a whole layer.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The leaning pictures from which the player picks fighters, enemies, stages and stories.</summary>
internal static class Tiles
{
    /// <summary>
    /// Chosen changes outline, band and ground colour; Locked changes only what the motif paints.
    /// </summary>
    public enum State { Open, Chosen, Locked }

    /// <summary>What a picture has around its tile for the outline.</summary>
    public const float Margin = 20;

    /// <summary>
    /// Sizes of the tile itself; Tile adds the margin on all sides, so a Narrow picture measures
    /// 186 x 216.
    /// </summary>
    public static readonly Vector Narrow = (146, 176);
    public static readonly Vector Wide = (176, 244);
    public static readonly Vector High = (176, 330);

    // The faces of the ally and rival steps: those on offer, and those seated side by side in a fighter's row.
    public const float FaceLean = 0.3f;
    public static readonly Vector Small = (108, 158);
    public static readonly Vector Seat = (182, 154);

    /// <summary>In place of a character's name: whoever the dice will choose.</summary>
    public const string Chance = "Random";

    private static readonly SKColor LockedGround = new(0xFF3A3444);
    private static readonly SKColor Unknown = new(0xFF17131D);

    /// <summary>
    /// Null means there is no such picture: an unknown group, an enemy name that does not parse or
    /// a stage without a look.
    /// </summary>
    public static Sprite? Paint(string path, State state, string group, string name) => group switch
    {
        "Fighters" => Person(path, state, Cast.Find(name)),
        "Companions" => Companion(path, state, name, Small, faceSize: 128),
        "Seats" => Companion(path, state, name, Seat, faceSize: 140),
        "Enemies" when Enum.TryParse<EnemyModel.EnemyId>(name, out var enemy) => Faction(path, state, enemy),
        "Stages" when StageLook.Find(name) is { } look => Stage(path, state, look),
        "TeamStories" => Story(path, state, name),
        "Challenges" => Challenge(path, state, Cast.Find(name)),
        _ => null,
    };

    private static Sprite Person(string path, State state, Character who) => Tile(path, Narrow, 0.38f, 34, state, canvas =>
    {
        Rays(canvas, Narrow, GroundOf(state, who.Spot), 80, who.Name);
        // The portrait ends at 158, below the start of the name band at about 142, so its lower
        // edge is hidden.
        Face(canvas, state, who, -4, 6, 152);
    });

    private static Sprite Companion(string path, State state, string name, Vector size, float faceSize) =>
        Tile(path, size, FaceLean, 30, state, canvas =>
        {
            // Must come before the cast is searched, since this name stands for nobody. The return
            // leaves only the motif; Tile still adds band and outline.
            if (name == Chance)
            {
                Rays(canvas, size, Inks.Grey, 70, name);
                canvas.Icon("DiceMultiple", size.X / 2, 62, faceSize * 0.62f, Inks.Bone, 8);
                return;
            }

            var who = Cast.Find(name);
            Rays(canvas, size, GroundOf(state, who.Spot), 70, who.Name);
            Face(canvas, state, who, (size.X - faceSize) / 2, 6, faceSize);
            if (state == State.Locked)
                canvas.Icon("Lock", size.X / 2, 64, 46, Inks.Bone, 8);
        });

    /// <summary>The boss of the faction, or all who may lead it, over their followers.</summary>
    private static Sprite Faction(string path, State state, EnemyModel.EnemyId enemy) => Tile(path, High, 0.15f, 56, state, canvas =>
    {
        const float floor = 190;
        var ground = GroundOf(state, Cast.FactionSpot(enemy.ToString()));
        var bosses = EnemyModel.Bosses[(int)enemy].Select(boss => Cast.Find(EnemyModel.BossDisplayNames[(int)boss])).ToArray();
        Rays(canvas, High, ground, 100, enemy.ToString());
        canvas.Save();
        // Keeps the bosses above the floor line: a single portrait reaches down to 192, the floor
        // is at 190.
        canvas.ClipRect(new(-20, 0, High.X + 20, floor));
        // Several bosses are painted from last to first, so the first ends up in front, lower and
        // between the others. All from the third on share one place.
        if (bosses.Length == 1)
            Face(canvas, state, bosses[0], -6, 4, 188);
        else
            for (var i = bosses.Length - 1; i >= 0; i--)
                Face(canvas, state, bosses[i], i switch { 0 => 20, 1 => -26, _ => 72 }, i == 0 ? 54 : 2, 136);
        canvas.Restore();

        canvas.Box(new(-20, floor, High.X + 20, High.Y), ground.Darker(0.6f));
        canvas.Box(new(-20, floor, High.X + 20, floor + 4), Inks.Ink);
        var followers = Cast.Followers(enemy);
        // Faces of 74 stand 54 apart and overlap by 20, later ones on top. Three of them reach
        // from -4 to 178 and so span the tile's 176.
        for (var i = 0; i < followers.Length; i++)
            Face(canvas, state, followers[i], i * 54 - 4, floor + 14, 74);
    });

    private static Sprite Stage(string path, State state, StageLook look) => Tile(path, Wide, 0.2f, 56, state, canvas =>
    {
        // Wider than the tile by 14 on each side, so the leaning edges show no gaps, and tall
        // enough to end beneath the name band.
        const float side = 204;
        using var shade = Shade(state);
        // The filter acts on the finished layer when it is restored, so the paint must live until
        // then.
        canvas.SaveLayer(shade);
        canvas.Translate((Wide.X - side) / 2, 0);
        canvas.Scale(side / BoardPicture.Size);
        BoardPicture.Paint(canvas, look);
        canvas.Restore();
    });

    private static Sprite Story(string path, State state, string name) => Tile(path, Wide, 0.2f, 56, state, canvas =>
    {
        using var shade = Shade(state);
        canvas.SaveLayer(shade);
        canvas.Translate(-10, 0);
        // Makes the poster 196 x 192: with the shift it overhangs by 10 on both sides and ends
        // just under the band, which starts at 188.
        Posters.Story(canvas, Wide + (20, -52), name);
        canvas.Restore();
    });

    private static Sprite Challenge(string path, State state, Character who) => Tile(path, Wide, 0.2f, 56, state, canvas =>
    {
        Rays(canvas, Wide, GroundOf(state, who.Spot), 100, who.Name);
        // Painted before the face, so that the trophy stands behind it.
        canvas.Icon("Trophy", 118, 70, 150, who.Spot.Darker(0.5f), turn: 8);
        Face(canvas, state, who, -6, 6, 188);
    });

    /// <summary>An inked tile with a band at its foot for the name. The motif is painted from its upper left corner.</summary>
    private static Sprite Tile(string path, Vector size, float lean, float band, State state, Action<SKCanvas> motif) =>
        new(path, size + (2 * Margin, 2 * Margin), canvas =>
        {
            // Moves the origin to the tile's corner, so motifs need not know about the margin.
            canvas.Translate(Margin, Margin);
            using var tile = Shapes.Tape(new(0, 0, size.X, size.Y), lean, lean);
            var isChosen = state == State.Chosen;
            // Drawn before the motif, which then covers the inner half of the stroke. When chosen,
            // 8.5 of ink and 5.5 of gold remain outside, so the gold has an ink rim of 3.
            canvas.Line(tile, Inks.Ink, isChosen ? 17 : 7);
            if (isChosen)
                canvas.Line(tile, Inks.Gold, 11);
            canvas.Save();
            canvas.ClipPath(tile, antialias: true);
            motif(canvas);
            // Reaches 30 past both sides because the tile leans; the clip trims it. Its upper edge
            // rises by 6 to the right.
            canvas.Polygon(isChosen ? Inks.Gold : Inks.Ink,
                (-30, size.Y - band), (size.X + 30, size.Y - band - 6), (size.X + 30, size.Y), (-30, size.Y));
            canvas.Restore();
        });

    /// <summary>What is locked lies in the dark.</summary>
    private static SKPaint Shade(State state) =>
        new() { ColorFilter = state == State.Locked ? SKColorFilter.CreateLighting(new(0xFF4A4654), SKColors.Black) : null };

    /// <summary>
    /// An open tile has a darkened spot colour, so the full colour marks the chosen one.
    /// </summary>
    private static SKColor GroundOf(State state, SKColor spot) => state switch
    {
        State.Locked => LockedGround,
        State.Chosen => spot,
        _ => spot.Darker(0.28f),
    };

    private static void Rays(SKCanvas canvas, Vector size, SKColor ground, float y, string seed)
    {
        // Wider than the tile by 20 on each side to fill the leaning corners.
        var area = new SKRect(-20, 0, size.X + 20, size.Y);
        canvas.Box(area, ground);
        // The lots are seeded with the name and not the state, so the choice of state plays no
        // part in how the rays are laid.
        canvas.Rays(area, size.X / 2, y, 14, ground.Darker(0.25f), new Lots(seed).Next());
    }

    private static void Face(SKCanvas canvas, State state, Character who, float x, float y, float size)
    {
        if (state == State.Locked)
            Portrait.PaintSilhouette(canvas, who, x, y, size, Unknown);
        else
            Portrait.Paint(canvas, who, x, y, size);
    }
}
