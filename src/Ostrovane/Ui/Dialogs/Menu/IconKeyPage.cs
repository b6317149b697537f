/*
 * Draws one of two sheets that pair a small picture with a name and a meaning. CreateFirst and
 * CreateSecond fill the list of entries, and Print walks through it, moves the canvas to each
 * entry's place, writes the two texts and then calls the entry's painter. A painter therefore
 * draws around the point 0, 0 and knows nothing of rows or columns. Entry turns rule icons and
 * dice faces into such painters, while the static methods here draw the pictures that are put
 * together from several parts.
 */
using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Model.RuleIcon.IconType;
using DiceFace = Ostrovane.Ui.DiceImage.DiceFace;

namespace Ostrovane.Ui;

/// <summary>A sheet on which rule icons are explained, in two columns.</summary>
internal sealed class IconKeyPage : Sheet
{
    /// <summary>
    /// Used for rule icons, dice and the star. Marker has its own 38-unit square written out, so a
    /// change here does not reach the tabs.
    /// </summary>
    private const float IconSize = 38;
    private const float TokenScale = 0.54f;

    private static readonly Lettering NameLettering = new(19, 900, 78);
    private static readonly Lettering MeaningLettering = new(16, 500, 82);

    /// <summary>
    /// The order of this array is the order on the sheet: down the left column, then down the
    /// right.
    /// </summary>
    private readonly Entry[] _entries;

    private IconKeyPage(string title, params Entry[] entries) : base(title)
    {
        _entries = entries;
        IsPaper = true;
        TitleSize = 36;
        TitleIndent = 26;
        Spot = Inks.Blue;
        Size = (632, 690);
    }

    /// <summary>
    /// The type of the first argument selects the Entry constructor. A bare name such as Minion or
    /// Blocking means the method of this class, since members come before names from the static
    /// using; a new method named like an icon would take that icon's place in these lists.
    /// </summary>
    public static IconKeyPage CreateFirst() => new("FIGURES, ATTACK, DEFENSE",
        new(Token("KYORYU", TokenShape.Disc), "Fighter", "large, with a broad rim"),
        new(Token("HANZO", TokenShape.SmallDisc), "Ally", "small and round; on your side"),
        new(Token("DMITRI", TokenShape.Saw), "Boss", "wears the crown; the one to beat"),
        new(Token("SHIN YOKAI", TokenShape.SmallSaw), "Rival", "small and jagged; an enemy"),
        new(Minion, "Minion", "its mark is on its card too"),
        new(AttackRed, "Fighter dice", "rolled in this attack"),
        new(DiceFace.Success, "Hit", "1 damage"),
        new(DiceFace.Guard, "Guard", "gain 1 defense of the attack's kind"),
        new(DiceFace.SuccessAndGuard, "Hit and guard", "both at once"),
        new(DiceFace.Crit, "Critical", "a hit, and one more die to roll"),
        new(AttackWhite, "Enemy dice", "rolled in this attack"),
        new(DiceFace.Kick, "Enemy's roll", "1 damage of the kind it shows"),
        new(DamagePunch, "Punch damage", "blocked by punch defense"),
        new(DamageKick, "Kick damage", "blocked by kick defense"),
        new(DamageGrapple, "Grapple damage", "blocked by grapple defense"),
        new(DamageGeneral, "General damage", "blocked by any defense"),
        new(DamageDirect, "Direct damage", "cannot be blocked"),
        new(AttackMark, "Mark above the rules", "the kind that the card's dice deal"),
        new(TargetSingle, "One target", "up to so many spaces away"),
        new(TargetMulti, "Every target", "up to so many spaces away"),
        new(DefensePunch, "Punch defense", "gained or lost"),
        new(DefenseKick, "Kick defense", "gained or lost"),
        new(DefenseGrapple, "Grapple defense", "gained or lost"),
        new(DefenseBlank, "Defense of any kind", "gained or lost"),
        new(Blocking, "Blocking", "each token spent gives you 1 power"),
        new(Power, "Power", "gained or spent"),
        new(Charge, "Charging", "so much power flips your fighter card"),
        new(Health, "Heal", "removes wounds"),
        new(Wound, "Wounded", "when damage was suffered"));

