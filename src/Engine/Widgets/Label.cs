using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Text with bold and leaning runs and pictures in the line. What is too large is scaled down, never cut.</summary>
public class Label : SceneObject
{
    private TextBlock? _block;
    private (float Width, float Height) _blockArea;

    public Label(string text = "") => Text = text;

    public string Text { get; set => Reset(ref field, value); }

    public float FontSize { get; set => Reset(ref field, value); } = 20;

    public SKColor Color { get; set => Restyle(ref field, value); } = SKColors.White;

    public SKColor? BoldColor { get; set => Restyle(ref field, value); }

    public int Weight { get; set => Reset(ref field, value); } = 500;

    public int FontWidth { get; set => Reset(ref field, value); } = 88;

    public bool Lean { get; set => Restyle(ref field, value); }

    public SKTextAlign Align { get; set => Restyle(ref field, value); } = SKTextAlign.Center;

    /// <summary>0 = at the top, 0.5 = in the middle, 1 = at the bottom of the rectangle.</summary>
    public float VerticalAlign { get; set => Restyle(ref field, value); } = 0.5f;

    /// <summary>Breaks lines at the rectangle's width; otherwise a line that is too wide is made smaller.</summary>
    public bool Wrap { get; set => Reset(ref field, value); }

    public float LineHeight { get; set => Reset(ref field, value); } = 1.24f;

    /// <summary>How high an empty line between two paragraphs is; as high as any other unless given.</summary>
    public float? EmptyLineHeight { get; set; }

    /// <summary>How small the text may become to fit the rectangle.</summary>
    public float MinFontSize { get; set => Reset(ref field, value); } = 11;

    public float OutlineWidth { get; set => Restyle(ref field, value); }

    public SKColor OutlineColor { get; set => Restyle(ref field, value); } = new(0x0E, 0x0C, 0x12);

    /// <summary>The extent of the text as it is laid out now, measured right after a change too.</summary>
    public Vector TextSize => Block.Size;

    private TextBlock Block
    {
        get
        {
            var area = (Width, Height);
            if (_block == null || _blockArea != area)
            {
                _block = TextBlock.Fit(Text, this, Width, Height);
                _blockArea = area;
            }
            return _block;
        }
    }

    /// <summary>The height that the text takes at this width.</summary>
    public float HeightFor(float width) => TextBlock.Fit(Text, this, width, 0).Size.Y;

    public override void Paint(SKCanvas canvas)
    {
        if (Text.Length > 0)
            Block.Paint(canvas, this, Width, Height);
    }

    /// <summary>Sets something that the lines depend on: they are set anew when they are needed.</summary>
    private void Reset<T>(ref T field, T value)
    {
        if (Restyle(ref field, value))
            _block = null;
    }
}
