/*
 * Builds the objects that show rule icons and registers a factory for each under
 * "Prefabs/RuleIcons/". Register stores only lambdas, so an object is made when its template is
 * asked for, and Create picks the layout by icon type. Every layout carries a RuleIconImage that
 * holds the label for its text, or null where the sign says enough. Progress icons add a
 * ProgressBar that holds the segments and the count.
 */
using Ostrovane.Art;
using SkiaSharp;
using static Ostrovane.Model.RuleIcon;

namespace Ostrovane.Ui;

/// <summary>The templates of all rule icons, each in a box of 100.</summary>
internal static class RuleIconTemplates
{
    private const float Box = 100;
    /// <summary>
    /// Ends in a slash because the names are appended to it directly.
    /// </summary>
    private const string Folder = "Prefabs/RuleIcons/";

    public static void Register()
    {
        // The enum member's name becomes the last part of the path, so renaming a member also
        // moves its template. Each lambda keeps the type of its own turn of the loop.
        foreach (var type in Enum.GetValues<IconType>())
            Resources.AddTemplate(Folder + type, () => Create(type));
        Resources.AddTemplate(Folder + "EffectOngoing", () => CreateBand(EffectType.Ongoing));
        Resources.AddTemplate(Folder + "EffectReference", () => CreateBand(EffectType.Reference));
        // The label is the Action band, the only one of the three that CreateBand gives a letter.
        Resources.AddTemplate(Folder + "EffectLabel", () => CreateBand(EffectType.Action));
    }

    /// <summary>How wide an icon is without its text.</summary>
    public static float WidthOf(IconType type) => type switch
    {
        IconType.OpNext => 58,
        IconType.OpOr => 54,
        _ => 104,
    };

    private static SceneObject Create(IconType type) => type switch
    {
        IconType.OpText => CreateText(),
        IconType.ProgressGreen => CreateProgress(Inks.Success),
        IconType.ProgressRed => CreateProgress(Inks.Danger),
        _ => CreateIcon(type),
    };

    private static SceneObject CreateIcon(IconType type)
    {
        var text = Text(86, outline: 17);
        // Left alignment lets the text grow rightwards from its point at x = 100, whatever its
        // length.
        text.Align = SKTextAlign.Left;
        var width = WidthOf(type);
        // The object is as wide as its sign alone. For OpNext that is 58, so the text starts 42
        // beyond its right edge; at the usual 104 it starts 4 inside.
        return new SceneObject
        {
            Size = (width, Box),
            Children = [new RuleGlyph(type).At(0, 0, width, Box), text.At(Box, Box / 2, 0, 0)],
            Components = [new RuleIconImage { _text = text }],
        };
    }

    private static SceneObject CreateText()
    {
        var text = Text(76, outline: 14);
        text.Color = Inks.Bone;
        text.Lean = true;
        return new SceneObject { Size = (Box, Box), Children = [text], Components = [new RuleIconImage { _text = text }] };
    }

    private static SceneObject CreateProgress(SKColor ink)
    {
        // The name goes to RuleIconImage, the segments and the count to ProgressBar. The segments
        // end at x = 450, where the box of the count begins.
        var (name, count, segments) = (Text(78, outline: 0), Text(78, outline: 0), new ProgressSegments(ink));
        name.Align = SKTextAlign.Left;
        count.Align = SKTextAlign.Right;
        count.Lean = true;
        return new SceneObject
        {
            Size = (620, Box),
            Children =
            [
                new ProgressPlate().At(-8, -32, 636, 156),
                name.At(10, -34, 600, 92),
                segments.At(0, 58, 450, 58),
                count.At(450, 40, 164, 92),
            ],
            Components = [new RuleIconImage { _text = name }, new ProgressBar { _foregroundImage = segments, _countText = count }],
        };
    }

    private static SceneObject CreateBand(EffectType effect)
    {
        // Ongoing rules and references have a sign instead of a letter.
        var letter = effect == EffectType.Action ? Text(76, outline: 0) : null;
        // Without a letter the band has no children and its RuleIconImage holds a null text.
        if (letter != null)
        {
            letter.Color = Inks.Ink;
            letter.Lean = true;
            letter.AnchorMin = letter.AnchorMax = (0, 0.5f);
            letter.Position = (46, 0);
        }
        return new EffectBand(effect)
        {
            Size = (Box, Box),
            Children = letter == null ? [] : [letter],
            Components = [new RuleIconImage { _text = letter }],
        };
    }

    /// <summary>
    /// Makes a new label on each call, so callers can set colour, lean and alignment without
    /// touching another icon.
    /// </summary>
    private static Label Text(float size, float outline) =>
        new() { FontSize = size, Weight = 900, FontWidth = 75, OutlineWidth = outline };
}

/// <summary>The sign of a rule icon, as large as its object is high.</summary>
internal sealed class RuleGlyph(IconType type) : SceneObject
{
    /// <summary>
    /// Takes its size from the height, not the width: OpNext is 58 wide, yet its glyph is painted
    /// at 100.
    /// </summary>
    public override void Paint(SKCanvas canvas) => Glyphs.Paint(canvas, type, 0, 0, Height);
}

/// <summary>The ink behind a progress bar: outlined letters on paper blur at the size of a hand.</summary>
internal sealed class ProgressPlate : SceneObject
{
    public override void Paint(SKCanvas canvas) => canvas.Box(PaintBox, Inks.Ink, 16);
}
