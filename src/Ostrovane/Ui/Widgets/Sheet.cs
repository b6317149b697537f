using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>What a dialog lies on: a dark sheet with a title tape across its upper edge, or a bone one for long texts.</summary>
internal class Sheet : SceneObject
{
    public Sheet(string title = "")
    {
        Title = title;
        HitTarget = true;
        Overflow = 40;
    }

    public string Title { get; set => Restyle(ref field, value); }

    /// <summary>The colour of its title and of the dots in its corner.</summary>
    public SKColor Spot { get; set => Restyle(ref field, value); } = Inks.Gold;

    public bool IsPaper { get; init; }

    public float TitleSize { get; init; } = 40;

    /// <summary>How far the title of a paper sheet stands from its corner.</summary>
    public float TitleIndent { get; init; }

    public override void Paint(SKCanvas canvas)
    {
        var box = new SKRect(-Width / 2, -Height / 2, Width / 2, Height / 2);
        if (IsPaper)
            Controls.PaperSheet(canvas, box, Spot);
        else
            Controls.Sheet(canvas, box, Spot);
        if (Title.Length == 0)
            return;
        if (IsPaper)
            Controls.PaperTitle(canvas, box, Title, Spot, TitleSize, TitleIndent);
        else
            Controls.SheetTitle(canvas, box, Title, Spot, TitleSize);
    }
}
