using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>The tokens by their paths, with the signs that are laid on them.</summary>
internal static class TokenPictures
{
    private const float FigureSize = 80;
    private const float CrownedSize = 92;

    /// <summary>Narrower places show a thing as a small square with its sign.</summary>
    private const float SmallestWhole = 30;

    /// <summary>The picture of a token, by its folder and name.</summary>
    public static Sprite? Paint(string path, string folder, string name) => folder switch
    {
        "Fighters" => Fighter(path, name),
        "Allies" => Figure(path, name, TokenShape.SmallDisc),
        "Rivals" => Figure(path, name, TokenShape.SmallSaw),
        "Attachments" => Attachment(path, name),
        "Special" => Special(path, name),
        "" when name == "Loot" => Thing(path, (54, 50), canvas => Tokens.Crate(canvas, 27, 25), Tokens.MiniCrate),
        _ when folder.After("Objectives/") is { } stage => Objective(path, name, stage),
        _ when folder.StartsWith("Enemies/", StringComparison.Ordinal) => Enemy(path, name),
        _ => null,
    };

    /// <summary>What the game lays on tokens and spaces.</summary>
    public static Sprite? PaintSign(string path, string name)
    {
        if (ShapeAfter("Shadow") is { } shadow)
            return Sign(90, canvas => BoardSigns.Shadow(canvas, shadow));
        if (ShapeAfter("Lit") is { } light)
            return Sign(96, canvas => BoardSigns.Light(canvas, light));
        if (ShapeAfter("Offered") is { } offered)
            return Sign(104, canvas => BoardSigns.OfferedToken(canvas, offered));
        if (ShapeAfter("Exhausted") is { } exhausted)
            return Sign(64, canvas => BoardSigns.Asleep(canvas, exhausted, Inks.Bone));
        if (ShapeAfter("ExhaustedGreen") is { } inTank)
            return Sign(64, canvas => BoardSigns.Asleep(canvas, inTank, new(0xFF5CE08C)));
        if (name.After("Step") is { } step)
            return Sign(84, canvas => BoardSigns.Step(canvas, step, isLast: false));
        if (name.After("End") is { } end)
            return Sign(84, canvas => BoardSigns.Step(canvas, end, isLast: true));
        return name switch
        {
            "Target" => Sign(104, BoardSigns.Target),
            "Charged" => Sign(84, BoardSigns.Charged),
            "ChargedRim" => Sign(66, BoardSigns.ChargedRim),
            "Smoke" => Sign(90, BoardSigns.Smoke),
            "Health" => Sign(34, BoardSigns.Health),
            "Defense" => Sign(34, BoardSigns.Defense),
            "Power" => Sign(30, BoardSigns.Power),
            "Wound" => Sign(48, BoardSigns.Wound),
            "Offered" => Sign(100, canvas => BoardSigns.Offered(canvas, isFull: true)),
            "Underfoot" => Sign(60, BoardSigns.Underfoot),
            "Outlined" => Sign(100, canvas => BoardSigns.Offered(canvas, isFull: false)),
            "Reach" => Sign(74, BoardSigns.Reach),
            "Arrow" => Sign(34, BoardSigns.Arrow),
            _ => null,
        };

        Sprite Sign(float size, Action<SKCanvas> paint) => Pictures.Centered(path, size, paint);

        TokenShape? ShapeAfter(string beginning) => Enum.TryParse<TokenShape>(name.After(beginning), out var shape) ? shape : null;
    }

    private static Sprite Fighter(string path, string name)
    {
        if (!name.EndsWith("Gold", StringComparison.Ordinal))
            return Figure(path, name, TokenShape.Disc);
        return Pictures.Centered(path, FigureSize, canvas =>
        {
            Tokens.Figure(canvas, Cast.Find(name[..^"Gold".Length]), TokenShape.Disc);
            Tokens.StoryLine(canvas);
        });
    }

