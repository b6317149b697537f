using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Amounts of damage, kind by kind, under a heading. It is as wide as they need, and gone when there are none.</summary>
internal sealed class DamageRow : SceneObject
{
    private const float Pitch = 112;
    private const float IconSize = 68;
    private const float HeadingWidth = 180;

    private readonly Hint _heading;

    public DamageRow(SKColor ink)
    {
        Pivot = (0, 0.5f);
        _heading = Add(new Hint { FontSize = 17, Color = ink, Align = SKTextAlign.Left }.At(0, 0, HeadingWidth, 20));
    }

    public List<(Attack.Type Kind, int Amount)> Amounts { get; private set; } = [];

    /// <summary>How large the amounts are drawn; the heading keeps its size.</summary>
    public float Zoom
    {
        get;
        set
        {
            field = value;
            Size = (Active ? Math.Max(HeadingWidth, Amounts.Count * Pitch * value + 14) : 0, 110);
            Redraw();
        }
    }

    public void Show(string heading, Func<Attack.Type, int> amountOf)
    {
        _heading.Text = heading;
        Amounts = [.. Enum.GetValues<Attack.Type>().Select(kind => (kind, amount: amountOf(kind))).Where(entry => entry.amount > 0)];
        Active = Amounts.Count > 0;
        Zoom = 1;
    }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Translate(-Width / 2, 15);
        canvas.Scale(Zoom);
        foreach (var (index, (kind, amount)) in Amounts.Index())
        {
            var x = IconSize / 2 + 2 + index * Pitch;
            Glyphs.Paint(canvas, Enum.Parse<RuleIcon.IconType>($"Damage{kind}"), x, 0, IconSize);
            canvas.Text($"{amount}", x + 38, 4, Lettering.Number(44), Inks.Bone, outline: 9);
        }
    }
}
