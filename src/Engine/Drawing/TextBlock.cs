/*
 * Turns a label's marked-up text into measured lines and paints them. Fit builds one block after
 * another at falling font sizes until the text fits its area; each build splits the text at line
 * feeds, has Parse cut a paragraph into measured runs and Break gather these into lines. Paint
 * then walks the lines with the stored widths, so it needs a label with the weight, font width and
 * line heights that the block was built with.
 */
using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>A text broken into lines of runs, ready to be painted.</summary>
internal sealed class TextBlock
{
    /// <summary>
    /// In font sizes: the sprite itself takes 1, and PaintRun's shift of 0.06 leaves as much free
    /// on either side.
    /// </summary>
    private const float SpriteWidth = 1.12f;

    private readonly List<Line> _lines = [];
    private readonly float _fontSize;

    /// <summary>
    /// Split gives at least one paragraph and Break at least one line for each, so Max has a line
    /// to look at even for an empty text.
    /// </summary>
    private TextBlock(string text, Label style, float fontSize, float maxWidth)
    {
        _fontSize = fontSize;
        foreach (var paragraph in text.Split('\n'))
            Break(Parse(paragraph, style, fontSize), maxWidth);
        Size = (_lines.Max(line => line.Width), _lines.Sum(line => HeightOf(line, style)));
    }

    public Vector Size { get; }

    /// <summary>The text at the label's size, or as much smaller as the area asks for; 0 means no limit.</summary>
    public static TextBlock Fit(string text, Label style, float width, float height)
    {
        var size = style.FontSize;
        var wrapWidth = style.Wrap && width > 0 ? width : float.MaxValue;
        while (true)
        {
            var block = new TextBlock(text, style, size, wrapWidth);
            var tooWide = width > 0 && block.Size.X > width + 0.5f;
            var tooHigh = style.Wrap && height > 0 && block.Size.Y > height + 0.5f;
            // At the smallest size the block is returned even if it still sticks out.
            if (!tooWide && !tooHigh || size <= style.MinFontSize)
                return block;
            // Width alone shrinks in proportion: size 40 at 250 wide for an area of 200 tries 32
            // next. The step of at least 0.25 keeps the loop from stalling. Height depends on
            // where lines break, so it is approached in steps of 0.5.
            size = Math.Max(style.MinFontSize, tooWide && !tooHigh ? Math.Min(size - 0.25f, size * width / block.Size.X) : size - 0.5f);
        }
    }

    public void Paint(SKCanvas canvas, Label style, float width, float height)
    {
        // The first baseline, with the origin in the area's middle and y down. At size 20 and line
        // height 1.2 it lies 20 * (0.6 + 0.355) = 19.1 below the block's top.
        var y = -height / 2 + (height - Size.Y) * style.VerticalAlign + _fontSize * (style.LineHeight / 2 + 0.355f);
        foreach (var line in _lines)
        {
            var x = style.Align switch
            {
                SKTextAlign.Left => -width / 2,
                SKTextAlign.Right => width / 2 - line.Width,
                _ => -line.Width / 2,
            };
            foreach (var run in line.Runs)
            {
                PaintRun(canvas, style, run, x, y);
                x += run.Width;
            }
            y += HeightOf(line, style);
        }
    }

    private float HeightOf(Line line, Label style) =>
        _fontSize * (line.Runs.Count == 0 ? style.EmptyLineHeight ?? style.LineHeight : style.LineHeight);