    /// <summary>
    /// Tab returns a finished painter for its letter, whereas Marker needs more than a canvas and
    /// so is wrapped in a lambda.
    /// </summary>
    public static IconKeyPage CreateSecond() => new("EFFECTS, MOVES, SPACES",
        new(Tab("A"), "Action or Activate", "takes your action; foes do it in turn"),
        new(Tab("E"), "Exhaust", "free, once until your next turn"),
        new(Tab("F"), "Feint", "free in your turn; discards the card"),
        new(Tab("I"), "Interact", "takes your action"),
        new(Tab("U"), "Other letters", "the card's text names the effect"),
        new(canvas => Marker(canvas, Inks.Bone, "Infinity"), "Ongoing", "works all the time"),
        new(canvas => Marker(canvas, Inks.Bone, "BookmarkOutline"), "Reference", "used by another effect"),
        new(canvas => canvas.Icon("Star", 0, 0, IconSize, Inks.Gold, 7), "Unique tactic", "a second copy replaces the first"),
        new(OpNext, "Then", "next part of the effect"),
        new(OpOr, "Or", "one of the two"),
        new(CardBlank, "Card", "drawn or lost"),
        new(CardDiscard, "Discard", "a card of your choice"),
        new(CardExhaust, "Exhausted", "a card or a minion"),
        new(Progress, "Progress", "how far it has come"),
        new(Move, "Move", "so many spaces"),
        new(MoveRetreat, "Retreat", "straight away from a foe"),
        new(HexBlank, "Space", "so many spaces away"),
        new(HexCover, "Cover space", "shields from gunfire"),
        new(HexEntry, "Entry space", "where minions enter"),
        new(HexSafeRoom, "Safe room", "the staff is safe here"),
        new(canvas => Tokens.Crate(canvas, 0, 0), "Crate", "step on it to draw a loot card"),
        new(ObjectiveActive, "Active objective", "carried or switched on"),
        new(ObjectiveInactive, "Inactive objective", "lies on the board"),
        new(Underfoot, "Underfoot", "the figure stands on this"),
        new(Ammo, "Ammo", "loaded or fired"),
        new(ShotgunAmmo, "Shell", "loaded or fired"),
        new(Illusion, "Illusion", "a token of SHADOW"),
        new(Possessed, "Possessed", "a token of JACKAL"),
        new(Current, "Current", "a token of KEMONO"));

    protected override void Print(SKCanvas canvas)
    {
        const float columnWidth = 302, textLeft = 50;
        // The sheet itself is drawn first, so that the entries lie on top of it.
        base.Print(canvas);
        // Rounded up, so that an odd last entry still has a row: 29 entries give 15 rows, 15
        // entries on the left and 14 on the right.
        var rows = (_entries.Length + 1) / 2;
        // With a height of 690 and 15 rows, a row is 642 / 15 = 42.8 high.
        var rowHeight = (Height - 48) / rows;
        for (var i = 0; i < _entries.Length; i++)
        {
            var (paint, name, meaning) = _entries[i];
            // Painters may scale the canvas and leave it so; Restore undoes that and both moves
            // before the next entry.
            canvas.Save();
            // The sheet's origin is its centre, hence the halves taken off. Integer division gives
            // the column and the remainder the row: with 15 rows, entry 16 goes to column 1, row
            // 1. The added 0.5 puts the origin at the middle of the row.
            canvas.Translate(22 - Width / 2 + i / rows * columnWidth, 38 - Height / 2 + (i % rows + 0.5f) * rowHeight);
            // The texts come before the painter, whose scaling would change them too. From 50, a
            // width of 244 ends at 294, short of the next column at 302.
            canvas.Text(name, textLeft, -9, NameLettering.Fit(name, 244), Inks.Ink);
            canvas.Text(meaning, textLeft, 10, MeaningLettering.Fit(meaning, 244), new(0xFF4A4238));
            // A picture 38 wide centred here covers 2 to 40 and so ends before the text at 50.
            canvas.Translate(21, 0);
            paint(canvas);
            canvas.Restore();
        }
    }

