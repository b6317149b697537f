/*
 * Finds the painter for a picture of a card by its deck and file name, and wraps it in a sprite of
 * the size its place needs. Paint tries the prefixes of the file name in turn and hands the rest
 * of the name, such as a kind, a side or a colour, to a helper or another painter. The painting
 * itself waits in the sprite's delegate. Copy and InkOf are shared by the helpers: the first reads
 * a colour from a name, the second falls back on the deck's own colour.
 */
using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The pictures that the cards are put together from. Each is composed for the size of its place on the card.</summary>
internal static class CardPictures
{
    /// <summary>
    /// The width is the one CardArt designs for, so its scale comes to 1 here.
    /// </summary>
    private static readonly Vector ArtSize = (CardArt.Width, 460);
    private static readonly Vector CardSize = (500, 700);
    private static readonly Vector MarkSize = (96, 96);
    private static readonly Vector TapeSize = (200, 38);

    /// <summary>The picture of a deck's folder, such as "Fighters/Kyoryu", with that file name.</summary>
    public static Sprite? Paint(string path, string deck, string file)
    {
        // Both sides of a character share a folder.
        if (deck == "AlliesRivals" && !file.StartsWith("Art", StringComparison.Ordinal))
            (deck, file) = file.StartsWith("Ally", StringComparison.Ordinal) ? ("Allies", file[4..]) : ("Rivals", file[5..]);

        // This comes before the tests of the file name, so whatever a story's file is called, it
        // becomes a poster.
        if (deck.StartsWith("Stories/", StringComparison.Ordinal))
            return new(path, ArtSize, (canvas, size) => Posters.Story(canvas, size, file, isUnderTitle: true));
        // Must stay ahead of "Art", which would take "ArtBackgroundFront" for a card of the kind
        // "BackgroundFront".
        if (file.After("ArtBackground") is { } side)
            return new(path, ArtSize, (canvas, size) => Background(canvas, size, deck, side));
        if (file.After("Art") is { } kind)
            return new(path, ArtSize, (canvas, size) => Art(canvas, size, deck, kind));
        if (file.After("Poster") is { } motif)
            return new(path, Scene.DesignSize, (canvas, size) => CardArt.PaintBesideSheet(canvas, size, new(deck, motif)));
        if (file.After("Background") is { } color)
            return new(path, ArtSize, (canvas, size) =>
                Grounds.Paint(canvas, new(0, 0, size.X, size.Y), Copy(color).Ink(), Ground.Slash, new Lots(file)));
        if (file == "Reverse")
            return new(path, CardSize, canvas => CardBacks.Paint(canvas, deck));
        if (file.After("Header") is { } mark)
            return new(path, MarkSize, canvas => Mark(canvas, mark));
        if (file.After("Divider") is { } tape)
            return new(path, TapeSize, (canvas, size) => Divider(canvas, size, InkOf(deck, tape)));
        if (file.After("Footer") is { } footer)
            return new(path, (500, 40), (canvas, size) => Footer(canvas, size, InkOf(deck, footer)));
        // Both the deck and the stage must be known; otherwise the tests go on and end in null.
        if (file == "Terrain" && deck.After("Stages/") is { } stage && StageLook.Find(stage) is { } look)
            return new(path, MarkSize, canvas => SpaceMarks.PaintTerrain(canvas, look, MarkSize * 0.5f));
        // Only a fighter's deck has these; the fighter's name and the rest of the file name
        // together pick the picture.
        if (file.After("AttackType") is { } face && deck.After("Fighters/") is { } fighter)
            return AttackMarks.Paint(path, fighter + face);
        return null;
    }

    private static void Background(SKCanvas canvas, Vector size, string deck, string side)
    {
        // "Reverse" is the charged ground in any deck. For a fighter, "Front" means the deck's own
        // character and any other side is itself the name of a character.
        if (side == "Reverse")
            CardArt.ChargedGround(canvas, size);
        else if (deck.After("Fighters/") is { } fighter)
            FaceGround(canvas, size, Cast.Find(side == "Front" ? fighter : side));
        else
            Grounds.Paint(canvas, new(0, 0, size.X, size.Y), InkOf(deck, ""), Ground.Rays, new Lots(deck));
    }

    private static void FaceGround(SKCanvas canvas, Vector size, Character who) => CardArt.FaceGround(canvas, size, who, who.Spot);

    private static void Art(SKCanvas canvas, Vector size, string deck, string kind)
    {
        // Kind "0" stands for the fighter or the stage itself. A stage that isn't found is painted
        // like the other kinds.
        if (kind == "0" && deck.After("Fighters/") is { } fighter)
            Likeness.PaintOnCard(canvas, size, Cast.Find(fighter), Cast.Find(fighter).Spot);
        else if (kind == "0" && deck.After("Stages/") is { } stage && StageLook.Find(stage) is { } look)
            CardArt.StagePlate(canvas, size, look);
        else
            CardArt.Paint(canvas, size, new(deck, kind));
    }

    /// <summary>The kind of an attack or the colour of a copy; every other header has no mark.</summary>
    private static void Mark(SKCanvas canvas, string mark)
    {
        // "AttackRandom" is ruled out here, then fails as a colour too, so the sprite stays empty.
        // A mark without "Attack" goes straight on to the colour test.
        if (Enum.TryParse<Defense.Type>(mark.After("Attack"), out var kind) && kind != Defense.Type.Random)
            DefenseTokens.Paint(canvas, kind, MarkSize.X / 2, MarkSize.Y / 2, 92);
        else if (Copy(mark) is var color && color != CardModel.CardColor.None)
            Tokens.Copy(canvas, color, MarkSize.X / 2, MarkSize.Y / 2, 46);
    }

    private static void Divider(SKCanvas canvas, Vector size, SKColor ink)
    {
        canvas.Tape(new(4, 0, size.X - 4, size.Y), Inks.Ink);
        // In a size of 200 x 38 the coloured tape ends 8 short of the dark one and leaves 3.8 free
        // above and below, which makes the rim.
        canvas.Tape(new(4, size.Y * 0.1f, size.X - 12, size.Y * 0.9f), ink.Readable().Ground);
    }

    private static void Footer(SKCanvas canvas, Vector size, SKColor ink)
    {
        canvas.Box(new(0, 0, size.X, size.Y), Inks.Ink);
        // In a size of 500 x 40 this is a short strip from 372 to 456, between the heights 8 and
        // 24.
        canvas.Tape(new(size.X - 128, size.Y * 0.2f, size.X - 44, size.Y * 0.6f), ink);
    }

    /// <summary>
    /// A copy's colour goes before the deck's; a name that is no colour gives the deck's.
    /// </summary>
    private static SKColor InkOf(string deck, string color) =>
        Copy(color) is var copy && copy != CardModel.CardColor.None ? copy.Ink() : Artwork.SpotOf(deck);

    /// <summary>
    /// None doubles as the answer for a name that can't be read, so callers test for it instead of
    /// catching an error.
    /// </summary>
    private static CardModel.CardColor Copy(string name) =>
        Enum.TryParse<CardModel.CardColor>(name, out var color) ? color : CardModel.CardColor.None;
}
