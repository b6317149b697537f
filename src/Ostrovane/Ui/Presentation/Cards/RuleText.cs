using System.Collections.Concurrent;
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Printed rules: sections with a fine line between them. What is too high is written smaller.</summary>
internal sealed class RuleText : SceneObject
{
    private const float Gap = 0.8f;
    private const float LineAt = 0.58f;

    /// <summary>Every view of a card would try the same sizes again.</summary>
    private static readonly ConcurrentDictionary<Layout, (float Size, float[] Heights)> Fits = new();

    private Layout? _layout;

    /// <summary>The height that the text takes at the object's width.</summary>
    public float TextHeight { get; private set; }

    /// <summary>Lays the text out in the card's inks, as large between the two sizes as stays under the height.</summary>
    public void Show(string text, CardInks inks, float size, float minSize, float maxHeight)
    {
        var layout = new Layout(text, inks, Width, size, minSize, maxHeight);
        if (layout == _layout)
            return;
        _layout = layout;
        DestroyChildren();

        // A number never parts from its die.
        var sections = text.Replace(" <sprite", "\u00A0<sprite")
            .Split([CardModel.RULE_TEXT_HR, CardModel.RULE_IMAGE_HR], StringSplitOptions.None);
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
        (size, var heights) = Fits.GetOrAdd(layout, _ => Fit(labels, size, minSize, maxHeight));
        TextHeight = HeightOf(heights, size);

        var top = 0f;
        foreach (var (label, height) in labels.Zip(heights))
        {
            label.FontSize = size;
            if (top > 0)
            {
                Add(new Image { Color = inks.Line }.At(0, top + size * Gap * LineAt - 1, Width, 2));
                top += size * Gap;
            }
            Add(label.At(0, top, Width, height + 1));
            top += height;
        }
    }

    private (float Size, float[] Heights) Fit(Label[] labels, float size, float minSize, float maxHeight)
    {
        for (; ; size -= 0.5f)
        {
            foreach (var label in labels)
                label.FontSize = size;
            var heights = Array.ConvertAll(labels, label => label.HeightFor(Width));
            if (HeightOf(heights, size) <= maxHeight || size <= minSize)
                return (size, heights);
        }
    }

    private static float HeightOf(float[] sections, float size) => sections.Sum() + (sections.Length - 1) * size * Gap;

    private sealed record Layout(string Text, CardInks Inks, float Width, float Size, float MinSize, float MaxHeight);
}
