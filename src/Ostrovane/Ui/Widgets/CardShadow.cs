using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The shadow that a card held up before the table throws on it.</summary>
internal sealed class CardShadow : SceneObject
{
    private static readonly Vector Distance = (11, 13);

    public CardShadow()
    {
        AnchorMax = Vector.One;
        AnchorMin = Vector.Zero;
        Overflow = Distance.Y;
    }

    public override void Paint(SKCanvas canvas)
    {
        var box = CardFace.Box;
        box.Offset(Distance.X, Distance.Y);
        canvas.ClipRect(SKRect.Inflate(CardFace.Box, -CardFace.Solid, -CardFace.Solid), SKClipOperation.Difference);
        canvas.Box(box, Inks.Ink.Faint(0.78f), 26);
    }
}
