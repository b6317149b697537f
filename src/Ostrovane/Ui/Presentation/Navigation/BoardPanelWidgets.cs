namespace Ostrovane.Ui;

/// <summary>What lies around the board when that does not fill its side.</summary>
internal sealed class TableWall : Flattened
{
    public TableWall() => Add(new Dots { Stretch = true });

    private sealed class Dots : SceneObject
    {
        public override void Paint(SKCanvas canvas)
        {
            var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
            canvas.Box(box, Inks.Wall);
            canvas.Halftone(box, 17, new(0xFF2C2537), direction: 90, from: 0.2f, to: 1.5f);
        }
    }
}

/// <summary>The leaning ground of a character's summary.</summary>
internal sealed class SummaryTile(SKColor ink) : SceneObject
{
    public override void Paint(SKCanvas canvas) =>
        canvas.Tape(new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2), ink, left: 0.5f, right: 0.5f);
}

/// <summary>The head of a small panel: a tape in the character's colour with face and name.</summary>
internal sealed class MiniHeader : Label
{
    public override void Paint(SKCanvas canvas)
    {
        if (Text.Length == 0)
            return;
        var who = Cast.Find(Text);
        var (ground, ink) = who.Spot.Readable();
        var (left, top, right, bottom) = (-Width / 2, -Height / 2, Width / 2, Height / 2);
        using var shape = Shapes.Polygon((left, top), (right, top), (right, bottom - 5), (left, bottom));
        canvas.Fill(shape, ground);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        Portrait.Paint(canvas, who, left + 6, top - 1, 42);
        canvas.Restore();
        canvas.Text(Text, left + 52, -1, Lettering.Title(21).Fit(Text, 90), ink);
    }
}

/// <summary>A number beside its sign, for the small panels.</summary>
internal sealed class SmallStat : SceneObject
{
    public const float Pitch = 30;

    private readonly RuleIcon.IconType _icon;

    public SmallStat(RuleIcon.IconType icon)
    {
        _icon = icon;
        HitTarget = true;
        Add(Value);
        Add(new Clickable());
    }

    public Label Value { get; } = new() { Position = (8, 0), FontSize = 17, Weight = 900, FontWidth = 75, OutlineWidth = 4, Color = Inks.Bone };

    public override void Paint(SKCanvas canvas) => Glyphs.Paint(canvas, _icon, -7, 0, 16);
}