    private void PaintRun(SKCanvas canvas, Label style, Run run, float x, float y)
    {
        if (run.Sprite != null)
        {
            // A sprite that is not found leaves its gap, as Paint still moves on by the run's
            // width.
            if (Resources.Load<Sprite>(run.Sprite) is not { } sprite)
                return;
            canvas.Save();
            canvas.Translate(x + _fontSize * 0.06f, y - _fontSize * 0.84f);
            canvas.Scale(_fontSize / sprite.Size.X, _fontSize / sprite.Size.Y);
            sprite.Paint(canvas);
            canvas.Restore();
            return;
        }

        using var font = Fonts.Get(_fontSize, run.Bold ? 900 : style.Weight, style.FontWidth, style.Lean || run.Italic);
        using var paint = new SKPaint { IsAntialias = true };
        if (style.OutlineWidth > 0)
        {
            // The outline goes first, so that the fill covers its inner half.
            paint.Style = SKPaintStyle.Stroke;
            paint.StrokeWidth = style.OutlineWidth;
            paint.StrokeJoin = SKStrokeJoin.Round;
            paint.Color = style.OutlineColor.WithAlpha(style.Color.Alpha);
            canvas.DrawText(run.Text, x, y, SKTextAlign.Left, font, paint);
            paint.Style = SKPaintStyle.Fill;
        }
        paint.Color = run.Bold ? style.BoldColor ?? style.Color : style.Color;
        canvas.DrawText(run.Text, x, y, SKTextAlign.Left, font, paint);
    }

    /// <summary>Words with their trailing blank. A no-break space keeps its neighbours together.</summary>
    private static List<Run> Parse(string text, Label style, float size)
    {
        var runs = new List<Run>();
        bool bold = false, italic = false;
        var start = 0;
        for (var i = 0; i < text.Length; i++)
        {
            var end = text[i] == '<' ? text.IndexOf('>', i) : -1;
            if (end > 0 && ReadTag(text[(i + 1)..end]) is { } tag)
            {
                // The text before the tag is added while the old bold and italic still hold, as
                // Add measures and marks with them.
                Add(i);
                if (tag.StartsWith("sprite=", StringComparison.Ordinal))
                    runs.Add(new Run("", size * SpriteWidth, 0, bold, italic, tag["sprite=".Length..].TrimEnd('/', ' ')));
                else if (tag is "b" or "/b")
                    bold = tag == "b";
                else
                    italic = tag == "i";
                start = end + 1;
                i = end;
            }
            else if (text[i] == ' ')
            {
                Add(i + 1);
                start = i + 1;
            }
        }
        Add(text.Length);
        return runs;

        void Add(int end)
        {
            if (end <= start)
                return;
            var word = text[start..end];
            runs.Add(new Run(word, Measure(word), word.EndsWith(' ') ? Measure(" ") : 0, bold, italic, null));
        }

        float Measure(string word) => Fonts.Measure(word, size, bold ? 900 : style.Weight, style.FontWidth);
    }

    /// <summary>Null for what is no tag but text. Letters may be capital ones.</summary>
    private static string? ReadTag(string tag) => tag switch
    {
        "b" or "/b" or "i" or "/i" => tag,
        "B" or "/B" or "I" or "/I" => tag.ToLowerInvariant(),
        _ => tag.StartsWith("sprite=", StringComparison.Ordinal) ? tag : null,
    };

    private void Break(List<Run> runs, float maxWidth)
    {
        var line = new List<Run>();
        var width = 0f;
        for (var i = 0; i < runs.Count;)
        {
            // What no blank separates moves to the next line together.
            var next = i + 1;
            // "<b>Hi</b> you" gives the runs "Hi", " " and "you"; the first has no blank, so it
            // stays with the second, and "you" may wrap.
            while (next < runs.Count && runs[next - 1].Blank == 0)
                next++;
            var group = runs[i..next];
            var groupWidth = group.Sum(run => run.Width);
            // The closing blank may stick out: at 60 of 100, a group of 45 with a blank of 5 still
            // fits. A group too wide by itself gets its own line, unbroken.
            if (line.Count > 0 && width + groupWidth - group[^1].Blank > maxWidth)
            {
                _lines.Add(new Line(line, width - line[^1].Blank));
                line = [];
                width = 0;
            }
            line.AddRange(group);
            width += groupWidth;
            i = next;
        }
        _lines.Add(new Line(line, line.Count == 0 ? 0 : width - line[^1].Blank));
    }

    private sealed record Line(List<Run> Runs, float Width);

    /// <param name="Blank">How much of the width is a blank at the end, which a line's end does not show.</param>
    private sealed record Run(string Text, float Width, float Blank, bool Bold, bool Italic, string? Sprite);
}
