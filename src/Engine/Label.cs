using SkiaSharp;

namespace Ostrovane.Engine;

/// <summary>Text with bold and leaning runs and pictures in the line. What is too large is scaled down, never cut.</summary>
public class Label : SceneObject
{
    private string _text;
    private float _fontSize = 20;
    private SKColor _color = SKColors.White;
    private TextBlock? _block;
    private (float Width, float Height) _blockArea;

    public Label(string text = "") => _text = text;

    public string Text
    {
        get => _text;
        set
        {
            if (_text == value)
                return;
            _text = value;
            Invalidate();
        }
    }

    public float FontSize
    {
        get => _fontSize;
        set
        {
            if (_fontSize == value)
                return;
            _fontSize = value;
            Invalidate();
        }
    }

    public SKColor Color
    {
        get => _color;
        set
        {
            if (_color == value)
                return;
            _color = value;
            Redraw();
        }
    }

    public SKColor? BoldColor { get; set; }

    public int Weight { get; set; } = 500;

    public int FontWidth { get; set; } = 88;

    public bool Lean { get; set; }

    public SKTextAlign Align { get; set; } = SKTextAlign.Center;

    /// <summary>0 = at the top, 0.5 = in the middle, 1 = at the bottom of the rectangle.</summary>
    public float VerticalAlign { get; set; } = 0.5f;

    /// <summary>Breaks lines at the rectangle's width; otherwise a line that is too wide is made smaller.</summary>
    public bool Wrap { get; set; }

    public float LineHeight { get; set; } = 1.24f;

    /// <summary>How small the text may become to fit the rectangle.</summary>
    public float MinFontSize { get; set; } = 11;

    public float OutlineWidth { get; set; }

    public SKColor OutlineColor { get; set; } = new(0x0E, 0x0C, 0x12);

    /// <summary>The extent of the text as it is laid out now, measured right after a change too.</summary>
    public Vector TextSize => Block.Size;

    private TextBlock Block
    {
        get
        {
            var area = (Width, Height);
            if (_block == null || _blockArea != area)
            {
                _block = TextBlock.Fit(_text, this, Width, Height);
                _blockArea = area;
            }
            return _block;
        }
    }

    /// <summary>The height that the text takes at this width.</summary>
    public float HeightFor(float width) => TextBlock.Fit(_text, this, width, 0).Size.Y;

    public override void Paint(SKCanvas canvas)
    {
        if (_text.Length > 0)
            Block.Paint(canvas, this, Width, Height);
    }

    private void Invalidate()
    {
        _block = null;
        Redraw();
    }
}
