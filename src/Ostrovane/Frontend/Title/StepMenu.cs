/*
 * Lays out buttons row by row in a centred grid, from a running count of the entries. Callers add
 * their entries first and call AddDone once at the end, because it centres a lone last entry and
 * takes its own place below the last row.
 */
using Ostrovane.Art;
using Ostrovane.Ui;
using SkiaSharp;

namespace Ostrovane.Frontend;

/// <summary>A short list of buttons on the shaded poster, under a title and above the button that ends it.</summary>
internal sealed class StepMenu : SceneObject
{
    private const float EntryTop = 296;
    private const float RowHeight = 86;

    private readonly string _title;
    private readonly int _columns;
    private int _entries;

    public StepMenu(string title, int columns)
    {
        _title = title;
        _columns = columns;
        Size = Scene.DesignSize;
    }

    public TapeButton AddEntry(string caption, string icon)
    {
        float width = _columns == 1 ? 400 : 298, pitch = width + 24;
        // The 24 added back is the gap after the last column: two columns take 2 * 322 - 24 = 620.
        var left = (Width - _columns * pitch + 24) / 2 + _entries % _columns * pitch;
        // The count goes up only after left has used it. The integer division gives the row, so in
        // two columns the third entry lands at 296 + 86 = 382.
        var top = EntryTop + _entries++ / _columns * RowHeight;
        var entry = new DialogButton(caption, icon, 32, ButtonKind.Other);
        return Add(entry.At(left, top, width, 66));
    }

    public TapeButton AddDone()
    {
        // An entry without a partner stands in the middle.
        if (_entries % _columns == 1)
            Children[^1].LocalPosition = (0, Children[^1].LocalPosition.Y);

        // Rounded up, so five entries in two columns make three rows.
        var rows = (_entries + _columns - 1) / _columns;
        var top = EntryTop + rows * RowHeight + 22;
        return Add(new DialogButton("DONE", "CheckBold", 40).At(Width / 2 - 140, top, 280, 72));
    }

    public override void Paint(SKCanvas canvas) =>
        canvas.Text(_title, 0, EntryTop - 57 - Height / 2, Lettering.Title(64), Inks.Bone, SKTextAlign.Center);
}