    /// <summary>The tab at the beginning of an effect's row.</summary>
    private static void Marker(SKCanvas canvas, SKColor ink, string? icon)
    {
        // The smaller tape covers all but 2.5 units on each side of the dark one, which remain as
        // a border.
        canvas.Tape(new(-19, -19, 19, 19), Inks.Ink);
        canvas.Tape(new(-16.5f, -16.5f, 16.5f, 16.5f), ink);
        if (icon != null)
            canvas.Icon(icon, 0, 0, 26, Inks.Ink);
    }

    private static Action<SKCanvas> Tab(string letter) => canvas =>
    {
        // No icon is passed, as the letter takes its place; it is drawn last to lie on the tab.
        Marker(canvas, Inks.Gold, null);
        canvas.Text(letter, -1, 0, Lettering.Title(30), Inks.Ink, SKTextAlign.Center);
    };

    private static Action<SKCanvas> Token(string name, TokenShape shape) => canvas =>
    {
        // Scales what is drawn after it, so it has to precede the figure.
        canvas.Scale(TokenScale);
        Tokens.Figure(canvas, Cast.Find(name), shape);
    };

    private static void Minion(SKCanvas canvas)
    {
        canvas.Scale(TokenScale);
        Tokens.Minion(canvas, Cast.Find("BORIS"), CardModel.CardColor.Blue);
    }

    /// <summary>The corner of a card, with the mark on its seam.</summary>
    private static void AttackMark(SKCanvas canvas)
    {
        canvas.Box(new(-20, -20, 20, 20), Inks.Ink, 5);
        // The blue part ends on a slant from 5 on the left to 0 on the right, and the bone part
        // starts 3 units lower all along. The strip of dark box left between them is the seam, and
        // the mark is painted last to cover it.
        canvas.Polygon(Inks.Blue, (-17, -17), (17, -17), (17, 0), (-17, 5));
        canvas.Polygon(Inks.Bone, (-17, 8), (17, 3), (17, 17), (-17, 17));
        DefenseTokens.Paint(canvas, Defense.Type.Punch, 4, 0, 23);
    }

    private static void Blocking(SKCanvas canvas)
    {
        // The power icon comes second, so that it lies over the defense icon where the two meet.
        Glyphs.Paint(canvas, DefenseBlank, -7, -4, 32);
        Glyphs.Paint(canvas, Power, 10, 8, 25);
    }

    private static void Charge(SKCanvas canvas)
    {
        Glyphs.Paint(canvas, Power, -2, -2, 36);
        // The 6 is a fixed part of the picture and is not read from a fighter.
        canvas.Text("6", 11, 10, Lettering.Number(24), Inks.Bone, SKTextAlign.Center, outline: 6);
    }

    private static void Underfoot(SKCanvas canvas)
    {
        // The two scales multiply: the crate is drawn at 0.85 * 0.2 = 0.17, on top of the sign.
        canvas.Scale(0.85f);
        BoardSigns.Underfoot(canvas);
        canvas.Scale(0.2f);
        Tokens.MiniCrate(canvas);
    }

    private static void Progress(SKCanvas canvas)
    {
        canvas.Box(new(-23, -11, 25, 11), Inks.Ink, 5);
        // Three cells 11 wide start at -18, -4 and 10, which leaves gaps of 3; the first two are
        // filled and the last is grey.
        for (var i = 0; i < 3; i++)
            canvas.Tape(SKRect.Create(-18 + i * 14, -6, 11, 12), i < 2 ? Inks.Success : Inks.Grey);
    }

    /// <summary>
    /// Holds the painter and not an icon, so that Print treats all kinds of pictures alike.
    /// </summary>
    private sealed record Entry(Action<SKCanvas> Paint, string Name, string Meaning)
    {
        public Entry(RuleIcon.IconType icon, string name, string meaning)
            : this(canvas => Glyphs.Paint(canvas, icon, 0, 0, IconSize), name, meaning)
        {
        }

        public Entry(DiceFace face, string name, string meaning)
            : this(canvas => PaintDie(canvas, face), name, meaning)
        {
        }

        private static void PaintDie(SKCanvas canvas, DiceFace face)
        {
            // Brings 106 units of the face's drawing down to IconSize, a factor of about 0.36.
            canvas.Scale(IconSize / 106);
            DiceFaces.Paint(canvas, face);
        }
    }
}
