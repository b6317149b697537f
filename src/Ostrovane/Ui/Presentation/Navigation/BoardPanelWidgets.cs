using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>What lies around the board when that does not fill its side, and behind the achievements.</summary>
internal sealed class TableWall : SceneObject
{
    private const float Step = 17;

    /// <summary>The wall is the same from left to right, so one length of its paper is hung again and again.</summary>
    private const float PaperWidth = 6 * Step;

    private static readonly SKColor Dots = new(0xFF2C2537);

    private readonly Sprite _paper = new("", (PaperWidth, Scene.DesignSize.Y), (canvas, size) =>
    {
        canvas.Clear(Inks.Wall);
        canvas.Halftone(new SKRect(0, 0, size.X, size.Y), Step, Dots, direction: 90, from: 0.2f, to: 1.5f);
    });

    public override void Paint(SKCanvas canvas)
    {
        var wall = SKRectI.Round(canvas.TotalMatrix.MapRect(PaintBox));
        var paper = _paper.GetImage(new((int)MathF.Ceiling(PaperWidth * wall.Height / Height), wall.Height), (PaperWidth, Height));
        using var copy = new SKPaint { BlendMode = SKBlendMode.Src };
        canvas.ResetMatrix();
        canvas.ClipRect(wall);
        for (var left = wall.Left; left < wall.Right; left += paper.Width)
            canvas.DrawImage(paper, left, wall.Top, SKSamplingOptions.Default, copy);
    }
}

/// <summary>The ink line around a board that is smaller than its side of the screen.</summary>
internal sealed class BoardEdge : SceneObject
{
    public override void Paint(SKCanvas canvas) =>
        canvas.Frame(SKRect.Inflate(PaintBox, 2, 2), Inks.Ink, 5);
}

/// <summary>The dark sheet of a small panel.</summary>
internal sealed class MiniGround : SceneObject
{
    public SKColor Spot { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(2 - Width / 2, -Height / 2, Width / 2 - 2, Height / 2 - 3);
        canvas.Box(box, Inks.Dialog);
        canvas.Save();
        canvas.ClipRect(box);
        canvas.Halftone(box, 11, Inks.Dialog.Mix(Spot, 0.34f), direction: 60, from: 0.4f, to: 1.7f);
        canvas.Restore();
    }
}

/// <summary>The head of a small panel: a tape in the character's colour with face and name.</summary>
internal sealed class MiniHeader : Label
{
    public Character? Who { get; set => Restyle(ref field, value); }

    /// <summary>Where the name begins, behind the face.</summary>
    public const float NameAt = 52;

    /// <summary>A name that would have to be smaller takes the place of the face.</summary>
    private const float SmallestName = 15;

    /// <summary>What the numbers leave for the name.</summary>
    public float NameWidth { get; set => Restyle(ref field, value); }

    /// <summary>What stays free before the face.</summary>
    public float Indent { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        if (Who == null)
            return;
        var (ground, ink) = Who.Spot.Readable();
        var (left, top, right, bottom) = (-Width / 2, -Height / 2, Width / 2, Height / 2);
        using var shape = Shapes.Polygon((left, top), (right, top), (right, bottom - 5), (left, bottom));
        canvas.Fill(shape, ground);
        var (name, nameAt) = (Lettering.Title(21).Fit(Text, NameWidth), left + Indent + NameAt);
        if (name.Size >= SmallestName)
        {
            canvas.Save();
            canvas.ClipPath(shape, antialias: true);
            Portrait.Paint(canvas, Who, left + 6 + Indent, top - 1, 42, rim: 5);
            canvas.Restore();
        }
        else
        {
            nameAt = left + Indent + 8;
            name = Lettering.Title(21).Fit(Text, NameWidth + NameAt - 8);
        }
        canvas.Polygon(Inks.Ink, (left, bottom), (right, bottom - 5), (right, bottom - 2.5f), (left, bottom + 2.5f));
        canvas.Text(Text, nameAt, top + 14, name, ink);
    }
}

/// <summary>A number beside its sign, for the small panels.</summary>
internal sealed class SmallStat : SceneObject
{
    private readonly RuleIcon.IconType _icon;

    public SmallStat(RuleIcon.IconType icon, float width)
    {
        _icon = icon;
        Size = (width, 0);
        HitTarget = true;
        Add(Value);
        Add(Clickable.Tapped());
    }

    public Label Value { get; } = new()
    {
        Anchor = (0, 0.5f),
        Pivot = (0, 0.5f),
        Position = (24, 0),
        Size = (30, 22),
        Align = SKTextAlign.Left,
        FontSize = 18,
        Weight = 900,
        FontWidth = 75,
        OutlineWidth = 4,
        Color = Inks.Bone,
    };

    public override void Paint(SKCanvas canvas) => Glyphs.Paint(canvas, _icon, 12 - Width / 2, 0, 18);
}

/// <summary>The leaning ground of a character's summary, in a dark shade of the character's colour.</summary>
internal sealed class SummaryTile : SceneObject
{
    public SummaryTile() => HitTarget = true;

    public SKColor Spot { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var box = PaintBox;
        canvas.Tape(SKRect.Inflate(box, 2, 2), Inks.Ink, left: 0.5f, right: 0.5f);
        canvas.Tape(box, Inks.Dialog.Mix(Spot, 0.3f), left: 0.5f, right: 0.5f);
    }
}

/// <summary>The gold line around the summary of a lit token.</summary>
internal sealed class SummaryFrame : SceneObject
{
    public override void Paint(SKCanvas canvas)
    {
        using var shape = Shapes.Tape(SKRect.Inflate(PaintBox, -1, -1), 0.5f, 0.5f);
        canvas.Line(shape, Inks.Gold, 2.4f);
    }
}

/// <summary>A sign as tokens on the board have it, a little larger.</summary>
internal sealed class BoardSign(Action<SKCanvas> paint) : SceneObject
{
    public override void Paint(SKCanvas canvas)
    {
        canvas.Scale(1.12f);
        paint(canvas);
    }
}

/// <summary>Darkens the face of somebody who has acted in this round and ticks it off.</summary>
internal sealed class ActedMark : SceneObject
{
    public override void Paint(SKCanvas canvas)
    {
        canvas.Disc(0, 0, Width / 2, Inks.Ink.Faint(0.55f));
        canvas.Icon("CheckBold", 0, 0, Width * 0.72f, Inks.Bone, 4);
    }
}
