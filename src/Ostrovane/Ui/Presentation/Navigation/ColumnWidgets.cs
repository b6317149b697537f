using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The wall behind the panels of the column, with the displayed character's sign and dots of the same colour.</summary>
internal sealed class ColumnWall : SceneObject
{
    /// <summary>Where the hand ends, from the column's middle.</summary>
    private const float HandRight = 108;

    public Character? Who { get; set => Restyle(ref field, value); }

    /// <summary>The darker corner in which the hand lies.</summary>
    public bool HasHand { get; init; }

    public override void Paint(SKCanvas canvas)
    {
        var box = PaintBox;
        var spot = Who?.Spot ?? Inks.Grey;
        canvas.Box(box, Inks.Wall);
        if (Who != null)
            canvas.Icon(Who.Emblem, 20, 10, 440, Inks.Wall.Mix(spot, 0.12f), turn: -12);
        canvas.Halftone(new SKRect(box.Left, box.Top + 140, box.Right, box.Bottom), 16, Inks.Wall.Mix(spot, 0.22f),
            direction: -70, from: 0.35f, to: 1.9f);
        canvas.Polygon(spot, (box.Left, box.Top + 118), (box.Right, box.Top + 96), (box.Right, box.Top + 99), (box.Left, box.Top + 121));
        if (!HasHand)
            return;

        var top = Math.Max(box.Bottom - 244 - CardHandLayout.Rise, box.Top + 506);
        canvas.Polygon(Inks.Wall.Darker(0.6f), (box.Left, top + 10), (HandRight, top), (HandRight, box.Bottom), (box.Left, box.Bottom));
    }
}

/// <summary>A name on an ink tape that is as long as the name; its left end stays.</summary>
internal sealed class NameTape : Label
{
    private const float MaxTextWidth = 214;

    public override void Paint(SKCanvas canvas)
    {
        var lettering = Lettering.Title(60).Fit(Text, MaxTextWidth);
        var left = -Width / 2;
        canvas.Tape(new SKRect(left, -31, left + lettering.Measure(Text) + 48, 31), Inks.Ink);
        canvas.Text(Text, left + 24, 0, lettering, Inks.Bone);
    }
}

/// <summary>The two arrows that change the displayed character. They keep out of the screen's corner, which the pause button has.</summary>
internal sealed class ColumnArrows : SceneObject
{
    /// <param name="margin">What a wide column has on each side of its parts. The portrait lies there, too.</param>
    public void Align(bool isColumnLeft, float margin) => this.At(isColumnLeft ? 505 : 14 - margin, 23, 70, 44);
}

/// <summary>A piece of gold tape with an icon, to tap on.</summary>
internal sealed class TapeIcon : SceneObject
{
    private readonly string _icon;

    public TapeIcon(string icon)
    {
        _icon = icon;
        HitTarget = true;
        Add(Clickable.Tapped());
    }

    public override void Paint(SKCanvas canvas)
    {
        using var tape = Shapes.Tape(PaintBox);
        canvas.Fill(tape, Inks.Gold);
        canvas.Line(tape, Inks.Ink, 3);
        canvas.Icon(_icon, 0, 0, 42, Inks.Ink);
    }
}

/// <summary>One number of a character on a button: pressed, it shows that number on every token.</summary>
internal sealed class StatTape : Button
{
    private readonly RuleIcon.IconType _icon;

    public StatTape(RuleIcon.IconType icon)
    {
        _icon = icon;
        Add(Value);
        Add(Clickable.Tapped());
    }

    public CountLabel Value { get; } = new() { Position = (16, 0), Size = (50, 30), FontSize = 30 };

    public override void Paint(SKCanvas canvas)
    {
        var isPressed = State == ButtonState.Pressed;
        if (!isPressed)
            canvas.Tape(new SKRect(-30, -12, 52, 20), Inks.Ink);
        using var plate = Shapes.Tape(new SKRect(-34, -16, 48, 16));
        canvas.Line(plate, Inks.Ink, 6);
        canvas.Fill(plate, isPressed ? Inks.Dialog : State == ButtonState.Hovered ? Inks.Grey : Inks.Raised);
        canvas.Line(plate, State == ButtonState.Hovered ? SKColors.White : Inks.Gold, 2.2f);
        Glyphs.Paint(canvas, _icon, -32, 0, 38);
    }
}

/// <summary>A number that steps back when it is zero.</summary>
internal sealed class CountLabel : Label
{
    public override void Paint(SKCanvas canvas) =>
        canvas.Text(Text, 0, 0, Lettering.Number(FontSize), Text == "0" ? Inks.Ash : Inks.Bone, SKTextAlign.Center);
}

/// <summary>Where a discard pile lies: a dashed outline while it is empty, else the edges of the cards below the top one.</summary>
internal sealed class PilePlace : SceneObject
{
    public int Count { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var box = PaintBox;
        if (Count == 0)
        {
            using var outline = Shapes.Rounded(SKRect.Inflate(box, -1, -1), 8);
            canvas.Dashes(outline, Inks.Line, 2.5f, 8, 6);
            return;
        }
        for (var i = Math.Min(Count - 1, 2); i > 0; i--)
        {
            canvas.Save();
            canvas.RotateDegrees(i * 3.4f - 1.5f);
            canvas.Box(box, Inks.Ink, 7);
            canvas.Frame(SKRect.Inflate(box, -2, -2), Inks.Grey, 2, 5);
            canvas.Restore();
        }
    }
}

/// <summary>The number of cards in a pile, on its top card.</summary>
internal sealed class PileCount(PilePlace place) : SceneObject
{
    public int Count
    {
        get => place.Count;
        set
        {
            if (place.Count == value)
                return;
            place.Count = value;
            Active = value > 0;
            Redraw();
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Disc(0, 0, 21, Inks.Ink);
        canvas.Ring(0, 0, 20, Inks.Bone, 2.5f);
        canvas.Text($"{Count}", 0, 0, Lettering.Number(25), Inks.Bone, SKTextAlign.Center);
    }
}

/// <summary>The band between the enemy's cards and the stage's, with the stage's name and how near it is to winning.</summary>
internal sealed class StageBand : Label
{
    public static readonly SKColor Teal = new(0xFF4C8C9B);
    private static readonly Lettering Small = Lettering.Title(18, spacing: 1);

    /// <summary>What the stage counts against the fighters, if anything.</summary>
    public (string Name, int Count, int Limit)? Danger { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var (left, right) = (-Width / 2, Width / 2);
        canvas.Polygon(Inks.Ink, (left, -20), (right, -32), (right, 8), (left, 20));
        canvas.Polygon(Teal, (left, 16), (right, 4), (right, 8), (left, 20));

        var name = Danger?.Name ?? "STAGE";
        right -= 16;
        if (Danger is var (_, count, limit))
        {
            var (text, lettering) = ($"{count}/{limit}", Lettering.Title(26));
            var width = lettering.Measure(text) + 22;
            canvas.Tape(new SKRect(right - width, -26, right, 1), count > 0 ? Inks.DangerButton : Inks.Grey);
            canvas.Text(text, right - width / 2, -12.5f, lettering, Inks.Bone, SKTextAlign.Center);
            right -= width + 10;
        }
        canvas.Text(name, right, -10, Small, new SKColor(0xFF8FD0DF), SKTextAlign.Right);
        canvas.Text(Text, left + 20, -2, Lettering.Title(30).Fit(Text, right - Small.Measure(name) - left - 36), Inks.Bone);
    }
}
