using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Model.RuleIcon.IconType;

namespace Ostrovane.Ui;

/// <summary>A sheet on which rule icons are explained, in two columns.</summary>
internal sealed class IconKeyPage : Sheet
{
    private const float IconSize = 46;

    private static readonly Lettering NameLettering = new(20, 900, 78);
    private static readonly Lettering MeaningLettering = new(16, 500, 88);

    private readonly Entry[] _entries;

    private IconKeyPage(string title, params Entry[] entries) : base(title)
    {
        _entries = entries;
        IsPaper = true;
        TitleSize = 36;
        TitleIndent = 26;
        Spot = Cast.Find("KYORYU").Spot;
        Size = (632, 690);
    }

    public static IconKeyPage CreateFirst() => new("ATTACK AND DEFENSE",
        new(AttackRed, "Fighter dice", "rolled in this attack"),
        new(AttackWhite, "Enemy dice", "rolled in this attack"),
        new(DamagePunch, "Punch damage", "blocked by punch defense"),
        new(DamageKick, "Kick damage", "blocked by kick defense"),
        new(DamageGrapple, "Grapple damage", "blocked by grapple defense"),
        new(DamageGeneral, "General damage", "blocked by any defense"),
        new(DamageDirect, "Direct damage", "cannot be blocked"),
        new(TargetSingle, "One target", "up to so many spaces away"),
        new(TargetMulti, "Every target", "up to so many spaces away"),
        new(DefensePunch, "Punch defense", "gained or lost"),
        new(DefenseKick, "Kick defense", "gained or lost"),
        new(DefenseGrapple, "Grapple defense", "gained or lost"),
        new(DefenseBlank, "Defense of any kind", "gained or lost"),
        new(Health, "Heal", "removes wounds"),
        new(Wound, "Wounded", "when damage was suffered"),
        new(Power, "Power", "gained or spent"),
        new(Ammo, "Ammo", "loaded or fired"),
        new(ShotgunAmmo, "Shell", "loaded or fired"));

    public static IconKeyPage CreateSecond() => new("EFFECTS, MOVES, SPACES",
        new(canvas => Marker(canvas, Inks.Gold, null), "Effect with a button", "its first letter: Action, Feint ..."),
        new(canvas => Marker(canvas, Inks.Bone, "Infinity"), "Ongoing", "works all the time"),
        new(canvas => Marker(canvas, Inks.Bone, "BookmarkOutline"), "Reference", "used by another effect"),
        new(OpNext, "Then", "next part of the effect"),
        new(OpOr, "Or", "one of the two"),
        new(Move, "Move", "so many spaces"),
        new(MoveRetreat, "Retreat", "straight away from a foe"),
        new(CardBlank, "Card", "drawn or lost"),
        new(CardDiscard, "Discard", "a card of your choice"),
        new(CardExhaust, "Exhaust", "a card or a minion"),
        new(HexBlank, "Space", "so many spaces away"),
        new(HexCover, "Cover space", "shields from gunfire"),
        new(HexEntry, "Entry space", "where minions enter"),
        new(HexSafeRoom, "Safe room", "the staff is safe here"),
        new(ObjectiveActive, "Active objective", "carried or switched on"),
        new(ObjectiveInactive, "Inactive objective", "lies on the board"),
        new(Illusion, "Illusion", "a token of SHADOW"),
        new(Possessed, "Possessed", "a token of JACKAL"),
        new(Current, "Current", "a token of KEMONO"),
        new(Progress, "Progress", "how far it has come"));

    public override void Paint(SKCanvas canvas)
    {
        const float columnWidth = 302, textLeft = 56;
        base.Paint(canvas);
        var rows = (_entries.Length + 1) / 2;
        var rowHeight = (Height - 58) / rows;
        for (var i = 0; i < _entries.Length; i++)
        {
            var (paint, name, meaning) = _entries[i];
            canvas.Save();
            canvas.Translate(30 - Width / 2 + i / rows * columnWidth, 48 - Height / 2 + (i % rows + 0.5f) * rowHeight);
            canvas.Text(name, textLeft, -10, NameLettering.Fit(name, 232), Inks.Ink);
            canvas.Text(meaning, textLeft, 11, MeaningLettering.Fit(meaning, 236), new(0xFF4A4238));
            canvas.Translate(21, 0);
            paint(canvas);
            canvas.Restore();
        }
    }

    /// <summary>The tab at the beginning of an effect's row.</summary>
    private static void Marker(SKCanvas canvas, SKColor ink, string? icon)
    {
        canvas.Tape(new(-21, -21, 21, 21), Inks.Ink);
        canvas.Tape(new(-18.5f, -18.5f, 18.5f, 18.5f), ink);
        if (icon == null)
            canvas.Text("A", 0, 0, Lettering.Title(34), Inks.Ink, SKTextAlign.Center);
        else
            canvas.Icon(icon, 0, 0, 29, Inks.Ink);
    }

    private static void Progress(SKCanvas canvas)
    {
        canvas.Box(new(-23, -11, 25, 11), Inks.Ink, 5);
        for (var i = 0; i < 3; i++)
            canvas.Tape(SKRect.Create(-18 + i * 14, -6, 11, 12), i < 2 ? Inks.Success : Inks.Grey);
    }

    private sealed record Entry(Action<SKCanvas> Paint, string Name, string Meaning)
    {
        public Entry(RuleIcon.IconType icon, string name, string meaning)
            : this(canvas => Glyphs.Paint(canvas, icon, 0, 0, IconSize), name, meaning)
        {
        }
    }
}
