namespace Ostrovane.Ui;

/// <summary>The ink body of a card, and the colour that see-through pictures are printed on.</summary>
internal sealed class CardBody : SceneObject
{
    private SKColor _spot;

    public SKColor Spot
    {
        get => _spot;
        set
        {
            if (_spot == value)
                return;
            _spot = value;
            Redraw();
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Box(CardFace.Box, Inks.Ink, 26);
        canvas.Box(SKRect.Inflate(CardFace.Box, -CardFace.Edge, -CardFace.Edge), _spot, 18);
    }
}

/// <summary>The line around the art in the spot colour, wide and gold on an upgraded card, and the ink edge that rounds the corners off.</summary>
internal sealed class CardFrame : SceneObject
{
    private (SKColor Ink, bool IsUpgraded) _line;

    public (SKColor Ink, bool IsUpgraded) Line
    {
        get => _line;
        set
        {
            if (_line == value)
                return;
            _line = value;
            Redraw();
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Frame(Inset(CardFace.Edge), _line.IsUpgraded ? Inks.Gold : _line.Ink, _line.IsUpgraded ? 9 : 5, 18);
        canvas.Frame(Inset(4), Inks.Ink, 8, 23);
    }

    private static SKRect Inset(float distance) => SKRect.Inflate(CardFace.Box, -distance, -distance);
}

/// <summary>The gold frame around a card that can be used now, glowing or plain.</summary>
internal sealed class CardHighlight : SceneObject
{
    private bool _isSmall;

    public CardHighlight(bool isGlowing)
    {
        IsGlowing = isGlowing;
        Overflow = 48;
    }

    public bool IsGlowing { get; }

    public bool IsSmall
    {
        get => _isSmall;
        set
        {
            if (_isSmall == value)
                return;
            _isSmall = value;
            Redraw();
        }
    }

    public override void Paint(SKCanvas canvas)
    {
        var width = _isSmall ? 9 : 6;
        var box = SKRect.Inflate(CardFace.Box, width, width);
        if (IsGlowing)
        {
            using var glow = Draw.Filled(Inks.Gold.Faint(0.43f));
            glow.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, _isSmall ? 13 : 9);
            canvas.DrawRoundRect(box, 32, 32, glow);
        }
        canvas.Box(box, Inks.Gold, 31);
    }
}

/// <summary>Darkens a card and stamps a word across it.</summary>
internal sealed class CardStamp(string word, SKColor ink) : SceneObject
{
    public override void Paint(SKCanvas canvas)
    {
        canvas.Box(CardFace.Box, Inks.Ink.Faint(0.6f), 26);
        if (word.Length == 0)
            return;
        var lettering = Lettering.Number(84);
        var half = lettering.Measure(word) / 2 + 28;
        canvas.Save();
        canvas.Translate(0, -CardFace.Height * 0.14f);
        canvas.RotateDegrees(-14);
        canvas.Box(new SKRect(-half, -62, half, 62), Inks.Ink.Faint(0.78f), 12);
        canvas.Frame(new SKRect(-half + 6, -56, half - 6, 56), ink, 8, 8);
        canvas.Text(word, 0, 0, lettering, ink, SKTextAlign.Center);
        canvas.Restore();
    }
}
