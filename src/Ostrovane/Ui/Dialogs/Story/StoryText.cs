using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>What a story tells, in ink on paper.</summary>
internal sealed class StoryText : Label
{
    public StoryText(float size)
    {
        FontSize = size;
        Color = Inks.Ink;
        BoldColor = Inks.PaperBold;
        Align = SKTextAlign.Left;
        VerticalAlign = 0;
        Wrap = true;
        LineHeight = 1.36f;
        EmptyLineHeight = 0.5f;
    }
}
