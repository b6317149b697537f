/*
 * Paints a gold tape with a lightning bolt and one word, over a dark shadow. Create adds the
 * CardReveal component to it.
 */
using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>Flies over the screen when a fighter has charged up.</summary>
internal sealed class ChargedNotice : SceneObject
{
    private const string Text = "CHARGED";
    private static readonly Lettering Lettering = Lettering.Title(76, spacing: 2);

    public static SceneObject Create() => new ChargedNotice { Size = (470, 116), Overflow = 24, Components = [new CardReveal()] };

    public override void Paint(SKCanvas canvas)
    {
        var tape = PaintBox;
        // SKRect is a struct, so this is a copy, and moving it by 7 leaves the tape in place.
        var shadow = tape;
        shadow.Offset(7, 7);
        canvas.Tape(shadow, Inks.Ink);
        canvas.Tape(tape, Inks.Gold);
        canvas.Icon("LightningBolt", -168, 0, 104, Inks.Ink);
        canvas.Text(Text, 40, 0, Lettering, Inks.Ink, SKTextAlign.Center);
    }
}
