/*
 * Paints the closed list as a strip of bone tape over an ink shadow, with the chosen value at the
 * left and an arrow at the right. Opening and choosing are left to DropDown, which gets its items
 * from CreateItem.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A drop-down list that looks like a button.</summary>
internal sealed class TapeList : DropDown
{
    private static readonly Lettering Lettering = Lettering.Title(25);

    public TapeList() => Add(new ButtonSound());

    public override void Paint(SKCanvas canvas)
    {
        var box = PaintBox;
        canvas.Tape(box with { Left = box.Left + 4, Top = box.Top + 4, Right = box.Right + 4, Bottom = box.Bottom + 4 }, Inks.Ink);
        using var tape = Shapes.Tape(box);
        canvas.Fill(tape, State == ButtonState.Hovered ? Inks.Bone.Mix(SKColors.White, 0.35f) : Inks.Bone);
        canvas.Line(tape, Inks.Ink, 3);
        canvas.Text(ValueText, box.Left + 22, 0, Lettering, Inks.Ink);
        canvas.Icon("MenuDown", box.Right - 26, 0, 42, Inks.Ink);
    }

    /// <summary>
    /// Items borrow the size of the closed list's lettering, so a change there reaches both.
    /// </summary>
    protected override Button CreateItem(string text) =>
        new TapeButton(text) { Kind = ButtonKind.Other, CaptionSize = Lettering.Size, Components = [new ButtonSound()] };
}
