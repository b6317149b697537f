using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>What a dialog lies on: a dark sheet with a title tape across its upper edge, or a bone one for long texts.</summary>
internal class Sheet : SceneObject
{
    private readonly Printed _printed;

    public Sheet(string title = "")
    {
        // Sheets slide in and out, and their dots and round corners take long to paint.
        _printed = new Printed(this) { Stretch = true };
        Add(new Flattened { Stretch = true, Overflow = 56, Children = [_printed] });
        Title = title;
        HitTarget = true;
    }

    public string Title { get; set => Reprint(ref field, value); }

    /// <summary>The colour of its title and of the dots in its corner.</summary>
    public SKColor Spot { get; set => Reprint(ref field, value); } = Inks.Gold;

    public bool IsPaper { get; init; }

    public float TitleSize { get; init; } = 40;

    /// <summary>How far the title of a paper sheet stands from its corner.</summary>
    public float TitleIndent { get; init; }

    protected virtual void Print(SKCanvas canvas)
    {
        var box = PaintBox;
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

    private void Reprint<T>(ref T field, T value)
    {
        if (Restyle(ref field, value))
            _printed.Redraw();
    }

    private sealed class Printed(Sheet sheet) : SceneObject
    {
        public override void Paint(SKCanvas canvas) => sheet.Print(canvas);
    }
}
