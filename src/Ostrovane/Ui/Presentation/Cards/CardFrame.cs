using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The ink body of a card, and the colour that see-through pictures are printed on.</summary>
internal sealed class CardBody : SceneObject
{
    public SKColor Spot { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Box(CardFace.Box, Inks.Ink, 26);
        canvas.Box(SKRect.Inflate(CardFace.Box, -CardFace.Edge, -CardFace.Edge), Spot, 18);
    }
}

/// <summary>The line around the art, wide and gold on an upgraded card, and the ink edge that rounds the corners off.</summary>
internal sealed class CardFrame : SceneObject
{
    public (SKColor Ink, bool IsUpgraded) Line { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Frame(Inset(CardFace.Edge), Line.IsUpgraded ? Inks.Gold : Line.Ink, Line.IsUpgraded ? 9 : 5, 18);
        canvas.Frame(Inset(4), Inks.Ink, 8, 23);
    }

    private static SKRect Inset(float distance) => SKRect.Inflate(CardFace.Box, -distance, -distance);
}

/// <summary>The gold frame around a card that can be used now, glowing or plain.</summary>
internal sealed class CardHighlight : SceneObject
{
    public CardHighlight(bool isGlowing)
    {
        IsGlowing = isGlowing;
        Overflow = 48;
    }

    public bool IsGlowing { get; }

    public bool IsSmall { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        var width = IsSmall ? 9 : 6;
        var box = SKRect.Inflate(CardFace.Box, width, width);
        canvas.ClipRect(SKRect.Inflate(CardFace.Box, -2 * CardFace.Solid, -2 * CardFace.Solid), SKClipOperation.Difference);
        if (IsGlowing)
        {
            using var glow = Draw.Filled(Inks.Gold.Faint(0.43f));
            glow.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, IsSmall ? 13 : 9);
            canvas.DrawRoundRect(box, 32, 32, glow);
        }
        canvas.Box(box, Inks.Gold, 31);
    }
}

/// <summary>Darkens a card and stamps a word across it.</summary>
internal sealed class CardStamp(string word, SKColor ink) : SceneObject
{
    /// <summary>The middle of the word, from the middle of the card, and its scale.</summary>
    public (float X, float Y, float Scale) Place { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        canvas.Box(CardFace.Box, Inks.Ink.Faint(0.5f), 26);
        var lettering = Lettering.Number(84);
        var half = lettering.Measure(word) / 2 + 28;
        canvas.Save();
        canvas.Translate(Place.X, Place.Y);
        canvas.Scale(Place.Scale);
        canvas.RotateDegrees(-14);
        canvas.Box(new SKRect(-half, -62, half, 62), Inks.Ink.Faint(0.78f), 12);
        canvas.Frame(new SKRect(-half + 6, -56, half - 6, 56), ink, 8, 8);
        canvas.Text(word, 0, 0, lettering, ink, SKTextAlign.Center);
        canvas.Restore();
    }
}
