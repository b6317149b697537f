using SkiaSharp;

namespace Ostrovane.Art;

/// <summary>What a button is for: the main choice, another one, or a dangerous one.</summary>
internal enum ButtonKind { Main, Other, Danger }

/// <summary>Buttons, sheets and labels, painted into a given box.</summary>
internal static class Controls
{
    public const float AreaLabelHeight = 18;

    private static readonly SKColor DisabledText = new(0xFFA79DB2);
    private static readonly Lettering AreaLettering = Lettering.Title(14.5f, spacing: 1);

    /// <summary>A leaning strip of tape with a hard shadow; icon and caption take half its height.</summary>
    public static void Button(SKCanvas canvas, SKRect box, string caption, string? icon = null,
        ButtonKind kind = ButtonKind.Main, ButtonState state = ButtonState.Normal, float captionSize = 0)
    {
        if (state == ButtonState.Disabled)
        {
            using var container = Shapes.Tape(box);
            canvas.Fill(container, Inks.Raised);
            canvas.Dashes(container, Inks.Grey, 2, 7, 5);
            Caption(canvas, box, caption, icon, captionSize, DisabledText);
            return;
        }

        var ink = kind switch { ButtonKind.Main => Inks.Gold, ButtonKind.Other => Inks.Bone, _ => Inks.DangerButton };
        var (face, line, lift) = state switch
        {
            // Red that is mixed with white looks faded, not lit.
            ButtonState.Hovered when kind == ButtonKind.Danger => (ink.Mix(Inks.Danger, 0.8f), SKColors.White, -2),
            ButtonState.Hovered => (ink.Mix(SKColors.White, 0.35f), SKColors.White, -2),
            ButtonState.Pressed => (ink.Darker(0.2f), Inks.Ink, 4),
            _ => (ink, Inks.Ink, 0),
        };
        if (state != ButtonState.Pressed)
            canvas.Tape(Moved(box, 4, 4), Inks.Ink);
        box.Offset(lift, lift);
        using var tape = Shapes.Tape(box);
        canvas.Fill(tape, face);
        canvas.Save();
        canvas.ClipPath(tape, antialias: true);
        canvas.Box(new(box.Left - box.Height, box.Bottom - box.Height * 0.32f, box.Right + box.Height, box.Bottom), face.Darker(0.16f));
        canvas.Restore();
        canvas.Line(tape, line, 3);
        Caption(canvas, box, caption, icon, captionSize, kind == ButtonKind.Danger ? Inks.Bone : Inks.Ink);
    }

    /// <summary>A small square button with an icon, as in the corners of the table.</summary>
    public static void IconSquare(SKCanvas canvas, SKRect box, string icon, bool isHovered)
    {
        canvas.Box(Moved(box, 3, 3), Inks.Ink, 8);
        canvas.Box(box, isHovered ? Inks.Gold : Inks.Bone, 8);
        canvas.Frame(box, Inks.Ink, 3, 8);
        canvas.Icon(icon, box.MidX, box.MidY, box.Width * 0.66f, Inks.Ink);
    }

    /// <summary>A round button with an icon.</summary>
    public static void IconDisc(SKCanvas canvas, float x, float y, float radius, string icon, SKColor ink)
    {
        canvas.Disc(x + 3, y + 4, radius, Inks.Ink);
        canvas.Disc(x, y, radius, Inks.Ink);
        canvas.Disc(x, y, radius - 3, ink);
        canvas.Icon(icon, x, y, radius * 1.2f, Inks.Ink);
    }

    /// <summary>The dark sheet of a dialog, printed in a spot colour.</summary>
    public static void Sheet(SKCanvas canvas, SKRect box, SKColor spot)
    {
        const float radius = 16;
        canvas.Box(Moved(box, 9, 9), Inks.Ink.Faint(0.75f), radius);
        Paper(canvas, box, Inks.Dialog, Inks.Dialog.Mix(spot, 0.3f), radius);
        canvas.Frame(box, Inks.Ink, 8, radius);
        canvas.Frame(box, Inks.Bone, 3, radius);
    }

