using Ostrovane.Art;
using SkiaSharp;

namespace Ostrovane.Ui;

/// <summary>A button for an action on a card. Level with its effect on the card's face, it points there.</summary>
internal sealed class CardButton : TapeButton
{
    private const float Reach = 32;

    private CardButton(string caption) : base(caption.ToUpperInvariant())
    {
        Icon = FindIcon(Caption);
        Kind = Caption == "ACTIVATE" ? ButtonKind.Danger : ButtonKind.Main;
        Padding = 3;
        Overflow = Reach + 8;
        Add(new ButtonSound());
    }

    /// <summary>Beside a zoomed card.</summary>
    public static CardButton CreateLarge(string caption) => new(caption) { Size = (214, 64), CaptionSize = 32 };

    /// <summary>Below a card in a list.</summary>
    public static CardButton CreateSmall(string caption) => new(caption) { Size = (200, 56), CaptionSize = 28 };

    /// <summary>Where its effect is: 1 to the right, -1 to the left, 0 nowhere.</summary>
    public int Direction { get; set => Restyle(ref field, value); }

    public override void Paint(SKCanvas canvas)
    {
        if (Direction != 0)
        {
            var foot = Direction * (Width / 2 + 4);
            canvas.Polygon(Inks.Gold, (foot + Direction * (Reach - 4), 0), (foot, -9), (foot, 9));
        }
        base.Paint(canvas);
    }

    private static string? FindIcon(string caption) => caption switch
    {
        "PLAY CARD" => "CardsPlaying",
        "ACTION" => "LightningBolt",
        "INTERACT" => "HandBackRight",
        "EXHAUST" => "Sleep",
        "FEINT" => "DramaMasks",
        "ACTIVATE" => "SwordCross",
        "DISCARD" => "CardRemove",
        "DRAW CARD" => "CardPlus",
        "TO TOP" => "ArrowUpBold",
        "TO BOTTOM" => "ArrowDownBold",
        "NEXT" => "ArrowRightBold",
        "PREVIOUS" => "ArrowLeftBold",
        _ => null,
    };
}