    /// <summary>A boss, or a minion with the colour of its copy at the end of its name.</summary>
    private static Sprite Enemy(string path, string name)
    {
        foreach (var color in Enum.GetValues<CardModel.CardColor>())
            if (name.EndsWith(color.ToString(), StringComparison.Ordinal))
                return Minion(path, Cast.Find(name[..^color.ToString().Length]), color);
        return Figure(path, name, TokenShape.Saw, CrownedSize);
    }

    private static Sprite Minion(string path, Character who, CardModel.CardColor color) =>
        Pictures.Centered(path, FigureSize, canvas => Tokens.Minion(canvas, who, color));

    private static Sprite Figure(string path, string name, TokenShape shape, float size = FigureSize) =>
        Pictures.Centered(path, size, canvas => Tokens.Figure(canvas, Cast.Find(name), shape));

    /// <summary>A colour and a side, as in "ObjectiveBlueActive".</summary>
    private static Sprite Objective(string path, string name, string stage)
    {
        var isActive = !name.EndsWith("Inactive", StringComparison.Ordinal);
        var color = Enum.Parse<CardModel.CardColor>(name["Objective".Length..^(isActive ? "Active" : "Inactive").Length]);
        var thing = ThingMarks.Objective(stage, color);
        return Thing(path, (66, 62), Whole, canvas => ThingMarks.Mini(canvas, thing, color.Ink(), color.Ink(), isActive));

        void Whole(SKCanvas canvas)
        {
            canvas.Translate(33, 31);
            ThingMarks.Token(canvas, thing, color, isActive);
        }
    }

    /// <summary>The sign of a card: the owner's name and the number of its kind, as in "Dmitri7".</summary>
    private static Sprite Attachment(string path, string name)
    {
        var owner = name.TrimEnd([.. "0123456789"]);
        var deck = Artwork.DeckOf(owner == "Bane" ? "AhLong" : owner);
        var thing = ThingMarks.Attachment(name, Still.Find(deck, name[owner.Length..]));
        return Pictures.Square(path, 76, canvas => ThingMarks.Mini(canvas, thing, Inks.Bone, Artwork.SpotOf(deck)));
    }

    /// <summary>What a card counts. It stands on a dark plate and is often tiny: a bright chip is still seen there.</summary>
    private static Sprite Counter(string path, string icon, SKColor ink) => Pictures.Square(path, 100, canvas =>
    {
        canvas.Disc(0, 0, 50, ink);
        canvas.Icon(icon, 0, 0, 72, Inks.Ink);
    });

    private static Sprite Special(string path, string name) => name switch
    {
        "Ammo" => Pictures.Square(path, 100, canvas => Glyphs.Paint(canvas, RuleIcon.IconType.Ammo, 0, 0, 90)),
        "Current" => Pictures.Square(path, 100, canvas => Glyphs.Paint(canvas, RuleIcon.IconType.Current, 0, 0, 90)),
        "Mercy" => Counter(path, "HandHeart", new(0xFFFF9FB8)),
        "Engaged" => Counter(path, "SwordCross", Inks.Bone),
        "ShadowIllusion" => Pictures.Centered(path, FigureSize, canvas => Tokens.Sign(canvas, "Ghost", Cast.Find("SHADOW").Spot)),
        _ => Recruit(path, Cast.Find("FRESH RECRUIT")),
    };

    /// <summary>An enemy that the stage brings in: shaped like a minion, but no copy of any.</summary>
    private static Sprite Recruit(string path, Character who) =>
        Pictures.Centered(path, FigureSize, canvas => Tokens.Face(canvas, who, TokenShape.Octagon, SpaceMarks.RecruitInk));

    /// <summary>A thing on the board; on the edge of a figure's token only its sign is shown.</summary>
    private static Sprite Thing(string path, Vector size, Action<SKCanvas> whole, Action<SKCanvas> mini) =>
        new(path, size, (canvas, area) =>
        {
            if (area.X >= SmallestWhole)
            {
                canvas.Scale(area.X / size.X);
                whole(canvas);
                return;
            }
            canvas.Translate(area.X / 2, area.Y / 2);
            canvas.Scale(Math.Min(area.X, area.Y) / 100);
            mini(canvas);
        });
}
