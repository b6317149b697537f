using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Printed rules: sections with a fine line between them. What is too high is written smaller.</summary>
internal sealed class RuleText : SceneObject
{
    private const float Gap = 0.8f;
    private const float LineAt = 0.58f;

    private (string, CardInks, float, float, float, float)? _look;

    /// <summary>The height that the text takes at the object's width.</summary>
    public float TextHeight { get; private set; }

    /// <summary>Lays the text out in the card's inks, no larger than this and no smaller, so that it stays under the height if it can.</summary>
    public void Show(string text, CardInks inks, float size, float minSize, float maxHeight)
    {
        var look = (text, inks, Width, size, minSize, maxHeight);
        if (look == _look)
            return;
        _look = look;
        DestroyChildren();

        // A number never parts from its die.
        var sections = text.Replace(" <sprite", "\u00A0<sprite").Split([CardModel.RULE_TEXT_HR, CardModel.RULE_IMAGE_HR], StringSplitOptions.None);
        var labels = sections.Select(section => new Label(section)
        {
            Wrap = true,
            Weight = inks.Text == Inks.Bone ? 400 : 500,
            FontWidth = 88,
            LineHeight = 1.2f,
            Color = inks.Text,
            BoldColor = inks.Bold,
            Align = SKTextAlign.Left,
            VerticalAlign = 0,
        }).ToArray();
        while (Measure(labels, size) > maxHeight && size > minSize)
            size -= 0.5f;
        TextHeight = Measure(labels, size);

        var top = 0f;
        foreach (var label in labels)
        {
            if (top > 0)
            {
                Add(new Image { Color = inks.Line }.At(0, top + size * Gap * LineAt - 1, Width, 2));
                top += size * Gap;
            }
            var height = label.HeightFor(Width);
            Add(label.At(0, top, Width, height + 1));
            top += height;
        }
    }

    private float Measure(Label[] labels, float size)
    {
        foreach (var label in labels)
            label.FontSize = size;
        return labels.Sum(label => label.HeightFor(Width)) + (labels.Length - 1) * size * Gap;
    }
}
