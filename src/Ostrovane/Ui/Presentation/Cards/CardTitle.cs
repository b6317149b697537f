using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The title on an ink tape that is as long as the text, with a tape in the spot colour showing below it.</summary>
internal sealed class CardTitle : Label
{
    private const float Top = 24;

    /// <summary>How far the tape in the spot colour shows.</summary>
    private const float Peep = 7;

    /// <summary>What a line's tape has more than its text.</summary>
    private const float Ends = 34;

    private const float SpineLength = CardFace.Height - 2 * Top - Ends;

    private Lines _lines;
    private (string Text, Room Room)? _setFor;

    /// <summary>The colour below the ink tape.</summary>
    public SKColor Spot { get; set => Restyle(ref field, value); }

    public Room Space { get; set => Restyle(ref field, value); } = new(CardPrint.Full, 426);

    /// <summary>How far down the card a title reaches that runs across it.</summary>
    public float Bottom => Top + Peep + Set().Texts.Length * Set().Height;

    private float Indent => Space.Print == CardPrint.Full ? 22 : 14;

    public override void Paint(SKCanvas canvas)
    {
        if (Text.Length == 0)
            return;

        var (texts, lettering, height) = Set();
        canvas.Save();
        if (Space.IsSpine)
        {
            canvas.Translate(-Width / 2 + height, -Height / 2 + CardFace.Edge);
            canvas.RotateDegrees(90);
        }
        else
        {
            canvas.Translate(-Width / 2, -Height / 2 + Top);
        }

        var peep = Space.IsSpine ? -Peep : Peep;
        for (var i = 0; i < texts.Length; i++)
        {
            var (top, right) = (i * height, lettering.Measure(texts[i]) + Ends);
            if (i == texts.Length - 1)
                canvas.Tape(new SKRect(0, top + peep, right + 8, top + peep + height), Spot, left: 0);
            canvas.Tape(new SKRect(0, top, right, top + height), Inks.Ink, left: 0);
            canvas.Text(texts[i], Indent, top + height / 2, lettering, Inks.Bone);
        }
        canvas.Restore();
    }

    private Lines Set()
    {
        if (_setFor != (Text, Space))
            (_lines, _setFor) = (Space.IsSpine ? SetAlong() : SetAcross(), (Text, Space));
        return _lines;
    }

    private Lines SetAlong() => new([Text], Lettering.Title(Space.Width * 0.9f).Fit(Text, SpineLength), Space.Width);

    /// <summary>On a small view a long title is written larger, in two lines.</summary>
    private Lines SetAcross()
    {
        var isFull = Space.Print == CardPrint.Full;
        var texts = isFull ? [Text] : Lettering.SplitEvenly(Text, longest: Space.Print == CardPrint.Tiny ? 7 : 10);
        var lettering = Lettering.Title(Space.Print == CardPrint.Tiny ? 130 : isFull || Space.IsTight && texts.Length > 1 ? 50 : 66);
        foreach (var text in texts)
            lettering = lettering.Fit(text, Space.Width);
        return new(texts, lettering, isFull ? 70 : lettering.Size * 1.08f + (texts.Length == 1 ? 8 : 0));
    }

    /// <summary>What a card has for its title.</summary>
    /// <param name="Print">How large the card is shown.</param>
    /// <param name="Width">What its marks and the next card leave free.</param>
    /// <param name="IsTight">Long rules leave little of the picture: two lines are written smaller, so as not to cover the rest.</param>
    /// <param name="IsSpine">The title runs down the left edge, as on the back of a book.</param>
    public readonly record struct Room(CardPrint Print, float Width, bool IsTight = false, bool IsSpine = false);

    private readonly record struct Lines(string[] Texts, Lettering Lettering, float Height);
}
