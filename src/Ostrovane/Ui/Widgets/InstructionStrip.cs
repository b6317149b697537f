using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>The strip of tape above a list of cards: what to do with them, and a button that ends it.</summary>
internal sealed class InstructionStrip : SceneObject
{
    /// <summary>From the upper edge of the screen down to the cards.</summary>
    public const float Room = 92;

    private static readonly Lettering TextLettering = Lettering.Question(30);

    private readonly Label _text;

    public InstructionStrip()
    {
        Anchor = (0.5f, 1);
        Position = (0, Room - 54);
        Children =
        [
            new DarkTape { Stretch = true },
            _text = new Label
            {
                FontSize = TextLettering.Size, Weight = TextLettering.Weight, FontWidth = TextLettering.Width, Color = Inks.Bone,
                Align = SKTextAlign.Left, Anchor = (0, 0.5f), Pivot = (0, 0.5f), Position = (44, 0),
            },
            DoneButton = new TapeButton("DONE", "CheckBold")
            {
                Size = (132, 46), CaptionSize = 28, Anchor = (1, 0.5f), Position = (-94, 0), Components = [new ButtonSound()],
            },
        ];
    }

    public TapeButton DoneButton { get; }

    public void Show(string text, bool isDoneOffered)
    {
        var width = Math.Min(TextLettering.Measure(text), isDoneOffered ? 960 : 1120);
        _text.Text = text;
        _text.Size = (width, 40);
        DoneButton.Active = isDoneOffered;
        Size = (width + (isDoneOffered ? 250 : 90), 64);
    }
}
