/*
 * Turns a resource path into a sprite: Paint splits the path at its slashes, and the first pattern
 * that fits, with its guard, picks the painter and the size of the picture. Register hands Paint
 * to Resources as the source of sprites. A path whose guard fails, such as a board with an unknown
 * stage, falls through the remaining cases and ends as null. Small square pictures pass through
 * Square, which moves the origin to the middle, so their painters can work around (0, 0).
 */
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>Every picture of the game, drawn from its resource path: the path alone decides what it shows.</summary>
internal static class Pictures
{
    /// <summary>
    /// Shared by the cases for characters and symbols; the painters get the size passed in and lay
    /// themselves out by it.
    /// </summary>
    private static readonly Vector PosterSize = (364, 532);
    private static readonly Vector BannerSize = (584, 118);

    /// <summary>Signs that stand in the rule texts, by their number.</summary>
    private static readonly Action<SKCanvas>[] TextSigns =
    [
        canvas => Glyphs.Paint(canvas, RuleIcon.IconType.AttackRed, 0, 0, 100),
        canvas => Glyphs.Paint(canvas, RuleIcon.IconType.HexSafeRoom, 0, 0, 92),
        canvas => Glyphs.Paint(canvas, RuleIcon.IconType.HexCover, 0, 0, 92),
        canvas => Space(canvas, StageModel.StageId.RightToRemainSilent, SpaceMarks.Wall),
        canvas => Space(canvas, StageModel.StageId.OriginalCopy, SpaceMarks.CloningTank),
        canvas => canvas.Box(new(-50, -3, 50, 3), Inks.Ink),
        canvas => Space(canvas, StageModel.StageId.VurivOvarurozavo, SpaceMarks.Buzzsaw),
        canvas => Space(canvas, StageModel.StageId.VurivOvarurozavo, SpaceMarks.BeltSign),
    ];

    /// <summary>
    /// Passes the method itself, so a new kind of picture needs only a new case in Paint and no
    /// further registration here.
    /// </summary>
    public static void Register() => Resources.Add<Sprite>(Paint);

    /// <summary>The picture with that path, or null when it names none.</summary>
    public static Sprite? Paint(string path) => path.Split('/') switch
    {
        [var number] when int.TryParse(number, out var sign) && sign < TextSigns.Length => Square(path, 100, TextSigns[sign]),
        ["Sprites", "Cards", .. var deck, var file] => CardPictures.Paint(path, string.Join('/', deck), file),
        ["Sprites", "Tokens", .. var folder, var name] => TokenPictures.Paint(path, string.Join('/', folder), name),
        ["Sprites", "Board", var sign] => TokenPictures.PaintSign(path, sign),
        ["Sprites", "Boards", var stage] when StageLook.Find(stage) is { } look =>
            new Sprite(path, (BoardPicture.Size, BoardPicture.Size), canvas => BoardPicture.Paint(canvas, look)),
        ["Sprites", "Dice", var face] when Enum.TryParse<DiceImage.DiceFace>(face, out var value) =>
            Square(path, 120, canvas => DiceFaces.Paint(canvas, value), DiceFaces.Box),
        ["Sprites", "RuleIcons", "Wounded"] => Icon(path, RuleIcon.IconType.Wound),
        ["Sprites", "RuleIcons", var icon] when Enum.TryParse<RuleIcon.IconType>(icon, out var type) => Icon(path, type),
        ["Sprites", "Navigation", "HealthStat"] => Icon(path, RuleIcon.IconType.Health),
        ["Sprites", "Characters", var name] =>
            new Sprite(path, PosterSize, (canvas, size) => Posters.Character(canvas, size, Cast.Find(name))),
        ["Sprites", "Symbols", var story] => new Sprite(path, PosterSize, (canvas, size) => Posters.TeamStory(canvas, size, story)),
        ["Sprites", "Tiles", var state, var group, var name] when Enum.TryParse<Tiles.State>(state, out var look) =>
            Tiles.Paint(path, look, group, name),
        ["Sprites", "Results", var mark] => PartMarks.Paint(path, mark),
        ["Sprites", "UI", "Earned"] => Square(path, 44, canvas => canvas.Icon("Star", 0, 0, 86, Inks.Gold, 14)),
        ["Sprites", "UI", "Missing"] => Square(path, 44, canvas => canvas.Icon("StarOutline", 0, 0, 68, Inks.Ash)),
        ["Sprites", "UI", "Wall"] => new Sprite(path, Scene.DesignSize, Posters.Wall),
        ["Sprites", "UI", "Title"] =>
            new Sprite(path, Scene.DesignSize, (canvas, size) => TitlePoster.Paint(canvas, size, isCrowded: true)),
        ["Sprites", "UI", "TitleOffer"] =>
            new Sprite(path, Scene.DesignSize, (canvas, size) => TitlePoster.Paint(canvas, size, isCrowded: false)),
        ["Sprites", "UI", var banner] when banner.After("Banner") is { } name =>
            new Sprite(path, BannerSize, (canvas, size) => Posters.Banner(canvas, size, Cast.Find(name))),
        _ => null,
    };

    /// <summary>A square picture whose painter draws around the origin, in a box of 100 if nothing else is said.</summary>
    public static Sprite Square(string path, float size, Action<SKCanvas> paint, float box = 100) => new(path, (size, size), canvas =>
    {
        // Has to come before the scaling, since each canvas call works in the units left by the
        // one before: at size 44 and box 100 the shift is 22, but after the scaling it would
        // shrink to 9.68.
        canvas.Translate(size / 2, size / 2);
        // Maps the painter's box onto the picture: 44 / 100 gives 0.44, so a star of 86 is drawn
        // at about 37.8. With Centered the box equals the size and the factor is 1.
        canvas.Scale(size / box);
        paint(canvas);
    });

    /// <summary>A square picture whose painter draws around the origin, in the picture's own units.</summary>
    public static Sprite Centered(string path, float size, Action<SKCanvas> paint) => Square(path, size, paint, box: size);

    /// <summary>
    /// Box and picture are both 100 here, so the glyph is drawn at 88; the signs in the rule texts
    /// call the same painter at 100 or 92.
    /// </summary>
    private static Sprite Icon(string path, RuleIcon.IconType type) => Square(path, 100, canvas => Glyphs.Paint(canvas, type, 0, 0, 88));

    /// <summary>
    /// Runs inside the painter that Square calls, so the origin is already in the middle of the
    /// sign. The stage only decides the look in which the mark is painted.
    /// </summary>
    private static void Space(SKCanvas canvas, StageModel.StageId stage, Action<SKCanvas, Vector, StageLook> mark)
    {
        // Multiplies the scale that Square has set, which is 1 for text signs: a mark 50 units
        // wide covers 60 of the picture's 100. It grows from the middle, so the mark stays
        // centred.
        canvas.Scale(1.2f);
        mark(canvas, Vector.Zero, StageLook.Of(stage));
    }
}