    /// <summary>A bone sheet with ink text on it.</summary>
    public static void PaperSheet(SKCanvas canvas, SKRect box, SKColor spot)
    {
        const float radius = 14;
        canvas.Box(Moved(box, 9, 11), Inks.Ink.Faint(0.78f), radius);
        Paper(canvas, box, Inks.Bone, Inks.Bone.Mix(spot, 0.2f), radius);
        canvas.Frame(box, Inks.Ink, 7, radius);
    }

    /// <summary>The title of a dialog: a tape across the upper edge of its sheet.</summary>
    public static void SheetTitle(SKCanvas canvas, SKRect sheet, string title, SKColor spot, float size)
    {
        var lettering = Lettering.Title(size).Fit(title, sheet.Width - 110);
        var (ground, text) = spot.Readable();
        var width = lettering.Measure(title) + 56;
        var height = lettering.Size * 1.5f;
        var box = SKRect.Create(sheet.MidX - width / 2, sheet.Top - lettering.Size * 0.72f, width, height);
        canvas.Tape(Moved(box, 5, 5), Inks.Ink);
        using var tape = Shapes.Tape(box);
        canvas.Fill(tape, ground);
        canvas.Line(tape, Inks.Ink, 3);
        canvas.Text(title, box.MidX, box.MidY, lettering, text, SKTextAlign.Center);
    }

    /// <summary>The title of a paper sheet: an ink tape that sticks out at its upper left corner.</summary>
    public static void PaperTitle(SKCanvas canvas, SKRect sheet, string title, SKColor spot, float size, float indent = 0)
    {
        var lettering = Lettering.Title(size);
        var box = SKRect.Create(sheet.Left + indent - 20, sheet.Top - size * 0.62f, lettering.Measure(title) + 64, size * 1.42f);
        canvas.Tape(Moved(box, 6, 6), spot);
        canvas.Tape(box, Inks.Ink);
        canvas.Text(title, box.Left + 32, box.MidY, lettering, Inks.Bone);
    }

    /// <summary>The name of a card area.</summary>
    public static void AreaLabel(SKCanvas canvas, SKRect box, string text, SKColor spot)
    {
        var (ground, ink) = spot.Readable();
        canvas.Tape(box, ground);
        canvas.Text(text, box.MidX, box.MidY, AreaLettering, ink, SKTextAlign.Center);
    }

    public static float AreaLabelWidth(string text) => AreaLettering.Measure(text) + 22;

    private static void Paper(SKCanvas canvas, SKRect box, SKColor ground, SKColor dots, float radius)
    {
        using var shape = Shapes.Rounded(box, radius);
        canvas.Fill(shape, ground);
        canvas.Save();
        canvas.ClipPath(shape, antialias: true);
        canvas.Halftone(box, 14, dots, direction: 55, from: 0.5f, to: 1.7f);
        canvas.Restore();
    }

    private static void Caption(SKCanvas canvas, SKRect box, string caption, string? icon, float size, SKColor ink)
    {
        const float padding = 13;
        size = size == 0 ? box.Height / 2 : size;
        var iconWidth = icon == null ? 0 : size * 1.25f;
        var lettering = Lettering.Title(size).Fit(caption, box.Width - iconWidth - 2 * padding);
        var left = box.MidX - (lettering.Measure(caption) + iconWidth) / 2;
        if (icon != null)
            canvas.Icon(icon, left + lettering.Size / 2, box.MidY, lettering.Size * 1.16f, ink);
        canvas.Text(caption, left + iconWidth, box.MidY, lettering, ink);
    }

    private static SKRect Moved(SKRect box, float right, float down)
    {
        box.Offset(right, down);
        return box;
    }
}
